/*
 * Paints five art-table scenes, each by one method that draws on the canvas it is given and
 * returns nothing. The order of calls is the depth order: later shapes cover earlier ones, so each
 * method goes from backdrop to main artwork (usually through ArtWorks) to the tools in front, and
 * finishes with StudioTools.Controls and LampLight. Coordinates are literals for an area of 1920
 * by 1200. The methods share no state and can run in any order. Scattered positions come from
 * index arithmetic or a fixed seed, so they repeat from one run to the next.
 */
namespace Corvanta.Look.Classic.ArtStudio;

/// <summary>Art studio: pictures made with mud, spray, beads, paper and papyrus.</summary>
public static class ArtMaterialPictures
{
    /// <summary>Colours: earth, glow-worm. Moves: tracks replay.</summary>
    [Picture("classic/art-mud")]
    public static void Mud(SKCanvas c)
    {
        // The box runs from -20 to 1940 across and -20 to 1220 down, 20 units past the 1920 by
        // 1200 area on each side, so its edge stays out of view.
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#4B3448", 0, Flecks("#6B4E60", 90, 9), 0, .6f);
        Backdrop.SoftGlow(c, 960, 420, 1000, "#F2B06A", .5f);
        Torn(
            c,
            Blob(330, 130, 700, 80, 1200, 96, 1560, 150, 1600, 520, 1560, 860, 1160, 930, 720, 910, 380, 880, 300, 500),
            "#DCC8A6",
            16,
            10,
            Flecks("#C4AC86", 90, 7)
        );
        ArtWorks.Draw(c, 6, 900, 490, 1.06f);
        // Each step moves 52 right and 150 up, and odd steps drop back by 20 and turn by 18 more,
        // which gives a left and right gait. The prints land at (1330, 800), (1382, 670), (1434,
        // 500) and (1486, 370), with 14 and 32 taking turns as the angle.
        for (int i = 0; i < 4; i++)
            ArtWorks.Track(c, 3, 1330 + i * 52, 800 - i * 150 + i % 2 * 20, .86f, 14 + i % 2 * 18, "#8A5536");
        ArtWorks.Track(c, 5, 470, 250, 1.2f);
        ArtWorks.Track(c, 5, 500, 790, 1f, 40, "#A8623A");
        ArtWorks.Track(c, 0, 1400, 240, 1.2f, 16, "#A8623A");
        // One pass per side: 0 takes the left outline, anything else the right. Both outlines
        // start beyond the canvas, at x -40 and 1960, so only their wavy inner edges show over the
        // sheet.
        foreach (int k in new[] { 0, 1 })
            Cut(
                c,
                k == 0
                    ? D("M-40 -40 H520 C470 60 330 60 300 150 C260 280 190 240 170 420 C150 620 60 560 -40 700Z")
                    : D(
                        "M1960 -40 H1460 C1500 70 1610 50 1650 170 C1680 300 1760 260 1780 430 C1800 620 1880 600 1960 720Z"
                    ),
                "#332238",
                16,
                Flecks("#533C52", 60, 8)
            );
        // Remainders scatter the lights without random numbers. For i = 2, x is 330 + 316 + 82 %
        // 50 = 678 and y is 60 + 134 % 90 = 104. The thread stops at y - 10, inside the oval that
        // reaches 14 above y, so the oval has to be painted last to hide the thread's end.
        for (int i = 0; i < 9; i++)
        {
            float x = 330 + i * 158 + i * 41 % 50;
            float y = 60 + i * 67 % 90;
            Thread(c, x, -40, y - 10);
            Backdrop.SoftGlow(c, x, y, 46, "#D9F5C0", .9f);
            Cut(c, Oval(x, y, 11, 14), "#DDF2B8", 2);
        }
        Torn(
            c,
            Backdrop.HillShape(200, 970, 700, 1000, 1300, 970, 1800, 1010),
            "#5B3836",
            14,
            10,
            Prints.Ripples("#7C5048", 90, .6f)
        );
        // Entry i chooses the track shown on pad i. The loop below reads seven entries, so keep
        // the length and the loop bound equal.
        int[] t = [0, 1, 2, 3, 4, 5, 6];
        for (int i = 0; i < 7; i++)
        {
            float x = 340 + i * 206;
            float y = 1092;
            Ground(c, x, y + 62, 170);
            // Only the middle pad, at x 958, gets this marigold shape. It reaches about 102 from
            // the centre where the pad reaches about 88, and it is painted first, so what stays
            // visible is a rim around the pad.
            if (i == 3)
                Cut(
                    c,
                    Blob(x - 102, y, x - 60, y - 82, x + 60, y - 86, x + 104, y - 4, x + 60, y + 74, x - 60, y + 76),
                    Colour.Marigold,
                    6
                );
            Cut(
                c,
                Blob(x - 88, y, x - 50, y - 70, x + 52, y - 74, x + 90, y - 4, x + 52, y + 62, x - 50, y + 64),
                "#C9BBB4",
                8,
                Flecks("#E2D8CE", 26, 6)
            );
            ArtWorks.Track(c, t[i], x, y - 6, .92f);
        }
        StudioTools.Controls(c, 110, 1096, 110, 920);
        LampLight(c, 1920, 1200, .5f, .3f, .8f);
    }

