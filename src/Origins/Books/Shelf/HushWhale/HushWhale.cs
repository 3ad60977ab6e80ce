using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>Nobody can sleep because Whale sings. Then nobody can sleep because he doesn't.</summary>
public static partial class HushWhale
{
    public static readonly PictureBook Book = new(
        "HushWhale",
        "sh",
        "#5FA9B0",
        Cover,
        Sheet,
        new("Shh! It is dusk.|The fish are in bed.", 40, 50, Dusk, 84) { Lamp = (.5f, .6f, .8f) },
        new("But Whale sang.|“Whish, whoosh, WHOO!”", 30, 50, Singing, 65),
        new("“Hush, Whale!”|said the fish.", 60, 870, Cross, 96),
        new("“Hush, Whale!”|said the shrimp.", 50, 900, Loud, 90) { Lamp = (.6f, .4f, .9f) },
        new("So Whale shut|his lips. Hush.", 1180, 880, Lips, 92),
        new("Not a splash.|Not a swish.", 1140, 840, Still, 100) { Lamp = (.2f, .1f, .5f) },
        new("The fish did not nod off.|The shrimp did not nod off.", 1008, 30, Awake, 62) { Lamp = (.5f, .5f, .5f) },
        new("“Whale?” said|the shrimp.|“I wish you sang.”", 40, 60, Asking, 88) { Lamp = (.4f, .7f, .8f) },
        new("“Whish, whoosh, whoo,”|sang Whale. Just a hush|of a song.", 1005, 800, Lullaby, 67)
        {
            Lamp = (.3f, .3f, .8f),
        },
        new("Shh! Now the fish|are in bed.|And so is Whale.", 1120, 40, Asleep, 78) { Lamp = (.4f, .5f, .7f) }
    );

