using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using static Corvanta.Look.Paper.Prints;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>An attic under the roof with two shelves, on which the books slide along.</summary>
static class LibraryScenery
{
    public const int BooksOnAShelf = 4;
    public const float RibbonWidth = 220;
    public const int BooksOnAPage = 2 * BooksOnAShelf;

    public static readonly Sheet Sheet = new("story-book-library");

    public static readonly Sprite Attic = Sheet.Add("attic", DrawAttic, area: Sheet.WholeScreen);

    /// <summary>Tied around a book that nobody has read.</summary>
    public static readonly Sprite Bow = Sheet.Add("bow", DrawBow, lift: 4);

    /// <summary>On a book that has been read to its end.</summary>
    public static readonly Sprite Star = Sheet.Add("star", DrawStar, lift: 5);

    /// <summary>On a book that must be fetched.</summary>
    public static readonly Sprite Cloud = Sheet.Add("cloud", DrawCloud, lift: 5);

    /// <summary>Its place is its left end.</summary>
    public static readonly Sprite Ribbon = Sheet.Add(
        "ribbon",
        c => c.Cut(Box(0, -11, RibbonWidth, 22, 8), "#FFFFFF", 2)
    );

    /// <summary>Where a book stands, counted along the shelves page by page.</summary>
    public static Vector2 PlaceOf(int book)
    {
        var (page, place) = Math.DivRem(book, BooksOnAPage);
        var (shelf, x) = Math.DivRem(place, BooksOnAShelf);
        return Screen.Spot((shelf == 0 ? 420 : 290) + 360 * x + Screen.Width * page, shelf == 0 ? 530 : 1042);
    }

    static void DrawAttic(SKCanvas c)
    {
        Backdrop.Wall(c, "#A9C0D6", Both(Stripes("#BBD0E2", 44, 110, 0, .55f), Dots("#DCE8F0", 5, 55, .5f)));
        using (c.InHole(Oval(960, 96, 108), "#FBE3B4", 12))
        {
            c.Torn(Blob(800, 130, 900, 96, 1000, 130, 1120, 100, 1120, 260, 800, 260), "#E9A894", 5, 4);
            Props.Sun(c, 1000, 66, 30, -60);
        }
        c.Cut(Minus(Oval(960, 96, 130), Oval(960, 96, 106)), Colour.Cream, 7);
        c.Cut(Box(953, -20, 14, 224, 3), Colour.Cream, 4);
        foreach (var isRight in new[] { false, true })
            using (c.At(960, 0, isRight ? -1 : 1))
                DrawRafter(c);
        DrawShelf(c, 140, 1780, 528);
        DrawShelf(c, 70, 1850, 1040);
        c.Cut(Box(-20, 1130, 1960, 100, 0), "#8A5A52", 8, Wood(Colour.Ink, 18, .2f));
        c.LampGlow(Screen.Width, Screen.Height, .46f, .1f, .9f);
    }

    static void DrawRafter(SKCanvas c)
    {
        c.Cut(D("M-1000 -60 H-590 L-1000 450Z"), "#7A4A4E", 14, Wood(Colour.Ink, 26, .25f));
        c.Cut(Strip(D("M-566 -60 L-1010 500"), 44, false), Colour.Kraft, 10, Wood(Colour.Bark, 12, .4f));
    }

    static void DrawShelf(SKCanvas c, float left, float right, float y)
    {
        foreach (var x in new[] { left + 90, right - 90 })
            c.Cut(
                D($"M{x - 12} {y + 10} H{x + 12} V{y + 66} Q{x} {y + 78} {x - 12} {y + 66}Z"),
                Tone(Colour.Kraft, -.35f),
                5
            );
        c.Cut(Box(left, y, right - left, 34, 8), Colour.Kraft, 12, Wood(Colour.Bark, 9, .45f));
    }

    static void DrawBow(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M0 4 Q{side * 12} 30 {side * 26} 44"), 13), Tone(Colour.Coral, -.1f), 2);
            c.Cut(
                Blob(0, 0, side * 30, -20, side * 46, -4, side * 32, 16),
                Colour.Coral,
                3,
                Dots(Colour.Cream, 3, 14, .6f)
            );
        }
        c.Cut(Oval(0, 0, 12), Tone(Colour.Coral, .2f), 2);
    }

    static void DrawStar(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 36, 12, .06f), Colour.Marigold, 4);
        c.Cut(Craft.Star(0, -1, 21), Colour.Cream, 2);
    }

    static void DrawCloud(SKCanvas c)
    {
        c.Cut(Join(Oval(0, 0, 40, 28), Oval(34, 8, 28, 22), Oval(-30, 10, 28, 20)), Colour.Cream, 4);
        c.Cut(Join(Strip(D("M2 -16 V16"), 10), Poly(2, -16, 10, 20, 10, 2, 32)), Colour.Coral, 2);
    }
}
