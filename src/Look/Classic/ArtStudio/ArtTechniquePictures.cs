/*
 * Paints six scenes about ways of making pictures, one method for each, drawing from the backdrop
 * forward to the tools, controls and lamp light. The central piece comes from ArtWorks.Draw, and
 * most scenes then add a loose tool or piece, often under a hand, to show the work going on. Hand
 * is shared with the bead picture in ArtMaterialPictures, and CutPaperGarland serves the Skull
 * scene. No state lasts between calls, and the one random scatter has a fixed seed.
 */
namespace Corvanta.Look.Classic.ArtStudio;

/// <summary>Art studio: pictures made with dots, shapes, tissue, powder, symmetry and found things.</summary>
public static class ArtTechniquePictures
{
    /// <summary>
    /// Passes its arguments on in another order: the turn comes before the scale here, but
    /// Props.Pointer takes the scale first. Hand(c, 1110, 800, -12) becomes Pointer(c, 1110, 800,
    /// .9, -12, 420). Callers rely on the defaults, so changing one alters several scenes.
    /// </summary>
    internal static void Hand(SKCanvas c, float x, float y, float rot = -10, float s = .9f, float len = 420) =>
        Props.Pointer(c, x, y, s, rot, len);

    /// <summary>Colours: ochre, violet. Moves: stamp hops.</summary>
    [Picture("classic/art-dots")]
    public static void Dots(SKCanvas c)
    {
        Backdrop.Sky(c, "#7B5A94", "#F2A77E", 700);
        Backdrop.HangingStars(c, 6, 5, 260, 24, 1640, 50);
        Torn(c, Backdrop.HillShape(160, 700, 420, 520, 760, 500, 1000, 640, 1400, 700, 1800, 600), "#C96A4E", 9, 8);
        // Craft.Dots is written in full because this class has a method called Dots, which hides
        // the pattern helper of that name.
        Torn(
            c,
            Backdrop.HillShape(200, 860, 800, 820, 1400, 860, 1800, 800),
            "#B5503A",
            10,
            8,
            Craft.Dots("#D97A52", 7, 50, .5f)
        );
        Ground(c, 960, 930, 1300);
        // This Blob call takes its points as text. The text is two joined literals, so the first
        // must keep its closing comma and space or the last and first numbers would run together.
        Torn(
            c,
            Blob(
                "300 150, 620 96, 1000 120, 1380 90, 1640 170, 1660 520, 1620 880, 1240 920, 900 900, 560 930, "
                    + "300 870, 270 500"
            ),
            "#4A2740",
            14,
            10,
            Wood("#6B3F55", 40, .4f)
        );
        // Dots follow an ellipse around (960, 510) with half-widths 640 and 362, starting at
        // (1600, 510). The count is even, so the two colours still alternate where the last dot
        // meets the first.
        for (int i = 0; i < 34; i++)
        {
            float a = i * MathF.Tau / 34;
            ArtWorks.Dot(
                c,
                960 + 640 * MathF.Cos(a),
                510 + 362 * MathF.Sin(a),
                12,
                i % 2 == 0 ? Colour.Marigold : Colour.Rose
            );
        }
        ArtWorks.Draw(c, 0, 920, 510, 1.18f, .78f);
        Torn(
            c,
            Backdrop.HillShape(200, 990, 700, 1014, 1300, 990, 1800, 1020),
            "#7C3340",
            13,
            9,
            Craft.Dots("#A04A4A", 6, 56, .5f)
        );
        // Entry i is the dot count or size value given to stamp i, and entry 4, with value 7 in
        // teal and the flag set, is the one in use. The stamp held over the picture further down
        // repeats those three settings, so change both together.
        int[] n = [1, 2, 3, 4, 7, 14];
        for (int i = 0; i < 6; i++)
            StudioTools.Stamp(c, 330 + i * 178, 1160, .98f, n[i], i == 4 ? Colour.Teal : Colour.Coral, i == 4);
        for (int i = 0; i < 3; i++)
        {
            float x = 1450 + i * 158;
            Ground(c, x, 1150, 130);
            Cut(
                c,
                Blob(x - 72, 1112, x - 30, 1062, x + 40, 1060, x + 74, 1112, x + 40, 1150, x - 40, 1152),
                "#D9B08C",
                6
            );
            Cut(
                c,
                Blob(x - 46, 1108, x, 1080, x + 48, 1106, x, 1132),
                new[] { Colour.Teal, Colour.Marigold, Colour.Rose }[i],
                3
            );
        }
        StudioTools.Stamp(c, 1010, 650, .86f, 7, Colour.Teal, true);
        StudioTools.Controls(c);
        LampLight(c, 1920, 1200, .4f, .2f, .9f);
    }

