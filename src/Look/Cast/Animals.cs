using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>Seal, frog, cat and dog: big head, face low, three sheets and one bright accent each.</summary>
public static class Animals
{
    static readonly Sheet sheet = Puppet.NewSheet("Animals");

    static void Muzzle(SKCanvas c, float w, string nose = Colour.Ink)
    {
        c.Cut(Join(Oval(-w * .42f, 0, w * .62f, w * .5f), Oval(w * .42f, 0, w * .62f, w * .5f)), Colour.Cream, 2.5f);
        c.Cut(
            D(
                $"M{-w * .3f} {-w * .5f} Q0 {-w * .72f} {w * .3f} {-w * .5f} Q{w * .2f} {-w * .12f} 0 {-w * .06f} Q{-w * .2f} {-w * .12f} {-w * .3f} {-w * .5f}Z"
            ),
            nose,
            1.5f,
            null,
            0
        );
        c.Fill(Oval(-w * .08f, -w * .46f, w * .1f, w * .06f), Colour.Cream, .8f);
    }

    static void Whiskers(SKCanvas c, float x)
    {
        foreach (int k in new[] { -1, 1 })
        foreach (int j in new[] { -1, 1 })
            c.Ink(D($"M{k * x} {j * 4} q{k * 20} {j * 3 - 3} {k * 38} {j * 8 - 4}"), Colour.Cream, 3, .9f);
    }

    static readonly string grey = Mix(Colour.Teal, Colour.Lilac, .62f);
    public static readonly Puppet Seal = new Puppet("Seal", sheet)
        .Ground(210)
        .Part("root")
        .Part(
            "tail",
            "root",
            (-58, -20),
            -3,
            (c, _) =>
            {
                c.Cut(Move(Feather(74, 25), 0, 0, 1, 118), Tone(grey, -.2f), 3);
                c.Cut(Move(Feather(70, 24), -2, 6, 1, 84), Tone(grey, -.1f), 3);
            },
            loose: .3f,
            sway: 3
        )
        .Part(
            "body",
            "root",
            (0, -8),
            0,
            (c, _) =>
            {
                c.Cut(
                    Blob(0, -150, 46, -132, 70, -60, 92, -8, 40, 8, -40, 8, -96, -6, -70, -64, -44, -132),
                    grey,
                    6,
                    Flecks(Tone(grey, -.25f), 26, 7)
                );
                c.Cut(Blob(4, -104, 34, -74, 46, -22, 6, 2, -36, -20, -28, -76), Tone(grey, .55f), 2.5f);
            },
            lift: 6
        )
        .Pair(
            "arm",
            "body",
            (60, -62),
            3,
            (c, _) =>
            {
                c.Cut(Feather(72, 19), Tone(grey, -.14f), 3);
                c.Brad(0, 4, 4.5f);
            },
            lift: 4,
            rest: 34,
            limit: (-30, 130),
            late: .06f
        )
        .Part(
            "head",
            "body",
            (0, -128),
            5,
            (c, _) =>
            {
                c.Cut(Strip(D("M-42 2 Q0 22 42 2"), 20), Colour.Coral, 3, Stripes(Colour.Cream, 6, 18, 0, .8f));
                c.Cut(
                    Blob(0, -136, 56, -122, 84, -72, 74, -20, 30, 2, -30, 2, -74, -20, -84, -72, -56, -122),
                    grey,
                    6,
                    Flecks(Tone(grey, -.2f), 14, 6)
                );
            },
            lift: 6
        )
        .Part("face", "head", (0, -50), 6, limit: (-9, 9))
        .Part("mouth", "face", (0, 20), 7, Mouth(11), Mouths, lift: 0)
        .Part(
            "muzzle",
            "face",
            (0, 10),
            8,
            (c, _) =>
            {
                Whiskers(c, 36);
                Muzzle(c, 34);
            },
            lift: 2
        )
        .Part("eyes", "face", (0, -22), 9, Pair(40, 15, 1.45f, 1.7f), Eyes, lift: 0)
        .Part(
            "ball",
            "head",
            (6, -132),
            9,
            (c, _) =>
            {
                c.Cut(Oval(0, -30, 32), Colour.Marigold, 4);
                c.Cut(
                    And(Oval(0, -30, 32), D("M-40 -44 Q0 -20 40 -44 V-14 Q0 8 -40 -14Z")),
                    Colour.Coral,
                    1.5f,
                    Dots(Colour.Cream, 3, 14)
                );
            },
            lift: 4,
            late: .1f,
            hop: true
        );

