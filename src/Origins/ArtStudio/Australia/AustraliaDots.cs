using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.ArtApp.GridSystem;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Stories told in dots, stamped with corks.</summary>
[Scene("AUS_Dot")]
public sealed class AustraliaDots : ArtRoom
{
    const float DotRadius = 25;

    static readonly Sheet sheet = new("art room Australia");
    static readonly Sprite wall = sheet.Add("desert", DrawDesert, area: Sheet.WholeScreen);

    static readonly Tool[] pots = Pots(
        sheet,
        Colour.Coral,
        Crayon.Yellow,
        Colour.Cream,
        Colour.Teal,
        Colour.Rose,
        Colour.Leaf,
        Colour.Egg,
        "#7FA6E0",
        Colour.Lilac
    );

    static readonly Tool[] corks =
    [
        .. new[]
        {
            STICKER_TYPE.DOT_1,
            STICKER_TYPE.DOT_4_1,
            STICKER_TYPE.DOT_7,
            STICKER_TYPE.DOT_6,
            STICKER_TYPE.DOT_4_2,
            STICKER_TYPE.DOT_5,
        }.Select(type => new Tool($"{type}", DrawModes.STICKER, sheet.Add($"{type}", c => DrawCork(c, type)))),
    ];

    static readonly Stamps dots = new([.. corks.Select(cork => new Piece(cork, DotRadius, DrawDot))]);

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. pots, .. corks, Eraser];

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new DotsOnGrid(course, activity, dots, DotSketches.Inside(activity))
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = corks[0],
            Needed = (0, 3),
            WantedPieces = 5,
        };

    static void DrawDot(SKCanvas c, string colour) => ArtWorks.Dot(c, 0, 0, DotRadius, colour);

    static void DrawCork(SKCanvas c, STICKER_TYPE type)
    {
        c.Cut(Poly(10, -36, -100, 36, -100, 50, -14, -50, -14), Colour.Kraft, 6, Flecks(Colour.Bark, 26, 5));
        c.Cut(Box(-74, -28, 148, 124, 30), Tone(Colour.Kraft, .2f), 6);
        c.Cut(Oval(0, 34, 56), Colour.Cream, 3);
        var pattern = SnapToNode(default, type).ToList();
        var size = 42 / pattern.Max(dot => Math.Max(dot.Place.Length() * 100 + dot.Scale * 22, 42));
        foreach (var (place, scale) in pattern)
            c.Fill(Oval(place.X * 100 * size, 34 - place.Y * 100 * size, Math.Max(4, 23 * scale * size)), Colour.Coral);
    }

    static void DrawDesert(SKCanvas c)
    {
        Backdrop.Sky(c, "#7C4A7E", "#F08A5C", 900);
        c.Torn(Backdrop.HillShape(200, 620, 700, 520, 1200, 640, 1800, 540), "#D96A48", 9, 8);
        c.Torn(
            Backdrop.HillShape(200, 800, 700, 760, 1200, 820, 1800, 760),
            "#A84638",
            10,
            8,
            Dots("#C9603F", 7, 60, .5f)
        );
        c.Torn(
            Backdrop.HillShape(200, 1000, 800, 980, 1400, 1010, 1800, 980),
            "#6E2F3A",
            12,
            9,
            Flecks("#8C4A3C", 60, 7)
        );
        Backdrop.HangingStars(c, 4, 7, 1340, 60, 1700, 190);
        DrawShelf(c, pots);
        c.LampGlow(Screen.Width, Screen.Height, .4f, .2f);
    }
}
