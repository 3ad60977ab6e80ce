namespace Corvanta.Look.Screens;

/// <summary>The quiet room of the eye exercises: a plain wall, a rug, and a window with a long view.</summary>
public static class RestScenery
{
    const float WindowX = 1470;
    const float WindowY = 470;

    public static Sheet Sheet { get; } = new("eye-rest");

    /// <summary>Its pivot is the screen's upper left corner. Its hem hangs below the screen.</summary>
    public static Sprite Wall { get; } = Sheet.Add("wall", DrawWall, area: new(0, 0, Screen.Width, Screen.Height + 90));

    /// <summary>It hangs from its pivot, between the view and the frame.</summary>
    public static Sprite Sun { get; } = Sheet.Add("sun", c => Props.Sun(c, 0, 110, 40, top: 0), lift: 5);

    public static Sprite Window { get; } = Sheet.Add("window", DrawWindow);
    public static Sprite ShutEye { get; } =
        Sheet.Add("shut eye", c => DrawSign(c, Colour.Teal, isOpen: false), lift: 12);
    public static Sprite OpenEye { get; } =
        Sheet.Add("open eye", c => DrawSign(c, Colour.Marigold, isOpen: true), lift: 12);

    // Visitors sit on their pivots, and are as tall as each other.
    public static Sprite Owl { get; } = Sheet.Add("owl", DrawOwl, lift: 8);
    public static Sprite Frog { get; } = Sheet.Add("frog", c => Zoo.Frog(c, 0, 0, 1.7f, Colour.Leaf), lift: 8);
    public static Sprite Cat { get; } = Sheet.Add("cat", c => Zoo.Sit(c, 0, 0, 0.9f, Zoo.Cat, eyes: "wide"), lift: 8);
    public static Sprite Bunny { get; } =
        Sheet.Add("bunny", c => Zoo.Sit(c, 0, 0, 0.9f, Zoo.Bunny, eyes: "wide"), lift: 8);
    public static IReadOnlyList<Sprite> Butterflies { get; } =
    [
        .. new[] { Colour.Coral, Colour.Marigold, Colour.Teal }.Select(colour =>
            Sheet.Add($"butterfly {colour}", c => DrawButterfly(c, colour), lift: 8)
        ),
    ];

    static SKPath Pane(float x, float y) => Box(x - 280, y - 230, 560, 460, 40);

