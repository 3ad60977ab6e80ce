using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What all rooms of the studio share.</summary>
static class ArtSigns
{
    public static readonly Sheet Sheet = new("art signs") { Zoom = 1.2f };

    public static readonly Sprite Undo = Sheet.Add("undo", StudioTools.Undo);
    public static readonly Sprite Fresh = Sheet.Add("fresh", StudioTools.Fresh);
    public static readonly Sprite Picture = Sheet.Add("picture", StudioTools.Picture);
    public static readonly Sprite Bin = Sheet.Add("bin", DrawBin);
    public static readonly Sprite Halo = Sheet.Add("halo", c => c.Cut(Scallop(0, 0, 92, 14, .04f), Colour.Marigold, 2));
    public static readonly Sprite Eraser = Sheet.Add("eraser", DrawEraser, lift: 5);
    public static readonly Sprite Pen = Sheet.Add("pen", DrawPen, lift: 5);
    public static readonly Sprite Frame = Sheet.Add("frame", DrawFrame, lift: 10);

    /// <summary>White, to be tinted, and as large as a picture.</summary>
    public static readonly Sprite Paper = Sheet.Add("paper", DrawPaper, area: Sketches.Whole);

    /// <summary>From its middle to the inner edge, in pixels.</summary>
    public const float FrameInside = 470;

    /// <summary>Over everything that is not to be looked at now. Touches go through it.</summary>
    public static StageObject PutDusk(StageObject parent, int order) =>
        parent
            .Put(
                "Dusk",
                new SpriteRenderer(Paper)
                {
                    Colour = (Rgba)"#2B1C46" with { A = 0.6f },
                    Size = new Vector2(Screen.Width, Screen.Height) / Screen.PixelsPerUnit,
                    Order = order,
                }
            )
            .Object;

    static void DrawEraser(SKCanvas c)
    {
        using var _ = c.At(0, 0, rot: -18);
        c.Cut(Box(-62, -40, 124, 80, 16), Colour.Rose, 5, Dots(Tone(Colour.Rose, -.15f), 3, 20, .5f));
        c.Cut(Box(-22, -43, 88, 86, 10), Colour.Moss, 4, Stripes(Tone(Colour.Moss, .35f), 8, 30, 90, .7f));
    }

    static void DrawPen(SKCanvas c)
    {
        using var _ = c.At(0, 0, 1.25f, -40);
        c.Cut(Poly(6, -70, -9, -70, 9, -44, 20, -44, -20), Colour.Lapis, 2);
        c.Cut(Box(-48, -25, 118, 50, 12), Colour.Cream, 5);
        c.Cut(Box(-14, -25, 56, 50, 2), Colour.Lapis, 2, Stripes(Tone(Colour.Lapis, .3f), 6, 22, 90, .5f));
    }

    static void DrawBin(SKCanvas c)
    {
        c.Cut(Poly(4, -30, -18, 30, -18, 23, 40, -23, 40), Colour.Cream, 3);
        c.Cut(Box(-38, -34, 76, 13, 5), Colour.Cream, 3);
        c.Cut(Box(-11, -44, 22, 12, 5), Colour.Cream, 2);
        foreach (var x in new[] { -10f, 10f })
            c.Ink(Line(x, -6, x * .9f, 28), Colour.Plum, 5);
    }

    static void DrawPaper(SKCanvas c)
    {
        c.Clear(SKColors.White);
        c.Fibre(5);
    }

    static void DrawFrame(SKCanvas c)
    {
        const float Wide = 62;
        var (inside, outside) = (FrameInside, FrameInside + Wide);
        var rim = Minus(
            Box(-outside, -outside, 2 * outside, 2 * outside, 14),
            Box(-inside, -inside, 2 * inside, 2 * inside, 3)
        );
        c.Cut(rim, Colour.Marigold, 0, Leaves(Tone(Colour.Marigold, -.2f), 44, .45f));
        var lip = Minus(
            Box(-inside - 16, -inside - 16, 2 * inside + 32, 2 * inside + 32, 4),
            Box(-inside, -inside, 2 * inside, 2 * inside, 2)
        );
        c.Cut(lip, Colour.Cream, 3);
    }
}
