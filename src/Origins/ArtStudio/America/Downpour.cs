using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// All colours on a wall run down to its foot, and up again to where they were. It is shown wet, so nothing of it stays.
/// </summary>
sealed class Downpour(PaintLayer wall)
{
    const int Apart = 16;
    const float EnoughPaint = 0.6f;
    const float SecondsDown = 1.7f;
    const float SecondsUp = 0.5f;

    // Some are quicker than others.
    const float Lag = 0.4f;

    readonly List<Streak> streaks =
    [
        .. Enumerable.Range(1, Sketches.Side / Apart - 1).SelectMany(column => StreaksFrom(wall, column * Apart)),
    ];

    public Story Fall() => Run(SecondsDown, Ease.InOutQuad, isUp: false);

    public Story Rise() => Run(SecondsUp, Ease.InBack, isUp: true);

    Story Run(float seconds, Ease pace, bool isUp)
    {
        for (var begun = Clock.Time; Clock.Time - begun < seconds; )
        {
            var time = (float)(Clock.Time - begun) / seconds;
            foreach (var streak in streaks)
            {
                var way = pace.At((time - Lag * streak.Lateness) / (1 - Lag));
                Show(streak, isUp ? 1 - way : way);
            }
            yield return Wait.Frame;
        }
    }

    void Show(Streak streak, float share)
    {
        var (top, half) = (streak.Top, streak.Width / 2);
        var end = top with { Y = top.Y + streak.Length * Math.Max(0, share) };
        wall.Paint(
            new SKRect(top.X - 2 * half, top.Y - half, top.X + 2 * half, end.Y + 2 * half),
            canvas =>
            {
                using var paint = new SKPaint
                {
                    ColorF = streak.Colour,
                    IsAntialias = true,
                    StrokeWidth = streak.Width,
                    StrokeCap = SKStrokeCap.Round,
                };
                canvas.DrawLine(top.X, top.Y, end.X, end.Y, paint);
                canvas.DrawCircle(end.X, end.Y, half * 1.35f, paint);
            },
            isWet: true
        );
    }

    // From one of the painted places in a column, so that every colour has its share.
    static IEnumerable<Streak> StreaksFrom(PaintLayer wall, int x)
    {
        int[] painted =
        [
            .. Enumerable
                .Range(1, Sketches.Side / Apart - 1)
                .Select(row => row * Apart)
                .Where(row => PaintAt(row).A > EnoughPaint),
        ];
        if (painted.Length == 0)
            yield break;
        var row = Chance.Pick(painted);
        var paint = PaintAt(row);
        yield return new(
            new Vector2(x, Sketches.Side - row),
            Length: row * Chance.Range(0.5f, 1.1f),
            Width: Chance.Range(8f, 20f),
            Lateness: Chance.Range(0f, 1f),
            new SKColorF(paint.R, paint.G, paint.B)
        );

        Rgba PaintAt(int row) => wall.Picture[x, row];
    }

    sealed record Streak(Vector2 Top, float Length, float Width, float Lateness, SKColorF Colour);
}
