/*
 * Draws the pirate beach of the run and lays out its scenery. The private constructor runs once,
 * for the static Look: Land's constructor hands plate, stands and hurdle to the sheet through the
 * overrides here, then the body adds chests, coin, cannon, ship and the pieces of sea, dunes and
 * beach. PutScenery sets the pieces moving as strips over a sky that already holds the water.
 * Chests, cannon and ship are public sprites that PutScenery does not place; whoever uses them
 * puts them on the stage.
 */
using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Along the beach of a treasure island.</summary>
sealed class Island : LandWithTray
{
    /// <summary>
    /// Longer than the sprites of the sea, which are 760 pixels wide, so 840 pixels of open water
    /// lie between one and the next.
    /// </summary>
    const float SeaPiece = 1600;
    const float DunePiece = 900;
    const float BeachPiece = 1080;

    /// <summary>
    /// Must stand above Look. Static fields are set in the order of the text, and the constructor
    /// that Look calls already reads this one; further down it would still be null, and the dunes
    /// would silently lose their print.
    /// </summary>
    static readonly Print crumbs = Flecks(Colour.Kraft, 40, 5);

    public static readonly Island Look = new();

    /// <summary>On the water. No palm hides who is on board.</summary>
    public const int AtSea = Middle + 1;

    /// <summary>From the foot of the cannon to its mouth.</summary>
    public static readonly Vector2 Muzzle = new(1.05f, 1.75f);

    readonly Sprite sky;
    readonly Sprite[] sea;
    readonly Sprite[] palms;
    readonly Sprite[] sand;

    /// <summary>
    /// The heights 98 and 192 fit one and two barrels of DrawStand.
    /// </summary>
    Island()
        : base("run-island", 98, 192)
    {
        ClosedChest = Sheet.Add("closed chest", c => DrawChest(c, isOpen: false), lift: 8);
        OpenChest = Sheet.Add("open chest", c => DrawChest(c, isOpen: true), lift: 8);
        Coin = Sheet.Add("coin", DrawCoin, lift: 6);
        Cannon = Sheet.Add("cannon", DrawCannon, lift: 8);
        Ship = Sheet.Add("his ship", c => ChoirParts.Ship(c, 0, 0, 1), lift: 5);
        sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
        // These hold no water of their own. The waves are part of the sky, and ship and rocks
        // glide over them.
        sea =
        [
            Sheet.Add("ship", c => ChoirParts.Ship(c, 360, 756, .8f), area: new SKRect(0, 330, 760, 790)),
            Sheet.Add("rocks", DrawRocks, area: new SKRect(0, 500, 760, 790)),
        ];
        // Both pieces keep the same top and the default wave of 12, so each begins and ends at 850
        // + 12 = 862 and they join in any order. The palms have their feet at 880 or 890, hidden
        // by the sand.
        palms =
        [
            AddGround("palm", DunePiece, 850, "#EBC98A", crumbs, behind: c => ChoirParts.Palm(c, 300, 880, .76f)),
            AddGround("two palms", DunePiece, 850, "#EBC98A", crumbs, behind: DrawTwoPalms),
        ];
        sand =
        [
            AddGround("sand", BeachPiece, 968, "#F6D79A", Flecks(Colour.Kraft, 60, 5)),
            AddGround("shells", BeachPiece, 968, "#F6D79A", DrawShells),
        ];
    }

    public Sprite ClosedChest { get; }

    public Sprite OpenChest { get; }

    public Sprite Coin { get; }

    public Sprite Cannon { get; }

    public Sprite Ship { get; }

    public override Puppet Runner => Cookie.Captain;

    public override string Speaker => "Captain Crumb";

    public override string Sounds => "Pirate";

