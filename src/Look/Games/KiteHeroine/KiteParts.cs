/*
 * Draws a seeded row of houses from left to right across the picture, each with a wall, one of
 * three roofs and, if lit, up to two windows.
 */
using Corvanta.Look.Games.GameEndings;

namespace Corvanta.Look.Games.KiteHeroine;

/// <summary>The town below the kite heroine.</summary>
public static class KiteParts
{
    /// <summary>A row of houses on y; lit = windows.</summary>
    public static void Roofs(SKCanvas c, float y, string wall, string roof, int seed, float s = 1, bool lit = true)
    {
        // The same seed repeats the row only with the same lit, because windows take two more
        // draws per house.
        var r = new Random(seed);
        for (float x = -60; x < 1980; )
        {
            // At s = 1 a house is 150 to 239 wide, its wall 60 to 179 high and its roof 60 to 129.
            float w = (150 + r.Next(90)) * s;
            float h = (60 + r.Next(120)) * s;
            float rh = (60 + r.Next(70)) * s;
            int k = r.Next(3);
            string wc = Tone(wall, r.Next(-1, 3) * .06f);
            if (k != 1)
                c.Cut(Box(x + w * .62f, y - h - rh * 1.02f, 26 * s, rh, 3), Tone(roof, -.15f), 5);
            // The wall goes on 500 below y, so no gap opens under the row.
            c.Cut(Box(x, y - h, w, h + 500, 3), wc, 8);
            c.Cut(
                k == 0 ? Poly(5, x - 12, y - h + 8, x + w / 2, y - h - rh, x + w + 12, y - h + 8)
                    : k == 1
                        ? D(
                            $"M{x - 10} {y - h + 8} Q{x} {y - h - rh} {x + w / 2} {y - h - rh} Q{x + w} {y - h - rh} {x + w + 10} {y - h + 8}Z"
                        )
                    : Poly(
                        5,
                        $"{x - 12} {y - h + 8}, {x + w * .16f} {y - h - rh * .7f}, "
                            + $"{x + w * .84f} {y - h - rh * .7f}, {x + w + 12} {y - h + 8}"
                    ),
                Tone(roof, r.Next(-1, 3) * .07f),
                7,
                Stripes(Tone(roof, -.3f), 3, 18, 90, .3f)
            );
            // Each pane opens its own hole, and the using closes it before the next, so the bar is
            // drawn inside that pane.
            if (lit)
                for (int i = 0; i < 2; i++)
                    if (r.Next(3) > 0)
                        using (
                            c.InHole(Box(x + w * (.2f + i * .38f), y - h + 34 * s, w * .2f, 38 * s, 5), "#FFDD92", 4)
                        )
                            c.Ink(
                                Line(x + w * (.3f + i * .38f), y - h, x + w * (.3f + i * .38f), y + 90),
                                Colour.Bark,
                                3,
                                .7f
                            );
            // The 4 keeps neighbouring walls apart; eaves still overlap, the later house on top.
            x += w + 4;
        }
    }
}
