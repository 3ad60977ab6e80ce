using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>Paper lanterns. Six colours, eight costumes: Wear("teal chef").</summary>
public static partial class Bots
{
    public const string Colours = "marigold coral leaf teal lilac rose";
    public const string Costumes = "none sailor leafhat chef cap party bee beanie crown";
    static readonly Sheet sheet = Puppet.NewSheet("Bots", zoom: 2.2f);

    internal static string Shell(string k) =>
        k switch
        {
            "coral" => Colour.Coral,
            "leaf" => Colour.Leaf,
            "teal" => Colour.Teal,
            "lilac" => Colour.Lilac,
            "rose" => Colour.Rose,
            _ => k.StartsWith('#') ? k : Colour.Marigold,
        };

    public static readonly Puppet Front = new Puppet("Bot", sheet)
        .Knowing(Motions)
        .Ground(165)
        .Part("root")
        .Pair(
            "foot",
            "root",
            (29, -24),
            -2,
            (c, k) => c.Cut(D("M-25 24 Q-27 -1 0 -3 Q28 -1 27 24 Q0 28 -25 24Z"), Tone(Shell(k), -.34f), 3),
            Colours
        )
        .Part("body", "root", (0, -20), 0, (c, k) => Body(c, Shell(k), 0, 79, 57), Colours, lift: 6)
        .Part("face", "body", (0, -68), 1, limit: (-10, 10), soft: true)
        .Part("eyes", "face", (0, -5), 2, Pair(18.5f, 12), Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (1, 11), 2, Mouth(9.5f), Mouths, lift: 0, soft: true)
        .Part("wings", "body", (0, -96), -4, BeeWings, "none bee", lift: 4, sway: 2)
        .Pair("arm", "body", (72, -62), 3, Arm, Colours, lift: 4, rest: 28, limit: (-30, 140), late: .06f)
        .Part(
            "curl",
            "body",
            (2, -138),
            -1,
            (c, k) => Curl(c, Tone(Shell(k), -.12f), 1.05f),
            Colours,
            loose: .9f,
            sway: 2
        )
        .Part("hat", "body", (0, -128), 4, Hat, Costumes, lift: 4, late: .07f, hop: true);

    public static readonly Puppet Side = new Puppet("Bot side", sheet)
        .ProfileOf(Front)
        .Ground(150)
        .Part("root")
        .Part("legL", "root", (-3, -42), -4, (c, k) => Leg(c, Tone(Shell(k), -.5f)), Colours)
        .Part("legR", "root", (3, -42), -2, (c, k) => Leg(c, Tone(Shell(k), -.3f)), Colours, lift: 4)
        .Part("body", "root", (0, -29), 0, (c, k) => Body(c, Shell(k), 24, 70, 43), Colours, lift: 6)
        .Part("face", "body", (27, -68), 1, limit: (-5, 5), soft: true)
        .Part(
            "eyes",
            "face",
            (4, -5),
            2,
            (c, k) =>
            {
                Blush(c, -22, 19, 8);
                Blush(c, 23, 19, 6);
                Eye(c, -12, 0, 12, k);
                Eye(c, 17, 0, 11, k);
            },
            Eyes,
            lift: 0,
            soft: true
        )
        .Part("mouth", "face", (6, 11), 2, Mouth(8.5f), Mouths, lift: 0, soft: true)
        .Part("wings", "body", (-34, -96), -4, BeeWings, "none bee", lift: 4, sway: 2)
        .Part("armL", "body", (10, -58), -3, like: "", draw: Arm, looks: Colours, lift: 3, rest: 4, limit: (-50, 50))
        .Part("armR", "body", (-26, -60), 3, like: "armL", rest: -4, limit: (-50, 50), late: .04f)
        .Part(
            "curl",
            "body",
            (-2, -138),
            -1,
            (c, k) => Curl(c, Tone(Shell(k), -.12f), 1.05f),
            Colours,
            loose: .9f,
            sway: 2
        )
        .Part("hat", "body", (0, -128), 4, Hat, Costumes, lift: 4, late: .07f, hop: true);

    static void Leg(SKCanvas c, string col) =>
        c.Cut(Join(Strip(D("M0 0 L0 26"), 17), D("M-15 42 Q-18 20 4 20 Q33 22 33 42Z")), col, 3);

    static void Arm(SKCanvas c, string k)
    {
        c.Cut(Strip(D("M0 0 Q4 18 0 34"), 15), Tone(Shell(k), -.22f), 2);
        c.Cut(Join(Oval(0, 42, 14, 15), Strip(D("M0 40 L13 31"), 10)), Colour.Cream, 2);
        c.Brad(0, 0, 4.5f);
    }

    static void Body(SKCanvas c, string shell, float turned, float w, float face)
    {
        c.Cut(Box(-27, -146, 54, 18, 7), Tone(shell, -.38f), 2);
        DrawLantern(c, shell, w);
        c.Cut(Oval(turned, -68, face, 57), Tone(shell, .4f), 3);
        c.Hole(Oval(turned + (turned > 0 ? 3 : 0), -68, face - 9, 48), Colour.Cream, 6);
    }

    /// <summary>A body without its window, as it is seen from behind. It stands on (0, 0).</summary>
    public static void DrawLantern(SKCanvas c, string shell, float width = 79) =>
        c.Cut(Lantern(width, 67, 9), shell, 6, Pleats(shell));

