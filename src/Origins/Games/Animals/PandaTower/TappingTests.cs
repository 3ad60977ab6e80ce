namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed class TappingTests : IDisposable
{
    readonly GameRehearsal game = new();

    public TappingTests()
    {
        game.Show.Finish(Scenes.Prepare("GameDivAdo"));
        game.Show.Open("GameDivAdo");
        game.Show.PlayUntil(() => Find.Named("Target")!.Position != default, atMost: 60);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Who_taps_a_block_and_then_a_place_has_put_it_there()
    {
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
    }

    [Fact]
    public void Who_once_tapped_a_block_is_not_asked_for_it_again_when_the_tower_is_begun_anew()
    {
        Bring(Shelved("Square 1x1"), Cell(0, 0));
        for (var taps = 0; taps < 2; taps++)
        {
            new Finger(game.Show).Tap(Find.Named("Start over")!);
            game.Show.Play(1.5f);
        }
        game.Show.Play(3);

        Assert.Empty(Find.First<Pile>()!.Standing);
        Assert.Equal("Rectangle 3x1", Assert.Single(Find.All<Block>(), block => block.DropTarget != null).Object.Name);
    }

    static StageObject Cell(int column, int row) =>
        Find.Objects().FindAll(thing => thing.Name == "Cell")[column * 4 + row];

    static StageObject Shelved(string kind) =>
        Find.All<Block>().Find(block => block.IsWaiting && $"{block.Own}" == kind)!.Object;

    void Bring(StageObject block, StageObject place)
    {
        var finger = new Finger(game.Show);
        // Small hands slip.
        finger.Drag(Sight.Centre(block), Sight.Centre(block) + new Vector2(50, 20));
        game.Show.Play(1);
        finger.Tap(Sight.Centre(place));
        game.Show.Play(3);
    }
}
