/*
 * Draws the kitchen look of the run, a worktop with a wall behind it, and lays out its scenery.
 * The private constructor runs once, for the static Look: Land's constructor hands plate, stands
 * and hurdle to the sheet through the overrides here, then the body adds the wall, tiles,
 * furniture and cupboards. PutScenery places the wall as a still backdrop and the rest as three
 * strips. Tiles and furniture move as one, while the cupboards, whose top is the worktop, go by
 * faster as the ground.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Along the worktop of a kitchen.</summary>
sealed class Kitchen : LandWithTray
{
    /// <summary>
    /// In units, while Cupboard is in pixels. So this one goes to the strips as it is and is
    /// multiplied for the area of the tiles, and Cupboard is divided for its strip.
    /// </summary>
    const float WallPiece = 7;
    const float Cupboard = 390;
    const string Tin = "#8E86A4";
    const string Dough = "#C98B4E";

    public static readonly Kitchen Look = new();

    readonly Sprite wall;
    readonly Sprite[] tiles;
    readonly Sprite[] furniture;
    readonly Sprite[] cupboards;

    /// <summary>
    /// Three stands, where each height is passed to DrawStand and also read by TopOf. They must
    /// stay in rising order.
    /// </summary>
    Kitchen()
        : base("run-kitchen", 36, 90, 140)
    {
        wall = Sheet.Add("wall", c => Backdrop.Sky(c, "#F9E9CB", "#F4D9AE", 1000), area: Sheet.WholeScreen);
        // Each of these is drawn near the left end of its piece and is narrower than it, so bare
        // wall remains before the next.
        furniture =
        [
            Sheet.Add("window", DrawWindow, area: new SKRect(-20, 280, 560, 720)),
            Sheet.Add("shelf", DrawShelf, area: new SKRect(-20, 300, 560, 700)),
            Sheet.Add("pans", DrawPans, area: new SKRect(-20, 300, 560, 720)),
            Sheet.Add("clock", DrawClock, area: new SKRect(-20, 260, 560, 720)),
        ];
        // The 2 extra pixels overlap the next piece, so that no gap shines through at the joint.
        // The cupboards do the same.
        tiles = [Sheet.Add("tiles", DrawTiles, area: new SKRect(0, 700, WallPiece * Screen.PixelsPerUnit + 2, 1000))];
        cupboards =
        [
            Sheet.Add("drawers", c => DrawCupboard(c, DrawDrawers), area: new SKRect(0, 940, Cupboard + 2, 1200)),
            Sheet.Add("oven", c => DrawCupboard(c, DrawOven), area: new SKRect(0, 940, Cupboard + 2, 1200)),
            Sheet.Add("door", c => DrawCupboard(c, DrawDoor), area: new SKRect(0, 940, Cupboard + 2, 1200)),
        ];
    }

    public override Puppet Runner => Cookie.Ginger;

    public override string Speaker => "Ginger";

    public override string Sounds => "Base";

    /// <summary>
    /// Tiles and furniture have the same length and share, so the furniture keeps its place on the
    /// wall. The tiles are one order lower because the lower ends of the furniture hang in front of
    /// them.
    /// </summary>
    public override void PutScenery(StageObject stage, Track track)
    {
        PutSky(stage, wall);
        stage.Put("Tiles", new Strip(track, tiles, WallPiece, share: 0.4f, order: Middle - 1));
        stage.Put("Furniture", new Strip(track, furniture, WallPiece, share: 0.4f, order: Middle));
        stage.Put("Cupboards", new Strip(track, cupboards, Cupboard / Screen.PixelsPerUnit, share: 1, order: Floor));
    }

    protected override (string, Print) BoardPaper => (Tin, Stripes(Tone(Tin, .2f), 5, 40, 45, .25f));

    /// <summary>
    /// DrawDisc covers the dough out to .86 of the radius, so only the scalloped rim shows it. The
    /// flecks grow with the radius too.
    /// </summary>
    protected override void DrawPlate(SKCanvas c, float radius) =>
        DrawDisc(c, radius, Scallop(0, 0, radius, 15, .05f), Dough, Flecks(Tone(Dough, -.25f), 26, radius * .07f));

    /// <summary>A cake stand.</summary>
    protected override void DrawStand(SKCanvas c, float height)
    {
        const float width = 190;
        c.Ground(0, 0, width);
        // The stem goes from .4 of the height up to 20 pixels below the top. That needs a height
        // of more than about 33: with 36 it still rises, from -14.4 to -16.
        var foot =
            $"M{-width * .26f} 0 Q-10 -10 -10 {-height * .4f} V{-height + 20} H10 V{-height * .4f} Q10 -10 {width * .26f} 0Z";
        c.Cut(D(foot), Colour.Cream, 7);
        // Lace and plate come after the foot and hide the end of the stem. The lace hangs from
        // just under the plate.
        var lace = Join(
            Box(-width / 2, -height, width, 16, 2),
            Backdrop.LaceEdge(-width / 2, width / 2, 14 - height, width / 16)
        );
        c.Cut(lace, Tone(Colour.Rose, .2f), 6);
        c.Cut(Box(-width / 2 - 6, -height - 10, width + 12, 18, 8), Colour.Cream, 4);
    }

    /// <summary>A rolling pin.</summary>
    protected override void DrawHurdle(SKCanvas c)
    {
        // Applies to all that follows, so the roll of 70 pixels ends up 63 high.
        c.Scale(.9f);
        c.Ground(0, 0, 220);
        // The handles go 14 pixels under the roll, from 98 to its end at 112, and are drawn first
        // so that it covers their inner ends.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(side * 133 - 35, -48, 70, 30, 14), Colour.Coral, 5);
        c.Cut(Box(-112, -70, 224, 70, 26), "#E3B777", 8, Wood(Colour.Bark, 10, .35f));
        c.Fill(Box(-92, -62, 184, 9, 4), Colour.Cream, .5f);
    }

    // Behind the worktop.
    static void DrawTiles(SKCanvas c)
    {
        // Comes to 7 × 120 / 8 = 105, so eight columns fill 840 pixels. The column must go into a
        // piece a whole number of times, or the joints of the tiles break at its end.
        const float side = WallPiece * 120 / 8;
        c.Cut(Box(-60, 724, 1000, 320, 0), Tone(Colour.Egg, .5f), 3);
        // One column more on either side than the eight of a piece, so that the pattern runs on
        // over both ends.
        for (var row = 0; row < 3; row++)
        for (var column = -1; column < 9; column++)
        {
            // Repeats every eight columns, so column 8 looks like column 0 of the next piece. The
            // 3 shifts it from row to row: dark are columns 1 and 4, then 1 and 6, then 3 and 6.
            // Adding 8 keeps the remainder from being negative in column -1.
            var isDark = (column + 8 + row * 3) % 8 is 1 or 4;
            c.Cut(
                Box(column * side + 4, 738 + row * side, side - 8, side - 8, 9),
                Tone(Colour.Egg, isDark ? .12f : .34f),
                1.5f
            );
        }
        c.Cut(Box(-60, 708, 1000, 24, 0), Tone(Colour.Coral, .25f), 5, Check(Colour.Cream, 24, .5f));
    }

    // A mouse lives in it.
    static void DrawClock(SKCanvas c)
    {
        c.Cut(Poly(14, 260, 282, 400, 392, 380, 420, 140, 420, 120, 392), Colour.Coral, 9, Wood(Colour.Plum, 9, .25f));
        c.Cut(Box(160, 404, 200, 210, 16), Colour.Kraft, 8, Wood(Colour.Bark, 8, .4f, true));
        c.Cut(Oval(260, 506, 78), Colour.Cream, 5);
        // .5236 is a twelfth of a full turn in radians. Sine goes to x and minus cosine to y, as y
        // grows downwards: hour 0 lies at the top, at (260, 444), and hour 3 on the right, at
        // (322, 506).
        for (var hour = 0; hour < 12; hour++)
            c.Cut(Oval(260 + 62 * MathF.Sin(hour * .5236f), 506 - 62 * MathF.Cos(hour * .5236f), 6), Colour.Teal, 1);
        c.Cut(Strip(Line(260, 506, 260, 462), 9), Colour.Plum, 2);
        c.Cut(Strip(Line(260, 506, 292, 524), 9), Colour.Plum, 2);
        c.Hole(Oval(260, 366, 34), "#5B3044", 7);
        // Ears, head, eyes and nose, each laid over the one before. The hole has to be there
        // first.
        foreach (var ear in new[] { -1, 1 })
            c.Cut(Oval(260 + ear * 16, 352, 11), Colour.Rose, 2);
        c.Cut(Oval(260, 372, 22, 19), "#A79FB8", 3);
        foreach (var eye in new[] { -1, 1 })
            Faces.Eye(c, 260 + eye * 9, 368, 4.5f, "open");
        c.Cut(Oval(260, 378, 4), Colour.Rose, 1);
        // The weight is drawn after its cord and starts 10 pixels above the cord's end, so the two
        // hang together.
        foreach (var (x, length) in new[] { (226, 34), (294, 58) })
        {
            c.Cut(Strip(Line(x, 612, x, 616 + length), 4), Colour.Kraft, 3);
            c.Cut(Oval(x, 628 + length, 13, 22), Colour.Bark, 5, Stripes(Colour.Kraft, 3, 10, 90, .6f));
        }
    }

    static void DrawWindow(SKCanvas c)
    {
        c.Cut(Box(60, 330, 400, 350, 14), Colour.Cream, 9);
        // The garden reaches past the hole on both sides, 60 to 460 against 84 to 436, so that its
        // own edges are not seen. The bar of the window comes afterwards, in front of it.
        using (c.InHole(Box(84, 354, 352, 302, 8), "#BFE0D2", 12))
            DrawGarden(c);
        c.Cut(Box(252, 348, 16, 314, 3), Colour.Cream, 4);
        // Mirrored about x = 260, the middle of the window.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D($"M{260 + side * 214} 318 H{260 + side * 70} Q{260 + side * 100} 470 {260 + side * 208} 560Z"),
                Colour.Coral,
                9,
                Check(Colour.Cream, 34, .4f)
            );
        c.Cut(Box(20, 302, 480, 24, 10), Colour.Bark, 7);
        c.Cut(Box(30, 668, 460, 28, 7), Colour.Kraft, 9, Wood(Colour.Bark, 8, .4f));
        // Last, as the pie stands before the window. Its foot is at y = 0, which lands on the sill
        // at 670.
        using (c.At(156, 670, .86f))
            DrawPie(c);
    }

    static void DrawGarden(SKCanvas c)
    {
        var hill = Blob(60, 580, 170, 540, 300, 570, 460, 530, 460, 700, 60, 700);
        c.Cut(hill, Colour.Leaf, 6, Leaves(Colour.Moss, 34, .4f));
        c.Cut(Oval(316, 474, 34), Colour.Marigold, 5);
    }

    static void DrawPie(SKCanvas c)
    {
        var tin = Tone(Colour.Teal, .3f);
        // The crust reaches down to -40 and the tin, drawn over it, begins at -44, so no gap opens
        // between them.
        c.Cut(D("M-84 -40 Q-60 -96 0 -98 Q60 -96 84 -40Z"), "#E0A35C", 5, Stripes("#C4823F", 8, 24, 45, .6f));
        c.Cut(Poly(6, -92, -44, 92, -44, 70, 0, -70, 0), Colour.Teal, 6, Stripes(tin, 6, 22, 0, .5f));
        c.Cut(Strip(D("M0 -104 C-18 -130 18 -146 0 -174"), 9), Colour.Cream, 3);
    }

    static void DrawShelf(SKCanvas c)
    {
        c.Cut(Box(40, 500, 430, 30, 6), Colour.Bark, 10, Wood(Colour.Ink, 8, .35f));
        foreach (var x in new[] { 100, 390 })
            c.Cut(D($"M{x} 528 h22 v66 q-4 -46 -22 -66Z"), Tone(Colour.Bark, -.2f), 5);
        DrawJar(c, 110, .98f, "#8A5A3C", Colour.Coral, Flecks("#6B4730", 40, 8));
        DrawJar(c, 246, 1.14f, Colour.Marigold, Colour.Plum, Dots(Tone(Colour.Marigold, .4f), 7, 22, .8f));
        DrawJar(c, 380, .9f, Colour.Leaf, Colour.Coral, Flecks(Colour.Moss, 40, 8, 5));
    }

    /// <summary>
    /// The origin is the middle of the jar's foot, at 500 on the top of the shelf. Scaling leaves
    /// that point where it is, so a jar of any size stands on the board.
    /// </summary>
    static void DrawJar(SKCanvas c, float x, float size, string fill, string lid, Print print)
    {
        using var _ = c.At(x, 500, size);
        c.Cut(D("M-54 0 V-104 Q-54 -126 -38 -130 H38 Q54 -126 54 -104 V0Z"), "#E9E6DC", 6);
        c.Cut(D("M-44 -8 V-86 Q0 -96 44 -86 V-8Z"), fill, 2, print);
        c.Cut(Box(-46, -154, 92, 28, 8), lid, 4, Check(Colour.Cream, 15, .4f));
        c.Fill(Box(-40, -112, 9, 80, 4), Colour.Cream, .6f);
    }

    static void DrawPans(SKCanvas c)
    {
        c.Cut(Box(30, 340, 460, 20, 8), Colour.Teal, 6);
        foreach (
            var (x, size, colour) in new[] { (110, 76, Colour.Egg), (266, 62, Colour.Marigold), (404, 70, Colour.Plum) }
        )
        {
            c.Cut(Strip(Line(x, 356, x, 480), 16), Colour.Bark, 5);
            // The centre lies one radius below 480, so a pan of any size has its upper edge where
            // the handle ends. With 76 the centre is at 556 and the lower edge at 632.
            c.Cut(Oval(x, 480 + size, size), Tone(colour, -.12f), 8);
            c.Cut(Oval(x - 4, 476 + size, size * .78f), colour, 3, Dots(Tone(colour, .3f), 5, 28, .4f));
        }
    }

    /// <summary>
    /// Body, front and worktop are laid on in this order, the worktop last so that it juts out over
    /// the front. A front has to stay between 0 and Cupboard, and below the worktop, which ends at
    /// 1026.
    /// </summary>
    static void DrawCupboard(SKCanvas c, Action<SKCanvas> front)
    {
        // It reaches beyond both sides of what is kept, so that no edge shows between two of them.
        c.Cut(Box(-60, 980, Cupboard + 120, 300, 0), "#B5503F", 14, null, 0, 0);
        front(c);
        c.Cut(Box(-60, 964, Cupboard + 120, 62, 6), Colour.Kraft, 9, Wood(Colour.Bark, 10, .4f), 0, 0);
    }

    /// <summary>
    /// The handles run from 155 to 235, centred on 195, half of Cupboard.
    /// </summary>
    static void DrawDrawers(SKCanvas c)
    {
        c.Cut(Box(30, 1060, 330, 74, 12), "#C4604C", 5);
        c.Cut(Box(30, 1146, 330, 90, 12), "#C4604C", 5);
        c.Cut(Strip(D("M155 1096 h80"), 15), Colour.Marigold, 5);
        c.Cut(Strip(D("M155 1180 h80"), 15), Colour.Marigold, 5);
    }

    static void DrawDoor(SKCanvas c)
    {
        c.Cut(Box(30, 1060, 330, 180, 14), "#C4604C", 5);
        c.Cut(GameParts.SymbolShape("heart", 195, 1134, 34), Colour.Rose, 3);
    }

    static void DrawOven(SKCanvas c)
    {
        c.Cut(Box(30, 1050, 330, 190, 14), Colour.Cream, 5);
        foreach (var x in new[] { 90, 150, 240, 300 })
            c.Cut(Oval(x, 1078, 13), Colour.Teal, 3);
        // Stays in force to the end of the method, so whatever is drawn after it belongs inside
        // the oven.
        using var _ = c.InHole(Box(64, 1110, 262, 110, 12), "#5B3044", 9);
        // The centre lies 20 pixels below the hole, which ends at 1220, so only the upper part of
        // the glow shows, like embers at the bottom.
        c.Fill(Oval(195, 1240, 150, 60), Colour.Marigold, .5f, 12);
    }
}
