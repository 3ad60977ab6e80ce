namespace Corvanta.Look.Areas;

public static partial class AreaParts
{
    /// <summary>After so many pixels an endless landscape begins anew.</summary>
    public const float Round = 2640;

    static float Hash(int i, int s)
    {
        uint h = (uint)(i * 374761393 + s * 668265263 + 12345);
        h = (h ^ (h >> 13)) * 1274126177;
        h ^= h >> 16;
        return (h & 0xffff) / 32768f - 1;
    }

    static int Looped(int i, int count) => (i % count + count) % count;

    /// <summary>Smooth noise between -1 and 1, whose waves fit into the round.</summary>
    static float Noise(float x, float wave, int s)
    {
        int n = (int)MathF.Round(Round / wave);
        float u = x / Round * n;
        int i = (int)MathF.Floor(u);
        float f = u - i;
        f = f * f * (3 - 2 * f);
        return Hash(Looped(i, n), s) * (1 - f) + Hash(Looped(i + 1, n), s) * f;
    }

    /// <summary>Height of an endless hill line at x.</summary>
    public static float Rise(float x, float amp, int seed, float wave) =>
        amp * (.72f * Noise(x, wave, seed) + .28f * Noise(x, wave / 2.7f, seed + 7));

    /// <summary>Where things stand along an endless landscape, and their numbers: so many to the round.</summary>
    public static IEnumerable<(int Number, float X)> Along(float x0, float w, int count)
    {
        const float beyond = 400;
        float step = Round / count;
        for (int i = (int)MathF.Floor((x0 - beyond) / step); i * step < x0 + w + beyond; i++)
            yield return (Looped(i, count), i * step - x0);
    }

    /// <summary>Water from its scalloped upper edge down: so many waves to the round.</summary>
    public static SKPath Water(float x0, float w, float y, int count, float deep)
    {
        float step = Round / count;
        using var p = new SKPathBuilder();
        p.MoveTo(-step - 440, 1320);
        foreach (var (i, u) in Along(x0, w, count))
        {
            float v = y + 4 * Hash(i, count);
            p.LineTo(u, v);
            p.QuadTo(u + step / 2, v + deep, u + step, y + 4 * Hash(Looped(i + 1, count), count));
        }
        p.LineTo(w + step + 440, 1320);
        p.Close();
        return p.Detach();
    }

    /// <summary>Soft hills from place x0 on.</summary>
    public static SKPath Ridge(float x0, float w, float y, float amp, int seed, float wave = 330, float low = 1320)
    {
        var a = new List<float>();
        int i0 = (int)MathF.Floor((x0 - 160) / 80);
        int i1 = (int)MathF.Ceiling((x0 + w + 160) / 80);
        for (int i = i0; i <= i1; i++)
        {
            a.Add(i * 80 - x0);
            a.Add(y + Rise(i * 80, amp, seed, wave));
        }
        a.Add(i1 * 80 - x0);
        a.Add(low);
        a.Add(i0 * 80 - x0);
        a.Add(low);
        return Blob(a.ToArray());
    }

    /// <summary>Cut mountain tops.</summary>
    public static SKPath Peaks(float x0, float w, float y, float amp, int seed, float wave = 300, float soft = 14)
    {
        var a = new List<float>();
        // High and low take turns, so their number is even.
        int n = 2 * (int)MathF.Round(Round / wave / 2);
        wave = Round / n;
        int i0 = (int)MathF.Floor(x0 / wave) - 2;
        int i1 = (int)MathF.Ceiling((x0 + w) / wave) + 2;
        for (int i = i0; i <= i1; i++)
        {
            int k = Looped(i, n);
            a.Add((i + .3f * Hash(k, seed)) * wave - x0);
            a.Add(y - (k % 2 == 0 ? amp * (.75f + .3f * Hash(k, seed + 3)) : amp * .16f * Hash(k, seed + 5)));
        }
        a.Add(i1 * wave + 200 - x0);
        a.Add(1320);
        a.Add(i0 * wave - 200 - x0);
        a.Add(1320);
        return Poly(soft, a.ToArray());
    }

