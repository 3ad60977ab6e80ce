using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>The roof leaks, and the rain turns out to be musical. The cat is of another opinion.</summary>
public static partial class DripDropDrum
{
    public static readonly PictureBook Book = new(
        "DripDropDrum",
        "dr",
        Colour.Coral,
        Cover,
        Sheet,
        new("Drip! Asha has|a wet hand.", 1140, 880, Hand, 92) { Lamp = (.4f, .4f, .9f) },
        new("She drops a pot|under the drip. Plink!", 40, 90, FirstPot, 78),
        new("Drop! Gran has a wet dress.|She gets a pan. Plonk!", 30, 80, Lap, 62),
        new("Drip, drop! The cat|has a wet back.", 1020, 880, WetBack, 86),
        new("Asha slips the drum|under the drip.|Drum, drum, drum!", 1020, 70, Slip, 80),
        new("Plink, plonk, drum!|Plink, plonk, drum!|It is a band!", 40, 820, Band, 84),
        new("Gran claps. Asha spins.|Frogs drop in and stamp.", 20, 910, Dance, 69) { Lamp = (.5f, .5f, .9f) },
        new("Then the sun is back.|Drip. Drip. Stop.", 1010, 890, Stop, 79) { Lamp = (.4f, .2f, .9f) },
        new("“Sun, go to bed!”|said Asha. “We want|the drums!”", 1015, 830, Scolding, 76) { Lamp = (.4f, .3f, .9f) },
        new("Splat! A fresh drop|lands on the drum.", 1010, 50, Splat, 85) { Lamp = (.4f, .5f, .9f) }
    );

