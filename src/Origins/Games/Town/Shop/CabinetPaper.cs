/*
 * Draws a cabinet for each category in its table and tells where goods stand on the two boards.
 * Add puts a callback on the sheet, and the callback runs Draw, which lays body, boards, awning
 * and sign over each other in that order. What differs between the kinds of cabinet comes in as
 * makeUp, which hands its own prints to DrawBoards. The origin is the middle of the foot; y is
 * negative upwards while drawing but positive upwards in OnBoard, and the shared constants keep
 * the two in step.
 */
using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>
/// A cabinet for each kind of goods, with one of them on its sign: wood for what grows or is baked, steel for what keeps,
/// glass for what is cold or breaks.
/// </summary>
static class CabinetPaper
{
    const float Width = 780;
    const float RowHeight = 226;
    const float Height = 2 * RowHeight + 40;
    /// <summary>
    /// The top of the upper board, 290 above the foot; the lower one is at 290 - 226 = 64.
    /// DrawBoards reaches the same edges from above, -492 + 226 - 24 = -290 and then -64, so the 24
    /// has to be the same in both. In OnBoard, place 4 of 3 columns is thus in the middle of the
    /// lower board.
    /// </summary>
    const float UpperBoard = Height - (RowHeight - 24);

    public static readonly Sheet Sheet = new("town shop cabinets") { Zoom = 1.1f };

    static readonly Dictionary<string, Sprite> cabinets = new()
    {
        ["Fruits"] = Add("apple", "#D99A5C", Colour.Leaf, Wooden),
        ["Vegetables"] = Add("carrot", "#B98A55", Colour.Moss, Wooden),
        ["Bakery"] = Add("pretzel", "#C98B62", Colour.Coral, Wooden),
        ["Stationery"] = Add("pencil", "#9AA3B8", Colour.Marigold, Steel),
        ["Groceries"] = Add("soup", "#8E9DA8", Colour.Coral, Steel),
        ["Health and Beauty"] = Add("soap", "#A79DB8", Colour.Lilac, Steel),
        ["Breakfast"] = Add("honey", "#C58E6A", Colour.Marigold, Glass),
        ["Dairy"] = Add("milk", "#7FA9A0", Colour.Teal, Glass),
        ["Frozen Foods"] = Add("icecream", "#86AFC9", "#6E9CC4", Icy),
    };

    /// <summary>
    /// Throws for a category that is not in the table, so a new one needs an entry there.
    /// </summary>
    public static Sprite Of(string category) => cabinets[category];

    /// <summary>The foot of a good, from the middle of its cabinet's foot.</summary>
    public static Vector2 OnBoard(int place, int columns) =>
        new Vector2(
            (place % columns - (columns - 1) / 2f) * Width / columns,
            place < columns ? UpperBoard : UpperBoard - RowHeight
        ) / Screen.PixelsPerUnit;

    /// <summary>A striped awning, hanging down 140 from its upper edge.</summary>
    public static void Awning(SKCanvas c, float left, float top, float width, string colour)
    {
        // Whole flaps, at least 92 wide: a cabinet's 900 gives 9 of 100, and as 9 is odd, both
        // ends are cream. Below 92 there are none, and nothing is drawn.
        var flaps = (int)(width / 92);
        var flap = width / flaps;
        for (var i = 0; i < flaps; i++)
        {
            var (from, to) = (left + 40 + (width - 80) * i / flaps, left + 40 + (width - 80) * (i + 1) / flaps);
            var x = left + i * flap;
            c.Cut(
                D($"M{from} {top} H{to} L{x + flap} {top + 96} Q{x + flap / 2} {top + 150} {x} {top + 96}Z"),
                i % 2 == 0 ? Colour.Cream : colour,
                9
            );
        }
    }

    static Sprite Add(string sign, string colour, string awning, Action<SKCanvas, string> makeUp) =>
        Sheet.Add($"cabinet with {sign}", c => Draw(c, sign, colour, awning, makeUp));

