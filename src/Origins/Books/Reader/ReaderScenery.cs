using Corvanta.PictureBooks;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>The breakfast table on which a book is read, and its binding.</summary>
static class ReaderScenery
{
    const float Rim = 16;

    public static readonly Sheet Sheet = new("story-book-reader");

    public static readonly Sprite Table = Sheet.Add("table", DrawTable, area: Sheet.WholeScreen);
    public static readonly Sprite LeftBoard = Sheet.Add("left board", c => DrawBoard(c, -1), lift: 12);
    public static readonly Sprite RightBoard = Sheet.Add("right board", c => DrawBoard(c, 1), lift: 12);

    /// <summary>The last card of a book that has none of its own.</summary>
    public static readonly Sprite End = Sheet.Add("end", DrawEnd, area: Around(PixelsOfBook));

    public static readonly IReadOnlyList<string> PencilColours =
    [
        Crayon.Red,
        Crayon.Yellow,
        Crayon.Green,
        Crayon.Blue,
        Crayon.Purple,
        Crayon.Brown,
    ];

    public static readonly IReadOnlyList<Sprite> Pencils =
    [
        .. PencilColours.Select(colour => Sheet.Add($"pencil {colour}", c => DrawPencil(c, colour), lift: 5)),
    ];

    /// <summary>Signs for having a book read, and for reading it.</summary>
    public static readonly Sprite Listen = Sheet.Add("listen", DrawListen);

    /// <inheritdoc cref="Listen"/>
    public static readonly Sprite Look = Sheet.Add("look", DrawLook);

    /// <summary>Takes the last line off a drawing.</summary>
    public static readonly Sprite Undo = Sheet.Add("undo", Corvanta.Look.Classic.ArtStudio.StudioTools.Undo);

    /// <summary>Where the child is in the book, and the other places.</summary>
    public static readonly Sprite Here = Sheet.Add("here", c => c.Cut(Oval(0, 0, 17), Colour.Coral, 3));
    public static readonly Sprite There = Sheet.Add("there", c => c.Cut(Oval(0, 0, 12), Colour.Cream, 3));

    static Vector2 PixelsOfBook => BookPage.Size * Screen.PixelsPerUnit;

    static SKRect Around(Vector2 size) => new(-size.X / 2, -size.Y / 2, size.X / 2, size.Y / 2);

    static void DrawTable(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F4DDB4", 0, Check("#E58F62", 190, .42f), 0, .5f);
        c.Cut(Oval(1800, 60, 190), Colour.Cream, 10);
        c.Cut(Oval(1800, 60, 140), Tone(Colour.Egg, .3f), 3);
        LostO.Bun(c, 1794, 56, 96, 10, 2);
        c.Cut(Oval(64, 1150, 160), Colour.Teal, 12);
        c.Cut(Oval(64, 1150, 126), Tone(Colour.Rose, .5f), 4, null);
        c.Cut(Oval(64, 1150, 110), "#9A5F4A", 2);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .1f);
    }

    static void DrawPencil(SKCanvas c, string colour)
    {
        c.Cut(Box(-170, -27, 210, 54, 8), colour, 4, Stripes(Tone(colour, .2f), 10, 27, 90, .6f));
        c.Cut(Poly(4, 34, -27, 34, 27, 112, 4, 112, -4), Colour.Sand, 3);
        c.Cut(Poly(2, 84, -10, 84, 10, 114, 3, 114, -3), colour, 1);
    }

    // An ear with what it hears, and a pair of eyes over a book.
    static void DrawListen(SKCanvas c)
    {
        c.Cut(
            D("M-6 40 Q-16 44 -24 34 Q-22 14 -32 -2 Q-42 -44 -6 -46 Q30 -44 24 -8 Q20 8 8 14 Q0 20 4 30 Q2 38 -6 40Z"),
            Colour.Cream,
            3
        );
        c.Ink(D("M-18 -6 Q-22 -30 -4 -32 Q14 -30 8 -8 Q0 0 -6 -6"), Colour.Rose, 6);
        c.Cut(Strip(D("M36 -34 Q48 -14 36 6"), 8), Colour.Cream, 2);
    }

    static void DrawLook(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(side * 19, -24, 17, 19), Colour.Cream, 2);
            c.Fill(Oval(side * 17, -17, 8, 9), Colour.Ink);
            c.Cut(D($"M0 18 Q{side * 22} 2 {side * 46} 12 V42 Q{side * 22} 32 0 46Z"), Colour.Cream, 3);
            c.Ink(D($"M{side * 12} 26 L{side * 36} 22"), Colour.Kraft, 4);
        }
    }

    // White, so that it can take the colour of any cloth. The leaves below the open ones look out at the edges.
    static void DrawBoard(SKCanvas c, int side)
    {
        var (width, height) = (PixelsOfBook.X / 2, PixelsOfBook.Y);
        c.Cut(Side(width + Rim, height + 2 * Rim, 16), "#FFFFFF", 3, null, .6f);

        SKPath Side(float w, float h, float round) => Box(side > 0 ? -4 : -w, -h / 2, w + 4, h, round);
    }

    static void DrawEnd(SKCanvas c)
    {
        var area = Around(PixelsOfBook);
        c.Cut(
            Box(area.Left, area.Top, area.Width, area.Height, 0),
            Colour.Marigold,
            0,
            Dots(Colour.Cream, 12, 90, .5f),
            0,
            .4f
        );
        c.Word("The end", -PixelsOfBook.X / 4, 40, 130, Colour.Cream, lift: 5);
    }
}
