/*
 * Paints the battery, socket, flask, machine and rune stone as layers of cut paper on the canvas
 * it is given. Every method first shifts the canvas with c.At, so its numbers count from the
 * middle of the foot, with heights negative. Each cut lies over the ones before it, so the order
 * of calls is the stacking order. Collider uses Socket and GameParts.Shutters, while the other
 * methods stand alone, and nothing is kept between calls.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>
/// Syllable collider: laboratory and rune version. (x, y) = middle of the foot.
/// </summary>
static class LabParts
{
    /// <summary>Battery with a syllable, 170 x 250. lit = connected (rays, green bars).</summary>
    public static void Battery(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        string col,
        bool lit = false,
        float rot = 0,
        bool shadow = true
    )
    {
        using var _ = c.At(x, y, s, rot);
        if (shadow)
            c.Ground(0, 0, 190);
        // The cap reaches down to -214, past the body's top edge at -228, so it is cut first and
        // the body covers its lower end.
        c.Cut(Box(-32, -258, 64, 44, 10), lit ? Colour.Marigold : Tone(Colour.Kraft, .2f), 4);
        c.Cut(Box(-84, -228, 168, 228, 30), col, 9, Stripes(Tone(col, .28f), 10, 34, 0, .45f));
        c.Cut(D("M-84 -176 V-200 Q-84 -228 -54 -228 H54 Q84 -228 84 -200 V-176 Q0 -160 -84 -176Z"), Tone(col, -.3f), 3);
        c.Cut(D("M-84 -30 Q0 -14 84 -30 V-26 Q84 0 54 0 H-54 Q-84 0 -84 -26Z"), Tone(col, -.3f), 3);
        c.Cut(Box(-70, -162, 140, 106, 18), Colour.Cream, 4);
        using var f = Font(78);
        float w = f.MeasureText(text);
        // Width grows in step with font size, so 78 * 122 / w is the size at which the text is 122
        // wide and fits the label of 140. A width of 156 gives 61; below about 116 the size stays
        // at 82, and a width of 0 divides to infinity, which Min also brings to 82.
        float z = MathF.Min(82, 78 * 122 / w);
        c.Word(text, 0, -109 + z * .3f, z, lit ? Colour.Coral : Colour.Ink);
        c.Cut(Poly(2, 5, -217, -16, -196, -2, -196, -7, -180, 16, -201, 2, -201), Colour.Marigold, 2, null, 0);
        // The first bar is marigold even on an unconnected battery; lit fills the other two.
        for (int i = 0; i < 3; i++)
            c.Cut(Box(-46 + i * 33, -42, 26, 18, 6), lit || i == 0 ? Colour.Marigold : Tone(col, -.1f), 1.5f, null, 0);
    }

    /// <summary>Empty socket for a battery; now = its turn. 200 × 290.</summary>
    public static void Socket(SKCanvas c, float x, float y, float s, string col, bool now = false)
    {
        using var _ = c.At(x, y, s);
        // This sheet is 11 wider on each side and 12 at top and bottom than the cream one cut over
        // it, so only a rim of it shows.
        if (now)
            c.Cut(Box(-112, -280, 224, 308, 44), Colour.Coral, 4, Stripes(Tone(Colour.Coral, .35f), 8, 26, 45, .5f));
        c.Cut(Box(-101, -268, 202, 284, 36), Colour.Cream, 3);
        using (c.InHole(Box(-90, -258, 180, 264, 30), now ? Tone(col, .2f) : col, 10))
        {
            c.Fill(Box(-32, -256, 64, 30, 8), Colour.Cream, .28f);
            c.Ink(
                Poly(2, 14, -170, -38, -106, -4, -106, -16, -56, 40, -122, 4, -122),
                Colour.Cream,
                7,
                now ? .9f : .3f
            );
        }
    }

    /// <summary>Flask of tracing paper with coloured liquid. kind 0 round, 1 cone, 2 tube. 110 × 170.</summary>
    public static void Flask(SKCanvas c, float x, float y, float s, string col, int kind = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 90);
        // The pieces become one outline because it serves twice, as the glass and as the limit of
        // the liquid. A kind other than 0 or 1 gives the tube.
        var g = kind switch
        {
            0 => Join(Oval(0, -52, 54), Box(-17, -156, 34, 80, 4), Box(-26, -164, 52, 15, 6)),
            1 => Join(Poly(14, -14, -140, 14, -140, 62, 0, -62, 0), Box(-24, -150, 48, 14, 6)),
            _ => Join(Box(-22, -150, 44, 150, 20), Box(-30, -158, 60, 14, 6)),
        };
        c.Cut(g, "#DDEFE4", 6);
        // The liquid is what the outline and a wavy sheet have in common, so it fits each shape. T
        // mirrors the first curve: the surface rises on the left and dips as much on the right,
        // around -66, or -104 in the tube.
        c.Cut(
            And(
                g,
                D(
                    $"M-90 {(kind == 2 ? -104 : -66)} Q-30 {(kind == 2 ? -114 : -80)} 0 {(kind == 2 ? -104 : -66)} T90 {(kind == 2 ? -104 : -66)} V10 H-90Z"
                )
            ),
            col,
            2,
            Dots(Tone(col, .5f), 5, 24, .7f),
            .3f
        );
        c.Fill(Strip(D(kind == 0 ? "M-34 -66 Q-30 -86 -14 -90" : "M-10 -130 L-24 -70"), 8), Colour.Cream, .8f);
    }

    /// <summary>
    /// The machine: shutters above, a socket below each. w = 240 per syllable. Returns nothing; sockets stand at
    /// x + (i - (n-1)/2) * 236, y - 62. 910 × 830.
    /// </summary>
    public static void Collider(
        SKCanvas c,
        float x,
        float y,
        float s,
        string pic,
        float[] open,
        int now,
        string body = Colour.Coral,
        float turn = 0
    )
    {
        using var _ = c.At(x, y, s);
        // The length of open decides how many parts the machine has: one makes it 312 wide, two
        // 548, three 784.
        int n = open.Length;
        float w = n * 236 + 76;
        float h = 830;
        foreach (int k in new[] { -1, 1 })
        {
            // The middle of the dial, 96 outside the body; k mirrors it. The pipe starts 40 inside
            // the body's edge, so the body has to be cut after it to hide the join.
            float a = k * (w / 2 + 96);
            c.Cut(
                Strip(
                    D(
                        $"M{k * (w / 2 - 40)} -720 H{a - k * 70} Q{a} -720 {a} -640 V-310 Q{a} -230 {a - k * 70} -230 H{k * (w / 2 - 40)}"
                    ),
                    44
                ),
                Tone(Colour.Egg, .3f),
                8,
                Stripes(Colour.Teal, 9, 44, 0, .25f)
            );
            c.Cut(Oval(a, -476, 84), Tone(body, -.3f), 9);
            c.Cut(Oval(a, -476, 68), Colour.Cream, 3);
            using (c.At(a, -476, rot: turn * k))
            {
                for (int i = 0; i < 6; i++)
                    c.Cut(D("M0 0 L-17 -60 Q0 -68 17 -60Z"), i % 2 == 0 ? Colour.Marigold : Colour.Teal, 2);
            }
            c.Brad(a, -476, 15);
        }
        c.Cut(
            D(
                $"M{-w / 2} 0 V{-h + 90} Q{-w / 2} {-h} {-w / 2 + 90} {-h} H{w / 2 - 90} Q{w / 2} {-h} {w / 2} {-h + 90} V0Z"
            ),
            body,
            13,
            Dots(Tone(body, .25f), 5, 46, .35f)
        );
        // Leaves 46 of the body on each side until the window reaches 500: 220 for one part, 456
        // for two, 500 from three on.
        float fw = MathF.Min(w - 92, 500);
        c.Cut(Box(-fw / 2 - 20, -h + 28, fw + 40, 428, 44), Colour.Cream, 5);
        GameParts.Shutters(c, -fw / 2, -h + 48, fw, 388, pic, open, now);
        // Only a wide machine has room for knobs beside its window.
        foreach (int k in n > 2 ? new[] { -1, 1 } : [])
            for (int i = 0; i < 3; i++)
            {
                // Halfway between the window's edge and the body's, and 8 further out. Three parts
                // give 125 + 196 + 8 = 329.
                float a = k * (fw / 4 + w / 4 + 8);
                c.Cut(Oval(a, -h + 110 + i * 122, 40), Colour.Cream, 3);
                // Knobs count the open shutters from the top, whichever these are: open values of
                // 1, 0, 1 light the upper two.
                c.Cut(
                    Oval(a, -h + 110 + i * 122, 28),
                    i < open.Count(o => o > .5f) ? Colour.Marigold : Tone(body, -.35f),
                    2,
                    Stripes(Tone(body, -.1f), 4, 14, 45, .4f)
                );
            }
        for (int i = 0; i < n; i++)
        {
            float a = (i - (n - 1) / 2f) * 236;
            // The cable runs from the socket up to its share of the window: a / 236 is the part's
            // distance from the middle in steps, and fw / n is one step in the window. With three
            // parts the left cable goes from -236 to about -167.
            c.Cut(
                Strip(D($"M{a} -334 C{a} -372 {a * fw / n / 236} -330 {a * fw / n / 236} -376"), 26),
                open[i] > .5f ? Colour.Marigold : Tone(body, -.4f),
                3,
                Stripes(Tone(body, -.1f), 4, 14, 90, .4f)
            );
            // A now outside the range of parts, such as -1, marks no socket.
            Socket(c, a, -58, 1, "#5B3340", i == now);
        }
        for (int i = 0; i < 5; i++)
            c.Brad((i - 2) * w * .2f, -18, 7);
    }

    /// <summary>Standing stone with a syllable, 180 x 240. lit = the rune glows (pale paper).</summary>
    public static void Rune(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        bool lit = false,
        string col = "#9A8FB2",
        float rot = 0,
        int seed = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Ground(0, 0, 200);
        // Whether seed is even or odd picks the outline. StoneCircle.DrawRune holds the same two
        // outlines, so a change here leaves those as they are.
        c.Cut(
            seed % 2 == 0
                ? Poly(30, -88, 0, -96, -150, -56, -238, 34, -246, 88, -170, 92, 0)
                : Poly(30, -92, 0, -84, -182, -18, -250, 62, -226, 96, -140, 86, 0),
            col,
            9,
            Flecks(Tone(col, .3f), 40, 5, seed + 2)
        );
        c.Cut(Scallop(0, -122, 70, 9, .03f), lit ? "#FFE9B0" : Tone(col, .42f), 3);
        using var f = Font(78);
        float z = MathF.Min(76, 78 * 108 / f.MeasureText(text));
        c.Word(text, 0, -122 + z * .3f, z, lit ? Colour.Coral : Colour.Ink);
        c.Cut(Blob(-90, -14, -60, -40, -24, -14, -10, 2, -84, 4), Colour.Leaf, 3);
        c.Ink(D("M40 -30 l12 -14 l10 12 M-8 -30 v-16 l14 8"), lit ? Colour.Marigold : Tone(col, -.3f), 5, .8f);
    }
}
