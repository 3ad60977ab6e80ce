/*
 * Puts a picture of each thing on sale, and of each badge, on one sheet of cut paper. Good asks
 * for them by its ware's kind and tag, and ListRow by kind alone. The sheet has to stay the first
 * field: static fields are filled in the order they are written, and the others add to it.
 */
using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>All that is sold, and the badges that it may wear.</summary>
static class GoodsPaper
{
    public static readonly Sheet Sheet = new("town shop goods") { Zoom = 1.8f };

    public static readonly Sprite Glow = Sheet.Add("glow", c => c.Cut(Star(0, 0, 112, 20, .86f, -84, 5), "#FFF3CF", 4));

    /// <summary>
    /// ToDictionary throws on a duplicate, so no key may be in both Goods and FrozenGoods.
    /// </summary>
    static readonly Dictionary<string, Sprite> goods = Goods
        .All.Concat(FrozenGoods.All)
        .ToDictionary(
            good => good.Key,
            good => Sheet.Add(good.Key, c => c.OffTheGround(canvas => good.Value(canvas)), lift: 5)
        );
    static readonly Dictionary<string, Sprite> badges = new()
    {
        ["fancy"] = Sheet.Add("ribbon", DrawRibbon, lift: 3),
        ["local"] = Sheet.Add("little house", DrawHouse, lift: 3),
        ["imported"] = Sheet.Add("little ship", DrawShip, lift: 3),
        ["highq"] = Sheet.Add("little star", c => c.Cut(Star(0, 0, 24), Colour.Marigold, 3), lift: 3),
    };

    public static Sprite PictureOf(string kind) => goods[kind];

    /// <summary>
    /// Null for a tag without a badge, such as "big", whereas PictureOf throws on a kind it does
    /// not know.
    /// </summary>
    public static Sprite? BadgeOf(string tag) => badges.GetValueOrDefault(tag);

    static void DrawRibbon(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                D($"M0 0 C{side * 14} -26 {side * 46} -26 {side * 46} 0 C{side * 46} 24 {side * 16} 20 0 0Z"),
                Colour.Coral,
                3
            );
        // The knot comes last, to cover the point (0, 0) where both loops meet.
        c.Cut(Oval(0, 0, 9), Tone(Colour.Coral, -.2f), 2);
    }

    static void DrawHouse(SKCanvas c) =>
        c.Cut(Poly(3, -28, 0, 0, -30, 28, 0, 20, 0, 20, 26, -20, 26, -20, 0), Colour.Leaf, 3);

    static void DrawShip(SKCanvas c)
    {
        c.Cut(D("M-32 4 H32 L20 24 H-20Z"), Colour.Teal, 3);
        c.Cut(Poly(2, -2, -2, -2, -32, 22, -2), Colour.Cream, 2);
    }
}
