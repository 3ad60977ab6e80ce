namespace Corvanta.Look.Paper;

public static partial class Craft
{
    /// <summary>A doorway with a round top, standing on (x, y).</summary>
    public static SKPath Arch(float x, float y, float w, float h) =>
        D(
            $"M{x - w / 2} {y} V{y - h + w * .46f} Q{x - w / 2} {y - h} {x} {y - h} Q{x + w / 2} {y - h} {x + w / 2} {y - h + w * .46f} V{y}Z"
        );

    /// <summary>Shape from SVG path data.</summary>
    public static SKPath D(string svg) => SKPath.ParseSvgPathData(svg)!;

    /// <summary>Ellipse around (x, y); without ry a circle.</summary>
    public static SKPath Oval(float x, float y, float rx, float ry = 0)
    {
        using var p = new SKPathBuilder();
        p.AddOval(new SKRect(x - rx, y - (ry > 0 ? ry : rx), x + rx, y + (ry > 0 ? ry : rx)));
        return p.Detach();
    }

    /// <summary>Rectangle with rounded corners.</summary>
    public static SKPath Box(float x, float y, float w, float h, float r)
    {
        using var p = new SKPathBuilder();
        p.AddRoundRect(new SKRect(x, y, x + w, y + h), r, r);
        return p.Detach();
    }

    /// <summary>Closed soft shape through the given points: the normal way to draw anything.</summary>
    public static SKPath Blob(params float[] a) => Spline(a, true, .5f);

    /// <summary>The same, for many points: "x y, x y, …".</summary>
    public static SKPath Blob(string points) => Blob(Points(points));

    /// <summary>Soft open line through the given points.</summary>
    public static SKPath Line(params float[] a) => Spline(a, false, .5f);

    /// <summary>The same, for many points: "x y, x y, …".</summary>
    public static SKPath Line(string points) => Line(Points(points));

    /// <summary>Cut corners through many points: "x y, x y, …".</summary>
    public static SKPath Poly(float r, string points) => Poly(r, Points(points));

