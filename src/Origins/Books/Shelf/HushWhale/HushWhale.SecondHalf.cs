using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class HushWhale
{
    // They have tried everything, sheep included.
    static void Awake(SKCanvas c)
    {
        Sea(c, "#24346C", "#182654");
        c.Torn(
            Blob(-80, 1300, -80, 200, 200, 130, 560, 160, 800, 280, 900, 620, 960, 1300),
            "#5C4478",
            14,
            9,
            Dots("#6E558A", 9, 60, .6f)
        );
        foreach (
            var (x, y, kind) in new[]
            {
                (200f, 360f, 0),
                (610f, 420f, 1),
                (190f, 640f, 2),
                (600f, 720f, 3),
                (230f, 930f, 4),
                (640f, 1010f, 5),
            }
        )
        {
            c.Hole(
                Blob(x - 180, y + 60, x - 160, y - 110, x, y - 160, x + 160, y - 110, x + 180, y + 60, x, y + 80),
                "#1F1740",
                16
            );
            Bed(c, x, y + 26, 1f, kind, "wide", kind % 2 == 0 ? "shy" : "o", kind % 2 == 1);
        }
        c.Torn(
            Backdrop.HillShape(200, 1100, 700, 1080, 1300, 1080, 1900, 1060),
            "#6D5C86",
            12,
            9,
            Flecks(Colour.Cream, 60, 6)
        );
        foreach (var x in new[] { 1240f, 1330f, 1420f })
            c.Cut(Box(x, 830, 22, 260, 6), Colour.Kraft, 6);
        foreach (var y in new[] { 880f, 970f })
            c.Cut(Box(1200, y, 280, 24, 6), Colour.Kraft, 6, Wood(Colour.Bark, 6, .4f));
        for (var i = 0; i < 4; i++)
            Seahorse(
                c,
                1060 + i * 210,
                960 - 560 * MathF.Sin(.35f + i * .78f) + i / 3 * 190,
                .92f,
                -26 + i * 22,
                i + 1
            );
        Shrimp(c, 1680, 1070, 1.25f, "wide", "shy");
        Octopus(c, 1020, 1170, .62f, "wide", true);
    }

    // For a sheep he has too few legs. But he has put on the wool.
    static void Seahorse(SKCanvas c, float x, float y, float s, float rot, int number)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Strip(D("M4 -20 Q30 50 -4 84 Q-34 100 -30 74"), 22), Colour.Marigold, 5);
        c.Cut(Leafy(0, -40, 66, 56, 11, 4), Colour.Cream, 6);
        c.Cut(Join(Oval(18, -116, 34, 32), Strip(D("M40 -112 L84 -100"), 19)), Colour.Marigold, 5);
        c.Cut(Leafy(4, -146, 34, 20, 7, 3), Colour.Cream, 3);
        Faces.Eye(c, 24, -120, 9, "happy");
        c.Word($"{number}", 0, -22, 52, Colour.Plum, lift: 1);
    }

    static void Asking(SKCanvas c)
    {
        Sea(c, "#1E3266", "#152450");
        c.Cut(
            D("M700 -60 C620 300 640 700 900 900 C1200 1110 1700 1090 2040 980 V-60Z"),
            Blue,
            24,
            Dots(Tone(Blue, .25f), 14, 110, .5f)
        );
        c.Cut(
            D("M660 520 C700 780 860 900 1040 960 C1300 1060 1700 1060 2040 980 V700 C1600 760 1000 760 660 520Z"),
            Belly,
            8,
            Stripes(Tone(Belly, -.16f), 12, 80, 14, .8f)
        );
        c.Ink(D("M656 516 C1000 770 1500 770 1760 600"), Colour.Ink, 14, .85f);
        Faces.Blush(c, 1560, 570, 90);
        Faces.Eye(c, 1380, 330, 92, "open");

        Backdrop.SoftGlow(c, 560, 960, 420, "#FFE3A0", .75f);
        c.Torn(
            Backdrop.HillShape(200, 1120, 560, 1100, 900, 1150, 1300, 1170, 1900, 1150),
            "#6D5C86",
            10,
            8,
            Flecks(Colour.Cream, 60, 6)
        );
        Shrimp(c, 600, 980, 1.7f, "open", "o", -8, true, 40);
        c.Ink(D("M470 880 L440 1010"), Colour.Bark, 8);
        c.Cut(Box(404, 1010, 76, 90, 18), "#FFF0B8", 7, Stripes(Colour.Marigold, 5, 24, 0, .8f));
        c.Cut(Box(396, 1000, 92, 18, 6), Colour.Bark, 3);
        foreach (var (r, a) in new[] { (40f, .9f), (66f, .7f), (92f, .5f) })
        {
            using var arc = new SKPathBuilder();
            arc.AddArc(new SKRect(752 - r, 850 - r, 752 + r, 850 + r), 200, 100);
            c.Ink(arc.Detach(), Colour.Cream, 8, a);
        }
    }

    // The song is a blanket, long enough for all.
    static void Lullaby(SKCanvas c)
    {
        Sea(c, "#3C4E8E", "#22346C");
        Backdrop.SoftGlow(c, 1500, 330, 700, "#F6B48A", .35f);
        Whale(c, 1440, 370, .82f, "shut", "open", -3);
        string[] bands = ["#F3B09A", "#F6CDA0", "#A9D3C8", "#B9A8DA", "#7FB6D0"];
        for (var i = 0; i < bands.Length; i++)
        {
            // They grow on their way out of his mouth.
            var (lips, above, below) = (452 + i * 6, 420 + i * 46, 472 + i * 46);
            c.Cut(
                D(
                    $"M1160 {lips} C860 {above - 90} 640 {above + 170} 420 {above + 90} C240 {above + 30} 160 {above + 240} -60 {above + 160} V{below + 160} C160 {below + 240} 240 {below + 30} 420 {below + 90} C640 {below + 170} 860 {below - 90} 1160 {lips + 6}Z"
                ),
                bands[i],
                9,
                Stripes(Tone(bands[i], .3f), 5, 26, 80, .7f)
            );
        }
        c.Torn(
            Backdrop.HillShape(200, 1090, 700, 1060, 1300, 1120, 1900, 1100),
            "#6D5C86",
            12,
            9,
            Flecks(Colour.Cream, 60, 6)
        );
        foreach (var (x, y, kind) in new[] { (170f, 1000f, 0), (480f, 1040f, 1), (790f, 1000f, 2) })
            Bed(c, x, y, 1.05f, kind, kind == 1 ? "happy" : "shut", "smile", kind == 1);
        Shrimp(c, 640, 880, .9f, "shut", "smile", 14);
        foreach (var (x, y, s) in new[] { (700f, 380f, 1f), (520f, 430f, .8f), (330f, 380f, .9f), (170f, 520f, .7f) })
            using (c.At(x, y, s, 8))
                c.Cut(Join(Oval(-9, 26, 16, 12), Strip(D("M5 24 V-36 Q26 -30 30 -8"), 8)), Colour.Cream, 4);
    }

    // He is his own bed, and everybody else's.
    static void Asleep(SKCanvas c)
    {
        Backdrop.Sky(c, "#20285C", "#4A5A9A", 300);
        Backdrop.HangingStars(c, 7, 6, 60, 30, 1000, 120);
        c.Cut(Oval(300, 170, 74), "#FFF0C8", 5);
        Backdrop.WaveEdge(c, 270, "#2C4C8C", 230, 14, 40);
        for (var i = 0; i < 5; i++)
            c.Cut(Oval(300 + i % 2 * 20 - 10, 320 + i * 34, 70 - i * 12, 7), "#FFF0C8", 0, null, 0, 0, 0);
        // up there somebody sleeps, too
        using (c.At(1010, 276, .8f, -4))
        {
            c.Cut(D("M-120 -40 H120 Q100 20 60 24 H-60 Q-100 20 -120 -40Z"), Colour.Coral, 7);
            c.Cut(Blob(-60, -44, -30, -74, 30, -74, 70, -44), Colour.Cream, 4, Check(Colour.Teal, 22, .6f));
            c.Word("z", 30, -96, 40, Colour.Cream, lift: 2);
        }
        c.Torn(
            Backdrop.HillShape(200, 1060, 700, 1090, 1300, 1100, 1900, 1060),
            "#54477E",
            12,
            9,
            Flecks(Colour.Cream, 60, 6)
        );
        Whale(c, 900, 790, 1.08f, "shut", "smile", 2, true);
        foreach (
            var (x, y, kind, rot) in new[]
            {
                (1060f, 492f, 1, 8f),
                (1230f, 540f, 2, 14f),
                (1400f, 612f, 3, 20f),
                (1560f, 690f, 4, 24f),
            }
        )
            using (c.At(x, y, .78f, rot))
                Bed(c, 0, 0, 1, kind);
        Shrimp(c, 560, 1040, .92f, "shut", "smile", 70);
        Octopus(c, 1700, 1150, .72f, "shut");
        Bubbles(c, 130, 700, 4, 20, 5);
    }
}
