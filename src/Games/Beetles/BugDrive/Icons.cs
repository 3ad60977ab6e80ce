using Corvanta.Look.Games.BugDrive;
using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>The badges of the three looks: a bug of each kind, on its way.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Bug Drive.png")]
    public static GameIcon BugDrive { get; } = new("Bug Drive", Colour.Leaf, "#D9E8B0", DrawGarden);

    [BuiltIn("Game Icons/Bug Drive Oceans.png")]
    public static GameIcon BugDriveOceans { get; } = new("Bug Drive Oceans", Colour.Teal, "#A9DCD6", DrawOcean);

    [BuiltIn("Game Icons/Bug Drive Space.png")]
    public static GameIcon BugDriveSpace { get; } = new("Bug Drive Space", Colour.Lilac, "#3A2D5C", DrawSpace);

    static void DrawGarden(SKCanvas c)
    {
        c.Cut(Strip(D("M-200 150 Q-60 40 200 60"), 96), Colour.Sand, 4, Dots(Colour.Kraft, 5, 30));
        DrawBug(c, BugKind.Dotted);
    }

    static void DrawOcean(SKCanvas c)
    {
        c.Torn(Box(-220, 60, 440, 220, 0), Colour.Sand, 4, 4);
        foreach (var (x, y, r) in new[] { (-112, -70, 22), (-70, -116, 13), (126, -82, 16) })
            c.Cut(Oval(x, y, r), "#DDF2E6", 3);
        DrawBug(c, BugKind.Striped);
    }

    static void DrawSpace(SKCanvas c)
    {
        RocketParts.Planet(c, 100, -92, 26, Colour.Rose, Colour.Marigold, -200);
        RocketParts.Moon(c, 0, 370, 310);
        DrawBug(c, BugKind.Hearted);
    }

    static void DrawBug(SKCanvas c, BugKind kind) =>
        BugParts.Bug(c, -6, -18, .84f, 62, (int)kind, BugProps.ColourOf(kind), Faces.Mood("happy", "open"));
}
