namespace Corvanta.Look.Games.SyllableLab;

/// <summary>Reference picture of the syllable laboratory.</summary>
public static class SyllableLabPictures
{
    /// <summary>Colours: mint, plum. Moves: shutters open, dials turn.</summary>
    [Picture("games/syllable-lab")]
    public static void Laboratory(SKCanvas c)
    {
        Backdrop.Sky(c, "#BFE0CF", "#DDEBD0", 800, Check("#8FC3B5", 92, .28f));
        // shelves with glass
        foreach (var (x, y, w) in new[] { (200f, 560f, 300f), (1730f, 520f, 300f) })
        {
            foreach (int k in new[] { -1, 1 })
                Thread(c, x + k * w * .42f, -40, y);
            Cut(c, Box(x - w / 2, y, w, 24, 5), Colour.Kraft, 8, Wood(Colour.Bark, 8));
        }
        LabParts.Flask(c, 112, 560, 1f, Colour.Coral);
        LabParts.Flask(c, 208, 560, 1, Colour.Marigold, 2);
        LabParts.Flask(c, 292, 560, .94f, Colour.Lilac, 1);
        LabParts.Flask(c, 1640, 520, .94f, Colour.Leaf, 1);
        LabParts.Flask(c, 1732, 520, .9f, Colour.Coral, 2);
        LabParts.Flask(c, 1820, 520, .86f, Colour.Teal);
        Backdrop.Floor(c, 872, "#8EB9A6", Prints.Boards(Colour.Teal), Colour.Cream);
        Ground(c, 960, 930, 1000);
        LabParts.Collider(c, 960, 930, .98f, "butterfly", [1, 0, 0], 1, Tone(Colour.Plum, .1f), 20);
        LabParts.Battery(c, 960 - 231, 930 - 57, .98f * .98f, "but", Colour.Marigold, true, 0, false);
        // professor at the lever
        Ground(c, 236, 962, 200);
        Bots.Front.Draw(
            c,
            236,
            962,
            1.28f,
            new Pose
            {
                Shell = Colour.Rose,
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armR", -88)
                .Turn("armL", 30)
        );
        LabParts.Goggles(c, 236, 962 - 20, 1.28f);
        LabParts.Lever(c, 404, 972, 1.05f, -16);
        // bench
        Cut(c, Box(-30, 1090, 1980, 130, 4), Colour.Kraft, 14, Wood(Colour.Bark, 17, .4f));
        Cut(c, Box(-30, 1078, 1980, 30, 6), Tone(Colour.Kraft, .3f), 8);
        LabParts.Battery(c, 1390, 1104, 1, "fly", Colour.Teal);
        LabParts.Battery(c, 1604, 1110, 1, "low", Colour.Lilac);
        LabParts.Battery(c, 560, 1106, 1, "pig", Colour.Leaf);
        LabParts.Battery(c, 1020, 1058, 1.04f, "ter", Colour.Coral, false, 4, false);
        Props.Pointer(c, 1078, 1010, 1.1f, -10);
        Props.Valance(c, 1920);
        GameParts.HomeButton(c, 100, 172);
        GameParts.SoundButton(c, 1820, 172);
        LampLight(c, 1920, 1200, .34f, .16f);
    }
}
