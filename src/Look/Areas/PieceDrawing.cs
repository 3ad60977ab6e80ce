namespace Corvanta.Look.Areas;

/// <summary>
/// A piece while it is drawn with its foot at (x, y). N = hidden x, y, peeking x, y, size of the bot, lean, floor.
/// </summary>
public sealed class PieceDrawing(SKCanvas c, float x, float y, float s, PieceLook? look, float[] n) : IDisposable
{
    static readonly PieceLook rest = new();

    readonly PieceLook q = look ?? rest;

    // The order counts: the matrix before the piece has its place, the place, and the matrix within it.
    readonly SKMatrix outside = c.TotalMatrix;
    readonly SKAutoCanvasRestore place = c.At(x, y, s);
    SKMatrix hideout = c.TotalMatrix;

    public SKPath? Window;

    /// <summary>A dial without hands: the real time turns them.</summary>
    public (SKPoint Middle, float Radius)? Dial;
    public float T => q.T;
    public float Open => MathF.Max(q.T, q.Bot != null ? q.Peek : 0);
    public bool Busy => q.Bot != null;

    /// <summary>First colour of the piece: the one asked for, or else this one.</summary>
    public string A(string d) => q.A ?? d;

    /// <summary>Second colour of the piece: the one asked for, or else this one.</summary>
    public string B(string d) => q.B ?? d;

    float Floor => n.Length > 6 ? n[6] : 2;
    float Lean => n.Length > 5 ? n[5] : 0;

    /// <summary>Call between the back and the front sheets.</summary>
    public void Hide()
    {
        hideout = c.TotalMatrix;
        if (q.Bot == null || AreaParts.Baking == 1)
            return;
        float k = q.Peek;
        c.Save();
        if (Window == null)
            c.ClipRect(new SKRect(-3000, -3000, 3000, Floor));
        if (AreaParts.Baking == 2)
            c.Fill(Box(-3000, -3000, 6000, 6000, 0), "#00FF00");
        else
        {
            float x = n[0] + (n[2] - n[0]) * k;
            float y = n[1] + (n[3] - n[1]) * k;
            Bots.Front.Draw(c, x, y, n[4], q.Bot, false, Lean * k);
            using var _ = c.At(x, y, n[4], Lean * k);
            AreaParts.Shine(c, Oval(0, -88, 46), .62f);
        }
        c.Restore();
    }

    /// <summary>A dark opening in which a bot can stand.</summary>
    public void Hollow(SKPath p, string col = "#3A2540", float depth = 9)
    {
        Window = p;
        using var _ = c.InHole(p, AreaParts.GlowColour(col, .85f), depth);
        Hide();
    }

    /// <summary>Where a bot hides in it, in the caller's coordinates.</summary>
    public HidingPlace Report()
    {
        outside.TryInvert(out var inv);
        var m = hideout.PostConcat(inv);
        float z = MathF.Sqrt(MathF.Abs(m.ScaleX * m.ScaleY - m.SkewX * m.SkewY));
        float turn = MathF.Atan2(m.SkewY, MathF.Abs(m.ScaleX)) * 57.3f;
        SKPath? w = null;
        if (Window != null)
        {
            w = new SKPath(Window);
            w.Transform(m);
        }
        return new(
            m.MapPoint(n[0], n[1]),
            m.MapPoint(n[2], n[3]),
            n[4] * z,
            Lean * MathF.Sign(m.ScaleX) + turn,
            w,
            Window == null ? m.MapPoint(0, Floor).Y : 99999,
            Dial
        );
    }

    public void Dispose() => place.Dispose();
}
