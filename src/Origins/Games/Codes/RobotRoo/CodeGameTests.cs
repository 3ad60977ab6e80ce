using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.RobotRoo;

public sealed class CodeGameTests
{
    const string Dance = "ZoraZovezOdu";
    const string Song = "ZoraZovezOdu_Tribal";
    const string Temple = "ZoraZovezOdu_Mayan";

    [Theory]
    [InlineData(Dance, Temper.Clever, 1, true)]
    [InlineData(Dance, Temper.Clumsy, 2, false)]
    [InlineData(Dance, Temper.Quiet, 6, false)]
    [InlineData(Dance, Temper.Tapping, 10, false)]
    [InlineData(Dance, Temper.Watching, 45, true)]
    [InlineData(Song, Temper.Clever, 24, false)]
    [InlineData(Song, Temper.Clumsy, 9, false)]
    [InlineData(Song, Temper.Quiet, 1, true)]
    [InlineData(Song, Temper.Tapping, 12, false)]
    [InlineData(Song, Temper.Watching, 3, false)]
    [InlineData(Temple, Temper.Clever, 30, false)]
    [InlineData(Temple, Temper.Clumsy, 10, false)]
    [InlineData(Temple, Temper.Quiet, 5, false)]
    [InlineData(Temple, Temper.Tapping, 20, false)]
    [InlineData(Temple, Temper.Watching, 1, true)]
    public void Every_child_builds_the_codes_to_the_end(string scene, Temper temper, int grade, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: isNew ? null : SavedGameOf(scene), grade: grade);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 3, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }

    [Theory]
    [InlineData(3, 0, "0,3,6,1,4")]
    [InlineData(3, 2, "2,5,0,3,6,1,4")]
    [InlineData(11, 0, "0,2,4,1,3,5")]
    public void Notes_of_a_song_are_far_enough_apart_to_be_told(int level, int first, string chain) =>
        Assert.Equal(chain, string.Join(',', new Composer(level, 0).Chain(first, chain.Split(',').Length)));

    [Fact]
    public void Every_level_has_three_codes_that_can_be_built_of_their_blocks()
    {
        using var show = new Rehearsal();
        for (var level = 1; level <= 60; level++)
            foreach (
                var codes in new[]
                {
                    [.. CurriculumData.Of(level).Select((row, index) => row.GetQuestion(index + 1))],
                    RRSACurriculumModel.GetQuestions(level),
                    RRMexCurriculumModel.GetQuestions(level),
                }
            )
            {
                Assert.Equal([1, 2, 3], codes.Select(code => code.Number));
                Assert.All(codes, code => Assert.InRange(code.Code.Count, 2, 6));
                Assert.All(codes, code => Assert.Empty(code.Code.Except(code.Blocks)));
                Assert.All(codes, code => Assert.Equal(code.Blocks.Distinct(), code.Blocks));
            }
        Assert.Equal(0, RRSACurriculumModel.GetQuestions(7)[2].Code[^1]);
        Assert.Empty(show.Take(Severity.Warning));
    }

    [Fact]
    public void What_is_laid_wrongly_is_danced_waits_to_be_replaced_and_is_taken_back_after_the_third_time()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Dance, saved: SavedGameOf(Dance), grade: 1);
        var (show, finger) = (game.Show, new Finger(game.Show));
        show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        show.Play(1.5f);
        var (row, start) = (Find.First<CodeRow>()!, Find.First<StartButton>()!);
        var wrong = row.Code[1];

        // The same block for both places: there is always another, however quick the finger.
        for (var times = 1; times <= 3; times++)
        {
            Bring(row.Places[0]);
            if (times == 1)
                Bring(row.Places[1]);
            show.Play(0.5f);
            Assert.True(start.IsAwake);
            finger.Tap(start);
            show.PlayUntil(() => !InputController.InputAvailable);
            show.PlayUntil(() => InputController.InputAvailable);
            show.Step(2);

            Assert.Equal((times, false, true), (InGameMisses(), start.IsAwake, row.Places[1].Block!.IsRight));
            Assert.Equal(times < 3, row.Places[0].Block != null);
            if (times < 3)
                row.SendHome(row.Places[0].Block!);
            show.Play(1);
        }
        Assert.Equal(row.Code.Order(), row.Spares.Select(block => block.Number).Order());

        void Bring(Place place) => finger.Drag(row.Spares.First(block => block.Number == wrong), place);

        static int InGameMisses() => Constants.WRONG_ANSWER;
    }

    [Theory]
    [InlineData(Dance)]
    [InlineData(Song)]
    [InlineData(Temple)]
    public void Tapped_after_its_block_each_place_gets_it_in_any_order_and_in_place_of_a_wrong_one(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 1);
        var (show, finger) = (game.Show, new Finger(game.Show));
        show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        show.Play(3);
        var row = Find.First<CodeRow>()!;
        var (first, last) = (row.Places[0], row.Places[^1]);
        Assert.NotEqual(row.Code[0], row.Code[^1]);

        Bring(row.Code[^1], last.Object);
        Assert.True(row.IsRight(last));

        finger.Drag(row.Spares.First(block => block.Number == row.Code[^1]), first);
        show.Play(1);
        if (Find.First<StartButton>() is { } start)
            finger.Tap(start);
        show.PlayUntil(() => !InputController.InputAvailable);
        show.PlayUntil(() => InputController.InputAvailable);
        show.Play(1);
        Bring(row.Code[0], (first.Block?.Object).OrNone() ?? first.Object);
        Assert.True(row.IsRight(first));

        void Bring(int number, StageObject to)
        {
            finger.Tap(row.Spares.First(block => block.Number == number));
            show.Play(0.3f);
            finger.Tap(to);
            show.Play(1.5f);
        }
    }

    [Theory]
    [InlineData(Song)]
    [InlineData(Temple)]
    public void Nobody_tells_how_to_build_a_code_that_is_right(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 1);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named(scene)!);
        game.Show.PlayUntil(() => Find.First<CodeRow>() is { IsClosed: true }, atMost: 300);
        child.Object.DestroyNow();
        game.Show.PlayUntil(() => InputController.InputAvailable);

        new Finger(game.Show).Tap(Find.Named(scene == Song ? "Bird" : "Quetzal")!);
        game.Show.Play(0.5f);

        Assert.False(RRMayanAudioDB.RRMayan_NeedCode.IsPlaying() || RRMayanAudioDB.RRMayan_PutCode.IsPlaying());
        Assert.True(scene == Temple || Ducking.IsAnyoneHeard(), "The bird's praise has been cut off.");
    }

    static string SavedGameOf(string scene) =>
        scene switch
        {
            Song => "GameSavedDataRobotRooTribal.xml",
            Temple => "GameSavedDataRobotRooMayan.xml",
            _ => "GameSavedDataRobotRoo.xml",
        };
}
