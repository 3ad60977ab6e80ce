/*
 * Supplies the pages of the duck book with their actors and scenery. The two ducks are sets of
 * colours and small drawing callbacks, which come into play when a page draws them in a pose.
 * Sphinx, Call and Lizard move the canvas to their place, draw around zero and put it back on
 * leaving; Dune and Waves work in the coordinates of the page.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Two ducks, and a hill that is one, too.
public static partial class Quack
{
    const string Sand = "#E9BD74";
    const string Stone = "#C98F5E";

    /// <summary>
    /// Collar and pale front are cut with And from the trunk handed in, so they end at its edge. A
    /// page that needs him changed draws a copy made by "with", and this one stays as it is for the
    /// others.
    /// </summary>
    static readonly Fellow Jack = new("#2E7D6B")
    {
        Sleeve = "#7A5A48",
        Hand = "#7A5A48",
        Leg = Colour.Marigold,
        Shoe = Colour.Marigold,
        Snout = Ducks.Bill,
        Behind = (c, _) =>
            c.Cut(Join(Strip(D("M0 -60 Q-4 -84 -20 -90"), 8), Strip(D("M4 -60 Q14 -82 28 -80"), 8)), "#23665A", 2),
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#8B6B52", 2);
            c.Cut(And(trunk, Box(-90, -146, 180, 20, 4)), Colour.Cream, 2);
        },
        Front = (c, trunk) => c.Cut(And(trunk, Oval(0, -66, 36, 50)), Colour.Cream, 2),
        Tail = c => Ducks.Tail(c, Colour.Ink),
    };

    /// <summary>
    /// Strap, bag, flap and button are not cut to the trunk as Jack's collar is. The bag reaches to
    /// x 80 and may hang over her side.
    /// </summary>
    static readonly Fellow Nell = new("#D9A878")
    {
        Sleeve = "#B98458",
        Hand = "#B98458",
        Leg = Colour.Marigold,
        Shoe = Colour.Marigold,
        Snout = Ducks.Bill,
        Behind = (c, _) => c.Cut(Strip(D("M0 -60 Q14 -86 34 -84"), 10), "#B98458", 2),
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#C8946A", 2, Leaves("#A9734A", 26, .6f));
            c.Cut(Strip(D("M-50 -140 Q0 -90 46 -54"), 12), Colour.Coral, 2);
            c.Cut(Box(18, -74, 62, 50, 10), Colour.Coral, 4);
            c.Cut(Box(18, -74, 62, 20, 8), Tone(Colour.Coral, -.2f), 2);
            c.Cut(Oval(49, -54, 6), Colour.Marigold, 1.5f);
        },
        Tail = c => Ducks.Tail(c, "#A9734A"),
    };

    /// <summary>Nobody looks at it from so far away but who turns the last page. It lies to the right. 1500 × 900.</summary>
    static void Sphinx(SKCanvas c, float x, float y, float s, string stone = Stone, string eye = "shut")
    {
        // The shades of the body are derived from stone, so one argument recolours it. The line of
        // the mouth is fixed: for another expression the page has to ink its own line over it, as
        // Three does.
        using var _ = c.At(x, y, s);
        c.Cut(
            D(
                "M-760 20 C-740 -260 -600 -380 -300 -380 C-120 -380 -60 -420 20 -560 C60 -760 220 -860 400 -850 C600 -840 720 -700 700 -520 C690 -400 620 -330 560 -300 L600 20Z"
            ),
            stone,
            16,
            Courses(stone)
        );
        c.Cut(
            D("M640 -560 Q860 -560 900 -490 Q880 -430 640 -420 Q560 -490 640 -560Z"),
            Tone(stone, -.14f),
            9,
            Courses(Tone(stone, -.14f))
        );
        c.Ink(D("M640 -484 Q760 -470 880 -486"), Tone(stone, -.45f), 9, .8f);
        c.Cut(
            D("M-520 -60 C-500 -300 -220 -340 -60 -180 C20 -90 -40 -20 -140 10 H-480Z"),
            Tone(stone, .12f),
            8,
            Courses(Tone(stone, .12f))
        );
        c.Cut(D("M120 20 Q90 -90 260 -110 H820 Q900 -90 890 20Z"), Tone(stone, .08f), 10, Courses(stone));
        using (c.At(500, -600))
            Faces.Eye(c, 0, 0, 46, eye);
    }

    static Print Courses(string stone) => Bricks(Tone(stone, -.2f), 150, 74, .3f);

    /// <summary>Sand, in long soft waves.</summary>
    static void Dune(SKCanvas c, string colour, params float[] top) =>
        c.Torn(Backdrop.HillShape(top), colour, 11, 8, Ripples(Tone(colour, -.14f), 130, .5f), Tone(colour, .5f));

    /// <summary>A word on its way through the air.</summary>
    static void Call(SKCanvas c, string word, float x, float y, float size, float rot = 0, string colour = Colour.Coral)
    {
        using var _ = c.At(x, y, rot: rot);
        c.Word(word, 0, 0, size, colour, lift: size * .05f);
    }

    static void Waves(
        SKCanvas c,
        float x,
        float y,
        float from,
        int n,
        string colour,
        float start = -40,
        float sweep = 80
    )
    {
        for (var i = 0; i < n; i++)
        {
            var r = from + i * 92;
            using var arc = new SKPathBuilder();
            arc.AddArc(new SKRect(x - r, y - r, x + r, y + r), start, sweep);
            c.Cut(Strip(arc.Detach(), 26 - i * 2.4f), colour, 5);
        }
    }

    /// <summary>He lives here, and has heard it all before. 150 × 60.</summary>
    static void Lizard(SKCanvas c, float x, float y, float s, bool flip = false, string eyes = "open")
    {
        // flip is handed on as a negative scale, so s itself has to be positive. Tail and feet
        // come before the body, which covers the places where they join it.
        using var _ = c.At(x, y, flip ? -s : s);
        c.Cut(D("M-70 -10 Q-130 -16 -150 -50 Q-110 6 -50 8Z"), Colour.Teal, 3);
        foreach (var foot in new[] { -44, 26 })
            c.Cut(Strip(D($"M{foot} -6 L{foot - 12} 8"), 12), Tone(Colour.Teal, -.15f), 2);
        c.Cut(Blob(-76, -12, -30, -32, 40, -30, 70, -14, 40, 2, -40, 4), Colour.Teal, 4, Dots(Colour.Egg, 4, 16));
        c.Cut(Oval(74, -30, 32, 25), Colour.Teal, 4);
        Faces.Eye(c, 78, -36, 8, eyes);
        Faces.Lips(c, 88, -20, 7, "smile");
    }
}
