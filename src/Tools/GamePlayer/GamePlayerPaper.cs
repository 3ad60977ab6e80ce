/*
 * Draws the game player's desk and the two white shapes, slip and dot, that QuestionPage tints
 * with its own colours.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Tools;

/// <summary>A desk with a card of choices and a page, and the white scraps that are tinted and laid on it.</summary>
static class GamePlayerPaper
{
    const string White = "#FFFFFF";

    public static Sheet Sheet { get; } = new("game-player");

    public static Sprite Desk { get; } = Sheet.Add("desk", DrawDesk, area: Sheet.WholeScreen);

    /// <summary>
    /// QuestionPage stretches this to many sizes; the borders of 18 take in the corners of radius
    /// 12, which so keep their shape.
    /// </summary>
    public static Sprite Slip { get; } =
        Sheet.Add(
            "slip",
            c => c.Cut(Box(-60, -30, 120, 60, 12), White, 0),
            lift: 3,
            area: new SKRect(-62, -32, 62, 32),
            borders: new Borders(18)
        );

    public static Sprite Dot { get; } = Sheet.Add("dot", c => c.Cut(Oval(0, 0, 14), White, 0), lift: 2);

    static void DrawDesk(SKCanvas c)
    {
        c.Cut(Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Kraft, 0, Wood(Colour.Bark, 20, .4f));
        c.Cut(Box(24, 24, Screen.Width - 48, Screen.Height - 48, 26), Colour.Teal, 12, Dots(Colour.Egg, 3, 30, .2f));
        // The cards lie under the controls of GamePlayer: this one is centred on 60 + 516 / 2 =
        // 318, its Left, and the page on (1226, 600).
        c.Cut(Box(60, 64, 516, 1072, 22), Colour.Cream, 9);
        c.Cut(Box(612, 74, 1252, 1070, 14), Colour.Sand, 6);
        c.Cut(Box(600, 64, 1252, 1072, 14), Colour.Cream, 9);
        c.Brad(624, 88, 8);
        c.Brad(1828, 88, 8);
    }
}
