namespace Corvanta.Look.Screens;

/// <summary>The pause menu in pieces. Curtains and valance hang from their corners, the mobile from the top's middle.</summary>
public static class PauseScenery
{
    const float CurtainWidth = 540;
    const float TiedAt = 760;

    static readonly string wine = Mix(Colour.Coral, Colour.Plum, .36f);

    public static Sheet Sheet { get; } = new("pause-menu");

    public static Sprite LeftCurtain { get; } =
        Sheet.Add(
            "left curtain",
            c => PauseScreen.Curtain(c, false, CurtainWidth, wine, TiedAt),
            area: new(0, 0, 600, Screen.Height)
        );

    public static Sprite RightCurtain { get; } =
        Sheet.Add(
            "right curtain",
            c =>
            {
                using var _ = c.At(-Screen.Width, 0);
                PauseScreen.Curtain(c, true, CurtainWidth, wine, TiedAt);
            },
            area: new(-600, 0, 0, Screen.Height)
        );

    public static Sprite Valance { get; } =
        Sheet.Add("valance", c => Props.Valance(c, Screen.Width, 84), area: new(0, 0, Screen.Width, 160));

    public static Sprite Mobile { get; } = Sheet.Add("mobile", DrawMobile, area: new(-420, -140, 430, 1050));

    /// <summary>From the bar down to a button at its pivot.</summary>
    public static Sprite Thread { get; } = Sheet.Add("thread", c => c.Thread(0, -400, -90));

    /// <summary>Over a button of the usual size.</summary>
    public static Sprite Tape { get; } =
        Sheet.Add(
            "tape",
            c => c.Cut(Strip(D("M-56 52 L56 -52"), 24, round: false), Colour.Ink, 0, Stripes(Colour.Plum, 5, 14)),
            lift: 4
        );

    public static Sheet ButtonSheet { get; } = new("pause-button");

    /// <summary>Robin's roof and curl, on a button of the usual size.</summary>
    public static Sprite Roof { get; } = ButtonSheet.Add("roof", DrawRoof, lift: 5);

    static void DrawMobile(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Thread(side * 210, -140, 236);
            c.Thread(side * 90, 260, 850);
        }
        c.Cut(Box(-360, 226, 720, 34, 15), Colour.Kraft, 12, Wood(Colour.Bark, 8, .4f));
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 360, 243, 25), Colour.Marigold, 7);
        c.Cut(Controls.Plate(0, 912, 660, 184, 70, 36, 4), Colour.Sand, 14, Dots(Colour.Cream, 4, 26, .6f));
    }

    static void DrawRoof(SKCanvas c)
    {
        using (c.At(40, -72))
            Faces.Curl(c, Colour.Teal, .8f);
        c.Cut(Strip(D("M-82 -34 L0 -98 L83 -36"), 24), Colour.Coral, 3, Faces.Scales(Tone(Colour.Coral, -.45f), 18));
    }
}