    static void Cover(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, 1000, 1240, 0),
            Wall,
            0,
            Both(Stripes(Tone(Wall, .16f), 40, 160, 0, .6f), Blossoms(Tone(Wall, .32f))),
            0,
            .4f
        );
        c.Cut(Box(-20, 1010, 1000, 240, 0), "#B85C48", 6, FloorTiles("#D58A6C", 150, 6, .6f));
        Drum(c, 480, 1120, 1.5f);
        Cat(c, 480, 770, 1.35f, "open", "shy");
        Drop(c, 480, 414, 1.1f);
        c.Word("Drip, Drop,", 480, 180, 138, Colour.Ink, lift: 4);
        c.Word("Drum", 480, 320, 138, Colour.Ink, lift: 4);
    }

    // It drips. What is to go below?
    static void Sheet(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (-260f, -940f), (0f, -860f), (260f, -960f) })
            Drop(c, x, y, 1.2f);
        c.Ink(Line(-380, -60, 380, -60), Colour.Bark, 8);
        Cat(c, 290, -62, .8f);
    }

    // From the ceiling, with the eyes of a drop.
    static void Hand(SKCanvas c)
    {
        Backdrop.Wall(c, "#B85C48", FloorTiles("#D58A6C", 210, 8, .6f));
        c.Cut(Scallop(700, 900, 560, 28, .04f), Colour.Teal, 8, Dots(Colour.Egg, 10, 60));
        c.Cut(Scallop(700, 900, 420, 22, .05f), Colour.Marigold, 3, Dots(Colour.Coral, 10, 56));
        c.Cut(
            Blob(1560, 220, 1640, 130, 1760, 170, 1800, 300, 1720, 400, 1600, 350),
            "#A39DAE",
            12,
            Stripes("#8D8799", 12, 40, 20, .6f)
        );
        c.Cut(Strip(D("M1760 350 Q1880 420 1840 540"), 40), "#8D8799", 8);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Poly(10, 1560 + side * 30, 130, 1560 + side * 92, 90, 1560 + side * 84, 180), "#A39DAE", 6);
        c.Cut(Oval(1560, 190, 96, 84), "#A39DAE", 7);
        Faces.Eye(c, 1530, 170, 15, "open");
        Faces.Eye(c, 1590, 170, 15, "open");
        c.Fill(Oval(640, 1080, 420, 130), "#23163A", .25f, 20);
        c.Cut(
            Blob(340, 1130, 420, 1020, 640, 990, 860, 1020, 950, 1130, 860, 1260, 420, 1260),
            Colour.Coral,
            12,
            Dots(Colour.Marigold, 9, 50, .9f)
        );
        Asha.Head(c, 640, 860, 2.7f, Mood("wide", "o", lx: .6f, ly: -1.6f));
        // the hand is nearest, so it is largest
        c.Cut(Strip(D("M960 1250 Q1060 900 930 620"), 150), Colour.Coral, 16, Dots(Colour.Marigold, 9, 50, .9f));
        c.Cut(Oval(900, 460, 150, 140), Brown, 16);
        foreach (
            var (x, y, turn) in new[] { (760f, 380f, -62f), (806f, 300f, -30f), (890f, 268f, -6f), (974f, 296f, 18f) }
        )
            using (c.At(x, y, rot: turn))
                c.Cut(Strip(D("M0 40 V-60"), 58), Brown, 9);
        c.Cut(Strip(D("M1030 470 Q1110 440 1120 370"), 56), Brown, 9);
        Splash(c, 900, 450, 1.8f);
        Drop(c, 900, 110, 2.3f);
    }

    static void FirstPot(SKCanvas c)
    {
        Room(c, 850, 1250);
        Portrait(c, 640, 560, 1.05f, "open", "o", 1.4f);
        c.Cut(Box(1560, 250, 290, 380, 10), Colour.Cream, 9);
        using (c.InHole(Box(1584, 274, 242, 332, 4), "#7C97A8", 12))
        {
            for (var i = 0; i < 24; i++)
                c.Ink(
                    Line(1590 + i * 67 % 240, 280 + i * 53 % 300, 1580 + i * 67 % 240, 320 + i * 53 % 300),
                    Colour.Cream,
                    4,
                    .7f
                );
        }
        foreach (var (y, r) in new[] { (300f, .7f), (520f, .9f) })
            Drop(c, 1250, y, r);
        Pot(c, 1250, 1080, 1.7f);
        Splash(c, 1250, 850, 1.1f);
        Sound(c, "plink", 1480, 800, 110, -12);
        Asha.Draw(c, 790, 1110, 1.35f, Mood("happy", "open", lx: .8f).Turn("armR", -76).Turn("armL", 24));
        Cat(c, 300, 1120, 1.15f, "wide", "shy", lx: 1);
    }

    static void Lap(SKCanvas c)
    {
        Room(c, 880, 1250);
        Portrait(c, 1700, 430, 1.1f, "open", "o", -1.6f);
        // a swing is the best chair
        foreach (var x in new[] { 970f, 1560f })
            c.Ink(Line(x, 50, x, 880), Brass, 12);
        c.Cut(Box(930, 850, 670, 50, 14), Colour.Bark, 14, Wood(Colour.Ink, 12, .4f));
        c.Cut(Box(960, 810, 610, 50, 20), Colour.Teal, 6, Dots(Colour.Egg, 7, 36));
        Gran.Draw(
            c,
            1250,
            980,
            1.62f,
            Mood("happy", "open").Turn("armL", 62).Turn("armR", -62).Turn("legL", 10).Turn("legR", -10),
            ground: 0
        );
        c.Fill(
            Blob(1150, 850, 1190, 800, 1250, 790, 1320, 806, 1352, 860, 1330, 930, 1250, 946, 1168, 926),
            "#22407E",
            .6f
        );
        foreach (
            var (x, y, s) in new[] { (1200f, 860f, .3f), (1296f, 886f, .34f), (1240f, 1010f, .5f), (1320f, 1050f, .4f) }
        )
            Drop(c, x, y, s);
        Splash(c, 1250, 810, 1.1f);
        Drop(c, 1250, 330, .9f);
        using (c.At(1082, 740, 1.2f, -8))
        {
            c.Cut(D("M-44 -30 H44 L32 34 Q0 46 -32 34Z"), Colour.Cream, 5);
            c.Cut(Oval(0, -30, 44, 11), "#A9693C", 2);
            c.Cut(Join(Strip(D("M-40 -30 Q-60 -4 -54 30"), 9), Strip(D("M30 -28 Q50 0 42 26"), 8)), "#A9693C", 2);
        }
        Pan(c, 700, 1130, 1.4f);
        Asha.Draw(c, 460, 1120, 1.2f, Mood("open", "open", lx: .9f).Turn("armR", -60));
        Sound(c, "plonk", 780, 960, 100, 8);
        Cat(c, 170, 880, .8f, "open", "shy", lx: 1);
    }

    // It is the principle of the thing.
    static void WetBack(SKCanvas c)
    {
        Backdrop.Wall(c, "#3F8E8C", Both(Rays(620, 620, "#55A19C", 20, .7f), Blossoms("#6DB3AC")));
        c.Cut(Box(-20, 1060, 1960, 200, 0), "#B85C48", 8, FloorTiles("#D58A6C", 170, 7, .6f));
        Portrait(c, 1530, 480, 1.7f, "happy", "smile", -1.4f);
        c.Ground(620, 1130, 560);
        Drum(c, 620, 1130, 2f);
        Cat(c, 620, 660, 2.05f, "open", "shy", lx: .3f);
        Splash(c, 620, 240, 1.5f);
        foreach (var (x, y, s) in new[] { (800f, 70f, 1f), (960f, 300f, .9f), (300f, 260f, .9f) })
            Drop(c, x, y, s);
        foreach (var x in new[] { 440f, 520f, 740f, 812f })
            Drop(c, x, 740 + x % 7 * 16, .5f);
    }

    static void Slip(SKCanvas c)
    {
        Backdrop.Wall(c, Wall, Both(Rays(700, 560, Tone(Wall, .2f), 22, .7f), Blossoms(Tone(Wall, .32f))));
        c.Save();
        c.RotateDegrees(-9, 960, 900);
        c.Cut(Box(-300, 960, 2500, 700, 0), "#B85C48", 8, FloorTiles("#D58A6C", 170, 7, .6f));
        c.Restore();
        for (var i = 0; i < 4; i++)
            Drop(c, 720, 60 + i * 130, .9f + i * .1f);
        Drum(c, 720, 1030, 1.5f, -9);
        Splash(c, 690, 650, 1.8f);
        Asha.Draw(
            c,
            330,
            1150,
            1.5f,
            Mood("happy", "open", lx: .8f).Turn("armR", -80).Turn("armL", 120).Turn("body", 12)
        );
        // four paws, none of them on the ground
        Cat(c, 1270, 960, 1.4f, "wide", "open", rot: 64, cross: false);
        for (var i = 0; i < 5; i++)
            c.Cut(Strip(Line(960 + i * 12, 760 + i * 52, 1110 + i * 16, 742 + i * 52), 9), Colour.Cream, 2, null, .3f);
        Sound(c, "drum", 1130, 630, 80, -8);
        Sound(c, "drum", 1390, 620, 100, 4);
        Sound(c, "drum", 1700, 680, 124, 12);
    }
}