    /// <summary>
    /// From sea to sand the share rises from 0.12 to 1, so the water seems far away. Each length
    /// has to be the one its pieces were made for.
    /// </summary>
    public override void PutScenery(StageObject stage, Track track)
    {
        PutSky(stage, sky);
        stage.Put("Sea", new Strip(track, sea, SeaPiece / Screen.PixelsPerUnit, share: 0.12f, order: Far));
        stage.Put("Palms", new Strip(track, palms, DunePiece / Screen.PixelsPerUnit, share: 0.45f, order: Middle));
        stage.Put("Sand", new Strip(track, sand, BeachPiece / Screen.PixelsPerUnit, share: 1, order: Floor));
        PutLeaves(stage, track);
    }

    protected override (string, Print) BoardPaper => (Colour.Bark, Wood(Colour.Ink, 11, .3f));

    protected override void DrawPlate(SKCanvas c, float radius) => DrawGoldenDisc(c, radius);

    /// <summary>One barrel on the other.</summary>
    protected override void DrawStand(SKCanvas c, float height)
    {
        const float barrel = 94;
        c.Ground(0, 0, 190);
        // Half a barrel is taken off so that a few spare pixels do not call for one more. With 98
        // the limit is 51 and only y = 0 passes; with 192 it is 145, and 0 and 94 pass. A barrel
        // is 108 high, at .9 about 97, so the upper one overlaps the lower by some 3 pixels.
        for (var y = 0f; y < height - barrel / 2; y += barrel)
            using (c.At(0, -y, .9f))
                DrawBarrel(c);
    }

    static void DrawBarrel(SKCanvas c)
    {
        var staves = Both(Wood(Colour.Bark, 8, .3f, true), Stripes(Colour.Bark, 3, 32, 0, .4f));
        c.Cut(D("M-78 -108 Q-104 -54 -78 0 Q0 14 78 0 Q104 -54 78 -108 Q0 -94 -78 -108Z"), Colour.Kraft, 8, staves);
        foreach (var y in new[] { -88, -20 })
            c.Cut(Strip(D($"M-88 {y} Q0 {y + 16} 88 {y}"), 12), Colour.Plum, 2);
    }

    /// <summary>Cannon balls.</summary>
    protected override void DrawHurdle(SKCanvas c)
    {
        c.Ground(0, 0, 200);
        // The lower row comes first, so that the upper balls lie over it, in its gaps. The pile
        // ends at 81 + 32 = 113 pixels, under the 150 allowed for a hurdle.
        foreach (var (x, y) in new[] { (-62, -31), (0, -31), (62, -31), (-31, -81), (31, -81) })
        {
            c.Cut(Oval(x, y, 32), Colour.Ink, 6, Dots(Colour.Plum, 3, 22, .6f));
            c.Fill(Oval(x - 11, y - 12, 8, 6), Colour.Lilac, .7f);
        }
    }

    static void DrawSky(SKCanvas c)
    {
        // Painted from far to near: the wave at 800 covers the lower part of the one at 730.
        Backdrop.Sky(c, "#8ED0C4", "#CDEBDD", 760, Stripes("#7FC3B7", 46, 130, 0, .22f));
        c.Cut(Oval(1420, 300, 92), "#FBE3A6", 6);
        Backdrop.WaveEdge(c, 730, "#4FA6B4", print: Prints.Ripples(Colour.Cream, 60, .35f));
        Backdrop.WaveEdge(c, 800, "#3B8FA4", 220, 12, 70, print: Prints.Ripples(Colour.Cream, 70, .3f));
    }

