using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "uk" and everything in it. Colours: sage, heather.</summary>
public static class BritainWorld
{
    static Print Fields(params string[] k) =>
        (c, b) =>
        {
            int i = 0;
            for (float x = b.Left - 200; x < b.Right; x += 190, i++)
            for (int j = 0; j < 5; j++)
            {
                float y = b.Top - 30 + j * 92 + i % 2 * 34;
                string q = k[(i * 3 + j * 2) % k.Length];
                var p = Poly(
                    3,
                    $"{x + j * 34} {y}, {x + 190 + j * 34} {y - 26}, {x + 226 + j * 34} {y + 66}, "
                        + $"{x + 36 + j * 34} {y + 92}"
                );
                c.Fill(p, q);
                c.Save();
                c.ClipPath(p);
                if ((i + j) % 3 == 0)
                    Stripes(Tone(q, .3f), 5, 16, 62, .6f)(c, p.Bounds);
                else if ((i + j) % 3 == 1)
                    Leaves(Tone(q, -.16f), 34, .4f)(c, p.Bounds);
                c.Restore();
                c.Ink(p, "#4E7A5A", 6, .6f);
            }
        };

    /// <summary>A thatched cottage; t opens its door. 430 × 360.</summary>
    public static void Cottage(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 420);
        c.Cut(Box(110, -350, 46, 120, 5), "#B0756A", 5, AreaParts.SmallBricks(Colour.Rose, 24, 14, .5f));
        if (t > 0)
            Steam(c, 134, -372, .8f, t);
        c.Cut(
            Poly(6, -176, 4, -176, -200, 176, -200, 176, 4),
            Colour.Cream,
            9,
            AreaParts.SmallBricks(Colour.Sand, 52, 26, .7f)
        );
        c.Cut(
            D(
                "M-216 -160 C-204 -250 -170 -330 -110 -338 Q0 -350 110 -338 C170 -330 204 -250 216 -160 Q190 -140 160 -158 Q130 -196 96 -160 Q50 -146 0 -160 Q-50 -146 -96 -160 Q-130 -196 -160 -158 Q-190 -140 -216 -160Z"
            ),
            "#D9AE66",
            9,
            (k, b) =>
            {
                for (int i = 0; i < 26; i++)
                    k.Ink(D($"M{-220 + i * 17} -136 q8 -60 {(12 - i) * .9f} -220"), Colour.Bark, 3, .35f);
            }
        );
        foreach (float u in new[] { -112f, 112f })
        {
            AreaParts.Pane(c, u, -104, 60, 62, Colour.Moss);
            c.Cut(Leafy(u, -62, 40, 14, 8, 3), Colour.Leaf, 3);
            foreach (int j in new[] { -22, 0, 22 })
                c.Cut(Scallop(u + j, -68, 9, 5, .2f), j == 0 ? Colour.Cream : Colour.Coral, 2);
        }
        c.Hole(Craft.Arch(0, 4, 84, 142), "#FFE0A0", 8);
        using (c.At(-42, 4))
        {
            c.Scale(1 - .6f * t, 1);
            c.Cut(Craft.Arch(42, 0, 84, 142), Colour.Coral, 4, Stripes(Tone(Colour.Coral, -.2f), 4, 18, 0, .5f));
            c.Brad(70, -60, 5);
        }
    }

    /// <summary>A phone box; t opens its door. 150 × 360.</summary>
    public static void PhoneBox(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 170);
        c.Cut(Box(-76, -12, 152, 18, 4), Tone(Colour.Coral, -.3f), 5);
        c.Cut(Box(-68, -316, 136, 310, 5), Colour.Coral, 9);
        c.Cut(D("M-74 -312 V-336 Q0 -374 74 -336 V-312Z"), Colour.Coral, 6);
        c.Cut(Box(-54, -332, 108, 20, 4), Colour.Cream, 2);
        for (int i = 0; i < 3; i++)
            c.Fill(Oval(-18 + i * 18, -322, 4), Colour.Coral);
        using (c.InHole(Box(-50, -290, 100, 232, 4), "#CFE3DA", 7))
        {
            c.Cut(Box(-24, -232, 48, 66, 6), Colour.Ink, 3);
            using (c.At(0, -218, rot: 16 * MathF.Sin(t * 16)))
                c.Cut(Join(Strip(D("M-26 0 Q0 -18 26 0"), 13), Oval(-27, 5, 12), Oval(27, 5, 12)), Colour.Marigold, 4);
        }
        for (int i = 1; i < 5; i++)
            c.Cut(Box(-50, -290 + i * 46, 100, 6, 1), Colour.Coral, 2);
        foreach (int k in new[] { -17, 17 })
            c.Cut(Box(k - 3, -290, 6, 232, 1), Colour.Coral, 2);
        Notes(c, 0, -380, t, Colour.Marigold);
    }

    /// <summary>The plane of the air-drop game: a crate with a letter hangs below. 460 × 450.</summary>
    public static void Biplane(
        SKCanvas c,
        float x,
        float y,
        float s,
        float t = 0,
        string col = Colour.Coral,
        float top = -60
    )
    {
        c.Thread(x - 90 * s, top, y - 150 * s);
        c.Thread(x + 90 * s, top, y - 158 * s);
        using var _ = c.At(x, y, s, -5 - 5 * t);
        foreach (int k in new[] { -70, 70 })
            c.Cut(Strip(Line(k, 70, k * .5f, 170 + 70 * t), 5), Colour.Kraft, 2);
        c.Cut(Box(-56, 164 + 70 * t, 112, 96, 8), Colour.Kraft, 8, Wood(Colour.Bark, 13, .3f));
        c.Word("b", 0, 236 + 70 * t, 84, Colour.Ink);
        c.Cut(Strip(D("M-70 30 L-90 66 M60 30 L80 66"), 9), Colour.Kraft, 3);
        foreach (int k in new[] { -92, 82 })
        {
            c.Cut(Oval(k, 74, 24), Colour.Ink, 4);
            c.Cut(Oval(k, 74, 10), Colour.Cream, 1.5f);
        }
        c.Cut(D("M-250 -76 L-200 -84 L-160 -10 L-230 -14Z"), Colour.Teal, 5);
        c.Cut(Box(-196, 18, 330, 24, 12), Tone(Colour.Cream, -.06f), 6, Stripes(Colour.Teal, 20, 60, 0, .7f));
        c.Cut(
            D("M-246 -26 Q-60 -62 110 -54 Q176 -48 180 -6 Q170 40 70 44 Q-110 36 -246 -2Z"),
            col,
            9,
            Stripes(Tone(col, -.18f), 4, 34, 0, .35f)
        );
        c.Cut(Oval(-20, -4, 34), Colour.Cream, 2);
        c.Cut(Star(-20, -4, 21), Colour.Marigold, 1.5f);
        c.Cut(Strip(D("M-110 20 L-96 -152 M80 20 L94 -152"), 8), Colour.Kraft, 3);
        c.Cut(Oval(16, -52, 42, 14), Tone(col, -.4f), 2);
        Zoo.Head(c, 18, -92, .56f, Zoo.Fox, t > .5f ? "happy" : "open", "smile", .4f);
        c.Cut(Strip(D("M-12 -112 Q18 -138 48 -112"), 16), Colour.Bark, 3);
        c.Cut(Box(-200, -168, 380, 27, 13), Colour.Cream, 8, Stripes(Colour.Teal, 20, 60, 0, .7f));
        using (c.At(190, -8, rot: 8 + 170 * t))
        {
            c.Cut(Oval(0, -48, 10, 50), Colour.Marigold, 4);
            c.Cut(Oval(0, 48, 10, 50), Colour.Marigold, 4);
        }
        c.Cut(Oval(192, -8, 16), Colour.Ink, 3);
    }

    /// <summary>Bagpipes; t blows them up. 240 × 300.</summary>
    public static void Bagpipes(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 200);
        float g = 1 + .13f * t;
        foreach (var (r, l) in new[] { (-24f, 170f), (-4f, 200f), (16f, 176f) })
            using (c.At(10, -84, rot: r))
            {
                c.Cut(Box(-8, -l, 16, l, 5), Colour.Bark, 5);
                c.Cut(Box(-13, -l - 4, 26, 18, 5), Colour.Cream, 3);
                c.Cut(Box(-11, -l * .55f, 22, 13, 4), Colour.Cream, 2);
            }
        c.Cut(Strip(D("M80 -40 Q120 -30 130 6"), 14), Colour.Bark, 5);
        c.Cut(
            Oval(0, -56, 100 * g, 54 * g),
            "#3E7A68",
            8,
            Both(Stripes(Colour.Ink, 9, 44, 90, .5f), Stripes(Colour.Marigold, 3, 44, 0, .8f))
        );
        for (int i = 0; i < 5; i++)
            c.Cut(Scallop(-60 + i * 30, -8, 12, 6, .14f), i % 2 == 0 ? Colour.Coral : Colour.Marigold, 3);
        Notes(c, 10, -310, t);
    }

    /// <summary>A dry stone wall, w wide.</summary>
    public static void StoneWall(SKCanvas c, float x, float y, float w, float h = 66)
    {
        var r = new Random(8);
        c.Ground(x + w / 2, y, w);
        for (int j = 0; j < 3; j++)
        for (float u = x + j % 2 * 24; u < x + w - 20; )
        {
            float g = 46 + r.Next(34);
            c.Cut(
                Box(u, y - (j + 1) * h / 3, MathF.Min(g, x + w - u), h / 3 + 3, 9),
                new[] { "#A9A3B4", "#C2BBC4", "#938CA2" }[r.Next(3)],
                3
            );
            u += g;
        }
    }

    public static WorldScene Scene =>
        new(
            "UK",
            "British countryside",
            "sage and heather patchwork under a silver sky, red accents",
            [
                Sky("#AFC6D6", "#F0E6D0", 640),
                Sheet(c =>
                {
                    Props.Cloud(c, 380, 210, 1.2f);
                    Props.Cloud(c, 1500, 180, 1.3f, -40, "#E6E8EA");
                    Props.Cloud(c, 1690, 330, .8f);
                    c.TornWide(
                        Blob(
                            "-80 520, 200 440, 460 400, 760 470, 1080 520, 1400 450, 1700 400, 2000 460, "
                                + "2000 1320, -80 1320"
                        ),
                        "#B7A9CC",
                        9,
                        8,
                        Flecks("#D0C4DE", 80, 6)
                    );
                }),
                Tap(
                    "castle ruin",
                    "a flag rises",
                    (c, t) =>
                    {
                        c.Translate(-170, 44);
                        if (t > 0)
                            AreaParts.Flag(c, 458, 330, 90 * t, Colour.Coral, 50);
                        c.Cut(
                            Poly(
                                3,
                                "380 430, 380 330, 400 330, 400 346, 420 346, 420 326, 440 326, 440 300, "
                                    + "480 300, 480 350, 520 372, 560 372, 560 430"
                            ),
                            "#A39CB4",
                            6,
                            AreaParts.SmallBricks("#C6BED0", 26, 15, .6f)
                        );
                        c.Hole(Craft.Arch(460, 380, 20, 40), "#6A6488", 3);
                        for (int i = 0; i < 5; i++)
                            c.Cut(
                                Leafy(384 + i * 44, 432 + i % 2 * 6, 34, 20, 7, i + 2),
                                i % 2 == 0 ? "#9C8CBC" : "#A9C08A",
                                3
                            );
                        c.Translate(170, -44);
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(
                            "-80 620, 300 540, 700 560, 1060 630, 1400 590, 1700 520, 2000 560, 2000 1320, "
                                + "-80 1320"
                        ),
                        "#A9C08A",
                        10,
                        8,
                        Fields("#A9C08A", "#B5C48E", "#A0BC86", "#BCC896")
                    );
                }),
                Tap(
                    "far train",
                    "puffs along",
                    (c, t) =>
                    {
                        float d = 90 * t;
                        for (int i = 0; i < 3; i++)
                            c.Cut(
                                Box(1130 + i * 62 + d, 566, 54, 30, 6),
                                i % 2 == 0 ? Colour.Coral : Colour.Marigold,
                                4
                            );
                        c.Cut(Box(1316 + d, 560, 60, 36, 7), Colour.Teal, 4);
                        c.Cut(Box(1354 + d, 540, 12, 22, 3), Colour.Ink, 2);
                        Steam(c, 1360 + d, 524, .5f, t);
                        var deck = Box(1020, 594, 560, 100, 0);
                        for (int i = 0; i < 7; i++)
                            deck = Craft.Minus(deck, Craft.Arch(1060 + i * 80, 700, 58, 84));
                        c.Cut(deck, "#9C92AE", 7, AreaParts.SmallBricks("#C0B8CC", 30, 15, .5f));
                    }
                ),
                Game(
                    "letter plane",
                    "lets its crate down",
                    (c, t) =>
                    {
                        PlaySign(c, 620, 380, .95f, 0, t);
                        c.Thread(620, -60, 312);
                        Biplane(c, 960, 380, 1.12f, t);
                    }
                ),
                Sheet(c =>
                    c.TornWide(
                        Blob(
                            "-80 800, 260 730, 640 760, 980 830, 1340 790, 1680 720, 2000 720, 2000 1320, " + "-80 1320"
                        ),
                        "#86AC74",
                        12,
                        8,
                        Fields("#86AC74", "#8FB478", "#7FA872", "#96B87C")
                    )
                ),
                Tap("cottage", "the door opens, smoke rises", (c, t) => Cottage(c, 330, 870, 1.12f, t)),
                Tap("telephone", "rings", (c, t) => PhoneBox(c, 1640, 930, 1.2f, t)),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(-80, 960, 300, 930, 760, 940, 1200, 980, 1600, 940, 2000, 920, 2000, 1320, -80, 1320),
                        "#5F9468",
                        13,
                        8,
                        Leaves("#4B7E5C", 50, .4f)
                    );
                    StoneWall(c, 560, 1010, 780);
                }),
                Tap(
                    "sheep",
                    "bleat",
                    (c, t) =>
                    {
                        Zoo.Stand(c, 730, 1000, .9f, Zoo.Sheep, t, 0, 44);
                        Zoo.Stand(c, 1080, 1070, 1.2f, Zoo.Sheep, -t + 1 - 1, 0, 44);
                    }
                ),
                Tap("bagpipes", "swell and play", (c, t) => Bagpipes(c, 1370, 1120, 1.06f, t)),
                Tap("hedgehog", "rolls up and peeks", (c, t) => Zoo.Sit(c, 560, 1150, .8f, Zoo.Hedgehog, t)),
                Tap(
                    "tea table",
                    "the lid lifts",
                    (c, t) => LanternGarden.TeaTable(c, 280, 1130, .98f, new PieceLook(t))
                ),
                Fact(820, 1130, 150, 80),
                Fact(1180, 1150, 130, 60, 4),
                LeafFrame("#24474A", "#33305A", false),
            ],
            .34f,
            .16f
        );
}
