using Corvanta.Look.Strokes;

namespace Corvanta.Look.Games.LetterTracing;

/// <summary>Tracing of letters and words along the strokes of <see cref="Letter.All"/>, and what the child drags.</summary>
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

    /// <summary>Ladybird, walks towards +x when turn = 0. 150 × 150.</summary>
    public static void Ladybird(SKCanvas c, float x, float y, float s, float turn, string col = Colour.Coral) =>
        At(
            c,
            x,
            y,
            s,
            turn,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(D($"M46 {k * 16} Q72 {k * 22} 78 {k * 40}"), 6), Colour.Ink, 2);
                    Cut(c, Oval(79, k * 42, 7), Colour.Ink, 2);
                    for (int i = -1; i <= 1; i++)
                        Cut(c, Strip(D($"M{i * 28} {k * 40} L{i * 34} {k * 68}"), 9), Colour.Ink, 3);
                }
                Cut(c, Oval(34, 0, 40, 38), Colour.Ink, 6);
                foreach (int k in new[] { -1, 1 })
                {
                    Fill(c, Oval(56, k * 17, 9, 10), Colour.Cream);
                    Fill(c, Oval(59, k * 16, 4.5f), Colour.Ink);
                }
                Cut(c, Blob(-66, 0, -48, -46, 0, -58, 34, -44, 42, 0, 34, 44, 0, 58, -48, 46), col, 8);
                foreach (
                    var (a, b, r) in new[]
                    {
                        (-34f, -26f, 11f),
                        (4f, -34f, 12f),
                        (-34f, 26f, 11f),
                        (4f, 34f, 12f),
                        (22f, -12f, 7f),
                        (22f, 12f, 7f),
                    }
                )
                    Fill(c, Oval(a, b, r), Colour.Ink, .9f);
                Ink(c, D("M-64 0 H40"), Colour.Ink, 4, .8f);
            }
        );

    /// <summary>Paint roller, its roll lies across the stroke. 150 × 230.</summary>
    public static void Roller(
        SKCanvas c,
        float x,
        float y,
        float s,
        float turn,
        string paint = Colour.Coral,
        float len = 190
    ) =>
        At(
            c,
            x,
            y,
            s,
            turn,
            () =>
            {
                Cut(c, Strip(D("M-54 10 H-76 V58 H0 V96"), 11), "#BFB3C4", 5);
                Cut(
                    c,
                    D($"M-15 92 H15 L20 {len} Q0 {len + 16} -20 {len}Z"),
                    Colour.Marigold,
                    8,
                    Stripes(Tone(Colour.Marigold, -.25f), 5, 26, 90, .5f)
                );
                Cut(
                    c,
                    Box(-58, -28, 122, 60, 18),
                    paint,
                    8,
                    Both(Stripes(Tone(paint, .3f), 4, 15, 0, .5f), Flecks(Tone(paint, -.2f), 30, 5))
                );
                Cut(c, Box(-62, -22, 12, 48, 6), Colour.Cream, 3);
            }
        );

    /// <summary>Needle with thread back to the spool. 190 × 240.</summary>
    public static void Needle(SKCanvas c, float x, float y, float s, float rot, string thread = Colour.Marigold) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                if (thread != "")
                    Cut(
                        c,
                        Strip(
                            D("M0 -196 C30 -250 96 -230 92 -176 C88 -130 30 -130 44 -176 C60 -216 140 -210 176 -160"),
                            7
                        ),
                        thread,
                        4
                    );
                Cut(
                    c,
                    Minus(D("M0 6 L-13 -150 Q-16 -214 0 -218 Q16 -214 13 -150Z"), Oval(0, -190, 5, 15)),
                    "#D8CFDB",
                    9,
                    Stripes(Colour.Cream, 4, 14, 0, .6f)
                );
            }
        );
}