    const string green = Colour.Leaf;
    public static readonly Puppet Frog = new Puppet("Frog", sheet)
        .Ground(210)
        .Part("root")
        .Pair(
            "leg",
            "root",
            (58, -44),
            -2,
            (c, _) =>
            {
                c.Cut(
                    Join(Oval(0, 8, 34, 38), Box(-36, 30, 72, 16, 8)),
                    Tone(green, -.22f),
                    3,
                    Leaves(Colour.Moss, 30, .4f)
                );
            },
            lift: 4,
            limit: (-20, 60)
        )
        .Part(
            "body",
            "root",
            (0, -12),
            0,
            (c, _) =>
            {
                c.Cut(Blob(0, -104, 52, -90, 68, -40, 50, 4, 0, 12, -50, 4, -68, -40, -52, -90), green, 6);
                c.Cut(
                    Blob(2, -80, 34, -60, 42, -22, 4, 4, -38, -20, -32, -60),
                    Tone(green, .6f),
                    2.5f,
                    Stripes(green, 2.4f, 15, 90, .5f)
                );
            },
            lift: 5
        )
        .Pair(
            "arm",
            "body",
            (52, -66),
            12,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 Q3 22 0 42"), 15), Tone(green, -.16f), 2.5f);
                c.Cut(Join(Oval(0, 48, 10), Oval(-11, 56, 7), Oval(0, 60, 7), Oval(11, 56, 7)), Colour.Marigold, 2);
                c.Brad(0, 0, 4.5f);
            },
            lift: 4,
            rest: 18,
            limit: (-30, 150),
            late: .06f
        )
        .Part(
            "head",
            "body",
            (0, -84),
            5,
            (c, _) =>
            {
                c.Cut(Oval(-46, -88, 34, 35), Tone(green, -.1f), 4);
                c.Cut(Oval(46, -88, 34, 35), Tone(green, -.1f), 4);
                c.Cut(
                    Blob(0, -86, 60, -80, 98, -46, 78, -8, 0, 6, -78, -8, -98, -46, -60, -80),
                    green,
                    6,
                    Dots(Tone(green, -.3f), 4, 34, .4f)
                );
                c.Cut(
                    D("M-16 4 L-48 -10 L-46 24 L-6 12 L6 12 L46 24 L48 -10 L16 4Z"),
                    Colour.Coral,
                    3,
                    Dots(Colour.Cream, 2.6f, 13)
                );
                c.Cut(Oval(0, 8, 9, 10), Tone(Colour.Coral, -.25f), 2);
            },
            lift: 6
        )
        .Part("face", "head", (0, -46), 6, limit: (-6, 6))
        .Part(
            "eyes",
            "face",
            (0, -40),
            8,
            (c, k) =>
            {
                Blush(c, -66, 46, 13);
                Blush(c, 66, 46, 13);
                foreach (int s in new[] { -1, 1 })
                {
                    c.Fill(Oval(s * 45, 0, 24), Colour.Cream);
                    Eye(c, s * 45, 0, 17, k == "wide" ? "open" : k);
                }
            },
            Eyes,
            lift: 0
        )
        .Part(
            "mouth",
            "face",
            (0, 4),
            7,
            (c, k) =>
            {
                if (k is "open" or "talk" or "o" or "sleep")
                    Mouth(k == "o" || k == "sleep" ? 20 : 26)(c, k);
                else
                    c.Ink(D("M-44 -4 Q0 34 44 -4"), Colour.Ink, 5);
            },
            Mouths,
            lift: 0
        );

    static Puppet Pet(
        string name,
        string fur,
        string collar,
        Action<SKCanvas> head,
        Action<SKCanvas, string> tail,
        Action<SKCanvas> belly
    ) =>
        new Puppet(name, sheet)
            .Ground(170)
            .Part("root")
            .Part("tail", "root", (52, -22), -3, tail, loose: .5f, sway: 5)
            .Pair(
                "foot",
                "root",
                (36, -10),
                1,
                (c, _) =>
                {
                    c.Cut(Oval(0, 0, 27, 14), Tone(fur, .2f), 3);
                    foreach (int k in new[] { -8, 2 })
                        c.Ink(D($"M{k} 2 q-2 5 0 8"), Tone(fur, -.4f), 2.4f, .7f);
                },
                lift: 3
            )
            .Part(
                "body",
                "root",
                (0, -8),
                0,
                (c, _) =>
                {
                    c.Cut(Blob(0, -122, 42, -108, 62, -50, 58, -4, 0, 6, -58, -4, -62, -50, -42, -108), fur, 6);
                    belly(c);
                },
                lift: 5
            )
            .Pair(
                "arm",
                "body",
                (40, -78),
                12,
                (c, _) =>
                {
                    c.Cut(Strip(D("M0 0 Q2 26 0 46"), 22), Tone(fur, -.08f), 3);
                    c.Cut(Oval(0, 52, 14, 11), Tone(fur, .45f), 2);
                    c.Brad(0, 0, 4.5f);
                },
                lift: 4,
                rest: 8,
                limit: (-20, 150),
                late: .06f
            )
            .Part(
                "collar",
                "body",
                (0, -108),
                4,
                (c, _) =>
                {
                    c.Cut(Strip(D("M-36 -2 Q0 18 36 -2"), 15), collar, 3);
                    c.Cut(Oval(2, 20, 12), Colour.Marigold, 3);
                },
                loose: .2f
            )
            .Part("head", "body", (0, -104), 5, (c, _) => head(c), lift: 6)
            .Part("face", "head", (0, -46), 6, limit: (-8, 8));

    static Puppet Face(Puppet p, bool whiskers, string nose) =>
        p.Part("mouth", "face", (0, 21), 7, Mouth(10), Mouths, lift: 0)
            .Part(
                "muzzle",
                "face",
                (0, 12),
                8,
                (c, _) =>
                {
                    if (whiskers)
                        Whiskers(c, 30);
                    Muzzle(c, 28, nose);
                },
                lift: 2
            )
            .Part("eyes", "face", (0, -22), 9, Pair(37, 15, 1.45f, 1.8f), Eyes, lift: 0);

    static readonly SKPath skull = Blob("0 -128, 54 -120, 90 -74, 80 -20, 32 2, -32 2, -80 -20, -90 -74, -54 -120");

    static readonly string tabby = Mix(Colour.Marigold, Colour.Kraft, .3f);
    public static readonly Puppet Cat = Face(
        Pet(
            "Cat",
            tabby,
            Colour.Teal,
            c =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    c.Cut(Poly(9, k * 28, -112, k * 70, -164, k * 88, -76), tabby, 4);
                    c.Cut(Poly(6, k * 46, -112, k * 67, -142, k * 76, -92), Colour.Rose, 1.5f);
                }
                c.Cut(
                    skull,
                    tabby,
                    6,
                    (q, b) =>
                    {
                        q.Ink(D("M0 -132 V-96 M-20 -130 L-16 -102 M20 -130 L16 -102"), Colour.Bark, 8, .75f);
                        q.Ink(D("M-96 -56 l24 6 M-94 -36 l22 2 M96 -56 l-24 6 M94 -36 l-22 2"), Colour.Bark, 7, .6f);
                    }
                );
            },
            (c, _) =>
            {
                c.Cut(
                    Strip(D("M0 0 C44 4 62 -34 44 -62 C32 -82 52 -100 66 -94"), 21),
                    tabby,
                    3,
                    Stripes(Colour.Bark, 7, 22, 60, .7f)
                );
            },
            c => c.Cut(Blob(0, -92, 26, -66, 30, -24, 0, 0, -30, -24, -26, -66), Tone(tabby, .6f), 2.5f)
        ),
        true,
        Colour.Coral
    );

    public static readonly Puppet Dog = Face(
            Pet(
                "Dog",
                Colour.Sand,
                Colour.Coral,
                c =>
                {
                    c.Cut(skull, Colour.Sand, 6);
                    c.Cut(
                        And(skull, Blob(30, -126, 100, -110, 96, -40, 58, -26, 16, -52, 10, -96)),
                        Colour.Kraft,
                        2.5f,
                        Wood(Colour.Bark, 12, .2f)
                    );
                },
                (c, _) =>
                {
                    c.Cut(Strip(D("M0 0 Q46 -8 52 -56"), 20), Colour.Sand, 3);
                    c.Cut(Strip(D("M48 -30 Q52 -44 52 -58"), 20), Colour.Kraft, 2);
                },
                c => c.Cut(Blob(-30, -70, 2, -60, 10, -30, -18, -8, -52, -20, -50, -52), Colour.Kraft, 2.5f)
            ),
            false,
            Colour.Ink
        )
        .Part("earL", "head", (-66, -104), 10, Ear, lift: 4, rest: 14, loose: .8f)
        .Part("earR", "head", (68, -102), 10, like: "earL", rest: 14, loose: .8f);

    static void Ear(SKCanvas c, string _)
    {
        c.Cut(Move(Feather(80, 27), 0, -4), Colour.Bark, 3, Wood(Colour.Ink, 12, .2f, true));
    }
}
