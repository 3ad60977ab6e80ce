namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Keeps a picture's whole texture at one size. For a sprite on a sheet, take the kit's.</summary>
public sealed class SpriteSizeConstrainer : Component
{
    public SpriteRenderer? Sprite { get; set; }

    /// <summary>In hundredths of a unit.</summary>
    public Vector2 SpriteSize { get; set; } = new(256);

    public void ResizeSprite()
    {
        if (Sprite?.Sprite is not { Texture: { } texture, PixelsPerUnit: var pixelsPerUnit })
            return;
        var units = new Vector2(texture.Width, texture.Height) / pixelsPerUnit;
        Sprite.Object.LocalScale = new Vector3(SpriteSize / 100 / units, 1);
    }

    protected override void OnEnabled() => ResizeSprite();

    protected override void Update() => ResizeSprite();
}
