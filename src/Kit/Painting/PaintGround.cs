using Corvanta.Dovodizudud.HomeRoom;
using SkiaSharp;

namespace Corvanta.Kit;

/// <summary>What is painted on, and what a dab looks like there.</summary>
public abstract class PaintGround(Box area)
{
    const int PixelsPerUnit = 100;

    /// <summary>In units of the painting, around its middle.</summary>
    public Box Area => area;

    /// <summary>No dab reaches further from its middle.</summary>
    protected abstract float WidestDab { get; }

    /// <summary>On any thread.</summary>
    public Texture Showing(IEnumerable<MudData> dabs) =>
        Texture.Drawn(
            (int)MathF.Round(area.Width * PixelsPerUnit),
            (int)MathF.Round(area.Height * PixelsPerUnit),
            canvas => Paint(canvas, dabs),
            "painting"
        );

    /// <summary>On top of what is there.</summary>
    public abstract void Paint(SKCanvas canvas, IEnumerable<MudData> dabs);

    /// <summary>Paints a part anew, after dabs whose middles lay in it were taken away.</summary>
    public void Mend(SKCanvas canvas, Box part, List<MudData> dabs)
    {
        var (stale, near) = (part.Grown(WidestDab), part.Grown(2 * WidestDab));
        var (low, high) = (PixelOf(stale.Min), PixelOf(stale.Max));
        canvas.Save();
        canvas.ClipRect(new SKRect(low.X, high.Y, high.X, low.Y));
        canvas.Clear();
        Paint(canvas, dabs.Where(dab => near.Contains(dab.Place)));
        canvas.Restore();
    }

    public SKPoint PixelOf(Vector2 place) => new(Pixels(place.X - area.Min.X), Pixels(area.Max.Y - place.Y));

    protected static float Pixels(float units) => units * PixelsPerUnit;
}
