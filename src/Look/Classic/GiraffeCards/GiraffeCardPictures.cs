namespace Corvanta.Look.Classic.GiraffeCards;

/// <summary>Reference picture of the giraffe game.</summary>
public static class GiraffeCardPictures
{
    /// <summary>Colours: lemon, leaf. Moves: neck grows point by point.</summary>
    [Picture("classic/giraffe-cards")]
    public static void Meadow(SKCanvas c)
    {
        Backdrop.Sky(c, "#FBE79A", "#FDF3CC", 800);
        Backdrop.Hills(c, "#EDC25C", 7, 7, Dots("#DFAF48", 5, 54, .4f), 900, 880, 900, 890, 870, 890, 900);
        Backdrop.Hills(c, "#D69A45", 11, 8, Leaves("#BF8236", 44, .5f), 1010, 1000, 1010, 1004, 1000, 1010, 1000);
        // the crown of one huge tree holds the maze
        Cut(
            c,
            D("M880 1060 Q930 900 900 760 H1040 Q1010 900 1070 1060 Q980 1036 880 1060Z"),
            "#8C5A4A",
            9,
            Wood(Colour.Ink, 16, .3f, true)
        );
        var crown = Join(
            Oval(890, 470, 730, 350),
            Oval(280, 580, 190, 180),
            Oval(1470, 560, 200, 190),
            Oval(440, 300, 250, 190),
            Oval(1330, 290, 270, 190),
            Oval(880, 220, 420, 180),
            Oval(600, 780, 230, 120),
            Oval(330, 740, 200, 110),
            Oval(880, 790, 200, 100),
            Oval(1200, 780, 250, 120)
        );
        Cut(c, crown, "#6D9A55", 15, Leaves("#88B36A", 44, .55f));
        float X(int i) => 300 + i * 234;
        float Y(int j) => 190 + j * 186;
        var ways = new (int, int, int, int)[]
        {
            (0, 1, 0, 3),
            (0, 1, 2, 1),
            (2, 0, 2, 2),
            (2, 0, 4, 0),
            (4, 0, 4, 1),
            (4, 1, 5, 1),
            (5, 1, 5, 3),
            (2, 2, 4, 2),
            (4, 2, 4, 3),
            (3, 3, 4, 3),
            (0, 3, 1, 3),
            (1, 2, 1, 3),
            (3, 2, 3, 1),
            (1, 0, 2, 0),
        };
        var paths = ways.Select(w => Strip(Line(X(w.Item1), Y(w.Item2), X(w.Item3), Y(w.Item4)), 104))
            .Append(Strip(Line(X(1), Y(3), X(1), 1030), 104))
            .ToArray();
        Hole(c, And(Join(paths), Join(crown, Box(X(1) - 60, 800, 120, 94, 0))), "#F4E7A6", 10);
        GiraffeParts.Neck(c, [X(1), 960, X(1), Y(3), X(0), Y(3), X(0), Y(1), X(2), Y(1), X(2), Y(0) + 40], 70);
        GiraffeParts.Body(c, X(1) + 6, 1150, 1.06f);
        foreach (
            var (p, i, j, st) in new[]
            {
                ("banana", 4, 0, 0),
                ("car", 5, 3, 0),
                ("carrot", 3, 1, 0),
                ("bus", 3, 3, 0),
                ("grapes", 5, 1, 0),
            }
        )
            GiraffeParts.WordPicture(c, p, X(i), Y(j), 150, st, (i * 7 + j * 5) % 9 - 4);
        GiraffeParts.WordPicture(c, "apple", X(2) + 150, Y(0) - 20, 150, 1, 4);
        GiraffeParts.Head(
            c,
            X(2),
            Y(0) + 6,
            .86f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .9f,
            },
            1
        );
        GiraffeParts.Box(c, 1000, 1150, .98f, Colour.Coral, "pizza");
        GiraffeParts.Box(c, 1480, 1150, .98f, Colour.Teal, "train");
        foreach (int k in new[] { -1, 1 })
            Cut(c, Strip(Line(1766 + k * 78, -40, 1766 + k * 78, 620), 10), Colour.Moss, 6);
        Cut(c, Box(1656, 612, 220, 30, 10), "#9A5B45", 9, Wood(Colour.Ink, 8, .3f));
        GiraffeParts.Monkey.Draw(
            c,
            1766,
            616,
            1.12f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = -.6f,
            }
                .Turn("armR", -60)
                .Turn("armL", 76)
                .Turn("head", -6)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .3f, .16f);
    }
}
