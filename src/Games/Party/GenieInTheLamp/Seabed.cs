using Corvanta.Look.Games.OceanBubbles;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A rosy evening under water, with room for a crab below and his bubbles above.</summary>
static class Seabed
{
    public const float BubbleRadius = 150;

    public static readonly Sheet Sheet = new("crab-bubbles");

    public static readonly Sprite Water = Sheet.Add("water", DrawWater, area: Sheet.WholeScreen);
    public static readonly Sprite Bubble = Sheet.Add(
        "bubble",
        c => SeaParts.Bubble(c, 0, 0, BubbleRadius, top: 0),
        lift: 7
    );
    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => c.Cut(Scallop(0, 0, BubbleRadius + 30, 18, .06f), Colour.Marigold, 4),
        lift: 3
    );

    static readonly Sprite[] weeds =
    [
        Sheet.Add("ribbons", c => SeaParts.Weed(c, 0, 0, 1.3f, Colour.Moss, 0)),
        Sheet.Add("branches", c => SeaParts.Weed(c, 0, 0, 1.25f, Colour.Marigold, 1)),
        Sheet.Add("fan", c => SeaParts.Weed(c, 0, 0, 1.15f, Colour.Plum, 2)),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Wings = Screen.Spot(-340, 1130);
    public static readonly Vector2 Crab = Screen.Spot(960, 1130);

    /// <summary>From the crab's feet: his mouth, and where he holds a bubble between his claws.</summary>
    public static readonly Vector2 Mouth = new(0, 2.35f);
    public static readonly Vector2 Claws = new(0, 3.95f);

    /// <summary>From there. What is let go in the water above his eyes is not for him.</summary>
    public static readonly Vector2 Lap = new(0, -2.9f);

    /// <summary>From the crab's feet, while he is small: the middle of a bubble around him.</summary>
    public static readonly Vector2 AroundHim = new(0, 1.05f);

    public static readonly (Sprite Weed, Vector2 Place)[] Weeds =
    [
        (weeds[0], Screen.Spot(150, 1090)),
        (weeds[1], Screen.Spot(400, 1150)),
        (weeds[2], Screen.Spot(1510, 1150)),
        (weeds[0], Screen.Spot(1780, 1080)),
    ];

    /// <summary>Where so many bubbles come to rest.</summary>
    public static Vector2[] Places(int bubbles) =>
        bubbles switch
        {
            <= 2 => [Screen.Spot(430, 520), Screen.Spot(1490, 520)],
            3 => [Screen.Spot(360, 620), Screen.Spot(960, 200), Screen.Spot(1560, 620)],
            _ => [Screen.Spot(290, 700), Screen.Spot(640, 330), Screen.Spot(1280, 330), Screen.Spot(1630, 700)],
        };

    /// <summary>Where those that come in the end wait, to his left and his right in turn.</summary>
    public static Vector2 AtTheEnd(int bubble)
    {
        var (pair, side) = (bubble / 2, bubble % 2 == 0 ? -1 : 1);
        return new Vector2(side * (3 + 0.95f * pair), pair % 2 == 0 ? 2.4f : 0.6f);
    }

    static void DrawWater(SKCanvas c)
    {
        Backdrop.Sky(c, "#EDB4A6", "#A9648A", 1050, Prints.Ripples(Colour.Cream, 90, .2f));
        SeaParts.Beams(c);
        Backdrop.Hills(c, "#B5698A", 8, 8, null, 820, 760, 830, 900, 860, 770, 740);
        Backdrop.Hills(c, "#8E4F80", 10, 8, null, 900, 930, 980, 990, 960, 920, 880);
        Backdrop.Hills(c, "#F3D3A6", 12, 8, Flecks(Colour.Kraft, 160, 6), 1030, 1010, 1030, 1050, 1030, 1000, 1010);
    }
}
