/*
 * Draws the lizard's parts for the puppet in DayStreet, one part per call to Draw. Each shape is
 * laid out about (0, 0), the joint where the puppet fastens it, so shifting a drawing also shifts
 * the point it turns on. Within a part, later cuts lie on top of earlier ones.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Windows;

/// <summary>The parts of a lizard with a straw hat and two maracas. Each is drawn about its joint.</summary>
static class LizardFigure
{
    const string Skin = Colour.Leaf;

    public static void Draw(SKCanvas c, string part)
    {
        switch (part)
        {
            case "tail":
                var curl = Strip(D("M0 0 C70 16 120 -16 112 -60 C104 -94 60 -84 70 -58"), 21);
                c.Cut(curl, Tone(Skin, -.14f), 4, Stripes(Tone(Skin, .3f), 7, 22, 30, .5f));
                break;
            case "legs":
                DrawLegs(c);
                break;
            case "body":
                var belly = Blob(0, -130, 34, -116, 52, -50, 36, 2, 0, 12, -36, 2, -52, -50, -34, -116);
                c.Cut(belly, Skin, 6, Dots(Tone(Skin, -.22f), 6, 26, .5f));
                c.Cut(Oval(0, -50, 30, 46), Tone(Skin, .5f), 2.5f, Stripes(Tone(Skin, .2f), 3, 16, 90, .5f));
                break;
            case "head":
                DrawHead(c);
                break;
            // Both arms land here, and so would an unknown name; only the colour of the maraca
            // tells armL from the rest. The brad comes last, to lie on top of the joint.
            default:
                c.Cut(Strip(D("M0 0 Q4 26 0 52"), 17), Tone(Skin, -.1f), 3);
                DrawMaraca(c, part == "armL" ? Colour.Coral : Colour.Marigold);
                c.Brad(0, 0, 5);
                break;
        }
    }

    static void DrawLegs(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(Line(side * 26, -44, side * 34, -10), 20), Tone(Skin, -.1f), 3);
            // The toes are joined before cutting, so they make one piece of paper instead of three
            // overlapping ones.
            var toes = Join(
                Strip(Line(side * 34, -8, side * 62, -4), 12),
                Strip(Line(side * 34, -8, side * 46, 4), 12),
                Strip(Line(side * 34, -8, side * 20, 2), 12)
            );
            c.Cut(toes, Skin, 3);
        }
    }

    static void DrawHead(SKCanvas c)
    {
        var head = Blob(0, -92, 40, -88, 66, -66, 84, -26, 46, 6, 0, 12, -46, 6, -84, -26, -66, -66, -40, -88);
        c.Cut(head, Skin, 6, Dots(Tone(Skin, -.22f), 5, 30, .4f));
        // Eye grounds at 40 to either side and -62; the puppet's face part is fastened at that
        // height.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 40, -62, 28), Tone(Skin, .3f), 3);
        // Cut after the head, so the brim covers the top of the skull.
        var hat = D("M-92 -86 Q0 -60 92 -88 Q60 -112 40 -112 Q30 -160 0 -160 Q-30 -160 -40 -112 Q-64 -112 -92 -86Z");
        c.Cut(hat, Tone(Colour.Marigold, .2f), 6, Check(Tone(Colour.Marigold, -.25f), 14, .4f));
        c.Cut(D("M-42 -112 Q0 -96 42 -112 L39 -98 Q0 -82 -40 -98Z"), Colour.Coral, 3);
    }

    static void DrawMaraca(SKCanvas c, string colour)
    {
        // The stick starts at 56, just past the arm's end at 52, and its lower end at 90
        // disappears under the gourd, which begins at 82.
        c.Cut(Strip(Line(0, 56, 0, 90), 10), Colour.Kraft, 3);
        c.Cut(Oval(0, 110, 24, 28), colour, 5, Stripes(Colour.Cream, 6, 18, 90, .7f));
    }
}
