using Corvanta.Look.Games.RoyalPost;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.MessengerGame;

/// <summary>
/// Two courts with a road between them: the message begins at the left end of a land that is two screens wide, and
/// arrives at the other. Places are pixels from the upper left of the first screen.
/// </summary>
static class Court
{
    /// <summary>A free piece is larger than the saddle that it is made for.</summary>
    public const float TileSize = 1.35f;

    public static readonly Sheet Sheet = new("royal-post") { Zoom = 1.3f };

    static readonly Sprite tile = Sheet.Add("tile", DrawTile, lift: 7);
    public static readonly Sprite Saddle = Sheet.Add("saddle", c => DrawSaddle(c, isShining: false));
    public static readonly Sprite ShiningSaddle = Sheet.Add("shining saddle", c => DrawSaddle(c, isShining: true));
    public static readonly Sprite Gap = Sheet.Add("gap", c => DrawGap(c, isShining: false));
    public static readonly Sprite ShiningGap = Sheet.Add("shining gap", c => DrawGap(c, isShining: true));
    public static readonly Sprite Line = Sheet.Add("line", DrawLine, area: new SKRect(330, 20, 1930, 220));
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 12);

    public static readonly CardCut Letter = new(tile, TileSize, Letters: 0.74f, Room: new Vector2(1.02f, 0.76f));

    /// <summary>How far the camera travels.</summary>
    public static readonly float Way = Screen.Width / Screen.PixelsPerUnit;

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Rosalind = Screen.Spot(196, 800);
    public static readonly Vector2 Adaeze = Screen.Spot(2 * Screen.Width - 196, 800);
    public static readonly Vector2 FarAdaeze = Screen.Spot(1630, 400);
    public static readonly Vector2 Wings = Screen.Spot(-420, 1000);
    public static readonly Vector2 CardPlace = Screen.Spot(Screen.Width + 740, 330);

    /// <summary>Where the first queen comes riding from, and where she meets the other.</summary>
    public static readonly Vector2 Arrival = Screen.Spot(Screen.Width - 400, 1170);
    public static readonly Vector2 Meeting = Screen.Spot(2 * Screen.Width - 650, 1180);
    public static readonly Vector2 OnHorseback = new(-0.5f, 1.5f);

    public static Vector2 Firework(int number) =>
        Screen.Spot(Screen.Width + 260 + number * 5 % 6 * 240, 220 + number % 3 * 150);

    /// <summary>The foot of a tower stands at the outer end of its court.</summary>
    public static Vector2 Tower(bool isFirst) => Screen.Spot(isFirst ? 196 : 2 * Screen.Width - 196, 0);

    /// <summary>So many horses have room beside one another only if they are small.</summary>
    public static float HorseSize(int of) =>
        of switch
        {
            <= 2 => 1.04f,
            3 => 0.92f,
            4 => 0.78f,
            _ => 0.64f,
        };

    /// <summary>Where each horse waits; from five on, there are two rows.</summary>
    public static Vector2 Stand(int number, int of, bool isFirstCourt)
    {
        var rows = of > 4 ? 2 : 1;
        var inRow = (of + rows - 1) / rows;
        var (row, column) = (number / inRow, number % inRow);
        var count = row == 0 ? inRow : of - inRow;
        var x = 1130 + (column - (count - 1) / 2f) * Math.Min(560, 1320f / count) + (row == 1 ? 60 : 0);
        var y =
            rows == 1 ? 1130 - column % 2 * 40
            : row == 0 ? 870
            : 1150;
        return Screen.Spot(x + (isFirstCourt ? 0 : Screen.Width - 420), y);
    }

    /// <summary>In the race each has a lane, and every second one starts a little further on.</summary>
    public static Vector2 Lane(int number, int of, float share)
    {
        var y = 1150 - (of - 1 - number) * Math.Min(130, 340f / Math.Max(1, of - 1));
        return Screen.Spot(560 + number % 2 * 210 + share * Screen.Width, y);
    }

    /// <summary>The pieces of the message hang on a line before they travel.</summary>
    public static Vector2 OnLine(int number, int of)
    {
        var x = 1020 + (number - (of - 1) / 2f) * Math.Min(250, 1180f / of);
        var share = (x - 340) / 1620;
        var line = 150 * (1 - share) * (1 - share) + 500 * share * (1 - share) + 40 * share * share;
        return Screen.Spot(x, line + 62);
    }

    /// <summary>And on a banner where they arrive.</summary>
    public static Vector2 OnBanner(int number, int of) =>
        Screen.Spot(Screen.Width + 740 + (number - (of - 1) / 2f) * (of > 5 ? 206 : 228), 270);

    static void DrawTile(SKCanvas c) =>
        Cut(
            c,
            Poly(14, -69, -47, 69, -49, 67, 49, -67, 47),
            Colour.Cream,
            8,
            (k, _) => Ink(k, Box(-61, -41, 122, 82, 9), Colour.Marigold, 3, .9f)
        );

    static void DrawSaddle(SKCanvas c, bool isShining)
    {
        if (isShining)
            Cut(c, Box(-90, -68, 180, 136, 24), "#FFE9B0", 5);
        Cut(c, Box(-78, -58, 156, 116, 18), Colour.Sand, 3);
        Hole(c, Box(-68, -48, 136, 96, 12), "#5A2438", 8);
    }

    // Side by side, they are one banner.
    static void DrawGap(SKCanvas c, bool isShining)
    {
        foreach (var side in new[] { -1, 1 })
            Thread(c, side * 60, -400, -72);
        Cut(c, Box(-86, -78, 172, 18, 5), Colour.Marigold, 7);
        Cut(c, D("M-85 -66 H85 V70 L0 92 L-85 70Z"), Colour.Teal, 7, Dots(Tone(Colour.Teal, .2f), 5, 40, .5f));
        if (isShining)
            Cut(c, Box(-78, -57, 156, 114, 20), "#FFE9B0", 4);
        Hole(c, Box(-70, -49, 140, 98, 12), "#1E4C50", 8);
    }

    static void DrawLine(SKCanvas c) =>
        Cut(c, Strip(D("M340 150 Q1150 250 1960 40"), 9), Colour.Kraft, 5, Stripes(Colour.Bark, 4, 12, 30, .6f));

    // For the whole message, when it has been understood.
    static void DrawCard(SKCanvas c)
    {
        Thread(c, -380, -700, -110);
        Thread(c, 380, -700, -110);
        Cut(c, Box(-470, -150, 940, 300, 26), Colour.Marigold, 12, Dots(Tone(Colour.Marigold, .25f), 5, 40, .6f));
        Cut(c, Box(-446, -126, 892, 252, 18), Colour.Cream, 4);
    }
}
