/*
 * Builds the art room for the scene UK_Found, where the tools are nine finds in several colours
 * and an eraser, with no pots. Find makes a tool, its pictures in the static sheet and its stamp;
 * NewTechnique gives the stamps to a DotPaint. The tray painted by DrawBlanket and the places from
 * PlaceOf hold the same grid in separate numbers, so they have to be changed together.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Pictures of what children find in their pockets.</summary>
[Scene("UK_Found")]
public sealed class BritainFinds : ArtRoom
{
    static readonly Sheet sheet = new("art room Britain");
    static readonly Sprite wall = sheet.Add("blanket", DrawBlanket, area: Sheet.WholeScreen);

    // In the order of the studio's finds.
    static readonly Piece[] finds =
    [
        Find(0, "Button", 70, 1.7f, Colour.Egg, Colour.Coral, Colour.Marigold, Colour.Lilac, Colour.Cream),
        Find(1, "Key", 60, 1.4f, Colour.Marigold, "#C9A46C", "#A9A0B8"),
        Find(2, "Feather", 40, 1.7f, "#5E7A80", "#7E949A", "#B5693F", Colour.Cream),
        Find(3, "Leaf", 70, 1.5f, Colour.Moss, Colour.Leaf, "#B5693F", Colour.Marigold),
        Find(4, "Bottle top", 90, 1.5f, Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Lapis),
        Find(5, "Shell", 30, 1.6f, Colour.Rose, Colour.Cream, "#E6C7A0"),
        Find(6, "Stamp", 14, 1.5f, Colour.Teal, Colour.Coral, Colour.Lilac),
        Find(7, "Twig", 50, 1.8f, Colour.Kraft, "#8E6A45"),
        Find(8, "Pebble", 90, 1.5f, "#A9A0B8", "#C7B9A4", "#8C9AAE"),
    ];

    static readonly Stamps stamps = new(finds);

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. finds.Select(find => find.Tool), Eraser];

    /// <summary>
    /// The paper in DrawBlanket is 1080 wide with its middle at (742, 600), so a picture of 1040
    /// leaves a border of 20.
    /// </summary>
    protected override float PictureSide => 1040;

    protected override Vector2 PicturePlace => Screen.Spot(742, 600);

    /// <summary>
    /// Three to a row, filled from the left: number 5 goes to column 2 and row 1, at (1768, 616).
    /// The eraser would be number 9 and open a fourth row, so it has a place of its own below the
    /// tray.
    /// </summary>
    protected override Vector2 PlaceOf(Tool tool, int number) =>
        tool.IsEraser ? Screen.Spot(1580, 1118) : Screen.Spot(1396 + number % 3 * 186, 370 + number / 3 * 246);

    protected override Beat Show(int part) =>
        part switch
        {
            1 => ShowTools(),
            2 => ShowBringing(finds[0].Tool),
            _ => ShowPicture(),
        };

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new DotPaint(course, activity, stamps)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = finds[0].Tool,
            Needed = (0, 3),
            PicksUp = true,
            EndName = $"UK_{activity}_End",
        };

    /// <summary>
    /// Makes a tray picture for each colour, at scale 1.35 whatever the size of the stamp, and
    /// names it after find and colour to tell them apart. At least one colour is needed, since the
    /// first gives the tool its picture.
    /// </summary>
    static Piece Find(int kind, string name, float turns, float size, params string[] colours)
    {
        // A feather is drawn from its upper end.
        var up = name == "Feather" ? -40 : 0;
        (string Colour, Sprite Picture)[] looks =
        [
            .. colours.Select(colour =>
                (colour, sheet.Add($"{name} {colour}", c => ArtWorks.Found(c, kind, 0, 1.35f * up, 1.35f, colour, 12)))
            ),
        ];
        // The shift grows with the scale: a feather moves up by 54 on the tray and by 68 in the
        // stamp.
        return new(
            new Tool(name, DrawModes.STICKER, looks[0].Picture),
            76 * size,
            (c, colour) => ArtWorks.Found(c, kind, 0, size * up, size, colour)
        )
        {
            Turns = turns,
            Colours = looks,
        };
    }

    static void DrawBlanket(SKCanvas c)
    {
        var threads = Both(
            Check("#94A9B0", 70, .35f),
            Stripes("#C7B08C", 4, 210, 0, .4f),
            Stripes("#C7B08C", 4, 210, 90, .4f)
        );
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#7F96A0", 0, threads, 0, .6f);
        c.Cut(Box(202, 60, 1080, 1080, 8), "#F3ECD8", 12);
        foreach (var (x, y, r) in new[] { (230f, 90f, -40f), (1256f, 84f, 42f) })
            using (c.At(x, y, rot: r))
                c.Cut(Box(-60, -18, 120, 36, 2), Tone(Colour.Marigold, .5f), 3);
        c.Cut(Box(1290, 232, 584, 782, 22), Colour.Bark, 16, Wood(Colour.Ink, 20, .3f));
        // Nine holes for nine finds; hole 5 has its middle at x 1768, where PlaceOf puts find 5.
        for (var i = 0; i < 9; i++)
            c.Hole(Box(1308 + i % 3 * 186, 252 + i / 3 * 248, 176, 238, 8), i % 2 == 0 ? "#4A3440" : "#553C46", 12);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .14f);
    }
}
