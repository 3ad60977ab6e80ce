using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Games.JellyBath;
using Corvanta.Look.Screens;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.EyeRobot.Impl;

/// <summary>
/// A quiet room is let down in front of the world, and a robot lets a ball travel for the child's eyes to follow. Somebody
/// else rides on it each time.
/// </summary>
public sealed class EyeRobotNew : Component
{
    const float RobotSize = 2.2f;
    const float SlidingSeconds = 0.8f;
    const float TravelSeconds = 1.6f;

    static readonly SoundTable eyeExcercises = SoundTable.Named("EyeRobotNew.eyeExcercises");
    static readonly SoundTable lines = SoundTable.Named("EyeRobotNew.BrainBreaks");
    static readonly Vector2 aloft = new(0, Screen.Height + 120);
    static readonly Vector2 rug = Canvas.Spot(960, 1090);
    static readonly Vector2 middle = Canvas.Spot(960, 420);
    static readonly Vector2 left = Canvas.Spot(260, 560);
    static readonly Vector2 right = Canvas.Spot(1660, 560);
    static readonly Vector2 window = Canvas.Spot(1470, 470);
    static readonly Vector2 up = Canvas.Spot(960, 180);
    static readonly Vector2 down = Canvas.Spot(1200, 1060);

    // How the ball travels during each of an exercise's three lines.
    static readonly (string Name, string Lines, Vector2[][] Ways)[] brainBreaks =
    [
        (
            "Left",
            "Left",
            [
                [left],
                [middle],
                [left, middle],
            ]
        ),
        (
            "Right",
            "Right",
            [
                [right],
                [middle],
                [right, middle],
            ]
        ),
        (
            "Up And Down",
            "UpAndDown",
            [
                [up],
                [down],
                [up, down],
            ]
        ),
        (
            "Circle Clockwise",
            "CircleClockwise",
            [
                [up, right, down, left],
                [up, right, down, left],
                [middle],
            ]
        ),
        (
            "Circle Anticlockwise",
            "CircleAnticlockwise",
            [
                [up, left, down, right],
                [up, left, down, right],
                [middle],
            ]
        ),
        (
            "",
            "Sixth",
            [
                [window],
                [middle],
                [window, middle],
            ]
        ),
    ];

    static readonly Sheet sheet = new("eye-robot");
    static readonly Sprite ball = sheet.Add(
        "ball",
        c =>
        {
            c.Thread(0, -1300, -60);
            c.Cut(Oval(0, 0, 66), Colour.Coral, 9, Dots(Colour.Cream, 8, 36, .8f));
            c.Cut(Star(0, 0, 34), Colour.Marigold, 3);
        }
    );

    static readonly Sprite[] riders =
    [
        Rider("frog", c => Zoo.Frog(c, 0, 0, 0.8f, Colour.Leaf)),
        Rider("yellow bird", c => AreaParts.Bird(c, 0, 0, 1.2f, Colour.Marigold)),
        Rider("rubber duck", c => JellyParts.Duck(c, 0, 0, 0.65f)),
        Rider("turtle", c => Zoo.Turtle(c, 0, 0, 0.5f)),
        Rider("blue frog", c => Zoo.Frog(c, 0, 0, 0.8f, Colour.Egg)),
        Rider("red bird", c => AreaParts.Bird(c, 0, 0, 1.2f, Colour.Coral)),
    ];

    readonly SoundSource voice = new();
    Panel room = null!;
    Actor robot = null!;
    Image toy = null!;
    Image rider = null!;

    public event Action? SceneFinished;

    public static Asset[] Needs => [RestScenery.Sheet, sheet, Bots.Front];

    /// <summary>One exercise, from the greeting to the end.</summary>
    public Story StartEyeRobot()
    {
        yield return Wait.Frame;
        var turn = Theatre.Keep<Turns>().Next();
        rider.Sprite = riders[turn];
        yield return room.SlideTo(Vector2.Zero, SlidingSeconds).Eased(Ease.OutCubic);
        yield return Wait.All(robot.Play("wave"), voice.Play(eyeExcercises["0"]));

        var (name, exercise, ways) = brainBreaks[turn];
        Report("eyerobot_started", name);
        for (var line = 0; line < ways.Length; line++)
            yield return Wait.All(voice.Play(lines[$"{exercise}_{line + 1}"]), Travel(ways[line]));

        rider.JumpUp(height: 90, 1.2f, hops: 3, local: true);
        yield return Wait.All(robot.Play("cheer"), voice.Play(eyeExcercises["Closing"]));
        Report("eyerobot_completed", name);
        yield return room.SlideTo(aloft, SlidingSeconds).Eased(Ease.InCubic);
        Guard.Raise(SceneFinished, this);
    }

    protected override void OnCreated()
    {
        foreach (var need in Needs)
            Object.Hold(need);
        Object.Add(voice);
        var canvas = Object.Add(new Canvas { Order = PlayedGame.ButtonsOrder + 10 });
        var glass = canvas.Put("Glass", Panel.Whole(), new Image { Colour = Rgba.Clear });
        glass.Object.Add(
            new Tappable
            {
                Tapped = { () => robot.Play("hop"), () => toy.PunchScale(0.2f, 0.4f), () => rider.PunchTurn(14, 0.6f) },
            }
        );
        room = canvas.Object.Put("Room", new Panel(), aloft);
        room.PutPaper("Wall", RestScenery.Wall, Canvas.Spot(0, 0));
        room.PutPaper("Window", RestScenery.Window, window);
        robot = room.PutActor("Robot", new Actor(Bots.Front) { Voice = voice }.Wear("teal beanie"), rug, RobotSize);
        toy = room.PutPaper("Ball", ball, middle);
        rider = toy.Object.PutPaper("Rider", riders[0], new(0, 58));
    }

    protected override void Update() =>
        robot.Gaze = (toy.Object.Position - robot.Object.Position).AsVector2() / Screen.PixelsPerUnit / 4;

    static Sprite Rider(string name, Action<SKCanvas> draw) => sheet.Add(name, draw, lift: 5);

    Sequence Travel(Vector2[] way)
    {
        var travel = Tween.Rest(toy, 0.4f).Then(Tween.Rest(toy, 0));
        foreach (var stop in way)
            travel = travel.Then(toy.MoveTo(stop, TravelSeconds, local: true).Eased(Ease.InOutSine));
        return travel.Rest(1);
    }

    static void Report(string name, string exercise) => WorldScreens.WorldReports.Opened(name, ("story", exercise));

    /// <summary>Every exercise has its turn before one comes again.</summary>
    sealed class Turns
    {
        readonly List<int> left = [];
        int last = -1;

        public int Next()
        {
            if (left.Count == 0)
                left.AddRange(Enumerable.Range(0, brainBreaks.Length).Where(each => each != last));
            last = Chance.Pick(left);
            left.Remove(last);
            return last;
        }
    }
}
