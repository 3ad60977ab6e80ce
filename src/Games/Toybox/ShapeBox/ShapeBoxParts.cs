using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>Gems and the steps that they lie on.</summary>
static class ShapeBoxParts
{
    /// <summary>Outline of the four shapes (also star, heart): square, circle, triangle, diamond.</summary>
    public static SKPath GemShape(string k, float x, float y, float r) =>
        k switch
        {
            "square" => Box(x - r * .86f, y - r * .86f, r * 1.72f, r * 1.72f, r * .1f),
            "circle" => Oval(x, y, r),
            "triangle" => Poly(r * .12f, x, y - r * 1.02f, x + r * 1.08f, y + r * .82f, x - r * 1.08f, y + r * .82f),
            "diamond" => Poly(r * .1f, x, y - r * 1.2f, x + r * .84f, y, x, y + r * 1.2f, x - r * .84f, y),
            _ => Star(x, y, r * 1.1f, 5, .5f, -90, r * .08f),
        };

    /// <summary>A gem folded from paper; dark = it was the wrong one.</summary>
    public static void Gem(
        SKCanvas c,
        float x,
        float y,
        float r,
        string kind,
        string col,
        bool dark = false,
        float rot = 0,
        float lift = 10
    )
    {
        void Go()
        {
            using var _ = c.At(x, y, rot: rot);
            float[] v = kind switch
            {
                "square" => [-1, -1, 0, -1, 1, -1, 1, 0, 1, 1, 0, 1, -1, 1, -1, 0],
                "triangle" => [0, -1.24f, .7f, -.1f, 1.3f, .98f, 0, .98f, -1.3f, .98f, -.7f, -.1f],
                "diamond" => [0, -1.4f, .5f, -.7f, 1, 0, .5f, .7f, 0, 1.4f, -.5f, .7f, -1, 0, -.5f, -.7f],
                _ => Enumerable
                    .Range(0, 20)
                    .Select(i => i % 2 == 0 ? 1.16f * MathF.Cos(i * .31416f) : 1.16f * MathF.Sin((i - 1) * .31416f))
                    .ToArray(),
            };
            int n = v.Length / 2;
            float cy = kind == "triangle" ? .18f : 0;
            c.Cut(GemShape(kind, 0, 0, r * 1.12f), Colour.Cream, lift);
            c.Cut(
                GemShape(kind, 0, 0, r),
                col,
                2,
                (q, b) =>
                {
                    for (int i = 0; i < n; i++)
                    {
                        int j = (i + 1) % n;
                        float ax = v[2 * i] * r;
                        float ay = v[2 * i + 1] * r;
                        float bx = v[2 * j] * r;
                        float by = v[2 * j + 1] * r;
                        float m = (-(ax + bx) * .52f - (ay + by - 2 * cy * r) * .85f) / (2 * r);
                        q.Fill(
                            Poly(0, 0, cy * r, ax, ay, bx, by),
                            Tone(col, m * (m < 0 ? .34f : .5f) + (i % 2 == 0 ? .05f : -.05f))
                        );
                    }
                }
            );
            c.Cut(GemShape(kind, 0, cy * r * .7f, r * .52f), Tone(col, .22f), 3);
            c.Fill(Oval(-r * .2f, cy * r * .7f - r * .16f, r * .12f, r * .07f), Colour.Cream, .85f);
        }
        if (dark)
            GameParts.Faded(c, Go, "#5A4C74", .5f);
        else
            Go();
    }

    /// <summary>Building block used as a step; a big shape is printed on it.</summary>
    public static void Step(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col,
        string? mark = null,
        bool check = false
    )
    {
        c.Cut(
            Box(x - w / 2, y, w, h, 14),
            col,
            11,
            check ? Check(Tone(col, .4f), 50, .3f) : Wood(Tone(col, -.4f), 18, .3f)
        );
        c.Cut(Box(x - w / 2 - 8, y - 10, w + 16, 36, 12), Tone(col, .25f), 5);
    }
}
