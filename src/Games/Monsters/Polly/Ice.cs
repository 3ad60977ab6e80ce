/*
 * Draws the arctic scene and holds the places that things take in it. The pictures are static
 * sprites on one Sheet. PutOn sets up the land, the sun and the lines, while the drift, the tray
 * and the sign are left to whoever uses them. Places are written in pixels with y downwards, and
 * Screen.Spot turns them into world positions. Peg and OnTray serve both the drawing and the
 * placing, so that fish meet their pegs and hollows.
 */
using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>A throne of ice, and fish on two lines beside it.</summary>
static class Ice
{
    const int FishOnALine = 6;
    const int FirstLine = 330;
    const int SecondLine = 610;
    const int LineStart = 130;
    const int LineEnd = 1160;
    const int SunPlace = 1290;
    const int TrayWidth = 960;

    static readonly string[] fishColours =
    [
        Colour.Coral,
        Colour.Teal,
        Colour.Marigold,
        Colour.Lilac,
        Colour.Rose,
        "#4F9AA8",
    ];

    /// <summary>
    /// Has to stand above the sprites: static fields are set in the order of the text, and below
    /// them it would still be null at the first Add.
    /// </summary>
    public static readonly Sheet Sheet = new("polly-ice");

    /// <summary>
    /// Made from the same list as LittleFish, so one index gives the same fish in both. With i % 3
    /// the six colours share three kinds: 0 and 3 differ only in colour.
    /// </summary>
    public static readonly Sprite[] Fish =
    [
        .. fishColours.Select((colour, i) => Sheet.Add($"fish {i}", c => DrawHanging(c, colour, i % 3), lift: 6)),
    ];

    /// <summary>The same, as they lie on the tray.</summary>
    public static readonly Sprite[] LittleFish =
    [
        .. fishColours.Select(
            (colour, i) =>
                Sheet.Add($"little fish {i}", c => ParrotParts.Fish(c, 1, 0, .3f, colour, kind: i % 3), lift: 3)
        ),
    ];
    public static readonly Sprite TrayBoard = Sheet.Add("tray", DrawTray, lift: 12);
    public static readonly Sprite SignBoard = Sheet.Add("sign", DrawSign, lift: 8);

    /// <summary>The friends stand on its edge, and their tails hang down behind it.</summary>
    public static readonly Sprite Drift = Sheet.Add("drift", DrawDrift, area: new SKRect(0, 960, 1920, 1200));

    static readonly Sprite land = Sheet.Add("land", DrawLand, area: Sheet.WholeScreen);
    static readonly Sprite lines = Sheet.Add("lines", DrawLines, area: new SKRect(0, 240, 1300, 1000));
    static readonly Sprite sun = Sheet.Add("sun", DrawSun, lift: 8);

    public static readonly Vector2 Perch = Screen.Spot(1560, 730);

    /// <summary>The other two come from the left, and stay on either side of the throne, where no fish hangs.</summary>
    public static readonly Vector2 SkatersStart = Screen.Spot(-260, 1010);
    public static readonly Vector2[] Friends = [Screen.Spot(1672, 1010), Screen.Spot(1325, 1000)];

    public static readonly Vector2 Tray = Screen.Spot(750, 1090);

    /// <summary>To be counted, with the parrot still in sight.</summary>
    public static readonly Vector2 TrayInFront = Screen.Spot(860, 815);

    public static readonly Vector2 Sign = Screen.Spot(130, 1150);

    /// <summary>The middle of its board, from its foot.</summary>
    public static readonly Vector2 OnSign = new(0, 136 / Screen.PixelsPerUnit);

    public static readonly ParticleKind Snow = new([PaperBits.Dot], [Colour.Cream])
    {
        Rate = 20,
        Area = new Vector2(16, 0),
        Lifetime = (5, 7),
        Size = (0.14f, 0.32f),
        Speed = (0.8f, 1.5f),
        Direction = (265, 275),
        Gravity = 0.6f,
        Drag = 0.4f,
        Sway = 0.3f,
    };

    /// <summary>Twelve pegs.</summary>
    public static IEnumerable<Vector2> Places =>
        Enumerable
            .Range(0, 2 * FishOnALine)
            .Select(i =>
            {
                var (x, y) = Peg(i);
                return Screen.Spot(x, y + 110);
            });

    /// <summary>
    /// Divides 900 pixels, the board less 30 at either end, into twelve cells and takes the middle
    /// of each: place 0 is at -412.5 pixels, place 11 at 412.5, with 75 between neighbours.
    /// </summary>
    public static Vector2 OnTray(int place) =>
        new(((place + 0.5f) / CountTray.Most - 0.5f) * (TrayWidth - 60) / Screen.PixelsPerUnit, 0);

    /// <summary>Back to front.</summary>
    public static void PutOn(StageObject stage)
    {
        stage.Put("Land", new SpriteRenderer(land), Screen.Spot(0, 0));
        stage.Put("Sun", new SpriteRenderer(sun), Screen.Spot(SunPlace, -20)).With(new Toy(Shine) { Swings = true });
        stage.Put("Lines", new SpriteRenderer(lines), Screen.Spot(0, 0));
    }

    static void Shine()
    {
        Sounds.SFX_Glow.Play();
        // The middle of the sun's disc: it is drawn at 240 and put at -20, which makes 220.
        Particles.Burst(ParticleKind.Stars, Screen.Spot(SunPlace, 220));
    }

