/*
 * Draws the paper pictures of the game and holds the places and drawing orders that its parts
 * share. Each sprite is added to one Sheet while the static fields get their values, so the order
 * of the fields matters. Blocks get one white sprite for each kind that AllKinds lists; Of looks
 * them up, and Paints gives the colours to tint them with. The Draw methods paint from back to
 * front around an origin that serves as the pivot, with y growing downwards.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>The bamboo grove, the shelf and the blocks. Drawings count pixels from the upper left.</summary>
static class Grove
{
    /// <summary>
    /// Higher orders cover lower ones. The gaps leave room between them: the ghost uses BlockOrder
    /// - 1 and the branch LeafOrder - 1.
    /// </summary>
    public const int ShelfOrder = 5;
    public const int BlockOrder = 20;
    public const int LeafOrder = 40;
    public const int PandaOrder = 50;
    public const int HandOrder = 80;

    /// <summary>The height of a row of the shelf.</summary>
    public const float ShelfRow = 2.117f;

    // Blocks are drawn so large, and shown as large as the grid's cells are.
    const float Cell = Screen.PixelsPerUnit;

    const string BambooGreen = "#7FA85A";
    const string Rack = "#8A5A4C";

    /// <summary>So far aside, the shelf is out of sight.</summary>
    public const float BesideStage = 5.5f;

    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>The middle of the board on which towers stand.</summary>
    public static readonly Vector2 Board = Screen.Spot(880, 1052);
    public static readonly Vector2 Panda = Screen.Spot(270, 1100);
    public static readonly Vector2 Shelf = Screen.Spot(1630, 640);
    public static readonly Vector2 Trick = Screen.Spot(265, 480);
    public static readonly Vector2 Again = Screen.Spot(1800, 1125);

    /// <summary>
    /// Has to stand above the sprites, because static fields are set in the order of the text and
    /// each Add below needs it.
    /// </summary>
    public static readonly Sheet Sheet = new("panda-grove");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite BoardEnd = Sheet.Add("board", DrawBoard, lift: 8, borders: new Borders(0.4f));

    /// <summary>One cell of the grid. Between them are its lines.</summary>
    public static readonly Sprite Field = Sheet.Add(
        "field",
        c => c.Cut(Box(-56, -56, 112, 112, 12), "#EFF4E6", 2, null, .4f)
    );

    /// <summary>With two and with three rows.</summary>
    public static readonly IReadOnlyList<Sprite> Shelves =
    [
        Sheet.Add("shelves 2", c => DrawShelves(c, 2), lift: 10),
        Sheet.Add("shelves 3", c => DrawShelves(c, 3), lift: 10),
    ];

    public static readonly Sprite Count = Sheet.Add("count", c => c.Cut(Scallop(0, 0, 32, 16, .03f), Colour.Cream, 5));
    public static readonly Sprite Light = Sheet.Add(
        "light",
        c => c.Cut(Box(-52, -52, 104, 104, 20), "#FFF0A8", 3, null, .4f)
    );
    public static readonly Sprite Branch = Sheet.Add("branch", DrawBranch, lift: 6);
    public static readonly Sprite Clump = Sheet.Add("clump", DrawClump, lift: 5);
    public static readonly Sprite Lantern = Sheet.Add("lantern", DrawLantern, lift: 6);
    public static readonly Sprite Arrow = Sheet.Add("again", DrawArrow, lift: 6);
    public static readonly Sprite Sketch = Sheet.Add("sketch", DrawSketch, lift: 9);

    // In white paper, which any colour tints.
    static readonly Dictionary<BlockKind, Sprite> blocks = AllKinds()
        .ToDictionary(kind => kind, kind => Sheet.Add($"{kind}", c => DrawBlock(c, kind), lift: 6));

    /// <summary>
    /// Throws for a kind that AllKinds does not list, so a new size in the level table needs an
    /// entry there too.
    /// </summary>
    public static Sprite Of(BlockKind kind) => blocks[kind];

    /// <summary>The colours of a level, one for each kind of block.</summary>
    public static IReadOnlyList<string> Paints(string pattern) =>
        pattern.ToUpperInvariant() switch
        {
            "PASTELPINK" => [Colour.Rose, Colour.Egg, Colour.Marigold, Colour.Lilac, Colour.Leaf, Colour.Coral],
            "BLUEVIOLET" => [Colour.Teal, Colour.Lilac, Colour.Marigold, Colour.Rose, Colour.Egg, Colour.Leaf],
            "BLUE" => [Colour.Egg, Colour.Teal, Colour.Coral, Colour.Sand, Colour.Marigold, Colour.Lilac],
            "DARKPINK" => [Colour.Coral, Colour.Rose, Colour.Teal, Colour.Marigold, Colour.Leaf, Colour.Egg],
            "GREYBLUE" => [Colour.Egg, Colour.Marigold, Colour.Lilac, Colour.Teal, Colour.Coral, Colour.Rose],
            "ORANGE" => ["#EE8A4A", Colour.Marigold, Colour.Teal, Colour.Leaf, Colour.Lilac, Colour.Egg],
            "PINK" => [Colour.Rose, Colour.Marigold, Colour.Teal, Colour.Coral, Colour.Egg, Colour.Leaf],
            "PURPLE" => [Colour.Lilac, Colour.Coral, Colour.Egg, Colour.Marigold, Colour.Teal, Colour.Leaf],
            _ => [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Leaf, Colour.Lilac, Colour.Egg],
        };

    /// <summary>
    /// Has to cover what TowerLevel.KindOf can make of the table. Only triangles turn right, and
    /// only triangles and trapezia turn over, so other flags stay false here as they do there. That
    /// makes 2 squares, 4 rectangles, 12 triangles, 4 trapezia and 1 pyramid.
    /// </summary>
    static IEnumerable<BlockKind> AllKinds()
    {
        foreach (var (width, height) in ((int, int)[])[(1, 1), (2, 2)])
            yield return new(BlockShape.Square, width, height);
        foreach (var (width, height) in ((int, int)[])[(2, 1), (3, 1), (4, 1), (3, 2)])
            yield return new(BlockShape.Rectangle, width, height);
        foreach (var (width, height) in ((int, int)[])[(1, 1), (2, 1), (2, 2)])
        foreach (var isRight in (bool[])[false, true])
        foreach (var isUpturned in (bool[])[false, true])
            yield return new(BlockShape.Triangle, width, height, isRight, isUpturned);
        foreach (var width in (int[])[3, 4])
        foreach (var isUpturned in (bool[])[false, true])
            yield return new(BlockShape.Trapezium, width, 1, IsUpturned: isUpturned);
        yield return new(BlockShape.Pyramid, 2, 2);
    }

    // Its pivot is the middle of the box around it.
    static void DrawBlock(SKCanvas c, BlockKind kind)
    {
        const float inset = 13;
        var middle = new Vector2(kind.Width, kind.Height) / 2;
        // The rim is measured towards the middle of the weight, not of the box. The long side of a
        // triangle that is half its box runs through the box's middle, and would not move inwards
        // if shrunk towards that point.
        var centre = (kind.Centre - middle) * Cell;
        var (outer, inner) = (new List<float>(), new List<float>());
        foreach (var corner in kind.Corners)
        {
            var at = (corner - middle) * Cell;
            // Corners count upwards and drawings downwards, so y changes its sign.
            outer.AddRange([at.X, -at.Y]);
            // Shrinks each axis by its own share, so that the rim stays equally wide on long
            // blocks. On a square of one cell, a corner at Cell / 2 moves to Cell / 2 - 13; on a
            // block two cells wide, x moves from Cell to Cell - 13.
            var within =
                centre
                + (at - centre)
                    * new Vector2(1 - 2 * inset / (kind.Width * Cell), 1 - 2 * inset / (kind.Height * Cell));
            inner.AddRange([within.X, -within.Y]);
        }
        // The inner sheet is cut second and lies on the outer one, which shows as a rim around it.
        c.Cut(Poly(10, [.. outer]), "#F4EEE6", 7, null, .7f);
        c.Cut(Poly(8, [.. inner]), "#FFFFFF", 1.5f, PrintOf(kind), .5f);
    }

    /// <summary>
    /// The print tells the shapes apart whatever colour tints them. The last case is the pyramid.
    /// </summary>
    static Print PrintOf(BlockKind kind) =>
        kind.Shape switch
        {
            BlockShape.Square => Dots("#D9CFC4", 6, 34, .7f),
            BlockShape.Rectangle => Wood("#B8A99A", 15, .3f),
            BlockShape.Triangle => Stripes("#D9CFC4", 8, 28, 45, .6f),
            BlockShape.Trapezium => Leaves("#CFC4B6", 42, .7f),
            _ => Check("#CFC4B6", 26, .5f),
        };

    static void DrawScenery(SKCanvas c)
    {
        // From far to near: sky, sun, mountains, hills, bamboo, meadow, flowers and the strip
        // along the upper edge. Each cut covers those before it, so moving one changes what is
        // hidden.
        Backdrop.Sky(c, "#DCEBDD", "#F8E3DA", 900);
        c.Thread(470, -40, 150);
        c.Cut(Oval(470, 280, 130), "#F5BDB0", 6);
        foreach (
            var (x, width, height, colour) in ((float, float, float, string)[])
                [
                    (240, 330, 470, "#C3DDD2"),
                    (520, 260, 340, "#CFE3D8"),
                    (1120, 380, 420, "#C6DED4"),
                    (1420, 300, 560, "#B9D6CA"),
                    (850, 250, 300, "#D3E5DA"),
                ]
        )
            c.Cut(Mountain(x, width, height), colour, 6, Leaves(Tone(colour, -.08f), 60, .5f));
        Backdrop.Hills(c, "#E9F0E2", 7, 9, null, 720, 700, 730, 690, 740, 710, 730);
        foreach (
            var (x, width, lean) in ((float, float, float)[])
                [(60, 46, 30), (150, 34, 30), (1880, 50, -20), (1800, 32, -20)]
        )
            Cane(c, x, width, lean);
        // Comes after the canes, so that the meadow covers their feet.
        Backdrop.Hills(c, "#A9C98C", 12, 9, Leaves("#8DB36E", 54, .5f), 1020, 1034, 1030, 1028, 1030, 1024, 1010);
        foreach (
            var (x, y, r) in ((float, float, float)[])
                [(560, 1150, 20), (640, 1168, 15), (1390, 1140, 19), (90, 1150, 17)]
        )
        {
            c.Cut(Scallop(x, y, r, 5, .24f), "#F3B3B0", 3);
            c.Cut(Oval(x, y, r * .3f), Colour.Marigold, 1.2f, null, 0);
        }
        c.Cut(D("M-40 -40 H1960 V40 Q1300 96 1120 70 Q700 50 -40 110Z"), "#5F8E56", 12, Leaves("#7FAA6A", 48, .5f));
    }

    /// <summary>
    /// Stands on y 800, with x as its middle. For 240, 330 and 470 it runs from x 75 to 405 and
    /// peaks at y 330.
    /// </summary>
    static SKPath Mountain(float x, float width, float height) =>
        D(
            $"M{x - width / 2} 800 C{x - width * .44f} {800 - height * .7f} {x - width * .3f} {800 - height} {x} {800 - height} "
                + $"C{x + width * .34f} {800 - height} {x + width * .4f} {800 - height * .6f} {x + width / 2} 800Z"
        );

    static void Cane(SKCanvas c, float x, float width, float lean)
    {
        const int joints = 8;
        const float length = 145;
        for (var i = 0; i < joints; i++)
        {
            // Each joint starts where the one above ends, and the last foot stands at x. With a
            // lean of 30, the first joint goes from x + 30 to x + 26.25. The division has to be
            // done in floats, or each share would be cut to a whole number.
            var (y, top, foot) = (
                -40 + i * length,
                x + lean * (1 - i / (float)joints),
                x + lean * (1 - (i + 1f) / joints)
            );
            // Canes wider than 40 are darker and thinner ones paler, which sets them further back.
            // Every other joint is a little lighter.
            var green = Tone(width > 40 ? BambooGreen : "#9DBF7C", i % 2 * .06f);
            c.Cut(
                Poly(
                    width * .22f,
                    top - width / 2,
                    y + 3,
                    top + width / 2,
                    y + 3,
                    foot + width / 2,
                    y + length - 3,
                    foot - width / 2,
                    y + length - 3
                ),
                green,
                7
            );
            // The ring covers the gap of 6 pixels between two joints: it reaches from y - 5 to y +
            // 6, and the gap from y - 3 to y + 3.
            c.Cut(Box(top - width * .58f, y - 5, width * 1.16f, 11, 5), Tone(green, -.2f), 3);
        }
    }

    /// <summary>
    /// The origin is the middle of the upper edge, so towers stand right at the place named Board.
    /// </summary>
    static void DrawBoard(SKCanvas c) => c.Cut(Box(-120, 0, 240, 52, 16), "#C98E6B", 10, Wood(Colour.Bark, 12, .4f));

    static void DrawShelves(SKCanvas c, int rows)
    {
        const float row = ShelfRow * Cell;
        c.Ground(0, rows * row - 362, 480);
        c.Cut(Box(-230, -400, 460, rows * row + 38, 26), Rack, 14, Wood(Colour.Ink, 18, .3f, true));
        // Runs once for each row as long as a row is between about 251 and 752 pixels high: the
        // last start, -376 + (rows - 1) * row, is still below the limit, and the next one is not.
        // Check this when ShelfRow changes.
        for (var y = -376f; y < (rows - 1.5f) * row; y += row)
        {
            // Two compartments, from -208 to -6 and from 6 to 208, with a post of 12 pixels
            // between them.
            foreach (var x in (int[])[-208, 6])
                c.Hole(Box(x, y, 202, 226, 14), Tone(Rack, -.45f), 10);
            c.Cut(Box(-222, y + 226, 444, 20, 6), Tone(Rack, .2f), 6, Wood(Colour.Ink, 7, .3f));
        }
    }

    /// <summary>
    /// The lower end is the origin, which Canopy puts on the middle of a clump.
    /// </summary>
    static void DrawBranch(SKCanvas c)
    {
        // From above the stage, however low it hangs.
        c.Cut(Strip(D("M-30 -800 Q-44 -400 -10 -150 Q12 -60 0 0"), 14), BambooGreen, 5);
        for (var y = -660; y < -100; y += 130)
            c.Cut(Box(-43 - y * .02f, y, 22, 7, 3), Tone(BambooGreen, -.2f), 2);
        c.Cut(Strip(Line(-58, -6, 0, 6, 58, -10), 14), BambooGreen, 5);
    }

    // Hangs from its middle.
    static void DrawClump(SKCanvas c)
    {
        for (var i = 0; i < 5; i++)
        {
            // Light, middle and dark leaves take turns, so neighbours stand out from each other.
            var green =
                i % 3 == 0 ? Tone(Colour.Leaf, .22f)
                : i % 3 == 1 ? Colour.Leaf
                : Colour.Moss;
            // The remainders make the leaves look uneven but alike on each drawing. The lengths
            // are 96, 125, 124, 123 and 122, and the last argument of Move is -44, 3, -40, 7 and
            // -36.
            c.Cut(Move(Faces.Feather(96 + i * 29 % 30, 20), -40 + i * 20, 0, 1, -44 + i * 47 % 90), green, 5);
        }
    }

    static void DrawLantern(SKCanvas c)
    {
        // Long enough to reach out of the stage from any cell. Its lower end at -40 is hidden by
        // the body and the cap, which are cut later.
        c.Thread(0, -1100, -40);
        c.Cut(Oval(0, 0, 44, 40), Colour.Coral, 7, Stripes(Tone(Colour.Coral, .2f), 7, 22, 90, .6f));
        foreach (var y in (int[])[-44, 34])
            c.Cut(Box(-22, y, 44, 12, 4), Colour.Marigold, 4);
        c.Cut(Strip(Line(0, 46, 0, 58), 8), Colour.Marigold, 2);
    }

    static void DrawSketch(SKCanvas c)
    {
        foreach (var x in (int[])[-150, 150])
            c.Thread(x, -900, -210);
        // Covers the lower ends of both threads, which reach 10 pixels past its upper edge. The
        // corners are a little askew, as if cut by hand.
        c.Cut(Poly(18, -200, -220, 204, -226, 198, 220, -204, 214), Colour.Cream, 10);
        c.Cut(Box(-170, 180, 340, 12, 5), "#C98E6B", 3);
    }

    static void DrawArrow(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 56, 16, .04f), Colour.Cream, 8);
        c.Cut(Oval(0, 0, 44), Colour.Teal, 3);
        // The long way round a circle of radius 24, open at the lower side, where the triangle
        // below makes the tip of the arrow.
        c.Cut(Strip(D("M-18 14 A24 24 0 1 1 14 20"), 9), Colour.Cream, 2);
        c.Cut(Poly(2, 0, 12, 24, 8, 16, 32), Colour.Cream, 2);
    }
}
