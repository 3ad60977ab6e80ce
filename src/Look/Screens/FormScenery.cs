namespace Corvanta.Look.Screens;

/// <summary>What a family's forms are made of, besides the widgets.</summary>
public static class FormScenery
{
    public const int MostCandles = 8;

    public static Sheet Sheet { get; } = new("family-forms");

    /// <summary>A cream sheet pinned to a wooden board, at any size.</summary>
    public static Sprite Board { get; } =
        Sheet.Add("board", DrawBoard, lift: 16, area: new SKRect(-4, -4, 1204, 904), borders: new Borders(90));

    /// <summary>For one line of words, at any length and 120 high.</summary>
    public static Sprite Plate { get; } =
        Sheet.Add(
            "plate",
            c => c.Cut(Controls.Plate(0, 0, 860, 108, 44), Colour.Cream, 0),
            lift: 9,
            area: new SKRect(-436, -60, 436, 60),
            borders: new Borders(60, 0, 60, 0)
        );

    /// <summary>From its pivot up and out of the screen.</summary>
    public static Sprite Thread { get; } =
        Sheet.Add("thread", c => c.Thread(0, -700, 0), area: new SKRect(-8, -700, 14, 10));

    /// <summary>Round, for an avatar at its own size.</summary>
    public static Sprite Frame { get; } =
        Sheet.Add(
            "frame",
            c => c.Cut(Scallop(0, 0, 204, 20, .04f), Colour.Teal, 0, Dots(Tone(Colour.Teal, .4f), 6, 28, .6f)),
            lift: 13
        );

    /// <summary>Says of a picture that it can be changed.</summary>
    public static Sprite Pencil { get; } =
        Sheet.Add("pencil", c => Controls.Round(c, 0, 0, 62, Colour.Plum, Signs.Pencil));

    /// <summary>In the place of an avatar: the shadow of somebody who is not there yet.</summary>
    public static Sprite Nobody { get; } = Sheet.Add("nobody", DrawNobody);

    /// <summary>Lies under a control that waits, at any size.</summary>
    public static Sprite Halo { get; } =
        Sheet.Add(
            "halo",
            c => c.Cut(Box(-300, -66, 600, 132, 34), Colour.Marigold, 0),
            area: new SKRect(-302, -68, 302, 68),
            borders: new Borders(40)
        );

    /// <summary>Lies under the <see cref="Frame"/>.</summary>
    public static Sprite RoundHalo { get; } =
        Sheet.Add("round halo", c => c.Cut(Star(0, 0, 256, 20, .84f), Colour.Marigold, 0), lift: 4);

    /// <summary>By the number of candles.</summary>
    public static IReadOnlyList<Sprite> Cakes { get; } =
    [
        .. Enumerable
            .Range(0, MostCandles + 1)
            .Select(candles => Sheet.Add($"cake {candles}", c => SignUpScreen.Cake(c, 0, 0, .6f, candles))),
    ];

    static void DrawBoard(SKCanvas c)
    {
        c.Cut(Box(0, 0, 1200, 900, 22), Colour.Kraft, 0, Wood(Colour.Bark, 18, .32f));
        c.Cut(Box(28, 24, 1144, 850, 10), Colour.Cream, 6);
        foreach (var (x, y) in new[] { (54f, 50f), (1146f, 50f), (54f, 848f), (1146f, 848f) })
            c.Brad(x, y, 10);
    }

    static void DrawNobody(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 174, 16, .03f), Colour.Cream, 8);
        using (c.InHole(Oval(0, 0, 150), Colour.Sand, 10))
            Shadow();

        void Shadow()
        {
            c.Cut(Join(Oval(0, -14, 82, 78), Oval(0, 160, 112, 104)), Colour.Kraft, 4);
            c.Word("?", 0, 24, 110, Colour.Cream);
        }
    }
}
