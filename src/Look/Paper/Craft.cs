namespace Corvanta.Look.Paper;

/// <summary>
/// One sheet of paper = one call of Cut. Light, shadow, edge and fibre are the same everywhere.
/// </summary>
public static partial class Craft
{
    static readonly SKColor Shadow = SKColor.Parse("#23163A");
    static readonly SKPoint Away = new(.52f, .85f); // lamp upper left: shadows run to the lower right

    /// <summary>The colour of "#E25A3E".</summary>
    public static SKColor Rgb(string s) => SKColor.Parse(s);

    /// <summary>A colour that lets the paper below show through: a = 1 hides it.</summary>
    public static SKColor Faint(string s, float a) => Rgb(s).WithAlpha((byte)(255 * a));

    /// <summary>Darker (k below 0) or lighter, never to black or white.</summary>
    public static string Tone(string s, float k) => Mix(s, k < 0 ? "#2B1C46" : "#FFF1CF", MathF.Abs(k)); // darker goes to plum, lighter to cream: never to black or white

    /// <summary>Colour between a and b.</summary>
    public static string Mix(string a, string b, float t)
    {
        var x = Rgb(a);
        var y = Rgb(b);
        return $"#{(byte)(x.Red + (y.Red - x.Red) * t):X2}{(byte)(x.Green + (y.Green - x.Green) * t):X2}{(byte)(x.Blue + (y.Blue - x.Blue) * t):X2}";
    }

    /// <summary>While baking: only the bare silhouette is wanted, without light or shadow.</summary>
    [field: ThreadStatic]
    public static bool Flat { get; private set; }

    /// <summary>While baking: the angle at which this part usually hangs, so that its lit edge is right.</summary>
    [field: ThreadStatic]
    static float Hang { get; set; }

    internal static void DrawFlat(SKCanvas c, Action<SKCanvas> draw) => DrawForBaking(c, draw, flat: true, hang: 0);

    internal static void DrawHanging(SKCanvas c, float angle, Action<SKCanvas> draw) =>
        DrawForBaking(c, draw, flat: false, angle);

    static void DrawForBaking(SKCanvas c, Action<SKCanvas> draw, bool flat, float hang)
    {
        var before = (Flat, Hang);
        (Flat, Hang) = (flat, hang);
        try
        {
            draw(c);
        }
        finally
        {
            (Flat, Hang) = before;
        }
    }

    /// <summary>
    /// The lamp's direction in the present (rotated, flipped) space, so shadows always fall the same way on
    /// screen.
    /// </summary>
    static SKPoint Dir(SKCanvas c)
    {
        if (Hang != 0)
        {
            float a = -Hang * MathF.PI / 180;
            float co = MathF.Cos(a);
            float si = MathF.Sin(a);
            return new(Away.X * co - Away.Y * si, Away.X * si + Away.Y * co);
        }
        var m = c.TotalMatrix;
        float det = m.ScaleX * m.ScaleY - m.SkewX * m.SkewY;
        float s = MathF.Sqrt(MathF.Abs(det));
        if (s < 1e-4)
            return Away;
        return new((m.ScaleY * Away.X - m.SkewX * Away.Y) / det * s, (-m.SkewY * Away.X + m.ScaleX * Away.Y) / det * s);
    }

    /// <summary>
    /// One sheet of cut paper with light, shadow, edge and fibre. lift = height above the sheet below, in
    /// pixels.
    /// </summary>
    public static void Cut(
        this SKCanvas c,
        SKPath src,
        string col,
        float lift = 4,
        Print? print = null,
        float wob = .9f,
        float shade = 1,
        float grainy = 1
    )
    {
        var b = src.Bounds;
        int seed = (int)(b.Left * 3 + b.Top * 7 + b.Width * 13 + b.Height * 17) & 1023;
        using var p = wob > 0 ? Wobble(src, wob, seed) : new SKPath(src);
        using var f = new SKPaint { Color = Rgb(col), IsAntialias = true };
        if (Flat)
        {
            c.DrawPath(p, f);
            return;
        }
        var d = Dir(c);
        if (lift > 0)
            Drop(c, p, lift, d);
        c.DrawPath(p, f);
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        print?.Invoke(c, b);
        // light across the sheet: cream at the lamp side, plum at the far side
        float r = MathF.Max(b.Width, b.Height) * .62f;
        var m = new SKPoint(b.MidX, b.MidY);
        using (
            var g = SKShader.CreateLinearGradient(
                new(m.X - d.X * r, m.Y - d.Y * r),
                new(m.X + d.X * r, m.Y + d.Y * r),
                [
                    new SKColor(255, 240, 200, (byte)(56 * shade)),
                    new SKColor(255, 240, 200, 0),
                    new SKColor(43, 22, 70, (byte)(62 * shade)),
                ],
                [0, .5f, 1],
                SKShaderTileMode.Clamp
            )
        )
        using (var gp = new SKPaint { Shader = g })
            c.DrawPaint(gp);
        c.Fibre(seed, grainy);
        Edge(c, p, d);
        c.Restore();
    }

