using Corvanta.Look.Classic.HandWash;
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
        Rail(c, 1186);
        ShopParts.Dog.Draw(c, 850, 1186, 1f, new Pose { Mouth = "o", Eyes = "wide" });
        WashParts.Gale.Draw(c, 1090, 1186, .86f, new Pose { Shell = Colour.Egg, Mouth = "open" });
        ShopParts.Scanner(c, 1530, 1186, .7f, false);
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }
}
