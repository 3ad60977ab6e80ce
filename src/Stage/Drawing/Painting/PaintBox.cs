using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// Skia's paints for textures and effects, and with a graphics card its copies of the textures: made at first use, and
/// freed in the first frame after a texture has gone.
/// </summary>
sealed class PaintBox(GRContext? graphics) : IDisposable
{
    const int RestsAfterFrames = 10;

    readonly Dictionary<long, Copy> copies = [];
    readonly Dictionary<(Copy Copy, Styling Styling), StyledPicture> styled = [];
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
            call.Paint = call.IsSolid ? copy.Solid : copy.Blended;
            if (call.Styling is { } styling)
                Style(list, ref call, copy, styling);
        }
    }

    public void Tidy()
    {
        foreach (var (key, picture) in styled)
            if (picture.LastFrame != frame && styled.Remove(key))
                picture.Dispose();
        foreach (var (id, copy) in copies)
            if (copy.IsOrphaned && copies.Remove(id))
                copy.Dispose();
            else if (frame - copy.LastFrame == RestsAfterFrames)
                copy.Rest();
    }

    public void Dispose()
    {
        foreach (var picture in styled.Values)
            picture.Dispose();
        foreach (var copy in copies.Values)
            copy.Dispose();
        styled.Clear();
        copies.Clear();
    }

    Copy CopyOf(Texture texture)
    {
        if (!copies.TryGetValue(texture.Id, out var copy) || copy.Version != texture.Version)
        {
            copy?.Dispose();
            copies[texture.Id] = copy = new Copy(texture, graphics);
        }
        copy.LastFrame = frame;
        return copy;
    }

    void Style(DrawList list, ref DrawCall call, Copy copy, Styling styling)
    {
        if (!styled.TryGetValue((copy, styling), out var picture))
            styled[(copy, styling)] = picture = new StyledPicture(copy.Shader, styling, frame);
        (picture.LastFrame, call.Paint) = (frame, picture.Paint);
        if (graphics != null || picture.Baked(call.Texture!) is not { } baked || !baked.TryUse())
            return;
        call.Texture!.LetGo();
        (call.Texture, call.Styling, call.Paint) = (baked, null, CopyOf(baked).Blended);
        foreach (ref var texel in list.Texels.AsSpan(call.FirstCorner, call.Corners))
            texel -= new Vector2(picture.Area.Left, picture.Area.Top);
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
                texture.Rest();
        }

        public int Version { get; }
        public long LastFrame { get; set; }
        public SKShader Shader { get; }
        public SKPaint Blended { get; }
        public SKPaint Solid { get; }

        public bool IsOrphaned => !original.TryGetTarget(out var texture) || texture.IsDisposed;

        public void Rest()
        {
            if (original.TryGetTarget(out var texture))
                texture.Rest();
        }

        public void Dispose()
        {
            Blended.Dispose();
            Solid.Dispose();
            Shader.Dispose();
        }
    }
}
