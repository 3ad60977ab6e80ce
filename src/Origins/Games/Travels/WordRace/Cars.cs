/*
 * Lists the cars that can be chosen and paints their bodies. An entry in All ties a name, a number
 * and two colours to a drawing method; CarCourse walks the list and makes two sprites of each car,
 * one from the front and one from behind. The drawing methods hold no state: they take the canvas
 * and a colour, and lay paper from back to front round x = 0, with the body's lower edge a little
 * above y = 0.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>The seven cars of the canyon.</summary>
static class Cars
{
    static readonly int[] sides = [-1, 1];

    /// <summary>
    /// The order here is the order of the racers in CarCourse.Look. The names go into the names of
    /// the sprites, so two cars should not share one.
    /// </summary>
    public static readonly IReadOnlyList<Car> All =
    [
        new("tomato", 1, Colour.Coral, Colour.Marigold, DrawTomato),
        new("bread", 2, Colour.Kraft, Colour.Teal, DrawBread),
        new("teapot", 3, Colour.Teal, Colour.Rose, DrawTeapot) { Handles = DrawSpoutAndHandle },
        new("cheese", 4, Colour.Marigold, Colour.Coral, DrawCheese),
        new("drum", 5, Colour.Plum, Colour.Leaf, DrawDrum),
        new("cactus", 6, Colour.Moss, Colour.Marigold, DrawCactus),
        new("boot", 7, "#A8445A", Colour.Egg, DrawBoot),
    ];

    static void DrawTomato(SKCanvas c, string red)
    {
        c.Cut(
            Blob("0 -168, 84 -178, 142 -118, 128 -46, 60 -20, 0 -24, -60 -20, -128 -46, -142 -118, -84 -178"),
            red,
            10,
            (canvas, _) =>
            {
                // The factors bend the outer ribs away from the middle: 70 swings out to 105 and
                // comes back to 56.
                foreach (var rib in (float[])[-70, 0, 70])
                    canvas.Ink(D($"M{rib} -176 Q{rib * 1.5f} -100 {rib * .8f} -22"), Tone(red, -.2f), 5, .4f);
            }
        );
        c.Cut(Star(0, -142, 38, 5, .38f, -80, 5), Colour.Leaf, 5);
    }

    static void DrawBread(SKCanvas c, string crust)
    {
        const string loaf =
            "M-132 -26 V-120 C-168 -140 -150 -190 -90 -186 H90 C150 -190 168 -140 132 -120 V-26 Q0 -14 -132 -26Z";
        // Lies about 20 pixels inside the loaf on either side, so the crust shows as a rim. It has
        // to be cut second.
        const string crumb = "M-112 -40 V-128 C-138 -146 -120 -168 -84 -166 H84 C120 -168 138 -146 112 -128 V-40Z";
        c.Cut(D(loaf), crust, 10, Dots(Tone(crust, .3f), 5, 34, .5f));
        c.Cut(D(crumb), Tone(crust, .42f), 4, Flecks(crust, 40, 6));
    }

    static void DrawTeapot(SKCanvas c, string glaze)
    {
        c.Cut(
            Blob(0, -176, 92, -160, 136, -96, 108, -34, 0, -18, -108, -34, -136, -96, -92, -160),
            glaze,
            10,
            Dots(Colour.Cream, 9, 46, .8f)
        );
        c.Cut(Strip(D("M-90 -160 Q0 -140 90 -160"), 18), Tone(glaze, .3f), 4);
    }

    /// <summary>
    /// Kept apart from the pot so that the two can be drawn at different moments. Both pieces start
    /// inside the pot's outline and need the pot on top of them to hide their ends.
    /// </summary>
    static void DrawSpoutAndHandle(SKCanvas c, string glaze)
    {
        c.Cut(Strip(D("M-120 -70 C-210 -60 -200 -190 -122 -170"), 24), Tone(glaze, -.18f), 5);
        c.Cut(D("M112 -60 C170 -70 160 -150 206 -176 L224 -152 C200 -120 200 -50 116 -24Z"), Tone(glaze, .08f), 5);
    }

    static void DrawCheese(SKCanvas c, string yellow)
    {
        (float X, float Y, float Size)[] holes =
        [
            (-96, -118, 15),
            (-30, -60, 20),
            (60, -140, 16),
            (112, -76, 15),
            (20, -112, 10),
            (-110, -54, 10),
        ];
        c.Cut(
            Poly(14, -146, -150, 146, -180, 140, -24, -140, -24),
            yellow,
            10,
            (canvas, _) =>
            {
                // Holes are a tenth flatter than wide: a size of 20 gives 18 upwards and
                // downwards.
                foreach (var (x, y, size) in holes)
                    canvas.Fill(Oval(x, y, size, size * .9f), Tone(yellow, -.22f), .8f);
            }
        );
    }

    static void DrawDrum(SKCanvas c, string rim)
    {
        c.Cut(Box(-138, -160, 276, 134, 14), Colour.Cream, 10);
        // Neighbouring Vs share an end, which makes one unbroken cord of seven from -140 to 140.
        // Its points at -150 and -36 vanish under the hoops cut next.
        for (var x = -120; x <= 120; x += 40)
            c.Ink(Line(x - 20, -150, x, -36, x + 20, -150), rim, 7);
        foreach (var y in (float[])[-172, -44])
            c.Cut(Box(-146, y, 292, 28, 10), rim, 5, Dots(Colour.Marigold, 4, 26, .9f));
    }

    static void DrawCactus(SKCanvas c, string green)
    {
        c.Cut(
            D("M-130 -24 V-96 Q-130 -180 -62 -178 H62 Q130 -180 130 -96 V-24 Q0 -12 -130 -24Z"),
            green,
            10,
            Stripes(Tone(green, .3f), 6, 30, 0, .6f)
        );
        foreach (var side in sides)
        {
            // Multiplying x by the side mirrors the arm: out from 120 to 164 and up to -150, or
            // the same at -120 and -164.
            var arm = Strip(D($"M{side * 120} -90 H{side * 164} V-150"), 34);
            c.Cut(arm, Tone(green, .08f), 6, Stripes(Tone(green, .3f), 4, 15, 0, .5f));
            c.Cut(Scallop(side * 164, -170, 21, 6, .2f), Colour.Rose, 4);
        }
    }

    static void DrawBoot(SKCanvas c, string leather)
    {
        c.Cut(
            D("M-126 -24 V-150 Q-126 -176 -100 -176 H100 Q126 -176 126 -150 V-24 Q0 -12 -126 -24Z"),
            leather,
            10,
            Stripes(Tone(leather, .14f), 5, 26, 45, .4f)
        );
        c.Cut(Box(-136, -190, 272, 34, 16), Colour.Cream, 6, Dots(Colour.Sand, 6, 20, .7f));
        // Three rows, at -138, -108 and -78. The two sides swap the ends of the strip, so the pair
        // makes a cross.
        for (var y = -138; y <= -78; y += 30)
            foreach (var side in sides)
                c.Cut(Strip(Line(-side * 30, y, side * 30, y + 18), 9), Colour.Marigold, 2);
    }
}
