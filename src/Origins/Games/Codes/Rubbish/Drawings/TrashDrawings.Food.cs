using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

static partial class TrashDrawings
{
    static readonly Dictionary<string, (string Paper, Action<SKCanvas, string> Draw)> food = new()
    {
        ["apple core"] = (
            Colour.Coral,
            (c, colour) =>
            {
                Paste(c, D("M-34 -98 Q0 -114 34 -98 Q10 -62 30 -14 Q0 -2 -30 -14 Q-10 -62 -34 -98Z"), Colour.Cream, 5);
                Paste(c, D("M-36 -100 Q0 -118 36 -100 Q26 -84 0 -86 Q-26 -84 -36 -100Z"), colour, 3);
                Paste(c, D("M-30 -16 Q0 -28 30 -16 Q24 0 0 0 Q-24 0 -30 -16Z"), colour, 3);
                foreach (int j in new[] { -5, 6 })
                    c.Fill(Oval(j, -56 + j, 4, 7), Colour.Bark);
                Paste(c, Strip(D("M0 -104 q3 -12 11 -17"), 6), Colour.Bark, 2);
            }
        ),
        ["banana peel"] = (
            Colour.Marigold,
            (c, colour) =>
            {
                foreach (
                    var (d, t) in new[]
                    {
                        ("M-6 -92 Q-30 -50 -76 -8 Q-84 2 -66 4 Q-20 -10 8 -70Z", -.1f),
                        ("M6 -92 Q30 -50 76 -8 Q84 2 66 4 Q20 -10 -8 -70Z", 0f),
                        ("M-14 -92 Q-20 -40 -6 0 Q6 4 12 -4 Q20 -50 14 -92Z", .14f),
                    }
                )
                    Paste(c, D(d), Tone(colour, t), 4);
                Paste(c, Box(-8, -112, 16, 26, 5), Colour.Bark, 3);
            }
        ),
        ["fish bone"] = (
            Colour.Cream,
            (c, colour) =>
            {
                using var _ = c.At(0, -40, rot: -8);
                Paste(c, Strip(D("M-30 0 H52"), 8), colour, 4);
                for (int i = 0; i < 4; i++)
                    Paste(
                        c,
                        Strip(D($"M{-8 + i * 15} {-25 + i * 4} L{-14 + i * 15} 0 L{-8 + i * 15} {25 - i * 4}"), 7),
                        colour,
                        3
                    );
                Paste(c, D("M-26 -26 Q-68 -24 -76 2 Q-66 26 -26 26 Q-14 0 -26 -26Z"), colour, 4);
                Paste(c, Poly(4, 46, 0, 74, -25, 66, 0, 74, 25), colour, 4);
                Faces.Eye(c, -50, -4, 6, "shut");
            }
        ),
        ["egg shell"] = (
            "#F0DDC4",
            (c, colour) =>
            {
                Paste(
                    c,
                    D("M-44 -50 L-26 -36 L-12 -54 L4 -36 L20 -56 L44 -48 Q44 0 0 0 Q-44 0 -44 -50Z"),
                    colour,
                    6,
                    Flecks(Colour.Kraft, 12, 4)
                );
            }
        ),
        ["carrot top"] = (
            "#EE8A3C",
            (c, colour) =>
            {
                foreach (var a in new[] { 150f, 180f, 210f })
                    Paste(c, Move(Faces.Feather(76, 13), 0, -36, 1, a), a == 180 ? Colour.Leaf : Colour.Moss, 3);
                Paste(c, D("M-32 -40 Q0 -56 32 -40 Q32 -16 20 -2 L6 -10 L-4 0 L-20 -6 Q-32 -20 -32 -40Z"), colour, 5);
            }
        ),
    };
}
