namespace Corvanta.Look.Screens;

/// <summary>A landscape one and a half screens wide, with things for bots to hide behind.</summary>
public static class MissionAreaScenery
{
    const float Wide = 2880;
    const float Range = Wide - 1920;

    /// <summary>"far" scrolls at .2, "middle" at .5, "hill" and "meadow" at 1, the dark leaves at 1.4.</summary>
    public static readonly Sheet Sheet = Make();

    static Sheet Make()
    {
        var s = new Sheet("mission");
        const float far = 1920 + Range * .2f;
        const float mid = 1920 + Range * .5f;
        s.Add("far", c => Far(c, far), area: new(0, 0, far, 740));
        s.Add("middle", c => Middle(c, mid), area: new(0, 470, mid, 960));
        s.Add(
            "hill",
            c =>
                c.Torn(
                    Blob(
                        $"-80 880, 300 850, 700 900, 1100 872, 1500 905, 1900 860, 2400 890, {Wide + 80} 850, "
                            + $"{Wide + 80} 1400, -80 1400"
                    ),
                    Tone(Colour.Moss, .1f),
                    14,
                    9,
                    Leaves(Colour.Pine, 56, .25f)
                ),
            area: new(0, 830, Wide, 1050)
        );
        s.Add("meadow", Meadow, area: new(0, 950, Wide, 1200));
        s.Add("tree", c => Hollow(c), area: new(-330, -700, 330, 30));
        s.Add(
            "dark",
            c =>
                c.Hole(
                    Blob(0, -270, 62, -230, 72, -160, 54, -80, 0, -60, -56, -80, -72, -160, -62, -230),
                    "#3A2540",
                    12
                )
        );
        s.Add(
            "bushback",
            c => c.Cut(Leafy(4, -36, 126, 104, 10, 4), Tone(Colour.Leaf, -.28f), 6, Leaves(Colour.Moss, 44, .4f))
        );
        s.Add("bush", Bush);
        s.Add("mushroom", c => Props.Mushroom(c, 0, 0, 1));
        s.Add("rocks", c => Props.Rocks(c, 0, 0, 1.25f));
        s.Add("basket", c => Props.Basket(c, 0, 0, 1));
        s.Add("tent", c => Props.Tent(c, 0, 0, .9f));
        s.Add(
            "leaves1",
            c =>
            {
                Props.BigLeaf(c, 0, 60, 1, 30, "#1F3F4A");
                Props.Fern(c, 80, 60, .9f, 8, "#2A2A4C", 12);
                Props.BigLeaf(c, 200, 90, .7f, 50, "#28464F");
            },
            area: new(-100, -330, 420, 60)
        );
        s.Add(
            "leaves2",
            c =>
            {
                Props.BigLeaf(c, 0, -20, 1, 160, "#1F3F4A");
                Props.BigLeaf(c, -110, -40, .8f, 186, "#2A2A4C");
            },
            area: new(-270, 0, 190, 330)
        );
        return s;
    }

    static void Far(SKCanvas c, float w)
    {
        c.Cut(Box(-20, -20, w + 40, 1240, 0), "#F6DDB4", 0, Shade("#BFE0D2", "#F9E4BC", 0, 700), 0, .3f);
        Props.Sun(c, 560, 260, 92);
        Props.Cloud(c, 900, 210, 1.1f);
        Props.Cloud(c, 300, 330, .8f);
        Props.Cloud(c, 1330, 300, .72f);
        Props.Cloud(c, 1800, 240, .95f);
        c.Torn(
            Blob(
                "-80 560, 120 430, 300 500, 480 380, 660 500, 840 440, 1040 360, 1240 490, 1460 400, 1700 510, "
                    + $"1950 410, {w + 80} 480, {w + 80} 1300, -80 1300"
            ),
            "#C9BBD8",
            9,
            9
        );
        c.Torn(
            Blob(
                $"-80 640, 200 540, 460 600, 700 520, 980 590, 1260 520, 1540 600, 1900 530, {w + 80} 570, "
                    + $"{w + 80} 1300, -80 1300"
            ),
            "#A9CDBD",
            10,
            8,
            Leaves("#7FB5A4", 60, .35f)
        );
        c.LampGlow(w, 1200, .3f, .2f);
    }

