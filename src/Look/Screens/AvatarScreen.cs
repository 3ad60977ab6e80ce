namespace Corvanta.Look.Screens;

/// <summary>Choosing an avatar on a big wheel.</summary>
public static class AvatarScreen
{
    /// <summary>Big wheel with n places; `place(i, x, y)` draws what hangs in each, `turn` in degrees.</summary>
    public static void BigWheel(
        SKCanvas c,
        float x,
        float y,
        float r,
        int n,
        float turn,
        float foot,
        Action<int, float, float> place,
        string rim = Colour.Cream
    )
    {
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Strip(Line(x, y, x + k * r * .56f, foot), 32, false),
                Colour.Marigold,
                9,
                Stripes(Colour.Coral, 14, 44, 90, .6f)
            );
        SKPoint P(int i, float q)
        {
            float t = (turn + i * 360f / n - 90) / 57.296f;
            return new(x + MathF.Cos(t) * q, y + MathF.Sin(t) * q);
        }
        for (int i = 0; i < n; i++)
        {
            var a = P(i, r);
            Cut(c, Strip(Line(x, y, a.X, a.Y), 9), i % 2 == 0 ? rim : Colour.Rose, 5, null, .4f);
        }
        Cut(c, Minus(Oval(x, y, r * .74f), Oval(x, y, r * .705f)), Colour.Marigold, 5);
        Cut(c, Minus(Oval(x, y, r + 15), Oval(x, y, r - 13)), rim, 9, Stripes(Colour.Coral, 12, 40, 45, .55f));
        for (int i = 0; i < n; i++)
        {
            var b = P(i, r * .72f);
            var o = (i + .5f);
            Fill(c, Oval(b.X, b.Y, 17), "#FFE6A0", .5f, 8);
            Cut(c, Oval(b.X, b.Y, 10), "#FFF0BE", 2, null, 0);
        }
        for (int i = 0; i < n; i++)
        {
            var a = P(i, r);
            place(i, a.X, a.Y);
            Brad(c, a.X, a.Y, 9);
        }
    }

    /// <summary>Paper balloon on a stick from (hx, hy).</summary>
    public static void Balloon(
        SKCanvas c,
        float x,
        float y,
        float r,
        string col,
        float hx,
        float hy,
        bool chosen = false
    )
    {
        Cut(c, Strip(Line(x, y + r, hx, hy), 6), Colour.Kraft, 5);
        if (chosen)
            Cut(c, Scallop(x, y, r * 1.2f, 18, .04f), Colour.Cream, 8);
        Cut(
            c,
            Blob(
                $"{x} {y - r}, {x + r * .8f} {y - r * .62f}, {x + r * .96f} {y + r * .06f}, "
                    + $"{x + r * .52f} {y + r * .78f}, {x} {y + r}, {x - r * .52f} {y + r * .78f}, "
                    + $"{x - r * .96f} {y + r * .06f}, {x - r * .8f} {y - r * .62f}"
            ),
            col,
            8,
            Stripes(Tone(col, .25f), r * .22f, r * .55f, 0, .45f)
        );
        Cut(c, Poly(3, x - 13, y + r + 15, x, y + r - 5, x + 13, y + r + 15), Tone(col, -.2f), 2);
        Fill(c, Oval(x - r * .36f, y - r * .44f, r * .16f, r * .24f), Colour.Cream, .55f);
        if (chosen)
        {
            c.Save();
            c.Translate(x, y);
            c.Scale(r / 74);
            Signs.Check(c);
            c.Restore();
        }
    }

    /// <summary>Sky, sea and two tents on the beach.</summary>
    public static void Seaside(SKCanvas c)
    {
        Backdrop.Sky(c, "#6FBDB8", "#DDEBD2", 900);
        Props.Sun(c, 250, 190, 76);
        Props.Cloud(c, 1660, 180, .95f);
        Props.Cloud(c, 470, 250, .52f);
        Thread(c, 1556, -20, 326);
        Folk.Bird(c, 1556, 400, .62f, Colour.Cream, "fly", Tone(Colour.Teal, -.1f), 0, false, 5, -.6f);
        Thread(c, 1800, -20, 380);
        Folk.Bird(c, 1800, 464, .78f, Colour.Cream, "fly", Tone(Colour.Teal, -.1f), 0, true, -5, .6f);
        Craft.Torn(
            c,
            Backdrop.HillShape(170, 822, 510, 814, 890, 824, 1310, 812, 1690, 822),
            "#3F9A98",
            8,
            8,
            (q, b) =>
            {
                for (int i = 0; i < 44; i++)
                    Ink(q, D($"M{i * 91 % 1900} {860 + i * 37 % 120} q15 -9 30 0 q15 9 30 0"), Colour.Egg, 4, .6f);
            }
        );
        foreach (var (x, y, s) in new[] { (470f, 1010f, .86f), (1600f, 990f, .92f) })
            Props.Tent(c, x, y, s);
        Craft.Torn(
            c,
            Backdrop.HillShape(200, 1000, 600, 980, 1000, 1000, 1400, 975, 1750, 1000),
            "#F0D3A0",
            10,
            8,
            Dots(Colour.Kraft, 3, 40, .5f)
        );
    }

    /// <summary>
    /// Seaside fair: sixteen cabins turn, the chosen one looks out of the hub, four balloons change its colour.
    /// turquoise seaside. Wheel turns, cabins stay upright; the chosen one pops into the hub; balloons recolour
    /// it.
    /// </summary>
    [Picture("screens/avatars")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        string[] k = [Colour.Teal, Colour.Marigold, Colour.Coral, Colour.Lilac];
        Seaside(c);
        float wx = 985;
        float wy = 545;
        float R = 448;
        Ground(c, wx - 250, 1136, 160);
        Ground(c, wx + 250, 1136, 160);
        BigWheel(
            c,
            wx,
            wy,
            R,
            16,
            0,
            1136,
            (i, x, y) =>
            {
                Cut(c, Strip(Line(x, y, x, y + 30), 14), Colour.Bark, 3);
                int id = i / 2 + (i % 2) * 8;
                Folk.Avatar(c, x, y + 66, 65, id, k[(i + i / 4) % 4], null, id == 14 ? Colour.Marigold : null);
            }
        );
        Cut(c, Scallop(wx, wy, 236, 22, .035f), Colour.Coral, 14, Dots(Colour.Marigold, 5, 32, .7f));
        Folk.Avatar(c, wx, wy, 176, 14, Colour.Teal, new Pose { Mouth = "open", Eyes = "happy" });
        // balloon seller
        Craft.Torn(
            c,
            Backdrop.HillShape(200, 1130, 600, 1122, 1000, 1134, 1400, 1118, 1750, 1130),
            "#E2B277",
            12,
            8,
            Dots(Colour.Bark, 3, 44, .3f)
        );
        float hx = 322;
        float hy = 1016;
        Balloon(c, 112, 520, 80, k[0], hx, hy, true);
        Balloon(c, 302, 440, 80, k[1], hx, hy);
        Balloon(c, 150, 730, 80, k[2], hx, hy);
        Balloon(c, 352, 640, 80, k[3], hx, hy);
        Ground(c, 210, 1150, 210);
        Bots.Front.Draw(
            c,
            206,
            1150,
            1.1f,
            new Pose
            {
                Shell = Colour.Marigold,
                Costume = "party",
                Mouth = "open",
                Lx = .7f,
                Ly = -.4f,
            }
                .Turn("armR", -112)
                .Turn("armL", 20)
        );
        Ground(c, 1766, 1150, 170);
        Cut(c, Box(1752, 960, 28, 194, 6), Colour.Kraft, 8, Wood(Colour.Bark, 7, .4f, true));
        Controls.Round(c, 1766, 880, 122, Colour.Coral, Signs.Check);
        Ground(c, 1580, 1150, 130);
        Rurizu.Front.Draw(
            c,
            1580,
            1150,
            .9f,
            new Pose
            {
                Eyes = "open",
                Mouth = "smile",
                Lx = -.8f,
                Ly = -.6f,
            }.Turn("armL", 96)
        );
        string f1 = "#1F3F4A";
        string f2 = "#2A2A4C";
        Props.BigLeaf(c, -30, 1270, .62f, 40, f1);
        Props.Fern(c, 1905, 1290, .8f, -12, f2, 12);
        Props.BigLeaf(c, 1960, 1270, .7f, -44, f1);
        LampLight(c, W, H, .46f, .3f, 1.05f);
    }
}