    /// <summary>Colours: pink, jungle green. Moves: shape follows finger.</summary>
    [Picture("classic/art-shapes")]
    public static void Shapes(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#D8597A", 0, Craft.Dots("#E27A92", 10, 80, .6f), 0, .5f);
        // Each leaf is anchored outside the 1920 by 1200 area, for example at (40, 1260) or (-60,
        // 700), and reaches inwards. They are painted before the sheet so that it covers them
        // where they meet.
        foreach (
            var (x, y, s, r, k) in new[]
            {
                (40f, 1260f, 1.7f, 24f, "#2F7A5A"),
                (300f, 1330f, 1.5f, 8f, "#46925A"),
                (-60f, 700f, 1.3f, 70f, "#46925A"),
                (1180f, 1340f, 1.3f, -14f, "#2F7A5A"),
                (1200f, -100f, 1.2f, 170f, "#46925A"),
                (420f, -120f, 1.1f, 196f, "#2F7A5A"),
            }
        )
            Props.BigLeaf(c, x, y, s, r, k, 12);
        // The strings at x 400 and 1020 end at y 150, 20 below the top of the sheet. The sheet is
        // painted next and hides their ends.
        foreach (int k in new[] { 0, 1 })
            Thread(c, 400 + k * 620, -40, 150);
        Cut(c, Box(236, 130, 960, 930, 12), Colour.Cream, 14);
        Cut(c, Box(262, 156, 908, 878, 4), "#F9E3A4", 2);
        ArtWorks.Draw(c, 1, 740, 600, 1.16f, .6f);
        // One triangle path makes both the opening and its dashed outline, so the two cannot drift
        // apart. It is disposed after both are drawn.
        using (var gh = Poly(3, 752, 577, 972, 577, 914, 774))
        {
            Hole(c, gh, "#574A6E", 7);
            using var dd = new SKPaint
            {
                Color = Rgb(Colour.Cream),
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 6,
                IsAntialias = true,
                StrokeCap = SKStrokeCap.Round,
                PathEffect = SKPathEffect.CreateDash([12, 15], 0),
            };
            c.DrawPath(gh, dd);
        }

        Cut(c, Box(1290, 250, 560, 880, 50), "#2F7A5A", 13, Leaves("#46925A", 60, .6f));
        Cut(c, Box(1316, 276, 508, 828, 36), "#24614C", 2);
        (SKPath, string)[] sh =
        [
            (Oval(0, 0, 76), Colour.Marigold),
            (Poly(4, -84, 66, 0, -80, 84, 66), Colour.Coral),
            (D("M-84 42 A84 84 0 0 1 84 42Z"), Colour.Egg),
            (Box(-70, -70, 140, 140, 4), Colour.Lapis),
            (D("M-70 70 V-70 A140 140 0 0 1 70 70Z"), Colour.Rose),
            (Poly(4, 0, -88, 62, 0, 0, 88, -62, 0), Colour.Lilac),
            (Box(-92, -32, 184, 64, 4), Colour.Teal),
            (Star(0, 4, 90, 5, .5f), Colour.Cream),
        ];
        // The tray is two columns by four rows, and i / 2 is whole-number division: shape 5 goes
        // to (1690, 792). Each shape is built around (0, 0) so that At can place it. The remainder
        // by 3 gives dots, stripes or no pattern in turn.
        for (int i = 0; i < 8; i++)
            At(
                c,
                1450 + i % 2 * 240,
                380 + i / 2 * 206,
                .94f,
                () =>
                    Cut(
                        c,
                        sh[i].Item1,
                        sh[i].Item2,
                        8,
                        i % 3 == 0 ? Craft.Dots(Tone(sh[i].Item2, .3f), 5, 30, .6f)
                            : i % 3 == 1 ? Stripes(Tone(sh[i].Item2, -.15f), 8, 26, 30, .5f)
                            : null
                    )
            );
        // This is the piece for the open triangle: at scale 1.2 it is 216 wide against a gap of
        // 220, with its point at about the same share of the width. It is turned by 12 and set up
        // and to the right, so it reads as being moved into place.
        At(
            c,
            1078,
            420,
            1.2f,
            12,
            () =>
            {
                Cut(
                    c,
                    Poly(3, -90, -70, 90, -70, 44, 80),
                    Colour.Teal,
                    20,
                    Stripes(Tone(Colour.Teal, .2f), 8, 26, 30, .5f)
                );
            }
        );
        Hand(c, 1090, 440, -8, .9f, 700);
        StudioTools.Controls(c, 100, 1090, 100, 920, 1810, 126);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }

