namespace Corvanta.Pictures;

/// <summary>Where a square picture has ink.</summary>
sealed class Mask(SKBitmap picture)
{
    readonly int side = picture.Width;
    readonly bool[] ink = Array.ConvertAll(picture.Pixels, pixel => pixel.Alpha > 40);

    public SKRect? Bounds() =>
        ink.Contains(true)
            ? Ink().Select(point => SKRect.Create(point.X, point.Y, 1, 1)).Aggregate(SKRect.Union)
            : null;

    /// <summary>Draws everything that lies within reach of some ink.</summary>
    public void DrawGrown(SKCanvas canvas, int reach)
    {
        using var paint = new SKPaint();
        foreach (var point in Ink())
            canvas.DrawCircle(point.X + .5f, point.Y + .5f, Neighbours(point).All(HasInk) ? 1 : reach, paint);
    }

    /// <summary>Draws the ink and all that it encloses: what is not flooded from the corner.</summary>
    public void DrawWithoutHoles(SKCanvas canvas)
    {
        using var eraser = new SKPaint { BlendMode = SKBlendMode.Clear };
        var flooded = new bool[ink.Length];
        var front = new Stack<SKPointI>([SKPointI.Empty]);
        canvas.Clear(SKColors.Black);
        while (front.TryPop(out var point))
        {
            if (!IsInside(point) || HasInk(point) || flooded[IndexOf(point)])
                continue;
            flooded[IndexOf(point)] = true;
            canvas.DrawRect(point.X, point.Y, 1, 1, eraser);
            Array.ForEach(Neighbours(point), front.Push);
        }
    }

    IEnumerable<SKPointI> Ink() =>
        Enumerable.Range(0, ink.Length).Where(i => ink[i]).Select(i => new SKPointI(i % side, i / side));

    bool HasInk(SKPointI point) => IsInside(point) && ink[IndexOf(point)];

    bool IsInside(SKPointI point) => point.X >= 0 && point.X < side && point.Y >= 0 && point.Y < side;

    int IndexOf(SKPointI point) => point.Y * side + point.X;

    static SKPointI[] Neighbours(SKPointI at) =>
        [new(at.X - 1, at.Y), new(at.X + 1, at.Y), new(at.X, at.Y - 1), new(at.X, at.Y + 1)];
}
