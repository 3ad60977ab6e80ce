/*
 * Paints the opening five pages of the story, from the shop with its gap to the pond. A page
 * method gets the canvas from the Book entry that names it and paints from back to front, so a
 * later call covers an earlier one and reordering calls changes the picture. The pages keep
 * nothing between calls and do not call each other; only Page1 uses a drawing shared by the class,
 * Shop. Positions are literal page coordinates, so pieces that belong together repeat the same
 * centre and have to be moved together.
 */
using Corvanta.Look.Games.LetterChoir;

namespace Corvanta.PictureBooks;

public static partial class LostO
{
    static void Page1(SKCanvas c)
    {
        Backdrop.Sky(c, "#FBE0A8", "#F6BFA2", 900);
        Props.Sun(c, 470, 170, 58);
        Props.Cloud(c, 790, 210, .8f);
        c.Torn(Backdrop.HillShape(200, 640, 600, 560, 1000, 620, 1500, 560, 1900, 620), "#E9A894", 9, 8);
        foreach (
            var (x, w, h, k, r) in new[]
            {
                (130f, 240f, 330f, 1, Colour.Lilac),
                (420f, 250f, 270f, 0, Colour.Teal),
                (720f, 220f, 360f, 1, Colour.Rose),
            }
        )
        {
            Props.House(
                c,
                x,
                850,
                w,
                h,
                Mix("#F8D9B4", r, .22f),
                Mix(r, "#E9A894", .4f),
                k,
                Check(Colour.Cream, 30, .2f)
            );
            // The window is centred on x and its top sits 70% of the house height above the base
            // line at 850: a house 330 high gets it at y 619, one 270 high at 661.
            c.Hole(Box(x - 30, 850 - h * .7f, 60, 76, 28), "#FFEBC0", 4);
        }
        // The pavement starts at 846, four units above the foot of the houses, and is painted
        // after them so that no sky shows under the walls.
        c.Cut(Box(-20, 846, 1960, 400, 3), "#C9886F", 8, Prints.BrickJoints(Colour.Plum, 150, 74, .16f));
        Shop(c, 1400, 990, 1);
        c.Cut(Box(-20, 1110, 1960, 30, 4), Colour.Sand, 6);
        c.Cut(Box(-20, 1136, 1960, 100, 0), "#8F5F6B", 3);
        // Pip looks right and up (lx .9, ly -1), which points at the gap in the shop sign; the
        // sign's base line is at 990 - 668 = 322.
        Pip.Draw(
            c,
            760,
            1084,
            1.4f,
            Mood("wide", "o", lx: .9f, ly: -1f).Turn("wingL", 30).Turn("wingR", -52).Turn("body", 4)
        );
    }

    /// <summary>
    /// Rays, scalloped disc, cream oval and Pip share the centre line x = 1390. Pip is placed at y
    /// 980 but the Ground call is at 1116, and that distance makes the pose read as a leap.
    /// </summary>
    static void Page2(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#6DB5A6", 0, Prints.Rays(1390, 640, "#A6D6C2", 18, .55f), 0, .4f);
        c.Cut(Scallop(1390, 640, 420, 30, .03f), Tone(Colour.Egg, .5f), 9);
        c.Cut(Oval(1390, 640, 370), "#F9E6BE", 4, Dots(Colour.Marigold, 7, 60, .4f));
        c.Torn(
            Backdrop.HillShape(160, 1010, 560, 1070, 960, 1040, 1400, 1090, 1800, 1020),
            Colour.Pine,
            12,
            9,
            Leaves(Colour.Moss, 60, .4f)
        );
        c.Ground(1390, 1116, 320, .4f);
        // Seven footprints run from x 180 to 1140 and lead towards Pip. The tilt i % 2 * 12 - 6
        // alternates between -6 and 6, and the sine, taken in radians, lifts them unevenly: print
        // 0 is at y 1128, print 1 at about 1114.5.
        for (int i = 0; i < 7; i++)
            using (c.At(180 + i * 160, 1128 - 16 * MathF.Sin(i), 1.2f, i % 2 * 12 - 6))
            {
                c.Fill(Join(Oval(8, 0, 19, 10), Box(-28, -8, 14, 16, 5)), "#12353A", .85f);
            }
        Pip.Puppet.Draw(
            c,
            1390,
            980,
            2.5f,
            Mood("happy", "open")
                .Turn("wingL", 128)
                .Turn("wingR", -134)
                .Turn("legL", 36)
                .Turn("legR", -28)
                .Turn("tail", 14),
            false,
            5
        );
        foreach (
            var (x, y, s) in new[] { (1010f, 270f, 26f), (1800f, 360f, 32f), (1730f, 910f, 20f), (1050f, 900f, 18f) }
        )
        {
            c.Cut(Star(x, y, s, 5, .5f, -80), Colour.Marigold, 5);
        }
    }

