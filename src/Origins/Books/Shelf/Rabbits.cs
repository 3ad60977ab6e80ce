/*
 * Builds a rabbit from a coat, an ear and a jumper, so that books share one shape and differ in
 * colours. Of puts Ear and Nose into the callbacks of a Fellow, which run when it is drawn.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>What all rabbits have in common, whichever book they live in.</summary>
static class Rabbits
{
    /// <summary>
    /// Without otherEar both ears take the coat's colour. Without a jumper both Sleeve and Clothes
    /// are null; with one, its stripes are cut to the trunk.
    /// </summary>
    public static Fellow Of(string coat, string? otherEar = null, string? jumper = null) =>
        new(coat)
        {
            Eye = 14,
            Sleeve = jumper,
            Behind = (c, back) =>
            {
                using (c.At(-34, -46, rot: -14))
                    Ear(c, coat, back);
                using (c.At(34, -44, rot: 24))
                    Ear(c, otherEar ?? coat, back);
            },
            Snout = Nose,
            Clothes =
                jumper == null
                    ? null
                    : (c, trunk) =>
                        c.Cut(
                            And(trunk, Box(-120, -200, 240, 160, 6)),
                            jumper,
                            2,
                            Stripes(Tone(jumper, .35f), 8, 26, 90, .8f)
                        ),
            Tail = c => c.Cut(Leafy(0, 0, 20, 18, 8, 3), Tone(coat, .3f), 3),
        };

    public static void Ear(SKCanvas c, string colour, bool back = false)
    {
        c.Cut(D("M-20 8 C-34 -50 -22 -112 0 -118 C22 -112 34 -50 20 8Z"), colour, 4);
        // Seen from behind, an ear shows no pink.
        if (!back)
            c.Cut(D("M-9 -6 C-16 -46 -10 -88 0 -94 C10 -88 16 -46 9 -6Z"), Colour.Rose, 1.5f);
    }

    public static void Nose(SKCanvas c, Pose p)
    {
        // The lips come first, so that the nose lies over them.
        Faces.Lips(c, 0, 12, 11, p.Mouth);
        c.Cut(Poly(4, -9, -6, 9, -6, 0, 5), Colour.Coral, 1.5f);
    }
}