    static void Middle(SKCanvas c, float w)
    {
        c.Torn(
            Blob(
                $"-80 720, 220 640, 560 690, 900 640, 1200 668, 1560 630, 2000 690, {w + 80} 640, "
                    + $"{w + 80} 1300, -80 1300"
            ),
            Tone(Colour.Leaf, .2f),
            13,
            8,
            Leaves(Colour.Leaf, 50, .4f)
        );
        c.Cut(
            D(
                "M1130 660 C1210 700 1100 740 1040 780 C960 840 1100 880 1060 1010 H1360 C1270 880 1180 850 1210 780 C1240 740 1260 700 1175 660Z"
            ),
            "#F7DDB0",
            4,
            Dots(Colour.Kraft, 4, 46, .35f)
        );
        c.Save();
        c.Translate(1162, 690);
        c.Scale(.3f);
        Props.House(c, 0, 0, 330, 250, Colour.Cream, Colour.Coral, 0);
        c.Cut(D("M-46 6 V-96 Q-46 -150 0 -150 Q46 -150 46 -96 V6Z"), Colour.Teal, 5);
        c.Restore();
        foreach (
            var (x, y, s, k) in new[]
            {
                (120f, 700f, .55f, 1),
                (210f, 720f, .7f, 1),
                (520f, 730f, .62f, 0),
                (880f, 716f, .7f, 1),
                (960f, 730f, .55f, 2),
                (1440f, 712f, .72f, 2),
                (1530f, 726f, .55f, 2),
                (1900f, 736f, .7f, 0),
                (2200f, 720f, .66f, 1),
                (2290f, 732f, .5f, 1),
            }
        )
            Props.Tree(c, x, y, s, Tone(k == 2 ? Colour.Leaf : Colour.Moss, k == 2 ? -.1f : .14f), k);
    }

    static void Meadow(SKCanvas c)
    {
        c.Torn(
            Blob(
                "-80 1000, 260 984, 620 1004, 1000 986, 1400 1002, 1700 964, 1960 992, 2300 1004, "
                    + $"{Wide + 80} 986, {Wide + 80} 1400, -80 1400"
            ),
            Colour.Moss,
            14,
            9,
            Leaves(Colour.Pine, 56, .3f)
        );
        for (int i = 0; i < 15; i++)
        {
            float x = 60 + i * 197 % 2800;
            float y = 1040 + i * 53 % 80;
            Props.Grass(c, x, y, .7f + i % 3 * .12f, Tone(Colour.Moss, -.1f));
            Props.Flower(
                c,
                x + 60,
                y + 14,
                .8f,
                new[] { Colour.Cream, Colour.Rose, Colour.Marigold, Colour.Lilac }[i % 4]
            );
        }
    }

    static void Bush(SKCanvas c)
    {
        c.Cut(
            And(Leafy(-66, -8, 84, 66, 9, 8), Box(-146, -300, 166, 330, 34)),
            Colour.Leaf,
            7,
            Leaves(Tone(Colour.Leaf, .4f), 44, .4f)
        );
        c.Cut(
            And(Leafy(66, -2, 80, 58, 8, 12), Box(-14, -300, 158, 330, 34)),
            Tone(Colour.Leaf, .14f),
            7,
            Leaves(Tone(Colour.Leaf, -.25f), 44, .4f)
        );
        for (int i = 0; i < 5; i++)
        {
            float a = -100 + i * 52;
            float b = -30 - i * 37 % 22;
            c.Cut(Scallop(a, b, 9, 5, .2f), i % 2 == 0 ? Colour.Cream : Colour.Rose, 2);
            c.Cut(Oval(a, b, 3.4f), Colour.Marigold, .6f, null, 0);
        }
    }

    static void Hollow(SKCanvas c) => Props.Hollow(c, 0, 0, 1, null, "");
}
