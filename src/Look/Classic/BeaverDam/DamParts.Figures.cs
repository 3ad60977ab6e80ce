namespace Corvanta.Look.Classic.BeaverDam;

public static partial class DamParts
{
    static Figure MakeBeaver()
    {
        const string fur = "#9A6442";
        string d = Tone(fur, -.2f);
        void Arm(SKCanvas c, Pose p)
        {
            bool f = p.Costume == "frank";
            Cut(
                c,
                Strip(D("M0 0 Q10 28 2 54"), 30),
                f ? Colour.Coral : fur,
                4,
                f ? Check(Colour.Plum, 16, .45f) : null
            );
            Cut(c, Join(Oval(2, 66, 18, 18), Strip(D("M6 60 L20 70"), 11)), d, 3);
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                54,
                -10,
                -3,
                (c, p) =>
                {
                    Cut(
                        c,
                        D("M-10 14 C40 30 90 20 132 -30 C170 -80 130 -128 92 -104 C50 -76 30 -30 -10 -14Z"),
                        "#6B4638",
                        6,
                        Both(Stripes("#8A604B", 4, 20, 36, .7f), Stripes("#8A604B", 4, 20, -44, .7f))
                    );
                }
            )
            .Add(
                "legs",
                "root",
                0,
                0,
                1,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Join(Oval(k * 42, -12, 38, 18), Oval(k * 68, -8, 14, 12)), d, 4);
                }
            )
            .Add(
                "body",
                "root",
                0,
                -14,
                0,
                (c, p) =>
                {
                    var b = Blob(0, -142, 54, -126, 82, -58, 70, -4, 0, 10, -70, -4, -82, -58, -54, -126);
                    if (p.Costume == "frank")
                    {
                        Cut(c, b, Colour.Coral, 6, Check(Colour.Plum, 32, .42f));
                        foreach (int k in new[] { -1, 1 })
                            Cut(c, Strip(Line(k * 34, -132, k * 40, -40), 13), Colour.Marigold, 3);
                        Cut(
                            c,
                            And(b, Box(-120, -58, 240, 90, 0)),
                            Colour.Teal,
                            4,
                            Stripes(Tone(Colour.Teal, .2f), 3, 14, 0, .4f)
                        );
                    }
                    else
                    {
                        Cut(c, b, fur, 6, Leaves(d, 28, .3f));
                        Cut(c, Oval(0, -52, 52, 56), "#D9A878", 3);
                    }
                }
            )
            .Add("armL", "body", -64, -104, 4, Arm, 20)
            .Add("armR", "body", 64, -104, 5, Arm, -20)
            .Add(
                "head",
                "body",
                0,
                -122,
                6,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 76, -114, 29), fur, 5);
                        Cut(c, Oval(k * 77, -112, 16), Colour.Rose, 2);
                    }
                    Cut(
                        c,
                        Blob("0 -142, 64 -130, 100 -72, 106 -22, 60 6, 0 12, -60 6, -106 -22, -100 -72, " + "-64 -130"),
                        fur,
                        6,
                        Leaves(d, 30, .25f)
                    );
                    float x = p.Lx * 7;
                    float y = p.Ly * 5;
                    Faces.Blush(c, x - 78, y - 34, 15);
                    Faces.Blush(c, x + 78, y - 34, 15);
                    Faces.Eye(c, x - 42, y - 70, 17, p.Eyes);
                    Faces.Eye(c, x + 42, y - 70, 17, p.Eyes);
                    if (p.Mouth is "open" or "o")
                    {
                        Cut(
                            c,
                            D(
                                $"M{x - 28} {y - 16} H{x + 28} Q{x + 30} {y + 22} {x} {y + 24} Q{x - 30} {y + 22} {x - 28} {y - 16}Z"
                            ),
                            "#7A2B3C",
                            1,
                            null,
                            0
                        );
                        Fill(c, Oval(x, y + 14, 13, 7), Colour.Coral);
                    }
                    Cut(
                        c,
                        Poly(4, x - 15, y - 18, x + 15, y - 18, x + 14, y + 10, x - 14, y + 10),
                        Colour.Cream,
                        2,
                        null,
                        .2f
                    );
                    Ink(c, Line(x, y - 12, x, y + 8), Colour.Kraft, 2.4f);
                    Cut(c, Join(Oval(x - 24, y - 28, 32, 22), Oval(x + 24, y - 28, 32, 22)), "#D9A878", 3);
                    Cut(c, Blob(x, y - 32, x + 22, y - 46, x, y - 56, x - 22, y - 46), Colour.Ink, 3, null, .2f);
                    Fill(c, Oval(x - 7, y - 49, 6, 4), Colour.Cream, .7f);
                    if (p.Costume == "barbara")
                    {
                        Cut(
                            c,
                            D("M-96 -84 Q-70 -158 0 -160 Q70 -158 96 -84 Q50 -124 0 -124 Q-50 -124 -96 -84Z"),
                            Colour.Marigold,
                            5,
                            Dots(Colour.Cream, 6, 26)
                        );
                        Cut(
                            c,
                            Blob(-8, -158, -44, -196, -58, -160, -26, -146),
                            Colour.Marigold,
                            4,
                            Dots(Colour.Cream, 5, 20)
                        );
                        Cut(
                            c,
                            Blob(8, -158, 40, -200, 58, -164, 26, -146),
                            Tone(Colour.Marigold, -.12f),
                            4,
                            Dots(Colour.Cream, 5, 20)
                        );
                        Cut(c, Oval(0, -154, 15), Colour.Marigold, 3);
                        At(
                            c,
                            96,
                            -98,
                            1,
                            -34,
                            () =>
                            {
                                Cut(c, Box(-14, -8, 74, 15, 3), Colour.Teal, 3);
                                Cut(c, Poly(1, 60, -8, 60, 7, 80, 0), Colour.Cream, 1);
                                Cut(c, Box(-18, -8, 14, 15, 3), Colour.Coral, 1);
                            }
                        );
                    }
                    if (p.Costume == "frank")
                    {
                        Cut(
                            c,
                            D("M-88 -84 Q-80 -170 0 -172 Q80 -170 88 -84 Q0 -116 -88 -84Z"),
                            Colour.Teal,
                            5,
                            Stripes(Tone(Colour.Teal, .25f), 7, 20, 0, .5f)
                        );
                        Cut(
                            c,
                            D("M-94 -74 Q0 -112 94 -74 L92 -102 Q0 -140 -92 -102Z"),
                            Tone(Colour.Teal, -.2f),
                            4,
                            Stripes(Tone(Colour.Teal, .1f), 5, 13, 0, .5f)
                        );
                        Cut(c, Leafy(0, -178, 24, 22, 9, 3), Colour.Cream, 4);
                    }
                }
            );
    }

    static Figure MakeSkunk()
    {
        string k = Tone(Colour.Ink, .14f);
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "root",
                40,
                -30,
                -3,
                (c, p) =>
                {
                    Cut(
                        c,
                        D(
                            "M-20 20 C60 30 130 -20 120 -130 C114 -210 30 -240 -6 -190 C20 -196 50 -170 44 -120 C38 -70 10 -40 -30 -20Z"
                        ),
                        k,
                        7,
                        Leaves(Tone(k, .2f), 26, .4f)
                    );
                    Cut(
                        c,
                        D(
                            "M10 2 C70 0 104 -40 96 -126 C90 -184 50 -206 22 -200 C60 -190 74 -160 68 -116 C62 -62 40 -30 -6 -10Z"
                        ),
                        Colour.Cream,
                        3
                    );
                }
            )
            .Add(
                "body",
                "root",
                0,
                -6,
                0,
                (c, p) =>
                {
                    foreach (int u in new[] { -1, 1 })
                        Cut(c, Oval(u * 26, -2, 22, 12), Tone(k, .1f), 3);
                    Cut(c, Blob(0, -96, 40, -84, 54, -34, 44, 0, 0, 6, -44, 0, -54, -34, -40, -84), k, 6);
                    Cut(c, Oval(0, -34, 30, 36), Tone(k, .3f), 2);
                }
            )
            .Add(
                "armL",
                "body",
                -40,
                -66,
                3,
                (c, p) =>
                {
                    Cut(c, Strip(Line(0, 0, 2, 36), 19), k, 3);
                    Cut(c, Oval(2, 42, 12), Tone(k, .3f), 2);
                },
                24
            )
            .Add(
                "armR",
                "body",
                40,
                -66,
                3,
                (c, p) =>
                {
                    Cut(c, Strip(Line(0, 0, -2, 36), 19), k, 3);
                    Cut(c, Oval(-2, 42, 12), Tone(k, .3f), 2);
                },
                -24
            )
            .Add(
                "head",
                "body",
                0,
                -78,
                4,
                (c, p) =>
                {
                    foreach (int u in new[] { -1, 1 })
                    {
                        Cut(c, Oval(u * 54, -78, 20), k, 4);
                        Cut(c, Oval(u * 54, -77, 10), Colour.Rose, 1.5f);
                    }
                    Cut(
                        c,
                        Blob(0, -98, 52, -88, 76, -44, 72, -10, 30, 8, 0, 12, -30, 8, -72, -10, -76, -44, -52, -88),
                        k,
                        6
                    );
                    Cut(c, D("M-14 -98 Q0 -106 14 -98 L9 -46 Q0 -30 -9 -46Z"), Colour.Cream, 2);
                    foreach (int u in new[] { -1, 1 })
                        Cut(c, Oval(u * 33, -36, 23, 25), Colour.Cream, 2);
                    Cut(c, Oval(0, -14, 22, 15), Colour.Cream, 2);
                    Faces.Blush(c, -56, -14, 11);
                    Faces.Blush(c, 56, -14, 11);
                    Faces.Eye(c, -31 + p.Lx * 5, -36, 13, p.Eyes);
                    Faces.Eye(c, 31 + p.Lx * 5, -36, 13, p.Eyes);
                    Cut(c, Oval(0, -22, 9, 7), Colour.Coral, 2, null, .2f);
                    Faces.Lips(c, 0, -8, 9, p.Mouth);
                }
            );
    }
}
