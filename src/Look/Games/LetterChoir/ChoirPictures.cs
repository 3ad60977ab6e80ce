namespace Corvanta.Look.Games.LetterChoir;

/// <summary>The four stages of the letter choir.</summary>
public static partial class ChoirPictures
{
    /// <summary>An iceberg. 390 × 280.</summary>
    public static void Iceberg(SKCanvas c, float x, float y, float s, string col, int seed = 0) =>
        At(
            c,
            x,
            y,
            s,
            0,
            seed % 2 == 1,
            () =>
            {
                Cut(
                    c,
                    Poly(10, "-190 10, -150 -90, -96 -110, -50 -230, 16 -270, 60 -170, 110 -150, 170 -40, 210 10"),
                    col,
                    8
                );
                Cut(
                    c,
                    Poly(8, -50, -230, 16, -270, 60, -170, 20, -120, 36, -40, 6, 10, -110, 10, -60, -110),
                    Tone(col, .45f),
                    3
                );
                Cut(c, Poly(6, -50, -230, 16, -270, 50, -194, 20, -206, -6, -176, -30, -200), Colour.Cream, 3);
            }
        );

    /// <summary>
    /// Colours: lilac dawn, ice, petrol sea. Moves: Waves phase; blocks bob; narwhal up, fin waves, card swings.
    /// </summary>
    [Picture("games/choir-arctic")]
    public static void Arctic(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#B9A9CF", "#F6D3C0", 640);
        foreach (
            var (pts, col) in new[]
            {
                (
                    new[]
                    {
                        -60f,
                        300,
                        300,
                        180,
                        700,
                        260,
                        1100,
                        130,
                        1500,
                        190,
                        2000,
                        60,
                        2000,
                        150,
                        1500,
                        290,
                        1100,
                        230,
                        700,
                        360,
                        300,
                        290,
                        -60,
                        400,
                    },
                    "#A9D8C6"
                ),
                (
                    new[]
                    {
                        -60f,
                        410,
                        340,
                        300,
                        720,
                        372,
                        1120,
                        246,
                        1520,
                        310,
                        2000,
                        180,
                        2000,
                        230,
                        1520,
                        380,
                        1120,
                        320,
                        720,
                        440,
                        340,
                        370,
                        -60,
                        470,
                    },
                    "#D9E8C4"
                ),
            }
        )
            Cut(c, Blob(pts), col, 8, Stripes(Colour.Cream, 5, 46, 8, .25f), 1.5f);
        Props.Sun(c, 885, 590, 92, 2000);
        Backdrop.Hills(c, "#C3BBDA", 8, 9, null, 640, 600, 560, 590, 620, 580, 610, 600, 650);
        Iceberg(c, 640, 664, 1.05f, "#B4D3DC");
        Iceberg(c, 1120, 668, .72f, "#B4D3DC", 1);
        Iceberg(c, 30, 670, 1.1f, "#B4D3DC", 1);
        Backdrop.WaveEdge(c, 650, "#84B9BF", 230, 9, 30, 8, Prints.Ripples(Colour.Cream, 70, .35f));
        Presenters.Narwhal(c, 1618, 800, 1.06f, "fish", Colour.Plum, -30);
        Backdrop.WaveEdge(c, 770, "#4E979E", 250, 12, 120, 10, Prints.Ripples(Colour.Egg, 70, .4f));
        float y = 950;
        float s = 1.06f;
        ChoirSeats.Place(c, "ice", 1060, y, s, "#23595F", true);
        ChoirSeats.Member(
            c,
            "ice",
            350,
            y,
            s,
            "f",
            new Pose
            {
                Shell = Tone(Colour.Plum, .22f),
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("finL", 44)
                .Turn("finR", -50)
                .Turn("head", -6)
        );
        ChoirSeats.Member(
            c,
            "ice",
            705,
            y + 8,
            s,
            "i",
            new Pose
            {
                Shell = "#A9814F",
                Costume = Colour.Teal,
                Eyes = "open",
                Mouth = "open",
                Lx = .6f,
            }
                .Turn("finL", 20)
                .Turn("finR", -20)
                .Turn("head", 5)
        );
        Backdrop.WaveEdge(c, 955, "#2F7F88", 270, 12, 60, 10, Prints.Ripples(Colour.Egg, 70, .4f));
        At(
            c,
            560,
            1164,
            1,
            () =>
            {
                Cut(c, Blob(-170, 40, -150, -14, -60, -30, 70, -26, 160, -8, 176, 40), Colour.Cream, 8);
                Bots.Front.Draw(
                    c,
                    0,
                    -14,
                    .92f,
                    new Pose
                    {
                        Shell = Colour.Marigold,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "sailor",
                    }
                        .Turn("armL", 116)
                        .Turn("armR", -126)
                        .Turn("body", -4)
                );
                Cut(c, Strip(D("M82 -140 L124 -186"), 7), Colour.Kraft, 4);
            }
        );
        ChoirSeats.Member(
            c,
            "ice",
            1352,
            1094,
            s,
            "sh",
            new Pose
            {
                Shell = Tone(Colour.Lilac, -.1f),
                Costume = Colour.Marigold,
                Eyes = "wide",
                Mouth = "o",
                Lx = -.6f,
                Ly = -.4f,
            }
                .Turn("finL", 60)
                .Turn("finR", -60),
            true,
            5
        );
        Backdrop.WaveEdge(c, 1152, "#1E5664", 300, 12, 160, 12, Prints.Ripples(Colour.Egg, 80, .3f));
        Props.Pointer(c, 1462, 1016, 1.12f, -12);
        GameParts.Note(c, 440, 420, 1f, Colour.Plum);
        GameParts.Note(c, 790, 386, .9f, Colour.Coral, 1);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .22f, .34f, .8f);
    }

