/*
 * Paints two still scenes of a running game, a kitchen and a snowy street, each on a 1920 by 1200
 * canvas. Both go from far to near: background first, then the ground, the obstacles and tokens,
 * the runner, the tray, the buttons and last the lamp light. Each method sets a ground height g,
 * and obstacles, tokens and shadows are placed from it, while the runner has fixed coordinates and
 * must be moved by hand if g changes. The scenes share no state; the jar helper serves the kitchen
 * alone.
 */
namespace Corvanta.Look.Games.LetterRun;

/// <summary>Reference pictures of the running games.</summary>
public static class LetterRunPictures
{
    /// <summary>
    /// The origin is the middle of the jar's base, so y can be the top edge of a shelf and the jar
    /// grows upwards at any scale. The seed does two jobs: an even one fills the jar with light
    /// dots, an odd one with dark flecks scattered by that seed. Seeds 3 and 5 therefore give
    /// flecks, 4 gives dots.
    /// </summary>
    static void Jar(SKCanvas c, float x, float y, float s, string fill, string lid, int seed) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, D("M-54 0 V-104 Q-54 -126 -38 -130 H38 Q54 -126 54 -104 V0Z"), "#E9E6DC", 6);
                Cut(
                    c,
                    D("M-44 -8 V-86 Q0 -96 44 -86 V-8Z"),
                    fill,
                    2,
                    seed % 2 == 0 ? Dots(Tone(fill, .4f), 7, 22, .8f) : Flecks(Tone(fill, -.25f), 40, 8, seed)
                );
                Cut(c, Box(-46, -154, 92, 28, 8), lid, 4, Check(Colour.Cream, 15, .4f));
                Fill(c, Box(-40, -112, 9, 80, 4), Colour.Cream, .6f);
            }
        );

    /// <summary>Colours: caramel, cherry. Moves: Run; stands roll in from the right.</summary>
    [Picture("games/gingerbread")]
    public static void Kitchen(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        float g = 1000;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#F7E3BF",
            0,
            (k, b) =>
            {
                // Draws just the tiles whose column and row add up to an even number, which makes
                // the chequered wall. Tiles are 112 wide at a pitch of 120; the 17th starts at
                // 1912, so the pattern reaches the right edge at 1920.
                for (int j = 0; j < 9; j++)
                for (int i = 0; i < 17; i++)
                    if ((i + j) % 2 == 0)
                        Fill(k, Box(-8 + i * 120, -14 + j * 120, 112, 112, 8), "#F2D3A4", .7f);
            },
            0,
            .6f
        );
        // window with pie, clock, shelf with jars
        Cut(c, Box(730, 330, 400, 350, 14), Colour.Cream, 9);
        Hole(
            c,
            Box(754, 354, 352, 302, 8),
            "#BFE0D2",
            12,
            () =>
            {
                // Inside this opening the shapes use the coordinates of the whole picture, not a
                // local origin as in the At blocks. Move the window and these must move too.
                Cut(
                    c,
                    Blob(730, 580, 840, 540, 970, 570, 1130, 530, 1130, 700, 730, 700),
                    Colour.Leaf,
                    6,
                    Leaves(Colour.Moss, 34, .4f)
                );
                Cut(c, Oval(886, 430, 34), Colour.Marigold, 5);
            }
        );
        Cut(c, Box(922, 348, 16, 314, 3), Colour.Cream, 4);
        // The sign k mirrors one curtain about the window's middle at x 930: the outer top corners
        // fall at 716 and 1144, the inner ones at 860 and 1000.
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                D($"M{930 + k * 214} 318 H{930 + k * 70} Q{930 + k * 100} 470 {930 + k * 208} 560Z"),
                Colour.Coral,
                9,
                Check(Colour.Cream, 34, .4f)
            );
        Cut(c, Box(690, 302, 480, 24, 10), Colour.Bark, 7);
        Cut(c, Box(700, 668, 460, 28, 7), Colour.Kraft, 9, Wood(Colour.Bark, 8, .4f));
        At(
            c,
            826,
            670,
            .86f,
            () =>
            {
                Cut(c, D("M-84 -40 Q-60 -96 0 -98 Q60 -96 84 -40Z"), "#E0A35C", 5, Stripes("#C4823F", 8, 24, 45, .6f));
                Cut(
                    c,
                    Poly(6, -92, -44, 92, -44, 70, 0, -70, 0),
                    Colour.Teal,
                    6,
                    Stripes(Tone(Colour.Teal, .3f), 6, 22, 0, .5f)
                );
                Cut(c, Strip(D("M0 -104 C-18 -130 18 -146 0 -174"), 9), Colour.Cream, 3);
            }
        );
        Cut(c, Scallop(206, 430, 92, 16, .05f), Colour.Teal, 9);
        Cut(c, Oval(206, 430, 72), Colour.Cream, 3);
        // The step .5236 is a twelfth of a full turn in radians. Each third dot is larger, which
        // marks the quarters: i = 0 lies at the right, at (264, 430), and i = 3 at the bottom,
        // because y grows downwards.
        for (int i = 0; i < 12; i++)
            Fill(
                c,
                Oval(206 + 58 * MathF.Cos(i * .5236f), 430 + 58 * MathF.Sin(i * .5236f), i % 3 == 0 ? 5 : 3),
                Colour.Ink,
                .8f
            );
        Cut(c, Strip(Line(206, 430, 206, 388), 8), Colour.Ink, 2);
        Cut(c, Strip(Line(206, 430, 236, 446), 9), Colour.Coral, 2);
        Brad(c, 206, 430, 6);
        // The jars below are set at the same height, 500, by hand, so a change of y here has to be
        // made there as well.
        foreach (var (y, x0, x1) in new[] { (500f, 1470f, 1900f) })
        {
            Cut(c, Box(x0, y, x1 - x0, 30, 6), Colour.Bark, 10, Wood(Colour.Ink, 8, .35f));
            foreach (float x in new[] { x0 + 60, x1 - 100 })
                Cut(c, D($"M{x} {y + 28} h22 v66 q-4 -46 -22 -66Z"), Tone(Colour.Bark, -.2f), 5);
        }
        Jar(c, 1540, 500, .98f, "#8A5A3C", Colour.Coral, 3);
        Jar(c, 1676, 500, 1.14f, Colour.Marigold, Colour.Plum, 4);
        Jar(c, 1810, 500, .9f, Colour.Leaf, Colour.Coral, 5);
        // worktop
        Cut(c, Box(-20, g - 34, W + 40, 300, 0), "#B5503F", 14, Stripes("#A04335", 6, 130, 0, .5f));
        Cut(c, Box(-20, g - 40, W + 40, 62, 6), Colour.Kraft, 9, Wood(Colour.Bark, 10, .4f));
        // Doors are 330 wide at a pitch of 390. The handle starts at 165 and is 80 long, so its
        // middle, 205, is also the middle of the first door.
        for (int i = 0; i < 5; i++)
        {
            Cut(c, Box(40 + i * 390, 1070, 330, 180, 14), "#C4604C", 5);
            Cut(c, Strip(D($"M{165 + i * 390} 1110 h80"), 16), Colour.Marigold, 5);
        }
        // The line on which things stand is 980, inside the worktop's front edge, which starts at
        // 960. The puffs after it shrink and climb towards the runner.
        float y0 = g - 20;
        foreach (
            var (x, y, r) in new[]
            {
                (120f, y0 - 10, 34f),
                (180f, y0 - 22, 26f),
                (232f, y0 - 50, 20f),
                (276f, y0 - 90, 15f),
            }
        )
            Cut(c, Oval(x, y, r), Colour.Cream, 4, null, .4f);
        RunnerParts.Hurdle(c, "kitchen", 470, y0, 1.04f);
        Ground(c, 470, y0 + 2, 190, .2f);
        // The last argument is the stand's height, and the token must be raised to match: 208 for
        // a stand of 110 and 384 for one of 290, which leaves its centre 98 and 94 above the top.
        RunnerParts.Stand(c, "kitchen", 1000, y0, 270, 110);
        RunnerParts.Token(c, "kitchen", 1000, y0 - 208, 100, "m", "", 1);
        RunnerParts.Stand(c, "kitchen", 1350, y0, 250, 290);
        RunnerParts.Token(c, "kitchen", 1350, y0 - 384, 96, "s");
        RunnerParts.Hurdle(c, "kitchen", 1740, y0, .9f);
        // Placed 130 above the standing line and over the hurdle at 470, so the figure is in
        // mid-leap; the shadow drawn earlier stays down on the worktop.
        RunnerFigures.Ginger.Draw(
            c,
            474,
            850,
            1.3f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = .6f,
            }
                .Turn("legL", 66, 1, .8f)
                .Turn("legR", -58, 1, .92f)
                .Turn("armL", 80)
                .Turn("armR", -84)
                .Turn("body", 7)
                .Turn("head", -5)
        );
        RunnerParts.Tray(c, "kitchen", 900, 166, 76, 4, ["m", "m"]);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .36f, .3f, .8f);
    }

    /// <summary>Colours: deep blue, snow. Moves: Run; lamps roll in; sledge follows.</summary>
    [Picture("games/snowman")]
    public static void SnowRun(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        float g = 1010;
        Backdrop.Sky(c, "#1F3F6A", "#6F9AB8", 800, Flecks("#F4F3EE", 150, 8, 5));
        Backdrop.Hills(c, "#6A8FB0", 8, 8, null, 420, 480, 560, 600, 560, 480, 400);
        At(
            c,
            1560,
            640,
            1,
            () =>
            {
                foreach (
                    var (x, w, h, col) in new[]
                    {
                        (-250f, 130f, 90f, "#A5525A"),
                        (-100f, 150f, 130f, "#7A5A8E"),
                        (70f, 140f, 100f, "#B5704F"),
                        (230f, 150f, 120f, "#4F7F8E"),
                    }
                )
                {
                    // Walls run 120 below the local origin so that the hills drawn next can cover
                    // their feet. The roof is wider than the wall, .62 against .5 of w on each
                    // side: for w = 130 that is about 81 against 65.
                    Cut(c, Box(x - w / 2, -h, w, h + 120, 4), col, 7);
                    Cut(c, Poly(8, x - w * .62f, -h + 12, x, -h - w * .56f, x + w * .62f, -h + 12), "#F4F3EE", 6);
                    foreach (int k in new[] { -1, 1 })
                        Hole(c, Box(x + k * w * .2f - 15, -h + 34, 30, 38, 5), "#FFDD92", 3);
                    Backdrop.Glow(c, x, -h + 50, 110, .32f);
                }
            }
        );
        Backdrop.Hills(c, "#A9C3D4", 10, 9, Flecks("#F4F3EE", 80, 7, 4), 700, 640, 640, 700, 690, 640, 620);
        foreach (
            var (x, y, s) in new[] { (120f, 760f, 1.4f), (330f, 740f, 1f), (1130f, 740f, .9f), (1850f, 740f, 1.3f) }
        )
            At(
                c,
                x,
                y,
                s,
                () =>
                {
                    Ground(c, 0, 0, 120);
                    Cut(c, Box(-13, -60, 26, 64, 4), Colour.Bark, 4);
                    for (int i = 0; i < 4; i++)
                    {
                        // Each tier is 23 narrower per side and 62 higher than the last. A tier is
                        // 110 high, so its tip reaches 48 into the one above and no gap shows.
                        float w = 112 - i * 23;
                        float yy = -50 - i * 62;
                        Cut(c, Poly(10, -w, yy, 0, yy - 110, w, yy), "#2F6A68", 6);
                        // The three scallops run back .3, .4 and .3 of w, just the cap's full
                        // width, so the edge ends where it began. The minus signs stand in the
                        // text, so w must stay positive: a sixth tier would have w = -3 and write
                        // two signs in a row.
                        Cut(
                            c,
                            D(
                                $"M{-w * .5f} {yy - 54} L0 {yy - 112} L{w * .5f} {yy - 54} q-{w * .16f} 22 -{w * .3f} 2 q-{w * .2f} 24 -{w * .4f} 0 q-{w * .16f} 20 -{w * .3f} -2Z"
                            ),
                            "#F4F3EE",
                            3
                        );
                    }
                }
            );
        // lights across the street
        var l = D("M-40 250 Q520 470 1000 300 Q1460 150 1960 330");
        Ink(c, l, Colour.Ink, 5, .9f);
        using (var m = new SKPathMeasure(l))
            for (int i = 0; i < 17; i++)
            {
                // Measures along the curve rather than across the picture, so the lamps keep even
                // gaps on the slopes too. The last one is at 60 + 16 * 122 = 2012. Each lamp hangs
                // 24 below its point.
                m.GetPosition(60 + i * 122, out var p);
                Backdrop.Glow(c, p.X, p.Y + 24, 70, .5f);
                Cut(c, Oval(p.X, p.Y + 24, 15, 19), new[] { "#FFDD92", Colour.Coral, "#9BD2CB" }[i % 3], 3, null, .3f);
                Cut(c, Box(p.X - 7, p.Y, 14, 11, 3), Colour.Ink, 1);
            }
        Backdrop.Hills(
            c,
            "#DCE8EC",
            13,
            10,
            Flecks("#A9C3D4", 120, 8, 7),
            g - 30,
            g - 22,
            g - 34,
            g - 24,
            g - 32,
            g - 24,
            g - 30
        );
        foreach (var (x, h, sh, st) in new[] { (980f, 250f, "star", 1), (1350f, 400f, "triangle", 0) })
        {
            RunnerParts.Stand(c, "snow", x, g, 240, h);
            // The glow goes between stand and token so that it shines from behind the token. For h
            // = 250 its centre is at 676, the token's at 682.
            Backdrop.Glow(c, x, g - h - 84, 220, .4f);
            RunnerParts.Token(c, "snow", x, g - h - 78, 104, "", sh, st, 8, sh == "star" ? Colour.Coral : Colour.Teal);
        }
        RunnerParts.Hurdle(c, "snow", 1660, g + 4, 1f);
        RunnerParts.Hurdle(c, "snow", 520, g + 4, .8f);
        Ground(c, 460, g + 4, 190, .2f);
        RunnerFigures.Snowman.Draw(
            c,
            510,
            800,
            1.26f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .6f,
                Ly = -.2f,
            }
                .Turn("legL", 50)
                .Turn("legR", -46)
                .Turn("armL", 76)
                .Turn("armR", -80)
                .Turn("body", 8)
                .Turn("head", -6)
        );
        // sledge with the tray
        At(
            c,
            560,
            1156,
            1,
            () =>
            {
                // The tray is drawn afterwards at the same x, 560, to rest on these posts; sledge
                // and tray have to be moved together.
                Ground(c, 0, 34, 640);
                Cut(c, Strip(D("M-330 20 H290 Q350 16 344 -44"), 15), Colour.Coral, 6);
                foreach (float k in new[] { -220f, 0f, 210f })
                    Cut(c, Box(k - 8, -30, 16, 50, 3), Colour.Bark, 3);
            }
        );
        RunnerParts.Tray(c, "snow", 560, 1098, 54, 4, ["", ""], "star", float.NaN);
        // The rope starts at the raised tip of the runner, which lies at 560 + 344 and 1156 - 44,
        // or (904, 1112). It comes before the robot, who covers its far end.
        Ink(c, D("M900 1112 Q1000 1150 1080 1100"), Colour.Bark, 6);
        Ground(c, 1130, 1166, 160);
        Bots.Front.Draw(
            c,
            1130,
            1166,
            .98f,
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "happy",
                Mouth = "open",
                Costume = "cap",
            }
                .Turn("armL", 40)
                .Turn("armR", -70)
                .Turn("body", 8)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .38f, .34f, .6f);
    }
}
