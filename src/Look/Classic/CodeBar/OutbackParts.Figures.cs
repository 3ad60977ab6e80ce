namespace Corvanta.Look.Classic.CodeBar;

public static partial class OutbackParts
{
    /// <summary>430 high. Joints: body, tail, legL, legR, armL, armR, head, earL, earR.</summary>
    static Figure MakeRoo(bool bilby)
    {
        string F(Pose p) =>
            p.Shell == Colour.Marigold
                ? bilby
                    ? "#9C93BE"
                    : Mix(Colour.Kraft, Colour.Coral, .32f)
                : p.Shell;
        string pale = bilby ? Tone(Colour.Lilac, .75f) : Tone(Colour.Sand, .25f);
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q5 36 0 78"), 28), Tone(F(p), -.12f), 4);
            Cut(c, Join(Oval(0, 90, 21, 22), Strip(D("M0 88 L17 76"), 12)), Tone(F(p), -.42f), 3);
            Brad(c, 0, 0, 5);
        }
        void Leg(SKCanvas c, Pose p, int k)
        {
            Cut(c, Oval(k * 4, -34, 45, 52), Tone(F(p), -.06f), 5);
            Cut(
                c,
                D(
                    $"M{-k * 26} 4 Q{-k * 34} -24 0 -26 Q{k * 62} -26 {k * 84} -6 Q{k * 86} 8 {k * 62} 8 H{-k * 8} Q{-k * 22} 8 {-k * 26} 4Z"
                ),
                Tone(F(p), -.3f),
                4
            );
        }
        void Ear(SKCanvas c, Pose p, int k)
        {
            float l = bilby ? 196 : 122;
            float w = bilby ? 42 : 33;
            Cut(c, Move(Faces.Feather(l, w), 0, 0, 1, 180), F(p), 4);
            Cut(c, Move(Faces.Feather(l * .78f, w * .62f), 0, -8, 1, 180), Colour.Rose, 2);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                30,
                0,
                -4,
                (c, p) =>
                {
                    if (bilby)
                    {
                        Cut(c, Strip(D("M0 0 C50 20 96 -10 128 -52"), 24), Colour.Ink, 4);
                        Cut(c, Strip(D("M112 -30 Q134 -56 140 -92"), 22), Colour.Cream, 3);
                    }
                    else
                        Cut(
                            c,
                            D("M-20 -66 C60 -60 90 24 222 14 C244 14 246 34 224 38 C110 58 10 50 -30 26Z"),
                            Tone(F(p), -.16f),
                            6,
                            Stripes(Tone(F(p), -.3f), 4, 24, 0, .3f)
                        );
                }
            )
            .Add("legL", "root", -56, 0, -1, (c, p) => Leg(c, p, -1))
            .Add("legR", "root", 56, 0, -1, (c, p) => Leg(c, p, 1))
            .Add(
                "body",
                "root",
                0,
                -34,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob("0 -200, 44 -188, 62 -120, 82 -50, 58 8, 0 20, -58 8, -82 -50, -62 -120, -44 -188"),
                        F(p),
                        7,
                        Leaves(Tone(F(p), -.2f), 34, .25f)
                    );
                    Cut(c, Blob(0, -160, 34, -140, 54, -60, 42, 0, 0, 10, -42, 0, -54, -60, -34, -140), pale, 3);
                    if (!bilby)
                    {
                        Cut(
                            c,
                            D("M-54 -66 Q0 -44 54 -66 Q58 8 0 14 Q-58 8 -54 -66Z"),
                            Tone(Colour.Coral, .12f),
                            4,
                            Dots(Colour.Cream, 4, 22, .7f)
                        );
                        Cut(c, Strip(D("M-54 -66 Q0 -44 54 -66"), 11), Colour.Cream, 2);
                    }
                    else
                    {
                        Cut(
                            c,
                            D("M-60 -182 Q0 -148 60 -182 L56 -160 Q0 -124 -56 -160Z"),
                            Colour.Marigold,
                            4,
                            Dots(Colour.Cream, 4, 20, .7f)
                        );
                    }
                }
            )
            .Add("armL", "body", -56, -156, 3, Arm, 26)
            .Add("armR", "body", 56, -156, 4, Arm, -26)
            .Add("earL", "head", -46, -128, 4, (c, p) => Ear(c, p, -1), -20)
            .Add("earR", "head", 46, -128, 4, (c, p) => Ear(c, p, 1), 20)
            .Add(
                "head",
                "body",
                0,
                -186,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        bilby
                            ? Blob(
                                "0 -160, 62 -148, 94 -96, 76 -40, 30 2, 0 12, -30 2, -76 -40, -94 -96, " + "-62 -148"
                            )
                            : Blob(
                                "0 -166, 62 -154, 102 -96, 92 -34, 40 2, 0 8, -40 2, -92 -34, -102 -96, " + "-62 -154"
                            ),
                        F(p),
                        7,
                        Leaves(Tone(F(p), -.2f), 38, .2f)
                    );
                    float x = p.Lx * 7;
                    float y = p.Ly * 6;
                    Cut(c, Blob(0, -160, 26, -146, 22, -112, 0, -92, -22, -112, -26, -146), Tone(F(p), .2f), 2);
                    Cut(
                        c,
                        bilby
                            ? Blob(x, -70 + y, 30 + x, -50 + y, 26 + x, -8, 0 + x, 10, -26 + x, -8, -30 + x, -50 + y)
                            : Oval(x, -32 + y, 56, 39),
                        pale,
                        3
                    );
                    Faces.Blush(c, -68 + x, -46 + y, 14);
                    Faces.Blush(c, 68 + x, -46 + y, 14);
                    Faces.Eye(c, -46 + x, -86 + y, 17, p.Eyes);
                    Faces.Eye(c, 46 + x, -86 + y, 17, p.Eyes);
                    Faces.Lips(c, x, (bilby ? -18 : -26) + y, bilby ? 13 : 18, p.Mouth);
                    Cut(
                        c,
                        Blob(
                            $"{x} {-66 + y}, {18 + x} {-60 + y}, {12 + x} {-46 + y}, {x} {-40 + y}, "
                                + $"{-12 + x} {-46 + y}, {-18 + x} {-60 + y}"
                        ),
                        bilby ? Tone(Colour.Coral, .25f) : Colour.Ink,
                        3,
                        null,
                        .2f
                    );
                    Fill(c, Oval(x - 6, -60 + y, 5, 3.4f), Colour.Cream, .85f);
                }
            );
    }

    /// <summary>
    /// The dancer's robot: rolls on one wheel. Shell = tin, Costume "bilby" = long ears. Same joints as the
    /// animals.
    /// </summary>
    static Figure MakeRobot()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 V62"), 20), Tone(p.Shell, -.25f), 4, Stripes(Tone(p.Shell, .2f), 4, 12, 90, .6f));
            Cut(c, Minus(Oval(0, 78, 22), Poly(2, -9, 82, 9, 82, 16, 112, -16, 112)), Colour.Cream, 3);
            Brad(c, 0, 0, 6);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "wheel",
                "root",
                0,
                -56,
                -1,
                (c, p) =>
                {
                    Cut(c, Oval(0, 0, 56), Colour.Ink, 6);
                    Cut(c, Oval(0, 0, 40), Colour.Cream, 2);
                    for (int i = 0; i < 6; i++)
                        Cut(
                            c,
                            Strip(D($"M0 0 L{34 * MathF.Cos(i * 1.047f + .3f)} {34 * MathF.Sin(i * 1.047f + .3f)}"), 7),
                            Tone(p.Shell, -.2f),
                            1.5f
                        );
                    Brad(c, 0, 0, 9);
                }
            )
            .Add(
                "tail",
                "body",
                40,
                -10,
                -4,
                (c, p) =>
                {
                    Cut(
                        c,
                        Strip(D("M0 0 C70 10 110 -20 150 -70"), 22),
                        Tone(p.Shell, -.3f),
                        4,
                        Stripes(Colour.Cream, 4, 16, 30, .5f)
                    );
                    Cut(c, Oval(154, -78, 18), Colour.Coral, 4);
                }
            )
            .Add(
                "body",
                "root",
                0,
                -74,
                0,
                (c, p) =>
                {
                    Cut(c, D("M-46 0 L-38 26 H38 L46 0Z"), Tone(p.Shell, -.35f), 3);
                    Cut(
                        c,
                        Poly(26, -56, -166, 56, -166, 78, -4, 0, 10, -78, -4),
                        p.Shell,
                        7,
                        Stripes(Tone(p.Shell, .22f), 5, 26, 90, .4f)
                    );
                    Cut(c, D("M-48 -74 H48 L54 -20 Q0 -6 -54 -20Z"), Tone(p.Shell, -.18f), 4);
                    Cut(c, Box(-52, -82, 104, 15, 6), Colour.Cream, 3);
                    for (int i = -1; i <= 1; i++)
                        Cut(
                            c,
                            Oval(i * 30, -112, 10),
                            i == 0 ? Colour.Marigold
                                : i < 0 ? Colour.Coral
                                : Colour.Cream,
                            3
                        );
                    Brad(c, -62, -12, 5);
                    Brad(c, 62, -12, 5);
                }
            )
            .Add("armL", "body", -62, -138, 3, Arm, 26)
            .Add("armR", "body", 62, -138, 4, Arm, -26)
            .Add(
                "earL",
                "head",
                -52,
                -140,
                4,
                (c, p) =>
                {
                    float l = p.Costume == "bilby" ? 170 : 112;
                    Cut(c, Poly(14, -17, 8, -26, -l * .5f, 0, -l, 26, -l * .5f, 17, 8), Tone(p.Shell, -.1f), 4);
                    Cut(c, Poly(8, -8, -6, -13, -l * .5f, 0, -l * .8f, 13, -l * .5f, 8, -6), Colour.Rose, 2);
                    Brad(c, 0, 0, 5);
                },
                -17
            )
            .Add(
                "earR",
                "head",
                52,
                -140,
                4,
                (c, p) =>
                {
                    float l = p.Costume == "bilby" ? 170 : 112;
                    Cut(c, Poly(14, -17, 8, -26, -l * .5f, 0, -l, 26, -l * .5f, 17, 8), Tone(p.Shell, -.1f), 4);
                    Cut(c, Poly(8, -8, -6, -13, -l * .5f, 0, -l * .8f, 13, -l * .5f, 8, -6), Colour.Rose, 2);
                    Brad(c, 0, 0, 5);
                },
                17
            )
            .Add(
                "head",
                "body",
                0,
                -172,
                5,
                (c, p) =>
                {
                    Cut(c, Box(-24, -12, 48, 26, 6), Tone(p.Shell, -.35f), 3);
                    At(c, 0, -150, .9f, () => Faces.Curl(c, Tone(p.Shell, -.2f)));
                    Cut(
                        c,
                        Poly(34, -96, -152, 96, -152, 102, -8, -102, -8),
                        p.Shell,
                        7,
                        Stripes(Tone(p.Shell, .22f), 5, 30, 90, .35f)
                    );
                    Cut(c, Oval(0, -80, 74, 66), Tone(p.Shell, .4f), 3);
                    Hole(
                        c,
                        Oval(0, -80, 63, 55),
                        Colour.Cream,
                        7,
                        () =>
                        {
                            float x = p.Lx * 11;
                            float y = p.Ly * 9 - 80;
                            Faces.Blush(c, x - 42, y + 18, 11);
                            Faces.Blush(c, x + 42, y + 18, 11);
                            Faces.Eye(c, x - 24, y - 5, 14.5f, p.Eyes);
                            Faces.Eye(c, x + 25, y - 5, 14.5f, p.Eyes);
                            Faces.Lips(c, x, y + 22, 11, p.Mouth);
                        }
                    );
                    foreach (int k in new[] { -1, 1 })
                        Brad(c, k * 84, -24, 5);
                }
            );
    }

    /// <summary>
    /// Dance steps 0 to 7: reach, star jump, clap, aeroplane, kick, bow, headstand, hoop. Works on all four
    /// dancers.
    /// </summary>
    public static Pose Dance(int k, string shell = Colour.Marigold, string costume = "")
    {
        var p = new Pose
        {
            Shell = shell,
            Costume = costume,
            Eyes = k is 1 or 4 or 7 ? "happy" : "open",
            Mouth = k == 5 ? "smile" : "open",
        };
        switch (k)
        {
            case 0:
                p.Turn("armL", 100, 1, 1.2f).Turn("armR", -100, 1, 1.2f);
                break;
            case 1:
                p.Turn("armL", 84)
                    .Turn("armR", -84)
                    .Turn("legL", 38, 1, 1, -34, -20)
                    .Turn("legR", -38, 1, 1, 34, -20)
                    .Turn("tail", -34);
                break;
            case 2:
                p.Turn("armL", -78).Turn("armR", 78).Turn("head", 9);
                break;
            case 3:
                p.Turn("body", -20)
                    .Turn("armL", 62, 1, 1.12f)
                    .Turn("armR", -62, 1, 1.12f)
                    .Turn("head", 8)
                    .Turn("tail", 10);
                break;
            case 4:
                p.Turn("legR", -86, 1, 1, 66, -92)
                    .Turn("armL", 88)
                    .Turn("armR", 10)
                    .Turn("body", -16)
                    .Turn("head", 8)
                    .Turn("tail", 20);
                break;
            case 5:
                p.Turn("body", 34).Turn("head", 18).Turn("armL", 40).Turn("armR", 26).Turn("earL", 14).Turn("earR", 14);
                p.Ly = .5f;
                break;
            case 6:
                p.Turn("root", 180, 1, 1, 0, -404)
                    .Turn("armL", 108, 1, 1.2f)
                    .Turn("armR", -108, 1, 1.2f)
                    .Turn("earL", -34)
                    .Turn("earR", 34)
                    .Turn("legL", 22)
                    .Turn("legR", -22);
                break;
            default:
                p.Turn("armL", 66).Turn("armR", 46).Turn("body", 7).Turn("head", -10).Turn("tail", -14);
                break;
        }
        return p;
    }
}
