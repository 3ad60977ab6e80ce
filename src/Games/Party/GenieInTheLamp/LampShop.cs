using Corvanta.Look.Games.GenieLamp;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A shop at night with one old lamp, and carpets on threads for what is offered to it.</summary>
static class LampShop
{
    public const float LampSize = 1.1f;

    /// <summary>At first only the lamp is to be seen.</summary>
    public const float CloseUpSize = 2.9f;

    const float CarpetWidth = 290;

    public static readonly Sheet Sheet = new("genie-in-the-lamp");

    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Rug = Sheet.Add("rug", DrawRug);
    public static readonly Sprite CleanLamp = Sheet.Add("lamp", c => GenieParts.Lamp(c, 0, 0, LampSize, " "));
    public static readonly Sprite DustyLamp = Sheet.Add(
        "dusty lamp",
        c => GenieParts.Lamp(c, 0, 0, LampSize, " ", col: "#A3938C", trim: "#8C7B7C")
    );
    public static readonly Sprite Dust = Sheet.Add("dust", c => GenieParts.Dust(c, 0, 0, 1), lift: 5);
    public static readonly Sprite Plate = Sheet.Add("plate", DrawPlate, lift: 9);
    public static readonly Sprite Glow = Sheet.Add("glow", c => DrawGlow(c, 150), lift: 3);

    static readonly Sprite[] carpets =
    [
        Sheet.Add("plum carpet", c => DrawCarpet(c, Colour.Plum, Colour.Marigold), lift: 9),
        Sheet.Add("teal carpet", c => DrawCarpet(c, Colour.Teal, Colour.Coral), lift: 9),
    ];

    /// <summary>What a child can get, and what is said about it.</summary>
    public static readonly IReadOnlyList<(Sprite Picture, GenieInTheLampAudioDB Name)> Wishes =
    [
        (DrawWish("cake"), GenieInTheLampAudioDB.Dialogue_WishCake),
        (DrawWish("crown"), GenieInTheLampAudioDB.Dialogue_WishCrown),
        (DrawWish("kite"), GenieInTheLampAudioDB.Dialogue_WishKite),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 RugOnFloor = Screen.Spot(640, 1100);
    public static readonly Vector2 Lamp = Screen.Spot(420, 1090);
    public static readonly Vector2 CloseUp = Screen.Spot(0, 1200) * (1 - CloseUpSize / Camera.UsualSize);

    /// <summary>Between the lamp and the genie.</summary>
    public static readonly Vector2 Stage = Screen.Spot(640, 630);

    /// <summary>Where its wish ends up.</summary>
    public static readonly Vector2 ForTheChild = Screen.Spot(1210, 600);

    /// <summary>From the lamp's foot: where its plate is, and where things fly in and the genie comes out.</summary>
    public static readonly Vector2 Belly = new Vector2(0, 158) * LampSize / 120;
    public static readonly Vector2 Spout = new Vector2(428, 338) * LampSize / 120;

    /// <summary>From the lamp's foot: the thickest dust.</summary>
    public static readonly Vector2[] DustyPlaces =
    [
        new Vector2(-150, 170) * LampSize / 120,
        new Vector2(160, 130) * LampSize / 120,
        new Vector2(10, 290) * LampSize / 120,
    ];

    /// <summary>How the rug flies: first it only lifts off, then round the room, and from then on with a loop.</summary>
    public static readonly RugFlight[] Flights =
    [
        new(1.8f, FarAway: 0.86f, Loops: 0, [Screen.Spot(690, 1000), Screen.Spot(600, 960), RugOnFloor]),
        new(3.2f, FarAway: 0.46f, Loops: 0, aroundRoom),
        new(3.4f, FarAway: 0.46f, Loops: 1, aroundRoom),
    ];

    static Vector2[] aroundRoom =>
        [Screen.Spot(1330, 940), Screen.Spot(1480, 640), Screen.Spot(960, 500), Screen.Spot(480, 700), RugOnFloor];

    /// <summary>There is one for each thing that can be offered; one that is not needed waits above the stage.</summary>
    public const int Carpets = 4;
    public const float Above = 11;
    public static readonly Vector2 OnCarpet = new(0, 1.05f);

    /// <summary>Where so many carpets hang. What lies on one is a little higher.</summary>
    public static Vector2[] Hooks(int carpets) =>
        carpets switch
        {
            <= 2 => [Screen.Spot(1370, 620), Screen.Spot(1700, 900)],
            3 => [Screen.Spot(1390, 500), Screen.Spot(1710, 730), Screen.Spot(1390, 960)],
            _ => [Screen.Spot(1390, 500), Screen.Spot(1710, 690), Screen.Spot(1390, 900), Screen.Spot(1710, 1080)],
        };

    public static Sprite Carpet(int place) => carpets[place % carpets.Length];

    static Sprite DrawWish(string wish) => Sheet.Add(wish, c => DrawWish(c, wish), lift: 12);

    static void DrawWish(SKCanvas c, string wish)
    {
        c.Cut(Star(0, 0, 250, 16, .8f, -84, 6), Colour.Marigold, 9, Dots(Colour.Cream, 8, 50, .5f));
        c.Cut(Scallop(0, 0, 182, 20, .03f), Colour.Cream, 6);
        c.Sticker(wish, 0, 0, 250, -4, 8);
    }

    static void DrawPlate(SKCanvas c)
    {
        c.Cut(Box(-128, -112, 256, 224, 40), Colour.Coral, 9);
        c.Cut(Box(-114, -98, 228, 196, 30), Colour.Cream, 2);
    }

    static void DrawGlow(SKCanvas c, float radius) =>
        c.Cut(Star(0, 0, radius, 14, .82f, -84, 6), Colour.Marigold, 4, Dots(Colour.Cream, 6, 40, .6f));

    static void DrawCarpet(SKCanvas c, string colour, string trim) =>
        GenieParts.Carpet(c, 0, 0, CarpetWidth, colour, trim, top: -1200);

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(c, "#F0B23E", "#F6CF7C", 1100, Prints.Rays(1060, -160, "#FBE3A6", 34, .6f, 2));
        DrawAwning(c);
        DrawWindow(c);
        Backdrop.Floor(c, 930, "#C4563F", Check("#E07A56", 90, .3f), Colour.Cream);
    }

