namespace Corvanta.Look.Cast;

public static partial class Folk
{
    static void Child(SKCanvas c, int id, Pose p)
    {
        string[] skins =
        [
            Tone(Colour.Bark, -.08f),
            "#F0CBA0",
            "#F8DCC0",
            Tone(Colour.Kraft, .12f),
            Tone(Colour.Bark, -.34f),
            "#F3C9AC",
            Tone(Colour.Kraft, -.14f),
            Tone(Colour.Kraft, -.3f),
        ];
        string[] hairs = [Night, Night, Ginger, Colour.Teal, Night, Colour.Marigold, Colour.Coral, "#4A2D36"];
        string[] shirts =
        [
            Colour.Marigold,
            Colour.Coral,
            Colour.Teal,
            Colour.Plum,
            Colour.Leaf,
            Colour.Plum,
            Colour.Cream,
            Colour.Rose,
        ];
        string skin = skins[id];
        string hair = hairs[id];
        string shirt = shirts[id];
        float hy = -118;
        // behind the head
        c.Save();
        c.Translate(0, hy);
        switch (id)
        {
            case 0:
                foreach (int k in new[] { -1, 1 })
                {
                    c.Cut(Leafy(k * 64, -54, 44, 42, 9, 4 + k), hair, 5, Dots(Tone(hair, .25f), 3, 13, .5f));
                }
                break;
            case 1:
                c.Cut(D("M-84 70 Q-96 -84 0 -90 Q96 -84 84 72 Q60 80 44 66 H-44 Q-62 80 -84 70Z"), hair, 5);
                break;
            case 2:
                c.Cut(Leafy(0, -8, 96, 88, 13, 6), Tone(hair, -.16f), 5, Dots(Tone(hair, .2f), 5, 22, .5f));
                break;
            case 3:
                c.Cut(
                    D("M0 -92 Q84 -88 90 -6 Q96 60 76 98 H-76 Q-98 60 -90 -6 Q-84 -88 0 -92Z"),
                    Tone(hair, -.16f),
                    5,
                    Dots(Colour.Egg, 4, 22, .6f)
                );
                break;
            case 4:
                c.Cut(Leafy(0, -42, 84, 54, 11, 2), hair, 5);
                break;
            case 7:
                foreach (int k in new[] { -1, 1 })
                {
                    for (int i = 4; i >= 0; i--)
                        c.Cut(
                            Oval(k * (74 + i * 2), 24 + i * 20, 19 - i * 1.4f, 14),
                            i % 2 == 0 ? hair : Tone(hair, .12f),
                            3
                        );
                    c.Cut(Oval(k * 84, 112, 9), Colour.Marigold, 2);
                }
                break;
        }
        c.Restore();
        // shoulders
        c.Cut(Box(-17, -74, 34, 36, 8), Tone(skin, -.16f), 2);
        c.Cut(
            D("M-80 12 Q-78 -44 -32 -52 Q0 -32 32 -52 Q78 -44 80 12Z"),
            shirt,
            5,
            id is 0 or 4 or 6 ? Stripes(Tone(shirt, id == 6 ? -.2f : .45f), 8, 22, id == 4 ? 90 : 0, .8f)
                : id is 1 or 5 or 7 ? Dots(Colour.Cream, 4, 20, .7f)
                : null
        );
        // head
        c.Save();
        c.Translate(0, hy);
        if (id != 3)
            foreach (int k in new[] { -1, 1 })
                c.Cut(Oval(k * 71, 12, 14, 17), Tone(skin, -.08f), 3);
        var head = Blob(0, -70, 52, -54, 72, -4, 60, 44, 0, 64, -60, 44, -72, -4, -52, -54);
        c.Cut(head, skin, 5);
        Face(c, p, skin, 2);
        switch (id)
        {
            case 0:
                c.Cut(D("M-75 2 Q-80 -78 0 -80 Q80 -78 75 2 Q66 -34 6 -44 L0 -56 L-6 -44 Q-66 -34 -75 2Z"), hair, 4);
                foreach (int k in new[] { -1, 1 })
                    c.Cut(Move(Strip(D("M-14 0 H14"), 12), k * 47, -54, 1, k * 46), Colour.Marigold, 3);
                break;
            case 1:
                c.Cut(
                    D("M-78 20 Q-88 -82 0 -84 Q88 -82 78 20 Q66 10 64 -20 L20 -14 L-24 -18 L-63 -14 Q-64 10 -78 20Z"),
                    Tone(hair, .07f),
                    4,
                    Stripes(Tone(hair, .2f), 2.4f, 12, 0, .5f)
                );
                c.Cut(D("M42 -62 L70 -84 L72 -54Z"), Colour.Coral, 3);
                c.Cut(D("M42 -62 L22 -84 L16 -56Z"), Colour.Coral, 3);
                c.Cut(Oval(43, -64, 8), Colour.Marigold, 2);
                break;
            case 2:
                c.Cut(
                    And(
                        Join(
                            Oval(-58, -34, 28),
                            Oval(-30, -56, 30),
                            Oval(6, -62, 30),
                            Oval(40, -52, 29),
                            Oval(64, -28, 24)
                        ),
                        Box(-120, -120, 240, 112, 10)
                    ),
                    hair,
                    4,
                    Dots(Tone(hair, .35f), 4, 20, .5f)
                );
                for (int i = 0; i < 3; i++)
                {
                    c.Fill(Oval(-56 + i * 8, 38 + i % 2 * 6, 2.4f), Ginger);
                    c.Fill(Oval(40 + i * 8, 44 - i % 2 * 6, 2.4f), Ginger);
                }
                c.Cut(
                    Join(
                        Minus(Oval(-27, 9, 25), Oval(-27, 9, 19)),
                        Minus(Oval(27, 9, 25), Oval(27, 9, 19)),
                        Box(-5, 5, 10, 6, 3)
                    ),
                    Colour.Teal,
                    2,
                    null,
                    0
                );
                break;
            case 3:
                c.Cut(
                    Minus(
                        D(
                            "M0 -90 Q80 -86 84 -4 Q86 62 56 92 Q20 108 -4 88 Q-50 92 -70 60 Q-88 30 -84 -4 Q-80 -86 0 -90Z"
                        ),
                        Blob(0, -52, 46, -38, 60, 4, 46, 44, 0, 58, -46, 44, -60, 4, -46, -38)
                    ),
                    hair,
                    5,
                    Dots(Colour.Egg, 4, 22, .7f)
                );
                c.Cut(
                    D("M-60 52 Q0 96 66 44 Q70 84 30 106 Q-36 104 -60 52Z"),
                    Tone(hair, .14f),
                    4,
                    Dots(Colour.Egg, 4, 22, .7f)
                );
                break;
            case 4:
                c.Cut(
                    D("M-74 -8 Q-86 -84 -40 -86 L38 -92 Q88 -84 74 -8 Q64 -36 40 -42 H-40 Q-64 -36 -74 -8Z"),
                    hair,
                    4,
                    Dots(Tone(hair, .28f), 3, 12, .6f)
                );
                c.Cut(Strip(D("M72 -5 Q84 -8 84 6 Q83 16 78 20"), 7), Colour.Coral, 2);
                c.Cut(Oval(74, 18, 5), Colour.Cream, 1);
                break;
            case 5:
                c.Cut(
                    D(
                        "M-77 6 Q-86 -82 -4 -86 L14 -104 L20 -84 L40 -96 L40 -78 Q86 -64 76 8 Q62 -22 34 -28 Q-30 -16 -77 6Z"
                    ),
                    hair,
                    4,
                    Stripes(Tone(hair, -.22f), 3, 15, 24, .5f)
                );
                c.Fill(Box(p.Lx * 7 + 1, p.Ly * 6 + 33, 5, 5, 1), Colour.Cream, p.Mouth == "open" ? 1 : 0);
                break;
            case 6:
                c.Cut(Oval(2, -92, 23, 20), Tone(hair, -.14f), 4);
                c.Cut(
                    D("M-78 0 Q-84 -82 0 -88 Q84 -82 78 0 Q52 -42 0 -46 Q-52 -42 -78 0Z"),
                    hair,
                    4,
                    (q, b) =>
                    {
                        for (int i = 0; i < 4; i++)
                        {
                            q.Ink(
                                D($"M{-74 + i * 5} {-10 - i * 17} Q{-20 + i * 4} {-54 - i * 9} 2 {-50 - i * 11}"),
                                Tone(hair, -.3f),
                                3,
                                .6f
                            );
                            q.Ink(
                                D($"M{74 - i * 5} {-10 - i * 17} Q{20 - i * 4} {-54 - i * 9} -2 {-50 - i * 11}"),
                                Tone(hair, -.3f),
                                3,
                                .6f
                            );
                        }
                    }
                );
                break;
            case 7:
                c.Cut(D("M0 -76 Q-82 -80 -76 26 Q-60 -18 0 -62Z"), hair, 4);
                c.Cut(D("M0 -76 Q82 -80 76 26 Q60 -18 0 -62Z"), Tone(hair, .07f), 4);
                c.Cut(Scallop(52, -48, 18, 6, .2f), Colour.Rose, 3);
                c.Cut(Oval(52, -48, 7), Colour.Marigold, 1);
                break;
        }
        c.Restore();
    }
}
