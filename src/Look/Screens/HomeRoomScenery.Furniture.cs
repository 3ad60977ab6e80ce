namespace Corvanta.Look.Screens;

public static partial class HomeRoomScenery
{
    static void DrawTable(SKCanvas c)
    {
        Ground(c, 0, 252, 520);
        foreach (var side in (int[])[-1, 1])
            Cut(
                c,
                Poly(5, side * 206 - 17, 0, side * 206 + 17, 0, side * 226 + 13, 254, side * 226 - 13, 254),
                Colour.Bark,
                9,
                Wood(Colour.Ink, 8, .3f, true)
            );
        Cut(
            c,
            D(
                "M-204 60 H204 L210 214 L168 238 L126 214 L84 240 L42 214 L0 240 L-42 214 L-84 240 L-126 214 L-168 238 L-210 214Z"
            ),
            Colour.Cream,
            6,
            Dots(Colour.Coral, 6, 34, .7f)
        );
        Cut(c, Box(-236, 14, 472, 96, 10), Tone(Colour.Kraft, -.25f), 8, Wood(Colour.Bark, 12, .35f));
        Cut(c, Box(-274, -12, 548, 38, 12), Colour.Kraft, 12, Wood(Colour.Bark, 8, .45f));
        foreach (
            var (x, lean, colour) in ((float, float, string)[])
                [(-222, -8, Colour.Coral), (-208, 0, Colour.Leaf), (-194, 9, Colour.Lapis)]
        )
            Cut(c, Strip(Line(x, -50, x + lean, -92), 11), colour, 2);
        Cut(c, Box(-238, -62, 60, 52, 8), Colour.Teal, 5, Stripes(Colour.Cream, 6, 18, 90, .7f));
    }

    static void DrawRug(SKCanvas c)
    {
        c.Save();
        c.Scale(.8f, .18f);
        Cut(c, Oval(0, 0, 440), Colour.Cream, 10);
        Cut(c, Oval(0, 0, 414), Colour.Teal, 3, Dots(Colour.Cream, 11, 62, .7f));
        Cut(c, Oval(0, 0, 330), Tone(Colour.Teal, .5f), 3);
        Cut(c, Oval(0, 0, 230), Tone(Colour.Teal, .3f), 3);
        c.Restore();
    }

    // Somebody's star sticks out.
    static void DrawRugBump(SKCanvas c)
    {
        Cut(c, Strip(D("M70 -10 C110 -30 116 -84 136 -70"), 8), Tone(Colour.Lapis, .2f), 2);
        Cut(c, Star(140, -54, 17), Colour.Marigold, 3);
        var bump = D("M-150 14 Q-96 4 -76 -56 Q-50 -124 4 -122 Q60 -120 82 -52 Q98 2 150 14 Q0 40 -150 14Z");
        Cut(c, bump, Tone(Colour.Teal, .5f), 7);
        Cut(c, And(bump, Oval(0, -110, 130, 76)), Tone(Colour.Teal, .2f), 2, Dots(Colour.Cream, 7, 40, .7f));
    }

    static void DrawHooks(SKCanvas c)
    {
        c.Save();
        c.Translate(-hammock.X, -hammock.Y);
        HookScenery.DrawHooks(c);
        c.Restore();
    }

