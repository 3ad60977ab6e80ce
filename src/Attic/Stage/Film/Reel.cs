using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>The pictures of an open film, for workers to decode.</summary>
sealed class Reel : IDisposable
{
    readonly Lock turn = new();
    readonly SKCodec codec;
    readonly SKBitmap latest;
    readonly float[] ends;
    int latestFrame = -1;
    bool closed;

    Reel(SKCodec codec)
    {
        this.codec = codec;
        latest = new SKBitmap(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var milliseconds = 0;
        ends = Array.ConvertAll(codec.FrameInfo, frame => (milliseconds += frame.Duration) / 1000f);
    }

    public float Length => ends[^1];

    /// <summary>None if the file is missing or no film.</summary>
    public static Reel? Open(string path)
    {
        var codec = File.Exists(path) ? SKCodec.Create(path) : null;
        if (codec is { FrameCount: > 1 })
            return new Reel(codec);
        codec?.Dispose();
        return null;
    }

    public int FrameAt(float time)
    {
        var found = Array.BinarySearch(ends, time);
        return Math.Min(found < 0 ? ~found : found + 1, ends.Length - 1);
    }

    /// <summary>None if the film is damaged there, or has been closed.</summary>
    public Texture? Decode(int frame)
    {
        lock (turn)
        {
            if (closed)
                return null;
            // A picture may hold only what has changed, so each is drawn over the one before.
            for (var next = frame < latestFrame ? 0 : latestFrame + 1; next <= frame; latestFrame = next++)
                if (
                    codec.GetPixels(latest.Info, latest.GetPixels(), new SKCodecOptions(next, next - 1))
                    != SKCodecResult.Success
                )
                    return null;
            using var image = SKImage.FromPixels(latest.Info, latest.GetPixels());
            return Texture.Drawn(
                latest.Width,
                latest.Height,
                canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default)
            );
        }
    }

    public void Dispose()
    {
        lock (turn)
        {
            closed = true;
            codec.Dispose();
            latest.Dispose();
        }
    }
}
