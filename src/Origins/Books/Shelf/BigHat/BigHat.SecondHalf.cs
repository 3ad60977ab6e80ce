/*
 * Paints the later pages of the story, from the hut in the rain to the family picture, along with
 * the small animals that live on them. Each page method fills one canvas of about 1920 by 1200
 * units and is handed to Book as a delegate. It works from back to front: sky or wall, hills,
 * figures, then what lies over them. The figures, Hat and Bowl come from the shared cast, and
 * scattered things are placed by remainders and sines instead of chance, so a page looks the same
 * each time it is drawn.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class BigHat
{
    static void Hut(SKCanvas c)
    {
        Backdrop.Sky(c, "#3E5877", "#7C93A4", 900);
        // Each cloud is three joined ovals whose width grows with s: the first has its side puffs
        // 171 to the left and right of x = 260. Their small drop of 20 or 24 is not scaled.
        foreach (var (x, y, s) in new[] { (260f, 120f, 1.9f), (760f, 60f, 1.6f), (1260f, 90f, 2f), (1740f, 60f, 1.7f) })
            c.Cut(
                Join(
                    Oval(x, y, 120 * s, 56 * s),
                    Oval(x + 90 * s, y + 20, 80 * s, 44 * s),
                    Oval(x - 90 * s, y + 24, 80 * s, 42 * s)
                ),
                "#5A6F8C",
                9
            );
        c.Torn(Backdrop.HillShape(200, 790, 700, 730, 1200, 790, 1800, 720), "#4C7078", 8, 7);
        c.Torn(
            Backdrop.HillShape(200, 970, 700, 940, 1300, 980, 1900, 930),
            "#3A625C",
            10,
            8,
            Leaves("#4F7A70", 56, .5f)
        );
        // what little he has against the rain
        Rags.Draw(
            c,
            1560,
            1060,
            1.12f,
            Mood("open", "o", lx: -1.2f).Turn("armL", 30).Turn("armR", -160),
            holds: new()
            {
                ["armR"] = () =>
                {
                    // The leaf is drawn near the origin because it belongs to the arm named by the
                    // key, the same one that is turned by -160 above. The 150 here turns the leaf
                    // against that arm.
                    using var _ = c.At(0, 16, 1.2f, 150);
                    c.Cut(Backdrop.LeafShape(150, 60), Colour.Leaf, 5);
                },
            }
        );
        Hat(c, 620, 950, 1.25f, -9);
        // The stick ends at (930, 890), under the raised side of the brim, as if it held the hat
        // up. If the hat's place or its tilt of -9 changes, move the stick as well.
        c.Cut(Strip(D("M880 1110 L930 890"), 26), Colour.Bark, 8, Wood(Colour.Ink, 7, .4f, true));
        // The door is cut after the hat, so that it opens in its front. The lamp, Dot and the
        // animals belong inside this block; the rain and the puddles come after it has closed.
        using (c.InHole(D("M300 1116 Q330 900 610 890 Q880 890 900 1116Z"), "#FBD58A", 20))
        {
            Backdrop.SoftGlow(c, 600, 960, 300, "#FFF0C0", .9f);
            c.Thread(720, 880, 930);
            c.Cut(Oval(720, 956, 26, 30), "#FFF3C4", 3);
            Dot.Draw(c, 560, 1130, .74f, Mood("happy").Turn("armL", 60).Turn("armR", -60), ground: 0);
            Snail(c, 410, 1112, .9f);
            Hedgehog(c, 770, 1116, .9f);
        }
        for (var i = 0; i < 96; i++)
        {
            // The factors scatter the drops without a visible grid: drop 10 falls at (130, 190),
            // from 2110 % 1980 and 1370 % 1180.
            var (x, y) = (i * 211 % 1980, i * 137 % 1180);
            // Keeps the doorway dry. Drop 4 would start at (844, 548) and is left out. The test
            // looks at the upper end alone, so a drop that starts just outside may still slant in
            // by 16.
            if (y > 460 && x is > 230 and < 960)
                continue;
            c.Ink(Line(x, y, x - 16, y + 62), "#CFE0E8", 4, .55f);
        }
        foreach (var (x, w) in new[] { (1210f, 150f), (1730f, 170f), (130f, 120f) })
        {
            c.Cut(Oval(x, 1146, w, 22), "#8FB3BE", 2);
            c.Ink(Oval(x + 10, 1144, w * .5f, 9), Colour.Cream, 3, .7f);
        }
    }

    static void Snail(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Blob(-70, 0, -74, -22, -20, -30, 40, -24, 70, 0), Colour.Sand, 3);
        // Each stalk leans 6 to the left on its way up, and the eye takes the same dx - 6 to sit
        // on its tip.
        foreach (var dx in new[] { -68, -50 })
        {
            c.Cut(Strip(D($"M{dx} -18 L{dx - 6} -56"), 7), Colour.Sand, 2);
            c.Fill(Oval(dx - 6, -58, 6), Colour.Ink);
        }
        // The shell comes after the body and hides its back; the spiral must follow the shell.
        c.Cut(Oval(14, -44, 42), Colour.Coral, 4);
        c.Ink(D("M-14 -40 Q-8 -76 20 -74 Q48 -66 42 -38 Q30 -18 10 -28 Q-2 -42 14 -50"), Colour.Cream, 6, .9f);
    }

    static void Hedgehog(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        // The spikes go first, so that the face to the left covers their roots and only the back
        // bristles.
        c.Cut(Star(16, -34, 76, 17, .8f, -90, 3), Colour.Bark, 4);
        c.Cut(Blob(-78, -14, -40, -52, -6, -40, 0, -6, -40, 4), Colour.Sand, 3);
        c.Fill(Oval(-80, -16, 8), Colour.Ink);
        Faces.Eye(c, -46, -28, 7, "open");
    }

    // Downhill, so steep that the trees stand askew.
    static void Jet(SKCanvas c)
    {
        Backdrop.Wall(c, "#F9D58E", Rays(1900, 60, "#FBE3AE", 24, .7f));
        Props.Sun(c, 1700, 190, 100);
        // From here to Restore everything is drawn on a canvas tilted by 17 degrees about the
        // middle of the page. Sun and sky are already painted and stay level.
        c.Save();
        c.RotateDegrees(17, 960, 600);
        // The slopes run far past the page because of the tilt. The lower left corner of the page
        // lies near (217, 1454) in these coordinates, and a shape that ended at 1200 would leave
        // it bare.
        c.Torn(
            Blob(-400, 640, 300, 600, 900, 640, 1500, 600, 2400, 650, 2400, 1900, -400, 1900),
            "#C6D98A",
            9,
            8,
            Stripes("#AFC66C", 10, 60, 90, .5f)
        );
        foreach (var (x, s) in new[] { (250f, .7f), (1350f, .8f), (1650f, .6f) })
            Props.Tree(c, x, 660, s, Colour.Moss, 1);
        c.Torn(
            Blob(-400, 860, 300, 820, 900, 860, 1500, 830, 2400, 860, 2400, 1900, -400, 1900),
            "#7FAE4C",
            12,
            9,
            Leaves("#98C264", 60, .6f)
        );
        Rags.Draw(
            c,
            1610,
            830,
            .95f,
            Mood("wide", "open").Turn("armL", 140).Turn("armR", -150).Turn("legL", 60).Turn("legR", -50),
            rot: 14,
            ground: 0
        );
        // The remainders make the ends of the wind strokes ragged. Stroke 4 starts at 40 + 148 %
        // 130 = 58 and ends at 330 + 212 % 190 = 352, while the rows stay 42 apart.
        for (var i = 0; i < 11; i++)
            c.Cut(
                Strip(Line(40 + i * 37 % 130, 380 + i * 42, 330 + i * 53 % 190, 376 + i * 42), 9),
                Colour.Cream,
                2,
                null,
                .3f
            );
        // The hat lies on its side at -74 and Dot is turned back by 66 within it. With the slope's
        // 17 that leaves her at 9 degrees on the page, nearly upright. Change one of these angles
        // and the others must follow.
        Bowl(
            c,
            1270,
            700,
            1.04f,
            () =>
                Dot.Draw(
                    c,
                    -236,
                    -392,
                    1.4f,
                    Mood("happy", "open").Turn("armL", 110).Turn("armR", -96),
                    rot: 66,
                    ground: 0
                ),
            -74
        );
        c.Cut(
            D("M850 470 C760 420 700 500 600 450 C550 430 510 450 490 480 C590 490 680 560 850 520Z"),
            Colour.Egg,
            6,
            Stripes(Colour.Cream, 9, 26, 80)
        );
        // Ends the tilt, so the birds below are placed in plain page coordinates.
        c.Restore();
        foreach (var (x, y, s) in new[] { (1290f, 240f, .5f), (1460f, 330f, .42f), (1200f, 130f, .4f) })
            Folk.Bird(c, x, y, s, Colour.Teal, "fly", Colour.Plum, rot: 24);
    }

    // Long shadows; on tiptoe comes he whose hat it is.
    static void Nap(SKCanvas c)
    {
        Backdrop.Sky(c, "#F6C58C", "#F3E0B0", 900);
        c.Cut(Oval(330, 640, 190), Tone(Colour.Marigold, .3f), 4);
        c.Torn(Backdrop.HillShape(200, 720, 700, 660, 1200, 740, 1800, 680), "#D9B877", 8, 7);
        foreach (var (x, s) in new[] { (980f, .8f), (1120f, .6f), (1770f, .9f) })
            Props.Tree(c, x, 730, s, "#A9A05A", 0);
        c.Torn(
            Backdrop.HillShape(200, 880, 700, 850, 1300, 890, 1900, 850),
            "#A9B557",
            10,
            8,
            Leaves("#C0C974", 56, .5f)
        );
        // The shadow goes on after the meadow and before the figures, so that it darkens the grass
        // but not Rags or the hat.
        c.Fill(D("M700 1120 L1000 1060 L1960 1130 L1960 1200 L900 1190Z"), "#5D5A2B", .32f, 10);
        Rags.Draw(
            c,
            1600,
            1070,
            1.5f,
            Mood("open", "smile", lx: -1, ly: .6f).Turn("armL", 74).Turn("armR", -150).Turn("legL", 40).Turn("body", -8)
        );
        c.Ground(560, 1110, 800);
        Hat(c, 640, 1070, 1.12f);
        // Dot comes after the hat and lies lower on the page, 1130 against 1070, which puts her in
        // front of it.
        Dot.Curled(c, 1060, 1130, 1.6f);
        Butterfly(c, 1010, 880, 1.2f);
        // The letters climb to the left and shrink: they stand at (970, 652), (910, 600) and (860,
        // 560), with sizes 74, 64 and 54.
        foreach (var (x, s) in new[] { (700f, 54f), (640f, 44f), (590f, 34f) })
            c.Word("z", x + 270, 760 - s * 2 - (700 - x) * 1.2f, s + 20, Colour.Plum, lift: 3);
        Props.Flower(c, 150, 1140, 1.6f, Colour.Coral);
        Props.Flower(c, 1330, 1170, 1.3f, Colour.Cream);
    }

    static void Butterfly(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s, -14);
        // The wings meet at the middle line, and the body, cut last, covers the seam.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Join(Oval(side * 24, -14, 24, 28), Oval(side * 18, 16, 16, 18)),
                Colour.Egg,
                4,
                Dots(Colour.Teal, 4, 14)
            );
        c.Cut(Strip(D("M0 -30 V26"), 8), Colour.Ink, 2);
    }

    static void Hopping(SKCanvas c)
    {
        Backdrop.Wall(c, "#F2CFA0", Both(Rays(1180, 560, "#F8DEB8", 18, .7f), Flecks(Colour.Cream, 60, 8)));
        c.Torn(
            Backdrop.HillShape(200, 980, 700, 940, 1300, 990, 1900, 940),
            "#A9B557",
            10,
            8,
            Leaves("#C0C974", 56, .5f)
        );
        Rags.Draw(c, 1810, 1130, 1.5f, Mood("wide", "o", lx: -1).Turn("armL", 40).Turn("armR", -110).Turn("body", 12));
        c.Ground(1120, 1120, 760);
        Bowl(
            c,
            1120,
            1110,
            1.06f,
            () =>
            {
                // At -300 her feet are below the rim, so the wall that Bowl paints afterwards
                // hides them and she seems to sit inside.
                Hen.Draw(
                    c,
                    20,
                    -300,
                    1.2f,
                    Mood("open", "smile", lx: -1.4f).Turn("armL", 100).Turn("armR", -100),
                    ground: 0
                );
            }
        );
        for (var i = 0; i < 5; i++)
        {
            // The dots trace the hen's leap as part of a sine arch. It starts near y = 932, is
            // highest at the third dot, near 735, and comes down to about 837 beside the hat.
            var (x, y) = (330 + i * 120, 1060 - 330 * MathF.Sin(.4f + i * .5f));
            c.Ink(Oval(x, y, 9, 9), Colour.Coral, 8, .8f);
        }
        foreach (
            var (x, y, turn) in new[]
            {
                (1420f, 420f, 30f),
                (780f, 380f, -50f),
                (1530f, 640f, 100f),
                (860f, 620f, 160f),
                (1380f, 250f, 70f),
            }
        )
            using (c.At(x, y, rot: turn))
                c.Cut(Faces.Feather(70, 16), "#C97A2B", 4);
        // Four footprints, 96 apart and alternately 16 lower, lead up to where the leap begins.
        for (var i = 0; i < 4; i++)
            using (c.At(180 + i * 96, 1146 + i % 2 * 16, .8f, 20))
                c.Ink(D("M0 0 V30 M0 0 L-20 -24 M0 0 V-30 M0 0 L20 -24"), "#6C6A2C", 7, .8f);
    }

    // The hat cut open, as only a picture can. Outside, Dot sleeps on.
    static void Egg(SKCanvas c)
    {
        Backdrop.Sky(c, "#38406F", "#8A6E94", 900);
        Backdrop.HangingStars(c, 5, 7, 60, 60, 1100, 230);
        c.Torn(Backdrop.HillShape(200, 800, 700, 760, 1200, 820, 1800, 760), "#4C4A78", 8, 7);
        c.Torn(
            Backdrop.HillShape(200, 1010, 700, 990, 1300, 1020, 1900, 980),
            "#3C5460",
            10,
            8,
            Leaves("#4F6A70", 56, .5f)
        );
        Rags.Draw(
            c,
            1170,
            1060,
            1.5f,
            Mood("wide", "smile", lx: -1, ly: .8f).Turn("armL", 120).Turn("armR", -30).Turn("head", -12)
        );
        c.Ground(620, 1130, 1000);
        // Bowl shows only the outside, so the cut hat has its own shapes here: brim, red wall, and
        // within it a hole that leaves the wall standing as a rim.
        c.Cut(Oval(620, 470, 560, 96), Tone(Red, -.2f), 12);
        c.Cut(
            D("M240 470 Q620 540 1000 470 L930 1000 Q900 1130 760 1118 Q620 1080 480 1118 Q340 1130 310 1000Z"),
            Red,
            10
        );
        using (
            c.InHole(
                D("M296 500 Q620 560 944 500 L880 990 Q860 1080 750 1070 Q620 1040 490 1070 Q380 1080 360 990Z"),
                "#F3B56A",
                22
            )
        )
        {
            Backdrop.SoftGlow(c, 620, 760, 420, "#FFE9B0", .9f);
            // This straw lies behind the hen and the egg. Straw 1, for instance, lands at (390,
            // 1041), turned by 17. The shorter row after the egg lies in front, so that the egg is
            // bedded between the two.
            for (var i = 0; i < 26; i++)
                using (c.At(370 + i * 20, 1010 + i * 31 % 50, rot: i * 47 % 60 - 30))
                    c.Cut(Strip(D("M-50 0 Q0 -16 50 0"), 9), i % 2 == 0 ? Straw : "#CF9A3E", 3);
            Hen.Draw(c, 620, 980, 1.36f, Mood("happy", "smile").Turn("armL", 40).Turn("armR", -40), ground: 0);
            c.Cut(Oval(620, 960, 92, 76), Colour.Cream, 7, Flecks(Colour.Kraft, 26, 7));
            for (var i = 0; i < 12; i++)
                using (c.At(450 + i * 30, 1046 + i * 17 % 20, rot: i * 61 % 50 - 25))
                    c.Cut(Strip(D("M-50 0 Q0 -16 50 0"), 9), i % 2 == 0 ? Straw : "#CF9A3E", 3);
        }
        Dot.Curled(c, 1560, 1140, 1.35f, true);
        // Laid over the finished picture, so the warm light also tints the brim and Rags, who
        // stands within its radius of 620.
        Backdrop.SoftGlow(c, 620, 560, 620, "#FFD48A", .25f);
    }

    static void Leg(SKCanvas c)
    {
        Backdrop.Wall(c, "#9C3B3A", Stripes("#B4504A", 40, 130, 12, .6f));
        // The egg reaches from y = 40 to 1240 and so runs off the foot of the page, which makes it
        // look huge.
        c.Cut(Oval(1060, 640, 500, 600), Colour.Cream, 26, Flecks(Colour.Kraft, 70, 16));
        var crack =
            "M640 700 L740 620 L800 740 L900 640 L970 760 L1070 650 L1140 770 L1240 660 L1310 750 L1420 640 L1480 700";
        c.Ink(D(crack), Colour.Bark, 13, .9f);
        // The hole shares the points (1070, 650) and (1140, 770) with the crack, so its upper edge
        // follows the line. Move them together.
        c.Cut(D("M960 745 L1070 650 L1140 770 L1176 728 L1130 900 L990 880Z"), "#4A2C2A", 2);
        // one leg, and it wants to go somewhere
        c.Cut(Strip(D("M1060 800 L1120 930 L1050 1050"), 46), Colour.Marigold, 8);
        // The toes start at (1050, 1050), where the leg ends.
        foreach (var (x, y) in new[] { (900f, 1110f), (1010f, 1150f), (1170f, 1090f) })
            c.Cut(Strip(D($"M1050 1050 L{x} {y}"), 38), Colour.Marigold, 8);
        Dot.Head(c, 250, 1020, 3.1f, Mood("wide", "o", lx: 1.2f, ly: -.4f), rot: 8);
        Hen.Head(c, 1720, 1000, 3.2f, Mood("wide", "open", lx: -1.2f, ly: -.4f), rot: -8);
        // Turned by 168 degrees, his head hangs into the picture from above.
        Rags.Head(c, 1640, 110, 2.3f, Mood("wide", "o", lx: -.8f, ly: 1.4f), rot: 168);
    }

    // As for a photograph. Everybody has something on the head.
    static void Family(SKCanvas c)
    {
        Backdrop.Wall(c, "#F6C58C", Both(Rays(960, 760, "#FBDCAE", 26, .8f), Dots(Colour.Cream, 7, 90, .5f)));
        Props.Bunting(c, 900, 30, 1960, 50, 110, 12, 1.3f);
        c.Torn(
            Backdrop.HillShape(200, 960, 700, 920, 1300, 950, 1900, 920),
            Colour.Leaf,
            12,
            9,
            Leaves(Tone(Colour.Leaf, .25f), 60, .5f)
        );
        // The shell below is placed by hand at the same x = 1640 and must move with him, as it is
        // not part of the figure.
        Rags.Draw(c, 1640, 1120, 1.62f, Mood("happy", "open").Turn("armL", 60).Turn("armR", -50));
        // half an egg shell is a hat, too
        using (c.At(1640, 650, rot: -7))
            c.Cut(
                D("M-102 36 L-84 -40 Q0 -130 84 -40 L102 36 L68 8 L34 42 L0 8 L-34 42 L-68 8Z"),
                Colour.Cream,
                7,
                Flecks(Colour.Kraft, 22, 9)
            );
        c.Ground(420, 1120, 700);
        Bowl(
            c,
            420,
            1110,
            .96f,
            () => Hen.Draw(c, 0, -330, 1.2f, Mood("happy", "open").Turn("armL", 70).Turn("armR", -130), ground: 0)
        );
        Dot.Draw(c, 1180, 1140, 1.72f, Mood(mouth: "open", ly: -1.4f).Turn("armL", 110).Turn("armR", -110));
        // The chick shares Dot's x = 1180 and comes after her, so that it stands on top of her
        // head. It has no ground of its own.
        Chick.Draw(c, 1180, 690, 1.06f, Mood(mouth: "open").Turn("armL", 66).Turn("armR", -66), ground: 0);
    }
}
