using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "china" and everything in it. Colours: jade, coral.</summary>
public static class ChinaWorld
{
    // In radians, three quarters of a wave: there, what swings is farthest out.
    const float Turn = 4.7f;

    static readonly Fur[] neighbours = [Zoo.Cat, Zoo.Bunny, Zoo.Monkey, Zoo.Panda];

    /// <summary>A bamboo cane of height h; t bends it.</summary>
    public static void Bamboo(SKCanvas c, float x, float y, float h, float w, string col, float t = 0, float lean = 0)
    {
        using var _ = c.At(x, y, rot: lean);
        int n = (int)(h / 118) + 1;
        for (int i = 0; i < n; i++)
            c.Cut(
                Box(-w / 2, -(i + 1) * 118, w, 112, w * .22f),
                Tone(col, i % 2 * .1f),
                6,
                Stripes(Tone(col, .35f), w * .12f, w * .7f, 0, .5f)
            );
        for (int i = 1; i < n; i += 2)
            foreach (int m in new[] { -1, 1 })
                using (c.At(m * w * .4f, -i * 118 - 4, rot: 4 * MathF.Sin(t * 6 + i)))
                {
                    for (int j = 0; j < 3; j++)
                        using (c.At(0, 0, rot: (m > 0 ? 0 : 180) + (-24 + j * 30) * (m > 0 ? 1 : -1)))
                            c.Cut(D("M0 4 C40 -26 100 -20 136 10 C90 20 40 18 0 4Z"), Tone(col, -.14f + j * .12f), 4);
                }
    }

