using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>Ten monkeys are faster than a sloth, and too fast for a mango.</summary>
public static partial class HangOn
{
    public static readonly PictureBook Book = new(
        "HangOn",
        "ng",
        Colour.Leaf,
        Cover,
        Sheet,
        new("A mango hung|on top of a tree.|It was green.", 40, 50, FarUp, 84) { Lamp = (.5f, .4f, .9f) },
        new("“I am coming!”|sang Lina the sloth.|She hung on with|one long leg.", 1120, 760, Coming, 74),
        new("Zing! Ten monkeys|swung past. Crunch!|“Yuck! It is hard!”", 20, 30, Yuck, 74),
        new("“Hang on,” said Lina.|One long stretch.|Then one long nap.", 1020, 820, Stretch, 76),
        new("Bang! A toucan|landed on it.|“Ow! My bill!”", 20, 850, Bang, 78),
        new("“Hang on,” said Lina.|One long stretch.|Then one long drink.", 30, 50, Drink, 80),
        new("The sun sank.|The sun sprang up.|The mango went pink.", 15, 890, Days, 66) { Lamp = (.6f, .4f, .6f) },
        new(
            "Lina got to the top.|The mango was soft and pink.|“Just as I was thinking,”|said Lina.",
            1005,
            840,
            Top,
            57
        ),
        new("“Can we have a bit?”|yelled the gang.", 40, 50, Gang, 78) { Lamp = (.5f, .5f, .9f) },
        new("“Yes,” said Lina.|“But hang on…”", 50, 60, Slice, 92) { Lamp = (.4f, .2f, .8f) }
    );

