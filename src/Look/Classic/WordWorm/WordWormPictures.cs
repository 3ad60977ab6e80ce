namespace Corvanta.Look.Classic.WordWorm;

/// <summary>Reference picture of the worm game.</summary>
public static class WordWormPictures
{
    /// <summary>Colours: silver slabs, moss. Moves: Worm advances cell by cell.</summary>
    [Picture("classic/worm")]
    public static void StonePath(SKCanvas c)
    { // silver-grey slabs after the rain: the joints are the worm's roads
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#7E9A6A", 0, Leaves("#6A8858", 34, .6f), 0, .7f);
        var r = new Random(5);
        float q = 196;
        string[] k = ["#C9C3D3", "#D5CFD9", "#BDB8CB", "#CFCBD0"];
        for (int j = 0; j < 7; j++)
        for (int i = 0; i < 11; i++)
        {
            float x = -120 + i * q;
            float y = -40 + j * q;
            float a = 7 + r.Next(6);
            Cut(
                c,
                Poly(16, x + a, y + 8, x + q - 8, y + a, x + q - a, y + q - 8, x + 8, y + q - a),
                k[(i * 3 + j * 5) % 4],
                4,
                Flecks("#AFA8C0", 16, 5, i + j * 11)
            );
        }
        foreach (var (x, y, w) in new[] { (1640f, 640f, 150f), (300f, 470f, 150f) })
        {
            Cut(
                c,
                Join(
                    Oval(x - w * .36f, y - w * .05f, w * .56f, w * .27f),
                    Oval(x + w * .3f, y + w * .06f, w * .62f, w * .23f)
                ),
                "#8FB0C4",
                1.5f,
                Prints.Ripples("#D5E6EC", 60, .8f)
            );
            Ink(c, Oval(x + w * .2f, y, w * .3f, w * .1f), Colour.Cream, 4, .7f);
        }
        foreach (var (x, y, s) in new[] { (74f, 740f, 1f), (1254f, 158f, .8f), (1846f, 740f, 1f) })
        {
            Props.Grass(c, x, y, s, "#5E8F3C", 4);
            Props.Flower(c, x + 26, y, s * .9f, Colour.Marigold);
        }
        float C(int i) => -120 + i * q + q / 2;
        float R(int j) => -40 + j * q + q / 2;
        WormParts.Board(c, "cat", "cat", 1, 960, 176, 1.06f);
        WormParts.Stone(c, "a", C(8), R(2) + 16, 92, 1, 1);
        WormParts.Stone(c, "t", C(8), R(5), 88, 0);
        WormParts.Stone(c, "s", C(2), R(3) + 10, 88, 2);
        WormParts.Stone(c, "m", C(6), R(5), 88, 1);
        WormParts.Worm(
            c,
            [
                (C(5) + 60, R(3)),
                (C(5) - 60, R(3)),
                (C(4), R(3)),
                (C(4), R(4)),
                (C(4), R(5) - 30),
                (C(3), R(5)),
                (C(2), R(5)),
            ],
            156,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
                Ly = -.4f,
            }
        );
        Backdrop.DarkLeaves(c, 3);
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .4f, .2f, .8f);
    }
}
