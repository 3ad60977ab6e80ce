using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>What words are written on, whosever eggs they are.</summary>
static class Stationery
{
    public static readonly Sheet Sheet = new("egg stationery");

    /// <summary>For letters on an egg.</summary>
    public static readonly Sprite Plate = Sheet.Add(
        "plate",
        c => c.Cut(Scallop(0, 0, 60, 16, .03f), Colour.Cream, 4),
        lift: 4
    );

    public static readonly Sprite Board = Sheet.Add("board", DrawBoard, lift: 9);

    /// <summary>The clean part of the board.</summary>
    public static readonly Sprite Page = Sheet.Add(
        "page",
        c => c.Cut(Box(-76, -64, 152, 128, 12), Colour.Cream, 3),
        lift: 3
    );

    static void DrawBoard(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Thread(side * 110, -700, -120);
        c.Cut(Box(-150, -130, 300, 260, 26), Colour.Teal, 9, Wood(Colour.Ink, 16, .2f));
        foreach (var side in new[] { -1, 1 })
            c.Brad(side * 110, -114, 7);
    }
}
