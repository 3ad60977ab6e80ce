using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Village
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#F2CDB4", "#FBE8C8", "#4A4E93", "#B093BE", null, 620);
        Heaven(c, x, w, 1180, 230, 60, Colour.Cream, 17, 230);
    }

    /// <summary>Roofs behind roofs.</summary>
    static void Hills(SKCanvas c, float x, float w)
    {
        for (int L = 0; L < 2; L++)
        {
            int houses = 15 - L * 3;
            float g = Round / houses;
            string[] col = L == 0 ? ["#DDC3D0", "#E6CFC6", "#D2C6DC"] : ["#CFA9AE", "#E0B9A0", "#B9A9C4", "#A9BFB6"];
            string[] roof = L == 0 ? ["#C9AFC6", "#CFB4BC"] : ["#B77F83", "#8A9FA6", "#9C7FA0"];
            foreach (var (i, at) in Along(x * (1 + L * .5f), w, houses))
            {
                float u = at + 24 * Rise(i * 311, 1, 3 + L, 290);
                float h = 300 - L * 50 + 90 * Rise(i * 577, 1, 9 + L, 310);
                float b = 800 + L * 30;
                float W = g * 1.06f;
                int m = i % 4;
                string a = col[i % col.Length];
                string r = roof[i % roof.Length];
                using var _ = c.At(u, b);
                if (m == 1)
                    c.Cut(Box(W * .2f, -h - 110, 26, 110, 3), r, 4);
                c.Cut(
                    Poly(4, -W / 2, 10, -W / 2, -h, 0, -h - (m == 2 ? 20 : 92), W / 2, -h, W / 2, 10),
                    a,
                    8,
                    m % 2 == 0 ? Stripes(Colour.Cream, 5, 26, 0, .18f) : null
                );
                if (m == 2)
                    c.Cut(
                        D(
                            $"M{-W * .55f} {-h + 16} Q{-W * .3f} {-h - 96} 0 {-h - 100} Q{W * .3f} {-h - 96} {W * .55f} {-h + 16}Z"
                        ),
                        r,
                        6,
                        RoofTiles(Tone(r, -.25f), 26, .35f)
                    );
                else
                    c.Cut(Strip(D($"M{-W * .55f} {-h + 8} L0 {-h - 98} L{W * .55f} {-h + 8}"), 19), r, 5);
                for (int j = 0; j < 2; j++)
                    if ((i + j) % 3 != 0)
                    {
                        var p = Box(-W * .26f + j * W * .32f, -h + 44, W * .2f, 44, 3);
                        if (Night)
                            Lit(c, p, "#FFE3A0", 1, .8f);
                        else
                            c.Cut(p, "#FBE6BE", 1);
                    }
            }
        }
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.Cut(Box(-40, 812, w + 80, 480, 0), "#CFAE9F", 8, SmallBricks("#E7CDB9", 78, 36, .8f), 0, 0);
        c.Cut(Box(-40, 800, w + 80, 22, 3), "#EAD6C0", 6);
    }

    static void Land(SKCanvas c, float x, float w)
    {
        var p = Ridge(x, w, 1000, 14, 31, 700);
        c.Cut(p, "#A9808A", 12, SmallBricks("#C7A3A2", 104, 50, .8f), 0, 0);
        c.Cut(Strip(Cobbled(p), 20), "#DCC0B4", 5, null, 0);
    }

    static SKPath Cobbled(SKPath p)
    {
        using var o = new SKPathBuilder();
        using var m = new SKPathMeasure(p);
        bool first = true;
        for (float d = 0; d < m.Length; d += 30)
        {
            m.GetPosition(d, out var q);
            if (q.Y > 1100)
                break;
            if (first)
                o.MoveTo(q);
            else
                o.LineTo(q);
            first = false;
        }
        return o.Detach();
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (
            var (u, v, a, b, k, s) in new[]
            {
                (40f, 1190f, 150f, 90f, "#1F3F4A", 3),
                (230f, 1230f, 130f, 70f, "#2A2A4C", 5),
                (w - 60, 1180f, 160f, 100f, "#1F3F4A", 8),
                (w - 260, 1232f, 130f, 70f, "#2A2A4C", 2),
            }
        )
            c.Cut(Leafy(u, v, a, b, 10, s), k, 14, Leaves(Tone(k, .3f), 40, .4f));
        Props.Valance(c, w, n: (int)(w / 128));
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            Props.Tree(c, 0, -26, .9f, i % 2 == 0 ? Colour.Moss : Tone(Colour.Leaf, -.1f), i % 2 * 2);
            c.Cut(Box(-58, -40, 116, 44, 7), "#B9A9C4", 6, SmallBricks(Colour.Cream, 30, 16, .5f));
            return;
        }
        if (i % 3 == 0)
            Bird(c, 0, 0, i % 2 == 0 ? .9f : -.9f, Colour.Lilac);
        else
            Pot(c, 0, 0, 1, i % 2 == 0 ? Colour.Teal : Colour.Coral, i % 2 == 0 ? Colour.Coral : Colour.Marigold);
    }
}
