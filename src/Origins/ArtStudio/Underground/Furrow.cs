using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// Fingers drawn through mud: each leaves a smooth hollow between two ridges, which catch the light on one side and throw a
/// shadow on the other.
/// </summary>
/// <param name="fingers">Where they are, across the way that they go.</param>
/// <param name="width">Of one finger.</param>
public sealed class Furrow(string colour, float width, params float[] fingers) : IPaint
{
    // Across one finger: place, share of its width, and how much that part leans to the side.
    static readonly (float At, float Width, float Lean, float Height)[] slopes =
    [
        (-0.44f, 0.2f, -1, 0.1f),
        (-0.3f, 0.18f, -0.1f, 0.5f),
        (-0.17f, 0.18f, 0.7f, 0),
        (0, 0.26f, 0, -0.35f),
        (0.17f, 0.18f, -0.7f, 0),
        (0.3f, 0.18f, 0.1f, 0.5f),
        (0.44f, 0.2f, 1, 0.1f),
    ];

    static readonly Vector2 lamp = Vector2.Normalize(new(-0.52f, -0.85f));

    readonly SKPaint mud = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Butt };
    readonly SKPaint shadow = new()
    {
        Color = new SKColor(42, 22, 34, 70),
        IsAntialias = true,
        BlendMode = SKBlendMode.DstOver,
    };

    public float Step => 5;
    public float Reach { get; } = fingers.Max(MathF.Abs) + width + 8;

    public void Lay(SKCanvas canvas, in Dab dab)
    {
        foreach (var finger in fingers)
        {
            var middle = dab.Place + dab.Side * (finger + 1.5f * dab.Lean(1));
            if (dab.Number == 0)
                Press(canvas, middle);
            else
                Pull(canvas, middle, dab);
            canvas.DrawCircle(middle.X + 5, middle.Y + 8, width * 0.52f, shadow);
        }
    }

    void Pull(SKCanvas canvas, Vector2 middle, in Dab dab)
    {
        var grain = 0.05f * dab.Lean(3);
        foreach (var (at, share, lean, height) in slopes)
        {
            var (from, to) = (
                middle + dab.Side * (at * width) - dab.Heading * (Step + 1.5f),
                middle + dab.Side * (at * width)
            );
            mud.Color = Shade(Vector2.Dot(dab.Side * lean, lamp) * 0.5f + height * 0.25f + grain);
            mud.StrokeWidth = share * width + 1.2f;
            canvas.DrawLine(from.X, from.Y, to.X, to.Y, mud);
        }
    }

    // Where a finger comes down, mud wells up around it.
    void Press(SKCanvas canvas, Vector2 at)
    {
        Ball(default, 0.56f, 0.1f);
        Ball(lamp * 0.1f, 0.5f, 0.34f);
        Ball(lamp * -0.06f, 0.4f, -0.22f);
        Ball(lamp * -0.1f, 0.32f, 0.02f);

        void Ball(Vector2 off, float radius, float light)
        {
            mud.Color = Shade(light);
            canvas.DrawCircle(at.X + off.X * width, at.Y + off.Y * width, radius * width, mud);
        }
    }

    SKColor Shade(float light) => Craft.Rgb(Craft.Tone(colour, Math.Clamp(light, -0.6f, 0.6f)));
}
