/*
 * Defines the book and the drawings that its pages share. Book ties each page's words to the
 * method that paints it; the methods are handed over as delegates, so building the field paints
 * nothing. Shop draws its front with Sign and its window with Bun, and Sign either marks the
 * missing letter or calls Bun to fill the gap. LetterO, Bun, Bug and Shop move the canvas to their
 * own origin in a using scope that lasts until they return, so they can be drawn at different
 * places and sizes.
 */
namespace Corvanta.PictureBooks;

/// <summary>
/// Pip the finch looks for the letter that has dropped out of a sign, and lets it lie.
/// </summary>
public static partial class LostO
{
    /// <summary>
    /// The order of entries is the order of the story. Only this list links a text to its picture,
    /// so when pages are moved or renumbered the words and the method have to travel together.
    /// </summary>
    public static readonly PictureBook Book = new(
        "LostO",
        "o",
        Colour.Teal,
        Cover,
        Sheet,
        new("The shop has|lost its o.", 70, 470, Page1),
        new("\u201CI can get it!\u201D|said Pip.", 120, 300, Page2, 104),
        new("Is it on top|of the hill?", 110, 440, Page3) { Lamp = (0.6f, 0.2f, 0.8f) },
        new("No. It is|the sun.", 1260, 250, Page4, 108) { Lamp = (0.32f, 0.3f, 0.9f) },
        new("Is it in|the pond?", 120, 170, Page5, 108),
        new("No. It is|a frog.", 1180, 130, Page6, 108),
        new("Is it in the log?|Yes!", 96, 300, Page7),
        new("But a bug is|in bed in it.", 1180, 330, Page8, 98) { Lamp = (0.34f, 0.3f, 0.9f) },
        new("Shh! Pip lets|the bug nap.", 130, 330, Page9, 100) { Lamp = (0.7f, 0.2f, 0.7f) },
        new("Now the shop|has a bun. Yum!", 70, 890, Page10)
    )
    {
        Otherwise = "no now of",
    };

