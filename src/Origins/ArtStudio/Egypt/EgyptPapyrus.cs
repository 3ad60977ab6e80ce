using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Colour for pictures on papyrus, which rolls up when they are finished.</summary>
[Scene("Egypt_Papyrus")]
public sealed class EgyptPapyrus : ArtRoom
{
    static readonly Sheet sheet = new("art room Egypt");
    static readonly Sprite wall = sheet.Add("temple", DrawTemple, area: Sheet.WholeScreen);

    static readonly Tool[] paints =
    [
        .. new[]
        {
            Colour.Coral,
            Crayon.Yellow,
            Colour.Teal,
            Colour.Lapis,
            Colour.Leaf,
            Colour.Rose,
            Colour.Egg,
            Colour.Cream,
        }.Select(colour => new Tool(
            colour,
            DrawModes.COLOR_PICKER,
            sheet.Add($"paint {colour}", c => DrawPaint(c, colour)),
            colour
        )),
    ];

    static readonly Sprite scroll = sheet.Add("scroll", DrawScroll, lift: 10);

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. paints, Eraser];

    protected override float PictureSide => 1010;

    protected override Vector2 PicturePlace => Screen.Spot(770, 596);

    protected override Vector2 PlaceOf(Tool tool, int number) =>
        tool.IsEraser ? Screen.Spot(1600, 1110) : Screen.Spot(1490 + number % 2 * 220, 350 + number / 2 * 184);

    protected override Beat Show(int part) => part == 2 ? StartRoutine(ColourAndShape()) : ShowPicture();

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new Mandala(course, activity, PapyrusSketches.Regions(activity), Pigment.Wash)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = Mandala.Finger,
            Scroll = scroll,
        };

    Story ColourAndShape()
    {
        yield return ShowTaking(paints[1]);
        yield return ShowPainting();
    }

    // Rolled up tightly, with its picture inside.
    static void DrawScroll(SKCanvas c)
    {
        const float Half = Sketches.Side / 2f;
        c.Cut(Box(-Half - 14, -42, 2 * Half + 28, 84, 36), "#D9B57A", 8);
        c.Cut(Box(-Half - 6, -42, 2 * Half + 12, 50, 24), "#EBD09C", 0, Stripes("#D9B57A", 4, 17, 0, .5f));
        c.BothSides(() => c.Cut(Oval(Half + 8, 0, 24, 40), "#C49A5E", 3));
        c.BothSides(() => c.Ink(Oval(Half + 8, 0, 12, 22), "#8F6A3A", 4));
    }

    static void DrawPaint(SKCanvas c, string colour)
    {
        c.Cut(Oval(0, 0, 84), Colour.Bark, 6, Wood(Colour.Ink, 13, .35f));
        using var _ = c.InHole(Oval(0, 0, 70), "#4A2E30", 6);
        c.Cut(Blob(-60, 2, 0, -60, 60, -2, 0, 60), colour, 2, Flecks(Tone(colour, .3f), 20, 5));
    }

    static void DrawTemple(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#3F5FA0", 0, Flecks(Colour.Marigold, 80, 7), 0, .5f);
        foreach (var x in new[] { 176f, 1364f })
        {
            c.Cut(Box(x - 42, 40, 84, 1180, 6), "#E9C48A", 12, Stripes("#D6A869", 8, 31, 0, .6f));
            c.Cut(Box(x - 56, 200, 112, 24, 5), Colour.Coral, 5);
        }
        c.Cut(Box(-20, 0, 1960, 60, 0), Colour.Marigold, 9, Stripes(Colour.Coral, 30, 84, 0, .7f));
        foreach (var y in new[] { 72f, 1096f })
        {
            c.Cut(Box(216, y, 1108, 34, 16), Colour.Bark, 10, Wood(Colour.Ink, 8, .4f));
            c.Cut(Join(Oval(212, y + 17, 26), Oval(1328, y + 17, 26)), Colour.Coral, 6);
        }
        c.LampGlow(Screen.Width, Screen.Height, .4f, .2f);
    }
}
