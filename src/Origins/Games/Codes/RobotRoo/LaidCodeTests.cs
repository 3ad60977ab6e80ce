/*
 * Plays scenes of the code game in a rehearsal and checks what becomes of blocks laid in the row:
 * whether they are found again, change places and are judged, and how an error is counted. Each
 * test makes its own GameRehearsal, lets it play until a CodeRow exists, and then moves blocks
 * with a Finger or leaves the playing to a clever PretendChild. Time must be played after a
 * gesture before its outcome is read. Whoever opens the scene again must also look up the CodeRow
 * again, because the old variable still holds the row from before.
 */
using Corvanta.Game.Tests;
using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.RobotRoo;

public sealed class LaidCodeTests
{
    [Theory]
    [InlineData("ZoraZovezOdu", "GameSavedDataRobotRoo.xml")]
    [InlineData("ZoraZovezOdu_Tribal", "GameSavedDataRobotRooTribal.xml")]
    [InlineData("ZoraZovezOdu_Mayan", "GameSavedDataRobotRooMayan.xml")]
    public void Whoever_is_called_away_finds_its_blocks_where_it_has_laid_them(string scene, string saved)
    {
        using var game = new GameRehearsal();
        var row = Open();
        // This number solves the first place and is about to be laid in the second, so the first
        // place stays empty.
        var wrong = row.Code[0];

        new Finger(game.Show).Drag(row.Spares.First(block => block.Number == wrong), row.Places[1]);
        game.Show.Play(1);
        row = Open();

        // An empty place gives null through the question mark, so the pair shows both that the
        // block came back and that it did not slip into the first place.
        Assert.Equal([null, wrong], row.Places.Take(2).Select(place => place.Block?.Number));
        // Both positions are rounded to one decimal, so the block must really stand at its place
        // and not only be booked there.
        Assert.Equal(row.Places[1].Object.Position.X, row.Places[1].Block!.Object.Position.X, 1);
        // The laid number must still be among the spares. Intersect gives a number only once, so
        // this holds only for a code that repeats none.
        Assert.Equal(row.Code.Order(), row.Spares.Select(block => block.Number).Intersect(row.Code).Order());

        // Both openings use the same saved name. The row is looked up after the wait, so the
        // caller gets the one that belongs to the scene now open.
        CodeRow Open()
        {
            game.OpenAgain(scene, saved: saved);
            game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
            game.Show.Play(3);
            return Find.First<CodeRow>()!;
        }
    }

