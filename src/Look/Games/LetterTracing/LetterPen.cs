namespace Corvanta.Look.Games.LetterTracing;

/// <summary>
/// Tracing of letters and words: strokes of all small letters, 100 = x-height, base line at 0.
/// </summary>
public static class LetterPen
{
    const string bowl = "M80 -70 C72 -92 58 -100 42 -100 A42 50 0 1 0 42 0 C58 0 72 -10 80 -32";
    const string hump = "M0 -60 C10 -90 28 -100 44 -100 C66 -100 76 -84 76 -62 V0";
    public static readonly Dictionary<char, string[]> Letters = new()
    {
        ['0'] = ["M42 -150 C12 -150 0 -112 0 -75 C0 -38 12 0 42 0 C72 0 84 -38 84 -75 C84 -112 72 -150 42.1 -150"],
        ['1'] = ["M4 -118 L42 -150 V0"],
        ['2'] = ["M4 -116 C8 -140 26 -150 44 -150 C66 -150 80 -134 80 -112 C80 -80 40 -46 2 0 H84"],
        ['3'] =
        [
            "M6 -130 C18 -146 30 -150 44 -150 C64 -150 76 -136 76 -116 C76 -94 60 -82 36 -82 C64 -82 82 -66 82 -42 C82 -16 64 0 42 0 C24 0 10 -8 2 -22",
        ],
        ['4'] = ["M58 -150 L2 -44 H90", "M66 -96 V0"],
        ['5'] =
        [
            "M74 -148 H18 L12 -84 C24 -94 34 -96 46 -96 C68 -96 82 -76 82 -50 C82 -20 64 0 40 0 C22 0 10 -8 2 -20",
        ],
        ['6'] =
        [
            "M70 -140 C30 -140 2 -100 2 -50 C2 -18 18 0 42 0 C66 0 82 -18 82 -46 C82 -72 66 -90 44 -90 C22 -90 6 -74 2 -50",
        ],
        ['7'] = ["M2 -150 H82 L30 0"],
        ['8'] =
        [
            "M74 -122 C70 -140 58 -150 42 -150 C22 -150 8 -136 8 -116 C8 -70 80 -86 80 -38 C80 -14 62 0 42 0 C20 0 2 -14 2 -38 C2 -84 74 -74 74 -122",
        ],
        ['9'] =
        [
            "M80 -104 C78 -80 62 -62 42 -62 C18 -62 4 -80 4 -106 C4 -132 20 -150 42 -150 C66 -150 80 -130 80 -104 C80 -50 70 -20 44 0",
        ],
        ['a'] = [bowl, "M80 -100 V0"],
        ['b'] = ["M0 -170 V0", "M0 -68 C8 -90 24 -100 42 -100 A42 50 0 1 1 42 0 C24 0 8 -10 0 -32"],
        ['c'] = ["M80 -78 C70 -94 56 -100 42 -100 A42 50 0 1 0 42 0 C58 0 72 -8 80 -22"],
        ['d'] = [bowl, "M80 -170 V0"],
        ['e'] = ["M4 -52 H82 C82 -82 64 -100 42 -100 A42 50 0 1 0 44 0 C60 0 72 -8 80 -20"],
        ['f'] = ["M66 -158 C42 -178 22 -162 22 -134 V0", "M-4 -98 H56"],
        ['g'] = [bowl, "M80 -100 V24 C80 58 58 70 38 70 C22 70 10 64 2 54"],
        ['h'] = ["M0 -170 V0", hump],
        ['i'] = ["M0 -100 V0", "M0 -148 v.5"],
        ['j'] = ["M30 -100 V30 C30 60 14 70 -8 66", "M30 -148 v.5"],
        ['k'] = ["M0 -170 V0", "M66 -100 L4 -44", "M20 -58 L72 0"],
        ['l'] = ["M0 -170 V-26 C0 -6 10 0 24 -2"],
        ['m'] =
        [
            "M0 -100 V0",
            "M0 -60 C8 -90 22 -100 36 -100 C56 -100 63 -86 63 -62 V0",
            "M63 -60 C71 -90 85 -100 99 -100 C119 -100 126 -86 126 -62 V0",
        ],
        ['n'] = ["M0 -100 V0", hump],
        ['o'] = ["M42 -100 A42 50 0 1 0 42 0 A42 50 0 1 0 42.1 -100"],
        ['p'] = ["M0 -100 V70", "M0 -68 C8 -90 24 -100 42 -100 A42 50 0 1 1 42 0 C24 0 8 -10 0 -32"],
        ['q'] = [bowl, "M80 -100 V70"],
        ['r'] = ["M0 -100 V0", "M0 -58 C8 -86 24 -102 52 -97"],
        ['s'] =
        [
            "M68 -82 C58 -96 46 -100 34 -100 C14 -100 4 -88 4 -75 C4 -42 70 -60 70 -27 C70 -8 54 0 34 0 C20 0 8 -6 0 -18",
        ],
        ['t'] = ["M22 -146 V-30 C22 -6 38 2 58 -8", "M-4 -98 H56"],
        ['u'] = ["M0 -100 V-40 C0 -14 12 0 34 0 C54 0 70 -14 76 -38", "M76 -100 V0"],
        ['v'] = ["M0 -100 L36 0 L72 -100"],
        ['w'] = ["M0 -100 L28 0 L56 -92 L84 0 L112 -100"],
        ['x'] = ["M0 -100 L68 0", "M68 -100 L0 0"],
        ['y'] = ["M0 -100 L38 -4", "M74 -100 L38 -4 C26 36 16 66 -6 68"],
        ['z'] = ["M0 -98 H66 L0 -2 H68"],
    };

    /// <summary>Strokes in pixels. (x, y) = middle of the base line, xh = height of a small letter.</summary>
    public static List<SKPath> Lay(string t, float x, float y, float xh, float gap = .52f)
    {
        float k = xh / 100;
        float w = 0;
        var r = new List<(SKPath p, float at)>();
        foreach (var ch in t)
        {
            var ps = Letters[ch].Select(D).ToArray();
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

    // ---------- what the child drags ----------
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
