namespace Corvanta.Look.Screens;

public static partial class HomeRoomScenery
{
    static void DrawTable(SKCanvas c)
    {
        c.Ground(0, 252, 520);
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(5, side * 206 - 17, 0, side * 206 + 17, 0, side * 226 + 13, 254, side * 226 - 13, 254),
                Colour.Bark,
                9,
                Wood(Colour.Ink, 8, .3f, true)
            );
        c.Cut(
            D(
                "M-204 60 H204 L210 214 L168 238 L126 214 L84 240 L42 214 L0 240 L-42 214 L-84 240 L-126 214 L-168 238 L-210 214Z"
            ),
            Colour.Cream,
            6,
            Dots(Colour.Coral, 6, 34, .7f)
        );
        c.Cut(Box(-236, 14, 472, 96, 10), Tone(Colour.Kraft, -.25f), 8, Wood(Colour.Bark, 12, .35f));
        c.Cut(Box(-274, -12, 548, 38, 12), Colour.Kraft, 12, Wood(Colour.Bark, 8, .45f));
        foreach (
            var (x, lean, colour) in ((float, float, string)[])
                [(-222, -8, Colour.Coral), (-208, 0, Colour.Leaf), (-194, 9, Colour.Lapis)]
        )
            c.Cut(Strip(Line(x, -50, x + lean, -92), 11), colour, 2);
        c.Cut(Box(-238, -62, 60, 52, 8), Colour.Teal, 5, Stripes(Colour.Cream, 6, 18, 90, .7f));
    }

    static void DrawRug(SKCanvas c)
    {
        c.Save();
        c.Scale(.8f, .18f);
        c.Cut(Oval(0, 0, 440), Colour.Cream, 10);
        c.Cut(Oval(0, 0, 414), Colour.Teal, 3, Dots(Colour.Cream, 11, 62, .7f));
        c.Cut(Oval(0, 0, 330), Tone(Colour.Teal, .5f), 3);
        c.Cut(Oval(0, 0, 230), Tone(Colour.Teal, .3f), 3);
        c.Restore();
    }

    // Somebody's star sticks out.
    static void DrawRugBump(SKCanvas c)
    {
        c.Cut(Strip(D("M70 -10 C110 -30 116 -84 136 -70"), 8), Tone(Colour.Lapis, .2f), 2);
        c.Cut(Star(140, -54, 17), Colour.Marigold, 3);
        var bump = D("M-150 14 Q-96 4 -76 -56 Q-50 -124 4 -122 Q60 -120 82 -52 Q98 2 150 14 Q0 40 -150 14Z");
        c.Cut(bump, Tone(Colour.Teal, .5f), 7);
        c.Cut(And(bump, Oval(0, -110, 130, 76)), Tone(Colour.Teal, .2f), 2, Dots(Colour.Cream, 7, 40, .7f));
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
            c.Cut(Strip(D($"M{side * 180} 2 Q{side * 169} 34 {side * 142} 56"), 8), Colour.Cream, 4);
            c.Cut(Oval(side * 180, 0, 10), Colour.Cream, 3);
        }
        c.Cut(D("M-150 46 Q0 128 150 46 Q134 128 0 160 Q-134 128 -150 46Z"), Tone(Colour.Teal, -.35f), 5);
        c.Cut(
            Blob(-126, 66, -104, 26, -46, 28, -14, 70, -50, 112, -108, 104),
            Colour.Cream,
            5,
            Dots(Colour.Rose, 5, 22)
        );
        c.Cut(
            D("M-158 44 Q0 150 158 46 Q146 190 0 206 Q-146 190 -158 44Z"),
            Colour.Teal,
            11,
            Stripes(Colour.Cream, 13, 38, 0, .85f)
        );
        c.Cut(Strip(D("M-158 46 Q0 152 158 48"), 9), Tone(Colour.Teal, -.2f), 3);
    }
}
