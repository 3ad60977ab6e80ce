/*
 * Holds the positions, drawing orders and paper sprites of the giraffes' scene. Positions are
 * converted by Screen.Spot once, when the class is initialised, while the drawings use pixels
 * directly. Crossing turns the grid of a maze into pixels; the painted lanes and the forks in Ways
 * both come from it, so that a neck follows just what is seen. Static fields are initialised from
 * top to bottom, so Sheet has to stand before the sprites that are added to it.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>The tree in the savanna with its ways, and where all is. Drawings count pixels from the upper left.</summary>
static class Treetop
{
    public const string Coat = "#F2BE5C";
    public const string Spots = "#C9793F";
    const string Way = "#F4E7A6";

    public const int CardOrder = 5;
    /// <summary>
    /// Neck puts its patches at NeckOrder + 1, so the gap up to BodyOrder has to stay.
    /// </summary>
    public const int NeckOrder = 10;
    public const int BodyOrder = 20;
    public const int HeadOrder = 30;
    public const int BoxOrder = 40;

    const float WayWidth = 104;
    const float ShoulderLine = 922;

    /// <summary>
    /// Ways sets its doors at this height. The lowest forks lie at 190 + 3 * 186 = 748, so the
    /// first stretch of a neck's way is 922 - 748 = 174 pixels long.
    /// </summary>
    public static readonly float Shoulder = Screen.Spot(0, ShoulderLine).Y;
    public static readonly float Ground = Screen.Spot(0, 1150).Y;
    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Middle = Screen.Spot(880, 470);
    /// <summary>
    /// The same point as in DrawCrown's translation; the two have to change together, or the crown
    /// no longer fits the ways.
    /// </summary>
    public static readonly Vector2 Root = Screen.Spot(880, 1000);
    public static readonly Vector2 Swing = Screen.Spot(1766, 616);

    /// <summary>Whoever stands there only looks in over the edge.</summary>
    public static readonly Vector2 Queue = Screen.Spot(1846, 1420);
    public static readonly Vector2[] Boxes = [Screen.Spot(1060, 1150), Screen.Spot(1540, 1150)];

    public static readonly Sheet Sheet = new("giraffes-treetop");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);

    /// <summary>One for each maze. They stand on the root.</summary>
    public static readonly IReadOnlyList<Sprite> Crowns =
    [
        .. Maze.All.Select((maze, i) => Sheet.Add($"crown {i}", c => DrawCrown(c, maze), lift: 12)),
    ];

    public static readonly Sprite Patch = Sheet.Add(
        "patch",
        c => c.Cut(Poly(6, -18, -12, 8, -17, 18, 8, -6, 17), Spots, 1, null, .3f)
    );
    public static readonly Sprite Card = Sheet.Add("card", c => GameParts.PictureCard(c, "", 0, 0, 150), lift: 9);
    public static readonly Sprite Snack = Sheet.Add("snack", DrawSnack, lift: 4);
    public static readonly Sprite Board = Sheet.Add("swing", DrawSwing, lift: 6);
    public static readonly Sprite Panel = Sheet.Add(
        "panel",
        c => c.Cut(Poly(24, -330, -360, 330, -368, 322, -8, 30, -10, 0, 26, -30, -10, -326, -12), Colour.Cream, 10),
        lift: 8
    );
    /// <summary>
    /// Backs and Fronts follow the same order of Paints, so that equal indices give the two halves
    /// of one box.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Backs = [.. Paints.Select(DrawnBack)];
    public static readonly IReadOnlyList<Sprite> Fronts = [.. Paints.Select(DrawnFront)];

    public static readonly Sprite Thought = Sheet.Add(
        "thought",
        c =>
            c.Cut(
                Join(Oval(-70, 0, 72, 62), Oval(70, 0, 72, 62), Oval(0, -28, 74, 60), Oval(0, 30, 84, 54)),
                "#FFFDF6",
                7
            ),
        lift: 6
    );
    public static readonly Sprite Puff = Sheet.Add("puff", c => c.Cut(Oval(0, 0, 19, 16), "#FFFDF6", 4), lift: 4);

    /// <summary>
    /// Has to stay a property: a field at this place would still be null while Backs and Fronts are
    /// initialised.
    /// </summary>
    static string[] Paints => [Colour.Coral, Colour.Teal];

    /// <summary>Beside a giraffe at this door, where neither its body nor a box is.</summary>
    public static Vector2 WishBeside(Vector2 door) =>
        door.X < Screen.Spot(420, 0).X ? Screen.Spot(690, 1010) : Screen.Spot(290, 1000);

    /// <summary>Where a giraffe at this door has its head while it asks.</summary>
    public static Vector2 Brow(Vector2 door) => door with { Y = Screen.Spot(0, 800).Y };

    /// <summary>
    /// Column 5 in row 3 gives 300 + 5 * 234 = 1470 and 190 + 3 * 186 = 748. With lanes 104 wide,
    /// 82 pixels of leaves remain between two neighbouring rows.
    /// </summary>
    public static Vector2 Crossing(int column, int row) => new(300 + column * 234, 190 + row * 186);

    static Sprite DrawnBack(string paint) =>
        Sheet.Add(
            $"back {paint}",
            c =>
            {
                c.Ground(0, 0, 300);
                c.Cut(Poly(8, -138, -210, 138, -210, 120, -130, -120, -130), Tone(paint, -.5f), 5);
                // The sign mirrors one flap to both sides, hinged at -134 and 134.
                foreach (var side in (int[])[-1, 1])
                    c.Cut(
                        Poly(8, side * 134, -176, side * 214, -234, side * 232, -196, side * 134, -120),
                        Tone(paint, .1f),
                        7
                    );
            }
        );

    static Sprite DrawnFront(string paint) =>
        Sheet.Add(
            $"front {paint}",
            c =>
            {
                var print = Stripes(Tone(paint, .2f), 10, 44, 0, .45f);
                // The rim at -176 is 34 pixels lower than the top of the back at -210, which
                // therefore shows above it.
                c.Cut(Poly(12, -140, -176, 140, -176, 126, 0, -126, 0), paint, 10, print);
                c.Cut(Box(-118, -166, 236, 156, 30), Colour.Cream, 5);
            },
            lift: 4
        );

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#FBE79A", "#FDF3CC", 800);
        Backdrop.Hills(c, "#EDC25C", 7, 7, Dots("#DFAF48", 5, 54, .4f), 900, 880, 900, 890, 870, 890, 900);
        Backdrop.Hills(c, "#D69A45", 11, 8, Leaves("#BF8236", 44, .5f), 1010, 1000, 1010, 1004, 1000, 1010, 1000);
        // Ends at 760, inside the leaves that DrawCrown puts around 880, 790, so that trunk and
        // crown overlap.
        var trunk = D("M880 1060 Q930 900 900 760 H1040 Q1010 900 1070 1060 Q980 1036 880 1060Z");
        c.Cut(trunk, "#8C5A4A", 9, Wood(Colour.Ink, 16, .3f, true));
    }

    // Its pivot is the tree's root, from which it unfolds.
    static void DrawCrown(SKCanvas c, Maze maze)
    {
        // Moves the root to the origin, so that all numbers below can stay pixels of the whole
        // screen.
        c.Translate(-880, -1000);
        var crown = Join(
            Oval(890, 470, 730, 350),
            Oval(280, 580, 190, 180),
            Oval(1470, 560, 200, 190),
            Oval(440, 300, 250, 190),
            Oval(1330, 290, 270, 190),
            Oval(880, 220, 420, 180),
            Oval(600, 780, 230, 120),
            Oval(330, 740, 200, 110),
            Oval(1430, 740, 200, 110),
            Oval(880, 790, 200, 100),
            Oval(1200, 780, 250, 120)
        );
        c.Cut(crown, "#6D9A55", 15, Leaves("#88B36A", 44, .55f));
        var places = maze.Places;
        var ways = maze.Ways.Select(way => Lane(places[way.From], places[way.To]));
        // From the lowest fork of each entry column a lane runs straight down to 1030, below the
        // leaves, so that the opening cuts through their lower edge.
        var doors = Maze
            .Entries.Select(column => places[maze.Entry(column)])
            .Select(at => Lane(at, at with { Y = 1030 }));
        // Cutting the joined lanes with the crown keeps the hole within the leaves; otherwise the
        // doors would go on below them.
        c.Hole(And(Join([.. ways, .. doors]), crown), Way, 10);
    }

    /// <summary>
    /// Lanes that share a fork overlap there, since both end at the same centre point.
    /// </summary>
    static SKPath Lane(Vector2 from, Vector2 to) => Strip(Line(from.X, from.Y, to.X, to.Y), WayWidth);

    static void DrawSnack(SKCanvas c)
    {
        foreach (var (turn, colour) in ((float, string)[])[(-62, Colour.Leaf), (8, Colour.Moss), (70, Colour.Leaf)])
            c.Cut(Move(Backdrop.LeafShape(54, 20), 0, 14, 1, turn - 90), colour, 3);
    }

    static void DrawSwing(SKCanvas c)
    {
        // Hung at Swing, whose height is 616, the ropes reach up to 616 - 660 = -44, beyond the
        // upper edge of the screen.
        foreach (var x in (int[])[-78, 78])
            c.Cut(Strip(Line(x, -660, x, 4), 10), Colour.Moss, 6);
        c.Cut(Box(-110, -4, 220, 30, 10), "#9A5B45", 9, Wood(Colour.Ink, 8, .3f));
    }
}
