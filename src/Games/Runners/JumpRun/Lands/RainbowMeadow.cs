/*
 * Draws the rainbow scenery of a running game on one sprite sheet and lays it out in layers around
 * the track. The only instance, Look, registers its drawings in the constructor, and PutScenery
 * later strings the hill, bush and ground pieces into strips. The rainbow's measures are shared:
 * DrawSky paints it from the same constants from which OnRainbow works out the points that Top and
 * Slide give to a game. Drawing methods count in pixels with y pointing down, whereas Patch, Rim
 * and those points are in units with y pointing up.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Over the hills, towards the end of a rainbow.</summary>
sealed class RainbowMeadow : LandWithCart
{
    /// <summary>
    /// Used twice: for the width of each piece as it is added and, divided by PixelsPerUnit, for
    /// the step of the strip. Both hills therefore have to be equally wide.
    /// </summary>
    const float HillPiece = 1320;
    const float MeadowPiece = 1080;

    // Of the rainbow, in pixels.
    const float Band = 58;
    /// <summary>
    /// Width and Height are radii of the outermost band, so the rainbow reaches from 1120 - 860 =
    /// 260 to 1980 across, and up to 940 - 800 = 140.
    /// </summary>
    const float Width = 860;
    const float Height = 800;
    static readonly Vector2 middle = new(1120, 940);

    /// <summary>
    /// From the outside in. Static fields are set in the order of the text, so this has to stay
    /// above Look, whose constructor hands over a drawing that reads it.
    /// </summary>
    static readonly string[] bands = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Teal, Colour.Lilac];

    public static readonly RainbowMeadow Look = new();

    readonly Sprite sky;
    readonly Sprite[] hills;
    readonly Sprite[] bushes;
    readonly Sprite[] ground;

    RainbowMeadow()
        : base("run-rainbow", 96, 130, 170)
    {
        Coin = Sheet.Add("coin", DrawCoin, lift: 6);
        Hat = Sheet.Add("hat", Clover.DrawHat, lift: 6);
        sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
        hills =
        [
            AddGround("cottage", HillPiece, 740, "#A6CBA0", Leaves("#8DB78A", 60, .5f), 44, DrawCottage),
            AddGround("stones", HillPiece, 740, "#A6CBA0", Leaves("#8DB78A", 60, .5f), 44, DrawStones),
        ];
        bushes =
        [
            AddGround("bushes", MeadowPiece, 866, "#74AE6C", Leaves(Colour.Leaf, 50, .4f), 14, DrawBushes),
            AddGround("toadstools", MeadowPiece, 866, "#74AE6C", Leaves(Colour.Leaf, 50, .4f), 14, DrawToadstools),
        ];
        // DrawClovers goes in as the print of the ground, which is why it takes an area, unlike
        // the cottage and the stones.
        ground = [AddGround("ground", MeadowPiece, 968, "#5E9E5C", DrawClovers)];
    }

    public Sprite Coin { get; }

    public Sprite Hat { get; }

    /// <summary>Of the rainbow.</summary>
    public static Vector2 Top => OnRainbow(90);

    /// <summary>From there down to its end, and into something.</summary>
    public static Vector2[] Slide(Vector2 goal) => [OnRainbow(68), OnRainbow(46), OnRainbow(26), goal];

    /// <summary>
    /// Belongs to the cream scallop that DrawCart puts at -130; whoever moves one has to move the
    /// other.
    /// </summary>
    public override Vector2 Patch => new(0, 1.16f);

    public override Vector2 Rim => new(0, 1.98f);

    public override Puppet Runner => Clover.Front;

    public override string Speaker => "Clover";

    public override string Sounds => "Leprechaun";

    public override void PutScenery(StageObject stage, Track track)
    {
        PutSky(stage, sky);
        stage.Put("Hills", new Strip(track, hills, HillPiece / Screen.PixelsPerUnit, share: 0.2f, order: Far));
        stage.Put("Bushes", new Strip(track, bushes, MeadowPiece / Screen.PixelsPerUnit, share: 0.5f, order: Middle));
        stage.Put("Ground", new Strip(track, ground, MeadowPiece / Screen.PixelsPerUnit, share: 1, order: Floor));
        PutLeaves(stage, track);
    }

    protected override void DrawPlate(SKCanvas c, float radius) => DrawGoldenDisc(c, radius);

    /// <summary>A pot of gold.</summary>
    protected override void DrawStand(SKCanvas c, float height)
    {
        c.Ground(0, 0, 190);
        // At a height of 96 the belly ends at 20 - 96 = -76, while the rim below spans -98 to -68
        // and so covers that edge.
        var belly = $"M-57 0 Q-106 {-height * .5f} -76 {20 - height} H76 Q106 {-height * .5f} 57 0Z";
        c.Cut(D(belly), Colour.Ink, 8, Dots(Colour.Plum, 5, 30, .7f));
        c.Cut(Box(-88, -height - 2, 176, 30, 12), Colour.Plum, 5);
        // The coins stand 25 apart from -61 to 64, every second one 10 higher. They come after the
        // rim and thus lie on top of it.
        for (var i = 0; i < 6; i++)
            c.Cut(Oval(-61 + i * 25, -height - 6 - i % 2 * 10, 22), Colour.Marigold, 3, null, .3f);
    }

    /// <summary>Two toadstools.</summary>
    protected override void DrawHurdle(SKCanvas c)
    {
        c.Ground(0, 0, 200);
        foreach (var (x, radius) in new[] { (-44, 46), (42, 56) })
        {
            c.Cut(Box(x - 12, -52, 24, 52, 3), Colour.Cream, 4);
            // The caps span -90 to 2 and -14 to 98, so the second overlaps the first. Each comes
            // after its stem, whose top at -52 it hides.
            var cap =
                $"M{x - radius} -46 Q{x - radius} -102 {x} -106 Q{x + radius} -102 {x + radius} -46 Q{x} -34 {x - radius} -46Z";
            c.Cut(D(cap), Colour.Coral, 6, Dots(Colour.Cream, 8, 38, .9f));
        }
    }

    // In its middle, so many degrees up from its right end.
    static Vector2 OnRainbow(float degrees) =>
        Screen.Spot(middle.X, middle.Y)
        + new Vector2(Width - Band * 2, Height - Band * 2) / Screen.PixelsPerUnit * Angles.Direction(degrees);

    static void DrawSky(SKCanvas c)
    {
        const string air = "#CFE3F0";
        Backdrop.Sky(c, "#B9D6EA", air, 800, Dots(Colour.Cream, 6, 70, .6f));
        // Each oval is 58 smaller than the one before and covers its middle, so only a rim of that
        // width stays visible. From the outside in is the only order that works.
        foreach (var (i, band) in bands.Index())
            c.Cut(Oval(middle.X, middle.Y, Width - i * Band, Height - i * Band), band, 4, null, .6f);
        // Five bands leave radii of 860 - 290 = 570 and 510. Filled with the sky's own colour and
        // dots, this turns the stacked ovals into an arch.
        var inside = Oval(middle.X, middle.Y, Width - bands.Length * Band, Height - bands.Length * Band);
        c.Cut(inside, air, 4, Dots(Colour.Cream, 6, 70, .6f));
    }

    /// <summary>A pot on wheels.</summary>
    protected override void DrawCart(SKCanvas c)
    {
        // The handle comes first, so that its inner end disappears behind the belly.
        c.Cut(Strip(D("M96 -70 L190 -98"), 14), Colour.Bark, 4);
        var belly = Blob(-92, -216, -124, -130, -92, -50, 0, -34, 92, -50, 124, -130, 92, -216, 0, -200);
        c.Cut(belly, Colour.Ink, 8, Dots(Colour.Plum, 5, 30, .7f));
        c.Cut(Box(-112, -236, 224, 34, 14), Colour.Plum, 6);
        c.Cut(Scallop(0, -130, 72, 14, .04f), Colour.Cream, 4);
        foreach (var side in new[] { -1, 1 })
        {
            // The centre lies as high as the radius is long, so the wheels just touch the pivot's
            // height.
            c.Cut(Oval(side * 64, -32, 32), "#3F8A52", 6);
            c.Cut(Oval(side * 64, -32, 18), Colour.Marigold, 2);
            c.Brad(side * 64, -32, 6);
        }
    }

    static void DrawCottage(SKCanvas c)
    {
        Props.House(c, 560, 744, 190, 130, Colour.Cream, Colour.Coral);
        c.Cut(Arch(524, 744, 52, 84), Colour.Moss, 4);
        c.Hole(Box(574, 650, 48, 48, 5), "#FFDD92", 4);
    }

    static void DrawStones(SKCanvas c)
    {
        foreach (var (x, width, height) in new[] { (420, 60, 170), (520, 54, 130), (640, 64, 190) })
            c.Cut(Box(x, 740 - height, width, height + 60, 24), "#A8A2BE", 6, Flecks("#8B84A6", 18, 7));
        // The slab spans 530 to 574 and covers the tops of the outer stones, at 570 and 550. The
        // middle one ends at 610 and stays clear of it.
        c.Cut(Box(400, 736 - 206, 330, 44, 18), "#B9B3CC", 7, Flecks("#8B84A6", 18, 7));
    }

    static void DrawBushes(SKCanvas c)
    {
        Props.Bush(c, 300, 880, .9f, "#4E8E57");
        Props.Bush(c, 800, 884, .66f, Colour.Moss);
    }

    static void DrawToadstools(SKCanvas c)
    {
        Props.Mushroom(c, 360, 880, .8f);
        Props.Mushroom(c, 470, 888, .5f);
        Props.Bush(c, 820, 884, .8f, Colour.Moss);
    }

    static void DrawClovers(SKCanvas c, SKRect area)
    {
        Leaves(Colour.Leaf, 44, .4f)(c, area);
        // Each clover is one heart drawn three times, 19 off the centre and turned by 0, 120 and
        // 240 degrees. The using undoes each turn before the next, or they would add up.
        foreach (var (x, y, size) in new[] { (200, 1080, 1f), (560, 1140, .8f), (860, 1070, 1.1f) })
            for (var leaf = 0; leaf < 3; leaf++)
                using (c.At(x, y, size, leaf * 120))
                    c.Cut(GameParts.SymbolShape("heart", 0, -19, 17), Tone(Colour.Leaf, .2f), 2, null, .3f);
    }
}
