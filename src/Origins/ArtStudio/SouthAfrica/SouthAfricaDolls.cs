/*
 * Sets up the room in which beads are put on the South African dolls. Its static fields draw the
 * backdrop, colour bowls, bead shapes, glad faces and check mark onto one shared sheet.
 * NewTechnique hands the tools, and the glad face of the chosen doll, to a BeadMan, and Show later
 * asks that same BeadMan where its check is.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Dolls whose beads tell a story.</summary>
[Scene("SA_Dolls")]
public sealed class SouthAfricaDolls : ArtRoom
{
    /// <summary>
    /// Has to stay above the other fields: static fields are filled in the order of the text, and
    /// those below add their sprites to it.
    /// </summary>
    static readonly Sheet sheet = new("art room South Africa");
    static readonly Sprite wall = sheet.Add("savanna", DrawSavanna, area: Sheet.WholeScreen);

    /// <summary>
    /// The colour serves as the tool's name and its paint, and is part of its sprite's name. Bowls
    /// alternate between two browns by their index.
    /// </summary>
    static readonly Tool[] bowls =
    [
        .. new[]
        {
            Colour.Coral,
            Crayon.Yellow,
            Colour.Leaf,
            Colour.Teal,
            Colour.Lapis,
            "#C04A8A",
            Colour.Egg,
            Colour.Lilac,
            Colour.Ink,
        }.Select(
            (colour, i) =>
                new Tool(
                    colour,
                    DrawModes.COLOR_PICKER,
                    sheet.Add(
                        $"bowl {colour}",
                        c => StudioTools.Bowl(c, 0, 46, .94f, colour, i % 2 == 0 ? Colour.Bark : "#A8623F", beads: 1)
                    ),
                    colour
                )
        ),
    ];

    static readonly Tool[] shapes =
    [
        .. BeadTools.Shapes.Select(shape => new Tool(
            shape,
            DrawModes.CUSTOM,
            sheet.Add(shape, c => BeadTools.DrawShape(c, shape))
        )),
    ];

    /// <summary>
    /// Dolls count from 1 and the array from 0, hence activity - 1 in NewTechnique.
    /// </summary>
    static readonly Sprite[] glad =
    [
        .. Enumerable
            .Range(1, Sketches.Count)
            .Select(doll => sheet.Add($"glad {doll}", c => DollSketches.DrawGlad(c, doll), lift: 2)),
    ];

    static readonly Sprite mark = sheet.Add(
        "mark",
        c =>
        {
            c.Cut(Oval(0, 0, 56), Colour.Moss, 4);
            // Only the check is drawn at .8; the disc beneath it is finished before the scale
            // changes.
            using var _ = c.At(0, 0, .8f);
            Signs.Check(c);
        }
    );

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. bowls, .. shapes, Eraser];

    /// <summary>
    /// Part 3 needs a place for the check. While PlaceOfCheck is null, the pattern fails and the
    /// part falls through to ShowPainting.
    /// </summary>
    protected override Beat Show(int part) =>
        part switch
        {
            1 => ShowPicture(),
            3 when ((BeadMan)Technique).PlaceOfCheck is { } check => ShowPlace(check),
            _ => ShowPainting(),
        };

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new BeadMan(course, activity)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = shapes[0],
            Glad = glad[activity - 1],
            Mark = mark,
        };

    static void DrawSavanna(SKCanvas c)
    {
        Backdrop.Sky(c, "#F7C95C", "#F3A25A", 900);
        c.Cut(Oval(1560, 430, 250), Colour.Coral, 4, Dots(Tone(Colour.Coral, .16f), 9, 70, .4f));
        c.Torn(Backdrop.HillShape(200, 860, 700, 820, 1200, 880, 1800, 830), "#C9803F", 9, 8);
        c.Torn(Backdrop.HillShape(200, 1000, 800, 980, 1400, 1010, 1800, 980), "#3A2440", 12, 9);
        for (var i = 0; i < 2; i++)
            c.Ink(
                D($"M-40 {1186 + i * 24} {string.Concat(Enumerable.Repeat("l30 -24 l30 24 ", 34))}"),
                i == 0 ? Colour.Coral : Colour.Teal,
                8
            );
        c.LampGlow(Screen.Width, Screen.Height, .3f, .14f);
    }
}
