using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Railway
{
    /// <summary>Rails and sleepers along the ground.</summary>
    public static void Track(SKCanvas c, float x0, float w, float y)
    {
        for (float u = -((x0 % 62) + 62) % 62 - 62; u < w + 62; u += 62)
            c.Cut(Poly(4, u, y + 2, u + 34, y + 2, u + 38, y + 24, u - 4, y + 24), Colour.Bark, 3);
        c.Cut(Box(-40, y - 2, w + 80, 11, 3), "#8C8AA8", 4, null, .3f);
    }

    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#7FB2D0", "#E6EEDC", "#3E4A8C", "#93A2CE", null, 600);
        Heaven(c, x, w, 560, 200, 62, Colour.Cream, 47, 170);
    }

    static void Hills(SKCanvas c, float x, float w)
    {
        c.TornWide(Peaks(x, w, 560, 300, 53, 230, 10), "#9FB4D6", 9, 34, null, "#FFFAF0");
        c.TornWide(
            Peaks(x * 1.25f + 500, w, 650, 230, 59, 260, 12),
            "#7E97C2",
            10,
            22,
            Stripes("#A9BCDC", 4, 30, 62, .3f),
            "#FFF6EA"
        );
        float xx = x * 1.6f;
        c.TornWide(Ridge(xx, w, 690, 70, 91, 360), "#6FA08E", 10, 7, Leaves("#8FBBA2", 44, .4f));
        foreach (var (i, at) in Along(xx, w, 45))
            if ((i * 5 + 1) % 7 > 2)
            {
                float u = at + i * 37 % 30;
                Props.Tree(
                    c,
                    u,
                    706 + Rise(u + xx, 70, 91, 360) + i * 17 % 26,
                    .24f + i * 29 % 13 * .011f,
                    "#4F8478",
                    1,
                    "#7A6F86"
                );
            }
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 790, 40, 93, 430), "#8DB567", 12, 8, Leaves(Colour.Moss, 50, .35f));
        Track(c, x, w, 920);
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 1016, 44, 97, 480), Tone(Colour.Moss, .02f), 14, 9, Leaves(Colour.Pine, 56, .35f));
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (
            var (u, s, k) in new[]
            {
                (30f, 1.5f, "#1F3F4A"),
                (170f, 1f, "#2A2A4C"),
                (w - 20, 1.6f, "#2A2A4C"),
                (w - 170, 1.05f, "#1F3F4A"),
            }
        )
            using (c.At(u, 1290, s))
            {
                for (int i = 0; i < 4; i++)
                {
                    float v = -i * 52;
                    c.Cut(Poly(8, -104 + i * 20, v, 0, v + 18, 104 - i * 20, v, 2, v - 96), Tone(k, i * .035f), 9);
                }
            }
        LeafFrameTop(c, w);
    }

    static void LeafFrameTop(SKCanvas c, float w)
    {
        Props.Fern(c, -30, -50, .95f, 132, "#1F3F4A", 12);
        Props.Fern(c, w + 30, -50, 1.05f, 226, "#2A2A4C", 12);
        Props.Fern(c, w - 60, -70, .8f, 196, "#1F3F4A", 12);
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            for (int j = 0; j < 3; j++)
                Props.Tree(
                    c,
                    -60 + j * 58,
                    j % 2 * 10,
                    .56f + (i + j) % 3 * .14f,
                    j == 1 ? Colour.Moss : Colour.Pine,
                    1
                );
            return;
        }
        switch (i % 4)
        {
            case 0:
                Props.Flower(c, 0, 0, 1, Colour.Lilac);
                Props.Flower(c, 32, 10, .8f, Colour.Cream);
                break;
            case 1:
                Props.Tree(c, 0, 0, .42f, Colour.Pine, 1);
                break;
            case 2:
                Props.Grass(c, 0, 0, 1, Colour.Moss);
                break;
            default:
                c.Cut(Poly(9, -40, 4, -26, -26, 14, -34, 38, 4), "#9AA0BF", 5, Flecks(Colour.Cream, 14, 4));
                break;
        }
    }
}