    // 340 × 320.
    static void DrawChest(SKCanvas c, bool isOpen)
    {
        c.Ground(0, 0, 320);
        var lid = isOpen ? -250 : -164;
        // The open lid and the coins have to be drawn before the front of the chest, which then
        // hides their lower parts.
        if (isOpen)
        {
            c.Cut(Box(-150, -296, 300, 150, 60), Tone(Colour.Bark, -.3f), 7);
            c.Cut(Box(-126, -270, 252, 150, 46), Colour.Ink, 2);
            // Seven coins from -108 to 108. Odd ones lie 18 higher, at -168 instead of -150, which
            // makes a heap of the row.
            for (var i = 0; i < 7; i++)
                c.Cut(Oval(-108 + i * 36, -150 - i % 2 * 18, 30), Colour.Marigold, 3, null, .3f);
        }
        else
            c.Cut(D("M-152 -150 Q-152 -250 0 -252 Q152 -250 152 -150Z"), Colour.Kraft, 8, Wood(Colour.Bark, 12, .4f));
        c.Cut(Box(-152, -154, 304, 154, 10), Colour.Kraft, 8, Wood(Colour.Bark, 12, .4f));
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(side * 112 - 15, -154, 30, 154, 4), Colour.Plum, 4);
        c.Cut(Box(-158, -164, 316, 26, 6), Colour.Plum, 5);
        if (!isOpen)
            c.Cut(GameParts.SymbolShape("heart", 0, lid + 20, 36), Colour.Marigold, 5);
    }

    // 330 × 260. It aims at the ships.
    static void DrawCannon(SKCanvas c)
    {
        // In degrees, negative to point upwards. Muzzle is a number of its own, so it has to be
        // adjusted by hand when this angle, the pivot at -112 or the length of the barrel changes.
        const float aim = -42;
        c.Ground(-20, 0, 250);
        c.Cut(D("M-150 -6 L-20 -110 H60 L96 -6Z"), Colour.Kraft, 7, Wood(Colour.Bark, 10, .4f));
        c.Cut(
            Move(D("M-96 -52 Q-134 0 -96 52 L146 44 V-44Z"), 0, -112, 1, aim),
            Colour.Ink,
            9,
            Dots(Colour.Plum, 4, 30, .5f)
        );
        // The bands turn about the same pivot by the same angle as the barrel, or they would slip
        // off it. The last one runs from 136 to 164, past the barrel's end at 146, and forms the
        // mouth.
        foreach (var (x, width, height) in new[] { (-66, 22, 118), (30, 18, 106), (136, 28, 112) })
            c.Cut(Move(Box(x, -height / 2, width, height, 7), 0, -112, 1, aim), Colour.Marigold, 4);
        c.Cut(Oval(-20, -58, 58), Colour.Coral, 8);
        c.Cut(Oval(-20, -58, 36), Colour.Cream, 3);
        c.Brad(-20, -58, 9);
    }

    /// <summary>
    /// The feet at 770 and 776 must stay above 790, where the area of this sprite ends.
    /// </summary>
    static void DrawRocks(SKCanvas c)
    {
        c.Cut(
            Blob(140, 770, 170, 640, 250, 560, 330, 610, 400, 600, 470, 690, 500, 770),
            "#8B7A96",
            7,
            Flecks("#6E5E7A", 30, 8)
        );
        c.Cut(Blob(380, 776, 420, 690, 500, 660, 570, 710, 600, 776), "#A594AE", 6, Flecks("#6E5E7A", 20, 7));
    }

    static void DrawTwoPalms(SKCanvas c)
    {
        ChoirParts.Palm(c, 560, 880, .6f, -1);
        ChoirParts.Palm(c, 420, 890, .48f);
    }

    /// <summary>
    /// Used as a print, so it gets the area of the ground. Shells and starfish lie well below the
    /// edge, which comes down to 980 at most, and away from both ends of the piece, where they
    /// would be cut.
    /// </summary>
    static void DrawShells(SKCanvas c, SKRect area)
    {
        Flecks(Colour.Kraft, 60, 5, 9)(c, area);
        foreach (var (x, y, colour) in new[] { (260, 1080, Colour.Rose), (720, 1130, Colour.Lilac) })
            c.Cut(Scallop(x, y, 26, 7, .14f), colour, 3, Stripes(Colour.Cream, 4, 12, 0, .6f));
        c.Cut(Star(480, 1150, 32, 5, .5f, -70, 8), Colour.Coral, 3, Dots(Colour.Cream, 2.5f, 11, .7f));
    }
}
