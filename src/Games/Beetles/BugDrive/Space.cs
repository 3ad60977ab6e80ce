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
    ];

    public static readonly Sprite Slot = sheet.Add("slot", DrawSlot, lift: 9);
    public static readonly Sprite Rocket = sheet.Add("rocket", c => MoonWorld.MoonRocket(c, 0, 0, 0.8f), lift: 9);
    public static readonly Sprite FlyingRocket = sheet.Add(
        "flying rocket",
        c => MoonWorld.MoonRocket(c, 0, 0, 0.8f, 1)
    );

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
        IsSilent = true,
        Leaf = sheet.Add("panel", DrawPanel, lift: 6),
        Rest = sheet.Add("empty panel", c => BugParts.PathTile(c, 0, 0, 0.8f, "", 2, Colour.Teal, 2), lift: 4),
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
        Cut(c, Oval(0, 0, radius), colour, 9, Stripes(Tone(colour, .25f), 14, 44, number * 30, .5f));
        Cut(c, Oval(-radius * .34f, -radius * .3f, radius * .24f), Tone(colour, -.2f), 2);
        if (hasRing)
            Cut(
                c,
                Minus(Oval(0, 0, radius * 1.3f, radius * .42f), Oval(0, 0, radius * 1.08f, radius * .26f)),
                Colour.Cream,
                5
            );
    }

    static void DrawShell(SKCanvas c, BugKind kind, int step) =>
        BugParts.Bug(c, 0, 0, 0.8f, -90, 4, BugProps.ColourOf(kind), Faces.Mood(), step: step);

    static void DrawPanel(SKCanvas c)
    {
        BugParts.PathTile(c, 0, 0, 0.98f, "", 2, Colour.Teal);
        Cut(c, Box(-88, -62, 176, 124, 34), Colour.Cream, 3);
    }

    static void DrawBar(SKCanvas c) =>
        Cut(c, Box(-112, -24, 224, 48, 20), Colour.Coral, 9, Stripes(Colour.Cream, 20, 48, 45, .8f));

    static void DrawSlot(SKCanvas c)
    {
        Cut(c, Box(-86, -76, 172, 152, 40), Colour.Plum, 9, Dots(Tone(Colour.Plum, .25f), 5, 34, .5f));
        Hole(c, Oval(0, 0, 58), Tone(Colour.Plum, -.4f), 6);
    }
}
