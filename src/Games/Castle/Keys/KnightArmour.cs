using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>The knight and the armour he collects.</summary>
static class KnightArmour
{
    public static readonly Figure Hero = Make();
    const string Skin = "#F3C39B";
    const string Hair = "#D9743A";
    const string Steel = "#B9B3CB";

    // pieces of armour; the origin is where they sit on him
    static void Helmet(SKCanvas c, string k)
    {
        if (k == "pirate")
        {
            c.Cut(D("M-112 -8 Q-96 -96 0 -104 Q96 -96 112 -8 Q60 -34 0 -34 Q-60 -34 -112 -8Z"), Colour.Plum, 6);
            c.Cut(Strip(D("M-106 -12 Q-60 -38 0 -38 Q60 -38 106 -12"), 10), Colour.Marigold, 3);
            c.Cut(Star(0, -68, 24), Colour.Cream, 3);
            return;
        }
        c.Cut(
            Move(Faces.Feather(120, 30), 4, -64, 1, 206),
            Colour.Coral,
            5,
            Stripes(Tone(Colour.Coral, .3f), 4, 17, 60, .5f)
        );
        c.Cut(Move(Faces.Feather(92, 24), 0, -64, 1, 172), Tone(Colour.Coral, -.15f), 4);
        c.Cut(
            D(
                "M-88 30 C-100 -50 -60 -86 0 -88 C60 -86 100 -50 88 30 L60 22 C62 -20 40 -34 0 -34 C-40 -34 -62 -20 -60 22Z"
            ),
            Steel,
            6,
            Stripes(Colour.Cream, 9, 50, 0, .35f)
        );
        c.Cut(D("M-94 -18 Q0 -64 94 -18 L88 -44 Q0 -92 -88 -44Z"), Tone(Steel, .35f), 4);
        foreach (int i in new[] { -1, 1 })
            c.Brad(i * 82, -26, 8);
    }

    static void Breast(SKCanvas c, string k)
    {
        string m = k == "pirate" ? Colour.Teal : Steel;
        c.Cut(
            D("M-62 -112 Q-34 -92 0 -92 Q34 -92 62 -112 L82 -58 Q74 -10 54 6 Q0 24 -54 6 Q-74 -10 -82 -58Z"),
            m,
            6,
            k == "pirate" ? Stripes(Tone(m, -.2f), 5, 24, 0, .5f) : Stripes(Colour.Cream, 9, 60, 0, .3f)
        );
        c.Cut(Scallop(0, -46, 30, 10, .05f), Colour.Coral, 3);
        c.Cut(Star(0, -46, 19), Colour.Marigold, 2);
        foreach (int i in new[] { -1, 1 })
            c.Cut(Oval(i * 70, -98, 25, 22), Tone(m, .25f), 4);
    }

    static void Boots(SKCanvas c, string k)
    {
        foreach (int i in new[] { -1, 1 })
        {
            c.Cut(
                D(
                    $"M{i * 32 - 22} -58 H{i * 32 + 22} L{i * 34 + 24} -14 Q{i * 38 + 40} -10 {i * 38 + 36} 4 H{i * 36 - 34} Q{i * 36 - 34} -12 {i * 32 - 22} -18Z"
                ),
                k == "pirate" ? Colour.Bark : Steel,
                5
            );
            c.Cut(Box(i * 32 - 26, -64, 52, 15, 6), k == "pirate" ? Colour.Marigold : Tone(Steel, .35f), 3);
        }
    }

    /// <summary>One piece alone: 0 helmet, 1 breast plate, 2 boots. 190 × 200.</summary>
    public static void Armour(SKCanvas c, int piece, float x, float y, float s, float rot = 0, string skin = "castle")
    {
        using var _ = c.At(x, y, s, rot);
        if (piece == 0)
            Helmet(c, skin);
        else if (piece == 1)
            using (c.At(0, 44))
                Breast(c, skin);
        else
            using (c.At(0, 28))
                Boots(c, skin);
    }

