using Corvanta.Look.Areas;
using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

public static partial class Zoo
{
    /// <summary>A fish swims to the right; kinds: round, band, long. 170 × 90.</summary>
    public static void Fish(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string band,
        string kind = "band",
        float t = 0
    )
    {
        using var _ = c.At(x, y, s);
        float w = MathF.Sin(t * 9) * 12;
        using (c.At(-52, 0, rot: w))
            c.Cut(D("M10 0 Q-30 -44 -52 -40 Q-40 0 -50 40 Q-28 42 10 0Z"), Tone(col, -.12f), 4);
        c.Cut(D("M-24 -30 Q0 -66 34 -34Z"), Tone(col, -.12f), 3);
        float h =
            kind == "round" ? 48
            : kind == "long" ? 26
            : 38;
        var b = Blob(-62, 0, -30, -h, 26, -h, 66, -6, 64, 10, 24, h, -30, h * .9f);
        c.Cut(
            b,
            col,
            6,
            kind == "round" ? Dots(band, 5, 22)
                : kind == "long" ? Stripes(band, 9, 24, 90, .8f)
                : null
        );
        if (kind == "band")
            foreach (float u in new[] { -34f, 16f })
                c.Cut(And(b, Strip(D($"M{u} -60 Q{u + 12} 0 {u} 60"), 19)), band, 1.5f, null, .3f);
        using (c.At(2, 14, rot: w))
            c.Cut(D("M0 -8 Q-30 0 -34 22 Q-8 24 6 8Z"), Tone(col, .3f), 3);
        Faces.Eye(c, 42, -8, 10.5f, t > .5f ? "happy" : "open");
        Blush(c, 36, 12, 7);
        Faces.Lips(c, 58, 8, 6, "smile");
    }

    /// <summary>Sea turtle: rows with its flippers. 330 × 250.</summary>
    public static void Turtle(SKCanvas c, float x, float y, float s, float t = 0, string shell = Colour.Moss)
    {
        using var _ = c.At(x, y, s);
        string k = "#9CC48A";
        void Fin(float fx, float fy, float r, float l, float z = 1)
        {
            using var _ = c.At(fx, fy, z, r);
            c.Cut(
                D($"M-18 -8 C-40 {l * .4f} -30 {l * .9f} 4 {l} C30 {l * .8f} 30 {l * .2f} 20 -8Z"),
                Tone(k, -.12f),
                5,
                AreaParts.SmallBricks(Tone(k, .35f), 22, 18, .8f)
            );
            c.Brad(0, 4, 5);
        }
        Fin(56, -30, 200 + 30 * t, 110, .8f);
        Fin(-80, 20, 40 + 20 * t, 70, .9f);
        c.Cut(Strip(D("M70 4 Q110 -8 128 -18"), 50), k, 5);
        c.Cut(Blob(118, -70, 168, -66, 192, -28, 176, 12, 132, 20, 100, -14), k, 5);
        Faces.Eye(c, 160, -30, 13, t > .5f ? "happy" : "open");
        Blush(c, 146, -6, 10);
        Faces.Lips(c, 178, -8, 10, "smile");
        c.Cut(Blob(-124, 30, -60, 48, 40, 46, 106, 22, 60, 60, -60, 62), Colour.Sand, 4);
        c.Cut(
            D("M-134 34 C-126 -40 -66 -92 6 -88 C72 -84 112 -40 112 26 C60 48 -60 54 -134 34Z"),
            shell,
            9,
            Stripes(Tone(shell, -.2f), 3, 30, 0, .3f)
        );
        foreach (var (a, b, r) in new[] { (-66f, -8f, 30f), (0f, -34f, 34f), (60f, -4f, 28f), (-4f, 22f, 24f) })
            c.Cut(Star(a, b, r, 6, .87f, 0, 6), Tone(shell, .26f), 3, Dots(Tone(shell, -.05f), 3, 14, .6f));
        Fin(54, 26, -28 - 46 * t, 128);
    }

    /// <summary>
    /// Whales, dolphins: col back, belly; kind orca or dolphin. Looks out of the water when the floor is covered
    /// by a wave. 440 × 250.
    /// </summary>
    public static void Whale(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string belly,
        string kind = "dolphin",
        float t = 0
    )
    {
        using var _ = c.At(x, y, s);
        var b = D(
            "M-170 60 C-150 -40 -60 -104 50 -92 C120 -84 156 -50 150 -22 C140 14 60 40 -40 46 C-90 50 -140 58 -170 60Z"
        );
        using (c.At(-158, 56, rot: -30 * t))
            c.Cut(D("M14 6 C-20 -30 -66 -36 -84 -20 C-66 0 -60 12 -74 36 C-40 40 -8 30 14 6Z"), Tone(col, -.08f), 5);
        c.Cut(D("M-34 -80 C-34 -130 -70 -150 -84 -150 C-88 -110 -90 -80 -80 -52Z"), Tone(col, -.08f), 5);
        c.Cut(b, col, 8);
        c.Cut(And(b, D("M-120 70 C-40 20 60 20 170 -30 V90 H-120Z")), belly, 2);
        if (kind == "orca")
            c.Cut(Move(Oval(0, 0, 27, 14), 84, -54, 1, 18), Colour.Cream, 1.5f);
        else
            c.Cut(D("M132 -42 Q190 -36 204 -20 Q180 -4 140 -8Z"), Tone(col, .12f), 3);
        using (c.At(20, 24, rot: -14 - 30 * t))
            c.Cut(D("M-18 -8 C-40 20 -34 56 -14 70 C14 52 26 20 22 -6Z"), Tone(col, -.12f), 5);
        Faces.Eye(c, kind == "orca" ? 106 : 94, kind == "orca" ? -28 : -40, 11, t > .5f ? "happy" : "open");
        Blush(c, 92, -12, 10);
        Faces.Lips(c, 126, -14, 11, "smile");
    }

