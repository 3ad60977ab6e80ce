/*
 * Draws the paper pictures of a street by adding named sprites, each with its drawing callback, to
 * two sheets. The town sheet takes the backdrops, cobbles, valance, sun and cloud; the street
 * sheet takes the parts of the houses and of the big door. Doors are built from Gate, Frame and
 * Leaf, whose sizes must agree with the Middle and Opening given to DoorPaper. Static fields are
 * set from top to bottom, so the sheets must stay above the sprites that are added to them.
 */
using Corvanta.Look.Games.LetterDoor;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The street, its eight houses and its big door.</summary>
static class StreetPaper
{
    public const string Zenith = "#A9D3CB";

    const float Pavement = 880;

    // Two sheets, since a large one takes as much memory again while it is baked.
    static readonly Sheet town = new("letter-tap-town");
    static readonly Sheet street = new("letter-tap-street");

    public static readonly Sheet[] Sheets = [town, street];

    public static readonly Sprite[] Backgrounds =
    [
        town.Add(
            "morning",
            c => Town(c, "#FBE3BC", "#B9CFC4", Tone(Colour.Moss, .3f)),
            area: new SKRect(0, 0, 1920, 920)
        ),
        town.Add(
            "evening",
            c => Town(c, Colour.Rose, "#C9BBD8", Tone(Colour.Kraft, .1f)),
            area: new SKRect(0, 0, 1920, 920)
        ),
    ];
    /// <summary>
    /// Begins at 840 while the backgrounds reach down to 920, so the two overlap by 80 and the
    /// uneven upper edge of the cobbles, near 880, leaves no gap.
    /// </summary>
    public static readonly Sprite Cobbles = town.Add("cobbles", DrawCobbles, area: new SKRect(0, 840, 1920, 1200));
    public static readonly Sprite Valance = town.Add(
        "valance",
        c => Props.Valance(c, 1920),
        area: new SKRect(0, 0, 1920, 124)
    );
    public static readonly Sprite Sun = town.Add("sun", c => Props.Sun(c, 0, 210, 58, top: 0), lift: 9);
    public static readonly Sprite Cloud = town.Add("cloud", c => Props.Cloud(c, 0, 215, .85f, top: 0), lift: 9);

    public static readonly DoorPaper[] Houses =
    [
        House("#E9B58D", Colour.Teal, 0, Colour.Coral),
        House("#A9C7BF", Colour.Coral, 1, Colour.Teal),
        House("#F6D9A4", "#B5483F", 2, Colour.Lapis),
        House("#D8C3DD", Colour.Plum, 1, Colour.Marigold),
        House("#B9CB93", Colour.Bark, 0, Colour.Moss),
        House(Colour.Rose, Colour.Plum, 2, Colour.Teal),
        House(Colour.Egg, Colour.Marigold, 0, Colour.Plum),
        House("#EBC596", Colour.Moss, 1, Colour.Coral),
    ];

    /// <summary>
    /// Middle is half the opening's height, 450 of 900, because the frame stands on y = 0 while the
    /// leaf and the panel are drawn round their own centre. Change the 800 by 900 here, in
    /// DrawBigFrame and in the leaf together.
    /// </summary>
    public static readonly DoorPaper BigDoor = new(
        street.Add("big frame", DrawBigFrame),
        street.Add("big leaf", c => Leaf(c, 800, 900, Colour.Marigold), lift: 6),
        street.Add("big panel", DrawPanel),
        Middle: new Vector2(0, 450) / Screen.PixelsPerUnit,
        Opening: new Vector2(800, 900) / Screen.PixelsPerUnit
    )
    {
        Pot = new Vector2(4.7f, -0.05f),
    };

    /// <summary>A doorway that stands on <paramref name="foot"/>.</summary>
    static SKPath Gate(float w, float h, float foot = 0) =>
        D(
            $"M{-w / 2} {foot} v{-h + w * .32f} Q{-w / 2} {foot - h} 0 {foot - h} Q{w / 2} {foot - h} {w / 2} {foot - h + w * .32f} V{foot}Z"
        );

    /// <summary>
    /// The colours and the kind are part of the sprite names, which keeps the houses apart on the
    /// shared sheet. The 270 by 400 of leaf and opening must match the frame in DrawHouse.
    /// </summary>
    static DoorPaper House(string wall, string roof, int kind, string door) =>
        new(
            street.Add($"house {wall} {roof} {kind}", c => DrawHouse(c, wall, roof, kind)),
            street.Add($"leaf {wall} {door}", c => Leaf(c, 270, 400, door), lift: 5),
            CommonPaper.Plate,
            Middle: new Vector2(0, 200) / Screen.PixelsPerUnit,
            Opening: new Vector2(270, 400) / Screen.PixelsPerUnit
        );

    static void DrawHouse(SKCanvas c, string wall, string roof, int kind)
    {
        // The kind is an index into these three prints, so it must be 0, 1 or 2. It also sets the
        // height: 500, 514 or 528.
        Print[] prints =
        [
            Check(Colour.Cream, 44, .16f),
            Stripes(Colour.Cream, 10, 40, 90, .25f),
            Dots(Colour.Cream, 4, 34, .45f),
        ];
        c.Ground(0, 8, 440);
        Props.House(c, 0, 0, 384, 500 + kind * 14, wall, roof, kind, prints[kind]);
        if (kind != 2)
        {
            c.Cut(Oval(0, -508, 41), Colour.Cream, 4);
            // The hole stays open until this block ends, so the window bars are inked inside it
            // and the door frame below is not.
            using var _ = c.InHole(Oval(0, -508, 30), "#FFDD92", 5);
            c.Ink(D("M-50 -508 H50 M0 -560 V-460"), Colour.Cream, 6);
        }
        Frame(c, 270, 400, 22);
    }

