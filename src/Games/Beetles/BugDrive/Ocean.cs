using Corvanta.Look.Cast;
using Corvanta.Look.Games.BugDrive;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Corals, shells and bugs with fins.</summary>
static class Ocean
{
    static readonly Sheet sheet = new("bug-ocean");

    const string Sea = "#2E8E97";

    // The way is what one looks at: all of them are nearly the sea's colour.
    static readonly string[] corals =
    [
        .. new[]
        {
            Tone(Colour.Teal, .2f),
            Tone(Colour.Lilac, -.12f),
            Tone(Colour.Teal, -.2f),
            Tone(Colour.Egg, -.15f),
            Tone(Colour.Plum, .15f),
            Tone(Colour.Rose, -.1f),
            Tone(Colour.Marigold, -.05f),
            Tone(Colour.Coral, -.08f),
        }.Select(coral => Mix(coral, Sea, .72f)),
    ];

    public static readonly Dressing Look = new()
    {
        Sheet = sheet,
        Ground = sheet.Add("ground", DrawGround, area: Sheet.WholeScreen),
        RoadColour = "#F0D6A4",
        RimColour = "#86C6BA",
        Hedges = [.. corals.Select((colour, i) => sheet.Add($"coral {i}", c => DrawCoral(c, colour, i), lift: 9))],
        Neighbours =
        [
            sheet.Add("octopus", c => Zoo.Octopus(c, 0, 90, 0.8f, Colour.Coral), lift: 9),
            sheet.Add("clam", c => ReefWorld.GiantClam(c, 0, 80, 0.7f, 1), lift: 9),
            sheet.Add("turtle", c => Zoo.Turtle(c, 0, 80, 0.8f), lift: 9),
        ],
        Leaf = sheet.Add("shell", DrawShellfish, lift: 6),
        Rest = sheet.Add("empty shell", c => BugParts.PathTile(c, 0, 0, 0.9f, "", 1, Colour.Rose, 2), lift: 4),
        Barrier = sheet.Add("stones", DrawStones, lift: 8),
        Shells =
        [
            .. Enum.GetValues<BugKind>()
                .SelectMany(kind =>
                    new[] { -1, 1 }.Select(step => sheet.Add($"{kind} {step}", c => DrawShell(c, kind, step), lift: 7))
                ),
        ],
        Crumbs = ParticleKind.Bubbles with { Rate = 0, Burst = 10 },
        Ferry = Friends.Shelly,
        Sounds = "Oceans",
    };

    static void DrawGround(SKCanvas c) => Backdrop.Sky(c, Sea, "#2F7F92", 1200, Prints.Ripples(Colour.Egg, 60, .3f));

    // A rosette of stubby arms, with pale tips.
    static void DrawCoral(SKCanvas c, string colour, int number)
    {
        var arms = 6 + number % 3;
        for (var ring = 0; ring < 2; ring++)
        for (var arm = 0; arm < arms; arm++)
        {
            var length = ring == 0 ? 128 : 82;
            var turn = (arm + ring * .5f) * 360 / arms;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
            c.Cut(Strip(Line(0, 0, length * cos, length * sin), 46 - ring * 8), Tone(colour, ring * .2f - .1f), 7);
            c.Cut(Oval(length * cos, length * sin, 15), Tone(colour, .5f), 2);
        }
        c.Cut(Oval(0, 0, 40), Tone(colour, .3f), 5, Dots(Tone(colour, -.2f), 5, 20, .6f));
    }

    static void DrawShell(SKCanvas c, BugKind kind, int step) =>
        BugParts.Bug(c, 0, 0, 0.8f, -90, 3, BugProps.ColourOf(kind), Faces.Mood(), step: step);

    static void DrawShellfish(SKCanvas c)
    {
        BugParts.PathTile(c, 0, 0, 1.16f, "", 1, Colour.Rose);
        c.Cut(Box(-122, -62, 244, 124, 40), Colour.Cream, 3);
    }

    static void DrawStones(SKCanvas c)
    {
        foreach (var (x, r) in new[] { (-76, 38), (-8, 48), (68, 40) })
            c.Cut(Blob(x - r, 4, x - 8, -r, x + r, -6, x + 6, r), Colour.Plum, 8, Flecks(Colour.Lilac, 30, 4));
    }
}
