using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.Beavers;

public sealed class GameDamBeaversTests
{
    [Fact]
    public void Dams_may_be_as_long_as_the_words_of_the_last_grades()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", grade: 48);

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void A_log_that_the_paper_hand_shows_can_be_taken_from_it_and_let_go_on_any_course()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", answered: 1, saved: "GameSavedDataDamBeavers.xml");
        game.Show.PlayUntil(() => Find.All<DamPlate>().Exists(plate => plate.Role == CueRole.Wanted));
        new Finger(game.Show).Tap(Find.All<DamPlate>().Find(plate => plate.Role == CueRole.Wanted)!);
        game.Show.PlayUntil(() => Find.All<FloatingLog>().Any(each => each.IsHeld), atMost: 180);
        var log = Find.All<FloatingLog>().First(each => each.IsHeld);
        var finger = Camera.Main.ToScreen(log.Place);

        Input.Feed(new PointerDown(finger));
        for (var step = 1; step <= 20; step++)
        {
            Input.Feed(new PointerMove(Vector2.Lerp(finger, new Vector2(960, 655), step / 20f)));
            game.Show.Step();
        }
        Input.Feed(new PointerUp(new Vector2(960, 655)));
        game.Show.Play(1.5f);

        Assert.True(log.IsOutOfRiver);
    }

    [Fact]
    public void A_log_goes_into_the_gap_that_is_tapped_after_it()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", answered: 1, saved: "GameSavedDataDamBeavers.xml");
        game.Show.PlayUntil(() => Find.All<DamPlate>().Exists(plate => plate.Role == CueRole.Wanted));
        var finger = new Finger(game.Show);
        finger.Tap(Find.All<DamPlate>().Find(plate => plate.Role == CueRole.Wanted)!);
        game.Show.PlayUntil(() => Find.All<FloatingLog>().Count(log => log.IsWithinReach) > 2);
        game.Show.Play(2);
        var gap = Find.All<Gap>().First(gap => gap.IsOpen);

        finger.Tap(Find.All<FloatingLog>().Find(log => log.IsWithinReach && log.Means.Text == gap.Piece.Text)!);
        game.Show.Play(1);
        finger.Tap(gap);
        game.Show.Play(4);

        Assert.False(gap.IsOpen);
    }

    [Fact]
    public void A_word_is_one_wrong_answer_however_many_logs_did_not_fit()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", answered: 1, saved: "GameSavedDataDamBeavers.xml");
        game.Show.PlayUntil(() => Find.All<DamPlate>().Exists(plate => plate.Role == CueRole.Wanted));
        var finger = new Finger(game.Show);
        finger.Tap(Find.All<DamPlate>().Find(plate => plate.Role == CueRole.Wanted)!);
        var played = Find.First<InGame>()!;
        for (var wrong = 1; wrong <= 2; wrong++)
        {
            game.Show.PlayUntil(() => WrongLog() != null, atMost: 60);
            finger.Drag(WrongLog()!, Find.All<Gap>().First(gap => gap.IsOpen));
            game.Show.PlayUntil(() => played.Errors == wrong, atMost: 10);
        }

        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == 2);

        Assert.Equal((1, 2), (Constants.WRONG_ANSWER, Constants.CORRECT_ANSWER));

        static FloatingLog? WrongLog() =>
            Find.All<FloatingLog>().Find(log => log.IsWithinReach && log.Role == CueRole.Wrong);
    }

    [Fact]
    public void A_log_can_be_taken_while_a_wrong_one_sinks_over_it()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", answered: 1, saved: "GameSavedDataDamBeavers.xml");
        game.Show.PlayUntil(() => Find.All<DamPlate>().Exists(plate => plate.Role == CueRole.Wanted));
        new Finger(game.Show).Tap(Find.All<DamPlate>().Find(plate => plate.Role == CueRole.Wanted)!);
        game.Show.PlayUntil(() => Find.All<FloatingLog>().Count(log => log.IsWithinReach) > 2);
        var logs = Find.All<FloatingLog>().FindAll(log => log.IsWithinReach);

        // What has been in a hand lies in front.
        Input.Feed(new PointerDown(Camera.Main.ToScreen(logs[0].Place)));
        game.Show.Step();
        Input.Feed(new PointerUp(Camera.Main.ToScreen(logs[0].Place)));
        game.Show.Step();
        logs[0].StartRoutine(logs[0].Sink(logs[1].Place));
        game.Show.Play(0.7f);
        Input.Feed(new PointerDown(Camera.Main.ToScreen(logs[1].Place)));
        game.Show.Step();

        Assert.True(logs[1].IsHeld);
    }

    [Theory]
    [InlineData(true, "fits there", "left to right")]
    [InlineData(false, "different sound", "not in this gap", "That one swims home", "Let it sink")]
    public void A_log_that_comes_too_early_is_told_from_one_that_belongs_nowhere(bool isEarly, params string[] told)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", answered: 1, saved: "GameSavedDataDamBeavers.xml");
        var child = PretendChild.Start(Temper.Clever, Scenes.Named("GameDamBeavers")!);
        game.Show.PlayUntil(() => !Input.IsPressed && Wrong() != null, atMost: 400);
        child.Object.DestroyNow();
        game.Show.Take(Severity.Info);

        new Finger(game.Show).Drag(Wrong()!, Find.All<Gap>().First(gap => gap.IsOpen));
        game.Show.Play(8);

        Assert.Contains(game.Show.Take(Severity.Info), line => Array.Exists(told, line.Contains));

        FloatingLog? Wrong() =>
            Find.All<FloatingLog>()
                .Find(log =>
                    log.IsWithinReach
                    && log.Role == CueRole.Wrong
                    && Find.All<Gap>().Exists(gap => gap.Piece.Text == log.Means.Text) == isEarly
                );
    }

    [Fact]
    public void No_leaves_lie_on_what_was_built_of_a_word_before_the_child_was_called_away()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", answered: 4, saved: "GameSavedDataDamBeavers.xml");
        game.Show.LetPlay(Temper.Clever, until: () => InWall().Count == 1);

        game.Show.Open("GameDamBeavers");
        game.Show.PlayUntil(() => InWall().Count == 1);

        Assert.Null(InWall()[0].Object.AllInChildren<SpriteRenderer>().Find(part => part.Object.Name == "Leaves"));

        static List<FloatingLog> InWall() => Find.All<FloatingLog>().FindAll(log => log.Object.Parent?.Name == "Dam");
    }

    [Fact]
    public void As_many_dams_are_spoken_of_as_are_left()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDamBeavers", saved: "GameSavedDataDamBeavers.xml");
        var list = Find.First<DamList>()!;
        HashSet<(string, int)> said = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Listen);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal([("ChooseFirst", 3), ("ChooseLast", 1), ("ChooseNext", 2)], said.Order());

        void Listen()
        {
            foreach (
                var line in (OriginAudioDataDamBeavers[])
                    [
                        OriginAudioDataDamBeavers.ChooseFirst,
                        OriginAudioDataDamBeavers.ChooseNext,
                        OriginAudioDataDamBeavers.ChooseLast,
                    ]
            )
                if (line.IsPlaying())
                    said.Add(($"{line}", list.Open.Count()));
        }
    }

    [Theory]
    [InlineData(Lettering.UpperToUpper, "SH", "SH")]
    [InlineData(Lettering.LowerToLower, "sh", "sh")]
    [InlineData(Lettering.UpperToLower, "SH", "sh")]
    [InlineData(Lettering.LowerToUpper, "sh", "SH")]
    [InlineData(Lettering.PictureToNoWriting, "", "SH")]
    internal void Letters_are_written_as_chosen(Lettering lettering, string onGap, string onLog) =>
        Assert.Equal((onGap, onLog), (lettering.OnGap("sh"), lettering.OnLog("sh")));
}
