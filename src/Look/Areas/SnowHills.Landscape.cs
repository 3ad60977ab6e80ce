/*
 * Paints a snowy backdrop in paper layers: sky with hanging flakes, peaks and wooded ridges,
 * nearer snow, a frame of fir boughs and small decorations. The layer methods turn an offset x and
 * a width w into shapes, and scattered items take their variation from an integer index instead of
 * a random source, so they look the same on every redraw. Later cuts cover earlier ones.
 */
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class SnowHills
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#AFC4DC", "#F6DDCF", "#434B8C", "#A7A0D0", null, 640);
        Heaven(c, x, w, 1110, 240, 66, Colour.Cream, 23, 210);
        // i counts 120-wide columns of the scrolled scene, so a flake keeps its height and size
        // while x moves it sideways. Starting one column early covers the left edge: x = 600
        // starts at i = 4, whose column begins at -120. The square makes r 7 for even i and 9.5
        // for odd.
        for (int i = (int)(x / 120) - 1; i * 120 < x + w; i++)
        {
            float u = i * 120 + 50 * Rise(i * 71, 1, 5, 63) - x;
            float v = 90 + 330 * MathF.Abs(Rise(i * 131, 1.2f, 9, 77));
            float r = 7 + i * i % 4 * 2.5f;
            c.Thread(u, -40, v - r);
            c.Cut(Scallop(u, v, r, 6, .3f), "#FFFAF0", 4);
        }
    }

    static void Hills(SKCanvas c, float x, float w)
    {
        c.TornWide(Peaks(x, w, 600, 260, 31, 250, 26), "#BFC0DE", 8, 26, null, "#FBF3EE");
        c.TornWide(Ridge(x * 1.3f, w, 590, 70, 37, 360), "#CBD3E6", 9, 8, null, "#FFFAF0");
        float xx = x * 1.3f;
        foreach (var (i, at) in Along(xx, w, 31))
        {
            // For i from 0 up, this leaves out two trees in every five: 1 and 4, then 6 and 9.
            if ((i * 7 + 3) % 5 < 2)
                continue;
            float u = at + i * 37 % 40;
            // The 70, 37 and 360 repeat the arguments of the ridge cut just before, and adding xx
            // returns to its scrolled coordinate, so trees stand on its slope. Change both
            // together. Odd trees sit 13 lower.
            float v = 604 + Rise(u + xx, 70, 37, 360) + i * 13 % 26;
            Props.Tree(c, u, v, .26f + i * 29 % 17 * .01f, "#8FA9BE", 1, "#9A8FA6");
        }
        c.TornWide(Ridge(x * 1.6f, w, 700, 56, 43, 420), "#DCE0EC", 10, 8, null, "#FFFAF0");
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 806, 60, 47, 460), "#E9EDF6", 12, 8, Dots("#B9C6DC", 3, 60, .35f), "#FFFAF0");
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 1000, 46, 53, 500), "#F8F7F5", 14, 9, Dots("#C4BEDC", 3.4f, 66, .4f), "#FFFAF0");
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (
            var (u, v, r, s, k) in new[]
            {
                (-20f, 1250f, 16f, 1f, "#1F3F4A"),
                (110f, 1270f, 34f, .72f, "#2A2A4C"),
                (w + 20, 1250f, -18f, 1.05f, "#1F3F4A"),
                (w - 120, 1280f, -36f, .7f, "#2A2A4C"),
                (w + 20, -40f, 222f, 1f, "#1F3F4A"),
                (w - 150, -60f, 200f, .7f, "#2A2A4C"),
                (-30f, -50f, 138f, .9f, "#2A2A4C"),
                (130f, -60f, 168f, .62f, "#1F3F4A"),
            }
        )
            using (c.At(u, v, s, r))
            {
                // Boughs go from tip to base, so each lower pair overlaps the one above. Their
                // reach grows from 41 at i = 7 to 104 at i = 0, and the stem comes last to cover
                // the middle seam.
                for (int i = 7; i >= 0; i--)
                    foreach (int m in new[] { -1, 1 })
                        c.Cut(
                            D(
                                $"M0 {-i * 42 - 10} Q{m * (40 - i * 3)} {-i * 42 - 44} {m * (104 - i * 9)} {-i * 42 - 52} Q{m * 50} {-i * 42 - 14} 0 {-i * 42 + 22}Z"
                            ),
                            Tone(k, i % 2 * .05f),
                            7
                        );
                c.Cut(Strip(D("M0 30 V-350"), 11), Tone(k, .12f), 4);
            }
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            // The index shuffles the sizes: 100 gives .62, .74 and .5 from left to right.
            for (int j = 0; j < 3; j++)
                Props.Tree(c, -60 + j * 58, j % 2 * 10, .5f + (i + j) % 3 * .12f, "#5F9196", 1);
            return;
        }
        switch (i % 3)
        {
            case 0:
                Props.Tree(c, 0, 0, .34f, "#6E9A9C", 1);
                break;
            case 1:
                Cap(c, Oval(0, -12, 20));
                Cap(c, Oval(34, -8, 15));
                break;
            default:
                Cap(c, D("M-60 8 Q-30 -34 0 -20 Q34 -30 62 8Z"));
                break;
        }
    }
}
