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
    ) =>
        At(
            c,
            x,
            y,
            1,
            turn,
            () =>
            {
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
                Cut(c, p, col, lift, kind == 2 ? Dots(Tone(col, .35f), 5, 30, .5f) : null, .5f);
                if (kind == 2)
                    Cut(c, Scallop(0, 0, r * .6f, 8, .1f), inner ?? Tone(col, .4f), 5);
                Cut(c, Oval(0, 0, r * .25f), inner ?? Tone(col, -.22f), 4);
                if (lift > 5)
                    Brad(c, 0, 0, MathF.Max(8, r * .09f));
            }
        );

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

    /// <summary>
    /// The machine under the stage: the bots run, the teeth of the big cog fill. rust red. Cogs turn at their
    /// ratios; one window fills per 24th; the bot runs.
    /// </summary>
    [Picture("screens/loading")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        float p = .64f;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#B94A38",
            0,
            Both(Stripes("#C5573F", 50, 112, 45, .5f), Dots(Colour.Marigold, 5, 112, .25f)),
            0,
            .7f
        );
        float x = 960;
        float y = 610;
        int n = 24;
        float t = 4;
        var L = Mesh(x, y, n, t, 15, 160);
        var R = Mesh(x, y, n, t, 12, -22);
        var L2 = Mesh(L.X, L.Y, 15, L.Turn, 22, 118);
        var R2 = Mesh(R.X, R.Y, 12, R.Turn, 20, 62);
        var R3 = Mesh(R.X, R.Y, 12, R.Turn, 14, -58);
        var L3 = Mesh(L.X, L.Y, 15, L.Turn, 12, 214);
        // deeper wheels, dark
        CountingCog(c, 420, 200, 20, "#8E3A3C", 7, 1, null, 5);
        CountingCog(c, 1560, 980, 26, "#8E3A3C", 3, 0, null, 5);
        CountingCog(c, 1240, 90, 14, "#8E3A3C", 9, 1, null, 5);
        CountingCog(c, 620, 1130, 16, "#8E3A3C", 0, 0, null, 5);
        CountingCog(c, L2.X, L2.Y, 22, Colour.Plum, L2.Turn, 0);
        CountingCog(c, R2.X, R2.Y, 20, Colour.Rose, R2.Turn, 1, Colour.Plum);
        CountingCog(c, R3.X, R3.Y, 14, Colour.Plum, R3.Turn, 2, Colour.Rose);
        CountingCog(c, L.X, L.Y, 15, Colour.Marigold, L.Turn, 0, Colour.Cream);
        CountingCog(c, R.X, R.Y, 12, Colour.Teal, R.Turn, 2, Colour.Cream);
        CountingCog(c, L3.X, L3.Y, 12, Colour.Rose, L3.Turn, 1, Colour.Plum);
        // the big cog and its 24 windows
        CountingCog(c, x, y, n, Colour.Cream, t, 3, Colour.Cream, 16);
        for (int i = 0; i < n; i++)
        {
            float a = (i * 360f / n - 90 + 7.5f) / 57.296f;
            float q = CogRadius(n) - 62;
            bool on = i < p * n;
            float cx = x + q * MathF.Cos(a);
            float cy = y + q * MathF.Sin(a);
            if (on)
                Cut(c, Oval(cx, cy, 27), i % 2 == 0 ? Colour.Marigold : Tone(Colour.Marigold, .2f), 5);
            else
                Hole(c, Oval(cx, cy, 22), "#D8BFA2", 5);
        }
        Cut(c, Scallop(x, y, 286, 24, .022f), Colour.Teal, 8, Dots(Tone(Colour.Teal, .25f), 5, 36, .5f));
        Cut(c, Oval(x, y, 250), Colour.Cream, 5);
        Word(c, "64 %", x + 6, y + 64, 190, lift: 3);
        // runners
        float ly = L.Y - CogRadius(15) - 14;
        Bots.Front.Draw(
            c,
            L.X + 4,
            ly - 4,
            1.62f,
            new Pose
            {
                Shell = Colour.Leaf,
                Eyes = "happy",
                Mouth = "open",
                Costume = "cap",
            }
                .Turn("footL", 34, 1, 1, -16, -10)
                .Turn("footR", -26, 1, 1, 14, -2)
                .Turn("armL", 78)
                .Turn("armR", 40)
                .Turn("body", 8)
        );
        Rurizu.Front.Draw(
            c,
            R2.X - 24,
            R2.Y - CogRadius(20) - 12,
            1.12f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.8f,
                Ly = -.2f,
            }
                .Turn("armL", 118)
                .Turn("armR", -96)
        );
        string f = "#3A2547";
        Cut(c, Box(-20, 1120, W + 40, 130, 0), f, 16, Stripes("#4B2F55", 6, 44, 45, .7f));
        for (int i = 0; i < 12; i++)
            Brad(c, 70 + i * 162, 1160, 11);
        Cut(c, Box(-20, -40, W + 40, 92, 0), f, 16, Stripes("#4B2F55", 6, 44, 45, .7f));
        for (int i = 0; i < 12; i++)
            Brad(c, 70 + i * 162, 24, 11);
        LampLight(c, W, H, .42f, .3f, 1.05f);
    }
}
