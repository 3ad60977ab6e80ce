using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>What both races show.</summary>
static class RaceParts
{
    public const float SignRoom = 2.5f;

    const int Places = 6;

    public static readonly Sheet Sheet = new("word race");

    public static readonly Sprite Thread = Sheet.Add("thread", c => Craft.Thread(c, 0, -700, -90));
    public static readonly Sprite Lit = Sheet.Add(
        "lit",
        c => Cut(c, Scallop(0, 0, 138, 16, .05f), Colour.Marigold, 0, Dots(Colour.Cream, 6, 30, .7f))
    );
    public static readonly Sprite Plate = Sheet.Add("plate", DrawPlate, lift: 9);
    public static readonly Sprite Sign = Sheet.Add("sign", DrawSign, lift: 8);
    public static readonly Sprite Count = Sheet.Add("count", DrawCount, lift: 12);
    public static readonly IReadOnlyList<Sprite> Certificates =
    [
        .. Enumerable
            .Range(1, Places)
            .Select(place => Sheet.Add($"place {place}", c => CarParts.Certificate(c, place, 0, 0, 1.5f), lift: 12)),
    ];

    static void DrawPlate(SKCanvas c)
    {
        Cut(c, Scallop(0, 0, 112, 16, .03f), Colour.Cream, 0);
        Cut(c, Oval(0, 0, 98), Tone(Colour.Cream, .4f), 2);
    }

    // On two sticks over the driver's head.
    static void DrawSign(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            Cut(c, Box(side * 92 - 7, 40, 14, 130, 4), Colour.Bark, 4);
        Cut(c, Box(-178, -72, 356, 144, 30), Colour.Marigold, 6);
        Cut(c, Box(-164, -58, 328, 116, 20), Colour.Cream, 3);
    }

    static void DrawCount(SKCanvas c)
    {
        Cut(c, Scallop(0, 0, 190, 18, .05f), Colour.Coral, 0);
        Cut(c, Oval(0, 0, 156), Colour.Cream, 4);
    }
}
