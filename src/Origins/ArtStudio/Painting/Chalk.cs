/*
 * Paints each dab as two circles, a faint wide one and a stronger, smaller one, both seen through
 * one shared grain. The grain is fixed to the canvas and not to the dab, so overlapping dabs meet
 * the same holes and leave them bare.
 */
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>It catches on the tooth of the paper, which stays where it is, and never quite fills it.</summary>
public sealed class Chalk : IPaint
{
    const float Radius = 21;
    const int ToothSide = 128;

    static readonly SKShader tooth = Tooth();

    readonly SKPaint dust;
    readonly SKPaint stick;

    public Chalk(string colour)
    {
        dust = new SKPaint
        {
            Color = Craft.Faint(colour, 0.2f),
            IsAntialias = true,
            Shader = tooth,
        };
        stick = new SKPaint
        {
            Color = Craft.Faint(colour, 0.75f),
            IsAntialias = true,
            Shader = tooth,
        };
    }

    public float Step => 6;
    public float Reach => Radius + 4;

    public void Lay(SKCanvas canvas, in Dab dab)
    {
        // Lean depends only on the dab, so painting it again gives the same mark. The circles move
        // at most 1.8 pixels, in opposite ways, which the spare 4 in Reach allow for.
        var side = dab.Side * (1.8f * dab.Lean(1));
        canvas.DrawCircle(dab.Place.X + side.X, dab.Place.Y + side.Y, Radius, dust);
        canvas.DrawCircle(dab.Place.X - side.X, dab.Place.Y - side.Y, Radius * 0.78f, stick);
    }

    static SKShader Tooth()
    {
        var dice = new Random(7);
        var peaks = new byte[ToothSide * ToothSide];
        // Throws up to 0 become holes, 71 of 470 values or about 15 percent; those from 255 on let
        // the full colour through.
        for (var i = 0; i < peaks.Length; i++)
            peaks[i] = (byte)Math.Clamp(dice.Next(-70, 400), 0, 255);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(ToothSide, ToothSide, SKColorType.Alpha8), peaks);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKMatrix.CreateScale(2.1f, 1.8f));
    }
}
