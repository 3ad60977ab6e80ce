using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>A wall that is there for painting, with spray cans and stencils.</summary>
[Scene("USA_Graffiti")]
public sealed class AmericaWall : ArtRoom
{
    static readonly Sheet sheet = new("art room America");
    static readonly Sprite wall = sheet.Add("street", DrawStreet, area: Sheet.WholeScreen);
    static readonly Dictionary<string, Sprite> cards = Stencil.Names.ToDictionary(
        name => name,
        name => sheet.Add($"card {name}", c => Stencil.Draw(c, name), lift: 9)
    );

    static readonly Tool[] cans =
    [
        .. new[]
        {
            "#FF4F5E",
            "#FF9A2E",
            "#FFD93B",
            "#5CCB5F",
            "#25B7C4",
            "#3F6BE0",
            "#A35BE0",
            "#FF77B7",
            "#FFFDF2",
        }.Select(colour => new Tool(
            colour,
            DrawModes.COLOR_PICKER,
            sheet.Add($"can {colour}", c => StudioTools.Can(c, 0, 78, .66f, colour)),
            colour
        )),
    ];

    static readonly Tool[] tools =
    [
        new("Fat", DrawModes.CUSTOM, sheet.Add("fat cap", c => DrawCap(c, 58))),
        new("Thin", DrawModes.CUSTOM, sheet.Add("thin cap", c => DrawCap(c, 28))),
        .. Stencil.Names.Select(name => new Tool(
            name,
            DrawModes.STENCILS,
            sheet.Add(
                $"small {name}",
                c =>
                {
                    using var _ = c.At(0, 0, .42f);
                    Stencil.Draw(c, name);
                }
            )
        )),
        new(
            "Flower",
            DrawModes.STICKER,
            sheet.Add("flower", c => SkullTools.DrawSticker(c, "Flower", Colour.Marigold))
        ),
    ];

    public static Sprite CardOf(string stencil) => cards[stencil];

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. cans, .. tools, Eraser];

    protected override string InvitationTo(Tool tool) =>
        tool.IsColour ? "Audio_Inactive_Spray"
        : tool.Mode == DrawModes.STENCILS ? "Audio_Inactive_Stencil"
        : base.InvitationTo(tool);

    protected override Beat Show(int part) =>
        part switch
        {
            1 => ShowPicture(),
            2 => ShowBringing(tools.First(tool => tool.Mode == DrawModes.STENCILS)),
            _ => ShowTaking(tools[^1]),
        };

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new Graffiti(course, activity)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = tools[0],
            Needed = (2, 3),
        };

    static void DrawCap(SKCanvas c, float width)
    {
        c.Cut(Scallop(0, 0, 76, 12, .03f), Colour.Cream, 6);
        ArtWorks.Spray(c, Oval(0, 6, width * .62f), Colour.Coral, 3, 8);
        c.Cut(Box(-17, -70, 34, 34, 8), Colour.Plum, 4);
    }

    static void DrawStreet(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#3E4C8C", 0, Prints.Bricks("#34407A", 116, 56, .6f), 0, .5f);
        c.Cut(Box(286, 22, 968, 966, 6), "#2A2F5C", 12);
        c.Cut(Box(-20, 1010, 1960, 220, 0), "#8C97A8", 12, Flecks("#A9B3C2", 80, 6));
        c.Cut(Strip(D("M250 1164 Q270 1180 320 1180 H1760 Q1810 1180 1830 1164"), 24), Colour.Leaf, 8);
        foreach (var x in new[] { 480f, 1600f })
            c.Cut(Join(Oval(x - 36, 1196, 17), Oval(x + 36, 1196, 17)), Colour.Marigold, 5);
        c.LampGlow(Screen.Width, Screen.Height, .4f, .14f);
    }
}