    static void DrawHammock(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            Cut(c, Strip(D($"M{side * 180} 2 Q{side * 169} 34 {side * 142} 56"), 8), Colour.Cream, 4);
            Cut(c, Oval(side * 180, 0, 10), Colour.Cream, 3);
        }
        Cut(c, D("M-150 46 Q0 128 150 46 Q134 128 0 160 Q-134 128 -150 46Z"), Tone(Colour.Teal, -.35f), 5);
        Cut(
            c,
            Blob(-126, 66, -104, 26, -46, 28, -14, 70, -50, 112, -108, 104),
            Colour.Cream,
            5,
            Dots(Colour.Rose, 5, 22)
        );
        Cut(
            c,
            D("M-158 44 Q0 150 158 46 Q146 190 0 206 Q-146 190 -158 44Z"),
            Colour.Teal,
            11,
            Stripes(Colour.Cream, 13, 38, 0, .85f)
        );
        Cut(c, Strip(D("M-158 46 Q0 152 158 48"), 9), Tone(Colour.Teal, -.2f), 3);
    }

    static void DrawChalkboard(SKCanvas c)
    {
        c.Save();
        c.RotateDegrees(-1.5f);
        Thread(c, -120, -420, -122);
        Thread(c, 120, -420, -122);
        Cut(c, Poly(8, -186, -130, 186, -130, 184, 132, -185, 130), Colour.Kraft, 10, Wood(Colour.Bark, 9, .35f));
        Hole(
            c,
            Poly(5, -164, -108, 164, -108, 162, 110, -163, 108),
            "#2C4A4C",
            6,
            () => Fill(c, Blob(-150, -60, 0, -90, 150, -20, 90, 90, -120, 80), Colour.Cream, .07f, 20)
        );
        using (var f = Font(106, false))
        {
            using var t = f.GetTextPath("abc", new SKPoint(-132, 30));
            Ink(c, t, Colour.Cream, 3, .5f);
            Fill(c, t, Colour.Cream, .86f);
        }
        Ink(c, D("M-128 66 Q-40 58 40 68 T128 62"), Colour.Rose, 6, .9f);
        Cut(c, Box(-176, 122, 352, 17, 5), Tone(Colour.Kraft, -.15f), 5);
        Cut(c, Box(40, 112, 40, 11, 4), Colour.Cream, 2);
        Cut(c, Box(92, 112, 28, 11, 4), Colour.Rose, 2);
        c.Restore();
    }

    static void DrawCupboard(SKCanvas c)
    {
        Ground(c, 0, 0, 330);
        Cut(
            c,
            Poly(10, -152, -470, 152, -470, 148, 0, -148, 0),
            Tone(Colour.Teal, -.16f),
            14,
            Wood(Colour.Ink, 18, .22f, true)
        );
        Cut(c, Box(-168, -488, 336, 28, 8), Tone(Colour.Teal, .12f), 7, Wood(Colour.Ink, 8, .2f));
        Cut(c, Box(-136, -448, 272, 216, 8), Colour.Teal, 4, Wood(Colour.Ink, 15, .16f, true));
        Hole(c, Box(-136, -218, 272, 200, 8), "#2A2044", 12);
        c.Save();
        c.Translate(-4, -338);
        c.RotateDegrees(2);
        Cut(c, Poly(4, -76, -84, 76, -84, 74, 86, -75, 84), Colour.Cream, 6);
        Cut(c, Poly(4, -76, -84, 76, -84, 76, -42, -76, -42), Colour.Coral, 2);
        Word(c, "May", 0, -52, 32, Colour.Cream, lift: 1);
        Word(c, "12", 0, 52, 86);
        Brad(c, 0, -82, 6);
        c.Restore();
        Ground(c, -48, -488, 110);
        foreach (int k in new[] { -1, 1 })
            Cut(c, Strip(D($"M{-48 + k * 34} -520 L{-48 + k * 46} -494"), 13), Colour.Bark, 3);
        Cut(c, Oval(-48, -564, 66), Colour.Marigold, 8);
        Hole(
            c,
            Oval(-48, -564, 52),
            Colour.Cream,
            5,
            () =>
            {
                for (int i = 0; i < 12; i++)
                {
                    float t = i * MathF.Tau / 12;
                    Fill(
                        c,
                        Oval(-48 + 41 * MathF.Cos(t), -564 + 41 * MathF.Sin(t), i % 3 == 0 ? 4.4f : 2.4f),
                        Colour.Ink
                    );
                }
            }
        );
        Cut(c, Strip(Line(-48, -564, -48, -598), 6), Colour.Ink, 2, null, 0);
        Cut(c, Strip(Line(-48, -564, -24, -556), 7), Colour.Coral, 2, null, 0);
        Brad(c, -48, -564, 5);
        Ground(c, 84, -488, 80);
        Props.Fern(c, 84, -540, .3f, -24, Colour.Leaf, 6, 7);
        Props.Fern(c, 84, -540, .34f, 18, Colour.Moss, 6, 7);
        Cut(c, Poly(5, 50, -548, 118, -548, 108, -490, 60, -490), Colour.Coral, 5, Dots(Colour.Cream, 4, 18));
    }
}
