using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What a wagon is cut from. (0, 0) is on the rail. All but the body is bare paper, which children paint.</summary>
static class WagonPaper
{
    const string Bare = Colour.Cream;
    const float Top = -384;

    static readonly string shade = Tone(Bare, -.24f);

    public static void Body(SKCanvas c, string wall)
    {
        c.Cut(Strip(D("M-236 -66 H236"), 14), Colour.Ink, 4);
        c.Cut(Oval(-218, -66, 13), Colour.Marigold, 3);
        c.Cut(Box(-192, -92, 384, 34, 8), Tone(wall, -.4f), 7, Wood(Colour.Ink, 8, .3f));
        var boards = Stripes(Tone(wall, -.28f), 4, 32, 0, .4f);
        c.Cut(Poly(14, -194, -390, 194, -390, 186, -84, -186, -84), wall, 11, boards);
        c.Cut(Box(-190, -128, 380, 34, 8), Tone(wall, .3f), 4);
        c.Cut(Box(-166, -386, 332, 266, 30), Colour.Cream, 4, Stripes(Colour.Sand, 4, 22, 90, .4f));
        c.Hole(Box(-152, -372, 304, 240, 22), "#FBE7BE", 13);
    }

    public static void Shutter(SKCanvas c)
    {
        c.Cut(Box(-97, -153, 194, 306, 12), Bare, 3, Stripes(shade, 4, 25, 90, .6f));
        c.Brad(72, 40, 9);
    }

    /// <summary>Their edges, on both sides of the window.</summary>
    public static void OpenShutters(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (inner, outer) = (side * 168, side * 194);
            c.Cut(Poly(5, inner, -376, outer, -392, outer, -118, inner, -128), Bare, 6, Stripes(shade, 4, 20, 90, .6f));
        }
    }

    public static void Barrel(SKCanvas c)
    {
        var ribs = Stripes(shade, 4, 34, 0, .6f);
        c.Cut(D($"M-214 {Top} Q-206 -448 0 -456 Q206 -448 214 {Top} Q0 -366 -214 {Top}Z"), Bare, 9, ribs);
        c.Cut(Box(-34, -476, 68, 26, 8), Bare, 4);
    }

    public static void Awning(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(side * 176 - 8, -440, 16, 70, 4), shade, 4);
        using var edge = new SKPathBuilder();
        edge.MoveTo(-196, -466);
        edge.LineTo(196, -466);
        for (var x = 224f; x > -224; x -= 37.4f)
        {
            edge.LineTo(x, -396);
            edge.QuadTo(x - 18.7f, -370, x - 37.4f, -396);
        }
        edge.Close();
        c.Cut(edge.Detach(), Bare, 9, Stripes(shade, 37, 74.6f, 0, .9f));
    }

    public static void Tiles(SKCanvas c)
    {
        c.Cut(Box(64, -520, 44, 70, 5), shade, 6, Check(Colour.Cream, 16, .3f));
        c.Cut(Box(56, -530, 60, 16, 5), Bare, 4);
        c.Cut(Poly(8, -218, -380, -120, -470, 120, -470, 218, -380), Bare, 9, (canvas, _) => DrawTiles(canvas));
    }

    static void DrawTiles(SKCanvas c)
    {
        for (var row = 0; row < 5; row++)
        for (float x = -240 + row % 2 * 18; x < 240; x += 36)
            c.Ink(D($"M{x} {-460 + row * 20} q18 18 36 0"), shade, 3.4f, .8f);
    }
}
