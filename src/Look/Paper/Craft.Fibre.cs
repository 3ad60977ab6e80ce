namespace Corvanta.Look.Paper;

// The fibre that all paper has.
public static partial class Craft
{
    static readonly Lazy<SKImage> grain = new(() => MakeGrain(768));

    /// <summary>The fibre of the paper over the present clip.</summary>
    public static void Fibre(this SKCanvas c, int seed, float k = 1)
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
            using var way = new SKPathBuilder();
            way.MoveTo(x, y);
            way.QuadTo(
                x + MathF.Cos(a) * L * .5f,
                y + MathF.Sin(a) * L * .5f,
                x + MathF.Cos(a + k) * L,
                y + MathF.Sin(a + k) * L
            );
            using var q = way.Detach();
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
