/*
 * Draws a snowy evening street for a running game: houses and firs that pass by, a sledge with a
 * sack as the cart, and snowballs that burst. The only instance, Look, registers the drawings in
 * its constructor, and PutScenery strings the pieces into strips. DrawFir serves both the firs
 * along the way and the large tree to be decorated, so a change to it shows in both.
 * LandWithCart's constructor registers DrawCart before the constructor here runs, so that drawing
 * must not rely on fields set here.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A winter's evening, past lit windows and fir trees.</summary>
sealed class SnowyStreet : LandWithCart
{
    const string Snow = "#F4F3EE";
    /// <summary>
    /// The width of a piece and the step of its strip both come from this, so the two rows of
    /// houses stay equally wide.
    /// </summary>
    const float StreetPiece = 960;
    const float WoodPiece = 1080;

    public static readonly SnowyStreet Look = new();

    readonly Sprite sky;
    readonly Sprite[] houses;
    readonly Sprite[] firs;
    readonly Sprite[] ground;

    SnowyStreet()
        : base("run-snow", 60, 120, 170)
    {
        // One print for houses and firs, so that the same snow lies on both layers.
        var flakes = Flecks(Snow, 60, 7, 4);
        sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
        houses =
        [
            AddGround(
                "houses",
                StreetPiece,
                700,
                "#8FADC6",
                flakes,
                20,
                c => DrawHouses(c, "#A5525A", "#7A5A8E", "#4F7F8E")
            ),
            AddGround(
                "more houses",
                StreetPiece,
                700,
                "#8FADC6",
                flakes,
                20,
                c => DrawHouses(c, "#B5704F", "#4F7F8E", "#A5525A")
            ),
        ];
        firs =
        [
            AddGround("firs", WoodPiece, 830, "#B4CBDA", flakes, 16, c => DrawFirs(c, (260, 1.2f), (520, .84f))),
            AddGround("fir", WoodPiece, 830, "#B4CBDA", flakes, 16, c => DrawFirs(c, (700, 1.05f))),
        ];
        Tree = Sheet.Add(
            "tree",
            c =>
            {
                using var _ = c.At(0, 0, 1.75f);
                DrawFir(c);
            }
        );
        Snowball = Sheet.Add("snowball", c => c.Cut(Oval(0, 0, 118), Snow, 9, Flecks("#C9D8E2", 40, 9)), lift: 9);
        Splat = Sheet.Add("splat", DrawSplat, lift: 6);
        ground = [AddGround("ground", WoodPiece, 968, "#E2EBEE", Flecks("#A9C3D4", 70, 8, 7))];
    }

    /// <summary>To be decorated.</summary>
    public Sprite Tree { get; }

    public Sprite Snowball { get; }

    /// <summary>It has hit something.</summary>
    public Sprite Splat { get; }

    /// <summary>
    /// Belongs to the cream scallop at -150 in DrawCart, and Rim to the sack's upper edge at about
    /// -260. In units and upwards, so they have to be adjusted by hand when the sack changes.
    /// </summary>
    public override Vector2 Patch => new(0, 1.26f);

    public override Vector2 Rim => new(0, 2.3f);

    public override Puppet Runner => Flurry.Front;

    // The colour of all texts would hide the shape's own edge.
    public override Rgba InkOf(StandardCurriculumData item) =>
        ColourOf(item) is var colour && colour == Colour.Ink ? Colour.Coral : colour;

    public override string Speaker => "Flurry";

    public override string Sounds => "Snowman";

    public override void PutScenery(StageObject stage, Track track)
    {
        PutSky(stage, sky);
        stage.Put("Houses", new Strip(track, houses, StreetPiece / Screen.PixelsPerUnit, share: 0.2f, order: Far));
        stage.Put("Firs", new Strip(track, firs, WoodPiece / Screen.PixelsPerUnit, share: 0.5f, order: Middle));
        stage.Put("Ground", new Strip(track, ground, WoodPiece / Screen.PixelsPerUnit, share: 1, order: Floor));
        PutLeaves(stage, track);
    }

    /// <summary>
    /// The stripes are measured by the radius, so the plate looks the same at any size: a radius of
    /// 100 gives stripes of 8 and 30.
    /// </summary>
    protected override void DrawPlate(SKCanvas c, float radius) =>
        DrawDisc(
            c,
            radius,
            Scallop(0, 0, radius, 8, .05f),
            Colour.Egg,
            Stripes(Tone(Colour.Egg, .25f), radius * .08f, radius * .3f, 45, .4f)
        );

    /// <summary>A street lamp.</summary>
    protected override void DrawStand(SKCanvas c, float height)
    {
        c.Ground(0, 0, 190);
        c.Cut(Box(-11, -height, 22, height, 5), Colour.Plum, 6);
        c.Cut(D("M-68 6 Q-57 -44 0 -48 Q57 -44 68 6Z"), Snow, 6);
        // Hangs from the top, so it moves with the height. At 60 its lower edge comes down to -17,
        // into the snow at the foot, and covers it because it is drawn last.
        c.Cut(D($"M-44 {26 - height} Q0 {60 - height} 44 {26 - height} L34 {2 - height} H-34Z"), Colour.Plum, 5);
    }

    static void DrawSplat(SKCanvas c)
    {
        // The five drops are joined to the blot before anything is cut, so that all of it is one
        // shape with one print.
        var splat = Leafy(0, 0, 132, 112, 11, 5, .16f);
        foreach (
            var (x, y, r) in new[] { (-150, -70, 22), (156, -40, 18), (120, 104, 24), (-126, 92, 17), (10, -146, 20) }
        )
            splat = Join(splat, Oval(x, y, r));
        c.Cut(splat, Snow, 8, Flecks("#C9D8E2", 40, 9));
    }

    /// <summary>Snowballs.</summary>
    protected override void DrawHurdle(SKCanvas c)
    {
        // The three lower balls reach 2 or 3 below the pivot and so sit in the ground's shadow.
        // The upper two come last and lie in front of them.
        c.Ground(0, 0, 200);
        foreach (
            var (x, y, radius) in new[] { (-58, -33, 36), (12, -37, 40), (74, -28, 30), (-20, -90, 33), (38, -88, 28) }
        )
            c.Cut(Oval(x, y, radius), Snow, 6, Flecks("#C9D8E2", 8, 6));
    }

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F3F6A", "#6F9AB8", 800, Flecks(Snow, 120, 8, 5));
        var wire = D("M-40 250 Q520 470 1000 300 Q1460 150 1960 330");
        c.Ink(wire, Colour.Ink, 5, .9f);
        // Gives points by their distance along the wire, so the lamps are evenly spaced on its
        // curves too, which equal steps in x would not achieve.
        using var measure = new SKPathMeasure(wire);
        for (var lamp = 0; lamp < 17; lamp++)
        {
            // The last lamp is at 60 + 16 * 122 = 2012. The wire spans 2000 from side to side and
            // is longer for its curves, so there is still room; more lamps or wider steps would
            // need a check.
            measure.GetPosition(60 + lamp * 122, out var at);
            Backdrop.Glow(c, at.X, at.Y + 24, 70, .5f);
            c.Cut(Oval(at.X, at.Y + 24, 15, 19), new[] { "#FFDD92", Colour.Coral, Colour.Egg }[lamp % 3], 3, null, .3f);
            // Covers the top of the bulb, which begins 5 below the wire, so that the lamp seems to
            // hang from a socket.
            c.Cut(Box(at.X - 7, at.Y, 14, 11, 3), Colour.Ink, 1);
        }
    }

    /// <summary>A sack on a sledge.</summary>
    protected override void DrawCart(SKCanvas c)
    {
        c.Cut(Strip(D("M-130 -10 H110 Q160 -14 154 -74"), 14), Colour.Coral, 5);
        foreach (var x in new[] { -90, 0, 80 })
            c.Cut(Box(x - 8, -52, 16, 46, 3), Colour.Bark, 3);
        // The board spans -62 to -42 and hides the upper ends of the struts, which start at -52.
        // The sack in turn hides part of the board.
        c.Cut(Box(-130, -62, 260, 20, 6), Colour.Marigold, 5);
        var sack = Blob(-84, -262, -96, -180, -128, -110, -104, -54, 104, -54, 128, -110, 96, -180, 84, -262, 0, -240);
        c.Cut(sack, Colour.Plum, 8, Dots(Tone(Colour.Plum, .25f), 5, 34, .6f));
        c.Cut(Strip(D("M-90 -258 Q0 -232 90 -258"), 20), Colour.Rose, 5);
        c.Cut(Scallop(0, -150, 74, 14, .04f), Colour.Cream, 4);
    }

    /// <summary>
    /// The first wall is read only inside the loop, so a call without walls draws nothing and does
    /// not fail.
    /// </summary>
    static void DrawHouses(SKCanvas c, params string[] walls)
    {
        foreach (var (i, wall) in walls.Index())
        {
            // The length of the first colour's text shifts the heights. With seven characters, as
            // in "#A5525A", the remainders are 1, 0 and 2, which gives 154, 120 and 188. The
            // middle house is 190 wide, the others 150.
            var (x, width, height) = (180 + i * 290f, 150 + i % 2 * 40f, 120 + (i * 2 + walls[0].Length) % 3 * 34f);
            using var _ = c.At(x, 690);
            c.Cut(Box(-width / 2, -height, width, height + 120, 4), wall, 7);
            // The eaves lie 12 below the top of the wall, so the roof covers its upper edge. It
            // has to come after the wall.
            var roof = Poly(8, -width * .62f, -height + 12, 0, -height - width * .56f, width * .62f, -height + 12);
            c.Cut(roof, Snow, 6);
            foreach (var side in new[] { -1, 1 })
                c.Hole(Box(side * width * .2f - 17, -height + 34, 34, 42, 5), "#FFDD92", 3);
            Backdrop.Glow(c, 0, -height + 54, 120, .3f);
        }
    }

    static void DrawFirs(SKCanvas c, params (float X, float Size)[] trees)
    {
        // The trees stand at 850, 20 below the 830 at which their ground is added, so that no gap
        // shows under the trunks.
        foreach (var (x, size) in trees)
            using (c.At(x, 850, size))
                DrawFir(c);
    }

    // 230 × 380.
    static void DrawFir(SKCanvas c)
    {
        c.Cut(Box(-13, -60, 26, 64, 4), Colour.Bark, 4);
        for (var i = 0; i < 4; i++)
        {
            // Going up, the tiers are 112, 89, 66 and 43 to each side. Each starts 62 above the
            // last but is 110 high, so it covers the tip below it by 48.
            var (width, y) = (112 - i * 23f, -50 - i * 62f);
            c.Cut(Poly(10, -width, y, 0, y - 110, width, y), "#2F6A68", 6);
            // The wavy lower edge is three relative curves that go back by .3, .4 and .3 of the
            // width. That sums to the whole width of the cap, and the 2 down and 2 up cancel, so
            // the path closes where it began. Changing one share opens a kink.
            var cap =
                $"M{-width * .5f} {y - 54} L0 {y - 112} L{width * .5f} {y - 54} q-{width * .16f} 22 -{width * .3f} 2 "
                + $"q-{width * .2f} 24 -{width * .4f} 0 q-{width * .16f} 20 -{width * .3f} -2Z";
            c.Cut(D(cap), Snow, 3);
        }
    }
}
