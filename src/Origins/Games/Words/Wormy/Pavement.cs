using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Wormy;

/// <summary>A quiet path after the rain, and where things stand on it. Drawings count pixels from the upper left.</summary>
static class Pavement
{
    public static readonly Sheet Sheet = new("worm-pavement");

    public static readonly Sprite Slabs = Sheet.Add("slabs", DrawSlabs, area: Sheet.WholeScreen);
    public static readonly Sprite Leaves = Sheet.Add(
        "leaves",
        c => Backdrop.DarkLeaves(c, 3),
        area: new SKRect(0, 800, 1920, 1200)
    );
    public static readonly Sprite Hole = Sheet.Add("hole", DrawHole);
    public static readonly Sprite Plug = Sheet.Add("plug", DrawPlug, lift: 4);
    public static readonly Sprite Sign = Sheet.Add("sign", WormParts.EmptyBoard, lift: 8);
    public static readonly IReadOnlyList<Sprite> Folds = [Fold("coral", Colour.Coral), Fold("gold", Colour.Marigold)];
    public static readonly IReadOnlyList<Sprite> Stones = [Stone(0), Stone(1), Stone(2)];
    public static readonly Sprite Halo = Sheet.Add("halo", c => WormParts.Halo(c), lift: 4);

    /// <summary>Of the letter that is next, and of those that were eaten. No stone is pink.</summary>
    public static readonly Rgba Pink = "#E15880";

    /// <summary>Above the path, and below all that is on it: the worm may hide nothing there.</summary>
    public const int LeavesOrder = 3;

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 SignPlace = Screen.Spot(960, 176);

    /// <summary>From the morning on, each word lets the sun go on a little.</summary>
    public static readonly IReadOnlyList<Rgba> Light =
    [
        "#FFF1E2",
        "#FFFFFF",
        "#FFFFFF",
        "#FFF6DC",
        "#FFE2BC",
        "#F3C6B4",
        "#C9B2D4",
    ];

    /// <summary>Where the worm lives.</summary>
    public static readonly Vector2 Burrow = Screen.Spot(174, 450);

    /// <summary>Where it has come out, and waits to be steered.</summary>
    public static readonly Vector2 Start = Screen.Spot(620, 880);

    /// <summary>How far its head can go.</summary>
    public static readonly Box Field = new(Screen.Spot(100, 1100), Screen.Spot(1820, 440));

    /// <summary>Where letters can lie.</summary>
    public static readonly IReadOnlyList<Vector2> Places =
    [
        Screen.Spot(330, 560),
        Screen.Spot(690, 500),
        Screen.Spot(1240, 520),
        Screen.Spot(1640, 560),
        Screen.Spot(180, 800),
        Screen.Spot(560, 780),
        Screen.Spot(960, 740),
        Screen.Spot(1380, 790),
        Screen.Spot(1730, 830),
        Screen.Spot(390, 1040),
        Screen.Spot(800, 1020),
        Screen.Spot(1180, 1040),
        Screen.Spot(1580, 1050),
    ];

    static Sprite Fold(string name, string colour) =>
        Sheet.Add($"fold {name}", c => WormParts.Fold(c, colour), lift: 5);

    static Sprite Stone(int kind) => Sheet.Add($"stone {kind}", c => WormParts.EmptyStone(c, kind), lift: 6);

    static void DrawSlabs(SKCanvas c)
    {
        const float size = 196;
        string[] colours = ["#DCCFB6", "#D6C8AE", "#E0D4BD", "#D2C5AE"];
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#7DA65A", 0, Leaves("#64904A", 34, .6f), 0, .7f);
        var chance = new Random(5);
        for (var row = 0; row < 7; row++)
        for (var column = 0; column < 11; column++)
        {
            var (x, y) = (-120 + column * size, -40 + row * size);
            float skew = 7 + chance.Next(6);
            c.Cut(
                Poly(
                    16,
                    x + skew,
                    y + 8,
                    x + size - 8,
                    y + skew,
                    x + size - skew,
                    y + size - 8,
                    x + 8,
                    y + size - skew
                ),
                colours[(column * 3 + row * 5) % 4],
                4,
                Flecks("#C2B396", 16, 5, column + row * 11)
            );
        }
        DrawChalk(c);
        DrawGarden(c);
        foreach (var (x, y) in new[] { (1640f, 640f), (300f, 980f) })
            DrawPuddle(c, x, y);
        foreach (var (x, y, s) in new[] { (74f, 740f, 1f), (1846f, 740f, 1f) })
        {
            Props.Grass(c, x, y, s, "#5E8F3C", 4);
            Props.Flower(c, x + 26, y, s * .9f, Colour.Marigold);
        }
    }