    static void DrawWall(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#C9BBD8", 0, Stripes(Tone("#C9BBD8", .22f), 60, 150, 0, .55f));
        c.Cut(Box(-20, 980, 1960, 270, 0), Colour.Kraft, 8, Wood(Colour.Bark, 26, .3f));
        c.Cut(Box(-20, 962, 1960, 28, 4), Colour.Cream, 6);
        c.Cut(Box(-20, 1226, 1960, 30, 4), Colour.Bark, 10);
        c.Cut(Oval(760, 1096, 400, 74), Colour.Teal, 4, Dots(Colour.Egg, 6, 34, .5f));
        c.Cut(Oval(760, 1094, 310, 50), Colour.Sand, 2);
        using (c.InHole(Pane(WindowX, WindowY), "#CFE8E0", 12))
        using (c.At(WindowX, WindowY))
            DrawView(c);
        Props.Fern(c, 1770, 980, 1, -16, Colour.Moss);
        Props.Fern(c, 1776, 980, .8f, 20, Colour.Leaf);
        c.Cut(
            Poly(10, 1696, 950, 1850, 950, 1828, 1090, 1718, 1090),
            Colour.Rose,
            9,
            Stripes(Colour.Cream, 9, 34, 0, .6f)
        );
        c.Cut(Box(1684, 936, 178, 34, 10), Tone(Colour.Rose, -.18f), 4);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawView(SKCanvas c)
    {
        Props.Cloud(c, -170, -120, .55f, top: -260);
        c.Torn(Blob("-360 70, -170 -10, 20 60, 190 10, 360 70, 360 320, -360 320"), "#C9BBD8", 5, 5);
        c.Torn(Blob("-360 130, -150 150, 60 100, 360 140, 360 340, -360 340"), Tone(Colour.Leaf, .3f), 6, 5);
        Props.Tree(c, 150, 140, .26f);
        Props.Tree(c, 205, 150, .2f);
        c.Torn(Blob("-360 180, -120 170, 120 210, 360 190, 360 360, -360 360"), Colour.Leaf, 7, 5);
        Props.Tent(c, -130, 186, .3f);
    }

    static void DrawWindow(SKCanvas c)
    {
        c.Cut(Minus(Box(-312, -262, 624, 524, 60), Pane(0, 0)), Colour.Cream, 9);
        c.Cut(Box(-346, 236, 692, 40, 14), Colour.Kraft, 9, Wood(Colour.Bark, 8, .4f));
        c.Cut(
            D(
                "M-330 -280 H330 V-214 q-55 56 -110 0 q-55 56 -110 0 q-55 56 -110 0 q-55 56 -110 0 q-55 56 -110 0 q-55 56 -110 0Z"
            ),
            Colour.Marigold,
            7,
            Dots(Colour.Cream, 5, 30, .7f)
        );
    }

    static void DrawOwl(SKCanvas c)
    {
        c.Cut(
            Blob(0, -204, 62, -190, 86, -120, 70, -26, 28, 0, -28, 0, -70, -26, -86, -120, -62, -190),
            Colour.Kraft,
            6
        );
        c.Cut(
            Blob(0, -104, 42, -92, 50, -42, 24, -10, -24, -10, -50, -42, -42, -92),
            Colour.Cream,
            3,
            Dots(Colour.Sand, 6, 22, .8f)
        );
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Poly(4, side * 30, -192, side * 80, -236, side * 74, -168), Colour.Bark, 4);
            c.Cut(
                D($"M{side * 76} -132 Q{side * 112} -66 {side * 54} -12 Q{side * 50} -80 {side * 76} -132Z"),
                Colour.Bark,
                4
            );
            c.Cut(Oval(side * 35, -146, 36), Colour.Cream, 3);
            c.Cut(Oval(side * 35, -146, 25), Colour.Marigold, 2);
            c.Cut(Oval(side * 35, -146, 15), Colour.Ink, 1);
            c.Fill(Oval(side * 35 - 6, -153, 5), Colour.Cream);
            c.Cut(Oval(side * 24, 0, 17, 8), Colour.Marigold, 2);
        }
        c.Cut(Poly(3, -11, -130, 11, -130, 0, -106), Colour.Coral, 2);
    }

    static void DrawButterfly(SKCanvas c, string colour)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(D($"M0 4 C{side * 50} 6 {side * 64} 52 {side * 32} 56 Q{side * 8} 50 0 12Z"), Tone(colour, -.15f), 3);
            var upper = D($"M0 -4 C{side * 16} -70 {side * 88} -72 {side * 78} -24 Q{side * 66} 4 0 4Z");
            c.Cut(upper, colour, 4, Dots(Colour.Cream, 5, 22, .7f));
        }
        c.Cut(Strip(Line(0, -28, 0, 36), 10), Colour.Ink, 2);
    }

    static void DrawSign(SKCanvas c, string colour, bool isOpen)
    {
        const float y = 380;
        c.Thread(0, -80, y - 150);
        c.Cut(Scallop(0, y, 170, 18, .035f), colour, 4);
        c.Cut(Oval(0, y, 144), Colour.Cream, 3);
        var lid = isOpen ? -1 : 1;
        for (var lash = -2; lash <= 2; lash++)
        {
            var root = y + lid * (isOpen ? 58 : 34) - lid * lash * lash * 7;
            c.Cut(Strip(D($"M{lash * 36} {root} l{lash * 11} {lid * 38}"), 12), Colour.Ink, 1.5f);
        }
        if (!isOpen)
        {
            c.Cut(Strip(D($"M-100 {y - 22} Q0 {y + 86} 100 {y - 22}"), 18), Colour.Ink, 2);
            return;
        }
        c.Cut(D($"M-112 {y + 8} Q0 {y - 130} 112 {y + 8} Q0 {y + 130} -112 {y + 8}Z"), Colour.Egg, 2);
        c.Cut(Oval(0, y + 4, 48, 54), Colour.Ink, 2);
        c.Cut(Oval(-16, y - 16, 17), Colour.Cream, 1);
        c.Cut(Oval(18, y + 28, 7), Colour.Rose, 1);
    }
}
