namespace Corvanta.Look.Screens;

/// <summary>A half-painted house in its scaffold, and a board for a greeting. Its pivot is the screen's upper left.</summary>
public static class BuildingSiteScenery
{
    const float Foot = 950;

    public static Sheet Sheet { get; } = new("building-site");

    public static Sprite Site { get; } = Sheet.Add("site", DrawSite, area: Sheet.WholeScreen);

    /// <summary>Places in the world for somebody to stand.</summary>
    public static System.Numerics.Vector2 Plank => Screen.Spot(1700, 610);

    public static System.Numerics.Vector2 Path => Screen.Spot(1240, 1080);

    public static System.Numerics.Vector2 Lawn => Screen.Spot(720, 1070);

    static void DrawSite(SKCanvas c)
    {
        DrawMeadow(c);
        DrawHouse(c);
        DrawScaffold(c);
        DrawPot(c, 1410, 1064, 1, Colour.Coral);
        DrawPot(c, 1510, 1090, .8f, Colour.Teal);
        Props.Blocks(c, 1000, 1010, .7f);
        DrawSignpost(c);
        DrawBoard(c);
        Props.Flower(c, 480, 1110, 1.1f, Colour.Rose);
        Props.Flower(c, 524, 1134, .85f, Colour.Cream);
        Props.Flower(c, 1010, 1140, 1, Colour.Marigold);
        Props.Grass(c, 1640, 1120, 1);
        Backdrop.DarkLeaves(c, 3);
        LampGlow(c, Screen.Width, Screen.Height, .32f, .2f, .75f);
    }

    static void DrawMeadow(SKCanvas c)
    {
        Backdrop.Sky(c, "#9FD0CB", "#FBEBC4", 760);
        Props.Sun(c, 1760, 150, 76);
        Props.Cloud(c, 1180, 150, .8f);
        Torn(c, Backdrop.HillShape(200, 640, 560, 570, 900, 660, 1300, 600, 1750, 660), "#BCD3A4", 8, 9);
        Props.Tree(c, 110, 700, .6f, Mix(Colour.Moss, Colour.Sand, .35f), 1);
        Props.Tree(c, 560, 720, .66f, Mix(Colour.Moss, Colour.Sand, .3f));
        Props.Tree(c, 930, 740, .5f, Mix(Colour.Moss, Colour.Sand, .35f), 2);
        Torn(
            c,
            Backdrop.HillShape(240, 720, 700, 700, 1200, 760, 1700, 720),
            "#A3C078",
            9,
            8,
            Leaves(Colour.Moss, 64, .18f)
        );
        Torn(c, Backdrop.HillShape(300, 920, 900, 900, 1500, 915), Colour.Leaf, 12, 8, Leaves(Colour.Moss, 60, .25f));
    }

    static void DrawHouse(SKCanvas c)
    {
        var wall = Box(1090, 520, 480, Foot - 520, 4);
        Ground(c, 1330, Foot, 600);
        foreach (var rafter in (string[])["M1340 300 L1610 540", "M1400 360 V524", "M1490 436 V524", "M1330 300 V524"])
            Cut(c, Strip(D(rafter), 22), Colour.Kraft, 6, Wood(Colour.Bark));
        Cut(c, wall, Tone(Colour.Kraft, .3f), 10, Stripes(Colour.Kraft, 3, 18, 0, .5f));
        Cut(
            c,
            And(wall, Blob("1020 480, 1400 470, 1420 600, 1370 660, 1440 760, 1400 850, 1450 1000, 1020 1000")),
            Colour.Rose,
            1,
            Dots(Colour.Cream, 4, 40, .6f)
        );
        Cut(
            c,
            Poly(8, 1040, 548, 1326, 276, 1362, 306, 1330, 380, 1350, 450, 1310, 548),
            Colour.Coral,
            9,
            Check(Colour.Plum, 40, .16f)
        );
        Hole(c, Oval(1190, 660, 52), Colour.Pine);
        Cut(c, Join(Box(1184, 604, 12, 112, 2), Box(1134, 654, 112, 12, 2)), Colour.Cream, 3);
        Cut(c, Arch(1340, Foot, 150, 250), Colour.Teal, 5, Wood(Colour.Pine, 18, .3f, true));
        Brad(c, 1386, 850, 9);
        Cut(c, Star(1340, 770, 26), Colour.Marigold, 3);
    }

    static void DrawScaffold(SKCanvas c)
    {
        Ground(c, 1700, Foot + 20, 300);
        foreach (
            var pole in (string[])
                ["M1610 640 L1790 900", "M1790 640 L1610 900", "M1606 590 L1600 970", "M1794 590 L1802 970"]
        )
            Cut(c, Strip(D(pole), 20), Colour.Bark, 7, Wood(Colour.Ink, 9, .25f, true));
        Cut(c, Box(1550, 608, 300, 30, 6), Colour.Kraft, 8, Wood(Colour.Bark));
        Brad(c, 1606, 623, 7);
        Brad(c, 1794, 623, 7);
        Brad(c, 1700, 770, 7);
    }

    static void DrawPot(SKCanvas c, float x, float y, float s, string paint) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 120);
                Cut(c, Strip(D("M8 -70 L44 -166"), 15), Colour.Bark, 4);
                Cut(c, Poly(6, -50, -92, 50, -92, 42, 0, -42, 0), Colour.Cream, 7);
                Cut(c, Blob("-54 -98, 0 -104, 54 -98, 48 -66, 28 -70, 14 -36, -4 -68, -28 -56, -50 -70"), paint, 2);
            }
        );

    static void DrawSignpost(SKCanvas c)
    {
        Ground(c, 290, 1070, 150);
        Cut(c, Box(272, 800, 36, 272, 6), Colour.Bark, 8, Wood(Colour.Ink, 10, .3f, true));
        Cut(c, Scallop(290, 800, 160, 18, .04f), Colour.Marigold, 10, Dots(Colour.Cream, 3.5f, 26, .6f));
    }

    static void DrawBoard(SKCanvas c)
    {
        foreach (var x in (float[])[220, 900])
            Thread(c, x, -20, 130);
        Cut(c, Controls.Plate(560, 255, 900, 300, 70, 44, 6), Colour.Teal, 13);
        Cut(c, Box(138, 134, 844, 242, 50), Colour.Cream, 3);
        foreach (var x in (float[])[220, 900])
            Brad(c, x, 122, 8);
    }
}