    // The path runs along it, and the sign stands in it.
    static void DrawGarden(SKCanvas c)
    {
        var lawn = D("M-60 -60 H1980 V322 Q1700 350 1400 330 Q1240 420 960 424 Q690 420 540 336 Q300 352 -60 326Z");
        c.TornWide(lawn, "#9CBF62", 8, 7, Leaves("#7DA65A", 46, .5f));
        for (var bush = 0; bush < 8; bush++)
        {
            var colour = bush % 2 == 0 ? Colour.Moss : Colour.Leaf;
            var (x, y) = (60 + bush * 262, bush % 2 == 0 ? 60 : 96);
            c.Cut(Leafy(x, y, 190, 124, 13, bush + 1), colour, 9, Leaves(Tone(colour, .25f), 44, .5f));
            foreach (var (dx, dy) in new[] { (-80, 20), (20, 62), (90, -4) })
                c.Cut(Scallop(x + dx, y + dy, 17, 6, .2f), bush % 3 == 0 ? Colour.Rose : Colour.Cream, 3);
        }
        Props.Mushroom(c, 420, 306, .5f);
        foreach (var (x, colour) in new[] { (560f, Colour.Marigold), (1370f, Colour.Coral), (1450f, Colour.Marigold) })
            Props.Flower(c, x, 316, 1.3f, colour);
        Props.Rocks(c, 1640, 312, .5f);
    }

    // Somebody has played here before the rain, between the places of the letters.
    static void DrawChalk(SKCanvas c)
    {
        Draw(965, 540, Colour.Coral, D("M-60 60 V-20 L0 -74 L60 -20 V60Z"));
        Draw(965, 540, Colour.Teal, D("M-16 60 V14 H18 V60 M26 -14 h18 v18 h-18Z"));
        Draw(
            1170,
            880,
            Colour.Teal,
            D("M0 10 Q8 50 0 92 M2 60 Q40 30 44 60 Q30 76 2 66 M2 78 Q-36 44 -42 72 Q-28 92 2 84")
        );
        for (var petal = 0; petal < 5; petal++)
            using (c.At(1170, 870, rot: petal * 72))
                Chalk(Oval(0, -32, 17, 24), Colour.Rose);
        Draw(640, 930, Colour.Lapis, D("M40 0 Q0 -46 -50 0 Q0 46 40 0 L78 -30 V30Z M-26 -6 h1"));
        Draw(380, 730, Colour.Coral, D("M0 44 C-80 -10 -40 -58 0 -22 C40 -58 80 -10 0 44Z"));

        void Draw(float x, float y, string colour, SKPath path)
        {
            using var _ = c.At(x, y);
            Chalk(path, colour);
        }

        void Chalk(SKPath path, string colour) => c.Ink(path, Tone(colour, .2f), 9, .7f);
    }

    static void DrawPuddle(SKCanvas c, float x, float y)
    {
        var water = Join(Oval(x - 54, y - 8, 84, 40), Oval(x + 45, y + 9, 93, 34));
        c.Cut(water, "#8FB0C4", 1.5f, Prints.Ripples("#D5E6EC", 60, .8f));
        c.Ink(Oval(x + 30, y, 45, 15), Colour.Cream, 4, .7f);
    }

    static void DrawHole(SKCanvas c)
    {
        c.Cut(
            Blob(-96, 10, -60, -58, 10, -72, 78, -48, 100, 12, 60, 64, -30, 72),
            "#B08A63",
            3,
            Flecks(Colour.Bark, 20, 5)
        );
        c.Cut(Oval(0, 4, 66, 48), "#3A2540", 0);
    }

    static void DrawPlug(SKCanvas c) =>
        c.Cut(Poly(16, -92, -86, 90, -90, 88, 90, -90, 88), "#DCCFB6", 0, Flecks("#C2B396", 16, 5, 4));
}
