/*
 * Registers the artwork of the dam list on one sheet: a wood as backdrop, a rope, a tick and six
 * round plates, along with the places where they go on the screen. Each sprite gets a name and a
 * drawing method from the static initialisers. A plate is drawn by DrawPlate, which lays down
 * cords, rim, sky and water and leaves the dam itself to DrawDam, where small helpers add logs,
 * stones and posts. DamPlate takes its sprite from Dams by number and hangs Tick on it at
 * TickPlace.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>The birch wood with Barbara's list: a rope, and a round picture of each dam on it.</summary>
static class DamPlates
{
    /// <summary>
    /// The rim is drawn at 1.07 of this (188) and the window at 0.92 (162), which leaves a border
    /// of about 26.
    /// </summary>
    const float Radius = 176;

    // As it is drawn in a plate of 150.
    const float PictureSize = Radius / 150;

    /// <summary>
    /// Indexed by the dam, counted from 0, so it needs as many entries as Dams has plates.
    /// </summary>
    static readonly string[] skies =
    [
        Colour.Egg,
        Tone(Colour.Rose, .25f),
        "#F7DDA0",
        Tone(Colour.Lilac, .2f),
        "#CFE0B0",
        "#F2C9A0",
    ];

    /// <summary>
    /// Must stay above the sprites: static fields are set from top to bottom, and each sprite below
    /// calls Add on this one.
    /// </summary>
    public static readonly Sheet Sheet = new("beaver list");

    public static readonly Sprite Wood = Sheet.Add("wood", DrawWood, area: Sheet.WholeScreen);
    public static readonly Sprite Rope = Sheet.Add("rope", DrawRope, lift: 5);
    public static readonly Sprite Tick = Sheet.Add("tick", DrawTick, lift: 8);

    /// <summary>They hang on their upper ends.</summary>
    public static readonly IReadOnlyList<Sprite> Dams =
    [
        .. Enumerable.Range(0, 6).Select(dam => Sheet.Add($"dam {dam + 1}", c => DrawPlate(c, dam), lift: 10)),
    ];

    public static readonly Vector2 RopePlace = Screen.Spot(960, 215);

    /// <summary>
    /// The middle hook is 12 lower than the outer two, as the rope sags there. There are three
    /// hooks for six plates, so a dam's number cannot serve as an index here.
    /// </summary>
    public static readonly IReadOnlyList<Vector2> Hooks =
    [
        Screen.Spot(545, 232),
        Screen.Spot(960, 244),
        Screen.Spot(1375, 232),
    ];

    /// <summary>From its hook, in units.</summary>
    public static readonly Vector2 TickPlace = new(1.12f, -3.55f);

    public static readonly Vector2 Barbaras = Screen.Spot(268, 1130);
    public static readonly Vector2 Franks = Screen.Spot(1650, 1130);

    /// <summary>
    /// Painted from back to front: far trunks, the hill over their feet, the two birches, then the
    /// grass over theirs. Changing the order would lay bare the cut ends of the trunks.
    /// </summary>
    static void DrawWood(SKCanvas c)
    {
        Backdrop.Sky(c, "#E4EBC2", "#C5D9A2", 1000);
        foreach (
            var (x, width) in new[] { (240f, 50f), (520f, 40f), (800f, 54f), (1120f, 44f), (1400f, 50f), (1690f, 42f) }
        )
            c.Cut(Box(x, -40, width, 1100, 6), "#D9E2BC", 5, null, 1.6f);
        Backdrop.Hills(c, "#A9C47C", 9, 8, Leaves("#93B267", 56, .5f), 880, 840, 880, 830, 870, 850, 880);
        DrawBirch(c, 92, 170, 1020);
        DrawBirch(c, 1832, 184, 1040);
        var grass = Tone(Colour.Moss, .16f);
        Backdrop.Hills(c, grass, 14, 9, Leaves(Colour.Moss, 60, .5f), 980, 1010, 1020, 1005, 1020, 1010, 970);
        Props.Mushroom(c, 730, 1110, .6f);
        Props.Mushroom(c, 800, 1124, .36f, Colour.Marigold);
        Props.Grass(c, 1230, 1120, 1, Colour.Moss);
        Props.Rocks(c, 1010, 1140, .5f);
        Backdrop.DarkLeaves(c, 1, "#1F3F4A", "#2F5246");
    }

    /// <summary>
    /// Here x is the middle of the trunk and height is where its foot ends. The top is at -40,
    /// beyond the upper edge, and the foot is the widest part: at x 92 and width 170 it reaches
    /// from 7 to about 187.
    /// </summary>
    static void DrawBirch(SKCanvas c, float x, float width, float height) =>
        c.Cut(
            D(
                $"M{x - width * .5f} {height} Q{x - width * .34f} {height * .5f} {x - width * .42f} -40 H{x + width * .42f} Q{x + width * .36f} {height * .5f} {x + width * .56f} {height}Z"
            ),
            Colour.Cream,
            11,
            (canvas, _) =>
            {
                // The remainders scatter the marks without chance, so a tree looks the same at
                // each drawing. Mark 1 at width 170 is .3 + 2 * .07 = .44 of the width, about 75
                // long, and lies at 30 + 76 + 13 = 119.
                for (var mark = 0; 30 + mark * 76 < height; mark++)
                {
                    var length = width * (.3f + mark * 37 % 5 * .07f);
                    // Even marks begin at the left edge, odd ones end at the right.
                    var left = mark % 2 == 0 ? x - width * .5f : x + width * .5f - length;
                    canvas.Fill(Box(left, 30 + mark * 76 + mark * 53 % 40, length, 13, 6), "#6A5868", .7f);
                }
            }
        );

    static void DrawRope(SKCanvas c) =>
        c.Cut(Strip(D("M-920 -48 Q0 40 920 -54"), 18), Colour.Kraft, 0, Stripes(Colour.Bark, 5, 15, 30, .6f));

    static void DrawTick(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 69, 12, .04f), Colour.Moss, 0);
        c.Cut(Strip(Line(-31, 1, -7, 27, 34, -26), 16), Colour.Cream, 3);
    }

    static void DrawPlate(SKCanvas c, int dam)
    {
        const float middle = 300;
        const float rope = -32;
        // The cords end at 152, and at their x of 96 the rim already begins near 138. Drawn
        // afterwards, it hides their ends.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Strip(Line(side * 66, rope, side * 96, middle - Radius * .84f), 9), Colour.Bark, 4);
        c.Cut(Scallop(0, middle, Radius * 1.07f, 18, .03f), Colour.Cream, 6);
        // The hole stays open until the method ends, so all that follows is drawn inside it.
        using var _ = c.InHole(Oval(0, middle, Radius * .92f), skies[dam], 10);
        // From here on the middle of the plate is the origin, and the scale of 1.17 makes a scene
        // drawn for 150 fill 176. Water and banks run out to 220 either way, well past the window,
        // so no edge of theirs shows.
        using (c.At(0, middle, PictureSize))
        {
            c.Cut(Blob(-220, -10, -60, -50, 80, -20, 220, -50, 220, 200, -220, 200), Tone(Colour.Moss, .25f), 4);
            c.Cut(
                Blob(-220, 50, -100, 42, 0, 52, 110, 44, 220, 52, 220, 220, -220, 220),
                Colour.Teal,
                4,
                Prints.Ripples(Colour.Egg, 50, .6f)
            );
            DrawDam(c, dam);
        }
    }

    static void DrawDam(SKCanvas c, int dam)
    {
        // Counted from 0. The sixth dam comes out of the default branch.
        switch (dam)
        {
            case 0:
                // From the bottom up, 30 apart, which is just the thickness of a log; the small
                // shifts and turns keep the pile from looking ruled.
                DrawLog(c, 0, 66, 210);
                DrawLog(c, 10, 36, 200, -2);
                DrawLog(c, -6, 6, 190, 2);
                break;
            case 1:
                // Row 0 has one log, row 2 has three. Starting at -34 * row with steps of 68 keeps
                // each row centred: the last one lies at -68, 0 and 68. Lower rows come later and
                // overlap those above.
                for (var row = 0; row < 3; row++)
                for (var log = 0; log <= row; log++)
                    DrawLogEnd(c, -row * 34 + log * 68, -30 + row * 48);
                break;
            case 2:
                c.Cut(
                    D("M-120 84 Q-100 -50 0 -62 Q100 -50 120 84Z"),
                    "#8A604B",
                    6,
                    Both(Stripes("#C99B7E", 6, 26, 50, .6f), Stripes("#5C3C33", 6, 26, -50, .5f))
                );
                c.Cut(Arch(0, 84, 54, 66), Colour.Ink, 2);
                break;
            case 3:
                foreach (
                    var (x, y, size) in new[]
                    {
                        (-74f, 54f, 40f),
                        (0f, 60f, 44f),
                        (76f, 54f, 38f),
                        (-38f, 4f, 38f),
                        (40f, 6f, 40f),
                        (0f, -44f, 32f),
                    }
                )
                    DrawStone(c, x, y, size);
                break;
            case 4:
                for (var post = -3; post <= 3; post++)
                    DrawPost(c, post);
                DrawLog(c, 0, 34, 250);
                break;
            default:
                // The arches stand on 96 while the wall ends at 90, so the openings cut right
                // through its lower edge.
                c.Cut(
                    Minus(Box(-140, -20, 280, 110, 14), Join(Arch(-62, 96, 76, 76), Arch(62, 96, 76, 76))),
                    "#B3574A",
                    7,
                    Prints.Bricks("#CC7763", 44, 24, .7f)
                );
                DrawLog(c, 0, -28, 290);
                break;
        }
    }

    static void DrawLog(SKCanvas c, float x, float y, float length, float turn = 0)
    {
        using var _ = c.At(x, y, rot: turn);
        // Craft is spelled out because the sprite Wood of this class hides the imported method.
        c.Cut(Box(-length / 2, -15, length, 30, 13), "#A8734C", 5, Craft.Wood("#6B4638", 9, .5f));
        c.Cut(Oval(-length / 2 + 10, 0, 9, 13), Colour.Sand, 2);
    }

    static void DrawLogEnd(SKCanvas c, float x, float y)
    {
        c.Cut(Oval(x, y, 33), "#A8734C", 6);
        c.Cut(Oval(x, y, 23), Colour.Sand, 2);
        c.Ink(Oval(x, y, 12), Colour.Kraft, 3);
    }

    /// <summary>
    /// The outline is about 1 in each direction from its middle, so size is half the width: 40
    /// makes a stone 80 wide.
    /// </summary>
    static void DrawStone(SKCanvas c, float x, float y, float size) =>
        c.Cut(
            Move(Blob(-1, 0, -.5f, -.8f, .5f, -.7f, 1, 0, .4f, .7f, -.5f, .7f), x, y, size),
            "#9A8FB2",
            6,
            Flecks(Colour.Cream, 8, 4)
        );

    static void DrawPost(SKCanvas c, int post)
    {
        // Adding 87, which is 3 * 29, keeps the remainder from going negative at post -3. The tops
        // come out uneven but fixed: -26 for post -3, -38 for -2, -33 for -1.
        var (x, top) = (post * 34, -26 - (post * 29 + 87) % 17);
        c.Cut(
            Poly(5, x - 15, 92, x - 15, top, x, top - 18, x + 15, top, x + 15, 92),
            post % 2 == 0 ? Colour.Kraft : Tone(Colour.Kraft, -.16f),
            5,
            Craft.Wood(Colour.Bark, 9, .4f, true)
        );
    }
}
