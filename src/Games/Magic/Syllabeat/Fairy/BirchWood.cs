using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>What is drawn for the fairy's wood, and where things are.</summary>
static class BirchWood
{
    const float BudRadius = 92;
    const float BetweenBuds = 2.15f;
    const float KeepsakeThread = 330;

    public static readonly Sheet Paper = new("birch-wood");

    public static readonly Sprite Scenery = Paper.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Meadow = Paper.Add("meadow", DrawMeadow, area: new SKRect(0, 940, 1920, 1200));
    public static readonly Sprite Mushroom = Paper.Add("mushroom", c => Props.Mushroom(c, 0, 0, 1.6f, "#B2566E"));
    public static readonly Sprite SmallMushroom = Paper.Add(
        "small mushroom",
        c => Props.Mushroom(c, 0, 0, .62f, Colour.Rose)
    );
    public static readonly Sprite Scroll = Paper.Add("scroll", DrawScroll);
    public static readonly Sprite Stem = Paper.Add("stem", DrawStem);
    public static readonly Sprite Bud = Paper.Add("bud", c => DrawBud(c), lift: 5);
    public static readonly Sprite Petals = Paper.Add("petals", DrawPetals, lift: 5);
    public static readonly Sprite Heart = Paper.Add(
        "heart",
        c => c.Cut(Scallop(0, 0, BudRadius * .76f, 18, .03f), Colour.Cream, 4),
        lift: 3
    );
    public static readonly Sprite Keepsake = Paper.Add("keepsake", DrawKeepsake, lift: 7);
    public static readonly Sprite Light = Paper.Add("light", DrawLight);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>Beyond the right edge, in units.</summary>
    public const float OutOfSight = 10;

    public static readonly Vector2 MushroomPlace = Screen.Spot(400, 1110);
    public static readonly Vector2 SmallMushroomPlace = Screen.Spot(1720, 1130);
    public static readonly Vector2 FairyPlace = Screen.Spot(406, 826);

    /// <summary>How flat the mushroom is under her when she is at her biggest, and where she stands on it.</summary>
    public static readonly Vector2 Pressed = new(1.16f, 0.72f);
    public static readonly Vector2 FairyPressed = FairyPlace - new Vector2(0, 0.78f);

    /// <summary>Beside the picture and the flowers. The first is her mushroom.</summary>
    public static readonly IReadOnlyList<Vector2> Perches = [FairyPlace, Screen.Spot(760, 560), Screen.Spot(1730, 960)];
    public static readonly Vector2 FairyWings = Screen.Spot(-300, 300);
    public static readonly Vector2 ScrollPlace = Screen.Spot(1270, 400);

    /// <summary>Of the picture, below the hook from which it hangs.</summary>
    public static readonly Vector2 KeepsakeMiddle = new(0, -KeepsakeThread / Screen.PixelsPerUnit);

    static readonly float[] lightColumns = [620, 1660, 820, 1740, 700, 940];
    static readonly Vector2 buds = Screen.Spot(1200, 860);

    public static Vector2 BudPlace(int bud, int of) =>
        buds + new Vector2((bud - (of - 1) / 2f) * BetweenBuds, bud % 2 * -0.3f);

    /// <summary>In the end all pictures hang from the branch.</summary>
    public static Vector2 KeepsakePlace(int picture, int of) =>
        Screen.Spot(1220 + (picture - (of - 1) / 2f) * MathF.Min(300, 900f / of), 90 + picture % 2 * 50);

    /// <summary>From there the fairy reaches a picture with her wand.</summary>
    public static Vector2 Below(Vector2 keepsake) => new(keepsake.X - 0.9f, Screen.Spot(0, 1090).Y);

