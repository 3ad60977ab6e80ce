using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// Pixels to draw from. Theatres may share one, and any thread may dispose of it: a frame that is being painted keeps
/// it until it is through.
/// </summary>
public sealed unsafe partial class Texture : IDisposable
{
    static long made;

    readonly IDisposable memory;
    readonly Action? resting;
    int users = 1;
    int disposed;

    /// <summary>A clear one, to be written to.</summary>
    public Texture(int width, int height, string name = "")
        : this(name, width, height, new PixelMemory(width, height)) { }

    /// <summary>A texture over somebody else's memory, which is only read.</summary>
    /// <param name="pixels">Red, green, blue and alpha bytes, premultiplied, the top row first, without gaps.</param>
    /// <param name="owner">Disposed of when the texture has been, and nobody draws from it any more.</param>
    /// <param name="resting">Nobody is going to read them soon: the pages may be dropped, if the address stays good.</param>
    public Texture(string name, int width, int height, nint pixels, IDisposable owner, Action? resting = null)
    {
        (Name, Width, Height, memory) = (name, width, height, owner);
        Pixels = (uint*)pixels;
        this.resting = resting;
    }

    Texture(string name, int width, int height, PixelMemory own)
        : this(name, width, height, own.Address, own) { }

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }
    public bool IsDisposed => Volatile.Read(ref disposed) != 0;

    /// <summary>What plain colours are drawn from.</summary>
    internal static Texture White { get; } = Drawn(1, 1, canvas => canvas.Clear(SKColors.White), "white");

    internal long Id { get; } = Interlocked.Increment(ref made);

    /// <summary>Counts the writes, so that copies know when they are out of date.</summary>
    internal int Version { get; private set; }

    /// <summary>The same at half the size, for drawing it small without glitter. Only decoded pictures have one.</summary>
    internal Texture? Half { get; private set; }

    internal uint* Pixels { get; }

    internal SKImageInfo Info => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>A new texture with a drawing on it.</summary>
    public static Texture Drawn(int width, int height, Action<SKCanvas> draw, string name = "")
    {
        var texture = new Texture(width, height, name);
        texture.Draw(draw);
        return texture;
    }

    public void Dispose()
    {
        if (Interlocked.Exchange(ref disposed, 1) != 0)
            return;
        Half?.Dispose();
        LetGo();
    }

    public override string ToString() => Name;

    /// <summary>Keeps the pixels in place until <see cref="LetGo"/>. False if they are gone.</summary>
    internal bool TryUse()
    {
        for (var seen = Volatile.Read(ref users); seen > 0; seen = Volatile.Read(ref users))
            if (Interlocked.CompareExchange(ref users, seen + 1, seen) == seen)
                return true;
        return false;
    }

    internal void LetGo()
    {
        if (Interlocked.Decrement(ref users) == 0)
            memory.Dispose();
    }

    /// <summary>The graphics card has its copy, or it has not been drawn for a while.</summary>
    internal void Rest()
    {
        if (resting == null || !TryUse())
            return;
        using var use = new Use(this);
        resting();
    }

    Use Reading()
    {
        ObjectDisposedException.ThrowIf(!TryUse(), this);
        return new Use(this);
    }

    Use Writing()
    {
        if (memory is not PixelMemory)
            throw new InvalidOperationException($"The pixels of {Name} belong to somebody else. Write to a copy.");
        Version++;
        Half?.Dispose();
        Half = null;
        return Reading();
    }

    readonly struct Use(Texture texture) : IDisposable
    {
        public void Dispose() => texture.LetGo();
    }
}
