/*
 * Holds the sprites, colours and measures of the writing slate, all drawn on one Sheet. Static
 * fields are set in the order of the text, so Sheet has to stand before the sprites and Colours
 * before Crayons. Size is the common measure: DrawBoard turns it into pixels for the paper, and
 * Slate uses it for its collider.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>The slate and what hangs on it, alike in all dressings.</summary>
static class SlatePaper
{
    /// <summary>
    /// Makes the paper of 5.8 by 5.4 units 696 by 648 pixels.
    /// </summary>
    const float PixelsPerUnit = 120;

    /// <summary>Where a finger can write.</summary>
    public static readonly Vector2 Size = new(5.8f, 5.4f);

    public static readonly Rgba Ink = Colour.Coral;
    public static readonly Rgba Proud = Colour.Marigold;
    public static readonly Rgba Faint = "#EBD3B0";

    /// <summary>Written by the hand, only to be looked at.</summary>
    public static readonly Rgba Shown = Colour.Rose;

    public static readonly Sheet Sheet = new("door-slate");

    /// <summary>With help lines for letters, or blank for shapes.</summary>
    public static readonly Sprite Board = Sheet.Add("board", c => DrawBoard(c, isLined: true), lift: 14);
    public static readonly Sprite Blank = Sheet.Add("blank board", c => DrawBoard(c, isLined: false), lift: 14);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 10);
    public static readonly Sprite Box = Sheet.Add("box", c => DrawBox(c, Colour.Ink), lift: 6);
    public static readonly Sprite NextBox = Sheet.Add("next box", c => DrawBox(c, Colour.Coral), lift: 6);
    public static readonly Sprite Eraser = Sheet.Add("eraser", DrawEraser, lift: 9);

    /// <summary>To choose from, where there are crayons.</summary>
    public static readonly string[] Colours = [Colour.Coral, Colour.Teal, "#8B5FB0"];
    /// <summary>
    /// In the order of Colours, since Slate finds a crayon's picture by the index of its colour.
    /// </summary>
    public static readonly Sprite[] Crayons =
    [
        .. Colours.Select((colour, i) => Sheet.Add($"crayon {i}", c => DrawCrayon(c, colour), lift: 6)),
    ];

    /// <summary>Of light behind the slate, at half its size.</summary>
    public static readonly Sprite Rays = Sheet.Add("rays", DrawRays);

    // It points to the right.
    static void DrawCrayon(SKCanvas c, string colour)
    {
        c.Cut(D("M96 -17 L140 -5 Q146 0 140 5 L96 17Z"), Tone(colour, .2f), 4);
        // The barrel ends at 100 and so covers the foot of the tip, which begins at 96.
        c.Cut(Craft.Box(-40, -21, 140, 42, 9), colour, 6, Stripes(Colour.Cream, 5, 96, 90, .7f));
    }

    static void DrawRays(SKCanvas c)
    {
        c.Fill(Oval(0, 0, 250), "#FFD98A", .5f, 50);
        c.Fill(Star(0, 0, 360, 16, .6f), "#FFE7B4", .22f, 9);
    }

    static void DrawBoard(SKCanvas c, bool isLined)
    {
        var (w, h) = (Size.X * PixelsPerUnit, Size.Y * PixelsPerUnit);
        // The rim stands 30 pixels out on each side, which makes the board 756 by 708.
        c.Cut(
            Craft.Box(-w / 2 - 30, -h / 2 - 30, w + 60, h + 60, 40),
            Colour.Marigold,
            0,
            Stripes(Tone(Colour.Marigold, -.2f), 6, 28, 45, .4f)
        );
        c.Cut(Craft.Box(-w / 2, -h / 2, w, h, 20), Colour.Cream, 3);
        if (!isLined)
            return;
        // Heights are shares of the font size above the base line: whole lines at 0 and .665, a
        // dashed one at .45.
        foreach (var line in new[] { 0, .665f })
            Stroke(c, line, []);
        Stroke(c, .45f, [16, 20]);
    }

    // Help lines, where small and big letters end.
    static void Stroke(SKCanvas c, float height, float[] dashes)
    {
        using var paint = new SKPaint();
        paint.Color = Faint("#D9BE94", .8f);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 5;
        paint.StrokeCap = SKStrokeCap.Round;
        // No effect means an unbroken line. The round caps add 2.5 at each end of a dash, so 16
        // and 20 look like 21 and 15.
        paint.PathEffect = dashes.Length > 0 ? SKPathEffect.CreateDash(dashes, 0) : null;
        // The minus turns the model's upward heights into the canvas's downward y. Taking base
        // line and font size from WritingModel keeps the lines under the letters when those
        // change.
        var y = -(WritingModel.BaseLine + WritingModel.FontSize * height) * PixelsPerUnit;
        // Fifty pixels per unit to each side give 290 of the paper's 348, which leaves 58 free at
        // both edges.
        c.DrawLine(-Size.X * 50, y, Size.X * 50, y, paint);

        static SKColor Faint(string colour, float alpha) => Craft.Faint(colour, alpha);
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 168, 18, .03f), Colour.Marigold, 0);
        c.Cut(Oval(0, 0, 146), Colour.Cream, 3);
    }

    static void DrawBox(SKCanvas c, string line)
    {
        c.Cut(Craft.Box(-64, -80, 128, 160, 14), Colour.Cream, 0);
        c.Ink(Line(-42, 58, 42, 58), line, 9);
    }

    static void DrawEraser(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 84, 14, .04f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 66), Colour.Teal, 3);
        c.Cut(Move(Craft.Box(-40, -24, 80, 48, 10), 0, 0, 1, -28), Colour.Rose, 4);
        // The sleeve has the same corner and turn as the rubber before it and covers 34 of its 80
        // pixels, so the two have to be changed together.
        c.Cut(Move(Craft.Box(-40, -24, 34, 48, 10), 0, 0, 1, -28), Colour.Cream, 2);
    }
}
