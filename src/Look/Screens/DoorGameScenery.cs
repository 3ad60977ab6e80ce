namespace Corvanta.Look.Screens;

/// <summary>A street of five doors. Behind each letter hangs a picture that begins with it.</summary>
public static class DoorGameScenery
{
    const float G = 985;

    record struct Spot(float X, float Y, float W, float H, string Colour, string Word);

    static readonly Spot[] spots =
    [
        new(196, G + 14, 214, 420, Colour.Coral, "duck"),
        new(546, G + 16, 214, 430, Colour.Teal, "fish"),
        new(980, G + 26, 300, 500, Colour.Lapis, "apple"),
        new(1394, G + 16, 214, 426, Colour.Marigold, "ball"),
        new(1736, G + 14, 214, 420, Colour.Moss, "egg"),
    ];

    /// <summary>The street, the valance, and for each word "front-", "back-", "pic-" and "word-". Doors pivot on their hinge.</summary>
    public static readonly Sheet Sheet = Make();

    static SKPath Arch(float x, float w, float h) =>
        D($"M{x} 0 V{-h + w * .42f} Q{x} {-h} {x + w / 2} {-h} Q{x + w} {-h} {x + w} {-h + w * .42f} V0Z");

    static Sheet Make()
    {
        var s = new Sheet("door-game");
        s.Add("street", Street, area: Sheet.WholeScreen);
        s.Add("valance", c => Props.Valance(c, 1920), area: new(0, 0, 1920, 124));
        foreach (var d in spots)
        {
            s.Add(
                "front-" + d.Word,
                c =>
                {
                    Cut(c, Arch(0, d.W, d.H), d.Colour, 3, Stripes(Tone(d.Colour, -.25f), 4, d.W / 5, 0, .55f));
                    Cut(c, Scallop(d.W / 2, -d.H * .57f, d.W * .42f, 16, .03f), Colour.Cream, 4);
                    Word(c, d.Word[..1], d.W / 2, -d.H * .57f + d.W * .2f, d.W * .74f);
                    Brad(c, d.W * .86f, -d.H * .2f, 11);
                },
                lift: 5
            );
            s.Add(
                "back-" + d.Word,
                c =>
                {
                    Cut(
                        c,
                        Arch(0, d.W, d.H),
                        Tone(d.Colour, -.18f),
                        3,
                        Stripes(Tone(d.Colour, -.4f), 4, d.W / 5, 0, .5f)
                    );
                    Brad(c, d.W * .86f, -d.H * .2f, 9);
                },
                lift: 9
            );
            s.Add(
                "pic-" + d.Word,
                c =>
                {
                    if (!Flat)
                        Thread(c, 0, -d.H * .42f, -d.W * .3f);
                    Sticker(c, d.Word, 0, 0, d.W * .74f, -4, 9);
                },
                area: SKRect.Create(-d.W * .5f, -d.H * .42f, d.W, d.H * .42f + d.W * .5f)
            );
            s.Add("word-" + d.Word, c => Label(c, d.Word, 0, 0, 108, 1, -1.2f, 12), lift: 8);
        }
        return s;
    }

