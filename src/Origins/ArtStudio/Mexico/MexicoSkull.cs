/*
 * Sets up the art room in which a skull is painted: its stage, its tools with their icons, and the
 * technique that takes the finger's strokes. Static fields put the sprites on one shared sheet.
 * The room hands the tools out through Tools, and NewTechnique passes them on to a SkullPaint
 * together with the page, the sounds and the lid. A brush's icon is a short real stroke, painted
 * with what SkullTools makes for that name.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Smiling skulls, painted for people one loves.</summary>
[Scene("Mexico_Skull")]
public sealed class MexicoSkull : ArtRoom
{
    /// <summary>
    /// Must stay above the other static fields: they are set in the order of the text, and each
    /// adds its sprites to this sheet.
    /// </summary>
    static readonly Sheet sheet = new("art room Mexico");
    static readonly Sprite wall = sheet.Add("stage", DrawStage, area: Sheet.WholeScreen);
    static readonly Sprite lid = sheet.Add("lid", SkullSketches.DrawLid, lift: 2);

    static readonly Tool[] pens =
    [
        .. new[]
        {
            "#E0397A",
            Colour.Coral,
            Crayon.Yellow,
            Colour.Leaf,
            Colour.Teal,
            Colour.Lapis,
            "#8A5CC0",
            "#49B6D6",
            Colour.Ink,
        }.Select(colour => new Tool(
            colour,
            DrawModes.COLOR_PICKER,
            sheet.Add($"pen {colour}", c => DrawPen(c, colour)),
            colour
        )),
    ];

    /// <summary>
    /// Brushes come before stickers, in the order of SkullTools, so brushes[0] is the plain Marker
    /// with which NewTechnique begins. The icons keep the one colour given here, whatever colour is
    /// chosen later.
    /// </summary>
    static readonly Tool[] brushes =
    [
        .. SkullTools.Brushes.Select(name => new Tool(
            name,
            DrawModes.CUSTOM,
            sheet.Add(name, c => DrawBrush(c, name))
        )),
        .. SkullTools.Stickers.Select(name => new Tool(
            name,
            DrawModes.STICKER,
            sheet.Add(name, c => SkullTools.DrawSticker(c, name, "#E0397A"))
        )),
    ];

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. pens, .. brushes, Eraser];

    /// <summary>
    /// Part 3 brings the first sticker, the Flower; First would throw if no tool had the sticker
    /// mode.
    /// </summary>
    protected override Beat Show(int part) =>
        part == 3 ? ShowBringing(brushes.First(brush => brush.Mode == DrawModes.STICKER)) : base.Show(part);

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new SkullPaint(course, activity)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = brushes[0],
            Needed = (2, 3),
            Lid = lid,
        };

    static void DrawPen(SKCanvas c, string colour)
    {
        // The nib reaches down to -58 and the barrel starts at -66, so the barrel, cut later,
        // hides the joint.
        c.Cut(Poly(4, -18, -92, 18, -92, 28, -58, -28, -58), colour, 3);
        c.Cut(Box(-40, -66, 80, 152, 16), Colour.Cream, 6);
        c.Cut(Box(-40, -24, 80, 68, 2), colour, 2, Stripes(Tone(colour, .3f), 6, 26, 30, .5f));
    }

    static void DrawBrush(SKCanvas c, string name)
    {
        c.Cut(Scallop(0, 0, 76, 12, .03f), Colour.Cream, 6);
        using var paint = SKSurface.Create(new SKImageInfo(120, 120, SKColorType.Rgba8888, SKAlphaType.Premul));
        // The fixed seed gives the same icon each time. MoveTo only gathers dabs, and with no Rest
        // in between it is End that paints them, so End must come before the snapshot.
        var stroke = new BrushStroke(SkullTools.Brush(name, "#E0397A"), (_, draw, isWet) => Draw(draw, isWet), seed: 1);
        stroke.MoveTo(new(16, 82));
        foreach (var (x, y) in new[] { (34f, 40f), (60f, 60f), (84f, 80f), (104f, 36f) })
            stroke.MoveTo(new(x, y));
        stroke.End(new(104, 36));
        using var image = paint.Snapshot();
        // Half of 120 each way puts the middle of the little picture on the origin, where the
        // scallop lies.
        c.DrawImage(image, -60, -60, SKSamplingOptions.Default);

        void Draw(Action<SKCanvas> draw, bool isWet)
        {
            if (!isWet)
                draw(paint.Canvas);
        }
    }

    static void DrawStage(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#2F9A9A", 0, Stripes("#3FA8A4", 60, 150, 0, .5f), 0, .5f);
        c.Cut(Box(278, 12, 984, 986, 30), Colour.Marigold, 14, Dots(Colour.Coral, 8, 50, .7f));
        c.Cut(Box(-20, 1010, 1960, 40, 6), Colour.Coral, 12, Stripes(Tone(Colour.Coral, .3f), 20, 60, 30, .5f));
        // Begins at 1044 while the strip above ends at 1050, so that no wall shows between them.
        c.Cut(Box(-20, 1044, 1960, 200, 0), "#B23A58", 6, Dots("#C9566E", 8, 60, .6f));
        c.LampGlow(Screen.Width, Screen.Height, .4f, .14f);
    }
}
