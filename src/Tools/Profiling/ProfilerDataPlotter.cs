using Corvanta.Look.Widgets;
using Paint = Corvanta.Look.Paper.Colour;

namespace Corvanta.Dovodizudud.Utilities.ProfilerTool;

/// <summary>A graph of bars, one a second, as high as its panel. A line marks what a smooth game stays below.</summary>
public sealed class ProfilerDataPlotter : Renderer
{
    const int FewestBars = 180;
    const float Smooth = 30;

    IReadOnlyList<float> values = [];
    float maxVal = 1;

    public override Box LocalBounds => this.Panel().Box;

    /// <summary>The share of its height at which the line lies; above 1 all values are below it.</summary>
    public float Threshold { get; private set; }

    public void Plot(IReadOnlyList<float> list)
    {
        values = list;
        maxVal = list.DefaultIfEmpty().Max() is > 0 and var largest ? largest : 1;
        Threshold = Math.Clamp(Smooth / maxVal, 0, 1.1f);
        foreach (var marker in Object.Children)
            marker.Destroy();
        PutMarker($"{(int)maxVal}", 1);
        if (Threshold < 1)
            PutMarker($"{Smooth}", Threshold);
    }

    protected override void Draw(Batch batch)
    {
        var (box, count) = (LocalBounds, Math.Max(FewestBars, values.Count));
        foreach (var (place, value) in values.Index())
        {
            var left = box.Min.X + box.Width * place / count;
            var top = box.Min.Y + box.Height * value / maxVal;
            var colour = value > Smooth ? Paint.Coral : Paint.Teal;
            batch.Fill(new(new(left, box.Min.Y), new(left + box.Width / count, top)), Object.LocalToPlane, colour);
        }
        var line = box.Min.Y + box.Height * Math.Min(1, Threshold);
        batch.Fill(new(new(box.Min.X, line - 2), new(box.Max.X, line + 2)), Object.LocalToPlane, Paint.Plum);
    }

    void PutMarker(string text, float height) =>
        this.PutLabel(text, new(LocalBounds.Min.X - 50, LocalBounds.Min.Y + LocalBounds.Height * height), 34);
}