    static void Cover(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1000, 1240, 0), "#5FA9B0", 0, Ripples(Colour.Egg, 110, .6f), 0, .4f);
        Whale(c, 640, 760, .66f, "shut", "smile", cap: true);
        Backdrop.WaveEdge(c, 940, "#2F7F8C", 230, 18, 20, x0: -60, x1: 1100);
        Shrimp(c, 300, 910, 1.3f, "open", "open", flip: true);
        c.Word("Hush,", 480, 210, 190, Colour.Ink, lift: 4);
        c.Word("Whale!", 480, 380, 190, Colour.Ink, lift: 4);
    }

    // A bed with nobody in it yet.
    static void Sheet(SKCanvas c)
    {
        c.Ink(Blob(-340, -330, -290, -170, 0, -100, 290, -170, 340, -330, 0, -270), Colour.Bark, 9);
        for (var i = -3; i <= 3; i++)
            c.Ink(Line(i * 30, -110, i * 88, -290 + Math.Abs(i) * 6), Colour.Kraft, 6, .7f);
        Shrimp(c, 250, -620, 1.3f, "happy", "open");
    }

    // Bunk beds, and a night-light that is a little alarming.
    static void Dusk(SKCanvas c)
    {
        Sea(c, "#4D6FA6", "#233F77");
        c.Torn(
            Blob(860, 1300, 900, 700, 1010, 300, 1200, 160, 1500, 130, 1800, 200, 2040, 260, 2040, 1300),
            "#8A5A86",
            14,
            9,
            Dots("#A271A0", 9, 60, .6f)
        );
        foreach (
            var (x, y, kind) in new[]
            {
                (1240f, 370f, 0),
                (1620f, 420f, 1),
                (1180f, 620f, 2),
                (1560f, 690f, 3),
                (1240f, 890f, 4),
                (1690f, 950f, 5),
            }
        )
        {
            c.Hole(
                Blob(x - 190, y + 60, x - 170, y - 110, x, y - 170, x + 170, y - 110, x + 190, y + 60, x, y + 80),
                "#3A2A5C",
                16
            );
            Bed(c, x, y + 26, 1.05f, kind, flip: kind % 2 == 1);
        }
        c.Torn(
            Backdrop.HillShape(200, 1080, 700, 1050, 1300, 1090, 1900, 1060),
            "#C99A78",
            12,
            9,
            Flecks(Colour.Cream, 80, 7)
        );
        Weed(c, 180, 1100, 420, Colour.Moss);
        Weed(c, 260, 1110, 300, Colour.Pine, 50);
        // he has a lamp, so he has the job
        Backdrop.SoftGlow(c, 720, 640, 300, "#FFE9A0", .8f);
        c.Ink(D("M560 760 Q560 600 700 630"), "#4A3A5A", 10);
        c.Cut(Oval(716, 640, 32), "#FFF3C4", 5);
        c.Cut(Blob(320, 880, 380, 760, 540, 740, 640, 830, 620, 950, 480, 1000, 360, 970), "#6D5478", 10);
        c.Cut(D("M470 900 Q570 860 640 890 Q620 960 520 960Z"), "#2B1C38", 4);
        for (var i = 0; i < 5; i++)
            c.Cut(Poly(2, 500 + i * 26, 890 - i * 3, 520 + i * 26, 886 - i * 3, 511 + i * 26, 916), Colour.Cream, 1.5f);
        Faces.Eye(c, 570, 822, 17, "happy");
        c.Cut(D("M330 880 L250 820 L270 900 L240 960Z"), Tone("#6D5478", -.15f), 6);
        Shrimp(c, 800, 800, 1.05f, "happy", "smile", arm: 30);
        Octopus(c, 960, 1150, .62f, "shut");
    }

    static void Singing(SKCanvas c)
    {
        Sea(c, "#2F7F9C", "#1F4A80");
        for (var i = 9; i > 0; i--)
            c.Ink(Oval(1120, 720, i * 130, i * 96), i % 2 == 0 ? "#7FC3CC" : Pink, 20, .55f);
        Whale(c, 1560, 690, 1.12f, "happy", "open", 6);
        (float X, float Y, int Kind, float Rot)[] beds =
        [
            (260, 480, 0, -28),
            (620, 420, 1, 24),
            (130, 800, 2, 34),
            (520, 800, 3, -40),
            (330, 1060, 4, 18),
        ];
        foreach (var (x, y, kind, rot) in beds)
        {
            using (c.At(x, y, .92f, rot))
                Shell(c);
            Fish(c, x + 10, y - 90, .95f, kind, "wide", "o", rot * .6f, cap: kind % 2 == 0);
            using (c.At(x - 90, y - 150, .8f, -rot * 2))
                Blanket(c, Colour.Leaf);
        }
        Shrimp(c, 720, 1080, .9f, "wide", "o", -34, true);
    }

    // What he sees.
    static void Cross(SKCanvas c)
    {
        Sea(c, "#3E8AA0", "#1F4F84", Ripples("#5FA5B4", 130, .4f));
        c.Torn(
            Backdrop.HillShape(200, 1060, 700, 1030, 1300, 1080, 1900, 1050),
            "#C99A78",
            12,
            9,
            Flecks(Colour.Cream, 80, 7)
        );
        for (var i = 0; i < 12; i++)
        {
            var (x, y) = (200 + i % 4 * 500 + i / 4 * 20, 150 + i / 4 * 270);
            Fish(c, x, y, 1.62f, i * 5 + i / 4, "open", "shy", i * 7 % 11 - 5, i % 2 == 1, i % 3 != 1);
            // brows say more than words
            using var _ = c.At(x, y, i % 2 == 1 ? -1.62f : 1.62f, i * 7 % 11 - 5);
            c.Ink(D("M-70 -32 L-40 -22 M4 -34 L-26 -22"), Colour.Ink, 7);
        }
        Octopus(c, 1500, 1160, .8f, "open", true);
    }

    static void Loud(SKCanvas c)
    {
        Backdrop.Wall(c, "#27508C", Rays(560, 640, "#335F9C", 22, .8f));
        c.Cut(D("M900 -60 C980 300 960 800 1080 1260 H1980 V-60Z"), Blue, 24, Dots(Tone(Blue, .25f), 16, 120, .5f));
        c.Cut(Oval(1450, 520, 330, 360), Colour.Cream, 8);
        c.Cut(Oval(1400, 540, 200, 230), Colour.Ink, 4);
        c.Fill(Oval(1330, 440, 76, 84), Colour.Cream);
        Shrimp(c, 1340, 460, .5f, "shut", "open", flip: true);
        c.Fill(Oval(1480, 660, 34), Colour.Rose, .9f);
        // a shell to speak through
        for (var i = 0; i < 5; i++)
            using (c.At(640, 540, rot: -12))
            {
                using var arc = new SKPathBuilder();
                arc.AddArc(new SKRect(-190 - i * 60, -190 - i * 60, 190 + i * 60, 190 + i * 60), -32, 64);
                c.Cut(Strip(arc.Detach(), 24 - i * 2), i % 2 == 0 ? Pink : Colour.Cream, 5);
            }
        Shrimp(c, 350, 700, 2.4f, "shut", "none", 4, true, 20);
        using var _ = c.At(480, 580, rot: -12);
        c.Cut(
            D("M-30 -16 L200 -120 Q250 0 200 120 L-30 16Z"),
            Colour.Marigold,
            10,
            Stripes(Tone(Colour.Marigold, .35f), 14, 36, 70)
        );
    }

    static void Lips(SKCanvas c)
    {
        Sea(c, "#4A9AAA", "#20508A", Ripples("#6AB2BC", 130, .4f));
        using (c.At(-220, 0))
            Face(c);
        Shrimp(c, 720, 190, .9f, "happy", "smile");
    }

    static void Face(SKCanvas c)
    {
        c.Cut(
            D(
                "M180 760 C120 300 500 60 940 60 C1380 60 1760 300 1700 760 C1680 1120 1320 1290 940 1290 C560 1290 200 1120 180 760Z"
            ),
            Blue,
            24,
            Dots(Tone(Blue, .25f), 14, 110, .5f)
        );
        c.Cut(
            D("M200 860 Q560 960 940 930 Q1320 960 1680 860 C1640 1180 1300 1290 940 1290 C560 1290 240 1180 200 860Z"),
            Belly,
            8,
            Stripes(Tone(Belly, -.14f), 12, 84, 0, .8f)
        );
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(940 + side * 470, 760, 250, 230), Tone(Blue, .14f), 12);
            Faces.Blush(c, 940 + side * 470, 770, 120);
            Faces.Eye(c, 940 + side * 330, 470, 74, "wide");
            Bubbles(c, 940 + side * 840, 560, 5, 34, 3 + side);
        }
        c.Cut(Blob(850, 820, 890, 780, 940, 794, 990, 780, 1030, 820, 990, 858, 940, 846, 890, 858), Colour.Rose, 7);
        foreach (var turn in new[] { -26, 0, 26 })
            using (c.At(940, 820, rot: turn))
                c.Ink(Line(-56, 0, 56, 0), Tone(Colour.Rose, -.4f), 7, .7f);
    }

    // So quiet that one hears the page.
    static void Still(SKCanvas c)
    {
        Sea(c, "#16244F", "#0F1A3E");
        c.Torn(
            Blob(-80, 1300, -80, 860, 300, 760, 640, 860, 900, 1000, 1300, 1040, 2040, 1000, 2040, 1300),
            "#1C2C58",
            8,
            7,
            null,
            "#2C3F70"
        );
        c.Cut(Oval(960, -60, 420, 90), "#3D5590", 0);
        Whale(c, 700, 520, .62f, "open", "shut", 0);
        c.Fill(Box(-20, -20, 1960, 1240, 0), "#0F1A3E", .62f);
        Faces.Eye(c, 502, 496, 24, "wide");
        foreach (
            var (x, y, r) in new[]
            {
                (210f, 930f, 9f),
                (330f, 880f, 8f),
                (1010f, 1060f, 8f),
                (1460f, 700f, 10f),
                (1700f, 560f, 7f),
                (880f, 960f, 7f),
            }
        )
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(x + side * r * 1.7f, y, r * 1.3f), Colour.Cream, 1);
            c.Fill(Oval(x + side * r * 1.7f, y + 2, r * .7f), Colour.Ink);
        }
        c.Ink(Oval(1330, 360, 26), "#8FA6CC", 4, .8f);
        c.Fill(Oval(1322, 350, 7), Colour.Cream, .8f);
    }
}
