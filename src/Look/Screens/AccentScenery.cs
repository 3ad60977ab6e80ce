namespace Corvanta.Look.Screens;

/// <summary>A hall with a booth for each accent. A booth's pivot is its middle, and its plate is blank.</summary>
public static class AccentScenery
{
    /// <summary>From a booth's pivot down to its foot.</summary>
    public const float Foot = 345;

    public static Sheet Sheet { get; } = new("accents");

    public static Sprite Hall { get; } = Sheet.Add("hall", AccentScreen.Hall, area: Sheet.WholeScreen);

    public static (Sprite Dark, Sprite Lit) American { get; } = AddBooth("american", AccentScreen.American);
    public static (Sprite Dark, Sprite Lit) British { get; } = AddBooth("british", AccentScreen.British);
    public static (Sprite Dark, Sprite Lit) Australian { get; } = AddBooth("australian", AccentScreen.Australian);

    static (Sprite, Sprite) AddBooth(string name, Action<SKCanvas, string, bool> draw)
    {
        return (Add(name, lit: false), Add($"{name}, lit", lit: true));

        Sprite Add(string picture, bool lit) =>
            Sheet.Add(
                picture,
                c =>
                {
                    using var _ = c.At(0, Foot);
                    draw(c, "", lit);
                },
                area: new SKRect(-330, -520, 460, 470)
            );
    }
}
