using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

/// <summary>What hangs and stands in the repair shop, and where.</summary>
static class Workshop
{
    /// <summary>Of a cog in the cupboard, in pixels from its middle to its teeth.</summary>
    public const float CogRadius = 92;

    /// <summary>So many times as large is a cog in the row.</summary>
    public const float Grown = 1.2f;

    const float CupboardWidth = 690;
    const float CupboardHeight = 500;
    const float ShelfGap = 218;

    static readonly string[] cogColours =
    [
        Colour.Lilac,
        Colour.Teal,
        Colour.Leaf,
        Colour.Rose,
        Colour.Marigold,
        Colour.Egg,
    ];

    public static readonly Sheet Sheet = new("short-circuit");

    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Tools = Sheet.Add("tools", DrawTools, lift: 6);
    public static readonly Sprite Cupboard = Sheet.Add("cupboard", DrawCupboard);
    public static readonly Sprite Door = Sheet.Add("door", DrawDoor, lift: 9);
    public static readonly Sprite Beam = Sheet.Add("beam", DrawBeam);
    public static readonly Sprite Cable = Sheet.Add("cable", DrawCable, area: Sheet.WholeScreen);
    public static readonly Sprite Peg = Sheet.Add("peg", DrawPeg);
    public static readonly Sprite Gap = Sheet.Add("gap", DrawGap);
    public static readonly Sprite Cover = Sheet.Add("cover", DrawCover, lift: 3);
    public static readonly Sprite Plate = Sheet.Add("plate", DrawPlate);
    public static readonly Sprite[] Cogs =
    [
        .. cogColours.Select((colour, i) => Sheet.Add($"cog {i}", c => DrawCog(c, colour), lift: 8)),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Robot = Screen.Spot(530, 1120);
    public static readonly Vector2 MiddleOfTheRoom = Screen.Spot(960, 1120);
    public static readonly Vector2 CupboardFoot = Screen.Spot(1420, 776);
    public static readonly Vector2 BeamMiddle = Screen.Spot(1220, 1010);
    public static readonly Vector2 ToolsHook = Screen.Spot(850, 200);

    /// <summary>From the row of cogs to the robot, for the power that they make.</summary>
    public static readonly Route Wire = Route.Bezier(
        new(Screen.Spot(860, 1010), 0),
        new(Screen.Spot(760, 1010), 0),
        new(Screen.Spot(700, 1180), 0),
        new(Screen.Spot(606, 1010), 0)
    );

    /// <summary>Each door turns about its outer edge.</summary>
    public static Vector2 Hinge(int side) =>
        CupboardFoot + new Vector2(side * CupboardWidth / 2, 0) / Screen.PixelsPerUnit;

    /// <summary>The six places in the cupboard, row by row.</summary>
    public static Vector2 Shelf(int place)
    {
        var (row, column) = Math.DivRem(place, 3);
        var offset = new Vector2((column - 1) * ShelfGap, CupboardHeight - 142 - row * 224);
        return CupboardFoot + offset / Screen.PixelsPerUnit;
    }

    /// <summary>Longer words stand closer together.</summary>
    public static Vector2 PegPlace(int i, int count) =>
        BeamMiddle + new Vector2((i - (count - 1) / 2f) * Math.Min(204, 800f / count) / Screen.PixelsPerUnit, 0);

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(c, "#E9BE6A", "#DDA552", 900, Prints.PegHoles("#B57F3B", 64));
        Backdrop.Floor(c, 930, "#A8683F", Prints.Boards(Colour.Bark), Colour.Cream);
        c.Cut(Oval(530, 1130, 400, 62), Colour.Moss, 4);
        c.Cut(Oval(530, 1126, 356, 48), Tone(Colour.Moss, .25f), 2, Stripes(Colour.Cream, 12, 54, 0, .3f));
        Props.Valance(c, 1920, 74, "#4A2E3E");
    }