    /// <summary>Reeds with cattails. 360 × 400.</summary>
    public static void Reeds(SKCanvas c, float x, float y, float s, string col, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                foreach (var (a, h, r) in new[] { (-60f, 260f, -6f), (10f, 330f, 2f), (76f, 230f, 9f) })
                    At(
                        c,
                        a,
                        0,
                        1,
                        r,
                        () =>
                        {
                            Cut(c, Strip(D($"M0 0 V{-h}"), 8), Tone(col, .1f), 6);
                            Cut(c, Box(-14, -h - 60, 28, 84, 14), Tone(Colour.Bark, -.3f), 8);
                        }
                    );
                foreach (
                    var (a, h, r) in new[]
                    {
                        (-90f, 220f, -22f),
                        (-20f, 270f, -9f),
                        (40f, 240f, 12f),
                        (104f, 190f, 26f),
                    }
                )
                    At(c, a, 0, 1, r, () => Cut(c, D($"M-16 0 Q-14 {-h * .6f} 4 {-h} Q20 {-h * .5f} 16 0Z"), col, 10));
            }
        );

    /// <summary>
    /// Colours: pine night, moon yellow. Moves: Pads bob; throat bags swell; otter dives behind the front wave.
    /// </summary>
    [Picture("games/choir-pond")]
    public static void Pond(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#1F3F4A", "#3F7A6C", 760, Flecks(Colour.Sand, 70, 5, 8));
        Thread(c, 850, -40, 90);
        Thread(c, 1070, -40, 90);
        Cut(
            c,
            Oval(960, 360, 300),
            "#F3D58E",
            10,
            (k, b) =>
            {
                foreach (
                    var (x, y, r) in new[]
                    {
                        (800f, 260f, 46f),
                        (1100f, 200f, 30f),
                        (1130f, 420f, 54f),
                        (860f, 480f, 28f),
                        (950f, 170f, 20f),
                    }
                )
                    Fill(k, Oval(x, y, r), Colour.Marigold, .4f);
            }
        );
        foreach (
            var (x, b, q, k, col) in new[]
            {
                (430f, 640f, 1.2f, 1, "#2E6660"),
                (1480f, 640f, 1.3f, 1, "#2E6660"),
                (620f, 640f, .8f, 1, "#3A7A6C"),
                (1300f, 640f, .84f, 1, "#3A7A6C"),
            }
        )
            Props.Tree(c, x, b, q, col, k, "#3B3350");
        foreach (
            var (x, y, q) in new[]
            {
                (520f, 250f, 9f),
                (300f, 330f, 7f),
                (1404f, 210f, 9f),
                (1620f, 330f, 7f),
                (600f, 420f, 7f),
                (1330f, 430f, 7f),
            }
        )
        {
            Thread(c, x, -40, y - q);
            Cut(c, Oval(x, y, q * 1.9f), "#FFE9B0", 3);
            Cut(c, Oval(x, y, q), Colour.Marigold, 1, null, 0);
        }
        Backdrop.Hills(c, "#2F6A56", 10, 7, Leaves("#3F8064", 56, .4f), 620, 600, 640, 676, 684, 676, 640, 600, 620);
        // toadstool houses on the banks
        foreach (
            var (x, b, q, f, cap) in new[]
            {
                (230f, 720f, 1.75f, false, Colour.Coral),
                (1696f, 724f, 1.9f, true, "#A85A78"),
            }
        )
        {
            Props.Mushroom(c, x, b, q, cap);
            At(
                c,
                x,
                b,
                q,
                () =>
                {
                    Cut(
                        c,
                        D("M-15 4 V-34 Q-14 -50 1 -50 Q17 -50 17 -34 V4Z"),
                        Colour.Bark,
                        2,
                        Stripes(Colour.Ink, 2, 7, 0, .3f)
                    );
                    Brad(c, 10, -20, 2.2f);
                    Cut(c, Oval(0, -68, 10), Colour.Kraft, 1.5f);
                    Hole(c, Oval(0, -68, 7.6f), "#FFDD92", 2);
                }
            );
        }
        Backdrop.WaveEdge(c, 700, "#2B6C71", 260, 8, 30, 8, Prints.Ripples(Colour.Egg, 70, .3f));
        Fill(
            c,
            Blob(800, 720, 960, 712, 1120, 720, 1060, 800, 1110, 880, 960, 920, 820, 880, 870, 800),
            "#F3D58E",
            .35f,
            16
        );
        Presenters.Otter(c, 960, 760, 1.02f, "snail");
        Backdrop.WaveEdge(c, 770, "#23585F", 280, 9, 150, 8, Prints.Ripples(Colour.Egg, 70, .3f));
        float s = .98f;
        ChoirSeats.Place(c, "pond", 1290, 950, s, "#143A44", true);
        ChoirSeats.Place(c, "pond", 1640, 880, s, "#143A44");
        ChoirSeats.Member(
            c,
            "pond",
            280,
            880,
            s,
            "s",
            new Pose
            {
                Shell = Colour.Leaf,
                Costume = "c",
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armL", 60)
                .Turn("armR", -60)
        );
        ChoirSeats.Member(
            c,
            "pond",
            690,
            960,
            s,
            "n",
            new Pose
            {
                Shell = Tone(Colour.Teal, .12f),
                Costume = "c",
                Eyes = "open",
                Mouth = "open",
                Lx = .6f,
            }
                .Turn("armL", 20)
                .Turn("armR", -70)
        );
        Backdrop.WaveEdge(c, 1010, "#1B4852", 300, 10, 60, 10, Prints.Ripples(Colour.Egg, 80, .25f));
        ChoirSeats.Member(
            c,
            "pond",
            972,
            1112,
            s,
            "ai",
            new Pose
            {
                Shell = Tone(Colour.Marigold, -.05f),
                Costume = "c",
                Eyes = "wide",
                Mouth = "open",
                Lx = .6f,
                Ly = -.4f,
            }
                .Turn("armL", 100)
                .Turn("armR", -100),
            true,
            4
        );
        Props.Pointer(c, 1092, 1022, 1.05f, -12);
        Reeds(c, 60, 1230, 1.2f, "#173640");
        Reeds(c, 1850, 1230, 1.3f, "#173640", true);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .5f, .26f, .8f);
    }
}
