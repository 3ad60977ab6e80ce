/*
 * Draws the frozen goods, looked up by name in a table of methods. Each method paints on the
 * canvas it is given and keeps nothing, and what it draws later lies in front. y counts downwards
 * to the foot at 0, so the things reach up into negative numbers.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>What lies behind the glass with the icicles. Each stands on (0, 0), about 130 wide.</summary>
static class FrozenGoods
{
    const string Frost = "#E4F1F6";

    public static readonly IReadOnlyDictionary<string, Action<SKCanvas>> All = new Dictionary<string, Action<SKCanvas>>
    {
        ["pizza"] = DrawPizza,
        ["icecubes"] = DrawIceCubes,
        ["waffles"] = DrawWaffles,
        ["fishsticks"] = DrawFishSticks,
    };

    static void DrawPizza(SKCanvas c)
    {
        c.Cut(Oval(0, -62, 64, 62), "#D3924F", 6);
        c.Cut(Oval(0, -62, 52, 50), "#F3C65C", 2, Flecks(Colour.Cream, 24, 5));
        foreach (var (x, y) in ((int, int)[])[(-24, -80), (20, -88), (28, -50), (-10, -46), (-36, -50), (2, -68)])
            c.Cut(Oval(x, y, 12), Colour.Coral, 2);
        foreach (var (x, y, turn) in ((int, int, int)[])[(-4, -98, 30), (-28, -66, 110), (14, -34, 200)])
            c.Cut(Move(Backdrop.LeafShape(20, 7), x, y, 1, turn), Colour.Moss, 1.5f);
    }

    static void DrawIceCubes(SKCanvas c)
    {
        // The upper cube comes last: its lower edge at -52 overlaps the two below, whose tops are
        // near -60.
        foreach (var (x, y, turn) in ((int, int, int)[])[(-34, -30, -6), (34, -28, 7), (-2, -82, 12)])
            using (c.At(x, y, rot: turn))
            {
                c.Cut(Box(-32, -30, 64, 60, 12), "#A9D5E6", 6);
                c.Cut(Poly(6, -22, -20, 10, -20, -22, 12), Frost, 2);
            }
    }

    static void DrawWaffles(SKCanvas c)
    {
        foreach (var (x, y, tone) in ((int, int, float)[])[(12, -66, -.12f), (-8, -54, .05f)])
        {
            c.Cut(Box(x - 50, y - 50, 100, 100, 16), Tone("#DDA04F", tone), 6);
            // Three by three: % gives the column and the whole division the row, so hole 5 is in
            // column 2 of row 1. The grid spans 79 and sits in the middle of the waffle's 100.
            for (var hole = 0; hole < 9; hole++)
                c.Hole(Box(x - 40 + hole % 3 * 28, y - 40 + hole / 3 * 28, 23, 23, 4), Tone("#B97A34", tone), 3);
        }
    }

    // One is out of the box, so that a child sees what it is.
    static void DrawFishSticks(SKCanvas c)
    {
        c.Cut(Box(-64, -104, 128, 80, 8), "#4E86B4", 6);
        // Body and tail are joined, so that no cut edge shows between them.
        c.Cut(Join(Oval(-6, -66, 32, 17), Poly(3, 18, -66, 46, -86, 46, -46)), Colour.Cream, 2);
        c.Cut(Oval(-22, -70, 4), Colour.Ink, 1);
        foreach (var (x, y, turn) in ((int, int, int)[])[(-26, -12, -4), (32, -14, 5)])
            using (c.At(x, y, rot: turn))
                c.Cut(Box(-30, -12, 60, 24, 8), "#E0A24E", 4, Flecks("#B9742E", 16, 3));
    }
}
