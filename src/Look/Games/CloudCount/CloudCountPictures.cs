namespace Corvanta.Look.Games.CloudCount;

/// <summary>Reference picture of the cloud game.</summary>
public static class CloudCountPictures
{
    /// <summary>Colours: pale blue. Moves: cloud shrinks, wings flap.</summary>
    [Picture("games/cloud-count")]
    public static void AboveTheClouds(SKCanvas c)
    {
        Backdrop.Sky(c, "#A9D3D8", "#F3EBD2", 1100);
        Fill(
            c,
            Blob(-100, 500, 500, 380, 1100, 470, 2000, 300, 2000, 520, 1200, 640, 500, 560, -100, 680),
            Colour.Cream,
            .3f,
            30
        );
        Backdrop.Hills(c, "#D5CBE2", 8, 8, null, 930, 860, 900, 840, 900, 870, 930, 850, 900);
        CloudParts.NumberCloud(c, 850, 690, 1.16f, "5", Faces.Mood("happy", "open"));
        for (int i = 0; i < 5; i++)
            CloudParts.CountStar(
                c,
                500 + i * 200,
                226 + MathF.Abs(i - 2) * 26,
                88,
                (i + 1).ToString(),
                i < 3,
                -40,
                "#7FAEB8"
            );
        At(
            c,
            250,
            1088,
            1,
            () =>
            {
                Bots.Front.Draw(
                    c,
                    0,
                    0,
                    1.3f,
                    new Pose
                    {
                        Shell = Colour.Lilac,
                        Eyes = "wide",
                        Mouth = "o",
                        Lx = .7f,
                        Ly = -.7f,
                        Costume = "cap",
                    }
                        .Turn("armL", 116)
                        .Turn("armR", -118)
                        .Turn("body", 4)
                );
            }
        );
        // cloud banks in front
        Cut(
            c,
            Join(
                Oval(60, 1130, 200, 110),
                Oval(330, 1160, 190, 90),
                Oval(600, 1180, 220, 84),
                Oval(900, 1190, 240, 70),
                Oval(1190, 1170, 210, 90),
                Oval(1480, 1150, 200, 100),
                Oval(1760, 1120, 230, 130),
                Box(-60, 1150, 2040, 140, 10)
            ),
            Tone(Colour.Egg, .5f),
            12
        );
        Cut(
            c,
            Join(
                Oval(-20, 1200, 200, 90),
                Oval(250, 1220, 170, 70),
                Oval(1560, 1220, 180, 74),
                Oval(1850, 1190, 220, 96)
            ),
            Colour.Cream,
            9
        );
        // the horse comes on its stick and collects the stars in a basket
        Cut(c, Box(1560, 850, 22, 420, 6), Colour.Kraft, 9, Wood(Colour.Bark, 6, .4f, true));
        CloudParts.WingedHorse(
            c,
            1570,
            1010,
            1.12f,
            Colour.Rose,
            Colour.Plum,
            Faces.Mood("open", "open", -.6f, -.2f),
            8,
            true,
            false,
            16,
            7
        );
        Props.Pointer(c, 1010, 860, 1.15f, -12, 300);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .2f, .8f);
    }
}
