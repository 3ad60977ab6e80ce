using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Games.BugDrive;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>A star road between planets, for bugs with jets.</summary>
static class Space
{
    const string Night = "#3A3560";

    static readonly Sheet sheet = new("bug-space");

    static readonly (string Colour, bool HasRing)[] planets =
    [
        (Colour.Lilac, false),
        (Colour.Plum, true),
        (Tone(Colour.Teal, -.1f), false),
        (Tone(Colour.Lilac, -.3f), false),
        (Tone(Colour.Rose, -.2f), true),
        (Tone(Colour.Coral, -.1f), false),
        (Tone(Colour.Marigold, -.1f), true),
        (Tone(Colour.Leaf, -.1f), false),
    ];

    public static readonly Sprite Slot = sheet.Add("slot", DrawSlot, lift: 9);
    public static readonly Sprite Rocket = sheet.Add("rocket", c => DrawRocket(c), lift: 9);
    public static readonly Sprite FlyingRocket = sheet.Add("flying rocket", c => DrawRocket(c, 1));

    public static readonly Sprite Comet = sheet.Add("comet", DrawComet, lift: 9);
    public static readonly Sprite Star = sheet.Add(
        "star",
        c => c.Cut(Star(0, 0, 46, 5, .5f, -90, 6), Colour.Marigold, 6)
    );

    /// <summary>Its ground is below the middle of the screen.</summary>
    public static readonly Sprite Home = sheet.Add("home", DrawHome, area: new SKRect(-1100, 200, 1100, 720));

    public static readonly Dressing Look = new()
    {
        Sheet = sheet,
        Ground = sheet.Add("ground", DrawGround, area: Sheet.WholeScreen),
        RoadColour = "#8D86B8",
        RimColour = Colour.Marigold,
        Hedges =
        [
            .. planets.Select(
                (planet, i) => sheet.Add($"planet {i}", c => DrawPlanet(c, planet.Colour, planet.HasRing, i), lift: 9)
            ),
        ],
        Neighbours =
        [
            sheet.Add("bot", c => Bots.Front.Draw(c, 0, 100, 0.8f, Faces.Mood("happy", "open")), lift: 9),
            sheet.Add("crystal", c => CaveWorld.Crystal(c, 0, 90, 0.9f, Colour.Egg), lift: 9),
            sheet.Add("moon", c => AreaParts.FullMoon(c, 0, 0, 110), lift: 9),
        ],
        IsSilent = true,
        Leaf = sheet.Add("panel", DrawPanel, lift: 6),
        Rest = sheet.Add("empty panel", c => BugParts.PathTile(c, 0, 0, 0.8f, "", 2, Colour.Teal, 2), lift: 4),
        Crumbs = ParticleKind.Stars with { Burst = 10 },
        Barrier = sheet.Add("bar", DrawBar, lift: 8),
        Shells =
        [
            .. Enum.GetValues<BugKind>()
                .SelectMany(kind =>
                    new[] { -1, 1 }.Select(step => sheet.Add($"{kind} {step}", c => DrawShell(c, kind, step), lift: 7))
                ),
        ],
    };

    static void DrawGround(SKCanvas c) => Backdrop.Sky(c, Night, "#4C4A80", 1200, Flecks(Colour.Cream, 90, 4));

    static void DrawPlanet(SKCanvas c, string colour, bool hasRing, int number)
    {
        var radius = 92 + number % 3 * 12;
        c.Cut(Oval(0, 0, radius), colour, 9, Stripes(Tone(colour, .25f), 14, 44, number * 30, .5f));
        c.Cut(Oval(-radius * .34f, -radius * .3f, radius * .24f), Tone(colour, -.2f), 2);
        if (hasRing)
            c.Cut(
                Minus(Oval(0, 0, radius * 1.3f, radius * .42f), Oval(0, 0, radius * 1.08f, radius * .26f)),
                Colour.Cream,
                5
            );
    }

    static void DrawShell(SKCanvas c, BugKind kind, int step) =>
        BugParts.Bug(c, 0, 0, 0.8f, -90, 4, BugProps.ColourOf(kind), Faces.Mood(), step: step);

    // Its seat is free: a bug takes it.
    static void DrawRocket(SKCanvas c, float flight = 0)
    {
        MoonWorld.MoonRocket(c, 0, 0, 0.8f, flight);
        c.Hole(Oval(0, -232 - 70 * flight, 43), "#33406E", 6);
    }

    static void DrawPanel(SKCanvas c)
    {
        BugParts.PathTile(c, 0, 0, 0.98f, "", 2, Colour.Teal);
        c.Cut(Box(-88, -62, 176, 124, 34), Colour.Cream, 3);
    }

    static void DrawBar(SKCanvas c) =>
        c.Cut(Box(-112, -24, 224, 48, 20), Colour.Coral, 9, Stripes(Colour.Cream, 20, 48, 45, .8f));

    // It flies to the lower right, with its tail behind it.
    static void DrawComet(SKCanvas c)
    {
        foreach (var (length, width, colour) in new[] { (420, 74, Colour.Coral), (320, 54, Colour.Marigold) })
            c.Cut(
                Move(
                    D(
                        $"M0 {-width} Q{-length * .5f} {-width * .6f} {-length} 0 Q{-length * .5f} {width * .6f} 0 {width}Z"
                    ),
                    0,
                    0,
                    1,
                    20
                ),
                colour,
                4
            );
        c.Cut(Blob(-70, -30, 0, -84, 76, -36, 66, 48, -10, 80, -74, 40), Colour.Plum, 9, Flecks(Colour.Lilac, 30, 7));
        foreach (var (x, y, r) in new[] { (-20, -24, 18), (30, 16, 13), (-24, 36, 11) })
            c.Hole(Oval(x, y, r), Tone(Colour.Plum, -.25f), 3);
    }

    static void DrawHome(SKCanvas c)
    {
        c.Cut(Oval(0, 2300, 2600, 2000), Colour.Moss, 9, Leaves("#5E9A66", 70, .5f));
        c.Cut(D("M-520 760 Q-420 420 -200 330 Q-120 420 -160 760Z"), "#EBCB8E", 3);
        foreach (var (x, y, size) in new[] { (-760, 350, 1f), (560, 330, .8f), (880, 380, 1.1f) })
            BugParts.LeafClump(c, x, y, 90 * size, Colour.Leaf, (int)size + 2, Colour.Rose);
    }

    // Tinted with the colour of the bug.
    static void DrawSlot(SKCanvas c)
    {
        c.Cut(Box(-86, -76, 172, 152, 40), Colour.Cream, 9, Dots(Tone(Colour.Cream, -.2f), 5, 34, .5f));
        c.Hole(Oval(0, 0, 58), Tone(Colour.Cream, -.66f), 6);
    }
}
