using Corvanta.Look.Games.LetterChoir;

namespace Corvanta.Look.Games.OceanBubbles;

/// <summary>Reference picture of the shell bank.</summary>
public static class OceanBubblePictures
{
    /// <summary>Colours: turquoise, coral. Moves: shell opens, bubbles rise.</summary>
    [Picture("games/ocean-bubbles")]
    public static void ShellBank(SKCanvas c)
    {
        Backdrop.Sky(c, "#A8DAD0", "#2E8E97", 1100, Prints.Ripples(Colour.Cream, 90, .18f));
        SeaParts.Beams(c);
        Backdrop.Hills(c, "#5DB0AF", 8, 8, null, 860, 800, 840, 900, 880, 800, 760, 800);
        foreach (
            var (x, y, s, k, i) in new[]
            {
                (120f, 900f, 1f, "#4B9C94", 0),
                (560f, 930f, .8f, "#79BDB2", 1),
                (1760f, 860f, 1.1f, "#4B9C94", 0),
            }
        )
            SeaParts.Weed(c, x, y, s, k, i);
        Backdrop.Hills(c, "#EBCB96", 12, 8, Flecks(Colour.Kraft, 160, 6), 1010, 980, 1000, 1040, 1010, 960, 980);
        for (int i = 0; i < 6; i++)
        {
            float x = 330 + i * 246;
            float y = 250 + i % 2 * 34;
            if (i < 3)
                SeaParts.Bubble(c, x, y, 104, () => Sticker(c, "fish", 0, -4, 128, i * 4 - 6, 4), (i + 1).ToString());
            else if (i < 5)
            {
                Thread(c, x, -40, y - 90);
                Cut(c, Minus(Oval(x, y, 98), Oval(x, y, 84)), Colour.Cream, 4);
            }
        }
        // the fourth one leaves the shell
        SeaParts.Shell(c, 1230, 1126, 1.12f, .62f, Faces.Mood("happy", "open", -.2f), "5");
        SeaParts.Bubble(c, 699, 640, 128, () => Sticker(c, "fish", 0, -4, 160, 6, 5), "4");
        SeaParts.Weed(c, 420, 1130, 1.16f, Colour.Moss, 0);
        SeaParts.Weed(c, 1700, 1150, 1.2f, Colour.Plum, 1);
        SeaParts.Weed(c, 620, 1160, .86f, Colour.Marigold, 2);
        Presenters.Crab(c, 250, 1150, 1.12f, Colour.Plum, "happy");
        Props.Pointer(c, 742, 716, 1.12f, -12, 500);
        Backdrop.LeafCorners(c, "#1F4A55", "#243C5A", "bl br", .7f);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .3f, .1f);
    }
}
