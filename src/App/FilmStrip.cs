using SkiaSharp;

namespace Corvanta.App;

/// <summary>Twelve frames of a run on one sheet, each with its time: motion on paper.</summary>
/// <param name="from">In seconds. What comes before is left out.</param>
sealed class FilmStrip(float from)
{
    const int Moments = 12;
    const int Columns = 4;
    const int Width = 480;
    const int Height = 300;
    const int Gap = 8;
    const int Caption = 24;

    readonly List<(long Frame, Texture Picture)> taken = [];
    long every;

    long First => (long)(from * Clock.FramesPerSecond);

    /// <summary>Nobody knows how long a child will take, so whenever there are too many, every other one goes.</summary>
    public void Watch(Painter painter, long frame, float? seconds)
    {
        if (every == 0)
            every = Math.Clamp(
                (long)((seconds ?? 12) * Clock.FramesPerSecond / (2 * Moments)),
                1,
                Clock.FramesPerSecond
            );
        if (frame % every != 0 || frame < First)
            return;
        taken.Add((frame, painter.Photograph(Width, Height)));
        if (taken.Count < 4 * Moments)
            return;
        every *= 2;
        taken.FindAll(moment => moment.Frame % every != 0).ForEach(moment => moment.Picture.Dispose());
        taken.RemoveAll(moment => moment.Picture.IsDisposed);
    }

    /// <summary>The last of the twelve is the run's last frame.</summary>
    public Texture Develop(Painter painter, long lastFrame)
    {
        taken.Add((lastFrame, painter.Photograph(Width, Height)));
        var sheet = Texture.Drawn(
            Columns * (Width + Gap) + Gap,
            Moments / Columns * (Height + Caption + Gap) + Gap,
            Lay
        );
        taken.ForEach(moment => moment.Picture.Dispose());
        return sheet;
    }

    void Lay(SKCanvas canvas)
    {
        using var face = SKTypeface.FromFile(ContentFolder.PathOf("Fonts/Andika-Bold.ttf"));
        using var font = new SKFont(face, Caption - 6);
        using var cream = new SKPaint { Color = SKColor.Parse("#FFF4DF"), IsAntialias = true };
        canvas.Clear(SKColor.Parse("#2B2340"));
        for (var index = 0; index < Moments; index++)
        {
            var wanted = First + (taken[^1].Frame - First) * (index + 1) / Moments;
            var (frame, picture) = taken.MinBy(moment => Math.Abs(moment.Frame - wanted));
            var (x, y) = (Gap + index % Columns * (Width + Gap), Gap + index / Columns * (Height + Caption + Gap));
            using var image = picture.ToImage();
            canvas.DrawImage(image, x, y, SKSamplingOptions.Default);
            canvas.DrawText(
                $"{frame * Clock.UnscaledDelta:0.0#} s",
                x,
                y + Height + Caption - 4,
                SKTextAlign.Left,
                font,
                cream
            );
        }
    }
}
