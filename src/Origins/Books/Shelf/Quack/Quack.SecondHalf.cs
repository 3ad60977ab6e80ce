/*
 * Draws the last four double pages of the duck book: the quarrel with the hill, the second duck at
 * sunrise, the two face to face, and both on top of what the hill turns out to be. The Book table
 * hands each method on as the Draw of a page. They work in page coordinates of 1920 × 1200 and
 * leave out text and lamplight, which PicturePage prints over them. What is drawn later lies in
 * front.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class Quack
{
    static void Stamp(SKCanvas c)
    {
        Backdrop.Wall(c, "#D9553C", Rays(560, 1010, "#E67150", 22, .8f));
        c.Torn(
            Backdrop.HillShape(200, 1030, 560, 1060, 900, 1020, 1300, 1050, 1900, 1010),
            Stone,
            12,
            9,
            Courses(Stone)
        );
        for (var i = 0; i < 17; i++)
        {
            // The stones fly up in half a ring around Jack's feet. The angle goes from 1.04 to
            // 1.968 times pi, where the sine is negative and so points up. The remainder keeps the
            // radius between 330 and 549: stone 3 gets 330 + 291 % 220 = 401.
            var (a, r) = (MathF.PI * (1.04f + i * .058f), 330 + i * 97 % 220);
            using var _ = c.At(560 + r * MathF.Cos(a), 1030 + r * MathF.Sin(a), .5f + i % 3 * .3f, i * 50);
            c.Cut(Poly(8, -40, -20, 10, -40, 44, 0, 16, 34, -34, 24), i % 2 == 0 ? Sand : Tone(Stone, .2f), 6);
        }
        Jack.Draw(
            c,
            560,
            1050,
            2.3f,
            Mood("shut", "open").Turn("armL", 118).Turn("armR", -118).Turn("legL", 50, dy: -16).Turn("head", -8)
        );
        Call(c, "quit it", 1360, 640, 150, 8, Colour.Cream);
        Call(c, "quit it", 1590, 830, 92, 14, Colour.Cream);
        using (c.At(1500, 1010))
            Lizard(c, 0, 10, 1.2f, true, "shut");
        c.Ink(D("M1392 1000 L1366 960 M1420 984 L1410 940"), Colour.Cream, 8, .9f);
    }

    // She has got up with the sun, and has her bag with her.
    static void Rising(SKCanvas c)
    {
        // Rays and sun share the centre 1310, 470, and the lamp of this page, at shares .7 and .4,
        // shines at 1344, 480. They have to be moved together.
        Backdrop.Wall(c, "#F3A45E", Rays(1310, 470, "#F8BF7C", 26, .8f));
        c.Cut(Oval(1310, 470, 330), "#FFE9B4", 6);
        c.Torn(
            Blob(700, 1300, 820, 980, 1030, 850, 1160, 760, 1480, 740, 1640, 820, 1800, 1010, 2040, 1130, 2040, 1300),
            "#7C4450",
            16,
            9,
            Courses("#7C4450"),
            "#F6C58C"
        );
        Nell.Draw(c, 1310, 770, 1.75f, Mood(lx: -.8f, ly: .8f).Turn("armL", 60).Turn("armR", -30));
        Jack.Draw(
            c,
            560,
            830,
            1.2f,
            new Pose().Turn("armL", 20).Turn("armR", -20).Turn("head", 14),
            back: true,
            ground: 0
        );
        c.Torn(
            Blob(-80, 820, 300, 800, 700, 830, 960, 900, 1100, 1300, -80, 1300),
            "#A35F52",
            12,
            9,
            Courses("#A35F52"),
            "#F6C58C"
        );
        Lizard(c, 1720, 930, .9f, true, "happy");
    }

    // Two beaks, and in between nothing but a question.
    static void Meeting(SKCanvas c)
    {
        Backdrop.Wall(c, "#F7DCA6", Rays(960, 820, "#FBEBC8", 20, .8f));
        Dune(c, Sand, 200, 1110, 700, 1080, 1200, 1100, 1900, 1070);
        Jack.Head(c, 430, 970, 4.4f, Mood(mouth: "smile", lx: 1.7f), rot: 8);
        Nell.Head(c, 1500, 950, 4.4f, Mood(mouth: "open", lx: -1.7f), rot: -8);
        Lizard(c, 960, 1176, 1.2f, false, "happy");
        c.Cut(
            D(
                "M960 1066 C930 1030 890 1046 900 1080 C908 1104 944 1120 960 1136 C976 1120 1012 1104 1020 1080 C1030 1046 990 1030 960 1066Z"
            ),
            Colour.Coral,
            4
        );
    }

    static void Three(SKCanvas c)
    {
        Backdrop.Sky(c, "#3E3F7C", "#F2A070", 900);
        Backdrop.HangingStars(c, 4, 6, 1000, 40, 1900, 130);
        c.Cut(Oval(360, 760, 120), "#FFDFA0", 4);
        Dune(c, "#B97460", 200, 830, 700, 800, 1200, 840, 1900, 800);
        Sphinx(c, 1010, 1070, .98f, "#B9746A", "happy");
        c.Ink(D("M1640 618 Q1750 660 1850 590"), "#5E3548", 11, .9f);
        Dune(c, "#D08F62", 200, 1040, 700, 1070, 1200, 1040, 1900, 1080);
        c.Fill(D("M1000 1110 L1920 1170 L1920 1200 L960 1150Z"), "#3A2540", .3f, 10);
        // The ducks stand on the Sphinx's head, but in page coordinates: its crown at 400, -850
        // comes out at 1402, 237. Whoever moves or scales the Sphinx must also move the ducks, the
        // lizard and the smile inked over its mouth.
        Jack.Draw(c, 1320, 254, .62f, Mood("happy", "open").Turn("armL", 90).Turn("armR", -120));
        Nell.Draw(c, 1460, 260, .62f, Mood("happy", "open").Turn("armL", 120).Turn("armR", -60));
        Lizard(c, 800, 684, .8f, false, "happy");
        Call(c, "just us", 620, 560, 74, -8, "#F6D3A8");
    }
}
