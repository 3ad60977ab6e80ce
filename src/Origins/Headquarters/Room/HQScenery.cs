using Corvanta.Look.Areas;
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.HQ;

/// <summary>The room between the worlds, and the places of its things.</summary>
static class HQScenery
{
    public static readonly Vector2 KeyDoor = Screen.Spot(270, 872);
    public static readonly Vector2 KeyInKeyDoor = Screen.Spot(270, 562) - KeyDoor;
    public static readonly Vector2 MapDoor = Screen.Spot(1650, 872);
    public static readonly Vector2 GlobeInMapDoor = Screen.Spot(1650, 690) - MapDoor;
    public static readonly Vector2 Table = Screen.Spot(960, 842);
    public static readonly Vector2 Passport = Screen.Spot(1178, 852);
    public static readonly Vector2 Easel = Screen.Spot(610, 1080);
    public static readonly Vector2 Basket = Screen.Spot(1390, 1110);
    public static readonly Vector2 Books = Screen.Spot(960, 1120);
    public static readonly Vector2 Memories = Screen.Spot(960, 330);
    public static readonly Vector2 Pellix = Screen.Spot(215, 1185);

    public static readonly Sheet Sheet = new("headquarters");

    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Valance = Sheet.Add(
        "valance",
        c => Props.Valance(c, Screen.Width, 60),
        // Not over the rooms next door.
        area: new(0, 0, Screen.Width, 120)
    );

    /// <summary>For a child whose first golden section hangs next door.</summary>
    public static readonly Sprite Garland = Sheet.Add("garland", DrawGarland, lift: 4);

    /// <summary>Over the one in the picture of the room, where a child looks for it.</summary>
    public static readonly Sprite Globe = Sheet.Add("globe", c => Look.Worlds.Travel.Globe.Ball(c, 0, 0, 120, 30, 15));

    /// <summary>From the star of the key up to the arch of its doorway.</summary>
    public static readonly Sprite KeyThread = Sheet.Add(
        "key thread",
        c => c.Ink(Line(0, -202, 0, -62), Colour.Coral, 8)
    );

    /// <summary>For the memories.</summary>
    public static readonly Sprite WashingLine = Sheet.Add(
        "washing line",
        c => c.Ink(D("M-420 -120 Q0 0 420 -120"), Colour.Cream, 4, .9f)
    );

    public static readonly Sprite EaselSprite = Sheet.Add("easel", At(HeadquartersPictures.Easel), lift: 5);
    public static readonly Sprite PassportSprite = Sheet.Add("passport", DrawPassport, lift: 5);

    /// <summary>A friend's ticket peeks out of it.</summary>
    public static readonly Sprite PassportWithTicket = Sheet.Add("passport with a ticket", DrawTicket, lift: 5);

    public static readonly Sprite BasketBack = Sheet.Add("basket back", At(HeadquartersPictures.BasketBack));
    public static readonly Sprite BasketFront = Sheet.Add("basket front", At(HeadquartersPictures.BasketFront));
    public static readonly Sprite Flower = Sheet.Add(
        "flower",
        c => AreaParts.Pot(c, 0, 0, 1.5f, Colour.Teal, Colour.Coral),
        lift: 4
    );
    public static readonly Sprite BooksSprite = Sheet.Add("books", DrawBooks, lift: 4);

    static Action<SKCanvas> At(Action<SKCanvas> draw) =>
        c =>
        {
            c.Scale(1.1f);
            draw(c);
        };

    static void DrawRoom(SKCanvas c)
    {
        HeadquartersPictures.Room(c);
        c.LampGlow(Screen.Width, Screen.Height, .5f, .3f);
    }

    static void DrawPassport(SKCanvas c)
    {
        c.RotateDegrees(10);
        c.Cut(Box(-50, -112, 92, 118, 10), "#A83E4A", 6, Dots("#C25A62", 2, 16, .6f));
        HeadquartersPictures.Compass(c, -2, -62, 26, 24);
    }

    static void DrawTicket(SKCanvas c)
    {
        c.Save();
        c.Translate(-6, -104);
        c.RotateDegrees(20);
        c.Cut(Box(-26, -46, 56, 80, 7), Colour.Marigold, 4, Stripes(Tone(Colour.Marigold, .3f), 4, 14, 40, .7f));
        c.Cut(Star(2, -26, 13), Colour.Coral, 2);
        c.Restore();
        DrawPassport(c);
    }

    static void DrawBooks(SKCanvas c)
    {
        c.Ground(0, 0, 220);
        foreach (
            var (i, (x, width, paper)) in new[]
            {
                (0, 190, Colour.Teal),
                (-12, 172, Colour.Coral),
                (10, 154, Colour.Marigold),
            }.Index()
        )
        {
            c.Cut(Box(x - width / 2, -36 - i * 34, width, 34, 7), paper, 5, Stripes(Tone(paper, -.2f), 6, 60, 0, .6f));
            c.Cut(Box(x - width / 2 + 12, -29 - i * 34, width - 6, 20, 3), Colour.Cream, 1.5f);
        }
    }

    static void DrawGarland(SKCanvas c)
    {
        c.Ink(D("M-420 0 Q0 130 420 0"), Colour.Cream, 4, .9f);
        for (var i = 0; i < 9; i++)
        {
            var x = -380 + i * 95;
            var y = 65 * (1 - x * x / (420f * 420));
            c.Cut(Star(x, y + 20, 26), i % 2 == 0 ? Colour.Marigold : Colour.Coral, 4);
        }
    }
}
