using Corvanta.Look.Games.GameEndings;
using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Inside a saucer: a wide window, a desk with three panels, and a lamp for each.</summary>
static class Cockpit
{
    const string Window = "M300 560 Q250 110 960 104 Q1670 110 1620 560 Q1500 640 960 646 Q420 640 300 560Z";
    const string Dark = "#7A2B3C";

    public static readonly Sheet Sheet = new("alien-keys") { Zoom = 1.2f };

    public static readonly Sprite Space = Sheet.Add("space", DrawSpace, area: new SKRect(240, 60, 1680, 700));

    /// <summary>Where the ship lands, from hop to hop.</summary>
    public static readonly Sprite[] Planets =
    [
        Sheet.Add("planet", DrawPlanet, lift: 8),
        Sheet.Add("cheese planet", DrawCheese, lift: 8),
        Sheet.Add("sweet planet", DrawSweet, lift: 8),
    ];

    /// <summary>Who lives on the second and on the third. Their feet are at (0, 0).</summary>
    public static readonly Sprite[] Dwellers =
    [
        Sheet.Add("cat", c => PartyParts.Cat(c, 0, 0, 1, Colour.Plum), lift: 6),
        Sheet.Add("bot", c => Bots.Front.Draw(c, 0, 0, .62f, Faces.Mood("happy", "open").Turn("armL", 120)), lift: 6),
    ];

    public static readonly Sprite Neighbour = Sheet.Add(
        "neighbour",
        c => RocketParts.Planet(c, 0, 0, 66, Colour.Lilac, Colour.Marigold, 60),
        lift: 6
    );
    public static readonly Sprite Wall = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    public static readonly Sprite Desk = Sheet.Add("desk", DrawDesk, area: new SKRect(0, 680, 1920, 1200));
    public static readonly Sprite Board = Sheet.Add("board", DrawBoard, lift: 11);
    public static readonly Sprite Gap = Sheet.Add("gap", c => KeyParts.Pattern(c, "", 0, 0, 1, ""));
    public static readonly Sprite ShiningGap = Sheet.Add(
        "shining gap",
        c => KeyParts.Pattern(c, "", 0, 0, 1, "", glow: true)
    );
    public static readonly Sprite[] Lamps =
    [
        .. Enumerable.Range(0, 4).Select(lit => Sheet.Add($"lamps {lit}", c => KeyParts.Lamps(c, 0, 0, 1.15f, 3, lit))),
    ];
    public static readonly Sprite Lid = Sheet.Add("lid", c => DrawLid(c, Colour.Lilac, Colour.Plum), lift: 9);
    public static readonly Sprite BlinkingLid = Sheet.Add(
        "blinking lid",
        c => DrawLid(c, Colour.Coral, Colour.Marigold),
        lift: 9
    );

    /// <summary>Where the star was, a lamp is lit.</summary>
    public static readonly Sprite FinishedLid = Sheet.Add("finished lid", DrawFinishedLid, lift: 3);
    public static readonly Sprite Hatch = Sheet.Add("hatch", DrawHatch);

    static readonly Sprite card = Sheet.Add("card", c => c.Cut(Box(-75, -75, 150, 150, 26), Colour.Cream, 8), lift: 8);

    public static readonly CardCut Card = new(card, Size: 1.2f, Letters: 0.95f, Room: new Vector2(1.02f, 0.92f));

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 PlanetPlace = Screen.Spot(560, 620);

    /// <summary>From the middle of a planet.</summary>
    public static readonly Vector2 OnPlanet = new(0, 1.78f);

    public static readonly Vector2 NeighbourPlace = Screen.Spot(1330, 290);
    public static readonly Vector2 LampPlace = Screen.Spot(960, 706);
    public static readonly Vector2 Captain = Screen.Spot(206, 836);
    public static readonly Vector2 Mate = Screen.Spot(1716, 836);
    public static readonly Vector2 BoardPlace = Screen.Spot(960, 930);
    public static readonly Vector2 BoardDown = BoardPlace - new Vector2(0, 5);

    /// <summary>Where those sit who have come along.</summary>
    public static readonly Vector2[] OnDesk = [Screen.Spot(440, 806), Screen.Spot(1480, 806)];

    /// <summary>Before the window, a piece stays where it is let go.</summary>
    public static readonly Box Air = new(Screen.Spot(330, 620), Screen.Spot(1590, 190));

    /// <summary>From the middle of an alien.</summary>
    public static readonly Vector2 AboveHead = new(0, 2.75f);

    /// <summary>On the desk, from left to right.</summary>
    public static readonly Vector2[] Panels = [Screen.Spot(560, 950), Screen.Spot(960, 930), Screen.Spot(1360, 950)];

    /// <summary>Nothing has any weight here: pieces drift before the window.</summary>
    public static readonly Vector2[] Adrift =
    [
        Screen.Spot(500, 430),
        Screen.Spot(760, 270),
        Screen.Spot(1010, 480),
        Screen.Spot(1230, 250),
        Screen.Spot(1440, 450),
    ];

    /// <summary>On a ring before the window, by its angle.</summary>
    public static Vector2 InWindow(float angle) => new(4.1f * MathF.Cos(angle), 1.05f * MathF.Sin(angle) + 1.95f);

