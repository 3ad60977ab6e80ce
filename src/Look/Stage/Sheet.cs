using System.IO.MemoryMappedFiles;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;

namespace Corvanta.Look.Stage;

/// <summary>
/// All pictures of one puppet family or one scene. Each is drawn once, at the window's real scale, straight
/// into a memory-mapped cache file; from there it goes to the graphics card. The next start only maps the
/// file.
/// </summary>
public sealed unsafe class Sheet(string name)
{
    const int Head = 16384;
    const int Version = 1;
    const float Reach = 640;
    public static string CacheDir = Path.Combine(
        Environment.GetEnvironmentVariable("XDG_CACHE_HOME")
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache"),
        "paper-theatre"
    );

    public readonly string Name = name;
    public float Zoom = 1;
    public bool Baked { get; private set; }
    public SKPaint? Paint { get; private set; }
    public long Bytes => (long)width * height * 4;
    readonly List<Sprite> sprites = [];
    int width;
    int height;
    float scale;
    string path = "";
    MemoryMappedFile? map;
    MemoryMappedViewAccessor? view;
    byte* pixels;
    SKImage? texture;

    /// <summary>
    /// Lift &gt; 0: a loose part; its shadow is a picture of its own. lift 0: drawn as it is, shadows included.
    /// </summary>
    public Sprite Add(string name, Action<SKCanvas> draw, float lift = 0, float hang = 0, SKRect? area = null)
    {
        var s = new Sprite
        {
            Name = name,
            Draw = draw,
            Lift = lift,
            Hang = hang,
            Area = area,
        };
        sprites.Add(s);
        return s;
    }

    public Sprite this[string name] => sprites.First(s => s.Name == name);

