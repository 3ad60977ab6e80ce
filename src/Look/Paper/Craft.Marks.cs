namespace Corvanta.Look.Paper;

// What is not cut: ink, light, pins, threads and contact shadows.
public static partial class Craft
{
    /// <summary>Pencil or ink marks on paper.</summary>
    public static void Ink(this SKCanvas c, SKPath l, string col, float w, float a = 1)
    {
        if (Flat)
            a = 1;
        using var p = Pen(col, w, a);
        c.DrawPath(l, p);
    }

    /// <summary>A running stitch along an edge, or the middle of a road.</summary>
    public static void Stitch(this SKCanvas c, SKPath l, string col, float w, float dash, float gap, float a = 1)
    {
        using var p = Pen(col, w, a);
        p.PathEffect = SKPathEffect.CreateDash([dash, gap], 0);
        c.DrawPath(l, p);
    }

    /// <summary>Colour without paper: only for eyes, cheeks and light.</summary>
    public static void Fill(
        this SKCanvas c,
        SKPath l,
        string col,
        float a = 1,
        float blur = 0,
        SKBlendMode mode = SKBlendMode.SrcOver
    )
    {
        if (Flat)
            a = 1;
        using var p = new SKPaint
        {
            Color = Faint(col, a),
            IsAntialias = true,
            BlendMode = mode,
            MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
        };
        c.DrawPath(l, p);
    }

    /// <summary>A brass pin on which parts turn.</summary>
    public static void Brad(this SKCanvas c, float x, float y, float r = 5)
    {
        c.Cut(Oval(x, y, r), Colour.Marigold, 1.2f, null, 0);
        c.Fill(Oval(x - r * .3f, y - r * .35f, r * .32f), Colour.Cream, .9f);
    }

    /// <summary>A thread from y0 down to y1.</summary>
    public static void Thread(this SKCanvas c, float x, float y0, float y1, float x0 = float.NaN)
    {
        var l = Line(float.IsNaN(x0) ? x + 2 : x0, y0, x, y1);
        c.Save();
        c.Translate(3, 5);
        c.Ink(l, "#23163A", 2, .16f);
        c.Restore();
        c.Ink(l, Colour.Cream, 1.7f, .85f);
    }

    /// <summary>Contact shadow where something stands.</summary>
    public static void Ground(this SKCanvas c, float x, float y, float w, float a = .42f)
    {
        if (c is Air)
            return;
        c.Fill(Oval(x + w * .1f, y + 1, w * .5f, w * .075f), "#23163A", a, w * .035f + 1);
        c.Fill(Oval(x + w * .02f, y, w * .36f, w * .035f), "#23163A", a * .8f, 2);
    }

    /// <summary>Draws a thing as it is in the air: what would lie on the <see cref="Ground"/> below it stays away.</summary>
    public static void OffTheGround(this SKCanvas c, Action<SKCanvas> draw)
    {
        var room = c.DeviceClipBounds;
        using var air = new Air(room.Right, room.Bottom);
        air.SetMatrix(c.TotalMatrix);
        air.AddCanvas(c);
        draw(air);
    }

    static SKPaint Pen(string col, float w, float a) =>
        new()
        {
            Color = Faint(col, a),
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = w,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    sealed class Air(int width, int height) : SKNWayCanvas(width, height);
}