    static void Drop(SKCanvas c, SKPath p, float lift, SKPoint d)
    {
        using var s = new SKPaint
        {
            IsAntialias = true,
            Color = Shadow.WithAlpha(86),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .3f + lift * .55f),
        };
        c.Save();
        c.Translate(d.X * lift, d.Y * lift);
        c.DrawPath(p, s);
        c.Restore();
        using var t = new SKPaint
        {
            IsAntialias = true,
            Color = Shadow.WithAlpha(70),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.1f),
        };
        c.Save();
        c.Translate(d.X * 1.4f, d.Y * 1.4f);
        c.DrawPath(p, t);
        c.Restore();
    }

    /// <summary>The thickness of the card: a bright cut edge towards the lamp, a dark one away from it.</summary>
    static void Edge(SKCanvas c, SKPath p, SKPoint d)
    {
        using var inv = new SKPath(p) { FillType = SKPathFillType.InverseWinding };
        using var hi = new SKPaint { IsAntialias = true, Color = new SKColor(255, 247, 222, 150) };
        using var lo = new SKPaint { IsAntialias = true, Color = new SKColor(43, 22, 70, 80) };
        c.Save();
        c.Translate(d.X * 1.5f, d.Y * 1.5f);
        c.DrawPath(inv, hi);
        c.Restore();
        c.Save();
        c.Translate(-d.X * 1.5f, -d.Y * 1.5f);
        c.DrawPath(inv, lo);
        c.Restore();
    }

    /// <summary>Torn instead of cut: the white heart of the paper shows as a ragged rim.</summary>
    public static void Torn(
        this SKCanvas c,
        SKPath src,
        string col,
        float lift = 8,
        float rim = 7,
        Print? print = null,
        string? rimCol = null
    ) => c.Torn(src, col, lift, rim, print, rimCol, isWide: false);

    /// <summary>
    /// Torn like Torn, but evenly lit along its whole length: for hills and water wider than the stage.
    /// </summary>
    public static void TornWide(
        this SKCanvas c,
        SKPath src,
        string col,
        float lift = 8,
        float rim = 7,
        Print? print = null,
        string? rimCol = null
    ) => c.Torn(src, col, lift, rim, print, rimCol, isWide: true);

    static void Torn(
        this SKCanvas c,
        SKPath src,
        string col,
        float lift,
        float rim,
        Print? print,
        string? rimCol,
        bool isWide
    )
    {
        var b = src.Bounds;
        var (edge, glow, dusk) = isWide ? (0, 54, 34) : (.4f, 50, 60);
        var darkest = isWide
            ? new SKPoint(b.Left, MathF.Min(b.Bottom, 1220))
            : new SKPoint(b.Left + b.Width * .35f, b.Bottom);
        using var outer = Wobble(src, 4.2f, 11, 26);
        c.Cut(outer, rimCol ?? Tone(col, .72f), lift, null, 0, edge);
        if (Flat)
            return;
        using var inner = Wobble(Move(src, 0, rim), 4.6f, 23, 16);
        c.Save();
        c.ClipPath(outer, SKClipOperation.Intersect, true);
        using var fill = new SKPaint { Color = Rgb(col), IsAntialias = true };
        c.DrawPath(inner, fill); // clips: a path operation on two long ragged edges can fail
        c.ClipPath(inner, SKClipOperation.Intersect, true);
        print?.Invoke(c, b);
        using var light = SKShader.CreateLinearGradient(
            new(b.Left, b.Top),
            darkest,
            [
                new SKColor(255, 240, 200, (byte)glow),
                new SKColor(255, 240, 200, 0),
                new SKColor(43, 22, 70, (byte)dusk),
            ],
            [0, .4f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = light };
        c.DrawPaint(paint);
        c.Fibre(3);
        c.Restore();
    }

    /// <summary>
    /// Until the end of its block, everything is drawn with its foot at (x, y), turned by rot degrees. A negative scale
    /// mirrors it: <c>using var _ = c.At(400, 900, 1.2f);</c>
    /// </summary>
    public static SKAutoCanvasRestore At(this SKCanvas c, float x, float y, float s = 1, float rot = 0)
    {
        var before = new SKAutoCanvasRestore(c);
        c.Translate(x, y);
        c.RotateDegrees(rot);
        c.Scale(s, MathF.Abs(s));
        return before;
    }

    /// <summary>Draws the right half twice: as it is and mirrored.</summary>
    public static void BothSides(this SKCanvas c, Action f)
    {
        f();
        c.Save();
        c.Scale(-1, 1);
        f();
        c.Restore();
    }
}
