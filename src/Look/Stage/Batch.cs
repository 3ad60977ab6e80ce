using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>
/// Collects pictures in painter's order and gives them to Skia as few DrawVertices calls. The lamp is in the
/// corner colours: it costs nothing.
/// </summary>
public sealed class Batch
{
    const int Most = 1000;
    static readonly Vector2 Away = new(.52f, .85f);
    static readonly SKColor Plum = new(35, 22, 58);
    readonly SKPoint[][] pos = new SKPoint[11][];
    readonly SKPoint[][] tex = new SKPoint[11][];
    readonly SKColor[][] col = new SKColor[11][];
    readonly ushort[][] idx = new ushort[11][];
    readonly SKPoint[] p = new SKPoint[Most * 4];
    readonly SKPoint[] t = new SKPoint[Most * 4];
    readonly SKColor[] k = new SKColor[Most * 4];
    int n;
    Sheet? sheet;
    SKCanvas canvas = null!;
    public float Scale = 1;
    public float Width;
    public float Height;
    public Vector2 Camera;
    public SKPoint Lamp = new(.3f, .16f);
    public bool Live; // only to compare: draw everything anew

    public int Calls;
    public int Quads;

    /// <summary>Starts a frame.</summary>
    public void Begin(SKCanvas c)
    {
        canvas = c;
        n = 0;
        sheet = null;
        Calls = Quads = 0;
        Camera = default;
    }

    /// <summary>Draws what is still waiting.</summary>
    public void End() => Flush();

    /// <summary>
    /// A part and, before it, its shadow: always to the lower right of the screen, however the part is turned.
    /// </summary>
    public void Part(Sheet s, Sprite e, in Matrix3x2 m, float lift = -1)
    {
        if (Live)
        {
            DrawNow(e, m);
            return;
        }
        if (lift < 0)
            lift = e.Lift;
        if (e.Lift > 0 && lift > 0)
            Quad(s, e.ShadowSrc, e.ShadowBox, m * Matrix3x2.CreateTranslation(Away * lift), Plum.WithAlpha(118));
        Quad(s, e.Src, e.Box, m, SKColors.White);
    }

    /// <summary>The shadow of a puppet on the ground.</summary>
    public void Shadow(Sheet s, Sprite e, in Matrix3x2 m, float strength)
    {
        var tint = SKColors.White.WithAlpha((byte)(255 * strength));
        if (Live)
            DrawNow(e, m, tint);
        else
            Quad(s, e.Src, e.Box, m, tint);
    }

    /// <summary>
    /// Without baked pictures: calls the drawing function itself, in a layer of its own, so that holes cut only
    /// this sheet.
    /// </summary>
    void DrawNow(Sprite e, in Matrix3x2 m, SKColor? tint = null)
    {
        using var paint = new SKPaint { Color = tint ?? SKColors.White };
        canvas.Save();
        canvas.Scale(Scale);
        canvas.Translate(-Camera.X, -Camera.Y);
        canvas.Concat(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
        if (e.Area is { } area)
            canvas.ClipRect(area);
        canvas.SaveLayer(paint);
        e.Draw(canvas);
        canvas.Restore();
        canvas.Restore();
    }

    /// <summary>One picture from a sheet, placed by a matrix.</summary>
    public void Quad(Sheet s, SKRect src, SKRect b, in Matrix3x2 m, SKColor tint)
    {
        if (s != sheet || n == Most)
        {
            Flush();
            sheet = s;
        }
        int i = n * 4;
        Corner(i, b.Left, b.Top, src.Left, src.Top, m, tint);
        Corner(i + 1, b.Right, b.Top, src.Right, src.Top, m, tint);
        Corner(i + 2, b.Right, b.Bottom, src.Right, src.Bottom, m, tint);
        Corner(i + 3, b.Left, b.Bottom, src.Left, src.Bottom, m, tint);
        float l = MathF.Min(MathF.Min(p[i].X, p[i + 1].X), MathF.Min(p[i + 2].X, p[i + 3].X));
        float r = MathF.Max(MathF.Max(p[i].X, p[i + 1].X), MathF.Max(p[i + 2].X, p[i + 3].X));
        if (r > 0 && l < Width)
            n++; // outside the window: forget it
    }

    /// <summary>A large sheet of scenery, in cells, so that the lamp falls off smoothly across it.</summary>
    public void Scenery(Sheet s, Sprite e, Vector2 at, int cells = 8)
    {
        var m = Matrix3x2.CreateTranslation(at);
        if (Live)
        {
            DrawNow(e, m);
            return;
        }
        float w = e.Box.Width / cells;
        float h = e.Box.Height / 5;
        float u = e.Src.Width / cells;
        float v = e.Src.Height / 5;
        for (int j = 0; j < 5; j++)
        for (int i = 0; i < cells; i++)
            Quad(
                s,
                SKRect.Create(e.Src.Left + i * u, e.Src.Top + j * v, u, v),
                SKRect.Create(e.Box.Left + i * w, e.Box.Top + j * h, w, h),
                m,
                SKColors.White
            );
    }

    void Corner(int i, float x, float y, float u, float v, in Matrix3x2 m, SKColor tint)
    {
        var q = (Vector2.Transform(new(x, y), m) - Camera) * Scale;
        p[i] = new(q.X, q.Y);
        t[i] = new(u, v);
        float dx = (q.X - Width * (Lamp.X + .12f)) / Width;
        float dy = (q.Y - Height * (Lamp.Y + .24f)) / Width;
        float d = Math.Clamp((MathF.Sqrt(dx * dx + dy * dy) - .3f) / .52f, 0, 1);
        d *= d * .9f;
        k[i] = new(
            (byte)(tint.Red * (1 - .28f * d)),
            (byte)(tint.Green * (1 - .37f * d)),
            (byte)(tint.Blue * (1 - .23f * d)),
            tint.Alpha
        );
    }

    void Flush()
    {
        if (n == 0 || sheet?.Paint == null)
        {
            n = 0;
            return;
        }
        int size = 0;
        while (8 << size < n)
            size++;
        int m = Math.Min(8 << size, Most); // arrays of a few fixed lengths; the rest stays empty triangles
        pos[size] ??= new SKPoint[m * 4];
        tex[size] ??= new SKPoint[m * 4];
        col[size] ??= new SKColor[m * 4];
        idx[size] ??= [.. Enumerable.Range(0, m * 6).Select(i => (ushort)(i / 6 * 4 + "012023"[i % 6] - '0'))];
        Array.Copy(p, pos[size], n * 4);
        Array.Clear(pos[size], n * 4, (m - n) * 4);
        Array.Copy(t, tex[size], n * 4);
        Array.Copy(k, col[size], n * 4);
        using var v = SKVertices.CreateCopy(SKVertexMode.Triangles, pos[size], tex[size], col[size], idx[size]);
        canvas.DrawVertices(v, SKBlendMode.Modulate, sheet.Paint);
        Calls++;
        Quads += n;
        n = 0;
    }
}
