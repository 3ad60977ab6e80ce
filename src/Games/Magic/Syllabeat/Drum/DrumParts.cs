/*
 * Draws a drum, a cymbal and a podium from paper shapes around a given point, each layer over the
 * last. Bandstand uses Podium in its scenery, and Cymbals for the one sprite that BandBot pins to
 * both arms. Drum draws legs, hoop, skin and picture in one go, sized mostly by r.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>Syllable drum, drumstick and music sheet.</summary>
static class DrumParts
{
    /// <summary>
    /// Big drum on a stand, seen from the front; (x, y) = middle of the skin, r = radius. hit 0..1 presses the
    /// skin.
    /// </summary>
    public static void Drum(SKCanvas c, float x, float y, float r, string pic, string col = Colour.Teal, float hit = 0)
    {
        foreach (int k in new[] { -1, 1 })
        {
            c.Ground(x + k * r * .78f, y + r * 1.3f, 130);
            c.Cut(
                Strip(D($"M{x + k * r * .5f} {y + r * .8f} L{x + k * r * .8f} {y + r * 1.28f}"), 30),
                Colour.Bark,
                7,
                Wood(Colour.Ink, 8, .3f, true)
            );
        }
        c.Cut(
            Scallop(x, y, r * 1.2f, 24, .015f),
            Colour.Marigold,
            14,
            Stripes(Tone(Colour.Marigold, -.22f), 6, 26, 0, .4f)
        );
        c.Cut(Oval(x, y, r * 1.1f), col, 4);
        for (int i = 0; i < 12; i++)
        {
            // The angle in radians, for the sine and cosine. The plate is turned by the same angle
            // in degrees plus 90, to stand along the radius: plate 0 sits at 15 and is turned by
            // 105.
            float t = (i * 30 + 15) / 57.3f;
            c.Cut(
                Move(
                    Poly(5, -20, -13, 20, -13, 13, 14, -13, 14),
                    x + MathF.Cos(t) * r * 1.1f,
                    y + MathF.Sin(t) * r * 1.1f,
                    r / 260,
                    i * 30 + 105
                ),
                Colour.Cream,
                4
            );
            c.Brad(x + MathF.Cos(t) * r * 1.1f, y + MathF.Sin(t) * r * 1.1f, r * .02f);
        }
        // From hit 0 to 1 the hole deepens from 8 to 22, the rings grow wider and darker, and the
        // picture shrinks by 6 percent, so the skin seems to give way.
        using (c.InHole(Oval(x, y, r), "#FFF0D2", 8 + hit * 14))
        {
            for (int i = 1; i < 4; i++)
                c.Ink(Oval(x, y, r * (.3f + i * .17f + hit * .05f)), Colour.Kraft, 5 + hit * 5, .24f + hit * .3f);
        }
        c.Sticker(pic, x, y, r * 1.16f * (1 - hit * .06f), -3, 7);
    }

    /// <summary>One cymbal; a bot holds it at its hand. 55 × 120.</summary>
    public static void Cymbals(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Oval(0, 0, 27, 58), Colour.Marigold, 6, Stripes(Tone(Colour.Marigold, -.25f), 3, 14, 90, .5f));
        c.Cut(Oval(0, 0, 11, 21), Colour.Coral, 3);
    }

    /// <summary>Round bandstand; (x, y) = middle of its upper edge.</summary>
    public static void Podium(SKCanvas c, float x, float y, float w, float h, string col, string trim)
    {
        // The curve's lowest point is halfway between its ends at .7 and its control point at 1.3,
        // so the front is exactly h high in the middle: 1040 + 120 = 1160 on the bandstand.
        c.Cut(
            D($"M{x - w / 2} {y} V{y + h * .7f} Q{x} {y + h * 1.3f} {x + w / 2} {y + h * .7f} V{y}Z"),
            col,
            12,
            Stripes(Tone(col, .3f), 26, 70, 0, .45f)
        );
        // Drawn last, to cover the straight upper edge of the front.
        c.Cut(Oval(x, y, w / 2 + 22, w * .085f), trim, 8, Wood(Colour.Bark, 14, .25f));
    }
}
