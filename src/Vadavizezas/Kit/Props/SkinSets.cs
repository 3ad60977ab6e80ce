namespace Corvanta.Vadavizeza;

/// <summary>Skins of a figure: sets of colours for its papers, of which it wears one.</summary>
public sealed class SkinSets : Component
{
    public List<ColorConfiguration> Skins { get; } = [];

    /// <summary>Below the first skin is the first, and beyond the last the last.</summary>
    public void ApplySkin(int index)
    {
        if (Skins.Count > 0)
            Skins.IndexBounded(index).Apply();
    }

    /// <summary>Keeps the colours that it has now as one more skin.</summary>
    public void SaveSkin() =>
        Skins.Add(
            new(
                "",
                Object
                    .AllInChildren<SpriteRenderer>(includeInactive: true)
                    .ConvertAll(sprite => new SpriteColorSet(sprite, sprite.Colour))
            )
        );
}

/// <summary>One skin; papers that it does not name keep their colours.</summary>
public sealed record ColorConfiguration(string Name, List<SpriteColorSet> Configurations)
{
    public void Apply() => Configurations.ForEach(part => part.Apply());
}

public sealed record SpriteColorSet(SpriteRenderer Sprite, Rgba Color)
{
    public void Apply()
    {
        if (!Sprite.IsDestroyed)
            Sprite.Colour = Color;
    }
}