    /// <summary>An octopus; t curls its arms. 370 × 200.</summary>
    public static void Octopus(SKCanvas c, float x, float y, float s, string col, float t = 0)
    {
        using var _ = c.At(x, y, s);
        // Eight, and none hides another: children count them.
        c.BothSides(() =>
        {
            for (int i = 0; i < 4; i++)
            {
                float a = (i - 3.5f) * 21;
                float e = a * 2.1f;
                float r = (i % 2 == 0 ? 1 : -1) * 14 * (1 + t);
                c.Cut(
                    Strip(D($"M{a * .6f} -60 Q{a + r} -10 {e} {(i - 3) * 4} Q{e + 12} 8 {e - 22} {-18 - 20 * t}"), 19),
                    i % 2 == 0 ? Tone(col, -.16f) : col,
                    4
                );
            }
        });
        c.Cut(
            Blob(0, -190, 56, -172, 76, -110, 56, -52, 0, -40, -56, -52, -76, -110, -56, -172),
            col,
            7,
            Dots(Tone(col, .35f), 6, 30, .6f)
        );
        AreaParts.Face(c, 2, -96, 13, t > .5f ? "happy" : "open", t > .5f ? "open" : "smile");
    }

    /// <summary>A bat; t spreads its wings. 280 × 160.</summary>
    public static void Bat(SKCanvas c, float x, float y, float s, string col, float t = 0, string eyes = "open")
    {
        using var _ = c.At(x, y, s);
        c.BothSides(() =>
        {
            using var _ = c.At(34, -6, rot: -26 + 50 * t);
            c.Cut(
                D("M0 -16 Q50 -70 132 -58 Q116 -30 120 0 Q98 -14 84 12 Q62 -8 46 20 Q30 4 0 16Z"),
                Tone(col, -.16f),
                6,
                (k, b) => k.Ink(D("M0 -10 Q50 -50 128 -56 M30 -28 L46 16 M62 -44 L84 8"), Tone(col, .2f), 3.4f, .7f)
            );
        });
        c.BothSides(() =>
        {
            c.Cut(Poly(8, 8, -36, 34, -92, 46, -24), col, 4);
            c.Cut(Poly(5, 18, -42, 32, -74, 38, -34), Colour.Rose, 1);
        });
        c.Cut(Blob(0, -50, 40, -38, 50, 0, 36, 36, 0, 46, -36, 36, -50, 0, -40, -38), col, 6);
        c.Cut(Oval(0, 20, 24, 19), Tone(col, .3f), 2);
        AreaParts.Face(c, 0, -8, 10, eyes, "smile", 1.8f);
        c.Cut(Poly(2, 4, 11, 10, 11, 7, 19), Colour.Cream, .6f, null, 0);
    }

    /// <summary>Frog on its haunches. 190 × 130.</summary>
    public static void Frog(SKCanvas c, float x, float y, float s, string col, float t = 0)
    {
        using var _ = c.At(x, y - 0, s);
        c.Ground(0, 0, 150);
        c.BothSides(() =>
        {
            c.Cut(Oval(56, -30, 36, 30), Tone(col, -.14f), 4);
            c.Cut(Join(Oval(70, -4, 26, 9), Oval(46, -2, 18, 8)), Tone(col, -.05f), 3);
        });
        c.Cut(
            Blob(0, -96, 54, -84, 70, -40, 46, -4, 0, 2, -46, -4, -70, -40, -54, -84),
            col,
            5,
            Dots(Tone(col, .35f), 5, 26, .6f)
        );
        c.Cut(Oval(0, -26, 40, 26), Tone(col, .55f), 2);
        c.BothSides(() =>
        {
            c.Cut(Oval(34, -94, 25), col, 4);
            c.Cut(Strip(D("M24 -22 L22 -6"), 15), Tone(col, -.05f), 3);
        });
        Faces.Eye(c, -34, -96, 13, t > .5f ? "happy" : "open");
        Faces.Eye(c, 34, -96, 13, t > .5f ? "happy" : "open");
        Blush(c, -46, -62, 9);
        Blush(c, 46, -62, 9);
        Faces.Lips(c, 0, -62, 15, t > .5f ? "open" : "smile");
        if (t > 0)
            c.Cut(Oval(0, -36, 34 * t, 26 * t), Tone(col, .7f), 3);
    }
}
