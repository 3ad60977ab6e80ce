/*
 * Draws the washstand's pictures in code and names the places and orders at which to show them.
 * The static initialisers run from top to bottom: first the sheet, then the sprites, which are
 * added to it with a callback that draws them. Movable things are drawn around their own origin,
 * in pixels with y counting downwards, while the scenery uses pixels of the whole screen.
 * Screen.Spot turns such screen pixels into places in the world, so a place and the scenery under
 * it have to be changed together.
 */
using Corvanta.Look.Classic.HandWash;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.HandWash;

/// <summary>The washstand: what is drawn, where it stands, and who is in front.</summary>
static class Washroom
{
    /// <summary>Orders, back to front.</summary>
    public const int Water = 2;
    public const int Medals = 4;
    public const int Still = 20;
    public const int Foam = 24;
    public const int Germs = 30;
    public const int Rubbing = 50;
    public const int Friends = 60;
    public const int InFront = 80;
    public const int Comic = 200;

    /// <summary>
    /// This stays above the sprites: initialisers run in the order of the text, and a sprite added
    /// earlier would find null here.
    /// </summary>
    public static readonly Sheet Sheet = new("washroom");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);

    /// <summary>The water's upper end is at its spout.</summary>
    public static readonly Sprite Faucet = Sheet.Add(
        "faucet",
        c =>
        {
            using var _ = c.At(0, 0, -.9f);
            WashParts.Tap(c, 0, 0, 1, 0);
        },
        lift: 10
    );
    public static readonly Sprite Stream = Sheet.Add("stream", DrawStream);
    public static readonly Sprite Radio = Sheet.Add("radio", DrawRadio, lift: 6);
    public static readonly Sprite Lens = Sheet.Add("lens", DrawLens, lift: 18);
    public static readonly Sprite Towel = Sheet.Add("towel", DrawTowel, lift: 14);
    public static readonly Sprite Bubble = Sheet.Add("bubble", c => WashParts.Bubble(c, 0, 0, 56), lift: 6);
    public static readonly Sprite Star = Sheet.Add(
        "star",
        c => c.Cut(Craft.Star(0, 0, 130, 5, .52f, -90, 14), Colour.Marigold, 0, Dots(Colour.Cream, 6, 34, .5f)),
        lift: 12
    );
    /// <summary>
    /// Its points are turned like those of Star but reach 120 instead of 130, so a star laid on the
    /// same spot covers the hole.
    /// </summary>
    public static readonly Sprite NoStar = Sheet.Add(
        "no star",
        c => c.Hole(Craft.Star(0, 0, 120, 5, .52f, -90, 14), "#B9CEDA", 6)
    );
    public static readonly IReadOnlyList<Sprite> Foams =
    [
        .. Enumerable
            .Range(1, 3)
            .Select(seed => Sheet.Add($"foam {seed}", c => WashParts.Foam(c, 0, 0, 130, seed), lift: 4)),
    ];

    /// <summary>
    /// Indexed by kind, so a fourth kind in GermKinds needs a fourth colour, or drawing it fails
    /// with an index out of range.
    /// </summary>
    static readonly string[] coats = [Colour.Leaf, Colour.Lilac, Colour.Marigold];

    /// <summary>Each kind of germ, at ease and alarmed.</summary>
    public static readonly IReadOnlyList<(Sprite AtEase, Sprite Alarmed)> GermKinds =
    [
        .. Enumerable.Range(0, 3).Select(kind => (AddGerm(kind, "open"), AddGerm(kind, "wide"))),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Spout = Screen.Spot(440, 600);
    public static readonly Vector2 RadioPlace = Screen.Spot(1700, 556);
    public static readonly Vector2 Wrist = Screen.Spot(800, 850);
    public static readonly Vector2 Beside = Screen.Spot(1330, 610);
    /// <summary>
    /// The offset is added after Spot and so is in world units, not pixels; y counts upwards there,
    /// and -5 is down.
    /// </summary>
    public static readonly Vector2 Away = Beside + new Vector2(9, -5);
    public static readonly Vector2 Gale = Screen.Spot(190, 1146);
    public static readonly Vector2 Vizi = Screen.Spot(468, 1170);

    /// <summary>Where germs go under.</summary>
    public static readonly Vector2 Drain = Screen.Spot(1180, 965);

    /// <summary>No further goes the hand that rubs.</summary>
    public static readonly Box Reach = new(Screen.Spot(480, 1010), Screen.Spot(1420, 280));

    /// <summary>
    /// The places follow a shallow arc below the cord in DrawScenery. Number 0 is at (390, 172), 3
    /// at (960, 209.5) and 6 at (1530, 172): share * (1 - share) is 0 at both ends and a quarter in
    /// the middle, which makes the sag 37.5.
    /// </summary>
    public static Vector2 MedalPlace(int number)
    {
        var share = number / 6f;
        return Screen.Spot(390 + share * 1140, 172 + 150 * share * (1 - share));
    }

    static Sprite AddGerm(int kind, string mood) =>
        Sheet.Add($"germ {kind} {mood}", c => WashParts.Germ(c, 0, 0, .82f, kind, coats[kind], mood), lift: 5);

    static void DrawScenery(SKCanvas c)
    {
        // The four tinted squares after this are 142 wide and fit the tiles' 150 and 8; they start
        // at 209, 659, 1109 and 1559.
        Backdrop.Wall(c, "#BFD9E6", Prints.FloorTiles("#DCEBF0", 150, 8, .9f));
        for (var tile = 1; tile < 13; tile += 3)
            c.Fill(Box(59 + tile * 150, 424, 142, 142, 4), "#A5C8DA", .7f);
        c.Cut(Box(-20, 560, 1960, 54, 6), "#F2C879", 6, Dots(Colour.Cream, 9, 56, .8f));
        c.Cut(Strip(D("M240 66 Q960 170 1680 66"), 7), Colour.Cream, 4);
        c.Cut(Box(-20, 1040, 1960, 220, 0), "#D99A78", 10, Wood(Colour.Bark, 20, .3f));
        c.Cut(Box(-20, 1022, 1960, 30, 8), "#EBB795", 8);
        c.Cut(D("M260 940 Q960 860 1660 940 L1600 1240 H320Z"), "#E9EDF2", 14);
        c.Cut(Oval(960, 950, 712, 92), "#FFFBF4", 8);
        // The hole stays open until the method ends and so holds the ripples, whose rectangle from
        // 300 to 1620 just covers the oval's 310 to 1610. Whatever is added below would be drawn
        // in the hole, too.
        using var _ = c.InHole(Oval(960, 956, 650, 70), "#7FBFD2", 12);
        Prints.Ripples("#BFE4EA", 60, .8f)(c, new SKRect(300, 880, 1620, 1030));
    }

    static void DrawStream(SKCanvas c) =>
        c.Cut(D("M-24 0 Q-28 160 -40 350 H40 Q28 160 24 0Z"), "#8FCBDA", 5, Stripes("#C9E9EC", 8, 20, 0, .8f));

    static void DrawRadio(SKCanvas c)
    {
        c.Cut(Strip(Line(56, -120, 104, -196), 8), Colour.Kraft, 4);
        c.Cut(Box(-110, -128, 220, 128, 28), Colour.Coral, 0);
        c.Cut(Oval(-48, -64, 44), Colour.Cream, 3, Dots(Colour.Bark, 4, 15, .7f));
        c.Cut(Box(14, -102, 76, 36, 8), Colour.Sand, 3);
        c.Cut(Strip(Line(56, -100, 56, -70), 5), Colour.Ink, 1);
        c.Cut(Oval(36, -34, 14), Colour.Marigold, 3);
        c.Cut(Oval(74, -34, 14), Colour.Teal, 3);
    }

    static void DrawLens(SKCanvas c)
    {
        // The handle comes first, so that the ring covers its end: (100, 100) is 141 from the
        // middle, between the ring's 120 and 150.
        c.Cut(Strip(Line(100, 100, 230, 230), 42), Colour.Bark, 0, Wood(Colour.Ink, 9, .3f));
        c.Cut(Minus(Oval(0, 0, 150), Oval(0, 0, 120)), Colour.Marigold, 0, Dots(Colour.Cream, 5, 30, .5f));
        foreach (var (from, to) in new[] { (-104f, -66f), (-78f, -20f) })
            c.Ink(Line(from, to * -.2f - 20, to, -92), Colour.Cream, 9, .8f);
    }

    static void DrawTowel(SKCanvas c)
    {
        c.Cut(
            Blob(-330, -150, 0, -186, 330, -150, 356, 20, 320, 170, 0, 196, -320, 170, -356, 20),
            Colour.Cream,
            0,
            Both(Stripes(Colour.Rose, 26, 90, 90, .8f), Dots(Colour.Sand, 4, 18, .7f))
        );
    }
}
