using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Forest
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#CFE0CC", "#F3E6D2", "#4F5C9C", "#9AA7C6");
        if (Night)
        {
            NightStars(c, x, w);
            FullMoon(c, 1090, 330, 80);
        }
        else
        {
            foreach (var (r, a) in new[] { (330f, .3f), (240f, .45f), (160f, .8f) })
                c.Cut(Scallop(1130, 330, r, 18, .02f), Mix("#F6E9C6", Colour.Marigold, a * .5f), 6);
        }
    }

    /// <summary>Trunks in the mist instead of mountains.</summary>
    static void Hills(SKCanvas c, float x, float w)
    {
        for (int L = 0; L < 3; L++)
        {
            string col =
                L == 0 ? "#C4CFC9"
                : L == 1 ? "#A3BFB2"
                : "#7FA893";
            float xx = x * (1 + L * .35f);
            foreach (var (i, at) in Along(xx, w, 18 - L * 4))
            {
                float h = Rise(i * 977, 1, 31 + L, 410);
                float u = at + h * 50;
                float t = 26 + L * 10 + 9 * h;
                float top = 120 + L * 70 + 150 * Rise(i * 613, 1, 3 + L, 300);
                if ((i & 3) == 3)
                {
                    c.Cut(
                        D($"M{u - t * .5f} 900 L{u - t * .34f} -30 H{u + t * .34f} L{u + t * .5f} 900Z"),
                        col,
                        6,
                        Wood(Tone(col, -.3f), 13, .2f, true)
                    );
                    continue;
                }
                c.Cut(
                    D($"M{u - t * .4f} 900 L{u - t * .2f} {top + 60} H{u + t * .2f} L{u + t * .4f} 900Z"),
                    Tone(col, -.12f),
                    5
                );
                float q = 78 + L * 26 + 20 * h;
                c.Cut(
                    (i & 1) == 0
                        ? Leafy(u, top + 60, q, q * 1.25f, 8, i & 15)
                        : D(
                            $"M{u} {top - q * 1.5f} C{u + q * .7f} {top - q * .3f} {u + q * .75f} {top + q} {u + q * .3f} {top + q * 1.7f} Q{u} {top + q * 1.95f} {u - q * .3f} {top + q * 1.7f} C{u - q * .75f} {top + q} {u - q * .7f} {top - q * .3f} {u} {top - q * 1.5f}Z"
                        ),
                    col,
                    8,
                    Leaves(Tone(col, .35f), 44, .35f)
                );
            }
            c.TornWide(Ridge(xx, w, 640 + L * 46, 26, 40 + L, 400), Tone(col, .18f), 8, 7);
        }
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 800, 34, 61, 420), Tone(Colour.Leaf, .08f), 12, 8, Leaves(Colour.Moss, 52, .35f));
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 1010, 44, 67, 460), Tone(Colour.Moss, -.04f), 14, 9, Leaves(Colour.Pine, 56, .35f));
    }

    static void Frame(SKCanvas c, float w)
    {
        LeafFrame(c, w, "#1F3F4A", "#2A2A4C");
        Props.Fern(c, 200, 1290, .8f, 30, "#1F3F4A", 12);
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            Props.Tree(
                c,
                0,
                0,
                .86f + i % 3 * .1f,
                i % 2 == 0 ? Tone(Colour.Moss, .1f) : Tone(Colour.Leaf, -.08f),
                i % 2 * 2
            );
            return;
        }
        switch (i % 4)
        {
            case 0:
                Props.Flower(c, 0, 0, .9f, Colour.Lilac);
                Props.Flower(c, 34, 12, .75f, Colour.Cream);
                break;
            case 1:
                Props.Mushroom(c, 0, 0, .36f, i % 8 == 1 ? Colour.Coral : Colour.Marigold);
                break;
            case 2:
                for (int j = -2; j < 3; j++)
                    Props.Fern(c, 0, 8, .22f, j * 30, j % 2 == 0 ? Colour.Leaf : Colour.Moss, 5, 6);
                break;
            default:
                Props.Grass(c, 0, 0, .9f, Colour.Moss);
                break;
        }
    }
}