    static void DrawTools(SKCanvas c)
    {
        c.Brad(-70, 0, 8);
        c.Cut(
            Move(
                Minus(
                    Join(Box(-15, -60, 30, 150, 12), Oval(0, -74, 38), Oval(0, 92, 30)),
                    Join(Box(-13, -124, 26, 48, 4), Oval(0, 92, 13))
                ),
                -70,
                94,
                .92f,
                14
            ),
            Colour.Lilac,
            6
        );
        c.Brad(60, 0, 8);
        c.Cut(Move(Box(-9, -40, 18, 150, 5), 60, 90, .92f, -6), Colour.Bark, 5, Wood(Colour.Ink, 5, .3f, true));
        c.Cut(Move(D("M-58 -70 Q-40 -90 20 -84 L56 -78 V-44 H-44Z"), 60, 90, .92f, -6), Colour.Plum, 6);
    }

    static void DrawCupboard(SKCanvas c)
    {
        const float Half = CupboardWidth / 2;
        foreach (var x in new[] { -290, 290 })
        {
            c.Cut(Poly(8, x - 16, -20, x + 16, -20, x + 10, 62, x - 10, 62), Colour.Marigold, 5);
            c.Brad(x, 44, 7);
        }
        c.Cut(
            Box(-Half, -CupboardHeight, CupboardWidth, CupboardHeight, 18),
            Colour.Bark,
            12,
            Wood(Colour.Ink, 18, .25f)
        );
        c.Cut(D("M-371 -486 Q0 -584 371 -486 V-470 H-371Z"), Tone(Colour.Bark, .16f), 8, Wood(Colour.Ink, 14, .2f));
        for (var place = 0; place < 6; place++)
        {
            var (row, column) = Math.DivRem(place, 3);
            var (x, y) = ((column - 1) * ShelfGap, 142 - CupboardHeight + row * 224);
            using var _ = c.InHole(Box(x - 102, y - 102, 204, 204, 16), "#4A2E3E", 10);
            c.Fill(Box(x - 102, y + 72, 204, 40, 0), Colour.Kraft, .25f);
        }
    }

    // From its hinge to the right, as wide as half the cupboard.
    static void DrawDoor(SKCanvas c)
    {
        c.Cut(
            Box(0, -488, CupboardWidth / 2, 482, 10),
            Colour.Coral,
            9,
            Stripes(Tone(Colour.Coral, -.2f), 6, 40, 0, .4f)
        );
        c.Brad(CupboardWidth / 2 - 34, -250, 14);
    }

    static void DrawBeam(SKCanvas c)
    {
        c.Ground(0, 62, 900);
        c.Cut(Box(-400, -36, 800, 84, 30), Colour.Kraft, 10, Wood(Colour.Bark, 14, .4f));
    }

    static void DrawCable(SKCanvas c)
    {
        var line = D("M860 1010 C760 1010 700 1180 606 1010");
        c.Cut(Strip(line, 15), Colour.Plum, 5, Stripes(Colour.Lilac, 6, 20, 0, .4f));
    }

    static void DrawPeg(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 25), Colour.Bark, 4);
        c.Brad(0, 0, 15);
    }

    static void DrawGap(SKCanvas c)
    {
        c.Cut(GameParts.CogShape(0, 0, 112, 12, .17f), Colour.Coral, 3);
        c.Hole(GameParts.CogShape(0, 0, 100, 12, .17f), "#5B3340", 7);
        DrawPeg(c);
    }

    static void DrawCover(SKCanvas c) =>
        c.Cut(Box(-92, 0, 184, 164, 16), Colour.Marigold, 4, Stripes(Tone(Colour.Marigold, -.3f), 5, 22, 90, .6f));

    static void DrawCog(SKCanvas c, string colour)
    {
        c.Cut(GameParts.CogShape(0, 0, CogRadius, 12, .17f), colour, 8, Dots(Tone(colour, .28f), 4, 26, .4f));
        c.Cut(Oval(0, 0, CogRadius * .74f), Tone(colour, -.22f), 2);
    }

    static void DrawPlate(SKCanvas c) => GameParts.LetterDisc(c, "", 0, 0, CogRadius * .62f, lift: 3);
}
