namespace Corvanta.Look.Classic.BunnyGarden;

/// <summary>Reference pictures of the bunny garden.</summary>
public static class BunnyGardenPictures
{
    internal static readonly string[] fur = ["#E8C9A0", "#B7A8B8", "#D99A6C"];

    static void Picket(SKCanvas c, float x0, float x1, float y, float h, string col)
    {
        foreach (float yy in new[] { y - h * .72f, y - h * .3f })
            Cut(c, Box(x0 - 20, yy, x1 - x0 + 40, 22, 4), Tone(col, -.12f), 5);
        int i = 0;
        for (float x = x0; x < x1; x += 64, i++)
            Cut(
                c,
                Poly(
                    6,
                    $"{x} {y}, {x + 2} {y - h - i * 37 % 13}, {x + 24} {y - h - 26 - i * 37 % 13}, "
                        + $"{x + 46} {y - h - i * 37 % 13}, {x + 48} {y}"
                ),
                i % 3 == 1 ? Tone(col, .14f) : col,
                6,
                Wood(Colour.Kraft, 10, .22f, true)
            );
    }

    /// <summary>Colours: dusty rose, olive. Moves: Doors swing; chosen packet hops out.</summary>
    [Picture("classic/bunny-seeds")]
    public static void SeedShed(SKCanvas c)
    { // dusty rose morning, olive shed
        Backdrop.Sky(c, "#F2CDB8", "#F8E6C8", 800);
        Backdrop.Hills(c, "#D8C59A", 8, 8, Leaves("#C4B07F", 50, .4f), 700, 620, 660, 600, 650, 610, 690);
        Props.Cloud(c, 250, 330, .9f, -40, "#FBE8D8");
        Props.Tree(c, 150, 880, 1.2f, "#A9A86A", 0, "#9A7A62");
        Props.Tree(c, 1800, 870, 1.1f, "#A9A86A", 2, "#9A7A62");
        Backdrop.Hills(c, "#93A05E", 12, 9, Leaves("#7F8E4E", 56, .5f), 930, 910, 930, 900, 930, 910, 940);
        GardenParts.Shed(c, 1060, 1060, 1f, 5);
        Ground(c, 330, 1096, 320);
        GardenParts.Bunny.Draw(
            c,
            330,
            1096,
            1.42f,
            new Pose
            {
                Shell = fur[1],
                Mouth = "open",
                Eyes = "wide",
                Lx = .9f,
                Ly = -.3f,
            }
                .Turn("armL", -34)
                .Turn("armR", 30)
                .Turn("head", 4)
                .Turn("earL", 6)
        );
        foreach (var (x, y, s) in new[] { (1700f, 1090f, 1f), (1814f, 1110f, .8f) })
            At(
                c,
                x,
                y,
                s,
                () =>
                {
                    Ground(c, 0, 0, 130);
                    GardenParts.Veg(c, s == 1 ? 4 : 2, 3, 0, -84, 1.1f);
                    Cut(c, Poly(6, -58, -96, 58, -96, 44, 0, -44, 0), "#C9694A", 7, Stripes("#D98363", 6, 26, 90, .5f));
                    Cut(c, Box(-66, -112, 132, 30, 8), "#D98363", 5);
                }
            );
        Backdrop.DarkLeaves(c, 1, "#3E4A3C", "#2A2A4C");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .4f, .2f, .8f);
    }

    /// <summary>Colours: cocoa, mint. Moves: Sprout follows Rows; can pours; plants grow by stage.</summary>
    [Picture("classic/bunny-garden")]
    public static void Bed(SKCanvas c)
    {
        Backdrop.Sky(c, "#BEE0D6", "#E9F0CB", 500);
        Backdrop.Hills(c, "#CFE0B0", 8, 7, Leaves("#A9C98E", 50, .4f), 280, 220, 260, 200, 250, 220, 270);
        foreach (var (x, s, k) in new[] { (330f, .74f, 0), (560f, .56f, 2), (1080f, .62f, 0), (1200f, .5f, 2) })
            Props.Tree(c, x, 310, s, "#A8C99A", k, "#B79A86");
        Picket(c, -20, 1960, 396, 140, Colour.Cream);
        Props.Bush(c, 900, 404, .62f, Colour.Leaf);
        Props.Bush(c, 330, 412, .74f, Colour.Leaf);
        Props.Cloud(c, 700, 150, .8f);
        // the bed with its board
        TornWide(
            c,
            Blob(-120, 440, 200, 408, 700, 420, 1200, 404, 1700, 420, 2040, 410, 2040, 1300, -120, 1300),
            "#7A4B3C",
            16,
            10,
            Both(Flecks("#A06A4E", 700, 7), Flecks("#5E3730", 500, 8, 9)),
            "#C59A72"
        );
        for (int i = 0; i < 5; i++)
        {
            var r = Strip(Line(-60, 520 + i * 136, 500, 506 + i * 136, 1200, 520 + i * 136, 1980, 508 + i * 136), 26);
            Fill(c, Move(r, 0, 9), "#4E2C2E", .3f, 5);
            Fill(c, r, "#97614A", .34f, 4);
        }
        Ground(c, 1590, 668, 270);
        GardenParts.Bunny.Draw(
            c,
            1590,
            668,
            1.26f,
            new Pose
            {
                Shell = fur[0],
                Costume = "spots",
                Mouth = "open",
                Lx = -.9f,
                Ly = .8f,
            }
                .Turn("armL", 70)
                .Turn("armR", -96)
                .Turn("head", -6)
                .Turn("earL", -4)
        );
        var tip = GardenParts.Rows(c, "sun", 880, 978, 316, 1.3f, 5);
        Cut(c, Box(-20, 1096, 1960, 140, 4), Colour.Kraft, 15, Wood(Colour.Bark, 17, .45f));
        foreach (float x in new[] { 300f, 960f, 1620f })
        {
            Cut(c, Box(x - 36, 1070, 72, 170, 8), Tone(Colour.Kraft, -.14f), 8, Wood(Colour.Bark, 12, .4f, true));
            Brad(c, x, 1110, 8);
            Brad(c, x, 1170, 8);
        }
        GardenParts.Sprout(c, tip.X, tip.Y, 1.25f, new Pose { Eyes = "happy", Mouth = "open" });
        Cut(c, Box(141, 640, 18, 330, 4), Colour.Kraft, 6, Wood(Colour.Bark, 6, .4f, true));
        GardenParts.Packet(c, 5, 152, 580, .96f, -5);
        Cut(c, Oval(150, 968, 58, 18), "#5E3730", 3, null, 1.4f);
        Ground(c, 1690, 1056, 190, .4f);
        GardenParts.Can(c, 1690, 996, 1.04f);
        Backdrop.DarkLeaves(c, 1);
        Props.BigLeaf(c, 1950, 1250, .8f, -34, "#1F3F4A");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .3f, .16f, .9f);
    }

    /// <summary>Colours: sienna, butter. Moves: Card slides into the horn; spark runs along the wire.</summary>
    [Picture("classic/bunny-card")]
    public static void SoundCard(SKCanvas c)
    {
        float W = 1920;
        Cut(
            c,
            Box(-20, -20, W + 40, 1240, 0),
            "#A8604A",
            0,
            Both(Flecks("#C98362", 900, 10), Flecks("#7F4238", 700, 12, 5)),
            0,
            .7f
        );
        foreach (
            var (x, y, r) in new[] { (70f, 560f, 44f), (1880f, 1110f, 52f), (470f, 1130f, 38f), (1250f, 1150f, 30f) }
        )
            Cut(
                c,
                Blob(
                    $"{x - r} {y}, {x - r * .4f} {y - r * .8f}, {x + r * .7f} {y - r * .6f}, "
                        + $"{x + r} {y + r * .2f}, {x + r * .2f} {y + r * .7f}"
                ),
                "#C99B7E",
                5,
                Flecks(Colour.Cream, 12, 5)
            );
        // the parlour
        Hole(
            c,
            Blob(960, 200, 1300, 240, 1440, 500, 1400, 880, 1180, 1080, 740, 1080, 500, 900, 440, 520, 590, 240),
            "#F6CF8E",
            26,
            () =>
            {
                Stripes("#F2BD74", 30, 76, 0, .5f)(c, new SKRect(400, 150, 1500, 1100));
                Cut(c, Box(300, 990, 1300, 300, 0), "#8A4A3C", 10, Stripes("#733A34", 5, 90, 90, .5f));
                Cut(c, Oval(960, 1040, 380, 34), Colour.Teal, 4, Dots(Colour.Cream, 5, 36, .6f));
                Thread(c, 818, 180, 420);
                Thread(c, 1110, 180, 420);
            }
        );
        // carrots seen from below, their leaves stand in the grass
        void Carrot(float x, float s, float r) =>
            At(
                c,
                x,
                168,
                s,
                r,
                () =>
                {
                    Cut(
                        c,
                        Blob(-42, -8, -20, -34, 20, -34, 42, -8, 26, 70, 6, 146, -4, 146, -24, 70),
                        "#E8823C",
                        8,
                        (k, b) =>
                        {
                            foreach (
                                var (u, v, l) in new[]
                                {
                                    (-34f, 14f, 26f),
                                    (8f, 34f, 24f),
                                    (-26f, 62f, 20f),
                                    (2f, 92f, 14f),
                                }
                            )
                                Ink(k, D($"M{u} {v} q{l * .5f} 6 {l} 0"), "#B8562C", 5, .6f);
                        }
                    );
                }
            );
        Carrot(300, 1f, 6);
        Carrot(1404, .9f, -7);
        Carrot(1536, 1.08f, 5);
        TornWide(
            c,
            Blob(-120, -60, 2040, -60, 2040, 140, 1700, 166, 1300, 142, 960, 160, 600, 138, 260, 162, -120, 140),
            Colour.Leaf,
            14,
            0,
            Leaves(Colour.Moss, 40, .5f)
        );
        foreach (var (x, s) in new[] { (300f, 1f), (1404f, .9f), (1536f, 1.08f) })
        foreach (float r in new[] { -34f, 32f, -12f, 13f })
            Cut(
                c,
                Move(D("M-5 6 C-20 -30 -16 -90 0 -112 C16 -90 20 -30 5 6Z"), x, 146, s, r),
                MathF.Abs(r) > 20 ? Colour.Moss : Tone(Colour.Leaf, .24f),
                4,
                Stripes(Colour.Pine, 3, 12, 60, .3f)
            );
        // wire and lights: the spark runs from the horn past the lights to the gallery
        var wire = D(
            "M146 480 V330 Q146 262 220 262 H1630 Q1700 262 1700 330 V770 Q1700 812 1740 812 Q1800 812 1800 860"
        );
        Ink(c, Move(wire, 4, 8), "#23163A", 9, .25f);
        Ink(c, wire, "#4B2C33", 10);
        Ink(c, wire, Colour.Marigold, 3, .8f);
        for (int i = 0; i < 4; i++)
            SoundCardParts.Bulb(
                c,
                744 + i * 146,
                318,
                .98f,
                i == 0 ? 1
                    : i == 1 ? 2
                    : 0
            );
        Cut(c, Star(560, 262, 40, 8, .4f, 10, 2), Colour.Cream, 4);
        Cut(c, Star(560, 262, 23, 8, .4f, 10, 2), Colour.Marigold, 2);
        SoundCardParts.Funnel(c, 448, 700, 1.02f);
        SoundCardParts.Card(c, "sun", ["s", "u", "n"], 985, 682, .86f, 2, Colour.Coral, true, -1.2f);
        foreach (
            var (x, y, p, t, r) in new[]
            {
                (1600f, 470f, "cat", "cat", -3f),
                (1796f, 484f, "", "", 2f),
                (1604f, 692f, "", "", 2f),
                (1800f, 704f, "", "", -2f),
            }
        )
            SoundCardParts.PictureFrame(c, x, y, .94f, p, t, Colour.Coral, r);
        SoundCardParts.Power(c, 1800, 914, 82);
        void Burrow(float x, float y, Action f)
        {
            Cut(c, Oval(x, y, 160, 152), "#C98362", 6);
            Hole(c, Oval(x, y, 140, 132), "#4B2C33", 16, f);
        }
        Burrow(
            206,
            1034,
            () =>
                GardenParts.Bunny.Draw(
                    c,
                    206,
                    1258,
                    1.06f,
                    new Pose
                    {
                        Shell = "#E9B7A0",
                        Costume = "mrs",
                        Mouth = "open",
                        Lx = .7f,
                    }
                        .Turn("armR", -110)
                        .Turn("earR", 10)
                )
        );
        Burrow(
            1540,
            1030,
            () =>
                GardenParts.Bunny.Draw(
                    c,
                    1540,
                    1254,
                    1.06f,
                    new Pose
                    {
                        Shell = fur[1],
                        Costume = "mr",
                        Mouth = "smile",
                        Lx = -.7f,
                    }.Turn("armL", 110)
                )
        );
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .4f, .3f, .9f);
    }
}
