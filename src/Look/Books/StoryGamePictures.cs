namespace Corvanta.Look.Books;

/// <summary>Reference pictures of the four story games.</summary>
public static class StoryGamePictures
{
    /// <summary>
    /// Six words fly into Miss Reved; then she wants to be shaken. Colours: raspberry. Moves: cards fly into
    /// her; shaken, she rattles.
    /// </summary>
    [Picture("books/story-guide")]
    public static void Guide(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#B8456A", 0, Stripes("#C75A78", 60, 130, 0, .5f), 0, .5f);
        Cut(c, Scallop(960, 600, 520, 34, .025f), "#F2A9A0", 10, Prints.Rays(960, 600, "#F8C6B0", 20, .5f));
        Cut(c, Oval(960, 600, 420), "#FBE0BC", 5, Dots(Colour.Rose, 6, 54, .45f));
        Cut(c, Box(-20, 1010, 1960, 240, 0), "#7B3050", 10, Wood(Colour.Ink, 26, .2f));
        c.Save();
        c.Translate(960, 1078);
        c.Scale(1, .16f);
        Cut(c, Oval(0, 0, 420), Colour.Marigold, 10);
        Cut(c, Oval(0, 0, 380), Colour.Plum, 3, Dots(Colour.Marigold, 12, 70, .7f));
        c.Restore();
        Ground(c, 960, 1078, 380);
        Reved.Puppet.Draw(
            c,
            960,
            1076,
            1.72f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("armL", 106)
                .Turn("foreL", 30)
                .Turn("armR", -106)
                .Turn("foreR", -30)
        );
        string[] w = ["sun", "cat", "bed", "hat", "fish", "cup"];
        string[] pics = ["sun", "cat", "bed", "hat", "fish", "egg"];
        (float x, float y, float r)[] p =
        [
            (370, 300, -5),
            (320, 900, 4),
            (200, 610, -3),
            (1550, 300, 4),
            (1720, 610, -3),
            (1570, 920, 4),
        ];
        w[5] = "egg";
        for (int i = 0; i < 6; i++)
            if (i != 1)
            {
                float o =
                    i % 3 == 1 ? 0
                    : i % 3 == 2 ? 84
                    : 0;
                Thread(c, p[i].x, -40, p[i].y - 104);
            }
        for (int i = 0; i < 6; i++)
        {
            var (x, y, r) = p[i];
            if (i == 1)
                for (int k = 0; k < 3; k++)
                    At(
                        c,
                        496 + k * 58,
                        856 - k * 20,
                        1,
                        -18,
                        () => Cut(c, Poly(5, -16, -30, 20, 0, -16, 30), k == 2 ? Colour.Coral : Colour.Marigold, 4)
                    );
            At(
                c,
                x,
                y,
                i == 1 ? 1.14f : 1,
                r,
                () =>
                {
                    Cut(c, Box(-118, -112, 236, 226, 18), Colour.Cream, i == 1 ? 16 : 9);
                    Cut(
                        c,
                        Box(-104, -98, 208, 132, 12),
                        Tone(
                            new[] { Colour.Marigold, Colour.Egg, Colour.Lilac, Colour.Rose, Colour.Teal, Colour.Leaf }[
                                i
                            ],
                            .4f
                        ),
                        1.5f
                    );
                    Sticker(c, pics[i], 0, -32, 112, 0, 4);
                    Craft.Word(c, w[i], 0, 92, 58);
                }
            );
        }
        Props.Pointer(c, 420, 1000, .84f, -14, 480);
        GameParts.HomeButton(c, 100, 120);
        Props.Valance(c, 1920, 40, "#5A2342");
        LampLight(c, 1920, 1200, .4f, .14f, .9f);
    }

