using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

static partial class TrashDrawings
{
    static readonly Dictionary<string, (string Paper, Action<SKCanvas, string> Draw)> paper = new()
    {
        ["newspaper"] = (
            "#D9D3CE",
            (c, colour) =>
            {
                using var _ = c.At(0, -44, rot: -4);
                Paste(c, Poly(3, -62, -34, 58, -44, 62, 34, -58, 44), colour, 5);
                c.Word("News", -4, -10, 34, Colour.Ink, lift: .6f);
                for (int i = 0; i < 3; i++)
                    c.Ink(Line(-46, 8 + i * 11, 4, 5 + i * 11), Colour.Plum, 4, .5f);
                Paste(c, Box(14, 0, 36, 28, 3), Tone(colour, -.3f), 1);
            }
        ),
        ["box"] = (
            Colour.Kraft,
            (c, colour) =>
            {
                Paste(c, Poly(4, -60, -70, -84, -96, -30, -92, -4, -70), Tone(colour, .14f), 4);
                Paste(c, Poly(4, 60, -70, 82, -98, 30, -92, 4, -70), Tone(colour, .08f), 4);
                Paste(c, Box(-62, -72, 124, 72, 4), colour, 6);
                Paste(c, Box(-13, -72, 26, 34, 2), Colour.Sand, 1.5f);
            }
        ),
        ["letter"] = (
            Colour.Cream,
            (c, colour) =>
            {
                using var _ = c.At(0, -40, rot: 7);
                Paste(c, Box(-58, -38, 116, 76, 5), colour, 5);
                Paste(c, Poly(5, -56, -36, 56, -36, 0, 12), Tone(colour, -.1f), 3);
                Paste(c, Oval(0, 6, 12), Colour.Coral, 2);
            }
        ),
        ["egg box"] = (
            "#A9A0B8",
            (c, colour) =>
            {
                Paste(
                    c,
                    D("M-72 -40 q18 -26 36 0 q18 -26 36 0 q18 -26 36 0 L72 0 H-72Z"),
                    colour,
                    5,
                    Flecks(Colour.Cream, 24, 5)
                );
                Paste(c, Box(-76, -24, 152, 24, 7), Tone(colour, .15f), 4);
            }
        ),
        ["paper bag"] = (
            Tone(Colour.Kraft, .2f),
            (c, colour) =>
            {
                Paste(
                    c,
                    Poly(4, -42, -104, -28, -94, -14, -104, 0, -94, 14, -104, 28, -94, 42, -104, 46, 0, -46, 0),
                    colour,
                    6,
                    (q, b) => q.Ink(D("M-30 -80 L-12 -30 L-34 0 M20 -90 L8 -50 L34 -10"), Tone(colour, -.3f), 3, .5f)
                );
            }
        ),
        ["paper cup"] = (
            Colour.Coral,
            (c, colour) =>
            {
                Paste(c, Poly(6, -42, -94, 42, -94, 28, 0, -28, 0), Colour.Cream, 6);
                Paste(c, Poly(2, -37, -64, 37, -64, 31, -24, -31, -24), colour, 2);
                Paste(c, Box(-46, -104, 92, 17, 7), Tone(colour, -.25f), 3);
            }
        ),
    };
}
