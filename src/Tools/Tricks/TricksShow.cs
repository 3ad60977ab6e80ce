using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>
/// What the stage can do beside sprites and puppets, on one workbench: lines that fingers draw, a trail, copies of a
/// dancing bot, flowers with two animators each, and a globe.
/// </summary>
[Scene("Tricks")]
public sealed class TricksShow : Storyboard
{
    const int Sky = 1;
    const int Air = 2;

    readonly Slate slate = new();
    StageObject kite = null!;

    protected override IEnumerable<Asset> Needs => [TricksScenery.Sheet, Widget.Kit, Bots.Front];

    protected override void Cast()
    {
        PutCameras();
        Put("Bench", new SpriteRenderer(TricksScenery.Bench), Screen.Spot(0, 0));
        Put("Slate", slate, Screen.Spot(510, 430)).Object.Add(new SpriteRenderer(TricksScenery.Slate));
        slate.Object.Add(new BoxCollider(6.9f, 5.7f));
        slate.Object.Add(Cue.Trace(TricksScenery.Letter));
        Put("Controls", new Canvas())
            .PutRoundButton(Sign.Again, Canvas.Spot(880, 730), Colour.Coral, CueRole.Toy, 54)
            .Clicked.Add(() => slate.StartRoutine(slate.Wipe()));

        Dancer.Put(Screen.Spot(160, 1100));
        Put("Flowers", new Flowers(), Screen.Spot(1420, 1100));
        var globe = Put("Globe");
        globe.Layer = Sky;
        globe.Add(new Sphere(TricksScenery.Map, 3));
        globe.Add(new Planet());
        kite = Put("Kite", new SpriteRenderer(TricksScenery.Kite)).Object;
        kite.Layer = Air;
        kite.Add(new Trail(0.28f, 1.2f) { Colour = Colour.Marigold, Order = -1 });
    }

    protected override void Update()
    {
        var time = (float)Clock.Time;
        var before = kite.Position;
        var drift = new Vector2(Noise.At(time * 0.5f, 0.4f), Noise.At(time * 0.4f, 7.6f)) - new Vector2(0.5f);
        kite.Position = new Vector3(Screen.Spot(1440, 430) + drift * new Vector2(9, 8), 0);
        kite.LocalAngle = (before.X - kite.Position.X) * 200;
    }

    // One for the bench, one in perspective for the globe in its window, one for what flies before that.
    void PutCameras()
    {
        Put("Camera", new Camera { Layers = ~(1 << Sky | 1 << Air) }).Object.Tag = Camera.MainTag;
        var far = new Camera
        {
            Layers = 1 << Sky,
            Order = 1,
            Projection = Projection.Perspective,
            FieldOfView = 50,
            Middle = new Vector2(1440, 770),
        };
        Put("Globe camera", far).Object.Position = new Vector3(0, 0, -11);
        Put("Air camera", new Camera { Layers = 1 << Air, Order = 2 });
    }
}
