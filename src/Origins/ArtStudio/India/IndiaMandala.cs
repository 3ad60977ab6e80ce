using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Bright powder, poured into patterns.</summary>
[Scene("India_Mandala")]
public sealed class IndiaMandala : ArtRoom
{
    // Whole flowers fit on the screen.
    const float Garland = 550;

    static readonly Sheet sheet = new("art room India");
    static readonly Sprite wall = sheet.Add("floor", DrawFloor, area: Sheet.WholeScreen);

    static readonly Tool[] bowls =
    [
        .. new[]
        {
            "#D9316A",
            Crayon.Yellow,
            Colour.Teal,
            Colour.Coral,
            Colour.Leaf,
            Colour.Lapis,
            Colour.Lilac,
            Colour.Cream,
        }.Select((colour, i) => new Tool(colour, DrawModes.COLOR_PICKER, Bowl(colour, i), colour)),
    ];

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. bowls, Eraser];

    protected override float PictureSide => 1110;

    protected override Vector2 PicturePlace => Screen.Spot(770, 610);

    protected override Beat Show(int part) => part == 2 ? ShowTaking(bowls[1]) : base.Show(part);

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new Mandala(course, activity, PowderSketches.Regions(activity), Pigment.Powder)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = Mandala.Finger,
        };

    protected override Vector2 PlaceOf(Tool tool, int number) =>
        tool.IsEraser ? Screen.Spot(1640, 1110) : Screen.Spot(1520 + number % 2 * 240, 350 + number / 2 * 190);

    static Sprite Bowl(string colour, int i) =>
        sheet.Add($"bowl {colour}", c => StudioTools.Bowl(c, 0, 46, 1, colour, i % 2 == 0 ? Colour.Bark : "#A8623F"));

    static void DrawFloor(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F3C9A0", 0, Check("#E8AE86", 160, .35f), 0, .5f);
        c.Cut(Oval(770, 610, 560), "#E27A5A", 8, Dots("#EE9C78", 9, 60, .6f));
        for (var i = 0; i < 36; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 36);
            var petals = i % 2 == 0 ? Colour.Marigold : Colour.Coral;
            c.Cut(Scallop(770 + Garland * cos, 610 + Garland * sin, 34, 9, .14f), petals, 4);
            c.Cut(Scallop(770 + Garland * cos, 610 + Garland * sin, 17, 7, .14f), Tone(petals, .35f), 2);
        }
    }
}
