using SkiaSharp;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>
/// Turns dabs into a picture. The slate has a tooth that stays where it is: chalk catches on its peaks and never fills
/// its pits, however often it passes.
/// </summary>
static class Slate
{
    const int PixelsPerUnit = 100;
    const int ToothSize = 128;
    const float WidestDab = 0.4f;

    static readonly SKShader tooth = Tooth();

    public static Box Area { get; } = Box.Around(Vector2.Zero, new Vector2(10.8f, 7.2f));

    /// <summary>On any thread.</summary>
    public static Texture Showing(IEnumerable<MudData> dabs) =>
        Texture.Drawn(
            (int)MathF.Round(Area.Width * PixelsPerUnit),
            (int)MathF.Round(Area.Height * PixelsPerUnit),
            canvas => Paint(canvas, dabs),
            "chalk"
        );

    public static void Paint(SKCanvas canvas, IEnumerable<MudData> dabs)
    {
        using var chalk = new SKPaint { IsAntialias = true, Shader = tooth };
        foreach (var dab in dabs)
        {
            var (centre, radius) = (PixelOf(dab.Place), MathF.Min(dab.scale.x, WidestDab) * PixelsPerUnit / 2);
            var colour = new SKColor(dab.col.r, dab.col.g, dab.col.b);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(dab.rot.z));
            // Each mark bears a little more on one side of the line, which frays its edges.
            var lean = (dab.ridavIndex % PatternDatabase.MudRidav.Marks - 1.5f) * radius * 0.09f;
            chalk.Color = colour.WithAlpha(46);
            canvas.DrawCircle(centre.X - cos * lean, centre.Y + sin * lean, radius, chalk);
            chalk.Color = colour.WithAlpha(dab.isBegin ? (byte)230 : (byte)170);
            canvas.DrawCircle(centre.X + cos * lean, centre.Y - sin * lean, radius * 0.76f, chalk);
        }
    }

    /// <summary>Paints a part anew, after dabs whose middles lay in it were taken away.</summary>
    public static void Mend(SKCanvas canvas, Box part, List<MudData> dabs)
    {
        var (stale, near) = (part.Grown(WidestDab), part.Grown(2 * WidestDab));
        var (low, high) = (PixelOf(stale.Min), PixelOf(stale.Max));
        canvas.Save();
        canvas.ClipRect(new SKRect(low.X, high.Y, high.X, low.Y));
        canvas.Clear();
        Paint(canvas, dabs.Where(dab => near.Contains(dab.Place)));
        canvas.Restore();
    }

    public static SKPoint PixelOf(Vector2 place) =>
        new((place.X - Area.Min.X) * PixelsPerUnit, (Area.Max.Y - place.Y) * PixelsPerUnit);

    static SKShader Tooth()
    {
        var dice = new Random(7);
        var peaks = new byte[ToothSize * ToothSize];
        for (var i = 0; i < peaks.Length; i++)
            peaks[i] = (byte)Math.Clamp(dice.Next(-60, 420), 0, 255);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(ToothSize, ToothSize, SKColorType.Alpha8), peaks);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKMatrix.CreateScale(2.2f, 1.8f));
    }
}
