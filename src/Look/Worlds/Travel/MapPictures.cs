using System.Collections.Concurrent;
using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds.Travel;

/// <summary>Globe and country maps.</summary>
public static class MapPictures
{
    // Canada's coast takes a tenth of a second, and each scrap of a torn map shows it twice.
    static readonly ConcurrentDictionary<(string Name, SKRect Box), Lazy<Land>> countries = new();

    /// <summary>The box in flight; t beats its wings. 550 × 310.</summary>
    public static void FlyingBox(SKCanvas c, float x, float y, float s, float t = 0, bool flip = false)
    {
        using var _ = c.At(x, y, flip ? -s : s, flip ? 7 : -7);
        foreach (int m in new[] { -1, 1 })
            using (c.At(m * 104, -58, rot: m * (34 * MathF.Sin(t * 8))))
                BoxWing(c, m);
        c.Save();
        c.ClipRect(new SKRect(-400, -600, 400, -100));
        Pellix.Front.Draw(
            c,
            0,
            44,
            .86f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = .8f,
            }
                .Turn("armR", -110)
                .Turn("armL", 40)
                .Turn("hat", -6)
        );
        c.Restore();
        BoxFront(c);
    }

    /// <summary>One of the box's wings, with its brad at 0: 1 to the right, -1 to the left. 210 × 120.</summary>
    public static void BoxWing(SKCanvas c, int m)
    {
        for (int i = 2; i >= 0; i--)
            using (c.At(0, 0, rot: m * (-40 + i * 24)))
                c.Cut(
                    D(
                        $"M0 -16 C{m * 60} -46 {m * (170 - i * 22)} -50 {m * (206 - i * 26)} -4 C{m * (170 - i * 22)} 30 {m * 60} 30 0 18Z"
                    ),
                    new[] { Colour.Coral, Colour.Cream, Colour.Marigold }[i],
                    5,
                    i == 0 ? Stripes(Tone(Colour.Coral, .3f), 5, 24, 0, .5f) : null
                );
        c.Brad(m * 10, 2, 8);
    }

    /// <summary>What hides Pellix's feet. 350 × 160.</summary>
    public static void BoxFront(SKCanvas c)
    {
        c.Cut(Poly(6, -116, -124, 116, -124, 104, 14, -104, 14), Colour.Kraft, 10, Wood(Colour.Bark, 20, .16f));
        c.Cut(Box(-18, -124, 36, 138, 2), Tone(Colour.Kraft, .3f), 2);
        c.Cut(Star(-64, -54, 29), Colour.Coral, 3);
        c.BothSides(() => c.Cut(Poly(4, 108, -128, 168, -146, 176, -124, 114, -106), Tone(Colour.Kraft, .1f), 5));
    }

    /// <summary>Zipper on the globe: opens the way underground. 55 × 250.</summary>
    public static void Zipper(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Box(-26, -110, 52, 220, 20), "#7A4A4A", 5);
        if (t > .05f)
            c.Hole(D($"M0 -100 Q{60 * t} 0 0 100 Q{-60 * t} 0 0 -100Z"), "#3A2540", 6);
        for (int i = 0; i < 11; i++)
            c.Cut(Box(i % 2 == 0 ? -13 : -1, -98 + i * 18, 14, 11, 3), Colour.Marigold, 2);
        c.Cut(Oval(0, 92 - 180 * t, 17, 20), Colour.Marigold, 4);
        c.Cut(Box(-8, 104 - 180 * t, 16, 38, 7), Colour.Coral, 4);
    }

    public static void SailingBoat(SKCanvas c, float x, float y, float size) =>
        Boat(
            c,
            x,
            y,
            size,
            Colour.Coral,
            Colour.Cream,
            0,
            () =>
            {
                c.Cut(Box(-4, -300, 8, 250, 2), Colour.Bark, 3);
                c.Cut(D("M10 -296 Q120 -200 136 -84 H10Z"), Colour.Cream, 6, Stripes(Colour.Marigold, 20, 56, 90, .6f));
            }
        );

    /// <summary>Under the stars, with a stand that waits for its globe.</summary>
    public static void EmptyMapRoom(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            "#3B3670",
            0,
            Both(Shade("#2A2654", "#6A5C9C", 0, 1000), Flecks(Colour.Sand, 130, 4)),
            0
        );
        for (var rib = -3; rib <= 3; rib++)
            c.Ink(D($"M{960 + rib * 90} -20 Q{960 + rib * 330} 300 {960 + rib * 360} 980"), "#7D6FB0", 7, .35f);
        foreach (
            var (x, y, size) in new[]
            {
                (330f, 190f, 17f),
                (470f, 330f, 13f),
                (1400f, 130f, 15f),
                (180f, 300f, 12f),
                (1480f, 420f, 14f),
                (620f, 110f, 13f),
                (1830f, 470f, 12f),
            }
        )
        {
            c.Thread(x, -40, y - size);
            c.Cut(Star(x, y, size), Colour.Marigold, 5);
        }
        c.Cut(Oval(960, 1180, 1000, 170), "#8A5550", 12, Wood(Colour.Ink, 26, .22f));
        c.Cut(Oval(960, 1130, 470, 80), "#D9774F", 4, AreaParts.Rings(Colour.Marigold, 960, 1130, 470, 80));
        c.Ground(960, 1116, 420);
        c.Cut(
            D("M780 1120 Q860 1060 930 1040 V990 H990 V1040 Q1060 1060 1140 1120Z"),
            Colour.Marigold,
            9,
            Stripes(Tone(Colour.Marigold, -.2f), 5, 26, 90, .5f)
        );
        using (var ring = D("M1110 126 A490 490 0 1 0 1250 986"))
            c.Cut(Strip(ring, 30), Colour.Marigold, 9, Dots(Tone(Colour.Marigold, .4f), 4, 26, .7f));
        c.Brad(1120, 134, 21);
        c.Brad(1256, 980, 21);
    }

    /// <summary>A country as one big sheet; its worlds stand on it.</summary>
    public static void Country(SKCanvas c, string name, SKRect box, string col, bool pins = true, float r = 74)
    {
        var (whole, inner, place) = countries.GetOrAdd((name, box), _ => new(() => SurveyLand(name, box))).Value;
        c.TornWide(whole, Tone(col, -.12f), 16, 0, null, Colour.Cream);
        c.Cut(inner, col, 3, Both(Leaves(Tone(col, .2f), 60, .45f)), 1.4f);
        if (!pins)
            return;
        foreach (var s in WorldPlaces.All.Where(s => s.Country == name))
        {
            var q = place(s.Lon, s.Lat);
            WorldPlaces.Pin(c, q.X, q.Y - r * 1.3f, r, s.Scene, s.Scene is "IndiaKerala" ? 1 : 0);
        }
    }

    // Where more land belongs to a country than is to be seen, or lies around it on the same paper: degrees from west to east and
    // from south to north, and how far the sheet reaches beyond them.
    static readonly Dictionary<string, (SKRect Degrees, float Beyond)> views = new()
    {
        ["USA"] = (new(-125, 24, -66, 50), 16),
        ["Canada"] = (new(-141, 41.7f, -52.6f, 75), 16),
        ["India"] = (new(67, 6, 91, 31), 320),
        ["China"] = (new(92, 16, 124, 46), 320),
        ["Egypt"] = (new(24, 21, 37, 32.5f), 320),
    };

    static Land SurveyLand(string name, SKRect box)
    {
        var isPart = views.TryGetValue(name, out var view);
        if (!isPart)
            using (var land = Globe.Shape("c:" + name, static (lo, la) => new(lo, la)))
                view.Degrees = land.Bounds;
        var (lo0, lo1, la0, la1) = (view.Degrees.Left, view.Degrees.Right, view.Degrees.Top, view.Degrees.Bottom);
        float k = MathF.Cos((la0 + la1) / 2 / 57.3f);
        float z = MathF.Min(box.Width / ((lo1 - lo0) * k), box.Height / (la1 - la0));
        SKPoint P(float lo, float la) =>
            new(box.MidX + (lo - (lo0 + lo1) / 2) * k * z, box.MidY - (la - (la0 + la1) / 2) * z);
        using var all = Globe.Shape("c:" + name, P, 5);
        var seen = SKRect.Inflate(box, view.Beyond, view.Beyond);
        var p = isPart ? Craft.And(all, Box(seen.Left, seen.Top, seen.Width, seen.Height, 0)) : new SKPath(all);
        using var edge = Strip(p, 22);
        return new(p, Craft.Minus(p, edge), P);
    }

    sealed record Land(SKPath Whole, SKPath Inner, Func<float, float, SKPoint> Place);
}
