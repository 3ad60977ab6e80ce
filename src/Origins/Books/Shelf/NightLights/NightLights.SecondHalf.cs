using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class NightLights
{
    static void Figure(SKCanvas c, float x, float y, float s, string way)
    {
        using var _ = c.At(x, y, s);
        using var line = D(way);
        c.Ink(line, "#C9D2FF", 4.5f / s, .5f);

        foreach (var (i, p) in line.Points.Index())
            c.Cut(
                Star(p.X, p.Y, (i % 3 == 0 ? 19 : 14) / s, 5, .5f, i * 31, 1),
                i % 3 == 0 ? "#FFE9B0" : Colour.Cream,
                3
            );
    }

    // Whoever has been to the other books finds friends up here.
    static void Sky(SKCanvas c)
    {
        Backdrop.Sky(c, "#0E1338", "#3A3F8C", 1200);
        Backdrop.SoftGlow(c, 500, 260, 620, "#7C7AD0", .4f);
        Backdrop.SoftGlow(c, 1240, 520, 700, "#7C7AD0", .4f);
        Stars(c, 620, 1180, .8f);
        Figure(c, 210, 230, 1, "M-130 50 L-60 40 L-50 -70 L50 -70 L60 40 L130 50 L0 80 L-130 50");
        Figure(c, 560, 170, 1, "M-120 40 L-120 -60 L90 -60 L130 0 L130 40 L-120 40 M-60 66 L-40 66 M60 66 L80 66");
        Figure(c, 830, 400, 1, "M0 -80 L60 -50 L80 10 L50 70 L-20 80 L-70 40 L-76 -30 L0 -80");
        Figure(c, 200, 560, 1, "M-40 -100 L40 -100 L36 10 L110 60 L90 100 L-20 90 L-44 20 L-40 -100");
        Figure(c, 560, 640, 1, "M-130 -20 L-60 30 L70 30 L90 -40 L60 -90 L110 -110 L140 -70 L90 -40 M140 -70 L180 -60");
        Figure(
            c,
            1180,
            220,
            1.2f,
            "M-160 0 L-100 -60 L20 -66 L110 -10 L170 -60 L180 -20 L110 -10 L40 50 L-100 50 L-160 0 M-90 -90 L-110 -130 M-90 -90 L-60 -130"
        );
        Figure(c, 1660, 180, 1, "M-80 -50 L80 -50 L60 70 L-60 70 L-80 -50 M30 -66 L120 -130 M-30 -66 L-120 -130");
        Figure(c, 1130, 600, 1, "M-100 -90 L120 -100 M-60 -90 L-50 20 L0 70 L60 20 L70 -90 M-20 90 L30 90");
        Figure(c, 1470, 470, 1, "M-110 -40 L110 -40 L80 80 L-80 80 L-110 -40 M-50 -60 L0 -110 L50 -60");
        Figure(c, 1760, 560, 1, "M-130 30 L-60 -30 L60 -40 L130 0 L60 50 L-60 60 L-130 30");
        Figure(
            c,
            1400,
            800,
            1,
            "M0 -100 L26 -30 L100 -30 L40 16 L64 90 L0 46 L-64 90 L-40 16 L-100 -30 L-26 -30 L0 -100"
        );
        // all of them, small
        Tower(c, 1000, 1240, 700, 130, "#2A2D62", 0, 4);
        foreach (
            var (i, (who, x)) in new[]
            {
                (Grandma, 1080f),
                (Maya, 1170f),
                (Jay, 1250f),
                (Wright, 1350f),
                (Tess, 1440f),
                (Tom, 1510f),
            }.Index()
        )
            who.Draw(
                c,
                x,
                1112,
                .38f,
                new Pose().Turn("head", i * 7 % 20 - 10).Turn("armR", who == Maya ? -150 : 0),
                back: true,
                ground: 0
            );
        Cat(c, 1620, 1110, .34f);
        Tub(c, 1680, 1110, .34f, .6f);
    }

    // Heads on laps, feet on the cat. The cat is elsewhere: that is her tail.
    static void Laps(SKCanvas c)
    {
        Backdrop.Sky(c, "#141A48", "#3F4390", 900);
        Stars(c, 260, 760, .9f);
        Roof(c, 830);
        c.Cut(D("M60 960 L1780 930 L1900 1180 L-40 1200Z"), Colour.Coral, 8, Check(Colour.Cream, 120, .5f));
        Grandma.Draw(c, 380, 1110, 1.75f, Mood("open", "open", lx: .4f, ly: -1).Turn("armR", -150), ground: 0);
        Lying(c, Maya, 560, 1030, 1.5f);
        Lying(c, Jay, 1000, 1080, 1.35f);
        Tub(c, 1640, 1130, 1.15f, 0);
        using var _ = c.At(1640, 960);
        c.Cut(
            Blob(-84, 30, -90, -50, -40, -120, 40, -120, 90, -50, 84, 30),
            "#E89A4E",
            7,
            Stripes("#C9743A", 8, 34, 90, .7f)
        );
        c.Cut(
            Strip(D("M10 -110 Q30 -190 -20 -230 Q-50 -260 -20 -290"), 25),
            "#E89A4E",
            5,
            Stripes("#C9743A", 7, 24, 90, .8f)
        );
        foreach (var side in new[] { -1, 1 })
            c.Cut(Oval(side * 52, -96, 20, 26), "#FBE3C0", 4);
    }

    /// <summary>On its back, head to the left, looking at the sky.</summary>
    static void Lying(SKCanvas c, Fellow who, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        var l = 150 * who.Tall;
        c.Cut(Strip(Line(60 + l, -30, 190 + l, -26), 30), who.Leg ?? who.Skin, 4);
        c.Cut(Oval(204 + l, -40, 17, 26), who.Shoe ?? who.Skin, 4);
        c.Cut(Blob(40, -76, 80, -84, 80 + l, -66, 90 + l, -10, 60, 4, 30, -20), who.Sleeve ?? who.Skin, 7);
        c.Cut(Strip(D("M90 -50 Q150 -90 190 -56"), 26), Tone(who.Sleeve ?? who.Skin, -.05f), 5);
        c.Cut(Oval(196, -54, 16), who.Skin, 3);
        who.Head(c, 0, -50, .9f, Mood("open", "smile", lx: .6f, ly: -1), rot: -46);
    }

    static void Click(SKCanvas c)
    {
        Backdrop.Sky(c, "#7A4E7C", "#FFD98C", 900, Rays(960, 820, "#FFE6A8", 30, .4f));
        foreach (
            var (i, (x, w, h)) in new[]
            {
                (-30f, 230f, 430f),
                (220f, 190f, 330f),
                (430f, 260f, 460f),
                (720f, 200f, 300f),
                (1010f, 230f, 480f),
                (1260f, 190f, 640f),
                (1470f, 230f, 420f),
                (1720f, 240f, 560f),
            }.Index()
        )
            Tower(c, x, 790, w, h, i % 2 == 0 ? "#8A5A7A" : "#A0648A", 100, i + 4);
        // a sign that nobody has missed
        using (c.At(1120, 380, rot: -5))
        {
            c.Cut(Box(-150, -64, 300, 128, 14), Colour.Rose, 10);
            c.Cut(Box(-134, -48, 268, 96, 8), "#7A2B5C", 3);
            for (var i = 0; i < 5; i++)
                c.Cut(Star(-100 + i * 50, 0, 25, 5, .5f), Glow, 4);
        }
        Roof(c, 820, "#C9A08A");
        (Fellow Who, float X, float S, float A, float B)[] all =
        [
            (Tom, 190, 1.35f, 150, -20),
            (Tess, 430, 1.35f, 20, -150),
            (Jay, 680, 1.3f, 158, -20),
            (Maya, 1130, 1.5f, 150, -150),
            (Grandma, 1400, 1.4f, 20, -154),
        ];
        foreach (var (who, x, s, a, b) in all)
        {
            c.Fill(D($"M{x - 50} 1120 L{x - 170} 1240 H{x + 40} L{x + 60} 1120Z"), "#7A4A5A", .4f, 6);
            who.Draw(c, x, 1130, s, Mood("shut", "o").Turn("armL", a).Turn("armR", b), ground: 0);
        }
        // he was just being a bear
        Wright.Draw(
            c,
            1700,
            1130,
            1.35f,
            Mood("shut", "open").Turn("armL", 120).Turn("armR", -120).Turn("legL", 14).Turn("legR", -14),
            ground: 0
        );
        Cat(c, 890, 1190, .95f, eyes: "shut", cream: 4);
    }

    static void Gone(SKCanvas c)
    {
        Backdrop.Sky(c, "#6A4A6E", "#E8A06A", 900);
        foreach (
            var (i, (x, w, h)) in new[]
            {
                (-30f, 260f, 380f),
                (250f, 220f, 560f),
                (490f, 240f, 340f),
                (760f, 190f, 460f),
                (970f, 270f, 330f),
                (1260f, 220f, 420f),
                (1500f, 220f, 330f),
                (1740f, 240f, 440f),
            }.Index()
        )
            Tower(c, x, 860, w, h, i % 2 == 0 ? "#6A4468" : "#7C4E72", 88, i + 3);
        Backdrop.SoftGlow(c, 960, 860, 1100, "#FFD98C", .35f);
        Roof(c, 880, "#5A4A66");
        foreach (
            var (i, (who, x, s)) in new[]
            {
                (Wright, 250f, 1.35f),
                (Tom, 500f, 1.3f),
                (Tess, 720f, 1.3f),
                (Maya, 1130f, 1.45f),
                (Grandma, 1370f, 1.35f),
                (Jay, 1640f, 1.35f),
            }.Index()
        )
            who.Draw(
                c,
                x,
                1150,
                s,
                new Pose().Turn("head", i * 11 % 17 - 8).Turn("armL", i == 4 ? 60 : 6).Turn("armR", -6),
                back: true
            );
        Cat(c, 1840, 1170, .9f, true, "happy", 5, -1);
    }

    // One by one, the house across the street does the same.
    static void Window(SKCanvas c)
    {
        Backdrop.Wall(c, "#1E2454", Dots("#283068", 12, 120, .9f));
        using (c.InHole(Box(1050, 110, 760, 700, 10), "#1A2058", 18))
        {
            Backdrop.SoftGlow(c, 1560, 250, 190, "#A9B8F0", .6f);
            c.Cut(Star(1560, 250, 30, 5, .5f, -84, 2), "#FFF3C8", 4);
            Tower(c, 1060, 840, 330, 520, "#3A3670", 0, 5);
            Tower(c, 1440, 840, 390, 400, "#443C74", 0, 3);
            foreach (
                var (i, (who, x, y)) in new[] { (Wright, 1128f, 500f), (Tom, 1548f, 600f), (Tess, 1680f, 600f) }.Index()
            )
                using (c.InHole(Box(x - 56, y - 66, 112, 132, 5), "#2A3478", 6))
                    who.Head(c, x, y + 34, .6f, Mood("open", "smile", lx: .3f, ly: -1));
            c.Hole(Box(1250, 590, 100, 126, 5), Glow, 6);
        }
        c.Ink(Line(1430, 110, 1430, 810), "#5A5A98", 17);
        c.Ink(Line(1050, 450, 1810, 450), "#5A5A98", 17);
        c.Cut(Box(1010, 800, 840, 44, 6), "#5A5A98", 10);
        foreach (var side in new[] { 0, 1 })
            c.Cut(
                side == 0
                    ? D("M990 60 H1160 Q1130 420 1030 560 Q1000 700 1010 880 H960Z")
                    : D("M1870 60 H1700 Q1730 420 1830 560 Q1860 700 1850 880 H1920Z"),
                Colour.Teal,
                10,
                Stripes("#47A3A6", 12, 40, 0, .6f)
            );
        c.Cut(Box(960, 44, 930, 26, 10), Colour.Marigold, 8);
        Cat(c, 1150, 806, .72f, false, "shut", 2);
        // all the other books
        c.Cut(Box(40, 560, 420, 26, 4), Colour.Bark, 8);
        foreach (
            var (i, colour) in new[]
            {
                "#D8412F",
                "#E8A94F",
                "#2E8C92",
                "#7DB06C",
                "#5F86B8",
                "#3B3F7E",
                "#E07A9A",
                "#C97A4E",
                "#8C9A4A",
                "#6E4A3E",
                "#F0C860",
            }.Index()
        )
            c.Cut(
                Box(58 + i * 34, 420 + i * 17 % 40, 31, 140 - i * 17 % 40, 3),
                colour,
                4,
                Stripes(Colour.Cream, 5, 60, 90, .7f)
            );
        // bed
        c.Cut(Box(-40, 760, 90, 500, 20), Colour.Bark, 10);
        c.Cut(Blob(20, 1010, 10, 880, 120, 810, 420, 820, 520, 900, 500, 1010), Colour.Cream, 10);
        Maya.Head(c, 300, 880, 1.5f, Mood("open", "smile", lx: 1, ly: -.5f), rot: 6);
        c.Cut(
            D("M-20 1000 Q240 940 520 980 Q900 1010 1240 1080 L1260 1260 H-20Z"),
            "#6A5AA8",
            12,
            Both(Flecks(Colour.Cream, 60, 10), Check("#7C6CBC", 130, .6f))
        );
        c.Cut(Strip(D("M440 1010 Q600 940 720 960"), 64), Colour.Marigold, 8);
        c.Cut(Oval(738, 958, 38), "#9A6243", 6);
        // the night-light, off
        using (c.At(840, 1010))
        {
            c.Cut(Box(-120, 10, 240, 40, 6), Colour.Bark, 8);
            c.Cut(Strip(Line(0, 10, 0, -60), 15), "#8A8AB0", 3);
            c.Cut(Star(0, -110, 80, 5, .55f, -84, 8), "#7A7AA8", 6);
        }
    }
}
