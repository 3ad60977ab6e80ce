using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// Shows the current theatre in a window of any size. A frame is first composed, which is the game's own work, and then
/// painted once: by a graphics card, or by all processors. Game thread only; dispose of it before the card's context.
/// </summary>
public sealed class Painter : IDisposable
{
    readonly DrawList list = new();
    readonly Batch batch;
    readonly Composer composer;
    readonly Curtain curtain;
    readonly Changes changes = new();
    readonly Tiles tiles = new();
    PaintBox paints = new(null);
    ScreenFit fit;

    /// <param name="curtain">
    /// Draws what hangs beside or above the virtual screen, in window pixels, once for each size of the window.
    /// </param>
    public Painter(Action<SKCanvas, ScreenFit>? curtain = null)
    {
        batch = new Batch(list);
        composer = new Composer(list, batch);
        this.curtain = new Curtain(curtain);
    }

    /// <summary>How many calls the last composed frame came to.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>How many textures it keeps ready to draw from.</summary>
    public int TexturesKept => paints.Textures;

    /// <summary>Collects and sorts what is to be seen, and builds its triangles.</summary>
    public void Compose(ScreenFit window)
    {
        Begin(window);
        composer.Compose(window.ScreenToWindow, window.Area);
        curtain.Draw(batch, window);
        Theatre.Current.DrawCalls = DrawCalls = list.Calls.Length;
    }

    /// <summary>Paints the composed frame through Skia. Flushing is left to the caller.</summary>
    /// <param name="graphics">Of the canvas, if it lies on a graphics card.</param>
    public void Paint(SKCanvas canvas, GRContext? graphics)
    {
        Forget();
        PaintIfChanged(canvas, graphics);
    }

    /// <summary>Paints the composed frame without a graphics card, on all processors.</summary>
    /// <param name="pixels">Red, green, blue and alpha bytes for the whole window, the top row first.</param>
    public void Paint(nint pixels, int rowBytes)
    {
        Forget();
        PaintChanges(pixels, rowBytes);
    }

    /// <summary>
    /// Like <see cref="Paint(SKCanvas, GRContext)"/>, unless the frame is the same as the one painted last: then nothing
    /// is painted, and the answer is false.
    /// </summary>
    public bool PaintIfChanged(SKCanvas canvas, GRContext? graphics)
    {
        Prepare(graphics);
        var isChanged = changes.Tiles.Count > 0;
        if (isChanged)
            Replay.OnCanvas(list, canvas, new SKRectI(0, 0, fit.Width, fit.Height));
        Finish();
        return isChanged;
    }

    /// <summary>
    /// Like <see cref="Paint(SKCanvas, GRContext)"/>, on a canvas that still shows the frame painted last. Answers where
    /// it has changed, until the next frame.
    /// </summary>
    public IReadOnlyList<SKRectI> PaintChanges(SKCanvas canvas, GRContext? graphics)
    {
        Prepare(graphics);
        foreach (var area in changes.Areas)
        {
            canvas.Save();
            canvas.ClipRect(area);
            Replay.OnCanvas(list, canvas, area);
            canvas.Restore();
        }
        Finish();
        return changes.Areas;
    }

    /// <summary>
    /// Like <see cref="Paint(nint, int)"/>, on pixels that still show the frame painted last. Answers where they have
    /// changed, until the next frame.
    /// </summary>
    public IReadOnlyList<SKRectI> PaintChanges(nint pixels, int rowBytes)
    {
        Prepare(null);
        var window = new PixelArea(pixels, rowBytes, new SKRectI(0, 0, fit.Width, fit.Height));
        tiles.Paint(list, window, changes.Tiles, changes.Hidden);
        Finish();
        return changes.Areas;
    }

    /// <summary>What it painted last is gone or covered: the next frame is painted whole.</summary>
    public void Forget() => changes.Forget();

    /// <summary>What a window of this size would show now. It needs none, and no graphics card.</summary>
    public Texture Photograph(int width, int height)
    {
        using var second = new Painter(curtain.Drawing);
        second.Compose(new ScreenFit(width, height));
        return second.Develop();
    }

    public void Dispose()
    {
        list.Clear();
        curtain.Dispose();
        paints.Dispose();
        tiles.Dispose();
    }

    /// <summary>A part of the virtual screen, pixel for pixel; through one camera alone, or as the child sees it.</summary>
    internal static Texture Photograph(Box part, Camera? only)
    {
        using var painter = new Painter();
        var size = Vector2.Max(Vector2.Round(part.Size), Vector2.One);
        var area = new SKRectI(0, 0, (int)size.X, (int)size.Y);
        var toPicture = new Matrix3x2(1, 0, 0, -1, -part.Min.X, part.Max.Y);
        painter.Begin(new ScreenFit(area.Width, area.Height));
        if (only == null)
            painter.composer.Compose(toPicture, area);
        else
            painter.composer.Compose(toPicture, area, only);
        return painter.Develop();
    }

    /// <summary>What shows at a point of the virtual screen, and who has drawn it: composes that one pixel.</summary>
    internal static (Sprite? Sprite, Renderer? Of) Search(Vector2 spot)
    {
        using var painter = new Painter();
        painter.Begin(new ScreenFit(1, 1));
        painter.batch.Sought = new Vector2(0.5f);
        painter.composer.Compose(new Matrix3x2(1, 0, 0, -1, 0.5f - spot.X, 0.5f + spot.Y), new SKRectI(0, 0, 1, 1));
        return (painter.batch.Found, painter.batch.FoundIn);
    }

    void Begin(ScreenFit window)
    {
        fit = window;
        list.Clear();
    }

    void Prepare(GRContext? graphics)
    {
        if (paints.Graphics != graphics)
        {
            paints.Dispose();
            paints = new PaintBox(graphics);
        }
        paints.Furnish(list);
        changes.Find(list, new TileGrid(fit.Width, fit.Height));
    }

    void Finish()
    {
        if (list.Failure is { } failure)
            Log.Error(failure);
        list.Clear();
        paints.Tidy();
    }

    unsafe Texture Develop()
    {
        var photograph = new Texture(fit.Width, fit.Height, "photograph");
        Paint((nint)photograph.Pixels, photograph.Info.RowBytes);
        return photograph;
    }
}