    [Picture("screens/door-game")]
    internal static void Still(SKCanvas c)
    {
        const string open = "apple";
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(112));
        var still = new Tableau(c, Sheet, seconds: 2.5f);
        still.Prop("street");
        foreach (var door in spots)
        {
            var hinge = door.X - door.W / 2;
            if (door.Word == open)
            {
                still.Prop("pic-" + open, door.X, door.Y - door.H * .55f);
                still.Prop("back-" + open, new Matrix3x2(cos, sin * .13f, 0, 1, hinge, door.Y));
            }
            else
                still.Prop("front-" + door.Word, hinge, door.Y);
        }
        still.Prop("word-" + open, 986, G + 72);
        still.Actor(Bots.Front, 640, G + 128, 1.02f, "cheer", from: 1, "leaf chef");
        still.Actor(Animals.Frog, 1360, G + 130, .76f, "hop", from: 1);
        still.Prop("valance");
        FarCorner(c, 1920, 1200);
    }

    static void Cobbles(SKCanvas c, SKRect b)
    {
        float y = b.Top + 34;
        float h = 15;
        for (int j = 0; y < 1230; j++, y += h * 1.5f, h *= 1.2f)
        for (float x = -60 + j * 37 % 50; x < 1960; )
        {
            float w = h * (2.1f + .9f * MathF.Sin(x * .7f + j));
            Fill(c, Box(x, y + MathF.Sin(x) * 3, w, h, h * .45f), (int)(x + j) % 3 == 0 ? "#F9E2BC" : "#CFA07A", .6f);
            x += w + h * .5f;
        }
    }

    static void Street(SKCanvas c)
    {
        const float W = 1920;
        const float H = 1200;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#F4D9B4",
            0,
            (k, b) =>
            {
                using var q = SKShader.CreateLinearGradient(
                    new(0, 0),
                    new(0, 800),
                    [Rgb("#A9D3CB"), Rgb("#FBE3BC")],
                    SKShaderTileMode.Clamp
                );
                using var p = new SKPaint { Shader = q };
                k.DrawPaint(p);
            },
            0,
            .3f
        );
        Props.Cloud(c, 400, 240, .9f);
        Props.Cloud(c, 1560, 226, .78f);
        Props.Sun(c, 700, 236, 54);
        Torn(
            c,
            Blob(-80, 500, 200, 380, 520, 450, 900, 340, 1300, 440, 1640, 360, 2000, 450, 2000, 1300, -80, 1300),
            "#B9CFC4",
            8,
            8,
            Leaves("#8FB8A8", 60, .35f)
        );
        foreach (
            var (x, s, k) in new[]
            {
                (30f, 1.5f, 2),
                (372f, 1.2f, 1),
                (744f, 1.35f, 0),
                (1500f, 1.3f, 2),
                (1880f, 1.5f, 1),
            }
        )
            Props.Tree(c, x, G - 40, s * 1.25f, Tone(Colour.Moss, .2f), k);
        Props.House(c, 196, G, 330, 560, "#E9B58D", Colour.Teal, 0, Check(Colour.Cream, 44, .16f));
        Props.House(c, 546, G, 330, 610, "#A9C7BF", Colour.Coral, 1, Stripes(Colour.Cream, 10, 40, 90, .25f));
        Props.House(c, 1394, G, 320, 590, "#D8C3DD", Colour.Plum, 1, Stripes(Colour.Cream, 10, 40, 0, .25f));
        Props.House(c, 1736, G, 330, 560, "#B9CB93", Colour.Bark, 0, Check(Colour.Cream, 44, .16f));
        c.Save();
        c.Translate(1090, 224);
        Faces.Curl(c, Colour.Cream, 1.5f);
        c.Restore();
        Props.House(c, 972, G + 12, 470, 640, "#F6D9A4", "#B5483F", 2, Dots(Colour.Kraft, 4, 34, .35f));
        foreach (
            var (x, y, r) in new[] { (196f, 470f, 30f), (1736f, 470f, 30f), (546f, 420f, 27f), (1394f, 440f, 27f) }
        )
        {
            Cut(c, Oval(x, y, r + 11), Colour.Cream, 4);
            Hole(
                c,
                Oval(x, y, r),
                "#FFDD92",
                5,
                () =>
                {
                    Ink(c, Line(x - 50, y, x + 50, y), Colour.Cream, 6);
                    Ink(c, Line(x, y - 50, x, y + 50), Colour.Cream, 6);
                }
            );
        }
        Torn(
            c,
            Blob(-80, G + 8, 400, G - 4, 900, G + 12, 1400, G - 2, 2000, G + 10, 2000, 1400, -80, 1400),
            "#E6C296",
            9,
            6,
            Cobbles
        );
        foreach (var d in spots)
        {
            c.Save();
            c.Translate(d.X, d.Y);
            Cut(c, Arch(-d.W / 2 - 24, d.W + 48, d.H + 26), Colour.Cream, 6, Stripes(Colour.Sand, 4, 20, 90, .5f));
            Hole(
                c,
                Arch(-d.W / 2, d.W, d.H),
                "#FFE2A0",
                14,
                () =>
                {
                    for (int i = 0; i < 11; i++)
                    {
                        float t = (-170 + i * 16) / 57.3f;
                        Fill(
                            c,
                            D(
                                $"M0 {-d.H * .55f} L{MathF.Cos(t) * 500} {-d.H * .55f + MathF.Sin(t) * 500} L{MathF.Cos(t + .12f) * 500} {-d.H * .55f + MathF.Sin(t + .12f) * 500}Z"
                            ),
                            Colour.Marigold,
                            .26f
                        );
                    }
                    Fill(c, Oval(0, -d.H * .58f, d.W * .42f), Colour.Cream, .8f, 26);
                }
            );
            Cut(c, Box(-d.W / 2 - 34, -8, d.W + 68, 20, 6), Colour.Kraft, 6, Wood(Colour.Bark, 6));
            c.Restore();
        }
        foreach (int x in new[] { 880, 1092 })
        {
            Ground(c, x, G + 146, 60);
            Cut(c, Box(x - 12, G + 72, 24, 74, 4), Colour.Bark, 5, Wood(Colour.Ink, 6, .3f, true));
        }
        foreach (
            var (x, col, fl) in new[]
            {
                (372f, Colour.Teal, Colour.Coral),
                (1566f, Colour.Coral, Colour.Marigold),
                (40f, Colour.Plum, Colour.Rose),
            }
        )
        {
            float y = G + 42;
            Ground(c, x, y, 80);
            Props.Flower(c, x - 14, y - 48, 1.1f, fl);
            Props.Flower(c, x + 16, y - 50, .9f, Colour.Cream);
            Props.Flower(c, x + 2, y - 60, 1.25f, fl);
            Cut(
                c,
                Poly(5, x - 34, y - 60, x + 34, y - 60, x + 24, y, x - 24, y),
                col,
                6,
                Dots(Colour.Cream, 3.6f, 17, .7f)
            );
        }
        foreach (var (x, r, k) in new[] { (-10f, 150f, 1), (250f, 110f, 2), (1700f, 120f, 4), (1930f, 170f, 3) })
            Cut(
                c,
                Leafy(x, H + 15, r * 1.2f, r * .62f, 9, k),
                k % 2 == 0 ? "#2A2A4C" : "#1F3F4A",
                14,
                Leaves(Colour.Teal, 44, .35f)
            );
        LampGlow(c, W, H, .36f, .2f);
    }
}
