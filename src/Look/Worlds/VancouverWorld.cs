using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "vancouver" and everything in it. Colours: grey-green rain, pink.</summary>
public static class VancouverWorld
{
    /// <summary>A glass tower, w × h.</summary>
    public static void GlassTower(SKCanvas c, float x, float y, float w, float h, string col, int seed = 0)
    {
        c.Cut(
            seed % 3 == 0
                    ? Poly(
                        5,
                        $"{x - w / 2} {y}, {x - w / 2} {y - h}, {x + w * .2f} {y - h - w * .3f}, "
                            + $"{x + w / 2} {y - h}, {x + w / 2} {y}"
                    )
                : seed % 3 == 1 ? Box(x - w / 2, y - h, w, h + 4, 16)
                : Poly(5, x - w / 2, y, x - w / 2, y - h, x, y - h, x, y - h - 40, x + w / 2, y - h - 40, x + w / 2, y),
            col,
            7,
            (k, b) =>
            {
                for (float v = y - h + 16; v < y - 10; v += 25)
                for (float u = x - w / 2 + 11; u < x + w / 2 - 14; u += 23)
                    k.Fill(
                        Box(u, v, 14, 15, 2),
                        ((int)(u * 3 + v * 7 + seed) % 5) == 0 ? Colour.Marigold : Tone(col, .42f),
                        .75f
                    );
            }
        );
    }

