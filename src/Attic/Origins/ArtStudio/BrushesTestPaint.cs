using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>For trying out pens on a <see cref="PenPad"/>: its colour and its size change while it is in use.</summary>
/// <param name="stamp">Pressed on again and again, each time behind the one before; without it, the pen draws a line.</param>
public sealed class BrushesTestPaint(SKImage? stamp = null) : IPaint
{
    IPaint pen = stamp == null ? new FeltPen(Look.Paper.Colour.Lapis, 20) : StampOf(stamp, 20);
    string colour = Look.Paper.Colour.Lapis;
    float size = 20;

    public float Step => pen.Step;
    public float Reach => pen.Reach;

    public void Lay(SKCanvas canvas, in Dab dab) => pen.Lay(canvas, dab);

    public void NextColor()
    {
        colour = $"#{Chance.Range(0, 1 << 24):X6}";
        ChangeSize((int)size);
    }

    public void ChangeSize(int size)
    {
        this.size = size;
        pen = stamp == null ? new FeltPen(colour, size) : StampOf(stamp, size);
    }

    static Garland StampOf(SKImage stamp, float apart) => new(apart, sway: 0, stamp) { Turns = false };
}
