using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>A bus is full of buns, until somebody comes with one more.</summary>
public static partial class BunBus
{
    public static readonly PictureBook Book = new(
        "BunBus",
        "u",
        Colour.Marigold,
        Cover,
        Sheet,
        new("Run, run! It is|the Bun Bus!", 90, 90, Run, 108),
        new("Ten buns hop on.", 60, 50, HopOn, 96),
        new("“Can I get on|the bus?” said Pig.", 1010, 900, Pleading, 84) { Lamp = (.7f, .4f, .9f) },
        new("“No. The bus|has ten buns.”", 1100, 110, No, 92),
        new("Pig sat in the mud.|Hum, hum.", 50, 80, Mudbath, 90) { Lamp = (.2f, .2f, .6f) },
        new("Then up ran Bug.|Bug had a bun!", 50, 80, Running, 92),
        new("Pig had a bit.|Bug had a bit.|Yum!", 1150, 70, Sharing, 96) { Lamp = (.4f, .6f, .9f) },
        new("“A bun? Is it a bun?|Get on!”", 50, 900, Noses, 80),
        new("Now it is|the Fun Bus!", 70, 70, FunBus, 100) { Lamp = (.5f, .6f, .8f) }
    );

    static void Cover(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, 1000, 1240, 0),
            Colour.Marigold,
            0,
            Stripes(Tone(Colour.Marigold, .3f), 46, 110, 28, .6f),
            0,
            .4f
        );
        c.Cut(Box(-20, 1010, 1000, 240, 0), "#6B5A78", 6);
        c.Word("Bun", 480, 210, 210, Colour.Ink, lift: 4);
        c.Word("Bus", 480, 400, 210, Colour.Ink, lift: 4);
        // straight at us
        c.Cut(Box(170, 560, 620, 520, 60), Red, 18);
        using (c.InHole(Box(220, 610, 520, 220, 30), "#FBE0A2", 16))
        {
            Buns[2].Head(c, 310, 800, 1.1f, Mood("happy", "open"));
            Driver.Head(c, 480, 790, 1.2f, new Pose());
            Buns[1].Head(c, 650, 800, 1.1f, Mood("happy", "open"));
        }
        c.Cut(Box(170, 880, 620, 60, 4), Colour.Cream, 4);
        foreach (var x in new[] { 270f, 690f })
            c.Cut(Oval(x, 1000, 48), "#FFF0B8", 6);
        foreach (var x in new[] { 220f, 620f })
            c.Cut(Box(x, 1060, 120, 70, 20), Colour.Ink, 8);
    }

    // An empty bus: who gets on?
    static void Sheet(SKCanvas c)
    {
        c.Ink(D("M-390 -160 V-640 Q-390 -690 -340 -690 H330 Q380 -690 386 -640 L394 -160Z"), Red, 10);
        for (var i = 0; i < 6; i++)
            c.Ink(Box(-350 + i % 3 * 240, i < 3 ? -650 : -410, 210, 190, 18), Colour.Bark, 7, .8f);
        foreach (var x in new[] { -230f, 240f })
            c.Ink(Oval(x, -140, 66), Colour.Ink, 9);
    }

    // The street runs uphill to the bus; everybody runs to it, but for one.
    static void Run(SKCanvas c)
    {
        Backdrop.Sky(c, "#B7C7DC", "#F2DDC0", 800);
        for (var i = 0; i < 7; i++)
            Props.House(
                c,
                120 + i * 250,
                700 - i * 22,
                232,
                330 + i % 3 * 40,
                i % 2 == 0 ? "#D9A58C" : "#C9B7B0",
                i % 2 == 0 ? "#8A5A6B" : "#5F6F8F",
                i % 3,
                BrickJoints(Colour.Bark, 44, 22, .3f)
            );
        c.Cut(Poly(4, -40, 720, 1960, 560, 1960, 1300, -40, 1300), "#8C8FA6", 6);
        c.Cut(Poly(4, -40, 700, 1960, 540, 1960, 580, -40, 740), Colour.Sand, 5);
        for (var i = 0; i < 6; i++)
            c.Cut(
                Poly(
                    3,
                    60 + i * 330,
                    1010 - i * 38,
                    240 + i * 330,
                    994 - i * 38,
                    250 + i * 330,
                    1020 - i * 38,
                    70 + i * 330,
                    1036 - i * 38
                ),
                Colour.Cream,
                1
            );
        c.Save();
        c.RotateDegrees(-5, 1700, 900);
        Bus(c, 2040, 920, .96f, i => Buns[i % 5].Head(c, 0, -70, .9f, Mood("happy")));
        c.Restore();
        (float X, float Y, float S, int Who, float Rot)[] runners =
        [
            (880, 880, .82f, 3, 8),
            (640, 960, .95f, 0, 12),
            (360, 1010, 1.02f, 2, 6),
            (1040, 1060, 1.1f, 1, 12),
            (90, 1080, 1.1f, 4, 10),
        ];
        foreach (var (x, y, s, who, rot) in runners)
            Buns[who]
                .Draw(
                    c,
                    x,
                    y,
                    s,
                    Mood(who % 2 == 0 ? "happy" : "wide", "open", lx: 1)
                        .Turn("armL", 100)
                        .Turn("armR", -70)
                        .Turn("legL", 50)
                        .Turn("legR", -40),
                    rot: rot
                );
        Umbrella(c, 700, 640, 1, Colour.Teal, 34);
        Snail(c, 1330, 1168, .9f, reads: false, flip: true);
    }

    static void HopOn(SKCanvas c)
    {
        Backdrop.Wall(c, "#BFD0DF", Both(Stripes("#CDDBE6", 60, 150, 0, .6f), Flecks(Colour.Cream, 50, 8)));
        c.Cut(Box(-20, 1060, 1960, 180, 0), "#8C8FA6", 6);
        c.Cut(Box(-20, 1034, 1960, 40, 3), Colour.Sand, 5);
        string[] eyes = ["happy", "open", "wide", "happy", "open"];
        Bus(
            c,
            1130,
            1120,
            1f,
            i =>
            {
                // Behind two of them only the ears look out.
                var low = i is 3 or 7 ? 60 : 0;
                Buns[(i * 3 + i / 5) % 5]
                    .Head(
                        c,
                        0,
                        -66 + low,
                        .98f,
                        Mood(eyes[i % 5], i % 2 == 0 ? "open" : "smile", lx: i % 3 - 1),
                        rot: i % 3 * 7 - 7
                    );
            }
        );
        c.Cut(Strip(D("M120 1150 V560"), 16), Colour.Ink, 6);
        c.Cut(Oval(120, 530, 66), Red, 7);
        c.Cut(Oval(120, 530, 46), Colour.Cream, 2);
        c.Cut(Box(40, 506, 160, 46, 6), "#34466E", 4);
        c.Word("bus", 120, 542, 40, Colour.Cream, lift: 1);
        Snail(c, 250, 1176, 1.1f);
    }

    // Down from the driver's seat.
    static void Pleading(SKCanvas c)
    {
        Backdrop.Wall(c, "#9FB3C6", null);
        c.Torn(
            Backdrop.HillShape(600, 760, 1000, 740, 1500, 770, 1900, 740),
            Mud,
            8,
            7,
            Flecks(Tone(Mud, .25f), 90, 9)
        );
        Props.House(c, 1560, 740, 420, 480, "#C9A79A", "#7C6A8C", 0, BrickJoints(Colour.Bark, 60, 30, .3f));
        Rain(c, 110);
        Puddle(c, 1300, 860, 300);
        Pig.Draw(c, 1250, 850, 1.16f, Mood(mouth: "o", lx: -.8f, ly: -1.3f).Turn("armL", 20).Turn("armR", -24));
        // all that a pig needs for a journey
        c.Cut(Box(1400, 600, 250, 250, 26), Colour.Bark, 9, Wood(Colour.Ink, 20, .2f));
        c.Cut(Strip(D("M1470 604 Q1525 520 1580 604"), 15), Colour.Bark, 5);
        c.Cut(Box(1400, 690, 250, 26, 4), Colour.Marigold, 3);
        c.Cut(Box(1540, 530, 50, 90, 8), Colour.Egg, 4);
        // the door
        c.Cut(D("M-40 -40 H960 V60 Q900 70 880 160 V1060 Q900 1160 960 1180 V1260 H-40Z"), Red, 20);
        c.Cut(
            D("M-40 -40 H900 V40 Q850 60 840 140 V1080 Q850 1150 900 1170 V1260 H-40Z"),
            "#E9C78F",
            6,
            Stripes("#F1D6A6", 20, 60, 90, .6f)
        );
        c.Cut(Strip(D("M780 60 V1130"), 26), Colour.Marigold, 8);
        Driver.Draw(c, 420, 1330, 3f, new Pose().Turn("armR", -64).Turn("head", 12), back: true, ground: 0);
        c.Cut(Minus(Oval(180, 1120, 250, 190), Oval(180, 1120, 206, 150)), Colour.Ink, 10);
    }

    // One finger for each. In the mirror stands who would be the eleventh.
    static void No(SKCanvas c)
    {
        Backdrop.Wall(c, "#E9C78F", Stripes("#F1D6A6", 40, 110, 0, .6f));
        Driver.Draw(c, 560, 1900, 4.4f, Mood(mouth: "o", lx: .8f).Turn("armL", 156).Turn("armR", -156), ground: 0);
        foreach (var (x, side) in new[] { (150f, 1), (940f, -1) })
        {
            c.Cut(Strip(D($"M{x - side * 130} 1240 Q{x - side * 150} 900 {x} 450"), 130), "#34466E", 12);
            using var fingers = D(
                $"M{x - 104} 310 L{x} 400 L{x - 62} 246 M{x} 400 V222 M{x + 62} 246 L{x} 400 L{x + 104} 310"
            );
            c.Cut(Join(Oval(x, 380, 72, 76), Strip(fingers, 40)), "#B9B3C6", 9);
        }
        c.Cut(Strip(D("M1960 560 L1640 640"), 24), Colour.Ink, 8);
        c.Cut(Oval(1430, 820, 290, 270), Colour.Ink, 16);
        using var _ = c.InHole(Oval(1430, 820, 254, 234), "#9FB3C6", 14);
        c.Cut(Box(1100, 930, 700, 300, 0), Mud, 4);
        Pig.Draw(c, 1430, 1010, 1.1f, Mood(mouth: "sad", lx: -.4f, ly: 1.2f).Turn("armL", -6).Turn("armR", 6));
        for (var i = 0; i < 30; i++)
            c.Ink(
                Line(1180 + i * 97 % 500, 590 + i * 61 % 460, 1172 + i * 97 % 500, 630 + i * 61 % 460),
                Colour.Cream,
                3,
                .6f
            );
        c.Fill(D("M1230 720 Q1300 610 1430 606 Q1320 660 1270 760Z"), "#FFFFFF", .35f);
    }
}
