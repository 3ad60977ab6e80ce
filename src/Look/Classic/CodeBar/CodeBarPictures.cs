namespace Corvanta.Look.Classic.CodeBar;

/// <summary>Reference pictures of the dancing code bars.</summary>
public static class CodeBarPictures
{
    /// <summary>Colours: brick, peach. Moves: both take the same Dance.</summary>
    [Picture("classic/code-bar-kangaroo")]
    public static void Kangaroo(SKCanvas c)
    {
        Backdrop.Sky(c, "#F5C9A6", "#FBE7C4", 620);
        Cut(
            c,
            Oval(960, 470, 300),
            "#FBD79C",
            6,
            (k, b) =>
            {
                for (int i = 1; i < 5; i++)
                    Ink(k, Oval(960, 470, i * 62), Colour.Cream, 5, .55f);
            }
        );
        OutbackParts.Mesa(c, 420, 640, 620, 270, "#D9A7A0", 7);
        OutbackParts.Mesa(c, 1560, 650, 760, 330, "#CF8E84", 9);
        OutbackParts.Mesa(c, 1130, 660, 320, 120, "#DDA594", 6);
        Backdrop.Hills(c, "#C8644B", 11, 8, Dots("#E08A68", 5, 60, .4f), 640, 610, 640, 622, 640, 604, 640);
        OutbackParts.Gum(c, 190, 700, 1.12f, "#7FA08A");
        OutbackParts.Gum(c, 1760, 690, .86f, "#8DAE94", Colour.Cream, true);
        Backdrop.Hills(
            c,
            "#AF4B3D",
            12,
            8,
            Both(Flecks("#D9785A", 120, 6), Dots("#C7624C", 6, 80, .4f)),
            760,
            744,
            768,
            776,
            768,
            742,
            752
        );
        foreach (var (x, y, s) in new[] { (70f, 800f, .9f), (1860f, 810f, 1f), (960f, 742f, .6f) })
            OutbackParts.Tuft(c, x, y, s, "#D9B36A");
        Ground(c, 590, 846, 360);
        OutbackParts.Roo.Draw(c, 590, 846, 1.4f, OutbackParts.Dance(3));
        Ground(c, 1250, 850, 260);
        OutbackParts.Robot.Draw(c, 1250, 850, 1.3f, OutbackParts.Dance(3, Colour.Teal));
        foreach (var (x, y, r, k) in new[] { (900f, 300f, 9f, 1), (1010f, 240f, -6f, 0) })
            GameParts.Note(c, x, y, 1f, Colour.Plum, k);
        var q = OutbackParts.DanceBar(c, 840, 1040, 1270, 4, "#7A4450", 3, false, 296, 222);
        string[] col = [Colour.Marigold, Colour.Leaf, Colour.Coral, Colour.Teal];
        int[] st = [3, 5, 0];
        for (int i = 0; i < 3; i++)
            OutbackParts.Block(c, q[i], 1034, 1.2f, st[i], col[i], "", i == 0 ? 1 : 0);
        OutbackParts.Block(c, 1330, 926, 1.24f, 1, Colour.Teal, "", 0, 7, 18);
        Props.Pointer(c, 1400, 986, .8f, -14, 420);
        GameParts.PlayButton(c, 1720, 1030, 124, false);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .3f, .16f);
    }

    /// <summary>Colours: indigo, mulberry. Moves: bar rises, numbers drop in.</summary>
    [Picture("classic/code-bar-bilby")]
    public static void Bilby(SKCanvas c)
    {
        Backdrop.Sky(c, "#343A78", "#8D86C2", 800, Flecks(Colour.Sand, 90, 5, 8));
        Thread(c, 1180, -40, 120);
        Cut(
            c,
            Oval(1180, 400, 290),
            "#FBE9C6",
            10,
            (k, b) =>
            {
                foreach (
                    var (x, y, r) in new[]
                    {
                        (1080f, 330f, 50f),
                        (1260f, 280f, 34f),
                        (1300f, 470f, 60f),
                        (1150f, 520f, 30f),
                    }
                )
                    Fill(k, Oval(x, y, r, r * .84f), "#EBCFA8", .7f);
            }
        );
        foreach (
            var (x, y, r) in new[]
            {
                (330f, 200f, 19f),
                (560f, 130f, 14f),
                (700f, 300f, 17f),
                (1580f, 190f, 16f),
                (1700f, 330f, 13f),
            }
        )
        {
            Thread(c, x, -40, y - r);
            Cut(c, Star(x, y, r), Colour.Cream, 5);
        }
        Backdrop.Hills(c, "#6E6BAE", 9, 8, null, 620, 560, 600, 640, 610, 570, 600);
        Backdrop.Hills(c, "#55508F", 11, 8, Dots("#716BAE", 6, 70, .5f), 720, 700, 760, 800, 790, 740, 700);
        // burrow mound: the bilby stands on it
        Craft.TornWide(
            c,
            Blob(330, 1300, 420, 930, 640, 760, 940, 700, 1250, 740, 1480, 900, 1620, 1300),
            "#B9668A",
            14,
            9,
            Both(Dots("#D184A2", 6, 54, .5f), Flecks(Colour.Rose, 60, 7))
        );
        Thread(c, 520, -40, 256);
        Thread(c, 660, -40, 256);
        Ground(c, 830, 752, 240);
        OutbackParts.Bilby.Draw(
            c,
            830,
            750,
            1.3f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .5f,
            }
                .Turn("armL", 34)
                .Turn("armR", -92)
                .Turn("head", -4)
                .Turn("earR", 12)
        );
        Ground(c, 1190, 762, 220);
        OutbackParts.Robot.Draw(
            c,
            1190,
            762,
            1.02f,
            new Pose
            {
                Shell = "#E7A24B",
                Costume = "bilby",
                Eyes = "open",
                Lx = -.8f,
            }
                .Turn("armL", 30)
                .Turn("head", -6)
        );
        // the number said just now
        Cut(c, Oval(190, 1036, 116, 92), "#6E68AE", 5);
        Hole(
            c,
            Oval(190, 1042, 94, 74),
            "#1F1A40",
            12,
            () =>
                OutbackParts.Bilby.Draw(
                    c,
                    196,
                    1196,
                    .62f,
                    new Pose
                    {
                        Eyes = "open",
                        Mouth = "shy",
                        Lx = .8f,
                    }
                )
        );
        OutbackParts.Tuft(c, 330, 1130, 1f, "#8D7DC0");
        OutbackParts.Tuft(c, 60, 1140, .9f, "#8D7DC0");
        Cut(
            c,
            D(
                "M560 250 Q470 250 470 340 V450 Q470 530 560 530 H636 L730 566 L700 500 Q716 484 716 450 V340 Q716 250 630 250Z"
            ),
            Colour.Cream,
            9
        );
        Word(c, "3", 592, 470, 220, Colour.Coral, lift: 3);
        var q = OutbackParts.DanceBar(c, 900, 1068, 1010, 3, "#3F3A78", 1, false, 250, 186);
        OutbackParts.Block(c, q[0], 1064, 1, 0, Colour.Egg, "5", 1);
        string[] n = ["8", "3", "1", "6"];
        string[] col = [Colour.Egg, Colour.Coral, Colour.Marigold, Colour.Rose];
        for (int i = 0; i < 4; i++)
        {
            float x = 588 + i * 206;
            float y = 860 + MathF.Abs(i - 1.5f) * 6;
            Ground(c, x, y + 80, 150, .3f);
            OutbackParts.Block(c, x, y, .86f, 0, col[i], n[i], 0, i * 3 - 4);
        }
        GameParts.PlayButton(c, 1690, 1030, 116, false);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .5f, .22f, .9f);
    }
}
