/*
 * Builds furry monsters as jointed paper puppets from one shared plan. Build makes the public
 * puppets while the class is initialised; they differ in name, fur colour, number of eyes and
 * zoom. It hangs named parts on a parent at a pivot, so eyes, mouth and nose move with the face,
 * and the face with the body. A part that changes its look passes the look's name to its drawing
 * method, which picks the shapes. The drawing methods keep no state: what they draw follows from
 * their arguments and the constants here.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters;

/// <summary>Monsters of soft fur. Each has its own colour, and as many eyes as it likes.</summary>
static class Shaggy
{
    /// <summary>
    /// DrawMouth must have an answer for these words: "open" and "talk" share a branch, "smile" has
    /// its own, and "o" and "sleep" fall to the last one. A new word without a branch comes out as
    /// the small sleeping oval.
    /// </summary>
    const string Mouths = "smile open o talk sleep";

    // The middle of the body, from its pivot.
    const float Middle = -152;

    public static readonly Puppet Violet = Build("Violet", "#9A7CC4", eyes: 2, zoom: 1.9f);
    public static readonly Puppet Coral = Build("Coral", Colour.Coral, eyes: 3, zoom: 1.2f);
    public static readonly Puppet Minty = Build("Minty", "#6DAF8E", eyes: 1, zoom: 1.2f);

    /// <summary>Fur: a soft shape with a cut fringe.</summary>
    public static SKPath Fur(float x, float y, float rx, float ry, int tufts, float deep = .09f)
    {
        // A tuft needs a tip and a notch, two points of two numbers each: 22 tufts take 88 floats.
        var points = new float[tufts * 4];
        for (var i = 0; i < tufts * 2; i++)
        {
            // Twice as many steps as tufts, each of π / tufts, go round exactly once; the .3 only
            // turns the starting point.
            var angle = i * MathF.PI / tufts - .3f;
            // Even points are tips at full radius, turned .05 radians further so that the tufts
            // lean. Odd ones are notches: with deep .09 and rx 160 they lie at 145.6.
            var (reach, lean) = i % 2 == 0 ? (1f, .05f) : (1 - deep, 0);
            points[2 * i] = x + MathF.Cos(angle + lean) * rx * reach;
            points[2 * i + 1] = y + MathF.Sin(angle + lean) * ry * reach;
        }
        return Poly(9, points);
    }

    static Puppet Build(string name, string fur, int eyes, float zoom) =>
        new Puppet(name, Puppet.NewSheet(name, zoom))
            .Ground(330)
            .Part("root")
            .Pair("foot", "root", (62, -8), -2, (c, _) => DrawFoot(c, fur))
            .Part("body", "root", (0, -30), 0, (c, _) => DrawBody(c, fur), lift: 9)
            .Part(
                "hornL",
                "body",
                (-78, -290),
                -1,
                (c, _) =>
                {
                    // Both horns share one drawing; the left one gets it through a scale of -1.
                    using (c.At(0, 0, -1))
                        DrawHorn(c);
                },
                lift: 5
            )
            .Part("hornR", "body", (78, -290), -1, (c, _) => DrawHorn(c), lift: 5)
            .Part("face", "body", (0, -190), 1, limit: (-12, 12))
            .Part("eyes", "face", (0, -26), 2, (c, look) => DrawEyes(c, look, eyes), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 32), 2, DrawMouth, Mouths, lift: 0)
            .Part("nose", "face", (0, 10), 3, (c, _) => DrawNose(c), lift: 3)
            .Pair("arm", "body", (138, -140), 3, (c, _) => DrawArm(c, fur), "bare none", lift: 5, rest: 24, late: .04f)
            .Knowing(Acts.Standing + Acts.Motions);

    static void DrawFoot(SKCanvas c, string fur)
    {
        c.Cut(D("M-50 12 Q-52 -36 0 -38 Q52 -36 50 12Z"), Tone(fur, -.25f), 5);
        for (var toe = -1; toe <= 1; toe++)
            c.Cut(Oval(toe * 26, 4, 11, 10), Colour.Cream, 2, null, .3f);
    }

    static void DrawHorn(SKCanvas c) =>
        c.Cut(
            D("M30 20 C60 -10 70 -60 40 -104 C34 -60 0 -40 -30 8Z"),
            Colour.Marigold,
            5,
            Stripes(Colour.Cream, 11, 26, -70, .8f)
        );

    static void DrawBody(SKCanvas c, string fur)
    {
        // The fur reaches from -328 to 24 in height, so the horns' pivots at -290 lie within its
        // edge.
        c.Cut(Fur(0, Middle, 160, 176, 22), fur, 9, Leaves(Tone(fur, -.2f), 40, .4f));
        c.Cut(Fur(6, -76, 96, 82, 16, .07f), Tone(fur, .42f), 3, Leaves(Tone(fur, .15f), 34, .5f));
    }

    static void DrawArm(SKCanvas c, string fur)
    {
        c.Cut(Strip(D("M0 0 Q14 44 0 92"), 38), Tone(fur, -.12f), 5);
        c.Cut(Join(Oval(0, 104, 26, 24), Oval(-18, 122, 11), Oval(2, 128, 11), Oval(20, 120, 11)), Tone(fur, .25f), 4);
        c.Brad(0, 0, 6);
    }

    static void DrawEyes(SKCanvas c, string look, int count)
    {
        foreach (var side in new[] { -1, 1 })
            Faces.Blush(c, side * 104, 52, 17);
        // One eye sits at 0, two at -46 and 46, three at -72, 0 and 72. Counts without a case of
        // their own take the spacing and radius of three.
        var (gap, radius) = count switch
        {
            1 => (0, 44f),
            2 => (92, 33),
            _ => (72, 27),
        };
        for (var i = 0; i < count; i++)
        {
            var x = (i - (count - 1) / 2f) * gap;
            // The middle one of three sits 18 higher, since y grows downwards.
            var y = count == 3 && i == 1 ? -18 : 0;
            // Only these looks have a white behind the eye. "wide" is then drawn with the "open"
            // eye, so both look the same here.
            if (look is "open" or "wide")
                c.Cut(Oval(x, y, radius * 1.12f, radius * 1.16f), Colour.Cream, 3, null, .3f);
            Faces.Eye(c, x, y, radius * .68f, look == "wide" ? "open" : look);
        }
    }

    // Its pivot is the upper lip: talking only stretches it downwards.
    static void DrawMouth(SKCanvas c, string look)
    {
        if (look is "open" or "talk")
        {
            var gape = D("M-62 -2 Q0 14 64 -4 Q60 72 0 74 Q-60 72 -62 -2Z");
            c.Cut(gape, "#7A2B3C", 2, null, 0);
            // The tongue is cut to its overlap with the mouth, so it can't stick out when either
            // shape is changed.
            c.Fill(And(gape, Oval(4, 74, 40, 28)), Colour.Coral);
            DrawFangs(c, 34, 2, 30);
        }
        else if (look == "smile")
        {
            c.Cut(Strip(D("M-58 8 Q0 46 60 6"), 8), "#7A2B3C", 1, null, .2f);
            DrawFangs(c, 30, 20, 22);
        }
        else
            c.Cut(Oval(0, 24, look == "o" ? 26 : 15, look == "o" ? 28 : 13), "#7A2B3C", 2, null, 0);
    }

    /// <summary>
    /// Two triangles with their points down: gap is the distance of each from the middle, and
    /// length runs down from top. With 34, 2 and 30 the points are at (±34, 32).
    /// </summary>
    static void DrawFangs(SKCanvas c, float gap, float top, float length)
    {
        foreach (var x in new[] { -gap, gap })
            c.Cut(Poly(5, x - 12, top, x + 12, top, x, top + length), Colour.Cream, 2);
    }

    static void DrawNose(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 20, 15), Tone(Colour.Coral, -.12f), 3);
        c.Fill(Oval(-6, -5, 6, 4), Colour.Cream, .7f);
    }
}
