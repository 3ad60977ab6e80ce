/*
 * Paints the seashore backdrop in layers of cut and torn paper, with framing leaves and small
 * decorations. World passes these methods to its AreaTheme as delegates, so their signatures must
 * keep fitting it. Sky, Hills, Mid and Land take a horizontal offset and a width, Frame just a
 * width, and Bit draws around the canvas origin from an index. They keep no state, and within a
 * method later cuts cover earlier ones.
 */
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Seashore
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#A8D6D2", "#FBE9CF", "#46569E", "#B7A3C9", null, 560);
        Heaven(c, x, w, 1400, 210, 78, Colour.Cream, 8, 210);
    }

    /// <summary>Sea in torn strips, islands far out.</summary>
    static void Hills(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 505, 60, 12, 260), "#C9C3DC", 7, 6);
        string[] sea = ["#A5D3CF", "#86C3C2", "#63ABAF", "#A9DAD3"];
        // Strips run from far to near, each lower than the last and covering its foot. The factor
        // on x grows from 1 to 1.75, so nearer water slides faster: x = 100 becomes 100, 125, 150
        // and 175.
        for (int i = 0; i < 4; i++)
            c.TornWide(
                Water(x * (1 + i * .25f), w, 520 + i * 52, 23 - i * 3, 21),
                sea[i],
                7,
                5,
                Stripes(Colour.Cream, 3, 26, 90, .16f),
                Colour.Cream
            );
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 752, 44, 21, 420), "#F5E6C6", 9, 12, Flecks(Colour.Kraft, 110, 3), Colour.Cream);
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(
            Ridge(x, w, 968, 40, 27, 480),
            Tone(Colour.Sand, -.03f),
            13,
            9,
            Both(Flecks(Colour.Kraft, 160, 4), Dots(Colour.Kraft, 3, 62, .3f))
        );
    }

    static void Frame(SKCanvas c, float w)
    {
        // Seven blades fan out from each root, 11 degrees apart around r. The middle tip is at
        // -330 and the outer ones at -228. Roots on the right are measured from w, so they follow
        // that edge.
        foreach (
            var (u, r, s, k) in new[]
            {
                (-10f, 16f, 1.1f, 0),
                (90f, 34f, .8f, 1),
                (w + 16, -18f, 1.15f, 0),
                (w - 90, -34f, .8f, 1),
            }
        )
            for (int i = -3; i <= 3; i++)
                using (c.At(u, 1250, s, r + i * 11))
                    c.Cut(
                        D($"M-9 0 Q-12 -150 {i * 8} {-330 + Math.Abs(i) * 34} Q14 -150 11 0Z"),
                        k == 0 ? "#1F3F4A" : "#2A2A4C",
                        9
                    );
        Props.BigLeaf(c, w + 40, -50, .9f, 214, "#1F3F4A");
        Props.BigLeaf(c, -50, -70, .9f, 142, "#2A2A4C");
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            // The index also rotates the colours: 100 % 3 is 1, so index 100 gives Marigold, Teal,
            // Coral.
            string[] h = [Colour.Coral, Colour.Marigold, Colour.Teal];
            for (int j = 0; j < 3; j++)
                Flag(c, -50 + j * 46, j % 2 * 8, 230 - j * 34, h[(i + j) % 3], 58, 8);
            Props.Grass(c, 6, 8, 1.2f, "#A9B27A");
            return;
        }
        switch (i % 4)
        {
            case 0:
                c.Cut(Star(0, 0, 26, 5, .5f, i * 17, 7), Colour.Coral, 4, Dots(Colour.Cream, 2.4f, 11));
                break;
            case 1:
                c.Cut(Scallop(0, 0, 20, 8, .1f), Colour.Rose, 4);
                c.Cut(Scallop(40, 12, 14, 7, .1f), Colour.Lilac, 4);
                break;
            case 2:
                Props.Grass(c, 0, 0, 1, "#A9B27A");
                break;
            default:
                c.Cut(Oval(0, 0, 25, 15), "#A79CBB", 4, Flecks(Colour.Cream, 12, 3));
                c.Cut(Oval(34, 8, 15, 10), "#C3B9D2", 3);
                break;
        }
    }
}
