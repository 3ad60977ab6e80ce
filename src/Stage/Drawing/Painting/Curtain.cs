using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>What fills a window beside or above the virtual screen, baked once for each size.</summary>
sealed class Curtain(Action<SKCanvas, ScreenFit>? drawing) : IDisposable
{
    static readonly SKColor plum = new(0x5B, 0x3C, 0x66);

    readonly List<(SKRectI Area, Texture Picture)> wings = [];
    ScreenFit bakedFor;

    public Action<SKCanvas, ScreenFit>? Drawing => drawing;

    public void Draw(Batch batch, ScreenFit fit)
    {
        if (fit != bakedFor)
            Bake(fit);
        foreach (var (area, picture) in wings)
            batch.Hang(area, picture);
    }

    public void Dispose()
    {
        wings.ForEach(wing => wing.Picture.Dispose());
        wings.Clear();
    }

    void Bake(ScreenFit fit)
    {
        Dispose();
        bakedFor = fit;
        var stage = fit.Area;
        SKRectI[] around =
        [
            new(0, 0, stage.Left, fit.Height),
            new(stage.Right, 0, fit.Width, fit.Height),
            new(stage.Left, 0, stage.Right, stage.Top),
            new(stage.Left, stage.Bottom, stage.Right, fit.Height),
        ];
        foreach (var area in around.Where(area => area is { Width: > 0, Height: > 0 }))
            wings.Add((area, Texture.Drawn(area.Width, area.Height, canvas => DrawWing(canvas, area), "curtain")));
    }

    void DrawWing(SKCanvas canvas, SKRectI area)
    {
        canvas.Clear(plum);
        canvas.Translate(-area.Left, -area.Top);
        Guard.Run(() => drawing?.Invoke(canvas, bakedFor));
    }
}
