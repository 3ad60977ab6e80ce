namespace Corvanta.Dovodizudud;

/// <summary>Keeps a picture at one size, whichever sprite it is given.</summary>
public sealed class SpriteSizeConstrainer : Component
{
    /// <summary>Without one, that of its own object.</summary>
    public SpriteRenderer? Sprite { get; set; }

    public bool ConstrainX { get; set; } = true;

    public bool ConstrainY { get; set; } = true;

    /// <summary>In hundredths of a unit.</summary>
    public Vector2 SpriteSize { get; set; } = new(256);

    public void ResizeSprite()
    {
        if ((Sprite ??= Object.Get<SpriteRenderer>()) is not { Sprite: { IsLoaded: true } shown, Object: var picture })
            return;
        var (wanted, now) = (SpriteSize / 100 / shown.Bounds.Size, picture.LocalScale);
        picture.LocalScale = new Vector3(ConstrainX ? wanted.X : now.X, ConstrainY ? wanted.Y : now.Y, now.Z);
    }

    protected override void OnEnabled() => ResizeSprite();

    protected override void Update() => ResizeSprite();
}
