namespace Corvanta.Look.Screens;

/// <summary>The bedroom's sheets, back to front. All but the book are drawn where they stand on the screen.</summary>
static class BedroomParts
{
    public static void Room(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            "#57518A",
            0,
            Both(Stripes("#625C97", 46, 104, 0, .6f), Flecks(Colour.Marigold, 60, 7)),
            0,
            .5f
        );
        c.Cut(
            Box(-20, 1000, Screen.Width + 40, 240, 0),
            "#6B4A63",
            8,
            (q, b) =>
            {
                for (int i = -12; i <= 12; i++)
                    q.Ink(D($"M{960 + i * 120} 990 L{960 + i * 210} 1220"), Colour.Ink, 3, .3f);
            }
        );
        c.Cut(Box(-20, 984, Screen.Width + 40, 24, 4), Colour.Lilac, 6);
    }

    public static void Headboard(SKCanvas c)
    {
        c.Cut(
            D(
                "M120 1010 V560 Q120 470 220 466 Q330 462 420 410 Q620 300 800 300 Q980 300 1180 410 Q1270 462 1380 466 Q1480 470 1480 560 V1010Z"
            ),
            Colour.Bark,
            14,
            Wood(Colour.Ink, 20, .28f)
        );
        c.Cut(
            D(
                "M166 1000 V576 Q166 514 236 510 Q350 504 440 452 Q630 346 800 346 Q970 346 1160 452 Q1250 504 1364 510 Q1434 514 1434 576 V1000Z"
            ),
            Colour.Kraft,
            4,
            Wood(Colour.Bark, 18, .35f)
        );
        c.Cut(Star(800, 400, 40, 5, .52f, -90, 6), Colour.Marigold, 5);
        for (int i = 0; i < 7; i++)
            c.Cut(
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
            c.Cut(Box(x - 32, 520, 64, 640, 14), Colour.Bark, 10, Wood(Colour.Ink, 9, .3f, true));
            c.Cut(Scallop(x, 500, 50, 12, .07f), Colour.Marigold, 8);
        }
    }

    /// <summary>Over the back row.</summary>
    public static void Blanket(SKCanvas c)
    {
        c.Cut(
            D("M158 744 Q300 716 460 734 Q640 752 800 734 Q960 750 1140 732 Q1300 716 1442 744 L1448 1000 H152Z"),
            Tone(Colour.Teal, .12f),
            9,
            Stripes(Colour.Egg, 20, 60, 0, .6f)
        );
        c.Cut(
            D(
                "M156 742 Q300 712 460 730 Q640 748 800 730 Q960 746 1140 728 Q1300 712 1444 742 L1446 780 Q1300 750 1140 766 Q960 784 800 768 Q640 786 460 768 Q300 750 154 780Z"
            ),
            Colour.Cream,
            4
        );
    }

    /// <summary>Over the front row, with the foot of the bed.</summary>
    public static void Quilt(SKCanvas c)
    {
        c.Cut(
            D(
                "M140 972 Q300 932 480 954 Q660 976 820 958 Q980 980 1160 954 Q1320 932 1460 972 L1502 1158 Q1320 1186 1140 1166 Q800 1192 460 1166 Q280 1186 98 1158Z"
            ),
            Colour.Plum,
            12,
            BedtimeScreen.Patches(
                [Colour.Teal, Colour.Plum, Colour.Rose, "#4B4C86", Colour.Coral, Colour.Egg, Colour.Marigold],
                132,
                124
            )
        );
        c.Cut(
            D(
                "M136 956 Q300 918 480 940 Q660 962 820 944 Q980 966 1160 940 Q1320 918 1464 956 L1470 1002 Q1320 966 1160 986 Q980 1012 820 990 Q660 1008 480 986 Q300 966 130 1002Z"
            ),
            Colour.Cream,
            6,
            Dots(Colour.Rose, 5, 30, .7f)
        );
        foreach (float x in new[] { 120f, 1480f })
        {
            c.Ground(x, 1180, 110);
            c.Cut(Box(x - 36, 1040, 72, 142, 12), Colour.Bark, 9, Wood(Colour.Ink, 9, .3f, true));
            c.Cut(Scallop(x, 1036, 44, 12, .07f), Colour.Marigold, 7);
        }
    }

    /// <summary>Open, seen from behind. 170 × 130.</summary>
    public static void Book(SKCanvas c)
    {
        c.Cut(
            Poly(6, -84, -54, 0, -36, 84, -54, 84, 44, 0, 62, -84, 44),
            Colour.Teal,
            9,
            Dots(Colour.Cream, 4, 24, .5f)
        );
        c.Cut(Star(-42, 0, 22), Colour.Marigold, 3);
        c.Cut(Strip(D("M0 -36 V62"), 9), Tone(Colour.Teal, -.3f), 1);
        c.Cut(Poly(4, -78, -64, 0, -46, 78, -64, 78, -52, 0, -34, -78, -52), Colour.Cream, 2);
    }

    public static void Window(SKCanvas c, float wx, float wy)
    {
        c.Cut(Oval(wx, wy, 184), "#C9BFDC", 10);
        using var _ = c.InHole(Oval(wx, wy, 158), "#2F3566", 13);
        c.Thread(wx - 24, wy - 200, wy - 70);
        c.Cut(Minus(Oval(wx - 24, wy - 6, 96), Oval(wx + 20, wy - 32, 80)), "#FFE9B4", 7);
        foreach (var (x, y, r) in new[] { (74f, -84f, 20f), (116f, 14f, 15f), (50f, 60f, 18f), (-124f, -70f, 14f) })
        {
            c.Thread(wx + x, wy - 200, wy + y - r);
            c.Cut(Star(wx + x, wy + y, r), Colour.Marigold, 4);
        }
        WindowView(c, wx, wy);
    }

    /// <summary>It hangs from (300, 0).</summary>
    public static void Lamp(SKCanvas c)
    {
        c.Thread(300, -20, 96);
        c.Cut(Oval(300, 232, 84, 15), Tone(Colour.Marigold, .75f), 0, null, 0);
        c.Cut(Oval(300, 234, 24), Colour.Cream, 0, null, 0, 0, 0);
        c.Cut(
            D("M210 230 Q220 106 300 100 Q382 106 392 230 Q300 208 210 230Z"),
            Colour.Marigold,
            12,
            Stripes(Colour.Coral, 7, 30, 0, .55f)
        );
        c.Cut(Box(284, 88, 34, 20, 6), Colour.Bark, 3);
    }

    static void WindowView(SKCanvas c, float wx, float wy) =>
        c.Torn(
            Blob(
                $"{wx - 260} {wy + 110}, {wx - 80} {wy + 80}, {wx + 90} {wy + 116}, {wx + 260} {wy + 84}, "
                    + $"{wx + 260} {wy + 300}, {wx - 260} {wy + 300}"
            ),
            "#4E4B86",
            6,
            5
        );
}
