using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// A picture that is painted while it is shown. It is cut into tiles, and only those that have changed go to the
/// graphics card, so paint costs the same on a large picture as on a small one. Pixels count from the upper left.
/// </summary>
/// <param name="pixelsPerUnit">At its object's scale of 1. Its middle is on the object.</param>
public sealed class PaintLayer(int width, int height, float pixelsPerUnit) : Renderer
{
    const int Side = 128;

    // Each tile knows a pixel of its neighbours, so that no seam shows between them at any scale.
    const int Rim = 1;

    // Each keeps what it has changed, which for a whole picture is several megabytes.
    const int MostSteps = 8;

    readonly int columns = (width + Side - 1) / Side;
    readonly Texture?[] tiles = new Texture?[(width + Side - 1) / Side * ((height + Side - 1) / Side)];
    readonly HashSet<int> stale = [];
    readonly List<Dictionary<int, Texture>> steps =
    [
        [],
    ];
    readonly List<(SKRectI Area, Action<SKCanvas> Draw)> wet = [];

    /// <summary>What has been painted so far. Read it as you like, but paint with <see cref="Paint"/>.</summary>
    public Texture Picture { get; } = new(width, height, "painting");

    public override Box LocalBounds => Box.Around(Vector2.Zero, new Vector2(width, height) / pixelsPerUnit);

    /// <summary>The pixel at a point in its object's own units.</summary>
    public Vector2 PixelAt(Vector2 local) =>
        new(local.X * pixelsPerUnit + width / 2f, height / 2f - local.Y * pixelsPerUnit);

    /// <summary>The point in its object's own units at which a pixel lies.</summary>
    public Vector2 PlaceOf(Vector2 pixel) => new Vector2(pixel.X - width / 2f, height / 2f - pixel.Y) / pixelsPerUnit;

    /// <summary>Paints within a part of it, which is seen in this frame.</summary>
    /// <param name="isWet">In this frame only, as the end of a stroke of which nobody knows yet how it bends.</param>
    public void Paint(SKRect part, Action<SKCanvas> draw, bool isWet = false)
    {
        var area = SKRectI.Intersect(SKRectI.Ceiling(part, true), new SKRectI(0, 0, width, height));
        if (area.IsEmpty)
            return;
        if (isWet)
        {
            wet.Add((area, draw));
            return;
        }
        foreach (var tile in Over(area, Rim))
            Touch(tile);
        Picture.Draw(canvas =>
        {
            canvas.ClipRect(area);
            draw(canvas);
        });
    }

    /// <summary>Takes over another picture of the same size, and disposes of it.</summary>
    public void Replace(Texture other)
    {
        for (var tile = 0; tile < tiles.Length; tile++)
            Touch(tile);
        Picture.CopyFrom(other, new SKRectI(0, 0, width, height), default);
        other.Dispose();
    }

    /// <summary>There is something to take back.</summary>
    public bool HasPast => steps.Exists(static step => step.Count > 0);

    /// <summary>From now on, <see cref="TakeBack"/> leads back here, and the next time to the place before.</summary>
    public void Remember()
    {
        if (steps is not [.., { Count: 0 }])
            steps.Add([]);
        if (steps.Count > MostSteps)
            Forget(steps[0]);
    }

    /// <summary>Nothing leads back beyond here.</summary>
    public void BeginAnew()
    {
        foreach (var step in steps.ToArray())
            Forget(step);
        steps.Add([]);
    }

    /// <summary>Everything is as it was before the last change. Answers whether there was any.</summary>
    public bool TakeBack()
    {
        if (steps.FindLast(static step => step.Count > 0) is not { } last)
            return false;
        foreach (var (tile, before) in last)
        {
            var area = AreaOf(tile);
            Picture.CopyFrom(before, new SKRectI(0, 0, area.Width, area.Height), area.Location);
            stale.UnionWith(Over(area, Rim));
        }
        Forget(last);
        Remember();
        return true;
    }

    protected internal override void Draw(Batch batch)
    {
        for (var tile = 0; tile < tiles.Length; tile++)
            if (tiles[tile] is { } texture)
            {
                var area = AreaOf(tile);
                var (low, high) = (PlaceOf(new(area.Left, area.Bottom)), PlaceOf(new(area.Right, area.Top)));
                var texels = SKRect.Create(Rim, Rim, area.Width, area.Height);
                batch.Quad(texture, texels, new Box(low, high), Object.LocalToPlane, Colour);
            }
    }

    protected override void LateUpdate()
    {
        foreach (var (area, _) in wet)
            stale.UnionWith(Over(area, Rim));
        foreach (var tile in stale)
            Refresh(tile);
        stale.Clear();
        // What is wet now has to go again.
        foreach (var (area, _) in wet)
            stale.UnionWith(Over(area, Rim));
        wet.Clear();
    }

    protected override void OnDestroyed()
    {
        Picture.Dispose();
        BeginAnew();
        foreach (var texture in tiles)
            texture?.Dispose();
    }

    void Touch(int tile)
    {
        stale.Add(tile);
        if (steps[^1].ContainsKey(tile))
            return;
        var area = AreaOf(tile);
        var before = steps[^1][tile] = new Texture(area.Width, area.Height, "paint before");
        before.CopyFrom(Picture, area, default);
    }

    void Forget(Dictionary<int, Texture> step)
    {
        steps.Remove(step);
        foreach (var tile in step.Values)
            tile.Dispose();
    }

    void Refresh(int tile)
    {
        var area = AreaOf(tile);
        var texture = tiles[tile] ??= new Texture(area.Width + 2 * Rim, area.Height + 2 * Rim, "paint");
        var seen = SKRectI.Intersect(SKRectI.Inflate(area, Rim, Rim), new SKRectI(0, 0, width, height));
        var corner = new SKPointI(seen.Left - area.Left + Rim, seen.Top - area.Top + Rim);
        texture.CopyFrom(Picture, seen, corner);
        foreach (var (part, draw) in wet)
            if (part.IntersectsWith(seen))
                texture.Draw(canvas =>
                {
                    canvas.Translate(Rim - area.Left, Rim - area.Top);
                    canvas.ClipRect(part);
                    draw(canvas);
                });
    }

    SKRectI AreaOf(int tile)
    {
        var (left, top) = (tile % columns * Side, tile / columns * Side);
        return new SKRectI(left, top, Math.Min(left + Side, width), Math.Min(top + Side, height));
    }

    IEnumerable<int> Over(SKRectI area, int rim)
    {
        var (right, bottom) = (Math.Min(area.Right + rim, width), Math.Min(area.Bottom + rim, height));
        for (var y = Math.Max(0, area.Top - rim) / Side; y * Side < bottom; y++)
        for (var x = Math.Max(0, area.Left - rim) / Side; x * Side < right; x++)
            yield return y * columns + x;
    }
}
