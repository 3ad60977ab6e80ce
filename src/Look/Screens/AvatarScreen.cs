namespace Corvanta.Look.Screens;

/// <summary>Choosing an avatar on a big wheel.</summary>
public static class AvatarScreen
{
    /// <summary>Sky, sea and two tents on the beach.</summary>
    public static void Seaside(SKCanvas c)
    {
        Backdrop.Sky(c, "#6FBDB8", "#DDEBD2", 900);
        Props.Sun(c, 250, 190, 76);
        Props.Cloud(c, 1660, 180, .95f);
        Props.Cloud(c, 470, 250, .52f);
        c.Thread(1556, -20, 326);
        Folk.Bird(c, 1556, 400, .62f, Colour.Cream, "fly", Tone(Colour.Teal, -.1f), 0, false, 5, -.6f);
        c.Thread(1800, -20, 380);
        Folk.Bird(c, 1800, 464, .78f, Colour.Cream, "fly", Tone(Colour.Teal, -.1f), 0, true, -5, .6f);
        c.Torn(
            Backdrop.HillShape(170, 822, 510, 814, 890, 824, 1310, 812, 1690, 822),
            "#3F9A98",
            8,
            8,
            (q, b) =>
            {
                for (int i = 0; i < 44; i++)
                    q.Ink(D($"M{i * 91 % 1900} {860 + i * 37 % 120} q15 -9 30 0 q15 9 30 0"), Colour.Egg, 4, .6f);
            }
        );
        foreach (var (x, y, s) in new[] { (470f, 1010f, .86f), (1600f, 990f, .92f) })
            Props.Tent(c, x, y, s);
        c.Torn(
            Backdrop.HillShape(200, 1000, 600, 980, 1000, 1000, 1400, 975, 1750, 1000),
            "#F0D3A0",
            10,
            8,
            Dots(Colour.Kraft, 3, 40, .5f)
        );
    }
}