    static void Page3(SKCanvas c)
    {
        Backdrop.Sky(c, "#8F7FB5", "#F5B79E", 900);
        Backdrop.HangingStars(c, 8, 5, 60, 50, 840, 150);
        Backdrop.SoftGlow(c, 1400, 300, 420, "#FFD48A", .9f);
        c.Cut(Star(1400, 290, 236, 18, .84f, -84, 6), Tone(Colour.Marigold, .2f), 8);
        c.Cut(Oval(1400, 290, 168), Tone(Colour.Coral, .16f), 5);
        c.Torn(Backdrop.HillShape(200, 820, 560, 700, 900, 800, 1300, 700, 1800, 760), "#A982A8", 9, 8);
        // This hill has to follow the sun. Its summit curve peaks at about y 295 while the sun's
        // centre is at 290, so the hill hides the lower half and the sun seems to rest on top.
        c.Torn(
            D("M760 1330 C940 980 1180 640 1310 350 Q1400 240 1490 350 C1620 640 1800 900 2040 1330Z"),
            "#7C6A9E",
            12,
            10,
            Leaves("#A08CBD", 64, .4f)
        );
        c.Torn(
            Backdrop.HillShape(200, 1020, 620, 990, 1000, 1060, 1500, 1080, 1860, 1040),
            "#5B4C82",
            12,
            9,
            Leaves("#7C6A9E", 60, .5f)
        );
        // The path climbs in four joined curves from (1010, 1120) to (1410, 380). It is only the
        // centre line: Strip turns it into a band 34 wide, and the using releases the line
        // afterwards. It is cut after the front hill so that its lower end lies over that hill.
        using (
            var l = D(
                "M1010 1120 C1280 1060 1620 1060 1620 980 C1620 890 1220 900 1230 800 C1240 710 1540 720 1520 630 C1500 560 1340 570 1350 500 C1356 450 1420 450 1410 380"
            )
        )
        {
            c.Cut(Strip(l, 34), "#F4D3B0", 4);
        }
        // Scale falls as the trees stand higher, from .5 at y 1000 to .26 at y 540, which gives
        // the hill its depth. A tree added here should keep to that order.
        foreach (
            var (x, y, s) in new[]
            {
                (1120f, 1000f, .5f),
                (1680f, 860f, .46f),
                (1180f, 760f, .36f),
                (1560f, 540f, .26f),
            }
        )
            Props.Tree(c, x, y, s, "#5F8A8A", 1, Colour.Plum);
        Pip.Draw(
            c,
            1344,
            830,
            .82f,
            Mood("open", "open", lx: .4f, ly: -1f)
                .Turn("wingL", 40)
                .Turn("wingR", -110)
                .Turn("legL", 20)
                .Turn("legR", -20),
            false,
            6
        );
    }

    static void Page4(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F2A65A", 0, Prints.Rays(620, 540, "#F9C77C", 20, .6f), 0, .4f);
        c.Thread(620, -40, 60);
        c.Cut(Star(620, 540, 560, 26, .86f, -88, 9), Tone(Colour.Marigold, .12f), 14);
        c.Cut(
            Oval(620, 540, 436),
            Tone(Colour.Marigold, .36f),
            7,
            (k, b) =>
            {
                // The rings are inked with radii 396, 264 and 132, inside the disc's 436. The
                // callback uses the same page coordinates as the oval around it.
                for (int i = 3; i > 0; i--)
                    k.Ink(Oval(620, 540, i * 132), Colour.Marigold, 6, .4f);
            }
        );
        // The face has its own origin, 20 units right of and below the disc's centre, which turns
        // it a little towards Pip in the lower right. Its features mirror each other about x = 0.
        using (c.At(640, 560))
        {
            Faces.Blush(c, -210, 60, 52);
            Faces.Blush(c, 210, 60, 52);
            Faces.Eye(c, -124, -20, 48, "happy");
            Faces.Eye(c, 124, -20, 48, "happy");
            Faces.Lips(c, 0, 70, 54, "open");
        }
        c.Torn(
            Backdrop.HillShape(300, 1150, 760, 1120, 1200, 980, 1500, 930, 1800, 1000),
            "#B4543F",
            14,
            10,
            Leaves(Colour.Coral, 66, .3f)
        );
        Pip.Draw(
            c,
            1476,
            950,
            1.46f,
            Mood("shut", "o", lx: -.7f).Turn("wingL", 146, 1, 1, 6, -14).Turn("wingR", -30).Turn("body", 7)
        );
        foreach (
            var (x, y, k) in new[]
            {
                (1180f, 1060f, Colour.Cream),
                (1700f, 1010f, Colour.Marigold),
                (1750f, 1040f, Colour.Cream),
            }
        )
            Props.Flower(c, x, y, 1.1f, k);
    }

