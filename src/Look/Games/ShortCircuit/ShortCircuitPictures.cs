namespace Corvanta.Look.Games.ShortCircuit;

/// <summary>Reference picture of the repair shop.</summary>
public static class ShortCircuitPictures
{
    /// <summary>Colours: mustard. Moves: cogs turn, limbs return.</summary>
    [Picture("games/short-circuit")]
    public static void Workshop(SKCanvas c)
    {
        Backdrop.Sky(c, "#E9BE6A", "#DDA552", 900, Prints.PegHoles("#B57F3B", 64));
        Props.Valance(c, 1920, 74, "#4A2E3E");
        // tools on the board: silhouettes of cut paper
        foreach (var (x, y, r, k) in new[] { (752f, 340f, 18f, 0), (852f, 336f, -8f, 1), (934f, 334f, 12f, 2) })
            At(
                c,
                x,
                y,
                .92f,
                r,
                () =>
                {
                    Brad(c, 0, -92, 8);
                    if (k == 0)
                    {
                        Cut(
                            c,
                            Minus(
                                Join(Box(-15, -60, 30, 150, 12), Oval(0, -74, 38), Oval(0, 92, 30)),
                                Join(Box(-13, -124, 26, 48, 4), Oval(0, 92, 13))
                            ),
                            Colour.Lilac,
                            6
                        );
                    }
                    else if (k == 1)
                    {
                        Cut(c, Box(-9, -40, 18, 150, 5), Colour.Bark, 5, Wood(Colour.Ink, 5, .3f, true));
                        Cut(c, D("M-58 -70 Q-40 -90 20 -84 L56 -78 V-44 H-44Z"), Colour.Plum, 6);
                    }
                    else
                    {
                        Cut(c, Box(-20, -78, 40, 100, 16), Colour.Coral, 6, Stripes(Tone(Colour.Coral, -.25f), 4, 13));
                        Cut(c, Poly(3, -7, 20, 7, 20, 7, 100, 0, 116, -7, 100), Colour.Cream, 4);
                    }
                }
            );
        Backdrop.Floor(c, 930, "#A8683F", Prints.Boards(Colour.Bark), Colour.Cream);
        Cut(c, Oval(460, 1130, 400, 62), Colour.Moss, 4, null);
        Cut(c, Oval(460, 1126, 356, 48), Tone(Colour.Moss, .25f), 2, Stripes(Colour.Cream, 12, 54, 0, .3f));
        RepairParts.Patient(c, 450, 1120, 1.22f, Faces.Mood("open", "o", .9f, .2f), 2, null, Colour.Teal, Colour.Coral);
        string[] t = ["m", "", "", "t", "", "a"];
        string[] kc = [Colour.Lilac, Colour.Teal, Colour.Leaf, Colour.Rose, Colour.Teal, Colour.Egg];
        RepairParts.Cabinet(
            c,
            1420,
            776,
            .98f,
            (i, x, y) =>
            {
                if (t[i] != "")
                    RepairParts.LetterCog(c, x, y + 4, 92, t[i], kc[i], i * 17);
            }
        );
        // cable from the robot to the beam
        var l = D("M560 1010 C700 1180 700 1010 830 1010");
        c.Save();
        c.Translate(5, 9);
        Ink(c, l, "#23163A", 15, .25f);
        c.Restore();
        Cut(c, Strip(l, 15), Colour.Plum, 3, Stripes(Colour.Lilac, 6, 20, 0, .4f));
        Ground(c, 1130, 1072, 700);
        RepairParts.PegBeam(c, 1130, 1010, 3, 204, 2);
        RepairParts.LetterCog(c, 926, 1010, 112, "p", Colour.Marigold, 0);
        RepairParts.LetterCog(c, 1130, 1010, 112, "i", Colour.Marigold, 15);
        RepairParts.LetterCog(c, 1416, 944, 116, "g", Colour.Marigold, 8, true, 17);
        Props.Pointer(c, 1462, 990, 1.12f, -12, 300);
        Ground(c, 1760, 1120, 200);
        Bots.Front.Draw(
            c,
            1760,
            1120,
            1.28f,
            new Pose
            {
                Shell = Colour.Rose,
                Eyes = "happy",
                Mouth = "open",
                Costume = "cap",
                Lx = -.5f,
            }
                .Turn("armL", 100)
                .Turn("armR", -40)
                .Turn("body", -4)
        );
        GameParts.HomeButton(c, 100, 172);
        GameParts.SoundButton(c, 1820, 172);
        LampLight(c, 1920, 1200, .36f, .2f);
    }
}
