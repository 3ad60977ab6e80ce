using Corvanta.Look.Cast;
using Corvanta.Look.Games.BugDrive;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Hedges, leaves and beetles, seen from above.</summary>
static class Garden
{
    static readonly Sheet sheet = new("bug-garden");

    // From spring to autumn.
    static readonly (string Colour, string? Bloom)[] hedges =
    [
        (Colour.Moss, Colour.Rose),
        (Colour.Leaf, null),
        ("#A9BF4E", Colour.Marigold),
        (Colour.Moss, Colour.Cream),
        ("#9A86B8", Colour.Cream),
        (Colour.Pine, Colour.Lilac),
        ("#D99A4A", null),
        ("#B8654C", Colour.Marigold),
    ];

    public static readonly Dressing Look = new()
    {
        Sheet = sheet,
        Ground = sheet.Add("ground", DrawGround, area: Sheet.WholeScreen),
        RoadColour = "#EBCB8E",
        RimColour = "#9CBF62",
        Hedges =
        [
            .. hedges.Select(
                (hedge, i) =>
                    sheet.Add(
                        $"hedge {i}",
                        c => BugParts.LeafClump(c, 0, 0, 140, hedge.Colour, i + 1, hedge.Bloom),
                        lift: 9
                    )
            ),
        ],
        Neighbours =
        [
            sheet.Add("frog", c => Zoo.Frog(c, 0, 100, 1.5f, Colour.Teal), lift: 9),
            sheet.Add("worm", c => UndergroundWorld.Earthworm(c, 0, 90, 0.9f, Colour.Rose), lift: 9),
            sheet.Add("mushroom", c => Props.Mushroom(c, 0, 100, 1.5f), lift: 9),
        ],
        Leaf = sheet.Add("leaf", DrawLeaf, lift: 6),
        Rest = sheet.Add("eaten leaf", c => BugParts.PathTile(c, 0, 0, 1, "", 0, Colour.Leaf, 2), lift: 4),
        Barrier = sheet.Add("log", DrawLog, lift: 8),
        Shells =
        [
            .. Enum.GetValues<BugKind>()
                .SelectMany(kind =>
                    new[] { -1, 1 }.Select(step => sheet.Add($"{kind} {step}", c => DrawShell(c, kind, step), lift: 7))
                ),
        ],
        Wings =
        [
            .. Enum.GetValues<BugKind>()
                .Select(kind => sheet.Add($"{kind} flying", c => DrawShell(c, kind, step: 0, open: 1), lift: 12)),
        ],
    };

    static void DrawGround(SKCanvas c) => Backdrop.Sky(c, "#3F7A55", "#3A7050", 1200, Leaves("#5E9A66", 66, .5f));

    static void DrawShell(SKCanvas c, BugKind kind, int step, float open = 0) =>
        BugParts.Bug(c, 0, 0, 0.8f, -90, (int)kind % 3, BugProps.ColourOf(kind), Faces.Mood(), open, step);

    static void DrawLeaf(SKCanvas c)
    {
        BugParts.PathTile(c, 0, 0, 1.14f, "", 0, Colour.Leaf);
        c.Cut(Box(-108, -66, 216, 132, 40), Colour.Cream, 3);
    }

    static void DrawLog(SKCanvas c)
    {
        c.Cut(Box(-112, -30, 224, 60, 26), Colour.Bark, 9, Wood(Colour.Ink, 10, .3f));
        c.Cut(Oval(-94, 0, 20, 28), Colour.Sand, 2);
        c.Cut(Oval(-94, 0, 10, 15), Colour.Kraft, 1);
    }
}
