using Corvanta.Look.Areas;

namespace Corvanta.Look.Worlds;

/// <summary>What several worlds are made of, and what is in every one: its things to tap, its game and its facts.</summary>
public static class WorldParts
{
    public const float W = 1920;
    public const float H = 1200;

    internal static WorldItem Sheet(Action<SKCanvas> f) => new(' ', "", "", (c, t) => f(c));

    internal static WorldItem Tap(string n, string does, Action<SKCanvas, float> f) => new('t', n, does, f);

    internal static WorldItem Game(string n, string does, Action<SKCanvas, float> f) => new('p', n, does, f);

    /// <summary>Glitter over a thing: a factoid waits here. It falls off when uncovered.</summary>
    internal static WorldItem Fact(float x, float y, float w = 190, float h = 130, int seed = 1) =>
        new('f', "factoid", "glitter falls off, a card rises", (c, t) => Glitter(c, x, y, w, h, seed, t));

    internal static WorldItem Sky(string top, string low, float end = 760, Print? pr = null) =>
        Sheet(c => AreaParts.SkyPaper(c, W, top, low, pr: pr, end: end));

    /// <summary>Glitter that hides a fact.</summary>
    public static void Glitter(SKCanvas c, float x, float y, float w, float h, int seed = 1, float t = 0)
    {
        var r = new Random(seed * 77);
        for (int i = 0; i < 17 && t < 1; i++)
        {
            float a = (i * 2.399f);
            float q = MathF.Sqrt((i + .6f) / 17);
            float px = x + MathF.Cos(a) * q * w / 2;
            float py = y + MathF.Sin(a) * q * h / 2 + t * 90;
            float z = 7 + r.NextSingle() * 9;
            if (i % 4 == 0)
                z += 9;
            z *= 1 - t;
            c.Cut(
                Star(px, py, z, 4, .36f, r.Next(-20, 20), 1.5f),
                i % 3 == 0 ? Colour.Cream
                    : i % 3 == 1 ? Colour.Marigold
                    : Tone(Colour.Marigold, .45f),
                3,
                null,
                0,
                .4f,
                .4f
            );
        }
        if (t > .3f)
        {
            float k = MathF.Min(1, (t - .3f) / .5f);
            using var _ = c.At(x, y - 70 * k, k, -4);
            c.Cut(Poly(10, -70, -56, 70, -60, 74, 56, -72, 60), Colour.Cream, 9);
            c.Cut(Star(0, 0, 40), Colour.Marigold, 3);
        }
    }

    /// <summary>
    /// The same sign in every world marks the thing that opens the game. stick: length of the stick (0: it hangs
    /// or lies on something). 150 × 150.
    /// </summary>
    public static void PlaySign(SKCanvas c, float x, float y, float s = 1, float stick = 0, float t = 0, float rot = 0)
    {
        using var _ = c.At(x, y, s * (1 + .12f * t), rot);
        if (stick > 0)
            c.Cut(Box(-6, 20, 12, stick, 4), Colour.Kraft, 5, Wood(Colour.Bark, 5, .4f, true));
        c.Cut(Scallop(0, 0, 74, 14, .04f), Colour.Cream, 10);
        c.Cut(Oval(0, 0, 60), Colour.Coral, 2, Dots(Tone(Colour.Coral, .25f), 3.4f, 18, .6f));
        c.Cut(Poly(11, -18, -34, 37, 0, -18, 34), Colour.Cream, 4);
    }

    /// <summary>
    /// Dark leaves, rocks or whatever frames a world: the same shape in the colours of the place.
    /// </summary>
    internal static WorldItem LeafFrame(string a, string b, bool top = true, float s = 1) =>
        Sheet(c =>
        {
            Props.BigLeaf(c, -30, 1250, .95f * s, 30, a);
            Props.Fern(c, 70, 1270, .8f * s, 10, b, 12);
            Props.BigLeaf(c, 1950, 1240, s, -34, a);
            Props.Fern(c, 1836, 1280, .74f * s, -8, b, 12);
            if (top)
            {
                Props.BigLeaf(c, 1990, 330, .8f * s, 250, b);
                Props.BigLeaf(c, -70, 330, .76f * s, 112, b);
            }
        });

