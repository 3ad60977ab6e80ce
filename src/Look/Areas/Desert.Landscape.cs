using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Desert
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#F0A07C", "#FBE0AE", "#4A4384", "#B5849F", null, 600);
        if (Night)
        {
            NightStars(c, x, w, 41);
            FullMoon(c, 620, 260, 90);
        }
        else
        {
            foreach (var (r, k) in new[] { (300f, .1f), (220f, .22f), (150f, .8f) })
                c.Cut(Scallop(1010, 400, r, 24, .012f), Mix("#F9CF98", r < 200 ? "#FFE9B4" : Colour.Marigold, k), 6);
        }
    }

    static void Hills(SKCanvas c, float x, float w)
    {
        c.TornWide(Peaks(x, w, 560, 90, 47, 210, 40), "#D9A0A0", 8, 7);
        c.TornWide(Ridge(x * 1.2f, w, 590, 120, 81, 420), "#EDB184", 9, 8, (p, b) => Waves(p, b, "#D98F68"));
        c.TornWide(Ridge(x * 1.5f, w, 700, 100, 83, 500), "#E39A6C", 11, 8, (p, b) => Waves(p, b, "#C9774F"));
    }

    /// <summary>Print: wind ripples in the sand.</summary>
    public static void Waves(SKCanvas c, SKRect b, string col)
    {
        int j = 0;
        for (float v = b.Top + 46; v < 1230; v += 34, j++)
        for (float u = b.Left + j * 97 % 150; u < b.Right; u += 150 + j * 31 % 60)
            if ((int)(u * 3 + v) % 4 != 0)
                c.Ink(D($"M{u} {v} q30 -13 62 0 q24 9 44 1"), col, 3, .34f);
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 806, 80, 87, 520), "#F0BC84", 12, 8, (p, b) => Waves(p, b, "#D98F5C"));
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 1010, 60, 89, 560), "#D98A62", 14, 9, (p, b) => Waves(p, b, "#B9674A"));
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (var (u, s, k) in new[] { (40f, 1f, "#2A2A4C"), (w - 40, 1.15f, "#1F3F4A") })
        {
            for (int i = -3; i <= 3; i++)
                using (c.At(u, 1250, s, i * 24))
                    c.Cut(
                        D("M-26 0 Q-44 -150 0 -270 Q44 -150 26 0Z"),
                        Tone(k, Math.Abs(i) * .03f),
                        10,
                        Stripes(Tone(k, .25f), 3, 17, 0, .3f)
                    );
        }
        foreach (
            var (u, r, k) in new[]
            {
                (-30f, 128f, "#1F3F4A"),
                (-20f, 160f, "#2A2A4C"),
                (w + 30, 232f, "#2A2A4C"),
                (w + 10, 200f, "#1F3F4A"),
            }
        )
            Props.Fern(c, u, -60, 1.1f, r, k, 12);
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            c.Cut(
                Poly(16, "-74 4, -56 -90, -34 -96, -26 -190, 26 -202, 40 -80, 74 -62, 84 4"),
                "#C98062",
                8,
                Stripes(Colour.Sand, 9, 42, 88, .28f)
            );
            return;
        }
        switch (i % 3)
        {
            case 0:
                c.Ground(0, 0, 60);
                c.Cut(
                    Oval(0, -30, 33, 34),
                    Colour.Moss,
                    5,
                    Both(Stripes(Colour.Pine, 3, 14, 0, .5f), Dots(Colour.Cream, 2, 13))
                );
                c.Cut(Scallop(3, -64, 13, 6, .2f), Colour.Rose, 3);
                break;
            case 1:
                c.Cut(Poly(9, -40, 4, -26, -26, 14, -32, 36, 4), "#B97A66", 5, Flecks(Colour.Sand, 14, 4));
                break;
            default:
                Props.Grass(c, 0, 0, .9f, "#B99A5A");
                break;
        }
    }
}