    /// <summary>
    /// The backdrop is 1000 wide, about half of a story page's 1960. The big letter comes before
    /// Pip, who stands on its lower arc, hence ground: false.
    /// </summary>
    static void Cover(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1000, 1240, 0), Colour.Teal, 0, Rays(480, 700, Tone(Colour.Teal, .16f), 20, .5f), 0, .4f);
        c.Torn(
            Blob(-80, 990, 300, 930, 620, 990, 1040, 940, 1040, 1300, -80, 1300),
            Colour.Pine,
            12,
            9,
            Leaves(Colour.Moss, 60, .4f)
        );
        LetterO(c, 480, 700, 330, 12, 18);
        Pip.Draw(c, 480, 900, 1.9f, Mood(mouth: "open", lx: .4f).Turn("wingL", 60).Turn("wingR", -60), ground: false);
        c.Word("The Lost", 388, 250, 156, Colour.Cream, lift: 5);
        // This ring is the last letter of the title and is not part of the Word call. Its place
        // and radius are set by hand, so adjust them if the title's size or position changes.
        LetterO(c, 858, 206, 52, -10, 5);
    }

    // The sign is still waiting for something round.
    static void Sheet(SKCanvas c)
    {
        // The gap comes from the two fixed word positions, not from Sign, so a change to Sign's
        // spacing does not reach this drawing. Coordinates are centred on x = 0 and go upwards as
        // negative y.
        c.Ink(Box(-340, -760, 680, 330, 30), Colour.Bark, 9, .8f);
        c.Word("sh", -190, -530, 190, Colour.Bark, lift: 0);
        c.Word("p", 225, -530, 190, Colour.Bark, lift: 0);
        Pip.Draw(c, 250, -60, 1.1f, Mood(mouth: "open", lx: -.6f, ly: -1).Turn("wingL", 120));
    }

    /// <summary>The letter itself: a coral ring with cream stitches.</summary>
    public static void LetterO(SKCanvas c, float x, float y, float r, float rot = 0, float lift = 6, float sy = 1)
    {
        using var _ = c.At(x, y, rot: rot);
        // The scale comes after the turn is set, so sy squashes the letter along its own upright
        // axis and not the page's. Page8 uses .86 to make a bed of it.
        c.Scale(1, sy);
        // Measures are multiples of r, so the letter looks alike from 52 in the title to 330 on
        // the cover. The opening is .5 r by .56 r, which leaves a band about half of r thick all
        // round.
        c.Cut(
            Minus(Oval(0, 0, r, r * 1.04f), Oval(0, 0, r * .5f, r * .56f)),
            Colour.Coral,
            lift,
            Dots(Tone(Colour.Coral, .3f), r * .035f, r * .24f, .6f)
        );
        // Sixteen turns of 22.5 degrees make a full circle. Each stitch is drawn at the top, from
        // .8 r to .68 r out, which stays within the band, and the turned canvas puts it in place.
        for (int i = 0; i < 16; i++)
            using (c.At(0, 0, rot: i * 22.5f))
                c.Fill(Box(-r * .022f, -r * .8f, r * .044f, r * .12f, r * .02f), Colour.Cream, .9f);
    }

    /// <summary>A ring bun with seeds.</summary>
    public static void Bun(SKCanvas c, float x, float y, float r, float rot = 0, int bites = 0)
    {
        using var _ = c.At(x, y, rot: rot);
        var p = Minus(Leafy(0, 0, r, r * .98f, 12, 7, .02f), Oval(0, 0, r * .34f));
        // Bites are taken from the dough before anything is painted, so the glaze cut from p loses
        // them too. The first is centred at (.9 r, -.5 r), the second at (.64 r, -.8 r), both
        // close to the rim. Zero leaves the bun whole.
        for (int i = 0; i < bites; i++)
            p = Minus(p, Oval(r * (.9f - i * .26f), -r * (.5f + i * .3f), r * .3f));
        c.Cut(p, "#C07B3C", r * .07f);
        // The glaze is smaller than the dough and shifted slightly up and left, with a wider hole,
        // so a darker rim shows inside and out. And with p keeps it off the bites.
        var top = And(p, Minus(Oval(-r * .03f, -r * .05f, r * .86f), Oval(0, 0, r * .42f)));
        c.Cut(top, "#E0A45A", r * .03f);
        // The fixed seed gives the same scatter at each drawing. The random number is taken before
        // the Contains test, so a bite drops the seeds it hits without moving the others.
        var q = new Random(4);
        for (int i = 0; i < 26; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the seeds around the ring without
            // lining them up in spokes. Distances run from .52 r to .8 r.
            float a = i * 2.4f;
            float d = r * (.52f + .28f * q.NextSingle());
            float sx = d * MathF.Cos(a);
            float sy = d * MathF.Sin(a);
            if (top.Contains(sx, sy))
                using (c.At(sx, sy, rot: i * 47))
                    c.Fill(Oval(0, 0, r * .06f, r * .033f), Colour.Cream);
        }
    }

    /// <summary>The sleeper: a small green beetle in a nightcap, without and with bed. 160 × 160.</summary>
    public static void Bug(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "shut",
        string mouth = "smile",
        bool cap = true
    )
    {
        using var _ = c.At(x, y, s);
        // k mirrors the three legs to both sides. They come before the body so that it overlaps
        // their inner ends.
        foreach (int k in new[] { -1, 1 })
            for (int i = 0; i < 3; i++)
                c.Cut(Strip(D($"M{k * 40} {-30 + i * 22} L{k * 66} {-22 + i * 24}"), 9), Colour.Pine, 2);
        c.Cut(Oval(0, -22, 56, 50), Colour.Moss, 5, Dots(Tone(Colour.Leaf, .3f), 8, 32, .9f));
        c.Ink(D("M0 -70 V26"), Colour.Pine, 4, .6f);
        // The feelers start at y -104, just inside the head's upper edge, and must be drawn before
        // the head so that it hides their roots.
        if (!cap)
            foreach (int k in new[] { -1, 1 })
            {
                c.Cut(Strip(D($"M{k * 16} -104 Q{k * 22} -130 {k * 38} -134"), 6), Colour.Pine, 2);
                c.Cut(Oval(k * 38, -134, 8), Colour.Marigold, 2);
            }
        c.Cut(Oval(0, -70, 48, 42), Tone(Colour.Leaf, .34f), 4);
        Faces.Blush(c, -32, -56, 8);
        Faces.Blush(c, 32, -56, 8);
        Faces.Eye(c, -18, -68, 10.5f, eyes);
        Faces.Eye(c, 18, -68, 10.5f, eyes);
        Faces.Lips(c, 0, -52, 9, mouth);
        // The cap goes on after the face. Its hem stays around y -84 and above, clear of the eyes
        // at -68, and the bobble sits on its hanging tip.
        if (cap)
        {
            c.Cut(
                D("M-46 -84 C-36 -130 16 -146 66 -116 C82 -104 84 -86 80 -74 C62 -94 48 -92 44 -84 Q0 -100 -46 -84Z"),
                Colour.Lilac,
                4,
                Stripes(Colour.Cream, 7, 20, 20, .7f)
            );
            c.Cut(Oval(80, -68, 11), Colour.Cream, 3);
        }
    }

    /// <summary>
    /// The bun shop, which has lost its letter. 930 × 940.
    /// </summary>
    public static void Shop(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 4, 900);
        c.Cut(Poly(6, -430, -900, 430, -900, 424, 4, -424, 4), "#F8E2BE", 14, Stripes("#F3CDA4", 26, 70, 0, .6f));
        c.Cut(Box(-462, -926, 924, 46, 10), Colour.Plum, 8, Dots(Colour.Rose, 5, 34, .6f));
        c.Cut(Box(-410, -852, 820, 268, 26), Colour.Cream, 10);
        c.Cut(Box(-392, -834, 784, 232, 18), Colour.Teal, 3, Wood(Tone(Colour.Teal, -.25f), 22, .35f));
        // Sign is called without bun, so the shop shows the gap wherever it is drawn; Page10
        // paints the filled sign itself.
        Sign(c, 0, -668, 196);
        // window with the buns, door
        c.Cut(Box(-390, -424, 430, 350, 16), Colour.Plum, 6);
        using (c.InHole(Box(-372, -406, 394, 314, 8), "#FFE3A6", 12))
        {
            c.Cut(Box(-380, -340, 420, 12, 5), Colour.Bark, 4);
            // Bun centres are 92 apart with a radius of 41, which leaves 10 between them and keeps
            // all four within the window. Odd ones hang 14 lower.
            for (int i = 0; i < 4; i++)
            {
                c.Thread(-318 + i * 92, -334, -292);
                Bun(c, -318 + i * 92, -254 + i % 2 * 14, 41, i * 40);
            }
            Folk.Bust(c, -190, -88, 1.02f, 9, Mood("wide", "o", lx: -.5f));
        }
        c.Cut(D("M110 4 V-300 Q112 -412 240 -414 Q368 -412 370 -300 V4Z"), Colour.Cream, 6);
        c.Cut(
            D("M134 4 V-296 Q138 -386 240 -388 Q342 -386 346 -296 V4Z"),
            Colour.Coral,
            3,
            Stripes(Tone(Colour.Coral, -.22f), 4, 42, 0, .5f)
        );
        c.Hole(Oval(240, -286, 54), "#FFE3A6", 6);
        c.Brad(318, -150, 10);
        // Eleven panels of 80 run from -440 to 440, and the odd number puts coral at both ends.
        // They reach down to -432, just above the window frame at -424, and the rail below has to
        // follow them to cover their tops.
        for (int i = 0; i < 11; i++)
        {
            float a = -440 + i * 80;
            c.Cut(
                D($"M{a} -562 H{a + 80} V-470 Q{a + 80} -432 {a + 40} -432 Q{a} -432 {a} -470Z"),
                i % 2 == 0 ? Colour.Coral : Colour.Cream,
                9
            );
        }
        c.Cut(Box(-452, -578, 904, 26, 8), Colour.Plum, 6);
    }

    /// <summary>The letters s h p, with a gap or a bun between them. The middle of the base line is at (x, y).</summary>
    public static void Sign(SKCanvas c, float x, float y, float size, bool bun = false)
    {
        // The widths of both words plus the gap are measured first so that the whole sign is
        // centred on x. Each word is then placed by its left edge, hence center: false. This holds
        // as long as Word draws with the font measured here.
        using var f = Font(size);
        float gap = size * .62f;
        float a = f.MeasureText("sh");
        float b = f.MeasureText("p");
        float x0 = x - (a + gap + b) / 2;
        c.Word("sh", x0, y, size, Colour.Cream, lift: size * .02f, center: false);
        c.Word("p", x0 + a + gap, y, size, Colour.Cream, lift: size * .02f, center: false);
        float ox = x0 + a + gap * .5f;
        float oy = y - size * .265f;
        // At size 196 the gap is about 121.5 and the ring about 106 across, so some 8 units stay
        // free on each side. The bun is a tenth larger and still fits.
        float r = size * .27f;
        if (!bun)
        {
            // The empty place is a faint ring with a dark dot above and below, at .76 r, inside
            // the ring's band. The stitched outline lies just outside it.
            c.Fill(Minus(Oval(ox, oy, r, r * 1.04f), Oval(ox, oy, r * .5f, r * .54f)), "#9BD2CB", .3f);
            foreach (int k in new[] { -1, 1 })
            {
                c.Fill(Oval(ox, oy + k * r * .76f, size * .022f), Colour.Ink, .8f);
            }
            c.Stitch(Oval(ox, oy, r * 1.02f, r * 1.06f), Colour.Cream, size * .016f, size * .05f, size * .055f);
        }
        else
            Bun(c, ox, oy, r * 1.1f, 12);
    }
}
