/*
 * Draws the scenery for day and night, the rack and what belongs to it, and holds the spots on the
 * screen where things stand. The sheets come first, then the sprites added to them, each with a
 * method that draws it. Sceneries are drawn in the coordinates of the whole screen, while rack,
 * pane, bubble and tiles are drawn around a middle of (0, 0) and can be put anywhere. Within a
 * drawing the order is from back to front, since later paper covers earlier.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The red outback, by day and by night, and the rack with the blocks.</summary>
static class Outback
{
    /// <summary>Of the middles of two places in the rack.</summary>
    public const float Gap = 1.68f;

    /// <summary>
    /// The sheets have to stay above the sprites: static fields are set in the order of the text,
    /// and Add would otherwise be called on null.
    /// </summary>
    public static readonly Sheet Day = new("outback by day");
    public static readonly Sheet Night = new("outback by night");
    public static readonly Sheet Rack = new("dancing blocks");

    public static readonly Sprite DayScenery = Day.Add("scenery", DrawDay, area: Sheet.WholeScreen);
    public static readonly Sprite NightScenery = Night.Add("scenery", DrawNight, area: Sheet.WholeScreen);

    /// <summary>
    /// Range(2, 4) is a start and a count, so it gives racks of 2, 3, 4 and 5 places. The rack for
    /// a number of places is therefore found at places - 2: the one for 5 at index 3.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Racks =
    [
        .. Enumerable.Range(2, 4).Select(places => Rack.Add($"rack {places}", c => DrawRack(c, places), lift: 12)),
    ];
    public static readonly Sprite Hollow = Rack.Add("hollow", c => GameParts.Slot(c, 0, 0, 168, 168, "#3B2038"));
    public static readonly Sprite Pane = Rack.Add("pane", DrawPane);
    public static readonly Sprite Bubble = Rack.Add("bubble", DrawBubble, lift: 8);
    /// <summary>
    /// Eight colours, as many as DanceSteps has steps. The colour is part of the sprite's name, so
    /// a colour listed twice would give two sprites one name.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Tiles =
    [
        .. new[]
        {
            Colour.Egg,
            Colour.Marigold,
            Colour.Leaf,
            Colour.Coral,
            Colour.Teal,
            Colour.Lilac,
            Colour.Rose,
            Colour.Moss,
        }.Select(colour => Rack.Add($"tile {colour}", c => DrawTile(c, colour), lift: 8)),
    ];

    /// <summary>Over the scenery, from the first code to the last.</summary>
    public static readonly IReadOnlyList<Rgba> Lights = ["#FFFFFF", "#FFE6CC", "#F2BFB4", "#D9A0B4"];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    /// <summary>
    /// Dancer, Robot and Offstage share the height 752, so that whoever moves between them stays
    /// level on the ground. Board and Below likewise share x = 850, which makes the way between
    /// them straight up and down.
    /// </summary>
    public static readonly Vector2 Dancer = Screen.Spot(600, 752);
    public static readonly Vector2 Robot = Screen.Spot(1290, 752);
    public static readonly Vector2 Offstage = Screen.Spot(2200, 752);
    public static readonly Vector2 Board = Screen.Spot(850, 1084);
    public static readonly Vector2 Below = Screen.Spot(850, 1700);
    public static readonly Vector2 Start = Screen.Spot(1690, 1060);

    static void DrawDay(SKCanvas c)
    {
        Backdrop.Sky(c, "#F5C9A6", "#FBE7C4", 620);
        // The middle is given twice because the rings are drawn in the coordinates of the scenery,
        // not of the sun. Move both together.
        c.Cut(Oval(960, 470, 300), "#FBD79C", 6, (canvas, _) => DrawRings(canvas, 960, 470));
        // The mesas come before the hills, which are laid over their feet.
        DrawMesa(c, 420, 640, 620, 270, "#D9A7A0", 7);
        DrawMesa(c, 1560, 650, 760, 330, "#CF8E84", 9);
        DrawMesa(c, 1130, 660, 320, 120, "#DDA594", 6);
        Backdrop.Hills(c, "#C8644B", 11, 8, Dots("#E08A68", 5, 60, .4f), 640, 610, 640, 622, 640, 604, 640);
        DrawGumTree(c, 170, 710, 1.12f, "#7FA08A", isMirrored: false);
        DrawGumTree(c, 1770, 700, .92f, "#8DAE94", isMirrored: true);
        var sand = Both(Flecks("#D9785A", 120, 6), Dots("#C7624C", 6, 80, .4f));
        Backdrop.Hills(c, "#AF4B3D", 12, 8, sand, 730, 714, 728, 736, 728, 712, 722);
        foreach (var (x, y, size) in new[] { (70f, 790f, .9f), (1860f, 800f, 1f), (950f, 722f, .6f) })
            DrawTuft(c, x, y, size, "#D9B36A");
        Backdrop.LeafCorners(c, "#5E2A3C", "#47213A", "bl br", .6f);
    }

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#343A78", "#8D86C2", 800, Flecks(Colour.Sand, 90, 5, 8));
        // The thread ends at 90, the top edge of the moon: its middle at 370 less its radius of
        // 280. The stars below work theirs out as y - size.
        c.Thread(960, -40, 90);
        c.Cut(Oval(960, 370, 280), "#FBE9C6", 10);
        foreach (
            var (x, y, size) in new[] { (870f, 300f, 50f), (1040f, 250f, 34f), (1080f, 440f, 60f), (930f, 490f, 30f) }
        )
            c.Fill(Oval(x, y, size, size * .84f), "#EBCFA8", .7f);
        foreach (
            var (x, y, size) in new[] { (330f, 230f, 19f), (560f, 130f, 14f), (1400f, 170f, 17f), (1580f, 260f, 16f) }
        )
        {
            c.Thread(x, -40, y - size);
            c.Cut(Star(x, y, size), Colour.Cream, 5);
        }
        Backdrop.Hills(c, "#6E6BAE", 9, 8, null, 620, 560, 600, 640, 610, 570, 600);
        DrawGumTree(c, 170, 720, 1.1f, "#5F74A0", isMirrored: false);
        DrawGumTree(c, 1780, 710, .9f, "#6A7FAC", isMirrored: true);
        var earth = Both(Dots("#D184A2", 6, 54, .5f), Flecks(Colour.Rose, 60, 7));
        // The same heights as the ground by day, 730 to 722, so that Dancer and Robot fit both
        // sceneries. Change them in both.
        Backdrop.Hills(c, "#B9668A", 12, 8, earth, 730, 714, 728, 736, 728, 712, 722);
        foreach (var (x, y, size) in new[] { (70f, 790f, .9f), (1860f, 800f, 1f) })
            DrawTuft(c, x, y, size, "#8D7DC0");
        Backdrop.LeafCorners(c, "#3B2A5E", "#2A2A4C", "bl br", .6f);
    }

    static void DrawRings(SKCanvas c, float x, float y)
    {
        // Four rings, with radii from 62 to 248, which keeps them inside the sun's 300.
        for (var ring = 1; ring < 5; ring++)
            c.Ink(Oval(x, y, ring * 62), Colour.Cream, 5, .55f);
    }

    // Table mountain with its layers; (x, y) is the middle of its foot.
    static void DrawMesa(SKCanvas c, float x, float y, float width, float height, string colour, float lift)
    {
        // Sides and top are shares of width and height, so one outline serves mesas of different
        // sizes. The first by day, 620 wide around x = 420 with its foot at 640 and 270 high, runs
        // from 110 to 730 and reaches up to 370.
        var outline = Poly(
            16,
            $"{x - width * .5f} {y}, {x - width * .42f} {y - height * .5f}, {x - width * .36f} {y - height * .96f}, "
                + $"{x - width * .1f} {y - height}, {x + width * .3f} {y - height * .94f}, "
                + $"{x + width * .38f} {y - height * .44f}, {x + width * .5f} {y}"
        );
        c.Cut(outline, colour, lift, DrawLayers);

        void DrawLayers(SKCanvas canvas, SKRect _)
        {
            for (var layer = 1; layer < 6; layer++)
            {
                // Divides the height by six and leaves out foot and top: a mesa with its foot at
                // 640 and a height of 270 gets layers at 595, 550, 505, 460 and 415.
                var level = y - height * layer / 6;
                // The line reaches a full width to each side, twice as far as the foot does, so
                // that neither end shows within the mesa.
                var line = Line(
                    x - width,
                    level,
                    x - width * .2f,
                    level - 8,
                    x + width * .2f,
                    level + 7,
                    x + width,
                    level
                );
                // Odd layers take the tone -.22 and even ones .3. The thickness goes 11, 15, 7,
                // 11, 15, since the remainder by 3 is taken before the multiplication.
                canvas.Ink(line, Tone(colour, layer % 2 == 0 ? .3f : -.22f), 7 + layer % 3 * 4, .5f);
            }
        }
    }

    static void DrawGumTree(SKCanvas c, float x, float y, float size, string leaf, bool isMirrored)
    {
        // Moves the origin to the foot of the tree until the method returns; the using then ends
        // it, or whatever is drawn next would land in the tree's coordinates. A negative size
        // mirrors the tree.
        using var _ = c.At(x, y, isMirrored ? -size : size);
        const string trunk =
            "M-22 6 Q-6 -120 -34 -250 L-70 -330 L-48 -336 L-14 -276 L16 -372 L36 -366 L12 -240 Q16 -110 28 6 Q4 -2 -22 6Z";
        c.Ground(0, 0, 120);
        c.Cut(D(trunk), Colour.Cream, 7, Flecks(Colour.Kraft, 26, 9));
        c.Cut(Leafy(-96, -360, 96, 52, 8, 3), Tone(leaf, -.16f), 7, Craft.Leaves(Tone(leaf, .25f), 30, .6f));
        c.Cut(Leafy(40, -420, 122, 66, 9, 6), leaf, 8, Craft.Leaves(Tone(leaf, .35f), 32, .6f));
        c.Cut(Leafy(88, -338, 66, 34, 7, 8), Tone(leaf, .12f), 5, Craft.Leaves(Tone(leaf, -.2f), 30, .5f));
    }

    static void DrawTuft(SKCanvas c, float x, float y, float size, string colour)
    {
        using var _ = c.At(x, y, size);
        // Eleven blades, fanned out from the middle. The tip of the middle one is 74 high, those
        // of the outermost 74 - 5 * 7 = 39. Adding 5 before the remainder keeps it from going
        // negative, so the tones repeat as -.1, .04 and .18.
        for (var blade = -5; blade <= 5; blade++)
            c.Cut(
                D(
                    $"M{blade * 5 - 5} 4 Q{blade * 9} -40 {blade * 19} {-74 + Math.Abs(blade) * 7} Q{blade * 12 + 6} -30 {blade * 5 + 5} 4Z"
                ),
                Tone(colour, (blade + 5) % 3 * .14f - .1f),
                3,
                null,
                .4f
            );
    }

    // The blocks that lie ready stand on its upper edge; its places are hollows of their own.
    static void DrawRack(SKCanvas c, int places)
    {
        // Gap is the distance between two middles, so each place takes one Gap, and 70 pixels more
        // leave 35 beyond the places at either end. Hollows laid out by the same Gap then fit.
        var width = places * Gap * Screen.PixelsPerUnit + 70;
        const string wood = "#7A4450";
        // The legs come before the board, which covers their upper 50 pixels, from 60 down to 110.
        // Taking off 24, half their thickness, centres them on their spot.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * width * .42f - 24, 60, 48, 200, 8), Tone(wood, -.3f), 6, Wood(Colour.Ink, 10, .3f, true));
        c.Cut(Box(-width / 2, -112, width, 222, 26), wood, 12, Wood(Colour.Ink, 22, .28f));
        c.Cut(Box(-width / 2 - 16, -126, width + 32, 28, 12), Tone(wood, .2f), 6, Wood(Colour.Ink, 12, .25f));
        foreach (var side in (int[])[-1, 1])
            c.Brad(side * (width / 2 - 22), 84, 8);
    }

    static void DrawPane(SKCanvas c)
    {
        c.Ink(Box(-88, -88, 176, 176, 16), "#E8FFF4", 7, .6f);
        c.Ink(Line(-70, -18, -22, -70), Colour.Cream, 10, .7f);
        c.Ink(Line(-70, 12, 4, -68), Colour.Cream, 5, .6f);
    }

    static void DrawTile(SKCanvas c, string colour)
    {
        // A square of 168, the size of Hollow, with a peg below that is 52 wide and 10 deep.
        var block = Poly(15, -84, -84, 84, -84, 84, 84, 26, 84, 26, 94, -26, 94, -26, 84, -84, 84);
        c.Cut(block, colour, 0, Wood(Tone(colour, -.3f), 16, .25f));
        // Leaves a rim of about 14 of the block's colour around the cream paper.
        c.Cut(Poly(12, -70, -70, 70, -69, 70, 70, -70, 69), Colour.Cream, 3);
        c.Fill(Oval(4, 60, 48, 6), Colour.Ink, .22f, 3);
    }

    // Its tip points down to who speaks.
    static void DrawBubble(SKCanvas c) =>
        c.Cut(Join(Box(-118, -210, 236, 190, 70), Poly(8, -30, -40, 40, -40, -6, 34)), Colour.Cream, 0);
}
