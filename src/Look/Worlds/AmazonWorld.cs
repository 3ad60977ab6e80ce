using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "amazon" and everything in it. Colours: emerald, lime.</summary>
public static class AmazonWorld
{
    /// <summary>A giant water lily; t opens its blossom. 310 × 80.</summary>
    public static void LilyPad(SKCanvas c, float x, float y, float s, float t = 0, string col = Colour.Leaf)
    {
        using var _ = c.At(x, y, s, 2 * MathF.Sin(t * 6));
        c.Fill(Oval(8, 14, 160, 34), "#23163A", .3f, 9);
        c.Cut(D("M-156 0 Q-150 -36 0 -40 Q150 -36 156 0 Q150 36 0 40 Q-150 36 -156 0Z"), Tone(Colour.Rose, -.2f), 5);
        c.Cut(
            Oval(0, -8, 146, 32),
            col,
            3,
            (k, b) =>
            {
                for (int i = 0; i < 12; i++)
                    k.Ink(
                        Line(0, -8, MathF.Cos(i * .524f) * 150, -8 + MathF.Sin(i * .524f) * 34),
                        Tone(col, .35f),
                        3,
                        .6f
                    );
            }
        );
    }

    /// <summary>A giant tree trunk with buttress roots. 400 × 1220.</summary>
    public static void GiantTrunk(SKCanvas c, float x, float y, float s, string col)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            D(
                "M-190 20 Q-110 -60 -96 -260 L-100 -1200 H90 L100 -260 Q120 -70 210 20 Q110 -20 70 20 Q20 -50 -30 20 Q-90 -20 -190 20Z"
            ),
            col,
            13,
            Wood(Tone(col, -.4f), 24, .45f, true)
        );
    }

    /// <summary>It tapers into a twig, and both end in leaves: without its trunk it is a branch, too.</summary>
    static void Bough(SKCanvas c, string bough, string twig, float thickness, string col)
    {
        c.Cut(Strip(D(twig), thickness / 2), col, 7);
        c.Cut(Strip(D(bough), thickness), col, 9, Wood(Colour.Ink, 10, .4f));
        foreach (var line in new[] { bough, twig })
        {
            var tip = D(line).LastPoint;
            c.Cut(
                Leafy(tip.X, tip.Y, 2 * thickness, 1.3f * thickness, 9, 3),
                Colour.Moss,
                8,
                Leaves(Colour.Leaf, 40, .5f)
            );
        }
    }

    /// <summary>Guarana: the fruits open like eyes. 130 × 240.</summary>
    public static void Guarana(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Strip(D("M0 -236 Q10 -90 0 20"), 8), Colour.Moss, 3);
        foreach (var (a, b) in new[] { (-34f, -30f), (32f, -44f), (-8f, 14f), (36f, 22f), (-42f, 42f), (4f, 62f) })
        {
            c.Cut(Oval(a, b, 27), Colour.Coral, 5);
            if (t > .2f)
            {
                c.Cut(Oval(a, b + 2, 20, 19 * t), Colour.Cream, 1.5f);
                Faces.Eye(c, a, b + 3, 9 * t, "open");
            }
            else
                c.Ink(D($"M{a - 12} {b + 4} q12 8 24 0"), Tone(Colour.Coral, -.4f), 4);
        }
    }

    public static WorldScene Scene =>
        new(
            "BrazilAmazon",
            "Amazon",
            "deep emerald around a lime river, pink dolphin",
            [
                Sky("#E8F0B8", "#9CCB8C", 640),
                Sheet(c =>
                {
                    using (c.Far("#D3E6A8", .45f))
                    {
                        for (int i = 0; i < 7; i++)
                        {
                            GiantTrunk(c, 330 + i * 210, 640 + i % 2 * 20, .42f, Colour.Bark);
                            c.Cut(
                                Leafy(330 + i * 210, 150 + i * 67 % 80, 190, 110, 10, i + 2),
                                i % 2 == 0 ? Colour.Moss : Tone(Colour.Leaf, -.15f),
                                7,
                                Leaves(Colour.Leaf, 46, .4f)
                            );
                        }
                    }
                    c.TornWide(
                        Blob(-80, 640, 400, 600, 800, 570, 1100, 570, 1500, 600, 2000, 650, 2000, 1320, -80, 1320),
                        "#86B96B",
                        10,
                        7,
                        Leaves(Colour.Moss, 46, .35f)
                    );
                    c.TornWide(
                        D(
                            "M900 580 C1160 600 1120 660 900 690 C600 730 360 790 300 900 C220 1060 240 1200 180 1320 H1960 C1800 1160 1740 980 1560 860 C1380 760 1180 740 1240 680 C1290 630 1160 590 1040 580Z"
                        ),
                        "#4E9C8C",
                        5,
                        7,
                        Stripes(Colour.Egg, 5, 34, 90, .35f),
                        Colour.Cream
                    );
                }),
                Tap(
                    "macaws",
                    "open their wings",
                    (c, t) =>
                    {
                        c.Cut(Strip(D("M990 -40 Q960 140 1030 330 M1180 -40 Q1210 140 1150 330"), 9), "#3F6B45", 4);
                        c.Cut(Box(980, 318, 230, 18, 9), Colour.Bark, 5, Wood(Colour.Ink, 6, .3f));
                        Zoo.Bird(c, 1030, 322, .96f, Zoo.Macaw, t);
                        using var _ = c.At(1172, 322);
                        c.Scale(-1, 1);
                        Zoo.Bird(c, 0, 0, .9f, Zoo.Macaw with { Body = Colour.Marigold, Belly = Colour.Cream }, t);
                    }
                ),
                Tap(
                    "pink dolphin",
                    "jumps out of the river",
                    (c, t) =>
                    {
                        c.Save();
                        c.ClipRect(new SKRect(0, 0, W, 846));
                        Zoo.Whale(c, 690, 866 - 90 * t, 1f, "#EB9C9C", Colour.Cream, "dolphin", t);
                        c.Restore();
                        c.Cut(D("M520 842 Q690 820 880 842 Q760 862 520 842Z"), Colour.Egg, 2);
                    }
                ),
                Game(
                    "frogs on the lily pad",
                    "croak",
                    (c, t) =>
                    {
                        PlaySign(c, 1000, 820, .92f, 130, t);
                        LilyPad(c, 990, 1040, 1.75f, t);
                        Zoo.Frog(c, 860, 1040, 1.08f, Colour.Leaf, t);
                        Zoo.Frog(c, 1130, 1040, 1.08f, Colour.Marigold, t);
                    }
                ),
                Sheet(c =>
                {
                    LilyPad(c, 470, 1010, .8f);
                    LilyPad(c, 1440, 980, .9f);
                    using (c.At(1450, 960))
                    {
                        for (int i = -2; i <= 2; i++)
                            using (c.At(0, 0, rot: i * 30))
                                c.Cut(
                                    D("M-18 4 Q-24 -44 0 -70 Q24 -44 18 4Z"),
                                    i % 2 == 0 ? Colour.Rose : Colour.Cream,
                                    4
                                );
                    }
                    GiantTrunk(c, 170, 1130, 1.3f, "#4A3B48");
                    GiantTrunk(c, 1790, 1150, 1.2f, "#43364A");
                    Bough(c, "M240 330 Q560 250 760 300", "M690 284 Q760 240 800 190", 46, "#4A3B48");
                    Bough(c, "M1690 460 Q1560 420 1450 446", "M1530 432 Q1490 390 1440 370", 34, "#43364A");
                }),
                Tap(
                    "sloth",
                    "slowly waves",
                    (c, t) =>
                    {
                        using var _ = c.At(540, 292, 1.2f);
                        string f = "#A98D74";
                        void Limb(float a, float b, string k)
                        {
                            c.Cut(Strip(D($"M{a} 110 Q{b - 6} 50 {b} -10"), 30), k, 5);
                            for (int i = -1; i <= 1; i++)
                                c.Cut(Strip(Line(b + i * 10, -12, b + i * 11 + 3, 10), 6), Colour.Cream, 2);
                        }
                        Limb(150, 160, Tone(f, -.2f));
                        Limb(-6, -20, Tone(f, -.2f));
                        c.Cut(
                            Blob(-50, 100, -10, 66, 90, 60, 180, 84, 196, 130, 150, 176, 40, 190, -40, 164),
                            f,
                            7,
                            Stripes("#8E7460", 5, 20, 78, .45f)
                        );
                        Limb(120, 112, f);
                        Zoo.Head(c, -72, 132, .98f, Zoo.Sloth, t > .5f ? "happy" : "open", "smile", -.2f, 6 - 12 * t);
                        for (int i = -1; i <= 1; i++)
                            using (c.At(-72 + i * 12, 76, rot: i * 20))
                                c.Cut(D("M-7 8 Q-8 -16 2 -26 Q10 -12 8 8Z"), Tone(f, -.12f), 2);
                        using (c.At(30, 126, rot: 130 * t))
                        {
                            c.Cut(Strip(D("M0 0 Q-8 36 4 74"), 29), Tone(f, .08f), 5);
                            for (int i = -1; i <= 1; i++)
                                c.Cut(Strip(Line(4 + i * 9, 82, 5 + i * 10, 98), 6), Colour.Cream, 2);
                            c.Brad(0, 0, 5);
                        }
                    }
                ),
                Tap(
                    "toucan",
                    "clatters its beak",
                    (c, t) =>
                    {
                        using var _ = c.At(1570, 424);
                        c.Scale(-1, 1);
                        Zoo.Bird(c, 0, 0, 1.34f, Zoo.Toucan, t);
                    }
                ),
                Tap("guarana", "the fruits open their eyes", (c, t) => Guarana(c, 360, 560, 1.1f, t)),
                Tap(
                    "capybara",
                    "yawns",
                    (c, t) =>
                    {
                        c.TornWide(
                            Blob(1460, 1320, 1440, 1120, 1560, 1060, 1800, 1050, 2000, 1040, 2000, 1320),
                            "#2F6B4C",
                            10,
                            7,
                            Leaves(Colour.Moss, 46, .5f)
                        );
                        Zoo.Stand(c, 1620, 1120, 1.15f, Zoo.Capybara, t, 0, 40, -.4f);
                    }
                ),
                Fact(390, 1060, 160, 100),
                Fact(1540, 760, 130, 110, 4),
                Sheet(c =>
                {
                    Props.BigLeaf(c, 40, 1270, 1.1f, 22, "#163C40");
                    Props.Fern(c, 240, 1290, 1, 14, "#2A2A4C", 12);
                    Props.BigLeaf(c, 1960, 1280, 1, -24, "#163C40");
                    foreach (
                        var (a, b, r, k) in new[]
                        {
                            (300f, -30f, 200f, 0),
                            (620f, -70f, 190f, 1),
                            (1560f, -40f, 200f, 0),
                            (1290f, -90f, 170f, 1),
                        }
                    )
                        c.Cut(
                            Leafy(a, b, r, r * .62f, 11, (int)r),
                            k == 0 ? "#1D4A44" : "#2B5A48",
                            13,
                            Leaves("#3C7A58", 54, .5f)
                        );
                }),
            ],
            .52f,
            .3f
        );
}
