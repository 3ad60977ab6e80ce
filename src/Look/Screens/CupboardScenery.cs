namespace Corvanta.Look.Screens;

/// <summary>The cupboard with the clock and the calendar, from afar and from near.</summary>
public static class CupboardScenery
{
    public static Sheet Sheet { get; } = new("home-cupboard");

    /// <summary>The pivot is between its feet. It has two shelves, the clock's above the calendar's.</summary>
    public static Sprite Cupboard { get; } = Sheet.Add("cupboard", DrawCupboard, area: new(-200, -760, 210, 40));
    public static Sprite CupboardRim { get; } =
        Sheet.Add("rim", c => c.Cut(Box(-178, -570, 356, 574, 18), "#FFE9B0", 0));

    /// <summary>The pivot is the middle of its hinge, on its left.</summary>
    public static Sprite CupboardDoor { get; } = Sheet.Add("door", DrawCupboardDoor, lift: 4);

    /// <summary>The open cupboard from near, about its middle.</summary>
    public static Sprite Shelves { get; } = Sheet.Add("shelves", DrawShelves, area: new(-790, -500, 810, 520));

    /// <summary>These are as large as a close-up shows them. The hands point up from their pivots.</summary>
    public static Sprite Dial { get; } = Sheet.Add("dial", DrawDial, area: new(-370, -370, 390, 390));
    public static Sprite HourHand { get; } = Sheet.Add("hour hand", c => DrawHand(c, 128, 15, Colour.Teal), lift: 4);
    public static Sprite MinuteHand { get; } =
        Sheet.Add("minute hand", c => DrawHand(c, 232, 10, Colour.Lilac), lift: 5);

    /// <summary>Both are white, to be tinted.</summary>
    public static Sprite LitHourHand { get; } =
        Sheet.Add("lit hour hand", c => DrawHand(c, 134, 18, "#FFFFFF"), lift: 4);
    public static Sprite LitMinuteHand { get; } =
        Sheet.Add("lit minute hand", c => DrawHand(c, 238, 13, "#FFFFFF"), lift: 5);
    public static Sprite SecondHand { get; } =
        Sheet.Add("second hand", c => c.Cut(Box(-5, -230, 10, 270, 4), Colour.Coral, 0));
    public static Sprite Calendar { get; } = Sheet.Add("calendar", DrawCalendar, area: new(-250, -320, 260, 340));

    /// <summary>The same for the room, where they are a third of the size.</summary>
    public static Sprite SmallDial { get; } = Sheet.Add("small dial", DrawSmallDial);
    public static Sprite SmallCalendar { get; } =
        Sheet.Add(
            "small calendar",
            c =>
            {
                using var _ = c.At(0, 0, .36f);
                DrawCalendar(c);
            }
        );

    static void DrawCupboard(SKCanvas c)
    {
        c.Ground(0, 0, 330);
        c.Cut(
            Poly(10, -152, -540, 152, -540, 148, 0, -148, 0),
            Tone(Colour.Teal, -.16f),
            14,
            Wood(Colour.Ink, 18, .22f, true)
        );
        c.Cut(Box(-168, -558, 336, 28, 8), Tone(Colour.Teal, .12f), 7, Wood(Colour.Ink, 8, .2f));
        c.Hole(Box(-132, -518, 264, 244, 8), Colour.Plum, 10);
        c.Hole(Box(-132, -262, 264, 240, 8), Colour.Plum, 10);
        Props.Fern(c, -100, -610, .3f, -24, Colour.Leaf, 6, 7);
        Props.Fern(c, -100, -610, .34f, 18, Colour.Moss, 6, 7);
        c.Cut(Poly(5, -134, -618, -66, -618, -76, -560, -124, -560), Colour.Coral, 5, Dots(Colour.Cream, 4, 18));
    }

    static void DrawCupboardDoor(SKCanvas c)
    {
        c.Cut(Box(0, -252, 136, 504, 6), Colour.Teal, 3, Wood(Colour.Ink, 15, .16f, true));
        c.Cut(Star(62, -130, 34), Colour.Egg, 2);
        c.Cut(Oval(116, 10, 11), Colour.Marigold, 3);
    }

    static void DrawShelves(SKCanvas c)
    {
        c.Cut(Box(-740, -450, 1480, 920, 22), Tone(Colour.Teal, -.16f), 16, Wood(Colour.Ink, 24, .22f, true));
        c.Cut(Box(-766, -484, 1532, 52, 14), Tone(Colour.Teal, .12f), 9, Wood(Colour.Ink, 10, .2f));
        c.Hole(Box(-708, -408, 820, 840, 14), Colour.Plum, 14);
        c.Hole(Box(138, -408, 570, 840, 14), Colour.Plum, 14);
    }

    static void DrawDial(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 356, 24, .025f), Colour.Marigold, 10);
        c.Cut(Oval(0, 0, 336), Colour.Sand, 2);
        c.Hole(Oval(0, 0, 258), Colour.Cream, 5);
        for (var mark = 0; mark < 60; mark++)
            c.Fill(
                Oval(
                    244 * MathF.Sin(mark * MathF.Tau / 60),
                    244 * MathF.Cos(mark * MathF.Tau / 60),
                    mark % 5 == 0 ? 6 : 2.6f
                ),
                Colour.Ink
            );
    }

    static void DrawSmallDial(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 112, 16, .04f), Colour.Marigold, 7);
        c.Hole(Oval(0, 0, 92), Colour.Cream, 4);
        for (var mark = 0; mark < 12; mark++)
            c.Fill(
                Oval(
                    78 * MathF.Sin(mark * MathF.Tau / 12),
                    78 * MathF.Cos(mark * MathF.Tau / 12),
                    mark % 3 == 0 ? 7 : 4
                ),
                Colour.Ink
            );
    }

    static void DrawHand(SKCanvas c, float length, float width, string colour)
    {
        c.Cut(
            Poly(
                5,
                -width,
                24,
                -width,
                40 - length,
                -width * 1.9f,
                44 - length,
                0,
                -length,
                width * 1.9f,
                44 - length,
                width,
                40 - length,
                width,
                24
            ),
            colour,
            1
        );
        c.Brad(0, 0, 13);
    }

    static void DrawCalendar(SKCanvas c)
    {
        c.Cut(Box(-222, -290, 452, 600, 14), Colour.Sand, 8);
        c.Cut(Box(-230, -300, 460, 596, 14), Colour.Cream, 4);
        c.Cut(Box(-230, -300, 460, 62, 12), Colour.Coral, 3, Dots(Colour.Cream, 5, 30, .5f));
        c.Cut(Box(-200, -118, 400, 7, 3), Colour.Rose, 1);
        c.Cut(Box(-200, 160, 400, 7, 3), Colour.Rose, 1);
        c.BothSides(() => c.Brad(130, -270, 14));
    }
}
