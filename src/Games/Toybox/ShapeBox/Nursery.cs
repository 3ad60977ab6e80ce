using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>A corner of a playroom: building blocks as steps for the gems, and the box beside them.</summary>
static class Nursery
{
    const float StepWidth = 250;
    const float BlockHeight = 110;
    const float TagBelow = 112;

    public static readonly Sheet Sheet = new("shape-box");

    public static readonly Sprite Wall = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    public static readonly Sprite Steps = Sheet.Add("steps", DrawSteps, area: new SKRect(0, 640, 1130, 1200));

    static readonly Sprite[] gems =
    [
        .. Enum.GetValues<Shape>()
            .Select(shape => Sheet.Add($"gem {shape}", c => Gems.Draw(c, shape, Gems.Radius, 10), lift: 10)),
    ];

    static readonly Sprite[] emptyFrames =
    [
        .. Enum.GetValues<Shape>().Select(shape => Sheet.Add($"frame {shape}", c => DrawFrame(c, shape), lift: 6)),
    ];

    static readonly Sprite[] fullFrames =
    [
        .. Enum.GetValues<Shape>().Select(shape => Sheet.Add($"full {shape}", c => DrawFull(c, shape), lift: 6)),
    ];

    // One unit across, to be tinted.
    static readonly Sprite[] snippets =
    [
        .. Enum.GetValues<Shape>()
            .Select(shape =>
                Sheet.Add($"snippet {shape}", c => c.Cut(Gems.Outline(shape, Screen.PixelsPerUnit / 2), "#FFFFFF", 0))
            ),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Box = Screen.Spot(1460, 1108);

    /// <summary>At first only the lower right corner is to be seen, with the box in it.</summary>
    public const float CloseUpSize = 3.7f;
    public static readonly Vector2 CloseUp = Screen.Spot(1920, 1200) * (1 - CloseUpSize / Camera.UsualSize);

    public static readonly Vector2 Friend = Screen.Spot(1010, 1160);

    /// <summary>A winged horse comes from the right, halts beside the friend, and leaves over the steps.</summary>
    public static readonly Vector2 Wings = Screen.Spot(2300, 560);
    public static readonly Vector2 Stop = Screen.Spot(1120, 1000);
    public static readonly Vector2 Away = Screen.Spot(-420, 300);

    // From the lowest to the highest.
    static readonly (float X, float Y, string Colour)[] steps =
    [
        (166, 1010, Colour.Moss),
        (426, 900, Colour.Marigold),
        (686, 790, Colour.Teal),
        (946, 680, Colour.Coral),
    ];

    /// <summary>Where a gem lies on a step, and where its mark hangs on the wall.</summary>
    public static Vector2 OnStep(int step) => Screen.Spot(steps[step].X, steps[step].Y - Gems.Radius - 8);

    public static Vector2 Hook(Shape shape) => Screen.Spot(330 + (int)shape * 200, -20);

    public static Sprite Gem(Shape shape) => gems[(int)shape];

    public static Sprite Snippet(Shape shape) => snippets[(int)shape];

    /// <summary>A mark is empty until its gem has been found.</summary>
    public static Sprite Mark(Shape shape, bool isFull) => (isFull ? fullFrames : emptyFrames)[(int)shape];

    /// <summary>Of the tag with its name, from the hook.</summary>
    public static Vector2 Tag(Shape shape) => new(0, -(MarkDepth(shape) + TagBelow) / Screen.PixelsPerUnit);

    static float MarkDepth(Shape shape) => 250 + (int)shape % 2 * 36;

    static void DrawMark(SKCanvas c, Shape shape)
    {
        var y = MarkDepth(shape);
        c.Thread(0, -40, y - 56);
        var edge = Move(Gems.Outline(shape, 56), 0, y);
        c.Cut(Join(edge, Strip(edge, 20)), Colour.Cream, 6);
    }

    static void DrawFrame(SKCanvas c, Shape shape)
    {
        DrawMark(c, shape);
        c.Hole(Move(Gems.Outline(shape, 45), 0, MarkDepth(shape)), "#C98379", 5);
    }

    static void DrawFull(SKCanvas c, Shape shape)
    {
        DrawMark(c, shape);
        c.Cut(Box(-92, MarkDepth(shape) + TagBelow - 28, 184, 56, 14), Colour.Cream, 5);
        var colour = Gems.ColourOf(shape);
        c.Cut(Move(Gems.Outline(shape, 47), 0, MarkDepth(shape)), colour, 2, Dots(Tone(colour, .4f), 4, 22, .6f));
    }

    static void DrawWall(SKCanvas c)
    {
        Backdrop.Sky(c, "#E7B0A6", "#F1CDBB", 900, Dots("#D98F86", 16, 130, .28f));
        Backdrop.Floor(c, 1010, "#C0756F", Check("#E7A79B", 110, .22f), Colour.Cream);
    }

    static void DrawSteps(SKCanvas c)
    {
        foreach (var (x, y, colour) in steps)
            for (var i = 0; y + BlockHeight * i < 1200; i++)
                ShapeBoxParts.Step(
                    c,
                    x,
                    y + BlockHeight * i,
                    StepWidth,
                    BlockHeight - 4,
                    i == 0 ? colour : Tone(Colour.Kraft, .1f + (i + x / 90) % 3 * .1f),
                    check: i == 1
                );
    }
}
