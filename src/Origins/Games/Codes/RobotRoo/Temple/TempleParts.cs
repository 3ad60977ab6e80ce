/*
 * Cuts the pictures of a temple door out of paper and fixes where they stand. The static fields
 * are filled from top to bottom: first the door's opening and the stone colours, then the sheet,
 * then the sprites added to it, then places and sizes, some of them measured from the opening. The
 * Draw methods work in pixels, which Screen.Spot and Screen.PixelsPerUnit turn into the units used
 * for placing. TempleRow takes Gap, Depth, the bolts, the tray and the hollow from here, so that
 * stones, places and wood agree.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A temple in the jungle. Behind each of its doors is the next one.</summary>
static class TempleParts
{
    /// <summary>
    /// Crests has as many entries, written out by hand; neither number follows from the other.
    /// </summary>
    public const int Doors = 3;

    /// <summary>Between the middles of two stones.</summary>
    public const float Gap = 1.6f;

    /// <summary>From the row in the door down to the tray.</summary>
    public const float Depth = 2.35f;

    /// <summary>
    /// In screen pixels: 984 wide and 724 high, with its middle at x 760, where the crest and the
    /// row are centred too. The hole in the front and the slabs follow from it, but the walls and
    /// the frame in DrawFront have numbers of their own and must be moved by hand.
    /// </summary>
    static readonly SKRect opening = new(268, 416, 1252, 1140);
    static readonly string[] colours = ["#E6CF9C", "#EE9C84", "#8CC9B4", "#C3ABDD", "#9DB9E2"];

    /// <summary>
    /// Stands above the sprites because their initialisers call Add on it; further down it would
    /// still be null at that moment.
    /// </summary>
    public static readonly Sheet Sheet = new("temple of stones");

    /// <summary>
    /// Drawn in screen pixels, like Branch. The other sprites are drawn around or from a point of
    /// their own.
    /// </summary>
    public static readonly Sprite Front = Sheet.Add("front", DrawFront, area: Sheet.WholeScreen);
    public static readonly Sprite Slab = Sheet.Add("slab", DrawSlab, lift: 8);
    public static readonly Sprite Branch = Sheet.Add("branch", DrawBranch, area: new(1400, 380, 2000, 680));
    public static readonly Sprite Thicket = Sheet.Add("thicket", DrawThicket, lift: 14);
    public static readonly IReadOnlyList<Sprite> Crests =
    [
        Sheet.Add("sun crest", c => DrawCrest(c, Colour.Marigold, Scallop(0, 0, 86, 14, .06f)), lift: 8),
        Sheet.Add("jade crest", c => DrawCrest(c, "#5FB59A", Star(0, 0, 98, 8, .72f, -90, 10)), lift: 8),
        Sheet.Add("moon crest", c => DrawCrest(c, Colour.Lilac, Oval(0, 0, 84)), lift: 8),
    ];
    /// <summary>
    /// For two to six places, as Range takes a start and a count. TempleRow picks by Code.Count -
    /// 2, so a code of four stones gets index 2, the bolt with four places. A code shorter than two
    /// or longer than six falls outside the list.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Bolts =
    [
        .. Enumerable.Range(2, 5).Select(places => Sheet.Add($"bolt {places}", c => DrawBolt(c, places), lift: 12)),
    ];
    public static readonly Sprite Tray = Sheet.Add("tray", DrawTray, lift: 12);
    public static readonly Sprite Hollow = Sheet.Add(
        "hollow",
        c => GameParts.Slot(c, 0, 0, 174, 176, "#2C4A48", r: 32)
    );
    public static readonly IReadOnlyList<Sprite> Blanks =
    [
        .. colours.Select(colour => Sheet.Add($"stone {colour}", c => DrawStone(c, colour), lift: 8)),
    ];
    /// <summary>
    /// Runs along Stones.Signs just as Pictures does, so one index means the same sign in both.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Signs =
    [
        .. Stones.Signs.Select(
            (sign, number) => Sheet.Add($"sign of {sign}", c => c.Hole(SignShape(number), "#4A3A4E", 4, wob: .3f))
        ),
    ];
    public static readonly IReadOnlyList<Sprite> Pictures =
    [
        .. Stones.Signs.Select(sign => Sheet.Add($"real {sign}", c => c.Sticker(sign, 0, 0, 200, 0, 0), lift: 9)),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 DoorMiddle = Screen.Spot(opening.MidX, opening.MidY);
    public static readonly Vector2 LeftSlab = Screen.Spot(opening.Left, opening.Top);
    /// <summary>
    /// A slab is drawn to the right of its corner, so at this outer corner it lies in the door only
    /// when mirrored.
    /// </summary>
    public static readonly Vector2 RightSlab = Screen.Spot(opening.Right, opening.Top);
    /// <summary>
    /// The middle of the lintel, which DrawFront cuts from y 130 to 262.
    /// </summary>
    public static readonly Vector2 Crest = Screen.Spot(760, 196);
    public static readonly Vector2 Row = Screen.Spot(760, 665);
    public static readonly Vector2 Perch = Screen.Spot(1650, 520);

    /// <summary>With its shadow.</summary>
    public static readonly float SlabWidth = opening.Width / 2 / Screen.PixelsPerUnit + 0.25f;

    /// <summary>So small is a temple that fills the door of the one before it.</summary>
    public static readonly float SizeInDoor = Math.Max(opening.Width / Screen.Width, opening.Height / Screen.Height);

    /// <summary>
    /// Works from back to front: sky and hills, walls, lintel and frets, frame, leaves and creeper,
    /// and the hole at the very end. A later cut covers an earlier one, so the order of the calls
    /// is the depth of the picture.
    /// </summary>
    static void DrawFront(SKCanvas c)
    {
        Backdrop.Sky(c, "#CFE5D4", "#E9F1DA", 700);
        Backdrop.Hills(c, "#A9CDBB", 7, 7, null, 420, 300, 380, 280, 400, 320, 360);
        Backdrop.Hills(c, "#86B79F", 9, 7, Leaves("#9CC8B0", 60, .5f), 560, 520, 600, 560, 540, 480, 500);
        DrawWall(c, new(130, 330, 1390, 1140), "#9FB0A0", 4);
        DrawWall(c, new(60, 700, 220, 1140), "#8FA294", 7);
        DrawWall(c, new(1310, 640, 1480, 1140), "#8FA294", 9);
        c.Cut(
            Poly(14, 70, 250, 1450, 250, 1410, 346, 110, 346),
            "#7F9688",
            14,
            Prints.Bricks("#B9C8B4", 120, 50, .35f)
        );
        c.Cut(Poly(12, 330, 130, 1190, 130, 1150, 262, 370, 262), "#94A896", 11, Flecks(Colour.Cream, 60, 5));
        // Steps 2, 3 and 4 lie 160, 252 and 344 pixels to either side of 760, which leaves the
        // middle of the lintel free for the crest.
        for (var step = 2; step < 5; step++)
            foreach (var side in (int[])[-1, 1])
                DrawFret(c, 760 + side * (step * 92 - 24), step % 2 == 0 ? "#C8745C" : "#4F8C80");
        c.Cut(Poly(16, 210, 372, 1310, 372, 1340, 1150, 180, 1150), "#6E8A7C", 10, Flecks("#9CB4A4", 90, 6));
        Backdrop.Hills(c, "#3D7A62", 12, 8, Leaves("#2F6A58", 56, .5f), 1140, 1128, 1136, 1126, 1134, 1040, 980);
        foreach (var (x, y, size, turn) in new[] { (80f, 1130f, .9f, -14f), (170, 1150, .7f, 20) })
            Props.Fern(c, x, y, size, turn, Colour.Moss, 9);
        c.Cut(Strip(D("M120 250 Q150 420 96 520 Q70 600 120 690"), 15), Colour.Moss, 6);
        foreach (var (x, y, turn) in new[] { (128f, 330f, 60f), (132, 420, -70), (96, 530, 50), (92, 620, -60) })
            c.Cut(Move(Faces.Feather(66, 20), x, y, 1, turn), Colour.Leaf, 4);
        // Through the door one sees what is behind.
        c.Save();
        // Keeps the clearing inside the door until Restore lifts the clip. This must stay last:
        // the frame is cut as a full sheet across the doorway, and whatever is drawn after the
        // clearing could stand in the open door.
        c.ClipRect(opening);
        // Clear replaces the pixels. Painting over them with a transparent colour would leave them
        // as they are.
        c.Clear(SKColors.Transparent);
        c.Restore();
    }

    /// <summary>
    /// Lays rows of blocks on a darker sheet, which shows between them as mortar. The seed is
    /// fixed, so a wall comes out the same each time. Width, tone and flecks are thrown from the
    /// same dice in turn, so one throw more or less changes the blocks that follow.
    /// </summary>
    static void DrawWall(SKCanvas c, SKRect area, string colour, int seed)
    {
        const float rowHeight = 104;
        var dice = new Random(seed);
        c.Cut(Box(area.Left, area.Top, area.Width, area.Height, 6), Tone(colour, -.3f), 10);
        for (var y = area.Top + 5; y < area.Bottom - 10; y += rowHeight)
        for (var x = area.Left + 5; x < area.Right - 10; )
        {
            // The last row is cut to what is left of the wall. The loop stops 10 pixels above the
            // bottom, so a block is still more than 5 high.
            var height = Math.Min(rowHeight, area.Bottom - y) - 5;
            var width = Math.Min(90 + dice.Next(100), area.Right - 5 - x);
            // Avoids slivers: if fewer than 60 pixels would remain, this block takes them too, and
            // the row ends. In the wall from 60 to 220 a row has 150 pixels. A width of 90 leaves
            // 60, enough for a second block, while 91 or more turns into a single block of 150.
            if (area.Right - 5 - x - width < 60)
                width = area.Right - 5 - x;
            var block = Poly(13, x, y, x + width - 5, y + 1, x + width - 6, y + height, x + 1, y + height - 1);
            c.Cut(
                block,
                Tone(colour, (dice.Next(5) - 2) * .05f),
                3,
                dice.Next(3) == 0 ? Flecks(Colour.Cream, 16, 5, dice.Next(99)) : null
            );
            x += width;
        }
    }

    /// <summary>
    /// Only x can be chosen; the steps lie between y 172 and 236, inside the lintel.
    /// </summary>
    static void DrawFret(SKCanvas c, float x, string colour) =>
        c.Cut(
            Poly(
                6,
                x - 38,
                236,
                x - 38,
                206,
                x - 14,
                206,
                x - 14,
                172,
                x + 14,
                172,
                x + 14,
                206,
                x + 38,
                206,
                x + 38,
                236
            ),
            colour,
            4
        );

    /// <summary>
    /// The outline has to reach beyond the disc of 62 laid on it, or its colour and shape would be
    /// hidden.
    /// </summary>
    static void DrawCrest(SKCanvas c, string colour, SKPath outline)
    {
        c.Cut(outline, colour, 0);
        c.Cut(Oval(0, 0, 62), Tone(colour, .3f), 3);
        Faces.Face(c, 0, -10, 10, new Pose { Eyes = "shut", Mouth = "smile" }, 2.4f, 2.6f);
    }

    // The left one; its corner is that of the door.
    static void DrawSlab(SKCanvas c)
    {
        const string stone = "#DEC994";
        // Half the door, 492 by 724, so that two slabs close it.
        var (width, height) = (opening.Width / 2, opening.Height);
        c.Cut(Box(0, 0, width, height, 6), stone, 0, Flecks("#C3A86E", 80, 7));
        // Taking the inner box from the outer one leaves a frame 30 pixels wide on all four sides.
        c.Cut(
            Minus(Box(22, 22, width - 40, height - 44, 16), Box(52, 52, width - 100, height - 104, 10)),
            Tone(stone, -.12f),
            4
        );
        // Carved so flat that the stones in front of it are seen first.
        for (var row = 0; row < 5; row++)
        {
            // Five rows, from 118 to 606. The carving reaches 28 below its row and so ends at 634,
            // within the 724 of the slab; a lower door would need fewer rows.
            var y = 118 + row * 122;
            c.Hole(
                Poly(8, 86, y, 86, y - 40, 120, y - 40, 120, y - 10, 150, y - 10, 150, y + 28, 86, y + 28),
                Tone(stone, -.1f),
                3,
                wob: .3f
            );
            c.Hole(Oval(width - 84, y - 6, 26), Tone(stone, -.1f), 3, wob: .3f);
        }
        c.Cut(Oval(width - 34, height - 150, 24), "#C3A86E", 5);
        c.Cut(Oval(width - 34, height - 150, 12), Tone(stone, .3f), 2);
    }

    static void DrawBolt(SKCanvas c, int places)
    {
        // One Gap for each place, as TempleRow spreads them, and 30 pixels more at either end.
        // Both are centred on zero: two places stand at -0.8 and 0.8, on 3.2 units of bolt plus
        // the ends.
        var width = places * Gap * Screen.PixelsPerUnit + 60;
        c.Cut(Box(-width / 2, -114, width, 228, 26), "#4F8C80", 0, Flecks("#8FC0AE", 50, 5));
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * (width / 2 - 4), 0, 30), Colour.Marigold, 5);
    }

    // It hangs on two ropes, one on each side of the door.
    static void DrawTray(SKCanvas c)
    {
        const string wood = "#7A5A4C";
        const float half = 520;
        foreach (var side in (int[])[-1, 1])
        {
            var x = side * (half - 30);
            c.Cut(Strip(Line(x, -1250, x, 110), 13), Colour.Kraft, 0, Stripes(Colour.Bark, 4, 11, 40, .6f));
        }
        // Covers the ropes, so the knots are cut after it. Its upper edge is about 80 pixels below
        // zero, where a stone ends as well. TempleRow gives the tray and the homes of the stones
        // the same height, so the stones seem to stand on the wood.
        c.Cut(Poly(22, -half, 80, half, 74, half - 18, 142, -half + 16, 146), wood, 0, Wood(Colour.Ink, 14, .35f));
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * (half - 30), 110, 19), Colour.Kraft, 5, Stripes(Colour.Bark, 4, 11, 10, .6f));
    }

    static void DrawStone(SKCanvas c, string colour)
    {
        // The larger, darker piece goes first and shows as a rim of about ten pixels around the
        // lighter one.
        c.Cut(Poly(30, -80, -78, 76, -84, 84, 74, -74, 82), Tone(colour, -.22f), 0, Flecks(Colour.Cream, 26, 5));
        c.Cut(Poly(26, -70, -70, 66, -74, 73, 63, -64, 70), colour, 3, Flecks(Tone(colour, -.15f), 22, 4));
    }

    static void DrawBranch(SKCanvas c)
    {
        var branch = D(
            "M1980 560 Q1800 580 1640 542 Q1540 520 1460 540 L1456 516 Q1540 482 1660 500 Q1820 520 1980 460Z"
        );
        c.Cut(branch, "#6B4B4E", 12, Wood(Colour.Ink, 13, .3f));
        c.Cut(Move(Faces.Feather(96, 28), 1490, 520, 1, 70), Colour.Leaf, 5);
        c.Cut(Move(Faces.Feather(84, 26), 1520, 510, 1, 150), Colour.Moss, 5);
    }

    // Half of the curtain of leaves before the temple; its foot is in the lower outer corner.
    static void DrawThicket(SKCanvas c)
    {
        string[] greens = [Colour.Pine, Colour.Moss, "#3D7A62", Colour.Leaf];
        for (var leaf = 0; leaf < 26; leaf++)
        {
            // Scattered by remainders instead of dice, so it is the same each time: leaf 6 lands
            // at 822, 116 and leaf 7 at 59, 327. The height is made negative below because the
            // leaves climb up from the foot.
            var (x, y) = (leaf * 137 % 900, leaf * 211 % 1150);
            Props.BigLeaf(c, x, -y, 1.5f + leaf % 3 * .25f, leaf * 47 % 120 - 20, greens[leaf % greens.Length], 8);
        }
    }

    /// <summary>
    /// Gives a single path around zero, which is cut as one hole. The order of Minus and Join
    /// matters: in the eye a hole of 26 is taken out first and the pupil of 15 is then put into it;
    /// the other way round the pupil would vanish too. A name without a case gets the last shape
    /// and raises no error, so a new sign in Stones.Signs needs a case here.
    /// </summary>
    static SKPath SignShape(int sign) =>
        Stones.Signs[sign] switch
        {
            "sun" => Join(Oval(0, 0, 26), Minus(Star(0, 0, 56, 8, .74f, -90, 5), Oval(0, 0, 35))),
            "water" => Join(
                Strip(D("M-48 -24 q12 -18 24 0 t24 0 t24 0 t24 0"), 13),
                Strip(D("M-48 6 q12 -18 24 0 t24 0 t24 0 t24 0"), 13),
                Strip(D("M-48 36 q12 -18 24 0 t24 0 t24 0 t24 0"), 13)
            ),
            "corn" => Join(
                Minus(
                    Oval(0, -14, 27, 46),
                    Join(
                        Strip(D("M-9 -64 V30"), 5),
                        Strip(D("M9 -64 V30"), 5),
                        Strip(D("M-30 -36 H30"), 5),
                        Strip(D("M-30 -16 H30"), 5)
                    )
                ),
                Minus(D("M-56 -14 Q-54 54 0 58 Q54 54 56 -14 Q30 -2 28 30 H-28 Q-30 -2 -56 -14Z"), Oval(0, -14, 35, 54))
            ),
            "paw" => Join(
                Oval(0, 20, 30, 25),
                Oval(-38, -6, 12, 16),
                Oval(-14, -32, 12, 17),
                Oval(14, -32, 12, 17),
                Oval(38, -6, 12, 16)
            ),
            "moon" => Minus(Oval(-6, 0, 50), Oval(18, -12, 42)),
            "snake" => Join(
                Strip(D("M-48 46 H20 Q46 46 46 25 Q46 4 20 4 H-16 Q-40 4 -40 -15 Q-40 -34 -14 -34 H14"), 16),
                Minus(Oval(24, -36, 24, 19), Oval(28, -41, 5)),
                Strip(D("M44 -34 H56 L64 -42 M56 -34 L64 -26"), 4)
            ),
            "leaf" => Minus(
                Move(D("M-80 80 C-100 -40 -10 -100 90 -90 C100 20 40 100 -60 70 L-84 96Z"), 0, 0, .58f),
                Strip(D("M-40 40 L30 -30"), 7)
            ),
            "eye" => Join(Minus(D("M-58 0 Q0 -58 58 0 Q0 58 -58 0Z"), Oval(0, 0, 26)), Oval(0, 0, 15)),
            _ => Minus(Poly(5, -60, 42, -20, -44, 6, 4, 24, -20, 60, 42), Strip(D("M-34 20 H30"), 7)),
        };
}
