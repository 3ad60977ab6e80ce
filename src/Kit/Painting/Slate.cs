using Corvanta.Dovodizudud.HomeRoom;
using SkiaSharp;

namespace Corvanta.Kit;

/// <summary>
/// For chalk. It has a tooth that stays where it is: chalk catches on its peaks and never fills its pits, however often it
/// passes.
/// </summary>
public sealed class Slate(Box area) : PaintGround(area)
{
    const int ToothSize = 128;

    static readonly SKShader tooth = Tooth();

    protected override float WidestDab => 0.4f;

    public override void Paint(SKCanvas canvas, IEnumerable<MudData> dabs)
    {
        using var chalk = new SKPaint { IsAntialias = true, Shader = tooth };
        foreach (var dab in dabs)
        {
            var (centre, radius) = (PixelOf(dab.Place), Pixels(MathF.Min(dab.scale.x, WidestDab)) / 2);
            var colour = new SKColor(dab.col.r, dab.col.g, dab.col.b);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(dab.rot.z));
            // Each mark bears a little more on one side of the line, which frays its edges.
            var lean = (dab.ridavIndex % PatternDatabase.MudRidav.Marks - 1.5f) * radius * 0.09f;
            chalk.Color = colour.WithAlpha(46);
            canvas.DrawCircle(centre.X - cos * lean, centre.Y + sin * lean, radius, chalk);
            chalk.Color = colour.WithAlpha(dab.isBegin ? (byte)230 : (byte)170);
            canvas.DrawCircle(centre.X + cos * lean, centre.Y - sin * lean, radius * 0.76f, chalk);
        }
    }

    static SKShader Tooth()
    {
        var dice = new Random(7);
        var peaks = new byte[ToothSize * ToothSize];
        for (var i = 0; i < peaks.Length; i++)
            peaks[i] = (byte)Math.Clamp(dice.Next(-60, 420), 0, 255);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(ToothSize, ToothSize, SKColorType.Alpha8), peaks);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKMatrix.CreateScale(2.2f, 1.8f));
    }
}
