using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle;

/// <summary>Bell-shaped Martians and their saucer.</summary>
static class MartianParts
{
    public static readonly Figure Martian = MakeMartian();

    /// <summary>Hops on his clapper. Costume = number of eyes ("1", "2", "3"). Height 250 with feelers.</summary>
    static Figure MakeMartian()
    {
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 0 Q8 24 0 46"), 13), Tone(p.Shell, -.22f), 3);
            c.Cut(Oval(0, 50, 14), Tone(p.Shell, .4f), 3);
            c.Brad(0, 0, 4);
        }
        void Feeler(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 6 Q-8 -14 2 -26 Q12 -38 0 -54"), 7), Tone(p.Shell, -.25f), 2);
            c.Cut(Oval(0, -62, 13), Colour.Marigold, 3, Dots(Colour.Cream, 2, 9, .8f));
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "clap",
                "body",
                0,
                -22,
                -2,
                (c, p) =>
                {
                    c.Cut(Strip(D("M0 -20 V24"), 12), Tone(p.Shell, -.35f), 2);
                    c.Cut(Oval(0, 34, 25, 22), Tone(p.Shell, -.25f), 3);
                }
            )
            .Add("armL", "body", -60, -92, -1, Arm, 54)
            .Add("armR", "body", 60, -92, -1, Arm, -54)
            .Add("antL", "body", -20, -168, -1, Feeler, -22)
            .Add("antR", "body", 20, -168, -1, Feeler, 22)
            .Add(
                "body",
                "root",
                0,
                -34,
                0,
                (c, p) =>
                {
                    var b = D(
                        "M-26 -172 Q0 -186 26 -172 C62 -150 62 -100 68 -66 Q74 -34 96 -20 Q100 2 80 4 Q0 14 -80 4 Q-100 2 -96 -20 Q-74 -34 -68 -66 C-62 -100 -62 -150 -26 -172Z"
                    );
                    c.Cut(b, p.Shell, 7, Dots(Tone(p.Shell, .25f), 3.6f, 26, .5f));
                    c.Cut(And(b, D("M-120 -26 Q0 -8 120 -26 V30 H-120Z")), Tone(p.Shell, -.18f), 3, null, .4f);
                    for (int i = -3; i <= 3; i++)
                        c.Cut(Oval(i * 25, -5 - MathF.Abs(i) * 2.4f, 6), Tone(p.Shell, .5f), 1.4f, null, .2f);
                    float x = p.Lx * 7;
                    float y = p.Ly * 6;
                    float r = 14;
                    if (p.Costume == "1")
                    {
                        c.Cut(Oval(0, -126, 32, 33), Colour.Cream, 2, null, .3f);
                        Faces.Eye(c, x, -126 + y, 20, p.Eyes);
                    }
                    else if (p.Costume == "3")
                    {
                        Faces.Eye(c, x - 32, -122 + y, 12, p.Eyes);
                        Faces.Eye(c, x + 32, -122 + y, 12, p.Eyes);
                        Faces.Eye(c, x, -146 + y, 12, p.Eyes);
                    }
                    else
                    {
                        Faces.Eye(c, x - 24, -128 + y, r, p.Eyes);
                        Faces.Eye(c, x + 25, -128 + y, r, p.Eyes);
                    }
                    foreach (int k in new[] { -1, 1 })
                        Faces.Blush(c, x + k * 46, -104 + y, 9);
                    Faces.Lips(c, x, y - (p.Costume == "1" ? 86 : 102), 10, p.Mouth);
                }
            );
    }

    /// <summary>A word on a luggage tag.</summary>
    public static void BellTag(SKCanvas c, string t, float x, float y, float size, bool hi = false)
    {
        using var f = Font(size);
        float w = f.MeasureText(t) + size * .62f;
        float h = size * 1.16f;
        c.Cut(
            Poly(
                size * .22f,
                $"{x - w / 2} {y - h / 2 + 2}, {x + w / 2} {y - h / 2}, {x + w / 2 - 2} {y + h / 2}, "
                    + $"{x - w / 2 + 2} {y + h / 2 - 2}"
            ),
            Colour.Cream,
            4
        );
        c.Word(t, x, y + size * .3f, size, hi ? Colour.Coral : Colour.Ink);
    }

    /// <summary>Its legs, its lamp and the far rim.</summary>
    public static void SaucerBack(SKCanvas c, string hull, string trim)
    {
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M{k * 250} 100 L{k * 320} 226"), 17), Colour.Plum, 5);
            c.Cut(D($"M{k * 322 - 44} 240 Q{k * 322} 196 {k * 322 + 44} 240Z"), Tone(trim, -.2f), 5);
        }
        c.Cut(Oval(0, 118, 190, 52), Colour.Plum, 5);
        c.Cut(Oval(0, 138, 100, 30), "#FFE2A0", 4, Stripes(Colour.Marigold, 6, 22, 0, .5f));
        c.Cut(D("M-560 36 Q-420 -44 0 -52 Q420 -44 560 36 L0 60Z"), Tone(hull, -.34f), 9);
    }

    /// <summary>The near side of its hull, with a row of lamps.</summary>
    public static void SaucerFront(SKCanvas c, string hull, string trim)
    {
        var b = D(
            "M-600 34 Q-560 6 -470 -4 Q-240 34 0 36 Q240 34 470 -4 Q560 6 600 34 Q420 134 0 140 Q-420 134 -600 34Z"
        );
        c.Cut(b, hull, 12, Stripes(Tone(hull, -.07f), 5, 60, 0, .5f));
        c.Cut(And(b, D("M-700 62 Q-300 112 0 112 Q300 112 700 62 V200 H-700Z")), trim, 4, null, .5f);
        for (int i = -4; i <= 4; i++)
        {
            float lx = i * 112;
            float ly = 74 - i * i * 2.6f;
            c.Cut(Oval(lx, ly, 25, 23), Tone(trim, -.3f), 3);
            c.Cut(Oval(lx, ly, 17, 16), i % 2 == 0 ? Colour.Marigold : Colour.Coral, 2, null, .3f);
            c.Fill(Oval(lx - 5, ly - 5, 5, 4), Colour.Cream, .9f);
        }
    }
}
