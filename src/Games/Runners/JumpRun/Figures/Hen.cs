/*
 * Makes one hen, seen from the side, whose feathered parts are drawn in each colour of a table,
 * and chooses among those colours. The table's names serve as the looks of body, tail, wing and
 * head, and the drawings look the colour up by that name. LookOf turns any colour into the nearest
 * name, which FarmJump gives the hen to wear. AreDistinct uses the same distance to tell whether
 * two colours can be kept apart.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A hen who changes her colour with every wish.</summary>
static class Hen
{
    /// <summary>Her own colour.</summary>
    public const string Golden = "golden";

    /// <summary>
    /// Two colours have to lie further apart than this. A difference of 0.3 in one channel is too
    /// little; 0.3 in two channels makes about 0.42, which is enough.
    /// </summary>
    const float NearestColours = 0.4f;

    /// <summary>The colours of her feathers, by their names.</summary>
    static readonly Dictionary<string, string> colours = new()
    {
        [Golden] = "#E0A35C",
        ["red"] = Crayon.Red,
        ["yellow"] = Crayon.Yellow,
        ["green"] = Crayon.Green,
        ["blue"] = Crayon.Blue,
        ["pink"] = Crayon.Pink,
        ["purple"] = Crayon.Purple,
        ["brown"] = Crayon.Brown,
        ["black"] = Crayon.Black,
        ["white"] = Crayon.White,
    };

    /// <summary>
    /// Made from the keys, so each look has its entry, and a colour added to the table reaches the
    /// drawings by itself. The order table, looks, puppet has to stay, since static fields are set
    /// from top to bottom.
    /// </summary>
    static readonly string looks = string.Join(' ', colours.Keys);

    /// <summary>
    /// There is one wing, and it is called armL so that the tracks for arms, and those for the left
    /// one alone, move it. The tail lies behind the body, the wing before it.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Marigold", Puppet.NewSheet("Hens", zoom: 1.7f))
        .Ground(150)
        .Part("root")
        .Part("body", "root", (0, -36), 0, (c, look) => DrawBody(c, colours[look]), looks, lift: 6, limit: (-400, 400))
        .Pair("leg", "body", (14, -4), -2, (c, _) => DrawLeg(c), lift: 2)
        .Part(
            "tail",
            "body",
            (-50, -54),
            -1,
            (c, look) => DrawTail(c, colours[look]),
            looks,
            lift: 4,
            loose: .7f,
            late: .05f
        )
        .Part(
            "armL",
            "body",
            (-14, -58),
            3,
            (c, look) => DrawWing(c, colours[look]),
            looks,
            lift: 5,
            rest: 52,
            late: .03f
        )
        .Part("head", "body", (36, -84), 4, (c, look) => DrawHead(c, colours[look]), looks, lift: 5, late: .03f)
        .Part("face", "head", (10, -24), 5, limit: (-4, 4))
        .Part("eyes", "face", (0, 0), 6, (c, look) => DrawEye(c, look), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (20, 2), 6, (c, look) => DrawBeak(c, look), Faces.Mouths, lift: 2)
        .Knowing(Running.Motions);

    /// <summary>What she wears to look as near as she can to a colour.</summary>
    public static string LookOf(Rgba colour) => colours.MinBy(each => Distance(each.Value, colour)).Key;

    /// <summary>Black is not told from purple at a run, nor purple from brown or blue.</summary>
    public static bool AreDistinct(Rgba a, Rgba b) => Distance(a, b) > NearestColours;

    /// <summary>
    /// The straight line between two colours as points of red, green and blue; how opaque they are
    /// does not count. LookOf compares with the golden entry, too, so that can be the nearest.
    /// </summary>
    static float Distance(Rgba a, Rgba b) => Vector3.Distance(new Vector3(a.R, a.G, a.B), new Vector3(b.R, b.G, b.B));

    static void DrawLeg(SKCanvas c) =>
        c.Cut(Join(Strip(D("M0 0 V34"), 9), Strip(D("M-11 36 H16"), 9)), Colour.Marigold, 2);

    static void DrawBody(SKCanvas c, string colour) =>
        c.Cut(
            Blob(-74, -64, -20, -50, 22, -96, 56, -96, 70, -60, 60, -8, 0, 12, -56, -8),
            colour,
            6,
            Leaves(Tone(colour, -.2f), 26, .45f)
        );

    static void DrawTail(SKCanvas c, string colour)
    {
        // The feathers fan out from one point, each lying over the one before.
        foreach (var (angle, length) in new[] { (100f, 66f), (122f, 74f), (142f, 62f) })
            c.Cut(Move(Faces.Feather(length, 20), 0, 0, 1, angle), Tone(colour, -.2f), 4);
    }

    static void DrawWing(SKCanvas c, string colour) =>
        c.Cut(Faces.Feather(70, 27), Tone(colour, -.14f), 4, Leaves(Tone(colour, .2f), 22, .3f));

    /// <summary>
    /// The comb goes behind the head and the wattle before it, which is why the head is cut between
    /// them.
    /// </summary>
    static void DrawHead(SKCanvas c, string colour)
    {
        c.Cut(Join(Oval(-10, -52, 13), Oval(8, -60, 15), Oval(26, -50, 12)), Colour.Coral, 3);
        c.Cut(Blob(-26, 14, -30, -26, 0, -50, 32, -42, 40, -10, 26, 20), colour, 5);
        c.Cut(Oval(36, 12, 8, 12), Colour.Coral, 2);
    }

    /// <summary>
    /// The look is one of the eyes' here, not a colour, so the drawing is the same whatever she
    /// wears.
    /// </summary>
    static void DrawEye(SKCanvas c, string look)
    {
        // A black hen has eyes, too.
        c.Cut(Oval(0, 0, 15, 16), Colour.Cream, 1, null, 0);
        Faces.Eye(c, 0, 0, 10, look);
        Faces.Blush(c, -8, 20, 8);
    }

    static void DrawBeak(SKCanvas c, string look)
    {
        // Any other look, such as smile, gives the closed beak.
        var isOpen = look is "open" or "o" or "talk";
        if (isOpen)
            c.Cut(D("M-2 6 L24 16 L-2 22Z"), Tone(Colour.Marigold, -.2f), 2);
        // Open, the upper half has its tip at y -6 instead of 2, which makes room for the lower
        // one, cut before it and so partly covered.
        c.Cut(isOpen ? D("M-2 -12 L32 -6 L-2 10Z") : D("M-2 -10 L30 2 L-2 14Z"), Colour.Marigold, 3);
    }
}
