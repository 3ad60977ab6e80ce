namespace Corvanta.Look.Paper;

// What lies deeper than the sheet.
public static partial class Craft
{
    /// <summary>A window cut into the sheet: we look down on paper lying deeper.</summary>
    public static void Hole(this SKCanvas c, SKPath src, string col, float depth = 6, float wob = .7f) =>
        c.InHole(src, col, depth, wob).Dispose();

    /// <summary>The same, and until the end of its block everything is drawn on that deeper paper.</summary>
    public static HoleEdge InHole(this SKCanvas c, SKPath src, string col, float depth = 6, float wob = .7f)
    {
        var p = wob > 0 ? Wobble(src, wob, 5) : new SKPath(src);
        var d = Dir(c);
        bool open = col == ""; // "" = really cut through: a puppet may stand behind
        using var f = new SKPaint
        {
            Color = open ? SKColors.Black : Rgb(col),
            IsAntialias = true,
            BlendMode = open && !Flat ? SKBlendMode.DstOut : SKBlendMode.SrcOver,
        };
        c.DrawPath(p, f);
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        if (!open && !Flat)
            c.Fibre(91, .8f);
        return new(c, p, d, depth);
    }

    /// <summary>Lays the edge's shadow over what was drawn in the hole, and leaves it.</summary>
    public readonly ref struct HoleEdge(SKCanvas c, SKPath p, SKPoint d, float depth)
    {
        public void Dispose()
        {
            if (!Flat)
                Shade();
            c.Restore();
            if (!Flat)
                Shine();
            p.Dispose();
        }

        void Shade()
        {
            using var inv = new SKPath(p) { FillType = SKPathFillType.InverseWinding };
            using var s = new SKPaint
            {
                IsAntialias = true,
                Color = Shadow.WithAlpha(120),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .5f + depth * .5f),
            };
            using var _ = c.At(d.X * depth, d.Y * depth);
            c.DrawPath(inv, s);
        }

        void Shine()
        {
            using var e = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 1.4f,
                Color = new SKColor(255, 247, 222, 110),
            };
            using var _ = c.At(d.X * .8f, d.Y * .8f);
            c.DrawPath(p, e);
        }
    }
}
