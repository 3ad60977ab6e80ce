using Corvanta.Look.Games.DinoBall;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A ball court with a hoop in its middle and two rows of bots who watch.</summary>
static class Court
{
    public const float BallRadius = 1;
    const float HoopSize = 1.06f;

    static readonly string[] shells = [Colour.Rose, Colour.Egg, Colour.Sand, Colour.Lilac, Colour.Leaf];
    static readonly string[] leathers = [Colour.Coral, Colour.Marigold, Colour.Lilac, Colour.Leaf];

    public static readonly Sheet Sheet = new("dino-ball");

    public static readonly Sprite Hall = Sheet.Add("hall", DrawHall, area: Sheet.WholeScreen);
    public static readonly Sprite BackFans = Sheet.Add(
        "back fans",
        c => DrawFans(c, 0),
        area: new SKRect(0, 430, 1920, 660)
    );
    public static readonly Sprite BackBench = Sheet.Add(
        "back bench",
        c => DrawBench(c, 0),
        area: new SKRect(0, 570, 1920, 730)
    );
    public static readonly Sprite FrontFans = Sheet.Add(
        "front fans",
        c => DrawFans(c, 1),
        area: new SKRect(0, 550, 1920, 790)
    );
    public static readonly Sprite Floor = Sheet.Add("floor", DrawFloor, area: new SKRect(0, 680, 1920, 1200));
    public static readonly Sprite Hoop = Sheet.Add(
        "hoop",
        c => BallParts.Hoop(c, 0, 0, HoopSize, " ", null, Colour.Plum),
        lift: 9
    );
    public static readonly Sprite Rim = Sheet.Add("rim", DrawRim, lift: 4);
    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => Cut(c, Star(0, 0, 168, 16, .84f, -84, 6), Colour.Cream, 4),
        lift: 3
    );
    public static readonly Sprite Tag = Sheet.Add("tag", c => Cut(c, Oval(0, 0, 80), Colour.Cream, 3), lift: 3);
    public static readonly Sprite Shade = Sheet.Add("shade", c => Ground(c, 0, 0, 210));

    static readonly Sprite[] balls =
    [
        .. leathers.Select(
            (leather, i) => Sheet.Add($"ball {i}", c => BallParts.Ball(c, 0, 0, BallRadius * 120, "", leather), lift: 9)
        ),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>How near the camera comes to a shot.</summary>
    public const float CloseUpSize = 3.9f;

    public static readonly Vector2 Ring = Screen.Spot(960, 480);
    public static readonly Vector2[] Dinos = [Screen.Spot(250, 1120), Screen.Spot(1670, 1120)];
    public static readonly Vector2 Wings = new(5, 0);
    public static readonly Vector2[] Rests = [Screen.Spot(670, 1000), Screen.Spot(1250, 1000)];
    public static readonly Vector2 Board = new Vector2(0, 206) * HoopSize / 120;

    /// <summary>On which the balls bounce.</summary>
    public static readonly float Ground = Screen.Spot(0, 1120).Y;

    public static Sprite Ball(int number) => balls[number % balls.Length];

    static void DrawHall(SKCanvas c)
    {
        Backdrop.Sky(c, "#A9B8DC", "#C8D0E6", 800, Stripes("#93A5D0", 54, 150, 0, .28f));
        foreach (var side in new[] { -1, 1 })
            Thread(c, 960 + side * 180, -40, 130);
    }

    static void DrawFans(SKCanvas c, int row)
    {
        for (var i = 0; i < 11; i++)
        {
            var mood = Faces.Mood((i + row) % 3 == 0 ? "open" : "happy", "open", i < 5 ? .6f : -.6f, -.4f);
            mood.Shell = Tone(shells[(i * 2 + row) % shells.Length], .12f);
            mood = mood.Turn("armL", i % 2 == 0 ? 120 : 30).Turn("armR", i % 3 == 0 ? -120 : -30);
            At(c, 70 + i * 178 + row * 80, 630 + row * 120, .62f, () => Bots.Front.Draw(c, 0, 0, 1, mood));
        }
    }

    static void DrawBench(SKCanvas c, int row) =>
        Cut(c, Box(-20, 584 + row * 120, 1960, 160, 4), row == 0 ? "#8C9AC8" : "#7684B8", 7, Wood("#5F6DA0", 20, .3f));

    static void DrawFloor(SKCanvas c)
    {
        DrawBench(c, 1);
        Cut(c, Box(-20, 800, 1960, 90, 4), Colour.Coral, 9, Stripes(Colour.Cream, 60, 170, 30, .85f));
        Cut(c, Box(-20, 884, 1960, 340, 2), "#E3B277", 8, Wood(Colour.Kraft, 26, .5f));
        Ink(c, Oval(960, 1090, 420, 96), Colour.Cream, 13, .9f);
        Ink(c, Line(0, 916, 1920, 916), Colour.Cream, 12, .9f);
    }

    // The half of the ring that is in front of a ball in it.
    static void DrawRim(SKCanvas c)
    {
        c.Scale(HoopSize);
        for (var i = -3; i <= 3; i += 2)
            Cut(c, Strip(D($"M{i * 36} 26 Q{i * 34 + 12} 86 {i * 22 + 12} 150"), 8), Colour.Cream, 2);
        Cut(c, Minus(And(Oval(0, 10, 136, 34), Box(-200, 8, 400, 60, 0)), Oval(0, 4, 112, 22)), Colour.Coral, 5);
    }
}
