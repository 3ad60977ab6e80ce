/*
 * Paints one big cut-out of jelly with a fringe of drips along its foot, then lays glints and
 * bubbles over it, in lighter tones derived from the caller's hue.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>The crowned jelly, all over the screen. Its pivot is the middle.</summary>
static class SplatDrawing
{
    const int Drips = 13;

    /// <summary>Larger than the screen, since it also covers the edges when the camera shakes.</summary>
    public static readonly SKRect Area = new(-1060, -700, 1060, 700);

    public static void Draw(SKCanvas c, string hue)
    {
        // The fixed seed gives the same drips on each call; one more draw from the dice, or
        // another order, would change them.
        var dice = new Random(7);
        List<SKPath> parts = [Box(-1040, -680, 2080, 1040, 160)];
        for (var i = 0; i < Drips; i++)
        {
            var (x, length, width) = (-960 + i * 160 + dice.Next(-30, 30), dice.Next(0, 170), dice.Next(60, 104));
            // Each drip starts at 260, inside the box that ends at 360, so the join leaves no gap.
            // The longest possible one ends near 633, within Area.
            parts.Add(Strip(Line(x, 260, x, 400 + length), width));
            parts.Add(Oval(x, 400 + length, width * .62f));
        }
        c.Cut(Join([.. parts]), hue, 10, Dots(Tone(hue, .2f), 16, 150, .35f), 1.6f);
        foreach (var (glint, width) in new[] { ("M-830 -250 Q-800 -430 -600 -470", 44), ("M-520 -486 L-470 -490", 44) })
            c.Cut(Strip(D(glint), width), Tone(hue, .4f), 2);
        foreach (
            var (x, y, r) in new[] { (-820, -120, 46), (-760, 40, 26), (860, 120, 52), (780, 250, 28), (60, 330, 38) }
        )
        {
            c.Cut(Oval(x, y, r), Tone(hue, .3f), 3);
            c.Fill(Oval(x - r * .3f, y - r * .3f, r * .3f, r * .2f), Colour.Cream, .8f);
        }
    }
}
