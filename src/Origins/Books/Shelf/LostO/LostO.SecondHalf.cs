/*
 * Paints the last five pages: the frog, the hollow log, the bug asleep inside the letter, the
 * night scene and the mended sign. As on the earlier pages, calls run from back to front and
 * nothing is kept between them. The letter, the bug, the buns and the sign come from LetterO, Bug,
 * Bun and Sign, so a change to one of those shows on several pages at once. Holes and local
 * origins are opened with using blocks, and what is drawn inside a block belongs to that hole or
 * origin.
 */
using Corvanta.Look.Games.LetterChoir;

namespace Corvanta.PictureBooks;

public static partial class LostO
{
    static void Page6(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F5B57", "#3F8F77", 900, Leaves("#2F7566", 90, .5f));
        // Eight leaves start above the top edge, 270 apart, turned 166, 180 or 194 degrees in
        // rotation so that the row does not look stamped.
        for (int i = 0; i < 8; i++)
            Props.BigLeaf(c, 40 + i * 270, -60, .8f, 180 + (i % 3 - 1) * 14, i % 2 == 0 ? "#17494C" : "#225E58");
        Backdrop.WaveEdge(c, 840, "#2F8B8B", 230, 16, 40);
        Backdrop.WaveEdge(c, 930, "#3A9894", 210, 15, 90, 7);
        Singers.LilyPad(c, 620, 1030, 2.1f, Colour.Leaf);
        Singers.Frog.Draw(
            c,
            620,
            988,
            2.6f,
            new Pose
            {
                Eyes = "wide",
                Mouth = "open",
                Shell = "#A8C94F",
                Costume = "",
                Lx = .6f,
            }
                .Turn("armL", 20)
                .Turn("armR", -20)
        );
        // The drop's path is drawn around (0, 0), so At can place it and tilt it by r about its
        // own middle. It is 56 units tall, or 84 at the scale of 1.5.
        foreach (
            var (x, y, r) in new[]
            {
                (1160f, 610f, 0f),
                (1250f, 760f, 14f),
                (1080f, 480f, -16f),
                (1700f, 640f, 10f),
                (1590f, 560f, -8f),
                (1800f, 800f, 24f),
            }
        )
            using (c.At(x, y, 1.5f, r))
                c.Cut(D("M0 -30 C24 2 22 26 0 26 C-22 26 -24 2 0 -30Z"), Colour.Egg, 4);
        Pip.Puppet.Draw(
            c,
            1440,
            1090,
            1.7f,
            Mood("wide", "open", lx: -.6f)
                .Turn("wingL", 120)
                .Turn("wingR", -126)
                .Turn("legL", 60)
                .Turn("legR", -50)
                .Turn("crest", 24),
            false,
            16
        );
        // This wave comes after Pip on purpose. Pip is placed at y 1090, below the wave's 1064, so
        // the water passes in front and Pip seems to be in the pond.
        Backdrop.WaveEdge(c, 1064, "#256F75", 260, 16, 150);
        Singers.Lotus(c, 1770, 1080, 1f, "", false, Colour.Rose);
        Singers.Lotus(c, 1110, 1110, .8f, "", false, Colour.Cream);
    }

