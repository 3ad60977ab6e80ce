using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A cloud of fine drops, dense in the middle.</summary>
public sealed class Spray : IPaint
{
    const int Puffs = 5;

    readonly SKImage[] puffs;
    readonly float radius;

    public Spray(string colour, float radius)
    {
        this.radius = radius;
        puffs =
        [
            .. Enumerable.Range(0, Puffs).Select(i => Garland.Link(radius * 1.5f, c => DrawPuff(c, colour, radius, i))),
        ];
    }

    public float Step => radius / 4;
    public float Reach => radius * 1.5f;

    public void Lay(SKCanvas canvas, in Dab dab)
    {
        var puff = puffs[dab.Number % Puffs];
        canvas.Save();
        canvas.Translate(dab.Place.X, dab.Place.Y);
        canvas.RotateDegrees(90 * (int)(dab.Dice(1) * 4));
        canvas.DrawImage(puff, -puff.Width / 2f, -puff.Height / 2f, SKSamplingOptions.Default);
        canvas.Restore();
    }

    static void DrawPuff(SKCanvas canvas, string colour, float radius, int seed)
    {
        var core = Craft.Rgb(colour);
        using var cloud = SKShader.CreateRadialGradient(
            default,
            radius,
            [core.WithAlpha(150), core.WithAlpha(110), core.WithAlpha(0)],
            [0, 0.45f, 1],
            SKShaderTileMode.Clamp
        );
        using var mist = new SKPaint { Shader = cloud };
        canvas.DrawCircle(0, 0, radius, mist);
        using var drop = new SKPaint { Color = core.WithAlpha(210), IsAntialias = true };
        var dice = new Random(seed);
        for (var i = 0; i < radius * 0.8f; i++)
        {
            var (sin, cos) = MathF.SinCos(dice.NextSingle() * MathF.Tau);
            var far = radius * (0.35f + 1.1f * dice.NextSingle() * dice.NextSingle());
            canvas.DrawCircle(cos * far, sin * far, 0.8f + 1.8f * dice.NextSingle(), drop);
        }
    }
}
