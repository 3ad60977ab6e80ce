/*
 * Draws the pieces of the mud garden around their own middle, and names the sound that belongs to
 * each. The names tie things together: Draw chooses the picture by them, while Garden uses them to
 * find sounds and movements. A new piece therefore needs its name here both as a key and as a
 * case.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What grows and crawls in a garden of mud.</summary>
static class GardenPieces
{
    /// <summary>By name, with the sound of each.</summary>
    public static readonly IReadOnlyDictionary<string, string> Sounds = new Dictionary<string, string>
    {
        ["Bloom"] = "FLOWER",
        ["Grass"] = "GRASS",
        ["Rock"] = "ROCK",
        ["Beetle"] = "BEETLE",
        ["Worm"] = "WORM",
        ["Puddle"] = "SPLASH",
    };

    /// <summary>
    /// The chosen colour shows only in the bloom's petals and the beetle's shell; the other pieces
    /// keep fixed colours.
    /// </summary>
    public static void Draw(SKCanvas c, string name, string colour)
    {
        switch (name)
        {
            case "Bloom":
                // The stem comes first, so that the leaves and the flower cover it where they
                // meet.
                c.Ink(D("M0 92 C-8 50 6 20 0 -20"), Colour.Moss, 12);
                c.Cut(
                    Join(
                        Move(Backdrop.LeafShape(70, 20), 0, 70, 1, 52),
                        Move(Backdrop.LeafShape(70, 20), 0, 60, 1, -52)
                    ),
                    Colour.Leaf,
                    4
                );
                c.Cut(Scallop(0, -36, 56, 8, .15f), colour, 6);
                c.Cut(Oval(0, -36, 22), Colour.Marigold, 3);
                Look.Cast.Faces.Eye(c, -8, -40, 4, "open");
                Look.Cast.Faces.Eye(c, 8, -40, 4, "open");
                break;
            case "Grass":
                Props.Grass(c, 0, 70, 1.5f, Colour.Leaf, 7);
                break;
            case "Rock":
                c.Cut(Blob(-80, 36, -50, -34, 20, -46, 76, -6, 70, 44, 0, 56), "#A9A0B8", 7, Flecks("#C7C0D0", 26, 5));
                c.Cut(Blob(-20, 40, 10, 4, 60, 14, 74, 46), "#8C849C", 3);
                break;
            case "Beetle":
                // Legs go under the body, and the shell after the head, so that it overlaps the
                // neck.
                c.Ink(
                    D("M-50 -20 L-76 -36 M-52 6 H-84 M-46 30 L-74 48 M50 -20 L76 -36 M52 6 H84 M46 30 L74 48"),
                    Colour.Ink,
                    8
                );
                c.Cut(Oval(0, -46, 34, 28), Colour.Ink, 5);
                c.Cut(Oval(0, 8, 56, 58), colour, 7);
                c.Ink(D("M0 -46 V64"), Colour.Ink, 6);
                foreach (var (x, y) in new[] { (-26f, -8f), (26f, -8f), (-22f, 32f), (22f, 32f) })
                    c.Fill(Oval(x, y, 10), Colour.Ink);
                c.BothSides(() => c.Fill(Oval(13, -52, 7), Colour.Cream));
                break;
            case "Worm":
                c.Cut(
                    Strip(D("M-84 30 C-60 -40 -30 -40 -10 10 C10 56 40 50 64 -24"), 34),
                    Colour.Rose,
                    6,
                    Stripes(Tone(Colour.Rose, -.2f), 5, 20, 0, .5f)
                );
                // Both eyes sit about the end of the strip, at 64, -24, which makes that end the
                // head.
                Look.Cast.Faces.Eye(c, 58, -30, 6, "open");
                Look.Cast.Faces.Eye(c, 76, -28, 6, "open");
                break;
            // Draws the puddle, and also stands in for a name without a case; looking up such a
            // name in Sounds would throw instead.
            default:
                c.Cut(Blob(-92, 6, -60, -34, 10, -40, 84, -20, 90, 20, 30, 44, -50, 40), "#7FB3C4", 2);
                c.Fill(Oval(-20, -10, 34, 9), Colour.Cream, .6f);
                break;
        }
    }
}
