using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Keys in pieces, chests and patterns.</summary>
static class KeyParts
{
    /// <summary>
    /// A chest. open 0..1; `inside` draws what looks out; (x, y) = middle of its foot; 330 wide. 340 × 280.
    /// </summary>
    public static void Chest(
        SKCanvas c,
        float x,
        float y,
        float s,
        string skin,
        float open = 0,
        Action? inside = null,
        bool glow = false
    )
    {
        c.Ground(x, y, 340 * s);
        using var _ = c.At(x, y, s);
        var (wood, band) = skin switch
        {
            "pirate" => (Colour.Kraft, Colour.Teal),
            "alien" => (Colour.Lilac, Colour.Leaf),
            _ => (Tone(Colour.Bark, .1f), "#8F86A8"),
        };
        float h = 150;
        if (glow)
            c.Cut(
                open > 0
                    ? Box(-178, -h - 12, 356, h + 20, 22)
                    : D("M-182 8 V-150 Q-182 -284 -60 -284 H60 Q182 -284 182 -150 V8Z"),
                "#FFE9B0",
                6
            );
        var lid = D("M-166 0 V-30 Q-160 -120 -60 -120 H60 Q160 -120 166 -30 V0Z");
        Print pr = skin == "alien" ? Dots(Tone(wood, .3f), 5, 32, .6f) : Wood(Colour.Ink, 15, .3f);
        void Lid()
        {
            c.Cut(lid, wood, 9, pr);
            foreach (float k in new[] { -120f, 120f })
                c.Cut(And(lid, Box(k - 17, -130, 34, 140, 3)), band, 3, null, .4f);
            c.Cut(Box(-172, -20, 344, 24, 6), band, 4);
            foreach (float k in new[] { -120f, 120f })
                c.Brad(k, -70, 6);
        }
        if (open > 0)
        {
            using (c.At(0, -h - 26 * open))
            {
                c.Scale(1, 1 - .2f * open);
                Lid();
                c.Cut(D("M-150 -4 V-24 Q-146 -98 -56 -98 H56 Q146 -98 150 -24 V-4Z"), "#4A2D46", 1);
            }
            c.Cut(Box(-156, -h - 22, 312, 40, 8), "#3A2540", 3);
            inside?.Invoke();
        }
        c.Cut(Poly(8, -164, -h, 164, -h, 158, 0, -158, 0), wood, 10, pr);
        foreach (float k in new[] { -120f, 120f })
        {
            c.Cut(Box(k - 17, -h, 34, h, 3), band, 3);
            c.Brad(k, -26, 6);
        }
        c.Cut(Box(-170, -h - 4, 340, 26, 6), band, 4);
        if (skin == "pirate")
        {
            c.Cut(Star(70, -60, 26, 5, .5f, -70, 8), Colour.Rose, 4);
            c.Cut(Oval(-62, -44, 16), Colour.Cream, 3);
            c.Cut(Oval(-40, -34, 11), Colour.Cream, 3);
        }
        if (open <= 0)
        {
            using (c.At(0, -h))
                Lid();
            c.Cut(GameParts.SymbolShape("heart", 0, -h + 12, 56), Colour.Marigold, 8);
            c.Cut(
                Join(Oval(0, -h - 4, 13), Poly(3, -7, -h, 7, -h, 13, -h + 38, -13, -h + 38)),
                Colour.Ink,
                1,
                null,
                .3f
            );
        }
    }

    public const float PieceWidth = 176;
    const float PieceHeight = 124;

    /// <summary>From the middle of a piece, whose left side has a notch.</summary>
    public const float DiscOffset = 8;

    // All are cut alike: it is for the child to say which comes where.
    static SKPath KeyEdge() =>
        Join(
            Minus(Box(0, -PieceHeight / 2, PieceWidth, PieceHeight, 12), Oval(14, 0, 24, 21)),
            Oval(PieceWidth + 12, 0, 24, 21)
        );

