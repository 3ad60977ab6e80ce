using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A line across the room, and the pegs on it.</summary>
static class WashingLine
{
    const float Start = 520;
    const float Length = 1440;
    const float Height = 214;
    const float Sag = 132;

    public static readonly Sheet Sheet = new("washing-line");

    public static readonly Sprite Line = Sheet.Add("line", DrawLine, area: new SKRect(480, 150, 1940, 340));
    public static readonly Sprite Peg = Sheet.Add("peg", DrawPeg, lift: 4);

    /// <summary>Behind the thing that is wanted, for a child that has looked for long.</summary>
    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => c.Cut(Star(0, 0, 196, 18, .84f, -84, 8), Colour.Marigold, 5),
        lift: 3
    );

    /// <summary>So many things hang side by side.</summary>
    public static Vector2 Hook(int place, int count)
    {
        var x = float.Lerp(740, 1700, count == 1 ? 0.5f : place / (count - 1f));
        var along = (x - Start) / Length;
        return Screen.Spot(x, Height + 2 * Sag * along * (1 - along));
    }

    static void DrawLine(SKCanvas c)
    {
        var line = D($"M{Start} {Height} Q{Start + Length / 2} {Height + Sag} {Start + Length} {Height}");
        c.Ink(Move(line, 4, 8), "#23163A", 5, .18f);
        c.Ink(line, Colour.Bark, 5);
        c.Brad(Start, Height, 11);
    }

    static void DrawPeg(SKCanvas c)
    {
        c.Cut(Box(-13, -30, 26, 74, 6), Colour.Kraft, 4, Wood(Colour.Bark, 6, .4f, true));
        c.Cut(Box(-15, -6, 30, 9, 3), Colour.Marigold, 1.5f);
    }
}
