/*
 * Binds the whole book together and paints its cover, its drawing sheet and the first pages, up to
 * the tub. Book lists each page with its words, their numbers and the method that paints it, and
 * the order of that list is the order of the story. Every painter takes a canvas and covers it
 * from back to front, calling on the shared figures and on Hat or Bowl. Foam and Brush are props
 * for the tub.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>Dot finds a hat that is too big for her, and good for everything else. On every page, somebody misses it.</summary>
public static partial class BigHat
{
    /// <summary>
    /// The painters are passed as methods and are not called in this initializer. That matters
    /// because the figures are static fields in other parts of the class, and C# fixes no order
    /// between the field initializers of different parts.
    /// </summary>
    public static readonly PictureBook Book = new(
        "BigHat",
        "a",
        Colour.Moss,
        Cover,
        Sheet,
        new("It is a hat.", 120, 130, Found, 118),
        new("It is a bed.", 1160, 110, Bed, 118) { Lamp = (.7f, .2f, .8f) },
        new("It is a tub.", 90, 110, Tub, 118),
        new("It is a hut.", 1140, 120, Hut, 118) { Lamp = (.3f, .7f, .8f) },
        new("It is a jet!", 110, 900, Jet, 118),
        new("Nap, nap, nap.", 1020, 110, Nap, 104) { Lamp = (.2f, .3f, .8f) },
        new("A hen hops in.", 60, 110, Hopping, 108),
        new("The hen has|an egg.", 1130, 110, Egg, 108) { Lamp = (.4f, .5f, .8f) },
        new("The egg|has a leg!", 110, 110, Leg, 124),
        new("Is it a hat?", 90, 90, Family, 118) { Lamp = (.5f, .5f, .9f) }
    );

    /// <summary>
    /// The cover is half as wide as a page, with its middle at x = 480. The "with" makes a changed
    /// copy for this picture, so the Dot of the other pages keeps her Behind.
    /// </summary>
    static void Cover(SKCanvas c)
    {
        // Reaches 20 beyond a cover of 960 by 1200 on each side, so that no edge of the paper
        // shows.
        c.Cut(Box(-20, -20, 1000, 1240, 0), Colour.Moss, 0, Leaves(Tone(Colour.Moss, .2f), 84, .5f), 0, .4f);
        c.Torn(Blob(-80, 1010, 260, 960, 620, 1010, 1040, 950, 1040, 1300, -80, 1300), Colour.Pine, 12, 9);
        (Dot with { Behind = null }).Draw(c, 480, 1110, 2.1f, Mood("none").Turn("armL", 118).Turn("armR", -118));
        // Comes after Dot, so that it sits over her head instead of behind it.
        Hat(c, 480, 790, .86f, -4);
        c.Word("The Big", 480, 160, 140, Colour.Cream, lift: 5);
        c.Word("Hat", 480, 290, 140, Colour.Cream, lift: 5);
    }

    // Dot without anything on her head, and all the room above it.
    static void Sheet(SKCanvas c)
    {
        // This picture is laid out around the origin, unlike the pages, which count from the upper
        // left corner. Dot stands at x = 0, and everything above her is at negative y.
        Dot.Draw(c, 0, -40, 1.7f, Mood(mouth: "o", ly: -1).Turn("armL", 120).Turn("armR", -120));
        c.Ink(D("M-330 -760 q40 -60 90 -30 M330 -700 q-40 -60 -90 -30"), Colour.Kraft, 7, .6f);
    }

    static void Found(SKCanvas c)
    {
        Backdrop.Sky(c, "#F8E7B4", "#CFE3B0", 900);
        Props.Cloud(c, 900, 250, .9f);
        c.Torn(
            Backdrop.HillShape(200, 780, 620, 700, 1100, 780, 1800, 690),
            "#B9D08C",
            8,
            7,
            Stripes("#A3BF74", 9, 44, 12, .6f)
        );
        c.Cut(Strip(D("M300 560 V780"), 12), Colour.Bark, 3);
        // At about half size he belongs to the far hill. He is drawn over his pole and before the
        // near hill, which has to lie in front of both.
        Rags.Draw(c, 300, 742, .52f, Mood("wide", "o").Turn("armL", 74).Turn("armR", -74), ground: 0);
        Folk.Bird(c, 362, 634, .3f, Colour.Plum, "sit", Colour.Ink);
        c.Torn(
            Backdrop.HillShape(200, 960, 700, 920, 1300, 980, 1900, 930),
            Colour.Leaf,
            10,
            8,
            Leaves(Tone(Colour.Leaf, .25f), 60, .5f)
        );
        // The shadow must precede the hat and Dot. It is centred 220 to the left of the hat and
        // reaches to x = 560, so Dot at 640 already stands in it.
        c.Fill(Oval(1180, 1096, 620, 70), "#23163A", .3f, 26);
        Hat(c, 1400, 1060, 1.72f, 5);
        // Seen from behind, she needs no mood, hence the bare Pose.
        Dot.Draw(c, 640, 1110, 1.05f, new Pose().Turn("armL", 34).Turn("armR", -34).Turn("head", -8), back: true);
        foreach (
            var (x, y, turn) in new[] { (500f, 560f, 30f), (820f, 470f, -40f), (700f, 700f, 80f), (210f, 1000f, 10f) }
        )
            using (c.At(x, y, rot: turn))
                c.Cut(Backdrop.LeafShape(50, 16), Colour.Marigold, 4);
        Props.Flower(c, 160, 1130, 1.5f, Colour.Cream);
        Props.Flower(c, 270, 1160, 1.2f, Colour.Rose);
        Props.Grass(c, 1010, 1170, 1.1f);
    }

    // From above, as the birds see it. A shadow with its arms out comes into the picture.
    static void Bed(SKCanvas c)
    {
        Backdrop.Wall(c, "#8DB558", Both(Leaves("#A6C873", 54, .7f), Flecks("#6E9A45", 120, 9)));
        c.Fill(
            D(
                "M1960 1010 L1500 900 L1440 760 L1380 780 L1420 900 L1180 860 L1170 920 L1400 970 L1370 1090 Q1300 1120 1330 1190 Q1400 1240 1450 1170 L1480 1060 L1940 1240Z"
            ),
            "#2E4A2C",
            .42f,
            12
        );
        // The same size as the brim but shifted by (40, 50), so that it peeps out at the lower
        // right and lifts the hat off the grass.
        c.Fill(Oval(760, 640, 560, 540), "#23163A", .34f, 22);
        c.Cut(Oval(720, 590, 560, 540), Tone(Red, -.05f), 14, Stripes(Tone(Red, -.14f), 8, 50, 20, .4f));
        // A ring 50 wide, made by taking the smaller oval out of the larger. The hole below uses
        // that smaller oval again, so band and opening meet exactly; change both together.
        c.Cut(
            Minus(Oval(720, 590, 372, 356), Oval(720, 590, 322, 306)),
            Colour.Marigold,
            6,
            Dots(Colour.Cream, 9, 52, .7f)
        );
        using (c.InHole(Oval(720, 590, 322, 306), "#7A2733", 30))
        {
            c.Cut(
                Blob(470, 520, 600, 420, 860, 430, 980, 560, 940, 800, 720, 880, 500, 800),
                Colour.Cream,
                8,
                Dots(Colour.Egg, 7, 40, .7f)
            );
            // The head lies on the pillow and under the blanket, so it has to come between the two
            // cuts.
            Dot.Head(c, 700, 500, 1.5f, Mood("shut", "sleep"), rot: -18);
            c.Cut(
                D("M470 640 Q600 560 740 620 Q880 560 990 650 Q980 860 730 900 Q500 860 470 640Z"),
                Colour.Leaf,
                9,
                (k, _) =>
                    k.Ink(
                        D("M730 640 V890 M730 700 L590 660 M730 760 L860 690 M730 820 L620 780"),
                        Tone(Colour.Leaf, .45f),
                        8,
                        .8f
                    )
            );
        }
        // The sides are 0 and 1 here, not -1 and 1: the shoes stand next to each other at x = 250
        // and 336 and are not mirrored.
        foreach (var side in new[] { 0, 1 })
            using (c.At(250 + side * 86, 1080, rot: 8))
            {
                c.Cut(
                    Blob(-30, 40, -34, -30, 0, -56, 34, -30, 30, 40, 0, 54),
                    Colour.Moss,
                    6,
                    Dots(Colour.Cream, 5, 22)
                );
                c.Cut(Oval(0, 18, 20, 24), "#2F5B40", 1);
            }
        foreach (
            var (x, y, colour) in new[]
            {
                (140f, 220f, Colour.Cream),
                (1420f, 420f, Colour.Cream),
                (1610f, 560f, Colour.Rose),
                (120f, 800f, Colour.Rose),
                (1840f, 680f, Colour.Marigold),
                (1800f, 420f, Colour.Cream),
            }
        )
        {
            c.Cut(Scallop(x, y, 34, 6, .24f), colour, 5);
            c.Cut(Oval(x, y, 11), Colour.Marigold, 2);
        }
    }

    static void Tub(SKCanvas c)
    {
        Backdrop.Sky(c, "#BFE3E0", "#F6E3BE", 800);
        c.Torn(Backdrop.HillShape(200, 700, 700, 640, 1200, 720, 1800, 650), "#A9CDBD", 8, 7);
        Rags.Draw(
            c,
            1730,
            760,
            .5f,
            Mood(mouth: "o", lx: -1).Turn("armL", 96).Turn("armR", -20).Turn("legL", 26).Turn("legR", -22)
        );
        c.Torn(
            Backdrop.HillShape(200, 900, 700, 860, 1300, 900, 1900, 850),
            "#93BC62",
            10,
            8,
            Leaves("#A9CE78", 56, .5f)
        );
        c.Ink(Line(-20, 470, 360, 540, 700, 500), Colour.Bark, 5);
        // Dot's dotted clothes hang on the line, in the same colours as in her Fellow. That is why
        // the Dot in the tub is a copy with Clothes set to null.
        using (c.At(330, 536, 1.4f, 4))
        {
            c.Cut(D("M-52 0 H52 L60 96 Q30 112 4 92 Q-30 112 -60 96Z"), Colour.Moss, 6, Dots(Colour.Cream, 5, 24));
            foreach (var side in new[] { -1, 1 })
                c.Cut(Box(side * 40 - 6, -16, 12, 34, 4), Colour.Coral, 3);
        }
        // The stones reach from 810 to 1000 and from 1210 to 1400, under both ends of the hat's
        // base. Bowl comes later and hides their tops.
        foreach (var x in new[] { 900f, 1300f })
            c.Cut(Blob(x - 90, 1110, x - 70, 1040, x + 60, 1030, x + 100, 1110), "#B7A7BD", 6);
        c.Ground(1100, 1110, 900);
        Bowl(
            c,
            1100,
            1070,
            1.18f,
            () =>
            {
                // One row of foam goes behind Dot and a lower one in front, so she sits in the
                // suds. Both use the hat's coordinates and are trimmed by the wall that Bowl
                // paints next.
                Foam(c, -250, -470, 250, 14, 62);
                (Dot with { Clothes = null }).Draw(
                    c,
                    20,
                    -330,
                    1.28f,
                    Mood("happy", "open").Turn("armL", 140).Turn("armR", -70),
                    ground: 0,
                    holds: new() { ["armL"] = () => Brush(c) }
                );
                Foam(c, -250, -446, 250, 12, 46);
            }
        );
        // Drawn on the page after the hat is finished, so this foam spills over the front of the
        // rim.
        Foam(c, 980, 520, 1090, 4, 30);
        foreach (
            var (x, y, r) in new[]
            {
                (760f, 360f, 40f),
                (860f, 240f, 26f),
                (1420f, 300f, 54f),
                (1560f, 450f, 30f),
                (1480f, 190f, 22f),
                (650f, 560f, 24f),
                (1650f, 260f, 36f),
            }
        )
        {
            c.Fill(Oval(x, y, r), "#FFFFFF", .34f);
            c.Ink(Oval(x, y, r), Colour.Cream, 4, .9f);
            // The glint keeps its place at every size. For r = 40 it is 14 to the left and 14
            // above the middle, with a radius of 9.6.
            c.Fill(Oval(x - r * .35f, y - r * .35f, r * .24f), "#FFFFFF", .9f);
        }
        using (c.At(480, 1110))
        {
            c.Cut(Blob(-80, 0, -90, -50, -30, -70, 40, -50, 110, -70, 90, -10, 40, 8), Colour.Marigold, 6);
            c.Cut(Oval(-46, -90, 44), Colour.Marigold, 5);
            Faces.Eye(c, -58, -96, 8, "open");
            c.Cut(Poly(4, -88, -88, -118, -78, -88, -70), Colour.Coral, 3);
        }
    }

    static void Foam(SKCanvas c, float left, float y, float right, int puffs, float size)
    {
        // Puffs sit in the middle of equal steps: four between 980 and 1090 start at 993.75 and
        // are 27.5 apart. The sines move them up or down by at most 14 and keep their radius
        // between .4 and 1 times size. With no puffs the loop, and its division, never runs.
        for (var i = 0; i < puffs; i++)
            c.Cut(
                Oval(
                    left + (right - left) * (i + .5f) / puffs,
                    y + 14 * MathF.Sin(i * 2.3f),
                    size * (.7f + .3f * MathF.Sin(i * 1.7f + 1))
                ),
                "#FFFDF6",
                3
            );
    }

    static void Brush(SKCanvas c)
    {
        // The handle starts near the origin, where the arm holds it, and ends at 90, so the head,
        // which begins at 84, covers its end.
        c.Cut(Strip(D("M0 -10 V90"), 14), Colour.Kraft, 3);
        c.Cut(Box(-26, 84, 52, 34, 10), Colour.Cream, 3, Stripes(Colour.Kraft, 3, 9));
    }
}
