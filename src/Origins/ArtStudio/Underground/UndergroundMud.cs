/*
 * Sets up the room for mud: its wall, its tools and the technique for each activity. Activity 5
 * plants a Garden with stamps, and the others paint with MudPaint, differing in their tools and in
 * the one that is picked first. All pictures are added to one static sheet while the static fields
 * are set, so the order of those fields matters. Tools goes by Course.Activity and NewTechnique by
 * its own argument; the two must agree, or the first tool may be missing from the tray.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Mud under the ground, where nobody minds the mess.</summary>
[Scene("UND_Mud")]
public sealed class UndergroundMud : ArtRoom
{
    /// <summary>
    /// Activities are counted from 1, as on the easels. These numbers are compared with
    /// Course.Activity, so they must follow the order of the course's pictures.
    /// </summary>
    const int Lion = 3;
    const int Path = 4;
    const int Planting = 5;

    /// <summary>
    /// Must stay the first of the static fields, because they are set from top to bottom and wall,
    /// muds, hands, animals, plants and eyes all use it.
    /// </summary>
    static readonly Sheet sheet = new("art room Underground");
    /// <summary>
    /// DrawCave reads muds, which is set only further down. It is handed over as a method and must
    /// not run before the static fields are all set.
    /// </summary>
    static readonly Sprite wall = sheet.Add("cave", DrawCave, area: Sheet.WholeScreen);

    /// <summary>
    /// The colour is the name of the tool, and it is part of the sprite's name too, so that the six
    /// buckets keep apart on the sheet.
    /// </summary>
    static readonly Tool[] muds =
    [
        .. new[] { "#6B4031", "#A8562F", "#D08A3C", "#4E3A44", "#5E7A4A", "#D9B48A" }.Select(colour => new Tool(
            colour,
            DrawModes.COLOR_PICKER,
            sheet.Add($"mud {colour}", c => DrawBucket(c, colour)),
            colour
        )),
    ];

    /// <summary>
    /// Tools and NewTechnique pick from this list by position: 0 Finger, 2 Fork, 4 Splat, 5 Cat, 6
    /// Duck. Put new marks at the end, or change those numbers as well.
    /// </summary>
    static readonly Tool[] hands = Marks("Finger", "Hand", "Fork", "Fist", "Splat", "Cat", "Duck");
    static readonly Tool[] animals = Marks("Rabbit", "Bird", "Horse", "Deer", "Lizard");

    static readonly Piece[] plants = [.. GardenPieces.Sounds.Keys.Select(Plant)];

    /// <summary>
    /// Takes the finished plants, so it has to come after them.
    /// </summary>
    static readonly Stamps stamps = new(plants);
    static readonly MudEyes eyes = new(sheet);

    protected override Sheet Scenery => sheet;

    protected override Sprite Wall => wall;

    protected override IReadOnlyList<Tool> Tools =>
        Course.Activity switch
        {
            Planting => [.. plants.Select(plant => plant.Tool), Eraser],
            Path => [.. muds, hands[5], hands[6], .. animals, Eraser],
            _ => [.. muds, .. hands, Eraser],
        };

    /// <summary>
    /// The first tool is always one that Tools offers for the same activity: Fork for 3, Splat for
    /// 2, Cat for 4, a plant for 5 and Finger otherwise. SoundOf finds every plant, since the
    /// plants are made from the keys of that very table.
    /// </summary>
    protected override Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds) =>
        activity == Planting
            ? new Garden(course, activity, stamps)
            {
                Page = page,
                Sounds = sounds,
                Tools = Tools,
                FirstTool = plants[0].Tool,
                Needed = (0, 3),
                WantedPieces = 5,
                SoundOf = tool => GardenPieces.Sounds[tool.Name],
            }
            : new MudPaint(course, activity)
            {
                Page = page,
                Sounds = sounds,
                Tools = Tools,
                Eyes = eyes,
                FirstTool =
                    activity == Lion ? hands[2]
                    : activity == 2 ? hands[4]
                    : activity == Path ? hands[5]
                    : hands[0],
                Needed = (0, 3),
            };

    /// <summary>
    /// Makes one sprite for each of the five colours, and the first, coral, is also the picture on
    /// the tool. The sprites are drawn at .7, but the piece itself draws the plant at full size.
    /// </summary>
    static Piece Plant(string name)
    {
        (string Colour, Sprite Picture)[] looks =
        [
            .. new[] { Colour.Coral, Colour.Marigold, Colour.Lilac, Colour.Rose, "#D9587A" }.Select(colour =>
                (
                    colour,
                    sheet.Add(
                        $"{name} {colour}",
                        c =>
                        {
                            using var _ = c.At(0, 0, .7f);
                            GardenPieces.Draw(c, name, colour);
                        }
                    )
                )
            ),
        ];
        return new(
            new Tool(name, DrawModes.STICKER, looks[0].Picture),
            104,
            (c, colour) => GardenPieces.Draw(c, name, colour)
        )
        {
            Turns = 8,
            Colours = looks,
        };
    }

    /// <summary>
    /// The name does several jobs: it names the tool and the sprite, and it chooses the drawing in
    /// DrawMark. A name without a case there is passed on to MudTools.DrawPrint.
    /// </summary>
    static Tool[] Marks(params string[] names) =>
        [
            .. names.Select(name => new Tool(
                name,
                DrawModes.CUSTOM,
                sheet.Add(
                    name,
                    c =>
                    {
                        using var _ = c.At(0, 0, .8f);
                        DrawMark(c, name);
                    }
                )
            )),
        ];

    static void DrawMark(SKCanvas c, string name)
    {
        // The length of the name goes in where Splat passes its random number, so Duck and Bird,
        // with four letters each, get the same backing.
        c.Cut(Leafy(0, 0, 84, 78, 11, name.Length, .03f), "#EBDDC2", 6);
        const string Clay = "#6B4031";
        switch (name)
        {
            case "Finger":
                Look.Classic.ArtStudio.ArtWorks.Mud(c, Strip(D("M-40 40 C-30 -20 10 30 40 -40"), 24), Clay);
                break;
            case "Hand":
                Look.Classic.ArtStudio.ArtWorks.Track(c, 0, 0, 10, 1, 0, Clay);
                break;
            case "Fork":
                Look.Classic.ArtStudio.ArtWorks.Track(c, 2, 0, 0, 1, 0, Clay);
                break;
            case "Fist":
                Look.Classic.ArtStudio.ArtWorks.Track(c, 1, 0, 0, 1, 0, Clay);
                break;
            case "Splat":
                Look.Classic.ArtStudio.ArtWorks.Track(c, 5, 0, 0, .8f, 0, Clay);
                break;
            default:
                // Animals leave two prints, a nearer one and a smaller, turned one up and to the
                // right of it.
                using (c.At(-18, 16, .95f))
                    MudTools.DrawPrint(c, name, Clay);
                using (c.At(26, -22, .7f, 16))
                    MudTools.DrawPrint(c, name, Clay);
                break;
        }
    }

    /// <summary>
    /// Painted from back to front: the handle first, so that the bucket covers its ends, then the
    /// dark opening, and the mud last, spilling over the rim. Only the mud takes the colour.
    /// </summary>
    static void DrawBucket(SKCanvas c, string colour)
    {
        c.Cut(Strip(D("M-62 -44 Q0 -120 62 -44"), 8), Colour.Cream, 3);
        c.Cut(Poly(14, -70, -44, 70, -44, 54, 62, -54, 62), "#8C849C", 7, Stripes("#A9A0B8", 6, 26, 90, .5f));
        c.Cut(Oval(0, -44, 70, 20), "#6C647C", 3);
        c.Cut(
            Blob(-64, -42, -44, -78, -8, -100, 34, -84, 62, -44, 24, -26, -28, -28),
            colour,
            4,
            Flecks(Tone(colour, .2f), 24, 4)
        );
    }

    static void DrawCave(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#4B3448", 0, Flecks("#6B4E60", 90, 9), 0, .6f);
        Backdrop.SoftGlow(c, 800, 420, 1000, "#F2B06A", .5f);
        c.Cut(Box(282, 18, 976, 974, 18), "#8A5536", 14, Wood(Colour.Ink, 20, .35f));
        c.Torn(
            Backdrop.HillShape(0, 1040, 500, 1010, 1100, 1050, 1900, 1010),
            "#332238",
            16,
            10,
            Flecks("#533C52", 90, 8)
        );
        for (var i = 0; i < 9; i++)
        {
            // The remainder is taken before 60 is added, so the heights jump about between 60 and
            // 171: 60, 113, 166, 89 and so on. With x from 1310 to 1870, the lights stay to the
            // right of the wooden frame, which ends at 1258.
            var (x, y) = (1310 + i * 70, 60 + i * 53 % 130);
            c.Thread(x, -40, y - 8);
            Backdrop.SoftGlow(c, x, y, 60, "#CFF0A0", .6f);
            c.Fill(Oval(x, y, 9), "#E6F7B8");
        }
        DrawShelf(c, muds);
        // Nobody minds the mess: somebody even lives in it.
        c.Torn(Blob(1300, 985, 1380, 890, 1560, 850, 1740, 890, 1840, 985), "#6B4031", 9, 8, Flecks("#8A5A40", 40, 7));
        // Has to be drawn between the two mounds, as the front one hides its lower part.
        Look.Worlds.UndergroundWorld.Earthworm(c, 1560, 852, .62f, "#E99A8A");
        c.Torn(
            Blob(1290, 1000, 1400, 910, 1570, 930, 1700, 900, 1850, 1000),
            "#7A4C38",
            7,
            8,
            Flecks("#8A5A40", 40, 7)
        );
        c.LampGlow(Screen.Width, Screen.Height, .4f, .2f);
    }
}
