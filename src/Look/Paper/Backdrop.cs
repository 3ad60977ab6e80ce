namespace Corvanta.Look.Paper;

/// <summary>Large sheets behind a scene: sky, hills, water, light and dark corners.</summary>
public static class Backdrop
{
    /// <summary>One plain sheet across the whole stage.</summary>
    public static void Wall(SKCanvas c, string col, Print? print = null) =>
        c.Cut(Box(-20, -20, 1960, 1240, 0), col, 0, print, 0, .5f);

    /// <summary>Outline of a leaf of length l.</summary>
    public static SKPath LeafShape(float l = 60, float w = 20) =>
        D($"M0 0 C{w} {-l * .2f} {w} {-l * .75f} 0 {-l} C{-w} {-l * .75f} {-w} {-l * .2f} 0 0Z");

    /// <summary>Light around a lamp, radius r.</summary>
    public static void SoftGlow(SKCanvas c, float x, float y, float r, string col = "#FFE6A8", float a = .55f)
    {
        using var g = SKShader.CreateRadialGradient(
            new(x, y),
            r,
            [Faint(col, a), Faint(col, a * .4f), Faint(col, 0)],
            [0, .45f, 1],
            SKShaderTileMode.Clamp
        );
        using var p = new SKPaint { Shader = g };
        c.DrawRect(x - r, y - r, 2 * r, 2 * r, p);
    }

    /// <summary>N stars on threads within a rectangle.</summary>
    public static void HangingStars(
        SKCanvas c,
        int seed,
        int n,
        float x0,
        float y0,
        float x1,
        float y1,
        float top = -40,
        string col = Colour.Cream
    )
    {
        var r = new Random(seed);
        for (int i = 0; i < n; i++)
        {
            float x = x0 + (i + .2f + .6f * r.NextSingle()) * (x1 - x0) / n;
            float y = y0 + r.NextSingle() * (y1 - y0);
            float q = 9 + r.Next(12);
            c.Thread(x, top, y - q);
            c.Cut(Star(x, y, q), i % 4 == 0 ? Colour.Marigold : col, 4);
        }
    }

    /// <summary>A crescent moon on a thread.</summary>
    public static void CrescentMoon(
        SKCanvas c,
        float x,
        float y,
        float r,
        float top = -40,
        string col = Colour.Marigold
    )
    {
        c.Thread(x - r * .3f, top, y - r * .9f);
        c.Cut(
            Minus(Oval(x, y, r), Oval(x + r * .5f, y - r * .26f, r * .84f)),
            Tone(col, .3f),
            8,
            Dots(Colour.Cream, r * .06f, r * .3f, .5f)
        );
    }

    /// <summary>Fringe, lace or grass edge: small tongues along a line from x0 to x1.</summary>
    public static SKPath LaceEdge(float x0, float x1, float y, float r, float up = 12)
    {
        using var p = new SKPathBuilder();
        int n = (int)MathF.Round((x1 - x0) / (2 * r));
        float w = (x1 - x0) / n;
        p.MoveTo(x0, y - up);
        p.LineTo(x0, y);
        for (int i = 0; i < n; i++)
            p.QuadTo(x0 + (i + .5f) * w, y + r * 1.7f, x0 + (i + 1) * w, y);
        p.LineTo(x1, y - up);
        p.Close();
        return p.Detach();
    }

