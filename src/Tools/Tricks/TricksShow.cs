using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>What the stage can do beside sprites and puppets, on one workbench: lines that a finger draws, a trail.</summary>
[Scene("Tricks")]
public sealed class TricksShow : Storyboard
{
    readonly Slate slate = new();
    StageObject kite = null!;

    protected override IEnumerable<Asset> Needs => [TricksScenery.Sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Bench", new SpriteRenderer(TricksScenery.Bench), Screen.Spot(0, 0));
        Put("Slate", slate, Screen.Spot(510, 430)).Object.Add(new SpriteRenderer(TricksScenery.Slate));
        slate.Object.Add(new BoxCollider(6.9f, 5.7f));
        slate.Object.Add(Cue.Trace(TricksScenery.Letter));
        kite = Put("Kite", new SpriteRenderer(TricksScenery.Kite) { Order = 4 }).Object;
        kite.Add(new Trail(0.28f, 1.2f) { Colour = Colour.Marigold, Order = 3 });
        Put("Controls", new Canvas())
            .PutRoundButton(Sign.Again, Canvas.Spot(880, 730), Colour.Coral, CueRole.Toy, 54)
            .Clicked.Add(() => slate.StartRoutine(slate.Wipe()));
    }

    protected override void Update()
    {
        var time = (float)Clock.Time;
        var before = kite.Position;
        var drift = new Vector2(Noise.At(time * 0.5f, seed: 1), Noise.At(time * 0.5f, seed: 2)) - new Vector2(0.5f);
        kite.Position = new Vector3(Screen.Spot(1440, 430) + drift * new Vector2(9, 8), 0);
        kite.LocalAngle = (before.X - kite.Position.X) * 200;
    }
}
