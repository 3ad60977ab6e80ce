using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>A misty airfield with a hangar, and where everybody flies, lands and parks.</summary>
static class Airfield
{
    const string Mist = "#B0ADBE";
    const string Tarmac = "#ABA6BA";

    public static readonly Sheet Sheet = new("beetle-airfield");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Field = Sheet.Add("field", DrawField, area: new SKRect(0, 440, 1920, 1200));
    public static readonly Sprite Windsock = Sheet.Add("windsock", c => BeetleParts.Windsock(c, 0, 0, 1), lift: 6);
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => Props.Cloud(c, 0, 560, .74f, top: -60), lift: 9);
    public static readonly Sprite Thread = Sheet.Add("thread", DrawThread, area: new SKRect(-6, -2400, 10, -280));

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 SockPole = Screen.Spot(1120, 880);
    public static readonly Vector2[] CloudHooks =
    [
        Screen.Spot(440, -30),
        Screen.Spot(1010, -90),
        Screen.Spot(1730, -150),
    ];
    public static readonly Vector2 Marshal = Screen.Spot(190, 1150);
    public static readonly Vector2 Pad = Screen.Spot(930, 985);

    /// <summary>Where the feet of a landing beetle come down.</summary>
    public static readonly Vector2 Touchdown = Screen.Spot(930, 995);

    /// <summary>In front of the hangar, where all who have landed stand on each other.</summary>
    public static readonly Vector2 Tower = Screen.Spot(1560, 925);

    static readonly Vector2[] rounds =
    [
        Screen.Spot(330, 590),
        Screen.Spot(640, 450),
        Screen.Spot(960, 600),
        Screen.Spot(1280, 450),
        Screen.Spot(1590, 590),
    ];

    public static int Rounds => rounds.Length;

    /// <summary>The corners of a small round through the air, one for each beetle.</summary>
    public static Vector2[] Round(int number)
    {
        // All go the same way around, so that nobody hides another.
        var middle = rounds[number];
        return
        [
            middle + new Vector2(-0.75f, 0.1f),
            middle + new Vector2(0, 0.5f),
            middle + new Vector2(0.75f, 0),
            middle + new Vector2(0, -0.4f),
        ];
    }

    /// <summary>Above the screen, from where a round begins.</summary>
    public static Vector2 Above(int number) => new(rounds[number].X * 1.25f, 7.5f);

    /// <summary>On the ground at the very end, from left to right.</summary>
    public static Vector2 Parade(float place) => Screen.Spot(430 + place * 262, 1090 + Math.Abs(2 - place) * 22);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#DDD9D8", "#FBE6CF", 800);
        c.Fill(Oval(960, 700, 900, 260), "#F9CBA4", .55f, 60);
    }

    static void DrawField(SKCanvas c)
    {
        Backdrop.Hills(c, "#CDC6D2", 8, 8, null, 720, 660, 700, 640, 690, 650, 700);
        Backdrop.Hills(c, Mist, 9, 8, Flecks("#9C99AE", 140, 6), 820, 800, 810, 800, 806, 800, 820);
        BeetleParts.Hangar(c, 1520, 870, 640, 400, "#B9B3C8", "#8C86A4");
        c.Cut(D("M-40 890 Q960 840 1960 890 V1260 H-40Z"), Tarmac, 9, Flecks("#C6C1D0", 200, 7));
    }

    static void DrawThread(SKCanvas c) => c.Thread(0, -2400, -284);
}