    /// <summary>Costume: skin + pieces he has back, e.g. "castle01". Shell = underwear.</summary>
    static Figure Make()
    {
        string K(Pose p) => p.Costume.StartsWith("pirate") ? "pirate" : "castle";
        Print Wear(Pose p) =>
            K(p) == "pirate" ? Stripes(Colour.Coral, 12, 30, 90, .85f) : Dots(Colour.Coral, 5.4f, 30, .9f);
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 0 Q10 34 0 66"), 33), p.Shell, 4, Wear(p));
            c.Cut(Strip(D("M-14 64 H15"), 11), Tone(p.Shell, -.14f), 2);
            c.Cut(Join(Oval(0, 84, 18, 18), Strip(D("M8 80 L22 74"), 11)), Skin, 3);
            c.Brad(0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "legs",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        c.Cut(Strip(D($"M{k * 28} -74 Q{k * 40} -50 {k * 32} -30"), 36), p.Shell, 4, Wear(p));
                        c.Cut(Strip(D($"M{k * 32 - 16} -26 H{k * 32 + 16}"), 11), Tone(p.Shell, -.14f), 2);
                        c.Cut(Strip(D($"M{k * 32} -20 V-8"), 19), Skin, 2);
                        c.Cut(
                            D($"M{k * 36 - 28} 2 Q{k * 36 - 28} -18 {k * 36} -18 Q{k * 36 + 30} -18 {k * 36 + 30} 2Z"),
                            Skin,
                            3
                        );
                        for (int i = 0; i < 3; i++)
                            c.Fill(Oval(k * 36 + k * (8 + i * 8), -5, 2.4f, 3), Tone(Skin, -.25f), .7f);
                    }
                    if (p.Costume.Contains('2'))
                        Boots(c, K(p));
                }
            )
            .Add(
                "body",
                "root",
                0,
                -56,
                0,
                (c, p) =>
                {
                    c.Cut(
                        Blob(0, -136, 50, -122, 78, -62, 70, -6, 0, 20, -70, -6, -78, -62, -50, -122),
                        p.Shell,
                        6,
                        Wear(p)
                    );
                    c.Cut(Box(-9, -118, 18, 120, 8), Tone(p.Shell, -.08f), 2);
                    for (int i = 0; i < 4; i++)
                        c.Cut(Oval(0, -104 + i * 32, 6), Colour.Teal, 2, null, .2f);
                    if (p.Costume.Contains('1'))
                        Breast(c, K(p));
                }
            )
            .Add("armL", "body", -60, -108, 3, Arm, 24)
            .Add("armR", "body", 60, -108, 4, Arm, -24)
            .Add(
                "head",
                "body",
                0,
                -116,
                5,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(Oval(k * 86, -56, 17, 20), Tone(Skin, -.05f), 3);
                    if (!p.Costume.Contains('0'))
                        c.Cut(Join(Oval(-36, -126, 34, 28), Oval(2, -140, 36, 30), Oval(40, -124, 32, 27)), Hair, 4);
                    c.Cut(Blob(0, -134, 58, -122, 88, -66, 72, -10, 0, 8, -72, -10, -88, -66, -58, -122), Skin, 6);
                    float x = p.Lx * 7;
                    float y = p.Ly * 6;
                    foreach (int k in new[] { -1, 1 })
                    {
                        Faces.Blush(c, x + k * 62, y - 42, 13);
                        if (k < 0 || K(p) != "pirate")
                            Faces.Eye(c, x + k * 30, y - 70, 15.5f, p.Eyes);
                        if (!p.Costume.Contains('0'))
                            c.Cut(
                                Strip(D($"M{x + k * 18} {y - 98} Q{x + k * 34} {y - 108} {x + k * 48} {y - 96}"), 9),
                                Hair,
                                2
                            );
                    }
                    if (K(p) == "pirate")
                    {
                        c.Cut(Strip(D($"M-84 -92 L84 -54"), 7, false), Colour.Ink, 2);
                        c.Cut(Oval(x + 30, y - 68, 23, 22), Colour.Ink, 3);
                        c.Cut(Star(x + 30, y - 68, 9), Colour.Marigold, 1);
                    }
                    Faces.Lips(c, x, y - 19, 12, p.Mouth);
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(
                            D(
                                $"M{x} {y - 44} C{x + k * 20} {y - 56} {x + k * 44} {y - 44} {x + k * 62} {y - 28} C{x + k * 70} {y - 20} {x + k * 76} {y - 30} {x + k * 70} {y - 40} C{x + k * 82} {y - 18} {x + k * 60} {y - 4} {x + k * 42} {y - 12} C{x + k * 22} {y - 16} {x + k * 8} {y - 28} {x} {y - 30}Z"
                            ),
                            Hair,
                            3,
                            Stripes(Tone(Hair, -.22f), 2.4f, 9, k * 62, .45f)
                        );
                    c.Cut(Oval(x, y - 47, 12, 10), Tone(Skin, -.14f), 2.5f, null, .3f);
                    if (p.Costume.Contains('0'))
                        using (c.At(0, K(p) == "pirate" ? -84 : -66))
                            Helmet(c, K(p));
                }
            );
    }
}