    static void Cover(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1000, 1240, 0), Colour.Leaf, 0, Leaves(Tone(Colour.Leaf, .2f), 84, .6f), 0, .4f);
        c.Cut(Strip(D("M-40 470 Q480 400 1000 500"), 70), Trunk, 14, Wood(Colour.Ink, 12, .3f));
        Limb(c, "M330 800 Q250 620 300 450");
        Limb(c, "M650 800 Q730 620 680 460");
        using (var back = Blob(300, 820, 330, 700, 480, 660, 640, 700, 680, 820, 620, 980, 480, 1020, 340, 980))
            Back(c, back, 5);
        Head(c, 480, 880, 2f, rot: 180, flowers: 3);
        c.Word("Hang On!", 480, 260, 176, Colour.Cream, lift: 5);
        Mango(c, 850, 760, 1f, 1, 500);
    }

    // A branch on which everything may still grow.
    static void Sheet(SKCanvas c)
    {
        c.Ink(D("M-420 -880 Q0 -960 420 -860"), Colour.Bark, 26);
        foreach (var x in new[] { -250f, 0f, 250f })
            c.Ink(D($"M{x} -910 q10 60 0 130"), Colour.Bark, 7);
        Head(c, 260, -120, 1.3f, lx: -.6f);
    }

    // The foot of the tree is here. Its top is where the lines meet.
    static void FarUp(SKCanvas c)
    {
        Backdrop.Wall(c, "#BFE0D0", Rays(1180, 420, "#D3EBDC", 26, .8f));
        for (var ring = 3; ring >= 0; ring--)
        for (var i = 0; i < 13; i++)
        {
            var a = MathF.Tau * (i + ring * .4f) / 13;
            var r = 300 + ring * 250;
            c.Cut(
                Leafy(
                    1180 + r * 1.2f * MathF.Cos(a),
                    420 + r * .86f * MathF.Sin(a),
                    130 + ring * 44,
                    110 + ring * 36,
                    10,
                    i + ring
                ),
                Mix("#9CBF66", "#2F6A52", ring / 3f),
                8 + ring * 3,
                Leaves(Tone(Colour.Leaf, .2f), 40, .3f)
            );
        }
        c.Cut(D("M1150 420 L1210 420 L1500 1260 L640 1260Z"), Trunk, 20, Wood(Colour.Ink, 30, .35f, true));
        foreach (var (y, w, side) in new[] { (640f, 210f, 1), (800f, 330f, -1), (980f, 440f, 1) })
            c.Cut(
                Strip(D($"M1180 {y} Q{1180 + side * w * .6f} {y - 60} {1180 + side * w} {y - 150}"), (y - 380) * .09f),
                Trunk,
                9
            );
        c.Cut(Leafy(1180, 400, 96, 66, 9, 2), "#B5D07A", 6);
        Mango(c, 1180, 440, .42f, 0);
        // she has seen it, too
        using (var back = Blob(270, 1300, 320, 1120, 470, 1060, 620, 1120, 670, 1300))
            Back(c, back, 2);
        Limb(c, "M560 1170 Q660 1030 810 1040", 66);
        Head(c, 470, 1040, 1.6f, lx: 1.2f, rot: 14);
        Snail(c, 970, 1050, .62f, -62);
    }

    static void Coming(SKCanvas c)
    {
        Jungle(c, "#3F8F77", "#8CC088", "#1F5A54");
        c.Cut(D("M1330 -40 H1560 L1640 1260 H1240Z"), Trunk, 18, Wood(Colour.Ink, 26, .35f, true));
        c.Cut(Strip(D("M1340 420 Q900 330 60 430"), 76), Trunk, 16, Wood(Colour.Ink, 12, .3f));
        foreach (var (x, turn) in new[] { (140f, 20f), (330f, -14f), (980f, 16f), (1120f, -10f) })
            Props.BigLeaf(c, x, 420, .5f, turn, "#5F9A52");
        Mango(c, 1760, 110, .42f, 0, -40);
        Limb(c, "M640 780 Q760 600 700 400", 76);
        using (var back = Blob(360, 800, 400, 680, 560, 640, 720, 700, 760, 840, 700, 1010, 540, 1050, 400, 970))
            Back(c, back, 2);
        Limb(c, "M440 960 Q300 1050 200 940", 62);
        Limb(c, "M670 950 Q850 1060 980 920", 62);
        Limb(c, "M470 720 Q360 640 340 760", 62);
        Head(c, 560, 920, 2.1f, "open", "open", 180);
        Snail(c, 1440, 620, .8f, -86);
    }

    static void Yuck(SKCanvas c)
    {
        Jungle(c, "#E9C45E", "#F4DE9A", "#4C7F4A");
        c.Ink(D("M-20 520 Q900 1000 1960 400"), "#5C7F3C", 20);
        for (var i = 0; i < 10; i++)
        {
            var x = 110 + i * 188;
            var t = x / 1960f;
            var y = 520 * (1 - t) * (1 - t) + 2000 * t * (1 - t) + 400 * t * t;
            if (Math.Abs(x - 960) < 90)
                x += 60;
            Swinging(c, x - 5, y + 80, .9f + i % 3 * .1f, i);
        }
        Mango(c, 1650, 190, 1.1f, .12f, -40);
        foreach (
            var (x, y, turn) in new[]
            {
                (1500f, 110f, 20f),
                (1480f, 230f, 70f),
                (1790f, 140f, -30f),
                (1800f, 260f, 110f),
            }
        )
            using (c.At(x, y, rot: turn))
                c.Cut(Box(-12, -15, 24, 30, 6), "#FFFDF6", 4);
    }

    // One arm, two pages.
    static void Stretch(SKCanvas c)
    {
        Jungle(c, "#5FA08A", "#B5D6A0", "#2F6A5C");
        c.Cut(Strip(D("M-40 1010 Q600 930 1100 560 Q1500 260 1980 200"), 86), Trunk, 16, Wood(Colour.Ink, 14, .3f));
        Limb(c, "M430 790 Q800 760 1110 500 Q1350 330 1640 240", 78);
        using (var back = Blob(60, 900, 110, 740, 300, 680, 470, 740, 520, 880, 430, 980, 180, 1000))
            Back(c, back, 5);
        Limb(c, "M130 920 Q120 1050 250 980", 64);
        Limb(c, "M420 930 Q470 1020 560 930", 64);
        Head(c, 430, 690, 1.75f, "shut", "sleep", 12, 0, 2);
        using (c.At(440, 640, 1.3f, -10))
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(
                    Join(Oval(side * 26, -16, 26, 32), Oval(side * 20, 18, 17, 19)),
                    Colour.Coral,
                    5,
                    Dots(Colour.Marigold, 5, 16)
                );
            c.Cut(Strip(D("M0 -34 V28"), 8), Colour.Ink, 2);
        }
        // in the meantime somebody has woven a home
        for (var i = 0; i < 5; i++)
            c.Ink(
                D($"M{870 + i * 26} {690 - i * 18} Q{900 + i * 10} {760 - i * 20} {930 + i * 8} {790 - i * 34}"),
                Colour.Cream,
                3,
                .8f
            );
        c.Ink(D("M850 700 L990 800 M900 670 L960 830"), Colour.Cream, 3, .7f);
        Snail(c, 1180, 480, .8f, -38, true);
        Mango(c, 1850, 90, .55f, .2f, -40);
    }

    static void Bang(SKCanvas c)
    {
        Backdrop.Wall(c, "#E8694A", Rays(1080, 560, "#F28A5E", 24, .8f));
        c.Cut(Star(1080, 560, 560, 17, .66f, -84, 8), "#F9D27A", 14);
        c.Cut(Star(1080, 560, 400, 17, .7f, -74, 8), "#FFF0C0", 6);
        Mango(c, 1320, 600, 3.1f, .3f, -60);
        Toucan(c, 780, 920, 2.6f, "shut", bent: true, rot: 8);
        for (var i = 0; i < 5; i++)
            c.Cut(Star(700 + i * 90, 330 + 50 * MathF.Sin(i * 1.7f), 30, 5, .5f, i * 20), Colour.Marigold, 6);
        foreach (
            var (x, y, turn) in new[] { (400f, 420f, 30f), (300f, 620f, 80f), (500f, 250f, -40f), (1720f, 930f, 130f) }
        )
            using (c.At(x, y, 1.3f, turn))
                c.Cut(Faces.Feather(80, 18), "#34304C", 5);
        // one of them knows how it is
        c.Ink(D("M1780 -20 V330 Q1800 550 1770 690"), "#5C7F3C", 11);
        Swinging(c, 1780, 370, 1.1f, 1);
    }
}