    /// <summary>Colours: log brown, ice. Moves: sheets flutter.</summary>
    [Picture("classic/art-tissue")]
    public static void Tissue(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#6F5A5E", 0, null, 0, .4f);
        // Planks are 140 apart and 132 high, so 8 units of the darker base show between them. The
        // last runs from 1100 to 1232 and passes the bottom edge.
        for (int i = 0; i < 9; i++)
            Cut(
                c,
                Box(-40, i * 140 - 20, 2000, 132, 60),
                i % 2 == 0 ? "#8E7068" : "#826560",
                8,
                Wood(Colour.Ink, 22, .25f)
            );
        Cut(c, Box(226, 66, 1080, 1010, 20), Colour.Cream, 14);
        Hole(
            c,
            Box(262, 102, 1008, 938, 8),
            "#D9EAF2",
            14,
            () =>
            {
                // DrawPaint fills the whole current clip, so the sky belongs inside the Hole
                // callback; with no clip set it would cover the scene. Clamp carries the end
                // colours on above y 100 and below y 1000.
                using (
                    var g = SKShader.CreateLinearGradient(
                        new(0, 100),
                        new(0, 1000),
                        [Rgb("#A9CBE0"), Rgb("#F4F2E6")],
                        SKShaderTileMode.Clamp
                    )
                )
                using (var p = new SKPaint { Shader = g })
                    c.DrawPaint(p);
                Torn(c, Backdrop.HillShape(200, 780, 600, 700, 1000, 790, 1300, 730), "#C3D6E2", 4, 6);
                foreach (var (x, s) in new[] { (350f, .9f), (450f, .6f), (1130f, 1f), (1220f, .7f) })
                    Props.Tree(c, x, 860, s, "#A9C4D2", 1, "#9AA9B8");
                Torn(c, Backdrop.HillShape(200, 880, 700, 850, 1200, 890), "#EDF3F4", 5, 6);
                // The fixed seed keeps the snow the same on each paint. Each flake draws x, then
                // y, then size, giving x 262 to 1269, y 110 to 1009 and radius 4 to 9. Adding a
                // draw would move all later flakes.
                var r = new Random(4);
                for (int i = 0; i < 46; i++)
                    Fill(c, Oval(262 + r.Next(1008), 110 + r.Next(900), 4 + r.Next(6)), Colour.Cream, .9f);
                Backdrop.SoftGlow(c, 700, 420, 600, "#FFF6DC", .6f);
                ArtWorks.Draw(c, 2, 760, 590, 1.24f);
            }
        );
        Cut(c, Box(196, 1060, 1140, 50, 8), Colour.Cream, 12);
        Cut(c, Box(1380, 236, 490, 26, 10), Colour.Kraft, 9, Wood(Colour.Bark, 6, .4f));
        foreach (float x in new[] { 1380f, 1870f })
            Cut(c, Oval(x, 249, 22), Colour.Coral, 5);
        string[] k = [Colour.Coral, Colour.Marigold, "#E8743F", "#C9406A", Colour.Cream, Colour.Teal];
        // Three sheets hang in each row. The row's y, 262 or 700, is the lower edge of its rail
        // (236 + 26 and 674 + 26), so a rail and its row must move together.
        for (int i = 0; i < 6; i++)
        {
            float x = 1410 + i % 3 * 148;
            float y = i < 3 ? 262 : 700;
            // The second rail is drawn once, just before the first sheet of the lower row. It
            // therefore lies over the upper sheets and under the strings and pegs that hang from
            // it.
            if (i == 3)
            {
                Cut(c, Box(1380, 674, 490, 26, 10), Colour.Kraft, 9, Wood(Colour.Bark, 6, .4f));
            }
            // Each shape is centred on x + 66, the same line as the thread and the peg. The last
            // branch serves sheet 5, so a seventh sheet would need its own case and another
            // colour.
            SKPath sh = i switch
            {
                0 => ArtWorks.Maple(x + 66, y + 170, 1f),
                1 => Move(Backdrop.LeafShape(180, 62), x + 66, y + 260),
                2 => Poly(8, x, y + 60, x + 132, y + 60, x + 66, y + 250),
                3 => Oval(x + 66, y + 170, 74),
                4 => Leafy(x + 66, y + 170, 76, 70, 8, 3),
                _ => Box(x + 4, y + 80, 124, 170, 8),
            };
            Thread(c, x + 66, y, y + 90);
            ArtWorks.Tissue(c, sh, k[i], .86f);
            // The peg goes on last: it covers y + 56 to y + 100, which hides the thread's end at y
            // + 90 and grips the top of the sheet.
            Cut(c, Box(x + 56, y + 56, 20, 44, 6), Colour.Kraft, 4);
        }
        ArtWorks.Tissue(c, ArtWorks.Maple(1080, 770, 1.5f, 20), Colour.Marigold, .86f);
        Hand(c, 1110, 800, -12);
        StudioTools.Controls(c);
        LampLight(c, 1920, 1200, .34f, .2f, .9f);
    }

