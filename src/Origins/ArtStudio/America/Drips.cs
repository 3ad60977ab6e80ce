using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Paint that runs down a wall, slower and slower.</summary>
sealed class Drips(BrushStroke.Layer lay)
{
    const float SlowingDown = 0.986f;
    const float Slowest = 0.35f;

    readonly List<Drip> running = [];

    public bool AreRunning => running.Count > 0;

    public void Begin(Vector2 from, string colour)
    {
        if (running.Count < 12)
            running.Add(new Drip(from, Chance.Range(1.6f, 3.4f), Chance.Range(4f, 7.5f), Craft.Rgb(colour)));
    }

    public void Step()
    {
        for (var i = running.Count - 1; i >= 0; i--)
        {
            var drip = running[i];
            var next = drip with { At = drip.At + new Vector2(0, drip.Pace), Pace = drip.Pace * SlowingDown };
            Paint(drip.At, next.At, drip);
            if (next.Pace < Slowest || next.At.Y > Sketches.Side)
                running.RemoveAt(i);
            else
                running[i] = next;
        }
    }

    void Paint(Vector2 from, Vector2 to, Drip drip)
    {
        var half = drip.Width + 2;
        lay(
            new SKRect(from.X - half, from.Y - half, to.X + half, to.Y + half),
            canvas =>
            {
                using var paint = new SKPaint
                {
                    Color = drip.Colour,
                    IsAntialias = true,
                    StrokeWidth = drip.Width,
                };
                canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
                canvas.DrawCircle(to.X, to.Y, drip.Width * 0.72f, paint);
            }
        );
    }

    sealed record Drip(Vector2 At, float Pace, float Width, SKColor Colour);
}
