using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class HangOn
{
    static void Drink(SKCanvas c)
    {
        Jungle(c, "#44647E", "#86A8A4", "#1F4A54");
        for (var i = 0; i < 100; i++)
            c.Ink(Line(i * 211 % 1980, i * 137 % 1200, i * 211 % 1980 - 10, i * 137 % 1200 + 58), "#DCE9EC", 4, .45f);
        c.Cut(Strip(D("M1980 860 Q1400 900 900 760 Q560 680 -40 720"), 80), Trunk, 16, Wood(Colour.Ink, 14, .3f));
        // rain takes the way of the leaves
        foreach (
            var (x, y, s, turn) in new[]
            {
                (1760f, 120f, 1.25f, -104f),
                (1310f, 250f, 1.1f, 96f),
                (1620f, 430f, 1f, -100f),
            }
        )
            Props.BigLeaf(c, x, y, s, turn, "#6FA05A");
        c.Ink(
            D("M1640 100 Q1420 150 1400 240 Q1540 300 1600 400 Q1440 450 1330 500 Q1290 560 1290 640"),
            "#A9D6E6",
            15,
            .95f
        );
        Limb(c, "M1010 930 Q900 820 980 700", 70);
        Limb(c, "M1500 960 Q1620 860 1560 800", 70);
        using (
            var back = Blob(960, 980, 1010, 880, 1240, 840, 1480, 880, 1560, 1000, 1500, 1130, 1260, 1170, 1010, 1110)
        )
            Back(c, back, 8);
        Head(c, 1290, 800, 2.1f, "shut", "open", 0, 0, 4);
        c.Fill(Oval(1290, 862, 26, 20), "#A9D6E6", .9f);
        Snail(c, 610, 670, .9f, 6, true);
        using var _ = c.At(640, 620, .5f);
        c.Cut(D("M-110 -20 Q-90 -120 0 -128 Q90 -120 110 -20 Q60 -46 0 -20 Q-60 -46 -110 -20Z"), Colour.Coral, 6);
    }

    // Five days are five strips of paper.
    static void Days(SKCanvas c)
    {
        (string Top, string Low, float Sun)[] days =
        [
            ("#F2A25E", "#F6D28E", 900),
            ("#2B2C66", "#5B5A9A", -1),
            ("#F3B59A", "#FBE3C0", 640),
            ("#7FC0C6", "#D3EBDC", 190),
            ("#F0808A", "#FBC7A0", 430),
        ];
        for (var i = 0; i < 5; i++)
        {
            using var strip = Box(i * 384 - 6, -20, 396, 1240, 0);
            c.Save();
            c.ClipPath(strip, SKClipOperation.Intersect, true);
            Backdrop.Sky(c, days[i].Top, days[i].Low, 1000);
            var x = i * 384 + 192;
            if (days[i].Sun > 0)
                c.Cut(Star(x, days[i].Sun, 96, 16, .84f, -84, 5), Colour.Marigold, 6);
            else
                Backdrop.CrescentMoon(c, x, 240, 74);
            for (var k = 0; k < 3; k++)
                c.Cut(
                    Leafy(x - 140 + k * 140, 1090 - k % 2 * 30, 150, 96, 9, i * 3 + k),
                    i == 1 ? "#2F3F66" : Mix("#4C8A5A", days[i].Low, .2f),
                    8,
                    Leaves(Colour.Leaf, 40, .25f)
                );
            c.Cut(Strip(Line(x - 220, 90, x + 220, 90), 44), i == 1 ? "#3E3350" : Trunk, 9);
            Mango(c, x, 560, 1.5f, .24f + i * .19f, 100, i * 3 - 6);
            if (i == 1)
                c.Fill(strip, "#20245A", .34f);
            c.Restore();
        }
        for (var i = 1; i < 5; i++)
            c.Cut(Box(i * 384 - 7, -20, 12, 1240, 2), Colour.Cream, 6);
        // nearly there, and asleep
        Limb(c, "M1700 1120 Q1610 980 1640 820 Q1650 720 1660 640", 44);
        Head(c, 1740, 1030, 1.5f, "shut", "sleep", -16, 0, 5);
        Snail(c, 1830, 84, .6f, 0, true);
    }

    static void Top(SKCanvas c)
    {
        Backdrop.Sky(c, "#F6B48A", "#FBE7C0", 800);
        c.Cut(Oval(1500, 380, 230), "#FFF0C8", 5);
        foreach (var (y, colour) in new[] { (620f, "#B9C98A"), (740f, "#8FB06A"), (880f, "#5F9560") })
            for (var i = 0; i < 11; i++)
                c.Cut(
                    Leafy(i * 200 - 30 + y % 90, y + i * 37 % 40, 150, 92, 10, i),
                    colour,
                    9,
                    Leaves(Tone(colour, .2f), 40, .5f)
                );
        c.Cut(D("M560 1260 L640 620 L700 620 L800 1260Z"), Trunk, 16, Wood(Colour.Ink, 20, .35f, true));
        foreach (var (x, y, r) in new[] { (360f, 960f, 180f), (940f, 1000f, 190f), (680f, 1060f, 200f) })
            c.Cut(Leafy(x, y, r * 1.3f, r * .8f, 11, (int)x), "#4C8A5A", 12, Leaves("#6FA86E", 44, .6f));
        using (var back = Blob(410, 880, 440, 720, 620, 640, 800, 720, 830, 880, 740, 980, 500, 980))
            Back(c, back, 9);
        Head(c, 620, 560, 2.3f, "open", "smile", 0, .5f, 5);
        Mango(c, 650, 850, 1.7f, 1, rot: 12);
        Limb(c, "M440 790 Q420 960 590 900", 66);
        Limb(c, "M800 790 Q850 960 700 920", 66);
        Snail(c, 1130, 812, 1.1f, 0, flag: true);
        Props.Bunting(c, 980, 560, 1980, 520, 110, 9, 1.1f);
    }

    // What one sees if one looks down with a mango in one's hands.
    static void Gang(SKCanvas c)
    {
        Backdrop.Wall(c, "#2F6A52", Both(Rays(960, 620, "#3F7F62", 24, .8f), Leaves("#4C8F6E", 70, .5f)));
        (float X, float Y, float S)[] spots =
        [
            (350, 590, .85f),
            (660, 560, .8f),
            (1350, 540, .8f),
            (1660, 580, .85f),
            (170, 880, 1.05f),
            (520, 850, 1f),
            (1470, 870, 1f),
            (1770, 900, 1.05f),
            (330, 1180, 1.25f),
            (1600, 1190, 1.2f),
        ];
        foreach (var (i, (x, y, s)) in spots.Index())
            Monkey(i)
                .Draw(
                    c,
                    x,
                    y,
                    s,
                    Mood("wide", "open", lx: (960 - x) / 700, ly: -1.2f)
                        .Turn("armL", 130 - i % 3 * 14)
                        .Turn("armR", -130 + i % 2 * 18)
                );
        Toucan(c, 1130, 1130, 1.5f, "open", bandage: true, rot: -30);
        Mango(c, 1010, 130, 1.5f, 1);
        Limb(c, "M880 -80 Q860 60 930 110", 80);
        Limb(c, "M1160 -80 Q1170 60 1090 110", 80);
    }

    // It is on its way. Beards have been seen to grow.
    static void Slice(SKCanvas c)
    {
        Backdrop.Sky(c, "#363C74", "#E58F7A", 1100);
        Backdrop.HangingStars(c, 6, 7, 760, 40, 1900, 140);
        for (var i = 0; i < 9; i++)
            c.Cut(Leafy(i * 250 - 40, 1180, 200, 110, 10, i), "#3F4A66", 10, Leaves("#55607C", 44, .5f));
        c.Cut(Strip(D("M1980 250 Q1500 330 1040 260"), 84), "#5B4458", 16, Wood(Colour.Ink, 14, .3f));
        using (var back = Blob(1250, 270, 1300, 140, 1460, 90, 1640, 140, 1690, 270, 1590, 340, 1350, 340))
            Back(c, back, 9);
        Limb(c, "M1600 260 Q1700 330 1660 380", 54);
        Limb(c, "M1290 230 Q1060 330 1120 520 Q1180 680 1000 760", 62);
        Head(c, 1330, 180, 1.5f, "open", "smile", -16, -.8f, 5);
        using (c.At(940, 800, 1.25f, 30))
        {
            c.Cut(D("M-96 -20 Q0 96 96 -20 Q0 20 -96 -20Z"), "#F3B04E", 6);
            c.Ink(D("M-92 -14 Q0 104 92 -14"), "#F07F7A", 11);
        }
        for (var i = 0; i < 10; i++)
        {
            var (x, y) = (110 + i * 190, 1010 + i % 3 * 44);
            if (Math.Abs(x - 960) < 90)
                x += 70;
            Monkey(i)
                .Head(
                    c,
                    x,
                    y,
                    1.12f,
                    Mood(i % 3 == 0 ? "shut" : "open", i % 2 == 0 ? "o" : "smile", lx: (940 - x) / 600f, ly: -1)
                );
            c.Cut(
                D(
                    $"M{x - 66} {y + 20} Q{x - 60} {y + 120 + i * 29 % 50} {x} {y + 160 + i * 37 % 40} Q{x + 60} {y + 120} {x + 66} {y + 20} Q{x} {y + 70} {x - 66} {y + 20}Z"
                ),
                "#E9E3E6",
                4,
                Stripes("#C9C2CC", 4, 18, 0, .8f)
            );
        }
    }
}
