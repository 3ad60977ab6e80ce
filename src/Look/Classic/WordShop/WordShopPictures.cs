namespace Corvanta.Look.Classic.WordShop;

/// <summary>Reference pictures of the word shop.</summary>
public static class WordShopPictures
{
    /// <summary>All goods with a price, as a poster on shelves.</summary>
    [Picture("classic/shop-goods")]
    public static void AllGoods(SKCanvas c)
    {
        Backdrop.Wall(c, "#DCE9E4", Check("#BFD8D2", 74, .45f));
        var n = Goods.All.Keys.ToArray();
        int per = 13;
        int rows = (n.Length + per - 1) / per;
        float g = 1880f / per;
        float h = 1190f / rows;
        for (int r = 0; r < rows; r++)
        {
            float y = 4 + (r + 1) * h - 30;
            Cut(c, Box(-20, y, 1960, 17, 3), "#B9785E", 8, Wood(Colour.Bark, 6, .5f));
            for (int i = 0; i < per; i++)
            {
                int j = r * per + i;
                if (j >= n.Length)
                    break;
                float x = 24 + (i + .5f) * g;
                Fill(c, Oval(x + 6, y, 50, 5), "#23163A", .35f, 3);
                Goods.Draw(c, n[j], x, y + 1, .96f);
                Goods.Price(
                    c,
                    (1 + j * 7 % 9) + (j % 3 == 0 ? ".50" : ""),
                    x - 30,
                    y + 12,
                    .56f,
                    j % 9 == 4 ? "cheap"
                        : j % 11 == 5 ? "local"
                        : "",
                    2
                );
            }
        }
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }

    /// <summary>Colours: candy pink, pistachio. Moves: cabinets slide sideways.</summary>
    [Picture("classic/shop-shelves")]
    public static void Shelves(SKCanvas c)
    {
        Backdrop.Wall(c, "#F3B9B4", Both(Stripes("#F8CFC6", 60, 130, 0, .7f), Dots(Colour.Cream, 5, 65, .5f)));
        Cut(c, Box(-20, 1010, 1960, 240, 0), "#E9D8C4", 9, Prints.FloorTiles("#D3AFA0", 150, 6, .7f));
        Cut(c, Box(-20, 992, 1960, 26, 4), Colour.Cream, 6);
        Props.Bunting(c, 180, 20, 1760, 10, 50, 17, .9f);
        ShopParts.Cabinet(
            c,
            -70,
            1040,
            560,
            [
                ["", "bread"],
                ["", "cake"],
                ["", "pretzel"],
            ],
            null,
            "#D99A5C",
            ""
        );
        ShopParts.Cabinet(
            c,
            1990,
            1040,
            560,
            [
                ["teddy", ""],
                ["kite", ""],
                ["drum", ""],
            ],
            null,
            "#8A78B4",
            "",
            Colour.Teal
        );
        ShopParts.Cabinet(
            c,
            890,
            1050,
            820,
            [
                ["apple", "pineapple", "orange", "grapes"],
                ["carrot", "broccoli", "corn", "pumpkin"],
                ["milk", "cheese", "honey", "eggs"],
            ],
            [
                ["1", "4", "1.50", "2/cheap"],
                ["1", "2", "3/big", "5"],
                ["2", "3", "4/local", "2.50"],
            ],
            "#4E9C8A",
            "apple",
            Colour.Coral,
            "carrot",
            1.2f
        );
        ShopParts.List(c, 218, 236, 1.04f, [("apple", 2, 2), ("carrot", 1, 0), ("milk", 1, 0)]);
        ShopParts.Trolley(
            c,
            1590,
            1170,
            1f,
            () =>
            {
                Goods.Draw(c, "apple", -70, -126, 1.5f, -6);
                Goods.Draw(c, "apple", 64, -126, 1.5f, 8);
            },
            "#3F6DA8"
        );
        ShopParts.Wallet(c, 236, 1062, .98f, .7f, "7", "#8C3F58", "5");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .14f);
    }

    /// <summary>Colours: butter, cherry. Moves: belt runs, scanner lit.</summary>
    [Picture("classic/shop-till")]
    public static void Till(SKCanvas c)
    {
        Backdrop.Wall(c, "#F6D58A", Both(Prints.FloorTiles("#FBE8B8", 120, 7, .9f)));
        Cut(c, Box(-20, 300, 1960, 26, 5), "#C98A4C", 9, Wood(Colour.Bark, 8, .4f));
        foreach (
            var (n, x) in new[]
            {
                ("tea", 280f),
                ("jam", 404f),
                ("honey", 508f),
                ("pasta", 612f),
                ("cereal", 1330f),
                ("cocoa", 1450f),
                ("rice", 1556f),
                ("soup", 1660f),
            }
        )
        {
            using var pale = new SKPaint { Color = SKColors.White.WithAlpha(150) };
            c.SaveLayer(pale);
            Goods.Draw(c, n, x, 302, 1.02f);
            c.Restore();
        }
        ShopParts.Keeper.Draw(
            c,
            960,
            700,
            1.16f,
            new Pose
            {
                Eyes = "open",
                Mouth = "none",
                Ly = .2f,
            }
                .Turn("armL", 40)
                .Turn("armR", -46)
                .Turn("trunk", -6)
        );
        // counter with belt
        Cut(c, Box(-40, 690, 2000, 90, 10), "#3C5F86", 14, Stripes("#54789E", 10, 60, 20, .6f));
        for (int i = 0; i < 24; i++)
            Cut(c, Box(-30 + i * 84, 700, 70, 26, 8), "#2C4668", 2);
        Cut(c, Box(-40, 770, 2000, 480, 0), "#B8473F", 9, Stripes("#D0675A", 44, 120, 0, .5f));
        Cut(c, Box(-40, 764, 2000, 30, 5), Colour.Cream, 7);
        foreach (var (n, x) in new[] { ("carrot", 66f), ("apple", 216f) })
        {
            Ground(c, x, 712, 130);
            Goods.Draw(c, n, x, 712, 1.3f);
        }
        ShopParts.Scanner(c, 500, 712, 1f, true, "#3A3A6A");
        Goods.Draw(c, "milk", 500, 712, 1.3f);
        Props.Pointer(c, 572, 640, .8f, -6, 800);
        ShopParts.Bag(
            c,
            1290,
            716,
            .96f,
            () =>
            {
                Goods.Draw(c, "baguette", -34, -150, 1.1f);
                Goods.Draw(c, "pineapple", 40, -150, 1f);
            }
        );
        ShopParts.Till(c, 1620, 714, 1.08f, "13", "#2F8B8B");
        // money side
        ShopParts.Tray(c, 1180, 990, 720, 300, "#4A2C4E", true);
        ShopParts.Note(c, "10", 1010, 980, 1.06f, -4);
        ShopParts.Coin(c, "2", 1234, 964, 1.1f);
        Hole(c, Oval(1408, 1000, 70), "#38203C", 6);
        ShopParts.Wallet(c, 300, 1034, 1.1f, .4f, "8", "#E0A03A", "5");
        ShopParts.Coin(c, "1", 722, 1090, 1.1f);
        ShopParts.Coin(c, "2", 716, 926, 1.1f);
        ShopParts.Dog.Draw(
            c,
            1750,
            1180,
            1.24f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = -.6f,
            }
                .Turn("pawL", 80)
                .Turn("head", -6)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .36f, .18f);
    }
}
