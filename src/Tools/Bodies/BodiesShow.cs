namespace Corvanta.Tools;

/// <summary>Two hundred toys pour into a playroom, a mill stirs them, and all of them can be thrown about.</summary>
[Scene("Bodies")]
public sealed class BodiesShow : Storyboard
{
    const int Toys = 200;
    const int Row = 20;
    const float Half = BodiesScenery.Half / Screen.PixelsPerUnit;

    protected override IEnumerable<Asset> Needs => [BodiesScenery.Sheet];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(BodiesScenery.Playroom), Screen.Spot(0, 0)).Object.AddWalls();
        for (var toy = 0; toy < Toys; toy++)
            PutToy(toy, new Vector2(toy % Row - (Row - 1) / 2f, 8 + toy / Row) * 0.75f);
        PutMill(Screen.Spot(960, 560));
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(20);
        Object.Add(Cue.End());
    }

    void PutToy(int number, Vector2 at)
    {
        var isBall = number % 3 == 0;
        var picture = Chance.Pick(isBall ? BodiesScenery.Balls : BodiesScenery.Blocks);
        var toy = Put("Toy", new SpriteRenderer(picture), at + new Vector2(Chance.Range(-0.05f, 0.05f), 0)).Object;
        toy.Add<Collider>(isBall ? new CircleCollider(Half) : new BoxCollider(2 * Half, 2 * Half));
        toy.Add(new Body(BodyKind.Free) { Bounce = isBall ? 0.6f : 0.1f });
        toy.Add(new Flung());
    }

    // Whatever moves a body, it pushes the free ones out of its way.
    void PutMill(Vector2 at)
    {
        var mill = Put("Mill", new SpriteRenderer(BodiesScenery.Paddle), at).Object;
        mill.Add(new BoxCollider(4.1f, 0.36f));
        mill.Add(new BoxCollider(0.36f, 4.1f));
        mill.Add(new Body());
        mill.TurnBy(-360, 8).Eased(Ease.Linear).Forever();
    }
}
