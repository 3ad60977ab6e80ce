using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "london" and everything in it. Colours: mauve dusk, red.</summary>
public static class LondonWorld
{
    /// <summary>The clock tower; t rings the bell. 170 × 820.</summary>
    public static void BigClock(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        string k = "#D9B98A";
        c.Ground(0, 0, 190);
        c.Cut(
            Poly(3, -66, -620, 66, -620, 30, -720, 0, -800, -30, -720),
            "#5C6C86",
            7,
            AreaParts.RoofTiles(Colour.Cream, 20, .25f)
        );
        c.Cut(Oval(0, -806, 9), Colour.Marigold, 3);
        c.Cut(
            Box(-62, -520, 124, 526, 3),
            k,
            9,
            (q, b) =>
            {
                for (int i = -2; i <= 2; i++)
                for (int j = 0; j < 6; j++)
                    q.Fill(Craft.Arch(i * 22, -30 - j * 78, 12, 58), "#8C6A78", .45f);
            }
        );
        c.Cut(Box(-78, -640, 156, 150, 5), Tone(k, .14f), 7);
        c.Cut(Box(-84, -650, 168, 15, 4), Colour.Marigold, 3);
        c.Cut(Box(-84, -494, 168, 14, 4), Colour.Marigold, 3);
        c.Cut(Oval(0, -566, 62), Colour.Marigold, 4);
        c.Cut(Oval(0, -566, 53), "#FFF0C8", 2);
        for (int i = 0; i < 12; i++)
            c.Fill(Oval(MathF.Cos(i * .5236f) * 44, -566 + MathF.Sin(i * .5236f) * 44, 3.6f), Colour.Ink);
        using (c.At(0, -566, rot: 360 * t))
            c.Cut(Box(-4, -40, 8, 44, 3), Colour.Ink, 1);
        using (c.At(0, -566, rot: -60 + 30 * t))
            c.Cut(Box(-5, -27, 10, 31, 3), Colour.Ink, 1);
        c.Brad(0, -566, 6);
    }

