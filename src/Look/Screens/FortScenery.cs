namespace Corvanta.Look.Screens;

/// <summary>The blanket fort, into which only children fit.</summary>
public static partial class FortScenery
{
    public static Sheet Sheet { get; } = new("fort");

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Room { get; } = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);

    public static Sprite Cat { get; } = Sheet.Add("cat", c => Zoo.Sit(c, 0, 0, 1.06f, Zoo.Cat, 0, .5f));
    public static Sprite Blocks { get; } = Sheet.Add("blocks", c => Props.Blocks(c, 0, 0, .86f));
    public static Sprite DarkBulb { get; } = Sheet.Add("dark bulb", c => c.Cut(BulbShape, Colour.Kraft, 4));
    public static Sprite LitBulb { get; } = Sheet.Add("lit bulb", DrawLitBulb);
    public static Sprite Halo { get; } = Sheet.Add("halo", c => c.Cut(Scallop(0, 0, 178, 18, .05f), "#FFF0B8", 3));

    /// <summary>Along the flex, in a drawing's pixels.</summary>
    public static IEnumerable<Vector2> BulbPlaces
    {
        get
        {
            using var flex = new SKPathMeasure(D(Flex));
            for (var i = 0; i < 15; i++)
            {
                var at = flex.GetPosition(flex.Length * (i + .5f) / 15);
                yield return new(at.X, at.Y);
            }
        }
    }

    static SKPath BulbShape => D("M0 0 Q26 26 0 50 Q-26 26 0 0Z");

    internal static void DrawLitBulb(SKCanvas c)
    {
        c.Fill(Oval(0, 26, 40), "#FFF0B0", .5f, 14);
        c.Cut(BulbShape, "#FFF0B8", 4);
    }

    static void DrawRoom(SKCanvas c)
    {
        DrawFort(c);
        c.Thread(720, 40, 110);
        c.Thread(1420, 40, 110);
        c.Cut(Controls.Plate(1070, 146, 860, 104, 38, 28, 3.4f), Colour.Cream, 9);
        c.LampLight(Screen.Width, Screen.Height, .54f, .4f, .6f);
    }
}
