using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

static partial class TrashDrawings
{
    static readonly Dictionary<string, (string Paper, Action<SKCanvas, string> Draw)> metal = new()
    {
        ["drink can"] = (
            Colour.Coral,
            (c, colour) =>
            {
                using var _ = c.At(0, -52, rot: 10);
                Paste(
                    c,
                    D("M-30 -46 Q0 -56 30 -46 L24 -6 L32 44 Q0 54 -32 44 L-22 0Z"),
                    colour,
                    6,
                    Stripes(Colour.Cream, 13, 50, 62, .8f)
                );
                Paste(c, Oval(0, -47, 30, 8), "#C9C3D2", 2);
            }
        ),
        ["food tin"] = (
            Colour.Teal,
            (c, colour) =>
            {
                Paste(c, Oval(14, -108, 38, 17), "#D8D3E0", 4);
                Paste(c, Box(-38, -90, 76, 90, 7), "#B9AFC8", 6, Stripes(Colour.Cream, 3, 12, 90, .5f));
                Paste(c, Box(-39, -72, 78, 56, 2), colour, 3);
                Paste(c, Oval(0, -44, 18), Colour.Cream, 2);
            }
        ),
        ["spoon"] = (
            "#C9C3D2",
            (c, colour) =>
            {
                using var _ = c.At(0, -58, rot: -22);
                Paste(c, Join(Strip(D("M0 -10 Q10 20 -4 56"), 13), Oval(0, -34, 23, 30)), colour, 5);
                c.Fill(Oval(-7, -40, 7, 12), Colour.Cream, .8f);
            }
        ),
        ["key"] = (
            "#A8744A",
            (c, colour) =>
            {
                using var _ = c.At(0, -36, rot: -14);
                Paste(
                    c,
                    Join(
                        Minus(Oval(-40, 0, 29), Oval(-40, 0, 13)),
                        Box(-14, -8, 84, 16, 4),
                        Box(34, 4, 13, 25, 3),
                        Box(56, 4, 13, 20, 3)
                    ),
                    colour,
                    5
                );
            }
        ),
        ["old pot"] = (
            "#7F76A0",
            (c, colour) =>
            {
                Paste(c, Strip(D("M-70 -52 H70"), 13), Tone(colour, -.25f), 4);
                Paste(c, D("M-54 -64 H54 V-18 Q52 0 30 0 H-30 Q-52 0 -54 -18Z"), colour, 6);
                Paste(c, Box(-60, -74, 120, 15, 7), Tone(colour, .2f), 3);
                c.Hole(Oval(14, -30, 10, 8), Tone(colour, -.45f), 3);
            }
        ),
    };
}
