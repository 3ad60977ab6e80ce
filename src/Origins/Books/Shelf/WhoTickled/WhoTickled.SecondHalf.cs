/*
 * Paints the closing pages of the story, one method to a page, from the climb along the string to
 * the following spring. Book names these methods in its page list and hands them on; each gets a
 * canvas and leaves no state behind for the next. What is painted later covers what came before,
 * so backgrounds come first and whatever hides the lower half of a figure comes after it. Spring
 * begins with Below, as the first page does, so a change there shows at both ends of the book.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class WhoTickled
{
    // Past everything for which others would dig for years.
    static void Up(SKCanvas c)
    {
        Backdrop.Sky(c, "#F3D9A8", "#F3D9A8", 100);
        // The soil begins almost at the top edge, so the sky is only a narrow band that the path
        // breaks into at its end.
        Earth(c, 30);
        // One path serves the tunnel, its rim and the string, so they cannot drift apart when a
        // bend is moved. It starts at x -60 and ends at y -30, both beyond the page, which keeps
        // its open ends out of sight.
        const string way =
            "M-60 1080 Q300 1180 560 1010 Q820 830 1120 980 Q1420 1110 1640 930 Q1820 760 1560 640 Q1330 560 1180 660 Q1010 760 860 640 Q760 540 1000 460 Q1300 380 1560 400 Q1760 380 1700 230 Q1660 130 1700 -30";
        Dinosaur(c, 420, 700, .95f, -10);
        using (c.At(1420, 850, rot: -6))
        {
            c.Cut(Box(-100, -80, 200, 100, 10), Colour.Bark, 8, Wood(Colour.Ink, 14, .3f));
            foreach (
                var (x, y) in new[]
                {
                    (-66f, -84f),
                    (-30f, -98f),
                    (6f, -92f),
                    (42f, -100f),
                    (74f, -84f),
                    (-10f, -112f),
                    (24f, -116f),
                }
            )
                c.Cut(Oval(x, y, 21), Colour.Marigold, 4);
            c.Cut(D("M-106 -100 Q-100 -190 0 -196 Q100 -190 106 -100 L96 -92 Q0 -150 -96 -92Z"), "#8A4F4A", 8);
            c.Cut(Box(-14, -84, 28, 34, 5), Colour.Marigold, 3);
        }
        // The wider, darker strip goes first. The next one is 22 narrower on the same path and
        // leaves a rim of 11 on either side.
        c.Cut(Strip(D(way), 172), "#2F212E", 0);
        c.Cut(Strip(D(way), 150), "#3D2B3A", 0);
        String(c, way, 11);
        Ammonite(c, 1830, 560, .9f);
        Ammonite(c, 1080, 300, .7f, 70);
        Stone(c, 1400, 250, 1.5f, 2);
        Stone(c, 1850, 1080, 1.7f, 1);
        Stone(c, 900, 1130, 1.3f);
        // Joined into one shape, the ring and its three bars are cut as a single piece, without
        // seams where they overlap.
        c.Cut(
            Join(
                Oval(1420, 1180, 40),
                Box(1440, 1172, 110, 16, 4),
                Box(1516, 1176, 14, 40, 2),
                Box(1540, 1176, 10, 30, 2)
            ),
            Colour.Marigold,
            5
        );
        // The same three climbers appear at four places along the tunnel, lowest first. Their
        // scale falls from .62 to .5, so the higher ones look further off. A place moved here must
        // still lie on the path above.
        foreach (
            var (i, (x, y, s)) in new[]
            {
                (240f, 1150f, .62f),
                (1500f, 1080f, .6f),
                (1010f, 752f, .56f),
                (1340f, 452f, .5f),
            }.Index()
        )
        {
            // At the third place the tunnel runs back to the left, so there the group has to face
            // the other way. Every sideways distance below is multiplied by d for that reason.
            var flip = i == 2;
            var d = flip ? -1 : 1;
            // Worm trails behind x and Mo goes ahead of it. At the first place, with x 240 and s
            // .62, Worm reaches from -8 to about 135, Beetle stands near 228 and Mo at 364. With d
            // at -1 the order is reversed.
            Worm(
                c,
                $"M{x - d * 400 * s} {y - 20 * s} Q{x - d * 330 * s} {y - 110 * s} {x - d * 270 * s} {y - 24 * s} Q{x - d * 220 * s} {y + 10 * s} {x - d * 170 * s} {y - 120 * s}",
                62 * s,
                "open",
                "smile",
                d
            );
            Beetle(c, x - d * 20 * s, y, s * .8f, "open", "smile", d, 0);
            // Mirroring Mo means swapping the arms as well as the signs: armR at -100 becomes armL
            // at 100, and the arm at the rear changes likewise.
            Mo.Draw(
                c,
                x + d * 200 * s,
                y - 6,
                s * .95f,
                Mood("open", "smile", lx: d, ly: -.5f)
                    .Turn("armR", flip ? 10 : -100)
                    .Turn("armL", flip ? 100 : -10)
                    .Turn("body", d * 8),
                ground: 0
            );
        }
    }

    static void Noses(SKCanvas c)
    {
        Backdrop.Sky(c, "#7CC8D8", "#E6F3D0", 900, Rays(300, 200, "#A9DDE4", 22, .6f));
        c.Cut(Star(300, 170, 120, 18, .84f, -84, 6), Colour.Marigold, 6);
        c.Torn(Backdrop.HillShape(0, 760, 500, 700, 1000, 780, 1500, 720, 1920, 770), "#A9C86A", 9, 9);
        // from down here it is a tower
        c.Cut(Strip(D("M1340 1100 Q1270 800 1360 520 Q1430 260 1330 -40"), 54), "#6FA04A", 12);
        foreach (
            var (x, y, s, r) in new[]
            {
                (1330f, 660f, 1.15f, -70f),
                (1330f, 560f, 1.1f, 62f),
                (1400f, 330f, 1f, -66f),
                (1400f, 260f, 1f, 58f),
            }
        )
            Props.BigLeaf(c, x, y, s, r, Pea);
        // Here flip changes only the sideways offsets, so both tendrils climb alike: the first
        // control point is 90 to the right for 1 and 90 to the left for -1.
        foreach (var (x, y, flip) in new[] { (1390f, 440f, 1), (1370f, 140f, -1) })
            c.Ink(
                D(
                    $"M{x} {y} q{flip * 90} -20 {flip * 120} -70 q{flip * 10} -50 {-flip * 26} -46 q{-flip * 30} 14 {-flip * 6} 36 q{flip * 40} 8 {flip * 60} -40"
                ),
                "#6FA04A",
                11
            );
        Earth(c, 880);
        // Bend, lean and height repeat after 3, 5 and 4 blades, so the whole pattern returns only
        // after 60. Heights run from 64 to 112, and the last blade, at 69 * 29 = 2001, is past the
        // right edge.
        for (var i = 0; i < 70; i++)
            c.Cut(
                Strip(D($"M{i * 29} 910 q{i % 3 * 8 - 8} -40 {i % 5 * 9 - 18} {-64 - i % 4 * 16}"), 13),
                i % 2 == 0 ? Colour.Leaf : "#7DAE54",
                3
            );
        String(c, "M1340 900 Q1290 990 1180 1010 Q1000 1040 860 980", 17);
        c.Cut(
            Blob(60, 1000, 140, 820, 300, 720, 520, 700, 760, 760, 880, 900, 920, 1010),
            "#5A3B34",
            12,
            Flecks(Tone(Soil, .25f), 60, 10)
        );
        // The mound must be there before its opening, and the opening before the three who look
        // out of it.
        c.Hole(Oval(480, 790, 320, 74), "#2F212E", 8);
        c.Save();
        // The clip keeps everything above y 790 and, below that, only what lies within the oval.
        // Bodies placed as low as 1130 therefore vanish behind the front lip. The oval is a little
        // smaller than the hole, which leaves the rim uncovered.
        c.ClipPath(Join(Box(0, 0, 1920, 790, 0), Oval(480, 790, 310, 70)), antialias: true);
        Worm(c, "M700 960 Q720 800 690 690", 82, "wide", "o", .8f);
        Beetle(c, 290, 1010, 1.05f, "wide", "open", .8f, 70);
        Mo.Draw(c, 490, 1060, 1.6f, Mood("none", "open").Turn("head", 8), ground: 0);
        // The clip must end here, or it would apply to the glasses too.
        c.Restore();
        // so that is daylight
        using var _ = c.At(500, 758, 1.6f, 8);
        // Mo was drawn with "none" for eyes, since these glasses cover the place. They sit at a
        // fixed spot on the page, so they have to be moved along with Mo. The dark lenses are
        // smaller than the frame by 8 and 7, which leaves its edge showing.
        c.Cut(Join(Oval(-28, -12, 29, 24), Oval(28, -12, 29, 24), Box(-66, -22, 132, 9, 2)), Colour.Marigold, 4);
        c.Cut(Join(Oval(-28, -12, 21, 17), Oval(28, -12, 21, 17)), Colour.Ink, 1);
    }

    // Beetle has enough feet to count with. Mo is the one, and Worm the six.
    static void Sixteen(SKCanvas c)
    {
        Backdrop.Sky(c, "#5DB4D0", "#D9F0E4", 1100);
        foreach (
            var (x, y, s) in new[]
            {
                (1700f, 200f, 1.2f),
                (220f, 640f, 1f),
                (1100f, 1060f, 1.6f),
                (300f, 1130f, 1.5f),
                (1780f, 1000f, 1.4f),
            }
        )
            Props.Cloud(c, x, y, s);
        c.Cut(Strip(D("M820 1260 Q900 1000 840 800 Q800 560 900 340"), 40), "#6FA04A", 10);
        // Four pods with four peas each make the sixteen that the page's text promises. Change
        // either number and the picture no longer agrees with the words.
        foreach (
            var (x, y, r) in new[] { (1240f, 300f, -14f), (1290f, 620f, 12f), (480f, 480f, 10f), (430f, 860f, -12f) }
        )
        {
            // The stalk is drawn in page coordinates, before the canvas is moved to the pod, and
            // the pod then covers its end.
            c.Ink(Line(860, y + 60, x, y), "#6FA04A", 15);
            // This ends with each turn of the loop, so the next pod starts again from the page's
            // own coordinates.
            using var _ = c.At(x, y, rot: r);
            c.Cut(D("M-330 0 Q-190 -110 0 -104 Q190 -110 330 0 Q190 110 0 104 Q-190 110 -330 0Z"), "#6FA04A", 14);
            c.Hole(D("M-290 0 Q-170 -82 0 -78 Q170 -82 290 0 Q170 82 0 78 Q-170 82 -290 0Z"), "#BFDC86", 9);
            // Peas sit at -180, -60, 60 and 180. At a radius of 56 that leaves a gap of 8 between
            // neighbours.
            for (var i = 0; i < 4; i++)
                Ball(c, -180 + i * 120, 0, 56, true);
        }
        c.Ink(Line(850, 1130, 1250, 1120), "#6FA04A", 22);
        Props.BigLeaf(c, 1000, 1140, 2.5f, 92, Pea);
        Beetle(c, 1240, 1120, 1.15f, "open", "open", -.3f, 70);
        Mo.Draw(c, 1540, 1110, 1.2f, Mood("shut", "shy").Turn("armL", -14).Turn("armR", 14), ground: 0);
        Worm(
            c,
            "M1712 1000 Q1730 900 1800 930 Q1850 970 1822 1050 Q1780 1110 1722 1060 Q1670 970 1720 850 Q1750 790 1800 776",
            50,
            "open",
            "smile",
            -.4f
        );
    }

    // Table in the earth, and everything on it is green.
    static void Feast(SKCanvas c)
    {
        // Starting the soil at -200 puts its surface above the page, so no sky or grass shows.
        Earth(c, -200);
        Stone(c, 1240, 60, 1.3f);
        // Only the glow and the floor are confined to the hollow. The guests come after the scope
        // has closed, so its edge does not cut them.
        using (
            c.InHole(
                Blob(-60, 620, 260, 470, 800, 430, 1240, 250, 1700, 240, 1980, 420, 1980, 1300, -60, 1300),
                "#E9B36E",
                22
            )
        )
        {
            Backdrop.SoftGlow(c, 960, 620, 800, "#FFE9A0", .6f);
            c.Cut(Box(-20, 1040, 1960, 200, 0), "#B97F4C", 6);
        }
        // The old one has been asked, too.
        using (c.At(1620, 560))
            Dinosaur(
                c,
                -120,
                10,
                .8f,
                4,
                () => c.Cut(D("M370 -190 L440 -310 L480 -176Z"), Pea, 6, Dots(Colour.Cream, 7, 30, .8f))
            );
        // The jars hang along a shallow curve: y is 560 for the first, about 521 for the third and
        // 574 for the last. Each thread stops 60 above its jar's y and is drawn first, so the jar
        // lies over it.
        foreach (var (i, x) in new[] { 380f, 620f, 860f, 1100f, 1340f, 1580f }.Index())
        {
            var y = 560 - 40 * MathF.Sin(i * .7f);
            c.Thread(x, 300, y - 60);
            Jar(c, x, y, .44f);
        }
        Beetle(
            c,
            1260,
            1030,
            1.75f,
            "happy",
            "open",
            -.4f,
            60,
            hat: () =>
                c.Cut(D("M-52 -280 L0 -370 L52 -280 Q0 -300 -52 -280Z"), Colour.Coral, 5, Dots(Colour.Cream, 6, 26))
        );
        // The key in holds is the same arm name that Turn uses. The pea is placed in that arm's
        // coordinates and so follows it when the angle changes.
        Mo.Draw(
            c,
            700,
            1060,
            1.75f,
            Mood("happy", "open", lx: .6f).Turn("armR", -120).Turn("armL", 40),
            ground: 0,
            holds: new() { ["armR"] = () => Ball(c, 0, 34, 40) }
        );
        Worm(c, "M300 1080 Q260 960 340 830 Q390 760 330 690", 96, "happy", "open", .5f, () => Ball(c, 0, -86, 34));
        // The table comes after Beetle, Mo and Worm and hides them from about y 990 down, so they
        // seem to sit behind it.
        c.Cut(Oval(960, 1100, 900, 110), Colour.Bark, 16, Wood(Colour.Ink, 16, .25f));
        c.Cut(Oval(960, 1088, 780, 80), Colour.Cream, 5, Check(Pea, 60, .35f));
        foreach (var (x, s) in new[] { (390f, 1f), (760f, 1.1f), (1240f, 1.1f), (1540f, 1f) })
            using (c.At(x, 1086, s))
            {
                c.Cut(
                    D("M-104 -44 H104 Q92 30 44 36 H-44 Q-92 30 -104 -44Z"),
                    x > 1000 ? Colour.Teal : Colour.Coral,
                    7
                );
                c.Cut(Oval(0, -44, 104, 24), Colour.Cream, 3);
                c.Cut(Oval(0, -44, 88, 17), "#A9CC6A", 2);
                // The peas stand 32 apart, and every second one is 8 lower, so that they look
                // heaped and not lined up.
                for (var i = 0; i < 4; i++)
                    Ball(c, -48 + i * 32, -50 + i % 2 * 8, 15);
            }
        c.Cut(Strip(D("M1000 1110 q30 -16 66 0"), 15), Colour.Marigold, 3);
    }

    // The beginning once more, in better company, and one pea later.
    static void Spring(SKCanvas c)
    {
        // This paints sky, soil, grass and passage over the whole page, so it has to come first.
        Below(c, true);
        foreach (var (i, x) in new[] { 120f, 420f, 700f, 1240f, 1500f, 1820f }.Index())
        {
            c.Ink(D($"M{x} 196 q6 -50 0 -96"), Colour.Leaf, 7);
            c.Cut(Scallop(x, 96, 28, 6, .24f), i % 2 == 0 ? Colour.Coral : Colour.Cream, 4);
            c.Fill(Oval(x, 96, 9), Colour.Marigold);
        }
        // The skeleton and the poster after it keep nearly the places they have on the first page,
        // so that a child can compare the two.
        Dinosaur(
            c,
            440,
            640,
            .62f,
            -4,
            () =>
            {
                using var _ = c.At(440, -180, 1.1f, 16);
                Nightcap(c, Colour.Coral);
            }
        );
        Poster(c, 760, 300, .62f, -6, true);
        using (
            c.InHole(Blob(990, 1160, 960, 860, 1040, 600, 1420, 480, 1800, 580, 1910, 860, 1850, 1160), "#E9B36E", 22)
        )
        {
            Backdrop.SoftGlow(c, 1740, 850, 340, "#FFE9A0", .7f);
            c.Cut(Box(900, 1120, 1100, 140, 0), "#B97F4C", 4);
        }
        // The frames stand at x 1180 to 1660, alternately at y 690 and 640, with tilts of -6, -2,
        // 2 and 6 degrees.
        for (var i = 0; i < 4; i++)
            using (c.At(1180 + i * 160, 690 - i % 2 * 50, .8f, i * 4 - 6))
            {
                c.Cut(Box(-64, -74, 128, 148, 5), i == 1 ? Colour.Coral : Colour.Bark, 7);
                using (c.InHole(Box(-48, -58, 96, 116, 3), Colour.Cream, 5))
                {
                    // The remainder gives the column and the whole-number division the row: k = 3
                    // lands at 20, 24. Four frames of four peas show the sixteen once more.
                    for (var k = 0; k < 4; k++)
                        Ball(c, -20 + k % 2 * 40, -24 + k / 2 * 48, 19, true);
                }
            }
        Bed(
            c,
            1420,
            1140,
            1.3f,
            3,
            () =>
            {
                // Everything below y 16 is cut off from here on, since Beetle and Worm are drawn
                // with bodies that reach further down than the bedding.
                c.ClipRect(new(-500, -400, 500, 16));
                c.Cut(Blob(-300, 10, -330, -60, -200, -96, 60, -66, 70, 10), Colour.Cream, 5);
                // A head is enough for Mo, as the blanket covers the place where the body would
                // be.
                Mo.Head(c, -226, -80, .9f, Mood("wide", "laugh", lx: 1), rot: -14);
                using (c.At(-110, -36, .8f, -6))
                    Beetle(c, 0, 174, 1, "happy", "open", .4f);
                Worm(c, "M20 40 Q10 0 24 -124", 62, "happy", "laugh", .4f);
                foreach (var side in new[] { 0, 1 })
                    using (c.At(254 + side * 48, -60 + side * 10, .42f, 6 + side * 18))
                        Sole(c, 0, 0, 1);
                // One boot for each of Beetle's six feet. The list boots must have at least six
                // entries, or the index fails. They come before the blanket, which covers their
                // lower ends.
                for (var i = 0; i < 6; i++)
                    c.Cut(Oval(170 + i * 16, -128 + i * 9, 13, 18), boots[i], 3);
                // The blanket goes last, over everyone in the bed.
                c.Cut(
                    Blob(-180, 14, -170, -20, -60, -50, 100, -116, 200, -90, 250, -40, 270, 14),
                    Colour.Coral,
                    8,
                    Check(Colour.Marigold, 44, .7f)
                );
            }
        );
        // This is the pea that fell out of bed. The string starts at y 1096, exactly its top edge
        // (1116 - 20), so the two must be moved together.
        Ball(c, 1820, 1116, 20);
        String(c, "M1822 1096 Q1890 1000 1840 900 Q1800 830 1850 790 Q1880 750 1830 740", 11);
    }
}
