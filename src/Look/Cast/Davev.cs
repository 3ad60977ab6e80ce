using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>
/// Re Davev, guide of the art app: a hedgehog whose spines are brushes and pencils. Feet at (x, y), 360 high
/// at s = 1.
/// </summary>
public static class Davev
{
    static readonly string[] Tips =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Teal,
        Colour.Lilac,
        Colour.Leaf,
        Colour.Lapis,
        Colour.Rose,
        Colour.Egg,
    ];
    const string Fur = "#B07A5A";

    /// <summary>A brush (kind 0), pencil (1) or crayon (2) whose tip points up; foot at 0, 0.</summary>
    public static void Quill(SKCanvas c, int kind, string col, float len = 120, float w = 17)
    {
        if (kind == 0)
        {
            c.Cut(Box(-w * .32f, -len * .7f, w * .64f, len * .7f, 4), Colour.Kraft, 3, null, .4f);
            c.Cut(Box(-w * .5f, -len * .78f, w, len * .18f, 3), Colour.Egg, 2, null, .3f);
            c.Cut(
                D(
                    $"M{-w * .52f} {-len * .76f} C{-w * .9f} {-len * .95f} {-w * .3f} {-len * 1.02f} {w * .1f} {-len * 1.12f} C{w * .7f} {-len} {w * .9f} {-len * .9f} {w * .52f} {-len * .76f}Z"
                ),
                col,
                3,
                null,
                .4f
            );
        }
        else if (kind == 1)
        {
            c.Cut(
                Poly(2, -w * .5f, 0, -w * .5f, -len * .8f, 0, -len * 1.06f, w * .5f, -len * .8f, w * .5f, 0),
                Colour.Sand,
                3,
                null,
                .4f
            );
            c.Cut(
                Poly(
                    1,
                    $"{-w * .5f} 0, {-w * .5f} {-len * .8f}, {-w * .16f} {-len * .76f}, "
                        + $"{w * .16f} {-len * .82f}, {w * .5f} {-len * .77f}, {w * .5f} 0"
                ),
                col,
                1.5f,
                Stripes(Tone(col, -.25f), 2.5f, w * .5f, 0, .5f),
                .3f
            );
            c.Cut(Poly(1, -w * .16f, -len * .97f, 0, -len * 1.06f, w * .16f, -len * .97f), col, .8f, null, 0);
        }
        else
        {
            c.Cut(
                Join(
                    Box(-w * .55f, -len * .8f, w * 1.1f, len * .8f, 4),
                    Poly(4, -w * .36f, -len * .76f, -w * .2f, -len, w * .2f, -len, w * .36f, -len * .76f)
                ),
                col,
                3,
                null,
                .4f
            );
            c.Cut(Box(-w * .55f, -len * .56f, w * 1.1f, len * .3f, 2), Tone(col, .45f), 1, null, .3f);
        }
    }

    static void Fan(SKCanvas c, float r, int n, float from, float to, float len, int off = 0)
    {
        for (int i = 0; i < n; i++)
        {
            float a = from + (to - from) * i / (n - 1);
            using var _ = c.At(r * MathF.Sin(a / 57.3f), -r * MathF.Cos(a / 57.3f), rot: a);
            Quill(c, (i + off) % 3, Tips[(i * 3 + off) % 8], len + (i * 13 + off * 7) % 22, 20);
        }
    }

    static void Arm(SKCanvas c, Pose p)
    {
        c.Cut(Strip(D("M0 0 Q5 24 0 46"), 24), Fur, 3);
        c.Cut(Oval(0, 52, 15, 14), Tone(Fur, .45f), 2.5f);
        c.Brad(0, 0, 4.5f);
    }

    /// <summary>His face between tufts of paint brushes; looks with Lx and Ly.</summary>
    public static void Head(SKCanvas c, Pose p)
    {
        Fan(c, 50, 11, -104, 104, 92, 1);
        Fan(c, 44, 10, -88, 88, 72);
        c.Cut(
            Blob(0, -84, 60, -66, 86, -8, 62, 50, 0, 66, -62, 50, -86, -8, -60, -66),
            Fur,
            6,
            Leaves(Tone(Fur, -.25f), 26, .35f)
        );
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Oval(k * 62, -46, 21), Fur, 4);
            c.Cut(Oval(k * 62, -44, 11), Colour.Rose, 1.5f);
        }
        c.Cut(
            Blob(0, -22, 34, -44, 66, -20, 66, 18, 40, 50, 0, 60, -40, 50, -66, 18, -66, -20, -34, -44),
            "#FBE3C2",
            3
        );
        float x = p.Lx * 8;
        float y = p.Ly * 6;
        Blush(c, x - 46, y + 26, 12);
        Blush(c, x + 46, y + 26, 12);
        Faces.Eye(c, x - 29, y + 2, 14, p.Eyes);
        Faces.Eye(c, x + 29, y + 2, 14, p.Eyes);
        Faces.Lips(c, x, y + 38, 13, p.Mouth);
        c.Cut(Oval(x, y + 20, 14, 11), Colour.Ink, 2.5f, null, 0);
        c.Fill(Oval(x - 4, y + 16, 4, 3), Colour.Cream, .9f);
    }

    public static readonly Figure Puppet = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add(
            "feet",
            "root",
            0,
            0,
            1,
            (c, p) =>
            {
                foreach (int k in new[] { -1, 1 })
                    c.Cut(
                        D($"M{k * 34 - 28} 0 Q{k * 34 - 30} -25 {k * 34} -26 Q{k * 34 + 30} -25 {k * 34 + 29} 0Z"),
                        Tone(Fur, -.22f),
                        3
                    );
            }
        )
        .Add(
            "body",
            "root",
            0,
            -14,
            0,
            (c, p) =>
            {
                using (c.At(0, -60))
                    Fan(c, 40, 8, -126, 126, 62, 4);
                c.Cut(Blob(0, -124, 46, -106, 72, -44, 56, 0, 0, 8, -56, 0, -72, -44, -46, -106), Fur, 5);
                c.Cut(
                    D("M-34 -104 L-40 -82 Q-58 -40 -48 -2 Q0 14 48 -2 Q58 -40 40 -82 L34 -104 Q0 -84 -34 -104Z"),
                    Colour.Cream,
                    3,
                    (k, b) =>
                    {
                        foreach (
                            var (x, y, r, q) in new[]
                            {
                                (-24f, -62f, 9f, Colour.Coral),
                                (14f, -76f, 6f, Colour.Teal),
                                (26f, -44f, 8f, Colour.Marigold),
                                (-8f, -84f, 5f, Colour.Lilac),
                            }
                        )
                            k.Fill(
                                Blob(x - r, y, x, y - r * 1.1f, x + r * 1.2f, y - r * .2f, x + r * .2f, y + r),
                                q,
                                .95f
                            );
                    }
                );
                c.Cut(
                    D("M-26 -36 H26 Q26 -8 0 -6 Q-26 -8 -26 -36Z"),
                    Colour.Teal,
                    2.5f,
                    Stripes(Colour.Cream, 4, 14, 0, .5f)
                );
            }
        )
        .Add("armL", "body", -54, -88, 3, Arm, 26)
        .Add("armR", "body", 54, -88, 3, Arm, -26)
        .Add("head", "body", 0, -166, 4, Head);
}
