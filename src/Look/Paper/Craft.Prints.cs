namespace Corvanta.Look.Paper;

public static partial class Craft
{
    /// <summary>Print: dots.</summary>
    public static Print Dots(string col, float r = 4, float gap = 22, float a = .8f) =>
        (c, b) =>
        {
            using var p = new SKPaint { Color = Faint(col, a), IsAntialias = true };
            int j = 0;
            for (float y = b.Top; y < b.Bottom + gap; y += gap * .7f, j++)
            for (float x = b.Left + (j % 2) * gap / 2; x < b.Right + gap; x += gap)
                c.DrawCircle(
                    x + MathF.Sin(x * 7 + y) * 1.2f,
                    y + MathF.Cos(y * 5 + x) * 1.2f,
                    r * (1 + .14f * MathF.Sin(x + y * 3)),
                    p
                );
        };

    /// <summary>Print: stripes w wide, one every gap.</summary>
    public static Print Stripes(string col, float w = 12, float gap = 28, float rot = 0, float a = .8f) =>
        (c, b) =>
        {
            using var p = new SKPaint { Color = Faint(col, a), IsAntialias = true };
            c.Save();
            c.RotateDegrees(rot, b.MidX, b.MidY);
            float R = b.Width + b.Height;
            int i = 0;
            for (float x = b.MidX - R; x < b.MidX + R; x += gap, i++)
                c.DrawRect(x, b.MidY - R, w * (1 + .12f * MathF.Sin(i * 2.4f)), 2 * R, p);
            c.Restore();
        };

    /// <summary>Print: checks.</summary>
    public static Print Check(string col, float g = 30, float a = .35f) =>
        (c, b) =>
        {
            Stripes(col, g / 2, g, 0, a)(c, b);
            Stripes(col, g / 2, g, 90, a)(c, b);
        };

    /// <summary>Print: wood grain.</summary>
    public static Print Wood(string col, float gap = 16, float a = .3f, bool up = false) =>
        (c, b) =>
        {
            using var p = new SKPaint
            {
                Color = Faint(col, a),
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 2.2f,
                StrokeCap = SKStrokeCap.Round,
            };
            float L = up ? b.Width : b.Height;
            float W = up ? b.Height : b.Width;
            int i = 0;
            for (float v = gap * .6f; v < L; v += gap * (1 + .3f * MathF.Sin(i * 1.9f)), i++)
            {
                float s = W * (.06f + .2f * (.5f + .5f * MathF.Sin(i * 4.7f)));
                float e = W * (.75f + .2f * MathF.Sin(i * 2.9f));
                using var q = new SKPathBuilder();
                for (float u = s; u < e; u += 14)
                {
                    float k = v + MathF.Sin(u * .018f + i) * gap * .16f;
                    var pt = up ? new SKPoint(b.Left + k, b.Top + u) : new SKPoint(b.Left + u, b.Top + k);
                    if (u == s)
                        q.MoveTo(pt);
                    else
                        q.LineTo(pt);
                }
                using var line = q.Detach();
                c.DrawPath(line, p);
            }
        };

    /// <summary>Print: n scattered flecks.</summary>
    public static Print Flecks(string col, int n = 40, float r = 2.4f, int seed = 3) =>
        (c, b) =>
        {
            var q = new Random(seed);
            using var p = new SKPaint { Color = Faint(col, .95f), IsAntialias = true };
            for (int i = 0; i < n; i++)
            {
                float x = b.Left + q.NextSingle() * b.Width;
                float y = b.Top + q.NextSingle() * b.Height;
                float s = r * (.4f + q.NextSingle());
                c.Save();
                c.Translate(x, y);
                c.RotateDegrees(q.Next(90));
                c.DrawRect(-s / 2, -s / 2, s, s * .8f, p);
                c.Restore();
            }
        };

    /// <summary>Print: small leaves.</summary>
    public static Print Leaves(string col, float gap = 70, float a = .3f) =>
        (c, b) =>
        {
            using var p = new SKPaint { Color = Faint(col, a), IsAntialias = true };
            int j = 0;
            for (float y = b.Top + gap * .3f; y < b.Bottom + gap; y += gap * .8f, j++)
            for (float x = b.Left + (j % 2) * gap / 2; x < b.Right + gap; x += gap)
            {
                c.Save();
                c.Translate(x, y);
                c.RotateDegrees(j % 2 == 0 ? 28 : -28);
                using var l = D("M0 -15 Q12 0 0 15 Q-12 0 0 -15Z");
                c.DrawPath(l, p);
                c.Restore();
            }
        };

    /// <summary>Print: one colour running into another from y0 to y1.</summary>
    public static Print Shade(string top, string low, float y0, float y1) =>
        (c, b) =>
        {
            using var g = SKShader.CreateLinearGradient(
                new(0, y0),
                new(0, y1),
                [Rgb(top), Rgb(low)],
                SKShaderTileMode.Clamp
            );
            using var p = new SKPaint { Shader = g };
            c.DrawPaint(p);
        };

    /// <summary>Several prints on top of each other.</summary>
    public static Print Both(params Print[] ps) =>
        (c, b) =>
        {
            foreach (var p in ps)
                p(c, b);
        };
}
