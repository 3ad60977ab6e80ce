using Corvanta.Look.Games.LetterTracing;

namespace Corvanta.Look.Classic.PyramidWriting;

/// <summary>Reference picture of the pyramid game.</summary>
public static class PyramidWritingPictures
{
    /// <summary>Colours: turquoise, sand. Moves: stone lowers into its gap.</summary>
    [Picture("classic/pyramid-writing")]
    public static void Building(SKCanvas c)
    {
        Backdrop.Sky(c, "#4FB5B8", "#BFE6D6", 760);
        Props.Sun(c, 1630, 250, 78);
        Props.Cloud(c, 1310, 200, .7f);
        Backdrop.Hills(c, "#F0D49A", 8, 7, Dots("#E2BE7C", 5, 60, .5f), 760, 740, 760, 740, 700, 720, 690);
        PyramidParts.Steps(c, 1640, 800, 250, 130, "#E5B878", 6, 4, false);
        PyramidParts.Steps(c, 1800, 830, 330, 190, "#DDA868", 7, 5, false);
        PyramidParts.Date(c, 1490, 900, .8f);
        PyramidParts.Date(c, 1850, 960, 1f, true);
        // finished courses; the right edge is the slope
        string[] sand = ["#DDB070", "#E6BC7E", "#DBA96A", "#E3B676"];
        var r = new Random(5);
        for (int row = 0; row < 2; row++)
        {
            float y = 1128 - row * 168;
            for (float x = -70 + row * 96; x < 1430 - row * 60; x += 206)
                PyramidParts.Block(c, x + 100, y, 200, 162, "", "", 0, sand[r.Next(4)], 6);
        }
        // the row that is being built, the cat looks over it
        string[] n = ["45", "46", "47", "48", "49", "50"];
        PyramidParts.Cat.Draw(
            c,
            1220,
            736,
            1.24f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.8f,
                Ly = .1f,
            }
                .Turn("pawL", 100)
                .Turn("pawR", -6)
        );
        for (int i = 0; i < 6; i++)
        {
            float x = 136 + i * 212;
            if (i == 2)
            {
                GameParts.Slot(c, x, 790, 192, 156, "#8A5A48", true, 12);
                continue;
            }
            PyramidParts.Block(
                c,
                x,
                790,
                204,
                164,
                n[i],
                i == 4 ? "R"
                    : i == 5 ? "L"
                    : "",
                0,
                i < 2 ? "#F8E2B0" : "#EFD09A",
                9
            );
        }
        // crane with the stone that is carved now, right above its place
        Cut(c, Strip(D("M560 -40 V60"), 12), Colour.Kraft, 7, Stripes(Colour.Bark, 4, 11, 40, .6f));
        Cut(c, Strip(D("M370 190 L560 66 L750 190"), 11), Colour.Kraft, 6, Stripes(Colour.Bark, 4, 11, 40, .6f));
        Cut(c, Minus(Oval(560, 66, 32), Oval(560, 66, 15)), Colour.Coral, 6);
        float bx = 560;
        float by = 400;
        Cut(c, Poly(10, 510, 590, 610, 590, 560, 676), Colour.Coral, 8);
        PyramidParts.Block(c, bx, by, 590, 460, "", "", 0, "#FBE9C2", 22);
        using (var f = Font(400))
        {
            using var p = f.GetTextPath("4", new SKPoint(bx - 246, by + 144));
            Hole(c, p, "#7A4A3A", 8, null, .3f);
        }
        var (tip, turn) = LetterPen.Draw(
            c,
            "7",
            bx + 134,
            by + 140,
            186,
            .66f,
            "paint",
            Colour.Coral,
            "#D2A76C",
            Colour.Teal,
            .3f
        );
        PyramidParts.Chisel(c, tip.X, tip.Y, 1.2f, 32);
        // Pellix helps with the hammer
        Ground(c, 1640, 1160, 260);
        Pellix.Front.Draw(
            c,
            1640,
            1150,
            1.2f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = -.6f,
            }
                .Turn("armL", 96)
                .Turn("armR", -20)
                .Turn("head", -5)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .3f, .16f);
    }
}
