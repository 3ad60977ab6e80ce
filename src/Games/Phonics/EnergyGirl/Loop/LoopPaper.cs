using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>What the loop, its lanterns and her light are cut from.</summary>
static class LoopPaper
{
    const float Radius = Ring.Radius * Screen.PixelsPerUnit;
    const float LanternRadius = 106;
    const string Light = "#FFE9B0";

    public static readonly Sheet Sheet = new("energy-loop");

    public static readonly Sprite Track = Sheet.Add("track", DrawTrack);
    public static readonly Sprite Braid = Sheet.Add("braid", DrawBraid);
    public static readonly Sprite Night = Sheet.Add("night", DrawNight, lift: 8);
    public static readonly Sprite Spark = Sheet.Add("spark", DrawSpark, lift: 6);
    public static readonly Sprite Arrow = Sheet.Add("arrow", DrawArrow, lift: 6);
    public static readonly Sprite Star = Sheet.Add("star", DrawStar, lift: 5);
    public static readonly Sprite Rays = Sheet.Add("rays", DrawRays, lift: 7);
    public static readonly Sprite Ribbon = Sheet.Add("ribbon", c => c.Cut(Box(-200, -20, 400, 40, 4), Colour.Cream, 2));
    public static readonly Sprite Thread = Sheet.Add(
        "thread",
        c => c.Thread(0, -1000, 0),
        area: new SKRect(-12, -1000, 16, 8)
    );
    public static readonly Sprite LitLantern = Lantern(Colour.Marigold);
    public static readonly Sprite[] Lanterns =
    [
        Lantern(Colour.Teal),
        Lantern(Colour.Lilac),
        Lantern(Colour.Leaf),
        Lantern(Colour.Egg),
    ];

    static Sprite Lantern(string paper) => Sheet.Add($"lantern {paper}", c => DrawLantern(c, paper), lift: 11);

    static void DrawLantern(SKCanvas c, string paper)
    {
        c.Cut(Oval(0, 0, LanternRadius), paper, 4, (ribs, _) => DrawRibs(ribs, paper));
        c.Cut(Box(-17, -LanternRadius - 9, 34, 17, 5), Tone(paper, -.3f), 3);
        c.Cut(Scallop(0, 0, LanternRadius * .75f, 16, .03f), Colour.Cream, 5);
    }

    static void DrawRibs(SKCanvas c, string paper)
    {
        for (var bulge = -176; bulge <= 176; bulge += 44)
        {
            c.Ink(D($"M0 {-LanternRadius} Q{bulge} 0 0 {LanternRadius}"), Tone(paper, -.3f), 3, .45f);
            c.Ink(D($"M3 {-LanternRadius} Q{bulge + 4} 0 3 {LanternRadius}"), Tone(paper, .5f), 2.4f, .5f);
        }
    }

    static void DrawRays(SKCanvas c) => c.Cut(Craft.Star(0, 0, LanternRadius * 1.42f, 20, .82f, -84, 5), Light, 3);

    static void DrawTrack(SKCanvas c)
    {
        // The smallest loop lies on the sun, where cream alone would be lost.
        c.Cut(Minus(Oval(0, 0, Radius + 29), Oval(0, 0, Radius - 29)), Colour.Plum, 8);
        c.Cut(Minus(Oval(0, 0, Radius + 18), Oval(0, 0, Radius - 18)), Colour.Cream, 2);
        for (var degrees = 0; degrees < 360; degrees += 8)
        {
            var dot = Angles.Direction(degrees) * Radius;
            c.Fill(Oval(dot.X, dot.Y, 5), Colour.Kraft, .75f);
        }
    }

    static void DrawBraid(SKCanvas c)
    {
        c.Cut(Strip(Wave(-26), 18), Colour.Teal, 5);
        c.Cut(Strip(Wave(4), 42), Colour.Marigold, 6);
        c.Cut(Strip(Wave(26), 13), Light, 4);

        static SKPath Wave(float height) =>
            Blob([
                .. Enumerable
                    .Range(0, 120)
                    .Select(step => Angles.Direction(step * 3) * (Radius + height * float.SinPi(step / 5f)))
                    .SelectMany(point => new[] { point.X, point.Y }),
            ]);
    }

    static void DrawNight(SKCanvas c)
    {
        c.Cut(Leafy(0, 0, 206, 198, 11, 2), Colour.Plum, 4, Flecks(Colour.Lilac, 60));
        c.Cut(Leafy(-8, 10, 150, 142, 9, 5), Tone(Colour.Plum, -.25f), 4, Flecks(Colour.Cream, 26));
        c.Cut(Craft.Star(-52, -40, 38), Colour.Marigold, 4);
        c.Cut(Craft.Star(62, 4, 24, rot: -70), Light, 3);
        c.Cut(Craft.Star(-8, 78, 18, rot: -105), Colour.Rose, 3);
    }

    static void DrawSpark(SKCanvas c)
    {
        c.Cut(Craft.Star(0, 0, 74, 10, .62f), Light, 3);
        c.Cut(Craft.Star(0, 0, 48), Colour.Marigold, 3);
        c.Cut(Oval(0, 0, 13), Colour.Coral, 2);
    }

    static void DrawStar(SKCanvas c)
    {
        c.Cut(Craft.Star(0, 0, 40), Colour.Cream, 2);
        c.Cut(Craft.Star(0, 0, 29), Colour.Coral, 2);
    }

    static void DrawArrow(SKCanvas c)
    {
        c.Cut(Strip(D("M20 -42 L-22 0 L20 42"), 42), Colour.Cream, 2);
        c.Cut(Strip(D("M20 -42 L-22 0 L20 42"), 25), Colour.Teal, 2);
    }
}