    /// <summary>On a ring about the whole cabin, by its angle.</summary>
    public static Vector2 Round(float angle) => new(6 * MathF.Cos(angle), 3 * MathF.Sin(angle) - 0.2f);

    public static Vector2 OnBoard(int number, int of) =>
        new((number - (of - 1) / 2f) * Math.Min(250, 1030f / of) / Screen.PixelsPerUnit, 0);

    static void DrawSpace(SKCanvas c)
    {
        c.Cut(Box(230, 50, 1460, 660, 0), "#252850", 0);
        Flecks(Colour.Sand, 130, 7, 8)(c, new SKRect(260, 90, 1660, 660));
        foreach (
            var (x, y, r) in new[] { (760f, 240f, 20f), (1010f, 190f, 15f), (1470f, 440f, 18f), (1080f, 420f, 14f) }
        )
        {
            c.Thread(x, 60, y - r);
            c.Cut(Star(x, y, r), "#FFE7AE", 4);
        }
    }

    static void DrawPlanet(SKCanvas c) =>
        c.Cut(
            Oval(0, 0, 230),
            Colour.Teal,
            8,
            (k, _) =>
            {
                k.Fill(Blob(-140, -100, 0, -170, 80, -100, 0, -40, -90, -30), Colour.Leaf, .9f);
                k.Fill(Blob(80, -40, 200, -80, 200, 40, 100, 40), Colour.Leaf, .9f);
            }
        );

    static void DrawCheese(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 230), "#F3C75A", 8, Dots(Tone(Colour.Marigold, -.1f), 4, 50, .4f));
        foreach (
            var (x, y, r) in new[] { (-110f, -110f, 38f), (40f, -150f, 24f), (120f, -70f, 44f), (-20f, -50f, 30f) }
        )
            c.Hole(Oval(x, y, r), "#D99E35", 6);
    }

    static void DrawSweet(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 230), Colour.Rose, 8, Stripes(Colour.Cream, 26, 92, 24, .7f));
        foreach (var (x, colour) in new[] { (-150f, Colour.Teal), (130f, Colour.Marigold) })
        {
            c.Cut(Strip(D($"M{x} -150 V-262"), 9), Colour.Cream, 3);
            c.Cut(Scallop(x, -280, 36, 12, .06f), colour, 4);
        }
    }

    static void DrawWall(SKCanvas c)
    {
        var window = D(Window);
        c.Cut(
            Minus(Box(-20, -20, 1960, 1240, 0), window),
            "#D8553F",
            14,
            Both(Stripes("#C74A38", 60, 160, 0, .45f), Dots("#F0856A", 4, 80, .5f)),
            .6f
        );
        c.Cut(Minus(Join(Strip(window, 84)), Move(window, 0, 0)), Colour.Cream, 10, null, .6f);
        c.Cut(Minus(Strip(window, 40), window), "#B9B3CB", 4, null, .4f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(198 + i * 18));
            c.Brad(960 + 712 * cos, 470 + 376 * sin, 10);
        }
    }

    static void DrawDesk(SKCanvas c)
    {
        c.Cut(D("M-60 800 Q960 700 1980 800 V1300 H-60Z"), "#8E2F45", 16, Stripes("#7A2539", 6, 120, 0, .5f));
        c.Cut(
            D("M-60 792 Q960 692 1980 792 V830 Q960 730 -60 830Z"),
            Colour.Marigold,
            7,
            Stripes(Tone(Colour.Marigold, -.2f), 5, 36, 0, .5f)
        );
        foreach (
            var (x, colour) in new[]
            {
                (170f, Colour.Teal),
                (270f, Colour.Marigold),
                (1650f, Colour.Leaf),
                (1750f, Colour.Teal),
            }
        )
        {
            c.Cut(Oval(x, 1110, 36), "#6E2338", 4);
            c.Cut(Oval(x, 1106, 27), colour, 5);
        }
    }

    static void DrawBoard(SKCanvas c) =>
        c.Cut(Box(-560, -116, 1120, 232, 50), Colour.Cream, 12, Dots(Colour.Sand, 5, 44, .6f));

    static void DrawHatch(SKCanvas c)
    {
        c.Cut(Box(-158, -98, 316, 196, 40), Colour.Marigold, 5);
        c.Hole(Box(-144, -84, 288, 168, 30), Dark, 10);
    }

    static void DrawLid(SKCanvas c, string colour, string star)
    {
        c.Cut(Box(-146, -86, 292, 172, 32), colour, 9, Dots(Tone(Colour.Lilac, .3f), 5, 32, .5f));
        c.Cut(Oval(0, 0, 56), Colour.Cream, 5);
        c.Cut(GameParts.SymbolShape("star", 0, 0, 34), star, 3);
    }

    static void DrawFinishedLid(SKCanvas c)
    {
        c.Cut(Box(-146, -86, 292, 172, 32), Colour.Plum, 3, Dots(Tone(Colour.Plum, .2f), 5, 32, .5f));
        c.Scale(1.4f);
        KeyParts.Lamp(c, isOn: true);
    }
}