    /// <summary>The back cloth: one sheet, painted from one colour to another.</summary>
    public static void Sky(SKCanvas c, string top, string low, float to = 800, Print? print = null) =>
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            low,
            0,
            (k, b) =>
            {
                Shade(top, low, 0, to)(k, b);
                print?.Invoke(k, b);
            },
            0,
            .3f
        );

    /// <summary>A torn sheet across the whole stage; tops = heights from left to right.</summary>
    public static void Hills(SKCanvas c, string col, float lift, float rim, Print? print, params float[] tops)
    {
        var a = new List<float> { -120, tops[0] };
        for (int i = 0; i < tops.Length; i++)
        {
            a.Add(-60 + i * 2040f / (tops.Length - 1));
            a.Add(tops[i]);
        }
        a.AddRange([2060, 1320, -120, 1320]);
        c.TornWide(Blob(a.ToArray()), col, lift, rim, print);
    }

    /// <summary>Water is torn too: a strip with waves. `phase` moves it sideways.</summary>
    public static void WaveEdge(
        SKCanvas c,
        float y,
        string col,
        float len = 190,
        float amp = 13,
        float phase = 0,
        float lift = 8,
        Print? print = null,
        float x0 = -60,
        float x1 = 1980,
        float bottom = 1300
    )
    {
        using var p = new SKPathBuilder();
        p.MoveTo(x0 - len, bottom);
        float x = x0 - len + phase % len;
        p.LineTo(x, y);
        while (x < x1 + len)
        {
            p.CubicTo(x + len * .3f, y + amp * 1.5f, x + len * .55f, y + amp * 1.2f, x + len * .78f, y - amp * .2f);
            p.QuadTo(x + len * .9f, y - amp, x + len, y);
            x += len;
        }
        p.LineTo(x, bottom);
        p.Close();
        c.Torn(p.Detach(), col, lift, 6, print);
    }

    /// <summary>
    /// Dark leaves in the corners: the frame of all outdoor scenes. c4 = which corners (tl, tr, bl, br).
    /// </summary>
    public static void LeafCorners(
        SKCanvas c,
        string a = "#1F3F4A",
        string b = "#2A2A4C",
        string c4 = "tl tr bl br",
        float s = 1
    )
    {
        if (c4.Contains("bl"))
        {
            Props.BigLeaf(c, -30, 1236, s, 30, a);
            Props.BigLeaf(c, 130, 1280, .74f * s, 46, b);
        }
        if (c4.Contains("br"))
        {
            Props.BigLeaf(c, 1950, 1236, s, -34, a);
            Props.BigLeaf(c, 1800, 1284, .72f * s, -50, b);
        }
        if (c4.Contains("tl"))
        {
            Props.BigLeaf(c, -60, -70, .9f * s, 140, a);
            Props.BigLeaf(c, 110, -110, .7f * s, 166, b);
        }
        if (c4.Contains("tr"))
        {
            Props.BigLeaf(c, 1980, -70, .9f * s, 218, a);
            Props.BigLeaf(c, 1810, -110, .7f * s, 194, b);
        }
    }

    /// <summary>Floor boards or any floor: one sheet from y down, with a skirting board.</summary>
    public static void Floor(SKCanvas c, float y, string col, Print? print = null, string? skirt = null)
    {
        if (skirt != null)
            c.Cut(Box(-20, y - 30, 1960, 40, 3), skirt, 4);
        c.Cut(Box(-20, y, 1960, 1300 - y, 2), col, 6, print);
    }

    /// <summary>
    /// Dark corners of outdoor scenes; k turns single corners on: 1 low left, 2 low right, 4 top left, 8 top
    /// right.
    /// </summary>
    public static void DarkLeaves(SKCanvas c, int k = 15, string a = "#1F3F4A", string b = "#2A2A4C")
    {
        if ((k & 1) > 0)
        {
            Props.BigLeaf(c, -30, 1250, .94f, 30, a);
            Props.Fern(c, 70, 1270, .82f, 6, b, 12);
            Props.BigLeaf(c, 190, 1300, .66f, 50, Tone(a, .08f));
        }
        if ((k & 2) > 0)
        {
            Props.BigLeaf(c, 1950, 1240, 1f, -34, a);
            Props.Fern(c, 1836, 1280, .78f, -8, b, 12);
            Props.BigLeaf(c, 1740, 1300, .62f, -56, Tone(a, .08f));
        }
        if ((k & 4) > 0)
        {
            Props.BigLeaf(c, -50, -70, .96f, 146, a);
            Props.BigLeaf(c, 150, -100, .7f, 170, b);
        }
        if ((k & 8) > 0)
        {
            Props.BigLeaf(c, 1970, -60, 1f, 212, a);
            Props.BigLeaf(c, 1790, -100, .74f, 192, b);
        }
    }

    /// <summary>Hanging lamp or light cut from pale paper, with its pool of light.</summary>
    public static void Glow(SKCanvas c, float x, float y, float r, float a = .4f, string col = "#FFE1A0")
    {
        using var g = SKShader.CreateRadialGradient(
            new(x, y),
            r,
            [Rgb(col).WithAlpha((byte)(255 * a)), Rgb(col).WithAlpha((byte)(90 * a)), Rgb(col).WithAlpha(0)],
            [0, .45f, 1],
            SKShaderTileMode.Clamp
        );
        using var p = new SKPaint { Shader = g, BlendMode = SKBlendMode.Screen };
        c.DrawCircle(x, y, r, p);
    }

    /// <summary>Outline of a hill whose top runs through these points.</summary>
    public static SKPath HillShape(params float[] top)
    {
        var a = new List<float> { -80, top[1] };
        a.AddRange(top);
        a.AddRange([2000, top[^1], 2000, 1320, -80, 1320]);
        return Blob(a.ToArray());
    }
}
