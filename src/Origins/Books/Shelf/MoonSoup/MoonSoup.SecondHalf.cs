/*
 * Paints four scenes, from the night wait to the table of bowls, with one static method per page.
 * Book refers to these methods, and they have only the figures, props and colours of the class in
 * common. Each paints back to front on the canvas it receives, so the order of calls decides what
 * hides what.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class MoonSoup
{
    // Nothing happens on this page. That takes its time.
    static void Waiting(SKCanvas c)
    {
        Backdrop.Sky(c, "#141B46", "#3A4282", 1000);
        Backdrop.HangingStars(c, 12, 9, 900, 60, 1900, 330);
        // The moon itself is not drawn here: this glow and the bright line along the cloud's upper
        // edge stand for it.
        Backdrop.SoftGlow(c, 1240, 420, 420, Light, .55f);
        c.Cut(
            Join(
                Oval(1240, 440, 330, 120),
                Oval(1440, 400, 230, 110),
                Oval(1020, 420, 220, 96),
                Oval(1260, 340, 190, 96)
            ),
            "#5A649E",
            12,
            null,
            .9f,
            1.6f
        );
        c.Ink(D("M830 400 Q900 320 1020 326 Q1090 240 1260 246 Q1400 240 1450 292 Q1600 290 1664 390"), Light, 9, .9f);
        c.Torn(Backdrop.HillShape(200, 820, 700, 780, 1200, 820, 1900, 780), "#232B5E", 9, 8);
        c.Cut(Box(-20, 1010, 1960, 240, 0), "#39396C", 8, FloorTiles("#4A4A80", 170, 6, .6f));
        c.Cut(Box(260, 940, 760, 90, 10), "#6A4466", 12, Wood(Colour.Ink, 20, .2f));
        Mei.Draw(c, 500, 1000, 1.35f, new Pose().Turn("head", 12), back: true, ground: 0);
        Grandpa.Draw(c, 760, 1010, 1.5f, new Pose().Turn("head", -8), back: true, ground: 0);
        // Grandpa's arm round Mei is laid over both figures by hand, since it must cover her back.
        // Its colours repeat his sleeve and skin, and its points depend on where the two sit.
        c.Cut(Strip(D("M680 800 Q590 830 500 860"), 44), "#3D5C8C", 8);
        c.Cut(Oval(486, 866, 26), "#E3B488", 5);
        c.Cut(Box(1320, 1010, 230, 34, 8), Colour.Bark, 8);
        foreach (var x in new[] { 1340f, 1500f })
            c.Cut(Box(x, 1034, 26, 90, 5), Colour.Bark, 5);
        Pot(c, 1435, 1016, .82f);
        Lantern(c, 150, 660, .9f, -40);
        c.Cut(Blob(1600, 1120, 1620, 1080, 1690, 1070, 1740, 1100, 1730, 1124), "#8D8799", 5);
        c.Cut(Strip(D("M1730 1110 Q1790 1120 1780 1080"), 14), "#8D8799", 3);
    }

    // Up there, and down here. Only in between is a girl who counts.
    static void Two(SKCanvas c)
    {
        Backdrop.Sky(c, "#1C2354", "#4A4E92", 620);
        Backdrop.HangingStars(c, 15, 4, 30, 40, 240, 200);
        // Mei comes before the cloth and the bowl, so that the cloth from y 640 down hides her
        // lower body.
        Mei.Draw(c, 1400, 880, 2.1f, Mood("wide", "open", lx: -1.4f, ly: -1).Turn("head", -8), ground: 0);
        Moon(c, 500, 270, 230, "up", "happy");
        c.Cut(Box(-20, 640, 1960, 620, 0), Colour.Coral, 16, Dots(Colour.Cream, 30, 170, .85f));
        c.Cut(Oval(760, 900, 1120, 330), Tone(Colour.Coral, -.2f), 6);
        using var _ = c.InHole(Oval(760, 910, 1070, 300), Broth, 20);
        for (var i = 1; i < 5; i++)
            c.Ink(Oval(500, 930, i * 250, i * 76), Tone(Broth, .3f), 9, .6f);
        // The negative y scale turns the moon upside down and flattens it to .7, so a point 100
        // above its centre lands 70 below y 930. Radius, gesture and eyes repeat those of the moon
        // in the sky. Restore is needed before the leaves, which would otherwise be mirrored and
        // shifted too.
        c.Save();
        c.Translate(500, 930);
        c.Scale(1, -.7f);
        Moon(c, 0, 0, 230, "up", "happy");
        c.Restore();
        for (var i = 0; i < 9; i++)
            c.Cut(
                Minus(
                    Oval(980 + i * 97 % 700, 780 + i * 61 % 300, 30, 20),
                    Oval(980 + i * 97 % 700, 780 + i * 61 % 300, 15, 9)
                ),
                Colour.Leaf,
                3
            );
    }

    // Who is the moon here? The balloon isn't quite sure.
    static void Cousins(SKCanvas c)
    {
        Backdrop.Sky(c, "#232A60", "#55508E", 900);
        Moon(c, 1400, 190, 120, "look", "happy");
        House(c, 960, 790, 1.5f);
        c.Cut(Box(-20, 780, 1960, 470, 0), "#4B4A7C", 8, FloorTiles("#5F5E90", 170, 6, .6f));
        for (var i = 0; i < 7; i++)
            Lantern(c, 130 + i * 280, 500 + 50 * MathF.Sin(i * 1.1f), .72f, 380);
        // The string's lower end at (500, 770) is beside cousins[1], who stands at x 400 and is
        // given no spoon below.
        c.Ink(D("M500 770 Q530 660 480 520"), Colour.Cream, 4);
        c.Cut(Blob(480, 350, 556, 400, 560, 470, 486, 530, 410, 470, 404, 400), Colour.Marigold, 8);
        c.Fill(Oval(450, 420, 16, 26), Colour.Cream, .7f, 3);
        Grandpa.Draw(c, 1170, 1000, 1.62f, Mood("happy", "open", lx: -.6f).Turn("armL", 70), ground: 0);
        (Fellow Who, float X, float Arm, float Other)[] guests =
        [
            (cousins[0], 150, 140, -30),
            (cousins[1], 400, 30, -158),
            (Mei, 640, 130, -130),
            (cousins[4], 850, 150, -20),
            (cousins[3], 1480, 20, -140),
            (cousins[2], 1740, 40, -150),
        ];
        // Arm turns armL and other turns armR. An arm over 100 puts the spoon in armL, otherwise
        // it goes to armR, so cousins[3] with 20 and -140 gets it in armR. lx points the eyes
        // towards x 1100: a guest at 150 gets about 1.36 and one at 1740 about -.91.
        foreach (var (who, x, arm, other) in guests)
            who.Draw(
                c,
                x,
                1030,
                1.2f,
                Mood(x > 700 ? "happy" : "open", "open", lx: (1100 - x) / 700f).Turn("armL", arm).Turn("armR", other),
                ground: 0,
                holds: who == cousins[1]
                    ? null
                    : new() { [arm > 100 ? "armL" : "armR"] = () => Spoon(c, 0, 109, .26f, 0) }
            );
        // Table and cloth come after the guests, whose feet at 1030 they cover.
        c.Cut(Box(60, 950, 1800, 70, 16), Colour.Coral, 14, Dots(Colour.Cream, 8, 44, .8f));
        c.Cut(
            Box(90, 1010, 1740, 200, 4),
            Tone(Colour.Coral, -.2f),
            8,
            Stripes(Tone(Colour.Coral, -.3f), 12, 70, 0, .6f)
        );
        Pot(c, 1150, 965, .66f, moon: true);
        // These places follow the x values of the guests above, so a guest who moves needs the
        // bowl moved as well.
        foreach (var x in new[] { 160f, 405f, 645f, 860f, 1480f, 1740f })
            c.Cut(
                D($"M{x - 56} 906 H{x + 56} Q{x + 46} 956 {x + 26} 960 H{x - 26} Q{x - 46} 956 {x - 56} 906Z"),
                Colour.Cream,
                6
            );
    }

    // Nine bowls, ten moons, and the more is eaten, the newer they are. And he up there has soup, too: look what swims in it.
    static void Bowls(SKCanvas c)
    {
        Backdrop.Wall(c, "#252C66", Both(Flecks("#FFF0C8", 150, 8), Dots("#2F3778", 8, 110, .6f)));
        (float X, float Y, float R)[] bowls =
        [
            (180, 230, 150),
            (580, 190, 150),
            (170, 620, 150),
            (590, 570, 160),
            (240, 1010, 150),
            (690, 960, 150),
            (1160, 260, 150),
            (1160, 680, 150),
            (1590, 690, 150),
        ];
        foreach (var (i, (x, y, r)) in bowls.Index())
        {
            c.Cut(
                Oval(x, y, r),
                i % 3 == 0 ? Colour.Coral
                    : i % 3 == 1 ? Colour.Teal
                    : Colour.Marigold,
                14,
                Dots(Colour.Cream, 7, 34, .8f)
            );
            c.Cut(Oval(x, y, r * .86f), Colour.Cream, 3);
            using (c.InHole(Oval(x, y, r * .76f), Broth, 9))
            {
                c.Ink(Oval(x, y, r * .6f), Tone(Broth, .3f), 5, .6f);
                Backdrop.SoftGlow(c, x, y, r * .8f, Light, .6f);
                var m = r * .42f;
                // The eaten part is a circle of 1.04 m that slides left by .19 m per bowl. At i =
                // 1 its left edge is at 1.87 - 1.04 = .83 m and takes a sliver; at i = 8 it is at
                // -.5 m and leaves a crescent. Bowl 0 subtracts a tiny circle at the page corner,
                // far from its moon, so that one stays full.
                var eaten = i == 0 ? Oval(0, 0, 1) : Oval(x + m * (2.06f - i * .19f), y - 4, m * 1.04f);
                c.Cut(Minus(Oval(x, y - 4, m), eaten), Light, 3, Dots("#F3D27C", 5, 34, .5f));
            }
            using (c.At(x + r * 1.12f, y + 30, rot: 12))
                Spoon(c, 0, 40, .3f, 0);
        }
        Moon(c, 1620, 250, 190, "up", "happy");
        using var _ = c.At(1620, 356);
        c.Cut(D("M-62 -26 H62 Q54 30 24 36 H-24 Q-54 30 -62 -26Z"), "#C99A3E", 6);
        c.Cut(Oval(0, -26, 62, 18), "#F3D27C", 3);
        c.Cut(Oval(0, -30, 26, 13), "#5FA0C8", 2);
        c.Cut(Oval(-6, -32, 10, 6), Colour.Leaf, 1);
    }
}
