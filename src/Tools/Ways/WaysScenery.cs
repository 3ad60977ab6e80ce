/*
 * Lays out three routes over a meadow and cuts the paper pictures that go with them. The points
 * are written in screen pixels and turned into world places by At, and DrawMeadow turns the
 * finished routes back into pixels to paint them. The painted strips and the travellers therefore
 * share the same Route objects, and moving a point moves both.
 */
using Corvanta.Look.Games.BugDrive;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Tools;

/// <summary>A meadow with three ways, and those who travel them.</summary>
static class WaysScenery
{
    public static readonly Route Loops = Route.Bezier([
        .. At(150, 440, 300, 10, 760, 10, 700, 360, 650, 690, 260, 640, 480, 330, 700, 20, 1010, 90, 1000, 430),
    ]);
    /// <summary>
    /// The last point repeats the first, so a walker that starts over at the end does not jump.
    /// </summary>
    public static readonly Route Corners = Route.Straight([
        .. At(1180, 180, 1780, 180, 1780, 640, 1480, 640, 1480, 420, 1180, 420, 1180, 180),
    ]);
    public static readonly Route Hills = Route.Through([
        .. At(160, 1000, 480, 800, 800, 1060, 1120, 820, 1440, 1040, 1760, 840),
    ]);

    public static readonly Sheet Sheet = new("ways-show");
    public static readonly Sprite Meadow = Sheet.Add("meadow", DrawMeadow, area: Sheet.WholeScreen);
    public static readonly Sprite Ladybird = Sheet.Add("ladybird", c => Bug(c, 0, Colour.Coral), lift: 6);
    public static readonly Sprite Beetle = Sheet.Add("beetle", c => Bug(c, 1, Colour.Marigold), lift: 6);
    public static readonly Sprite Bead = Sheet.Add("bead", c => c.Cut(Oval(0, 0, 46), Colour.Lilac, 0), lift: 8);

    /// <summary>
    /// Takes x and y in turn, so the count must be even: a lone last number makes spot[1] fail.
    /// </summary>
    static IEnumerable<Vector3> At(params float[] pixels) =>
        pixels.Chunk(2).Select(spot => new Vector3(Screen.Spot(spot[0], spot[1]), 0));

    static void DrawMeadow(SKCanvas c)
    {
        c.Cut(Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Moss, 0, Leaves(Colour.Leaf, 70, .35f));
        foreach (
            var (route, colour, width) in new[]
            {
                (Loops, Colour.Sand, 70f),
                (Corners, Colour.Sand, 70),
                (Hills, Colour.Plum, 16),
            }
        )
            c.Cut(Strip(Drawn(route), width), colour, 5);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    /// <summary>
    /// Samples the route at 201 shares, from 0 to 1 inclusive, and joins them with straight pieces.
    /// </summary>
    static SKPath Drawn(Route route) =>
        Line([.. Enumerable.Range(0, 201).SelectMany(step => InPixels(route.At(step / 200f)))]);

    static float[] InPixels(Vector3 place) =>
        [Screen.Width / 2f + place.X * Screen.PixelsPerUnit, Screen.Height / 2f - place.Y * Screen.PixelsPerUnit];

    static void Bug(SKCanvas c, int kind, string colour) => BugParts.Bug(c, 0, 0, .5f, 0, kind, colour, new Pose());
}
