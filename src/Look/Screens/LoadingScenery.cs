using static Corvanta.Look.Screens.LoadingScreen;

namespace Corvanta.Look.Screens;

/// <summary>A cog in its place, in a drawing's pixels and degrees.</summary>
/// <param name="Ratio">How far it turns while the big cog turns once; below 0, against it.</param>
public sealed record Cog(Sprite Sprite, Action<SKCanvas> Draw, int Teeth, float X, float Y, float Turn, float Ratio)
{
    /// <summary>Where a runner's feet are.</summary>
    public float Top => Y - CogRadius(Teeth) - 12;
}

/// <summary>The machine under the stage, in parts that turn. Wall and beams pivot at the screen's upper left.</summary>
public static class LoadingScenery
{
    const int BigTeeth = 24;

    public static Sheet Sheet { get; } = new("loading");

    public static Sprite Wall { get; } = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);

    public static Sprite TopBeam { get; } = Sheet.Add("top-beam", DrawBeams, area: new(0, 0, Screen.Width, 110));

    public static Sprite BottomBeam { get; } =
        Sheet.Add("bottom-beam", DrawBeams, area: new(0, 1090, Screen.Width, Screen.Height));

    /// <summary>With a window for each tooth.</summary>
    public static Cog Big { get; } = new(Sheet.Add("big", DrawBig, lift: 16), DrawBig, BigTeeth, 960, 610, 4, 1);

    public static Cog Left { get; } = Beside(Big, "left", 15, 160, Colour.Marigold, 0, Colour.Cream);

    public static Cog Right { get; } = Beside(Big, "right", 12, -22, Colour.Teal, 2, Colour.Cream);

    public static Cog LowerRight { get; } = Beside(Right, "lower-right", 20, 62, Colour.Rose, 1, Colour.Plum);

    /// <summary>Back to front.</summary>
    public static IReadOnlyList<Cog> Cogs { get; } =
    [
        Beside(Left, "lower-left", 22, 118, Colour.Plum, 0, null),
        LowerRight,
        Beside(Right, "upper-right", 14, -58, Colour.Plum, 2, Colour.Rose),
        Left,
        Right,
        Beside(Left, "upper-left", 12, 214, Colour.Rose, 1, Colour.Plum),
        Big,
    ];

    /// <summary>Lies still on the big cog, for the number.</summary>
    public static Sprite Dial { get; } = Sheet.Add("dial", DrawDial);

    /// <summary>Fills one window.</summary>
    public static Sprite Peg { get; } = Sheet.Add("peg", DrawPeg, lift: 5);

    /// <summary>From the middle of the big cog, clockwise from the top.</summary>
    public static SKPoint Window(int number)
    {
        var (sin, cos) = MathF.SinCos((number + .5f) * MathF.Tau / BigTeeth);
        var radius = CogRadius(BigTeeth) - 62;
        return new SKPoint(radius * sin, -radius * cos);
    }

    /// <summary>Rust red, with the deeper wheels.</summary>
    internal static void DrawWall(SKCanvas c)
    {
        const string deep = "#8E3A3C";
        var print = Both(Stripes("#C5573F", 50, 112, 45, .5f), Dots(Colour.Marigold, 5, 112, .25f));
        c.Cut(Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), "#B94A38", 0, print, 0, .7f);
        CountingCog(c, 420, 200, 20, deep, 7, 1, null, 5);
        CountingCog(c, 1560, 980, 26, deep, 3, 0, null, 5);
        CountingCog(c, 1240, 90, 14, deep, 9, 1, null, 5);
        CountingCog(c, 620, 1130, 16, deep, 0, 0, null, 5);
    }

    internal static void DrawBeams(SKCanvas c)
    {
        foreach (var (top, brads) in new[] { (-78, 24), (1120, 1160) })
        {
            c.Cut(Box(-20, top, Screen.Width + 40, 130, 0), "#3A2547", 16, Stripes("#4B2F55", 6, 44, 45, .7f));
            for (var i = 0; i < 12; i++)
                c.Brad(70 + i * 162, brads, 11);
        }
    }

    internal static void DrawDial(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 286, 24, .022f), Colour.Teal, 8, Dots(Tone(Colour.Teal, .25f), 5, 36, .5f));
        c.Cut(Oval(0, 0, 250), Colour.Cream, 5);
    }

    internal static void DrawPeg(SKCanvas c) => c.Cut(Oval(0, 0, 27), Colour.Marigold, 5);

    static void DrawBig(SKCanvas c)
    {
        CountingCog(c, 0, 0, BigTeeth, Colour.Cream, 0, 3, Colour.Cream, 16);
        for (var number = 0; number < BigTeeth; number++)
            c.Hole(Oval(Window(number).X, Window(number).Y, 22), "#D8BFA2", 5);
    }

    static Cog Beside(Cog driver, string name, int teeth, float direction, string colour, int kind, string? inner)
    {
        var (x, y, turn) = Mesh(driver.X, driver.Y, driver.Teeth, driver.Turn, teeth, direction);
        void Draw(SKCanvas c) => CountingCog(c, 0, 0, teeth, colour, 0, kind, inner);
        return new Cog(Sheet.Add(name, Draw, lift: 11), Draw, teeth, x, y, turn, -driver.Ratio * driver.Teeth / teeth);
    }
}
