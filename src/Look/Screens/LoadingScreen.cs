namespace Corvanta.Look.Screens;

/// <summary>Cogs that turn while something loads.</summary>
public static class LoadingScreen
{
    const float Module = 34; // tooth pitch: cogs of one module fit together

    /// <summary>Radius of a counting cog with n teeth.</summary>
    public static float CogRadius(int n) => n * Module / 2;

    /// <summary>A cog with n teeth. kind 0 spokes, 1 plain with holes, 2 flower.</summary>
    public static void CountingCog(
        SKCanvas c,
        float x,
        float y,
        int n,
        string col,
        float turn = 0,
        int kind = 0,
        string? inner = null,
        float lift = 11
    )
    {
        using var _ = c.At(x, y, rot: turn);
        float r = CogRadius(n);
        float o = r + Module * .42f;
        float i = r - Module * .5f;
        var a = new float[n * 8];
        for (int k = 0; k < n; k++)
        {
            float t = k * MathF.Tau / n;
            float w = MathF.PI / n;
            void P(int j, float q, float e)
            {
                a[k * 8 + 2 * j] = q * MathF.Cos(t + e);
                a[k * 8 + 2 * j + 1] = q * MathF.Sin(t + e);
            }
            P(0, i, -w * .66f);
            P(1, o, -w * .36f);
            P(2, o, w * .36f);
            P(3, i, w * .66f);
        }
        var p = Poly(7, a);
        if (kind == 0)
            for (int k = 0; k < 5; k++)
            {
                float t0 = k * 72 + 11;
                float t1 = k * 72 + 61;
                float R = r * .74f;
                float q = r * .36f;
                SKPoint V(float d, float e) => new(e * MathF.Cos(d / 57.296f), e * MathF.Sin(d / 57.296f));
                var (b, d, e, f, m, g) = (
                    V(t0, q),
                    V(t0 - 4, R),
                    V(t1 + 4, R),
                    V(t1, q),
                    V((t0 + t1) / 2, R * 1.13f),
                    V((t0 + t1) / 2, q * 1.1f)
                );
                p = Minus(
                    p,
                    D(
                        FormattableString.Invariant(
                            $"M{b.X} {b.Y} L{d.X} {d.Y} Q{m.X} {m.Y} {e.X} {e.Y} L{f.X} {f.Y} Q{g.X} {g.Y} {b.X} {b.Y}Z"
                        )
                    )
                );
            }
        if (kind == 1)
            for (int k = 0; k < 6; k++)
            {
                float t = k * MathF.Tau / 6;
                p = Minus(p, Oval(r * .56f * MathF.Cos(t), r * .56f * MathF.Sin(t), r * .17f));
            }
        c.Cut(p, col, lift, kind == 2 ? Dots(Tone(col, .35f), 5, 30, .5f) : null, .5f);
        if (kind == 2)
            c.Cut(Scallop(0, 0, r * .6f, 8, .1f), inner ?? Tone(col, .4f), 5);
        c.Cut(Oval(0, 0, r * .25f), inner ?? Tone(col, -.22f), 4);
        if (lift > 5)
            c.Brad(0, 0, MathF.Max(8, r * .09f));
    }

    /// <summary>
    /// Place and turn of a cog with n teeth that meshes with the cog at (x, y) in direction `deg`.
    /// </summary>
    public static (float X, float Y, float Turn) Mesh(float x, float y, int n0, float turn, int n, float deg)
    {
        float d = CogRadius(n0) + CogRadius(n);
        float f = deg / 57.29578f;
        float t = deg + 180 + (180 - (turn - deg) * n0) / n;
        return (x + d * MathF.Cos(f), y + d * MathF.Sin(f), t);
    }
}
