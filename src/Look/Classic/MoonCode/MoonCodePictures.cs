using Corvanta.Look.Games.SpaceRockets;

namespace Corvanta.Look.Classic.MoonCode;

/// <summary>Reference picture of the moon code game.</summary>
public static class MoonCodePictures
{
    /// <summary>Colours: petrol, moon grey. Moves: Chalk follows the finger, Booster fire.</summary>
    [Picture("classic/moon-code")]
    public static void MoonBase(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#14475A",
            "#3E8C90",
            1000,
            Both(Flecks(Colour.Cream, 110, 5, 12), Flecks(Colour.Marigold, 26, 7, 4))
        );
        Thread(c, 1330, -40, 130);
        Cut(
            c,
            Oval(1330, 232, 100),
            "#5FA9B0",
            9,
            (k, b) =>
            {
                Fill(k, Blob(1250, 200, 1310, 160, 1370, 200, 1330, 260, 1270, 250), Colour.Leaf, .9f);
                Fill(k, Blob(1370, 260, 1420, 240, 1420, 300, 1380, 310), Colour.Leaf, .9f);
                Fill(k, Blob(1290, 290, 1340, 280, 1330, 330, 1290, 326), Colour.Leaf, .9f);
            }
        );
        Backdrop.Hills(c, "#B9C3CC", 9, 8, Dots("#A4B0BC", 8, 90, .5f), 700, 640, 690, 650, 720, 670, 700);
        Backdrop.Hills(c, "#E6E0D6", 12, 9, Flecks("#BDB6BC", 150, 7), 900, 880, 880, 860, 850, 860, 880);
        foreach (var (x, y, w) in new[] { (1520f, 1080f, 210f), (1780f, 1140f, 240f), (70f, 980f, 150f) })
            RocketParts.Crater(c, x, y, w, "#9A93A6");
        MoonParts.Booster(c, 1336, 850, .8f, Colour.Cream, Colour.Leaf, 0, true);
        MoonParts.Booster(c, 1546, 900, 1f, Colour.Cream, Colour.Coral);
        MoonParts.Booster(c, 1776, 980, 1.16f, Colour.Cream, "#E7903C");
        // the slate: biggest thing in the picture
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Poly(
                    8,
                    $"{690 + k * 190 - 22} 900, {690 + k * 190 + 22} 900, {690 + k * 230 + 26} 1160, "
                        + $"{690 + k * 230 - 26} 1160"
                ),
                Tone(Colour.Marigold, -.35f),
                8,
                Wood(Colour.Ink, 9, .3f, true)
            );
        Ground(c, 690, 1160, 640, .35f);
        SKPoint tip = default;
        MoonParts.Slate(
            c,
            690,
            740,
            560,
            560,
            () =>
            {
                for (int i = 0; i < 2; i++)
                    GameParts.Dashes(c, Line(-220, -196 + i * 392, 220, -196 + i * 392), "#4F7480", 5, 32);
                ChalkDigits.Chalk(c, "4", 0, 196, 262, 2, Colour.Cream, .2f, .22f);
                tip = ChalkDigits.Chalk(c, "4", 0, 196, 262, .74f);
            }
        );
        MoonParts.Display(c, 690, 244, "343", [2, 0, 0], 1, 196, "#5B3C66");
        foreach (int k in new[] { -1, 1 })
            Thread(c, 690 + k * 250, -40, 124);
        // the hand follows the stroke
        Props.Pointer(c, 690 + tip.X + 18, 740 + tip.Y - 6, .94f, -12, 440);
        MoonParts.Speaker(c, 184, 1090, 500, "", 1, "#E7903C");
        Ground(c, 1166, 1150, 260);
        MoonParts.Astro.Draw(
            c,
            1166,
            1150,
            1.28f,
            new Pose
            {
                Shell = Colour.Coral,
                Eyes = "open",
                Mouth = "open",
                Lx = -.8f,
                Ly = -.3f,
            }
                .Turn("armL", 92)
                .Turn("armR", -14)
                .Turn("head", -5)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .2f, .85f);
    }
}
