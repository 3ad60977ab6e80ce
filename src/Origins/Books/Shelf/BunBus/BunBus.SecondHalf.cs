using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class BunBus
{
    // As far away as one can feel.
    static void Mudbath(SKCanvas c)
    {
        Backdrop.Sky(c, "#8293AC", "#C6BFC4", 800);
        foreach (var (x, y, s) in new[] { (1180f, 150f, 1.8f), (1700f, 110f, 1.6f), (700f, 60f, 1.5f) })
            c.Cut(
                Join(
                    Oval(x, y, 130 * s, 50 * s),
                    Oval(x + 90 * s, y + 24, 80 * s, 40 * s),
                    Oval(x - 90 * s, y + 22, 90 * s, 38 * s)
                ),
                "#A3AEC0",
                7
            );
        c.Torn(Backdrop.HillShape(200, 660, 700, 640, 1200, 670, 1800, 640), "#A59BA5", 8, 7);
        Bus(c, 1760, 690, .15f, _ => { });
        c.Torn(
            Backdrop.HillShape(200, 760, 700, 740, 1300, 770, 1900, 740),
            Mud,
            10,
            8,
            Flecks(Tone(Mud, .25f), 140, 10)
        );
        c.Cut(Strip(D("M1990 700 Q1500 760 1180 960 Q1000 1080 1040 1260"), 30), Tone(Mud, -.2f), 1);
        c.Cut(Strip(D("M1990 720 Q1590 790 1330 980 Q1200 1090 1250 1260"), 30), Tone(Mud, -.2f), 1);
        Rain(c, 120, .45f);
        Puddle(c, 560, 1060, 440);
        Pig.Draw(
            c,
            560,
            1060,
            .92f,
            Mood("shut", "o").Turn("legL", 70).Turn("legR", -70).Turn("armL", -4).Turn("armR", 4)
        );
        c.Cut(Box(720, 900, 180, 170, 20), Colour.Bark, 8, Wood(Colour.Ink, 20, .2f));
        c.Cut(Strip(D("M770 902 Q810 846 850 902"), 12), Colour.Bark, 4);
        for (var i = 0; i < 3; i++)
            using (c.At(670 + i * 76, 640 - i * 62, .8f + i * .16f, 10))
                c.Cut(Join(Oval(-9, 26, 14, 11), Strip(D("M3 24 V-30 Q20 -24 24 -8"), 7)), Colour.Ink, 3);
        Snail(c, 1500, 1120, .8f, reads: true, flip: true);
        Umbrella(c, 1460, 1110, .7f, Colour.Ink, -6);
    }

    // At the height of an ant: grass like trees, and a boot.
    static void Running(SKCanvas c)
    {
        Backdrop.Sky(c, "#C9D6DE", "#F6E0B4", 900);
        Backdrop.SoftGlow(c, 1300, 480, 700, "#FFF0C0", .8f);
        for (var i = 0; i < 16; i++)
            using (c.At(i * 132 - 30, 1230, rot: i * 37 % 34 - 17))
                c.Cut(
                    D($"M-40 0 Q-34 {-420 - i * 67 % 260} {10 - i * 29 % 40} {-700 - i * 91 % 300} Q44 -400 40 0Z"),
                    i % 3 == 0 ? "#7FA055" : "#96B568",
                    7
                );
        c.Cut(D("M1660 1180 V560 Q1650 470 1780 470 H1990 V1220 H1500 Q1460 1060 1660 1030Z"), Colour.Moss, 14);
        c.Cut(Box(1640, 500, 360, 60, 10), Tone(Colour.Moss, .3f), 5);
        c.Torn(
            Backdrop.HillShape(200, 1060, 700, 1040, 1300, 1070, 1900, 1040),
            Mud,
            12,
            9,
            Flecks(Tone(Mud, .25f), 90, 12)
        );
        Roll(c, 1230, 560, 330, -9);
        Bug(c, 1130, 1060, 1.75f, "happy", "open");
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Strip(D($"M{1130 + side * 84} 1000 Q{1140 + side * 170} 900 {1160 + side * 150} 700"), 17),
                Colour.Pine,
                4
            );
        for (var i = 0; i < 5; i++)
            c.Cut(
                Strip(Line(470 + i * 31 % 90, 560 + i * 90, 760 + i * 47 % 120, 554 + i * 90), 10),
                Colour.Cream,
                2,
                null,
                .3f
            );
        foreach (
            var (x, y, r) in new[] { (540f, 1090f, 20f), (640f, 1040f, 12f), (1330f, 930f, 14f), (1390f, 830f, 10f) }
        )
            c.Cut(Oval(x, y, r), "#E2A253", 3);
    }

    static void Sharing(SKCanvas c)
    {
        Backdrop.Sky(c, "#4C5677", "#B98F8C", 900);
        c.Torn(Backdrop.HillShape(200, 740, 700, 720, 1300, 750, 1900, 720), "#6B5868", 8, 7);
        c.Torn(
            Backdrop.HillShape(200, 930, 700, 900, 1300, 940, 1900, 900),
            "#5A4450",
            10,
            8,
            Flecks("#7A6068", 90, 9)
        );
        Rain(c, 90, .3f);
        Backdrop.SoftGlow(c, 800, 800, 640, "#FFD98C", .85f);
        Umbrella(c, 800, 860, 4.1f, Colour.Coral, -3);
        // a suitcase is a table
        c.Ground(800, 1130, 620);
        c.Cut(Box(560, 900, 480, 230, 26), Colour.Bark, 10, Wood(Colour.Ink, 20, .2f));
        c.Cut(Box(520, 870, 560, 60, 10), Colour.Cream, 7, Check(Colour.Coral, 40, .6f));
        c.Cut(Box(694, 800, 22, 76, 5), Colour.Cream, 3);
        c.Cut(D("M705 742 Q728 776 705 800 Q682 776 705 742Z"), Colour.Marigold, 2);
        Roll(c, 880, 800, 104, 4, 2);
        Pig.Draw(
            c,
            400,
            1140,
            1.9f,
            Mood("happy", "open", lx: .8f).Turn("armR", -118).Turn("armL", 30),
            holds: new() { ["armR"] = () => Roll(c, 0, 10, 34) }
        );
        c.Cut(Box(1120, 1010, 130, 124, 14), "#B8A08C", 6);
        Bug(c, 1186, 1004, 1.25f, "happy", "open");
        Roll(c, 1290, 920, 34, -20);
        // where the smell goes, a nose will follow
        for (var i = 0; i < 3; i++)
            c.Ink(
                D(
                    $"M{980 + i * 34} {700 - i * 40} q90 -90 180 -20 t180 -30 t200 {-20 - i * 30} t220 -60 t260 {-10 * i}"
                ),
                "#FFE6B8",
                9 - i * 2,
                .6f
            );
    }

    static void Noses(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), Red, 0, Stripes(Tone(Red, -.1f), 6, 120, 90, .5f), 0, .5f);
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = (40 + i % 3 * 640, 34 + i / 3 * 424);
            var who = i switch
            {
                2 => Driver,
                _ => Buns[(i * 2 + 1) % 5],
            };
            c.Cut(Box(x, y, 560, 390, 50), Colour.Cream, 8);
            using var _ = c.InHole(Box(x + 22, y + 22, 516, 346, 36), "#FBE0A2", 20);
            who.Head(
                c,
                x + 280,
                y + 250,
                2.6f,
                Mood(i % 2 == 0 ? "wide" : "happy", "o", lx: i % 3 - 1, ly: -.6f),
                rot: i * 37 % 18 - 9
            );
            // breath on the pane
            c.Fill(Oval(x + 290, y + 330, 110, 52), "#FFFFFF", .36f, 14);
        }
        for (var i = 0; i < 3; i++)
            c.Ink(
                D($"M1940 {1150 - i * 26} q-120 -90 -240 -20 t-240 {-30 - i * 30} t-240 {-60 + i * 20}"),
                "#FFE6B8",
                11 - i * 2,
                .8f
            );
    }

    static void FunBus(SKCanvas c)
    {
        Backdrop.Sky(c, "#232A5C", "#7E5B92", 900);
        Backdrop.HangingStars(c, 9, 9, 800, 40, 1900, 170);
        for (var i = 0; i < 9; i++)
            Props.House(c, 40 + i * 240, 1010, 226, 300 + i * 53 % 130, "#4A4678", "#38345F", i % 3);
        c.Cut(Box(-20, 1000, 1960, 240, 0), "#3A3C63", 6);
        Bus(
            c,
            1080,
            1130,
            .94f,
            i =>
                Buns[(i * 3 + i / 5) % 5]
                    .Draw(
                        c,
                        0,
                        i is 2 or 4 ? 900 : 90,
                        .8f,
                        Mood("happy", "open").Turn("armL", 130 - i * 9).Turn("armR", -110 - i * 6),
                        ground: 0,
                        holds: i % 2 == 0 ? new() { ["armR"] = () => Roll(c, 0, 8, 30) } : null
                    )
        );
        // the paint is still wet
        const float b = 1080 + .94f * SignAt;
        c.Cut(Box(b - 8, 686, 62, 80, 10), Colour.Marigold, 3);
        c.Word("F", b, 758, 84, Colour.Ink, lift: 3, center: false);
        foreach (var (x, l) in new[] { (b + 8, 44f), (b + 38, 26f) })
            c.Cut(Strip(D($"M{x} 760 v{l}"), 9), Colour.Marigold, 2);
        Pig.Draw(
            c,
            1076,
            352,
            .98f,
            Mood("happy", "open").Turn("armL", 130).Turn("armR", -130),
            holds: new()
            {
                ["armR"] = () =>
                {
                    using var _ = c.At(0, 0, rot: 20);
                    c.Cut(Strip(D("M0 -20 V60"), 10), Colour.Kraft, 3);
                    c.Cut(Box(-14, 56, 28, 34, 6), Colour.Marigold, 3);
                },
            }
        );
        // whose windows are empty?
        foreach (var (x, who) in new[] { (872, 1), (1500, 2) })
            Buns[who].Draw(c, x, 352, .7f, Mood("happy", "open").Turn("armL", 130).Turn("armR", -130));
        Roll(c, 1310, 300, 130, 5, 2);
        Bug(c, 1310, 190, .7f, "happy", "open");
        c.Cut(Strip(D("M390 356 V286 H1770 V356 M970 356 V286 M1170 356 V286 M1455 356 V286"), 14), Colour.Cream, 5);
        Snail(c, 1690, 350, .85f);
        for (var i = 0; i < 17; i++)
        {
            var x = 330 + i * 96;
            var y = 352 + 34 * MathF.Sin(i * MathF.PI / 4 + .3f);
            c.Cut(
                Oval(x, y, 15),
                i % 3 == 0 ? Colour.Marigold
                    : i % 3 == 1 ? Colour.Coral
                    : Colour.Egg,
                3
            );
            Backdrop.SoftGlow(c, x, y, 60, "#FFE6A8", .5f);
        }
        Backdrop.SoftGlow(c, 1080, 700, 900, "#FFD98C", .22f);
    }
}
