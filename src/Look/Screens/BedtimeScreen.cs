namespace Corvanta.Look.Screens;

/// <summary>Thirteen bots in one bed.</summary>
public static class BedtimeScreen
{
    /// <summary>Evening: the room goes dark, a pool of light stays at (x, y).</summary>
    public static void Night(SKCanvas c, float x, float y, float r, string dark = "#6A6098", float k = 1)
    {
        using var g = SKShader.CreateRadialGradient(
            new(x, y),
            r,
            [SKColors.White, Rgb(Mix("#FFFFFF", dark, .3f * k)), Rgb(Mix("#FFFFFF", dark, k))],
            [0, .42f, 1],
            SKShaderTileMode.Clamp
        );
        using var p = new SKPaint { Shader = g, BlendMode = SKBlendMode.Multiply };
        c.DrawRect(-20, -20, 1960, 1240, p);
    }

    /// <summary>Patchwork print for quilts.</summary>
    public static Print Patches(string[] cols, float w, float h) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top; y < b.Bottom; y += h, j++)
            {
                int i = 0;
                for (float x = b.Left - j % 2 * w / 2; x < b.Right; x += w, i++)
                {
                    string k = cols[(i * 3 + j * 2) % cols.Length];
                    var r = Box(x, y, w, h, 0);
                    c.Fill(r, k);
                    c.Save();
                    c.ClipPath(r);
                    (
                        (i + j) % 4 == 0 ? Dots(Tone(k, .45f), 7, 36, .6f)
                        : (i + j) % 4 == 2 ? Stripes(Tone(k, .35f), 10, 28, 45, .55f)
                        : (i + j) % 4 == 3 ? Check(Tone(k, .5f), 34, .4f)
                        : Dots(k, 1, 90)
                    )(c, r.Bounds);
                    c.Restore();
                    c.Stitch(Box(x + 9, y + 9, w - 18, h - 18, 0), Colour.Cream, 3, 8, 12, .75f);
                }
            }
        };
}
