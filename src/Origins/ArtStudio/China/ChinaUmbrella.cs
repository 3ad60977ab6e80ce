using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Paper umbrellas, painted before the rain comes.</summary>
[Scene("China_Umbrella")]
public sealed class ChinaUmbrella : ArtRoom
{
    static readonly Sheet sheet = new("art room China");
    static readonly Sprite wall = sheet.Add("mist", DrawMist, area: Sheet.WholeScreen);

    static readonly Tool[] pots = Pots(
        sheet,
        "#D9587A",
        Colour.Coral,
        Crayon.Yellow,
        "#7FB04F",
        Colour.Teal,
        Colour.Lapis,
        "#8A6CC0",
        "#5AB4CF",
        "#3A3050"
    );

    static readonly Tool[] tools =
    [
        new(
            "Brush",
            DrawModes.CUSTOM,
            sheet.Add(
                "brush",
                c =>
                {
                    using var _ = c.At(-22, 66, rot: 20);
                    Davev.Quill(c, 0, Colour.Coral, 134, 40);
                }
            )
        ),
        new("Bucket", DrawModes.FLOOD_FILL, sheet.Add("bucket", DrawBucket)),
        .. UmbrellaStamps.Names.Select(name => new Tool(
            name,
            DrawModes.STICKER,
            sheet.Add(name, c => DrawSeal(c, name))
        )),
    ];

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. pots, .. tools, Eraser];

    protected override float PictureSide => 970;

    protected override Beat Show(int part) => part == 3 ? ShowTaking(tools[1]) : base.Show(part);

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new UmbrellaPaint(course, activity)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = tools[0],
            Needed = (0, 3),
        };

    static void DrawSeal(SKCanvas c, string name) =>
        StudioTools.Seal(
            c,
            0,
            30,
            .84f,
            Colour.Kraft,
            () =>
            {
                using var _ = c.At(0, 0, .42f);
                UmbrellaStamps.Draw(c, name, Colour.Coral);
            }
        );

    static void DrawBucket(SKCanvas c)
    {
        using (c.At(0, 0, rot: -24))
        {
            c.Cut(Poly(14, -62, -50, 62, -50, 48, 56, -48, 56), Colour.Kraft, 7, Wood(Colour.Bark, 12, .4f, true));
            c.Cut(Oval(0, -50, 62, 18), Colour.Coral, 3);
        }
        c.Cut(D("M-64 -30 C-90 10 -84 44 -62 50 C-40 44 -44 0 -50 -26Z"), Colour.Coral, 3);
    }

    static void DrawMist(SKCanvas c)
    {
        Backdrop.Sky(c, "#9FC3B4", "#E6EBD6", 900);
        c.Torn(
            Backdrop.HillShape(200, 520, 420, 300, 640, 480, 900, 360, 1200, 520, 1500, 300, 1800, 470),
            "#B9D2C0",
            7,
            8
        );
        c.Torn(Backdrop.HillShape(200, 700, 560, 520, 900, 690, 1300, 560, 1700, 700), "#93B8A6", 8, 8);
        c.Torn(
            Backdrop.HillShape(200, 860, 800, 800, 1400, 860, 1800, 800),
            "#6F9C8C",
            9,
            8,
            Leaves("#84AE9C", 60, .5f)
        );
        c.Torn(
            Backdrop.HillShape(200, 1010, 800, 1030, 1400, 1000, 1800, 1030),
            "#3F6E66",
            13,
            9,
            Leaves("#558278", 60, .5f)
        );
        for (var i = 0; i < 7; i++)
        {
            var (x, y) = (1330 + i * 62, 50 + i * 71 % 150);
            c.Thread(x, -40, y - 22);
            using var _ = c.At(x, y, .7f);
            c.Cut(D("M0 -26 C18 0 20 24 0 24 C-20 24 -18 0 0 -26Z"), "#CFE6E0", 3);
        }
        DrawShelf(c, pots);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .14f);
    }
}
