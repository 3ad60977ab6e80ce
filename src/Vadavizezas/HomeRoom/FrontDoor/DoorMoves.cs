using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Areas;

namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>How all things at the front door move.</summary>
static class DoorMoves
{
    public const string ButtonTap = "ButtonTap";
    public const string Open = "Open";
    public const string DoorOpened = "DoorOpened";
    public const string Idle = "Idle";
    public const string Shake = "Shake";
    public const float FirstSize = 3.8f;

    public static Vector2 FirstView => new(-1.9f, 1.15f);

    public static KeyedClip DrawBack { get; } =
        new KeyedClip("DrawBack")
            .Move((0.4f, FirstView), (2.4f, Vector2.Zero))
            .Zoom((0.4f, FirstSize), (2.4f, Camera.UsualSize));

    public static KeyedClip FlyIn { get; } =
        new KeyedClip("FlyIn")
            .Move((0.1f, Vector2.Zero), (1.6f, Screen.Spot(1030, 700), Ease.InCubic))
            .Zoom((0.1f, Camera.UsualSize), (1.6f, 2.2f, Ease.InCubic));

    public static KeyedClip ComeDown { get; } = new KeyedClip("ComeDown").Y((1.1f, 5.6f, Ease.OutBack));

    // A door of paper swings by growing narrow.
    public static StateChart Door { get; } =
        new StateChart()
            .State("Shut")
            .On(ButtonTap, to: "Knocked")
            .On(Open, to: "Ajar")
            .State(new KeyedClip("Knocked").ScaleX((0, 1), (0.15f, 0.97f), (0.25f, 1), (0.4f, 0.97f), (0.5f, 1)))
            .On(Open, to: "Ajar")
            .State(new KeyedClip("Ajar").ScaleX((0.6f, 0.36f, Ease.OutBack)).Bool(DoorOpened, (0, false), (0.4f, true)))
            .On(Open, to: "Wide")
            .State(new KeyedClip("Wide").ScaleX((0.5f, -0.4f, Ease.OutBack)));

    public static StateChart Knocker { get; } =
        new StateChart()
            .State(
                new KeyedClip(Idle).Turn((0, 0), (0.15f, 16), (0.4f, -13), (0.65f, 7), (0.9f, 0)).Lasting(3).Looping()
            )
            .Entered(knocker => knocker.Object.Need<FrontDoorButtonBehaviour>().OnStateEnter(knocker.StateLength))
            .Left(knocker => knocker.Object.Get<FrontDoorButtonBehaviour>()?.OnStateExit())
            .Triggered(
                new KeyedClip(ButtonTap)
                    .Turn((0.1f, 0))
                    .ScaleY((0, 1), (0.08f, 0.45f), (0.16f, 1.15f), (0.3f, 0.45f), (0.4f, 1.15f), (0.55f, 1))
            );

    public static StateChart Rosette { get; } =
        StateChart.Of(
            new KeyedClip("Beckon")
                .Scale((0, 0.85f), (0.5f, 1.15f), (1.5f, 0.85f))
                .Turn((0, 0), (1.5f, -30, Ease.Linear))
                .Looping()
        );

    public static StateChart Bush { get; } =
        new StateChart()
            .State(Idle)
            .Tracking(new(Idle, Idle))
            .Triggered(
                new KeyedClip(Shake)
                    .Turn((0, 0), (0.08f, 5), (0.2f, -5), (0.32f, 3), (0.45f, 0))
                    .ScaleY((0, 1), (0.1f, 0.9f), (0.25f, 1.08f), (0.45f, 1))
            )
            .Then(Idle);

    public static StateChart Lamp { get; } =
        new StateChart()
            .Triggered(new KeyedClip("TurnOff").Sprites((0, FrontDoorScenery.Lamp)))
            .Triggered(new KeyedClip("TurnOn").Sprites((0, FrontDoorScenery.LitLamp)));

    public static StateChart Light { get; } =
        new StateChart().Triggered(Sky("Day", false)).Triggered(Sky("Night", true));

    static KeyedClip Sky(string name, bool isNight) =>
        new KeyedClip(name)
            .Part("Sun")
            .Shown((0, !isNight))
            .Part("Moon")
            .Shown((0, isNight))
            .Part("Stars")
            .Shown((0, isNight));

    static KeyedClip Zoom(this KeyedClip clip, params ClipKey<float>[] keys) =>
        clip.Number<Camera>(camera => camera.Size, (camera, size) => camera.Size = size, keys);
}
