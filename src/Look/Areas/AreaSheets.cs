using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Reference sheets of all pieces and backdrops, and checks of the layout.</summary>
public static class AreaSheets
{
    /// <summary>Whole + bot + front must look like the piece drawn with its bot.</summary>
    public static IEnumerable<string> CheckBake()
    {
        foreach (var w in AreaPlan.All)
        foreach (var p in w.Pieces)
        {
            int n = 700;
            float x = 350;
            float y = 620;
            var q = Peek(Colour.Coral);
            var (whole, front) = Bake(p, n, n, x, y, 1, q);
            using var a = SKSurface.Create(new SKImageInfo(n, n));
            using var b = SKSurface.Create(new SKImageInfo(n, n));
            a.Canvas.Clear(SKColors.White);
            b.Canvas.Clear(SKColors.White);
            var k = p(a.Canvas, x, y, 1, q);
            b.Canvas.DrawImage(whole, 0, 0);
            b.Canvas.Save();
            b.Canvas.ClipRect(new SKRect(0, 0, n, k.Floor));
            if (k.Window != null)
                b.Canvas.ClipPath(k.Window, SKClipOperation.Intersect, true);
            Bots.Front.Draw(b.Canvas, k.Peek.X, k.Peek.Y, k.Size, q.Bot!, false, k.Lean);
            b.Canvas.Restore();
            b.Canvas.DrawImage(front, 0, 0);
            using var ia = a.Snapshot();
            using var ib = b.Snapshot();
            using var ba = SKBitmap.FromImage(ia);
            using var bb = SKBitmap.FromImage(ib);
            var pa = ba.Pixels;
            var pb = bb.Pixels;
            int bad = 0;
            for (int i = 0; i < pa.Length; i++)
                if (
                    Math.Abs(pa[i].Red - pb[i].Red)
                        + Math.Abs(pa[i].Green - pb[i].Green)
                        + Math.Abs(pa[i].Blue - pb[i].Blue)
                    > 120
                )
                    bad++;
            if (bad > 700)
                yield return $"{w.Name}: {Name(p)} differs in {bad} pixels";
        }
    }

    /// <summary>Numbers for all worlds: what the child sees at every scroll position of the 11 screens.</summary>
    public static IEnumerable<string> Check()
    {
        foreach (var w in AreaPlan.All)
        {
            float hole = 0;
            int twice = 0;
            int few = 99;
            for (int seed = 1; seed < 6; seed++)
            {
                var p = AreaPlan.Plan(w, 11, seed);
                for (float x = 0; x <= 19200; x += 240)
                {
                    var seen = new List<(float a, float z, Piece p, bool bot, bool near)>();
                    foreach (var s in p)
                    {
                        var b = w.Pieces.Contains(s.Piece) ? Size(s.Piece) : new SKRect(-90, -80, 90, 0);
                        bool near = s.Y >= 1000;
                        float o = near ? x : x * .5f;
                        float l = s.X - o + b.Left * s.S;
                        float r = s.X - o + b.Right * s.S;
                        (l, r) = (MathF.Min(l, r), MathF.Max(l, r));
                        if (r > 0 && l < 1920)
                            seen.Add((l, r, s.Piece, s.Look.Bot != null, near));
                    }
                    float end = 0;
                    foreach (var t in seen.OrderBy(t => t.a))
                    {
                        hole = MathF.Max(hole, t.a - end);
                        end = MathF.Max(end, t.z);
                    }
                    hole = MathF.Max(hole, 1920 - end);
                    twice += seen.Where(t => w.Pieces.Contains(t.p) && t.a > -40 && t.z < 1960)
                        .GroupBy(t => t.p)
                        .Count(g => g.Count() > 1);
                    few = Math.Min(few, seen.Count(t => w.Pieces.Contains(t.p)));
                }
            }
            if (hole > 160 || twice > 0 || few == 0)
                yield return $"{w.Name}: widest hole {hole:0} px, at least {few} pieces in view, same piece twice in view {twice} times";
        }
    }

    /// <summary>"OwlBirch" becomes "owl birch".</summary>
    public static string Name(Piece p)
    {
        var s = p.Method.Name;
        var o = "";
        foreach (char ch in s)
            o += char.IsUpper(ch) && o != "" ? " " + char.ToLower(ch) : char.ToLower(ch);
        return o;
    }

