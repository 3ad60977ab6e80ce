using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "canyon" and everything in it. Colours: apricot, plum strata.</summary>
public static class CanyonWorld
{
    static readonly string[] Strata = ["#E9A06A", "#D9754E", "#F2C58C", "#B9566A", "#E58B62", "#F6D9A8", "#A04A62"];

    /// <summary>A racing car; t makes it jump. 390 × 220.</summary>
    public static void RaceCar(SKCanvas c, float x, float y, float s, string col, float t = 0)
    {
        using var _ = c.At(x, y - 8 * MathF.Abs(MathF.Sin(t * 11)), s);
        c.Ground(0, 6, 380);
        c.Cut(Poly(6, -196, -128, -120, -132, -126, -108, -190, -104), Colour.Marigold, 5);
        c.Cut(Strip(Line(-150, -110, -140, -60), 10), Colour.Ink, 3);
        c.Cut(
            D("M-186 -18 Q-194 -74 -130 -82 Q-30 -92 30 -84 Q150 -70 196 -36 Q200 -12 184 -10 H-176Z"),
            col,
            9,
            Stripes(Tone(col, -.18f), 4, 34, 90, .35f)
        );
        c.Cut(Oval(-34, -88, 62, 15), Tone(col, -.45f), 2);
        Zoo.Head(c, -34, -126, .66f, Zoo.Raccoon with { Coat = "#D9A873" }, t > .5f ? "happy" : "open", "open", .6f);
        c.Cut(
            D("M-78 -140 Q-76 -186 -32 -188 Q12 -186 12 -142 Q-34 -160 -78 -140Z"),
            Colour.Cream,
            4,
            Stripes(Colour.Coral, 12, 90, 0, .9f)
        );
        c.Cut(Oval(84, -44, 27), Colour.Cream, 2);
        c.Word("1", 84, -30, 40);
        foreach (var wheel in new[] { -112, 124 })
        {
            c.Cut(Oval(wheel, -14, 42), Colour.Ink, 5);
            c.Cut(Oval(wheel, -14, 21), Colour.Marigold, 2);
            using (c.At(wheel, -14, rot: t * 200))
                c.Cut(Star(0, 0, 16), col, 1);
        }
    }

    static void DrawDistance(SKCanvas c)
    {
        Props.Sun(c, 960, 260, 80);
        Props.Cloud(c, 560, 210, .9f, col: "#FFF6E2");
        Props.Cloud(c, 1390, 160, 1.1f, col: "#FFF6E2");
        using (c.Far("#FDE7B8", .25f))
        {
            DrawMesa(c, 1330, 680, 150, 330);
            DrawMesa(c, 1180, 680, 110, 210);
            DrawRockArch(c, 640, 680);
        }
        c.TornWide(
            Blob(-80, 680, 500, 660, 960, 680, 1400, 660, 2000, 680, 2000, 1320, -80, 1320),
            "#E8A57C",
            9,
            8,
            Stripes("#DB8A68", 7, 34, 90, .35f)
        );
    }

    // A table mountain. It stands on y.
    static void DrawMesa(SKCanvas c, float x, float y, float width, float height)
    {
        const int layers = 5;
        for (var layer = 0; layer < layers; layer++)
        {
            var top = y - height + layer * height / layers;
            var half = width / 2 + (layer * 29 % 17) + 9 * layer;
            var colour = Strata[(layer + 4) % Strata.Length];
            c.TornWide(
                Poly(6, x - half, top, x + half, top, x + half + 12, y + 20, x - half - 12, y + 20),
                colour,
                6,
                6,
                Stripes(Tone(colour, .25f), 4, 17, 90, .5f)
            );
        }
    }

    // The wind has blown a hole through it.
    static void DrawRockArch(SKCanvas c, float x, float y)
    {
        using var _ = c.At(x, y);
        c.TornWide(
            Craft.Minus(
                D("M-250 20 L-222 -150 C-214 -236 -160 -268 -70 -262 L96 -292 C180 -290 200 -220 208 -130 L246 20Z"),
                D("M-96 40 C-116 -60 -90 -136 -18 -150 C66 -160 100 -80 88 40Z")
            ),
            "#D9754E",
            9,
            8,
            Stripes("#F2C58C", 15, 52, 86, .55f)
        );
    }

    static void DrawRaft(SKCanvas c, float t)
    {
        c.Cut(
            D(
                "M900 690 C1010 720 960 750 880 780 C760 820 900 860 1010 900 C1140 950 980 1000 900 1040 H1220 C1260 980 1180 920 1090 870 C1000 820 1100 780 1080 750 C1070 720 1020 700 990 690Z"
            ),
            "#57A9A6",
            4,
            Stripes(Colour.Cream, 4, 22, 90, .4f)
        );
        using var _ = c.At(960 + 30 * t, 826 + 20 * t, .5f, 6 * MathF.Sin(t * 9));
        for (var log = 0; log < 4; log++)
            c.Cut(Box(-90, -20 + log * 18, 180, 22, 11), log % 2 == 0 ? Colour.Marigold : Colour.Coral, 4);
        Zoo.Head(c, 0, -60, .9f, Zoo.Otter);
    }

    static void DrawWalls(SKCanvas c)
    {
        DrawWall(c, -40, side: 1, firstStratum: 1);
        DrawWall(c, 1960, side: -1, firstStratum: 4);
    }

