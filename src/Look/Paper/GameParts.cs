namespace Corvanta.Look.Paper;

/// <summary>What many games need: buttons, letter discs, cards, boards, cogs, presents.</summary>
public static partial class GameParts
{
    /// <summary>Sinks `inside` into a round-cornered window.</summary>
    public static void Slot(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string deep,
        bool glow = false,
        float r = 16,
        Action? inside = null
    )
    {
        if (glow)
            c.Cut(Box(x - w / 2 - 9, y - h / 2 - 9, w + 18, h + 18, r + 8), "#FFE6A8", 3);
        using var _ = c.InHole(Box(x - w / 2, y - h / 2, w, h, r), deep, 8);
        inside?.Invoke();
    }

    /// <summary>A dashed line.</summary>
    public static void Dashes(SKCanvas c, SKPath l, string col, float w = 8, float gap = 26)
    {
        using var m = new SKPathMeasure(l);
        for (float t = gap * .5f; t < m.Length; t += gap)
        {
            m.GetPosition(t, out var p);
            c.Cut(Oval(p.X, p.Y, w), col, 2, null, .2f);
        }
    }

    /// <summary>
    /// An empty place: the silhouette of whatever `draw` paints, sunk into the scene. glow &gt; 0 = pale rim,
    /// "put it here".
    /// </summary>
    public static void Ghost(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col,
        Action<SKCanvas> draw,
        float glow = 0,
        string rim = Colour.Cream
    )
    {
        float q = 1.5f;
        float m0 = 110;
        using var s = SKSurface.Create(
            new SKImageInfo((int)(w * q), (int)(h * q), SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        s.Canvas.Clear();
        s.Canvas.Scale(q);
        s.Canvas.Translate(w / 2, h - m0);
        draw(s.Canvas);
        using var raw = s.Snapshot();
        SKPaint Flat(string k, float a = 1, float blur = 0)
        {
            var m = Rgb(k);
            return new SKPaint
            {
                ColorFilter = SKColorFilter.CreateColorMatrix([
                    0,
                    0,
                    0,
                    0,
                    m.Red / 255f,
                    0,
                    0,
                    0,
                    0,
                    m.Green / 255f,
                    0,
                    0,
                    0,
                    0,
                    m.Blue / 255f,
                    0,
                    0,
                    0,
                    6 * a,
                    -5 * a,
                ]),
                ImageFilter = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null,
            };
        }
        using (var f = Flat("#FFFFFF"))
        {
            s.Canvas.Clear();
            s.Canvas.ResetMatrix();
            for (int i = 0; i < 12; i++)
                s.Canvas.DrawImage(
                    raw,
                    8 * MathF.Cos(i * .5236f),
                    8 * MathF.Sin(i * .5236f),
                    SKSamplingOptions.Default,
                    f
                );
        }
        using var img = s.Snapshot(); // closes small gaps
        var r = new SKRect(x - w / 2, y - h + m0, x + w / 2, y + m0);
        var o = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        SKRect M(float dx, float dy) => new(r.Left + dx, r.Top + dy, r.Right + dx, r.Bottom + dy);
        if (glow > 0)
        {
            using var sh = Flat("#23163A", .4f, 6);
            c.DrawImage(img, M(5, 8), o, sh);
            using var g = Flat(rim);
            for (int i = 0; i < 40; i++)
            {
                float t = i * MathF.Tau / 40;
                c.DrawImage(img, M(MathF.Cos(t) * glow, MathF.Sin(t) * glow), o, g);
            }
        }
        c.Save();
        c.ClipRect(SKRect.Inflate(r, -4, -4));
        using var lay = new SKPaint();
        c.SaveLayer(lay);
        using (var f = Flat(col))
            c.DrawImage(img, r, o, f);
        c.Fibre(61, .9f);
        using (var f = Flat("#000000"))
        {
            f.BlendMode = SKBlendMode.DstIn;
            c.DrawImage(img, r, o, f);
        }
        using (var top = new SKPaint { BlendMode = SKBlendMode.SrcATop })
        {
            c.SaveLayer(top);
            c.Clear(Rgb("#1A1030").WithAlpha(140));
            using var cut = Flat("#000000", 1, 4);
            cut.BlendMode = SKBlendMode.DstOut;
            c.DrawImage(img, M(6, 10), o, cut);
            c.Restore();
        }
        c.Restore();
        c.Restore();
    }

    /// <summary>Outline of a cog with n teeth.</summary>
    public static SKPath CogShape(float x, float y, float r, int n, float deep = .2f)
    {
        var a = new float[n * 8];
        for (int i = 0; i < n; i++)
        {
            (float o, float q)[] k = [(-.3f, 1 - deep), (-.17f, 1), (.17f, 1), (.3f, 1 - deep)];
            for (int j = 0; j < 4; j++)
            {
                float t = (i + k[j].o) * MathF.Tau / n;
                a[i * 8 + j * 2] = x + MathF.Cos(t) * r * k[j].q;
                a[i * 8 + j * 2 + 1] = y + MathF.Sin(t) * r * k[j].q;
            }
        }
        return Poly(r * .05f, a);
    }

    /// <summary>A cog wheel on a brad, turned by rot.</summary>
    public static void Cog(
        SKCanvas c,
        float x,
        float y,
        float r,
        int n,
        string col,
        float rot = 0,
        float lift = 8,
        bool holes = true
    )
    {
        using var _ = c.At(x, y, rot: rot);
        var g = CogShape(0, 0, r, n);
        if (holes)
            for (int i = 0; i < 5; i++)
                g = Minus(
                    g,
                    Oval(r * .48f * MathF.Cos(i * MathF.Tau / 5), r * .48f * MathF.Sin(i * MathF.Tau / 5), r * .15f)
                );
        c.Cut(g, col, lift);
        c.Cut(Oval(0, 0, r * .24f), Tone(col, .25f), 3);
        c.Brad(0, 0, MathF.Max(5, r * .08f));
    }

    /// <summary>Everything `draw` paints turns into faded paper (not yet earned, darkened, switched off).</summary>
    public static void Faded(SKCanvas c, Action draw, string tint = "#8F83A6", float k = .55f, float a = 1)
    {
        var t = Rgb(tint);
        float l = (1 - k) * .9f + .1f;
        using var p = new SKPaint
        {
            Color = SKColors.White.WithAlpha((byte)(255 * a)),
            ColorFilter = SKColorFilter.CreateColorMatrix([
                .3f * l,
                .55f * l,
                .1f * l,
                0,
                t.Red / 255f * k,
                .3f * l,
                .55f * l,
                .1f * l,
                0,
                t.Green / 255f * k,
                .3f * l,
                .55f * l,
                .1f * l,
                0,
                t.Blue / 255f * k,
                0,
                0,
                0,
                1,
                0,
            ]),
        };
        c.SaveLayer(p);
        draw();
        c.Restore();
    }

    /// <summary>A picture behind n roller shutters. open[i] 0..1; `now` = shutter whose turn it is.</summary>
    public static void Shutters(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string pic,
        float[] open,
        int now = -1,
        string shut = Colour.Teal,
        string back = "#FFE7B4"
    )
    {
        int n = open.Length;
        float q = w / n;
        using (c.InHole(Box(x, y, w, h, 16), back, 9))
        {
            Prints.Sunburst(x + w / 2, y + h / 2, Colour.Marigold, 16, .22f)(c, default);
            c.Sticker(pic, x + w / 2, y + h / 2, MathF.Min(w, h * 1.2f) * .94f, 0, 7);
            for (int i = 0; i < n; i++)
            {
                float d = h * (1 - open[i]);
                if (d > 2)
                {
                    c.Cut(
                        Box(x + i * q + 2, y - 20, q - 4, d + 20, 6),
                        i == now ? Tone(shut, .18f) : shut,
                        7,
                        Stripes(Tone(shut, -.3f), 4, 26, 90, .55f),
                        .4f
                    );
                    c.Cut(Box(x + i * q + 4, y + d - 16, q - 8, 18, 6), i == now ? Colour.Coral : Tone(shut, -.25f), 3);
                    c.Cut(Oval(x + (i + .5f) * q, y + d - 4, 10), Colour.Marigold, 2);
                }
            }
        }
        for (int i = 1; i < n; i++)
            c.Cut(Box(x + i * q - 7, y - 8, 14, h + 16, 5), Colour.Cream, 4, null, .4f);
    }

    /// <summary>Paper on two rollers, hung from above or between posts; `inside` draws round its middle.</summary>
    public static void PaperScroll(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        Action? inside = null,
        string sheet = Colour.Cream,
        string knob = Colour.Marigold,
        float top = -40,
        Print? print = null,
        float rot = 0
    )
    {
        if (top < y)
        {
            c.Thread(x - w * .42f, top, y - h / 2);
            c.Thread(x + w * .42f, top, y - h / 2);
        }
        using var _ = c.At(x, y, rot: rot);
        c.Cut(Box(-w / 2, -h / 2, w, h, 4), sheet, 9, print);
        inside?.Invoke();
        foreach (int k in new[] { -1, 1 })
        {
            foreach (int j in new[] { -1, 1 })
                c.Cut(Oval(j * (w / 2 + 30), k * h / 2, 15, 19), knob, 4);
            c.Cut(Box(-w / 2 - 24, k * h / 2 - 19, w + 48, 38, 15), Colour.Kraft, 7, Wood(Colour.Bark, 8, .4f));
        }
    }

    /// <summary>A present; open 0..1 lifts the lid. 210 × 220.</summary>
    public static void Present(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col = Colour.Coral,
        string ribbon = Colour.Marigold,
        float open = 0,
        Action? inside = null,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Ground(0, 0, 210);
        if (open > 0)
        {
            c.Cut(Box(-84, -150, 168, 60, 4), Tone(col, -.45f), 2);
            inside?.Invoke();
        }
        c.Cut(Poly(6, -92, -134, 92, -134, 84, 0, -84, 0), col, 8, Dots(Tone(col, .4f), 5, 30, .7f));
        c.Cut(Poly(3, -18, -134, 18, -134, 17, 0, -17, 0), ribbon, 3, Stripes(Tone(ribbon, .4f), 3, 11, 0, .6f));
        using (c.At(-100 * open, -134 - open * 70, rot: -26 * open))
        {
            c.Cut(Poly(7, -104, -34, 104, -34, 100, 8, -100, 8), Tone(col, .12f), 7);
            c.Cut(Box(-20, -34, 40, 42, 3), ribbon, 3);
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    D($"M0 -34 C{k * 26} -92 {k * 92} -92 {k * 82} -52 Q{k * 70} -32 0 -34Z"),
                    k < 0 ? Tone(ribbon, .16f) : ribbon,
                    4
                );
            c.Cut(Oval(0, -40, 15, 13), Tone(ribbon, -.15f), 3);
        }
    }

    /// <summary>
    /// Shapes for patterns, trays and targets: circle, square, triangle, star, heart, rectangle, diamond, oval.
    /// </summary>
    public static SKPath SymbolShape(string k, float x, float y, float r) =>
        k switch
        {
            "square" => Box(x - r * .86f, y - r * .86f, r * 1.72f, r * 1.72f, r * .12f),
            "triangle" => Poly(r * .14f, x, y - r * 1.05f, x + r * 1.06f, y + r * .78f, x - r * 1.06f, y + r * .78f),
            "star" => Star(x, y + r * .06f, r * 1.14f, 5, .5f, -90, r * .1f),
            "heart" => Move(
                D("M0 88 C-60 40 -104 6 -100 -40 C-96 -92 -28 -100 0 -46 C28 -100 96 -92 100 -40 C104 6 60 40 0 88Z"),
                x,
                y + r * .06f,
                r / 98
            ),
            "rectangle" => Box(x - r * 1.16f, y - r * .66f, r * 2.32f, r * 1.32f, r * .12f),
            "diamond" => Poly(r * .12f, x, y - r * 1.14f, x + r * .84f, y, x, y + r * 1.14f, x - r * .84f, y),
            "oval" => Oval(x, y, r * 1.12f, r * .76f),
            _ => Oval(x, y, r),
        };

    /// <summary>One of eight simple shapes: star, heart, moon and others.</summary>
    public static void Symbol(SKCanvas c, string k, float x, float y, float r, string col, float lift = 5)
    {
        c.Cut(SymbolShape(k, x, y, r), col, lift, Dots(Tone(col, .25f), r * .07f, r * .42f, .4f));
    }

    /// <summary>Sound that comes from a speaker. 70 × 95.</summary>
    public static void SpeechMark(SKCanvas c, float x, float y, float s, string col = Colour.Cream, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        for (int i = 0; i < 3; i++)
            c.Cut(Strip(D($"M{i * 24} {-16 - i * 13} Q{16 + i * 28} 0 {i * 24} {16 + i * 13}"), 10), col, 3, null, .3f);
    }
}
