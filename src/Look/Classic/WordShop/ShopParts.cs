namespace Corvanta.Look.Classic.WordShop;

/// <summary>Everything between the shop door and the full bag.</summary>
public static partial class ShopParts
{
    public static readonly Figure Dog = MakeDog();
    public static readonly Figure Keeper = MakeKeeper();

    /// <summary>Scanner gate on a belt; lit = reading now. 380 × 360.</summary>
    public static void Scanner(SKCanvas c, float x, float y, float s, bool lit, string col = Colour.Plum)
    {
        using var _ = c.At(x, y, s);
        if (lit)
        {
            c.Fill(D("M-96 -290 L-170 0 H170 L96 -290Z"), "#FF9C7C", .3f, 10);
            c.Cut(Box(-172, -8, 344, 12, 5), Colour.Coral, 2);
        }
        c.Cut(Box(-190, -360, 380, 92, 30), col, 11, Stripes(Tone(col, .2f), 6, 30, 90, .4f));
        c.Cut(Box(-120, -282, 240, 22, 9), lit ? "#FFB79A" : Tone(col, -.4f), 3);
        foreach (int k in new[] { -1, 1 })
            c.Cut(Box(k * 172 - 19, -300, 38, 300, 8), Tone(col, -.12f), 9);
        c.Cut(Oval(0, -318, 22), lit ? Colour.Leaf : Colour.Coral, 3);
    }

    /// <summary>Till with display and bill. 330 × 410.</summary>
    public static void Till(SKCanvas c, float x, float y, float s, string sum, string col = Colour.Coral)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 330);
        c.Cut(
            D("M60 -250 L52 -394 q10 -10 20 0 q10 10 20 0 q10 -10 20 0 L120 -250Z"),
            Colour.Cream,
            5,
            (k, b) =>
            {
                for (int i = 0; i < 6; i++)
                    k.Ink(Line(66, -370 + i * 20, 106, -370 + i * 20), Colour.Plum, 4, .5f);
            }
        );
        c.Cut(Poly(16, -140, -230, 140, -230, 168, 0, -168, 0), col, 11, Stripes(Tone(col, -.14f), 5, 40, 90, .4f));
        c.Cut(Box(-150, -300, 230, 96, 16), Tone(col, -.3f), 8);
        c.Hole(Box(-134, -286, 198, 68, 8), "#234B4A", 5);
        c.Word(sum, -35, -232, 58, "#BFF0C8", lift: 0);
        for (int i = 0; i < 12; i++)
            c.Cut(
                Box(-116 + i % 4 * 60, -180 + i / 4 * 42, 48, 32, 8),
                i == 3 ? Colour.Leaf
                    : i == 7 ? Colour.Marigold
                    : Colour.Cream,
                3
            );
        c.Cut(Box(-150, -44, 300, 38, 8), Tone(col, .1f), 4);
        c.Cut(Oval(0, -26, 8), Colour.Marigold, 2);
    }

    /// <summary>An empty tray, w × h.</summary>
    public static void Tray(SKCanvas c, float x, float y, float w, float h, string col = "#5B3C66", bool glow = false)
    {
        if (glow)
            c.Cut(Box(x - w / 2 - 12, y - h / 2 - 12, w + 24, h + 24, 50), "#FFE6A8", 4);
        c.Cut(Box(x - w / 2, y - h / 2, w, h, 42), Tone(col, .2f), 11);
        using var _ = c.InHole(Box(x - w / 2 + 20, y - h / 2 + 20, w - 40, h - 40, 28), col, 8);
        Dots(Tone(col, .14f), 4, 26, .6f)(c, new SKRect(x - w / 2, y - h / 2, x + w / 2, y + h / 2));
    }

    /// <summary>Paper bag; goods look out of it. 200 × 240.</summary>
    public static void Bag(SKCanvas c, float x, float y, float s, Action? goods = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 250);
        c.Cut(Poly(4, -96, -230, 96, -230, 90, -150, -90, -150), Tone(Colour.Kraft, -.35f), 4);
        goods?.Invoke();
        c.Cut(
            Poly(
                5,
                "-100 -216, -74 -204, -50 -216, -24 -204, 0 -216, 24 -204, 50 -216, 74 -204, 100 -216, " + "88 0, -88 0"
            ),
            Tone(Colour.Kraft, .12f),
            9,
            Stripes(Colour.Kraft, 5, 40, 0, .4f)
        );
        c.Cut(
            Move(
                D("M0 88 C-60 40 -104 6 -100 -40 C-96 -92 -28 -100 0 -46 C28 -100 96 -92 100 -40 C104 6 60 40 0 88Z"),
                0,
                -104,
                .4f
            ),
            Colour.Coral,
            3
        );
    }
}
