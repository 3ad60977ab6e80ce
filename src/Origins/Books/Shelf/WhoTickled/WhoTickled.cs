/*
 * Defines the picture book itself, with its cover, colouring sheet and ordered pages, and paints
 * the cover, the sheet and the pages up to the moment the string is found. Book ties each text to
 * the method that draws its picture; the methods do not call one another, except that DeepDown and
 * Spring both build on Below. In the bed scenes the order is fixed: Mo, then the blanket, then the
 * soles, so that only the feet stick out. The string or its pea is placed somewhere in each
 * picture, which is what lets a reader guess early.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>Something tickles Mo's feet. Who looks closely knows what it is from the first page on.</summary>
public static partial class WhoTickled
{
    /// <summary>
    /// The order of the pages is the order of the story, and DrawnBook also numbers the recordings
    /// by it: 1.mp3 is the title, 2.mp3 the first page. A page put in between shifts the number of
    /// every later recording. The drawing methods are only handed over here, not called.
    /// </summary>
    public static readonly PictureBook Book = new(
        "WhoTickled",
        "ee",
        "#6E4A3E",
        Cover,
        Sheet,
        new("Deep, deep down,|Mo the mole was asleep.", 20, 890, DeepDown, 72) { Lamp = (.7f, .75f, .6f) },
        new("Tee-hee!|“Who tickled my feet?”", 1000, 60, Feet, 70) { Lamp = (.8f, .7f, .5f) },
        new("“Was it you, Worm?”|“Me? I have no hands.|I have no feet.”", 1000, 830, BothEnds, 72),
        new("“Was it you, Beetle?”|“No, I’m sad. I lost my|green pea weeks|and weeks ago.”", 1000, 50, Plate, 74),
        new("Tee-hee! There it was again!|It was thin and white,|like a string.", 1005, 850, Toes, 60),
        new("“Let’s see where it|leads,” said Mo. They crept|up, and up, and up.", 20, 40, Up, 63),
        new("The string was a root.|The root had a stem.|The stem had green leaves.", 1005, 840, Noses, 62),
        new("And on top sat|sixteen green peas!", 30, 50, Sixteen, 84),
        new("“My pea!” said Beetle.|“It has been busy!”|They had a feast.", 20, 40, Feast, 72)
        {
            Lamp = (.5f, .5f, .6f),
        },
        new("Then they slept.|One pea fell out of bed.|And next spring… Tee-hee!", 20, 800, Spring, 66)
        {
            Lamp = (.7f, .7f, .5f),
        }
    );

    static void Cover(SKCanvas c)
    {
        // The cover is narrower than the pages: its title and Mo are centred on x 480, where the
        // pages reach to about 1920.
        Backdrop.Wall(c, Deep, Flecks(Tone(Deep, .3f), 130, 10));
        c.Hole(Blob(480, 420, 860, 560, 900, 900, 700, 1130, 260, 1130, 60, 900, 100, 560), "#F0BE78", 20);
        c.Word("Who Tickled", 480, 180, 132, Colour.Cream, lift: 4);
        c.Word("My Feet?", 480, 326, 132, Colour.Cream, lift: 4);
        // Mo is drawn whole, and the blanket then hides everything below the chest. The feet that
        // show are the two separate soles, placed 200 to either side of the middle.
        Mo.Draw(c, 480, 1010, 1.75f, Mood("wide", "laugh", lx: 1).Turn("armL", 130).Turn("armR", -130), ground: 0);
        c.Cut(
            D("M96 1000 Q120 800 480 790 Q840 800 864 1000 Q760 1130 480 1130 Q200 1130 96 1000Z"),
            Colour.Coral,
            12,
            Check(Colour.Marigold, 80, .7f)
        );
        Sole(c, 280, 930, 1.3f, -8, true);
        Sole(c, 680, 930, 1.3f, 8);
        // The string comes last so that it lies over the blanket, ending close to the sole on the
        // right.
        String(
            c,
            "M980 1180 Q860 1160 880 1010 Q900 880 850 800 Q820 740 850 690 Q880 640 820 640 Q780 650 790 690",
            15
        );
    }

    // A root comes out of a pea. What will become of it?
    static void Sheet(SKCanvas c)
    {
        // Unlike the pages, this is drawn around the point 0, 0 and only in outline, which leaves
        // the areas free to be coloured. Root and shoot begin at y -130 and -310, the lowest and
        // highest points of the circle (-220 plus and minus 90).
        c.Ink(Oval(0, -220, 90), Colour.Leaf, 11);
        c.Ink(D("M0 -130 Q-30 -80 10 -40 Q40 0 0 40"), Colour.Leaf, 9);
        c.Ink(D("M0 -310 Q-20 -420 10 -520"), Colour.Leaf, 11);
    }

    /// <summary>From the meadow down to the bed: the first page and the last.</summary>
    static void Below(SKCanvas c, bool spring)
    {
        // Only the sky, the moon and the colour of the grass depend on the season. Everything
        // under the ground is the same, so the reader knows the place again.
        if (spring)
            Backdrop.Sky(c, "#8FD0D8", "#D9F0DC", 200);
        else
        {
            Backdrop.Sky(c, "#232A60", "#4B4E8C", 200);
            Backdrop.CrescentMoon(c, 300, 66, 40);
        }
        // The soil must follow the sky, whose lower edge it covers, and the grass must follow the
        // soil it grows from.
        Earth(c, 170);
        // The remainders vary bend, lean and height without chance, so the meadow looks the same
        // each time it is drawn. Heights run from 36 to 63, and the last blade stands at 63 * 31 =
        // 1953, beyond the right edge.
        for (var i = 0; i < 64; i++)
            c.Cut(
                Strip(D($"M{i * 31} 190 q{i % 3 * 6 - 6} -20 {i % 5 * 6 - 12} {-36 - i % 4 * 9}"), 9),
                spring ? Colour.Leaf : "#3F6B5C",
                2
            );
        // the way down
        c.Cut(Strip(D("M1000 190 Q1090 330 900 420 Q720 520 900 640 Q1000 700 1120 760"), 92), "#2C1F2C", 0);
        Ammonite(c, 260, 420, .9f, 20);
        Stone(c, 520, 300, 1.2f);
        Stone(c, 1620, 300, 1.5f, 1);
        Stone(c, 90, 640, 1.4f, 3);
        Stone(c, 1840, 480, 1.1f, 2);
        Stone(c, 1180, 420, 1, 5);
    }

    static void DeepDown(SKCanvas c)
    {
        // It fills the whole page and so has to come before the rest.
        Below(c, false);
        Dinosaur(c, 440, 700, .62f, -4);
        Poster(c, 760, 300, .62f, -6);
        Poster(c, 1290, 560, .5f, 5);
        // Glow and floor are kept within the room's outline. Bed and jar are drawn after the scope
        // and are not cut by it.
        using (
            c.InHole(Blob(1050, 1150, 960, 900, 1100, 690, 1420, 610, 1760, 680, 1890, 900, 1820, 1150), "#E9B36E", 22)
        )
        {
            Backdrop.SoftGlow(c, 1740, 850, 340, "#FFE9A0", .7f);
            c.Cut(Box(900, 1120, 1100, 140, 0), "#B97F4C", 4);
        }
        Bed(c, 1440, 1130, 1.02f, 5);
        Jar(c, 1800, 1124, .7f);
        // one mattress too few
        Ball(c, 1722, 1078, 17);
        String(c, "M1732 1066 Q1770 1010 1740 960", 6);
    }

    static void Feet(SKCanvas c)
    {
        Backdrop.Wall(c, "#E9B36E", Both(Flecks("#F6D09A", 110, 9), Dots("#DDA25E", 12, 130, .5f)));
        // The poster's centre is 60 to the right of the opening's, so the edge of the hole cuts it
        // off and it seems to hang further back.
        using (c.InHole(Oval(1440, 560, 150), Deep, 14))
            Poster(c, 1500, 560, .8f, 8);
        // Each slipper is built around its own x, and the oval taken out of it makes the opening
        // for the foot.
        foreach (var x in new[] { 1500f, 1660f })
            c.Cut(
                Minus(Blob(x - 60, 1130, x - 70, 1040, x - 20, 990, x + 50, 1010, x + 66, 1130), Oval(x, 1020, 40, 16)),
                Colour.Teal,
                9,
                Dots(Colour.Cream, 6, 30, .8f)
            );
        // The jar comes before the shelf, whose top at 856 covers the last 4 of its base, so that
        // it stands and does not float.
        Jar(c, 1800, 860, 1.2f);
        c.Cut(Box(1680, 856, 260, 40, 6), Colour.Bark, 8);
        // Mo, blanket and soles must keep this order: the blanket hides the body, and the soles
        // lie on top of it.
        Mo.Draw(
            c,
            520,
            860,
            2.1f,
            Mood("wide", "laugh", lx: .6f, ly: .8f).Turn("armL", 120).Turn("armR", -120),
            ground: 0
        );
        c.Cut(
            Blob(-60, 1240, 20, 860, 280, 690, 520, 740, 800, 690, 1060, 880, 1120, 1240),
            Colour.Coral,
            16,
            Check(Colour.Marigold, 110, .7f)
        );
        Sole(c, 290, 930, 1.7f, -10, true);
        Sole(c, 800, 930, 1.7f, 10);
        c.Cut(
            Move(Backdrop.LeafShape(1500, 120), -200, 1190, 1, 90),
            "#8C9A4A",
            12,
            Stripes("#A9B565", 9, 60, 30, .6f)
        );
        // The string is drawn over the blanket and ends at 960, 700, just beside the right foot.
        String(c, "M1300 1220 Q1260 1060 1180 1000 Q1040 900 1090 790 Q1110 740 1060 700 Q1010 670 960 700", 18);
    }

    // Mo asks the wrong end.
    static void BothEnds(SKCanvas c)
    {
        Backdrop.Wall(c, Soil, Flecks(Tone(Soil, .25f), 140, 10));
        foreach (
            var (x, y, s, k) in new[]
            {
                (1000f, 100f, 1.6f, 0),
                (1860f, 660f, 1.4f, 1),
                (80f, 180f, 1.3f, 2),
                (700f, 1130f, 1.5f, 3),
                (1180f, 700f, 1f, 4),
            }
        )
            Stone(c, x, y, s, k);
        // This is the tail of a path and not a whole one. It begins with the end point of a curve,
        // so what stands before it must finish with that curve's control point and a space;
        // without the space, 980 and 760 would run together into one number.
        const string on =
            "760 840 Q960 700 800 520 Q640 340 820 240 Q1010 150 1130 340 Q1230 520 1400 560 Q1620 600 1650 440 Q1660 360 1600 290";
        // Tunnel and worm share this tail, so the worm stays inside at every bend. With widths of
        // 230 and 104, about 63 remains free on either side.
        c.Cut(Strip(D("M-80 900 Q180 980 420 800 Q560 980 " + on), 230), "#2F212E", 0);
        // A chamber for Mo at the left, in the tunnel's colour so that the two run into one.
        c.Cut(Blob(-60, 1010, -60, 560, 140, 470, 330, 560, 380, 780, 300, 1000), "#2F212E", 0);
        // The path ends at the head, at 1600, 290 in the far upper right, and the hat is drawn
        // there in the head's own coordinates. Mo stands at the other end of it.
        Worm(
            c,
            "M420 760 Q560 960 " + on,
            104,
            "open",
            "open",
            -.6f,
            () =>
            {
                c.Cut(Strip(D("M-70 -44 Q0 -62 70 -44"), 16), Colour.Ink, 3);
                c.Cut(D("M-42 -52 L-38 -120 H38 L42 -52 Q0 -66 -42 -52Z"), Colour.Ink, 5);
                c.Cut(Strip(D("M-42 -66 Q0 -80 42 -66"), 13), Colour.Coral, 1);
            }
        );
        // The other end: a bow tie
        using (c.At(424, 762, rot: 40))
        {
            c.Cut(D("M0 0 L-50 -32 V32Z"), Colour.Marigold, 4);
            c.Cut(D("M0 0 L50 -32 V32Z"), Colour.Marigold, 4);
            c.Cut(Oval(0, 0, 14), Colour.Coral, 3);
        }
        Mo.Draw(c, 210, 1000, 1.75f, Mood("open", "open", lx: 1.4f).Turn("armR", -70).Turn("armL", 20), ground: 0);
        String(c, "M-20 240 Q60 330 20 430 Q-10 500 60 560", 10);
        Poster(c, 1240, 190, .9f, 6);
    }

    static void Plate(SKCanvas c)
    {
        Backdrop.Wall(c, "#C9A06A", Both(Stripes("#D3AE7C", 30, 110, 0, .7f), Flecks(Colour.Cream, 30, 6)));
        // remembered in good times, and at the beach
        foreach (
            var (i, (x, y, s)) in new[]
            {
                (330f, 230f, 1.5f),
                (100f, 190f, .9f),
                (590f, 170f, .9f),
                (110f, 430f, .8f),
                (570f, 400f, .8f),
            }.Index()
        )
            using (c.At(x, y, s, i * 3 - 5))
            {
                c.Cut(Box(-74, -84, 148, 168, 5), i == 0 ? Colour.Ink : Colour.Bark, 8);
                using (c.InHole(Box(-56, -66, 112, 132, 3), i == 2 ? "#8FD0D8" : Colour.Cream, 6))
                {
                    // The sand goes behind the pea, while hat and glasses come after it and lie on
                    // top.
                    if (i == 2)
                        c.Cut(Box(-70, 30, 140, 60, 0), Colour.Sand, 2);
                    Ball(c, 0, 14, 34, true);
                    if (i == 3)
                        c.Cut(D("M-30 -16 L0 -56 L30 -16Z"), Colour.Coral, 2);
                    if (i == 4)
                        c.Cut(Join(Oval(-12, 8, 12), Oval(12, 8, 12), Box(-20, 4, 40, 6, 2)), Colour.Ink, 1);
                }
            }
        // The string outside is confined to the round window. The bars follow once the scope has
        // closed, so they lie over it and reach the frame.
        using (c.InHole(Oval(1690, 660, 190, 170), "#2F212E", 16))
            String(c, "M1800 900 Q1690 800 1740 700 Q1780 600 1660 570 Q1580 540 1600 460", 15);
        c.Ink(Line(1690, 492, 1690, 828), Colour.Bark, 17);
        c.Ink(Line(1500, 660, 1880, 660), Colour.Bark, 17);
        c.Cut(Box(-20, 1000, 1960, 260, 0), "#7A5240", 10, Wood(Colour.Ink, 30, .25f));
        Beetle(c, 560, 1030, 2f, "sad", "sad", .3f, -30);
        // The table hides Beetle's lower half, so it comes after Beetle and before the plate.
        c.Cut(Oval(690, 990, 620, 82), Colour.Bark, 14, Wood(Colour.Ink, 14, .25f));
        // Two ovals and no pea: the plate is meant to be empty.
        c.Cut(Oval(560, 976, 190, 38), Colour.Cream, 6);
        c.Cut(Oval(560, 972, 130, 24), "#E6DAC8", 2);
        c.Fill(Oval(820, 1000, 110, 20), "#A9D6E6", .8f);
        // Each tear is a closed drop around its x, pointed 22 above y and round 12 below it.
        foreach (var (x, y) in new[] { (430f, 760f), (470f, 850f), (690f, 800f), (740f, 900f) })
            c.Cut(D($"M{x} {y - 22} Q{x + 20} {y + 8} {x} {y + 12} Q{x - 20} {y + 8} {x} {y - 22}Z"), "#A9D6E6", 3);
        // Mo comes after the table and so stands in front of it. The handkerchief is tied to armL
        // by name and moves with that arm.
        Mo.Draw(
            c,
            1290,
            1130,
            1.8f,
            Mood("sad", "sad", lx: -1).Turn("armL", 80),
            holds: new()
            {
                ["armL"] = () =>
                    c.Cut(
                        Blob(-46, -10, -30, -50, 30, -44, 50, 0, 30, 50, -30, 44),
                        Colour.Cream,
                        5,
                        Dots(Colour.Coral, 4, 20, .7f)
                    ),
            }
        );
    }

    static void Toes(SKCanvas c)
    {
        Backdrop.Wall(c, "#E9B36E", Flecks("#F6D09A", 110, 9));
        // The pillow has to be there before Mo, whose head lies on it.
        c.Cut(
            Blob(1080, 760, 1040, 400, 1180, 190, 1560, 150, 1900, 220, 1990, 760),
            Colour.Cream,
            14,
            Leaves("#E9D9BC", 60, .7f)
        );
        Poster(c, 1130, 130, .8f, -8);
        Mo.Draw(
            c,
            1560,
            760,
            2f,
            Mood("wide", "laugh", lx: -1, ly: .5f).Turn("armL", 60).Turn("armR", -140),
            ground: 0
        );
        c.Cut(
            D("M560 1260 Q800 880 1200 700 Q1500 600 1960 700 V1260Z"),
            Colour.Coral,
            14,
            Check(Colour.Marigold, 120, .7f)
        );
        // One sole at 3.2, against 1.7 on the earlier page, brings the foot close to the reader.
        // It is drawn over the blanket.
        Sole(c, 520, 760, 3.2f, -6);
        // The string must follow the sole, because its loops pass over the toes. They fit this
        // position and size only, so foot and path have to be changed together.
        String(
            c,
            "M-20 1120 Q120 1060 100 900 Q80 720 190 520 Q250 430 330 470 Q370 520 330 560 Q280 570 300 500 Q360 380 450 350 Q510 350 510 410 Q470 450 440 400 Q450 300 590 290 Q680 290 700 350",
            24
        );
        Beetle(
            c,
            900,
            1130,
            .82f,
            "wide",
            "o",
            -1,
            50,
            true,
            () =>
            {
                c.Cut(Strip(Line(0, 10, 20, -30), 13), Colour.Bark, 3);
                // Taking the smaller circle from the larger leaves a ring 14 wide. The glass is
                // then filled at half strength, so what lies behind it still shows.
                c.Cut(Minus(Oval(44, -84, 62), Oval(44, -84, 48)), Colour.Marigold, 4);
                c.Fill(Oval(44, -84, 48), "#D9F0F4", .5f);
            }
        );
        Worm(c, "M20 1290 Q70 1130 150 1180 Q250 1230 240 1030", 84, "wide", "o", .4f);
    }
}
