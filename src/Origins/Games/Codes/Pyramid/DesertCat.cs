/*
 * Builds the cat as a puppet of paper parts, each hanging on a parent and drawn by its own method
 * around its own zero point. Two motions are added to it as text. PyramidGame plays motions by
 * name, "knead" between rows and after a wrong number, "stretch" during the sneeze, so a name
 * changed here must change there as well.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>The cat who watches over the building site, with a broad collar and one earring.</summary>
static class DesertCat
{
    /// <summary>
    /// The other shades of fur are toned from this one, so a new colour here recolours the whole
    /// cat.
    /// </summary>
    const string Fur = "#6A5A8C";

    /// <summary>
    /// Stands above Front, which needs it while the static fields are being set.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("desert cat", zoom: 1.4f);

    /// <summary>
    /// A block starts with a name and a length, then each line moves one part through pairs of time
    /// and value. In "knead", armL is at 30 when armR is at -6, and they swap at .3, .5, .7 and .9
    /// before both rest at 1.2. The part names must match those given to Front.
    /// </summary>
    const string Motions = """
        knead 1.6s
          armL         .1:30 .3:-6 .5:30 .7:-6 .9:30 1.2:0
          armR         .1:-6 .3:30 .5:-6 .7:30 .9:-6 1.2:0
          eyes         .1:happy 1.4:open
          tail         .3:16! .8:-12 1.2:14 1.6:0
        stretch 2s
          body.squash  .3:.78 .9:.8 1.3:1.14! 2:1
          arms         .3:60! 1:70 1.4:0
          tail         .3:-30! 1:-34 1.5:10! 2:0
          eyes         .2:shut 1.3:open
          mouth        .3:o 1.2:smile
        """;

    /// <summary>
    /// A part moves with its parent, so eyes and mouth follow the face, and the face the head. The
    /// number after the place is the layer: the tail at -3 lies behind the body at 0, the eyes at 7
    /// lie on the muzzle at 6. The eyes' place, -66, and their distance, 45, match the pale ovals
    /// in DrawMuzzle; move them together.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Desert cat", sheet)
        .Ground(150)
        .Knowing(Motions)
        .Part("root")
        .Part("body", "root", (0, -4), 0, (c, _) => DrawBody(c), lift: 7)
        .Part("tail", "body", (66, -6), -3, (c, _) => DrawTail(c), late: .08f, loose: .5f, sway: 3, lift: 5)
        .Pair("arm", "body", (56, -110), 3, (c, _) => DrawPaw(c), rest: 14)
        .Part("head", "body", (0, -150), 5, (c, _) => DrawHead(c), lift: 7)
        .Part("face", "head", (0, 0), 6, (c, _) => DrawMuzzle(c), limit: (-8, 8), soft: true)
        .Part("eyes", "face", (0, -66), 7, Faces.Pair(45, 17, 1.6f, 1.9f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, -18), 8, Faces.Mouth(13), Faces.Mouths, lift: 0, soft: true);

    static void DrawBody(SKCanvas c)
    {
        c.Cut(
            Blob(0, -176, 48, -160, 84, -60, 74, 2, 0, 10, -74, 2, -84, -60, -48, -160),
            Fur,
            7,
            Leaves(Tone(Fur, -.25f), 34, .3f)
        );
        c.Cut(Blob(0, -100, 34, -80, 40, -20, 0, 0, -40, -20, -34, -80), Tone(Fur, .4f), 3);
        var collar = D("M-64 -164 Q0 -130 64 -164 Q86 -92 0 -70 Q-86 -92 -64 -164Z");
        c.Cut(collar, Colour.Marigold, 4);
        c.Save();
        c.ClipPath(collar, SKClipOperation.Intersect, true);
        // The rings run from -90 to 90, beyond the collar, and the clip trims them to its outline.
        // The clip must be undone before the jewel, which hangs over the lower edge and would lose
        // its bottom.
        for (var ring = 0; ring < 3; ring++)
            c.Ink(
                D($"M-90 {-160 + ring * 20} Q0 {-100 + ring * 22} 90 {-160 + ring * 20}"),
                ring == 1 ? Colour.Coral : Colour.Teal,
                10,
                .95f
            );
        c.Restore();
        c.Cut(Oval(0, -72, 12), Colour.Coral, 3);
    }

    static void DrawTail(SKCanvas c) =>
        c.Cut(
            Strip(D("M0 0 C70 10 110 -40 92 -110 C84 -140 104 -160 126 -158"), 24),
            Tone(Fur, -.12f),
            4,
            Stripes(Colour.Marigold, 7, 40, 20, .7f)
        );

    /// <summary>
    /// The arm hangs down from zero, where it is pinned to the body; the brad comes last to lie on
    /// top.
    /// </summary>
    static void DrawPaw(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 V66"), 34), Tone(Fur, -.1f), 4);
        c.Cut(Oval(0, 78, 22, 19), Tone(Fur, .35f), 3);
        c.Brad(0, 0, 5);
    }

    static void DrawHead(SKCanvas c)
    {
        // Ears come before the head, which covers their lower ends. Multiplying x by side mirrors
        // the one shape.
        foreach (var side in (int[])[-1, 1])
            using (c.At(side * 60, -118))
            {
                c.Cut(Poly(12, side * -38, 24, side * 26, -78, side * 40, 0), Fur, 4);
                c.Cut(Poly(8, side * -20, 10, side * 18, -48, side * 20, 0), Colour.Rose, 2);
            }
        // Sits on the outer edge of the right ear only, so it is outside the loop.
        c.Cut(Minus(Oval(96, -152, 15), Oval(96, -152, 8)), Colour.Marigold, 2);
        c.Cut(
            Blob(0, -142, 64, -132, 112, -66, 82, -8, 0, 8, -82, -8, -112, -66, -64, -132),
            Fur,
            7,
            Leaves(Tone(Fur, -.25f), 38, .25f)
        );
        c.Cut(D("M0 -150 L16 -122 L0 -94 L-16 -122Z"), Colour.Marigold, 3);
    }

    static void DrawMuzzle(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 45, -66, 34, 27), Colour.Egg, 2);
        c.Cut(Blob(0, -50, 34, -28, 22, 0, 0, 4, -22, 0, -34, -28), Tone(Fur, .5f), 2);
        c.Cut(Poly(5, -13, -44, 13, -44, 0, -30), Colour.Coral, 2, null, .2f);
        foreach (var side in (int[])[-1, 1])
            c.Ink(D($"M{side * 42} -26 l{side * 44} -8 M{side * 42} -16 l{side * 42} 6"), Colour.Cream, 3, .7f);
    }
}
