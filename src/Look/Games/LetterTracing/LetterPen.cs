using Corvanta.Look.Strokes;

namespace Corvanta.Look.Games.LetterTracing;

/// <summary>Pictures of letters and words that are being traced along the strokes of <see cref="Letter.All"/>.</summary>
public static class LetterPen
{
    // The middle lines of small letters run from 0.05 to 0.45 of the font's size: here from 0 up to -100.
    static readonly SKMatrix toHundredths = SKMatrix.CreateScaleTranslation(250, -250, 0, 12.5f);

    /// <summary>Strokes in pixels. (x, y) = middle of the base line, xh = height of a small letter.</summary>
    public static List<SKPath> Lay(string t, float x, float y, float xh, float gap = .52f)
    {
        float k = xh / 100;
        float w = 0;
        var r = new List<(SKPath p, float at)>();
        foreach (var ch in t)
        {
            var ps = Letter.All[ch].Strokes.Select(stroke => stroke.ToPath(toHundredths)).ToArray();
            var b = ps[0].TightBounds;
            foreach (var p in ps.Skip(1))
                b = SKRect.Union(b, p.TightBounds);
            foreach (var p in ps)
                r.Add((p, w - b.Left));
            w += b.Width + gap * 100;
        }
        w -= gap * 100;
        return r.Select(q => Move(q.p, x + (q.at - w / 2) * k, y, k)).ToList();
    }

    static SKPath Part(SKPath l, float a, float b, float off = 0)
    {
        using var m = new SKPathMeasure(l);
        var q = new SKPath();
        int n = 50;
        for (int i = 0; i <= n; i++)
        {
            m.GetPositionAndTangent(m.Length * (a + (b - a) * i / n), out var p, out var t);
            var o = new SKPoint(p.X - t.Y * off, p.Y + t.X * off);
            if (i == 0)
                q.MoveTo(o);
            else
                q.LineTo(o);
        }
        return q;
    }

    /// <summary>
    /// Groove, dots of the present stroke, finished part. at = finished strokes + part of the present one. look:
    /// "paint" or "stitch" (embroidery). Returns the tip and its direction for the marker.
    /// </summary>
    public static (SKPoint Tip, float Turn) Draw(
        SKCanvas c,
        string t,
        float x,
        float y,
        float xh,
        float at,
        string look = "paint",
        string col = Colour.Coral,
        string groove = "#DDB27C",
        string dot = Colour.Teal,
        float w = .32f,
        float gap = .52f
    )
    {
        var ls = Lay(t, x, y, xh, gap);
        float W = w * xh;
        Hole(c, Join(ls.Select(l => Strip(l, W)).ToArray()), groove, 3 + W * .07f);
        int now = Math.Min((int)at, ls.Count - 1);
        float part = at - now;
        using (var m = new SKPathMeasure(ls[now]))
        {
            int n = Math.Max(2, (int)(m.Length / (W * .62f)));
            for (int i = 0; i <= n; i++)
                if ((float)i / n > part + .02f)
                {
                    m.GetPosition(m.Length * i / n, out var p);
                    bool end = i == n;
                    Cut(
                        c,
                        end ? Scallop(p.X, p.Y, W * .34f, 9, .1f) : Oval(p.X, p.Y, W * .17f),
                        end ? Colour.Marigold : Colour.Cream,
                        3,
                        null,
                        .2f
                    );
                    Cut(c, Oval(p.X, p.Y, W * (end ? .14f : .08f)), dot, 1, null, .1f);
                }
        }
        for (int i = 0; i <= now; i++)
        {
            float k = i < now ? 1 : part;
            if (k <= 0)
                continue;
            var l = Part(ls[i], 0, k);
            if (look == "stitch")
            {
                Cut(c, Strip(l, W * .86f), Tone(col, -.16f), 3, null, .8f);
                using var m = new SKPathMeasure(l);
                for (float u = 2; u < m.Length; u += 6.5f)
                {
                    m.GetPositionAndTangent(u, out var p, out var d);
                    float h = W * .41f;
                    float s = W * .1f;
                    Ink(
                        c,
                        Line(
                            p.X - d.Y * h - d.X * s,
                            p.Y + d.X * h - d.Y * s,
                            p.X + d.Y * h + d.X * s,
                            p.Y - d.X * h + d.Y * s
                        ),
                        Tone(col, (int)(u / 6.5f) % 3 * .16f + .04f),
                        4.4f
                    );
                }
            }
            else
            {
                Cut(c, Strip(l, W * .86f), col, 3, null, 1.6f);
                for (int j = -3; j <= 3; j++)
                    Ink(
                        c,
                        Part(
                            ls[i],
                            .02f + (j + 9) % 3 * .03f,
                            MathF.Max(.05f, k - (j * j + 3) % 5 * .03f),
                            j * W * .11f
                        ),
                        Tone(col, j % 2 == 0 ? .3f : -.16f),
                        W * .035f,
                        .55f
                    );
            }
        }
        using var mm = new SKPathMeasure(ls[now]);
        mm.GetPositionAndTangent(mm.Length * part, out var tip, out var tan);
        return (tip, MathF.Atan2(tan.Y, tan.X) * 57.2958f);
    }
}
