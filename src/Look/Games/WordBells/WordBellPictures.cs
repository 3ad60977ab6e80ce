using Corvanta.Look.Games.SpaceRockets;

namespace Corvanta.Look.Games.WordBells;

/// <summary>Reference pictures of the word bells.</summary>
public static class WordBellPictures
{
    /// <summary>Colours: rust, apricot. Moves: Martians hop on their clapper; saucer lifts.</summary>
    [Picture("games/martian-bells")]
    public static void Mars(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#F0A468", "#FCE3B2", 760, Flecks(Colour.Cream, 70, 5, 5));
        Thread(c, 310, -40, 230);
        Cut(c, Oval(310, 290, 62), "#FBEBCB", 8, Flecks(Colour.Kraft, 30, 10));
        Thread(c, 470, -40, 180);
        Cut(c, Oval(470, 206, 30), "#E9B79A", 6);
        Backdrop.Hills(c, "#E3A27C", 8, 8, null, 700, 560, 700, 640, 720, 600, 700, 540, 680);
        Backdrop.Hills(c, "#D07A55", 9, 8, Dots("#BC6443", 5, 60, .4f), 780, 800, 740, 790, 800, 760, 800, 770);
        foreach (var (x, y, s, col) in new[] { (1700f, 800f, 1.1f, "#C46C4C"), (130f, 800f, .9f, "#C46C4C") })
            At(
                c,
                x,
                y,
                s,
                () =>
                {
                    Cut(
                        c,
                        Minus(
                            D(
                                "M-170 20 Q-120 -60 -130 -160 Q-130 -230 -40 -236 Q60 -250 130 -214 Q186 -180 150 -110 Q140 -40 190 20Z"
                            ),
                            D("M-70 40 Q-60 -30 -66 -90 Q-60 -150 10 -152 Q84 -150 80 -90 Q76 -20 96 40Z")
                        ),
                        col,
                        8,
                        Stripes(Tone(col, .16f), 13, 48, 87, .5f)
                    );
                }
            );
        Backdrop.Hills(c, "#A9472F", 13, 9, Flecks("#8E3527", 200, 8, 9), 960, 930, 912, 900, 900, 912, 930, 950);
        foreach (var (x, y, w) in new[] { (420f, 1110f, 170f), (1740f, 1130f, 210f), (980f, 1150f, 130f) })
            RocketParts.Crater(c, x, y, w, "#8E3527");
        float ux = 1050;
        float uy = 560;
        Fill(c, D($"M{ux - 90} {uy + 140} L{ux - 320} 960 H{ux + 320} L{ux + 90} {uy + 140}Z"), "#FFF0C0", .26f, 18);
        MartianParts.Saucer(
            c,
            ux,
            uy,
            1.06f,
            Colour.Cream,
            Colour.Teal,
            -40,
            () =>
            {
                GameParts.Ghost(
                    c,
                    -290,
                    66,
                    320,
                    460,
                    "#4B3058",
                    k => MartianParts.Martian.Draw(k, 0, 0, 1.12f, new Pose { Costume = "2" }),
                    8,
                    "#FFE9B0"
                );
                MartianParts.Choice(
                    c,
                    0,
                    66,
                    1.2f,
                    "the",
                    new Pose
                    {
                        Shell = Colour.Marigold,
                        Costume = "2",
                        Eyes = "happy",
                        Mouth = "open",
                    }
                        .Turn("armL", 70)
                        .Turn("armR", -70),
                    0
                );
                GameParts.Ghost(
                    c,
                    290,
                    66,
                    320,
                    460,
                    "#4B3058",
                    k => MartianParts.Martian.Draw(k, 0, 0, 1.12f, new Pose { Costume = "2" }),
                    8,
                    "#FFE9B0"
                );
            }
        );
        Ground(c, 262, 1086, 190);
        CastleBellParts.Guard.Draw(
            c,
            256,
            1086,
            1.08f,
            new Pose
            {
                Shell = Colour.Leaf,
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
                Ly = -.3f,
            }
                .Turn("armL", 24)
                .Turn("armR", -130)
                .Turn("head", 4)
        );
        CastleBellParts.Signal(c, 402, 848, 1f, 12);
        foreach (
            var (x, y, w, col, e, ey, m, k) in new[]
            {
                (640f, 1080f, "my", Colour.Lilac, "1", "open", "smile", 0),
                (930f, 1110f, "the", Colour.Teal, "2", "wide", "o", 0),
                (1560f, 1090f, "we", Colour.Rose, "3", "open", "smile", 0),
            }
        )
        {
            Ground(c, x, y, 150);
            MartianParts.Choice(
                c,
                x,
                y,
                1.2f,
                w,
                new Pose
                {
                    Shell = col,
                    Costume = e,
                    Eyes = ey,
                    Mouth = m,
                    Lx = x < 1000 ? .6f : -.6f,
                    Ly = -.6f,
                }
                    .Turn("armL", 20)
                    .Turn("armR", -20),
                k
            );
        }
        Ground(c, 1240, 1120, 120, .25f);
        MartianParts.Choice(
            c,
            1250,
            1046,
            1.26f,
            "the",
            new Pose
            {
                Shell = Colour.Leaf,
                Costume = "1",
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armL", 100)
                .Turn("armR", -100)
                .Turn("clap", 12),
            0,
            7
        );
        Props.Pointer(c, 1350, 1010, 1.12f, -14);
        foreach (var (x, r, s) in new[] { (-10f, 130f, 1), (1930f, 150f, 2) })
            Cut(
                c,
                Blob(x - r, 1240, x - r * .8f, 1120, x - r * .2f, 1060, x + r * .4f, 1100, x + r, 1240),
                "#4A2340",
                14,
                Flecks(Colour.Coral, 30, 6, s)
            );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .5f, .2f, .8f);
    }