    static SKPath Lantern(float w, float h, int ribs)
    {
        var a = new List<float>();
        int n = ribs * 2;
        for (int side = 1; side >= -1; side -= 2)
        for (int i = 0; i <= n; i++)
        {
            int k = side > 0 ? i : n - i;
            float v = 2f * k / n - 1;
            float q = w * MathF.Pow(1 - MathF.Pow(MathF.Abs(v) * .93f, 2.3f), .5f) + (k % 2 == 1 ? 2.2f : -1.4f);
            a.Add(side * q);
            a.Add(v * h - 68);
        }
        return Blob([.. a]);
    }

    static Print Pleats(string col) =>
        (c, b) =>
        {
            for (int i = 1; i < 9; i++)
            {
                float v = i / 4.5f - 1;
                float y = b.MidY + v * b.Height / 2;
                float sag = 9 * v + 5;
                c.Ink(D($"M{b.Left} {y} Q{b.MidX} {y + sag * 2} {b.Right} {y}"), Tone(col, -.42f), 2.2f, .5f);
                c.Ink(D($"M{b.Left} {y + 3} Q{b.MidX} {y + 3 + sag * 2} {b.Right} {y + 3}"), Tone(col, .6f), 2.4f, .5f);
            }
        };

    static void BeeWings(SKCanvas c, string _)
    {
        c.Cut(Move(Feather(92, 36), -30, 0, 1, 128), Tone(Colour.Egg, .4f), 4);
        c.Cut(Move(Feather(92, 36), 34, 0, 1, -128), Tone(Colour.Egg, .4f), 4);
    }

    /// <summary>A costume is one hat of two to four sheets: that is all a game has to draw.</summary>
    public static void Hat(SKCanvas c, string k)
    {
        switch (k)
        {
            case "sailor":
                c.Cut(Blob(-50, 6, -44, -34, 0, -46, 44, -36, 50, 4), Colour.Cream, 4);
                c.Cut(D("M-56 -6 Q0 18 56 -8 L54 16 Q0 40 -54 18Z"), Colour.Lapis, 3);
                c.Cut(Star(0, 21, 11), Colour.Marigold, 1.5f);
                break;
            case "leafhat":
                c.Cut(
                    D("M-64 16 Q-52 -42 10 -44 Q66 -38 76 -14 Q44 -10 52 14 Q0 -4 -64 16Z"),
                    Colour.Leaf,
                    4,
                    (q, b) =>
                        q.Ink(
                            D("M-60 14 Q-4 -34 74 -14 M-20 -12 l4 -22 M14 -20 l16 -16 M6 -22 l14 16"),
                            Colour.Moss,
                            3,
                            .7f
                        )
                );
                c.Cut(Strip(D("M-14 -36 Q-20 -54 -34 -58"), 8), Colour.Moss, 2);
                break;
            case "chef":
                c.Cut(
                    Join(Oval(-34, -34, 28), Oval(0, -46, 32), Oval(34, -34, 27), Oval(0, -22, 44, 24)),
                    Colour.Cream,
                    5
                );
                c.Cut(
                    D("M-44 -14 Q0 4 44 -15 L41 14 Q0 32 -41 15Z"),
                    Tone(Colour.Cream, -.06f),
                    3,
                    Stripes(Colour.Coral, 5, 16)
                );
                break;
            case "cap":
                c.Cut(
                    D("M-54 12 Q-50 -42 2 -44 Q54 -40 55 10 Q0 -8 -54 12Z"),
                    Colour.Coral,
                    4,
                    Stripes(Tone(Colour.Coral, -.25f), 4, 26)
                );
                c.Cut(D("M8 4 Q58 -4 86 20 Q48 24 12 20Z"), Tone(Colour.Coral, -.25f), 3);
                c.Cut(Oval(1, -43, 8), Colour.Marigold, 2);
                break;
            case "party":
                c.Cut(Poly(6, -2, -78, 36, 8, -36, 10), Colour.Lilac, 4, Stripes(Colour.Cream, 9, 24, 60));
                c.Cut(Star(-2, -80, 17, 7), Colour.Marigold, 3);
                break;
            case "bee":
                foreach (int s in new[] { -1, 1 })
                {
                    c.Cut(Strip(D($"M{s * 20} -8 Q{s * 22} -38 {s * 42} -46"), 6), Colour.Ink, 2);
                    c.Cut(Oval(s * 44, -48, 10), Colour.Marigold, 2.5f);
                }
                c.Cut(
                    D("M-56 8 Q0 -34 56 6 L54 20 Q0 -8 -54 21Z"),
                    Colour.Ink,
                    3,
                    Stripes(Colour.Marigold, 12, 24, 0, .95f)
                );
                break;
            case "beanie":
                c.Cut(
                    D("M-54 10 Q-52 -48 0 -50 Q52 -48 54 8Z"),
                    Colour.Teal,
                    4,
                    Stripes(Colour.Cream, 7, 25, 90, .85f)
                );
                c.Cut(
                    D("M-60 2 Q0 -14 60 0 L58 22 Q0 8 -58 24Z"),
                    Colour.Coral,
                    3,
                    Stripes(Tone(Colour.Coral, -.25f), 3, 11)
                );
                c.Cut(Scallop(0, -56, 18, 9, .12f), Colour.Cream, 3);
                break;
            case "crown":
                c.Cut(
                    Poly(4, -52, 16, -58, -40, -28, -16, 0, -56, 28, -16, 58, -40, 52, 16),
                    Colour.Marigold,
                    4,
                    Dots(Colour.Cream, 2.4f, 15, .6f)
                );
                c.Cut(Strip(D("M-48 10 Q0 20 48 10"), 11), Colour.Coral, 2);
                foreach (var (x, y) in new[] { (-57f, -41f), (0f, -57f), (57f, -41f) })
                    c.Cut(Oval(x, y, 7), Colour.Egg, 2);
                break;
        }
    }
}