    /// <summary>Colours: sand, saffron. Moves: region fills, petals turn at the end.</summary>
    [Picture("classic/art-mandala")]
    public static void Mandala(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#F3C9A0", 0, Check("#E8AE86", 160, .35f), 0, .5f);
        Cut(c, Oval(776, 610, 580), "#E27A5A", 8, Craft.Dots("#EE9C78", 9, 60, .6f));
        // 36 rosettes sit 10 degrees apart on the rim of the disc above, using the same centre
        // (776, 610) and radius 580; entry 9 is at (776, 1190). The artwork below repeats the
        // centre, so all three must move together. The even count keeps the colours alternating
        // all the way round.
        for (int i = 0; i < 36; i++)
        {
            float a = i * MathF.Tau / 36;
            At(
                c,
                776 + 580 * MathF.Cos(a),
                610 + 580 * MathF.Sin(a),
                1,
                () =>
                {
                    Cut(c, Scallop(0, 0, 36, 9, .14f), i % 2 == 0 ? Colour.Marigold : Colour.Coral, 4);
                    Cut(
                        c,
                        Scallop(0, 0, 18, 7, .14f),
                        i % 2 == 0 ? Tone(Colour.Marigold, .35f) : Tone(Colour.Coral, .3f),
                        2
                    );
                }
            );
        }
        ArtWorks.Draw(c, 3, 776, 610, 1.36f, .62f);
        string[] k =
        [
            "#D9316A",
            Colour.Marigold,
            Colour.Teal,
            Colour.Coral,
            Colour.Leaf,
            Colour.Lapis,
            Colour.Rose,
            Colour.Lilac,
        ];
        // Bowls fill two columns and four rows through i % 2 and the whole-number i / 2, so bowl 7
        // is at (1756, 1064). Only bowl 2 gets the flag.
        for (int i = 0; i < 8; i++)
            StudioTools.Bowl(
                c,
                1520 + i % 2 * 236,
                440 + i / 2 * 208,
                1.16f,
                k[i],
                i % 2 == 0 ? Colour.Bark : "#A8623F",
                i == 2
            );
        Hand(c, 986, 716, -20);
        StudioTools.Controls(c);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }

