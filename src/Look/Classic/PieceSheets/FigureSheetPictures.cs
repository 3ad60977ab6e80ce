using Corvanta.Look.Classic.HandWash;
using Corvanta.Look.Classic.TrashSorting;
using Corvanta.Look.Classic.WordShop;

namespace Corvanta.Look.Classic.PieceSheets;

/// <summary>Pieces and figures that the scenes do not show.</summary>
public static class FigureSheetPictures
{
    static void Rail(SKCanvas c, float y, string col = "#B9785E") =>
        Cut(c, Box(-20, y, 1960, 15, 3), col, 7, Wood(Colour.Bark, 6, .5f));

    /// <summary>All pieces of these games in further states.</summary>
    [Picture("classic/pieces")]
    public static void Pieces(SKCanvas c)
    {
        Backdrop.Wall(c, "#F0E2CC", Leaves("#E0CDB0", 70, .6f));
        Rail(c, 990);
        string[] code =
        [
            "loop",
            "count",
            "into",
            "find",
            "equals",
            "pile",
            "red",
            "green",
            "blue",
            "purple",
            "2",
            "marble",
        ];
        for (int k = 0; k < 12; k++)
            CoderParts.Block(c, code[k], 88 + k * 156, 904, .9f, k == 11 ? 2 : 0);
        Rail(c, 1186);
        ShopParts.Note(c, "20", 120, 1120, .84f);
        ShopParts.Note(c, "10", 330, 1120, .84f);
        ShopParts.Note(c, "5", 540, 1120, .84f);
        ShopParts.Coin(c, "2", 706, 1124, .9f);
        ShopParts.Coin(c, "1", 826, 1124, .9f);
        ShopParts.Coin(c, "0.50", 946, 1124, .9f);
        WashParts.Germ(c, 1086, 1116, .74f, 0, Colour.Leaf);
        WashParts.Germ(c, 1218, 1116, .74f, 1, Colour.Lilac, "wide");
        WashParts.Germ(c, 1356, 1116, .74f, 2, Colour.Marigold, "shut", .8f);
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }

    /// <summary>All figures of these games in further moods.</summary>
    [Picture("classic/figures")]
    public static void Figures(SKCanvas c)
    {
        Backdrop.Wall(c, "#CFE0D8", Dots("#BAD1C7", 7, 62, .7f));
        Rail(c, 400);
        Rail(c, 800);
        Rail(c, 1186);
        string[] bc = ["#3E86B8", "#F0B040", "#C98A5C", "#D9573F", "#7FB04A", "#8A5AA0"];
        for (int i = 0; i < 6; i++)
        {
            int k = i;
            BinParts.Bin(
                c,
                124 + i * 222,
                800,
                .8f,
                i,
                bc[i],
                new Pose { Eyes = i % 2 == 0 ? "open" : "happy", Mouth = i % 3 == 0 ? "smile" : "open" },
                i % 3 == 2 ? .8f : 0,
                () => Word(c, (k + 1).ToString(), 0, 34, 96)
            );
        }
        ShopParts.Dog.Draw(c, 850, 1186, 1f, new Pose { Mouth = "o", Eyes = "wide" });
        WashParts.Gale.Draw(c, 1090, 1186, .86f, new Pose { Shell = Colour.Egg, Mouth = "open" });
        BinParts.Sock(c, 1276, 1180, .9f, new Pose { Eyes = "open", Mouth = "smile" });
        ShopParts.Scanner(c, 1530, 1186, .7f, false);
        BinParts.Timer(c, 1776, 1090, 88, .2f, 2000);
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }
}
