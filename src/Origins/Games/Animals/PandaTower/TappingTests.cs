namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed class TappingTests
{
    [Fact]
    public void Who_taps_a_block_and_then_a_place_has_put_it_there()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameDivAdo"));
        game.Show.Open("GameDivAdo");
        game.Show.PlayUntil(() => Find.Named("Target")!.Position != default, atMost: 60);
        var finger = new Finger(game.Show);
        var cells = Find.Objects().FindAll(thing => thing.Name == "Cell");
        var plank = Shelved("Rectangle 2x1");

        Bring(Shelved("Rectangle 3x1"), Cell(1, 0));
        Bring(plank, Cell(2, 1));
        // On top of that one.
        Bring(Shelved("Square 1x1"), plank);
        // The last one belongs right under the leaves.
        Bring(Shelved("Square 1x1"), Cell(1, 3));

        Assert.Equal(
            ["Rectangle 3x1 0 0", "Rectangle 2x1 2 2", "Square 1x1 2 4", "Square 1x1 2 6"],
            Find.First<Pile>()!.Standing.Select(block => $"{block.Kind} {block.Column} {block.Row}")
        );

        StageObject Cell(int column, int row) => cells[column * 4 + row];

        void Bring(StageObject block, StageObject place)
        {
            finger.Tap(block);
            game.Show.Play(1);
            finger.Tap(Sight.Centre(place));
            game.Show.Play(3);
        }

        static StageObject Shelved(string kind) =>
            Find.All<Block>().Find(block => block.IsWaiting && $"{block.Own}" == kind)!.Object;
    }
}
