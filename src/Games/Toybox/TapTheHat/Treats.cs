using Corvanta.Look.Games.OceanBubbles;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>What comes out of the hats and shells.</summary>
static class Treats
{
    /// <summary>Of a bubble, in units.</summary>
    public const float BubbleRadius = 0.72f;

    /// <summary>Of what tells how far the child has come. It hangs before all clouds.</summary>
    public const int InFront = 22;

    public static readonly Sheet Sheet = new("hat-treats");

    public static readonly Sprite Puff = Sheet.Add("puff", c => DrawCloud(c, 132, 104), lift: 8);
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => DrawCloud(c, 330, 160), lift: 8);
    public static readonly Sprite[] Presents =
    [
        Sheet.Add("rose present", c => GameParts.Present(c, 0, 0, 1.2f, Colour.Rose, Colour.Plum)),
        Sheet.Add("gold present", c => GameParts.Present(c, 0, 0, 1.2f, Colour.Marigold, Colour.Coral)),
        Sheet.Add("blue present", c => GameParts.Present(c, 0, 0, 1.2f, Colour.Egg, Colour.Marigold)),
    ];

    /// <summary>Each with a small animal in it.</summary>
    public static readonly Sprite[] Bubbles =
    [
        .. new[] { "fish", "crab", "octopus" }.Select(who =>
            Sheet.Add($"{who} bubble", c => DrawBubble(c, who), lift: 7)
        ),
    ];

    /// <summary>A place for one catch, and the star that goes there.</summary>
    public static readonly Sprite Blank = Sheet.Add(
        "blank",
        c =>
        {
            c.Thread(0, -300, -46);
            c.Cut(Scallop(0, 0, 50, 12, .05f), Colour.Cream, 6);
        },
        lift: 4
    );
    public static readonly Sprite Star = Sheet.Add(
        "star",
        c => c.Cut(Craft.Star(0, 0, 38, 5, .56f, -90, 8), Colour.Marigold, 5),
        lift: 5
    );

    public static readonly Sprite Badge = Sheet.Add(
        "badge",
        c => c.Cut(Scallop(0, 0, 36, 12, .05f), Colour.Marigold, 5),
        lift: 4
    );

    /// <summary>What other things hang on.</summary>
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -900, -50), lift: 2);

    static void DrawCloud(SKCanvas c, float width, float height)
    {
        c.Cut(Leafy(0, 0, width, height, 10, 5, .16f), Tone(Colour.Marigold, .5f), 6);
        c.Cut(Leafy(4, 0, width * .88f, height * .86f, 9, 3, .14f), Colour.Cream, 5);
    }

    static void DrawBubble(SKCanvas c, string who)
    {
        var radius = BubbleRadius * Screen.PixelsPerUnit;
        SeaParts.Bubble(c, 0, 0, radius, () => c.Sticker(who, 0, -4, radius * 1.25f, 5, 4), top: -900);
    }
}
