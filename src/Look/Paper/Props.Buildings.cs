namespace Corvanta.Look.Paper;

public static partial class Props
{
    /// <summary>The front board of the theatre: the dark frame of all indoor and street scenes.</summary>
    public static void Valance(SKCanvas c, float w, float h = 74, string col = "#34264F", int n = 15)
    {
        SKPath Edge(float d)
        {
            using var p = new SKPathBuilder();
            p.MoveTo(-40, -60);
            p.LineTo(-40, h * .6f + d);
            float st = (w + 80) / n;
            for (int i = 0; i < n; i++)
            {
                float x = -40 + i * st;
                float k = h * (.6f + .36f * MathF.Abs(i - (n - 1) / 2f) / n) + d;
                p.LineTo(x, k);
                p.CubicTo(
                    x + st * .08f,
                    k + h * .62f,
                    x + st * .92f,
                    k + h * .62f,
                    x + st,
                    h * (.6f + .36f * MathF.Abs(i + 1 - (n - 1) / 2f) / n) + d
                );
            }
            p.LineTo(w + 40, -60);
            p.Close();
            return p.Detach();
        }
        c.Cut(Edge(15), Colour.Marigold, 16, Stripes(Tone(Colour.Marigold, -.25f), 4, 14, 0, .5f));
        c.Cut(Edge(0), col, 5, Dots(Colour.Marigold, 4, 64, .5f));
    }

    /// <summary>A house front, w × h, with one of three roofs.</summary>
    public static void House(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string roof,
        int kind = 0,
        Print? pr = null
    )
    {
        using var _ = c.At(x, y);
        if (kind == 2)
        {
            c.Cut(Box(w * .2f, -h - 150, 44, 130, 5), Tone(roof, -.2f), 6, Check(Colour.Cream, 16, .16f));
        }
        c.Cut(
            kind == 1
                ? Poly(
                    6,
                    $"{-w / 2} 6, {-w / 2} {-h}, {-w * .34f} {-h}, {-w * .34f} {-h - 54}, "
                        + $"{-w * .17f} {-h - 54}, {-w * .17f} {-h - 110}, {w * .17f} {-h - 110}, "
                        + $"{w * .17f} {-h - 54}, {w * .34f} {-h - 54}, {w * .34f} {-h}, {w / 2} {-h}, "
                        + $"{w / 2} 6"
                )
                : Poly(6, -w / 2, 6, -w / 2, -h, 0, -h - (kind == 0 ? 130 : 40), w / 2, -h, w / 2, 6),
            wall,
            14,
            pr
        );
        if (kind == 0)
            c.Cut(
                Strip(D($"M{-w * .56f} {-h + 16} L0 {-h - 140} L{w * .56f} {-h + 14}"), 30),
                roof,
                9,
                Stripes(Tone(roof, -.3f), 4, 18, 0, .5f)
            );
        if (kind == 1)
            foreach (
                var (a, b, q) in new[]
                {
                    (0f, -110f, .4f),
                    (-.255f, -54f, .2f),
                    (.255f, -54f, .2f),
                    (-.42f, 0f, .2f),
                    (.42f, 0f, .2f),
                }
            )
                c.Cut(Box(a * w - q * w / 2, -h + b - 12, q * w, 22, 7), roof, 5);
        if (kind == 2)
        {
            c.Cut(
                D(
                    $"M{-w * .57f} {-h + 26} Q{-w * .4f} {-h - 120} {-w * .2f} {-h - 124} H{w * .2f} Q{w * .4f} {-h - 120} {w * .57f} {-h + 22} Q0 {-h + 44} {-w * .57f} {-h + 26}Z"
                ),
                roof,
                9,
                RoofShingles(Tone(roof, -.35f))
            );
        }
    }

    static Print RoofShingles(string col) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 10; y < b.Bottom; y += 26, j++)
            for (float x = b.Left - 20 + j % 2 * 19; x < b.Right; x += 38)
                c.Ink(D($"M{x} {y} q19 22 38 0"), col, 3.4f, .5f);
        };

    /// <summary>A line of n pennants.</summary>
    public static void Bunting(SKCanvas c, float x0, float y0, float x1, float y1, float sag, int n, float s = 1)
    {
        string[] k = [Colour.Coral, Colour.Cream, Colour.Teal, Colour.Marigold, Colour.Lilac];
        var l = D($"M{x0} {y0} Q{(x0 + x1) / 2} {(y0 + y1) / 2 + sag * 2} {x1} {y1}");
        c.Ink(l, Colour.Cream, 2.4f, .9f);
        using var m = new SKPathMeasure(l);
        for (int i = 0; i < n; i++)
        {
            m.GetPositionAndTangent(m.Length * (i + .5f) / n, out var p, out var t);
            c.Save();
            c.Translate(p.X, p.Y);
            c.RotateDegrees(MathF.Atan2(t.Y, t.X) * 57.3f + (i * 37 % 9 - 4));
            c.Scale(s);
            var q = k[i % 5];
            c.Cut(
                Poly(3, -26, -3, 26, -3, 1, 52 + i * 17 % 9),
                q,
                5,
                i % 3 == 0 ? Dots(Tone(q, q == Colour.Cream ? -.3f : .5f), 3.4f, 16)
                    : i % 3 == 1 ? Stripes(Tone(q, q == Colour.Cream ? -.2f : .35f), 5, 14)
                    : null
            );
            c.Restore();
        }
    }
}