    /// <summary>Cut-paper flags for feast days.</summary>
    static void CutPaperGarland(SKCanvas c, float y, float sag, int n = 9)
    {
        // The flags share a width of 1960 starting at -20, so nine flags get about 218 each. With
        // n at zero or below the loop does nothing and only the cord is drawn.
        for (int i = 0; i < n; i++)
        {
            float w = 1960f / n;
            float x = -20 + i * w;
            // A parabola lowers flags towards the middle: the full sag at x 960, nothing at 0 or
            // 1920. With y 10, sag 40 and nine flags, the middle flag hangs at 50 and the first at
            // about 17.
            float yy = y + sag * (1 - MathF.Pow((x + w / 2 - 960) / 960, 2));
            string k = new[] { "#D9316A", Colour.Marigold, Colour.Leaf, Colour.Coral, Colour.Lilac }[i % 5];
            SKPath p = Box(x + 10, yy, w - 20, 128, 2);
            // The lace starts 2 units above the bottom of the box, so the two outlines overlap and
            // join into one shape without a seam.
            p = Join(p, Backdrop.LaceEdge(x + 10, x + w - 10, yy + 126, 14, 8));
            // All the holes are joined first and cut in one step, so the backdrop shows through
            // them. Four leaves point up, down, left and right around a central disc, and four
            // small holes sit 34 in from the sides of the flag's slot.
            p = Minus(
                p,
                Join(
                    Oval(x + w / 2, yy + 62, 17),
                    Move(Backdrop.LeafShape(40, 11), x + w / 2, yy + 40),
                    Move(Backdrop.LeafShape(40, 11), x + w / 2, yy + 84, 1, 180),
                    Move(Backdrop.LeafShape(44, 11), x + w / 2 - 22, yy + 62, 1, -90),
                    Move(Backdrop.LeafShape(44, 11), x + w / 2 + 22, yy + 62, 1, 90),
                    Oval(x + 34, yy + 24, 8),
                    Oval(x + w - 34, yy + 24, 8),
                    Oval(x + 34, yy + 102, 8),
                    Oval(x + w - 34, yy + 102, 8)
                )
            );
            Cut(c, p, k, 7, null, .5f);
        }
        // A quadratic curve goes only halfway to its control point, so doubling the sag there
        // makes the cord dip by exactly sag at the middle, in step with the flags. It is inked
        // last, over their top edges.
        Ink(c, D($"M-20 {y} Q960 {y + sag * 2} 1940 {y}"), Colour.Cream, 4);
    }

    /// <summary>Colours: turquoise, marigold. Moves: second brush mirrors; winks.</summary>
    [Picture("classic/art-skull")]
    public static void Skull(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#2F9A9A", 0, Stripes("#3FA8A4", 60, 150, 0, .5f), 0, .5f);
        // The garland goes up before the arch, whose top at y 150 covers the lower part of the
        // middle flags and so stands in front.
        CutPaperGarland(c, 10, 40);
        Cut(
            c,
            D("M380 1000 V420 Q390 150 960 150 Q1530 150 1540 420 V1000Z"),
            Colour.Marigold,
            14,
            Craft.Dots(Colour.Coral, 8, 50, .7f)
        );
        // The dark panel sits 38 inside the marigold arch at the top and sides, which leaves that
        // much of the arch as a border.
        Cut(c, D("M418 1000 V430 Q430 188 960 188 Q1490 188 1502 430 V1000Z"), "#3B2A55", 4);
        ArtWorks.Draw(c, 4, 960, 580, 1.12f, .4f);
        // s is the side: x offsets and the brush angle are multiplied by it, so the two strokes
        // mirror each other about x 960. The brush is placed at the end of its own stroke, at x
        // 698 or 1222 and y 650, so these numbers must change together.
        foreach (float s in new[] { -1f, 1f })
        {
            using var d = new SKPaint
            {
                Color = Rgb(s < 0 ? Colour.Rose : Colour.Rose),
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 18,
                IsAntialias = true,
                StrokeCap = SKStrokeCap.Round,
            };
            c.DrawPath(D($"M{960 + s * 262} 560 C{960 + s * 330} 560 {960 + s * 330} 650 {960 + s * 262} 650"), d);
            At(c, 960 + s * 262, 650, 1, s * 146, () => Davev.Quill(c, 0, Colour.Rose, 300, 46));
        }
        // The dashes mark the mirror line: each is 10 wide around x 960, 28 long and 56 from the
        // next. The last ends at 972, short of the shelf at 990.
        for (int i = 0; i < 14; i++)
            Cut(c, Box(955, 216 + i * 56, 10, 28, 5), Colour.Cream, 2, null, .2f);
        Cut(c, Box(-20, 990, 1960, 44, 6), Colour.Coral, 12, Stripes(Tone(Colour.Coral, .3f), 20, 60, 30, .5f));
        Cut(c, Box(-20, 1028, 1960, 200, 0), "#B23A58", 6, Craft.Dots("#C9566E", 8, 60, .6f));
        // Flowers are paired about x 960, 250 with 1670 and 330 with 1590, with matching colours.
        // The smaller, paler head goes on second to form the centre.
        foreach (
            var (x, q) in new[]
            {
                (250f, Colour.Marigold),
                (330f, Colour.Coral),
                (1590f, Colour.Coral),
                (1670f, Colour.Marigold),
            }
        )
        {
            Cut(c, Scallop(x, 968, 46, 10, .12f), q, 6);
            Cut(c, Scallop(x, 966, 25, 8, .12f), Tone(q, .25f), 3);
        }
        string[] k = [Colour.Rose, Colour.Marigold, Colour.Leaf, Colour.Egg, Colour.Lapis, Colour.Lilac, Colour.Coral];
        for (int i = 0; i < 7; i++)
            StudioTools.Pot(c, 400 + i * 186, 1176, 1.1f, k[i], i == 0, "#F4DCC0");
        StudioTools.Controls(c, 1810, 1096, 110, 1096);
        LampLight(c, 1920, 1200, .4f, .14f, .9f);
    }

