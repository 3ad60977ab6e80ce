using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// Skia's paints for textures and effects, and with a graphics card its copies of the textures: made at first use, and
/// freed in the first frame after a texture has gone.
/// </summary>
sealed class PaintBox(GRContext? graphics) : IDisposable
{
    readonly Dictionary<long, Copy> copies = [];
    readonly Dictionary<(Copy Copy, Styling Styling), (SKPaint Paint, long Frame)> styled = [];
    long frame;

    public GRContext? Graphics => graphics;

    public int Textures => copies.Count;

    public void Furnish(DrawList list)
    {
        frame++;
        foreach (ref var call in list.Calls)
        {
            if (call.Texture == null)
                continue;
            var copy = CopyOf(call.Texture);
            call.Paint =
                call.Styling is { } styling ? Styled(copy, styling)
                : call.IsSolid ? copy.Solid
                : copy.Blended;
        }
    }

    public void Tidy()
    {
        foreach (var (key, (paint, used)) in styled)
            if (used != frame && styled.Remove(key))
                paint.Dispose();
        foreach (var (id, copy) in copies)
            if (copy.IsOrphaned && copies.Remove(id))
                copy.Dispose();
    }

    public void Dispose()
    {
        foreach (var (paint, _) in styled.Values)
            paint.Dispose();
        foreach (var copy in copies.Values)
            copy.Dispose();
        styled.Clear();
        copies.Clear();
    }

    Copy CopyOf(Texture texture)
    {
        if (copies.TryGetValue(texture.Id, out var copy) && copy.Version == texture.Version)
            return copy;
        copy?.Dispose();
        return copies[texture.Id] = new Copy(texture, graphics);
    }

    SKPaint Styled(Copy copy, Styling styling)
    {
        var paint = styled.GetValueOrDefault((copy, styling)).Paint;
        if (paint == null)
        {
            using var shader = styling.Effect.Shade(copy.Shader, styling);
            paint = new SKPaint { Shader = shader ?? copy.Shader };
        }
        styled[(copy, styling)] = (paint, frame);
        return paint;
    }

    sealed class Copy : IDisposable
    {
        readonly WeakReference<Texture> original;

        // Without a graphics card it only points at the texture's pixels, which the list keeps while it is painted.
        public unsafe Copy(Texture texture, GRContext? graphics)
        {
            (original, Version) = (new WeakReference<Texture>(texture), texture.Version);
            using var inMemory = SKImage.FromPixels(texture.Info, (nint)texture.Pixels, texture.Info.RowBytes);
            using var onCard =
                graphics == null ? null : inMemory.ToTextureImage(graphics, mipmapped: false, budgeted: false);
            var smooth = new SKSamplingOptions(SKFilterMode.Linear);
            Shader = (onCard ?? inMemory).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth);
            Blended = new SKPaint { Shader = Shader };
            Solid = new SKPaint { Shader = Shader, BlendMode = SKBlendMode.Src };
            if (onCard != null)
                texture.NoteUpload();
        }

        public int Version { get; }
        public SKShader Shader { get; }
        public SKPaint Blended { get; }
        public SKPaint Solid { get; }

        public bool IsOrphaned => !original.TryGetTarget(out var texture) || texture.IsDisposed;

        public void Dispose()
        {
            Blended.Dispose();
            Solid.Dispose();
            Shader.Dispose();
        }
    }
}
