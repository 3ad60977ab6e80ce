using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed class PandaTowerTests
{
    const int Seeds = 20;

    public static TheoryData<int> Grades => [.. Enumerable.Range(1, TowerLevel.Count)];

    [Theory]
    [InlineData(2, "square")]
    [InlineData(6, "triangle")]
    [InlineData(10, "trapezoid")]
    [InlineData(14, "rectangle")]
    public void A_new_block_is_called_by_its_shape(int grade, string shape)
    {
        using var game = Open(grade);

        game.Show.PlayUntil(() => PandaTowerAudioDB.ToBuildWith.IsPlaying(), atMost: 60);

        var said = game.Show.Take(Severity.Info).FindAll(line => line.Contains("Panda:"));
        Assert.EndsWith($"Panda: {shape}", said[^2]);
    }

    [Theory]
    [InlineData(Temper.Clever, 1)]
    [InlineData(Temper.Watching, 0)]
    public void A_tower_that_stood_at_once_is_one_trial_and_known_only_to_who_has_built_it(Temper temper, int score)
    {
        using var game = Open(2);

        game.Show.LetPlay(temper);

        var report = Settings.GetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}");
        Assert.Contains("_Trial:1", report);
        Assert.Contains($"_Score:{score}", report);
    }

    [Fact]
    public void A_tower_that_stood_when_the_finger_left_it_never_falls()
    {
        using var game = Open(40);
        game.Show.PlayUntil(() => Find.Named("Target")!.Position != default);
        var level = TowerLevel.ForGrade(40);
        List<StageObject> tower = [];
        foreach (var step in Foreman.Plan(level, [], level.Stock)!.SkipLast(1))
        {
            tower.Add(Find.Named($"{step.Kind}")!);
            new Finger(game.Show).Drag(tower[^1], Find.Named("Target")!);
            game.Show.Play(3);
        }
        // Nobody touches it, and nobody helps.
        InputController.DisableInput();
        var stood = tower.ConvertAll(block => (block.Position, block.Angle));

        game.Show.Play(120);

        Assert.True(stood[^1].Position.Y > stood[0].Position.Y + 2);
        Assert.Equal(stood, tower.ConvertAll(block => (block.Position, block.Angle)));
    }

    [Fact]
    public void A_half_built_tower_stands_there_when_the_child_comes_back()
    {
        using var game = Open(40);
        game.Show.PlayUntil(() => Find.Named("Target")!.Position != default);
        var level = TowerLevel.ForGrade(40);
        foreach (var step in Foreman.Plan(level, [], level.Stock)!.SkipLast(1))
        {
            new Finger(game.Show).Drag(Find.Named($"{step.Kind}")!, Find.Named("Target")!);
            game.Show.Play(3);
        }
        var stood = Tower();
        game.Show.Take(Severity.Info);

        game.Show.Open("GameDivAdo");
        game.Show.Play(12);

        Assert.True(stood.Count > 2);
        Assert.Equal(stood, Tower());
        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => line.Contains("Put a block on the board"));

        static List<string> Tower() => [.. Find.First<Pile>()!.Standing.Select(block => $"{block}").Order()];
    }

    [Fact]
    public void A_block_that_is_let_go_half_in_another_one_lands_on_it()
    {
        using var game = Open(1);
        game.Show.PlayUntil(() => Find.Named("Target")!.Position != default);
        var (finger, foot) = (new Finger(game.Show), Find.Named("Rectangle 3x1")!);
        finger.Drag(foot, Find.Named("Target")!);
        game.Show.Play(3);
        var block = Find.Named("Rectangle 2x1")!;

        finger.Press(Camera.Main.ToScreen(block.Position));
        finger.MoveTo(Camera.Main.ToScreen(foot.Position + new Vector3(0, 0.7f, 0)), frames: 20);
        finger.Release();
        game.Show.Play(3);

        Assert.Equal(foot.Position.Y + 1.4f, block.Position.Y, 0.1f);
    }

    [Fact]
    public void After_lunch_a_sweep_of_the_hand_brings_it_all_down()
    {
        using var game = Open(1);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named("GameDivAdo"));
        game.Show.PlayUntil(() => Find.Named("Ball") != null);
        child.Object.Destroy();
        game.Show.Play(2);
        var foot = Find.Named("Rectangle 3x1")!;
        var (stood, at) = (foot.Position, Camera.Main.ToScreen(foot.Position));
        var finger = new Finger(game.Show);

        finger.Press(at - new Vector2(400, 0));
        finger.MoveTo(at + new Vector2(400, 0), frames: 8);
        finger.Release();
        game.Show.Play(3);

        Assert.True(Vector3.Distance(stood, foot.Position) > 1);

        // Blocks fly off. Who taps after them is still playing, and who only taps on wants to see what comes next.
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains("if you like")), atMost: 40);
        finger.Tap(Camera.Main.ToScreen(foot.Position));
        foreach (var isPlaying in (bool[])[true, false])
        {
            for (var taps = 0; taps < 3; taps++)
            {
                game.Show.Play(2);
                finger.Tap(new Vector2(960, 150));
            }
            Assert.Equal(isPlaying, Find.First<PandaTower>() is { IsLeaving: false });
        }
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Grades))]
    public void Every_tower_can_be_built_by_every_hand(int grade)
    {
        for (var seed = 1; seed <= Seeds; seed++)
        {
            using var game = Open(grade);
            Chance.Reseed(seed);
            for (var i = 0; i < seed; i++)
                Chance.NewGenerator();

            PretendChild.Start(Temper.Clever, Scenes.Named("GameDivAdo"));

            game.Show.PlayUntil(() => InGame.IsWon, atMost: 300);
        }
    }

    static GameRehearsal Open(int grade)
    {
        var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameDivAdo"));
        OriginDataSystem.DataSystem.SetCurrentGameData("GameDivAdo");
        var record = OriginDataSystem.DataSystem.GetCurrentGameData()!;
        (record.CurrentGrade, record.GradeList) = (
            grade,
            [.. Enumerable.Range(0, grade).Select(_ => new OriginDataSystem.Data.Grade())]
        );
        OriginDataSystem.DataSystem.SaveCurrentGameData();
        game.Show.Open("GameDivAdo");
        return game;
    }
}