    static SKPath KeyBow() =>
        Minus(
            Join(GameParts.SymbolShape("heart", -120, -4, 134), Box(-40, -40, 54, 80, 6), Oval(12, 0, 24, 21)),
            Oval(-120, -18, 50, 44)
        );

    /// <summary>With room for its sound; (0, 0) = its middle. 180 × 130.</summary>
    public static void KeyPiece(SKCanvas c, string col)
    {
        c.Translate(-PieceWidth / 2, 0);
        c.Cut(KeyEdge(), col, 9, Stripes(Tone(col, .25f), 5, 30, 45, .35f));
        GameParts.LetterDisc(c, "", PieceWidth / 2 + DiscOffset, 0, 52, false, 3);
    }

    /// <summary>The hollow that a piece leaves; (0, 0) = its middle.</summary>
    public static void KeyGap(SKCanvas c, string deep, bool glow = false)
    {
        var edge = Move(KeyEdge(), -PieceWidth / 2, 0);
        if (glow)
            c.Cut(Strip(edge, 20), "#FFE9B0", 4, null, .4f);
        c.Hole(edge, deep, 8);
    }

    /// <summary>What turns in the lock; its last piece ends at (0, 0). 90 × 200.</summary>
    public static void KeyTail(SKCanvas c, string col) =>
        c.Cut(
            Join(
                Minus(Box(0, -PieceHeight / 2, 90, PieceHeight, 30), Oval(14, 0, 24, 21)),
                Box(8, 30, 30, 108, 8),
                Box(52, 30, 30, 84, 8)
            ),
            col,
            8,
            Stripes(Tone(col, .25f), 5, 30, 45, .35f)
        );

    /// <summary>The heart by which a key is held; its first piece begins at (0, 0). 330 × 270.</summary>
    public static void KeyHead(SKCanvas c, string col)
    {
        c.Cut(KeyBow(), col, 8, Stripes(Tone(col, .25f), 5, 30, 45, .35f));
        foreach (int k in new[] { -1, 1 })
            c.Brad(-120 + k * 84, -58, 8);
    }

    /// <summary>
    /// A pattern tile: shape on a round-cornered sheet, 150 wide at s = 1. shape "" = empty place. 150 × 150.
    /// </summary>
    public static void Pattern(
        SKCanvas c,
        string shape,
        float x,
        float y,
        float s,
        string col,
        float rot = 0,
        float lift = 7,
        bool glow = false
    )
    {
        using var _ = c.At(x, y, s, rot);
        if (glow)
            c.Cut(Box(-88, -88, 176, 176, 34), "#FFE9B0", 5);
        if (shape == "")
        {
            c.Cut(Box(-78, -78, 156, 156, 28), Colour.Sand, 3);
            c.Hole(Box(-68, -68, 136, 136, 22), "#7A2B3C", 9);
        }
        else
        {
            c.Cut(Box(-75, -75, 150, 150, 26), Colour.Cream, lift);
            GameParts.Symbol(c, shape, 0, 0, 47, col, 4);
        }
    }

    /// <summary>Row of start lamps, `on` of them lit. 30 × 110.</summary>
    public static void Lamps(SKCanvas c, float x, float y, float s, int n, int on)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Box(-n * 50 - 14, -56, n * 100 + 28, 112, 50), Colour.Plum, 8);
        for (int i = 0; i < n; i++)
        {
            using var lamp = c.At((i - (n - 1) / 2f) * 100, 0, 1);
            Lamp(c, i < on);
        }
    }

    public static void Lamp(SKCanvas c, bool isOn)
    {
        if (isOn)
            Backdrop.Glow(c, 0, 0, 120, .5f);
        c.Cut(Oval(0, 0, 39), Tone(Colour.Plum, -.3f), 3);
        c.Cut(Oval(0, 0, 31), isOn ? "#FFE08A" : Tone(Colour.Plum, .2f), 3);
        c.Fill(Oval(-9, -10, 9, 7), Colour.Cream, isOn ? .95f : .35f);
    }
}