    /// <summary>A pagoda; t lifts its roofs, and somebody looks out of each window. 320 × 560.</summary>
    public static void Pagoda(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 300);
        for (int i = 0; i < 4; i++)
        {
            float w = 230 - i * 42;
            float v = -i * (118 + 9 * t);
            c.Cut(
                Box(-w / 2 + 20, v - 86, w - 40, 92, 3),
                Tone(Colour.Coral, .1f),
                6,
                Stripes(Tone(Colour.Coral, -.2f), 7, 30, 0, .5f)
            );
            using (c.InHole(Craft.Arch(0, v - 2, 38, 58), "#FFE0A0", 4))
                Zoo.Head(c, 0, v + 18 - 38 * t, .3f, neighbours[i], "happy", "open");
            c.Cut(
                D(
                    $"M{-w / 2 - 44} {v - 74} Q{-w / 2 + 8} {v - 86} {-w / 2 + 30} {v - 128} H{w / 2 - 30} Q{w / 2 - 8} {v - 86} {w / 2 + 44} {v - 74} Q{w / 2 + 10} {v - 60} 0 {v - 66} Q{-w / 2 - 10} {v - 60} {-w / 2 - 44} {v - 74}Z"
                ),
                Colour.Pine,
                7,
                AreaParts.RoofTiles(Colour.Egg, 22, .35f)
            );
            foreach (int m in new[] { -1, 1 })
                c.Cut(Oval(m * (w / 2 + 34 + 12 * MathF.Sin(t * 12 + i)), v - 58, 9, 12), Colour.Marigold, 2);
        }
        c.Cut(Strip(Line(0, -470 - 27 * t, 0, -530 - 27 * t), 8), Colour.Marigold, 3);
        c.Cut(Oval(0, -524 - 27 * t, 12), Colour.Marigold, 3);
    }

    /// <summary>A hanging lantern; t lights and swings it. 120 × 160.</summary>
    public static void PaperLantern(SKCanvas c, float x, float y, float s, float top, float t = 0)
    {
        c.Thread(x, top, y - 50 * s);
        using var _ = c.At(x, y, s, 14 * MathF.Sin(t * Turn));
        c.Fill(Oval(0, 0, 96), "#FFE08A", .7f * MathF.Abs(t), 22);
        c.Cut(Box(-22, -60, 44, 14, 4), Colour.Marigold, 3);
        c.Cut(
            Oval(0, 0, 58, 48),
            Mix(Colour.Coral, Colour.Marigold, .5f * MathF.Abs(t)),
            7,
            (k, b) =>
            {
                for (int i = -2; i <= 2; i++)
                    k.Ink(D($"M{i * 12} -50 Q{i * 34} 0 {i * 12} 50"), Colour.Marigold, 3, .7f);
            }
        );
        c.Cut(Box(-22, 44, 44, 12, 4), Colour.Marigold, 3);
        for (int i = -1; i <= 1; i++)
            c.Cut(Strip(Line(i * 8, 56, i * 11, 98), 5), Colour.Coral, 2);
    }

    /// <summary>A bamboo steamer; t lifts the lid. 200 × 280.</summary>
    public static void Steamer(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 230);
        for (int i = 0; i < 2; i++)
            c.Cut(
                Box(-100, -60 - i * 54, 200, 58, 8),
                Tone(Colour.Kraft, i * .14f),
                6,
                Stripes(Colour.Bark, 4, 20, 90, .4f)
            );
        for (int i = 0; i < 3; i++)
        {
            float u = -58 + i * 58;
            c.Cut(
                D($"M{u - 34} -112 Q{u - 36} -156 {u} -160 Q{u + 36} -156 {u + 34} -112Z"),
                Colour.Cream,
                5,
                (k, b) =>
                {
                    for (int j = -2; j <= 2; j++)
                        k.Ink(D($"M{u} -158 Q{u + j * 8} -140 {u + j * 14} -112"), Colour.Sand, 3);
                }
            );
            if (t > .3f)
                AreaParts.Face(c, u, -134, 4.4f, "happy", "smile");
        }
        Steam(c, -40, -186, .8f, t);
        Steam(c, 50, -180, .7f, t);
    }

    public static WorldScene Scene =>
        new(
            "China",
            "Bamboo forest",
            "jade and celadon mist, tall stripes, one coral pagoda",
            [
                Sky("#DDEBDD", "#F7EFD9", 700),
                Sheet(c =>
                {
                    foreach (
                        var (x, w, h, k) in new[]
                        {
                            (420f, 170f, 440f, "#C3D9CB"),
                            (1420f, 200f, 500f, "#C3D9CB"),
                            (640f, 150f, 330f, "#A9CBBB"),
                            (1230f, 160f, 360f, "#A9CBBB"),
                            (1590f, 140f, 300f, "#9DC2B2"),
                            (280f, 150f, 280f, "#9DC2B2"),
                        }
                    )
                        c.TornWide(
                            D(
                                $"M{x - w} 760 C{x - w * .9f} {760 - h * .6f} {x - w * .6f} {760 - h} {x} {760 - h} C{x + w * .55f} {760 - h} {x + w * .8f} {760 - h * .5f} {x + w} 760Z"
                            ),
                            k,
                            8,
                            8,
                            Leaves(Tone(k, -.1f), 46, .4f)
                        );
                    foreach (var (x, y, s) in new[] { (560f, 560f, 1.1f), (1330f, 500f, 1.3f) })
                    {
                        c.Cut(Box(x - 200 * s, y, 400 * s, 34, 17), "#F7F4EA", 5, null, .6f);
                        c.Cut(Box(x - 90 * s, y + 26, 330 * s, 28, 14), "#EEF0E4", 4, null, .6f);
                    }
                }),
                Tap("pagoda", "its bells ring", (c, t) => Pagoda(c, 745, 740, .82f, t)),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(-80, 780, 300, 730, 700, 720, 1000, 740, 1400, 720, 2000, 760, 2000, 1320, -80, 1320),
                        "#9CC7A0",
                        11,
                        8,
                        Leaves("#7FB48C", 46, .45f)
                    );
                    foreach (var (x, h) in new[] { (330f, 760f), (1640f, 800f) })
                        Bamboo(c, x, 860, h, 40, "#8FBF8C");
                    c.TornWide(
                        Blob(-80, 940, 400, 900, 900, 930, 1400, 900, 2000, 930, 2000, 1320, -80, 1320),
                        "#5F9E78",
                        12,
                        8,
                        Leaves("#4A8868", 50, .45f)
                    );
                }),
                Tap(
                    "dragon kite",
                    "winds through the sky",
                    (c, t) =>
                    {
                        string[] k = [Colour.Coral, Colour.Marigold, Colour.Teal];
                        for (int i = 8; i >= 1; i--)
                        {
                            float u = 1300 + i * 35;
                            float v = 280 + MathF.Sin(i * .9f + t * Turn) * 44;
                            c.Cut(
                                Oval(u, v, 39 - i * 1.6f, 37 - i * 1.6f),
                                k[i % 3],
                                5,
                                AreaParts.RoofTiles(Colour.Cream, 16, .5f)
                            );
                        }
                        float y = 280 + MathF.Sin(t * Turn) * 50;
                        c.Translate(-80, 0);
                        c.Thread(1380, -40, y - 40);
                        c.Cut(
                            Poly(6, 1340, y - 30, 1320, y - 86, 1360, y - 50, 1400, y - 92, 1416, y - 30),
                            Colour.Marigold,
                            4
                        );
                        c.Cut(
                            Blob(1376, y - 50, 1420, y - 10, 1396, y + 40, 1340, y + 46, 1300, y + 24, 1320, y - 26),
                            Colour.Coral,
                            7
                        );
                        Faces.Eye(c, 1350, y - 6, 11, t > .5f ? "happy" : "open");
                        Faces.Eye(c, 1388, y - 8, 11, t > .5f ? "happy" : "open");
                        Faces.Lips(c, 1342, y + 22, 12, "open");
                        c.Translate(80, 0);
                    }
                ),
                Game(
                    "panda and blocks",
                    "the panda reaches for the leaves",
                    (c, t) =>
                    {
                        PlaySign(c, 1210, 640, 1, 330, t, 6);
                        using (c.At(770, 1050, 1.1f))
                        {
                            c.Ground(0, 0, 220);
                            string[] k = [Colour.Teal, Colour.Marigold, Colour.Coral, Colour.Lilac];
                            c.Cut(Box(-100, -84, 200, 86, 10), k[0], 7, Wood(Colour.Ink, 14, .2f));
                            c.Cut(Box(-92, -166, 90, 82, 10), k[1], 7, Wood(Colour.Bark, 14, .25f));
                            c.Cut(D("M4 -84 V-166 H92 V-84 H76 Q72 -126 48 -126 Q24 -126 20 -84Z"), k[2], 7);
                            using (c.At(-6, -166, rot: 3 * MathF.Sin(t * 8)))
                                c.Cut(Poly(8, -88, 0, 88, 0, 0, -78), k[3], 7, Dots(Colour.Cream, 5, 24, .7f));
                        }
                        Zoo.Sit(c, 1010, 1070, 1.5f, Zoo.Panda, t, -.5f);
                    }
                ),
                Tap("crane", "dances", (c, t) => Zoo.Bird(c, 500, 1050, 1.05f, Zoo.Crane, t)),
                Tap("dumplings", "steam", (c, t) => Steamer(c, 1420, 1100, 1.14f, t)),
                Tap(
                    "pipa",
                    "plays",
                    (c, t) =>
                    {
                        using var _ = c.At(1660, 1130, 1.06f, -9);
                        c.Ground(0, 0, 150);
                        c.Cut(Box(-13, -310, 26, 120, 5), Colour.Bark, 5);
                        for (int i = 0; i < 4; i++)
                            c.Cut(Box(i % 2 == 0 ? -38 : 10, -300 + i * 22, 28, 9, 4), Colour.Cream, 2);
                        c.Cut(
                            D("M-14 -210 C-20 -130 -92 -110 -82 -44 C-70 8 70 8 82 -44 C92 -110 20 -130 14 -210Z"),
                            "#D9A05C",
                            8,
                            Wood(Colour.Bark, 12, .3f, true)
                        );
                        c.Cut(Box(-36, -46, 72, 10, 3), Colour.Bark, 2);
                        for (int i = 0; i < 5; i++)
                            c.Fill(Box(-22 - i * 3, -170 + i * 20, 44 + i * 6, 5, 2), Colour.Cream, .9f);
                        foreach (int q in new[] { -3, -1, 1, 3 })
                            c.Ink(Line(q * 2, -300, q * 5, -42), Colour.Ink, 2, .7f);
                        Notes(c, 0, -340, t);
                    }
                ),
                Sheet(c =>
                {
                    Bamboo(c, 70, 1260, 1300, 74, "#3F7E62", 0, 1);
                    Bamboo(c, 200, 1280, 1300, 58, "#4E9070", 0, -1.5f);
                    Bamboo(c, 1860, 1260, 1300, 78, "#3F7E62", 0, -1);
                }),
                Tap(
                    "lanterns",
                    "swing",
                    (c, t) =>
                    {
                        PaperLantern(c, 620, 230, 1.1f, -40, t);
                        PaperLantern(c, 370, 330, 1.2f, -40, -t);
                    }
                ),
                Fact(620, 1150, 140, 70),
                Fact(1220, 1130, 130, 70, 5),
                Sheet(c =>
                {
                    Props.Fern(c, 60, 1290, .9f, 10, "#24474A", 12);
                    Props.Fern(c, 1880, 1290, .9f, -10, "#24474A", 12);
                }),
            ],
            .46f,
            .16f,
            .85f
        );
}
