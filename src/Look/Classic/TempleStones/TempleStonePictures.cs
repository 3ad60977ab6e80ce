using Corvanta.Look.Classic.BirdMelody;
using Corvanta.Look.Classic.CodeBar;

namespace Corvanta.Look.Classic.TempleStones;

/// <summary>Reference pictures of the temple game.</summary>
public static class TempleStonePictures
{
    /// <summary>Colours: misty jade. Moves: tray drops on ropes, slabs part.</summary>
    [Picture("classic/temple-stones")]
    public static void Wall(SKCanvas c)
    {
        Backdrop.Sky(c, "#CFE5D4", "#E9F1DA", 700);
        Backdrop.Hills(c, "#A9CDBB", 7, 7, null, 420, 300, 380, 280, 400, 320, 360);
        Backdrop.Hills(c, "#86B79F", 9, 7, Leaves("#9CC8B0", 60, .5f), 560, 520, 600, 560, 540, 480, 500);
        // temple front
        float x = 760;
        TempleParts.Wall(c, 130, 330, 1260, 780, "#9FB0A0", 4, 104);
        TempleParts.Wall(c, 60, 700, 160, 420, "#8FA294", 7, 104);
        TempleParts.Wall(c, 1310, 640, 170, 480, "#8FA294", 9, 104);
        Cut(
            c,
            Poly(14, 70, 250, 1450, 250, 1410, 346, 110, 346),
            "#7F9688",
            14,
            Prints.Bricks("#B9C8B4", 120, 50, .35f)
        );
        Cut(c, Poly(12, 330, 130, 1190, 130, 1150, 262, 370, 262), "#94A896", 11, Flecks(Colour.Cream, 60, 5));
        Cut(c, Scallop(x, 196, 86, 14, .06f), Colour.Marigold, 8);
        Cut(c, Oval(x, 196, 62), Tone(Colour.Marigold, .3f), 3);
        Faces.Eye(c, x - 24, 186, 10, "shut");
        Faces.Eye(c, x + 24, 186, 10, "shut");
        Faces.Lips(c, x, 212, 12, "smile");
        Faces.Blush(c, x - 40, 206, 9);
        Faces.Blush(c, x + 40, 206, 9);
        for (int i = 2; i < 5; i++)
            foreach (int k in new[] { -1, 1 })
            {
                float a = x + k * (i * 92 - 24);
                Cut(
                    c,
                    Poly(
                        6,
                        $"{a - 38} 236, {a - 38} 206, {a - 14} 206, {a - 14} 172, {a + 14} 172, {a + 14} 206, "
                            + $"{a + 38} 206, {a + 38} 236"
                    ),
                    i % 2 == 0 ? "#C8745C" : "#4F8C80",
                    4
                );
            }
        // door: two slabs, row of places
        Cut(c, Poly(16, 210, 372, 1310, 372, 1340, 1130, 180, 1130), "#6E8A7C", 10, Flecks("#9CB4A4", 90, 6));
        Hole(
            c,
            Box(258, 416, 1004, 720, 10),
            "#21393C",
            12,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        Box(k < 0 ? 262 : 764, 420, 494, 720, 6),
                        "#DEC994",
                        9,
                        Both(Flecks("#C3A86E", 80, 7), Stripes("#CDB47C", 4, 118, 90, .5f))
                    );
                }
            }
        );
        // what the quetzal has shown (small, above) and the child's row
        int[] code = [0, 3, 5, 1];
        for (int i = 0; i < 4; i++)
            TempleParts.Stone(c, x - 225 + i * 150, 506, .78f, code[i], 0, 0, 5);
        Cut(c, Box(298, 600, 924, 240, 24), "#4F8C80", 8, Flecks("#8FC0AE", 50, 5));
        for (int i = 0; i < 4; i++)
        {
            float sx = x - 333 + i * 222;
            GameParts.Slot(c, sx, 720, 178, 180, "#2C4A48", i == 2, 32);
            if (i < 2)
                TempleParts.Stone(c, sx, 720, 1, code[i], i == 0 ? 1 : 0);
        }
        Backdrop.Hills(c, "#3D7A62", 12, 8, Leaves("#2F6A58", 56, .5f), 1130, 1118, 1126, 1116, 1124, 1040, 980);
        // jungle at the feet
        foreach (var (fx, fy, s, r) in new[] { (80f, 1130f, .9f, -14f), (170f, 1150f, .7f, 20f) })
            Props.Fern(c, fx, fy, s, r, Colour.Moss, 9);
        Cut(c, Strip(D("M120 250 Q150 420 96 520 Q70 600 120 690"), 15), Colour.Moss, 6);
        foreach (
            var (lx, ly, r) in new[] { (128f, 330f, 60f), (132f, 420f, -70f), (96f, 530f, 50f), (92f, 620f, -60f) }
        )
            Cut(c, Move(Faces.Feather(66, 20), lx, ly, 1, r), Colour.Leaf, 4);
        // perch and quetzal: the long tail is the right edge of the picture
        Cut(
            c,
            D("M1980 560 Q1800 580 1640 542 Q1540 520 1460 540 L1456 516 Q1540 482 1660 500 Q1820 520 1980 460Z"),
            "#6B4B4E",
            12,
            Wood(Colour.Ink, 13, .3f)
        );
        Cut(c, Move(Faces.Feather(96, 28), 1490, 520, 1, 70), Colour.Leaf, 5);
        Cut(c, Move(Faces.Feather(84, 26), 1520, 510, 1, 150), Colour.Moss, 5);
        TempleParts.Quetzal.Draw(
            c,
            1640,
            522,
            1.3f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.9f,
                Ly = .3f,
            }
                .Turn("wingL", 76)
                .Turn("head", -6)
                .Turn("plume1", -3)
                .Turn("plume2", 6)
        );
        // tray with three stones
        var q = TempleParts.Tray(c, 760, 1000, 4, 238);
        int[] st = [7, 5, 1, 2];
        for (int i = 0; i < 4; i++)
            if (i != 1)
                TempleParts.Stone(c, q[i], 970, 1, st[i], 0, i * 4 - 6);
        TempleParts.Stone(c, 960, 842, 1.1f, 5, 0, 8, 18);
        Props.Pointer(c, 990, 900, .8f, -4, 440);
        GameParts.HomeButton(c, 100, 150);
        GameParts.SoundButton(c);
        Backdrop.LeafCorners(c, c4: "br", s: .8f);
        LampLight(c, 1920, 1200, .36f, .14f);
    }

    /// <summary>Colours: magenta dusk. Moves: all dance, plumes sway.</summary>
    [Picture("classic/temple-ending")]
    public static void Ending(SKCanvas c)
    {
        Backdrop.Sky(c, "#6A3F72", "#F0A08C", 860, Prints.Rays(960, 560, "#F8C29A", 22, .17f));
        foreach (
            var (x, y, r) in new[] { (250f, 210f, 16f), (520f, 120f, 13f), (1420f, 130f, 18f), (1640f, 260f, 14f) }
        )
        {
            Thread(c, x, -40, y - r);
            Cut(c, Star(x, y, r), Colour.Cream, 5);
        }
        Cut(
            c,
            Oval(960, 600, 330),
            "#FBCB92",
            6,
            (k, b) =>
            {
                for (int i = 1; i < 5; i++)
                    Ink(k, Oval(960, 600, i * 68), Colour.Cream, 5, .5f);
            }
        );
        Backdrop.Hills(c, "#A85A7C", 9, 8, null, 800, 760, 820, 800, 820, 740, 790);
        Backdrop.Hills(c, "#7C3F6C", 10, 8, Leaves("#95537F", 60, .5f), 900, 880, 900, 920, 900, 870, 900);
        Ground(c, 960, 1150, 1700, .3f);
        TempleParts.Steps(c, 960, 1160, 1780, 560, "#C9786E", 4, 12, false);
        // open door at the top: light and the three makers of the codes dance
        Cut(c, Box(730, 330, 460, 282, 10), "#D98E7C", 10, Prints.Bricks("#EDB09A", 80, 40, .5f));
        Cut(c, Poly(10, 680, 268, 1240, 268, 1200, 346, 720, 346), "#B5606A", 10);
        Hole(
            c,
            Box(850, 386, 220, 230, 6),
            "#FFE7AE",
            12,
            () => Prints.Rays(960, 520, Colour.Marigold, 16, .4f)(c, default)
        );
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Poly(5, 960 + k * 110, 384, 960 + k * 196, 356, 960 + k * 196, 640, 960 + k * 110, 616),
                "#8FA294",
                8,
                Flecks(Colour.Cream, 30, 5)
            );
        for (int i = 0; i < 4; i++)
            TempleParts.Stone(
                c,
                792 + i * 112,
                306,
                .48f,
                i == 0 ? 0
                    : i == 1 ? 5
                    : i == 2 ? 3
                    : 1,
                1
            );
        Ground(c, 960, 744, 240);
        OutbackParts.Roo.Draw(c, 960, 742, .74f, OutbackParts.Dance(1));
        Ground(c, 590, 880, 240);
        OutbackParts.Robot.Draw(c, 590, 880, .84f, OutbackParts.Dance(0, Colour.Teal));
        Ground(c, 1350, 880, 240);
        OutbackParts.Bilby.Draw(c, 1350, 880, .84f, OutbackParts.Dance(4));
        Ground(c, 300, 1146, 250);
        MelodyParts.Zizu.Draw(
            c,
            300,
            1130,
            .92f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 70)
                .Turn("armR", -70)
        );
        Ground(c, 1600, 1146, 220);
        MelodyParts.Bird.Draw(
            c,
            1600,
            1120,
            1.04f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("tail", -82)
                .Turn("wingL", 100)
                .Turn("wingR", -100)
        );
        // the quetzal flies round the top: its plumes draw the arch
        Thread(c, 1290, -40, 150);
        foreach (
            var (d, k) in new[]
            {
                (
                    "M1250 270 C1010 40 640 30 440 210 C330 310 320 440 200 470 C150 480 150 420 190 424 C170 380 90 420 120 480 C160 560 330 520 390 420 C420 350 450 310 500 260 C680 110 1000 120 1230 300Z",
                    "#23836A"
                ),
                (
                    "M1250 280 C1040 130 780 130 610 270 C520 350 520 460 420 480 C380 486 384 440 410 444 C390 410 330 440 350 490 C390 560 530 510 580 420 C600 370 620 350 660 310 C800 210 1040 210 1230 310Z",
                    "#2E9A76"
                ),
            }
        )
            Cut(c, D(d), k, 9, Stripes(Tone(k, .25f), 4, 24, 30, .5f));
        TempleParts.Quetzal.Draw(
            c,
            1270,
            330,
            .86f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("plume1", 0, 0, 0)
                .Turn("plume2", 0, 0, 0)
                .Turn("tail", 80)
                .Turn("wingL", 116)
                .Turn("wingR", -116),
            false,
            10
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        Backdrop.LeafCorners(c, "#3B2350", "#2A2A4C", "bl br", .7f);
        LampLight(c, 1920, 1200, .4f, .3f);
    }
}
