namespace Corvanta.Look.Games.GenieLamp;

/// <summary>Reference picture of the lamp shop.</summary>
public static class GenieLampPictures
{
    /// <summary>Colours: saffron. Moves: genie rises, carpets sway.</summary>
    [Picture("games/genie")]
    public static void LampShop(SKCanvas c)
    {
        Backdrop.Sky(c, "#F0B23E", "#F6CF7C", 1100, Prints.Rays(1060, -160, "#FBE3A6", 34, .6f, 2));
        Cut(
            c,
            Join(
                Enumerable
                    .Range(0, 13)
                    .Select(i => Oval(-20 + i * 165, 40, 88, 66))
                    .Append(Box(-40, -40, 2000, 90, 0))
                    .ToArray()
            ),
            Colour.Coral,
            12,
            Stripes(Tone(Colour.Coral, -.2f), 8, 82, 0, .4f)
        );
        for (int i = 0; i < 12; i++)
            Cut(c, Oval(62 + i * 165, 86, 17), Colour.Marigold, 4);
        // opening with the night outside
        Cut(
            c,
            D("M80 940 V520 Q80 300 300 250 Q520 300 520 520 V940Z"),
            Colour.Cream,
            9,
            Dots(Colour.Coral, 8, 52, .5f)
        );
        Hole(
            c,
            D("M116 940 V530 Q116 340 300 294 Q484 340 484 530 V940Z"),
            "#2C3A66",
            14,
            () =>
            {
                Flecks(Colour.Cream, 40, 6, 3)(c, new SKRect(110, 290, 490, 700));
                Cut(c, Minus(Oval(360, 460, 46), Oval(384, 444, 40)), Colour.Marigold, 4);
                Cut(c, Blob(60, 800, 200, 720, 340, 760, 520, 700, 540, 1000, 60, 1000), "#6B5C92", 6);
                Cut(c, Blob(60, 880, 260, 830, 420, 860, 540, 800, 540, 1000, 60, 1000), "#8E6F96", 6);
                Props.Palm(c, 190, 840, .46f, "#3F6E78", "#54426B");
            }
        );
        Backdrop.Floor(c, 930, "#C4563F", Check("#E07A56", 90, .3f), Colour.Cream);
        Cut(c, Oval(760, 1100, 700, 104), Colour.Pine, 5, Stripes(Colour.Teal, 26, 80, 0, .4f));
        Cut(c, Oval(760, 1096, 600, 76), Colour.Teal, 2, Dots(Colour.Cream, 9, 54, .4f));
        GenieParts.Genie(c, 1066, 716, .79f, Faces.Mood("happy", "open", .4f, .2f), Colour.Lilac, Colour.Teal, 96, 56);
        GenieParts.Lamp(c, 600, 1086, 1.1f, "key", null, 0);
        foreach (
            var (x, y, k, q, pic) in new[]
            {
                (1440f, 450f, Colour.Plum, Colour.Marigold, "sock"),
                (1710f, 690f, Colour.Teal, Colour.Coral, "moon"),
            }
        )
        {
            GenieParts.Carpet(c, x, y, 280, k, q);
            Sticker(c, pic, x, y - 100, 204, 3, 7);
        }
        Ground(c, 1420, 1070, 320);
        GenieParts.Carpet(c, 1420, 1000, 300, Colour.Plum, Colour.Marigold, 9999);
        Sticker(c, "key", 1180, 900, 220, -5, 16);
        Props.Pointer(c, 1226, 960, 1.12f, -12, 300);
        Ground(c, 1730, 1140, 200);
        Bots.Front.Draw(
            c,
            1730,
            1140,
            1.3f,
            new Pose
            {
                Shell = Colour.Leaf,
                Eyes = "wide",
                Mouth = "open",
                Lx = -.8f,
                Ly = -.5f,
            }
                .Turn("armL", 116)
                .Turn("armR", -60)
                .Turn("body", -4)
        );
        GameParts.HomeButton(c, 100, 196);
        GameParts.SoundButton(c, 1820, 196);
        LampLight(c, 1920, 1200, .4f, .26f);
    }
}
