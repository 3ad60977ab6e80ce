using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>
/// Coral finch: a thick seed-eater's beak, cream cheeks, wing bars, forked tail; hat folded from an old map,
/// scarf, satchel.
/// </summary>
public static class Pellix
{
    const string Red = Colour.Coral;
    static readonly string deep = Tone(Red, -.28f);
    static readonly string leg = Tone(Colour.Marigold, -.25f);
    static readonly Sheet sheet = Puppet.NewSheet("Pellix", zoom: 1.5f);

    public static readonly Puppet Front = new Puppet("Pellix", sheet)
        .Ground(190)
        .Part("root")
        .Part("body", "root", (0, -66), 0, FrontBody, lift: 5)
        .Pair(
            "leg",
            "root",
            (24, -64),
            -2,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 L0 50"), 10), leg, 2);
                c.Cut(
                    Join(Strip(D("M0 52 L28 58"), 13), Strip(D("M0 52 L12 65"), 12), Strip(D("M0 52 L-14 59"), 12)),
                    Colour.Marigold,
                    2
                );
            }
        )
        .Part("tail", "body", (-46, -14), -3, Tail, lift: 4, rest: 62, loose: .5f, sway: 1.5f)
        .Part(
            "bag",
            "body",
            (-50, -98),
            2,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 2 Q56 40 102 76"), 11, false), Colour.Bark, 2);
                c.Cut(Poly(10, 76, 64, 138, 58, 142, 114, 82, 120), Colour.Kraft, 4, Wood(Colour.Bark, 12, .22f));
                c.Cut(Poly(10, 72, 58, 142, 52, 138, 86, 110, 98, 78, 90), Tone(Colour.Kraft, -.2f), 3);
                c.Brad(109, 89, 6);
            },
            loose: .12f
        )
        .Pair("arm", "body", (62, -90), 3, Wing, lift: 4, rest: 16, limit: (-24, 150), late: .05f, zR: 4)
        .Part("head", "body", (0, -106), 5, FrontHead, lift: 6, late: .03f)
        .Part("face", "head", (10, -58), 7, limit: (-8, 8))
        .Part("mouth", "face", (12, 4), 8, (c, k) => Jaw(c, k, 1), Mouths, lift: 2, soft: true)
        .Part("beak", "face", (12, 4), 9, (c, _) => Beak(c, 1), lift: 3)
        .Part(
            "eyes",
            "face",
            (0, -26),
            8,
            (c, k) =>
            {
                Blush(c, -72, 32, 13);
                Blush(c, 74, 32, 10);
                Look(c, -50, 0, 17, k);
                Look(c, 62, -2, 15, k);
            },
            Eyes,
            lift: 0
        )
        .Part("hat", "head", (0, -146), 10, Hat, lift: 5, rest: -7, late: .08f, hop: true);

    public static readonly Puppet Side = new Puppet("Pellix side", sheet)
        .ProfileOf(Front)
        .Ground(170)
        .Part("root")
        .Part(
            "body",
            "root",
            (0, -74),
            0,
            (c, _) =>
            {
                c.Cut(
                    Blob(10, -118, 50, -106, 70, -62, 62, -8, 20, 24, -36, 18, -76, -14, -52, -62, -20, -100),
                    Red,
                    5,
                    Scales(deep)
                );
                c.Cut(
                    Blob(68, -66, 58, -8, 20, 21, -28, 16, -20, -6, 22, -30, 44, -84),
                    Colour.Cream,
                    2,
                    Scales(Colour.Sand)
                );
            },
            lift: 5
        )
        .Pair(
            "leg",
            "root",
            (-2, -66),
            -2,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 L2 54"), 10), leg, 2);
                c.Cut(Join(Strip(D("M2 57 L34 61"), 13), Strip(D("M2 57 L-14 61"), 11)), Colour.Marigold, 2);
            },
            zR: -1
        )
        .Part("tail", "body", (-60, -14), -3, Tail, lift: 4, rest: 92, loose: .5f, sway: 1.5f)
        .Part("armL", "body", (-6, -84), -4, Wing, lift: 3, rest: 34, limit: (-60, 150))
        .Part(
            "bag",
            "body",
            (34, -100),
            2,
            (c, _) =>
            {
                c.Cut(Strip(D("M0 0 Q-14 50 -30 84"), 11, false), Colour.Bark, 2);
                c.Cut(Poly(10, -64, 76, -4, 80, -8, 128, -62, 124), Colour.Kraft, 4, Wood(Colour.Bark, 12, .22f));
                c.Cut(Poly(10, -68, 70, 0, 74, -6, 104, -34, 112, -64, 100), Tone(Colour.Kraft, -.2f), 3);
                c.Brad(-34, 102, 6);
            },
            loose: .12f
        )
        .Part("armR", "body", (-8, -80), 4, Wing, lift: 5, rest: -48, limit: (-40, 160), like: "armL")
        .Part(
            "head",
            "body",
            (26, -104),
            5,
            (c, _) =>
            {
                Scarf(c, 4);
                c.Cut(Move(Feather(34, 12), -54, -70, 1, 76), deep, 2);
                c.Cut(Move(Feather(30, 11), -56, -84, 1, 98), Tone(Red, .1f), 2);
                c.Cut(
                    Blob("0 -152, 50 -140, 78 -96, 74 -42, 40 -8, -10 -2, -56 -24, -74 -68, -62 -118, -36 -144"),
                    Red,
                    6,
                    Scales(deep, 30)
                );
                c.Cut(Blob(18, -58, 58, -70, 76, -44, 50, -13, 8, -6, -26, -20, -22, -46), Colour.Cream, 2);
            },
            lift: 6
        )
        .Part("face", "head", (58, -62), 7, limit: (-4, 4))
        .Part("mouth", "face", (12, 4), 8, (c, k) => Jaw(c, k, 1.1f), Mouths, lift: 2, soft: true)
        .Part("beak", "face", (12, 4), 9, (c, _) => Beak(c, 1.12f), lift: 3)
        .Part(
            "eyes",
            "face",
            (-30, -24),
            8,
            (c, k) =>
            {
                Blush(c, 0, 34, 13);
                Look(c, 0, 0, 17, k);
            },
            Eyes,
            lift: 0
        )
        .Part("hat", "head", (-4, -126), 10, Hat, lift: 5, rest: -5, late: .08f, hop: true);

    /// <summary>Surprise without cream rings: those would make an owl of him.</summary>
    static void Look(SKCanvas c, float x, float y, float r, string k)
    {
        if (k == "wide")
        {
            r *= 1.16f;
            c.Ink(D($"M{x - r * .7f} {y - r * 1.55f} q{r * .7f} {-r * .45f} {r * 1.4f} 0"), Tone(Colour.Plum, -.2f), 5);
        }
        Eye(c, x, y, r, k == "wide" ? "open" : k);
    }

    static void FrontBody(SKCanvas c, string _)
    {
        c.Cut(Blob(0, -128, 48, -108, 70, -52, 54, 2, 0, 18, -54, 2, -70, -52, -48, -108), Red, 5, Scales(deep));
        c.Cut(
            Blob(10, -100, 44, -76, 50, -36, 34, 4, 6, 12, -28, 0, -38, -40, -24, -78),
            Colour.Cream,
            2,
            Scales(Colour.Sand)
        );
    }

    /// <summary>Forked like a finch's: two long feathers that part at the end.</summary>
    static void Tail(SKCanvas c, string _)
    {
        c.Cut(Move(Feather(106, 22), -4, 0, 1, 11), Colour.Plum, 3);
        c.Cut(Move(Feather(106, 22), 4, 0, 1, -13), Tone(Colour.Plum, .14f), 3);
        c.Cut(Move(Feather(58, 24), 0, -4), Red, 3);
    }

    static void Wing(SKCanvas c, string _)
    {
        SKPath Covert(float w, float l) =>
            D(
                $"M{-w * .62f} -9 Q0 -24 {w * .62f} -9 Q{w * 1.05f} {l * .4f} {w * .92f} {l} q{-w * .3f} 10 {-w * .61f} 1 q{-w * .31f} 11 {-w * .62f} 0 q{-w * .3f} 9 {-w * .61f} -1 Q{-w * 1.05f} {l * .4f} {-w * .62f} -9Z"
            );
        c.Cut(Move(Feather(80, 21), -9, 18, 1, 15), Colour.Plum, 2.5f);
        c.Cut(Move(Feather(76, 20), 9, 18, 1, -15), Tone(Colour.Plum, .14f), 2.5f);
        c.Cut(Move(Feather(92, 22), 0, 16), Tone(Colour.Plum, .07f), 2.5f);
        c.Cut(Covert(24, 50), Colour.Marigold, 2);
        c.Cut(Covert(24, 35), Red, 2.5f, Scales(deep, 19));
        c.Brad(0, 0, 5);
    }

    static void Scarf(SKCanvas c, float x)
    {
        c.Cut(
            Blob(x - 56, 0, x - 22, 15, x + 26, 15, x + 58, -2, x + 40, -22, x - 40, -22),
            Colour.Teal,
            4,
            Dots(Colour.Cream, 3.4f, 19)
        );
        c.Cut(
            Move(D("M20 10 L58 34 L34 46 L26 62 L6 20Z"), x, 0),
            Tone(Colour.Teal, -.12f),
            3,
            Dots(Colour.Cream, 3.4f, 19)
        );
    }

    static void FrontHead(SKCanvas c, string _)
    {
        Scarf(c, 0);
        c.Cut(
            Blob(0, -176, 58, -164, 95, -116, 98, -60, 70, -13, 4, 2, -66, -12, -97, -58, -92, -116, -56, -164),
            Red,
            6,
            Scales(deep, 30)
        );
        c.Cut(
            Blob(-88, -56, -58, -74, -24, -58, 16, -50, 54, -64, 84, -72, 92, -52, 66, -17, 6, -5, -60, -17),
            Colour.Cream,
            2
        ); // cheeks and throat, never a disc round the eyes
    }

    /// <summary>
    /// A short straight cone: the seed-eater's beak. A hooked one would make an owl or a parrot of him.
    /// </summary>
    static void Beak(SKCanvas c, float s)
    {
        c.Cut(Move(Poly(5, -20, -2, -17, -21, -2, -29, 14, -23, 50, 3, 14, 4), 0, 0, s), Colour.Marigold, 3, null, .3f);
        c.Fill(Move(Poly(3, -10, -17, 0, -23, 12, -18, 26, -8, 4, -12), 0, 0, s), Colour.Cream, .5f);
    }

    static void Jaw(SKCanvas c, string kind, float s)
    {
        float g = kind switch
        {
            "open" or "talk" => 30,
            "o" => 19,
            "sleep" => 10,
            _ => 12,
        };
        c.Cut(
            Move(Poly(5, -19, -4, 45, 2, 24, g * .86f, 4, g, -12, g * .7f), 0, 0, s),
            Tone(Colour.Marigold, -.2f),
            2,
            null,
            .2f
        );
        if (g < 18)
            return;
        var m = Move(Poly(4, -12, -4, 35, 1, 19, g * .64f, 4, g * .74f, -7, g * .5f), 0, 0, s);
        c.Fill(m, "#7A2B3C");
        c.Fill(And(m, Oval(6 * s, g * .72f * s, 11, g * .3f)), Colour.Coral);
    }

    static void Hat(SKCanvas c, string _)
    { // folded paper boat, printed with a treasure map
        c.Cut(
            Poly(4, -6, -74, 66, -6, -76, -4),
            Tone(Colour.Egg, .35f),
            4,
            (k, b) =>
            {
                Dots(Colour.Teal, 2.2f, 26, .35f)(k, b);
                k.Ink(Line(-40, -18, -22, -34, -6, -30, 8, -46), Colour.Coral, 3.4f);
            }
        );
        c.Cut(
            Poly(5, -112, -20, -70, -12, 0, -10, 70, -14, 110, -26, 84, 18, 0, 26, -84, 20),
            Colour.Egg,
            4,
            (k, b) =>
            {
                k.Fill(Blob(-70, -14, -30, -8, -20, 16, -62, 14), Colour.Leaf, .75f);
                k.Fill(Blob(30, -8, 74, -14, 66, 12, 38, 14), Colour.Leaf, .75f);
                k.Stitch(Line(-46, 4, -20, 12, 8, 0, 36, 6), Colour.Coral, 4, 8, 9);
                k.Ink(D("M44 -3 l12 11 M56 -4 l-12 13"), Colour.Coral, 4.4f);
            }
        );
        if (!Flat)
            c.Fill(D("M-76 -3 L0 -72 L-4 -8Z"), Colour.Cream, .16f);
    }
}