    static void Page7(SKCanvas c)
    {
        Backdrop.Sky(c, "#F3C98B", "#E58F62", 900);
        // Remainders stand in for chance, so the wood looks irregular yet is the same at each
        // drawing. For i = 3, x is 70 + 696 + 39 = 805 and w is 46 + 19 = 65. The trunk widens
        // from w at the top to 1.24 w at y 900.
        for (int i = 0; i < 9; i++)
        {
            float x = 70 + i * 232 + i * 53 % 60;
            float w = 46 + i * 29 % 34;
            c.Cut(
                Poly(4, x - w / 2, -40, x + w / 2, -40, x + w * .62f, 900, x - w * .62f, 900),
                i % 2 == 0 ? "#F9E4C4" : "#EFC7A0",
                7,
                (k, b) =>
                {
                    // Bark marks are 78 apart down the trunk, and i * 20 shifts the whole set so
                    // that neighbouring trunks do not line up.
                    for (int j = 0; j < 12; j++)
                        k.Fill(Box(x - w * .5f + j * 31 % 30, j * 78 + i * 20, w * .36f, 9, 4), "#9A5F54", .55f);
                }
            );
        }
        // The crowns are 176 apart with a half-width of 150, so they overlap and leave no gap.
        // They follow the trunks in order to hide their tops, and i % 3 keeps neighbours in
        // different colours.
        for (int i = 0; i < 12; i++)
            c.Cut(
                Leafy(i * 176, -20 + i * 37 % 46, 150, 96, 9, i + 2),
                i % 3 == 0 ? "#C9502F"
                    : i % 3 == 1 ? "#D97A35"
                    : "#B5432F",
                8,
                Leaves("#F3B03E", 50, .4f)
            );
        c.Torn(
            Backdrop.HillShape(200, 880, 700, 860, 1200, 900, 1700, 850),
            "#A8483A",
            11,
            9,
            Leaves("#E58F62", 56, .5f)
        );
        c.Ground(1000, 1110, 1500);
        c.Cut(
            D("M120 800 Q90 960 130 1110 Q700 1130 1450 1110 Q1560 960 1450 770 Q800 800 120 800Z"),
            Colour.Bark,
            14,
            Wood(Colour.Ink, 24, .32f)
        );
        // The twig grows from the log's upper edge at (560, 800), and the leaf below is placed at
        // its tip near (486, 690). Move the three together.
        c.Cut(D("M560 800 Q540 720 470 690 L500 676 Q590 710 610 798Z"), Colour.Bark, 6);
        using (c.At(486, 690, rot: -50))
            c.Cut(Backdrop.LeafShape(80, 26), Colour.Leaf, 5);
        c.Cut(
            Oval(1460, 940, 152, 176),
            Colour.Kraft,
            8,
            (k, b) =>
            {
                // The rings shrink from 143 by 166 to 125 by 146, which keeps them outside the
                // opening of 116 by 138 cut next; smaller ones would be lost in the hole.
                for (int i = 1; i < 4; i++)
                    k.Ink(Oval(1460, 940, 152 - i * 9, 176 - i * 10), Colour.Bark, 3, .6f);
            }
        );
        // The glow goes in before the letter so that it lies behind it. Coordinates inside the
        // hole are still page coordinates: the letter's (1474, 976) is close to the opening's
        // centre.
        using (c.InHole(Oval(1464, 942, 116, 138), "#3A2540", 18))
        {
            Backdrop.SoftGlow(c, 1470, 960, 130, "#FFC36A", .7f);
            LetterO(c, 1474, 976, 74, 10, 6);
        }
        foreach (
            var (x, y, s, k) in new[]
            {
                (260f, 1120f, .6f, Colour.Marigold),
                (350f, 1140f, .4f, Colour.Coral),
                (1740f, 1120f, .8f, Colour.Coral),
            }
        )
            Props.Mushroom(c, x, y, s, k);
        Pip.Draw(
            c,
            1270,
            794,
            1.46f,
            Mood("happy", "open", lx: .8f, ly: .6f).Turn("body", 12).Turn("wingL", 118).Turn("wingR", -88)
        );
        for (int i = 0; i < 8; i++)
            using (c.At(600 + i * 160, 1160 + i % 3 * 14, rot: i * 67))
                c.Cut(Backdrop.LeafShape(46, 15), i % 2 == 0 ? Colour.Marigold : Colour.Coral, 3);
    }

