/*
 * Makes the paints and sticker images of the skull from a name and a colour. Brush turns a name
 * into an IPaint; for Beads and Vine that is a Garland, which sets little pictures one after
 * another along the finger's way. Sticker puts the drawing of DrawSticker into an image, while the
 * tool icons call DrawSticker directly. The colour is fixed when a paint or image is made, so
 * another colour needs another one.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Brushes that leave more than a line, and things to press on.</summary>
static class SkullTools
{
    /// <summary>A plain line.</summary>
    public const string Marker = "Marker";

    const float PenWidth = 25;

    // From one leaf to the next, and so long is the stem between them.
    const float VineStep = 26;

    /// <summary>
    /// Marker must stay first, as the room begins with it. Chalk has no case of its own in Brush
    /// and comes from the default.
    /// </summary>
    public static IReadOnlyList<string> Brushes { get; } = [Marker, "Chalk", "Beads", "Vine"];
    public static IReadOnlyList<string> Stickers { get; } = ["Flower", "Heart", "Star"];

    public static IPaint Brush(string name, string colour) =>
        name switch
        {
            Marker => new FeltPen(colour, PenWidth),
            "Beads" => new Garland(
                36,
                0,
                Garland.Link(22, c => ArtWorks.Dot(c, 0, 0, 16, colour)),
                Garland.Link(16, c => ArtWorks.Dot(c, 0, 0, 11, Tone(colour, .45f)))
            ),
            // A blossom looks right whichever way the finger goes on. The stem comes out from under it.
            "Vine" => new Garland(
                VineStep,
                0,
                Garland.Link(
                    36,
                    c =>
                    {
                        // Four links make a vine, so a blossom comes every 4 * 26 = 104 pixels.
                        // Its stem is drawn first, so that the petals cover it. The leaf after it
                        // has a stem of only 6, as it is painted later and a longer one would run
                        // across the blossom.
                        DrawStem(c, VineStep);
                        DrawBlossom(c, colour, .62f);
                    }
                ),
                Garland.Link(46, c => DrawLeaf(c, Colour.Leaf, stem: VineStep - 20)),
                Garland.Link(46, c => DrawLeaf(c, Colour.Moss, stem: VineStep)),
                Garland.Link(46, c => DrawLeaf(c, Colour.Leaf, stem: VineStep))
            ),
            _ => new Chalk(colour),
        };

    /// <summary>
    /// 80 each way gives an image of 160 by 160, with room for the star's 62 and the blossom's 1.5
    /// * 40 = 60.
    /// </summary>
    public static SKImage Sticker(string name, string colour) => Garland.Link(80, c => DrawSticker(c, name, colour));

    public static void DrawSticker(SKCanvas c, string name, string colour)
    {
        switch (name)
        {
            case "Heart":
                var heart = D(
                    "M0 52 C-80 0 -70 -60 -32 -62 C-10 -62 0 -46 0 -34 C0 -46 10 -62 32 -62 C70 -60 80 0 0 52Z"
                );
                c.Cut(heart, colour, 5);
                c.Cut(Move(heart, 0, -2, .52f), Tone(colour, .4f), 2);
                break;
            case "Star":
                c.Cut(Star(0, 0, 62), colour, 5);
                c.Cut(Star(0, 0, 30), Tone(colour, .4f), 2);
                break;
            default:
                DrawBlossom(c, colour, 1.5f);
                break;
        }
    }

    static void DrawBlossom(SKCanvas c, string colour, float size)
    {
        using var _ = c.At(0, 0, size);
        c.Cut(Scallop(0, 0, 40, 7, .15f), colour, 4);
        c.Cut(Scallop(0, 0, 23, 7, .14f), Tone(colour, .35f), 2);
        c.Cut(Oval(0, 0, 10), Colour.Marigold, 1.5f);
    }

    static void DrawLeaf(SKCanvas c, string colour, float stem)
    {
        using (c.At(0, 2, rot: 52))
            c.Fill(Backdrop.LeafShape(42, 14), colour);
        // The leaf's turn has ended by now, so the stem stays upright. Garland turns a link until
        // its top points where the finger goes; down is therefore the way back.
        DrawStem(c, stem);
    }

    // Back to the leaf before.
    static void DrawStem(SKCanvas c, float length) => c.Ink(D($"M0 {length} V0"), Colour.Moss, 7);
}