    /// <summary>Colours: denim blue. Moves: stencil peels off.</summary>
    [Picture("classic/art-graffiti")]
    public static void Graffiti(SKCanvas c)
    {
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#5F6AA6",
            0,
            (k, b) =>
            {
                // The generator is created inside the callback with a fixed seed, so each paint of
                // the wall starts the same sequence and tints the same bricks. A generator kept
                // outside would carry on from where it stopped if the callback ran again.
                var r = new Random(3);
                for (int j = 0; j < 20; j++)
                for (int i = 0; i < 17; i++)
                {
                    // Bricks repeat every 124 across and 60 down, and odd rows move right by 62,
                    // half a brick. Row 1 therefore starts at (22, 40) while row 0 starts at (-40,
                    // -20). The drawn size of 118 by 54 leaves 6 units between neighbours.
                    float x = -40 + i * 124 + j % 2 * 62;
                    float y = -20 + j * 60;
                    // About one brick in four is tinted. The second draw, for the shade, happens
                    // only for a chosen brick, so changing the loop bounds or either test shifts
                    // the pattern of all bricks after it.
                    if (r.Next(4) == 0)
                        Fill(k, Box(x, y, 118, 54, 6), r.Next(2) == 0 ? "#7480BC" : "#525C96", .8f);
                }
                // The joints go over the tinted bricks and take the same 124 and 60 as the loop
                // above. Change both places together or the tints drift off the brick pattern.
                Prints.BrickJoints("#424A80", 124, 60, .7f)(k, b);
            },
            0,
            .6f
        );
        ArtWorks.Spray(
            c,
            Blob(330, 200, 660, 120, 1010, 190, 1170, 450, 1010, 700, 590, 730, 310, 540),
            "#7CC7BE",
            4,
            26
        );
        ArtWorks.Draw(c, 7, 740, 450, 1.14f);
        // Shapes in this callback are placed around (0, 0), which At puts at (1520, 520) with a
        // turn of 5, so the card, its opening, the paint and the tape move as one.
        At(
            c,
            1520,
            520,
            1,
            5,
            () =>
            {
                // One joined outline serves twice: as the clip for the paint and as the opening in
                // the card. Using the same path keeps the paint lined up with the opening.
                var rk = Join(
                    D("M0 -230 C80 -150 92 -20 76 90 H-76 C-92 -20 -80 -150 0 -230Z"),
                    Poly(6, -70, 10, -150, 130, -70, 110),
                    Poly(6, 70, 10, 150, 130, 70, 110)
                );
                var win = Oval(0, -60, 36);
                // Save and Restore limit the clip to this one spray. Without the Restore, the card
                // and everything drawn after it in this group would be cut to the same outline.
                c.Save();
                c.ClipPath(rk, SKClipOperation.Intersect, true);
                ArtWorks.Spray(c, D("M-200 -260 H60 L-20 150 H-200Z"), "#F08A6A", 5, 30);
                c.Restore();
                // The inner Minus takes the round window out of the outline first, so the outer
                // Minus leaves that disc standing as card. Cutting the whole outline from the box
                // would lose the disc. The card follows the paint so that its edge covers the
                // spray's border.
                Cut(
                    c,
                    Minus(Box(-230, -300, 460, 500, 12), Minus(rk, win)),
                    Colour.Sand,
                    13,
                    Stripes(Colour.Kraft, 3, 18, 0, .35f)
                );
                Cut(c, Box(-60, -286, 120, 20, 10), "#4A3A5A", 0, null, 0);
                // Two nested loops give the four corners. Where a and b have the same sign the
                // strip turns by 45, otherwise by -45, so diagonally opposite corners match:
                // (-200, -270) and (200, 170) both get 45.
                foreach (float a in new[] { -200f, 200f })
                foreach (float b in new[] { -270f, 170f })
                    At(c, a, b, 1, a * b > 0 ? 45 : -45, () => Cut(c, Box(-38, -13, 76, 26, 2), Colour.Egg, 3));
            }
        );
        // Droplets run right by 3.4 and up by 2 each step. The scatter term lies between -10 and
        // 10 and is multiplied by i * .1, so the jet starts as a point and widens: at i = 0 it
        // adds nothing, at i = 29 it adds -8 * 2.9, about -23. Radii cycle from 2 to 5.
        for (int i = 0; i < 30; i++)
            Fill(c, Oval(1420 + i * 3.4f, 500 - i * 2 + (i * 37 % 21 - 10) * i * .1f, 2 + i % 4), "#F08A6A", .85f);
        StudioTools.Can(c, 1276, 800, 1.2f, "#F08A6A", true, 17);
        Cut(c, Box(-20, 1060, 1960, 180, 0), "#3E3A66", 12, Flecks("#5F5A8C", 60, 6));
        Ground(c, 860, 1168, 1300);
        // Each pass makes a pair of wheels 100 apart, with the dark hubs painted over the discs.
        // The board follows, and its underside at 1138 hides the wheel tops, which start at 1116.
        foreach (float x in new[] { 420f, 1300f })
        {
            Cut(c, Oval(x - 50, 1146, 30), Colour.Marigold, 5);
            Cut(c, Oval(x + 50, 1146, 30), Colour.Marigold, 5);
            Cut(c, Oval(x - 50, 1146, 11), Colour.Ink, 2);
            Cut(c, Oval(x + 50, 1146, 11), Colour.Ink, 2);
        }
        Cut(
            c,
            D(
                "M210 1060 Q240 1108 300 1110 H1420 Q1480 1108 1510 1060 L1530 1074 Q1490 1136 1420 1138 H300 Q230 1136 190 1074Z"
            ),
            Colour.Leaf,
            9,
            Wood(Colour.Moss, 6, .5f)
        );
        string[] k = [Colour.Marigold, Colour.Leaf, Colour.Egg, Colour.Lapis, Colour.Lilac, Colour.Rose, Colour.Cream];
        // The last argument works out as -1 for even and 1 for odd cans, so neighbours lean
        // opposite ways. The colour array needs an entry for each of the seven passes.
        for (int i = 0; i < 7; i++)
            StudioTools.Can(c, 336 + i * 178, 1110, 1.2f, k[i], false, i % 2 * 2 - 1);
        StudioTools.Controls(c, 1640, 1096, 1810, 1096);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }

    /// <summary>Colours: sun yellow. Moves: row slides off the doll and back.</summary>
    [Picture("classic/art-beads")]
    public static void Beads(SKCanvas c)
    {
        Backdrop.Sky(c, "#F7C95A", "#FBE7A8", 800);
        Cut(c, Oval(1360, 420, 250), "#F08A4E", 6, Dots("#F5A56A", 8, 50, .6f));
        Torn(c, Backdrop.HillShape(200, 660, 800, 620, 1400, 660, 1800, 610), "#E0A04A", 8, 8);
        // Both trees share one drawing with its foot at (0, 0). The tuple gives only x and scale,
        // so the tree at 1120 is the same shape at 0.7 of the size, standing on the same line at y
        // 680.
        foreach (var (x, s) in new[] { (1700f, 1f), (1120f, .7f) })
            At(
                c,
                x,
                680,
                s,
                () =>
                {
                    Ground(c, 0, 0, 130);
                    Cut(
                        c,
                        D("M-14 4 Q-6 -90 -40 -190 L-26 -196 Q0 -130 6 -110 Q20 -150 44 -198 L56 -190 Q24 -90 18 4Z"),
                        "#7A4A3A",
                        5
                    );
                    Cut(
                        c,
                        Blob(-170, -190, -100, -240, 30, -250, 160, -216, 190, -184, 60, -170, -80, -172),
                        "#8E9A4E",
                        8,
                        Leaves("#A9B25E", 40, .5f)
                    );
                }
            );
        Torn(
            c,
            Backdrop.HillShape(200, 800, 800, 770, 1400, 800, 1800, 760),
            "#D98A3E",
            9,
            8,
            Leaves("#E8A85A", 70, .5f)
        );
        Ground(c, 430, 1010, 560);
        At(c, 430, 610, 1.12f, () => ArtWorks.Doll(c, 3));
        // The S command mirrors the previous control point, (1000, 900), through (1180, 880) to
        // (1360, 860), which keeps the cord smooth where the two curves meet. The faint copy moved
        // by (5, 8) is inked first so that it lies beneath the cord.
        var l = D("M640 720 C820 640 1000 900 1180 880 S1640 760 1860 830");
        Ink(c, Move(l, 5, 8), "#23163A", 9, .3f);
        Ink(c, l, Colour.Cream, 9);
        using (var m = new SKPathMeasure(l))
        {
            string[] k =
            [
                Colour.Coral,
                Colour.Teal,
                Colour.Coral,
                Colour.Teal,
                Colour.Coral,
                "#F2E4CE",
                "#F2E4CE",
                "#F2E4CE",
            ];
            for (int i = 0; i < 8; i++)
            {
                // Beads are spaced by distance along the cord, so the gaps stay even through the
                // bends. The fractions run from .9 / 8.6, about 0.10, to 7.9 / 8.6, about 0.92,
                // which leaves bare cord at both ends and keeps each distance within the measured
                // length.
                m.GetPosition(m.Length * (i + .9f) / 8.6f, out var p);
                ArtWorks.Bead(c, p.X, p.Y, 74, k[i], i % 2 == 0 ? 0 : 1, 9);
            }
        }
        Cut(
            c,
            Box(-20, 1000, 1960, 230, 0),
            "#2E2140",
            12,
            (q, b) =>
            {
                // Three zigzags, each 17 lower than the one before, swing by 30, so they
                // interlace. Points are 46 apart from -20 to 1958, past the right edge of the
                // cloth. The first point needs MoveTo, because a line begun without it would start
                // from (0, 0).
                for (int j = 0; j < 3; j++)
                {
                    using var z = new SKPath();
                    for (int i = 0; i < 44; i++)
                    {
                        float x = -20 + i * 46;
                        float y = 1022 + j * 17 + (i % 2) * 30;
                        if (i == 0)
                            z.MoveTo(x, y);
                        else
                            z.LineTo(x, y);
                    }
                    Ink(q, z, new[] { Colour.Coral, Colour.Marigold, Colour.Teal }[j], 9);
                }
            }
        );
        string[] h = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Lapis, Colour.Rose, Colour.Leaf];
        for (int i = 0; i < 6; i++)
            StudioTools.Bowl(
                c,
                340 + i * 208,
                1180,
                1.1f,
                h[i],
                i % 2 == 0 ? "#A8623F" : Colour.Bark,
                i == 2,
                i % 3 + 1
            );
        // The hand comes after the cord, beads and bowls so that it lies over them. Its point
        // (1180, 904) is just below the place where the two halves of the cord join.
        ArtTechniquePictures.Hand(c, 1180, 904, -14, .8f, 300);
        StudioTools.Controls(c, 1640, 1100, 1810, 1100);
        LampLight(c, 1920, 1200, .3f, .14f, .95f);
    }

    /// <summary>Colours: misty jade. Moves: parasol spins.</summary>
    [Picture("classic/art-parasol")]
    public static void Parasol(SKCanvas c)
    {
        Backdrop.Sky(c, "#9FC3B4", "#E6EBD6", 900);
        Torn(
            c,
            Backdrop.HillShape(200, 520, 420, 300, 640, 480, 900, 360, 1200, 520, 1500, 300, 1800, 470),
            "#B9D2C0",
            7,
            8
        );
        Torn(c, Backdrop.HillShape(200, 700, 560, 520, 900, 690, 1300, 560, 1700, 700), "#93B8A6", 8, 8);
        Torn(
            c,
            Backdrop.HillShape(200, 860, 800, 800, 1400, 860, 1800, 800),
            "#6F9C8C",
            9,
            8,
            Leaves("#84AE9C", 60, .5f)
        );
        // The thread is sized to the scaled drop. The drop's tip is 26 above its centre, or 20.8
        // at scale .8, and the thread ends 22 above. For i = 4, y is 110 + 284 % 220 = 174, so the
        // thread stops at 152 and the tip is at about 153.
        for (int i = 0; i < 12; i++)
        {
            float x = 500 + i * 130;
            float y = 110 + i * 71 % 220;
            Thread(c, x, -40, y - 22);
            At(c, x, y, .8f, () => Cut(c, D("M0 -26 C18 0 20 24 0 24 C-20 24 -18 0 0 -26Z"), "#CFE6E0", 3));
        }
        ArtWorks.Draw(c, 9, 1130, 560, 1.2f, 1);
        // One loop builds the rack: passes 0 and 1 are the uprights at x 210 and 540, and pass 2
        // is the top bar, 400 wide. The bar comes last so that it crosses over the uprights.
        for (int i = 0; i < 3; i++)
            Cut(
                c,
                Box(i == 2 ? 190 : 210 + i * 330, 200, i == 2 ? 400 : 30, i == 2 ? 30 : 860, 12),
                "#B9B25E",
                9,
                i == 2 ? null : Stripes("#8E8A3E", 6, 130, 90, .8f)
            );
        Cut(c, Box(190, 620, 400, 30, 12), "#B9B25E", 9);
        (string, int)[] st = [("#D9587A", 0), (Colour.Coral, 1), (Colour.Teal, 2), (Colour.Lapis, 3)];
        // Remainder and comparison place the seals two by two: x 318 or 474, y 430 or 850. The
        // final argument, 226 or 646, falls inside the bar above that row (200 to 230, 620 to
        // 650), so it must change if a bar moves.
        for (int i = 0; i < 4; i++)
        {
            float x = 318 + i % 2 * 156;
            float y = i < 2 ? 430 : 850;
            StudioTools.Seal(
                c,
                x,
                y,
                .92f,
                Colour.Kraft,
                () =>
                {
                    // The number in the tuple picks the motif, drawn around the seal's own (0, 0).
                    // The default branch serves number 3, so a fifth seal with a new number would
                    // repeat that motif unless it gets its own case.
                    switch (st[i].Item2)
                    {
                        case 0:
                            ArtWorks.Blossom(c, 0, 0, .8f, st[i].Item1);
                            break;
                        case 1:
                            At(
                                c,
                                0,
                                0,
                                .3f,
                                40,
                                () =>
                                {
                                    Fill(
                                        c,
                                        D(
                                            "M0 -130 C56 -110 56 30 10 110 L40 160 H-40 L-14 110 C-56 30 -54 -110 0 -130Z"
                                        ),
                                        Colour.Coral
                                    );
                                }
                            );
                            break;
                        case 2:
                            // Three leaves grow from one point, (0, 34), turned by -34, 0 and 34
                            // to form a fan.
                            for (int j = 0; j < 3; j++)
                                At(c, 0, 34, 1, j * 34 - 34, () => Fill(c, Backdrop.LeafShape(66, 12), Colour.Moss));
                            break;
                        default:
                            Ink(
                                c,
                                D("M-38 14 q13 -26 26 0 q13 -26 26 0 q13 -26 24 0 M-26 -8 q13 -26 26 0 q13 -26 24 0"),
                                Colour.Lapis,
                                6
                            );
                            break;
                    }
                },
                i == 0,
                i < 2 ? 226 : 646
            );
        }
        ArtWorks.Blossom(c, 1066, 806, 1.3f, "#D9587A");
        StudioTools.Seal(c, 1200, 800, 1, Colour.Kraft, () => ArtWorks.Blossom(c, 0, 0, .8f, "#D9587A"), true);
        Torn(
            c,
            Backdrop.HillShape(200, 1030, 800, 1050, 1400, 1020, 1800, 1050),
            "#3F6E66",
            13,
            9,
            Leaves("#558278", 60, .5f)
        );
        string[] k = ["#D9587A", Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Lapis];
        // The cream handle goes in before its pot, so the pot lies over the handle's ends. x is a
        // whole number on each pass (700 to 1460), so the path text contains no decimal mark.
        for (int i = 0; i < 5; i++)
        {
            float x = 700 + i * 190;
            Ground(c, x, 1170, 170);
            Cut(c, Strip(D($"M{x - 62} 1080 Q{x} 950 {x + 62} 1080"), 8), Colour.Cream, 3);
            StudioTools.Pot(c, x, 1170, 1.16f, k[i], i == 0, "#C9A46C");
        }
        StudioTools.Controls(c, 110, 1096, 110, 920);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }

    /// <summary>Colours: lapis, sand. Moves: scroll rolls.</summary>
    [Picture("classic/art-papyrus")]
    public static void Papyrus(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#3F5FA0", 0, Flecks(Colour.Marigold, 80, 7), 0, .5f);
        Cut(c, Box(-20, 0, 1960, 60, 0), Colour.Marigold, 9, Stripes(Colour.Coral, 30, 84, 0, .7f));
        // Both columns are written relative to x, with mirrored offsets, so a column moves by
        // changing x alone. Shaft, capital and band are painted in that order, each covering the
        // join with the one before.
        foreach (int k in new[] { 0, 1 })
        {
            float x = k == 0 ? 300 : 1620;
            Cut(c, Box(x - 62, 40, 124, 920, 6), "#E9C48A", 12, Stripes("#D6A869", 8, 31, 0, .6f));
            Cut(
                c,
                D(
                    $"M{x - 64} 250 C{x - 70} 150 {x - 130} 120 {x - 136} 50 H{x + 136} C{x + 130} 120 {x + 70} 150 {x + 64} 250Z"
                ),
                "#E9C48A",
                10,
                (q, b) =>
                {
                    // Seven leaves spread from the neck: leaf i moves (i - 3) * 17 sideways and
                    // turns (i - 3) * 15, so they go from -45 to 45 with the middle one upright.
                    // The pattern uses the same coordinates as the outline, and the band drawn
                    // next covers the leaf bases at y 250.
                    for (int i = 0; i < 7; i++)
                        Fill(
                            q,
                            Move(Backdrop.LeafShape(150, 18), x + (i - 3) * 17, 250, 1, (i - 3) * 15),
                            i % 2 == 0 ? Colour.Teal : Colour.Coral,
                            .9f
                        );
                }
            );
            Cut(c, Box(x - 72, 250, 144, 24, 5), Colour.Coral, 5);
        }
        Cut(c, Box(-20, 950, 1960, 290, 0), "#D9A869", 12, Prints.BrickJoints("#B9824A", 240, 96, .5f));
        // The scroll gets an empty content callback because the artwork is drawn straight after
        // it, at nearly the same centre. Keep that order, or the paper would cover the picture.
        // The two stripe sets at 0 and 90 make the woven grain.
        GameParts.PaperScroll(
            c,
            960,
            500,
            1010,
            780,
            () => { },
            "#F0D9A0",
            Colour.Coral,
            -40,
            Both(Stripes("#DDBE7C", 5, 26, 0, .5f), Stripes("#DDBE7C", 5, 26, 90, .4f))
        );
        ArtWorks.Draw(c, 10, 960, 490, .94f, .6f);
        Ground(c, 930, 1160, 1240);
        Cut(c, Box(300, 1002, 1280, 172, 34), Colour.Bark, 12, Wood(Colour.Ink, 13, .35f));
        string[] h = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Lapis, Colour.Leaf, Colour.Rose, Colour.Egg];
        // Well 1 gets a disc of radius 78 before its opening of radius 70, so a ring 8 wide shows
        // it as the chosen colour. The paint inside reaches about 60 from the centre and leaves
        // the dark well visible around it.
        for (int i = 0; i < 7; i++)
        {
            float x = 402 + i * 160;
            if (i == 1)
                Cut(c, Oval(x, 1088, 78), Colour.Marigold, 4);
            Hole(
                c,
                Oval(x, 1088, 70),
                "#4A2E30",
                6,
                () =>
                    Cut(c, Blob(x - 60, 1090, x, 1028, x + 60, 1086, x, 1148), h[i], 2, Flecks(Tone(h[i], .3f), 20, 5))
            );
        }
        At(c, 1506, 1164, 1, 0, () => Davev.Quill(c, 0, Colour.Coral, 150, 28));
        At(c, 1100, 830, 1, -32, () => Davev.Quill(c, 0, Colour.Marigold, 330, 40));
        StudioTools.Controls(c, 1690, 1092, 110, 1092, 1810, 150);
        LampLight(c, 1920, 1200, .4f, .2f, .9f);
    }
}
