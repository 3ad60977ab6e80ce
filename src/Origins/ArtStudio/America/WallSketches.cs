using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Brick walls with the lines of something on them. Lines and mortar show through whatever is sprayed there.</summary>
static class WallSketches
{
    const string Line = "#FFFDF2";
    const string Rim = "#2B1C46";

    static readonly string[] walls = ["#5468B8", "#B8624E", "#4E8C86", "#6A5C9C", "#8C97A8"];

    public static Sketches All { get; } = new("USA_Graffiti", "#5468B8", DrawWall, DrawLines);

    static void DrawWall(SKCanvas c, int activity)
    {
        var wall = walls[activity - 1];
        c.Cut(Box(-530, -530, 1060, 1060, 0), wall, 0, Prints.Bricks(Tone(wall, -.16f), 128, 62, .55f), 0);
    }

    static void DrawLines(SKCanvas c, int activity)
    {
        Prints.Bricks(Rim, 128, 62, .09f)(c, Sketches.Whole);
        switch (activity)
        {
            case 1:
                Lines(
                    c,
                    "M-330 150 V-250 Q-250 -300 -120 -266 Q-110 -140 0 -110 Q110 -80 180 -20 Q420 -10 430 150Z",
                    "M-370 150 H470 V236 Q470 260 440 260 H-330 Q-370 260 -370 226Z",
                    "M-96 -180 L0 -220 M-60 -124 L50 -160 M0 -78 L110 -116 M70 -38 L176 -74"
                );
                Lines(c, "M180 -20 Q240 60 230 150 M-330 40 H-180 Q-150 100 -180 150");
                break;
            case 2:
                Lines(
                    c,
                    "M-440 -130 Q-400 -30 -300 -30 H300 Q400 -30 440 -130 L470 -110 Q430 30 310 30 H-310 Q-430 30 -470 -110Z"
                );
                foreach (var x in new[] { -230f, 230f })
                    Lines(
                        c,
                        $"M{x - 70} 100 A70 70 0 1 0 {x + 70} 100 A70 70 0 1 0 {x - 70} 100Z",
                        $"M{x - 22} 100 A22 22 0 1 0 {x + 22} 100 A22 22 0 1 0 {x - 22} 100Z"
                    );
                Lines(c, "M-100 -420 L-130 -300 H-60 L-110 -180 M150 -420 L120 -300 H190 L140 -180");
                break;
            case 3:
                Lines(c, "M-420 -200 H420 V280 H-420Z", "M-240 -200 V-300 H240 V-200");
                foreach (var x in new[] { -240f, 240f })
                    Lines(
                        c,
                        $"M{x - 130} 90 A130 130 0 1 0 {x + 130} 90 A130 130 0 1 0 {x - 130} 90Z",
                        $"M{x - 50} 90 A50 50 0 1 0 {x + 50} 90 A50 50 0 1 0 {x - 50} 90Z"
                    );
                Lines(c, "M-80 -140 H80 V-60 H-80Z M-90 180 H90 M-300 -120 H-160 M160 -120 H300");
                break;
            case 4:
                Lines(
                    c,
                    "M-512 260 V60 H-420 V-80 H-300 V120 H-230 V-200 L-170 -290 L-110 -200 V60 H-20 V-40 H90 V-340 H110 V-40 H190 V150 H270 V-130 H400 V90 H512 V260"
                );
                Lines(c, "M250 -330 A90 90 0 1 0 430 -330 A90 90 0 1 0 250 -330Z M-512 380 H512");
                break;
        }
        for (var i = 0; i < 9; i++)
            Props.Grass(c, -480 + i * 120, 540, .8f + i % 3 * .2f, i % 2 == 0 ? Colour.Moss : Colour.Leaf);
    }

    // All rims first, so that lines which meet run into each other.
    static void Lines(SKCanvas c, params string[] drawn)
    {
        foreach (var (colour, width) in new[] { (Rim, 22f), (Line, 11f) })
        foreach (var line in drawn)
            c.Ink(Wobble(D(line), 3, 5), colour, width);
    }
}
