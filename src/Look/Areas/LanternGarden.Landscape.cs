using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class LanternGarden
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#4D5596", "#C59CB6", "#3F4684", "#7F83BE", null, 660);
        NightStars(c, x, w, 31);
        if (Night)
            FullMoon(c, 1350, 240, 92);
        else
        {
            c.Thread(1350, -40, 170);
            c.Cut(Minus(Oval(1350, 240, 86), Oval(1388, 214, 72)), "#FFE9B0", 9);
        }
        for (int i = (int)(x / 520); i * 520 < x + w; i++)
        {
            float u = i * 520 + 250 - x;
            if (MathF.Abs(u - 1350) > 240)
                Props.Cloud(c, u, 290 + 60 * Rise(i * 99, 1, 3, 77), .8f, -40, Night ? "#8E8BC4" : "#B89CC6");
        }
    }

    static void Hills(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 560, 110, 61, 300), "#8C85BC", 9, 8);
        float xx = x * 1.3f;
        foreach (var (i, at) in Along(xx, w, 21))
        {
            float u = at + i * 53 % 50;
            float r = 60 + 34 * Rise(i * 313, 1.3f, 2, 200);
            if (i % 3 == 0)
                c.Cut(
                    D(
                        $"M{u} {700 - r * 5} C{u + r * .7f} {700 - r * 3} {u + r * .6f} {700 - r} {u + r * .3f} 720 H{u - r * .3f} C{u - r * .6f} {700 - r} {u - r * .7f} {700 - r * 3} {u} {700 - r * 5}Z"
                    ),
                    "#55749A",
                    7,
                    Leaves("#7C96B4", 30, .3f)
                );
            else
                c.Cut(
                    Leafy(u, 650, r * 1.3f, r * 1.2f, 8, i & 7),
                    i % 2 == 0 ? "#62809F" : "#6A78A6",
                    7,
                    Leaves("#8FA5C0", 34, .3f)
                );
        }
        c.TornWide(Ridge(xx, w, 690, 30, 67, 400), "#4D7A8A", 10, 7);
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 806, 44, 71, 420), "#3F7478", 12, 8, Leaves("#2F5F6A", 50, .4f));
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 1010, 44, 73, 470), "#2F5F6A", 14, 9, Leaves("#254D5E", 56, .4f));
    }

    static void Frame(SKCanvas c, float w)
    {
        LeafFrame(c, w, "#1C3145", "#262650", false);
        foreach (var (u, v, l, n) in new[] { (-10f, -60f, 260f, 3), (w - 240, -60f, 230f, 4) })
            for (int i = 0; i < n; i++)
            {
                float X = u + i * 78 + 20;
                float L = l - Math.Abs(i - 1) * 70;
                c.Cut(Strip(D($"M{X} -40 Q{X + 16} {L * .5f} {X - 6} {L}"), 6), "#262650", 6);
                for (int j = 0; j < 8; j++)
                    c.Cut(
                        Move(D("M0 0 Q26 -14 40 8 Q16 20 0 0Z"), X + 6, -20 + j * L / 8, 1, j % 2 == 0 ? 40 : 140),
                        j % 2 == 0 ? "#1C3145" : "#262650",
                        6
                    );
            }
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            Props.Tree(c, 0, 0, .9f + i % 3 * .1f, i % 2 == 0 ? "#4C7F94" : "#5E6FA6", i % 2 == 0 ? 2 : 0, "#4A4468");
            return;
        }
        switch (i % 3)
        {
            case 0:
                c.Cut(Box(-4, -74, 8, 76, 3), "#3A3A66", 3);
                Lamp(c, 0, -92, 20, Colour.Marigold, -92, 1);
                break;
            case 1:
                foreach (
                    var (a, b, h) in new[]
                    {
                        (0f, 0f, Colour.Cream),
                        (32f, 10f, Colour.Lilac),
                        (-28f, 12f, Colour.Rose),
                    }
                )
                    Props.Flower(c, a, b, .9f, h);
                break;
            default:
                Props.Grass(c, 0, 0, 1.1f, "#3E7F80");
                break;
        }
    }
}
