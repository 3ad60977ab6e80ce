namespace Corvanta.Look.Classic.WordShop;

public static partial class Goods
{
    static Dictionary<string, Action<SKCanvas>> Larder() =>
        new()
        {
            ["jam"] = c =>
                Jar(
                    c,
                    Tone(Colour.Coral, -.15f),
                    Colour.Coral,
                    Colour.Cream,
                    () => Paste(c, Oval(0, -45, 13), Colour.Coral, 1.5f)
                ),
            ["honey"] = c =>
            {
                Jar(
                    c,
                    "#EBA637",
                    Colour.Kraft,
                    Colour.Cream,
                    () => Paste(c, Poly(3, 0, -60, 13, -52, 13, -38, 0, -30, -13, -38, -13, -52), Colour.Marigold, 1.5f)
                );
            },
            ["rice"] = c =>
                Box(
                    c,
                    86,
                    118,
                    Colour.Cream,
                    Colour.Teal,
                    () =>
                    {
                        Paste(c, D("M-30 -42 H30 Q26 -12 0 -12 Q-26 -12 -30 -42Z"), Colour.Teal, 2);
                        Paste(c, Oval(0, -44, 25, 13), "#FFFDF4", 1.5f);
                    }
                ),
            ["pasta"] = c =>
                Box(
                    c,
                    92,
                    112,
                    "#D7654A",
                    Colour.Marigold,
                    () =>
                    {
                        foreach (int j in new[] { -1, 0, 1 })
                            Paste(
                                c,
                                Join(Poly(2, j * 24 - 12, -64, j * 24 + 12, -34, j * 24 + 12, -64, j * 24 - 12, -34)),
                                "#F8D774",
                                2
                            );
                    }
                ),
            ["flour"] = c =>
            {
                Paste(c, D("M-46 0 Q-52 -60 -42 -100 H42 Q52 -60 46 0Z"), Tone(Colour.Sand, .3f), 6);
                Paste(c, Craft.Box(-44, -116, 88, 24, 4), Colour.Sand, 3);
                foreach (int j in new[] { -1, 1 })
                    for (int i = 0; i < 3; i++)
                        Leaf(c, 0, -30 - i * 14, 180 + j * 40, Colour.Kraft, 21, 7);
                Paste(c, Strip(D("M0 -16 V-76"), 4), Colour.Kraft, 1);
            },
            ["soup"] = c => Tin(c, Colour.Coral, () => Paste(c, Oval(0, -50, 21), Colour.Cream, 2)),
            ["beans"] = c =>
                Tin(
                    c,
                    Colour.Teal,
                    () =>
                    {
                        foreach (var (x, y) in new[] { (-14f, -56f), (12f, -58f), (0f, -36f) })
                            Paste(c, Oval(x, y, 13, 9), "#D98A5C", 2);
                    }
                ),
            ["fish tin"] = c =>
            {
                Paste(c, Craft.Box(-62, -44, 124, 44, 18), "#C9C3D2", 6, Stripes(Colour.Cream, 3, 12, 90, .5f));
                Paste(c, Craft.Box(-62, -36, 124, 26, 3), Colour.Lapis, 2);
                Paste(c, Join(Oval(-4, -23, 22, 9), Poly(2, 14, -23, 32, -33, 32, -13)), Colour.Cream, 1.5f);
                Paste(c, Minus(Oval(0, -48, 13, 8), Oval(0, -48, 7, 4)), Colour.Marigold, 2);
            },
            ["oil"] = c =>
                Bottle(
                    c,
                    58,
                    138,
                    "#D9A93A",
                    Colour.Moss,
                    Colour.Cream,
                    () => Paste(c, Oval(0, -49, 10, 12), Colour.Moss, 1.5f)
                ),
            ["juice"] = c =>
                Bottle(
                    c,
                    66,
                    122,
                    "#EE8A3C",
                    Colour.Leaf,
                    Colour.Cream,
                    () => Paste(c, Oval(0, -42, 12), "#EE8A3C", 1.5f)
                ),
            ["water"] = c =>
                Bottle(
                    c,
                    60,
                    134,
                    "#A9D8DC",
                    Colour.Teal,
                    Colour.Cream,
                    () =>
                        Paste(
                            c,
                            Move(D("M0 -20 C10 -6 14 0 14 8 A14 14 0 0 1 -14 8 C-14 0 -10 -6 0 -20Z"), 0, -48, .8f),
                            Colour.Teal,
                            1.5f
                        )
                ),
            ["tea"] = c =>
                Box(
                    c,
                    100,
                    74,
                    Colour.Moss,
                    Tone(Colour.Moss, .3f),
                    () =>
                    {
                        Leaf(c, -14, -14, 160, Colour.Cream, 34, 11);
                        Leaf(c, 14, -14, 200, Colour.Cream, 34, 11);
                    }
                ),
            ["cocoa"] = c =>
            {
                Paste(c, Craft.Box(-42, -96, 84, 96, 10), "#8C543E", 6);
                Paste(c, Craft.Box(-45, -108, 90, 20, 6), Colour.Marigold, 3);
                Paste(c, D("M-22 -52 H16 V-30 Q14 -16 -3 -16 Q-20 -16 -22 -30Z"), Colour.Cream, 2);
                Paste(c, Minus(Oval(19, -38, 11), Oval(19, -38, 5)), Colour.Cream, 1);
            },
            ["cereal"] = c =>
                Box(
                    c,
                    96,
                    132,
                    Colour.Marigold,
                    Colour.Coral,
                    () =>
                    {
                        Paste(c, D("M-36 -50 H36 Q30 -14 0 -14 Q-30 -14 -36 -50Z"), Colour.Teal, 2);
                        for (int i = -1; i <= 1; i++)
                            Paste(c, Minus(Oval(i * 21, -56, 11), Oval(i * 21, -56, 4)), Colour.Cream, 1.5f);
                        Paste(c, Star(0, -86, 15), Colour.Cream, 1.5f);
                    }
                ),
            ["chocolate"] = c =>
            {
                using var _ = c.At(0, -60, rot: -8);
                Paste(c, Craft.Box(-44, -62, 88, 122, 6), "#7A4636", 6, Prints.FloorTiles("#A06A50", 28, 4, .7f));
                Paste(
                    c,
                    Poly(3, -47, -8, -30, 2, -14, -8, 2, 2, 18, -8, 34, 2, 47, -8, 47, 63, -47, 63),
                    Colour.Coral,
                    3
                );
                Paste(c, Craft.Box(-30, 18, 60, 22, 4), Colour.Cream, 1.5f);
            },
            ["lollipop"] = c =>
            {
                Paste(c, Strip(D("M0 -50 V-2"), 9), Colour.Cream, 3);
                Paste(c, Oval(0, -88, 44), Colour.Coral, 5);
                c.Ink(D("M0 -88 C14 -104 30 -80 8 -68 C-26 -56 -38 -96 -10 -116"), Colour.Cream, 10, .9f);
            },
            ["sweets"] = c =>
            {
                Paste(c, D("M-46 0 Q-56 -44 -30 -78 H30 Q56 -44 46 0Z"), Tone(Colour.Egg, .3f), 5);
                foreach (
                    var (x, y, col) in new[]
                    {
                        (-20f, -20f, Colour.Coral),
                        (14f, -18f, Colour.Marigold),
                        (0f, -46f, Colour.Plum),
                        (26f, -44f, Colour.Leaf),
                        (-26f, -48f, Colour.Teal),
                    }
                )
                    Paste(c, Oval(x, y, 13), col, 2);
                Paste(c, Poly(4, -30, -78, 30, -78, 48, -112, -48, -112), Tone(Colour.Egg, .2f), 4);
                Paste(c, Craft.Box(-34, -86, 68, 14, 6), Colour.Coral, 3);
            },
        };

