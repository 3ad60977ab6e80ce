namespace Corvanta.Look.Games.TapTheHat;

/// <summary>Reference picture of the hat shop.</summary>
public static class TapTheHatPictures
{
    /// <summary>Colours: sage. Moves: drawers open, hats hop.</summary>
    [Picture("games/tap-the-hat")]
    public static void HatShop(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#C3CE9C",
            "#D9DBB0",
            900,
            Both(Stripes("#A9BA80", 40, 116, 0, .35f), Leaves("#8FA668", 116, .35f))
        );
        Backdrop.Floor(c, 1000, "#9A6243", Prints.Boards(Colour.Bark), Colour.Cream);
        Cut(c, Oval(960, 1150, 900, 96), "#C96A55", 4, Dots(Colour.Cream, 9, 60, .5f));
        Cut(c, Oval(960, 1146, 780, 68), Tone(Colour.Rose, .1f), 2);
        // family portraits
        foreach (
            var (x, y, r, id, k) in new[]
            {
                (1450f, 566f, 76f, 5, Colour.Marigold),
                (1360f, 300f, 94f, 2, Colour.Teal),
                (1600f, 380f, 80f, 0, Colour.Lilac),
            }
        )
        {
            Thread(c, x, 60, y - r);
            Folk.Avatar(c, x, y, r, id, k, Faces.Mood("happy"), Colour.Kraft);
        }
        // chest of drawers
        Ground(c, 690, 1104, 1020);
        foreach (int k in new[] { -1, 1 })
            Cut(c, Box(690 + k * 410 - 30, 1030, 60, 78, 12), Tone(Colour.Teal, -.4f), 5);
        Cut(c, Box(210, 476, 960, 580, 22), Colour.Teal, 13, Wood(Colour.Pine, 22, .3f));
        Cut(c, Box(180, 448, 1020, 48, 14), Tone(Colour.Teal, .26f), 9);
        string q = Tone(Colour.Teal, .16f);
        HatParts.Drawer(c, 460, 612, 420, 170, q);
        HatParts.Drawer(
            c,
            460,
            798,
            420,
            170,
            q,
            1,
            () =>
                HatParts.Hat(
                    c,
                    460,
                    800,
                    .96f,
                    1,
                    Colour.Lilac,
                    Colour.Plum,
                    Faces.Mood("open", "smile", .6f, -.4f),
                    -4
                )
        );
        HatParts.Drawer(c, 920, 798, 420, 170, q);
        HatParts.Drawer(
            c,
            920,
            612,
            420,
            170,
            q,
            1,
            () => HatParts.Hat(c, 926, 606, 1, 3, Colour.Marigold, Colour.Coral, Faces.Mood("wide", "o", -.6f, -.4f), 5)
        );
        HatParts.Drawer(c, 690, 978, 880, 136, q);
        // on top: the chosen hat and its letter
        Ground(c, 470, 446, 240, .3f);
        HatParts.Hat(c, 470, 410, 1.14f, 0, Colour.Coral, Colour.Marigold, Faces.Mood("happy", "open"), -7);
        HatParts.Puff(c, 742, 286, .98f, "h", true, -40);
        GameParts.Present(c, 1070, 450, .86f, Colour.Rose, Colour.Plum, 0, null, 5);
        // coat stand
        Ground(c, 1690, 1110, 230);
        Cut(c, Box(1677, 600, 26, 500, 8), Colour.Bark, 8, Wood(Colour.Ink, 6, .3f, true));
        foreach (int k in new[] { -1, 1 })
        {
            Cut(c, Strip(D($"M1690 1060 Q{1690 + k * 60} 1060 {1690 + k * 92} 1108"), 24), Colour.Bark, 5);
            Cut(c, Strip(D($"M1690 690 Q{1690 + k * 70} 690 {1690 + k * 84} 640"), 18), Colour.Bark, 5);
        }
        Cut(c, Oval(1690, 594, 24), Colour.Marigold, 5);
        HatParts.Hat(c, 1790, 668, .82f, 2, Tone(Colour.Marigold, .3f), Colour.Coral, Faces.Mood("shut", "smile"), 8);
        Cut(
            c,
            D("M1584 640 L1562 900 L1610 904 L1626 660Z"),
            Tone(Colour.Coral, -.14f),
            6,
            Stripes(Colour.Cream, 14, 46, 90, .8f)
        );
        Cut(
            c,
            D("M1590 636 Q1612 616 1632 640 L1664 820 L1616 832Z"),
            Colour.Coral,
            7,
            Stripes(Colour.Cream, 14, 46, 86, .8f)
        );
        Ground(c, 1370, 1130, 190);
        Bots.Front.Draw(
            c,
            1370,
            1130,
            1.34f,
            new Pose
            {
                Shell = Colour.Leaf,
                Eyes = "open",
                Mouth = "open",
                Lx = -.9f,
                Ly = -.6f,
            }
                .Turn("armL", 106)
                .Turn("armR", -30)
                .Turn("body", -5)
        );
        Props.Valance(c, 1920, 74, "#2E4A46");
        GameParts.HomeButton(c, 100, 172);
        GameParts.SoundButton(c, 1820, 172);
        LampLight(c, 1920, 1200, .32f, .16f);
    }
}