    /// <summary>The numbers of "x y, x y, …". A long row is written as text, or it would take a line for each.</summary>
    public static float[] Points(string points) =>
        Array.ConvertAll(points.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries), float.Parse);

    static SKPath Spline(float[] a, bool closed, float t)
    {
        int n = a.Length / 2;
        using var p = new SKPathBuilder();
        SKPoint P(int i)
        {
            i = closed ? (i % n + n) % n : Math.Clamp(i, 0, n - 1);
            return new(a[2 * i], a[2 * i + 1]);
        }
        p.MoveTo(P(0));
        for (int i = 0; i < (closed ? n : n - 1); i++)
        {
            var p0 = P(i - 1);
            var p1 = P(i);
            var p2 = P(i + 1);
            var p3 = P(i + 2);
            p.CubicTo(
                p1.X + (p2.X - p0.X) * t / 3,
                p1.Y + (p2.Y - p0.Y) * t / 3,
                p2.X - (p3.X - p1.X) * t / 3,
                p2.Y - (p3.Y - p1.Y) * t / 3,
                p2.X,
                p2.Y
            );
        }
        if (closed)
            p.Close();
        return p.Detach();
    }

    /// <summary>Straight cuts with slightly rounded corners.</summary>
    public static SKPath Poly(float r, params float[] a)
    {
        int n = a.Length / 2;
        using var p = new SKPathBuilder();
        SKPoint P(int i) => new(a[2 * ((i + n) % n)], a[2 * ((i + n) % n) + 1]);
        for (int i = 0; i < n; i++)
        {
            var q = P(i);
            var u = P(i - 1) - q;
            var v = P(i + 1) - q;
            float lu = u.Length;
            float lv = v.Length;
            float k = MathF.Min(r, MathF.Min(lu, lv) / 2);
            var s = new SKPoint(q.X + u.X / lu * k, q.Y + u.Y / lu * k);
            var e = new SKPoint(q.X + v.X / lv * k, q.Y + v.Y / lv * k);
            if (i == 0)
                p.MoveTo(s);
            else
                p.LineTo(s);
            p.QuadTo(q, e);
        }
        p.Close();
        return p.Detach();
    }

    /// <summary>A strip of paper laid along a line.</summary>
    public static SKPath Strip(SKPath line, float w, bool round = true)
    {
        var o = Brushed(line, w, round);
        var s = new SKPath();
        return o.Simplify(s) ? s : o;
    }

    /// <summary>The same to clip with: it crosses itself, which spares a long line the most work.</summary>
    public static SKPath Brushed(SKPath line, float w, bool round = true)
    {
        using var p = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = w,
            StrokeCap = round ? SKStrokeCap.Round : SKStrokeCap.Butt,
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var o = new SKPathBuilder();
        p.GetFillPath(line, o);
        return o.Detach();
    }

    /// <summary>Star with n points.</summary>
    public static SKPath Star(float x, float y, float r, int n = 5, float inner = .5f, float rot = -90, float soft = 4)
    {
        var a = new float[n * 4];
        for (int i = 0; i < n * 2; i++)
        {
            float t = (rot + i * 180f / n) * MathF.PI / 180;
            float q = i % 2 == 0 ? r : r * inner;
            a[2 * i] = x + MathF.Cos(t) * q;
            a[2 * i + 1] = y + MathF.Sin(t) * q;
        }
        return Poly(soft, a);
    }

    /// <summary>Disc with n soft bumps.</summary>
    public static SKPath Scallop(float x, float y, float r, int n, float deep = .07f)
    {
        var a = new float[n * 8];
        for (int i = 0; i < n * 4; i++)
        {
            float t = i * MathF.PI / 2 / n;
            float q = r * (1 + deep * MathF.Cos(t * n));
            a[2 * i] = x + MathF.Cos(t) * q;
            a[2 * i + 1] = y + MathF.Sin(t) * q;
        }
        return Blob(a);
    }

    /// <summary>Foliage: an oval with uneven lobes.</summary>
    public static SKPath Leafy(float x, float y, float rx, float ry, int n = 9, int seed = 1, float deep = .1f)
    {
        var r = new Random(seed);
        var ps = new List<SKPath> { Oval(x, y, rx * .86f, ry * .84f) };
        for (int i = 0; i < n; i++)
        {
            float t = (i + r.NextSingle() * .45f) * MathF.Tau / n;
            float q = .2f + r.NextSingle() * .13f + deep;
            ps.Add(
                Oval(
                    x + MathF.Cos(t) * rx * (1 - q * .62f),
                    y + MathF.Sin(t) * ry * (1 - q * .62f),
                    (rx + ry) * .5f * q * 1.12f
                )
            );
        }
        return Join(ps.ToArray());
    }

    /// <summary>Several shapes as one.</summary>
    public static SKPath Join(params SKPath[] ps)
    {
        var r = new SKPath(ps[0]);
        for (int i = 1; i < ps.Length; i++)
            r = r.Op(ps[i], SKPathOp.Union) ?? r;
        return r;
    }

    /// <summary>The first shape without the second.</summary>
    public static SKPath Minus(SKPath a, SKPath b) => a.Op(b, SKPathOp.Difference)!;

    /// <summary>What two shapes have in common.</summary>
    public static SKPath And(SKPath a, SKPath b) => a.Op(b, SKPathOp.Intersect)!;

    /// <summary>A copy of the shape: scaled, turned, mirrored, moved.</summary>
    public static SKPath Move(SKPath a, float x, float y, float s = 1, float rot = 0, bool flip = false)
    {
        var q = new SKPath(a);
        q.Transform(
            SKMatrix
                .CreateScale(flip ? -s : s, s)
                .PostConcat(SKMatrix.CreateRotationDegrees(rot))
                .PostConcat(SKMatrix.CreateTranslation(x, y))
        );
        return q;
    }

    /// <summary>The uneven edge of a hand-cut shape.</summary>
    public static SKPath Wobble(SKPath src, float amp, int seed, float wave = 30)
    {
        using var o = new SKPathBuilder { FillType = src.FillType };
        using var it = new SKPathMeasure(src, false, 2);
        float H(int i, int m, int k)
        {
            uint h = (uint)((i % m + m) % m * 374761393 + k * 668265263 + seed * 982451653);
            h = (h ^ (h >> 13)) * 1274126177;
            return (h >> 8 & 0xffff) / 32768f - 1;
        }
        float N(float u, int m, int k)
        {
            int i = (int)MathF.Floor(u);
            float f = u - i;
            f = f * f * (3 - 2 * f);
            return H(i, m, k) * (1 - f) + H(i + 1, m, k) * f;
        } // noise that closes on itself
        do
        {
            float len = it.Length;
            if (len < 1)
                continue;
            int n = Math.Max(16, (int)(len / 2.5f));
            int m1 = Math.Max(3, (int)(len / wave));
            int m2 = Math.Max(5, (int)(len / wave * 3.7f));
            float a = MathF.Min(amp, len / 120 + .15f) * 1.35f;
            for (int i = 0; i < n; i++)
            {
                it.GetPositionAndTangent(len * i / n, out var p, out var t);
                float w = (float)i / n;
                float k = a * (.66f * N(w * m1, m1, 1) + .34f * N(w * m2, m2, 2));
                var q = new SKPoint(p.X - t.Y * k, p.Y + t.X * k);
                if (i == 0)
                    o.MoveTo(q);
                else
                    o.LineTo(q);
            }
            o.Close();
        } while (it.NextContour());
        return o.Detach();
    }
}