    static void DrawRug(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 700, 104), Colour.Pine, 5, Stripes(Colour.Teal, 26, 80, 0, .4f));
        c.Cut(Oval(0, -4, 600, 76), Colour.Teal, 2, Dots(Colour.Cream, 9, 54, .4f));
    }

    static void DrawAwning(SKCanvas c)
    {
        var waves = Enumerable.Range(0, 13).Select(i => Oval(-20 + i * 165, 40, 88, 66));
        c.Cut(
            Join([.. waves, Box(-40, -40, 2000, 90, 0)]),
            Colour.Coral,
            12,
            Stripes(Tone(Colour.Coral, -.2f), 8, 82, 0, .4f)
        );
        for (var i = 0; i < 12; i++)
            c.Cut(Oval(62 + i * 165, 86, 17), Colour.Marigold, 4);
    }

    static void DrawWindow(SKCanvas c)
    {
        c.Cut(
            D("M80 940 V520 Q80 300 300 250 Q520 300 520 520 V940Z"),
            Colour.Cream,
            9,
            Dots(Colour.Coral, 8, 52, .5f)
        );
        using var _ = c.InHole(D("M116 940 V530 Q116 340 300 294 Q484 340 484 530 V940Z"), "#2C3A66", 14);
        Flecks(Colour.Cream, 40, 6, 3)(c, new SKRect(110, 290, 490, 700));
        c.Cut(Minus(Oval(360, 460, 46), Oval(384, 444, 40)), Colour.Marigold, 4);
        c.Cut(Blob(60, 800, 200, 720, 340, 760, 520, 700, 540, 1000, 60, 1000), "#6B5C92", 6);
        Props.Palm(c, 190, 840, .46f, "#3F6E78", "#54426B");
    }
}
