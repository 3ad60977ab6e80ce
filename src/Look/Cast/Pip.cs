using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>
/// Pip, the small finch of the picture book: lemon round, plum cap, big coral boots. Feet at (x, y), 200
/// high at s = 1.
/// </summary>
public static class Pip
{
    static readonly string Y = Tone(Colour.Marigold, .12f);
    static readonly string W = Colour.Teal;

    static void Wing(SKCanvas c, Pose p)
    {
        c.Cut(Move(Feather(64, 16), -9, 4, 1, 12), Tone(W, -.2f), 2.5f);
        c.Cut(Move(Feather(62, 16), 8, 4, 1, -12), Tone(W, -.06f), 2.5f);
        c.Cut(Feather(50, 21), W, 2.5f, Stripes(Colour.Cream, 4, 15, 90, .7f));
        c.Brad(0, 0, 4.5f);
    }

    static void Leg(SKCanvas c, Pose p)
    {
        c.Cut(Strip(D("M0 0 V22"), 8), Colour.Bark, 1.5f);
        c.Cut(D("M-14 14 H14 L15 34 Q34 36 34 48 H-15Z"), Colour.Coral, 3);
        c.Cut(Box(-17, 10, 34, 11, 5), Colour.Cream, 2);
    }

    public static readonly Figure Puppet = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add("legL", "root", -22, -48, -1, Leg)
        .Add("legR", "root", 20, -48, -1, Leg)
        .Add(
            "tail",
            "body",
            -52,
            -24,
            -2,
            (c, p) =>
            {
                c.Cut(Move(Feather(66, 17), 0, 0, 1, 96), Tone(W, -.2f), 3);
                c.Cut(Move(Feather(70, 17), 0, 0, 1, 76), W, 3);
            }
        )
        .Add(
            "body",
            "root",
            0,
            -38,
            0,
            (c, p) =>
            {
                var b = Blob(0, -158, 54, -142, 78, -84, 66, -22, 0, 2, -66, -22, -78, -84, -54, -142);
                c.Cut(b, Y, 6, Leaves(Tone(Colour.Marigold, -.15f), 26, .3f));
                c.Cut(And(b, Blob(8, -60, 46, -48, 50, -18, 8, 6, -34, -14, -34, -46)), Colour.Cream, 2);
                c.Cut(
                    And(b, D("M-90 -104 Q-50 -128 -18 -118 Q0 -106 18 -118 Q50 -130 92 -106 V-180 H-90Z")),
                    Colour.Plum,
                    2.5f,
                    Leaves(Tone(Colour.Plum, .25f), 26, .4f)
                );
                float x = p.Lx * 9;
                float y = p.Ly * 6;
                Blush(c, x - 50, y - 68, 12);
                Blush(c, x + 50, y - 68, 12);
                Faces.Eye(c, x - 29, y - 88, 14.5f, p.Eyes);
                Faces.Eye(c, x + 30, y - 88, 14.5f, p.Eyes);
                if (p.Mouth is "open" or "o")
                {
                    c.Cut(D($"M{x - 15} {y - 72} Q{x} {y - 26} {x + 15} {y - 72}Z"), "#7A2B3C", 2, null, 0);
                    c.Fill(Oval(x, y - 56, 6, 5), Colour.Rose);
                }
                c.Cut(
                    D(
                        $"M{x - 17} {y - 72} Q{x} {y - 96} {x + 17} {y - 72} Q{x} {y - (p.Mouth is "open" or "o" ? 66 : 52)} {x - 17} {y - 72}Z"
                    ),
                    Colour.Coral,
                    3,
                    null,
                    .3f
                );
                c.Fill(Oval(x - 5, y - 79, 4, 2.6f), Colour.Cream, .7f);
            }
        )
        .Add(
            "crest",
            "body",
            2,
            -150,
            2,
            (c, p) =>
            {
                c.Cut(Move(Feather(38, 12), -6, 0, 1, 162), Tone(Colour.Plum, .14f), 2.5f);
                c.Cut(Move(Feather(32, 11), 8, 2, 1, -162), Colour.Plum, 2.5f);
            }
        )
        .Add("wingL", "body", -62, -76, 3, Wing, 20)
        .Add("wingR", "body", 62, -76, 3, Wing, -20);

    /// <summary>The finch sitting or walking on the ground. 230 × 230.</summary>
    public static void Draw(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        bool flip = false,
        float rot = 0,
        bool ground = true
    )
    {
        if (ground)
            c.Ground(x, y, 140 * s);
        Puppet.Draw(c, x, y, s, p, flip, rot);
    }
}
