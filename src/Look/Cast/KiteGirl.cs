using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>
/// The flying heroine of the phonics game: a girl on a paper kite, with a ribbon of energy that she throws
/// at letters.
/// </summary>
public static class KiteGirl
{
    static readonly Sheet sheet = Puppet.NewSheet("KiteGirl");
    static readonly string skin = Mix(Colour.Kraft, Colour.Rose, .35f);
    static readonly string hair = Tone(Colour.Plum, -.3f);
    public static readonly Puppet Front = Ribbon(
        new Puppet("Kite", sheet)
            .Part("root")
            .Part(
                "body",
                "root",
                (0, 0),
                0,
                (c, _) =>
                {
                    c.Cut(
                        D("M-24 -64 Q0 -74 24 -64 L52 34 Q0 56 -52 34Z"),
                        Colour.Coral,
                        5,
                        Dots(Colour.Cream, 3.4f, 20)
                    );
                    c.Cut(D("M-46 18 Q0 40 46 18 L52 34 Q0 58 -52 34Z"), Colour.Cream, 2);
                    c.Cut(Star(0, -26, 19), Colour.Marigold, 2.5f);
                },
                lift: 5,
                rest: 24
            )
            .Part(
                "kite",
                "body",
                (0, -30),
                -5,
                (c, _) =>
                {
                    c.Scale(1.22f);
                    c.Cut(Poly(6, 0, -186, 136, -34, 0, 168, -136, -34), Colour.Teal, 6);
                    c.Cut(
                        Poly(4, -3, -176, -3, -37, -124, -37),
                        Colour.Marigold,
                        2,
                        Stripes(Tone(Colour.Marigold, -.15f), 5, 20, 45, .5f)
                    );
                    c.Cut(Poly(4, 3, -31, 124, -31, 3, 156), Colour.Egg, 2, Dots(Colour.Cream, 4, 24));
                    c.Cut(Strip(D("M0 -180 V160"), 7), Colour.Kraft, 3);
                    c.Cut(Strip(D("M-130 -34 Q0 -48 130 -34"), 7), Colour.Kraft, 3);
                },
                lift: 9,
                sway: 1.5f
            )
            .Pair(
                "leg",
                "body",
                (20, 34),
                -2,
                (c, _) =>
                {
                    c.Cut(Strip(D("M0 0 L0 36"), 17), skin, 2);
                    c.Cut(Join(Oval(0, 44, 13, 15), Strip(D("M0 48 L12 54"), 13)), Colour.Marigold, 2);
                },
                rest: 8,
                late: .1f
            )
            .Pair(
                "arm",
                "body",
                (28, -52),
                3,
                (c, _) =>
                {
                    c.Cut(Strip(D("M0 4 Q3 24 0 44"), 15), skin, 2.5f);
                    c.Cut(Oval(0, 52, 12), skin, 2);
                    c.Cut(Move(Feather(26, 15), 0, -3), Colour.Coral, 2.5f);
                    c.Brad(0, 2, 4.5f);
                },
                lift: 4,
                rest: 52,
                limit: (-40, 120),
                late: .05f
            )
            .Part(
                "head",
                "body",
                (0, -62),
                5,
                (c, _) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        c.Cut(Scallop(k * 74, -96, 31, 8, .07f), hair, 4);
                        c.Cut(Strip(D($"M{k * 50} -96 L{k * 60} -78"), 12), Colour.Marigold, 2);
                    }
                    c.Cut(Blob(0, -128, 58, -112, 80, -62, 64, -14, 0, 2, -64, -14, -80, -62, -58, -112), skin, 6);
                    c.Cut(
                        D(
                            "M-82 -52 Q-92 -136 0 -140 Q92 -136 82 -52 Q70 -94 34 -100 Q14 -82 -18 -94 Q-62 -96 -82 -52Z"
                        ),
                        hair,
                        4,
                        (q, b) =>
                            q.Ink(D("M-66 -84 Q-40 -126 6 -130 M64 -86 Q50 -116 18 -130"), Tone(hair, .25f), 4, .6f)
                    );
                    c.Cut(Strip(D("M-74 -100 Q0 -146 74 -100"), 13), Colour.Coral, 2.5f);
                    c.Cut(Star(4, -124, 19), Colour.Marigold, 3);
                },
                lift: 6,
                rest: -16,
                late: .03f
            )
            .Part("face", "head", (4, -50), 6, limit: (-9, 9))
            .Part("eyes", "face", (0, 0), 8, Pair(29, 15, 1.6f, 1.5f), Eyes, lift: 0)
            .Part("mouth", "face", (0, 20), 8, Mouth(11), Mouths, lift: 0)
    );

    /// <summary>
    /// Eight strips on brads, each hanging on the one before: they follow the hand by themselves.
    /// </summary>
    static Puppet Ribbon(Puppet p)
    {
        for (int i = 0; i < 8; i++)
        {
            int k = i;
            string col = i % 2 == 0 ? Colour.Marigold : Colour.Cream;
            float w = 19 - i * 1.3f;
            float last = i == 7 ? 1 : 0;
            p.Part(
                "ribbon" + i,
                i == 0 ? "armL" : "ribbon" + (i - 1),
                i == 0 ? (0, 54) : (0, 38),
                -3,
                (c, _) =>
                {
                    c.Cut(
                        Strip(D("M0 0 L0 38"), w),
                        col,
                        2.5f,
                        k % 2 == 0 ? Stripes(Colour.Coral, 4, 13, 0, .5f) : null
                    );
                    if (last > 0)
                        c.Cut(Star(0, 48, 20), Colour.Coral, 3);
                },
                lift: 5,
                rest: i == 0 ? -10 : 0,
                loose: .25f,
                sway: 4 + i * 1.8f
            );
        }
        return p;
    }
}
