namespace Corvanta.Look.Games.LetterChoir;

public static partial class ChoirPictures
{
    /// <summary>A leaning palm. 620 × 700.</summary>
    public static void Palm(SKCanvas c, float x, float y, float s, float lean = 1) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 170);
                Cut(
                    c,
                    D(
                        $"M-30 4 Q{lean * 60 - 26} -260 {lean * 150 - 16} -520 H{lean * 150 + 18} Q{lean * 60 + 26} -260 34 4Z"
                    ),
                    Colour.Kraft,
                    8,
                    Stripes(Colour.Bark, 7, 34, 82, .5f)
                );
                At(
                    c,
                    lean * 150,
                    -520,
                    1,
                    () =>
                    {
                        foreach (
                            var (r, l, k) in new[]
                            {
                                (-140f, 230f, -.2f),
                                (140f, 220f, -.25f),
                                (-112f, 330f, -.05f),
                                (108f, 330f, -.1f),
                                (-70f, 280f, .1f),
                                (66f, 280f, .06f),
                                (178f, 130f, .14f),
                            }
                        )
                            At(
                                c,
                                0,
                                0,
                                1,
                                r,
                                () =>
                                    Cut(
                                        c,
                                        D(
                                            $"M-10 0 Q{-l * .26f} {l * .4f} {-l * .06f} {l} L{l * .02f} {l * .86f} L{l * .05f} {l * .96f} L{l * .08f} {l * .76f} L{l * .13f} {l * .84f} L{l * .13f} {l * .6f} L{l * .17f} {l * .66f} Q{l * .14f} {l * .24f} 10 0Z"
                                        ),
                                        Tone(Colour.Moss, k),
                                        7,
                                        (q, b) =>
                                            Ink(
                                                q,
                                                D($"M0 10 Q{-l * .06f} {l * .5f} {-l * .04f} {l * .92f}"),
                                                Tone(Colour.Leaf, .2f),
                                                4,
                                                .6f
                                            )
                                    )
                            );
                        Cut(c, Oval(-18, 14, 26), Colour.Bark, 5);
                        Cut(c, Oval(24, 20, 25), Tone(Colour.Bark, -.2f), 5);
                    }
                );
            }
        );

    /// <summary>A pirate ship far away. 450 × 450.</summary>
    public static void Ship(SKCanvas c, float x, float y, float s, string hull = Colour.Bark) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (var (m, h) in new[] { (-90f, 330f), (60f, 400f) })
                {
                    Cut(c, Strip(D($"M{m} -60 V{-h}"), 10), Colour.Kraft, 4);
                    Cut(
                        c,
                        D(
                            $"M{m - 78} {-h + 70} Q{m} {-h + 44} {m + 78} {-h + 70} Q{m + 110} {-h + 170} {m + 84} {-h + 262} Q{m} {-h + 226} {m - 84} {-h + 262} Q{m - 50} {-h + 160} {m - 78} {-h + 70}Z"
                        ),
                        Colour.Cream,
                        7,
                        Stripes(Colour.Coral, 15, 46, 90, .65f)
                    );
                    Cut(c, Poly(2, m, -h - 6, m + 58, -h + 12, m, -h + 30), Colour.Plum, 3);
                }
                Cut(
                    c,
                    D("M-210 -110 L-150 -96 Q20 -60 190 -100 L236 -140 Q220 10 150 40 H-130 Q-200 0 -210 -110Z"),
                    hull,
                    9,
                    Wood(Colour.Ink, 13, .35f)
                );
                for (int i = 0; i < 4; i++)
                {
                    Cut(c, Oval(-110 + i * 74, -34, 16), Colour.Marigold, 2);
                    Hole(c, Oval(-110 + i * 74, -34, 10), "#3A2540", 3);
                }
            }
        );

    /// <summary>
    /// Colours: turquoise, sand. Moves: Crabs step and carry the plank off; pelican's beak shuts.
    /// </summary>
    [Picture("games/choir-pirates")]
    public static void Pirates(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#7CC4C0", "#E4EBC8", 560);
        Props.Cloud(c, 860, 150, .8f);
        Props.Cloud(c, 1420, 260, 1f);
        Backdrop.Hills(c, "#B4D6C4", 8, 8, null, 500, 480, 540, 540, 540, 470, 420, 470, 500);
        Backdrop.WaveEdge(c, 500, "#4FAFAE", 230, 9, 30, 8, Prints.Ripples(Colour.Cream, 70, .45f));
        Ship(c, 1110, 530, .86f);
        Backdrop.WaveEdge(c, 556, "#3A9C9E", 260, 11, 140, 9, Prints.Ripples(Colour.Cream, 70, .4f));
        Backdrop.WaveEdge(c, 700, "#2F8B8B", 290, 12, 60, 9, Prints.Ripples(Colour.Cream, 80, .4f));
        Backdrop.Hills(c, "#FBE7B8", 12, 12, Flecks(Colour.Kraft, 260, 5, 9), 760, 770, 800, 812, 800, 780, 770, 750);
        Palm(c, 1776, 836, .93f, -1);
        // captain on his post
        Ground(c, 236, 872, 150);
        Cut(c, Poly(8, 186, 660, 286, 660, 296, 872, 176, 872), Colour.Bark, 9, Wood(Colour.Ink, 12, .35f, true));
        Cut(c, Strip(D("M176 716 Q236 744 292 714"), 20), Colour.Cream, 4, Stripes(Colour.Kraft, 6, 16, 30, .7f));
        Cut(c, Box(170, 644, 132, 26, 9), Tone(Colour.Bark, .2f), 5);
        Presenters.Pelican(c, 262, 652, .8f, "boat");
        float y = 958;
        float s = .96f;
        foreach (var (x, e, k) in new[] { (600f, "open", 6f), (950f, "happy", -6f), (1300f, "open", 6f) })
            Presenters.Crab(c, x, y + 152, 1.06f, Colour.Coral, e, k);
        ChoirSeats.Place(c, "barrel", 1286, y + 2, s, "#B98A5E", true);
        ChoirSeats.Member(
            c,
            "barrel",
            620,
            y,
            s,
            "b",
            new Pose
            {
                Shell = Colour.Lilac,
                Costume = Colour.Plum,
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armL", 60)
                .Turn("armR", -60)
        );
        ChoirSeats.Member(
            c,
            "barrel",
            950,
            y,
            s,
            "oa",
            new Pose
            {
                Shell = Colour.Rose,
                Costume = Colour.Teal,
                Eyes = "open",
                Mouth = "open",
                Lx = .7f,
            }
                .Turn("armL", 10)
                .Turn("armR", -80)
        );
        Cut(
            c,
            Poly(8, 440, y - 2, 1470, y - 6, 1466, y + 28, 444, y + 32),
            Colour.Kraft,
            11,
            Wood(Colour.Bark, 9, .45f)
        );
        foreach (float x in new[] { 470f, 785f, 1118f, 1440f })
            Brad(c, x, y + 13, 7);
        ChoirSeats.Member(
            c,
            "barrel",
            1606,
            1040,
            s,
            "t",
            new Pose
            {
                Shell = Colour.Marigold,
                Costume = Colour.Coral,
                Eyes = "wide",
                Mouth = "o",
                Lx = -.8f,
            }
                .Turn("armL", 90)
                .Turn("armR", -90),
            true,
            6
        );
        Props.Pointer(c, 1706, 968, 1.12f, -12);
        Presenters.Chest(
            c,
            172,
            1156,
            .88f,
            () =>
                Bots.Front.Draw(
                    c,
                    6,
                    -96,
                    .98f,
                    new Pose
                    {
                        Shell = Colour.Teal,
                        Eyes = "open",
                        Mouth = "open",
                        Costume = "sailor",
                        Lx = .7f,
                    }
                        .Turn("armR", -110)
                        .Turn("armL", 40)
                )
        );
        Cut(c, Star(1500, 1150, 40, 5, .5f, -70, 10), Colour.Rose, 6, Dots(Colour.Cream, 3, 14, .7f));
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .4f, .3f, .6f);
    }
}
