namespace Corvanta.Look.Classic.WordShop;

public static partial class Goods
{
    static Dictionary<string, Action<SKCanvas>> Bakery() =>
        new()
        {
            ["bread"] = c =>
            {
                Paste(c, D("M-70 0 Q-80 -30 -64 -54 Q-60 -98 0 -100 Q60 -98 64 -54 Q80 -30 70 0Z"), "#C98550", 6);
                Paste(
                    c,
                    D("M-56 -12 Q-64 -32 -50 -52 Q-46 -84 0 -86 Q46 -84 50 -52 Q64 -32 56 -12Z"),
                    Tone(Colour.Sand, .1f),
                    2,
                    Flecks(Colour.Kraft, 20, 5)
                );
            },
            ["baguette"] = c =>
            {
                using var _ = c.At(0, -66, rot: 20);
                Paste(c, Craft.Box(-24, -74, 48, 148, 24), "#D08F55", 6);
                for (int i = -2; i <= 2; i++)
                    Paste(c, Strip(D($"M-13 {i * 26 + 8} L13 {i * 26 - 8}"), 8), Colour.Sand, 1.5f);
            },
            // Each turn of the dough lies over the next one, down to the horns.
            ["croissant"] = c =>
            {
                foreach (
                    var (turn, tone) in new[]
                    {
                        ("M74 -40 Q80 -7 52 15 Q46 -3 34 -21Z", -.16f),
                        ("M53 -71 Q76 -53 76 -24 Q59 -12 41 -15 Q28 -22 19 -28Z", -.06f),
                        ("M13 -89 Q46 -87 63 -60 Q49 -36 25 -26 Q13 -27 4 -30Z", .04f),
                    }
                )
                foreach (var isLeft in (bool[])[true, false])
                    Paste(c, Move(D(turn), 0, -14, flip: isLeft), Tone("#DB9A55", tone), 4);
                Paste(
                    c,
                    D("M-27 -100 Q0 -112 27 -100 Q26 -68 9 -44 Q0 -42 -9 -44 Q-26 -68 -27 -100Z"),
                    Tone("#DB9A55", .14f),
                    4
                );
            },
            ["pretzel"] = c =>
            {
                Paste(
                    c,
                    Strip(
                        D(
                            "M-20 -4 C-80 -80 -60 -112 -30 -104 C0 -96 10 -50 34 -10 M20 -4 C80 -80 60 -112 30 -104 C0 -96 -10 -50 -34 -10"
                        ),
                        19
                    ),
                    "#B56E3F",
                    5,
                    Flecks(Colour.Cream, 30, 5)
                );
            },
            ["cake"] = c =>
            {
                Paste(c, Craft.Box(-62, -58, 124, 58, 8), Tone(Colour.Rose, .1f), 6);
                Paste(c, Craft.Box(-62, -34, 124, 10, 2), Colour.Cream, 1.5f);
                Paste(
                    c,
                    D(
                        "M-66 -52 Q-66 -74 -50 -74 H50 Q66 -74 66 -52 q-11 18 -22 0 q-11 18 -22 0 q-11 18 -22 0 q-11 18 -22 0 q-11 18 -22 0 q-11 18 -22 0Z"
                    ),
                    Colour.Cream,
                    3
                );
                Paste(c, Oval(0, -86, 14), Colour.Coral, 3);
                Stem(c, 0, -96);
            },
            ["muffin"] = c =>
            {
                Paste(
                    c,
                    Poly(5, -44, -48, 44, -48, 32, 0, -32, 0),
                    Colour.Teal,
                    5,
                    Stripes(Colour.Cream, 6, 15, 0, .6f)
                );
                Paste(
                    c,
                    Join(Oval(-28, -58, 28, 24), Oval(28, -58, 28, 24), Oval(0, -74, 34, 30)),
                    "#A8684A",
                    5,
                    Flecks(Colour.Cream, 20, 6)
                );
            },
            ["doughnut"] = c =>
            {
                Paste(c, Minus(Oval(0, -54, 58, 54), Oval(0, -54, 17)), "#D99A5C", 6);
                Paste(
                    c,
                    Minus(Scallop(0, -56, 48, 9, .06f), Oval(0, -54, 20)),
                    Colour.Rose,
                    3,
                    Flecks(Colour.Cream, 26, 7)
                );
            },
            ["biscuits"] = c =>
            {
                for (int i = 0; i < 4; i++)
                    Paste(
                        c,
                        Craft.Box(-50 + i % 2 * 5, -24 - i * 23, 98, 23, 11),
                        i % 2 == 0 ? "#D39A5C" : "#8C543E",
                        4,
                        Flecks(Colour.Bark, 9, 5)
                    );
            },
        };

