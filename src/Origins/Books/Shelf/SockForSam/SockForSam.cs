/*
 * Defines the book and paints its cover, its sheet and the scenes up to the sad one. Book lists
 * the pages in the order of the story, each with a text and the method that paints it; the methods
 * are handed over as delegates. They share no changing state: each has its own coordinates, and
 * the scenes are laid out for a width of 1920, with shapes running past the edges so that cut ends
 * stay out of sight. Where the snake is a single path, it starts at the head, and the head is
 * painted after it.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>A snake is cold, and there is no sock of his size. In a tree, somebody sleeps.</summary>
public static partial class SockForSam
{
    /// <summary>
    /// The order of the pages is the order of the story, so a scene is moved by moving its entry.
    /// Each method listed must take just a canvas. The numbers after a text give its place, which
    /// the picture should leave calm: Cold has its text at (1110, 90), and its hills begin near
    /// 520.
    /// </summary>
    public static readonly PictureBook Book = new(
        "SockForSam",
        "s",
        Colour.Coral,
        Cover,
        Sheet,
        new("Brr! Sam’s|back is cold.", 1110, 90, Cold, 104) { Lamp = (.7f, .2f, .7f) },
        new("“Pick a sock,”|said Duck.", 80, 840, Pick, 104),
        new("Duck has a sock.|On Sam, it is a hat.", 50, 80, Hat, 84),
        new("Roo has a sock.|It is stuck on his neck.", 40, 60, Stuck, 74),
        new("Sam is sad.|His back is still cold.", 1015, 80, Between, 78) { Lamp = (.3f, .3f, .6f) },
        new("So Duck picks up|two sticks.", 40, 70, Sticks, 100) { Lamp = (.6f, .4f, .9f) },
        new("Click, clack, click!|The sun sets.", 50, 70, Sunset, 92) { Lamp = (.6f, .5f, .8f) },
        new("Click, clack! The sock|is as long as a truck.", 1010, 60, Truck, 80) { Lamp = (.7f, .3f, .6f) },
        new("Tug, tug, tug!|It fits his back!", 60, 60, Tug, 92),
        new("Sam is snug.|So is Duck.", 40, 24, Snug, 88) { Lamp = (.5f, .5f, .8f) }
    )
    {
        // The last one is that of "Sam’s".
        Otherwise = "as has his is s",
    };

    // He lies like the letter that he begins with.
    static void Cover(SKCanvas c)
    {
        // Runs from -20 to 980 across and from -20 to 1220 down, centred on 480 like the words, so
        // that its cut edges fall outside the cover.
        c.Cut(Box(-20, -20, 1000, 1240, 0), "#E98A72", 0, Dots(Tone("#E98A72", .35f), 12, 90, .6f), 0, .4f);
        using var line = D("M710 560 C600 430 200 450 200 620 C200 800 760 720 750 900 C740 1080 340 1090 120 1020");
        Body(c, line, 120);
        // The skin already lies along the whole line. The knitting covers it from .3 to 1, wider
        // by 30, and so the first three tenths behind the head stay bare.
        Knitted(c, line, 150, .3f, 1, 13);
        Head(c, 710, 560, 1.7f, Mood(lx: -.5f), 12);
        c.Word("A Sock", 480, 200, 160, Colour.Ink, lift: 4);
        c.Word("for Sam", 480, 360, 160, Colour.Ink, lift: 4);
    }

    // A long sock that still has no pattern.
    static void Sheet(SKCanvas c)
    {
        // The line lies wholly above y 0 and to both sides of x 0, so the caller has to move the
        // origin to where the figure should stand. On an unmoved canvas it would be out of sight
        // above the top edge.
        using var line = D(
            "M250 -820 C-100 -960 -360 -820 -200 -660 C-40 -520 300 -620 280 -420 C260 -240 -100 -280 -280 -200"
        );
        c.Ink(Strip(line, 130), Colour.Bark, 8, .9f);
        Head(c, 250, -820, 1.4f, new Pose(), 10);
    }

    // So long that his tail is in another season.
    static void Cold(SKCanvas c)
    {
        Backdrop.Sky(c, "#BCD3E4", "#F4DCD0", 700);
        c.Cut(Oval(1560, 520, 90), "#FBEBD0", 3);
        c.Torn(Backdrop.HillShape(200, 560, 700, 520, 1200, 570, 1800, 530), "#B98E9A", 8, 7);
        c.Torn(Backdrop.HillShape(200, 640, 700, 610, 1300, 640, 1900, 600), "#CFA08E", 9, 8);
        c.Torn(Backdrop.HillShape(200, 790, 700, 760, 1300, 790, 1900, 750), "#D9AE98", 10, 8);
        Gum(c, 760, 700, .62f, true, "#B7CFC9");
        Gum(c, 1030, 660, .36f, leaf: "#B7CFC9");
        // from the far hill to here, ever larger
        (float X, float Y)[] bends =
        [
            (1790, 575),
            (1500, 598),
            (1700, 640),
            (1330, 690),
            (1660, 760),
            (1130, 850),
            (1560, 960),
            (700, 1040),
        ];
        // Eight bends give seven pieces, each from the bend before to this one, which is why i
        // starts at 1. They are cut from far to near, so each piece lies over the end of the one
        // behind it.
        for (var i = 1; i < bends.Length; i++)
        {
            var (a, b) = (bends[i - 1], bends[i]);
            // Each piece is 1.46 times as wide as the last, from about 13 for the first to about
            // 127 for the seventh. Bulge, rim and dots are shares of the width and grow with it.
            var width = 9 * MathF.Pow(1.46f, i);
            // For odd i the next bend lies to the left, for even i to the right, and the sign
            // follows that. The first piece has a bulge of about -21, which puts its control
            // points at 1769 and 1521, between its ends at 1790 and 1500. A new bend must keep
            // this alternation.
            var bulge = (i % 2 == 0 ? 1 : -1) * width * 1.6f;
            c.Cut(
                Strip(
                    D(
                        $"M{a.X} {a.Y} C{a.X + bulge} {a.Y + (b.Y - a.Y) * .5f} {b.X - bulge} {a.Y + (b.Y - a.Y) * .5f} {b.X} {b.Y}"
                    ),
                    width
                ),
                Skin,
                width * .14f,
                Dots("#98C578", width * .12f, width * .6f, .9f)
            );
        }
        // Starts at the last bend, (700, 1040), and has to move with it. The width of 190 is close
        // to the next step of the series, about 186.
        c.Cut(Strip(D("M700 1040 Q430 1080 400 900"), 190), Skin, 16, Dots("#98C578", 20, 100, .9f));
        Head(c, 400, 800, 3.2f, Mood("open", "o", lx: .6f), -6);
        Frost(c, 46, 620);
        foreach (var (x, y, r) in new[] { (640f, 840f, 34f), (720f, 790f, 46f), (820f, 750f, 30f) })
            c.Fill(Oval(x, y, r * 1.3f, r), "#FFFFFF", .55f, 8);
    }

    // Every garden has one of these.
    static void Pick(SKCanvas c)
    {
        Backdrop.Sky(c, "#9CC9D6", "#F6E3C0", 900);
        c.Torn(Backdrop.HillShape(200, 880, 700, 850, 1200, 890, 1800, 850), "#D08A5E", 8, 7);
        Gum(c, 1760, 900, 1f, true);
        c.Torn(
            Backdrop.HillShape(200, 1060, 700, 1040, 1300, 1070, 1900, 1030),
            Earth,
            10,
            8,
            Flecks(Tone(Earth, .25f), 90, 9)
        );
        c.Cut(Strip(D("M960 1120 V90"), 26), "#B9C0CB", 8);
        // Four arms from the hub at (960, 100). The lines below work out the same ends from their
        // own numbers, so an arm that is moved needs a change there too.
        foreach (var (x, y) in new[] { (120f, 190f), (1800f, 190f), (420f, 60f), (1500f, 60f) })
            c.Cut(Strip(Line(960, 100, x, y), 14), "#B9C0CB", 6);
        // Each share is one line around the pole. At .42 it runs from about (607, 138) over (960,
        // 180) to (1313, 138); at 1 it meets the tips of the front arms, (120, 190) and (1800,
        // 190).
        foreach (var share in new[] { .42f, .72f, 1f })
        {
            c.Ink(
                Line(960 - 840 * share, 100 + 90 * share, 960, 100 + 190 * share, 960 + 840 * share, 100 + 90 * share),
                Colour.Ink,
                4,
                .7f
            );
            c.Ink(Line(960 - 840 * share, 100 + 90 * share, 960 - 540 * share, 100 - 40 * share), Colour.Ink, 4, .7f);
        }
        (string, string)[] pairs =
        [
            (Colour.Coral, Colour.Cream),
            (Colour.Egg, Colour.Plum),
            (Colour.Marigold, Colour.Coral),
            (Colour.Lilac, Colour.Cream),
            (Colour.Leaf, Colour.Marigold),
            (Colour.Rose, Colour.Teal),
        ];
        for (var i = 0; i < 11; i++)
        {
            var x = 170 + i * 154;
            // Half a sine wave over the outermost line, which spans 120 to 1800: the socks hang
            // from about 190 near the ends and up to 100 lower towards the middle.
            var sag = 190 + 100 * MathF.Sin((x - 120) / 1680f * MathF.PI);
            // Keeps the pole free. At i 5 x is 940, only 20 away from it, so ten socks hang on
            // eleven places.
            if (Math.Abs(x - 960) < 60)
                continue;
            // Remainders scatter colour, size and tilt, yet give the same picture at each call: i
            // 1 takes pair 5, a scale of 1.06 and a tilt of -2. The 6 has to remain the number of
            // pairs.
            var (a, b) = pairs[i * 5 % 6];
            Sock(c, x, sag, .74f + i * 7 % 5 * .16f, a, b, i * 11 % 9 - 4);
            c.Cut(Box(x - 9, sag - 22, 18, 44, 5), Colour.Kraft, 3);
        }
        c.Cut(Box(1110, 980, 190, 130, 10), Colour.Bark, 8, Wood(Colour.Ink, 16, .3f));
        // Duck stands on the box: 1205 is its middle, and its top is at 980.
        Duck.Draw(c, 1205, 984, 1.25f, Mood(mouth: "open", lx: .9f).Turn("armL", 140).Turn("armR", -40));
        using var line = D("M1520 880 C1500 1080 1640 1150 2000 1120");
        Body(c, line, 110);
        Head(c, 1520, 850, 1.6f, Mood("wide", "smile", lx: -.6f, ly: -1.4f), -6);
    }

    // What the mirror says.
    static void Hat(SKCanvas c)
    {
        Backdrop.Wall(c, "#8FB7B0", Both(Stripes("#A1C6BE", 50, 130, 0, .6f), Dots("#B7D6CF", 6, 65, .5f)));
        c.Cut(Box(-20, 1080, 1960, 140, 0), Colour.Bark, 8, Wood(Colour.Ink, 22, .3f));
        c.Cut(Scallop(1380, 560, 500, 26, .03f), Colour.Marigold, 18, Dots(Colour.Cream, 9, 60, .5f));
        // What is drawn in this using is seen in the mirror, so the neck can run on to 1200
        // although the glass ends at 990. The two pale shapes are shine on the glass and have to
        // come last, over head and sock.
        using (c.InHole(Oval(1380, 560, 430), "#DCEBEA", 18))
        {
            c.Cut(Strip(D("M1380 640 V1200"), 230), Skin, 10, Dots("#98C578", 26, 130, .9f));
            Head(c, 1380, 610, 3.6f, Mood(mouth: "shy", lx: 0, ly: -1));
            Sock(c, 1350, 236, 1.7f, Colour.Coral, Colour.Cream, 3);
            c.Fill(D("M1030 520 Q1080 260 1330 170 Q1150 330 1100 640Z"), "#FFFFFF", .3f);
            c.Fill(D("M1640 860 Q1740 720 1750 560 Q1700 740 1590 880Z"), "#FFFFFF", .22f);
        }
        Duck.Draw(c, 480, 1130, 2.2f, Mood("open", "o", lx: 1).Turn("armR", -100).Turn("armL", 40).Turn("head", 8));
        Sock(c, 170, 520, .9f, Colour.Egg, Colour.Plum, -6);
        c.Thread(172, -40, 520);
    }

    static void Stuck(SKCanvas c)
    {
        Backdrop.Wall(c, "#F0B777", Rays(960, 700, "#F6CB94", 20, .7f));
        c.Torn(
            Backdrop.HillShape(200, 1020, 700, 990, 1300, 1030, 1900, 990),
            Earth,
            12,
            9,
            Flecks(Tone(Earth, .25f), 90, 9)
        );
        Gum(c, 1790, 1040, .9f, true);
        using var line = D("M740 650 C860 690 1040 700 1180 800 C1330 920 1580 1080 2000 1100");
        Body(c, line, 120);
        // as long as he pulls, it gets longer
        var stripes = Stripes(Colour.Coral, 20, 50, 66, .9f);
        c.Cut(D("M900 700 Q700 850 440 862 Q400 900 446 936 Q760 940 1000 770Z"), Colour.Marigold, 9, stripes);
        // Wraps the body where the stretched sock meets it and hides that join, so it must follow
        // both. The head comes later still.
        using (var cuff = Strip(Part(line, .13f, .2f), 168, false))
            c.Cut(cuff, Colour.Coral, 8, Stripes(Tone(Colour.Coral, -.2f), 8, 26, 70));
        Head(c, 740, 640, 1.7f, Mood("wide", "o"), 8);
        Roo.Draw(
            c,
            300,
            1130,
            1.5f,
            Mood("shut", "open").Turn("armR", -64).Turn("armL", -84).Turn("legR", -36).Turn("legL", 6),
            rot: -16
        );
        foreach (var (x, y, a) in new[] { (860f, 500f, -40f), (920f, 560f, -10f), (680f, 490f, -90f) })
            using (c.At(x, y, rot: a))
                c.Cut(Box(0, -6, 70, 12, 6), Colour.Cream, 3);
        for (var i = 0; i < 4; i++)
            c.Cut(Oval(120 + i * 54, 1146 + i % 2 * 12, 30, 15), Tone(Earth, .4f), 3);
    }

    // Seen from the moon: much snake, little sock.
    static void Between(SKCanvas c)
    {
        Backdrop.Wall(c, "#5F779C", Both(Flecks("#7F95B6", 160, 12), Dots("#6F87AA", 9, 120, .4f)));
        using var line = D(
            "M300 250 C760 60 820 420 420 470 C40 520 140 860 560 760 C980 650 860 1120 1280 1010 C1560 930 1300 640 1640 620"
        );
        Body(c, line, 100);
        // Only the last twentieth of the line is knitted, and the striped oval closes it at the
        // line's end near (1640, 620).
        Knitted(c, line, 124, .95f, 1, 3);
        c.Cut(Oval(1646, 620, 64), Colour.Coral, 6, Stripes(Colour.Cream, 14, 34));
        Head(c, 300, 262, 1.8f, Mood("sad", "sad", lx: .4f, ly: .8f), -14);
        Sock(c, 296, 66, .86f, Colour.Coral, Colour.Cream, 8);
        foreach (var (x, y, s) in new[] { (1120f, 470f, 1f), (1780f, 980f, .9f), (160f, 1060f, 1f), (940f, 120f, .7f) })
        {
            // The x is used three times: as place, as last argument for the outline, and below as
            // the mark of the bush that gets the koala. If the bush at 1780 moves, the test has to
            // change with it, or the koala is gone.
            c.Cut(Leafy(x, y, 96 * s, 90 * s, 11, (int)x), "#7FA59C", 12, Leaves("#97B9B0", 30, .6f));
            if (x == 1780)
                using (c.At(x, y + 40, .62f, 24))
                    Koala(c, 0, 30, 1);
        }
        Frost(c, 40, 30);
    }
}
