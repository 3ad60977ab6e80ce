using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A room with a lift, and a shelf for the clean pictures.</summary>
static class TidyRoom
{
    const string Door = Colour.Teal;

    /// <summary>Of each half of the lift's door.</summary>
    public const float DoorWidth = 172 / 120f;

    public static readonly Sheet Sheet = new("tidy-room");

    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Lift = Sheet.Add("lift", DrawLift);
    public static readonly Sprite LiftDoor = Sheet.Add("lift door", DrawDoor, lift: 7);
    public static readonly Sprite LiftButtons = Sheet.Add("lift buttons", DrawLiftButtons, lift: 4);
    public static readonly Sprite Bucket = Sheet.Add("bucket", c => CleaningParts.Bucket(c, 0, 0, 1.1f), lift: 8);
    public static readonly Sprite Blocks = Sheet.Add("blocks", c => Props.Blocks(c, 0, 0, 1), lift: 8);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 9);
    public static readonly Sprite Fluff = Sheet.Add("fluff", DrawFluff);
    public static readonly Sprite DustBunny = Sheet.Add("dust bunny", DrawDustBunny, lift: 7);
    public static readonly Sprite Name = Sheet.Add("name", c => c.Cut(Box(-150, -50, 300, 100, 20), Colour.Cream, 6));
    public static readonly Sprite LampOff = Sheet.Add("lamp off", c => DrawLamp(c, Colour.Plum));
    public static readonly Sprite LampOn = Sheet.Add("lamp on", c => DrawLamp(c, Colour.Marigold));
    public static readonly Sprite Ball = Sheet.Add("mirror ball", DrawBall, lift: 9);
    public static readonly Sprite Spot = Sheet.Add("spot", c => c.Fill(Oval(0, 0, 60, 46), Colour.Cream, .75f, 5));

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 LiftFoot = Screen.Spot(290, 965);
    public static readonly Vector2 InLift = Screen.Spot(290, 985);
    public static readonly Vector2 Robot = Screen.Spot(800, 1110);
    public static readonly Vector2 BucketPlace = Screen.Spot(480, 1130);
    public static readonly Vector2 BlocksPlace = Screen.Spot(1730, 1130);
    public static readonly Vector2 BallHook = Screen.Spot(1180, -20);

    public static readonly Vector2 BesideBucket = Screen.Spot(640, 1150);

    /// <summary>In front of the robot, where it looks at what it has been brought.</summary>
    public static readonly Vector2 Basin = Screen.Spot(1130, 690);

    /// <summary>Beside the robot's duster.</summary>
    public static readonly Vector2 OnLine = Screen.Spot(1230, 278);

    /// <summary>On the shelf, where the clean pictures stand.</summary>
    public static Vector2 OnShelf(int place) => Screen.Spot(1270 + place * 140, 718);

    /// <summary>On the rug, where so many dance side by side.</summary>
    public static Vector2 OnRug(int place, int count) =>
        Screen.Spot(1390 + (place - (count - 1) / 2f) * Math.Min(240, 760f / count), 800 + place % 2 * 24);

    /// <summary>In the foam there is room for one beside the other.</summary>
    public static Vector2 InFoam(int place) =>
        BucketPlace + new Vector2((place % 3 - 1) * 0.46f, 1.45f + place / 3 * 0.4f);

    /// <summary>Where they dance, to the left of the robot.</summary>
    public static Vector2 BesideLift(int place) =>
        Screen.Spot(140 + place % 3 * 190, 1090 + (place % 2 + place / 3) * 50);

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(c, "#FBEBD0", "#FBF1DC", 900, Both(Stripes("#F3D3B0", 10, 90, 0, .5f)));
        c.Cut(Box(-20, 700, 1960, 260, 2), "#BCD3DC", 3, Stripes("#A5C2CF", 8, 60, 0, .6f));
        Backdrop.Floor(c, 930, "#E4A58F", Check("#F3C9B4", 130, .3f), Colour.Cream);
        c.Cut(Box(-20, 686, 1960, 22, 3), Colour.Cream, 5);
        c.Cut(Oval(1120, 1100, 680, 92), "#7FA9B8", 5, Stripes(Colour.Cream, 16, 70, 0, .4f));
        c.Cut(Oval(1120, 1096, 580, 66), Tone(Colour.Egg, .2f), 2);
        c.Cut(Box(1180, 850, 740, 26, 5), Colour.Kraft, 9, Wood(Colour.Bark, 8));
        foreach (var x in new[] { 1250, 1820 })
            c.Cut(Poly(3, x - 16, 876, x + 16, 876, x + 12, 930, x - 12, 930), Colour.Bark, 5);
    }

    static void DrawLift(SKCanvas c)
    {
        c.Cut(Box(-216, -690, 432, 694, 30), Colour.Cream, 9, Stripes(Colour.Sand, 6, 44, 90, .5f));
        using var _ = c.InHole(Box(-172, -540, 344, 544, 12), "#C2A9BE", 14);
        c.Fill(Box(-172, -80, 344, 90, 0), Colour.Plum, .4f);
    }

    // Hangs at its outer edge, so that it folds away like paper.
    static void DrawDoor(SKCanvas c) =>
        c.Cut(Box(0, -540, 172, 544, 4), Door, 7, Stripes(Tone(Door, .22f), 7, 40, 0, .4f));

    static void DrawLiftButtons(SKCanvas c)
    {
        for (var lamp = -1; lamp <= 1; lamp++)
        {
            c.Cut(Oval(lamp * 84, -612, 30), Colour.Kraft, 4);
            c.Cut(Oval(lamp * 84, -612, 21), lamp == 0 ? Colour.Marigold : Tone(Colour.Kraft, .4f), 2);
        }
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-150, -150, 300, 300, 28), Colour.Cream, 9);
        c.Cut(Box(-132, -132, 264, 264, 18), "#BBD9D4", 2);
    }

    static void DrawFluff(SKCanvas c)
    {
        const float radius = 58;
        var fluff = Oval(0, 0, radius * .62f);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            fluff = Join(fluff, Oval(radius * .6f * cos, radius * .46f * sin, radius * (.34f + i % 3 * .06f)));
        }
        c.Cut(fluff, "#C4B6B0", 2, Flecks("#AA9B98", 20, 3));
    }

    static void DrawDustBunny(SKCanvas c)
    {
        const string fluff = "#C4B6B0";
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Move(Faces.Feather(78, 19), side * 20, -84, 1, 180 + side * 14), fluff, 4);
            c.Cut(Move(Faces.Feather(56, 9), side * 21, -90, 1, 180 + side * 14), Colour.Rose, 1);
        }
        c.Cut(Leafy(0, -52, 66, 56, 13, 6, .06f), fluff, 6, Flecks("#AA9B98", 30, 3));
        foreach (var side in new[] { -1, 1 })
        {
            Faces.Eye(c, side * 22, -60, 12, "open");
            Faces.Blush(c, side * 38, -40, 9);
        }
        c.Cut(Oval(0, -42, 7, 5), Colour.Rose, 1);
    }

    static void DrawLamp(SKCanvas c, string colour)
    {
        c.Cut(Oval(0, 0, 25), Colour.Cream, 4);
        c.Cut(Oval(0, 0, 18), colour, 2);
    }

    static void DrawBall(SKCanvas c)
    {
        c.Thread(0, -40, 190);
        c.Cut(Oval(0, 300, 112), Colour.Lilac, 9, Check(Colour.Cream, 34, .75f));
        c.Cut(Box(-22, 176, 44, 24, 6), Colour.Marigold, 4);
    }
}
