/*
 * Draws a beach covered in rubbish and holds its layout: the sprites, the drawing orders, the
 * spots for bins, trees and trays, and what changes with the level. The lists are built once, from
 * top to bottom, so Sheet and heaps must stand above Heaps, and Behind above Around. Screen.Spot
 * turns screen pixels into places. Tidied and LightOf take a level counted from one and give the
 * number of heaps already gone and the light of the day.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>The beach under its heaps: what is drawn, and where everything stands.</summary>
static class Beach
{
    /// <summary>Orders, back to front.</summary>
    public const int Sock = 1;
    public const int Heap = 2;
    /// <summary>
    /// In front of the heaps to hide their feet: they stand at y 650, while the sand begins at
    /// about 600.
    /// </summary>
    public const int Sand = 3;
    public const int Lying = 10;
    public const int Bins = 30;
    public const int Guide = 40;
    /// <summary>
    /// The number board also uses the orders up to three above this one, so they should stay free.
    /// </summary>
    public const int Hanging = 50;
    public const int InHand = 80;

    /// <summary>
    /// One fewer than the entries in heaps, so a change there needs one here. Tidied spreads it
    /// over the levels: the first gives 0 and the last gives 5, rounded down in between. With 11
    /// levels, level 4 gives 15 / 10 = 1. There must be at least two levels, as it divides by their
    /// count less one.
    /// </summary>
    const int HeapsAway = 5;

    /// <summary>
    /// Used in turn and then over again: level 1 has the first light, and so has level 5.
    /// </summary>
    static readonly Rgba[] days = ["#FFFFFF", "#FFD0D4", "#C2E6F2", "#E6C4EC"];

    public static readonly Sheet Sheet = new("rubbish island");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: new(0, 0, 1920, 760));
    /// <summary>
    /// Begins at 560, well above the lower edge of the sky at 760, so there is sky behind the
    /// uneven rim of the sand.
    /// </summary>
    public static readonly Sprite Ground = Sheet.Add("sand", DrawSand, area: new(0, 560, 1920, 1200));
    public static readonly Sprite Green = Sheet.Add("green", DrawGreen, lift: 5);
    public static readonly Sprite Seed = Sheet.Add("seed", DrawSeed, lift: 4);
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1250, 0));
    public static readonly Sprite Tray = Sheet.Add("tray", DrawTray, lift: 6);
    public static readonly Sprite Inside = Sheet.Add("inside", c => c.Cut(Oval(0, 0, 108, 26), "#3A2A4E", 3));

    /// <summary>For the film.</summary>
    public static readonly Sprite Whale = Sheet.Add("whale", c => c.Sticker("whale", 0, -150, 400));
    public static readonly Sprite Shoe = Sheet.Add("shoe", c => c.Sticker("shoe", 0, -110, 300));

    /// <summary>
    /// Height also sets the size of the picture, with 110 pixels to spare above for things that
    /// stick out. The position in the list is the seed of the heap, so a new order changes how they
    /// look as well as when they go.
    /// </summary>
    static readonly (float X, float Height, string Paper)[] heaps =
    [
        (150, 300, "#CFC0D6"),
        (1780, 330, "#C9B9D2"),
        (800, 190, "#DBCCDA"),
        (470, 230, "#D3C4D8"),
        (1110, 210, "#D6C7DA"),
        (1440, 290, "#C4B3D0"),
    ];

    /// <summary>In the order in which they go.</summary>
    public static readonly IReadOnlyList<(Sprite Picture, Vector2 Place)> Heaps =
    [
        .. heaps.Select(
            (heap, i) =>
                (
                    Sheet.Add(
                        $"heap {i}",
                        c => DrawHeap(c, heap.Height, heap.Paper, i),
                        area: new(-270, -heap.Height - 110, 270, 20)
                    ),
                    Screen.Spot(heap.X, 650)
                )
        ),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Rerorore = Screen.Spot(190, 1140);
    public static readonly Vector2 Vacuum = Screen.Spot(1010, 250);
    public static readonly Vector2 Board = Screen.Spot(960, 180);
    public static readonly Vector2 Clock = Screen.Spot(1730, 330);
    public static readonly Vector2 Middle = Screen.Spot(960, 1165);

    /// <summary>Where one grows for each question of a level but the last.</summary>
    public static readonly IReadOnlyList<Vector2> Trees =
    [
        Screen.Spot(955, 645),
        Screen.Spot(635, 645),
        Screen.Spot(1275, 645),
    ];

    /// <summary>Behind the row of bins.</summary>
    public static readonly IReadOnlyList<Vector2> Behind = [.. Row(665, 430, 8), .. Row(790, 520, 7)];

    /// <summary>Around the one that counts.</summary>
    public static readonly IReadOnlyList<Vector2> Around =
    [
        .. Behind.Where(spot => Math.Abs(spot.X) > 2.3f),
        .. ((float[])[915, 1040, 1160]).SelectMany(y => Row(y, 1245, 4).Append(Screen.Spot(585, y))),
    ];

    /// <summary>For piles.</summary>
    public static readonly IReadOnlyList<Vector2> Trays =
    [
        Screen.Spot(520, 800),
        Screen.Spot(980, 800),
        Screen.Spot(1440, 800),
    ];

    // Where something may be laid down: nothing stands in front of it.
    static readonly Box open = new(Screen.Spot(380, 800), Screen.Spot(1820, 640));

    /// <summary>
    /// CenterAlign gives the offset from the middle of the row, in steps of 340 pixels. That middle
    /// is at 1060, to the right of Middle, on the side away from Rerorore.
    /// </summary>
    public static Vector2 BinPlace(int place, int count) => Screen.Spot(1060 + place.CenterAlign(count) * 340, 1165);

    /// <summary>So many heaps have been tidied away on earlier days. One is always left.</summary>
    public static int Tidied(int level) => (level - 1) * HeapsAway / (Levels.Count - 1);

    /// <summary>Each level has a day of its own.</summary>
    public static Rgba LightOf(int level) => days[(level - 1) % days.Length];

    /// <summary>
    /// True in the strip from x 380 to 1820 and y 640 to 800, in screen pixels. The box is given by
    /// its lower left and upper right corners, because y runs down in pixels but up in places.
    /// </summary>
    public static bool IsOpen(Vector2 place) => open.Contains(place);

    /// <summary>
    /// Takes y before x. Every second spot is 14 pixels lower, so that the row does not look ruled:
    /// Row(665, 430, 8) begins at 430, 665, goes on to 615, 679 and ends at 1725, 679.
    /// </summary>
    static IEnumerable<Vector2> Row(float y, float x, int count) =>
        Enumerable.Range(0, count).Select(i => Screen.Spot(x + i * 185, y + i % 2 * 14));

    // Some of it can be told apart. What is far is pale.
    static void DrawHeap(SKCanvas c, float height, string paper, int seed)
    {
        string[] things = ["old pot", "carrier bag", "green bottle", "box", "drink can", "canister", "food tin"];
        string[] colours = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Leaf, Colour.Lapis];
        for (var i = 0; i < 5; i++)
        {
            // The share follows a dome: 1 in the middle and about .58 at the left end. In a heap
            // 300 high the middle thing is drawn at -248 and the first at about -136, so each
            // sticks out near the outline.
            var (x, share) = (-150 + i * 72, 1 - MathF.Pow((i - 2) / 3.1f, 2));
            // Five neighbours out of seven names, and below five out of five colours, so neither
            // repeats behind one heap. The seed only shifts where they begin.
            var thing = things[(i + seed * 3) % things.Length];
            var colour = Mix(paper, colours[(i + seed) % colours.Length], .2f);
            TrashDrawings.Draw(c, thing, x, -height * share * .9f + 22, .86f, (i * 37 + seed * 23) % 50 - 25, colour);
        }
        // Its place between the loops matters: the things drawn before it are partly hidden behind
        // the heap, those after it lie on its face.
        HeapDrawings.Draw(c, 0, 0, 480, height, paper, seed + 3, 6);
        for (var i = 0; i < 4; i++)
        {
            // Steps of two through seven names, so these four differ from one another as well.
            var thing = things[(i * 2 + seed) % things.Length];
            var colour = Mix(paper, colours[(i + seed + 2) % colours.Length], .15f);
            TrashDrawings.Draw(c, thing, -130 + i * 84, -height * (.2f + i % 2 * .26f), .8f, i * 31 % 60 - 30, colour);
        }
    }

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#D9CFE2", "#FBE3CC", 700);
        Props.Cloud(c, 420, 190, .7f, -40, "#F4ECEA");
        Props.Cloud(c, 1500, 150, .8f, -40, "#F4ECEA");
        c.LampGlow(1920, 1200);
    }

    static void DrawSand(SKCanvas c)
    {
        Backdrop.Hills(c, "#E6C3A8", 11, 8, Dots("#F2D8BF", 6, 60, .5f), 600, 590, 606, 590, 600, 594, 600);
        Backdrop.Hills(c, "#DCAF95", 12, 8, Dots("#E9C7AE", 6, 70, .5f), 870, 860, 876, 860, 870, 864, 870);
        // What the last wave has left.
        c.Ink(D("M0 836 Q240 812 480 834 T960 830 T1440 836 T1920 826"), "#FFF1DC", 7, .6f);
        c.Ink(D("M0 1128 Q320 1096 640 1122 T1280 1116 T1920 1124"), "#F6E0CB", 8, .6f);
        for (var i = 0; i < 13; i++)
        {
            // Spread without dice: x goes in even steps, while y jumps by 197 and wraps after 440,
            // giving 716, 913, 1110, 867 and so on. It stays below 1156.
            var (x, y) = (70 + i * 149, 716 + i * 197 % 440);
            c.Cut(Scallop(x, y, 13 + i % 3 * 4, 7, .14f), i % 2 == 0 ? "#F6E0D2" : "#D9C2DE", 3);
        }
    }

    static void DrawGreen(SKCanvas c)
    {
        Props.Tree(c, -70, 0, .72f, Colour.Moss, 0);
        Props.Bush(c, 80, 6, .7f, Colour.Leaf);
        Props.Flower(c, 20, 0, .9f, Colour.Coral);
        Props.Flower(c, -170, 0, .8f, Colour.Marigold);
    }

    static void DrawSeed(SKCanvas c)
    {
        c.Cut(D("M-26 -10 Q-24 34 0 44 Q24 34 26 -10Z"), Colour.Kraft, 4);
        // Cut after the nut, so that it covers the flat upper edge.
        c.Cut(D("M-34 -6 Q-30 -34 0 -36 Q30 -34 34 -6Z"), Colour.Bark, 4);
        c.Cut(Box(-4, -50, 8, 18, 3), Colour.Bark, 2);
    }

    static void DrawTray(SKCanvas c)
    {
        // Drawn from its foot and not around its middle: it reaches 300 above the spot and 18
        // below it.
        c.Cut(Box(-195, -300, 390, 318, 28), Colour.Kraft, 8, Stripes(Tone(Colour.Kraft, .16f), 6, 26, 0, .5f));
        c.Cut(Box(-178, -284, 356, 286, 20), Tone(Colour.Kraft, .3f), 2);
    }
}