    static Dictionary<string, Action<SKCanvas>> Dairy() =>
        new()
        {
            ["milk"] = c =>
            {
                Paste(c, Poly(4, -36, -94, 36, -94, 36, 0, -36, 0), Colour.Cream, 6);
                Paste(c, Poly(4, -36, -94, -20, -126, 20, -126, 36, -94), Colour.Teal, 4);
                Paste(c, Craft.Box(-22, -140, 44, 18, 3), Colour.Cream, 3);
                Paste(c, Blob(-26, -60, 0, -74, 26, -58, 18, -26, -16, -24), Colour.Teal, 2);
                Paste(c, Oval(0, -48, 13, 16), Colour.Cream, 1.5f);
            },
            ["cheese"] = c =>
            {
                Paste(c, Poly(6, -70, -46, 50, -92, 70, -46, 70, 0, -70, 0), Colour.Marigold, 6);
                Paste(c, Poly(6, -70, -46, 50, -92, 70, -46), Tone(Colour.Marigold, .3f), 2);
                foreach (var (x, y, r) in new[] { (-36f, -22f, 11f), (6f, -16f, 8f), (38f, -26f, 13f) })
                    c.Hole(Oval(x, y, r), "#C98A28", 3);
            },
            ["butter"] = c =>
            {
                Paste(c, Craft.Box(-74, -16, 148, 16, 8), Colour.Egg, 5);
                Paste(c, Poly(6, -52, -58, 52, -58, 54, -14, -54, -14), "#F8D774", 5);
                Paste(
                    c,
                    Poly(4, -54, -40, 10, -40, 10, -14, -54, -14),
                    Colour.Cream,
                    2,
                    Stripes(Colour.Teal, 4, 15, 0, .6f)
                );
            },
            ["yoghurt"] = c =>
            {
                Paste(c, Poly(7, -46, -82, 46, -82, 34, 0, -34, 0), Colour.Cream, 6);
                Paste(c, Craft.Box(-52, -94, 104, 17, 8), Colour.Rose, 3);
                Paste(c, Oval(0, -40, 21), Colour.Coral, 2);
                Leaf(c, 0, -58, -100, Colour.Leaf, 24, 9);
            },
            ["eggs"] = c =>
            {
                for (int i = 0; i < 3; i++)
                    Paste(c, Oval(-42 + i * 42, -52, 21, 28), i == 1 ? "#E9B98C" : Colour.Cream, 4);
                Paste(
                    c,
                    D("M-76 -44 q20 18 38 0 q20 18 38 0 q20 18 38 0 L68 0 H-68Z"),
                    "#A9A0B8",
                    5,
                    Flecks(Colour.Cream, 24, 4)
                );
            },
            ["icecream"] = c =>
            {
                Paste(c, D("M-32 -66 H32 L0 0Z"), "#DFA35E", 5, Check("#B87B3E", 16, .4f));
                Paste(c, Oval(-20, -82, 27), Colour.Rose, 4);
                Paste(c, Oval(20, -82, 27), "#8C543E", 4);
                Paste(c, Oval(0, -112, 27), Colour.Cream, 4);
                Paste(c, Oval(0, -138, 9), Colour.Coral, 3);
            },
        };
}