    /// <summary>Steam clock: whistles on the hour. 180 × 570.</summary>
    public static void SteamClock(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 190);
        Steam(c, -46, -470, .9f, t);
        Steam(c, 48, -462, .75f, t);
        foreach (int k in new[] { -48, 0, 48 })
            c.Cut(Box(k - 8, -440, 16, 60, 4), Colour.Marigold, 3);
        c.Cut(D("M-84 -362 Q0 -450 84 -362Z"), Colour.Pine, 5);
        c.Cut(Box(-72, -370, 144, 144, 14), Colour.Pine, 7);
        c.Cut(Oval(0, -298, 60), Colour.Marigold, 4);
        c.Cut(Oval(0, -298, 49), Colour.Cream, 2);
        for (int i = 0; i < 12; i++)
            c.Fill(Oval(MathF.Cos(i * .5236f) * 40, -298 + MathF.Sin(i * .5236f) * 40, 3.4f), Colour.Ink);
        using (c.At(0, -298, rot: 40 + 320 * t))
            c.Cut(Box(-4, -36, 8, 40, 3), Colour.Ink, 1);
        using (c.At(0, -298, rot: 130))
            c.Cut(Box(-4, -25, 8, 28, 3), Colour.Coral, 1);
        c.Brad(0, -298, 5);
        using (c.InHole(Box(-44, -206, 88, 130, 10), "#2E3550", 7))
        {
            AreaParts.Wheel(c, -10, -150, 30, Colour.Marigold, t * 90);
            AreaParts.Wheel(c, 20, -108, 22, Colour.Kraft, -t * 120);
        }
        c.Cut(Craft.Minus(Box(-60, -226, 120, 170, 8), Box(-44, -206, 88, 130, 10)), Tone(Colour.Pine, .14f), 4);
        c.Cut(Poly(6, -78, -60, 78, -60, 92, 6, -92, 6), Colour.Pine, 6);
    }

    /// <summary>A seaplane; t lifts it. 420 × 200.</summary>
    public static void Seaplane(SKCanvas c, float x, float y, float s, float t = 0, string col = Colour.Marigold)
    {
        using var _ = c.At(x, y, s, -6 * t);
        c.Cut(Strip(D("M-60 -30 L-70 30 M60 -30 L54 30"), 10), Colour.Kraft, 3);
        c.Cut(
            D("M-150 30 H130 Q160 30 150 44 Q120 64 -90 60 Q-140 54 -150 30Z"),
            Colour.Cream,
            6,
            Stripes(Colour.Coral, 12, 60, 0, .8f)
        );
        c.Cut(D("M-226 -110 L-176 -112 L-150 -56 L-210 -58Z"), Colour.Coral, 4);
        c.Cut(
            D("M-216 -70 Q-60 -120 90 -104 Q166 -92 170 -54 Q160 -16 60 -14 Q-100 -20 -216 -52Z"),
            col,
            9,
            Stripes(Tone(col, -.15f), 4, 40, 0, .35f)
        );
        c.Hole(D("M62 -92 Q118 -92 126 -62 L62 -60Z"), "#CFE8E4", 5);
        foreach (float u in new[] { 14f, -30f, -74f })
            c.Hole(Oval(u, -66, 15), "#CFE8E4", 4);
        c.Cut(D("M-96 -128 H120 Q130 -112 110 -106 H-84Z"), Colour.Coral, 7);
        using (c.At(176, -56, rot: t * 180))
        {
            c.Cut(Oval(0, -38, 9, 40), Colour.Cream, 3);
            c.Cut(Oval(0, 38, 9, 40), Colour.Cream, 3);
        }
        c.Cut(Oval(178, -56, 13), Colour.Coral, 3);
    }

    /// <summary>An umbrella, open from 0 to 1. 240 × 250.</summary>
    public static void Umbrella(SKCanvas c, float x, float y, float s, string col, float open = 1)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Strip(D("M0 -100 V18 Q0 36 16 34 Q26 32 26 20"), 8), Colour.Bark, 3);
        float w = 30 + 90 * open;
        c.Cut(
            D(
                $"M{-w} -92 Q{-w * .8f} -196 0 -204 Q{w * .8f} -196 {w} -92 Q{w * .83f} -108 {w * .66f} -92 Q{w * .5f} -108 {w * .33f} -92 Q{w * .16f} -108 0 -92 Q{-w * .16f} -108 {-w * .33f} -92 Q{-w * .5f} -108 {-w * .66f} -92 Q{-w * .83f} -108 {-w} -92Z"
            ),
            col,
            7,
            (k, b) =>
            {
                for (int i = -2; i <= 2; i++)
                    k.Ink(D($"M0 -204 Q{i * w * .36f} -180 {i * w * .33f} -92"), Tone(col, -.25f), 3, .6f);
            }
        );
        c.Cut(Oval(0, -206, 7), Colour.Cream, 2);
    }

    public static WorldScene Scene =>
        new(
            "CanadaVancouver",
            "Vancouver",
            "grey-green rain, pink blossom, yellow seaplane",
            [
                Sky("#8FA6AE", "#CFD8CE", 640),
                Sheet(c =>
                {
                    c.TornWide(AreaParts.Peaks(0, W, 430, 230, 31, 330), "#7F9BA6", 8, 14, null, "#F4F4F0");
                    c.TornWide(AreaParts.Ridge(100, W, 470, 34, 19, 300), "#6A8F8E", 9, 7, Leaves("#84A6A0", 50, .4f));
                }),
                Tap(
                    "rain clouds",
                    "let a few drops fall",
                    (c, t) =>
                    {
                        foreach (var (x, y, s) in new[] { (360f, 180f, 1.2f), (670f, 250f, .8f), (1420f, 170f, 1.3f) })
                        {
                            for (int i = 0; i < 6; i++)
                            {
                                float u = x - 90 * s + i * 34 * s;
                                float v = y + 60 * s + i * 37 % 50 + 50 * t;
                                c.Thread(u, y + 20, v);
                                c.Cut(D($"M{u} {v} q13 24 0 34 q-13 -10 0 -34Z"), "#6C9FB8", 3);
                            }
                            Props.Cloud(c, x, y, s, -40, "#DADFE4");
                        }
                    }
                ),
                Tap(
                    "towers",
                    "windows light up",
                    (c, t) =>
                    {
                        float[] x = [500, 590, 690, 780, 880, 980, 1080, 1180, 1290, 1390];
                        float[] h = [170, 260, 210, 330, 250, 290, 380, 240, 300, 190];
                        string[] k = ["#6FA09A", "#8FB7B2", "#5E8F98", "#7FAEA0", "#9CC0BC", "#6B9AA8"];
                        for (int i = 0; i < 10; i++)
                            GlassTower(c, x[i], 690, 84, h[i] + 8 * MathF.Sin(i + t * 6) * t, k[i % 6], i);
                    }
                ),
                Sheet(c =>
                {
                    Waves(c, 680, "#5F8C94", 30, 170, 16, "#EAF0EA");
                    Waves(c, 760, "#477A86", 100, 200, 20, "#EAF0EA");
                }),
                Game(
                    "seaplane",
                    "the propeller starts",
                    (c, t) =>
                    {
                        PlaySign(c, 790, 610, .95f, 90, t, -5);
                        Seaplane(c, 900, 850, 1.36f, t);
                    }
                ),
                Tap(
                    "orca",
                    "jumps",
                    (c, t) => Zoo.Whale(c, 1390, 880 - 70 * t, .9f, Tone(Colour.Ink, .08f), Colour.Cream, "orca", t)
                ),
                Sheet(c =>
                {
                    Waves(c, 910, "#376975", 60, 220, 26, "#EAF0EA");
                    c.TornWide(
                        Blob(
                            "-80 930, 200 920, 480 1000, 900 1060, 1400 1070, 1700 1010, 2000 980, 2000 1320, "
                                + "-80 1320"
                        ),
                        "#A7A5A6",
                        12,
                        8,
                        AreaParts.SmallBricks("#C6C2C0", 96, 40, .6f)
                    );
                }),
                Tap(
                    "cherry tree",
                    "blossom flutters",
                    (c, t) =>
                    {
                        using var _ = c.At(260, 1010);
                        c.Ground(0, 0, 210);
                        c.Cut(
                            Strip(
                                D("M0 4 Q-14 -120 10 -220 M4 -150 Q-60 -230 -120 -260 M8 -190 Q70 -270 130 -300"),
                                34
                            ),
                            "#5B4052",
                            7
                        );
                        foreach (
                            var (a, b, r, k) in new[]
                            {
                                (-130f, -300f, 116f, -.08f),
                                (120f, -340f, 122f, 0f),
                                (-10f, -390f, 132f, .12f),
                                (40f, -290f, 84f, .26f),
                            }
                        )
                            c.Cut(
                                Leafy(a, b, r, r * .76f, 11, (int)r),
                                Tone("#F0AFB4", k),
                                7,
                                Dots(Colour.Cream, 6, 32, .8f)
                            );
                        for (int i = 0; i < 9; i++)
                            c.Cut(
                                Scallop(-170 + i * 43, -150 + i * 53 % 90 + 80 * t, 11, 5, .2f),
                                i % 2 == 0 ? "#F0AFB4" : Colour.Cream,
                                3
                            );
                    }
                ),
                Tap("steam clock", "whistles", (c, t) => SteamClock(c, 1690, 1060, 1.14f, t)),
                Tap(
                    "raccoon",
                    "opens its umbrella",
                    (c, t) =>
                    {
                        Zoo.Sit(c, 1060, 1176, .94f, Zoo.Raccoon, .3f);
                        Umbrella(c, 1112, 1070, 1f, Colour.Coral, .35f + .65f * t);
                    }
                ),
                Tap(
                    "sushi boat",
                    "the rolls hop",
                    (c, t) =>
                    {
                        c.Save();
                        c.Translate(640, 1130);
                        c.Scale(1.16f);
                        c.Translate(-640, -1130);
                        c.Ground(640, 1130, 280);
                        for (int i = 0; i < 4; i++)
                        {
                            float u = 560 + i * 52;
                            float v = 1076 - 40 * t * MathF.Abs(MathF.Sin(i + 1));
                            c.Cut(Oval(u, v, 29), Colour.Pine, 4);
                            c.Cut(Oval(u, v, 21), Colour.Cream, 1.5f);
                            c.Cut(Oval(u, v, 9), i % 2 == 0 ? Colour.Coral : Colour.Marigold, 1);
                        }
                        c.Cut(
                            D("M490 1090 Q640 1116 790 1090 L760 1132 H520Z"),
                            Colour.Kraft,
                            7,
                            Wood(Colour.Bark, 9, .4f)
                        );
                        c.Restore();
                    }
                ),
                Fact(420, 1080, 130, 80),
                Fact(1460, 1110, 130, 80, 2),
                LeafFrame("#264450", "#2F3550", false),
            ],
            .4f,
            .14f,
            .9f
        );
}
