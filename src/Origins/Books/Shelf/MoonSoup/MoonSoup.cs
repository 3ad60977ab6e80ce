/*
 * Defines the book and paints its cover, its sheet and the scenes up to the broken moon. Book
 * lists the pages in reading order, each with its caption and the method that paints it, and so
 * ties together the painters of the whole class. The methods are handed over by name, each to be
 * called with a canvas. Every painter works back to front and draws on the figures and props the
 * class shares.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>The moon falls into the soup, and Mei breaks it. From up there a rabbit follows all of it.</summary>
public static partial class MoonSoup
{
    /// <summary>
    /// The initializer reads no other static field of this class, only method names and constants.
    /// Keep it that way: C# does not define the order in which static fields in different files of
    /// a partial class are set, so Mei or cousins could still be null here.
    /// </summary>
    public static readonly PictureBook Book = new(
        "MoonSoup",
        "oo",
        "#3B3F7E",
        Cover,
        Sheet,
        new("Mei and Grandpa|cooked a big pot of|soup. It was too hot.", 40, 50, Kitchen, 82),
        new("They put the pot out|in the cool night.", 1010, 70, Yard, 80) { Lamp = (.4f, .6f, .7f) },
        new("Look! The moon|fell into|the soup!", 1325, 880, Dumpling, 64) { Lamp = (.4f, .4f, .8f) },
        new("“Shoo, moon!” said Mei.|The moon just sat there.", 20, 50, Shoo, 72) { Lamp = (.6f, .3f, .7f) },
        new("So Mei took the spoon.|Scoop! The moon|broke into bits.", 1020, 820, Scoop, 74) { Lamp = (.4f, .4f, .8f) },
        new("“Oh no!” said Mei.|“I broke the moon!”", 1030, 880, Broken, 80) { Lamp = (.4f, .5f, .8f) },
        new("“Soon,” said Grandpa.|“Soon, soon…”|And they waited.", 30, 60, Waiting, 76) { Lamp = (.6f, .3f, .6f) },
        new("The moon was back!|It was as good as new.", 1010, 50, Two, 72) { Lamp = (.3f, .2f, .8f) },
        new("Then the cousins came,|with spoons and a balloon.|There was soup for them all.", 15, 40, Cousins, 62)
        {
            Lamp = (.5f, .5f, .8f),
        },
        new("And in each bowl|sat a moon.", 1120, 930, Bowls, 78) { Lamp = (.4f, .5f, .8f) }
    )
    {
        // Each of these words occurs in a caption above and contains the letters given as the
        // second argument, so check this list when a caption loses one of them.
        Otherwise = "cooked good look took",
    };

    static void Cover(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1000, 1240, 0), "#3B3F7E", 0, Flecks(Colour.Sand, 110, 9), 0, .4f);
        // The same moon is drawn before and after the pot. The pot covers the first one, and the
        // second is clipped to the disc above y 766 plus a flat oval there, so the moon seems to
        // sit in the broth. 766 is close to the soup surface, 1130 - 268 * 1.35 = 768. Both calls
        // need the same arguments, and moving the pot means moving the clip.
        Moon(c, 480, 680, 236, "look", "open");
        Pot(c, 480, 1130, 1.35f);
        c.Save();
        c.ClipPath(And(Oval(480, 680, 236), Join(Box(0, 0, 960, 766, 0), Oval(480, 766, 216, 36))), antialias: true);
        Moon(c, 480, 680, 236, "look", "open");
        c.Restore();
        c.Word("Moon", 480, 210, 190, Colour.Cream, lift: 4);
        c.Word("Soup", 480, 390, 190, Colour.Cream, lift: 4);
    }

    // An empty bowl: what floats in it?
    static void Sheet(SKCanvas c)
    {
        // The bowl is drawn round x 0 and wholly above y 0, so the caller has to set the origin
        // below it.
        c.Ink(Oval(0, -560, 350, 96), Colour.Coral, 11);
        c.Ink(D("M-350 -550 Q-330 -160 -120 -110 H120 Q330 -160 350 -550"), Colour.Coral, 11);
    }

    static void Kitchen(SKCanvas c)
    {
        Backdrop.Wall(c, "#D98A5E", Both(Check("#E59E72", 120, .35f), Flecks(Colour.Cream, 40, 6)));
        c.Cut(Box(1400, 80, 400, 400, 14), Colour.Bark, 10);
        using (c.InHole(Box(1424, 104, 352, 352, 6), "#4A4A8A", 14))
            Moon(c, 1640, 330, 96, "look");
        c.Cut(Box(1590, 90, 14, 380, 3), Colour.Bark, 4);
        // k picks the object and the length of its cord. The cord ends at 120 + 30k, which is 30
        // above the local origin, just where the strands begin.
        foreach (var (x, k) in new[] { (1000f, 0), (1110f, 1), (1220f, 2) })
        {
            c.Ink(Line(x, -20, x, 120 + k * 30), Colour.Bark, 6);
            using var _ = c.At(x, 150 + k * 30);
            if (k == 1)
                c.Cut(Join(Oval(0, 0, 44), Strip(D("M0 -60 V0"), 12)), "#5E6A7E", 6);
            else
                for (var i = 0; i < 4; i++)
                    c.Cut(
                        Strip(D($"M{-12 + i * 8} -30 Q{-30 + i * 20} 40 {-26 + i * 18} 100"), 15),
                        k == 0 ? Colour.Leaf : Colour.Coral,
                        3
                    );
        }
        c.Cut(Box(-20, 930, 1960, 300, 4), "#8A4F4A", 12, BrickJoints(Colour.Plum, 150, 74, .3f));
        using (c.InHole(Arch(960, 1260, 340, 250), "#3A2130", 12))
        {
            foreach (
                var (x, h, k) in new[]
                {
                    (870f, 130f, Colour.Coral),
                    (960f, 180f, Colour.Marigold),
                    (1050f, 120f, Colour.Coral),
                }
            )
                c.Cut(D($"M{x} {1240 - h} Q{x + 60} 1180 {x} 1260 Q{x - 60} 1180 {x} {1240 - h}Z"), k, 4);
        }
        // Steam comes before the pot, so the pot lies over it. The counter edge comes last and
        // hides the feet at 962 and the pot's base at 960.
        Steam(c, 960, 590, 1.5f);
        Grandpa.Draw(c, 1410, 962, 1.9f, Mood("happy", "open", lx: -1).Turn("armL", 74), ground: 0);
        Mei.Draw(c, 480, 962, 1.6f, Mood("wide", "o", lx: 1, ly: .3f).Turn("armR", -84), ground: 0);
        Pot(c, 960, 960, 1.25f);
        c.Cut(Box(-20, 940, 1960, 40, 3), Colour.Kraft, 8, Wood(Colour.Bark, 9, .4f));
    }

    // From the roof next door.
    static void Yard(SKCanvas c)
    {
        Backdrop.Sky(c, "#1C2354", "#3E4686", 900);
        Backdrop.HangingStars(c, 8, 7, 60, 40, 900, 200);
        Moon(c, 620, 250, 100, "look");
        c.Torn(Backdrop.HillShape(200, 560, 700, 500, 1200, 570, 1900, 520), "#2C3570", 8, 7);
        House(c, 1420, 800, 1.24f);
        House(c, 330, 720, .8f, "#6A4466");
        c.Cut(Poly(6, -40, 800, 1960, 800, 1960, 1260, -40, 1260), "#4B4A7C", 8, FloorTiles("#5F5E90", 170, 6, .6f));
        foreach (var (x, y, s) in new[] { (980f, 640f, .8f), (1870f, 620f, .8f) })
            Lantern(c, x, y, s, 380);
        c.Fill(D("M1300 800 H1540 L1300 1240 H820Z"), "#FFD98C", .22f, 8);
        c.Ground(760, 1090, 420);
        c.Cut(Box(650, 970, 220, 40, 8), Colour.Bark, 8);
        foreach (var x in new[] { 672f, 822f })
            c.Cut(Box(x, 1000, 26, 96, 5), Colour.Bark, 5);
        Steam(c, 760, 700, .9f, .35f);
        Pot(c, 760, 976, .8f);
        Grandpa.Draw(c, 1080, 1090, 1.05f, Mood("shut", "o", lx: -1).Turn("armL", 82));
        Mei.Draw(c, 480, 1090, .92f, Mood("shut", "o", lx: 1).Turn("armR", -84));
    }

    static void Dumpling(SKCanvas c)
    {
        Backdrop.Wall(c, "#3C3C72", FloorTiles("#4E4E86", 230, 8, .6f));
        Soup(c, 800, 600, 520, 20);
        Moon(c, 800, 580, 200, "look", "wide");
        c.Ink(D("M560 820 Q800 900 1040 820"), Tone(Broth, .4f), 9, .7f);
        // two hands and a tip of a nose
        foreach (var side in new[] { -1, 1 })
            using (c.At(800 + side * 330, 1110, rot: -side * 24))
            {
                // side mirrors the hand: -1 puts it at x 470 turned by 24, 1 at x 1130 turned by
                // -24, so the two lean towards each other. The palm then covers the end of the
                // sleeve.
                c.Cut(Strip(D("M0 240 V30"), 110), Colour.Coral, 12, Dots(Tone(Colour.Coral, .35f), 8, 40));
                c.Cut(Oval(0, 0, 70, 60), "#F1CBA0", 9);
                for (var i = 0; i < 4; i++)
                    c.Cut(Strip(D($"M{-42 + i * 28} -20 V-74"), 26), "#F1CBA0", 5);
            }
        c.Cut(Oval(1640, 270, 190), Colour.Bark, 12, Wood(Colour.Ink, 22, .3f));
        c.Cut(Oval(1640, 270, 130), Colour.Cream, 5);
        c.Cut(Strip(Line(1500, 60, 1800, 470), 22), "#D98A5E", 8);
        c.Cut(Strip(Line(1560, 40, 1850, 450), 22), "#D98A5E", 8);
    }

    static void Shoo(SKCanvas c)
    {
        Backdrop.Sky(c, "#232A60", "#4A4A8E", 900);
        Backdrop.HangingStars(c, 4, 6, 1000, 40, 1500, 180);
        Moon(c, 1660, 260, 170, "point", "happy");
        House(c, 1500, 900, .9f);
        c.Cut(Box(-20, 900, 1960, 340, 0), "#4B4A7C", 8, FloorTiles("#5F5E90", 170, 6, .6f));
        c.Ground(1150, 1130, 560);
        c.Cut(Box(990, 1030, 320, 44, 8), Colour.Bark, 8);
        foreach (var x in new[] { 1016f, 1250f })
            c.Cut(Box(x, 1060, 32, 80, 5), Colour.Bark, 5);
        Pot(c, 1150, 1040, 1.1f, moon: true);
        // Centred near the moon on the broth, which Pot places at about (1183, 747) for this
        // position and scale; move the two together.
        Backdrop.SoftGlow(c, 1180, 740, 210, Light, .5f);
        // The spoon is drawn in the space that Draw sets up for armR. 210 equals 420 * .5, so the
        // end of the stem falls on the origin there.
        Mei.Draw(
            c,
            580,
            1140,
            2f,
            Mood("open", "open", lx: 1, ly: .4f).Turn("armR", -104).Turn("armL", 30).Turn("body", 6),
            holds: new() { ["armR"] = () => Spoon(c, 0, 210, .5f, 0) }
        );
        Grandpa.Draw(c, 1620, 1130, 1.45f, Mood("happy", "smile", lx: -1).Turn("armL", 124).Turn("armR", -10));
    }

    static void Scoop(SKCanvas c)
    {
        Backdrop.Wall(c, "#B5513E", Dots("#C96A50", 20, 120, .5f));
        c.Cut(Oval(900, 560, 1020, 840), Broth, 16);
        for (var i = 1; i < 7; i++)
            c.Ink(Oval(820, 560, i * 150, i * 122), Tone(Broth, .3f), 15, .6f);
        foreach (var (x, y) in new[] { (640f, 300f), (1130f, 420f), (700f, 820f), (1080f, 760f), (540f, 540f) })
            c.Cut(Oval(x, y, 19, 24), Tone(Broth, .3f), 5);
        for (var i = 0; i < 17; i++)
        {
            // The shards form a spiral: 2.4 radians per step while the distance grows from 130 to
            // 594, stretched by 1.15 sideways and .9 upright. Sizes cycle through 1, 1.34, 1.68
            // and 2.02, and each shard is turned by 47 more than the last.
            var (a, d) = (i * 2.4f, 130 + i * 29f);
            using var _ = c.At(820 + d * 1.15f * MathF.Cos(a), 560 + d * .9f * MathF.Sin(a), 1 + i % 4 * .34f, i * 47);
            c.Cut(D("M-46 6 Q-30 -40 14 -36 Q60 -26 44 20 Q10 44 -46 6Z"), Light, 6);
        }
        // one of the bits has ears
        using (c.At(470, 800, rot: -22))
        {
            c.Cut(
                Join(
                    Oval(0, 0, 50, 40),
                    Move(Backdrop.LeafShape(78, 18), -16, -24, 1, -14),
                    Move(Backdrop.LeafShape(78, 18), 18, -24, 1, 14)
                ),
                "#E9C469",
                5
            );
            Faces.Eye(c, -15, 0, 8, "wide");
            Faces.Eye(c, 17, 0, 8, "wide");
        }
        // Drawn last so that it lies over the shards. At 2.3 the stem reaches 966 from the origin
        // and, tilted by 28, runs out of the picture at the top.
        Spoon(c, 890, 560, 2.3f, 28);
    }

    static void Broken(SKCanvas c)
    {
        Backdrop.Sky(c, "#1C2354", "#343C78", 900);
        c.Cut(Oval(1560, 260, 150), "#C9B98C", 3);
        c.Cut(
            Join(
                Oval(1500, 320, 300, 120),
                Oval(1700, 260, 220, 110),
                Oval(1320, 300, 200, 90),
                Oval(1560, 210, 160, 90)
            ),
            "#56609A",
            14
        );
        // he would like to say something
        using (c.At(1560, 190))
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(Move(Backdrop.LeafShape(100, 22), side * 24, 0, 1, side * 12), "#E9C469", 4);
            c.Cut(Oval(0, 4, 56, 38), "#E9C469", 4);
            Faces.Eye(c, -18, 2, 9, "open");
            Faces.Eye(c, 18, 2, 9, "open");
        }
        // This cloud must follow the rabbit: it starts at y 220 and covers the lowest part of his
        // head, which reaches 232.
        c.Cut(Join(Oval(1520, 290, 190, 70), Oval(1680, 280, 130, 60)), "#6A74AC", 9);
        // At scale 4.4 with the feet at 1710, only her upper part is in the picture. Her eyes are
        // set to none because the loop paints them by hand, 120 either side of the same x.
        Mei.Draw(c, 560, 1710, 4.4f, Mood("none", "o"), ground: 0);
        foreach (var side in new[] { -1, 1 })
        {
            var x = 560 + side * 120;
            c.Cut(Oval(x, 900, 96, 106), Colour.Cream, 5);
            c.Cut(Oval(x, 906, 74, 86), Colour.Ink, 2);
            // The shard shape from Scoop returns at .3, so the broken moon shows in her eyes. The
            // remainders give offsets of 0, 31, 62, 23, 54, 15 across and 0, 43, 12, 55, 24, 67
            // down, which keep the six centres within the pupil.
            for (var i = 0; i < 6; i++)
                using (c.At(x - 34 + i * 31 % 70, 880 + i * 43 % 74, .3f, i * 60))
                    c.Cut(D("M-46 6 Q-30 -40 14 -36 Q60 -26 44 20 Q10 44 -46 6Z"), Light, 2);
            c.Fill(Oval(x - 26, 866, 20, 24), Colour.Cream);
            c.Cut(
                Strip(D($"M{560 + side * 640} 1300 Q{560 + side * 560} 1120 {560 + side * 350} 1050"), 130),
                Colour.Coral,
                12,
                Dots(Tone(Colour.Coral, .35f), 9, 44)
            );
            c.Cut(Oval(560 + side * 320, 1010, 84, 96), "#F1CBA0", 10);
        }
    }
}