    static Dictionary<string, Action<SKCanvas>> Household() =>
        new()
        {
            ["soap"] = c =>
            {
                Paste(c, Craft.Box(-60, -46, 120, 46, 20), Colour.Rose, 6);
                Paste(c, Craft.Box(-36, -34, 72, 21, 10), Tone(Colour.Rose, .35f), 2);
                foreach (var (x, y, r) in new[] { (-30f, -60f, 15f), (-4f, -72f, 11f), (24f, -58f, 13f) })
                    Paste(c, Oval(x, y, r), Colour.Cream, 3);
            },
            ["toothbrush"] = c =>
            {
                using var _ = c.At(0, -64, rot: 16);
                Paste(c, Craft.Box(-9, -66, 18, 132, 9), Colour.Teal, 5, Stripes(Colour.Cream, 5, 21, 90, .5f));
                Paste(c, Craft.Box(8, -62, 21, 42, 4), Colour.Cream, 3, Stripes(Colour.Egg, 4, 9, 90));
            },
            ["toothpaste"] = c =>
            {
                using var _ = c.At(0, -58, rot: -12);
                Paste(
                    c,
                    Poly(5, -36, -60, 36, -60, 21, 40, -21, 40),
                    Colour.Cream,
                    6,
                    Stripes(Colour.Coral, 7, 400, 90)
                );
                Paste(c, Craft.Box(-40, -68, 80, 14, 3), Tone(Colour.Cream, -.15f), 2);
                Paste(c, Craft.Box(-15, 38, 30, 24, 5), Colour.Coral, 3);
                Paste(c, Star(0, -14, 19), Colour.Teal, 2);
            },
            ["paper rolls"] = c =>
            {
                foreach (var (x, y) in new[] { (-34f, -30f), (34f, -30f), (0f, -84f) })
                {
                    Paste(
                        c,
                        Oval(x, y, 33, 30),
                        Colour.Cream,
                        5,
                        (q, b) =>
                        {
                            for (int i = 1; i < 3; i++)
                                q.Ink(Oval(x, y, i * 11 + 5, i * 10 + 4), Colour.Sand, 2.4f, .9f);
                        }
                    );
                    c.Hole(Oval(x, y, 11, 10), Colour.Kraft, 3);
                }
            },
            ["sponge"] = c =>
            {
                Paste(c, Craft.Box(-62, -52, 124, 52, 12), Colour.Marigold, 6, Dots("#D1912C", 5, 21, .7f));
                Paste(c, Craft.Box(-62, -18, 124, 18, 8), Colour.Moss, 2);
            },
            ["shampoo"] = c =>
            {
                Paste(c, Craft.Box(-36, -104, 72, 104, 21), Colour.Lilac, 6);
                Paste(c, Craft.Box(-17, -126, 34, 26, 6), Colour.Plum, 3);
                Paste(c, Strip(D("M0 -126 V-138 H24"), 9), Colour.Plum, 2);
                Paste(c, Oval(0, -50, 24, 28), Colour.Cream, 2);
                Paste(c, Scallop(0, -50, 13, 6, .2f), Colour.Rose, 1.5f);
            },
            ["tissues"] = c =>
            {
                Paste(c, D("M-30 -58 Q-34 -104 -8 -112 Q0 -92 18 -116 Q40 -92 28 -58Z"), Colour.Cream, 3);
                Box(
                    c,
                    116,
                    64,
                    Colour.Teal,
                    Tone(Colour.Teal, .2f),
                    () => Paste(c, Oval(0, -26, 19), Colour.Marigold, 2),
                    Dots(Colour.Egg, 5, 24)
                );
            },
            ["candle"] = c =>
            {
                Paste(c, Craft.Box(-24, -88, 48, 88, 8), Colour.Coral, 6, Stripes(Colour.Cream, 9, 29, 60, .8f));
                Paste(c, Strip(D("M0 -88 V-100"), 4), Colour.Ink, 1);
                Paste(c, D("M0 -140 Q21 -112 0 -98 Q-21 -112 0 -140Z"), Colour.Marigold, 3);
            },
            ["bulb"] = c =>
            {
                Paste(c, D("M-18 -40 Q-44 -64 -44 -88 A44 44 0 0 1 44 -88 Q44 -64 18 -40Z"), "#FBE9B0", 6);
                c.Ink(D("M-10 -44 L-16 -80 L0 -70 L16 -80 L10 -44"), Colour.Marigold, 4);
                Paste(c, Craft.Box(-20, -42, 40, 34, 6), "#A9A0B8", 3, Stripes(Colour.Ink, 3, 10, 90, .5f));
                Paste(c, Oval(0, -6, 10, 6), Colour.Ink, 1);
            },
            ["cup"] = c =>
            {
                Paste(c, Minus(Oval(44, -46, 27, 30), Oval(44, -46, 14, 17)), Tone(Colour.Teal, -.1f), 4);
                Paste(
                    c,
                    D("M-46 -88 H46 V-26 Q44 0 20 0 H-20 Q-44 0 -46 -26Z"),
                    Colour.Teal,
                    6,
                    Dots(Colour.Cream, 6, 26, .8f)
                );
            },
            ["plate"] = c =>
            {
                Paste(c, Oval(0, -62, 64, 62), Colour.Cream, 6);
                Paste(c, Minus(Oval(0, -62, 54, 52), Oval(0, -62, 44, 42)), Colour.Lapis, 1.5f);
                Paste(c, Scallop(0, -62, 15, 6, .2f), Colour.Coral, 1.5f);
            },
            ["pan"] = c =>
            {
                Paste(c, Strip(D("M40 -40 L112 -64"), 17), Colour.Bark, 4);
                Paste(c, D("M-62 -60 H56 Q54 0 20 0 H-26 Q-60 0 -62 -60Z"), "#5C5474", 6);
                Paste(c, Craft.Box(-68, -68, 130, 15, 7), "#8A81A2", 3);
            },
            ["plant"] = c =>
            {
                foreach (var (a, l) in new[] { (140f, 70f), (220f, 70f), (165f, 92f), (195f, 92f) })
                    Leaf(c, 0, -46, a, a is 140 or 195 ? Colour.Moss : Colour.Leaf, l, 18);
                Paste(c, Poly(5, -42, -56, 42, -56, 30, 0, -30, 0), Colour.Coral, 5);
                Paste(c, Craft.Box(-47, -64, 94, 18, 5), Tone(Colour.Coral, .14f), 3);
            },
            ["watering can"] = c =>
            {
                Paste(c, Strip(D("M40 -40 L84 -88"), 15), Tone(Colour.Leaf, -.15f), 4);
                Paste(c, Oval(88, -92, 19, 9), Colour.Leaf, 3);
                Paste(c, Minus(Oval(-34, -68, 36, 34), Oval(-34, -68, 25, 24)), Tone(Colour.Leaf, -.15f), 3);
                Paste(
                    c,
                    Poly(7, -44, -78, 44, -78, 52, 0, -52, 0),
                    Colour.Leaf,
                    6,
                    Stripes(Tone(Colour.Leaf, .3f), 6, 24, 90, .5f)
                );
            },
            ["torch"] = c =>
            {
                using var _ = c.At(0, -50, rot: -20);
                Paste(
                    c,
                    Craft.Box(-64, -15, 92, 30, 7),
                    Colour.Coral,
                    5,
                    Stripes(Tone(Colour.Coral, -.25f), 4, 13, 0, .5f)
                );
                Paste(c, Poly(5, 24, -17, 52, -32, 52, 32, 24, 17), Colour.Ink, 4);
                Paste(c, Craft.Box(50, -28, 10, 56, 4), "#FBE9B0", 3);
                Paste(c, Craft.Box(-28, -22, 21, 10, 4), Colour.Marigold, 2);
            },
            ["clock"] = c =>
            {
                foreach (int j in new[] { -1, 1 })
                {
                    Paste(c, Strip(D($"M{j * 24} -18 L{j * 36} -2"), 10), Colour.Bark, 2);
                    Paste(c, Oval(j * 34, -104, 17, 14), Colour.Coral, 3);
                }
                Paste(c, Oval(0, -56, 52), Colour.Teal, 6);
                Paste(c, Oval(0, -56, 40), Colour.Cream, 2);
                Paste(c, Strip(D("M0 -56 V-82 M0 -56 L17 -48"), 6), Colour.Ink, 1);
            },
        };
}
