namespace Corvanta.Stage;

/// <summary>Shows a sprite with its pivot on the object.</summary>
public sealed class SpriteRenderer(Sprite? sprite = null) : Renderer
{
    public Sprite? Sprite { get; set; } = sprite;

    /// <summary>Mirrors the picture about its pivot, and nothing else of the object.</summary>
    public bool FlipX { get; set; }

    /// <inheritdoc cref="FlipX"/>
    public bool FlipY { get; set; }

    /// <summary>In units; without it, the sprite's own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>How the sprite fills a <see cref="Size"/> other than its own.</summary>
    public SpriteFill Fill { get; set; }

    /// <summary>Multiplies the sprite's lift: more for a part that is picked up, 0 for no shadow.</summary>
    public float Lift { get; set; } = 1;

    public override Box LocalBounds => Area.Transformed(Flip);

    Box Area =>
        Sprite == null ? default
        : Size is { } size ? new Box(-Sprite.Pivot * size, (Vector2.One - Sprite.Pivot) * size)
        : Sprite.Bounds;

    Matrix3x2 Flip => Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1);

    /// <summary>Whether it shows paper at a point of the world. Sliced and tiled ones count as paper all over.</summary>
    public bool HasPaperAt(Vector2 world)
    {
        if (Sprite is not { IsLoaded: true } || !Matrix3x2.Invert(Flip * Object.LocalToPlane, out var back))
            return false;
        var (point, area, own) = (Vector2.Transform(world, back), Area, Sprite.Bounds);
        return Size != null && Fill != SpriteFill.Stretched
            ? area.Contains(point)
            : Sprite.HasPaperAt(own.Min + (point - area.Min) / area.Size * own.Size);
    }

    protected internal override void Draw(Batch batch)
    {
        if (Sprite == null)
            return;
        var place = FlipX || FlipY ? Flip * Object.LocalToPlane : Object.LocalToPlane;
        if (Size == null)
            batch.Sprite(Sprite, place, Colour, Lift);
        else
            batch.Sprite(Sprite, Area, Fill, place, Colour, Lift);
    }
}