    // The lines sag a little in the middle.
    static (float X, float Y) Peg(int i)
    {
        // Runs from .09 to .91 over the six pegs (.09 + 5 * .164), which leaves the same gap to
        // the post at both ends.
        var share = .09f + i % FishOnALine * .164f;
        // Follows the very curve that DrawLines draws: with its control point 70 lower, a
        // quadratic is 2 * 70 * t * (1 - t) lower at t. That is 35 pixels halfway and 11.5 at the
        // first peg. If the 70 there changes, the 140 here has to change with it.
        var y = (i < FishOnALine ? FirstLine : SecondLine) + 140 * share * (1 - share);
        return (float.Lerp(LineStart, LineEnd, share), y);
    }

    static void DrawHanging(SKCanvas c, string colour, int kind)
    {
        // Turned before the fish is drawn: what points right in the flat fish points up here, and
        // that is the tail it hangs by.
        c.RotateDegrees(-90);
        ParrotParts.Fish(c, 0, 0, 1, colour, kind: kind);
    }

    static void DrawTray(SKCanvas c)
    {
        c.Cut(Box(-TrayWidth / 2, -62, TrayWidth, 124, 56), Colour.Cream, 12);
        c.Cut(Box(-TrayWidth / 2 + 14, -48, TrayWidth - 28, 96, 44), "#DCE9E6", 3);
        // OnTray gives world units, so they are turned back into pixels. A hollow is 66 wide and
        // the step is 75, which leaves 9 between two.
        for (var i = 0; i < CountTray.Most; i++)
            c.Hole(Oval(OnTray(i).X * Screen.PixelsPerUnit, 0, 33), Tone("#DCE9E6", -.16f), 5);
    }

    static void DrawSign(SKCanvas c)
    {
        c.Ground(0, 0, 130);
        c.Cut(Box(-13, -90, 26, 96, 4), Colour.Bark, 5, Wood(Colour.Ink, 6, .3f, true));
        c.Cut(Box(-98, -226, 196, 176, 26), Colour.Coral, 8);
        c.Cut(Box(-84, -212, 168, 148, 18), Colour.Cream, 3);
    }

    static void DrawSun(SKCanvas c)
    {
        c.Thread(0, -20, 170);
        c.Cut(Oval(0, 240, 78), "#FCE9B8", 8);
    }

    static void DrawLines(SKCanvas c)
    {
        foreach (var x in new[] { LineStart, LineEnd })
        {
            c.Ground(x, 930, 90);
            c.Cut(Box(x - 12, 286, 24, 650, 6), Colour.Kraft, 8, Wood(Colour.Bark, 7, .4f, true));
            c.Cut(Oval(x, 282, 20), Colour.Coral, 5);
        }
        foreach (var y in new[] { FirstLine, SecondLine })
            c.Cut(Strip(D($"M{LineStart} {y} Q{(LineStart + LineEnd) / 2} {y + 70} {LineEnd} {y}"), 7), Colour.Bark, 5);
        for (var i = 0; i < 2 * FishOnALine; i++)
        {
            var (x, y) = Peg(i);
            c.Cut(Box(x - 8, y - 16, 16, 40, 5), Colour.Kraft, 4);
        }
    }

    static void DrawLand(SKCanvas c)
    {
        // Painted from far to near, as each cut covers what lies behind it: sky, icebergs, far
        // hills, the throne and its cap, and then the near snow, which hides the foot of the
        // throne.
        Backdrop.Sky(c, "#8FC6D2", "#FBE9D2", 640, Flecks(Colour.Cream, 90, 8, 5));
        foreach (
            var (x, y, size, kind) in new[] { (420f, 620f, 1.3f, 0), (820f, 610f, .9f, 1), (1240f, 620f, 1.2f, 0) }
        )
            ChoirParts.Iceberg(c, x, y, size, "#A4CFD8", kind);
        Backdrop.Hills(c, "#E6F3EF", 9, 9, null, 620, 600, 590, 620, 600, 610, 590);
        c.Cut(Poly(30, 1250, 1020, 1290, 760, 1420, 700, 1760, 690, 1900, 760, 1990, 1020), "#A9D3D2", 14, DrawFacets);
        c.Cut(
            Blob(
                "1270 760, 1400 690, 1580 672, 1780 680, 1920 740, 1880 790, 1800 740, 1740 800, 1660 744, 1560 790, "
                    + "1480 748, 1400 800, 1340 760"
            ),
            Colour.Cream,
            7
        );
        Backdrop.Hills(c, "#FFFBF0", 13, 9, Flecks("#C9DEDC", 120, 7, 5), 900, 880, 900, 930, 950, 980, 990);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    /// <summary>
    /// Has the colour, flecks and settings of the near snow in DrawLand, so that the two pass for
    /// one surface. Change them together.
    /// </summary>
    static void DrawDrift(SKCanvas c) =>
        Backdrop.Hills(c, "#FFFBF0", 13, 9, Flecks("#C9DEDC", 120, 7, 5), 1016, 1030, 1020, 1026, 1008, 1016, 1020);

    static void DrawFacets(SKCanvas c, SKRect area)
    {
        // Both facets begin on corners of the throne's outline in DrawLand, 1290 760 and 1760 690,
        // and have to follow it if it moves.
        c.Fill(D("M1290 760 L1420 700 L1400 1020 H1250Z"), Colour.Cream, .45f);
        c.Fill(D("M1760 690 L1900 760 L1990 1020 H1800Z"), Colour.Teal, .18f);
    }
}
