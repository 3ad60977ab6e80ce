using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Harbour
{
    /// <summary>A torn strip of water in front of floating things.</summary>
    public static void Wash(SKCanvas c, float x, float y, float w, string col = "#3E8288")
    {
        using var p = new SKPathBuilder();
        p.MoveTo(x - w / 2, y + 26);
        for (float u = x - w / 2; u < x + w / 2 - 4; u += w / 6)
            p.QuadTo(u + w / 12, y - 22, u + w / 6, y - 2);
        p.QuadTo(x + w / 2 + 10, y + 20, x + w / 2 - 20, y + 26);
        p.Close();
        c.TornWide(p.Detach(), col, 5, 5, null, "#F4EEDF");
    }

    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#E58F84", "#FBD9A6", "#414688", "#A58BB8", null, 580);
        Heaven(c, x, w, 1180, 330, 84, "#F8D9C6", 57, 210);
    }

    static void Hills(SKCanvas c, float x, float w)
    {
        c.TornWide(Ridge(x, w, 486, 90, 101, 240), "#C795AE", 8, 7);
        foreach (var (i, u) in Along(x, w, 10))
            using (c.At(u + i * 97 % 140, 548, .7f))
            {
                string h = i % 2 == 0 ? "#B9748A" : "#D99A8C";
                c.Cut(D("M0 -120 Q54 -70 58 -14 H4Z"), "#F3D2B8", 4);
                c.Cut(D("M-6 -104 Q-40 -60 -44 -14 H-6Z"), "#E9BFAE", 4);
                c.Cut(D("M-62 -12 H74 L52 14 H-42Z"), h, 5);
            }
        string[] sea = ["#7FA6A4", "#5F9698", "#4A858B", "#3E7880"];
        for (int i = 0; i < 4; i++)
            c.TornWide(
                Water(x * (1 + i * .25f), w, 540 + i * 62, 28 - i * 5, 25),
                sea[i],
                8,
                5,
                Stripes(Colour.Cream, 3, 30, 90, .12f),
                "#F4E6D6"
            );
    }

    /// <summary>The quay: planks on stone, water in front.</summary>
    static void Mid(SKCanvas c, float x, float w)
    {
        c.Cut(Box(-40, 846, w + 80, 190, 0), "#A7868F", 10, SmallBricks("#C9A6A4", 92, 40, .6f), 0, 0);
        c.Cut(
            Box(-40, 812, w + 80, 52, 4),
            "#C99A78",
            10,
            (p, b) =>
            {
                for (float u = -60 - x % 74; u < w + 80; u += 74)
                    p.Ink(Line(u, 806, u - 10, 866), Colour.Bark, 4, .5f);
            },
            .5f,
            0
        );
        for (float u = -x % 330 + 120; u < w + 100; u += 330)
        {
            c.Cut(Box(u - 17, 850, 34, 196, 6), Colour.Bark, 6, Wood(Colour.Ink, 11, .35f, true));
        }
    }

    static void Land(SKCanvas c, float x, float w)
    {
        for (int i = 0; i < 2; i++)
            c.TornWide(
                Water(x, w, 1000 + i * 84, 18 - i * 4, 34),
                i == 0 ? "#357078" : "#2A5C68",
                12,
                7,
                Stripes(Colour.Egg, 4, 36, 90, .13f),
                "#F4E6D6"
            );
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (var (u, k, m) in new[] { (36f, "#2A2A4C", 1), (w - 36, "#1F3F4A", -1) })
        {
            c.Cut(Box(u - 44, 890, 88, 400, 12), k, 16, Wood(Tone(k, .3f), 17, .4f, true));
            c.Cut(Oval(u, 890, 46, 13), Tone(k, .14f), 5);
            foreach (float v in new[] { 950f, 974f, 998f })
                c.Cut(Strip(D($"M{u - 50} {v} Q{u} {v + 16} {u + 50} {v}"), 17), Tone(k, .2f), 5);
            c.Cut(Strip(D($"M{u + m * 40} 986 Q{u + m * 130} 1150 {u + m * 240} 1230"), 15), Tone(k, .2f), 10);
        }
        foreach (var (u, m) in new[] { (-20f, 1), (w + 20, -1) })
        {
            c.Cut(
                D($"M{u} -40 H{u + m * 240} Q{u + m * 90} 40 {u} 190Z"),
                "#1F3F4A",
                14,
                Stripes("#2F5663", 6, 40, m * 30, .5f)
            );
            c.Ink(D($"M{u + m * 240} -40 Q{u + m * 90} 40 {u} 190"), "#54506E", 9);
        }
    }

    static void Bit(SKCanvas c, int i)
    {
        if (i >= 100)
        {
            string[] h = [Colour.Coral, Colour.Cream, Colour.Teal];
            c.Cut(Box(-6, -330, 12, 334, 4), Colour.Kraft, 5);
            for (int j = 0; j < 3; j++)
                c.Cut(Poly(4, 4, -322 + j * 62, 78 - j * 8, -298 + j * 62, 4, -272 + j * 62), h[(i + j) % 3], 5);
            c.Cut(Box(-46, -44, 92, 48, 6), Tone(Colour.Kraft, .1f), 6, Wood(Colour.Bark, 14, .45f));
            return;
        }
        switch (i % 3)
        {
            case 0:
                Bird(c, 0, 0, i % 2 == 0 ? 1 : -1, Colour.Cream);
                break;
            case 1:
                c.Cut(Box(-17, -42, 34, 44, 6), "#3F5A78", 5);
                c.Cut(Box(-27, -50, 54, 17, 8), "#54708E", 4);
                break;
            default:
                for (int j = 0; j < 3; j++)
                    c.Cut(
                        Box(-34 + j * 3, -12 - j * 14, 68 - j * 6, 16, 8),
                        Tone(Colour.Sand, -j % 2 * .1f),
                        3,
                        Stripes(Colour.Kraft, 4, 14, 30, .6f)
                    );
                break;
        }
    }
}
