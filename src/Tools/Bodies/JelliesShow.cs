namespace Corvanta.Tools;

/// <summary>Sixty-four jellies that hop about by themselves. They are round and hard inside; only their looks are soft.</summary>
[Scene("Jellies")]
public sealed class JelliesShow : Storyboard
{
    const int Jellies = 64;
    const int Row = 13;

    protected override IEnumerable<Asset> Needs => [BodiesScenery.Sheet];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(BodiesScenery.Bathroom), Screen.Spot(0, 0)).Object.AddWalls();
        for (var jelly = 0; jelly < Jellies; jelly++)
        {
            var (x, y) = (jelly % Row - (Row - 1) / 2f, 4 + jelly / Row);
            Put("Jelly", new Jelly(), new Vector2(x * 1.1f, y * 1.6f + Chance.Range(0, 0.6f)));
        }
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(20);
        Object.Add(Cue.End());
    }
}
