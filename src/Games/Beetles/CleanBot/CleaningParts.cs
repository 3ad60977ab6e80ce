using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>Cleaning robot: tidy room and winter holiday.</summary>
static class CleaningParts
{
    /// <summary>A bucket with a mop. 170 × 230.</summary>
    public static void Bucket(SKCanvas c, float x, float y, float s, string col = "#7FA9B8")
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 150);
        c.Cut(Strip(D("M-78 -116 Q-96 -216 0 -220 Q96 -216 78 -116"), 10), Colour.Bark, 4);
        c.Cut(Oval(0, -124, 80, 18), Tone(col, -.4f), 3);
        foreach (
            var (a, b, r) in new[]
            {
                (-44f, -134f, 26f),
                (-6f, -148f, 33f),
                (40f, -136f, 28f),
                (14f, -186f, 15f),
                (-30f, -176f, 11f),
            }
        )
        {
            c.Cut(Oval(a, b, r), Colour.Cream, 3);
            c.Fill(Oval(a - r * .3f, b - r * .3f, r * .22f), Colour.Egg, .8f);
        }
        c.Cut(D("M-80 -124 Q0 -100 80 -124 L60 -4 Q0 8 -60 -4Z"), col, 8);
        c.Cut(D("M-74 -90 Q0 -66 74 -90 L69 -60 Q0 -38 -69 -60Z"), Colour.Cream, 2);
    }

    /// <summary>Tree with hooks; n baubles hang from `Spot(i)`. 590 × 860.</summary>
    public static void Tree(
        SKCanvas c,
        float x,
        float y,
        float s,
        string leaf = Colour.Moss,
        string star = Colour.Marigold
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 300);
        c.Cut(Box(-26, -110, 52, 90, 6), Colour.Bark, 5, Wood(Colour.Ink, 8, .3f, true));
        c.Cut(Poly(8, -84, -66, 84, -66, 62, 4, -62, 4), Colour.Coral, 8, Stripes(Colour.Cream, 12, 40, 0, .7f));
        for (int i = 0; i < 4; i++)
        {
            float w = 300 - i * 62;
            float yy = -96 - i * 142;
            c.Cut(
                Poly(
                    12,
                    $"{-w} {yy}, {-w * .6f} {yy + 20}, {-w * .2f} {yy + 2}, {w * .2f} {yy + 22}, "
                        + $"{w * .62f} {yy + 4}, {w} {yy + 16}, 0 {yy - 236}"
                ),
                Tone(leaf, -.1f + i * .09f),
                10,
                Leaves(Tone(leaf, .3f), 44, .45f)
            );
        }
        c.Cut(Star(0, -770, 84, 5, .52f), star, 9, Dots(Colour.Cream, 5, 26, .6f));
    }

    /// <summary>Where bauble number i hangs on Tree.</summary>
    public static SKPoint BaublePlace(int i) =>
        new[]
        {
            new SKPoint(-178, -190),
            new(10, -176),
            new(186, -196),
            new(-104, -330),
            new(92, -340),
            new(-30, -470),
            new(30, -590),
        }[i % 7];

    /// <summary>A numbered bauble.</summary>
    public static void Bauble(
        SKCanvas c,
        float x,
        float y,
        float r,
        string num,
        string col,
        bool hi = false,
        float rot = 0,
        float lift = 8
    )
    {
        using var _ = c.At(x, y, rot: rot);
        c.Cut(Box(-r * .2f, -r * 1.26f, r * .4f, r * .34f, 5), Colour.Marigold, 3);
        c.Ink(D($"M0 {-r * 1.26f} q{r * .2f} {-r * .3f} 0 {-r * .34f}"), Colour.Marigold, 4);
        c.Cut(Oval(0, 0, r), col, lift, Stripes(Tone(col, .35f), r * .16f, r * .5f, 90, .5f));
        if (num != "")
            GameParts.LetterDisc(c, num, 0, 0, r * .68f, hi, 3);
    }
}
