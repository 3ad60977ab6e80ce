using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>
/// The tall companion: a bird house on a robin's-egg body, rosette, winding key, tiny beak. Shows a hologram
/// on tracing paper.
/// </summary>
public static partial class Robin
{
    const string Egg = Colour.Egg;
    static readonly string dark = Tone(Colour.Teal, .08f);
    static readonly Sheet sheet = Puppet.NewSheet("Robin", zoom: 1.5f);

    public static readonly Puppet Front = new Puppet("Robin", sheet)
        .Knowing(Motions)
        .Ground(210)
        .Part("root")
        .Part(
            "legs",
            "root",
            (0, 0),
            -2,
            (c, _) =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    c.Cut(Strip(D($"M{k * 30} -60 L{k * 34} -18"), 22), dark, 2);
                    c.Cut(
                        D($"M{k * 36 - 34} 0 Q{k * 36 - 34} -30 {k * 36} -32 Q{k * 36 + 34} -30 {k * 36 + 35} 0Z"),
                        Colour.Coral,
                        3
                    );
                }
            }
        )
        .Part("body", "root", (0, -44), 0, Body, lift: 6)
        .Part(
            "key",
            "body",
            (-66, -92),
            -3,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 L-34 -4"), 10), Tone(Colour.Marigold, -.3f), 2);
                c.Cut(
                    Minus(Join(Oval(-48, -22, 20), Oval(-48, 14, 20)), Join(Oval(-49, -22, 9), Oval(-49, 14, 9))),
                    Colour.Marigold,
                    3
                );
            },
            lift: 4
        )
        .Pair(
            "arm",
            "body",
            (62, -146),
            -1,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 L0 58"), 24), dark, 3);
                c.Brad(0, 0, 6);
            },
            lift: 4,
            rest: 22,
            limit: (-40, 72),
            zR: 3
        )
        .Pair(
            "fore",
            "arm",
            (0, 58),
            -1,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 L0 46"), 20), Egg, 3);
                c.Brad(0, 0, 5);
            },
            lift: 3,
            rest: -14,
            late: .05f,
            zR: 4,
            twoParents: true
        )
        .Pair("hand", "fore", (0, 50), 0, Hand, "rest open point snap", lift: 3, late: .08f, zR: 5, twoParents: true)
        .Part(
            "neck",
            "body",
            (0, -168),
            1,
            (c, _) =>
            {
                c.Cut(Box(-26, -6, 52, 14, 6), dark, 2);
                c.Cut(Box(-22, -17, 44, 13, 6), Colour.Cream, 2);
                c.Cut(Box(-25, -28, 50, 13, 6), dark, 2);
            }
        )
        .Part("head", "neck", (0, -24), 6, Head, lift: 6, limit: (-16, 16), late: .03f)
        .Part("curl", "head", (62, -200), 5, (c, _) => Curl(c, Tone(Colour.Teal, .2f), 1.15f), loose: .9f, sway: 2)
        .Part("face", "head", (0, -66), 7, limit: (-9, 9))
        .Part("eyes", "face", (0, -6), 8, Pair(28.5f, 16, 1.5f, 1.6f), Eyes, lift: 0)
        .Part(
            "mouth",
            "face",
            (0, 16),
            8,
            (c, k) =>
            {
                if (k is "open" or "talk" or "o")
                {
                    c.Cut(D(k == "o" ? "M-9 -4 Q0 30 9 -4Z" : "M-14 -4 Q0 42 15 -4Z"), "#7A2B3C", 1, null, 0);
                    if (k != "o")
                        c.Fill(Oval(0, 12, 6, 5), Colour.Coral);
                }
                else if (k == "sleep")
                    c.Cut(D("M-6 -4 Q0 14 6 -4Z"), "#7A2B3C", 1, null, 0);
                else
                    c.Ink(D("M-20 -1 Q0 18 21 -2"), Colour.Ink, 4.4f);
            },
            Mouths,
            lift: 0
        )
        .Part(
            "beak",
            "face",
            (0, 8),
            9,
            (c, _) => c.Cut(Poly(5, -17, 4, 0, -9, 18, 4, 1, 18), Colour.Marigold, 2, null, 0),
            lift: 2
        )
        .Part("holo", "root", (206, -236), 10, (c, k) => Hologram(c, k), "none apple key duck", lift: 0, loose: .1f);

    static void Body(SKCanvas c, string _)
    {
        var b = Blob(-46, -170, 0, -178, 48, -170, 70, -110, 82, -40, 60, 0, 0, 8, -60, 0, -82, -40, -70, -110);
        c.Cut(b, Egg, 6);
        c.Cut(
            And(b, D("M-100 -34 Q0 -10 100 -34 V40 H-100Z")),
            dark,
            2.5f,
            Stripes(Tone(Colour.Teal, -.2f), 5, 22, 0, .5f),
            .3f
        );
        c.Cut(Scallop(0, -92, 55, 16, .04f), Colour.Coral, 3, Scales(Tone(Colour.Coral, -.25f), 22));
        using (c.InHole(Oval(0, -92, 27), "#FFE3A0", 5))
            c.Cut(Star(0, -91, 20), Colour.Marigold, 1.5f, null, 0);
    }

    static void Head(SKCanvas c, string _)
    {
        c.Cut(Poly(4, 46, -200, 78, -200, 76, -120, 48, -120), Tone(Colour.Teal, -.1f), 3);
        c.Cut(Box(40, -206, 44, 13, 5), Colour.Cream, 2);
        c.Cut(
            Poly(16, -90, 4, -101, -112, 0, -212, 101, -112, 92, 4),
            Egg,
            6,
            Stripes(Tone(Egg, -.16f), 3, 30, 0, .6f)
        );
        c.Cut(Strip(D("M-128 -98 L0 -213 L129 -100"), 27), Colour.Coral, 6, Scales(Tone(Colour.Coral, -.45f), 22));
        c.Hole(Star(0, -160, 15, 5, .55f, -90, 3), "#FFDF94", 3);
        c.Cut(Oval(0, -66, 76, 72), dark, 3);
        c.Hole(Oval(0, -66, 67, 63), Colour.Cream, 7);
    }

    static void Hand(SKCanvas c, string k)
    {
        var palm = Oval(0, 14, 18, 19);
        c.Cut(
            k switch
            {
                "open" => Join(
                    palm,
                    Strip(D("M-10 16 L-24 38"), 12),
                    Strip(D("M-2 20 L-5 48"), 12),
                    Strip(D("M8 20 L14 46"), 12),
                    Strip(D("M10 8 L32 18"), 12)
                ),
                "point" => Join(palm, Strip(D("M-2 18 L-2 56"), 12), Strip(D("M10 10 L25 26"), 12)),
                "snap" => Join(palm, Strip(D("M-8 18 Q-10 38 4 42"), 12), Strip(D("M10 10 Q24 24 8 40"), 12)),
                _ => Join(
                    palm,
                    Strip(D("M-8 18 L-12 39"), 12),
                    Strip(D("M5 20 L6 43"), 12),
                    Strip(D("M10 10 L25 25"), 12)
                ),
            },
            Colour.Cream,
            3
        );
        c.Cut(Strip(D("M-13 -2 L13 -2"), 11), Colour.Coral, 2);
    }

    /// <summary>Light of a projector caught on tracing paper: the one thing besides the lamp that shines.</summary>
    static void Hologram(SKCanvas c, string word)
    {
        var f = D("M0 0 L-84 -120 Q-92 -214 0 -218 Q92 -214 84 -120Z");
        if (!Flat)
            c.Fill(f, "#BFF3E4", .5f, 12);
        c.Save();
        c.ClipPath(f, SKClipOperation.Intersect, true);
        c.Fill(f, "#E8FFF4", .66f);
        for (int i = 0; i < 13; i++)
            c.Ink(Line(-100, -i * 18, 100, -i * 18 - 4), Colour.Teal, 1.6f, .22f);
        c.Fibre(8);
        c.Restore();
        c.Ink(f, Colour.Cream, 3, .9f);
        if (!Flat)
            c.Sticker(word, 0, -126, 104, 0, 3);
    }
}
