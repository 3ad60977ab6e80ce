using SkiaSharp;
using static Corvanta.Look.Cast.Faces;
using static Corvanta.Look.Paper.Craft;
using static Corvanta.Look.Paper.Prints;

namespace Corvanta.Games.Words.MyReved;

/// <summary>
/// Miss Reved, the talking story book: a plum cover, round glasses, a ribbon for a plait. Feet at (x, y),
/// 400 high at s = 1.
/// </summary>
static class Reved
{
    const string Cover = "#7B4B83";
    static readonly string Dark = Tone(Cover, -.28f);

    static void Arm(SKCanvas c, Pose p)
    {
        c.Cut(Strip(D("M0 0 Q5 34 0 62"), 22), Tone(Cover, .12f), 3, Stripes(Colour.Cream, 6, 20, 90, .5f));
        c.Brad(0, 0, 5);
    }

    static void Fore(SKCanvas c, Pose p)
    {
        c.Cut(Strip(D("M0 0 L0 44"), 18), Colour.Rose, 3);
        c.Cut(Join(Oval(0, 56, 17, 18), Strip(D("M4 54 L20 42"), 11)), Colour.Cream, 3);
        c.Cut(Strip(D("M-11 38 H11"), 10), Colour.Marigold, 2);
        c.Brad(0, 0, 4.5f);
    }

    /// <summary>Her face in its oval; also used alone on the open book.</summary>
    public static void Face(SKCanvas c, Pose p, float s = 1)
    {
        c.Save();
        c.Scale(s);
        c.Cut(Scallop(0, 0, 96, 18, .04f), Colour.Marigold, 4, Dots(Colour.Cream, 3, 16, .5f));
        using (c.InHole(Oval(0, 0, 82, 80), "#FFEBD0", 6))
        {
            float x = p.Lx * 10;
            float y = p.Ly * 8;
            Blush(c, x - 54, y + 30, 14);
            Blush(c, x + 54, y + 30, 14);
            Faces.Eye(c, x - 31, y - 4, 15.5f, p.Eyes);
            Faces.Eye(c, x + 31, y - 4, 15.5f, p.Eyes);
            Faces.Lips(c, x, y + 38, 15, p.Mouth);
            c.Cut(
                Join(
                    Minus(Oval(x - 31, y - 2, 31), Oval(x - 31, y - 2, 24.5f)),
                    Minus(Oval(x + 31, y - 2, 31), Oval(x + 31, y - 2, 24.5f)),
                    Box(x - 5, y - 9, 10, 7, 3)
                ),
                Colour.Coral,
                2.5f,
                null,
                0
            );
            c.Cut(
                D($"M{x - 7} {y + 18} Q{x} {y + 12} {x + 7} {y + 18} Q{x} {y + 27} {x - 7} {y + 18}Z"),
                Colour.Rose,
                1,
                null,
                0
            );
        }
        c.Restore();
    }

    public static readonly Figure Puppet = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add(
            "legs",
            "root",
            0,
            0,
            -3,
            (c, p) =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    c.Cut(Strip(D($"M{k * 42} -74 V-14"), 19), Colour.Cream, 3, Stripes(Colour.Coral, 9, 19, 90, .9f));
                    c.Cut(
                        D($"M{k * 46 - 28} 0 Q{k * 46 - 30} -25 {k * 46} -26 Q{k * 46 + 30} -25 {k * 46 + 32} 0Z"),
                        Colour.Teal,
                        3
                    );
                    c.Cut(Oval(k * 46, -20, 6), Colour.Marigold, 1.5f);
                }
            }
        )
        .Add(
            "ribbon",
            "body",
            96,
            -290,
            -2,
            (c, p) =>
            {
                c.Cut(
                    D(
                        "M-14 10 C4 -34 52 -30 58 14 C64 58 36 90 54 134 L30 122 L18 142 C8 92 34 54 26 22 C20 2 10 10 12 24Z"
                    ),
                    Colour.Coral,
                    4,
                    Stripes(Tone(Colour.Coral, -.25f), 4, 18, 20, .5f)
                );
            }
        )
        .Add(
            "body",
            "root",
            0,
            -62,
            0,
            (c, p) =>
            {
                c.Cut(Box(-112, -304, 236, 304, 16), Dark, 8);
                for (int i = 0; i < 5; i++)
                    c.Cut(
                        Box(-98, -296 + i * 2, 212 - i * 3, 292 - i * 4, 6),
                        i % 2 == 0 ? Colour.Cream : Colour.Sand,
                        1.4f,
                        null,
                        .4f
                    );
                c.Cut(Box(-118, -300, 218, 300, 18), Cover, 5, Both(Leaves(Tone(Cover, .25f), 52, .35f)));
                c.Cut(Box(-118, -300, 36, 300, 12), Dark, 3, Stripes(Colour.Marigold, 5, 58, 90, .8f));
                foreach (var (x, y, r) in new[] { (82f, -282f, 0f), (82f, -18f, 90f) })
                    using (c.At(x, y, rot: r))
                        c.Cut(D("M18 -18 V22 Q8 -8 -22 -18Z"), Colour.Marigold, 2.5f);
                c.Cut(Backdrop.LaceEdge(-72, 92, -40, 10, 20), Colour.Cream, 3);
                c.Cut(Star(10, -44, 13), Colour.Coral, 2);
            }
        )
        .Add("face", "body", 10, -170, 2, (c, p) => Face(c, p))
        .Add(
            "cap",
            "body",
            -30,
            -296,
            3,
            (c, p) =>
            {
                if (p.Costume == "nightcap")
                {
                    c.Cut(
                        D("M-64 16 C-50 -60 10 -96 96 -60 C120 -48 128 -20 124 4 C100 -26 62 -16 52 14 Q0 -4 -64 16Z"),
                        Colour.Teal,
                        5,
                        Dots(Colour.Cream, 5, 26)
                    );
                    c.Cut(Strip(D("M-66 16 Q0 -4 56 14"), 19), Colour.Cream, 4);
                    c.Cut(Leafy(124, 12, 17, 17, 7, 2), Colour.Cream, 4);
                }
                else
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(
                            D(
                                $"M34 0 C{34 + k * 10} -30 {34 + k * 50} -36 {34 + k * 52} -10 C{34 + k * 52} 18 {34 + k * 16} 18 34 0Z"
                            ),
                            k < 0 ? Colour.Coral : Tone(Colour.Coral, -.12f),
                            4,
                            Dots(Colour.Cream, 3.4f, 17)
                        );
            }
        )
        .Add("armL", "body", -110, -172, -1, Arm, 24)
        .Add("foreL", "armL", 0, 62, -1, Fore, -10)
        .Add("armR", "body", 108, -172, 4, Arm, -24)
        .Add("foreR", "armR", 0, 62, 5, Fore, 10);
}
