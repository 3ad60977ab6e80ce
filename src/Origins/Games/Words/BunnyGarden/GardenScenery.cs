/*
 * Paints the sprites of a vegetable garden and fixes the places, drawing orders and falling water
 * that go with them. Static initialisers put the sprites on one sheet, each with a method or
 * lambda that draws it on a Skia canvas. They run from top to bottom, so the sheet must stand
 * above the sprites, and a sprite above the particles made from it. Packets, plants and shelf
 * places share one kind number, the position in GardenParts.Names. DrawSoil belongs to no sprite
 * here: Season calls it while painting its bed.
 */
using Corvanta.Look.Classic.BunnyGarden;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>What is needed for a bed in which words grow, and where it stands.</summary>
static class GardenScenery
{
    /// <summary>Sprites of the bed lie between these: scenery, what grows, who eats it, and the board in front.</summary>
    public const int BehindFence = 1;
    public const int Fenced = 2;
    public const int Growing = 20;
    public const int Eating = 60;
    public const int Board = 80;

    const string Soil = "#7A4B3C";

    static readonly Pose wringing = new() { Eyes = "shut", Mouth = "o" };

    public static readonly Sheet Sheet = new("bunny-garden");

    public static readonly Sprite Front = Sheet.Add("front", DrawFront, area: Sheet.WholeScreen);
    public static readonly Sprite Bush = Sheet.Add("bush", DrawBush, lift: 12);
    public static readonly Sprite Shed = Sheet.Add("shed", c => GardenParts.Shed(c, 0, 0, 1));
    public static readonly Sprite Sign = Sheet.Add("sign", DrawSign);
    public static readonly Sprite Can = Sheet.Add("can", DrawCan, lift: 8);
    public static readonly Sprite Drop = Sheet.Add("drop", c => c.Cut(DropShape, Colour.Egg, 2, null, .2f));
    public static readonly Sprite Seed = Sheet.Add("seed", DrawSeed);
    public static readonly Sprite Sprout = Sheet.Add("sprout", DrawSprout, lift: 9);
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => DrawCloud(c, new Pose()), lift: 10);
    /// <summary>
    /// The same drawing as Cloud with another pose, so changing one sprite for the other alters the
    /// face and leaves the outline in place.
    /// </summary>
    public static readonly Sprite RainCloud = Sheet.Add("rain cloud", c => DrawCloud(c, wringing), lift: 10);
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1200, 0));
    public static readonly Sprite Thought = Sheet.Add("thought", DrawThought, lift: 8);

    /// <summary>
    /// The index is the kind, as SeedPacket relies on when it reads Packets[kind]. Reordering the
    /// names moves packets and plants together. Shelf has six fixed places, so a seventh name would
    /// find none there.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Packets =
    [
        .. GardenParts.Names.Select(
            (name, kind) => Sheet.Add($"packet {name}", c => GardenParts.Packet(c, kind, 0, 0, 1.12f), lift: 7)
        ),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Top = Screen.Spot(960, -30);
    public static readonly Vector2 Word = Screen.Spot(890, 800);
    public static readonly Vector2 Lookout = Screen.Spot(1650, 660);
    public static readonly Vector2 OffStage = Screen.Spot(2200, 660);
    public static readonly Vector2 SignPlace = Screen.Spot(140, 970);
    public static readonly Vector2 CanPlace = Screen.Spot(1690, 1000);
    /// <summary>
    /// Shares x 890 with Word and Sky, so whatever moves between these three goes straight up or
    /// down.
    /// </summary>
    public static readonly Vector2 OverWord = Screen.Spot(890, 300);
    public static readonly Vector2 Sky = Screen.Spot(890, -300);
    public static readonly Vector2 ShedPlace = Screen.Spot(800, 1150);
    public static readonly Vector2 ShedBelow = Screen.Spot(800, 2400);
    public static readonly Vector2 Fence = Screen.Spot(420, 404);
    public static readonly Vector2 Dream = Screen.Spot(1390, 250);

    /// <summary>The bunny eats from here to <see cref="TableEnd"/>.</summary>
    public static readonly Vector2 Table = Screen.Spot(230, 1010);

    /// <summary>
    /// X alone is kept, so the 0 for the height has no effect; Table supplies the height.
    /// </summary>
    public static readonly float TableEnd = Screen.Spot(1540, 0).X;
    public static readonly Vector2 Stage = Screen.Spot(1240, 1010);
    public static readonly Vector2 BetweenBushes = Screen.Spot(930, 735);
    public static readonly IReadOnlyList<Vector2> Bushes = [Screen.Spot(390, 980), Screen.Spot(1520, 1010)];
    public static readonly Vector2 BehindBush = new(0.3f, 3.6f);

    /// <summary>
    /// Rain is a copy with its own rate, area and direction, so a change to lifetime, size, speed,
    /// gravity or trails here reaches it too. This direction spreads over 30 around 250, that of
    /// Rain over 8 around 270.
    /// </summary>
    public static readonly ParticleKind Water = new([Drop], [Rgba.White])
    {
        Rate = 46,
        Area = new(0.5f, 0.1f),
        Lifetime = (0.5f, 0.8f),
        Size = (0.5f, 0.9f),
        Speed = (2, 4),
        Direction = (235, 265),
        Gravity = 9,
        Trails = true,
    };

    /// <summary>Out of a whole cloud.</summary>
    public static readonly ParticleKind Rain = Water with { Rate = 90, Area = new(5, 0.3f), Direction = (266, 274) };

    /// <summary>On the shed's two boards.</summary>
    public static readonly IReadOnlyList<Vector2> Shelf =
    [
        .. Enumerable.Range(0, 6).Select(kind => new Vector2(-226 + kind % 3 * 226, kind < 3 ? 512 : 194) / 120),
    ];

    /// <summary>
    /// First the kind, then the stage less one: Plant(2, 3) reads plants[2][2], and a stage of 0 or
    /// 4 throws. The spread runs the queries at once, so three sprites for each name are added
    /// before anybody asks for one.
    /// </summary>
    static readonly Sprite[][] plants =
    [
        .. GardenParts.Names.Select(
            (name, kind) =>
                Enumerable
                    .Range(1, 3)
                    .Select(stage => Sheet.Add($"{name} {stage}", c => GardenParts.Veg(c, kind, stage, 0, 0, 1)))
                    .ToArray()
        ),
    ];

    /// <summary>
    /// A property, so the path is made anew at each reading and may stand below Drop, whose lambda
    /// reads it.
    /// </summary>
    static SKPath DropShape => D("M0 -15 Q12 4 0 12 Q-12 4 0 -15Z");

    /// <summary>A plant with its foot on its object: 1 sprouts, 3 is grown.</summary>
    public static Sprite Plant(int kind, int stage) => plants[kind][stage - 1];

    /// <summary>Below the fence, in every season.</summary>
    public static void DrawSoil(SKCanvas c)
    {
        // The points of the upper edge lie between y 404 and 440. Season paints this after its
        // hills, so the soil hides their feet.
        c.TornWide(
            Blob(-120, 440, 200, 408, 700, 420, 1200, 404, 1700, 420, 2040, 410, 2040, 1300, -120, 1300),
            Soil,
            16,
            10,
            Both(Flecks("#A06A4E", 700, 7), Flecks("#5E3730", 500, 8, 9)),
            "#C59A72"
        );
        for (var row = 0; row < 5; row++)
        {
            var y = 512 + row * 136;
            var furrow = Strip(Line(-60, y + 8, 500, y - 6, 1200, y + 8, 1980, y - 4), 26);
            // The shadow is the same strip 9 lower and goes down first; the furrow over it leaves
            // a dark rim below.
            c.Fill(Move(furrow, 0, 9), "#4E2C2E", .3f, 5);
            c.Fill(furrow, "#97614A", .34f, 4);
        }
    }

    static void DrawFront(SKCanvas c)
    {
        c.Cut(Box(-20, 1106, 1960, 140, 4), Colour.Kraft, 15, Wood(Colour.Bark, 17, .45f));
        foreach (var x in (float[])[300, 960, 1620])
        {
            c.Cut(Box(x - 36, 1080, 72, 170, 8), Tone(Colour.Kraft, -.14f), 8, Wood(Colour.Bark, 12, .4f, true));
            c.Brad(x, 1116, 8);
            c.Brad(x, 1174, 8);
        }
        Props.BigLeaf(c, 1950, 1250, .8f, -34, "#1F3F4A");
        Props.Fern(c, 20, 1230, .8f, 14, "#2A2A4C");
    }

    // One of two, behind which the garden lies at first.
    static void DrawBush(SKCanvas c)
    {
        // The darker mass comes first; the lighter one is smaller and sits 90 to the left and 90
        // lower, so the dark shows widest at the upper right.
        c.Cut(Leafy(0, 0, 760, 760, 15, 3, .07f), Colour.Moss, 12, Leaves(Colour.Pine, 80, .4f));
        c.Cut(Leafy(-90, 90, 560, 520, 13, 5, .08f), Colour.Leaf, 9, Leaves(Colour.Moss, 70, .5f));
        foreach (var (x, y) in new[] { (-330f, -250f), (210f, -420f), (380f, 60f), (-60f, 330f), (-420f, 210f) })
        {
            c.Cut(Scallop(x, y, 44, 7, .18f), Colour.Cream, 5);
            c.Cut(Oval(x, y, 15), Colour.Marigold, 2);
        }
    }

    // The packet hangs on it, so that nobody forgets what was sown.
    static void DrawSign(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 58, 18), "#5E3730", 3, null, 1.4f);
        c.Cut(Box(-9, -340, 18, 344, 4), Colour.Kraft, 6, Wood(Colour.Bark, 6, .4f, true));
    }

    static void DrawCan(SKCanvas c)
    {
        // Handle and spout come before the body, which hides their ends: the handle starts at x
        // 62, where the body reaches to about 68.
        c.Cut(Strip(D("M62 -64 C128 -90 138 10 74 12"), 15), Tone(Colour.Teal, -.25f), 4);
        c.Cut(D("M-60 10 L-142 -74 L-126 -92 L-52 -36Z"), Tone(Colour.Teal, -.12f), 5);
        c.Cut(Poly(7, -166, -66, -128, -110, -112, -96, -150, -52), Colour.Marigold, 4);
        c.Cut(Poly(12, -66, -86, 66, -86, 78, 56, -78, 56), Colour.Teal, 8, Dots(Colour.Cream, 6, 32, .75f));
        c.Cut(Box(-72, -98, 144, 22, 9), Tone(Colour.Teal, .2f), 4);
        c.Cut(Strip(D("M-34 -96 Q0 -150 36 -96"), 13), Tone(Colour.Teal, -.25f), 4);
    }

    // As large as the dots of other letters, so that the tool can lay it out.
    static void DrawSeed(SKCanvas c) =>
        c.Cut(D("M0 -50 Q38 -4 0 44 Q-38 -4 0 -50Z"), Colour.Cream, 6, Stripes(Colour.Sand, 5, 17, 0, .6f));

    static void DrawSprout(SKCanvas c)
    {
        var body = D("M0 -64 C54 -34 66 14 40 44 C22 62 -22 62 -40 44 C-66 14 -54 -34 0 -64Z");
        c.Cut(body, Colour.Marigold, 9, Stripes(Tone(Colour.Marigold, -.18f), 4, 18, 0, .5f));
        Faces.Face(c, 0, 6, 11, new Pose { Eyes = "happy", Mouth = "open" }, 1.8f, 1.7f);
        c.Cut(Strip(D("M0 -60 Q-4 -78 2 -90"), 8), Colour.Moss, 2);
        // Both leaves spring from the same point, 2 -88, and side mirrors the rest: the tip is at
        // x -54 for -1 and at 54 for 1.
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                D($"M2 -88 C{side * 16} -112 {side * 46} -112 {side * 54} -96 C{side * 40} -74 {side * 16} -76 2 -88Z"),
                side < 0 ? Colour.Leaf : Tone(Colour.Leaf, .2f),
                4
            );
    }

    // It is ticklish.
    static void DrawCloud(SKCanvas c, Pose pose)
    {
        const string paper = "#C9D6DE";
        // The shapes are joined first and cut once, as a single piece of paper. The lighter cloud
        // over it is smaller, which leaves this one showing as a rim.
        c.Cut(
            Join(
                Oval(-168, 12, 92, 66),
                Oval(-62, -40, 116, 92),
                Oval(78, -18, 108, 82),
                Oval(184, 24, 74, 52),
                Box(-230, 14, 460, 64, 32)
            ),
            Tone(paper, -.12f),
            0
        );
        c.Cut(
            Join(Oval(-150, 30, 78, 40), Oval(-44, 0, 100, 70), Oval(82, 14, 92, 56), Box(-216, 26, 400, 46, 23)),
            paper,
            4
        );
        Faces.Face(c, 10, 0, 19, pose, 2, 2);
    }

    static void DrawThought(SKCanvas c)
    {
        c.Cut(Oval(118, 168, 13), Colour.Cream, 4);
        c.Cut(Oval(86, 132, 21), Colour.Cream, 5);
        c.Cut(Leafy(0, 0, 170, 118, 10, 2, .09f), Colour.Cream, 8);
        // Kinds 5, 2 and 0, all at the grown stage 3. They are written out, so they do not follow
        // when the names are reordered.
        GardenParts.Veg(c, 5, 3, -84, 44, .86f);
        GardenParts.Veg(c, 2, 3, 2, 52, .86f);
        GardenParts.Veg(c, 0, 3, 84, 40, .8f);
    }
}
