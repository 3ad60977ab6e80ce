using Corvanta.Look.Strokes;

namespace Corvanta.Show;

/// <summary>Letters with their strokes laid over them: numbered starts, tracing dots and arrows.</summary>
static class StrokeSheet
{
    const int Cell = 440;
    const float FontSize = 380;
    const float DotSpacing = .09f;
    static readonly string[] StrokeColours = [Colour.Coral, Colour.Teal, Colour.Lapis, Colour.Plum];

    /// <summary>Writes strokes.png with these characters, or with all if none is given. Returns 0 if all exist.</summary>
    public static int Write(string characters)
    {
        if (string.Concat(characters.Except(Letter.All.Keys)) is { Length: > 0 } unknown)
        {
            Console.Error.WriteLine($"no strokes for: {unknown}");
            return 2;
        }
        var letters = characters == "" ? [.. Letter.All.Values] : characters.Select(one => Letter.All[one]).ToArray();
        var columns = (int)Math.Ceiling(Math.Sqrt(letters.Length));
        var rows = (letters.Length + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * Cell, rows * Cell));
        surface.Canvas.Clear(SKColor.Parse(Colour.Cream));
        for (var i = 0; i < letters.Length; i++)
        {
            surface.Canvas.ResetMatrix();
            surface.Canvas.Translate(i % columns * Cell + 45, i / columns * Cell + 335);
            Draw(surface.Canvas, letters[i]);
        }
        Out.Save(surface, "strokes.png");
        return 0;
    }

    static void Draw(SKCanvas canvas, Letter letter)
    {
        using var font = Craft.Font(FontSize);
        using var sand = Pen(Colour.Sand, 1);
        canvas.DrawLine(-30, 0, Cell - 60, 0, sand);
        canvas.DrawText(letter.Character.ToString(), 0, 0, SKTextAlign.Left, font, sand);
        foreach (var (index, stroke) in letter.Strokes.Index())
        {
            using var pen = Pen(StrokeColours[index % StrokeColours.Length], 2.5f);
            canvas.DrawPoints(SKPointMode.Polygon, [.. stroke.Points(200).Select(OnSheet)], pen);
            foreach (var dot in stroke.Dots(DotSpacing))
                canvas.DrawCircle(OnSheet(dot), 5, pen);
            DrawArrow(canvas, stroke, pen);
            DrawNumber(canvas, stroke, index + 1, pen);
        }
    }

    static void DrawArrow(SKCanvas canvas, Stroke stroke, SKPaint pen)
    {
        var (tip, back) = (stroke.PointAt(1), stroke.DirectionAt(1) * -.05f);
        var aside = new Vector2(back.Y, -back.X) * .6f;
        canvas.DrawLine(OnSheet(tip), OnSheet(tip + back + aside), pen);
        canvas.DrawLine(OnSheet(tip), OnSheet(tip + back - aside), pen);
    }

    // A ring marks the start. The number stands a little further on, since two strokes often start in one place.
    static void DrawNumber(SKCanvas canvas, Stroke stroke, int number, SKPaint pen)
    {
        var centre = OnSheet(stroke.PointAt(.13f / stroke.Length));
        using var font = Craft.Font(22);
        using var cream = Pen(Colour.Cream, 0);
        canvas.DrawCircle(OnSheet(stroke.PointAt(0)), 9, pen);
        canvas.DrawCircle(OnSheet(stroke.PointAt(0)), 5, cream);
        canvas.DrawCircle(centre, 12, pen);
        canvas.DrawText($"{number}", centre.X, centre.Y + 8, SKTextAlign.Center, font, cream);
    }

    static SKPoint OnSheet(Vector2 point) => new(point.X * FontSize, -point.Y * FontSize);

    static SKPaint Pen(string colour, float width) =>
        new()
        {
            Color = SKColor.Parse(colour),
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            IsAntialias = true,
        };
}
