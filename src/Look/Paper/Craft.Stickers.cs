using Svg.Skia;

namespace Corvanta.Look.Paper;

public static partial class Craft
{
    static readonly Dictionary<string, SKImage> stickers = new();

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
}