    /// <summary>
    /// The file name says everything the pixels depend on, so a changed drawing is simply a file that does not
    /// exist yet.
    /// </summary>
    string Key()
    {
        var code = string.Join(",", sprites.Select(s => s.Draw.Method.Module.ModuleVersionId).Distinct()); // changes whenever any drawing code does
        var all =
            $"{Version} {scale:R} {typeof(SKCanvas).Assembly.GetName().Version} {typeof(Sheet).Module.ModuleVersionId} {code} {string.Join(",", sprites.Select(s => $"{s.Name} {s.Lift:R} {s.Hang:R} {s.Area}"))}";
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(all)))[..20];
    }

    /// <summary>Runs on a worker thread.</summary>
    public void Load(float pixelsPerUnit)
    {
        scale = pixelsPerUnit * Zoom;
        path = Path.Combine(CacheDir, $"{Name}-{scale:0.000}-{Key()}.sheet");
        if (!Whole(path))
            Bake();
        Map(path, 0);
        var f = (float*)(pixels - Head);
        width = ((int*)f)[1];
        height = ((int*)f)[2];
        f += 4;
        foreach (var s in sprites)
        {
            s.Src = *(SKRect*)f;
            s.Box = *(SKRect*)(f + 4);
            s.ShadowSrc = *(SKRect*)(f + 8);
            s.ShadowBox = *(SKRect*)(f + 12);
            f += 16;
        }
        long sum = 0;
        for (long i = 0; i < Bytes; i += 4096)
            sum += pixels[i]; // touch the pages here, not on the main thread
        GC.KeepAlive(sum);
    }

    /// <summary>A file cut short by a full disk or a crash counts as missing.</summary>
    static bool Whole(string p)
    {
        if (!File.Exists(p))
            return false;
        using var f = File.OpenRead(p);
        var h = new byte[12];
        return f.ReadAtLeast(h, 12, false) == 12
            && BitConverter.ToInt32(h) == Version
            && f.Length == Head + 4L * BitConverter.ToInt32(h, 4) * BitConverter.ToInt32(h, 8);
    }

    void Map(string p, long create)
    {
        Unmap();
        if (create > 0)
            using (
                new FileStream(
                    p,
                    new FileStreamOptions
                    {
                        Mode = FileMode.Create,
                        Access = FileAccess.Write,
                        PreallocationSize = create,
                    }
                )
            ) { } // says "disk full" now; a mapped write would kill the program
        map =
            create > 0
                ? MemoryMappedFile.CreateFromFile(p, FileMode.Open, null, create)
                : MemoryMappedFile.CreateFromFile(p, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        view = map.CreateViewAccessor(
            0,
            0,
            create > 0 ? MemoryMappedFileAccess.ReadWrite : MemoryMappedFileAccess.Read
        );
        byte* b = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref b);
        pixels = b + Head;
    }

    void Unmap()
    {
        if (view == null)
            return;
        view.SafeMemoryMappedViewHandle.ReleasePointer();
        view.Dispose();
        map!.Dispose();
        view = null;
        pixels = null;
    }

    /// <summary>
    /// Main thread: hand the pixels to the graphics card. Afterwards Release() drops the copy in memory.
    /// </summary>
    public void Upload(GRContext gr)
    {
        using var raw = SKImage.FromPixels(
            new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul),
            (nint)pixels,
            width * 4
        );
        texture = raw.ToTextureImage(gr, false);
        var shader = texture.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear)
        );
        Paint = new SKPaint { Shader = shader };
    }

    /// <summary>Drops the copy in memory; a fresh mapping holds none until somebody asks for a pixel.</summary>
    public void Release() => Map(path, 0); // a fresh mapping holds no memory until somebody asks for a pixel

    /// <summary>Is there paper at this place? Reads the one pixel from the cache file.</summary>
    public bool Solid(Sprite s, Vector2 p)
    {
        if (p.X < s.Box.Left || p.Y < s.Box.Top || p.X >= s.Box.Right || p.Y >= s.Box.Bottom)
            return false;
        int x = (int)(s.Src.Left + (p.X - s.Box.Left) * scale);
        int y = (int)(s.Src.Top + (p.Y - s.Box.Top) * scale);
        return pixels[((long)y * width + x) * 4 + 3] > 200;
    }

    /// <summary>Closes the cache file.</summary>
    public void Dispose()
    {
        Unmap();
        Paint?.Dispose();
        texture?.Dispose();
        Paint = null;
        texture = null;
    }

    // ---------- baking ----------
    static float Blur(Sprite s) => .8f + s.Lift * .5f;

    void Bake()
    {
        Baked = true;
        try
        {
            Directory.CreateDirectory(CacheDir);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            CacheDir = Path.Combine(Path.GetTempPath(), "paper-theatre");
            Directory.CreateDirectory(CacheDir);
            path = Path.Combine(CacheDir, Path.GetFileName(path));
        }
        Parallel.ForEach(sprites, Measure);
        Pack();
        var tmp = path + "." + Environment.ProcessId;
        Map(tmp, Head + Bytes);
        Parallel.ForEach(
            sprites.OrderByDescending(s => s.Src.Width * s.Src.Height),
            s =>
            {
                Draw(s);
                if (s.Lift > 0)
                    DrawShadow(s);
                s.Flat?.Dispose();
                s.Flat = null;
            }
        );
        var f = (float*)(pixels - Head);
        if (sprites.Count * 64 + 16 > Head)
            throw new InvalidOperationException("too many pictures in " + Name);
        *(int*)f = Version;
        ((int*)f)[1] = width;
        ((int*)f)[2] = height;
        f += 4;
        foreach (var s in sprites)
        {
            *(SKRect*)f = s.Src;
            *(SKRect*)(f + 4) = s.Box;
            *(SKRect*)(f + 8) = s.ShadowSrc;
            *(SKRect*)(f + 12) = s.ShadowBox;
            f += 16;
        }
        Unmap();
        foreach (var old in Directory.GetFiles(CacheDir, $"{Name}-{scale:0.000}-*.sheet"))
            try
            {
                File.Delete(old);
            }
            catch (IOException) { } // still open in another window
        File.Move(tmp, path, true);
    }

    /// <summary>
    /// Find the silhouette and its size: the drawing is recorded flat, once, and looked at small.
    /// </summary>
    void Measure(Sprite s)
    {
        if (s.Area is { } a)
        {
            s.Box = a;
            return;
        }
        using var rec = new SKPictureRecorder();
        Craft.Flat = true;
        s.Draw(rec.BeginRecording(new SKRect(-Reach, -Reach, Reach, Reach)));
        Craft.Flat = false;
        s.Flat = rec.EndRecording();
        const int n = 320;
        const float q = n / (2 * Reach);
        using var bm = new SKBitmap(n, n, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var c = new SKCanvas(bm))
        {
            c.Clear();
            c.Translate(n / 2, n / 2);
            c.Scale(q);
            c.DrawPicture(s.Flat);
        }
        int x0 = n;
        int y0 = n;
        int x1 = -1;
        int y1 = -1;
        var p = (byte*)bm.GetPixels();
        for (int y = 0; y < n; y++)
        for (int x = 0; x < n; x++)
            if (p[(y * n + x) * 4 + 3] > 0)
            {
                x0 = Math.Min(x0, x);
                x1 = Math.Max(x1, x);
                y0 = Math.Min(y0, y);
                y1 = Math.Max(y1, y);
            }
        if (x1 < 0)
            throw new InvalidOperationException($"{Name}/{s.Name} draws nothing");
        float pad =
            s.Lift > 0 ? 2
            : x1 - x0 < 70 ? 8
            : 34; // room for baked-in shadows
        s.Box = new SKRect(
            x0 / q - Reach - pad,
            y0 / q - Reach - pad,
            (x1 + 1) / q - Reach + pad,
            (y1 + 1) / q - Reach + pad
        );
    }

    /// <summary>
    /// Shelves, highest pictures first. Boxes are snapped to whole pixels, so that a part at rest is as sharp as
    /// a live drawing.
    /// </summary>
    void Pack()
    {
        var jobs = new List<(Sprite s, bool shadow, int w, int h)>();
        foreach (var s in sprites)
        {
            var b = s.Box;
            b = new(
                MathF.Floor(b.Left * scale) / scale,
                MathF.Floor(b.Top * scale) / scale,
                MathF.Ceiling(b.Right * scale) / scale,
                MathF.Ceiling(b.Bottom * scale) / scale
            );
            s.Box = b;
            jobs.Add((s, false, (int)MathF.Round(b.Width * scale), (int)MathF.Round(b.Height * scale)));
            if (s.Lift > 0)
            {
                float m = 3 * Blur(s);
                float k = ShadowScale(s);
                s.ShadowBox = new(b.Left - m, b.Top - m, b.Right + m, b.Bottom + m);
                int w = (int)MathF.Ceiling(s.ShadowBox.Width * k);
                int h = (int)MathF.Ceiling(s.ShadowBox.Height * k);
                s.ShadowBox.Right = s.ShadowBox.Left + w / k;
                s.ShadowBox.Bottom = s.ShadowBox.Top + h / k;
                jobs.Add((s, true, w, h));
            }
        }
        double area = jobs.Sum(j => (j.w + 2.0) * (j.h + 2));
        width = Math.Max(jobs.Max(j => j.w) + 2, Math.Min(4096, (int)(Math.Sqrt(area) * 1.05)));
        int x = 1;
        int y = 1;
        int row = 0;
        foreach (var (s, shadow, w, h) in jobs.OrderByDescending(j => j.h))
        {
            if (x + w + 1 > width)
            {
                x = 1;
                y += row + 2;
                row = 0;
            }
            var r = SKRect.Create(x, y, w, h);
            if (shadow)
                s.ShadowSrc = r;
            else
                s.Src = r;
            x += w + 2;
            row = Math.Max(row, h);
        }
        height = y + row + 1;
    }

    float ShadowScale(Sprite s) => MathF.Min(scale, 2 / Blur(s)); // a blurred shape needs few pixels

    SKSurface At(SKRect r) =>
        SKSurface.Create(
            new SKImageInfo((int)r.Width, (int)r.Height, SKColorType.Rgba8888, SKAlphaType.Premul),
            (nint)(pixels + ((long)r.Top * width + (long)r.Left) * 4),
            width * 4
        );

    void Draw(Sprite s)
    {
        using var surf = At(s.Src);
        var c = surf.Canvas;
        c.Scale(scale);
        c.Translate(-s.Box.Left, -s.Box.Top);
        c.Save();
        Craft.Hang = s.Hang;
        s.Draw(c);
        Craft.Hang = 0;
        c.Restore();
        if (s.Lift > 0)
        {
            using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn };
            c.SaveLayer(cut);
            c.DrawPicture(s.Flat);
            c.Restore();
        } // shadows between its sheets stay, the outer one goes
        surf.Flush();
    }

    void DrawShadow(Sprite s)
    {
        using var surf = At(s.ShadowSrc);
        var c = surf.Canvas;
        float k = s.ShadowSrc.Width / s.ShadowBox.Width;
        c.Scale(k);
        c.Translate(-s.ShadowBox.Left, -s.ShadowBox.Top);
        using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(Blur(s), Blur(s));
        using var p = new SKPaint { ColorFilter = white, ImageFilter = soft };
        c.SaveLayer(p);
        c.DrawPicture(s.Flat);
        c.Restore();
        surf.Flush();
    }
}