    // One torn strip for each stratum, each reaching further in; side 1 = from the left edge.
    static void DrawWall(SKCanvas c, float x, int side, int firstStratum)
    {
        var y = 430f;
        var reach = 280f;
        for (var stratum = firstStratum; y < 1000; stratum++)
        {
            float height = 52 + stratum * 37 % 44;
            reach += 10 + stratum * 53 % 46;
            var end = x + side * reach;
            var colour = Strata[stratum % Strata.Length];
            c.TornWide(
                Blob(
                    $"{x - side * 200} {y}, {x + side * 70} {y - 6}, {end - side * 30} {y + 4}, "
                        + $"{end} {y + height * .5f}, {end - side * 8} {y + height + 26}, {x - side * 200} {y + height + 30}"
                ),
                colour,
                9,
                6,
                stratum % 2 == 0 ? Stripes(Tone(colour, .25f), 4, 17, 90, .5f) : Dots(Tone(colour, -.12f), 3, 26, .6f)
            );
            y += height;
        }
    }

    static void DrawSheep(SKCanvas c, float t)
    {
        using var _ = c.At(1790, 444);
        c.Scale(-1, 1);
        Zoo.Stand(c, 0, 0, .8f, Zoo.Ram, t);
    }

    static void DrawRoad(SKCanvas c)
    {
        c.Cut(
            D("M-60 1010 C300 960 760 1000 1100 1040 C1460 1080 1700 1040 1980 960 V1320 H-60Z"),
            "#6E4A62",
            12,
            Flecks("#8F6A80", 90, 6)
        );
        using var middle = D("M-60 1110 C300 1070 760 1100 1100 1140 C1460 1180 1700 1140 1980 1060");
        c.Stitch(middle, Colour.Cream, 10, 60, 50);
    }

    static void DrawTunnel(SKCanvas c, float t)
    {
        using var _ = c.At(1600, 1030);
        c.Cut(
            D("M-190 30 C-200 -170 -110 -260 10 -256 C130 -250 200 -160 190 20Z"),
            "#B9566A",
            10,
            Stripes("#D9754E", 14, 44, 90, .7f)
        );
        using (c.InHole(Craft.Arch(0, 26, 200, 196), "#33243F", 14))
            if (t > .2f)
            {
                Faces.Eye(c, -30, -70, 14, "open");
                Faces.Eye(c, 30, -70, 14, "open");
            }
        for (var stone = 0; stone < 9; stone++)
        {
            var angle = (190 + stone * 20) / 57.3f;
            c.Cut(Box(MathF.Cos(angle) * 122 - 19, -68 + MathF.Sin(angle) * 118 - 15, 38, 30, 6), Strata[2], 4);
        }
    }

    static void DrawRaceCar(SKCanvas c, float t)
    {
        PlaySign(c, 1180, 800, 1, 260, t, 5);
        RaceCar(c, 860, 1130, 1.5f, Colour.Teal, t);
    }

    static void DrawBanjo(SKCanvas c, float t)
    {
        using var _ = c.At(440, 1070, .96f, 9);
        c.Ground(0, 0, 140);
        c.Cut(Box(-12, -350, 24, 230, 5), Colour.Bark, 5);
        c.Cut(Poly(5, -22, -392, 22, -392, 16, -344, -16, -344), Colour.Coral, 4);
        c.Cut(Oval(0, -74, 78), Colour.Kraft, 8, Wood(Colour.Bark, 9));
        c.Cut(Oval(0, -74, 64), Colour.Cream, 2);
        for (var screw = 0; screw < 12; screw++)
            c.Cut(Oval(MathF.Cos(screw * .524f) * 71, -74 + MathF.Sin(screw * .524f) * 71, 5), Colour.Marigold, 1);
        c.Cut(Box(-20, -52, 40, 8, 2), Colour.Bark, 2);
        for (var cord = -1; cord <= 1; cord++)
            c.Ink(Line(cord * 6, -370, cord * 8, -48), Colour.Plum, 2, .8f);
        Notes(c, 0, -420, t);
    }

    static void DrawNearRocks(SKCanvas c)
    {
        c.Cut(Blob(-80, 1320, -60, 1160, 80, 1140, 210, 1220, 260, 1320), "#3E2F50", 13);
        c.Cut(Blob(1700, 1320, 1740, 1190, 1880, 1140, 2000, 1150, 2000, 1320), "#3E2F50", 13);
    }

    public static WorldScene Scene =>
        new(
            "USACanyons",
            "The great canyon",
            "apricot, coral and plum strata under a blue sky",
            [
                Sky("#9AD2CC", "#FDE7B8", 700),
                Sheet(DrawDistance),
                Tap("river raft", "rides the waves", DrawRaft),
                Sheet(DrawWalls),
                Tap("condor", "opens its wings", (c, t) => Zoo.Bird(c, 170, 444, 1.2f, Zoo.Condor, t)),
                Tap("bighorn sheep", "jumps", DrawSheep),
                Tap("cactus", "blooms", (c, t) => Desert.BloomCactus(c, 200, 900, .8f, new PieceLook(t))),
                Sheet(DrawRoad),
                Tap("tunnel", "eyes blink inside", DrawTunnel),
                Game("racing car", "starts its engine", DrawRaceCar),
                Tap("banjo", "plays", DrawBanjo),
                Fact(620, 880, 130, 70),
                Fact(1320, 960, 130, 50, 4),
                Sheet(DrawNearRocks),
            ],
            .5f,
            .2f
        );
}
