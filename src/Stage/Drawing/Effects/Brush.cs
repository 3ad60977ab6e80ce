using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// An unseen picture on its object that is painted on and never cleared by itself. Whatever is
/// <see cref="Sortable.RevealedBy"/> it shows where there is paint, in the frame in which that was put on.
/// </summary>
/// <param name="area">What can be painted, in its object's own space.</param>
/// <param name="pixelsPerUnit">Paint has soft edges and needs few; each change sends all of them to the graphics card.</param>
public sealed class Brush(Box area, float pixelsPerUnit = 60) : Component
{
    Vector2? last;

    /// <summary>Of the stroke, in the units of its object.</summary>
    public float Radius { get; set; } = 0.4f;

    /// <summary>How far its edge is smeared, as a share of its radius.</summary>
    public float Softness { get; init; } = 0.12f;

    /// <summary>White where there is paint.</summary>
    public Texture Picture { get; private set; } =
        new((int)MathF.Ceiling(area.Width * pixelsPerUnit), (int)MathF.Ceiling(area.Height * pixelsPerUnit), "paint");

    /// <summary>Paints up to a point of the world: from the one before, unless the brush was lifted in between.</summary>
    public void PaintTo(Vector2 world)
    {
        var to = TexelAt(world);
        var from = last ?? to;
        last = to;
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Radius * pixelsPerUnit * Softness);
        using var paint = new SKPaint
        {
            Color = SKColors.White,
            IsAntialias = true,
            StrokeCap = SKStrokeCap.Round,
            StrokeWidth = 2 * Radius * pixelsPerUnit,
            MaskFilter = soft,
        };
        Picture.Draw(canvas => canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint));
    }

    /// <summary>Ends the stroke.</summary>
    public void Lift() => last = null;

    public void Fill() => Picture.Draw(canvas => canvas.Clear(SKColors.White));

    public void Erase()
    {
        Lift();
        Picture.Draw(canvas => canvas.Clear());
    }

    public bool HasPaintAt(Vector2 world)
    {
        var texel = TexelAt(world);
        return Picture.AlphaAt((int)MathF.Floor(texel.X), (int)MathF.Floor(texel.Y)) >= Sprite.PaperAlpha;
    }

    internal void Draw(Batch batch) => batch.Quad(Picture, Picture.Info.Rect, area, Object.LocalToPlane, Rgba.White);

    protected override void OnCopied() => Picture = Picture.Copy(Picture.Info.Rect);

    protected override void OnDestroyed() => Picture.Dispose();

    Vector2 TexelAt(Vector2 world)
    {
        var share = (Object.ToLocal(new Vector3(world, Object.Position.Z)).AsVector2() - area.Min) / area.Size;
        return new Vector2(share.X * Picture.Width, (1 - share.Y) * Picture.Height);
    }
}