    static void Draw(SKCanvas c, string sign, string colour, string awning, Action<SKCanvas, string> makeUp)
    {
        c.Ground(0, 0, Width * 1.05f);
        c.Cut(Box(-Width / 2 - 30, -Height - 26, Width + 60, Height + 22, 16), colour, 14);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * Width * .42f - 26, -12, 52, 26, 8), Tone(colour, -.35f), 4);
        // Before the awning, whose flaps hang down to -489 and so overlap the upper edge of the
        // boards' openings at -492.
        makeUp(c, colour);
        Awning(c, -Width / 2 - 60, -Height - 120, Width + 120, awning);
        c.Cut(Scallop(0, -Height - 96, 74, 14, .04f), Colour.Cream, 8);
        Goods.Draw(c, sign, 0, -Height - 52, .8f);
    }

    static void Wooden(SKCanvas c, string colour) =>
        DrawBoards(c, colour, Stripes(Tone(colour, .45f), 8, 34, 0, .5f), Wood(Tone(colour, -.3f), 8, .3f));

    static void Steel(SKCanvas c, string colour)
    {
        DrawBoards(c, colour, Dots(Tone(colour, .4f), 5, 30, .7f), Stripes(Tone(colour, .5f), 3, 12, 90, .4f));
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 5; i++)
                c.Cut(Oval(side * (Width / 2 + 15), -Height + 20 + i * 110, 6), Tone(colour, .4f), 2);
    }

    static void Glass(SKCanvas c, string colour)
    {
        DrawBoards(c, colour, null, null);
        for (var row = 0; row < 2; row++)
            foreach (var (x, width) in ((float, float)[])[(-300, 46), (-226, 18), (120, 46), (194, 18)])
                c.Fill(Pane(x, -Height + row * RowHeight, width), Colour.Cream, .35f);
    }

    // Snow on the boards, and icicles above.
    static void Icy(SKCanvas c, string colour)
    {
        Glass(c, colour);
        for (var row = 0; row < 2; row++)
        {
            // The icicles differ in length without chance: i * 37 % 34 adds 0, 3, 6 and so on up
            // to 33, then 2 for the last, so they are 26 to 59 long and the same at every drawing.
            var top = -Height + row * RowHeight;
            for (var i = 0; i < 13; i++)
                c.Cut(
                    Poly(3, -378 + i * 60, top, -340 + i * 60, top, -360 + i * 60, top + 26 + i * 37 % 34),
                    "#E4F1F6",
                    3
                );
            // Reaching 54 to each side at steps of 86, the ovals overlap, and joined they are cut
            // as one bank of snow.
            c.Cut(Join([.. Enumerable.Range(0, 9).Select(i => Oval(-344 + i * 86, top + 204, 54, 15))]), "#F6FAF8", 4);
        }
    }

    static void DrawBoards(SKCanvas c, string colour, Print? back, Print? front)
    {
        for (var row = 0; row < 2; row++)
        {
            var top = -Height + row * RowHeight;
            using (c.InHole(Box(-Width / 2, top, Width, RowHeight - 20, 10), Tone(colour, .62f), 10))
                back?.Invoke(c, new SKRect(-Width / 2, top, Width / 2, top + RowHeight));
            // Drawn after the opening, so that the board covers its lowest 4 pixels.
            c.Cut(Box(-Width / 2 - 18, top + RowHeight - 24, Width + 36, 22, 6), Tone(colour, .22f), 7, front);
        }
    }

    /// <summary>
    /// It leans by 110 from upper right to lower left, and its 8 to 196 stay within the opening's
    /// height of 206.
    /// </summary>
    static SKPath Pane(float x, float top, float width) =>
        Poly(2, x + 70, top + 8, x + 70 + width, top + 8, x + width - 40, top + 196, x - 40, top + 196);
}
