/*
 * Draws a street of shops for a running game, with a parcel as the thing to catch and a scooter to
 * ride on. The only instance, Look, registers the drawings on its sheet, and PutScenery strings
 * roofs, shops and paving into three strips behind one another. LandWithTray's constructor has by
 * then registered the tray's boards and fillings, which draw through BoardPaper and DrawPlate, so
 * those two must not depend on fields that are set here. Each strip repeats its pieces, so a
 * drawing has to fit its own start at the right edge.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Past the shops of a small town, from the bakery's door.</summary>
sealed class ShoppingStreet : LandWithTray
{
    /// <summary>
    /// Five houses at 240 each make exactly 1200, so the gap between the last house and the first
    /// of the next piece is like the others.
    /// </summary>
    const float RoofPiece = 1200;
    const float ShopPiece = 620;
    const float Paving = 480;

    /// <summary>
    /// No two neighbours share a colour, not even the last and the first, which meet where the
    /// piece repeats.
    /// </summary>
    static readonly string[] houses = ["#D5979B", "#C9A0B8", "#DDB08F", "#D5979B", "#C9A0B8"];

    public static readonly ShoppingStreet Look = new();

    readonly Sprite sky;
    readonly Sprite[] roofs;
    readonly Sprite[] shops;
    readonly Sprite[] ground;

    ShoppingStreet()
        : base("run-bakery", 70, 140)
    {
        Scooter = Sheet.Add("scooter", DrawScooter, lift: 8);
        sky = Sheet.Add(
            "sky",
            c => Backdrop.Sky(c, "#F3C6B4", "#FBE7CF", 800, Dots(Colour.Cream, 6, 90, .5f)),
            area: Sheet.WholeScreen
        );
        roofs = [AddGround("roofs", RoofPiece, 700, "#D9A7AE", wave: 30, behind: DrawRoofs)];
        shops =
        [
            AddShop("bakery", "#F2D49B", Colour.Coral, "cake"),
            AddShop("toys", Colour.Egg, Colour.Marigold, "ball"),
            AddShop("flowers", "#EBC3B6", Colour.Teal, "flower"),
        ];
        // The area is 2 wider than the step of the strip, so that neighbouring pieces overlap and
        // no slit opens between them.
        ground = [Sheet.Add("paving", DrawPaving, area: new SKRect(0, 940, Paving + 2, 1200))];
    }

    /// <summary>Of the scooter, where one stands.</summary>
    public static readonly Vector2 Footboard = new(0.5f, 0.62f);

    public Sprite Scooter { get; }

    public override Puppet Runner => Cookie.Baker;

    public override string Speaker => "Ginger";

    public override string Sounds => "Pattern";

    public override void PutScenery(StageObject stage, Track track)
    {
        PutSky(stage, sky);
        stage.Put("Roofs", new Strip(track, roofs, RoofPiece / Screen.PixelsPerUnit, share: 0.15f, order: Far));
        stage.Put("Shops", new Strip(track, shops, ShopPiece / Screen.PixelsPerUnit, share: 0.5f, order: Middle));
        stage.Put("Paving", new Strip(track, ground, Paving / Screen.PixelsPerUnit, share: 1, order: Floor));
    }

    /// <summary>
    /// DrawBoard cuts the plank in this colour and derives the darker hollows and side pieces from
    /// it.
    /// </summary>
    protected override (string, Print) BoardPaper => (Colour.Kraft, Wood(Colour.Bark, 11, .4f));

    /// <summary>A parcel with a bow, and room for a picture.</summary>
    protected override void DrawPlate(SKCanvas c, float radius)
    {
        const string paper = Colour.Teal;
        const string ribbon = Colour.Marigold;
        // From here on all figures are for a radius of 100; a radius of 50 halves them.
        c.Scale(radius / 100);
        c.Cut(Box(-94, -84, 188, 178, 12), paper, 9, Stripes(Tone(paper, .25f), 6, 30, 45, .4f));
        c.Cut(Box(-103, -98, 206, 40, 8), Tone(paper, -.14f), 5);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Move(Faces.Feather(64, 22), 0, -96, 1, 180 + side * 62), ribbon, 5);
        // The knot comes after both loops and hides where they meet, near 0, -96.
        c.Cut(Oval(0, -98, 14), Tone(ribbon, -.2f), 3);
        // A white cloud must be seen on it, too.
        c.Cut(Scallop(0, 16, 72, 14, .04f), Colour.Egg, 4);
    }

    /// <summary>Crates, one on the other.</summary>
    protected override void DrawStand(SKCanvas c, float height)
    {
        const float crate = 70;
        c.Ground(0, 0, 210);
        // A crate is added for each 70 begun: a height of 70 gives one, 140 gives two, but 150
        // would give three and a stack of 210. Heights should therefore be multiples of 70.
        for (var y = 0f; y < height; y += crate)
        {
            // Only the lowest crate stands in the middle; those above are 8 to the right, so that
            // the stack looks piled by hand.
            var lean = y > 0 ? 8 : 0;
            c.Cut(Box(lean - 92, -y - crate, 184, crate - 2, 5), Colour.Kraft, 8, Wood(Colour.Bark, 10, .4f));
            foreach (var x in new[] { -80, 66 })
                c.Cut(Box(lean + x, -y - crate, 15, crate - 2, 3), Tone(Colour.Bark, .2f), 3);
        }
    }

    /// <summary>A sack of flour has fallen over.</summary>
    protected override void DrawHurdle(SKCanvas c)
    {
        c.Ground(0, 0, 230);
        c.Cut(
            Blob(-104, -12, -96, -74, -30, -92, 50, -84, 92, -50, 84, -6, 0, 0),
            "#EBDDC4",
            8,
            Check(Colour.Kraft, 12, .2f)
        );
        c.Cut(D("M80 -64 L128 -92 L132 -20 L82 -16 Q98 -40 80 -64Z"), "#DCCBAE", 5);
        // The band runs along x 84, where the sack and its open end overlap, and hides the seam.
        // It has to come after both.
        c.Cut(Strip(D("M84 -70 Q100 -40 84 -10"), 11), Colour.Coral, 3);
        c.Cut(GameParts.SymbolShape("heart", -14, -46, 22), Colour.Coral, 2);
    }

    /// <summary>
    /// The area is wider than the step by 10 on the left and 30 on the right, and it ends at 980,
    /// so the wall's lower end at 1020 is cut off.
    /// </summary>
    Sprite AddShop(string name, string wall, string awning, string ware) =>
        Sheet.Add(name, c => DrawShop(c, wall, awning, ware), area: new SKRect(-10, 330, ShopPiece + 30, 980));

    // 480 × 330.
    static void DrawScooter(SKCanvas c)
    {
        c.Ground(0, 0, 460);
        foreach (var x in new[] { -150, 170 })
        {
            c.Cut(Oval(x, -44, 46), Colour.Ink, 7);
            c.Cut(Oval(x, -44, 25), Colour.Cream, 3);
            c.Brad(x, -44, 7);
        }
        // Between -30 and 110 the outline drops to a flat floor at -92. Footboard gives the place
        // to stand in units, so a change of this shape may need one there.
        c.Cut(D("M-230 -64 Q-226 -170 -90 -170 Q-40 -166 -30 -92 H110 Q130 -92 136 -64 Z"), Colour.Coral, 9);
        c.Cut(D("M104 -70 Q126 -200 112 -306 L140 -310 Q176 -190 196 -84 Q160 -112 104 -70Z"), Colour.Coral, 8);
        c.Cut(Strip(D("M76 -300 Q120 -322 168 -304"), 15), Colour.Plum, 5);
        c.Cut(Oval(152, -262, 22), Colour.Marigold, 5);
        c.Cut(Box(-216, -192, 176, 26, 12), Colour.Plum, 6);
        c.Cut(GameParts.SymbolShape("heart", -128, -116, 28), Colour.Cream, 3);
    }

    static void DrawRoofs(SKCanvas c)
    {
        foreach (var (i, wall) in houses.Index())
        {
            // The remainder mixes the heights: i * 2 % 5 runs 0, 2, 4, 1, 3, which gives 220, 300,
            // 380, 260 and 340. Neighbours thus always differ, also across the seam.
            var (x, height) = (130 + i * 240, 220 + i * 2 % 5 * 40);
            Props.House(c, x, 740, 170, height, wall, Tone(wall, -.16f));
        }
    }

    static void DrawShop(SKCanvas c, string wall, string awning, string ware)
    {
        c.Cut(Box(20, 380, 560, 640, 8), wall, 9, Prints.Bricks(Tone(wall, -.1f), 90, 44, .35f));
        c.Cut(Box(0, 360, 600, 44, 10), Tone(wall, -.3f), 7);
        // Behind glass, so that it is paler than the parcels that count.
        using (c.InHole(Box(60, 600, 300, 230, 10), "#FBEFD2", 10))
        {
            c.Sticker(ware, 210, 740, 150, 0, 4);
            c.Fill(Box(60, 600, 300, 230, 0), "#FBEFD2", .6f);
        }
        // Drawn once the hole is closed, as the sill reaches from 48 to 372 and so past the window
        // on both sides.
        c.Cut(Box(48, 824, 324, 22, 5), Colour.Bark, 6);
        c.Cut(Box(420, 590, 124, 400, 10), Tone(awning, -.2f), 6);
        c.Hole(Box(440, 614, 84, 130, 8), "#FBEFD2", 6);
        c.Cut(Oval(442, 800, 9), Colour.Marigold, 2);
        // Joined before cutting, so that awning and lace share one edge and their stripes run
        // through.
        c.Cut(
            Join(Box(30, 500, 540, 64, 4), Backdrop.LaceEdge(30, 570, 560, 30)),
            awning,
            10,
            Stripes(Colour.Cream, 30, 60, 0, .85f)
        );
    }

    static void DrawPaving(SKCanvas c)
    {
        // Reaches 60 past the piece on both sides, so that its cut ends stay out of the picture.
        c.Cut(Box(-60, 1010, Paving + 120, 300, 0), "#A88FA8", 8, null, 0, 0);
        // Four stones of 120 fill the 480 of a piece. The second row is shifted by 60, so its
        // stone from 425 to 535 is cut by the seam and goes on in the next piece as the one from
        // -55 to 55; hence the start at -1.
        for (var row = 0; row < 2; row++)
        for (var stone = -1; stone < 5; stone++)
            c.Cut(
                Box(stone * 120 + row * 60 + 5, 1046 + row * 80, 110, 70, 18),
                row == 0 ? "#B9A2B8" : "#B09AB0",
                3,
                null,
                0,
                0
            );
        c.Cut(Box(-60, 966, Paving + 120, 64, 2), "#D8C3C6", 8, null, 0, 0);
        // One joint in each piece, so a kerbstone is 480 long and spans the seam.
        c.Cut(Box(Paving / 2, 972, 4, 52, 0), "#A88FA8", 0, null, 0, 0);
    }
}
