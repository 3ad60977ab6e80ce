namespace Corvanta.Look.Worlds.Travel;

/// <summary>The paper globe: land from Natural Earth (public domain), cut as one sheet per continent.</summary>
public static class Globe
{
    static readonly Lazy<ILookup<string, float[]>> land = new(ReadLand);

    // Enough for a ball that fills the stage.
    const int SkinWidth = 2048;

    // Held weakly: several balls are drawn in a row, and then none for a long time.
    static readonly WeakReference<SKColor[]?> skin = new(null);

    // A line is one ring: its name, then pairs of longitude and latitude.
    static ILookup<string, float[]> ReadLand() =>
        Embedded
            .Text("land.txt")
            .Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(line => line.Split(' ', ','))
            .Select(words => (Name: words[0], Ring: Array.ConvertAll(words[1..], float.Parse)))
            .ToLookup(each => each is ("europe", [< -45, ..]) ? "southamerica" : each.Name, each => each.Ring);

    public static readonly (string Name, string Col)[] Continents =
    [
        ("antarctica", "#F3EFEA"),
        ("asia", "#EDB35A"),
        ("europe", "#B99BD0"),
        ("africa", "#E8845A"),
        ("northamerica", "#7FB069"),
        ("southamerica", "#5FA08A"),
        ("oceania", "#E57F86"),
    ];

    /// <summary>
    /// Outline of a continent ("africa") or of a country ("c:India"), laid out by the given projection.
    /// </summary>
    public static SKPath Shape(string name, Func<float, float, SKPoint> at, float min = 0)
    {
        using var r = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (var a0 in land.Value[name])
        {
            var a = a0;
            if (name != "antarctica")
            {
                a = (float[])a0.Clone();
                for (int i = 2; i < a.Length; i += 2)
                {
                    while (a[i] - a[i - 2] > 180)
                        a[i] -= 360;
                    while (a[i] - a[i - 2] < -180)
                        a[i] += 360;
                }
            }
            using var q = new SKPathBuilder();
            SKPoint last = default;
            bool any = false;
            for (int i = 0; i < a.Length; i += 2)
            {
                var p = at(a[i], a[i + 1]);
                if (any && (p - last).Length < min)
                    continue;
                if (any)
                    q.LineTo(p);
                else
                    q.MoveTo(p);
                last = p;
                any = true;
            }
            q.Close();
            using var shore = q.Detach();
            if (shore.Bounds.Width + shore.Bounds.Height > min * 3)
                r.AddPath(shore);
        }
        return r.Detach();
    }

    /// <summary>The texture for the 3D globe: equirectangular, longitude -180 at the left edge.</summary>
    public static void Texture(SKCanvas c, float w, float h)
    {
        SKPoint at(float lo, float la) => new((lo + 180) / 360 * w, (90 - la) / 180 * h);
        // What lies across an edge shows at both.
        IEnumerable<(string Name, string Colour, SKPath Shape)> Lands()
        {
            foreach (var (n, col) in Continents)
            foreach (float off in new[] { 0f, -w, w })
            {
                using var p = Shape(
                    n,
                    (a, b) =>
                    {
                        var q = at(a, b);
                        return new(q.X + off, q.Y);
                    },
                    7
                );
                if (p.Bounds.Right >= -60 && p.Bounds.Left <= w + 60)
                    yield return (n, col, p);
            }
        }
        c.Cut(Box(-40, -40, w + 80, h + 80, 0), "#67B3B5", 0, null, 0, 0);
        for (int i = -5; i <= 5; i++)
        {
            using var l = new SKPathBuilder();
            float y = h / 2 + i * h / 12;
            l.MoveTo(-40, y);
            for (int j = 0; j <= 48; j++)
                l.QuadTo((j + .5f) * w / 48 - w / 96, y + (j % 2 == 0 ? 9 : -9), (j + 1) * w / 48, y);
            c.Ink(l.Detach(), Colour.Cream, 3.4f, .3f);
        }
        foreach (var (_, col, p) in Lands())
            c.Cut(p, Tone(col, .55f), 11, null, 1.6f, .2f);
        c.Cut(Box(-40, h * .968f, w + 80, h * .05f, 0), "#F3EFEA", 0, Dots("#D6DDE8", 6, 46, .7f), 0, 0);
        foreach (var (n, col, p) in Lands())
        {
            using var rim = Brushed(p, 9);
            c.Save();
            c.ClipPath(p, SKClipOperation.Intersect, true);
            c.ClipPath(rim, SKClipOperation.Difference, true);
            using var f = new SKPaint { Color = Rgb(col), IsAntialias = true };
            c.DrawPaint(f);
            Print pr = n switch
            {
                "africa" => Stripes(Tone(col, .25f), 7, 34, 60, .5f),
                "asia" => Dots(Tone(col, .35f), 6, 36, .6f),
                "northamerica" => Leaves(Tone(col, .3f), 48, .55f),
                "southamerica" => Leaves(Tone(col, .3f), 44, .6f),
                "oceania" => Flecks(Tone(col, .4f), 130, 9),
                "europe" => Check(Tone(col, .3f), 26, .3f),
                _ => Dots("#D6DDE8", 6, 46, .7f),
            };
            pr(c, p.Bounds);
            c.Fibre(7, .8f);
            c.Restore();
        }
        // small landmarks printed on the land
        void Mark(float lo, float la, Action<SKCanvas> f, float s = 1)
        {
            var p = at(lo, la);
            c.Save();
            c.Translate(p.X, p.Y);
            c.Scale(s * w / 4096);
            f(c);
            c.Restore();
        }
        foreach (
            var (lo, la, k) in new[]
            {
                (-100f, 60f, 1),
                (-118f, 55f, 1),
                (-85f, 52f, 1),
                (95f, 62f, 1),
                (118f, 60f, 1),
                (70f, 60f, 1),
                (-62f, -6f, 0),
                (-56f, -12f, 0),
                (20f, 2f, 0),
                (24f, -4f, 0),
                (15f, 60f, 1),
                (-110f, 44f, 1),
            }
        )
            Mark(lo, la, q => Props.Tree(q, 0, 0, .34f, k == 1 ? Colour.Moss : Colour.Leaf, k));
        foreach (var (lo, la) in new[] { (86f, 33f), (79f, 36f), (-70f, -22f), (-71f, -34f), (-112f, 38f), (9f, 46f) })
            Mark(
                lo,
                la,
                q =>
                {
                    q.Cut(Poly(5, -44, 20, 0, -50, 44, 20), Tone(Colour.Plum, .3f), 4);
                    q.Cut(Poly(3, -15, -26, 0, -50, 15, -26, 0, -18), Colour.Cream, 1);
                }
            );
        Mark(30, 27.5f, q => q.Cut(Poly(3, -30, 18, 0, -30, 30, 18), Colour.Marigold, 4));
        Mark(134, -24, q => q.Cut(D("M-48 16 Q-40 -24 0 -24 Q40 -24 48 16Z"), "#B9503A", 4));
        foreach (
            var (lo, la, s) in new[]
            {
                (-40f, 30f, 1f),
                (-150f, 10f, 1.1f),
                (80f, -25f, 1f),
                (-20f, -30f, .9f),
                (165f, 35f, 1f),
            }
        )
            Mark(
                lo,
                la,
                q =>
                {
                    q.Cut(
                        D("M-60 20 C-60 -30 30 -40 50 -6 L80 -26 L84 -6 L76 22 L50 14 C30 40 -50 40 -60 20Z"),
                        "#3F8E98",
                        4
                    );
                    Faces.Eye(q, -34, 2, 6, "open");
                },
                s
            );
    }