    /// <summary>Colours: rain blue. Moves: owl shakes.</summary>
    [Picture("classic/art-found")]
    public static void FoundThings(SKCanvas c)
    {
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#7F96A0",
            0,
            Both(Check("#94A9B0", 70, .35f), Stripes("#C7B08C", 4, 210, 0, .4f), Stripes("#C7B08C", 4, 210, 90, .4f)),
            0,
            .6f
        );
        At(
            c,
            690,
            600,
            1,
            -1.5f,
            () =>
            {
                // The page is painted before its tape, so the strips lie over the two upper
                // corners. Both are inside the tilted group and keep their place if the page is
                // turned.
                Cut(c, Poly(6, -450, -500, 450, -506, 456, 500, -448, 506), "#E9E0C6", 12, Leaves("#D6CCAE", 80, .4f));
                foreach (var (x, y, r) in new[] { (-440f, -480f, -40f), (440f, -486f, 42f) })
                    At(c, x, y, 1, r, () => Cut(c, Box(-60, -18, 120, 36, 2), Tone(Colour.Marigold, .5f), 3));
            }
        );
        ArtWorks.Draw(c, 5, 690, 600, 1.24f, .9f);
        Cut(c, Box(1230, 250, 620, 900, 22), Colour.Bark, 16, Wood(Colour.Ink, 20, .3f));
        (int, string, float)[] f =
        [
            (0, Colour.Egg, 0),
            (1, Colour.Marigold, 30),
            (2, "#5E7A80", 40),
            (3, Colour.Moss, 20),
            (4, Colour.Coral, 0),
            (5, Colour.Rose, 0),
            (6, Colour.Teal, 8),
            (7, Colour.Kraft, 40),
            (8, "#A9A0B8", 0),
        ];
        // Compartments step by 192 and 288 but measure 184 by 276, which leaves wooden dividers of
        // 8 and 12. Item 5 is at (1640, 564). Each tuple gives the kind of object, its colour and
        // its starting angle.
        for (int i = 0; i < 9; i++)
        {
            float x = 1256 + i % 3 * 192;
            float y = 276 + i / 3 * 288;
            Hole(
                c,
                Box(x, y, 184, 276, 8),
                i % 2 == 0 ? "#4A3440" : "#553C46",
                12,
                () =>
                {
                    // Three copies run diagonally through the compartment, 34 right and 56 down
                    // each time, and turn 50 more at each step. The middle one is paler, so the
                    // overlapping copies stay distinct.
                    for (int j = 0; j < 3; j++)
                        ArtWorks.Found(
                            c,
                            f[i].Item1,
                            x + 92 + (j - 1) * 34,
                            y + 88 + j * 56,
                            1.04f,
                            j == 1 ? Tone(f[i].Item2, .25f) : f[i].Item2,
                            f[i].Item3 + j * 50
                        );
                }
            );
        }
        ArtWorks.Found(c, 6, 980, 760, 1.5f, Colour.Coral, 8);
        Hand(c, 1010, 800, -12);
        // The tuple order is x, y, kind, while Found takes the kind before the position. The
        // colour follows the kind: 0 is rose, 1 is marigold, and the remaining one, 8, takes the
        // pale shade.
        foreach (var (x, y, q) in new[] { (340f, 90f, 1), (1186f, 960f, 0), (1176f, 150f, 8) })
            ArtWorks.Found(
                c,
                q,
                x,
                y,
                .9f,
                q == 0 ? Colour.Rose
                    : q == 1 ? Colour.Marigold
                    : "#D8CFC0",
                30
            );
        StudioTools.Controls(c);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }
}