    /// <summary>
    /// Form 1: a word is missing. Greenhouse; the answers swing on a board between flower pots. Colours:
    /// greenhouse mint. Moves: board swings down.
    /// </summary>
    [Picture("books/story-word")]
    public static void Word(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#CBE5D2", 0, null, 0, .5f);
        for (int i = 0; i < 9; i++)
        {
            Fill(
                c,
                Poly(2, i * 240 - 60, 0, i * 240 + 40, 0, i * 240 - 120, 900, i * 240 - 220, 900),
                Colour.Cream,
                .28f
            );
        }
        Torn(c, Backdrop.HillShape(200, 640, 700, 560, 1200, 640, 1700, 570), "#A9D0A4", 4, 6);
        foreach (var (x, s, k) in new[] { (150f, .9f, 2), (330f, .7f, 0), (1640f, .8f, 0), (1800f, 1f, 2) })
            Props.Tree(c, x, 760, s, "#8DBE93", k, "#A9917C");
        for (int i = 0; i < 9; i++)
            Cut(c, Box(i * 240 - 10, -20, 20, 900, 3), Colour.Cream, 7);
        Cut(c, Box(-20, 470, 1960, 20, 3), Colour.Cream, 7);
        Cut(c, Box(-20, 850, 1960, 60, 4), Colour.Cream, 7);
        Cut(c, Box(-20, 900, 1960, 330, 0), "#D98F6C", 9, Check("#C77A58", 130, .45f));
        Reved.Open(
            c,
            960,
            740,
            600,
            540,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.5f,
                Ly = .2f,
            },
            k =>
            {
                Cut(k, Box(50, 40, 500, 330, 20), "#A8D4E6", 1.5f);
                Cut(k, D("M50 300 Q300 250 550 300 V350 Q550 370 530 370 H70 Q50 370 50 350Z"), Colour.Leaf, 2);
                Sticker(k, "cat", 300, 216, 250, 0, 6);
                StoryGameParts.Line(k, "The _ is big.", 300, 480, 72, true);
            },
            k =>
            {
                Cut(k, Box(50, 40, 500, 330, 20), "#F7D79A", 1.5f, Prints.Rays(300, 220, Colour.Cream, 14, .35f));
                Sticker(k, "sun", 300, 204, 260, 0, 6);
                StoryGameParts.Line(k, "The *sun is hot.", 300, 480, 72);
            }
        );
        At(
            c,
            960,
            190,
            1,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    Thread(c, k * 590, -240, -60);
                Cut(c, Box(-650, -72, 1300, 148, 30), Colour.Moss, 14, Leaves(Tone(Colour.Moss, .25f), 46, .5f));
                Cut(c, Box(-626, -50, 1252, 104, 20), Tone(Colour.Moss, -.25f), 2);
            }
        );
        StoryGameParts.Word(c, "bed", 480, 192, 84, -2);
        StoryGameParts.Gap(c, Box(690, 138, 196, 110, 16), "#2F5A45");
        StoryGameParts.Word(c, "hat", 1130, 192, 84, 1);
        StoryGameParts.Word(c, "dog", 1430, 192, 84, -1);
        StoryGameParts.Word(c, "cat", 420, 1092, 100, -5, false, 20);
        Props.Pointer(c, 506, 1122, .84f, -12, 300);
        foreach (var (x, k, q) in new[] { (110f, Colour.Coral, Colour.Marigold), (1810f, Colour.Teal, Colour.Rose) })
            At(
                c,
                x,
                1150,
                1.5f,
                () =>
                {
                    Ground(c, 0, 0, 110);
                    for (int i = -1; i < 2; i++)
                        At(c, i * 18, -74, 1, i * 18, () => Props.Flower(c, 0, 0, 1.3f, i == 0 ? q : Colour.Cream));
                    Cut(c, Poly(6, -46, -84, 46, -84, 34, 0, -34, 0), k, 6, Stripes(Tone(k, .35f), 8, 24, 90, .5f));
                }
            );
        GameParts.HomeButton(c, 100, 120);
        LampLight(c, 1920, 1200, .3f, .14f, .95f);
    }

    /// <summary>
    /// Form 2: a picture is missing. Blanket den in the evening; the pictures hang on a mobile. Colours: rose
    /// tent, violet. Moves: mobile sways.
    /// </summary>
    [Picture("books/story-picture")]
    public static void Picture(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#4C3A6B", 0, Flecks("#8D78B4", 60, 5), 0, .5f);
        Backdrop.SoftGlow(c, 960, 520, 900, "#FFCF8A", .6f);
        foreach (int k in new[] { -1, 1 })
            At(
                c,
                960,
                0,
                1,
                0,
                k > 0,
                () =>
                {
                    Cut(
                        c,
                        D("M20 -60 C-120 260 -560 620 -1040 760 V-60Z"),
                        "#C6607A",
                        16,
                        Both(Check("#D97D8E", 120, .4f))
                    );
                    Cut(
                        c,
                        D("M20 -60 C-120 260 -560 620 -1040 760 L-1040 820 C-540 680 -60 300 40 -60Z"),
                        "#E9A0A0",
                        5,
                        Stripes(Colour.Cream, 8, 26, 40, .5f)
                    );
                }
            );
        Cut(c, Box(-20, 960, 1960, 280, 0), "#7C5A8C", 10, Dots("#9A7BA8", 12, 80, .5f));
        foreach (
            var (x, y, k, r) in new[]
            {
                (170f, 1010f, Colour.Marigold, -8f),
                (1760f, 1020f, Colour.Teal, 9f),
                (1600f, 1100f, Colour.Rose, -6f),
            }
        )
            At(
                c,
                x,
                y,
                1,
                r,
                () =>
                    Cut(
                        c,
                        Blob(-170, -60, 0, -92, 170, -60, 190, 50, 0, 80, -190, 50),
                        k,
                        10,
                        Dots(Tone(k, .35f), 9, 56, .6f)
                    )
            );
        Reved.Open(
            c,
            960,
            760,
            590,
            520,
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Ly = -1,
            },
            k =>
            {
                StoryGameParts.Line(k, "Sam has a pig.", 280, 92, 68);
                Cut(k, Box(50, 140, 490, 340, 20), "#F3C9A6", 1.5f, Stripes("#F8DCC0", 20, 52, 0, .6f));
                Cut(k, D("M50 400 H540 V460 Q540 480 520 480 H70 Q50 480 50 460Z"), "#B9795F", 2);
                Folk.Bust(k, 170, 478, 1.24f, 0, new Pose { Mouth = "open", Lx = .8f });
                StoryGameParts.Gap(k, Scallop(400, 330, 112, 16, .03f), "#D9A886", true);
            },
            k =>
            {
                StoryGameParts.Line(k, "The frog is wet.", 295, 90, 68);
                Cut(k, Box(50, 140, 490, 340, 20), "#8CC9C4", 1.5f, Prints.Ripples(Colour.Cream, 70, .7f));
                Sticker(k, "frog", 300, 320, 250, 0, 7);
                Cut(k, Star(480, 200, 34), Colour.Marigold, 4);
            },
            "#FFF0D0"
        );
        Thread(c, 960, -40, 60);
        Cut(c, Strip(D("M380 110 Q960 20 1540 110"), 22), Colour.Kraft, 9, Wood(Colour.Bark, 7, .4f));
        string[] p = ["cow", "duck", "sheep"];
        float[] xs = [430, 760, 1480];
        for (int i = 0; i < 3; i++)
        {
            float y = i == 1 ? 250 : 270;
            Thread(c, xs[i], i == 1 ? 70 : 104, y - 96);
            StoryGameParts.Pic(
                c,
                p[i],
                xs[i],
                y,
                1.08f,
                Tone(new[] { Colour.Egg, Colour.Leaf, Colour.Lilac }[i], .4f),
                i * 4 - 4
            );
        }
        Thread(c, 1170, 70, 170);
        Cut(c, Oval(1170, 178, 11), Colour.Coral, 3);
        StoryGameParts.Pic(c, "pig", 640, 1070, 1.16f, Tone(Colour.Rose, .4f), 6);
        Props.Pointer(c, 730, 1110, .8f, -10, 260);
        StoryGameParts.PopUp(
            c,
            180,
            960,
            1,
            0,
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Lx = .7f,
            },
            -4
        );
        GameParts.HomeButton(c, 100, 120);
        LampLight(c, 1920, 1200, .5f, .3f, .9f);
    }

    /// <summary>
    /// Form 3: the sentence came apart. Windy yard; the words hang on the washing line. Colours: sky blue.
    /// Moves: washing flaps.
    /// </summary>
    [Picture("books/story-sentence")]
    public static void Sentence(SKCanvas c)
    {
        Backdrop.Sky(c, "#7FB4DB", "#E6F0E4", 900);
        Props.Cloud(c, 1560, 420, .9f);
        Props.Cloud(c, 330, 450, .8f);
        Torn(c, Backdrop.HillShape(200, 760, 700, 700, 1200, 760, 1700, 690), "#B7D6C4", 8, 8);
        Torn(
            c,
            Backdrop.HillShape(200, 960, 700, 930, 1200, 970, 1700, 920),
            "#8FBF8A",
            11,
            9,
            Leaves("#6FA777", 56, .5f)
        );
        foreach (float x in new[] { 70f, 1850f })
        {
            Ground(c, x, 1010, 120);
            Cut(c, Box(x - 15, 90, 30, 920, 6), Colour.Cream, 9, Stripes(Colour.Coral, 24, 60, 90, .85f));
            Cut(c, Oval(x, 86, 24), Colour.Marigold, 5);
        }
        var l = D("M70 140 Q960 300 1850 140");
        Ink(c, l, Colour.Ink, 6, .8f);
        void Peg(string w, float x, float r, string col)
        {
            float y = 140 + 160 * (1 - MathF.Pow((x - 960) / 890, 2)) * .5f;
            At(
                c,
                x,
                y,
                1,
                r,
                () =>
                {
                    float ww = StoryGameParts.Wide(w, 92) + 30;
                    Cut(
                        c,
                        D(
                            $"M{-ww / 2} 0 H{ww / 2} L{ww / 2 - 6} 138 Q{ww * .2f} 150 0 140 Q{-ww * .25f} 130 {-ww / 2 + 8} 142Z"
                        ),
                        col,
                        10
                    );
                    Craft.Word(c, w, 0, 104, 92);
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Box(k * ww * .36f - 9, -22, 18, 52, 6), Colour.Coral, 4);
                }
            );
        }
        Peg("a", 400, -3, Colour.Cream);
        Peg("hat", 700, 2, "#FBE6C0");
        Peg("has", 1240, -2, Colour.Cream);
        Peg("fish", 1560, 3, "#FBE6C0");
        Reved.Open(
            c,
            960,
            790,
            620,
            500,
            new Pose { Eyes = "happy", Mouth = "open" },
            k =>
            {
                Cut(k, Box(44, 40, 540, 420, 24), "#9ED0D8", 1.5f, Prints.Ripples(Colour.Cream, 80, .7f));
                Sticker(k, "fish", 310, 290, 300, 0, 8);
                At(
                    k,
                    262,
                    168,
                    1.5f,
                    -10,
                    () =>
                    {
                        Cut(
                            k,
                            D("M-52 12 H52 L40 -4 L34 -62 H-34 L-40 -4Z"),
                            Colour.Coral,
                            5,
                            Stripes(Tone(Colour.Coral, -.2f), 5, 18, 0, .5f)
                        );
                        Cut(k, Strip(D("M-38 -10 H38"), 12), Colour.Marigold, 2);
                        Cut(k, Strip(D("M-66 10 H66"), 15), Tone(Colour.Coral, -.2f), 3);
                    }
                );
            },
            k =>
            {
                StoryGameParts.Word(k, "The", 140, 110, 84, 0, true, 3);
                StoryGameParts.Gap(k, Box(272, 52, 250, 118, 16), "#E6CBA8", true);
                StoryGameParts.Gap(k, Box(54, 196, 210, 118, 16), "#E6CBA8");
                StoryGameParts.Gap(k, Box(284, 196, 110, 118, 16), "#E6CBA8");
                StoryGameParts.Gap(k, Box(54, 340, 220, 118, 16), "#E6CBA8");
                Cut(k, Oval(292, 448, 8), Colour.Ink, .5f, null, 0);
                GameParts.HangingButton(k, 500, 392, 74, Colour.Teal, Signs.Speaker);
            },
            Colour.Cream
        );
        StoryGameParts.PopUp(c, 206, 1100, 1.06f, 1, new Pose { Eyes = "happy", Mouth = "open" }, -5);
        StoryGameParts.PopUp(c, 1716, 1100, 1.06f, 2, new Pose { Lx = -.6f }, 5);
        Torn(
            c,
            Backdrop.HillShape(200, 1120, 700, 1150, 1200, 1140, 1700, 1110),
            "#5F9A72",
            12,
            9,
            Leaves("#46825A", 56, .5f)
        );
        GameParts.HomeButton(c, 190, 130, 72, Colour.Coral, -40);
        LampLight(c, 1920, 1200, .3f, .14f, .95f);
    }
}
