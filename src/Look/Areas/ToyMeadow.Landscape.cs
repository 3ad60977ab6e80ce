using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class ToyMeadow
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#BFA9DC", "#F9DCD6", "#4A4790", "#A48CC6", null, 600);
        Heaven(c, x, w, 960, 230, 70, Colour.Cream, 67, 200);
    }

    /// <summary>Hills cut from cloth samples, sewn together.</summary>
    static void Hills(SKCanvas c, float x, float w)
    {
        string[] col = ["#E7B7C6", "#BFD8C4", "#F3D9A6", "#B9C6E2", "#E9C3A9", "#CBB9E0"];
        for (int L = 0; L < 2; L++)
        {
            foreach (var (i, at) in Along(x * (1 + L * .5f), w, 9 - L))
            {
                float u = at + 40 * Rise(i * 511, 1, 4 + L, 300);
                float r = 250 + L * 30 + 50 * Rise(i * 877, 1, 8, 300);
                float v = 780 + L * 70;
                int m = (i * 5 + L * 2) % 6;
                string h = Mix(col[m], Colour.Cream, L == 0 ? .3f : 0);
                var p = Oval(u, v, r, r * (.9f + .14f * (m % 3)));
                Print pr = m switch
                {
                    0 => Dots(Colour.Cream, 7, 44, .6f),
                    1 => Check(Colour.Cream, 54, .3f),
                    2 => Stripes(Colour.Cream, 12, 38, 20, .5f),
                    3 => Leaves(Colour.Cream, 50, .5f),
                    4 => Stripes(Colour.Cream, 9, 34, 90, .5f),
                    _ => Dots(Colour.Cream, 4, 30, .7f),
                };
                c.Cut(p, h, 9, pr);
                var q = Oval(u, v, r - 15, p.Bounds.Height / 2 - 15);
                c.Stitch(q, Colour.Cream, 4, 13, 13, .9f);
            }
        }
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 800, 60, 111, 440), "#A6C76E", 12, 8, Dots("#C3DA8E", 5, 46, .7f));
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 1004, 50, 113, 480), "#7FB06A", 14, 9, Dots("#9CC584", 6, 56, .6f));
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (
            var (u, v, r, l, k) in new[]
            {
                (-14f, 1270f, 13f, 330f, "#2A2A4C"),
                (70f, 1290f, 28f, 250f, "#1F3F4A"),
                (w + 24, 1270f, -14f, 330f, "#1F3F4A"),
                (w - 62, 1290f, -30f, 240f, "#2A2A4C"),
            }
        )
            using (c.At(u, v, rot: r))
            {
                c.Cut(
                    Poly(4, -27, 0, -27, -l, 0, -l - 62, 27, -l, 27, 0),
                    k,
                    14,
                    Stripes(Tone(k, .22f), 4, 18, 0, .5f)
                );
                c.Cut(Poly(3, -27, -l, 0, -l - 62, 27, -l, 14, -l + 10, 0, -l - 2, -14, -l + 10), Tone(k, .26f), 3);
            }
        foreach (
            var (u, v, r, k) in new[]
            {
                (-10f, 0f, 130f, "#1F3F4A"),
                (150f, -30f, 84f, "#2A2A4C"),
                (w + 20, 10f, 140f, "#2A2A4C"),
                (w - 160, -30f, 80f, "#1F3F4A"),
            }
        )
            c.Cut(Scallop(u, v, r, 9, .12f), k, 14, Dots(Tone(k, .3f), 6, 40, .6f));
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            string h =
                i % 3 == 0 ? Colour.Rose
                : i % 3 == 1 ? Colour.Marigold
                : Colour.Leaf;
            c.Ground(0, 0, 80);
            c.Cut(Box(-8, -200, 16, 204, 5), Colour.Cream, 5, Stripes(Colour.Coral, 9, 30, 60, .8f));
            c.Cut(Scallop(0, -244, 82, 11, .05f), h, 8, Dots(Colour.Cream, 6, 32));
            c.Cut(Scallop(-8, -250, 46, 9, .05f), Tone(h, .35f), 4);
            return;
        }
        switch (i % 4)
        {
            case 0:
                Props.Flower(c, 0, 0, 1.5f, Colour.Rose);
                Props.Flower(c, 48, 14, 1.15f, Colour.Cream);
                break;
            case 1:
                c.Ground(0, 0, 80);
                c.Cut(Oval(0, -36, 38), Colour.Coral, 6, Dots(Colour.Cream, 6, 26));
                break;
            case 2:
                c.Ground(0, 0, 60);
                c.Cut(
                    Box(-30, -58, 60, 60, 6),
                    i % 8 == 2 ? Colour.Teal : Colour.Marigold,
                    6,
                    Wood(Colour.Ink, 14, .15f)
                );
                c.Cut(Star(0, -28, 19), Colour.Cream, 2);
                break;
            default:
                Props.Grass(c, 0, 0, 1, "#6FA05A");
                break;
        }
    }
}
