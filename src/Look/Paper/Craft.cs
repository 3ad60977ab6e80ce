namespace Corvanta.Look.Paper;

/// <summary>
/// One sheet of paper = one call of Cut. Light, shadow, edge and fibre are the same everywhere.
/// </summary>
public static partial class Craft
{
    static readonly SKColor Shadow = SKColor.Parse("#23163A");
    static readonly Lazy<SKImage> grain = new(() => MakeGrain(768));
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
        SKCanvas c,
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
        Fibre(c, seed, grainy);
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

    /// <summary>The fibre of the paper over the present clip.</summary>
    public static void Fibre(SKCanvas c, int seed, float k = 1)
    {
        if (Flat || k == 0)
            return;
        float sc = MathF.Sqrt(
            MathF.Abs(c.TotalMatrix.ScaleX * c.TotalMatrix.ScaleY - c.TotalMatrix.SkewX * c.TotalMatrix.SkewY)
        );
        sc = MathF.Max(sc, .2f);
        var m = SKMatrix
            .CreateScale(1 / sc, 1 / sc)
            .PostConcat(SKMatrix.CreateRotationDegrees(seed * 37 % 360))
            .PostConcat(SKMatrix.CreateTranslation(seed * 53 % 700, seed * 29 % 700));
        using var sh = grain.Value.ToShader(
            SKShaderTileMode.Repeat,
            SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear),
            m
        );
        using var gp = new SKPaint
        {
            Shader = sh,
            BlendMode = SKBlendMode.HardLight,
            Color = SKColors.White.WithAlpha((byte)Math.Min(255, 215 * k)),
        };
        c.DrawPaint(gp);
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

