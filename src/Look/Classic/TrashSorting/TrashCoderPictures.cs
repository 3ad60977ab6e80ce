namespace Corvanta.Look.Classic.TrashSorting;

/// <summary>Reference pictures of the recycling robot.</summary>
public static class TrashCoderPictures
{
    /// <summary>Colours: slate blue, orange. Moves: lever, hose end arm.</summary>
    [Picture("classic/trash-coder")]
    public static void Coding(SKCanvas c)
    {
        Backdrop.Sky(c, "#3D5A80", "#98B4C8", 760, Flecks(Colour.Cream, 40, 4, 9));
        Thread(c, 420, -40, 160);
        Cut(c, Minus(Oval(420, 230, 80), Oval(456, 206, 66)), "#F6E3B8", 7);
        BinParts.Heap(c, 260, 800, 820, 340, "#6E8BAA", 3, 7);
        BinParts.Heap(c, 1720, 800, 700, 420, "#6685A6", 7, 7);
        Backdrop.Hills(c, "#52708F", 11, 8, Dots("#64829F", 6, 60, .5f), 780, 770, 786, 776, 780, 770, 780);
        Backdrop.Hills(c, "#36506F", 12, 8, Dots("#466180", 6, 70, .5f), 930, 924, 930, 926, 930, 924, 930);
        // heap to be tidied
        foreach (
            var (n, x, y, r) in new[]
            {
                ("box", 100f, 800f, -8f),
                ("drink can", 270f, 806f, 10f),
                ("carrier bag", 60f, 900f, 6f),
                ("drink can", 196f, 900f, -16f),
                ("drink can", 360f, 910f, 8f),
            }
        )
        {
            Ground(c, x, y, 130, .3f);
            Rubbish.Draw(c, n, x, y, 1.24f, r);
        }
        foreach (var (x, col) in new[] { (1588f, "#3E86B8"), (1806f, "#7FB04A") })
            CoderParts.Funnel(c, x, 640, .84f, col);
        Cut(c, Box(1460, 810, 500, 40, 12), "#2A3F5A", 8);
        CoderParts.Zovo(
            c,
            980,
            968,
            .96f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.3f,
                Ly = .5f,
            },
            4,
            0,
            new(-650, -186),
            3,
            () => CoderParts.Gift(c, 3, 10, -78, .46f)
        );
        string[] pr = ["loop", "3", "drink can"];
        for (int i = 0; i < 3; i++)
        {
            var q = CoderParts.Place(i, 4);
            CoderParts.Block(c, pr[i], 980 + q.X * .96f, 968 + q.Y * .96f, .96f, i == 0 ? 1 : 0, 0, 5);
        }
        // the child's blocks on a strip at the front
        Cut(c, Poly(24, 200, 1000, 1560, 996, 1572, 1240, 190, 1240), "#E9D3A8", 16, Dots(Colour.Kraft, 5, 52, .5f));
        string[] free = ["count", "find", "", "pile", "equals", "5"];
        for (int i = 0; i < 6; i++)
        {
            float x = 330 + i * 220;
            if (free[i] == "")
                GameParts.Slot(c, x, 1100, 150, 150, "#CFB286", false, 24);
            else
                CoderParts.Block(c, free[i], x, 1100, 1.04f, 0, i * 2 - 5);
        }
        CoderParts.Block(c, "into", 1236, 706, 1.08f, 0, 8, 18);
        Props.Pointer(c, 1290, 760, .82f, -8, 760);
        Ground(c, 1780, 1160, 200);
        BinParts.Toucan.Draw(
            c,
            1790,
            1160,
            .88f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("jaw", 15)
                .Turn("wingL", 84)
                .Turn("wingR", -20)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .46f, .2f, .85f);
    }

    /// <summary>Colours: wine red. Moves: lamps light per gift.</summary>
    [Picture("classic/trash-gallery")]
    public static void Gallery(SKCanvas c)
    {
        Backdrop.Wall(c, "#7C2F4A", Both(Stripes("#8C3B56", 46, 120, 0, .7f), Leaves("#A2546C", 80, .35f)));
        Cut(
            c,
            Box(-20, 880, 1960, 360, 0),
            "#C98F62",
            10,
            (k, b) =>
            {
                for (int i = -14; i <= 14; i++)
                    Ink(k, Line(960 + i * 120, 880, 960 + i * 270, 1240), Colour.Bark, 4, .45f);
            }
        );
        Cut(c, Box(-20, 850, 1960, 40, 4), "#F0D9B4", 7);
        var a = new (float x, float foot, float h, int g, bool got)[]
        {
            (300, 930, 190, 0, true),
            (570, 910, 290, 5, true),
            (830, 930, 180, 2, true),
            (1100, 910, 330, 1, true),
            (1370, 930, 200, 3, true),
            (1620, 910, 290, 4, false),
        };
        Cut(c, Box(120, 66, 1680, 24, 10), "#3A2440", 8);
        foreach (var q in a)
        {
            Cut(c, Strip(Line(q.x, 84, q.x, 130), 9), "#3A2440", 3);
            if (q.got)
            {
                Fill(
                    c,
                    D($"M{q.x - 34} 176 L{q.x - 128} {q.foot - q.h} H{q.x + 128} L{q.x + 34} 176Z"),
                    "#FFE3A4",
                    .3f,
                    9
                );
            }
            Cut(
                c,
                D($"M{q.x - 24} 126 H{q.x + 24} L{q.x + 48} 186 H{q.x - 48}Z"),
                q.got ? Colour.Marigold : "#6A4A5E",
                7
            );
            if (q.got)
                Cut(c, Box(q.x - 42, 180, 84, 14, 6), "#FFF3CF", 2);
        }
        foreach (var q in a)
            CoderParts.Stand(c, q.x, q.foot, q.h, q.g, q.got, "#EBDCC8", 1.12f);
        // the newest gift rolls in on a trolley
        Ground(c, 960, 1156, 420);
        Cut(c, Star(960, 960, 190, 22, .88f, -84, 6), "#FFF1C4", 5);
        foreach (int k in new[] { -130, 130 })
        {
            Cut(c, Oval(960 + k, 1128, 32), Colour.Ink, 5);
            Cut(c, Oval(960 + k, 1128, 13), Colour.Cream, 2);
        }
        Cut(c, Box(760, 1074, 400, 36, 14), Colour.Teal, 9, Dots(Colour.Egg, 5, 30));
        CoderParts.Gift(c, 6, 960, 1076, 1.3f);
        Ground(c, 470, 1160, 250);
        BinParts.Toucan.Draw(
            c,
            470,
            1160,
            1.16f,
            new Pose { Eyes = "happy", Mouth = "open" }
                .Turn("jaw", -15)
                .Turn("wingR", -100)
                .Turn("wingL", 14),
            true
        );
        Ground(c, 1480, 1160, 240);
        BinParts.Bin(
            c,
            1480,
            1160,
            .9f,
            4,
            "#7FB04A",
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Lx = -.8f,
            }
                .Turn("armL", 96)
                .Turn("armR", -96),
            0,
            () => Rubbish.Draw(c, "apple core", 0, 40, .76f)
        );
        // rope
        foreach (var x in new[] { 90f, 1830f })
        {
            Ground(c, x, 1150, 110);
            Cut(c, Box(x - 11, 940, 22, 206, 6), Colour.Marigold, 6);
            Cut(c, Oval(x, 930, 25), Colour.Marigold, 5);
            Cut(c, Oval(x, 1146, 50, 12), Tone(Colour.Marigold, -.2f), 4);
        }
        foreach (var (p, q) in new[] { (90f, -80f), (1830f, 2000f) })
            Cut(
                c,
                Strip(D($"M{p} 960 Q{(p + q) / 2} 1070 {q} 970"), 21),
                Colour.Coral,
                6,
                Stripes(Tone(Colour.Coral, -.25f), 5, 15, 30, .5f)
            );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .5f, .3f, .8f);
    }
}
