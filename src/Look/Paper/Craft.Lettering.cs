using Svg.Skia;

namespace Corvanta.Look.Paper;

public static partial class Craft
{
    public static string Root = Path.Combine(AppContext.BaseDirectory, "look-assets/");
    static readonly Dictionary<string, SKTypeface> faces = new();
    static readonly Dictionary<string, SKImage> stickers = new();

    /// <summary>The typeface for everything a child reads.</summary>
    public static SKFont Font(float size, bool bold = true)
    {
        var k = bold ? "Andika-Bold" : "Andika-Regular";
        SKTypeface? f;
        lock (faces)
            if (!faces.TryGetValue(k, out f))
                faces[k] = f = SKTypeface.FromFile(Corvanta.Stage.ContentFolder.Root + "/Fonts/" + k + ".ttf");
        return new SKFont(f, size) { Subpixel = true };
    }

    /// <summary>Letters are cut from paper too. hi = how many first letters take the highlight colour.</summary>
    public static void Word(
        SKCanvas c,
        string s,
        float x,
        float y,
        float size,
        string col = Colour.Ink,
        int hi = 0,
        string hiCol = Colour.Coral,
        float lift = 1.5f,
        bool center = true,
        bool bold = true
    )
    {
        using var f = Font(size, bold);
        float w = f.MeasureText(s);
        if (center)
            x -= w / 2;
        if (hi > 0)
        {
            using var a = f.GetTextPath(s[..hi], new SKPoint(x, y));
            Cut(c, a, hiCol, lift, null, 0, .3f, .7f);
            x += f.MeasureText(s[..hi]);
            s = s[hi..];
        }
        using var p = f.GetTextPath(s, new SKPoint(x, y));
        Cut(c, p, col, lift, null, 0, .3f, .7f);
    }

    /// <summary>
    /// A word picture (any SVG) becomes a die-cut sticker: cream border, printed on the same paper, lit by the
    /// same lamp.
    /// </summary>
    public static void Sticker(
        SKCanvas c,
        string name,
        float x,
        float y,
        float size,
        float rot = 0,
        float lift = 6,
        float border = .055f
    )
    {
        int n = 640;
        int m = 64;
        var key = name + border;
        SKImage? img;
        lock (stickers)
            if (!stickers.TryGetValue(key, out img))
            {
                using var svg = new SKSvg();
                var pic = svg.Load(Corvanta.Stage.ContentFolder.Root + "/../authoring/pictures/svg/" + name + ".svg")!;
                float sc = (n - 2 * m) / MathF.Max(pic.CullRect.Width, pic.CullRect.Height);
                SKImage Make(Action<SKCanvas> f)
                {
                    using var s = SKSurface.Create(new SKImageInfo(n, n, SKColorType.Rgba8888, SKAlphaType.Premul));
                    s.Canvas.Clear();
                    f(s.Canvas);
                    return s.Snapshot();
                }
                var art = Make(k =>
                {
                    k.Translate(m, m);
                    k.Scale(sc);
                    k.DrawPicture(pic);
                });
                var print = Make(k =>
                {
                    k.DrawImage(art, 0, 0);
                    using var l = new SKPaint { BlendMode = SKBlendMode.SrcATop };
                    k.SaveLayer(l);
                    k.Clear(new SKColor(128, 128, 128, 0));
                    k.Restore();
                });
                img = Make(k =>
                {
                    using var w = new SKPaint
                    {
                        ColorFilter = SKColorFilter.CreateBlendMode(Rgb(Colour.Cream), SKBlendMode.SrcIn),
                    };
                    float r = n * border;
                    for (int i = 0; i < 48; i++)
                    {
                        float t = i * MathF.Tau / 48;
                        k.DrawImage(art, MathF.Cos(t) * r, MathF.Sin(t) * r, w);
                    }
                    for (int i = 0; i < 24; i++)
                    {
                        float t = i * MathF.Tau / 24;
                        k.DrawImage(art, MathF.Cos(t) * r * .55f, MathF.Sin(t) * r * .55f, w);
                    }
                    using var warm = new SKPaint
                    {
                        ColorFilter = SKColorFilter.CreateColorMatrix([
                            .93f,
                            .05f,
                            .02f,
                            0,
                            .02f,
                            .03f,
                            .92f,
                            .03f,
                            0,
                            .012f,
                            .04f,
                            .07f,
                            .82f,
                            0,
                            .02f,
                            0,
                            0,
                            0,
                            1,
                            0,
                        ]),
                    };
                    k.DrawImage(art, 0, 0, warm);
                });
                stickers[key] = img;
            }
        float q = size / (n - 2 * m);
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        var d = Dir(c);
        c.Scale(q);
        c.Translate(-n / 2f, -n / 2f);
        using var sh = new SKPaint
        {
            ImageFilter = SKImageFilter.CreateDropShadow(
                d.X * lift / q,
                d.Y * lift / q,
                lift * .5f / q,
                lift * .5f / q,
                Shadow.WithAlpha(110)
            ),
        };
        c.DrawImage(img, new SKRect(0, 0, n, n), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), sh);
        using var lay = new SKPaint();
        c.SaveLayer(new SKRect(0, 0, n, n), lay);
        c.DrawImage(img, new SKRect(0, 0, n, n), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        c.SaveLayer(new SKRect(0, 0, n, n), new SKPaint { BlendMode = SKBlendMode.SrcATop });
        c.DrawImage(img, new SKRect(0, 0, n, n), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        Fibre(c, 17, .9f);
        c.Restore();
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn };
        c.DrawImage(img, new SKRect(0, 0, n, n), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), cut);
        c.Restore();
        c.Restore();
    }

    /// <summary>Round game button: scalloped cream plate, coloured disc, sticker or sign on top.</summary>
    public static void Button(SKCanvas c, float x, float y, float r, string col, Action<SKCanvas> sign, float lift = 8)
    {
        Cut(c, Scallop(x, y, r, 14, .035f), Colour.Cream, lift);
        Cut(c, Oval(x, y, r * .84f), col, 2, Dots(Tone(col, .25f), r * .05f, r * .26f, .5f));
        c.Save();
        c.Translate(x, y);
        sign(c);
        c.Restore();
    }

    /// <summary>A word on a cream card.</summary>
    public static void Label(
        SKCanvas c,
        string s,
        float x,
        float y,
        float size,
        int hi = 0,
        float rot = 0,
        float lift = 5
    )
    {
        using var f = Font(size);
        float w = f.MeasureText(s) + size * 1.1f;
        float h = size * 1.42f;
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        Cut(
            c,
            Poly(
                size * .2f,
                -w / 2,
                -h / 2,
                w / 2,
                -h / 2 + 3,
                w / 2 - size * .04f,
                h / 2,
                -w / 2 + size * .05f,
                h / 2 - 2
            ),
            Colour.Cream,
            lift
        );
        Word(c, s, 0, size * .32f, size, hi: hi);
        c.Restore();
    }
}
