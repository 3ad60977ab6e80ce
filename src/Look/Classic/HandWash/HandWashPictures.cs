namespace Corvanta.Look.Classic.HandWash;

/// <summary>Reference picture of the hand washing song.</summary>
public static class HandWashPictures
{
    /// <summary>Colours: powder blue. Moves: germs shrink (left).</summary>
    [Picture("classic/hand-wash")]
    public static void Basin(SKCanvas c)
    {
        Backdrop.Wall(c, "#BFD9E6", Both(Prints.FloorTiles("#DCEBF0", 150, 8, .9f)));
        for (int i = 0; i < 13; i++)
            if (i % 3 == 1)
                Fill(c, Box(-20 + i * 150 + 79, 424, 142, 142, 4), "#A5C8DA", .7f);
        Cut(c, Box(-20, 556, 1960, 60, 6), "#F2C879", 6, Dots(Colour.Cream, 9, 56, .8f));
        // mirror-like round of poses already done: medals on a line
        Cut(c, Strip(D("M240 90 Q960 170 1680 90"), 7), Colour.Cream, 4);
        for (int i = 0; i < 8; i++)
        {
            float t = i / 7f;
            float x = 330 + t * 1260;
            float y = 118 + 40 * 4 * t * (1 - t) + 70;
            bool done = i < 2;
            bool now = i == 2;
            Cut(c, Box(x - 9, y - 92, 18, 40, 5), Colour.Kraft, 4);
            Cut(
                c,
                now ? Star(x, y, 88, 18, .86f, -84, 5) : Scallop(x, y, 72, 16, .04f),
                now ? Colour.Marigold : Colour.Cream,
                7
            );
            var o = Oval(x, y, 59);
            Cut(c, o, done ? "#BFE0C4" : "#DCE6EE", 2);
            c.Save();
            c.ClipPath(o, SKClipOperation.Intersect, true);
            WashParts.WashingStep(c, i, x, y + 6, .125f);
            c.Restore();
            if (done)
                Cut(c, Strip(D($"M{x + 26} {y + 34} l14 17 l28 -36"), 15), Colour.Leaf, 4);
        }
        // washstand
        Cut(c, Box(-20, 1040, 1960, 220, 0), "#D99A78", 10, Wood(Colour.Bark, 20, .3f));
        Cut(c, Box(-20, 1022, 1960, 30, 8), "#EBB795", 8);
        Cut(c, D("M260 940 Q960 860 1660 940 L1600 1240 H320Z"), "#E9EDF2", 14);
        Cut(c, Oval(960, 950, 712, 92), "#FFFBF4", 8);
        Hole(
            c,
            Oval(960, 956, 650, 70),
            "#7FBFD2",
            12,
            () => Prints.Ripples("#BFE4EA", 60, .8f)(c, new SKRect(300, 880, 1620, 1030))
        );
        WashParts.Tap(c, 1500, 640, 1.04f, .95f);
        // the hands are the stage
        string skin = "#C98A64";
        WashParts.Hand(c, 800, 930, 1.36f, -9, skin, Colour.Coral, .95f, true);
        WashParts.Foam(c, 800, 960, 430, 4);
        foreach (
            var (x, y, s, k, col, m, l) in new[]
            {
                (590f, 530f, .88f, 0, Colour.Leaf, "open", 1f),
                (744f, 740f, 1.06f, 1, Colour.Lilac, "open", 1f),
                (880f, 470f, .9f, 2, Colour.Marigold, "open", 1f),
                (980f, 690f, 1f, 0, "#E98AA0", "wide", .88f),
            }
        )
            WashParts.Germ(c, x, y, s, k, col, m, l, x % 20 - 10);
        WashParts.Hand(c, 1490, 800, 1.18f, -74, Tone(skin, .04f), Colour.Teal, .2f, true, true);
        WashParts.Foam(c, 1110, 800, 190, 9);
        foreach (
            var (x, y, r) in new[] { (420f, 420f, 34f), (240f, 470f, 54f), (1140f, 390f, 30f), (1320f, 460f, 46f) }
        )
            WashParts.Bubble(c, x, y, r, -40);
        Ground(c, 300, 1130, 280);
        WashParts.Gale.Draw(
            c,
            270,
            1130,
            1.24f,
            new Pose
            {
                Shell = Colour.Rose,
                Eyes = "happy",
                Mouth = "open",
                Lx = .6f,
            }
                .Turn("armL", 20)
                .Turn("armR", -96)
        );
        for (int i = 0; i < 3; i++)
            Cut(
                c,
                Star(1590 + i * 122, 1116, i == 1 ? 62 : 54, 5, .52f, -90, 7),
                i == 0 ? Colour.Marigold : "#C9D3DE",
                8
            );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .36f, .16f, .85f);
    }
}
