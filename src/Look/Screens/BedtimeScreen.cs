namespace Corvanta.Look.Screens;

/// <summary>Thirteen bots in one bed.</summary>
public static class BedtimeScreen
{
    /// <summary>Evening: the room goes dark, a pool of light stays at (x, y).</summary>
    public static void Night(SKCanvas c, float x, float y, float r, string dark = "#6A6098", float k = 1)
    {
        using var g = SKShader.CreateRadialGradient(
            new(x, y),
            r,
            [SKColors.White, Rgb(Mix("#FFFFFF", dark, .3f * k)), Rgb(Mix("#FFFFFF", dark, k))],
            [0, .42f, 1],
            SKShaderTileMode.Clamp
        );
        using var p = new SKPaint { Shader = g, BlendMode = SKBlendMode.Multiply };
        c.DrawRect(-20, -20, 1960, 1240, p);
    }

    /// <summary>Patchwork print for quilts.</summary>
    public static Print Patches(string[] cols, float w, float h) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top; y < b.Bottom; y += h, j++)
            {
                int i = 0;
                for (float x = b.Left - j % 2 * w / 2; x < b.Right; x += w, i++)
                {
                    string k = cols[(i * 3 + j * 2) % cols.Length];
                    var r = Box(x, y, w, h, 0);
                    Fill(c, r, k);
                    c.Save();
                    c.ClipPath(r);
                    (
                        (i + j) % 4 == 0 ? Dots(Tone(k, .45f), 7, 36, .6f)
                        : (i + j) % 4 == 2 ? Stripes(Tone(k, .35f), 10, 28, 45, .55f)
                        : (i + j) % 4 == 3 ? Check(Tone(k, .5f), 34, .4f)
                        : Dots(k, 1, 90)
                    )(c, r.Bounds);
                    c.Restore();
                    using var p = new SKPaint
                    {
                        Color = Faint(Colour.Cream, .75f),
                        StrokeWidth = 3,
                        IsAntialias = true,
                        Style = SKPaintStyle.Stroke,
                        PathEffect = SKPathEffect.CreateDash([11, 9], 0),
                    };
                    c.DrawRect(x + 9, y + 9, w - 18, h - 18, p);
                }
            }
        };

    /// <summary>A bot in its nightcap. 190 × 220.</summary>
    public static void Sleeper(
        SKCanvas c,
        float x,
        float y,
        float s,
        string shell,
        string cap,
        string eyes = "shut",
        string mouth = "smile",
        float rot = 0,
        bool left = false,
        float ly = 0
    )
    {
        Bots.Front.Draw(
            c,
            x,
            y,
            s,
            new Pose
            {
                Shell = shell,
                Eyes = eyes,
                Mouth = mouth,
                Ly = ly,
            }
                .Turn("armL", 0, .01f, .01f)
                .Turn("armR", 0, .01f, .01f)
                .Turn("curl", 0, .01f, .01f),
            false,
            rot
        );
        At(c, x, y, s, rot, () => GrownupsScreen.Cap(c, 0, -146, 1, cap, left ? -1 : 1));
    }

    /// <summary>
    /// Thirteen in one bed. Twelve sleep already; the last one needs a pat. indigo, warm lamp. A pat shuts the
    /// eyes; blankets breathe; the lamp dims when all thirteen sleep.
    /// </summary>
    [Picture("screens/bedtime")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#57518A",
            0,
            Both(Stripes("#625C97", 46, 104, 0, .6f), Flecks(Colour.Marigold, 60, 7)),
            0,
            .5f
        );
        Cut(
            c,
            Box(-20, 1000, W + 40, 240, 0),
            "#6B4A63",
            8,
            (q, b) =>
            {
                for (int i = -12; i <= 12; i++)
                    Ink(q, D($"M{960 + i * 120} 990 L{960 + i * 210} 1220"), Colour.Ink, 3, .3f);
            }
        );
        Cut(c, Box(-20, 984, W + 40, 24, 4), Colour.Lilac, 6);
        // the bed: headboard, back row, its blanket, front row, quilt
        Cut(
            c,
            D(
                "M120 1010 V560 Q120 470 220 466 Q330 462 420 410 Q620 300 800 300 Q980 300 1180 410 Q1270 462 1380 466 Q1480 470 1480 560 V1010Z"
            ),
            Colour.Bark,
            14,
            Wood(Colour.Ink, 20, .28f)
        );
        Cut(
            c,
            D(
                "M166 1000 V576 Q166 514 236 510 Q350 504 440 452 Q630 346 800 346 Q970 346 1160 452 Q1250 504 1364 510 Q1434 514 1434 576 V1000Z"
            ),
            Colour.Kraft,
            4,
            Wood(Colour.Bark, 18, .35f)
        );
        Cut(c, Star(800, 400, 40, 5, .52f, -90, 6), Colour.Marigold, 5);
        string[] s =
        [
            Colour.Coral,
            Colour.Egg,
            Colour.Marigold,
            Colour.Lilac,
            Colour.Leaf,
            Colour.Rose,
            Colour.Teal,
            Colour.Leaf,
            Colour.Rose,
            Colour.Marigold,
            Colour.Teal,
            Colour.Lilac,
            Colour.Coral,
        ];
        string[] k =
        [
            Colour.Teal,
            Colour.Coral,
            Colour.Plum,
            Colour.Teal,
            Colour.Coral,
            Colour.Plum,
            Colour.Marigold,
            Colour.Plum,
            Colour.Teal,
            Colour.Coral,
            Colour.Rose,
            Colour.Coral,
            Colour.Teal,
        ];
        for (int i = 0; i < 7; i++)
            Cut(
                c,
                Blob(
                    $"{218 + i * 181} 586, {306 + i * 181} 592, {312 + i * 181} 700, {214 + i * 181} 710, "
                        + $"{122 + i * 181} 700, {128 + i * 181} 592"
                ),
                Colour.Cream,
                6,
                i % 2 == 0 ? Dots(Colour.Lilac, 5, 30, .6f) : null
            );
        foreach (float x in new[] { 120f, 1480f })
        {
            Cut(c, Box(x - 32, 520, 64, 640, 14), Colour.Bark, 10, Wood(Colour.Ink, 9, .3f, true));
            Cut(c, Scallop(x, 500, 50, 12, .07f), Colour.Marigold, 8);
        }
        for (int i = 0; i < 7; i++)
            Sleeper(
                c,
                256 + i * 181,
                762 - (i % 3 == 1 ? 10 : 0),
                .96f,
                s[i],
                k[i],
                "shut",
                i % 3 == 2 ? "o" : "smile",
                i % 2 == 0 ? -5 : 4,
                i % 3 == 1
            );
        Cut(
            c,
            D("M158 744 Q300 716 460 734 Q640 752 800 734 Q960 750 1140 732 Q1300 716 1442 744 L1448 1000 H152Z"),
            Tone(Colour.Teal, .12f),
            9,
            Stripes(Colour.Egg, 20, 60, 0, .6f)
        );
        Cut(
            c,
            D(
                "M156 742 Q300 712 460 730 Q640 748 800 730 Q960 746 1140 728 Q1300 712 1444 742 L1446 780 Q1300 750 1140 766 Q960 784 800 768 Q640 786 460 768 Q300 750 154 780Z"
            ),
            Colour.Cream,
            4
        );
        for (int i = 0; i < 6; i++)
            if (i != 2)
                Sleeper(
                    c,
                    286
                        + i * 206
                        + (
                            i == 1 ? -12
                            : i == 3 ? 12
                            : 0
                        ),
                    996 - i % 2 * 8,
                    1.04f,
                    s[i + 7],
                    k[i + 7],
                    "shut",
                    i % 2 == 0 ? "smile" : "o",
                    i % 2 == 0 ? 5 : -4,
                    i % 2 == 1
                );
        Sleeper(c, 698, 984, 1.26f, s[9], k[9], "open", "o", 0, false, -.2f);
        Cut(
            c,
            D(
                "M140 972 Q300 932 480 954 Q660 976 820 958 Q980 980 1160 954 Q1320 932 1460 972 L1502 1158 Q1320 1186 1140 1166 Q800 1192 460 1166 Q280 1186 98 1158Z"
            ),
            Colour.Plum,
            12,
            Patches(
                [Colour.Teal, Colour.Plum, Colour.Rose, "#4B4C86", Colour.Coral, Colour.Egg, Colour.Marigold],
                132,
                124
            )
        );
        Cut(
            c,
            D(
                "M136 956 Q300 918 480 940 Q660 962 820 944 Q980 966 1160 940 Q1320 918 1464 956 L1470 1002 Q1320 966 1160 986 Q980 1012 820 990 Q660 1008 480 986 Q300 966 130 1002Z"
            ),
            Colour.Cream,
            6,
            Dots(Colour.Rose, 5, 30, .7f)
        );
        foreach (float x in new[] { 120f, 1480f })
        {
            Ground(c, x, 1180, 110);
            Cut(c, Box(x - 36, 1040, 72, 142, 12), Colour.Bark, 9, Wood(Colour.Ink, 9, .3f, true));
            Cut(c, Scallop(x, 1036, 44, 12, .07f), Colour.Marigold, 7);
        }
        // Pellix reads the last page
        Ground(c, 1716, 1172, 280);
        Pellix.Front.Draw(
            c,
            1712,
            1168,
            1.2f,
            new Pose
            {
                Eyes = "open",
                Mouth = "talk",
                Lx = -1,
                Ly = -.1f,
            }
                .Turn("armL", 52)
                .Turn("armR", -6)
                .Turn("head", -5)
        );
        At(
            c,
            1640,
            1000,
            1.1f,
            -7,
            () =>
            {
                Cut(
                    c,
                    Poly(6, -84, -54, 0, -36, 84, -54, 84, 44, 0, 62, -84, 44),
                    Colour.Teal,
                    9,
                    Dots(Colour.Cream, 4, 24, .5f)
                );
                Cut(c, Star(-42, 0, 22), Colour.Marigold, 3);
                Cut(c, Strip(D("M0 -36 V62"), 9), Tone(Colour.Teal, -.3f), 1);
                Cut(c, Poly(4, -78, -64, 0, -46, 78, -64, 78, -52, 0, -34, -78, -52), Colour.Cream, 2);
            }
        );
        // evening; the lamp keeps a warm pool on the one who is awake
        Night(c, 720, 800, 1420, "#5A52A0", .92f);
        // window with the moon
        float wx = 1680;
        float wy = 282;
        Cut(c, Oval(wx, wy, 184), "#C9BFDC", 10);
        Hole(
            c,
            Oval(wx, wy, 158),
            "#2F3566",
            13,
            () =>
            {
                Thread(c, wx - 24, wy - 200, wy - 70);
                Cut(c, Minus(Oval(wx - 24, wy - 6, 96), Oval(wx + 20, wy - 32, 80)), "#FFE9B4", 7);
                foreach (
                    var (x, y, r) in new[] { (74f, -84f, 20f), (116f, 14f, 15f), (50f, 60f, 18f), (-124f, -70f, 14f) }
                )
                {
                    Thread(c, wx + x, wy - 200, wy + y - r);
                    Cut(c, Star(wx + x, wy + y, r), Colour.Marigold, 4);
                }
                WindowView(c, wx, wy);
            }
        );
        Thread(c, 300, -20, 60);
        Fill(c, D("M212 232 L40 1000 H1260 L392 232Z"), "#FFD98E", .15f, 50, SKBlendMode.Screen);
        Fill(c, Oval(300, 240, 110, 50), "#FFE9B0", .65f, 34);
        Cut(c, Oval(300, 232, 84, 15), Tone(Colour.Marigold, .75f), 0, null, 0);
        Cut(c, Oval(300, 234, 24), Colour.Cream, 0, null, 0, 0, 0);
        Cut(
            c,
            D("M210 230 Q220 106 300 100 Q382 106 392 230 Q300 208 210 230Z"),
            Colour.Marigold,
            12,
            Stripes(Colour.Coral, 7, 30, 0, .55f)
        );
        Cut(c, Box(284, 88, 34, 20, 6), Colour.Bark, 3);
        Props.Pointer(c, 800, 1050, .86f, -12, 300);
        Props.Valance(c, W, 46, "#241F47", 17);
        LampLight(c, W, H, .34f, .4f, .7f);
    }

    static void WindowView(SKCanvas c, float wx, float wy) =>
        Craft.Torn(
            c,
            Blob(
                $"{wx - 260} {wy + 110}, {wx - 80} {wy + 80}, {wx + 90} {wy + 116}, {wx + 260} {wy + 84}, "
                    + $"{wx + 260} {wy + 300}, {wx - 260} {wy + 300}"
            ),
            "#4E4B86",
            6,
            5
        );
}
