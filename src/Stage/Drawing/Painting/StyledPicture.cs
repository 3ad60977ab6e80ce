using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// A picture under an effect, kept while it is drawn frame after frame. Without a graphics card one glow costs as much
/// as a whole frame, so one whose values stand still can be baked into a plain texture.
/// </summary>
sealed class StyledPicture : IDisposable
{
    const int SteadyAfterFrames = 3;

    readonly long firstFrame;
    Task<Texture>? baking;

    public StyledPicture(SKShader picture, Styling styling, long frame)
    {
        firstFrame = frame;
        using var shader = styling.Effect.Shade(picture, styling);
        Paint = new SKPaint { Shader = shader ?? picture };
        Area = SKRectI.Ceiling(SKRect.Inflate(styling.Source, styling.Reach + 1, styling.Reach + 1), outwards: true);
    }

    public SKPaint Paint { get; }

    /// <summary>The part of the original texture that the baked one stands for.</summary>
    public SKRectI Area { get; }

    public long LastFrame { get; set; }

    /// <summary>None until it has stood still and a worker is through with it.</summary>
    public Texture? Baked(Texture original)
    {
        if (baking == null && LastFrame - firstFrame >= SteadyAfterFrames && original.TryUse())
            baking = StartBaking(original, Paint.Clone());
        return baking is { IsCompletedSuccessfully: true } ? baking.Result : null;
    }

    public void Dispose()
    {
        Paint.Dispose();
        baking?.ContinueWith(static baked => baked.Result.Dispose(), TaskScheduler.Default);
    }

    Task<Texture> StartBaking(Texture original, SKPaint paint) => Task.Run(() => Bake(original, paint));

    Texture Bake(Texture original, SKPaint paint)
    {
        try
        {
            return Texture.Drawn(Area.Width, Area.Height, Draw, original.Name);
        }
        finally
        {
            paint.Dispose();
            original.LetGo();
        }

        void Draw(SKCanvas canvas)
        {
            canvas.Translate(-Area.Left, -Area.Top);
            canvas.DrawPaint(paint);
        }
    }
}
