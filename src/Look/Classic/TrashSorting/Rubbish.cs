namespace Corvanta.Look.Classic.TrashSorting;

/// <summary>
/// 45 pieces of rubbish in five classes; each can be recoloured for sorting by colour. About 120 wide, foot
/// at (0, 0).
/// </summary>
public static class Rubbish
{
    static void Paste(SKCanvas c, SKPath p, string col, float l = 4, Print? pr = null) => Cut(c, p, col, l, pr, .8f);

    public const string PaperKind = "paper";
    public const string Plastic = "plastic";
    public const string Glass = "glass";
    public const string Metal = "metal";
    public const string Food = "food";
    public static readonly IReadOnlyDictionary<string, (string Kind, string Col, Action<SKCanvas, string> Draw)> All =
        new Dictionary<string, (string, string, Action<SKCanvas, string>)>
        {
            ["newspaper"] = (
                PaperKind,
                "#D9D3CE",
                (c, colour) =>
                    At(
                        c,
                        0,
                        -44,
                        1,
                        -4,
                        () =>
                        {
                            Paste(c, Poly(3, -62, -34, 58, -44, 62, 34, -58, 44), colour, 5);
                            Word(c, "News", -4, -10, 34, Colour.Ink, lift: .6f);
                            for (int i = 0; i < 3; i++)
                                Ink(c, Line(-46, 8 + i * 11, 4, 5 + i * 11), Colour.Plum, 4, .5f);
                            Paste(c, Box(14, 0, 36, 28, 3), Tone(colour, -.3f), 1);
                        }
                    )
            ),
            ["box"] = (
                PaperKind,
                Colour.Kraft,
                (c, colour) =>
                {
                    Paste(c, Poly(4, -60, -70, -84, -96, -30, -92, -4, -70), Tone(colour, .14f), 4);
                    Paste(c, Poly(4, 60, -70, 82, -98, 30, -92, 4, -70), Tone(colour, .08f), 4);
                    Paste(c, Box(-62, -72, 124, 72, 4), colour, 6);
                    Paste(c, Box(-13, -72, 26, 34, 2), Colour.Sand, 1.5f);
                }
            ),
            ["letter"] = (
                PaperKind,
                Colour.Cream,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -40,
                        1,
                        7,
                        () =>
                        {
                            Paste(c, Box(-58, -38, 116, 76, 5), colour, 5);
                            Paste(c, Poly(5, -56, -36, 56, -36, 0, 12), Tone(colour, -.1f), 3);
                            Paste(c, Oval(0, 6, 12), Colour.Coral, 2);
                        }
                    )
            ),
            ["egg box"] = (
                PaperKind,
                "#A9A0B8",
                (c, colour) =>
                {
                    Paste(
                        c,
                        D("M-72 -40 q18 -26 36 0 q18 -26 36 0 q18 -26 36 0 L72 0 H-72Z"),
                        colour,
                        5,
                        Flecks(Colour.Cream, 24, 5)
                    );
                    Paste(c, Box(-76, -24, 152, 24, 7), Tone(colour, .15f), 4);
                }
            ),
            ["paper bag"] = (
                PaperKind,
                Tone(Colour.Kraft, .2f),
                (c, colour) =>
                {
                    Paste(
                        c,
                        Poly(4, -42, -104, -28, -94, -14, -104, 0, -94, 14, -104, 28, -94, 42, -104, 46, 0, -46, 0),
                        colour,
                        6,
                        (q, b) =>
                            Ink(q, D("M-30 -80 L-12 -30 L-34 0 M20 -90 L8 -50 L34 -10"), Tone(colour, -.3f), 3, .5f)
                    );
                }
            ),
            ["paper cup"] = (
                PaperKind,
                Colour.Coral,
                (c, colour) =>
                {
                    Paste(c, Poly(6, -42, -94, 42, -94, 28, 0, -28, 0), Colour.Cream, 6);
                    Paste(c, Poly(2, -37, -64, 37, -64, 31, -24, -31, -24), colour, 2);
                    Paste(c, Box(-46, -104, 92, 17, 7), Tone(colour, -.25f), 3);
                }
            ),
            ["tube"] = (
                PaperKind,
                "#C99A6A",
                (c, colour) =>
                    At(
                        c,
                        0,
                        -34,
                        1,
                        -10,
                        () =>
                        {
                            Paste(c, Box(-62, -27, 118, 54, 8), colour, 5, Stripes(Tone(colour, -.2f), 4, 22, 40, .6f));
                            Paste(c, Oval(56, 0, 14, 27), Tone(colour, .25f), 2);
                            Hole(c, Oval(56, 0, 8, 18), Tone(colour, -.45f), 3);
                        }
                    )
            ),
            ["gift paper"] = (
                PaperKind,
                Colour.Rose,
                (c, colour) =>
                {
                    Paste(
                        c,
                        Blob(-50, -20, -58, -60, -24, -92, 24, -88, 54, -54, 44, -12, 4, 0),
                        colour,
                        6,
                        Both(
                            Dots(Colour.Cream, 6, 28, .9f),
                            (q, b) =>
                                Ink(
                                    q,
                                    D("M-40 -40 L-6 -56 L20 -30 M-6 -56 L4 -84 M20 -30 L44 -46"),
                                    Tone(colour, -.3f),
                                    3,
                                    .6f
                                )
                        )
                    );
                }
            ),
            ["magazine"] = (
                PaperKind,
                Colour.Teal,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -58,
                        1,
                        8,
                        () =>
                        {
                            Paste(c, Box(-42, -54, 90, 110, 4), Colour.Cream, 5);
                            Paste(c, Box(-48, -56, 90, 110, 4), colour, 3);
                            Paste(c, Star(-4, 6, 27), Colour.Marigold, 2);
                            Paste(c, Box(-38, -46, 70, 17, 4), Colour.Cream, 1);
                        }
                    )
            ),
            ["water bottle"] = (
                Plastic,
                "#8FCBD6",
                (c, colour) =>
                {
                    Paste(
                        c,
                        D(
                            "M-28 0 V-30 Q-22 -38 -28 -48 V-78 Q-28 -96 -11 -104 V-116 H11 V-104 Q28 -96 28 -78 V-48 Q22 -38 28 -30 V0 Q0 7 -28 0Z"
                        ),
                        colour,
                        6,
                        Stripes(Tone(colour, .4f), 5, 17, 90, .5f)
                    );
                    Paste(c, Box(-15, -132, 30, 19, 5), Colour.Coral, 3);
                }
            ),
            ["yoghurt cup"] = (
                Plastic,
                Colour.Rose,
                (c, colour) =>
                {
                    Paste(c, Poly(7, -46, -78, 46, -78, 32, 0, -32, 0), Colour.Cream, 5);
                    Paste(c, Poly(2, -43, -60, 43, -60, 36, -20, -36, -20), colour, 2);
                    Paste(c, D("M-50 -82 H50 Q70 -104 40 -112 Q-10 -104 -50 -82Z"), "#C9C3D2", 4);
                }
            ),
            ["straw"] = (
                Plastic,
                Colour.Coral,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -50,
                        1,
                        () =>
                            Paste(
                                c,
                                Strip(D("M-30 62 L0 -34 L44 -52"), 15),
                                Colour.Cream,
                                4,
                                Stripes(colour, 8, 18, 20, .95f)
                            )
                    )
            ),
            ["carrier bag"] = (
                Plastic,
                Colour.Marigold,
                (c, colour) =>
                {
                    Paste(
                        c,
                        Minus(
                            D(
                                "M-54 0 Q-62 -50 -48 -82 L-38 -122 L-18 -120 L-12 -84 H12 L18 -120 L38 -122 L48 -82 Q62 -50 54 0 Q0 9 -54 0Z"
                            ),
                            new SKPath()
                        ),
                        colour,
                        6
                    );
                    Paste(c, Oval(0, -42, 23), Colour.Cream, 2);
                    Paste(c, Oval(0, -42, 12), Tone(colour, -.2f), 1.5f);
                }
            ),
            ["toothbrush"] = (
                Plastic,
                Colour.Leaf,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -26,
                        1,
                        -12,
                        () =>
                        {
                            Paste(c, Box(-68, -9, 136, 18, 9), colour, 5);
                            Paste(c, D("M30 -9 l4 -22 l7 16 l6 -20 l6 18 l8 -14 l2 22Z"), Colour.Cream, 3);
                        }
                    )
            ),
            ["broken duck"] = (
                Plastic,
                Colour.Marigold,
                (c, colour) =>
                {
                    Paste(c, Blob(-54, -34, -40, -58, 0, -46, 40, -50, 66, -62, 54, -12, 0, 0, -44, -6), colour, 6);
                    Paste(c, Oval(-22, -76, 32, 30), colour, 5);
                    Paste(c, Poly(5, -50, -78, -76, -68, -50, -60), Colour.Coral, 3);
                    Faces.Eye(c, -30, -80, 6, "shut");
                    Paste(c, Box(8, -42, 40, 13, 3), Colour.Cream, 2);
                    Paste(c, Box(21, -55, 13, 40, 3), Colour.Cream, 2);
                }
            ),
            ["shampoo"] = (
                Plastic,
                Colour.Lilac,
                (c, colour) =>
                {
                    Paste(c, Box(-32, -96, 64, 96, 20), colour, 6);
                    Paste(c, Box(-16, -118, 32, 26, 5), Tone(colour, -.35f), 3);
                    Paste(c, Oval(0, -46, 20, 24), Colour.Cream, 2);
                }
            ),
            ["canister"] = (
                Plastic,
                Colour.Teal,
                (c, colour) =>
                {
                    Paste(
                        c,
                        Minus(Poly(14, -50, -100, 22, -100, 50, -74, 50, 0, -50, 0), Box(-34, -88, 44, 20, 9)),
                        colour,
                        6
                    );
                    Paste(c, Box(22, -116, 30, 28, 5), Colour.Coral, 3);
                    Paste(c, Oval(0, -34, 19), Colour.Cream, 2);
                }
            ),
            ["fork"] = (
                Plastic,
                Colour.Cream,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -56,
                        1,
                        24,
                        () =>
                            Paste(
                                c,
                                Join(
                                    Box(-8, -10, 16, 70, 7),
                                    Box(-24, -30, 48, 28, 12),
                                    Box(-24, -62, 10, 44, 4),
                                    Box(-5, -62, 10, 44, 4),
                                    Box(14, -62, 10, 44, 4)
                                ),
                                colour,
                                5
                            )
                    )
            ),
            ["jam jar"] = (
                Glass,
                "#A8D5CB",
                (c, colour) =>
                {
                    Paste(c, Box(-42, -92, 84, 92, 18), colour, 6);
                    Paste(c, Box(-30, -80, 13, 58, 6), Colour.Cream, 0);
                    Paste(
                        c,
                        D("M-40 -24 Q0 -44 40 -24 V-12 Q40 -2 26 -2 H-26 Q-40 -2 -40 -12Z"),
                        Tone(Colour.Coral, -.1f),
                        1.5f
                    );
                    Paste(c, Box(-38, -104, 76, 17, 6), Tone(colour, -.2f), 3);
                }
            ),
            ["green bottle"] = (
                Glass,
                "#5E9C6A",
                (c, colour) =>
                {
                    Paste(c, D("M-28 0 V-58 Q-28 -80 -10 -92 V-128 H10 V-92 Q28 -80 28 -58 V0 Q0 6 -28 0Z"), colour, 6);
                    Paste(c, Box(-19, -60, 8, 46, 4), Colour.Cream, 0);
                    Paste(c, Box(-13, -134, 26, 13, 4), Tone(colour, -.25f), 3);
                    Paste(c, Box(-8, -54, 36, 32, 3), Colour.Sand, 1.5f);
                }
            ),
            ["honey jar"] = (
                Glass,
                "#B9DDE6",
                (c, colour) =>
                {
                    Paste(c, D("M-32 0 Q-54 -6 -54 -42 Q-54 -76 -34 -84 H34 Q54 -76 54 -42 Q54 -6 32 0Z"), colour, 6);
                    Paste(c, D("M-49 -46 Q0 -58 49 -46 Q50 -10 30 -5 H-30 Q-50 -10 -49 -46Z"), Colour.Marigold, 1.5f);
                    Paste(c, Poly(2, -11, -42, 11, -42, 21, -26, 11, -10, -11, -10, -21, -26), Colour.Cream, 1.5f);
                    Paste(c, Box(-39, -100, 78, 20, 8), Tone(colour, -.25f), 3);
                }
            ),
            ["vase"] = (
                Glass,
                Colour.Lilac,
                (c, colour) =>
                {
                    Paste(
                        c,
                        D(
                            "M-22 -118 H22 Q14 -92 24 -74 Q52 -56 44 -20 Q38 0 18 0 H-18 Q-38 0 -44 -20 Q-52 -56 -24 -74 Q-14 -92 -22 -118Z"
                        ),
                        colour,
                        6,
                        Stripes(Tone(colour, .35f), 7, 26, 90, .6f)
                    );
                    Ink(c, D("M12 -112 L0 -84 L16 -62 L6 -34"), Tone(colour, -.45f), 4);
                }
            ),
            ["perfume"] = (
                Glass,
                Colour.Rose,
                (c, colour) =>
                {
                    Paste(c, Poly(16, -44, -70, 44, -70, 50, 0, -50, 0), colour, 6);
                    Paste(c, Box(-11, -86, 22, 20, 3), Colour.Marigold, 3);
                    Paste(c, Oval(0, -98, 17), Tone(colour, -.2f), 4);
                    Paste(c, Poly(7, -20, -50, 20, -50, 24, -18, -24, -18), Colour.Cream, 1.5f);
                }
            ),
            ["marble"] = (
                Glass,
                Colour.Teal,
                (c, colour) =>
                {
                    Paste(c, Oval(0, -42, 42), colour, 6);
                    Paste(c, D("M-30 -50 Q0 -84 32 -50 Q10 -36 -8 -16 Q-10 -40 -30 -50Z"), Colour.Marigold, 1);
                    Fill(c, Oval(-15, -60, 9, 7), Colour.Cream, .9f);
                }
            ),
            ["sauce bottle"] = (
                Glass,
                "#C5E1E4",
                (c, colour) =>
                {
                    Paste(c, D("M-25 0 V-64 Q-25 -80 -11 -94 V-124 H11 V-94 Q25 -80 25 -64 V0 Q0 6 -25 0Z"), colour, 6);
                    Paste(c, D("M-21 -52 Q0 -60 21 -52 V-5 Q0 0 -21 -5Z"), Colour.Coral, 1.5f);
                    Paste(c, Oval(0, -28, 14), Colour.Cream, 1.5f);
                    Paste(c, Box(-14, -140, 28, 22, 5), Tone(Colour.Coral, -.2f), 3);
                }
            ),
            ["milk bottle"] = (
                Glass,
                "#E9F1EE",
                (c, colour) =>
                {
                    Paste(c, D("M-30 0 V-64 Q-30 -84 -15 -96 V-118 H15 V-96 Q30 -84 30 -64 V0 Q0 6 -30 0Z"), colour, 6);
                    Paste(c, Box(-19, -126, 38, 13, 5), "#C9C3D2", 3);
                    Paste(c, D("M-28 -34 Q0 -44 28 -34 V-4 Q0 4 -28 -4Z"), "#FFFDF4", 1);
                }
            ),
            ["pickle jar"] = (
                Glass,
                "#CFE3C4",
                (c, colour) =>
                {
                    Paste(c, Box(-40, -112, 80, 112, 16), colour, 6);
                    foreach (var (x, turn) in new[] { (-20f, -6f), (3f, 4f), (25f, -3f) })
                        At(c, x, -46, 1, turn, () => Paste(c, Box(-10, -34, 20, 70, 10), "#6E9B4C", 1.5f));
                    Paste(c, Box(-37, -126, 74, 20, 6), Tone(colour, -.3f), 3);
                }
            ),
            ["drink can"] = (
                Metal,
                Colour.Coral,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -52,
                        1,
                        10,
                        () =>
                        {
                            Paste(
                                c,
                                D("M-30 -46 Q0 -56 30 -46 L24 -6 L32 44 Q0 54 -32 44 L-22 0Z"),
                                colour,
                                6,
                                Stripes(Colour.Cream, 13, 50, 62, .8f)
                            );
                            Paste(c, Oval(0, -47, 30, 8), "#C9C3D2", 2);
                        }
                    )
            ),
            ["food tin"] = (
                Metal,
                Colour.Teal,
                (c, colour) =>
                {
                    Paste(c, Oval(14, -108, 38, 17), "#D8D3E0", 4);
                    Paste(c, Box(-38, -90, 76, 90, 7), "#B9AFC8", 6, Stripes(Colour.Cream, 3, 12, 90, .5f));
                    Paste(c, Box(-39, -72, 78, 56, 2), colour, 3);
                    Paste(c, Oval(0, -44, 18), Colour.Cream, 2);
                }
            ),
            ["spoon"] = (
                Metal,
                "#C9C3D2",
                (c, colour) =>
                    At(
                        c,
                        0,
                        -58,
                        1,
                        -22,
                        () =>
                        {
                            Paste(c, Join(Strip(D("M0 -10 Q10 20 -4 56"), 13), Oval(0, -34, 23, 30)), colour, 5);
                            Fill(c, Oval(-7, -40, 7, 12), Colour.Cream, .8f);
                        }
                    )
            ),
            ["key"] = (
                Metal,
                Colour.Marigold,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -36,
                        1,
                        -14,
                        () =>
                            Paste(
                                c,
                                Join(
                                    Minus(Oval(-40, 0, 29), Oval(-40, 0, 13)),
                                    Box(-14, -8, 84, 16, 4),
                                    Box(34, 4, 13, 25, 3),
                                    Box(56, 4, 13, 20, 3)
                                ),
                                colour,
                                5
                            )
                    )
            ),
            ["bolt"] = (
                Metal,
                "#A59CB8",
                (c, colour) =>
                    At(
                        c,
                        0,
                        -48,
                        1,
                        26,
                        () =>
                        {
                            Paste(
                                c,
                                Box(-15, -30, 30, 74, 4),
                                Tone(colour, .2f),
                                5,
                                Stripes(Tone(colour, -.3f), 4, 11, 80, .7f)
                            );
                            Paste(c, Poly(5, -34, -48, 34, -48, 40, -36, 34, -22, -34, -22, -40, -36), colour, 4);
                        }
                    )
            ),
            ["foil"] = (
                Metal,
                "#D5D0DC",
                (c, colour) =>
                {
                    Paste(
                        c,
                        Poly(5, -46, -16, -54, -54, -22, -82, 16, -88, 50, -60, 52, -22, 22, 0, -18, 0),
                        colour,
                        6,
                        (q, b) =>
                        {
                            Fill(q, Poly(1, -22, -82, 6, -50, -40, -44), Colour.Cream, .8f);
                            Fill(q, Poly(1, 6, -50, 50, -60, 26, -20), "#A59CB8", .7f);
                            Fill(q, Poly(1, -40, -44, 6, -50, -10, -8), "#BDB4C8", .8f);
                        }
                    );
                }
            ),
            ["crown cap"] = (
                Metal,
                Colour.Leaf,
                (c, colour) =>
                {
                    Paste(c, Scallop(0, -40, 42, 19, .07f), colour, 5);
                    Paste(c, Oval(0, -40, 29), Tone(colour, .25f), 2);
                    Paste(c, Star(0, -39, 19), Colour.Cream, 2);
                }
            ),
            ["spring"] = (
                Metal,
                "#B2A8C2",
                (c, colour) =>
                {
                    for (int i = 0; i < 6; i++)
                        Paste(
                            c,
                            Strip(D($"M-28 {-14 - i * 16} Q0 {-2 - i * 16} 28 {-20 - i * 16}"), 9),
                            Tone(colour, i % 2 * .2f - .05f),
                            3
                        );
                }
            ),
            ["old pot"] = (
                Metal,
                "#7F76A0",
                (c, colour) =>
                {
                    Paste(c, Strip(D("M-70 -52 H70"), 13), Tone(colour, -.25f), 4);
                    Paste(c, D("M-54 -64 H54 V-18 Q52 0 30 0 H-30 Q-52 0 -54 -18Z"), colour, 6);
                    Paste(c, Box(-60, -74, 120, 15, 7), Tone(colour, .2f), 3);
                    Hole(c, Oval(14, -30, 10, 8), Tone(colour, -.45f), 3);
                }
            ),
            ["apple core"] = (
                Food,
                Colour.Coral,
                (c, colour) =>
                {
                    Paste(
                        c,
                        D("M-34 -98 Q0 -114 34 -98 Q10 -62 30 -14 Q0 -2 -30 -14 Q-10 -62 -34 -98Z"),
                        Colour.Cream,
                        5
                    );
                    Paste(c, D("M-36 -100 Q0 -118 36 -100 Q26 -84 0 -86 Q-26 -84 -36 -100Z"), colour, 3);
                    Paste(c, D("M-30 -16 Q0 -28 30 -16 Q24 0 0 0 Q-24 0 -30 -16Z"), colour, 3);
                    foreach (int j in new[] { -5, 6 })
                        Fill(c, Oval(j, -56 + j, 4, 7), Colour.Bark);
                    Paste(c, Strip(D("M0 -104 q3 -12 11 -17"), 6), Colour.Bark, 2);
                }
            ),
            ["banana peel"] = (
                Food,
                Colour.Marigold,
                (c, colour) =>
                {
                    foreach (
                        var (d, t) in new[]
                        {
                            ("M-6 -92 Q-30 -50 -76 -8 Q-84 2 -66 4 Q-20 -10 8 -70Z", -.1f),
                            ("M6 -92 Q30 -50 76 -8 Q84 2 66 4 Q20 -10 -8 -70Z", 0f),
                            ("M-14 -92 Q-20 -40 -6 0 Q6 4 12 -4 Q20 -50 14 -92Z", .14f),
                        }
                    )
                        Paste(c, D(d), Tone(colour, t), 4);
                    Paste(c, Box(-8, -112, 16, 26, 5), Colour.Bark, 3);
                }
            ),
            ["fish bone"] = (
                Food,
                Colour.Cream,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -40,
                        1,
                        -8,
                        () =>
                        {
                            Paste(c, Strip(D("M-30 0 H52"), 8), colour, 4);
                            for (int i = 0; i < 4; i++)
                                Paste(
                                    c,
                                    Strip(
                                        D(
                                            $"M{-8 + i * 15} {-25 + i * 4} L{-14 + i * 15} 0 L{-8 + i * 15} {25 - i * 4}"
                                        ),
                                        7
                                    ),
                                    colour,
                                    3
                                );
                            Paste(c, D("M-26 -26 Q-68 -24 -76 2 Q-66 26 -26 26 Q-14 0 -26 -26Z"), colour, 4);
                            Paste(c, Poly(4, 46, 0, 74, -25, 66, 0, 74, 25), colour, 4);
                            Faces.Eye(c, -50, -4, 6, "shut");
                        }
                    )
            ),
            ["egg shell"] = (
                Food,
                "#F0DDC4",
                (c, colour) =>
                {
                    Paste(
                        c,
                        D("M-44 -50 L-26 -36 L-12 -54 L4 -36 L20 -56 L44 -48 Q44 0 0 0 Q-44 0 -44 -50Z"),
                        colour,
                        6,
                        Flecks(Colour.Kraft, 12, 4)
                    );
                }
            ),
            ["leaf"] = (
                Food,
                Colour.Leaf,
                (c, colour) =>
                    At(
                        c,
                        0,
                        -44,
                        1,
                        () =>
                            Paste(
                                c,
                                D("M-64 40 Q-70 -40 10 -52 Q56 -58 66 -46 Q64 30 -14 40 Q-42 42 -56 34Z"),
                                colour,
                                5,
                                (q, b) =>
                                    Ink(
                                        q,
                                        D("M-62 38 Q-10 10 52 -40 M-20 18 l-6 -34 M4 4 l36 6"),
                                        Tone(colour, -.35f),
                                        5,
                                        .7f
                                    )
                            )
                    )
            ),
            ["tea bag"] = (
                Food,
                "#B98A62",
                (c, colour) =>
                {
                    Paste(c, Strip(D("M0 -60 Q10 -100 44 -96"), 4), Colour.Cream, 2);
                    Paste(c, Box(34, -112, 32, 30, 4), Colour.Moss, 3);
                    Paste(c, Poly(8, -26, -64, 26, -64, 38, -50, 38, 0, -38, 0, -38, -50), Tone(Colour.Sand, .2f), 5);
                    Paste(c, Box(-26, -36, 52, 30, 5), colour, 1.5f, Flecks(Colour.Bark, 14, 5));
                }
            ),
            ["carrot top"] = (
                Food,
                "#EE8A3C",
                (c, colour) =>
                {
                    foreach (var a in new[] { 150f, 180f, 210f })
                        Paste(c, Move(Faces.Feather(76, 13), 0, -36, 1, a), a == 180 ? Colour.Leaf : Colour.Moss, 3);
                    Paste(
                        c,
                        D("M-32 -40 Q0 -56 32 -40 Q32 -16 20 -2 L6 -10 L-4 0 L-20 -6 Q-32 -20 -32 -40Z"),
                        colour,
                        5
                    );
                }
            ),
            ["crust"] = (
                Food,
                "#C98550",
                (c, colour) =>
                {
                    Paste(
                        c,
                        Minus(
                            D("M-70 0 Q-80 -30 -60 -54 Q-54 -92 0 -94 Q54 -92 60 -54 Q80 -30 70 0Z"),
                            D("M-20 8 Q-40 -50 6 -66 Q40 -60 44 8Z")
                        ),
                        colour,
                        6
                    );
                    Paste(
                        c,
                        Minus(
                            D("M-56 -8 Q-62 -30 -46 -50 Q-42 -78 0 -80 Q42 -78 46 -50 Q62 -30 56 -8Z"),
                            D("M-28 8 Q-48 -56 6 -74 Q48 -66 52 8Z")
                        ),
                        Colour.Sand,
                        1.5f
                    );
                }
            ),
            ["melon rind"] = (
                Food,
                Colour.Moss,
                (c, colour) =>
                {
                    Paste(c, D("M-76 -58 Q-60 0 0 0 Q60 0 76 -58 L58 -54 Q44 -22 0 -22 Q-44 -22 -58 -54Z"), colour, 6);
                    Paste(
                        c,
                        D("M-62 -56 Q-46 -14 0 -14 Q46 -14 62 -56 L50 -52 Q38 -26 0 -26 Q-38 -26 -50 -52Z"),
                        Colour.Rose,
                        2
                    );
                }
            ),
        };

    /// <summary>Col = null: natural colour.</summary>
    public static void Draw(
        SKCanvas c,
        string name,
        float x,
        float y,
        float s = 1,
        float rot = 0,
        string? col = null
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                var a = All[name];
                a.Draw(c, col ?? a.Col);
            }
        );

    /// <summary>Names of all things of one class.</summary>
    public static IEnumerable<string> Of(string kind) => All.Where(p => p.Value.Kind == kind).Select(p => p.Key);
}