    /// <summary>The two halves of the road go up for a ship. 1320 × 580.</summary>
    public static void TowerBridge(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        string k = "#C9B8C4";
        string b = "#5E9AA8";
        c.Ink(D("M-640 -60 Q-420 -70 -250 -330 M640 -60 Q420 -70 250 -330"), b, 14);
        for (int i = 0; i < 7; i++)
            foreach (int m in new[] { -1, 1 })
            {
                float u = 300 + i * 48;
                float v = -330 + MathF.Sqrt(i / 7f) * 262;
                c.Ink(Line(m * u, v + 30, m * u, -50), b, 4, .9f);
            }
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(m > 0 ? 230 : -660, -60, 430, 30, 4), b, 6, Stripes(Colour.Cream, 6, 24, 0, .5f));
        c.Cut(Box(-200, -330, 400, 26, 3), b, 5, Stripes(Colour.Cream, 6, 22, 45, .6f));
        c.Cut(Box(-200, -290, 400, 14, 3), b, 4);
        foreach (int m in new[] { -1, 1 })
            using (c.At(m * 176, -44, rot: m * 42 * t))
                c.Cut(Box(m > 0 ? -178 : 0, -14, 178, 26, 3), Colour.Coral, 6, Stripes(Colour.Cream, 10, 34, 0, .6f));
        foreach (int m in new[] { -1, 1 })
            using (c.At(m * 226, 0))
            {
                c.Cut(
                    Poly(4, -84, 60, -70, -30, 70, -30, 84, 60),
                    Tone(k, -.2f),
                    6,
                    AreaParts.SmallBricks(k, 40, 20, .5f)
                );
                c.Cut(Box(-58, -400, 116, 380, 4), k, 8, AreaParts.SmallBricks(Colour.Cream, 40, 20, .5f));
                foreach (int n in new[] { -50, 50 })
                {
                    c.Cut(Box(n - 12, -430, 24, 50, 3), Tone(k, .2f), 4);
                    c.Cut(Poly(2, n - 15, -428, n + 15, -428, n, -476), b, 3);
                }
                c.Cut(Poly(4, -44, -398, 44, -398, 0, -510), "#6B6C92", 5);
                c.Cut(Oval(0, -514, 6), Colour.Marigold, 2);
                foreach (int j in new[] { 0, 1, 2 })
                    c.Hole(Craft.Arch(0, -270 + j * 84, 38, 52), "#FFDf94", 4);
            }
    }

    /// <summary>A red double-decker bus; t makes it bounce. 430 × 310.</summary>
    public static void DoubleDecker(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y - 10 * MathF.Abs(MathF.Sin(t * 9)), s);
        c.Ground(0, 6, 420);
        string r = "#D6452F";
        c.Cut(D("M-210 -14 V-250 Q-210 -282 -176 -282 H170 Q208 -280 210 -240 L214 -14Z"), r, 10);
        c.Cut(Box(-210, -150, 422, 17, 3), Colour.Cream, 2);
        for (int j = 0; j < 2; j++)
        for (int i = 0; i < 5; i++)
        {
            if (j == 1 && i == 0)
                continue;
            float u = -186 + i * 76;
            float v = -254 + j * 130;
            using (c.InHole(Box(u, v, 62, 70, 8), "#FFE7AE", 5))
            {
                int n = i + j * 5;
                if (n is 1 or 3 or 7 or 9)
                    Zoo.Head(
                        c,
                        u + 30,
                        v + 50 - 10 * t,
                        .42f,
                        new[] { Zoo.Bunny, Zoo.Badger, Zoo.Cat, Zoo.Squirrel, Zoo.Otter }[n % 5],
                        t > .5f ? "happy" : "open"
                    );
            }
        }
        c.Hole(Box(-190, -124, 54, 112, 6), "#7A2B3C", 6);
        c.Cut(Box(206, -74, 14, 26, 4), Colour.Marigold, 2);
        foreach (int k in new[] { -104, 124 })
        {
            c.Cut(Oval(k, -10, 40), Colour.Ink, 5);
            c.Cut(Oval(k, -10, 20), Colour.Cream, 2);
            using (c.At(k, -10, rot: t * 120))
                c.Cut(Box(-15, -4, 30, 8, 2), r, 1);
        }
    }

    /// <summary>A big wheel of radius r; t turns it.</summary>
    public static void BigWheel(SKCanvas c, float x, float y, float r, string col, float t = 0)
    {
        c.Cut(
            Strip(D($"M{x - r * .5f} {y + r * 1.24f} L{x} {y} L{x + r * .5f} {y + r * 1.24f}"), 12),
            Tone(col, -.2f),
            4
        );
        c.Cut(Craft.Minus(Oval(x, y, r), Oval(x, y, r * .94f)), col, 4);
        for (int i = 0; i < 8; i++)
            c.Ink(Line(x, y, x + MathF.Cos(i * .785f + t) * r, y + MathF.Sin(i * .785f + t) * r), col, 3, .8f);
        for (int i = 0; i < 12; i++)
        {
            float a = i * .5236f + t;
            c.Cut(
                Oval(x + MathF.Cos(a) * r, y + MathF.Sin(a) * r, r * .11f, r * .085f),
                i % 2 == 0 ? Colour.Cream : "#FFDf94",
                4
            );
        }
        c.Brad(x, y, 9);
    }

    /// <summary>
    /// A shop for the shopping games. kind 0: old London bow window, 1: corner store with fruit on the pavement.
    /// 530 × 460.
    /// </summary>
    public static void Shop(SKCanvas c, float x, float y, float s, int kind, float t = 0)
    {
        using var _ = c.At(x, y, s);
        string wall = kind == 0 ? "#2E6E68" : "#B0503E";
        string trim = kind == 0 ? Colour.Marigold : Colour.Cream;
        c.Ground(0, 0, 560);
        c.Cut(
            Box(-250, -420, 500, 426, 5),
            wall,
            12,
            kind == 0 ? Stripes(Tone(wall, .12f), 6, 40, 0, .6f) : AreaParts.SmallBricks(Tone(wall, .25f), 44, 22, .5f)
        );
        c.Cut(Box(-264, -440, 528, 30, 6), trim, 6);
        c.Cut(Box(-214, -404, 428, 72, 8), Colour.Cream, 5);
        string[] pic = ["apple", "milk", "banana", "cake"];
        for (int i = 0; i < 4; i++)
            c.Sticker(pic[i], -156 + i * 104, -368, 54, i * 5 - 8, 2);
        using (c.InHole(kind == 0 ? Box(-216, -284, 250, 190, 20) : Box(-220, -280, 250, 180, 4), "#FFE2A0", 9))
        {
            c.Cut(Box(-230, -176, 290, 12, 2), Colour.Kraft, 3);
            c.Cut(Box(-230, -104, 290, 14, 2), Colour.Kraft, 3);
            string[] k = [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Lilac, Colour.Leaf];
            for (int i = 0; i < 5; i++)
            {
                float h = 20 * t * MathF.Abs(MathF.Sin(i * 2 + 1));
                c.Cut(
                    i % 2 == 0 ? Box(-206 + i * 48, -224 - h, 34, 48, 6) : Oval(-188 + i * 48, -196 - h, 21),
                    k[i],
                    3,
                    Dots(Colour.Cream, 3, 13, .7f)
                );
                c.Cut(
                    i % 2 == 1 ? Box(-206 + i * 48, -154 - h, 34, 50, 12) : Oval(-188 + i * 48, -126 - h, 21),
                    k[(i + 2) % 5],
                    3
                );
            }
        }
        if (kind == 0)
            foreach (float u in new[] { -154f, -92f, -30f })
                c.Cut(Box(u - 3, -284, 6, 190, 2), trim, 2);
        using (c.InHole(Craft.Arch(140, 4, 130, 262), "#FFD98C", 9))
            Zoo.Sit(c, 146, 0, .84f, kind == 0 ? Zoo.Badger : Zoo.Squirrel, t);
        using (c.At(205, 4))
        {
            c.Scale(-(1 - .72f * MathF.Max(t, .25f)), 1);
            c.Cut(
                Craft.Arch(65, 0, 130, 262),
                kind == 0 ? Colour.Coral : Colour.Teal,
                5,
                Stripes(Colour.Ink, 4, 26, 0, .2f)
            );
            c.Hole(Craft.Arch(65, -110, 84, 110), "#FFE9B8", 4);
        }
        AreaParts.Awning(
            c,
            0,
            -322,
            520,
            30,
            kind == 0 ? Colour.Cream : Colour.Marigold,
            kind == 0 ? Colour.Coral : Colour.Cream,
            11,
            .03f
        );
        if (kind == 1)
            for (int i = 0; i < 2; i++)
            {
                c.Cut(
                    Poly(4, -226 + i * 128, -92, -110 + i * 128, -92, -122 + i * 128, -20, -214 + i * 128, -20),
                    Colour.Kraft,
                    6,
                    Wood(Colour.Bark, 14, .4f)
                );
                for (int j = 0; j < 4; j++)
                    c.Cut(
                        Oval(-206 + i * 128 + j * 26, -98 - 16 * t * (j % 2), 17),
                        i == 0 ? Colour.Marigold : Colour.Leaf,
                        3
                    );
            }
        else
        {
            c.Cut(Box(-216, -94, 250, 98, 4), Tone(wall, -.15f), 4);
            for (int i = 0; i < 3; i++)
                c.Cut(Box(-204 + i * 80, -80, 66, 72, 4), Tone(wall, .1f), 2);
        }
    }

    public static WorldScene Scene =>
        new(
            "UKLondonCity",
            "London by the river",
            "mauve dusk, river slate, letter-box red, lit windows",
            [
                Sky("#7C7AAE", "#F3B9A4", 680),
                Sheet(c =>
                {
                    Props.Cloud(c, 640, 160, .9f, -40, "#CDBAD4");
                    Props.Cloud(c, 1420, 130, 1, -40, "#CDBAD4");
                    for (int i = 0; i < 15; i++)
                    {
                        float w = 90 + i * 37 % 60;
                        float h = 110 + i * 61 % 150;
                        float x = i * 136 - 20;
                        c.Cut(
                            i % 4 == 0
                                ? Poly(4, x, 700, x, 660 - h, x + w / 2, 620 - h, x + w, 660 - h, x + w, 700)
                                : Box(x, 680 - h, w, h + 20, i % 4 == 1 ? 40 : 4),
                            i % 2 == 0 ? "#A893B8" : "#B9A0BC",
                            5,
                            (k, b) =>
                            {
                                for (int j = 0; j < 9; j++)
                                    k.Fill(Box(x + 14 + j % 3 * 26, 704 - h + j / 3 * 32, 12, 16, 2), "#FFDf94", .75f);
                            }
                        );
                    }
                }),
                Tap("big wheel", "turns", (c, t) => BigWheel(c, 1640, 460, 176, "#E9DCE4", t)),
                Tap("bridge", "opens", (c, t) => TowerBridge(c, 1010, 730, .98f, t)),
                Sheet(c =>
                {
                    Waves(c, 730, "#5F7698", 30, 180, 16, "#E9DCE4");
                }),
                Tap(
                    "river boat",
                    "toots",
                    (c, t) =>
                    {
                        Boat(
                            c,
                            870 + 40 * t,
                            792,
                            .8f,
                            Colour.Cream,
                            Colour.Coral,
                            t,
                            () =>
                            {
                                c.Cut(Box(-96, -126, 170, 72, 8), Colour.Teal, 5);
                                for (int i = 0; i < 3; i++)
                                    c.Hole(Box(-82 + i * 52, -112, 38, 34, 6), "#FFE7AE", 3);
                                c.Cut(Box(30, -180, 30, 60, 4), Colour.Coral, 4);
                                Steam(c, 46, -196, .7f, t);
                            }
                        );
                    }
                ),
                Sheet(c =>
                {
                    Waves(c, 860, "#4A6288", 110, 210, 20, "#E9DCE4");
                    c.Cut(Box(-40, 950, 2000, 340, 0), "#A9899A", 12, AreaParts.SmallBricks("#C7A9B2", 88, 38, .55f));
                    c.Cut(Box(-40, 938, 2000, 22, 4), "#D9C3C8", 5);
                }),
                Tap("clock tower", "strikes", (c, t) => BigClock(c, 290, 950, 1.02f, t)),
                Tap("bus", "the animals look out", (c, t) => DoubleDecker(c, 700, 1130, .98f, t)),
                Game(
                    "shop",
                    "opens its door",
                    (c, t) =>
                    {
                        Shop(c, 1440, 1070, 1.16f, 0, t);
                        PlaySign(c, 1120, 800, 1, 260, t, -5);
                    }
                ),
                Tap(
                    "raven",
                    "caws",
                    (c, t) =>
                        Zoo.Bird(
                            c,
                            150,
                            1120,
                            1.1f,
                            new Plume(Tone(Colour.Ink, .1f), "#4A4A6A", "#3E3A5C", "#6A6488"),
                            t
                        )
                ),
                Tap(
                    "letter box",
                    "a letter hops out",
                    (c, t) =>
                    {
                        using var _ = c.At(1838, 1120, 1.3f);
                        c.Ground(0, 0, 110);
                        if (t > 0)
                            c.Cut(Box(-36, -190 - 70 * t, 66, 44, 4), Colour.Cream, 4);
                        c.Cut(Box(-50, -196, 100, 200, 8), "#D6452F", 8);
                        c.Cut(D("M-58 -190 Q-50 -238 0 -240 Q50 -238 58 -190Z"), "#D6452F", 5);
                        c.Hole(Box(-30, -170, 60, 13, 5), Colour.Ink, 4);
                        c.Cut(Box(-22, -140, 44, 50, 4), Colour.Cream, 2);
                    }
                ),
                Fact(430, 1140, 140, 70),
                Fact(1090, 1130, 130, 70, 3),
                Sheet(c =>
                {
                    foreach (float x in new[] { 30f, 1890f }) { }
                    Props.Valance(c, 1920, 40, "#34264F", 17);
                }),
            ],
            .42f,
            .26f
        );
}
