namespace Corvanta.Look.Classic.TurtleSwim;

/// <summary>Reference pictures of the turtle game.</summary>
public static class TurtleSwimPictures
{
    /// <summary>Colours: emerald, lilac. Moves: Flippers paddle; cheeks puff, bubbles rise.</summary>
    [Picture("classic/turtle")]
    public static void Reef(SKCanvas c)
    { // emerald sea, pink reef
        Backdrop.Sky(
            c,
            "#CFE6B0",
            "#2F8A72",
            900,
            (k, b) =>
            {
                for (int i = 0; i < 7; i++)
                    Fill(
                        k,
                        D(
                            $"M{120 + i * 290} -40 L{300 + i * 290} -40 L{40 + i * 290 - i * 30} 1240 L{-160 + i * 290 - i * 30} 1240Z"
                        ),
                        "#F3F2C4",
                        .16f,
                        12
                    );
            }
        );
        Backdrop.Hills(c, "#4FA081", 8, 6, null, 900, 780, 860, 740, 820, 700, 780);
        Backdrop.Hills(c, "#3A8571", 10, 6, Dots("#4FA081", 6, 50, .5f), 980, 930, 990, 900, 960, 870, 900);
        TurtleParts.Coral(c, 300, 1010, 1.0f, "#E79A8E");
        TurtleParts.Coral(c, 1800, 930, 1.15f, "#E79A8E", true);
        TurtleParts.Octopus(c, 1530, 694, 1.2f, new Pose { Mouth = "o", Lx = -.9f }, 1);
        Backdrop.Hills(c, "#E8C88F", 14, 8, Dots("#CFA468", 4, 40, .5f), 1096, 1060, 1080, 1040, 1060, 1000, 1030);
        TurtleParts.Clam(c, 1530, 1094, 1.2f, "duck", 1, Colour.Lilac);
        TurtleParts.Weed(c, 150, 1150, 1.1f, "#5E8F3C", 0);
        TurtleParts.Weed(c, 520, 1130, .9f, "#76A845", 1.4f);
        TurtleParts.Weed(c, 660, 1146, 1.06f, "#5E8F3C", 2.4f);
        TurtleParts.StarFish(c, 920, 1130, .8f, Colour.Coral);
        TurtleParts.Coral(c, 1880, 1180, .9f, "#C96A74", true);
        TurtleParts.Bubble(c, "dog", 980, 260, 134);
        TurtleParts.Bubble(c, "duck", 1216, 516, 146);
        TurtleParts.Bubble(c, "sun", 940, 742, 134);
        foreach (
            var (x, y, r) in new[]
            {
                (1392f, 610f, 18f),
                (1180f, 730f, 22f),
                (1142f, 784f, 14f),
                (1176f, 306f, 20f),
                (640f, 360f, 16f),
                (600f, 300f, 24f),
            }
        )
            TurtleParts.Bubble(c, "", x, y, r);
        Thread(c, 300, -40, 470);
        Thread(c, 480, -40, 450);
        TurtleParts.Turtle.Draw(
            c,
            400,
            600,
            1.28f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
            }
                .Turn("flip1", 30)
                .Turn("flip2", 26)
                .Turn("flip3", -34)
                .Turn("flip4", -12)
                .Turn("head", -4),
            false,
            -5
        );
        TurtleParts.Puffer(
            c,
            700,
            240,
            .7f,
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Lx = -.4f,
            },
            true
        );
        Thread(c, 700, -40, 180);
        Backdrop.DarkLeaves(c, 2, "#1F3F4A", "#2F4A4C");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .4f, .12f, .8f);
    }

    /// <summary>Colours: pink dawn, silver. Moves: Eggs hatch one by one.</summary>
    [Picture("classic/turtle-shore")]
    public static void Shore(SKCanvas c)
    { // pink dawn, silver sea, one big shell with the count
        Backdrop.Sky(c, "#E9B7B4", "#FBE3CC", 560);
        Cut(
            c,
            Oval(960, 520, 236),
            "#FBD08C",
            8,
            (k, b) =>
            {
                for (int i = 3; i > 0; i--)
                    Ink(k, Oval(960, 520, 60 * i), Colour.Cream, 5, .4f);
            }
        );
        Props.Cloud(c, 420, 300, 1f, -40, "#F6DDD0");
        Props.Cloud(c, 1500, 250, .9f, -40, "#F6DDD0");
        Backdrop.WaveEdge(c, 500, "#B7B4CC", 240, 8, 40, 8, Prints.Ripples("#E3DCE6", 80, .7f));
        Backdrop.WaveEdge(c, 600, "#9A9CBE", 260, 9, 170, 9, Prints.Ripples("#D5CFE0", 80, .6f));
        Backdrop.Hills(c, "#FBDDB4", 12, 12, Dots("#E7B98A", 4, 44, .6f), 760, 700, 690, 720, 690, 700, 770);
        Ground(c, 960, 910, 560);
        Cut(
            c,
            D(
                "M690 900 C560 700 640 430 770 440 Q810 350 890 390 Q960 320 1030 390 Q1110 350 1150 440 C1280 430 1360 700 1230 900 Q960 960 690 900Z"
            ),
            Colour.Coral,
            16,
            (k, b) =>
            {
                for (int i = -3; i <= 3; i++)
                    Ink(
                        k,
                        D($"M{960 + i * 30} 920 Q{960 + i * 78} 640 {960 + i * 92} 400"),
                        Tone(Colour.Coral, -.22f),
                        11,
                        .45f
                    );
            }
        );
        Cut(c, Scallop(960, 690, 168, 18, .03f), Colour.Cream, 9);
        Word(c, "12", 960, 770, 220, Colour.Coral, lift: 4);
        foreach (var (x, r) in new[] { (780f, -16f), (1140f, 16f) })
            At(c, x, 880, 1, r, () => TurtleParts.Weed(c, 0, 0, .62f, "#5E8F3C", r));
        Ground(c, 350, 1010, 420);
        TurtleParts.Turtle.Draw(
            c,
            350,
            900,
            1.1f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("flip1", 16)
                .Turn("flip2", 10)
                .Turn("flip3", -20)
                .Turn("flip4", -6)
        );
        (float x, float y, float h)[] b =
        [
            (730, 1076, 1),
            (946, 1120, 1),
            (1160, 1080, 1),
            (1350, 1124, .5f),
            (1506, 1026, .5f),
            (1670, 1096, .5f),
        ];
        for (int i = 0; i < b.Length; i++)
            TurtleParts.Baby(
                c,
                b[i].x,
                b[i].y,
                1.16f,
                i,
                new Pose
                {
                    Eyes = i % 3 == 0 ? "happy" : "open",
                    Mouth = i % 2 == 0 ? "open" : "smile",
                    Lx = i < 3 ? -.5f : -.8f,
                },
                b[i].h
            );
        TurtleParts.StarFish(c, 1760, 900, .9f, Colour.Lilac);
        Backdrop.DarkLeaves(c, 2, "#4A3A5E", "#2A2A4C");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .3f, .16f, .7f);
    }
}
