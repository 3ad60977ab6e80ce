/*
 * Rehearses the case in which the shelf is empty and the tower ends one row too low. BuildTooLow
 * plays the same five blocks with a finger before each test, which then either takes one block out
 * again or lets a simulated child play on until the game is won.
 */
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed class EmptyShelfTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_built_too_low_is_told_to_take_one_out_and_does_so_with_a_finger(bool isTapping)
    {
        using var game = BuildTooLow(out var last);
        var (finger, pile) = (new Finger(game.Show), Find.First<Pile>()!);

        // Help only shows what can be done.
        game.Show.Play(60);
        // The number of blocks is read before the finger acts, to be compared with the number
        // afterwards.
        var (said, stood) = (game.Show.Take(Severity.Info).FindAll(line => line.Contains("Panda:")), pile.Blocks.Count);
        if (isTapping)
            finger.Tap(last);
        else
            finger.Drag(last, Find.Named("Shelves")!);
        game.Show.Play(3);

        Assert.Contains("The shelf is empty. Take one out of the tower!", said[0]);
        Assert.All(said, line => Assert.Contains("out", line));
        // Five blocks stood, four remain, and the one taken out waits on the shelf again.
        Assert.Equal((5, 4, true), (stood, pile.Blocks.Count, last.Need<Block>().IsWaiting));
    }

    [Theory]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Whoever_has_built_too_low_is_helped_up_to_the_leaves(Temper temper)
    {
        using var game = BuildTooLow(out _);

        game.Show.LetPlay(temper);

        Assert.True(InGame.IsWon);
    }

    // The lowest row is full, the shelf is empty, and one row is missing.
    static GameRehearsal BuildTooLow(out StageObject last)
    {
        // The caller gets the running rehearsal and has to dispose of it.
        var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameDivAdo"));
        game.Show.Open("GameDivAdo");
        game.Show.PlayUntil(() => Find.Named("Target")!.Position != default, atMost: 60);
        var finger = new Finger(game.Show);
        var cells = Find.Objects().FindAll(thing => thing.Name == "Cell");
        Bring("Rectangle 2x1", 0, 0);
        Bring("Square 1x1", 2, 0);
        last = Bring("Square 1x1", 3, 0);
        Bring("Rectangle 3x1", 1, 1);
        // Drops the lines logged so far, so that the test can expect the advice in said[0].
        game.Show.Take(Severity.Info);
        Bring("Rectangle 2x1", 0, 2);
        return game;

        StageObject Bring(string kind, int column, int row)
        {
            // Only waiting blocks are searched, so the second "Rectangle 2x1" is not the one
            // already built in.
            var block = Find.All<Block>().Find(block => block.IsWaiting && $"{block.Own}" == kind)!.Object;
            finger.Tap(block);
            game.Show.Play(1);
            // Cells are listed column by column with four rows each: column 1, row 1 is number 5.
            finger.Tap(Sight.Centre(cells[column * 4 + row]));
            game.Show.Play(3);
            return block;
        }
    }
}
