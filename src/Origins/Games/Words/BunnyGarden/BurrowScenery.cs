/*
 * Draws the pictures of the burrow and says where its things stand. Each sprite is entered in one
 * sheet together with what paints it, while the places are fixed points or are worked out from a
 * card's number and the count of cards. The gallery takes its lamps, its frames and the spark's
 * way from here; the game takes the card, its track and the horn's mouth. Painted shapes and
 * places repeat the same numbers, for instance 206, 1540 and 1034 for the holes, so both must be
 * changed together.
 */
using Corvanta.Look.Classic.BunnyGarden;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>The burrow below the bed, where words are read aloud and hung up.</summary>
static class BurrowScenery
{
    /// <summary>The order of the rims. Who looks out of a hole stands behind them.</summary>
    public const int InFront = 60;

    const string Earth = "#A8604A";
    const string Dark = "#4B2C33";
    const float HoleSize = 140;

    /// <summary>
    /// Must stay above the sprites: static fields are set in the order in which they are written,
    /// and each sprite is added to this sheet.
    /// </summary>
    public static readonly Sheet Sheet = new("bunny-burrow");

    public static readonly Sprite Parlour = Sheet.Add("parlour", DrawParlour, area: Sheet.WholeScreen);
    public static readonly Sprite Rims = Sheet.Add("rims", DrawRims, area: Sheet.WholeScreen);
    public static readonly Sprite Horn = Sheet.Add("horn", c => SoundCardParts.Funnel(c, 0, 0, 1.02f));
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 14);
    public static readonly Sprite Track = Sheet.Add("track", DrawTrack, lift: 7);
    public static readonly Sprite Handle = Sheet.Add("handle", DrawHandle, lift: 9);
    public static readonly Sprite Spark = Sheet.Add("spark", DrawSpark, lift: 5);
    public static readonly Sprite EmptyFrame = Sheet.Add("empty", c => SoundCardParts.PictureFrame(c, 0, 0, 1, "", ""));
    public static readonly Sprite Frame = Sheet.Add("frame", DrawFrame, lift: 8);
    public static readonly Sprite LampOff = Sheet.Add("lamp off", c => SoundCardParts.Bulb(c, 0, 0, 1, 0));
    public static readonly Sprite LampOn = Sheet.Add("lamp on", c => SoundCardParts.Bulb(c, 0, 0, 1, 1));
    public static readonly Sprite LampNext = Sheet.Add("lamp next", c => SoundCardParts.Bulb(c, 0, 0, 1, 2));
    public static readonly Sprite PowerOff = Sheet.Add("power off", c => SoundCardParts.Power(c, 0, 0, 88, on: false));
    public static readonly Sprite Power = Sheet.Add("power", c => SoundCardParts.Power(c, 0, 0, 88));

    public static readonly Vector2 Mouth = Screen.Spot(448, 700);
    public static readonly Vector2 Middle = Screen.Spot(985, 690);
    public static readonly Vector2 PowerPlace = Screen.Spot(1800, 934);

    /// <summary>
    /// Measured from the card's middle, since Sweep puts the track on the card's own object.
    /// </summary>
    public static readonly Vector2 UnderCard = new(0, -3.15f);

    /// <summary>The middles of the holes in which the two live who read here.</summary>
    public static readonly Vector2 LeftHole = Screen.Spot(206, 1034);
    public static readonly Vector2 RightHole = Screen.Spot(1540, 1034);

    /// <summary>From the middle of a hole: where they stand, and what shows of them.</summary>
    public static readonly Vector2 InHole = new(0, -1.48f);
    public static readonly Box AboveRim = new(new(-2.5f, -0.86f), new(2.5f, 4));

    /// <summary>From the horn over the lamps to the gallery.</summary>
    static readonly Vector2[] wire =
    [
        Screen.Spot(146, 480),
        Screen.Spot(146, 320),
        Screen.Spot(220, 262),
        Screen.Spot(1620, 262),
        Screen.Spot(1700, 330),
        Screen.Spot(1700, 420),
    ];

    /// <summary>
    /// The row is centred on 963: five cards stand at 711, 837, 963, 1089 and 1215, a single one at
    /// 963.
    /// </summary>
    public static Vector2 LampPlace(int card, int cards) => Screen.Spot(963 + (card - (cards - 1) / 2f) * 126, 316);

    /// <summary>Two columns; three rows stand closer than two.</summary>
    public static Vector2 FramePlace(int card, int cards) =>
        Screen.Spot(1602 + card % 2 * 196, cards > 4 ? 402 + card / 2 * 170 : 470 + card / 2 * 224);

    /// <summary>
    /// The limit of four must match FramePlace. A frame is painted 212 high, so at .76 it takes 161
    /// of the 170 between rows, and at .94 it takes 199 of the 224.
    /// </summary>
    public static float FrameSize(int cards) => cards > 4 ? .76f : .94f;

    /// <summary>
    /// The last point has the lamp's X but the wire's height, so the spark stops on the wire just
    /// above the lamp. The third point of the wire must therefore lie on its level stretch.
    /// </summary>
    public static Vector2[] WayToLamp(Vector2 lamp) => [.. wire.Take(3), lamp with { Y = wire[2].Y }];

    /// <summary>
    /// Goes on where WayToLamp stopped: along the level stretch to 1620, round the corner and down,
    /// then off the wire to the frame.
    /// </summary>
    public static Vector2[] WayToFrame(Vector2 frame) => [.. wire.Skip(3), frame];

    static void DrawParlour(SKCanvas c)
    {
        // Painted from back to front: earth, room, carrots, leaves, wire, holes, and last the glow
        // over everything. What comes later covers what came before.
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            Earth,
            0,
            Both(Flecks("#C98362", 900, 10), Flecks("#7F4238", 700, 12, 5)),
            0,
            .7f
        );
        using (
            c.InHole(
                Blob(960, 200, 1300, 240, 1440, 500, 1400, 880, 1180, 1080, 740, 1080, 500, 900, 440, 520, 590, 240),
                "#F6CF8E",
                26
            )
        )
        {
            Stripes("#F2BD74", 30, 76, 0, .5f)(c, new SKRect(400, 150, 1500, 1100));
            c.Cut(Box(300, 990, 1300, 300, 0), "#8A4A3C", 10, Stripes("#733A34", 5, 90, 90, .5f));
            c.Cut(Oval(960, 1040, 380, 34), Colour.Teal, 4, Dots(Colour.Cream, 5, 36, .6f));
        }
        (float X, float Size, float Tilt)[] carrots = [(300, 1, 6), (1404, .9f, -7), (1536, 1.08f, 5)];
        // The roots begin at about 134, and the leaves painted after them reach down to between
        // 138 and 166, so only the crowns are hidden.
        foreach (var (x, size, tilt) in carrots)
            using (c.At(x, 168, size, tilt))
                DrawRoot(c);
        c.TornWide(
            Blob(-120, -60, 2040, -60, 2040, 140, 1700, 166, 1300, 142, 960, 160, 600, 138, 260, 162, -120, 140),
            Colour.Leaf,
            14,
            0,
            Leaves(Colour.Moss, 40, .5f)
        );
        DrawWire(c);
        foreach (var x in (float[])[206, 1540])
        {
            // This oval is 20 larger all round than the hole cut into it next, and what is left
            // over is the rim.
            c.Cut(Oval(x, 1034, HoleSize + 20, HoleSize + 12), "#C98362", 6);
            c.Hole(Oval(x, 1034, HoleSize, HoleSize - 8), Dark, 16);
        }
        c.LampGlow(Screen.Width, Screen.Height, .4f, .3f, .9f);
    }

    static void DrawRoot(SKCanvas c) =>
        c.Cut(
            Blob(-42, -8, -20, -34, 20, -34, 42, -8, 26, 70, 6, 146, -4, 146, -24, 70),
            "#E8823C",
            8,
            (k, _) =>
            {
                // Each wrinkle starts and ends at the same height. Its control point lies halfway
                // and 6 lower, so it sags by 3.
                foreach (var (x, y, length) in new[] { (-34f, 14f, 26f), (8f, 34f, 24f), (-26f, 62f, 20f) })
                    k.Ink(D($"M{x} {y} q{length * .5f} 6 {length} 0"), "#B8562C", 5, .6f);
            }
        );

    static void DrawWire(SKCanvas c)
    {
        // Follows the corners listed in wire, then runs on to 880, just above the power button at
        // 934. The spark travels by wire and not by this path, so a change to one needs the same
        // change in the other.
        var path = D(
            "M146 480 V330 Q146 262 220 262 H1630 Q1700 262 1700 330 V790 Q1700 832 1740 832 Q1800 832 1800 880"
        );
        // The shadow goes first, 4 to the right and 8 down. The thin bright line goes last, or the
        // dark one would cover it.
        c.Ink(Move(path, 4, 8), "#23163A", 9, .25f);
        c.Ink(path, Dark, 10);
        c.Ink(path, Colour.Marigold, 3, .8f);
    }

    // The lower half of the two holes.
    static void DrawRims(SKCanvas c)
    {
        foreach (var x in (float[])[206, 1540])
        {
            // The same ovals as in DrawParlour. Only what lies below 1060 is kept, so this piece
            // can cover whoever looks out while the upper rim stays behind them.
            var ring = Minus(Oval(x, 1034, HoleSize + 20, HoleSize + 12), Oval(x, 1034, HoleSize, HoleSize - 8));
            c.Cut(And(ring, Box(x - 200, 1060, 400, 200, 0)), "#C98362", 6);
        }
    }

    // Room for a picture above, and for its word below.
    static void DrawCard(SKCanvas c)
    {
        c.Cut(
            SoundCardParts.ScallopedPlate(0, 0, 520, 640),
            Colour.Coral,
            14,
            Dots(Tone(Colour.Coral, .25f), 6, 34, .5f)
        );
        c.Cut(Box(-222, -282, 444, 564, 26), Colour.Cream, 4);
        // Ends at 74 while the cream field goes on to 282, which leaves the lower part for the
        // letters that FlashCard writes.
        c.Cut(Box(-196, -256, 392, 330, 18), Colour.Egg, 2, Dots("#FFF4DF", 7, 44, .6f));
    }

    static void DrawTrack(SKCanvas c)
    {
        c.Cut(Box(-234, -22, 468, 44, 22), Colour.Bark, 7);
        c.Hole(Box(-222, -11, 444, 22, 11), Dark, 4);
    }

    static void DrawHandle(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 62, 12, .04f), Colour.Cream, 9);
        c.Cut(Oval(0, 0, 48), Colour.Marigold, 3);
        // A triangle with its tip to the right, the way the handle is pulled.
        c.Cut(Poly(5, -14, -25, 24, 0, -14, 25), Colour.Cream, 3);
    }

    static void DrawSpark(SKCanvas c)
    {
        c.Cut(Star(0, 0, 52, 8, .4f, 10, 2), Colour.Cream, 4);
        c.Cut(Star(0, 0, 30, 8, .4f, 10, 2), Colour.Marigold, 2);
    }

    static void DrawFrame(SKCanvas c)
    {
        c.Cut(Box(-92, -106, 184, 212, 16), Colour.Marigold, 8, Wood(Colour.Bark, 12, .4f));
        c.Cut(Box(-74, -88, 148, 176, 8), Colour.Cream, 2);
    }
}
