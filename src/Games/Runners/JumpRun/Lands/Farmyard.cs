/*
 * Draws the farm look of the run and lays out its scenery. The private constructor runs once, for
 * the static Look: Land's constructor first hands the plate, stands and hurdle to the sheet by way
 * of the overrides here, then the body adds eggs, chicks, barn, sky and ground. PutScenery later
 * places the sky and the moving strips on a stage, from back to front. Each length of ground
 * serves twice, in pixels for the drawing and divided by Screen.PixelsPerUnit for its strip, so
 * both uses must share one constant.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Past barns and fields, on a sunny morning.</summary>
sealed class Farmyard : LandWithCart
{
    const float FieldPiece = 1200;
    const float YardPiece = 1080;

    // Well above the roofs that pass below it.
    const float SunHeight = 230;

    public static readonly Farmyard Look = new();

    readonly Sprite sky;
    readonly Sprite[] fields;
    readonly Sprite[] fences;
    readonly Sprite[] ground;

    // Where an egg breaks.
    const string Crack = "V-18 L62 10 L34 -20 L6 12 L-24 -18 L-54 10 L-100 -20";

    /// <summary>
    /// The heights 96 and 192 are one and two bales of DrawStand. The overrides reach the sheet
    /// before this body runs, so they must not use the sprites that are set here.
    /// </summary>
    Farmyard()
        : base("run-farm", 96, 192)
    {
        // Crack begins with V, so it goes on from where the path stands. Both halves arrive at x =
        // 100, this one from 120 and the lid from -140, then follow the same zigzag to x = -100
        // and close. That is why they fit together.
        Cup = Sheet.Add("cup", c => DrawShell(c, D($"M-100 120 H100 {Crack}Z")), lift: 5);
        Lid = Sheet.Add("lid", c => DrawShell(c, D($"M-100 -140 H100 {Crack}Z")), lift: 5);
        Chick = Sheet.Add("chick", DrawChick, lift: 3);
        ChicksEdge = Sheet.Add("edge of a chick", DrawChicksEdge, lift: 6);
        ChicksFace = Sheet.Add("face of a chick", DrawChicksFace);
        var rows = Stripes("#C99B45", 6, 30, 72, .3f);
        sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
        // Pieces of one strip need the same length, top and wave. AddGround lets the edge swing as
        // a cosine over one piece, so both fields begin and end at 720 + 26 = 746, and either can
        // follow the other without a step.
        fields =
        [
            AddGround(
                "barn",
                FieldPiece,
                720,
                "#DDBB5E",
                rows,
                26,
                c =>
                {
                    // In the middle of the piece the edge is at its highest, 720 - 26 = 694. A
                    // barn set down at 740 therefore has its foot behind the field.
                    using var _ = c.At(560, 740);
                    DrawBarn(c);
                }
            ),
            AddGround("windmill", FieldPiece, 720, "#DDBB5E", rows, 26, DrawTrees),
        ];
        fences = [AddGround("fence", YardPiece, 856, "#A9BE55", Leaves(Colour.Moss, 44, .3f), 10, DrawFence)];
        Barn = Sheet.Add(
            "home",
            c =>
            {
                // The scale turns the 340 × 330 pixels of DrawBarn into about 782 × 759.
                using var _ = c.At(0, 0, 2.3f);
                DrawBarn(c);
            }
        );
        ground =
        [
            AddGround("grass", YardPiece, 966, "#8FAE45", Leaves(Colour.Moss, 44, .4f)),
            AddGround("flowers", YardPiece, 966, "#8FAE45", DrawFlowers),
        ];
    }

    /// <summary>The lower half of an egg, white until it is tinted; and the upper one.</summary>
    public Sprite Cup { get; }
    public Sprite Lid { get; }

    /// <summary>White until it is tinted. Its face keeps its colours.</summary>
    public Sprite Chick { get; }
    public Sprite ChicksFace { get; }

    /// <summary>Behind it, so that a green one is seen in the grass.</summary>
    public Sprite ChicksEdge { get; }

    /// <summary>Where all hens live.</summary>
    public Sprite Barn { get; }

    public override Vector2 Patch => new(0, 0.84f);

    public override Vector2 Rim => new(0, 1.5f);

    public override bool HasLettering => false;

    /// <summary>
    /// White if the item has no colour or its first one cannot be parsed, which leaves the drawing
    /// as it is.
    /// </summary>
    public override Rgba TintOf(StandardCurriculumData item) => ColourOf(item);

    public override Puppet Runner => Hen.Front;

    public override float RunnerSize => 1.5f;

    public override string Speaker => "Marigold";

    public override string Sounds => "Farm";

    /// <summary>
    /// The share grows with nearness, so near things pass faster than far ones and the scene gains
    /// depth. The sky takes no track and belongs to no strip.
    /// </summary>
    public override void PutScenery(StageObject stage, Track track)
    {
        PutSky(stage, sky);
        stage.Put("Fields", new Strip(track, fields, FieldPiece / Screen.PixelsPerUnit, share: 0.18f, order: Far));
        stage.Put("Fences", new Strip(track, fences, YardPiece / Screen.PixelsPerUnit, share: 0.5f, order: Middle));
        stage.Put("Ground", new Strip(track, ground, YardPiece / Screen.PixelsPerUnit, share: 1, order: Floor));
        PutLeaves(stage, track);
    }

    /// <summary>One bale of hay on the other.</summary>
    protected override void DrawStand(SKCanvas c, float height)
    {
        const float bale = 96;
        c.Ground(0, 0, 190);
        var hay = Both(Stripes("#C4933A", 4, 13, 84, .4f), Stripes("#F3D98E", 3, 19, 96, .5f));
        // Draws whole bales only: a height of 96 gives one, 192 gives two. A height between them
        // would round up and stand taller than TopOf says.
        for (var y = 0f; y < height; y += bale)
        {
            // Higher bales are narrower, 190 at the bottom and 190 - 19.2 = 170.8 on top of it.
            var width = 190 - y * .2f;
            c.Cut(Box(-width / 2, -y - bale, width, bale, 14), "#E5B94E", 9, hay);
            foreach (var side in new[] { -1, 1 })
                c.Cut(Box(side * width * .24f - 6, -y - bale - 1, 12, bale + 2, 3), Colour.Coral, 2);
        }
    }

    /// <summary>A bucket of milk.</summary>
    protected override void DrawHurdle(SKCanvas c)
    {
        c.Ground(0, 0, 170);
        c.Cut(Poly(8, -66, -96, 66, -96, 52, 0, -52, 0), "#8FB3C4", 8, Stripes(Colour.Cream, 7, 40, 0, .4f));
        c.Cut(Oval(0, -96, 66, 14), Colour.Cream, 4);
        // The curve rises only halfway to its control point, to (-92 - 176) / 2 = -134, so the
        // handle stays under the 150 pixels allowed for a hurdle.
        c.Cut(Strip(D("M-66 -92 Q0 -176 66 -92"), 8), Colour.Plum, 4);
    }

    /// <summary>An egg, white until it is tinted.</summary>
    protected override void DrawPlate(SKCanvas c, float radius)
    {
        // The egg is drawn for a radius of 100 and scaled to the one asked for. The box is larger
        // than the shell on all sides, so DrawShell leaves it whole.
        c.Scale(radius / 100);
        DrawShell(c, Box(-100, -140, 200, 260, 0));
    }

    /// <summary>
    /// Keeps what the shell and the part have in common. Plate, cup and lid all come through here,
    /// so a change of the outline reaches all three alike.
    /// </summary>
    static void DrawShell(SKCanvas c, SKPath part)
    {
        var shell = Blob(0, -112, 52, -78, 82, 0, 66, 66, 0, 92, -66, 66, -82, 0, -52, -78);
        c.Cut(And(shell, part), "#FFFFFF", 8, Dots("#E4E0EA", 7, 44, .8f));
    }

    /// <summary>
    /// Follows the outline of DrawShell 12 pixels further out: 94 against 82 at the sides, 124
    /// against 112 at the top. Change the two together, or the rim becomes uneven.
    /// </summary>
    static void DrawChicksEdge(SKCanvas c) =>
        c.Cut(
            Join(Oval(0, 6, 88, 94), Blob(0, -124, 62, -84, 94, 0, 76, 74, 0, 104, -76, 74, -94, 0, -62, -84)),
            Colour.Cream,
            7
        );

    // Fluff with two short wings, in the middle of its egg.
    static void DrawChick(SKCanvas c)
    {
        // The wings come first, so that the body covers their roots. The sign of side mirrors both
        // place and turn.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Move(Faces.Feather(56, 21), side * 60, 8, 1, side * -58), "#E9E6EE", 4);
        c.Cut(Leafy(0, 6, 76, 82, 17, 4, .05f), "#FFFFFF", 6, Leaves("#E4E0EA", 26, .6f));
    }

    static void DrawChicksFace(SKCanvas c)
    {
        // Legs and feet belong to this sprite too, as they must stay orange while the body is
        // tinted.
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(
                Join(Strip(D($"M{side * 26} 82 V104"), 8), Strip(D($"M{side * 26 - 12} 106 H{side * 26 + 14}"), 8)),
                Colour.Marigold,
                2
            );
            c.Cut(Oval(side * 29, -16, 18, 19), Colour.Cream, 1, null, 0);
            Faces.Eye(c, side * 29, -16, 12, "happy");
            Faces.Blush(c, side * 48, 12, 10);
        }
        c.Cut(D("M-17 4 L17 4 L0 26Z"), Colour.Marigold, 3);
    }

    // 340 × 330.
    static void DrawBarn(SKCanvas c)
    {
        const string wood = "#B5483F";
        c.Cut(
            Poly(6, -150, 10, -150, -180, -90, -270, 90, -270, 150, -180, 150, 10),
            wood,
            9,
            Stripes("#9E3A34", 5, 30, 0, .5f)
        );
        c.Cut(Strip(D("M-164 -172 L-96 -280 H96 L164 -172"), 20), Colour.Cream, 5);
        c.Cut(Box(-60, -130, 120, 140, 4), Tone(wood, -.2f), 4);
        c.Ink(D("M-56 -126 L56 6 M56 -126 L-56 6"), Colour.Cream, 8);
    }

    static void DrawSky(SKCanvas c)
    {
        // The rays and the sun share the centre 1400, SunHeight. Move one without the other and
        // the rays no longer start at the sun.
        Backdrop.Sky(c, "#F7DC8C", "#FBEBBE", 800, Prints.Sunburst(1400, SunHeight, "#FBE8AE", 16, .7f));
        Props.Cloud(c, 420, 250, .8f);
        Props.Cloud(c, 980, 180, .56f);
        Props.Sun(c, 1400, SunHeight, 74);
    }

    /// <summary>A nest on wheels.</summary>
    protected override void DrawCart(SKCanvas c)
    {
        c.Cut(Strip(D("M90 -70 L190 -96"), 14), Colour.Bark, 4);
        c.Cut(
            D("M-120 -172 Q0 -120 120 -172 L98 -44 Q0 -24 -98 -44Z"),
            "#D9A94E",
            8,
            Stripes("#B5823A", 4, 15, 66, .5f)
        );
        c.Cut(Strip(D("M-118 -168 Q0 -122 118 -168"), 22), "#E9C267", 5, Stripes("#B5823A", 4, 13, 20, .5f));
        c.Cut(Box(-74, -134, 148, 70, 16), Colour.Cream, 4);
        foreach (var side in new[] { -1, 1 })
        {
            // Centre 34 above the ground and radius 34, so the wheels just touch it.
            c.Cut(Oval(side * 62, -34, 34), Colour.Coral, 6);
            c.Cut(Oval(side * 62, -34, 20), Colour.Cream, 2);
            c.Brad(side * 62, -34, 6);
        }
    }

    /// <summary>
    /// Stands behind the edge of the piece named "windmill". The feet at 740 to 748 lie lower than
    /// the edge there, so the ground hides them.
    /// </summary>
    static void DrawTrees(SKCanvas c)
    {
        Props.Tree(c, 380, 740, .8f, Colour.Moss);
        Props.Tree(c, 860, 745, .62f, Colour.Leaf);
        Props.Tree(c, 980, 748, .5f, Colour.Moss, 2);
    }

    static void DrawFence(SKCanvas c)
    {
        // The step must divide YardPiece: 1080 / 135 = 8 posts, the last at 1005, and the first of
        // the next piece follows at 1080 + 60 = 1140, again 135 further on. The posts reach down
        // to 900, behind the ground that starts near 856.
        for (var x = 60; x < YardPiece; x += 135)
            c.Cut(Poly(5, x - 15, 900, x - 15, 760, x, 740, x + 15, 760, x + 15, 900), Colour.Cream, 5);
        // The rails run 60 pixels past both ends, so no end of a rail shows where two pieces meet.
        foreach (var y in new[] { 784, 830 })
            c.Cut(Box(-60, y, YardPiece + 120, 17, 2), Tone(Colour.Cream, -.06f), 4, null, 0, 0);
    }

    /// <summary>
    /// Serves as the print of the ground. It lays the same leaves as the plain grass first, so that
    /// the two pieces look alike where they meet. Flowers must keep clear of 0 and YardPiece, or
    /// the end of the piece cuts them.
    /// </summary>
    static void DrawFlowers(SKCanvas c, SKRect area)
    {
        Leaves(Colour.Moss, 44, .4f)(c, area);
        foreach (
            var (x, y, colour) in new[]
            {
                (240, 1120, Colour.Cream),
                (610, 1090, Colour.Rose),
                (850, 1160, Colour.Cream),
            }
        )
        {
            c.Cut(Scallop(x, y, 22, 6, .2f), colour, 3);
            c.Cut(Oval(x, y, 8), Colour.Marigold, 1, null, 0);
        }
    }
}