    static readonly System.Collections.Concurrent.ConcurrentDictionary<Piece, SKRect> sizes = new();

    /// <summary>
    /// The room a piece takes around its origin at scale 1 (measured once from the drawing itself).
    /// </summary>
    public static SKRect Size(Piece p)
    {
        if (sizes.TryGetValue(p, out var r))
            return r;
        int n = 260;
        bool ni = Night;
        Night = false;
        using var s = SKSurface.Create(new SKImageInfo(n, n, SKColorType.Rgba8888, SKAlphaType.Premul));
        s.Canvas.Clear();
        s.Canvas.Scale(.25f);
        p(s.Canvas, n * 2, n * 4 - 120, 1, null);
        using var im = s.Snapshot();
        using var b = SKBitmap.FromImage(im);
        var px = b.Pixels;
        int l = n;
        int t = n;
        int R = 0;
        int B = 0;
        for (int y = 0; y < n; y++)
        for (int x = 0; x < n; x++)
            if (px[y * n + x].Alpha > 170)
            {
                l = Math.Min(l, x);
                R = Math.Max(R, x);
                t = Math.Min(t, y);
                B = Math.Max(B, y);
            }
        Night = ni;
        return sizes[p] = new SKRect(l * 4 - n * 2, t * 4 - n * 4 + 120, R * 4 - n * 2 + 4, B * 4 - n * 4 + 124);
    }

    internal static readonly string[] shell = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Lilac, Colour.Leaf];

    static void Panel(SKCanvas c, AreaTheme wo, float x, float y, float w, float h, bool busy)
    {
        c.Save();
        c.ClipRect(new(x, y, x + w, y + h));
        Cut(c, Box(x - 20, y - 20, w + 40, h + 40, 0), wo.Card, 0, null, 0);
        float cw = w / 3;
        float ch = (h - 90) / 3;
        Label(c, wo.Name, x + w / 2, y + 50, 44, 1, 0);
        for (int i = 0; i < wo.Pieces.Length; i++)
        {
            var p = wo.Pieces[i];
            var b = Size(p);
            float s = MathF.Min((cw - 34) / b.Width, (ch - 92) / b.Height);
            if (busy)
                s *= .86f;
            s = MathF.Min(s, 1.05f);
            float cx = x + (i % 3 + .5f) * cw;
            float by = y + 90 + (i / 3 + 1) * ch - 62;
            p(c, cx - b.MidX * s, by - MathF.Min(0, b.Bottom - 12) * 0, s, busy ? Peek(shell[i % 5], t: 1) : null);
            Word(c, Name(p), cx, by + 46, 28, Colour.Ink, lift: 0);
        }
        c.Restore();
    }

    /// <summary>Sky, hills, ground and frame of every world by day and by night.</summary>
    internal static void Backdrops(SKCanvas c)
    {
        for (int i = 0; i < AreaPlan.All.Length; i++)
        for (int n = 0; n < 2; n++)
        {
            var w = AreaPlan.All[i];
            using var s = SKSurface.Create(new SKImageInfo(1920, 1200, SKColorType.Rgba8888, SKAlphaType.Premul));
            void F(SKCanvas k)
            {
                w.Sky(k, 0, 1920);
                w.Hills(k, 0, 1920);
                w.Mid(k, 0, 1920);
                w.Land(k, 0, 1920);
                w.Frame(k, 1920);
                AreaLight(k, 1920, 1200);
            }
            if (n == 1)
                AtNight(s.Canvas, 1920, 1200, F);
            else
                F(s.Canvas);
            using var im = s.Snapshot();
            c.DrawImage(
                im,
                new SKRect(i % 5 * 768, i / 5 * 960 + n * 480, i % 5 * 768 + 768, i / 5 * 960 + n * 480 + 480),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            );
        }
    }

    internal static void Sheet(SKCanvas c, bool busy)
    {
        for (int i = 0; i < AreaPlan.All.Length; i++)
            Panel(c, AreaPlan.All[i], i % 5 * 768, i / 5 * 1200, 768, 1200, busy);
    }
}
