namespace Corvanta.Look.Games.MonsterNumbers;

public static partial class MonsterNumberPictures
{
    /// <summary>Colours: butter yellow, violet. Moves: Egg rises to its place, later to the big nest.</summary>
    [Picture("games/monster-egg")]
    public static void MonsterNest(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#F3D27C", "#FFF4D4", 820, Prints.Sunburst(1540, 420, "#FBE6A8", 15, .6f));
        Props.Cloud(c, 620, 220, .9f);
        Props.Cloud(c, 960, 330, .62f);
        Cut(c, Poly(20, -60, 900, 120, 420, 230, 500, 360, 300, 560, 760, 700, 900), "#D3C3DC", 8);
        Cut(c, Poly(20, 500, 1000, 760, 560, 880, 640, 1000, 520, 1240, 1000), "#C3B3D3", 8);
        foreach (var (y, k) in new[] { (560f, .3f), (680f, .4f) })
            Fill(
                c,
                Blob(
                    $"-100 {y}, 400 {y - 30}, 900 {y + 20}, 1400 {y - 20}, 2020 {y + 10}, 2020 {y + 80}, "
                        + $"1400 {y + 60}, 900 {y + 100}, 400 {y + 50}, -100 {y + 80}"
                ),
                Colour.Cream,
                k,
                20
            );
        // crag with the big nest
        Craft.TornWide(
            c,
            D("M860 1300 V770 Q980 700 1120 716 Q1260 690 1400 730 V1300Z"),
            "#A9A3CC",
            9,
            8,
            Prints.Bricks("#9C95C2", 150, 70, .4f)
        );
        Cut(
            c,
            D("M1030 860 Q1036 742 1130 736 Q1250 728 1262 850 L1290 1300 H1000Z"),
            Tone(Colour.Egg, .2f),
            5,
            Both(Stripes(Colour.Cream, 12, 44, 2, .7f), Stripes(Colour.Teal, 5, 70, -2, .3f))
        );
        Cut(
            c,
            Blob(1030, 800, 1060, 736, 1130, 720, 1220, 730, 1256, 790, 1200, 776, 1150, 796, 1096, 774),
            Colour.Cream,
            4
        );
        Cut(c, Blob(960, 1190, 1040, 1140, 1110, 1170, 1190, 1140, 1280, 1190, 1280, 1260, 960, 1260), Colour.Cream, 5);
        Craft.TornWide(
            c,
            D("M1170 1300 L1210 960 Q1230 720 1290 660 L1380 620 H1860 L1990 580 V1300Z"),
            "#6A6F96",
            15,
            9,
            (k, r) =>
            {
                for (int i = 0; i < 9; i++)
                    Cut(
                        k,
                        Poly(
                            14,
                            $"{1230 + i % 3 * 250 + i * 11} {730 + i / 3 * 170}, "
                                + $"{1400 + i % 3 * 250} {716 + i / 3 * 170}, "
                                + $"{1424 + i % 3 * 250} {830 + i / 3 * 170}, "
                                + $"{1250 + i % 3 * 240} {852 + i / 3 * 170}"
                        ),
                        i % 2 == 0 ? "#757BA2" : "#5F6489",
                        2,
                        null,
                        2,
                        .5f
                    );
            }
        );
        Cut(c, Craft.Arch(1560, 1010, 230, 240), "#8A90B4", 6, Stripes("#757BA2", 6, 40, 90, .5f));
        Hole(
            c,
            Craft.Arch(1560, 1004, 180, 206),
            "#33284A",
            14,
            () =>
                Bots.Front.Draw(
                    c,
                    1566,
                    1030,
                    .92f,
                    new Pose
                    {
                        Shell = Colour.Leaf,
                        Eyes = "open",
                        Mouth = "o",
                        Lx = -.8f,
                        Ly = -.3f,
                    }
                )
        );
        Cut(
            c,
            Blob(
                "1250 700, 1330 640, 1460 606, 1700 600, 1980 570, 1980 640, 1860 670, 1820 730, 1760 670, "
                    + "1560 676, 1500 740, 1450 680, 1340 700, 1290 780"
            ),
            "#C9A23C",
            7,
            Leaves("#A98630", 40, .5f)
        );
        FingerParts.Shaggy.Draw(
            c,
            1540,
            590,
            1.12f,
            new Pose
            {
                Shell = Colour.Coral,
                Costume = "3",
                Eyes = "open",
                Mouth = "open",
                Lx = -.8f,
                Ly = .3f,
            }
                .Turn("armL", 90)
                .Turn("armR", -60)
        );
        EggParts.Nest(
            c,
            1540,
            664,
            640,
            () =>
            {
                EggParts.Egg(c, -196, -40, .84f, "monster", "", Colour.Teal, -9, false, 6, 1);
                EggParts.Egg(c, 196, -40, .84f, "monster", "", Colour.Lilac, 8, false, 6, 0);
            },
            "#7A5040",
            4
        );
        // ledge with the places of the word
        Craft.TornWide(
            c,
            D("M-80 820 Q200 770 560 782 Q900 770 1010 800 Q1090 820 1070 900 L1030 1300 H-80Z"),
            "#8088AE",
            14,
            9,
            (k, r) =>
            {
                for (int i = 0; i < 10; i++)
                    Cut(
                        k,
                        Poly(
                            14,
                            $"{-40 + i % 5 * 240 + i * 9} {900 + i / 5 * 180}, "
                                + $"{130 + i % 5 * 240} {880 + i / 5 * 180}, "
                                + $"{160 + i % 5 * 240} {1010 + i / 5 * 180}, "
                                + $"{-20 + i % 5 * 240} {1030 + i / 5 * 180}"
                        ),
                        i % 2 == 0 ? "#8B93B8" : "#747CA2",
                        2,
                        null,
                        2,
                        .5f
                    );
            }
        );
        Cut(
            c,
            Blob(
                "-60 812, 240 772, 560 770, 900 766, 1040 800, 1030 850, 980 822, 940 880, 900 826, 560 824, "
                    + "250 826, 200 890, 150 832, -60 870"
            ),
            "#C9A23C",
            7,
            Leaves("#A98630", 40, .5f)
        );
        float s = 1.2f;
        Ground(c, 270, 802, 190);
        EggParts.Egg(c, 270, 806, s, "monster", "sh", Colour.Marigold, 0, false, 8, 1);
        EggParts.EggPlace(c, 590, 806, s, "monster", "#4C4A72", true, Colour.Coral);
        EggParts.EggPlace(c, 890, 806, s, "monster", "#4C4A72");
        EggParts.Nest(
            c,
            420,
            1190,
            620,
            () =>
            {
                EggParts.Egg(c, -90, -92, s, "monster", "p", Colour.Leaf, -7, false, 7, 2);
            },
            Colour.Bark,
            7
        );
        EggParts.Egg(c, 800, 1070, s * 1.06f, "monster", "i", Colour.Rose, -7, true, 17, 0);
        Props.Pointer(c, 850, 1030, 1.12f, -13);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .4f, .2f, .8f);
    }

    /// <summary>Colours: twilight purple. Moves: Cups nod; fairy swings on her thread.</summary>
    [Picture("games/fairy-egg")]
    public static void FairyEggs(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#6F5A9E", "#E9B9CF", 900, Flecks("#FFE7AE", 110, 6, 8));
        Thread(c, 360, -40, 240);
        Cut(c, Oval(360, 340, 112), "#FFF0C8", 9, Flecks(Colour.Sand, 30, 14));
        Backdrop.Hills(c, "#A98BBE", 8, 8, null, 780, 720, 760, 700, 720, 660, 640);
        Backdrop.Hills(c, "#7B6AA8", 9, 8, Leaves("#8F7FB8", 60, .4f), 900, 880, 870, 840, 820, 790, 780);
        foreach (var (x, y, s) in new[] { (1760f, 840f, 1.6f), (90f, 910f, 1.3f) })
        {
            Props.Mushroom(c, x, y, s, "#C96A8E");
            At(
                c,
                x,
                y,
                s,
                () =>
                {
                    Cut(c, Craft.Arch(0, 4, 34, 56), Colour.Bark, 2, Stripes(Colour.Ink, 2, 7, 0, .3f));
                    Brad(c, 9, -20, 2.2f);
                }
            );
        }
        Backdrop.Hills(c, "#4A7A6E", 12, 9, Leaves("#5E9482", 54, .45f), 1040, 1060, 1050, 1030, 1000, 980, 960);
        string[] p = [Colour.Rose, Colour.Lilac, "#F6D9A8", Colour.Rose, Colour.Lilac];
        for (int i = 0; i < 5; i++)
        {
            float x = 360 + i * 300;
            float y = 1130 - i * 12;
            float h = 300 + i * 92;
            int k = i;
            Ground(c, x, y, 90);
            EggParts.FlowerCup(
                c,
                x,
                y,
                h,
                p[i],
                () =>
                {
                    if (k == 0)
                        EggParts.Egg(c, 0, 76, 1f, "fairy", "4", Colour.Teal);
                    else if (k == 1)
                        EggParts.Egg(c, 0, 76, 1f, "fairy", "5", Colour.Marigold, 0, false, 8, 1);
                    else
                        EggParts.EggPlace(c, 0, 76, 1f, "fairy", "#3E3468", k == 2);
                },
                i % 2 == 0 ? 12 : -14
            );
        }
        Thread(c, 690, -40, 240);
        EggParts.Fairy.Draw(
            c,
            690,
            470,
            1.14f,
            new Pose
            {
                Shell = Colour.Coral,
                Costume = Colour.Egg,
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armR", -70)
                .Turn("armL", 10)
                .Turn("legs", 10),
            false,
            6
        );
        EggParts.Nest(
            c,
            1560,
            1170,
            420,
            () =>
            {
                EggParts.Egg(c, -76, -50, 1f, "fairy", "8", Colour.Coral, -9, false, 7, 2);
                EggParts.Egg(c, 84, -50, 1f, "fairy", "7", Colour.Leaf, 8, false, 7, 0);
            },
            "#7A5A72",
            5
        );
        EggParts.Egg(c, 1110, 900, 1.08f, "fairy", "6", Colour.Rose, -7, true, 17, 1);
        Props.Pointer(c, 1146, 856, 1.12f, -12);
        Backdrop.DarkLeaves(c, 1, "#2A3A5A", "#3A2A56");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .3f, .3f, .8f);
    }
}
