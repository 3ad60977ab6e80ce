namespace Corvanta.Look.Games.RoyalPost;

/// <summary>Reference picture of the royal post.</summary>
public static class RoyalPostPictures
{
    /// <summary>Colours: ochre, wine. Moves: Horses trot (leg1–4); tile snaps in.</summary>
    [Picture("games/royal-post")]
    public static void PalaceYard(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#F2CF86", "#FBF0D2", 640);
        Props.Sun(c, 900, 250, 66);
        Props.Cloud(c, 1180, 190, .8f);
        Props.Cloud(c, 620, 330, .6f);
        Backdrop.Hills(c, "#E7C99A", 8, 8, null, 560, 540, 500, 560, 520, 440, 430, 500);
        // the other court on its hill
        At(
            c,
            1620,
            500,
            .92f,
            () =>
            {
                foreach (var (x, w, h, r) in new[] { (-150f, 90f, 210f, 110f), (150f, 90f, 190f, 100f) })
                {
                    Cut(c, Box(x - w / 2, -h, w, h + 40, 3), "#C9A0A6", 8, Prints.Bricks("#A9788A", 36, 18, .3f));
                    Cut(
                        c,
                        Poly(5, x - w * .7f, -h + 8, x, -h - r, x + w * .7f, -h + 8),
                        Colour.Teal,
                        6,
                        Stripes(Tone(Colour.Teal, -.2f), 4, 18, 90, .4f)
                    );
                }
                Cut(c, Box(-120, -150, 240, 200, 3), "#D8B2B2", 8, Prints.Bricks("#B98A98", 44, 22, .3f));
            }
        );
        CourtParts.Queen.Draw(
            c,
            1620,
            408,
            .78f,
            new Pose
            {
                Shell = Colour.Teal,
                Costume = "b",
                Eyes = "wide",
                Mouth = "o",
                Lx = -.7f,
            }
                .Turn("armL", 108)
                .Turn("armR", 20)
        );
        CourtParts.EarTrumpet(c, 1560, 196, .84f, 190);
        At(
            c,
            1620,
            500,
            .92f,
            () =>
            {
                Cut(c, Box(-150, -118, 300, 26, 5), Colour.Cream, 7);
                for (int i = 0; i < 6; i++)
                    Cut(c, Box(-138 + i * 50, -96, 18, 46, 4), Colour.Cream, 4);
                Cut(c, Box(-150, -56, 300, 20, 5), Colour.Cream, 6);
            }
        );
        Backdrop.Hills(
            c,
            "#DDB15E",
            10,
            8,
            Stripes("#C99A48", 6, 34, 14, .35f),
            700,
            690,
            680,
            640,
            560,
            510,
            500,
            520
        );
        Backdrop.Hills(
            c,
            "#C98F45",
            11,
            8,
            Stripes("#B47C38", 6, 34, -12, .35f),
            900,
            900,
            850,
            780,
            760,
            720,
            700,
            690
        );
        Cut(
            c,
            D(
                "M1600 520 C1540 560 1660 600 1760 640 C1860 690 1980 740 1900 800 C1780 880 1300 900 900 950 C600 1000 300 1060 -60 1070 V1300 H1980 V900 C2060 760 2000 690 1840 610 C1760 570 1640 560 1670 520Z"
            ),
            "#F8E5BC",
            6,
            Dots(Colour.Kraft, 4, 50, .35f)
        );
        foreach (var (x, y, s, k) in new[] { (980f, 690f, .62f, 2), (1060f, 676f, .5f, 2), (760f, 740f, .7f, 2) })
            Props.Tree(c, x, y, s, "#8E9B4E", k, "#8A5A4C");
        // our queen on her balcony
        string wine = "#8E2F45";
        Cut(c, Box(-40, 240, 450, 1000, 4), "#E9CDAF", 15, Prints.Bricks("#CFA58C", 84, 42, .34f));
        for (int i = 0; i < 4; i++)
            Cut(c, Box(-36 + i * 118, 190, 76, 70, 5), "#E9CDAF", 7);
        Cut(c, Box(-40, 236, 466, 24, 5), Colour.Cream, 6);
        Cut(c, Craft.Arch(200, 780, 330, 500), Colour.Cream, 5, Stripes(Colour.Sand, 5, 26, 90, .5f));
        Hole(c, Craft.Arch(200, 776, 286, 462), "#5A2438", 14);
        CourtParts.Queen.Draw(
            c,
            212,
            800,
            1.2f,
            new Pose
            {
                Shell = wine,
                Costume = "a",
                Eyes = "open",
                Mouth = "open",
                Lx = .7f,
            }
                .Turn("armR", -92)
                .Turn("armL", 16)
                .Turn("head", 4)
        );
        Cut(c, Box(-20, 742, 470, 34, 7), Colour.Cream, 12);
        Cut(c, Box(6, 772, 420, 150, 4), wine, 8, Stripes("#A94257", 20, 60, 0, .6f));
        Cut(c, Star(216, 846, 42), Colour.Marigold, 5);
        Cut(
            c,
            D(
                "M-10 916 H440 L426 952 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0 q-35 26 -70 0Z"
            ),
            Colour.Marigold,
            6
        );
        CourtParts.Messenger(
            c,
            1590,
            870,
            .94f,
            "sh",
            new Pose
            {
                Shell = "#F1DCC0",
                Costume = Colour.Teal,
                Eyes = "happy",
                Mouth = "smile",
            }
                .Turn("leg4", -26)
                .Turn("leg1", 16)
                .Turn("head", -4)
        );
        CourtParts.Messenger(
            c,
            1170,
            960,
            1.1f,
            "",
            new Pose
            {
                Shell = "#B5764C",
                Costume = wine,
                Eyes = "open",
                Mouth = "open",
            }
                .Turn("head", 4)
                .Turn("leg4", -34, 1, 1, 4, -8),
            true
        );
        CourtParts.Messenger(
            c,
            610,
            1120,
            1.16f,
            "",
            new Pose
            {
                Shell = "#8C7A96",
                Costume = Colour.Moss,
                Eyes = "open",
                Mouth = "smile",
            }.Turn("tail", -10)
        );
        foreach (float x in new[] { 150f, 250f })
            Thread(c, x, 944, 1016, x + 4);
        CourtParts.Tile(c, "p", 200, 1064, 176, 136, 3, false, 9);
        Brad(c, 152, 1016, 5);
        Brad(c, 250, 1020, 5);
        CourtParts.Tile(c, "i", 1030, 990, 176, 136, -7, true, 16);
        Props.Pointer(c, 1074, 1036, 1.12f, -14);
        Backdrop.DarkLeaves(c, 2, "#4A2340", "#2A2A4C");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .42f, .2f, .8f);
    }
}
