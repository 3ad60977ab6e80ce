namespace Corvanta.Look.Areas;

/// <summary>What every area has: the door home, about its middle, and the barriers at the two ends.</summary>
public static class AreaFittings
{
    const float Foot = 312;
    const float Width = 290;
    const float Height = 520;

    public static Sheet Sheet { get; } = new("area-fittings");

    public static Sprite Rays { get; } = Sheet.Add("rays", c => c.Cut(Scallop(0, 0, 330, 14, .12f), "#FBE3A8", 5));

    /// <summary>The frame, and the lit room behind it, in which Robin can stand on the <see cref="Rug"/>.</summary>
    public static Sprite Doorway { get; } = Sheet.Add("doorway", DrawDoorway);

    public static Vector2 Rug => new Vector2(0, 40 - Foot) / Screen.PixelsPerUnit;

    public static Sprite Leaf { get; } = Sheet.Add("leaf", DrawLeaf);

    public static Sprite Step { get; } =
        Sheet.Add("step", c => c.Cut(Box(-196, Foot - 8, 392, 30, 8), Colour.Kraft, 7, Wood(Colour.Bark, 8)));

    /// <summary>Plain light, as it grows until it fills the screen.</summary>
    public static Sprite Glow { get; } =
        Sheet.Add("glow", c => c.Fill(Scallop(0, 0, 170, 16, .08f), Tone(Colour.Marigold, .35f)));

    /// <summary>A door for a button.</summary>
    public static Sprite DoorSign { get; } =
        Sheet.Add("door sign", c => c.Cut(Minus(Arch(0, 42, 62, 86), Oval(15, 8, 6)), Colour.Cream, 3));

    /// <summary>Of a clock with a radius of 58 pixels, at twelve.</summary>
    public static Sprite LongHand { get; } =
        Sheet.Add("long hand", c => c.Cut(Strip(Line(0, 6, 0, -40), 6), Colour.Ink, 2));

    /// <inheritdoc cref="LongHand"/>
    public static Sprite ShortHand { get; } =
        Sheet.Add("short hand", c => c.Cut(Strip(Line(0, 6, 0, -28), 8), Colour.Coral, 2));

    /// <summary>Standing on its pivot; its arrow points to the right.</summary>
    public static Sprite Signpost { get; } = Sheet.Add("signpost", DrawSignpost, lift: 9);

    /// <summary>Only within it is the door's leaf seen, which sinks into the step.</summary>
    public static Box Opening { get; } =
        new(
            new Vector2(-Width / 2, -Foot) / Screen.PixelsPerUnit,
            new Vector2(Width / 2, Height - Foot) / Screen.PixelsPerUnit
        );

    static SKPath OpeningShape() => Arch(0, Foot, Width, Height);

    static void DrawDoorway(SKCanvas c)
    {
        c.Ground(0, Foot + 10, 400);
        c.Cut(Arch(0, Foot, Width + 64, Height + 34), Colour.Cream, 10, Stripes(Colour.Sand, 5, 26, 90, .5f));
        using var _ = c.InHole(OpeningShape(), "#FBE3A8", 14);
        c.Cut(Box(-Width, Foot - 80, 2 * Width, 120, 0), Colour.Kraft, 4, Wood(Colour.Bark, 14));
        c.Cut(Oval(0, Foot - 38, 120, 26), Colour.Coral, 2, Dots(Colour.Cream, 4, 22));
    }

    static void DrawLeaf(SKCanvas c)
    {
        c.Cut(Arch(0, Foot + 6, Width, Height + 6), Colour.Teal, 4, Stripes(Colour.Pine, 4, Width / 5, 0, .5f));
        c.Cut(Scallop(0, -20, 98, 16, .04f), Colour.Coral, 5);
        using (c.At(0, -22, 1.4f))
            Signs.Home(c);
        c.Brad(Width * .34f, 140, 14);
    }

    static void DrawSignpost(SKCanvas c)
    {
        c.Cut(Box(-12, -400, 24, 400, 6), Colour.Kraft, 4, Wood(Colour.Bark, 8, .4f, true));
        c.Cut(
            Poly(10, "-110 -390, 50 -390, 50 -430, 140 -340, 50 -250, 50 -290, -110 -290"),
            Colour.Coral,
            7,
            Dots(Colour.Cream, 5, 30)
        );
        c.Brad(0, -340, 10);
        AreaParts.Bird(c, -56, -390, 1, Colour.Marigold);
    }
}
