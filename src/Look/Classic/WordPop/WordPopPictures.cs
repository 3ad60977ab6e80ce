namespace Corvanta.Look.Classic.WordPop;

/// <summary>Reference pictures of the popping game.</summary>
public static class WordPopPictures
{
    /// <summary>Colours: violet. Moves: hits and hurt crack.</summary>
    [Picture("classic/pop-space")]
    public static void Space(SKCanvas c)
    {
        Backdrop.Wall(
            c,
            "#2A2150",
            Both(
                Flecks(Colour.Sand, 150, 6, 5),
                (k, b) =>
                {
                    Fill(
                        k,
                        Blob(
                            "-100 300, 400 130, 900 260, 1400 60, 2000 160, 2000 420, 1400 420, 900 560, "
                                + "400 440, -100 620"
                        ),
                        "#5E3D84",
                        .7f,
                        40
                    );
                    Fill(
                        k,
                        Blob(300, 700, 800, 560, 1500, 640, 1900, 520, 1900, 760, 1300, 860, 700, 800),
                        "#8A4A78",
                        .5f,
                        44
                    );
                }
            )
        );
        for (int i = 0; i < 3; i++)
            Ink(c, Oval(960, 470, 560 + i * 180, 250 + i * 96), "#8C78C0", 5, .45f - i * .1f);
        foreach (
            var (x, y, r, k, h) in new[]
            {
                (360f, 270f, 84f, "#7E88B8", 0),
                (570f, 440f, 66f, "#C08A62", 1),
                (1370f, 220f, 76f, "#7E88B8", 1),
                (1560f, 400f, 88f, "#C08A62", 0),
            }
        )
            PopParts.Asteroid(c, x, y, r, k, h, -40, x % 40 - 20, h == 0 ? "open" : "wide");
        Thread(c, 860, -40, 260);
        Thread(c, 1060, -40, 260);
        PopParts.Boss(c, "rock", 960, 470, 1.14f, .6f);
        // two little moons with the throwers
        foreach (var (x, k, m) in new[] { (230f, "#E9D3A8", false), (1690f, "#E6B9B4", true) })
        {
            Cut(c, Oval(x, 1010, 330, 260), k, 13, Flecks(Tone(k, -.2f), 60, 9));
            PopParts.Bunny.Draw(
                c,
                x,
                766,
                1.08f,
                new Pose
                {
                    Eyes = m ? "happy" : "open",
                    Mouth = "open",
                    Costume = "space",
                    Lx = m ? -.6f : .7f,
                    Ly = -.3f,
                }
                    .Turn("armL", m ? 78 : 20)
                    .Turn("armR", m ? -14 : -78),
                false
            );
        }
        PopParts.Flying(c, "sun", 500, 640, 1f, -24);
        PopParts.Panel(c, 488, 1046, 1.08f, "sun", ["star", "sun", "moon"], ["1", "2", "3", "4"], true, 1, "#3D7E9A");
        PopParts.Panel(
            c,
            1432,
            1046,
            1.08f,
            "bee",
            ["bee", "fish", "frog"],
            ["7", "8", "9", "0"],
            false,
            -1,
            "#C8654A"
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .5f, .3f, .85f);
    }

    /// <summary>Colours: spring green, gingham. Moves: see-saw throws words.</summary>
    [Picture("classic/pop-park")]
    public static void Park(SKCanvas c)
    {
        Backdrop.Sky(c, "#A8DCE0", "#F5F3D0", 760);
        Props.Cloud(c, 760, 190, .8f);
        Props.Cloud(c, 420, 290, .62f);
        Backdrop.Hills(c, "#B9DC9C", 8, 7, Leaves("#A5CC86", 54, .5f), 640, 590, 620, 600, 640, 610, 600);
        foreach (
            var (x, y, s, k) in new[]
            {
                (250f, 650f, .7f, 0),
                (420f, 660f, .52f, 2),
                (760f, 650f, .5f, 2),
                (1020f, 640f, .6f, 0),
            }
        )
            Props.Tree(c, x, y, s, k == 0 ? "#8CC07C" : "#A9CF76", k, "#A98A70");
        Backdrop.Hills(c, "#8CC465", 12, 8, Both(Leaves("#79B254", 50, .5f)), 760, 750, 770, 740, 750, 760, 740);
        Thread(c, 1738, -40, 700);
        // old tree: the crow's throne
        Cut(
            c,
            D(
                "M1500 1010 Q1560 860 1530 640 L1400 520 L1432 490 L1560 580 L1620 430 L1670 440 L1640 610 L1800 500 L1828 532 L1676 690 Q1680 880 1750 1010 Q1620 980 1500 1010Z"
            ),
            "#8A5F58",
            12,
            Wood(Colour.Ink, 17, .3f, true)
        );
        PopParts.Boss(c, "crow", 1530, 310, 1.0f, 0);
        foreach (var (x, y, r, k) in new[] { (1790f, 480f, 130f, 0), (1850f, 560f, 96f, 1) })
            Cut(
                c,
                Leafy(x, y, r, r * .74f, 9, k + 3),
                k == 0 ? Colour.Moss : "#5C9C62",
                9,
                Leaves(Colour.Leaf, 36, .6f)
            );
        // see-saw that throws the words
        Ground(c, 420, 880, 560, .3f);
        Cut(c, Poly(10, 350, 884, 430, 768, 510, 884), Colour.Coral, 9, Dots(Colour.Cream, 6, 30, .8f));
        PopParts.Bunny.Draw(
            c,
            210,
            836,
            1f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Costume = "park",
                Shell = "#D9A273",
            }
                .Turn("armL", 120)
                .Turn("armR", -120)
        );
        At(
            c,
            430,
            772,
            1,
            -14,
            () =>
            {
                Cut(c, Box(-310, -14, 620, 30, 13), Colour.Marigold, 10, Wood(Colour.Bark, 8, .4f));
            }
        );
        PopParts.Bunny.Draw(
            c,
            690,
            690,
            1f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Costume = "park",
                Lx = .7f,
                Ly = -.5f,
            }
                .Turn("armL", 70)
                .Turn("armR", -140),
            false,
            -8
        );
        PopParts.Flying(c, "dog", 1000, 420, 1.06f, -20, Colour.Teal);
        Thread(c, 1230, -40, 210);
        Thread(c, 1180, -40, 640);
        PopParts.Crow(c, 1180, 700, .9f, 10, "open", true);
        PopParts.Crow(c, 1210, 250, .72f, -30, "wide", true);
        // picnic cloth with the board
        Cut(
            c,
            Poly(10, 130, 1200, 250, 900, 1500, 900, 1640, 1300, 90, 1300),
            Colour.Cream,
            11,
            Check(Colour.Coral, 66, .55f)
        );
        PopParts.Panel(c, 870, 1046, 1.2f, "dog", ["cat", "dog", "pig"], ["1", "2", "3", "4"], true, 1, "#3C8C78");
        PopParts.Hedgehog.Draw(
            c,
            1730,
            1160,
            .86f,
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "open",
                Mouth = "o",
                Lx = -.6f,
            }
                .Turn("armL", 90)
                .Turn("armR", -90)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .16f, .9f);
    }
}
