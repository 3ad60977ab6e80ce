namespace Corvanta.Look.Widgets;

/// <summary>The <see cref="Signs"/>, ready to be put on buttons. Any sprite made for a radius of 74 will do as well.</summary>
public static class Sign
{
    internal static Sheet Sheet { get; } = new("widget-signs") { Zoom = 1.5f };

    public static Sprite Play { get; } = Sheet.Add("play", Signs.Play);
    public static Sprite Pause { get; } = Sheet.Add("pause", Signs.Pause);
    public static Sprite Home { get; } = Sheet.Add("home", Signs.Home);
    public static Sprite Plus { get; } = Sheet.Add("plus", Signs.Plus);
    public static Sprite Minus { get; } = Sheet.Add("minus", Signs.Minus);
    public static Sprite Check { get; } = Sheet.Add("check", Signs.Check);
    public static Sprite Cross { get; } = Sheet.Add("cross", Signs.Cross);
    public static Sprite Back { get; } = Sheet.Add("back", Signs.Back);
    public static Sprite Next { get; } = Sheet.Add("next", Signs.Next);
    public static Sprite Again { get; } = Sheet.Add("again", Signs.Again);
    public static Sprite Speaker { get; } = Sheet.Add("speaker", Signs.Speaker);
    public static Sprite Note { get; } = Sheet.Add("note", Signs.Note);
    public static Sprite Lock { get; } = Sheet.Add("lock", Signs.Lock);
    public static Sprite Key { get; } = Sheet.Add("key", Signs.Key);
    public static Sprite Pencil { get; } = Sheet.Add("pencil", Signs.Pencil);
    public static Sprite Moon { get; } = Sheet.Add("moon", Signs.Moon);
    public static Sprite Bulb { get; } = Sheet.Add("bulb", Signs.Bulb);
    public static Sprite Microphone { get; } = Sheet.Add("microphone", Signs.Microphone);
    public static Sprite Family { get; } = Sheet.Add("family", Signs.Family);

    internal static Sprite Disc { get; } = Sheet.Add("disc", c => c.Fill(Oval(0, 0, 70), ButtonPaper.White), lift: 11);

    internal static Sprite Collar { get; } =
        Sheet.Add("collar", c => ButtonPaper.Cover(c, Scallop(0, 0, 74, 14, .035f), Oval(0, 0, 62), dots: 3.7f));
}