    /// <summary>Until the end of its block, everything becomes pale with distance.</summary>
    public static SKAutoCanvasRestore Far(this SKCanvas c, string haze, float k)
    {
        var h = Rgb(haze);
        float m = 1 - k;
        using var p = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([
                m,
                0,
                0,
                0,
                h.Red / 255f * k,
                0,
                m,
                0,
                0,
                h.Green / 255f * k,
                0,
                0,
                m,
                0,
                h.Blue / 255f * k,
                0,
                0,
                0,
                1,
                0,
            ]),
        };
        var before = new SKAutoCanvasRestore(c, doSave: false);
        c.SaveLayer(p);
        return before;
    }

    /// <summary>The sheet behind everything: two colours by day, two by night.</summary>
    public static void SkyPaper(
        SKCanvas c,
        float w,
        string top,
        string low,
        string nTop = "#5A63A8",
        string nLow = "#A99BCB",
        Print? pr = null,
        float end = 720
    ) =>
        c.Cut(
            Box(-20, -20, w + 40, 1240, 0),
            low,
            0,
            pr == null
                ? Shade(Night ? nTop : top, Night ? nLow : low, 0, end)
                : Both(Shade(Night ? nTop : top, Night ? nLow : low, 0, end), pr),
            0,
            .3f
        );

    /// <summary>A full moon on a thread; it shines at night.</summary>
    public static void FullMoon(SKCanvas c, float x, float y, float r)
    {
        c.Thread(x, -40, y - r);
        Lit(c, Oval(x, y, r), "#FFF0C8", 9);
        c.Fill(Oval(x - r * .3f, y + r * .24f, r * .2f), Colour.Sand, .9f);
        c.Fill(Oval(x + r * .34f, y - r * .2f, r * .14f), Colour.Sand, .9f);
        c.Fill(Oval(x + r * .12f, y + r * .5f, r * .1f), Colour.Sand, .9f);
    }

    /// <summary>Stars on threads along an endless sky.</summary>
    public static void NightStars(SKCanvas c, float x0, float w, int seed = 5)
    {
        for (int i = (int)(x0 / 190) - 1; i * 190 < x0 + w; i++)
        {
            float x = i * 190 + 70 * Hash(i, seed) - x0;
            float y = 150 + 105 * Hash(i, seed + 2);
            float r = 12 + 7 * Hash(i, seed + 4);
            c.Thread(x, -40, y - r);
            Lit(c, Star(x, y, r), "#FFF0C8", 4, .9f);
        }
    }

    /// <summary>Sun and clouds by day, moon and stars by night.</summary>
    public static void Heaven(
        SKCanvas c,
        float x0,
        float w,
        float sx,
        float sy,
        float r,
        string cloud = Colour.Cream,
        int seed = 3,
        float low = 250
    )
    {
        if (Night)
        {
            NightStars(c, x0, w, seed);
            FullMoon(c, sx, sy, r);
        }
        else
            Props.Sun(c, sx, sy, r);
        for (int i = (int)MathF.Floor(x0 / 430); i * 430 < x0 + w + 200; i++)
        {
            float x = i * 430 + 130 * Hash(i, seed) - x0;
            float y = low + 90 * Hash(i, seed + 1);
            if (MathF.Abs(x - sx) > r * 2.5f + 70)
                Props.Cloud(c, x, y, .78f + .3f * Hash(i, seed + 2), -40, Night ? Colour.Lilac : cloud);
        }
    }

    /// <summary>Dark leaves in the corners.</summary>
    public static void LeafFrame(SKCanvas c, float w, string a = "#1F3F4A", string b = "#2A2A4C", bool top = true)
    {
        Props.BigLeaf(c, -20, 1240, 1, 32, a);
        Props.Fern(c, 60, 1260, .9f, 8, b, 12);
        Props.BigLeaf(c, 190, 1290, .72f, 52, Tone(a, .08f));
        Props.BigLeaf(c, w + 30, 1230, 1.05f, -36, a);
        Props.Fern(c, w - 90, 1270, .8f, -8, b, 12);
        if (top)
        {
            Props.BigLeaf(c, w + 40, -30, 1.1f, 214, a);
            Props.BigLeaf(c, w - 130, -70, .9f, 196, b);
            Props.BigLeaf(c, -50, -60, 1, 142, a);
        }
    }
}
