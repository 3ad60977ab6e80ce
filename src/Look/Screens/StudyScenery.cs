namespace Corvanta.Look.Screens;

/// <summary>The green room in which Pellix takes down a new family.</summary>
public static class StudyScenery
{
    public static Sheet Sheet { get; } = new("study");

    public static Sprite Room { get; } = Sheet.Add("room", SignUpScreen.Room, area: Sheet.WholeScreen);

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Valance { get; } =
        Sheet.Add(
            "valance",
            c => Props.Valance(c, Screen.Width, 52, "#1F3F4A", 17),
            area: new SKRect(0, 0, Screen.Width, 140)
        );

    public static Sprite Counter { get; } = Sheet.Add("counter", DrawCounter);

    /// <summary>For four lines of 480 pixels around its pivot; it points down.</summary>
    public static Sprite Bubble { get; } =
        Sheet.Add(
            "bubble",
            c => c.Cut(Join(Box(-270, -92, 540, 184, 44), Poly(5, 90, 80, 170, 80, 84, 140)), Colour.Cream, 0),
            lift: 9
        );

    /// <summary>Pencil dashes where a field will come, at any length.</summary>
    public static Sprite Ruling { get; } =
        Sheet.Add("ruling", DrawRuling, area: new SKRect(0, -6, 34 * 10, 6), borders: new Borders(0));

    public static Sprite DarkStar { get; } = Sheet.Add("dark star", c => DrawStar(c, "#5D7880"), lift: 4);
    public static Sprite LitStar { get; } = Sheet.Add("lit star", c => DrawStar(c, Colour.Marigold), lift: 4);

    /// <summary>Open, with a card that holds one word around its pivot.</summary>
    public static Sprite Envelope { get; } = Sheet.Add("envelope", DrawEnvelope, lift: 7);

    static void DrawCounter(SKCanvas c)
    {
        c.Ground(0, 80, 560);
        c.Cut(Box(-240, -76, 480, 152, 12), Colour.Bark, 10, Wood(Colour.Ink, 14, .3f));
    }

    static void DrawRuling(SKCanvas c)
    {
        for (var x = 6; x < 34 * 10; x += 34)
            c.Ink(Line(x, 0, x + 18, 0), Colour.Kraft, 4, .55f);
    }

    static void DrawStar(SKCanvas c, string colour)
    {
        c.Cut(Star(0, 0, 36), colour, 0);
        c.Brad(0, 0);
    }

    static void DrawEnvelope(SKCanvas c)
    {
        c.Cut(Poly(10, -400, 20, 0, -200, 400, 20, 400, 260, -400, 260), Tone(Colour.Teal, -.15f), 0);
        c.Cut(Box(-340, -140, 680, 330, 14), Tone(Colour.Marigold, .72f), 6);
        var front = Poly(10, -400, 30, 0, 170, 400, 30, 400, 260, -400, 260);
        c.Cut(front, Colour.Teal, 6, Dots(Tone(Colour.Teal, .4f), 4, 30, .5f));
        c.Cut(Scallop(0, 172, 46, 12), Colour.Coral, 4);
        c.Cut(Star(0, 172, 26), Colour.Cream, 2);
    }
}
