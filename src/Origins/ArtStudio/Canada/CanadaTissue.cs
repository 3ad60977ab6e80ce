/*
 * Builds the art room for the scene Canada_Tissue: nine colour pots, six sheets of tissue and an
 * eraser. NewSheet makes a tool and its stamp from one outline; NewTechnique passes the stamps,
 * with the glow and sun sprites, to a TissuePaint, which shows the sun where two colours first
 * overlap and the lamp at the end. Pictures are added to the static sheet as the fields are set,
 * so it has to stay first.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Tissue paper against the light of a window: where two sheets lie on top of each other, a third colour glows.</summary>
[Scene("Canada_Tissue")]
public sealed class CanadaTissue : ArtRoom
{
    static readonly Sheet sheet = new("art room Canada");
    /// <summary>
    /// DrawCabin needs pots, which is set further down, so it must not run before the static fields
    /// are filled.
    /// </summary>
    static readonly Sprite wall = sheet.Add("cabin", DrawCabin, area: Sheet.WholeScreen);
    static readonly Sprite glow = sheet.Add("glow", TissuePaint.DrawGlow, area: Sketches.Whole);
    static readonly Sprite sun = sheet.Add("sun", TissuePaint.DrawSun, area: Sketches.Whole);

    static readonly Tool[] pots = Pots(
        sheet,
        "#EE4358",
        "#FFB52E",
        "#FFE04A",
        "#62BF4B",
        "#2FA7A0",
        "#4AA4EE",
        "#A06BD0",
        "#F2669A",
        "#FFF7E8"
    );

    static readonly Piece[] sheets =
    [
        NewSheet("Maple", 26, () => ArtWorks.Maple(0, 0, 1.25f)),
        NewSheet("Leaf", 80, () => Move(Backdrop.LeafShape(220, 76), 0, 110)),
        NewSheet("Sun", 30, () => Oval(0, 0, 92)),
        NewSheet("Torn", 90, () => Leafy(0, 0, 112, 96, 9, 3)),
        NewSheet("Strip", 24, () => Box(-126, -44, 252, 88, 10)),
        NewSheet("Peak", 16, () => Poly(8, -104, 84, 0, -104, 104, 84)),
    ];

    static readonly Stamps stamps = new(sheets);

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools => [.. pots, .. sheets.Select(paper => paper.Tool), Eraser];

    protected override string InvitationTo(Tool tool) =>
        tool.IsColour ? base.InvitationTo(tool) : "Audio_Inactive_Tissue";

    /// <summary>
    /// Part 2 brings sheets[0], the Maple, and part 3 sheets[1], the Leaf; the remainder keeps the
    /// index at 0 or 1 for later parts.
    /// </summary>
    protected override Beat Show(int part) => part == 1 ? ShowTools() : ShowBringing(sheets[part % 2].Tool);

    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        new TissuePaint(course, activity, stamps)
        {
            Page = page,
            Sounds = sounds,
            Tools = Tools,
            FirstTool = sheets[0].Tool,
            Needed = (3, 2),
            Glow = glow,
            Sun = sun,
        };

    /// <summary>
    /// The outline comes as a function, so tray picture and stamp ask for it anew whenever they are
    /// drawn. The tray shows it in cream at .62 of the size the stamp has.
    /// </summary>
    static Piece NewSheet(string name, float turns, Func<SKPath> outline)
    {
        var picture = sheet.Add(
            name,
            c =>
            {
                using var _ = c.At(0, 0, .62f);
                ArtWorks.Tissue(c, outline(), Colour.Cream, .95f);
            }
        );
        return new(
            new Tool(name, DrawModes.STICKER, picture),
            134,
            (c, colour) => ArtWorks.Tissue(c, outline(), colour, 1)
        )
        {
            Turns = turns,
            IsSheer = true,
        };
    }

    static void DrawCabin(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#6F5A5E", 0, null, 0, .4f);
        // Planks of 132 at steps of 140 leave slits of 8 in which the ground shows. The ninth ends
        // at 1232.
        for (var i = 0; i < 9; i++)
            c.Cut(
                Box(-40, i * 140 - 20, 2000, 132, 60),
                i % 2 == 0 ? "#8E7068" : "#826560",
                8,
                Wood(Colour.Ink, 22, .25f)
            );
        c.Cut(Box(262, -6, 1016, 1022, 20), Colour.Cream, 14);
        c.Cut(Box(236, 1164, 1590, 40, 8), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
        DrawShelf(c, pots);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f);
    }
}
