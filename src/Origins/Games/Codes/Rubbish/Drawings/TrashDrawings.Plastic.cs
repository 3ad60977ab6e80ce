using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

static partial class TrashDrawings
{
    static readonly Dictionary<string, (string Paper, Action<SKCanvas, string> Draw)> plastic = new()
    {
        ["water bottle"] = (
            "#8FCBD6",
            (c, colour) =>
            {
                Paste(
                    c,
                    D(
                        "M-28 0 V-30 Q-22 -38 -28 -48 V-78 Q-28 -96 -11 -104 V-116 H11 V-104 Q28 -96 28 -78 V-48 Q22 -38 28 -30 V0 Q0 7 -28 0Z"
                    ),
                    colour,
                    6,
                    Stripes(Tone(colour, .4f), 5, 17, 90, .5f)
                );
                Paste(c, Box(-15, -132, 30, 19, 5), Colour.Coral, 3);
            }
        ),
        ["yoghurt cup"] = (
            Colour.Rose,
            (c, colour) =>
            {
                Paste(c, Poly(7, -46, -78, 46, -78, 32, 0, -32, 0), Colour.Cream, 5);
                Paste(c, Poly(2, -43, -60, 43, -60, 36, -20, -36, -20), colour, 2);
                Paste(c, D("M-50 -82 H50 Q70 -104 40 -112 Q-10 -104 -50 -82Z"), "#C9C3D2", 4);
            }
        ),
        ["carrier bag"] = (
            Colour.Marigold,
            (c, colour) =>
            {
                Paste(
                    c,
                    Minus(
                        D(
                            "M-54 0 Q-62 -50 -48 -82 L-38 -122 L-18 -120 L-12 -84 H12 L18 -120 L38 -122 L48 -82 Q62 -50 54 0 Q0 9 -54 0Z"
                        ),
                        new SKPath()
                    ),
                    colour,
                    6
                );
                Paste(c, Oval(0, -42, 23), Colour.Cream, 2);
                Paste(c, Oval(0, -42, 12), Tone(colour, -.2f), 1.5f);
            }
        ),
        ["toothbrush"] = (
            Colour.Leaf,
            (c, colour) =>
            {
                using var _ = c.At(0, -26, rot: -12);
                Paste(c, Box(-68, -9, 136, 18, 9), colour, 5);
                Paste(c, D("M30 -9 l4 -22 l7 16 l6 -20 l6 18 l8 -14 l2 22Z"), Colour.Cream, 3);
            }
        ),
        ["broken duck"] = (
            Colour.Marigold,
            (c, colour) =>
            {
                Paste(c, Blob(-54, -34, -40, -58, 0, -46, 40, -50, 66, -62, 54, -12, 0, 0, -44, -6), colour, 6);
                Paste(c, Oval(-22, -76, 32, 30), colour, 5);
                Paste(c, Poly(5, -50, -78, -76, -68, -50, -60), Colour.Coral, 3);
                Faces.Eye(c, -30, -80, 6, "shut");
                Paste(c, Box(8, -42, 40, 13, 3), Colour.Cream, 2);
                Paste(c, Box(21, -55, 13, 40, 3), Colour.Cream, 2);
            }
        ),
        ["shampoo"] = (
            Colour.Lilac,
            (c, colour) =>
            {
                Paste(c, Box(-32, -96, 64, 96, 20), colour, 6);
                Paste(c, Box(-16, -118, 32, 26, 5), Tone(colour, -.35f), 3);
                Paste(c, Oval(0, -46, 20, 24), Colour.Cream, 2);
            }
        ),
        ["canister"] = (
            Colour.Teal,
            (c, colour) =>
            {
                Paste(
                    c,
                    Minus(Poly(14, -50, -100, 22, -100, 50, -74, 50, 0, -50, 0), Box(-34, -88, 44, 20, 9)),
                    colour,
                    6
                );
                Paste(c, Box(22, -116, 30, 28, 5), Colour.Coral, 3);
                Paste(c, Oval(0, -34, 19), Colour.Cream, 2);
            }
        ),
    };
}