    /// <summary>Lights hang on to both sides of the scroll, each a little elsewhere.</summary>
    public static Vector2 LightPlace(int light) =>
        Screen.Spot(lightColumns[light % lightColumns.Length], 210 + light * 97 % 420);

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#54457E",
            "#C58BAE",
            1000,
            (k, b) =>
            {
                Flecks(Colour.Sand, 70, 5, 8)(k, b);
                k.Fill(Oval(1270, 500, 520), "#F3C3B8", .35f, 90);
            }
        );
        foreach (
            var (x, width, lean) in new[]
            {
                (80f, 60f, 16f),
                (420f, 44f, -20f),
                (760f, 52f, 26f),
                (1080f, 40f, -10f),
                (1860f, 56f, 20f),
            }
        )
            FairyParts.Birch(c, x, width, "#8E74A6", "#6E5A92", lean, 5);
        Backdrop.Hills(c, "#6A4F86", 10, 8, Leaves("#8A6AA0", 60, .4f), 900, 860, 890, 930, 900, 880, 860, 900);
        foreach (var (x, width, lean) in new[] { (200f, 96f, -30f), (1800f, 110f, 34f) })
            FairyParts.Birch(c, x, width, "#E8D3DA", Colour.Plum, lean, 12, 1010);
        c.Cut(Strip(D("M860 120 Q1240 60 1840 150"), 34), "#D9BFCB", 9, Wood(Colour.Plum, 14, .35f));
        foreach (
            var (x, y, angle) in new[]
            {
                (940f, 112f, 200f),
                (1100f, 96f, 170f),
                (1500f, 104f, 190f),
                (1660f, 120f, 160f),
            }
        )
            c.Cut(Move(Faces.Feather(80, 26), x, y, 1, angle), "#8C6AA6", 5, Leaves(Colour.Lilac, 24, .5f));
    }

    static void DrawMeadow(SKCanvas c)
    {
        Backdrop.Hills(c, "#4A3768", 12, 8, Leaves("#6A4F86", 56, .5f), 1070, 1060, 1090, 1110, 1100, 1080, 1090, 1060);
        Backdrop.LeafCorners(c, "#2A2A4C", "#33245A", "bl br", .8f);
    }

    static void DrawScroll(SKCanvas c) =>
        GameParts.PaperScroll(
            c,
            0,
            0,
            470,
            430,
            () => c.Cut(Oval(0, 0, 180), "#E7D4DF", 2, Dots(Colour.Lilac, 5, 30, .5f)),
            top: -310
        );

    // From the flower's middle down into the grass.
    static void DrawStem(SKCanvas c)
    {
        c.Cut(Strip(D("M14 330 C30 220 -14 120 0 60"), 15), Tone(Colour.Moss, .1f), 5);
        c.Cut(Move(Faces.Feather(88, 26), 6, 190, 1, -118), Colour.Moss, 4);
        c.Cut(Move(Faces.Feather(74, 24), 12, 230, 1, 122), Tone(Colour.Moss, .15f), 4);
    }

    static void DrawBud(SKCanvas c)
    {
        foreach (var petal in new[] { -1, 1, 0 })
            c.Cut(
                Move(Faces.Feather(BudRadius * 1.5f, BudRadius * .5f), petal * 28, 80, 1, 180 + petal * 14),
                Tone("#FFFFFF", petal == 0 ? 0 : -.12f),
                5
            );
        foreach (var leaf in new[] { -1, 1, 0 })
            c.Cut(
                Move(Faces.Feather(BudRadius * .8f, BudRadius * .36f), leaf * 24, 84, 1, 180 + leaf * 24),
                Tone(Colour.Moss, leaf * .1f),
                4
            );
    }

    static void DrawPetals(SKCanvas c)
    {
        for (var petal = 0; petal < 9; petal++)
            using (c.At(0, 0, rot: petal * 40))
                c.Cut(Move(Faces.Feather(72, 28), 0, -58, 1, 180), petal % 2 == 0 ? "#FFFFFF" : "#F0E8F0", 4);
        c.Cut(Oval(0, 0, BudRadius * .94f), "#FFFFFF", 5);
    }

    static void DrawKeepsake(SKCanvas c)
    {
        c.Thread(0, 0, KeepsakeThread - 120);
        c.Cut(Scallop(0, KeepsakeThread, 132, 16, .04f), Colour.Marigold, 0);
        c.Cut(Oval(0, KeepsakeThread, 114), Colour.Cream, 4);
    }

    static void DrawLight(SKCanvas c)
    {
        c.Fill(Oval(0, 0, 62), "#FFE9B8", .5f, 20);
        c.Cut(Scallop(0, 0, 34, 9, .08f), "#FFF3CF", 3);
        c.Cut(Star(0, 0, 20), Colour.Marigold, 2);
    }
}