    static void Frame(SKCanvas c, float w, float h, float rim)
    {
        // The rim is added at both sides and at the top but not at the foot, which stays on the
        // ground: 270 by 400 with a rim of 22 gives 314 by 422. The sill then juts out 0.6 of a
        // rim further on each side.
        c.Cut(Gate(w + 2 * rim, h + rim), Colour.Cream, rim / 3, Stripes(Colour.Sand, 4, 20, 90, .5f));
        CommonPaper.Opening(c, Gate(w, h), -h / 2);
        c.Cut(Box(-w / 2 - rim * 1.6f, -2, w + rim * 3.2f, rim * .8f, 6), Colour.Kraft, 6, Wood(Colour.Bark, 6));
    }

    static void Leaf(SKCanvas c, float w, float h, string colour)
    {
        // A foot of h / 2 puts the origin in the middle of the leaf: one of 400 runs from -200 to
        // 200. The knob sits near the right edge, below the middle.
        c.Cut(Gate(w, h, h / 2), colour, 3, Stripes(Tone(colour, -.25f), 4, 54, 0, .55f));
        c.Brad(w / 2 - 28, h * .32f, 12);
    }

    static void DrawPanel(SKCanvas c)
    {
        c.Cut(Gate(712, 816, 410), Tone(Colour.Marigold, .3f), 4);
        c.Cut(Gate(680, 784, 394), Colour.Cream, 3);
        foreach (var y in new[] { -170, 290 })
        {
            // The hinges start at x = -404, just past the left edge of the 800 wide leaf and
            // opposite its knob.
            c.Cut(D($"M-404 {y - 20} h70 q36 20 0 40 h-70Z"), Colour.Plum, 5);
            c.Brad(-380, y, 7);
        }
    }

    static void DrawBigFrame(SKCanvas c)
    {
        c.Ground(0, 20, 1040);
        Frame(c, 800, 900, 44);
    }

    static void Town(SKCanvas c, string horizon, string hills, string trees)
    {
        // Painted from back to front: sky, far hills, houses, near hills, trees. The near hills
        // come after the houses, so that they cover the feet at 800 wherever they rise above it.
        Backdrop.Sky(c, Zenith, horizon, 620);
        Backdrop.Hills(c, hills, 8, 8, Leaves(Tone(hills, -.15f), 60, .35f), 520, 400, 470, 380, 460, 390, 480);
        for (var i = 0; i < 7; i++)
        {
            var (x, wall) = (150 + i * 275, Mix(hills, i % 2 == 0 ? Colour.Cream : Colour.Rose, .7f));
            // The remainder varies the heights without chance: 150, 187, 164, 201, 178, 155 and
            // 192.
            Props.House(c, x, 800, 150, 150 + i * 37 % 60, wall, Tone(hills, -.22f), i % 2);
            c.Hole(Box(x - 22, 672, 44, 54, 12), Tone(horizon, .3f), 4);
        }
        Backdrop.Hills(c, Tone(trees, .3f), 8, 7, null, 790, 770, 800, 775, 795, 770);
        foreach (
            var (x, size, kind) in new[]
            {
                (40f, 1.6f, 2),
                (520f, 1f, 1),
                (960f, .8f, 0),
                (1400f, 1.1f, 2),
                (1880f, 1.7f, 1),
            }
        )
            Props.Tree(c, x, Pavement, size, trees, kind);
        c.LampGlow(1920, 1200, .36f, .2f);
    }

    static void DrawCobbles(SKCanvas c)
    {
        Backdrop.Hills(c, "#E6C296", 9, 6, Stones, Pavement, Pavement - 8, Pavement + 4, Pavement - 6, Pavement + 2);
        // Both bushes have their centres outside the 1920 by 1200 picture, so just their inner
        // upper parts show in the lower corners.
        foreach (var (x, r, seed) in new[] { (-10f, 150f, 1), (1930f, 150f, 3) })
            c.Cut(Leafy(x, 1215, r * 1.2f, r * .7f, 9, seed), "#1F3F4A", 14, Leaves(Colour.Teal, 44, .35f));
    }

    static void Stones(SKCanvas c, SKRect bounds)
    {
        var (y, h) = (Pavement + 22, 15f);
        // Rows grow towards the viewer. The step uses the old height before that grows by 1.16, so
        // the first rows lie at 902, 924.5 and 950.6. The remainder shifts each row's start by 0,
        // 37, 24 and so on, which keeps the joints from lining up.
        for (var row = 0; y < 1230; row++, y += h * 1.5f, h *= 1.16f)
        for (float x = -60 + row * 37 % 50, w; x < 1960; x += w + h * .5f)
        {
            // Between 1.2 and 3 times the height, so x moves on with every stone and the row ends.
            // Sines instead of chance give the same stones at each drawing.
            w = h * (2.1f + .9f * MathF.Sin(x * .7f + row));
            c.Fill(Box(x, y + MathF.Sin(x) * 3, w, h, h * .45f), (int)(x + row) % 3 == 0 ? "#F9E2BC" : "#CFA07A", .6f);
        }
    }
}
