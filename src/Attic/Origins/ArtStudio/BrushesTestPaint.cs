using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>For trying out pens on a <see cref="PenPad"/>: its colour and its size change while it is in use.</summary>
public sealed class BrushesTestPaint : IPaint
{
    FeltPen pen = new(Look.Paper.Colour.Lapis, 20);
    string colour = Look.Paper.Colour.Lapis;
    float size = 20;

    public float Step => pen.Step;
    public float Reach => pen.Reach;

    public void Lay(SKCanvas canvas, in Dab dab) => pen.Lay(canvas, dab);

    public void NextColor()
    {
        colour = $"#{Chance.Range(0, 1 << 24):X6}";
        pen = new FeltPen(colour, size);
    }

    public void ChangeSize(int size)
    {
        this.size = size;
        pen = new FeltPen(colour, size);
    }
}
