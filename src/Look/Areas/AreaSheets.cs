using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Reference sheets of all pieces and backdrops.</summary>
public static class AreaSheets
{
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