    [Theory]
    [InlineData("ZoraZovezOdu", "GameSavedDataRobotRoo.xml")]
    [InlineData("ZoraZovezOdu_Mayan", "GameSavedDataRobotRooMayan.xml")]
    public void A_block_that_is_tapped_goes_to_any_place_that_is_tapped_also_if_that_is_taken(
        string scene,
        string saved
    )
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: saved);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        game.Show.Play(3);
        var (row, finger) = (Find.First<CodeRow>()!, new Finger(game.Show));

        // With a code of a and b, the row goes from empty to (-, a), then (a, a), then (a, b). The
        // second step needs a spare of the same number as the block already laid, and the third
        // taps the laid block itself instead of its place.
        Bring(row.Code[0], row.Places[1].Object);
        Assert.Equal(row.Code[0], row.Places[1].Block?.Number);

        // Without a button, a full row starts by itself.
        if (Find.First<StartButton>() == null)
            return;
        Bring(row.Code[0], row.Places[0].Object);
        Assert.True(row.IsReady);
        Bring(row.Code[1], row.Places[1].Block!.Object);
        Assert.True(row.IsSolved);

        // The first tap chooses a spare and the second sends it off. First throws if no spare has
        // the number.
        void Bring(int number, StageObject to)
        {
            finger.Tap(row.Spares.First(block => block.Number == number));
            game.Show.Play(0.3f);
            finger.Tap(to);
            game.Show.Play(1.5f);
        }
    }

    [Fact]
    public void Two_blocks_that_are_laid_change_places_when_one_is_carried_to_the_other()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("ZoraZovezOdu", saved: "GameSavedDataRobotRoo.xml", grade: 1);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        game.Show.Play(3);
        var row = Find.First<CodeRow>()!;
        // The steps below only make sense for two places: they lay the code the wrong way round,
        // and a single exchange then solves it.
        Assert.Equal(2, row.Places.Count);
        Carry(row.Spares.First(block => block.Number == row.Code[0]), row.Places[1]);
        Carry(row.Spares.First(block => block.Number == row.Code[1]), row.Places[0]);

        // The first place is taken, so the row can only be solved if its block moves to the second
        // place in return.
        Carry(row.Places[1].Block!, row.Places[0]);

        Assert.True(row.IsSolved);
        // The exchange must be seen as well as booked: a block may stand at most 0.01 beside its
        // place.
        Assert.All(row.Places, place => Assert.Equal(place.Object.Position.X, place.Block!.Object.Position.X, 0.01));

        void Carry(Block block, Place to)
        {
            new Finger(game.Show).Drag(block, to);
            game.Show.Play(1);
        }
    }

    [Fact]
    public void Whoever_is_called_away_after_an_error_is_not_greeted_again_and_finds_what_was_right_and_wrong()
    {
        const string scene = "ZoraZovezOdu";
        using var game = new GameRehearsal();
        game.OpenAgain(scene);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named(scene)!);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null);
        // The pretend child was only needed to get as far as the row. It has to go before the
        // finger starts, or both would play.
        child.Object.DestroyNow();
        game.Show.Play(3);
        var (row, finger) = (Find.First<CodeRow>()!, new Finger(game.Show));
        // The first number goes into every place, so that the first place is right and the later
        // ones are wrong, as is checked after the scene has been opened again.
        foreach (var place in row.Places)
        {
            finger.Drag(row.Spares.First(block => block.Number == row.Code[0]), place);
            game.Show.Play(1);
        }
        finger.Tap(Find.First<StartButton>()!);
        // Input has to be seen closing before its return is awaited; otherwise the second wait
        // could end at once, before the error has been performed.
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        game.Show.PlayUntil(() => InputController.InputAvailable);

        game.OpenAgain(scene);
        // The robot would sleep until somebody touches it.
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null, atMost: 30);
        game.Show.Play(1);

        row = Find.First<CodeRow>()!;
        Assert.True(row.Places[0].Block!.IsRight);
        Assert.All(row.Places.Skip(1), place => Assert.True(place.Block!.IsWrong));
        Assert.False(Find.First<StartButton>()!.IsAwake);

        // Who pounds on the button is told once, and that no space is empty is seen.
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        // Only lines added after this count are looked at, so whatever was said before the taps
        // does not matter.
        var before = game.Show.Lines.Count;
        // Twenty taps a quarter of a second apart make five seconds of pounding.
        for (var taps = 0; taps < 20; taps++)
        {
            finger.Tap(Find.First<StartButton>()!);
            game.Show.Play(0.25f);
        }
        game.Show.Play(4);
        var said = game.Show.Lines.Skip(before).Select(line => line.Text).ToList();
        Assert.Single(said, line => line.Contains("where it's gray"));
        Assert.DoesNotContain(said, line => line.Contains("space"));
    }

    [Theory]
    [InlineData("ZoraZovezOdu", "GameSavedDataRobotRoo.xml", 0.5f)]
    [InlineData("ZoraZovezOdu_Tribal", "GameSavedDataRobotRooTribal.xml", 4)]
    [InlineData("ZoraZovezOdu_Mayan", "GameSavedDataRobotRooMayan.xml", 0.5f)]
    [InlineData("ZoraZovezOdu_Mayan", "GameSavedDataRobotRooMayan.xml", 4)]
    public void An_error_counts_once_for_who_is_called_away_while_it_is_performed(
        string scene,
        string saved,
        float seconds
    )
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: saved);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        game.Show.Play(3);
        var (row, finger) = (Find.First<CodeRow>()!, new Finger(game.Show));
        foreach (var place in row.Places)
        {
            // The last number of the code fills the row, so the last place is right and the error
            // lies in the places before it.
            finger.Drag(row.Spares.First(block => block.Number == row.Code[^1]), place);
            game.Show.Play(0.6f);
        }
        if (Find.First<StartButton>() is { } start)
            finger.Tap(start);
        // The scene is left a given time after the error has been counted: half a second or four
        // seconds later, to catch the performance at different points.
        game.Show.PlayUntil(() => Constants.WRONG_ANSWER > 0);
        game.Show.Play(seconds);

        game.Open(scene);
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered > 0);

        var answer = DataSystemUtility.LoadGameData(scene).GetGradeDataForCurrentGradeIndex().QuestionList[0];
        // One wrong attempt means that the error was neither lost by leaving nor counted again on
        // return.
        Assert.Equal((1, 1), (answer.Completed, answer.WrongAttempts));
    }

    // The numbers of a level have one name in the child's record, and now and then two of its songs are the same.
    [Theory]
    [InlineData("ZoraZovezOdu", 10)]
    [InlineData("ZoraZovezOdu_Tribal", 5)]
    public void A_code_begins_on_an_empty_board_also_if_it_is_called_like_the_one_before(string scene, int level)
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(scene));
        game.Reach(scene, level);
        var record = DataSystemUtility.LoadGameData(scene);
        // Takes the lowest seed under which AreAlike holds; for a scene without that demand this
        // is 0. First throws if none of the thousand will do.
        var seed = Enumerable.Range(0, 1000).First(seed => RandomGenerator.Replay(seed, AreAlike));
        // The seed must be in the saved record before the scene is opened, so that the songs found
        // above can come up in the game.
        record.GetGradeDataForCurrentGradeIndex().Notes.Decisions["Seed"] = $"{seed}";
        DataSystemUtility.SaveGameData(scene, record);
        game.Show.Open(scene);

        List<CodeRow> boards = [];
        // A board that begins with blocks ends the play early, and then IsWon fails in the check
        // below.
        game.Show.LetPlay(Temper.Clever, until: () => InGame.IsWon || HasBegunWithBlocks());

        Assert.Equal((true, 3), (InGame.IsWon, boards.Count));

        // Songs are compared by their text, the notes joined with commas. Fewer than three
        // different texts among three songs means that at least two are the same.
        bool AreAlike() =>
            scene != "ZoraZovezOdu_Tribal"
            || RRSACurriculumModel.GetQuestions(level).DistinctBy(song => song.Text).Count() < 3;

        // A board is judged only when it is first seen, since later the child's own blocks lie on
        // it. It is remembered before the answer is given, so the count includes a board that
        // fails.
        bool HasBegunWithBlocks()
        {
            if (Find.First<CodeRow>() is not { } row || boards.Contains(row))
                return false;
            boards.Add(row);
            return !row.IsEmpty;
        }
    }
}
