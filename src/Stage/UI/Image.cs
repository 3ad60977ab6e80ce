namespace Corvanta.Stage;

/// <summary>The way in which an <see cref="Image"/> fills up.</summary>
public enum Filling
{
    Rightwards,
    Leftwards,
    Upwards,
    Downwards,
    Clockwise,
    Anticlockwise,
}

/// <summary>
/// A picture on a <see cref="Canvas"/>. It fills the <see cref="Panel"/> on its object, sliced if its sprite has
/// borders; without a panel it has the sprite's own size and pivot. Without a sprite it is a plain colour.
/// </summary>
public sealed partial class Image(Sprite? sprite = null) : Renderer
{
    public Sprite? Sprite { get; set; } = sprite;

    /// <summary>It is as large as fits its panel, and not distorted.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>It is repeated, not stretched.</summary>
    public bool IsTiled { get; set; }

    /// <summary>Mirrors the picture where it is.</summary>
    public bool FlipX { get; set; }

    /// <inheritdoc cref="FlipX"/>
    public bool FlipY { get; set; }

    /// <inheritdoc cref="SpriteRenderer.Lift"/>
    public float Lift { get; set; } = 1;

    /// <summary>A press on its rectangle, even a clear one, goes to it and its parents, and to nothing behind.</summary>
    public bool Catches { get; set; } = true;

    public override Box LocalBounds
    {
        get
        {
            var own = Sprite?.Bounds.Transformed(Matrix3x2.CreateScale(Sprite.PixelsPerUnit)) ?? default;
            if (Object.Get<Panel>()?.Box is not { } box)
                return own;
            if (!KeepsShape || own.Width == 0)
                return box;
            return Box.Around(box.Centre, own.Size * Math.Min(box.Width / own.Width, box.Height / own.Height));
        }
    }

    SpriteFill Fill =>
        IsTiled ? SpriteFill.Tiled
        : Sprite?.Borders != default(Borders) ? SpriteFill.Sliced
        : SpriteFill.Stretched;

    /// <summary>Lets pictures below it show only where it does. They join with <see cref="Masking.Inside"/>.</summary>
    public Image AsMask()
    {
        Object.Add(new SortingGroup { Order = Order, SortingLayer = SortingLayer });
        Object.Add(new Mask());
        (Order, SortingLayer) = (0, SortingLayer.Default);
        return this;
    }

    protected internal override void Draw(Batch batch)
    {
        var (area, place) = (LocalBounds, Object.LocalToPlane);
        if (FlipX || FlipY)
            place = Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1, area.Centre) * place;
        if (Amount >= 1 || Sprite is { IsLoaded: false })
            DrawWhole(batch, area, place);
        else if (Amount > 0 && area is { Width: > 0, Height: > 0 })
            DrawShare(batch, area, place);
    }

    void DrawWhole(Batch batch, Box area, in Matrix3x2 place)
    {
        if (Sprite == null)
        {
            batch.Fill(area, place, Colour);
            return;
        }
        var inUnits = new Box(area.Min / Sprite.PixelsPerUnit, area.Max / Sprite.PixelsPerUnit);
        batch.Sprite(Sprite, inUnits, Fill, Matrix3x2.CreateScale(Sprite.PixelsPerUnit) * place, Colour, Lift);
    }
}
