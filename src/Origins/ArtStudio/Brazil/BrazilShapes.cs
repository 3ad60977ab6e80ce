/*
 * Builds the art room for the scene Brazil_Shapes from a sheet of pictures, nine colour pots, a
 * sticker for each cut shape and an eraser. Pots and stickers are made once, in static fields that
 * run from top to bottom, so the sheet has to stay above the fields that add pictures to it.
 * NewTechnique then hands the stamps, the tools and the gaps of the activity to a new ShapePaint.
 * CutShapes gives the outline for tray and stamp alike.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Pictures put together from cut shapes.</summary>
[Scene("Brazil_Shapes")]
public sealed class BrazilShapes : ArtRoom
{
    static readonly Sheet sheet = new("art room Brazil");
    /// <summary>
    /// DrawJungle reads pots, which is set further down, so it must not run before the static
    /// fields are filled.
    /// </summary>
    static readonly Sprite wall = sheet.Add("jungle", DrawJungle, area: Sheet.WholeScreen);

    static readonly Tool[] pots = Pots(
        sheet,
        Colour.Coral,
        Crayon.Yellow,
        Colour.Leaf,
        Colour.Teal,
        Colour.Lapis,
        Colour.Lilac,
        Colour.Rose,
        Colour.Egg,
        Colour.Cream
    );

    static readonly Piece[] shapes = [.. CutShapes.Names.Select(NewShape)];

    static readonly Stamps stamps = new(shapes);

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. pots, .. shapes.Select(shape => shape.Tool), Eraser];

    /// <summary>
    /// Counted from the end the tools are eraser, Strip, Kite, so [^3] is the Kite. Another order
    /// of names, or another tool at the end, changes what is brought.
    /// </summary>
    protected override Beat Show(int part) => part == 1 ? ShowPicture() : ShowBringing(Tools[^3]);

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new ShapePaint(course, activity, stamps)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = shapes[0].Tool,
            Needed = (2, 3),
            Gaps = ShapeSketches.Gaps(activity),
        };

    /// <summary>
    /// The tray shows the shape in cream at .78 of its size, while the stamp draws it at full size
    /// in the chosen colour.
    /// </summary>
    static Piece NewShape(string name)
    {
        var picture = sheet.Add(
            name,
            c =>
            {
                using var _ = c.At(0, 0, .78f);
                c.Cut(CutShapes.Outline(name), Colour.Cream, 7);
            }
        );
        return new(new Tool(name, DrawModes.STICKER, picture), 112, (c, colour) => DrawShape(c, name, colour));
    }

    static void DrawShape(SKCanvas c, string name, string colour)
    {
        var print = name switch
        {
            "Circle" or "Kite" => Dots(Tone(colour, .3f), 6, 32, .6f),
            "Triangle" or "Fan" => Stripes(Tone(colour, -.14f), 9, 30, 30, .5f),
            _ => null,
        };
        c.Cut(CutShapes.Outline(name), colour, 7, print);
    }

    static void DrawJungle(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#D8597A", 0, Dots("#E27A92", 10, 80, .6f), 0, .5f);
        foreach (
            var (x, y, s, r, colour) in new[]
            {
                (40f, 1260f, 1.7f, 24f, "#2F7A5A"),
                (1900f, 1290f, 1.5f, -20f, "#46925A"),
                (-60f, 620f, 1.3f, 70f, "#46925A"),
                (1960f, 800f, 1.3f, -64f, "#2F7A5A"),
                (1240f, -130f, 1.2f, 170f, "#46925A"),
                (330f, -140f, 1.1f, 196f, "#2F7A5A"),
            }
        )
            Props.BigLeaf(c, x, y, s, r, colour, 12);
        c.Cut(Box(286, 24, 968, 964, 12), Colour.Cream, 14);
        c.Cut(Box(230, 1004, 1580, 166, 50), "#2F7A5A", 13, Leaves("#46925A", 60, .6f));
        DrawShelf(c, pots);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .14f);
    }
}