    static void Page8(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            "#7A4B45",
            0,
            (k, b) =>
            {
                // The grain rings start at 560 by 540, about the size of the opening, and grow
                // outwards to 1670 by 1590, so the page looks like the log seen from its end.
                for (int i = 0; i < 16; i++)
                    k.Ink(Oval(600, 640, 560 + i * 74, 540 + i * 70), "#5B3340", 9, .4f);
            },
            0,
            .5f
        );
        using (
            c.InHole(
                Blob(600, 80, 960, 210, 1110, 600, 980, 1010, 600, 1140, 200, 1010, 70, 620, 230, 220),
                "#E9A35B",
                26
            )
        )
        {
            c.Cut(Box(0, 60, 1200, 1100, 0), "#EDB06C", 0, Stripes("#F5C88C", 30, 80, 0, .6f));
            Backdrop.SoftGlow(c, 780, 360, 460, "#FFF0C0", .9f);
            c.Cut(Box(0, 930, 1200, 300, 0), "#A8623F", 7, Wood(Colour.Bark, 20, .5f));
            // The cord ends at y 250, exactly the top of the lamp (306 - 56), and the brown cap
            // painted afterwards covers the join. Moving the lamp means changing all three calls.
            c.Thread(780, 60, 250);
            c.Cut(Oval(780, 306, 52, 56), Tone(Colour.Marigold, .4f), 6, Stripes(Colour.Marigold, 6, 20, 0, .6f));
            c.Cut(D("M728 290 Q736 232 780 230 Q826 232 832 290 Q780 274 728 290Z"), Colour.Bark, 5);
            c.Cut(Poly(5, 300, 330, 430, 324, 434, 450, 304, 456), Colour.Cream, 6);
            c.Sticker("flower", 368, 390, 80, 0, 2);
            c.Ground(250, 950, 130);
            c.Cut(Box(196, 830, 108, 120, 10), Colour.Teal, 6, Dots(Colour.Cream, 5, 24));
            Props.Flower(c, 250, 838, 1.3f, Colour.Coral);
            c.Ground(640, 1010, 620);
            // The bed depends on this order: letter, mattress, pillow, bug, blanket. With r = 252
            // and sy = .86 the letter's opening is about 126 by 121 in half-sizes, which the
            // mattress of 128 by 116 nearly fills. The blanket's top edge dips to about y 794,
            // below the bug's mouth at about 767, so the face stays clear.
            LetterO(c, 640, 800, 252, 0, 14, .86f);
            c.Cut(Oval(640, 800, 128, 116), Colour.Cream, 3, Dots(Colour.Rose, 6, 30, .6f));
            c.Cut(Blob(560, 770, 600, 716, 680, 716, 722, 770, 680, 800, 600, 800), Colour.Cream, 5);
            Bug(c, 640, 836, 1.32f);
            c.Cut(
                D("M506 812 Q640 776 776 812 Q790 900 730 946 Q640 990 550 946 Q490 900 506 812Z"),
                Colour.Leaf,
                7,
                (k, b) =>
                    k.Ink(
                        D("M640 800 V960 M640 850 L570 820 M640 850 L712 822 M640 910 L576 880 M640 910 L706 880"),
                        Tone(Colour.Leaf, .45f),
                        6,
                        .8f
                    )
            );
        }
        // The snores climb to the right and grow: (850, 600) at size 66, then (902, 516) at 88,
        // then (954, 432) at 110. Each thread stops above its letter, with 8 units more room per
        // step because the letter is taller.
        for (int i = 0; i < 3; i++)
        {
            float x = 850 + i * 52;
            float y = 600 - i * 84;
            c.Thread(x + 4, 150 + i * 36, y - 34 - i * 8);
            c.Word("z", x, y, 66 + i * 22, Colour.Plum, lift: 4);
        }
        // Pip is placed at y 1270, below the backdrop's lower edge at 1220, so the feet fall
        // outside the picture and Pip seems to peer in from the front.
        Pip.Puppet.Draw(
            c,
            1560,
            1270,
            1.9f,
            Mood("wide", "smile", lx: -1f, ly: -.2f).Turn("wingL", 30).Turn("wingR", -20),
            false,
            -5
        );
    }

    static void Page9(SKCanvas c)
    {
        Backdrop.Sky(c, "#262B63", "#5C6FB0", 900);
        Backdrop.HangingStars(c, 3, 10, 60, 60, 1240, 260);
        Backdrop.CrescentMoon(c, 1560, 260, 140);
        c.Torn(Backdrop.HillShape(200, 720, 640, 640, 1100, 720, 1560, 640, 1880, 700), "#40498C", 9, 8);
        foreach (
            var (x, y, s) in new[] { (1020f, 730f, .8f), (1120f, 740f, .56f), (1790f, 730f, .9f), (880f, 720f, .5f) }
        )
            Props.Tree(c, x, y, s, "#34477F", 1, "#2A2A5C");
        c.Torn(
            Backdrop.HillShape(200, 870, 640, 900, 1100, 850, 1600, 900),
            "#2F4E7C",
            11,
            9,
            Leaves("#3E6391", 60, .5f)
        );
        // Log, letter and bug are drawn around a local origin at 62% size, so the group can be
        // moved or resized here in one step.
        using (c.At(1500, 1000, .62f))
        {
            c.Ground(0, 0, 700);
            c.Cut(
                D("M-360 -250 Q-380 -120 -350 4 Q0 20 300 4 Q370 -120 300 -270 Q0 -240 -360 -250Z"),
                "#4E3A63",
                12,
                Wood(Colour.Ink, 22, .35f)
            );
            c.Cut(Oval(308, -130, 118, 140), "#7A5C7C", 6);
            using (c.InHole(Oval(310, -128, 92, 112), "#FFCB73", 14))
            {
                LetterO(c, 314, -96, 72, 0, 5);
                Bug(c, 314, -74, .7f);
            }
        }
        // This glow is outside the log's block and uses page coordinates. The opening's centre
        // (310, -128) maps to about (1692, 921), which the glow matches by hand; work it out again
        // if the log moves.
        Backdrop.SoftGlow(c, 1690, 920, 190, "#FFDC8C", .55f);
        // The two ovals overlap by three units and are joined first, so each print is cut as one
        // shape. Odd prints sit 22 higher, which gives left and right steps.
        for (int i = 0; i < 5; i++)
            using (c.At(900 + i * 104, 1090 - i % 2 * 22))
                c.Cut(Join(Oval(0, 0, 17, 9), Oval(-22, 0, 8, 7)), "#1F3560", 1);
        Pip.Draw(
            c,
            620,
            1100,
            1.72f,
            Mood("happy", "smile", lx: .7f)
                .Turn("wingR", -142, 1, 1, -16, -6)
                .Turn("wingL", 64)
                .Turn("legL", 34, 1, 1, -6, -10)
                .Turn("body", -6)
        );
    }

    static void Page10(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F2B3A6", 0, Stripes("#F7C9B6", 50, 120, 0, .5f), 0, .4f);
        c.Cut(Box(60, 90, 1800, 560, 56), Colour.Cream, 16);
        c.Cut(Box(92, 122, 1736, 496, 36), Colour.Teal, 4, Wood(Tone(Colour.Teal, -.25f), 34, .35f));
        // k picks the side: the pins land at x 150 and 1770, equally far from the board's middle
        // at 960.
        foreach (int k in new[] { 0, 1 })
        {
            c.Brad(150 + k * 1620, 180, 14);
            c.Brad(150 + k * 1620, 560, 14);
        }
        // With bun: true the gap is filled. At size 420 the gap is about 260 wide and the bun
        // about 249 across, so it just fits between the letters.
        Sign(c, 1000, 490, 420, bun: true);
        for (int i = 0; i < 13; i++)
        {
            float a = -20 + i * 152;
            c.Cut(
                D($"M{a} 690 H{a + 152} V780 Q{a + 152} 846 {a + 76} 846 Q{a} 846 {a} 780Z"),
                i % 2 == 0 ? Colour.Coral : Colour.Cream,
                10
            );
        }
        // The rail spans y 672 to 706 and is cut after the awning in order to cover the panels'
        // straight tops at 690.
        c.Cut(Box(-20, 672, 1960, 34, 6), Colour.Plum, 7);
        c.Cut(Box(-20, 1110, 1960, 120, 3), "#B2657A", 8, Prints.BrickJoints(Colour.Plum, 150, 60, .2f));
        c.Ground(1120, 1130, 240);
        // The uprights stand 70 either side of x = 1120. The rungs that follow run from 1046 to
        // 1194 and lie 15 units over each upright, so the ladder holds together visually; Pip, on
        // the same centre line, comes after it.
        foreach (int k in new[] { -1, 1 })
            c.Cut(Box(1120 + k * 70 - 11, 470, 22, 664, 6), Colour.Kraft, 8, Wood(Colour.Bark, 6, .4f, true));
        for (int i = 0; i < 8; i++)
            c.Cut(Box(1046, 520 + i * 78, 148, 18, 6), Tone(Colour.Kraft, .14f), 5);
        Pip.Puppet.Draw(
            c,
            1120,
            716,
            1.3f,
            Mood("happy", "open", lx: -.3f).Turn("wingL", 128).Turn("wingR", -60),
            false,
            -3
        );
        c.Ground(1390, 1140, 230);
        // The Shell colour is the one used on Page6. Keep the two equal so that it reads as the
        // same frog.
        Singers.Frog.Draw(
            c,
            1390,
            1140,
            1.1f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "smile",
                Shell = "#A8C94F",
            }
                .Turn("armL", -40)
                .Turn("armR", 40)
        );
        // The last argument takes one bite out of this bun. It is drawn after the frog so that it
        // lies in front.
        Bun(c, 1390, 1080, 46, 0, 1);
        c.Ground(1680, 1150, 260);
        Folk.Bust(c, 1680, 1150, 1.6f, 9, Mood("happy", "open"));
        Bun(c, 1810, 1090, 56, 20);
        // Open eyes and cap: false show the bug awake; without the cap, Bug draws the feelers
        // instead.
        Bug(c, 1236, 1136, .62f, "happy", "open", false);
    }
}