    /// <summary>A palm; t shakes it. 410 × 590.</summary>
    public static void Palm(
        SKCanvas c,
        float x,
        float y,
        float s,
        float t = 0,
        string leaf = Colour.Moss,
        float lean = 60,
        string nut = Colour.Bark
    )
    {
        using var _ = c.At(x, y, s);
        if (lean < 0)
        {
            c.Scale(-1, 1);
            lean = -lean;
        }
        c.Ground(0, 0, 110);
        c.Cut(
            D($"M-20 4 Q{lean * .2f} -190 {lean - 10} -380 L{lean + 12} -380 Q{lean * .5f + 20} -190 24 4Z"),
            Colour.Bark,
            6,
            Stripes(Tone(Colour.Bark, -.3f), 5, 22, 86, .5f)
        );
        float[] a = [-158, -20, -132, -48, -98, -196, 14, -74];
        for (int i = 0; i < a.Length; i++)
            using (c.At(lean, -382, rot: a[i] + MathF.Sin(i * 2 + t * 6) * 7 * t))
            {
                c.Cut(
                    D("M0 -10 C60 -62 150 -54 206 26 L176 18 L166 34 L140 14 L126 30 L98 8 L84 24 L56 4 L44 16 L0 12Z"),
                    Tone(leaf, -.16f + i % 4 * .1f),
                    5
                );
                c.Ink(D("M6 0 Q90 -34 176 12"), Tone(leaf, .3f), 3, .6f);
            }
        foreach (var (u, v) in new[] { (-20f, 16f), (14f, 22f), (-2f, 34f) })
            c.Cut(Oval(lean + u, -382 + v + (v > 30 ? 300 * t : 0), 17), nut, 4);
    }

    /// <summary>Notes that fly off when music plays.</summary>
    public static void Notes(SKCanvas c, float x, float y, float t, string col = Colour.Coral)
    {
        if (t <= 0)
            return;
        for (int i = 0; i < 3; i++)
        {
            float u = x + (i - 1) * 62;
            float v = y - 60 * t - (i == 1 ? 44 : 0);
            c.Cut(Strip(Line(x + (i - 1) * 14, y + 20, u, v), 3), Colour.Kraft, 2);
            using var _ = c.At(u, v, t, i * 8 - 8);
            c.Cut(Strip(D("M14 0 V-46 L38 -38"), 8), i == 1 ? Colour.Cream : col, 4);
            c.Cut(Oval(2, 4, 17, 13), i == 1 ? Colour.Cream : col, 4);
        }
    }

    /// <summary>The front wave across the stage; ph moves it.</summary>
    public static void Waves(
        SKCanvas c,
        float y,
        string col,
        float ph = 0,
        float gap = 150,
        float deep = 26,
        string rim = Colour.Cream,
        Print? pr = null
    )
    {
        using var p = new SKPathBuilder();
        p.MoveTo(-90, 1320);
        p.LineTo(-90, y);
        for (float u = -90 - ph; u < W + 120; u += gap)
        {
            p.LineTo(u, y);
            p.QuadTo(u + gap / 2, y + deep * 1.7f, u + gap, y);
        }
        p.LineTo(W + 160, 1320);
        p.Close();
        c.TornWide(p.Detach(), col, 11, 7, pr ?? Stripes(Tone(col, .4f), 4, 36, 90, .16f), rim);
    }

    /// <summary>Rising steam; t drives it. 80 × 130.</summary>
    public static void Steam(SKCanvas c, float x, float y, float s, float t, string col = Colour.Cream)
    {
        for (int i = 0; i < 3; i++)
            c.Cut(
                Scallop(
                    x + MathF.Sin(i * 2) * 16 * s,
                    y - i * 38 * s * (1 + .6f * t),
                    (16 + i * 7) * s * (1 + .3f * t),
                    7,
                    .08f
                ),
                Tone(col, -i * .05f),
                3
            );
    }

    /// <summary>A small boat; t rocks it. 360 × 95.</summary>
    public static void Boat(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string trim,
        float t = 0,
        Action? load = null
    )
    {
        using var _ = c.At(x, y, s, 5 * MathF.Sin(t * 6));
        load?.Invoke();
        c.Cut(
            D("M-170 -62 Q0 -18 170 -62 Q150 16 90 24 H-90 Q-150 16 -170 -62Z"),
            col,
            7,
            Stripes(Tone(col, -.2f), 4, 24, 90, .35f)
        );
        c.Cut(Strip(D("M-172 -62 Q0 -18 172 -62"), 13), trim, 3);
    }

    /// <summary>A hand drum; t beats it. 150 × 130.</summary>
    public static void Drum(
        SKCanvas c,
        float x,
        float y,
        float s,
        string body,
        string band,
        float t = 0,
        float h = 96,
        float w = 70
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, w * 2);
        c.Cut(D($"M{-w} {-h} L{-w * .9f} 0 Q0 18 {w * .9f} 0 L{w} {-h}Z"), body, 6);
        for (int i = -3; i < 3; i++)
        {
            c.Ink(Line(i * w / 3.2f, -h + 8, (i + .5f) * w / 3.2f, 4), Colour.Cream, 4, .95f);
            c.Ink(Line((i + 1) * w / 3.2f, -h + 8, (i + .5f) * w / 3.2f, 4), Colour.Cream, 4, .95f);
        }
        c.Cut(Strip(D($"M{-w * .9f} -2 Q0 16 {w * .9f} -2"), 12), band, 3);
        c.Cut(Oval(0, -h, w + 3, 20), band, 4);
        c.Cut(Oval(0, -h - 2, w - 8, 14 + 3 * t), Colour.Cream, 2);
        Notes(c, 0, -h - 40, t);
    }
}