    static void Page5(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#CFE0B0", 0, Leaves("#A9C584", 70, .5f), 0, .4f);
        var pond = Blob(
            "120 700, 420 560, 900 640, 1300 470, 1720 560, 1880 840, 1640 1110, 1100 1150, 560 1130, 180 980"
        );
        // The bank is the pond's own outline shifted 10 left and 22 up. The water then covers all
        // but a rim along the top and left, so a change to the outline reaches both.
        c.Torn(Move(pond, -10, -22, 1), "#B08A5E", 6, 6);
        c.Torn(pond, "#3E9C9B", 5, 8, Prints.Ripples(Colour.Egg, 90, .5f));
        // Ripples go from the widest, 352 by 176, to the narrowest, 88 by 44. Opacity rises from
        // .27 to .63 on the way, so they fade outwards.
        for (int i = 4; i > 0; i--)
            c.Ink(Oval(1270, 850, i * 88, i * 44), Tone(Colour.Egg, .3f), 7, .75f - i * .12f);
        c.Cut(Minus(Oval(1270, 852, 112, 60), Oval(1270, 852, 58, 28)), Tone(Colour.Egg, .62f), 4);
        foreach (var (bx, by, br) in new[] { (1420f, 800f, 12f), (1444f, 780f, 8f) })
            c.Cut(Oval(bx, by, br), Tone(Colour.Egg, .4f), 2);
        foreach (var (x, y, s, r) in new[] { (620f, 990f, 1f, 0f), (1580f, 700f, .8f, 0f), (1600f, 1010f, .7f, 0f) })
        {
            Singers.LilyPad(c, x, y, s);
        }
        Singers.Lotus(c, 620, 940, .74f, "");
        c.Cut(
            Poly(6, 990, 380, 1180, 360, 1330, 700, 1120, 730),
            Colour.Kraft,
            12,
            (k, b) =>
            {
                // Each seam steps 25 across and 56 down, close to the slant of the jetty's right
                // edge, and overruns both sides so that it reaches the edges.
                for (int i = 0; i < 6; i++)
                    k.Ink(Line(980 + i * 25, 424 + i * 56, 1220 + i * 25, 394 + i * 56), Colour.Bark, 5, .7f);
            }
        );
        foreach (var (x, y) in new[] { (1130f, 740f), (1320f, 712f) })
            c.Cut(Box(x - 13, y - 60, 26, 96, 8), Colour.Bark, 6);
        Pip.Draw(
            c,
            1206,
            690,
            1.5f,
            Mood("wide", "smile", lx: .4f, ly: 1.3f).Turn("body", 13).Turn("wingL", 66).Turn("wingR", -60)
        );
        // Nine bulrushes get their uneven heights from i * 17 % 80. For i = 4, x is 1804, y is
        // 1050 and the remainder 68, so the stem ends at (1800, 682) and the head spans y 616 to
        // 700. Stem and head repeat the same terms, which keeps an overlap of 18 units; change
        // them together.
        for (int i = 0; i < 9; i++)
        {
            float x = 1700 + i * 26;
            float y = 1010 + i % 3 * 40;
            c.Cut(Strip(D($"M{x} {y} Q{x + 8} {y - 180} {x + 20 - i * 6} {y - 300 - i * 17 % 80}"), 9), Colour.Moss, 4);
            c.Cut(Box(x + 8 - i * 6, y - 366 - i * 17 % 80, 26, 84, 13), Colour.Bark, 5);
        }
        Backdrop.LeafCorners(c, "#1F4F4F", "#2A2A4C", "br tr", .7f);
    }
}
