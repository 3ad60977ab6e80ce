/*
 * Holds the scenery of the beach and the geometry that a game on it needs. The sprites are painted
 * by the Draw methods at the end, either as whole screens or around an origin of their own. The
 * places are written in the same drawing coordinates and turned into world positions by
 * Screen.Spot, except for the runs in Paths, which are given in world units. Drawings and places
 * depend on each other without a check: the flood's area fits the range of Tide, and the cards'
 * pegs fit the line in DrawShore.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.StampingCrab;

/// <summary>The coach's beach: what is drawn, where it lies, and who is in front.</summary>
static class Beach
{
    /// <summary>Orders, back to front.</summary>
    public const int Printed = 5;
    public const int Words = 10;
    public const int Team = 30;
    public const int Carried = 34;
    /// <summary>
    /// Above the words, the team and what it carries, so the wave covers them, but below the
    /// pictures and the coach.
    /// </summary>
    public const int Wave = 40;
    public const int Pictures = 50;
    public const int Coach = 60;
    public const int Air = 80;

    /// <summary>The side of a picture between its posts.</summary>
    public const float PictureSide = 300 / Screen.PixelsPerUnit;

    /// <summary>
    /// In drawing units, and half of the 300 in PictureSide. The opening is drawn from this one, so
    /// both have to change together.
    /// </summary>
    const float HalfPicture = 150;
    const string Sand = "#FFE2D8";

    /// <summary>The side of a small picture on the line.</summary>
    public const float CardSide = 0.78f;

    /// <summary>
    /// The sprites below call it while the static fields are being filled in their order, so it has
    /// to come before them.
    /// </summary>
    public static readonly Sheet Sheet = new("stamping beach");

    /// <summary>Whirled up.</summary>
    public static readonly ParticleKind Dust = ParticleKind.Dust with
    {
        Colours = ["#FFE2D8", "#F8CDB8"],
        Area = new(1.6f, 0.1f),
    };

    public static readonly Sprite Shore = Sheet.Add("shore", DrawShore, area: Sheet.WholeScreen);

    /// <summary>Its lower edge is its foot.</summary>
    public static readonly Sprite Flood = Sheet.Add("flood", DrawFlood, area: new(-40, -1240, 1960, 60));

    /// <summary>All of the beach at high tide.</summary>
    public static readonly Sprite Shallows = Sheet.Add("shallows", DrawShallows, area: Sheet.WholeScreen);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 5);
    public static readonly Sprite Frame = Sheet.Add("frame", DrawFrame);
    /// <summary>
    /// Exactly as large as the opening in the frame, 300 by 300, so it covers the whole picture
    /// when it lies at the same place.
    /// </summary>
    public static readonly Sprite Blind = Sheet.Add("blind", DrawBlind);
    public static readonly Sprite Rod = Sheet.Add("rod", DrawRod, lift: 4);
    public static readonly Sprite Label = Sheet.Add("label", DrawLabel, lift: 6);
    public static readonly Sprite Shadow = Sheet.Add("shadow", c => c.Ground(0, 0, 210));
    public static readonly Sprite Ball = Sheet.Add("ball", DrawBall, lift: 12);

    /// <summary>As wide as its word: only its middle stretches.</summary>
    public static readonly Sprite Plank = Sheet.Add(
        "plank",
        DrawPlank,
        area: new(-170, -84, 170, 84),
        borders: new Borders(60, 0, 60, 0)
    );

    /// <summary>Where letters are missing.</summary>
    public static readonly Sprite Gap = Sheet.Add(
        "gap",
        c => c.Hole(Box(-52, -50, 104, 100, 16), "#DDB58E", 7),
        area: new(-60, -58, 60, 58),
        borders: new Borders(26, 0, 26, 0)
    );

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    /// <summary>
    /// 20 above EdgeOfSand, where nobody stamps.
    /// </summary>
    public static readonly Vector2 CoachsHome = Screen.Spot(960, 520);
    public static readonly Vector2[] PicturePlaces = [Screen.Spot(430, 236), Screen.Spot(1490, 236)];

    /// <summary>Above it, nobody stamps.</summary>
    public static readonly float EdgeOfSand = Screen.Spot(0, 540).Y;

    /// <summary>Of the wave's edge: out of sight, and over all of the sand.</summary>
    public static readonly (float High, float Low) Tide = (Screen.Spot(0, -80).Y, Screen.Spot(0, 1130).Y);

    /// <summary>Places of words on the sand, row by row.</summary>
    public static readonly Vector2[] Slots =
    [
        .. from y in (float[])[700, 880, 1060] from x in (float[])[400, 960, 1520] select Screen.Spot(x, y),
    ];

    /// <summary>Which three lie together: by columns, by rows, or all over the place.</summary>
    public static readonly int[][][] Layouts =
    [
        [
            [0, 3, 6],
            [1, 4, 7],
            [2, 5, 8],
        ],
        [
            [0, 1, 2],
            [3, 4, 5],
            [6, 7, 8],
        ],
        [
            [0, 4, 8],
            [1, 5, 6],
            [2, 3, 7],
        ],
        [
            [0, 5, 7],
            [1, 3, 8],
            [2, 4, 6],
        ],
    ];

    /// <summary>From where the team comes, and how far it runs before it throws.</summary>
    public static readonly (Vector2 From, Vector2 To)[] Paths =
    [
        (new(-10, -2.6f), new(-6.6f, -2.6f)),
        (new(0, -7.4f), new(0, -4.4f)),
        (new(10, -2.6f), new(6.6f, -2.6f)),
    ];

    /// <summary>Beside the pictures, where some stay to watch.</summary>
    public static readonly (Vector2 Left, Vector2 Right) Benches = (Screen.Spot(146, 572), Screen.Spot(1774, 572));

    /// <summary>Where the whole team lines up with its words.</summary>
    public static readonly Vector2[] Lineup =
    [
        .. from y in (float[])[830, 1130] from x in (float[])[345, 960, 1575] select Screen.Spot(x, y),
    ];

    /// <summary>Between them, where it covers no word.</summary>
    public static readonly Vector2 BallPlace = Screen.Spot(645, 1010);

    /// <summary>On the line between the pictures.</summary>
    public static Vector2 PlaceOnLine(int number) => Screen.Spot(724 + 104 * number, 112);

    /// <summary>
    /// Painted from far to near: sky, sun, line, three waves, and then the sand, which covers the
    /// lower part of the last wave.
    /// </summary>
    static void DrawShore(SKCanvas c)
    {
        Backdrop.Sky(c, "#BDE8E2", "#F9DCC6", 420);
        c.Thread(628, -40, 110);
        c.Cut(Oval(628, 166, 66), "#FBC58E", 5);
        // It sags from 26 at the ends to 61 in the middle, as a curve of this kind goes only
        // halfway to its control point at 96. PlaceOnLine counts on that height.
        c.Cut(Strip(D("M-20 26 Q960 96 1940 26"), 5), Colour.Bark, 3);
        Backdrop.WaveEdge(c, 220, "#8CD0CC", 210, 12, 30);
        Backdrop.WaveEdge(c, 276, "#64B7B8", 240, 14, 100, 9);
        Backdrop.WaveEdge(c, 340, "#A9E0D8", 270, 16, 40, 8);
        Backdrop.Hills(
            c,
            Sand,
            11,
            12,
            Both(Flecks("#D98E78", 150, 6), Dots("#F8CDB8", 5, 70, .6f)),
            430,
            408,
            420,
            402,
            424,
            408,
            430
        );
        // Place, size, colour and turn. The shells keep clear of the words: the closest, at 652,
        // 730, is about 254 away from the slot at 400, 700.
        foreach (
            var (x, y, size, colour, turn) in new[]
            {
                (84f, 560f, .6f, Colour.Lilac, 20f),
                (1836f, 560f, .56f, Colour.Marigold, -24f),
                (652f, 730f, .42f, Colour.Cream, 40f),
                (1262f, 915f, .44f, Colour.Rose, -16f),
                (74f, 1150f, .66f, Colour.Rose, -30f),
                (1850f, 1140f, .62f, Colour.Lilac, 16f),
            }
        )
            DrawShell(c, x, y, size, colour, turn);
        c.Cut(Star(1268, 560, 40, 5, .48f, 12, 12), Colour.Coral, 4, Dots(Colour.Cream, 3, 15, .6f));
    }

    static void DrawShell(SKCanvas c, float x, float y, float size, string colour, float turn)
    {
        // Shifts, scales and turns all that follows until the method ends, so the shell itself can
        // be drawn around zero.
        using var _ = c.At(x, y, size, turn);
        c.Cut(
            D("M0 40 L-46 -4 Q-52 -30 -34 -36 Q-26 -52 -10 -46 Q0 -58 10 -46 Q26 -52 34 -36 Q52 -30 46 -4Z"),
            colour,
            5,
            (canvas, _) =>
            {
                // The ribs start together at the foot and spread out to the rim.
                foreach (var rib in (int[])[-30, -14, 0, 14, 30])
                    canvas.Ink(Line(0, 36, rib, -44), Tone(colour, -.25f), 3, .5f);
            }
        );
    }

    static void DrawShallows(SKCanvas c)
    {
        // At 372 it begins above the sand, whose upper edge lies between 402 and 430, so no dry
        // strip is left. The next two begin lower and are laid over it.
        Backdrop.WaveEdge(c, 372, "#A9E0D8", 270, 14, 120, 7);
        Backdrop.WaveEdge(c, 560, "#BCE9E0", 330, 15, 40, 4, Prints.Ripples("#DDF5EE", 90, .8f));
        Backdrop.WaveEdge(c, 850, "#CDF0E6", 360, 17, 200, 4, Prints.Ripples("#E9FAF3", 100, .8f));
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-47, -47, 94, 94, 8), Colour.Cream, 5);
        // The peg reaches from 66 to 34 above the card's middle. With PlaceOnLine at 112 that is
        // 46 to 78 for a card in full size, and the line passes through it at about 60.
        c.Cut(Box(-6, -66, 12, 32, 3), Colour.Coral, 3);
    }

    // A wave that runs up the beach has its edge below.
    static void DrawFlood(SKCanvas c)
    {
        // Half a turn around 1920, 0 puts the water above its edge instead of below. The sprite's
        // area ends 60 below the foot and 1240 above it: at the high end of Tide, -80, it stays
        // out of sight at -20, and at the low end, 1130, it still reaches up to -110, beyond the
        // top of the screen.
        using (c.At(1920, 0, rot: 180))
            Backdrop.WaveEdge(c, 0, Colour.Cream, 300, 22, 0, 14, bottom: 1300);
        // The water is the same shape 44 higher, which leaves a border of the cream one showing as
        // foam.
        using (c.At(1920, -44, rot: 180))
            Backdrop.WaveEdge(c, 0, "#8CD0CC", 300, 20, 60, 4, Prints.Ripples("#C9EFE8", 90, .7f), bottom: 1300);
    }

    static void DrawFrame(SKCanvas c)
    {
        // The posts come first, because the board reaches down to 172 and has to cover their upper
        // ends, which begin at 120.
        foreach (var side in (int[])[-1, 1])
        {
            c.Ground(side * 116, 250, 90);
            c.Cut(Box(side * 116 - 14, 120, 28, 132, 6), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
        }
        const float rim = HalfPicture + 22;
        c.Cut(Box(-rim, -rim, 2 * rim, 2 * rim, 22), Colour.Kraft, 12, Wood(Colour.Bark, 13, .4f));
        // Stays open until the end of the method, so the rays are drawn inside the opening.
        using var _ = c.InHole(Box(-HalfPicture, -HalfPicture, 2 * HalfPicture, 2 * HalfPicture, 12), "#FFEBC0", 8);
        // Sunburst gives back a drawing method, which is called here at once instead of being
        // handed to Cut.
        Prints.Sunburst(0, 0, Colour.Marigold, 16, .22f)(c, default);
    }

    static void DrawBlind(SKCanvas c) =>
        c.Cut(
            Box(-HalfPicture, -HalfPicture, 2 * HalfPicture, 2 * HalfPicture, 4),
            "#BFE3DC",
            0,
            Stripes("#A9D5CD", 5, 30, 90, .7f),
            0
        );

    static void DrawRod(SKCanvas c)
    {
        c.Cut(Box(-49, -9, 98, 18, 8), Colour.Teal, 4);
        c.Cut(Oval(0, 16, 9), Colour.Marigold, 3);
    }

    static void DrawLabel(SKCanvas c) => c.Cut(Poly(10, -150, -44, 148, -46, 152, 44, -148, 46), Colour.Cream, 6);

    /// <summary>
    /// Lies within the sprite's area of 340 by 168. With 60 kept at either end, the 220 between
    /// them stretch, so the slanted ends keep their shape.
    /// </summary>
    static void DrawPlank(SKCanvas c) =>
        c.Cut(Poly(16, -158, -68, 154, -72, 160, 66, -152, 70), Tone(Colour.Cream, -.02f), 8, Wood("#D9B48C", 17, .4f));

    static void DrawBall(SKCanvas c)
    {
        const float radius = 330;
        var disc = Oval(0, 0, radius);
        c.Cut(disc, Colour.Cream, 12);
        string[] colours = [Colour.Coral, Colour.Marigold, Colour.Teal];
        // One shape, turned to 14, 134 and 254 degrees. Its outline runs out to 420, beyond the
        // radius of 330, so And trims it to the disc; the cream of the disc shows between the
        // slices.
        for (var slice = 0; slice < 3; slice++)
            using (c.At(0, 0, rot: slice * 120 + 14))
                c.Cut(
                    And(Oval(0, 0, radius), D("M0 0 Q150 -120 120 -420 L420 -260 Q240 -60 0 0Z")),
                    colours[slice],
                    3,
                    Dots(Tone(colours[slice], .3f), 8, 60, .5f)
                );
        // Cut last, to cover the point where the three slices meet.
        c.Cut(Oval(0, 0, 54), Colour.Lilac, 5);
    }
}
