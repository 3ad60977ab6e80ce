using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

static partial class TrashDrawings
{
    static readonly Dictionary<string, (string Paper, Action<SKCanvas, string> Draw)> glass = new()
    {
        ["jam jar"] = (
            "#A8D5CB",
            (c, colour) =>
            {
                Paste(c, Box(-42, -92, 84, 92, 18), colour, 6);
                Paste(c, Box(-30, -80, 13, 58, 6), Colour.Cream, 0);
                Paste(
                    c,
                    D("M-40 -24 Q0 -44 40 -24 V-12 Q40 -2 26 -2 H-26 Q-40 -2 -40 -12Z"),
                    Tone(Colour.Coral, -.1f),
                    1.5f
                );
                Paste(c, Box(-38, -104, 76, 17, 6), Tone(colour, -.2f), 3);
            }
        ),
        ["green bottle"] = (
            "#5E9C6A",
            (c, colour) =>
            {
                Paste(c, D("M-28 0 V-58 Q-28 -80 -10 -92 V-128 H10 V-92 Q28 -80 28 -58 V0 Q0 6 -28 0Z"), colour, 6);
                Paste(c, Box(-19, -60, 8, 46, 4), Colour.Cream, 0);
                Paste(c, Box(-13, -134, 26, 13, 4), Tone(colour, -.25f), 3);
                Paste(c, Box(-8, -54, 36, 32, 3), Colour.Sand, 1.5f);
            }
        ),
        ["vase"] = (
            Colour.Lilac,
            (c, colour) =>
            {
                Paste(
                    c,
                    D(
                        "M-22 -118 H22 Q14 -92 24 -74 Q52 -56 44 -20 Q38 0 18 0 H-18 Q-38 0 -44 -20 Q-52 -56 -24 -74 Q-14 -92 -22 -118Z"
                    ),
                    colour,
                    6,
                    Stripes(Tone(colour, .35f), 7, 26, 90, .6f)
                );
                c.Ink(D("M12 -112 L0 -84 L16 -62 L6 -34"), Tone(colour, -.45f), 4);
            }
        ),
        ["marble"] = (
            Colour.Teal,
            (c, colour) =>
            {
                Paste(c, Oval(0, -42, 42), colour, 6);
                Paste(c, D("M-30 -50 Q0 -84 32 -50 Q10 -36 -8 -16 Q-10 -40 -30 -50Z"), Colour.Marigold, 1);
                c.Fill(Oval(-15, -60, 9, 7), Colour.Cream, .9f);
            }
        ),
        ["milk bottle"] = (
            "#E9F1EE",
            (c, colour) =>
            {
                Paste(c, D("M-30 0 V-64 Q-30 -84 -15 -96 V-118 H15 V-96 Q30 -84 30 -64 V0 Q0 6 -30 0Z"), colour, 6);
                Paste(c, Box(-19, -126, 38, 13, 5), "#C9C3D2", 3);
                Paste(c, D("M-28 -34 Q0 -44 28 -34 V-4 Q0 4 -28 -4Z"), "#FFFDF4", 1);
            }
        ),
        ["pickle jar"] = (
            "#CFE3C4",
            (c, colour) =>
            {
                Paste(c, Box(-40, -112, 80, 112, 16), colour, 6);
                foreach (var (x, turn) in new[] { (-20f, -6f), (3f, 4f), (25f, -3f) })
                    using (c.At(x, -46, rot: turn))
                        Paste(c, Box(-10, -34, 20, 70, 10), "#6E9B4C", 1.5f);
                Paste(c, Box(-37, -126, 74, 20, 6), Tone(colour, -.3f), 3);
            }
        ),
    };
}
