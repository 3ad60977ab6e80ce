using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>The friends' maps, each torn into five pieces.</summary>
static class MapParts
{
    const float Width = 860;
    const float Height = 700;

    // Corners of the pieces, on a map whose middle is at (0, 0).
    static readonly string[] cuts =
    [
        "-450 -370, -130 -370, -170 -120, -60 10, -450 60",
        "-130 -370, 190 -370, 130 -150, 200 30, -60 10, -170 -120",
        "190 -370, 450 -370, 450 -20, 200 30, 130 -150",
        "-450 60, -60 10, 20 160, -60 370, -450 370",
        "-60 10, 200 30, 450 -20, 450 370, -60 370, 20 160",
    ];

    // Where each map has open sea, and its emblem: on the land, or beside it if it is small.
    static readonly Dictionary<string, (SKPoint Boat, SKPoint Dolphin, SKPoint Emblem)> seas = new()
    {
        ["Australia"] = (new(-340, -170), new(335, 275), new(40, 10)),
        ["Canada"] = (new(-330, 245), new(322, 292), new(40, 10)),
        ["Brazil"] = (new(-290, 235), new(300, 240), new(40, 10)),
        ["UK"] = (new(-330, -60), new(300, 240), new(-270, 205)),
    };

    public static readonly Sheet Sheet = new("torn maps");

    public static readonly Sprite Board = Sheet.Add("board", DrawBoard, lift: 6);

    /// <summary>The piece that a friend has kept.</summary>
    public static readonly Sprite Treasure = Sheet.Add("treasure", DrawTreasure, lift: 10);

    /// <summary>With which maps are mended.</summary>
    public static readonly Sprite Tape = Sheet.Add("tape", DrawTape, lift: 9);

    static readonly Dictionary<(string, int), Sprite> pieces = [];
    static readonly Dictionary<string, Sprite> photos = Mission.All.ToDictionary(
        mission => mission.World,
        mission => Sheet.Add($"{mission.World} photo", c => DrawPhoto(c, mission.World), lift: 6)
    );

    static MapParts()
    {
        foreach (var mission in Mission.All)
            for (var piece = 0; piece < cuts.Length; piece++)
            {
                var (world, cut, middle) = (mission.World, cuts[piece], MiddleOf(piece));
                pieces[(world, piece)] = Sheet.Add(
                    $"{world} {piece}",
                    c => DrawPiece(c, world, cut, middle.X, middle.Y),
                    lift: 6
                );
            }
    }

    public static int Count => cuts.Length;

    /// <summary>Of whoever the map belongs to.</summary>
    public static Sprite PhotoOf(string world) => photos[world];

    public static Sprite PieceOf(string world, int piece) => pieces[(world, piece)];

    /// <summary>Where a piece belongs on the board, in units.</summary>
    public static Vector2 PlaceOf(int piece)
    {
        var middle = MiddleOf(piece);
        return new Vector2(middle.X, -middle.Y) / Screen.PixelsPerUnit;
    }

    static SKPoint MiddleOf(int piece)
    {
        using var shape = Poly(4, cuts[piece]);
        return new(shape.Bounds.MidX, shape.Bounds.MidY);
    }

    static void DrawPiece(SKCanvas c, string world, string cut, float x, float y)
    {
        c.Translate(-x, -y);
        var shape = Wobble(Poly(4, cut), 5, 3);
        c.Cut(shape, "#8FC7CF", 5, Dots("#A9D6DA", 5, 44, .7f));
        c.Save();
        c.ClipPath(shape, antialias: true);
        var place = WorldPlaces.Of(world);
        var (boat, dolphin, emblem) = seas[world];
        MapPictures.SailingBoat(c, boat.X, boat.Y, .55f);
        Zoo.Whale(c, dolphin.X, dolphin.Y, .5f, "#6F8FB8", Colour.Cream);
        MapPictures.Country(c, place.Country, new(-350, -280, 350, 280), place.Col, pins: false);
        WorldPlaces.Icon(c, world, emblem.X, emblem.Y, 1.4f);
        HeadquartersPictures.Compass(c, 320, -220, 76, 24);
        c.Restore();
    }

    static void DrawBoard(SKCanvas c)
    {
        c.Cut(
            Box(-Width / 2 - 40, -Height / 2 - 50, Width + 80, Height + 100, 26),
            Colour.Kraft,
            9,
            Wood(Colour.Bark, 16, .4f)
        );
        c.Hole(Box(-Width / 2 - 18, -Height / 2 - 18, Width + 36, Height + 36, 12), Tone(Colour.Bark, -.1f), 8);
        foreach (var cut in cuts)
            GameParts.Dashes(c, Poly(4, cut), Colour.Kraft, 5, 22);
    }

    static void DrawPhoto(SKCanvas c, string world)
    {
        var place = WorldPlaces.Of(world);
        c.Cut(Box(-116, -132, 232, 276, 8), Colour.Cream, 6);
        c.Cut(Box(-96, -112, 192, 192, 6), Tone(place.Col, .2f), 1, Dots(Tone(place.Col, .45f), 5, 30, .6f));
        WorldPlaces.Icon(c, world, 0, -16, 1.3f);
        c.Cut(Poly(3, -56, -154, 52, -158, 56, -116, -52, -112), Colour.Marigold, 2);
    }

    static void DrawTape(SKCanvas c)
    {
        c.Cut(Poly(4, -20, 52, 118, 74, 112, 112, -26, 90), Tone(Colour.Marigold, .25f), 3);
        c.Cut(Minus(Oval(0, 0, 92), Oval(0, 0, 48)), Colour.Marigold, 9);
        c.Cut(Minus(Oval(0, 0, 60), Oval(0, 0, 46)), Colour.Teal, 3);
    }

    static void DrawTreasure(SKCanvas c)
    {
        var shape = Wobble(Poly(8, "-110 -80, 90 -100, 130 20, 60 100, -90 80, -130 0"), 5, 5);
        c.Cut(shape, "#F6E3BE", 8, Flecks(Colour.Kraft, 24, 3));
        GameParts.Dashes(c, D("M-80 40 Q-20 -50 60 -30"), Colour.Coral, 9, 24);
        c.Cut(Strip(D("M46 -50 L80 -14 M80 -50 L46 -14"), 12), Colour.Coral, 2);
    }
}
