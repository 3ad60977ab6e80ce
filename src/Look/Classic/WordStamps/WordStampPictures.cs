using Corvanta.Look.Games.LetterChoir;

namespace Corvanta.Look.Classic.WordStamps;

/// <summary>Reference picture of the stamping crab.</summary>
public static class WordStampPictures
{
    /// <summary>Colours: shell pink, aqua. Moves: crab stamps, screens fold.</summary>
    [Picture("classic/word-stamps")]
    public static void Shore(SKCanvas c)
    {
        Backdrop.Sky(c, "#BDE8E2", "#F9DCC6", 420);
        Thread(c, 960, -40, 60);
        Cut(c, Oval(960, 150, 92), "#FBC58E", 5);
        Backdrop.WaveEdge(c, 210, "#8CD0CC", 210, 12, 30);
        Backdrop.WaveEdge(c, 262, "#64B7B8", 240, 14, 100, 9);
        Backdrop.WaveEdge(c, 322, "#A9E0D8", 270, 16, 40, 8);
        Backdrop.Hills(
            c,
            "#FFE2D8",
            11,
            12,
            Both(Flecks("#D98E78", 150, 6), Dots("#F8CDB8", 5, 70, .6f)),
            400,
            380,
            392,
            372,
            396,
            380,
            400
        );
        StampParts.Picture(c, 480, 270, 330, "sheep", 1, "#D9654F");
        StampParts.Picture(c, 1360, 270, 330, "shark", 2, "#2F8B8B");
        var w = new (float, float, string, string, string, int, float)[]
        {
            (216, 690, "", "sh", "eep", 1, -4),
            (566, 664, "", "ch", "air", 0, 3),
            (912, 654, "", "sh", "ark", 0, -2),
            (200, 862, "", "ch", "in", 0, 3),
            (548, 850, "fi", "sh", "", 0, -4),
            (900, 836, "", "th", "umb", 0, 3),
            (220, 1036, "", "sh", "oe", 0, -2),
            (566, 1030, "mo", "th", "", 0, 2),
            (914, 1018, "", "sh", "ell", 0, -4),
        };
        foreach (var (x, y, a, g, b, s, r) in w)
            StampParts.Strand(c, x, y, a, g, b, s, r, 76, a == "" && b == "ark");
        foreach (
            var (x, y, s, k, r) in new[]
            {
                (390f, 776f, .6f, Colour.Lilac, 20f),
                (732f, 940f, .54f, Colour.Cream, -30f),
                (1560f, 640f, .6f, Colour.Marigold, 16f),
                (70f, 950f, .5f, Colour.Cream, 40f),
                (450f, 1130f, .7f, Colour.Rose, -16f),
                (1820f, 640f, .7f, Colour.Lilac, 30f),
            }
        )
            StampParts.Shell(c, x, y, s, k, r);
        Ground(c, 1490, 1130, 540);
        StampParts.Coach.Draw(
            c,
            1476,
            1126,
            1.3f,
            new Pose
            {
                Costume = "sh",
                Eyes = "open",
                Mouth = "open",
                Lx = -.8f,
                Ly = -.1f,
            }
                .Turn("clawL", -14)
                .Turn("clawR", 8)
        );
        foreach (var (x, y, s) in new[] { (1330f, 668f, .62f), (1180f, 620f, .5f) })
            Presenters.Crab(c, x, y, s * 1.3f, x > 1250 ? Colour.Marigold : "#8C78B4");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .4f, .14f, .66f);
    }
}