    /// <summary>A window cut into the sheet: we look down on paper lying deeper.</summary>
    public static void Hole(SKCanvas c, SKPath src, string col, float depth = 6, Action? inside = null, float wob = .7f)
    {
        using var p = wob > 0 ? Wobble(src, wob, 5) : new SKPath(src);
        var d = Dir(c);
        bool open = col == ""; // "" = really cut through: a puppet may stand behind
        using var f = new SKPaint
        {
            Color = open ? SKColors.Black : Rgb(col),
            IsAntialias = true,
            BlendMode = open && !Flat ? SKBlendMode.DstOut : SKBlendMode.SrcOver,
        };
        c.DrawPath(p, f);
        if (Flat)
            return;
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        if (!open)
            Fibre(c, 91, .8f);
        inside?.Invoke();
        using var inv = new SKPath(p) { FillType = SKPathFillType.InverseWinding };
        using var s = new SKPaint
        {
            IsAntialias = true,
            Color = Shadow.WithAlpha(120),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .5f + depth * .5f),
        };
        c.Save();
        c.Translate(d.X * depth, d.Y * depth);
        c.DrawPath(inv, s);
        c.Restore();
        c.Restore();
        using var e = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 1.4f,
            Color = new SKColor(255, 247, 222, 110),
        };
        c.Save();
        c.Translate(d.X * .8f, d.Y * .8f);
        c.DrawPath(p, e);
        c.Restore();
    }

    /// <summary>Torn instead of cut: the white heart of the paper shows as a ragged rim.</summary>
    public static void Torn(
        SKCanvas c,
        SKPath src,
        string col,
        float lift = 8,
        float rim = 7,
        Print? print = null,
        string? rimCol = null
    )
    {
        using var o = Wobble(src, 4.2f, 11, 26);
        var d = Dir(c);
        Cut(c, o, rimCol ?? Tone(col, .72f), lift, null, 0, .4f);
        using var i0 = new SKPath(src);
        i0.Transform(SKMatrix.CreateTranslation(0, rim));
        using var q = Wobble(i0, 4.6f, 23, 16);
        if (Flat)
            return;
        c.Save();
        c.ClipPath(o, SKClipOperation.Intersect, true);
        using var f = new SKPaint { Color = Rgb(col), IsAntialias = true };
        c.DrawPath(q, f); // clips: a path operation on two long ragged edges can fail
        c.ClipPath(q, SKClipOperation.Intersect, true);
        print?.Invoke(c, src.Bounds);
        var b = src.Bounds;
        using var g = SKShader.CreateLinearGradient(
            new(b.Left, b.Top),
            new(b.Left + b.Width * .35f, b.Bottom),
            [new SKColor(255, 240, 200, 50), new SKColor(255, 240, 200, 0), new SKColor(43, 22, 70, 60)],
            [0, .4f, 1],
            SKShaderTileMode.Clamp
        );
        using var gp = new SKPaint { Shader = g };
        c.DrawPaint(gp);
        Fibre(c, 3);
        c.Restore();
    }

    /// <summary>
    /// Torn like Torn, but evenly lit along its whole length: for hills and water wider than the stage.
    /// </summary>
    public static void TornWide(
        SKCanvas c,
        SKPath src,
        string col,
        float lift = 8,
        float rim = 7,
        Print? print = null,
        string? rimCol = null
    )
    {
        using var outer = Wobble(src, 4.2f, 11, 26);
        Cut(c, outer, rimCol ?? Tone(col, .72f), lift, null, 0, 0);
        if (Flat)
            return;
        using var inner = Wobble(Move(src, 0, rim), 4.6f, 23, 16);
        c.Save();
        c.ClipPath(outer, SKClipOperation.Intersect, true);
        c.ClipPath(inner, SKClipOperation.Intersect, true);
        c.DrawColor(Rgb(col));
        var b = src.Bounds;
        print?.Invoke(c, b);
        using var light = SKShader.CreateLinearGradient(
            new(b.Left, b.Top),
            new(b.Left + 90, MathF.Min(b.Bottom, 1220)),
            [new SKColor(255, 240, 200, 54), new SKColor(255, 240, 200, 0), new SKColor(43, 22, 70, 34)],
            [0, .4f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = light };
        c.DrawPaint(paint);
        Fibre(c, 3);
        c.Restore();
    }

    /// <summary>Draws something with its foot at (x, y). A negative scale mirrors it.</summary>
    public static void At(SKCanvas c, float x, float y, float s, Action draw) => At(c, x, y, s, 0, false, draw);

    /// <summary>The same, turned by rot degrees.</summary>
    public static void At(SKCanvas c, float x, float y, float s, float rot, Action draw) =>
        At(c, x, y, s, rot, false, draw);

    /// <summary>The same, perhaps mirrored.</summary>
    public static void At(SKCanvas c, float x, float y, float s, float rot, bool flip, Action draw)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        c.Scale(flip ? -s : s, MathF.Abs(s));
        draw();
        c.Restore();
    }

    /// <summary>Draws the right half twice: as it is and mirrored.</summary>
    public static void BothSides(SKCanvas c, Action f)
    {
        f();
        c.Save();
        c.Scale(-1, 1);
        f();
        c.Restore();
    }

    /// <summary>Pencil or ink marks on paper.</summary>
    public static void Ink(SKCanvas c, SKPath l, string col, float w, float a = 1)
    {
        if (Flat)
            a = 1;
        using var p = new SKPaint
        {
            Color = Faint(col, a),
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = w,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        c.DrawPath(l, p);
    }

    /// <summary>Colour without paper: only for eyes, cheeks and light.</summary>
    public static void Fill(
        SKCanvas c,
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

    // ---- the stage ----
    /// <summary>A brass pin on which parts turn.</summary>
    public static void Brad(SKCanvas c, float x, float y, float r = 5)
    {
        Cut(c, Oval(x, y, r), Colour.Marigold, 1.2f, null, 0);
        Fill(c, Oval(x - r * .3f, y - r * .35f, r * .32f), Colour.Cream, .9f);
    }

    /// <summary>A thread from y0 down to y1.</summary>
    public static void Thread(SKCanvas c, float x, float y0, float y1, float x0 = float.NaN)
    {
        var l = Line(float.IsNaN(x0) ? x + 2 : x0, y0, x, y1);
        c.Save();
        c.Translate(3, 5);
        Ink(c, l, "#23163A", 2, .16f);
        c.Restore();
        Ink(c, l, Colour.Cream, 1.7f, .85f);
    }

    /// <summary>Contact shadow where something stands.</summary>
    public static void Ground(SKCanvas c, float x, float y, float w, float a = .42f)
    {
        Fill(c, Oval(x + w * .1f, y + 1, w * .5f, w * .075f), "#23163A", a, w * .035f + 1);
        Fill(c, Oval(x + w * .02f, y, w * .36f, w * .035f), "#23163A", a * .8f, 2);
    }

    /// <summary>
    /// Last call of a live backdrop: the lamp's pool of light. The dark far corner comes from the stage, for
    /// everything alike.
    /// </summary>
    public static void LampGlow(SKCanvas c, float w, float h, float x = .3f, float y = .16f, float k = 1)
    {
        using var a = SKShader.CreateRadialGradient(
            new(w * x, h * y),
            w * .62f,
            [
                new SKColor(255, 226, 160, (byte)(105 * k)),
                new SKColor(255, 214, 150, (byte)(34 * k)),
                new SKColor(255, 214, 150, 0),
            ],
            [0, .5f, 1],
            SKShaderTileMode.Clamp
        );
        using var pa = new SKPaint { Shader = a, BlendMode = SKBlendMode.SoftLight };
        c.DrawRect(0, 0, w, h, pa);
        c.DrawRect(0, 0, w, h, pa);
    }

    /// <summary>Last call of each still picture: the lamp's pool of light and the dark far corner.</summary>
    public static void LampLight(SKCanvas c, float w, float h, float x = .3f, float y = .16f, float k = 1)
    {
        LampGlow(c, w, h, x, y, k);
        FarCorner(c, w, h, x, y);
    }

    /// <summary>The plum dusk that grows with the distance from the lamp.</summary>
    public static void FarCorner(SKCanvas c, float w, float h, float x = .3f, float y = .16f)
    {
        using var dusk = SKShader.CreateRadialGradient(
            new(w * (x + .12f), h * (y + .24f)),
            w * .82f,
            [new SKColor(255, 255, 255), new SKColor(253, 246, 244), new SKColor(184, 160, 196)],
            [0, .52f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = dusk, BlendMode = SKBlendMode.Multiply };
        c.DrawRect(0, 0, w, h, paint);
    }

    static SKImage MakeGrain(int n)
    {
        var r = new Random(7);
        using var s = SKSurface.Create(new SKImageInfo(n, n, SKColorType.Rgba8888, SKAlphaType.Premul));
        var c = s.Canvas;
        c.Clear(new SKColor(128, 128, 128));
        void Wrap(Action<SKCanvas> f)
        {
            for (int i = -1; i <= 1; i++)
            for (int j = -1; j <= 1; j++)
            {
                c.Save();
                c.Translate(i * n, j * n);
                f(c);
                c.Restore();
            }
        }
        for (int i = 0; i < 70; i++)
        {
            float x = r.Next(n);
            float y = r.Next(n);
            float q = 30 + r.Next(70);
            bool l = i % 2 == 0;
            using var p = new SKPaint
            {
                Color = (l ? SKColors.White : SKColors.Black).WithAlpha(6),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, q * .4f),
            };
            Wrap(k => k.DrawCircle(x, y, q, p));
        }
        for (int i = 0; i < 5200; i++)
        {
            float x = r.Next(n);
            float y = r.Next(n);
            float a = r.NextSingle() * MathF.Tau;
            float L = 4 + r.NextSingle() * r.NextSingle() * 34;
            float k = (r.NextSingle() - .5f) * 1.6f;
            bool l = r.Next(100) < 55;
            using var q = new SKPath();
            q.MoveTo(x, y);
            q.QuadTo(
                x + MathF.Cos(a) * L * .5f,
                y + MathF.Sin(a) * L * .5f,
                x + MathF.Cos(a + k) * L,
                y + MathF.Sin(a + k) * L
            );
            using var p = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = .7f + r.NextSingle() * .8f,
                Color = (l ? SKColors.White : SKColors.Black).WithAlpha((byte)(14 + r.Next(i % 9 == 0 ? 62 : 26))),
            };
            if (x > 40 && x < n - 40 && y > 40 && y < n - 40)
                c.DrawPath(q, p);
            else
                Wrap(g => g.DrawPath(q, p));
        }
        using var img = s.Snapshot();
        using var bm = SKBitmap.FromImage(img);
        var px = bm.Pixels;
        for (int i = 0; i < px.Length; i++)
        {
            int v = Math.Clamp(px[i].Red + r.Next(-7, 8), 0, 255);
            px[i] = new SKColor((byte)v, (byte)v, (byte)v);
        }
        bm.Pixels = px;
        return SKImage.FromBitmap(bm);
    }
}
