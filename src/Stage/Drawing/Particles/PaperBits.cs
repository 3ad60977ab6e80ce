/*
 * Lays out ten paper shapes in two rows of one texture, the shapes above and their blurred shadows
 * beneath. Each property calls Cut with its own column; Cut has Draw paint both cells and wraps
 * them in a sprite whose cutout and shadow share the same bounds. The sheet must stay declared
 * before the properties, because static initialisers run in the order of the text.
 */
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Little shapes of white paper, one unit across, for particles to tint. All lie on one small texture.</summary>
public static class PaperBits
{
    /// <summary>
    /// In pixels. The 56 of a shape sit in the middle of 72, which leaves 8 on each side for the
    /// blur.
    /// </summary>
    const int Cell = 72;
    const int Across = 56;
    /// <summary>
    /// Goes up with each new shape, or the last cell lies outside the sheet.
    /// </summary>
    const int Shapes = 10;
    const float ShadowBlur = 0.1f;

    static readonly Texture sheet = new(Cell * Shapes, Cell * 2, "paper bits");

    public static Sprite Strip { get; } = Cut(0, "strip", "M-.95-.4 .9-.48 .96.42-.9.47Z");
    public static Sprite Snippet { get; } = Cut(1, "snippet", "M0-.85 .85.6-.8.7Z");
    public static Sprite Dot { get; } = Cut(2, "dot", "M0-.8A.8.8 0 0 1 0 .8A.8.8 0 0 1 0-.8Z");

    public static Sprite Star { get; } =
        Cut(3, "star", "M0-1 .32-.4 .98-.28 .5.2 .6.88 0 .56-.6.88-.5.2-.98-.28-.32-.4Z");

    public static Sprite Sparkle { get; } = Cut(4, "sparkle", "M0-1Q.18-.18 1 0Q.18.18 0 1Q-.18.18-1 0Q-.18-.18 0-1Z");
    public static Sprite Heart { get; } = Cut(5, "heart", "M0 .9C-1.7-.25-.5-1.35 0-.45C.5-1.35 1.7-.25 0 .9Z");
    public static Sprite Leaf { get; } = Cut(6, "leaf", "M0-1C.8-.3.7.55.06.75L.06 1-.06 1-.06.75C-.7.55-.8-.3 0-1Z");
    public static Sprite Drop { get; } = Cut(7, "drop", "M0-1Q.6-.05.6.35A.6.6 0 0 1-.6.35Q-.6-.05 0-1Z");

    public static Sprite Puff { get; } =
        Cut(
            8,
            "puff",
            "M-.5-.42A.46.46 0 0 1 .36-.55A.46.46 0 0 1 .66.26A.46.46 0 0 1-.12.62A.56.56 0 0 1-.5-.42Z",
            folded: false
        );

    /// <summary>
    /// The inner circle runs against the outer one, so the winding rule leaves a hole.
    /// </summary>
    public static Sprite Bubble { get; } =
        Cut(
            9,
            "bubble",
            "M0-.95A.95.95 0 0 1 0 .95A.95.95 0 0 1 0-.95ZM0-.78A.78.78 0 0 0 0 .78A.78.78 0 0 0 0-.78Z"
                + "M-.6-.1Q-.55-.55-.1-.6L-.1-.42Q-.38-.38-.42-.1Z",
            folded: false
        );

    // The outline is SVG path data, from -1 to 1 and y down.
    static Sprite Cut(int number, string name, string outline, bool folded = true)
    {
        var cell = SKRect.Create(number * Cell, 0, Cell, Cell);
        var below = SKRect.Create(number * Cell, Cell, Cell, Cell);
        sheet.Draw(canvas => Draw(canvas, cell, outline, folded));
        // Includes the margin: 72 / 56 is about 1.29 units, so the shape itself comes out one unit
        // across.
        var bounds = Box.Around(Vector2.Zero, new Vector2((float)Cell / Across));
        return new Sprite(name)
        {
            PixelsPerUnit = Across,
            Lift = 6,
            Cutout = new Cutout(sheet, cell, bounds) { Shadow = new Cutout(sheet, below, bounds) },
        };
    }

    static void Draw(SKCanvas canvas, SKRect cell, string outline, bool folded)
    {
        using var shape = SKPath.ParseSvgPathData(outline);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur);
        using var paper = new SKPaint { Color = SKColors.White, IsAntialias = true };
        // Colours only where paper already lies, so it has to follow the shape.
        using var awayFromLamp = new SKPaint { Color = new SKColor(228, 222, 230), BlendMode = SKBlendMode.SrcATop };
        canvas.Translate(cell.MidX, cell.MidY);
        canvas.Scale(Across / 2f);
        canvas.DrawPath(shape, paper);
        if (folded)
            canvas.DrawRect(new SKRect(0, -1.1f, 1.1f, 1.1f), awayFromLamp);
        // One unit is 28 pixels here, so 2 * 72 / 56 moves down by 72, exactly one cell.
        canvas.Translate(0, 2f * Cell / Across);
        paper.MaskFilter = soft;
        canvas.DrawPath(shape, paper);
    }
}