    static SKColor[] Skin()
    {
        lock (skin)
        {
            if (!skin.TryGetTarget(out var drawn))
                skin.SetTarget(drawn = DrawSkin());
            return drawn;
        }
    }

    static SKColor[] DrawSkin()
    {
        const int drawn = 4096;
        using var bitmap = new SKBitmap(SkinWidth, SkinWidth / 2, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale((float)SkinWidth / drawn);
        // All balls share it, and the first may be one of which only the silhouette is wanted.
        DrawHanging(canvas, angle: 0, c => Texture(c, drawn, drawn / 2));
        return bitmap.Pixels;
    }

    /// <summary>The globe as a ball. lon, lat = the place in the middle.</summary>
    public static void Ball(SKCanvas c, float x, float y, float r, float lon, float lat)
    {
        float z = MathF.Max(1, MathF.Abs(c.TotalMatrix.ScaleX));
        int n = (int)(r * 2 * z);
        var src = Skin();
        const int tw = SkinWidth;
        const int th = SkinWidth / 2;
        var px = new SKColor[n * n];
        float la0 = lat / 57.29578f;
        float cl = MathF.Cos(la0);
        float sl = MathF.Sin(la0);
        Parallel.For(
            0,
            n,
            j =>
            {
                for (int i = 0; i < n; i++)
                {
                    float X = (i + .5f) * 2 / n - 1;
                    float Y = 1 - (j + .5f) * 2 / n;
                    float d = X * X + Y * Y;
                    if (d >= 1)
                        continue;
                    float Z = MathF.Sqrt(1 - d);
                    float Y2 = Y * cl + Z * sl;
                    float Z2 = Z * cl - Y * sl;
                    float lo = lon / 360 + MathF.Atan2(X, Z2) / MathF.Tau + .5f;
                    float v = .5f - MathF.Asin(Math.Clamp(Y2, -1, 1)) / MathF.PI;
                    lo -= MathF.Floor(lo);
                    float fx = lo * tw - .5f;
                    float fy = Math.Clamp(v * th - .5f, 0, th - 1.01f);
                    int x0 = (int)MathF.Floor(fx);
                    int y0 = (int)fy;
                    float ax = fx - x0;
                    float ay = fy - y0;
                    x0 = (x0 + tw) % tw;
                    int x1 = (x0 + 1) % tw;
                    var a = src[y0 * tw + x0];
                    var b = src[y0 * tw + x1];
                    var e = src[(y0 + 1) * tw + x0];
                    var f = src[(y0 + 1) * tw + x1];
                    float M(float p, float q, float u, float w) =>
                        (p * (1 - ax) + q * ax) * (1 - ay) + (u * (1 - ax) + w * ax) * ay;
                    float li = Math.Clamp(-X * .42f + Y * .5f + Z * .62f, 0, 1);
                    float k = .62f + .46f * li;
                    px[j * n + i] = new SKColor(
                        (byte)MathF.Min(255, M(a.Red, b.Red, e.Red, f.Red) * k * 1.0f),
                        (byte)MathF.Min(255, M(a.Green, b.Green, e.Green, f.Green) * (k * .97f)),
                        (byte)MathF.Min(255, M(a.Blue, b.Blue, e.Blue, f.Blue) * (k * .94f + .05f)),
                        (byte)(255 * Math.Clamp((1 - MathF.Sqrt(d)) * n / 2, 0, 1))
                    );
                }
            }
        );
        using var bm = new SKBitmap(new SKImageInfo(n, n, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bm.Pixels = px;
        using var im = SKImage.FromBitmap(bm);
        c.DrawImage(im, new SKRect(x - r, y - r, x + r, y + r), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