    /// <summary>Colours: rose, mint. Moves: Bells swing; trumpet lifts.</summary>
    [Picture("games/castle-bells")]
    public static void CastleBells(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#F4BDBD", "#FCEFD6", 800, Dots(Colour.Cream, 4, 70, .35f));
        Props.Cloud(c, 960, 190, 1f);
        Props.Cloud(c, 1190, 330, .6f);
        Backdrop.Hills(c, "#D9DFA8", 8, 8, null, 700, 660, 620, 560, 620, 660, 700);
        Backdrop.Hills(c, "#A9D596", 10, 8, Leaves("#8CC07E", 60, .4f), 880, 860, 830, 800, 830, 860, 880);
        foreach (var (x, y, s) in new[] { (760f, 850f, .74f), (1170f, 850f, .8f) })
        {
            Props.Tree(c, x, y, s, "#F0A9B0", 0, "#A0736B");
        }
        Cut(
            c,
            D(
                "M934 806 C900 850 1090 868 1060 930 C1030 990 780 1000 760 1090 C750 1160 860 1200 900 1260 H1180 C1080 1200 960 1160 990 1090 C1030 1020 1180 1000 1180 920 C1170 850 1000 850 986 806Z"
            ),
            "#FBE6BE",
            5,
            Dots(Colour.Kraft, 4, 44, .4f)
        );
        Backdrop.Hills(c, "#6FB07C", 12, 8, Leaves("#5A9A6A", 60, .4f), 1100, 1100, 1130, 1190, 1130, 1100, 1100);
        CastleBellParts.Keep(
            c,
            330,
            1120,
            .98f,
            "#F3DFC2",
            Colour.Coral,
            "my",
            (i, x, y) =>
            {
                if (i < 2)
                    CastleBellParts.Bell(
                        c,
                        x,
                        y,
                        .84f,
                        "my",
                        new Pose
                        {
                            Shell = Colour.Marigold,
                            Eyes = "happy",
                            Mouth = "open",
                        },
                        i == 0 ? 7 : -5
                    );
                else
                    GameParts.Ghost(
                        c,
                        x,
                        y + 194,
                        220,
                        320,
                        "#3F2A50",
                        k =>
                        {
                            k.Translate(0, -194);
                            CastleBellParts.Bell(k, 0, 0, .84f, "", new Pose());
                        },
                        6,
                        "#FFE9B0"
                    );
            }
        );
        CastleBellParts.Keep(
            c,
            1590,
            1120,
            .98f,
            "#BFD8D2",
            Colour.Plum,
            "is",
            (i, x, y) =>
            {
                if (i == 0)
                    CastleBellParts.Bell(
                        c,
                        x,
                        y,
                        .84f,
                        "is",
                        new Pose
                        {
                            Shell = Colour.Marigold,
                            Eyes = "open",
                            Lx = -.5f,
                        },
                        0
                    );
                else
                    GameParts.Ghost(
                        c,
                        x,
                        y + 194,
                        220,
                        320,
                        "#3F2A50",
                        k =>
                        {
                            k.Translate(0, -194);
                            CastleBellParts.Bell(k, 0, 0, .84f, "", new Pose());
                        },
                        0
                    );
            },
            true
        );
        var rope = D("M580 440 Q960 620 1340 440");
        c.Save();
        c.Translate(4, 9);
        Ink(c, rope, "#23163A", 9, .2f);
        c.Restore();
        Cut(c, Strip(rope, 11), Colour.Kraft, 5, Stripes(Colour.Bark, 4, 12, 30, .6f));
        CastleBellParts.Bell(
            c,
            740,
            500,
            .98f,
            "is",
            new Pose
            {
                Shell = Tone(Colour.Marigold, -.06f),
                Eyes = "open",
                Lx = .5f,
            },
            6
        );
        CastleBellParts.Bell(
            c,
            1180,
            500,
            .98f,
            "is",
            new Pose
            {
                Shell = "#E9A24A",
                Eyes = "open",
                Lx = -.5f,
            },
            -6
        );
        CastleBellParts.Bell(
            c,
            960,
            660,
            1.04f,
            "my",
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "wide",
                Mouth = "o",
                Lx = -.7f,
            },
            10
        );
        Props.Pointer(c, 1000, 872, 1.12f, -10);
        Ground(c, 650, 1128, 150);
        CastleBellParts.Trumpet(c, 686, 1010, .9f, -16, Colour.Coral);
        CastleBellParts.Herald.Draw(
            c,
            650,
            1128,
            .92f,
            new Pose
            {
                Shell = "#B98A66",
                Costume = Colour.Coral,
                Eyes = "happy",
                Lx = .4f,
            }
                .Turn("wingR", -70)
                .Turn("wingL", 20)
        );
        Ground(c, 1272, 1128, 150);
        CastleBellParts.Herald.Draw(
            c,
            1272,
            1128,
            .92f,
            new Pose
            {
                Shell = Tone(Colour.Lilac, -.1f),
                Costume = Colour.Plum,
                Eyes = "open",
                Lx = -.6f,
                Ly = -.5f,
            }
                .Turn("wingL", 120)
                .Turn("wingR", -20)
        );
        foreach (var (x, q, k) in new[] { (-20f, 130f, 1), (150f, 80f, 2), (1940f, 140f, 3), (1780f, 80f, 5) })
            Cut(
                c,
                Leafy(x, 1225, q * 1.2f, q * .7f, 9, k),
                k % 2 == 0 ? "#2A2A4C" : "#1F3F4A",
                14,
                Leaves(Colour.Teal, 44, .35f)
            );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c, col: Colour.Teal);
        LampLight(c, W, H, .46f, .2f, .75f);
    }
}
