namespace Corvanta.Look.Screens;

/// <summary>The door before all that is for grown-ups, and the board with its sum.</summary>
public static class StageDoorScenery
{
    /// <summary>Where the middle of the door stands on its sill, in a drawing's pixels.</summary>
    public static readonly Vector2 Sill = new(1270, 1024);

    /// <summary>The middle of the board, in a drawing's pixels.</summary>
    public static readonly Vector2 Board = new(410, 690);

    public const float DoorWidth = 564;

    public static Sheet Sheet { get; } = new("stage-door");

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Wall { get; } = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);

    /// <summary>Its pivot is the middle of its lower edge.</summary>
    public static Sprite Door { get; } = Sheet.Add("door", DrawDoor, area: new(-300, -930, 300, 10));

    /// <summary>They point up from the middle of the flower.</summary>
    public static Sprite Bud { get; } = Sheet.Add("bud", c => c.Cut(PetalShape, "#8B6A58", 1.5f));

    /// <inheritdoc cref="Bud"/>
    public static Sprite Petal { get; } = Sheet.Add("petal", c => c.Cut(PetalShape, Colour.Marigold, 6), lift: 6);

    public static Sprite Halo { get; } = Sheet.Add("halo", c => c.Cut(Scallop(0, 0, 232, 24, .03f), "#7A5584", 2));

    /// <summary>Signs for round buttons, from 0 to 9.</summary>
    public static IReadOnlyList<Sprite> Digits { get; } =
    [.. Enumerable.Range(0, 10).Select(digit => Sheet.Add($"{digit}", Signs.Text($"{digit}", 88)))];

    static SKPath PetalShape => Move(D("M-20 -90 Q-30 -150 0 -166 Q30 -150 20 -90Z"), 0, 0, 1.28f);

    static SKPath Archway(float half, float shoulder, float top) =>
        D($"M{-half} 0 V{-shoulder} Q{-half} {-top} 0 {-top} Q{half} {-top} {half} {-shoulder} V0Z");

    static void DrawWall(SKCanvas c)
    {
        GrownupsScreen.Backstage(c);
        foreach (var x in (float[])[60, 790, 1830])
            GrownupsScreen.Batten(c, x, -20, x, 1010);
        GrownupsScreen.Batten(c, -20, 260, 1940, 260, 50);
        GrownupsScreen.Sandbag(c, 850, 130, .8f, "#AF7B58");
        GrownupsScreen.Sandbag(c, 1730, 340, 1.05f, "#9C6A4C");
        c.Cut(Box(-20, 1010, 1960, 240, 0), "#7A4E43", 10, Wood(Colour.Ink, 24, .22f));
        c.Cut(Box(-20, 996, 1960, 22, 4), "#E0BC8C", 5);
        using (c.At(Sill.X, Sill.Y))
            DrawDoorway(c);
        Controls.Popup(c, Board.X, Board.Y, 660, 930, Colour.Teal, () => { });
        c.Thread(108, -20, 40);
        c.LampLight(Screen.Width, Screen.Height, .4f, .26f, .6f);
    }

    static void DrawDoorway(SKCanvas c)
    {
        c.Cut(Archway(330, 694, 964), Colour.Cream, 14, Stripes(Colour.Sand, 6, 32, 90, .6f));
        using (c.InHole(Archway(280, 678, 914), "#FFD98C", 16))
            c.Fill(Oval(0, -420, 200, 320), "#FFF3C4", .8f, 50);
        c.Cut(Box(-370, -2, 740, 26, 7), Colour.Kraft, 8, Wood(Colour.Bark, 7));
    }

    static void DrawDoor(SKCanvas c)
    {
        c.Cut(Archway(DoorWidth / 2, 678, 916), Colour.Plum, 5, Stripes(Tone(Colour.Plum, -.25f), 5, 70, 0, .6f));
        c.Cut(Controls.Plate(0, -190, 510, 320, 44, 30, 3.6f), Colour.Cream, 9);
    }
}
