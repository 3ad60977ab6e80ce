/*
 * Holds the sprites and paints that doors share, all added to one sheet through small drawing
 * functions, while Opening draws straight onto its caller's canvas.
 */
using Corvanta.Look.Games.LetterDoor;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What is drawn alike in every look.</summary>
static class CommonPaper
{
    /// <summary>
    /// Must stay above the other fields: static initialisers run from top to bottom, and those
    /// below add to it.
    /// </summary>
    public static readonly Sheet Sheet = new("letter-tap-common");

    public static readonly Sprite Card = Sheet.Add(
        "card",
        c => c.Cut(Box(-180, -66, 360, 132, 16), Colour.Cream, 4),
        lift: 8
    );
    public static readonly Sprite Plate = Sheet.Add("plate", c => c.Cut(Scallop(0, 0, 104, 16, .03f), Colour.Cream, 4));
    public static readonly Paint Red = Mix("red", Colour.Coral);
    public static readonly Paint Green = Mix("green", Colour.Moss);
    public static readonly Paint Blue = Mix("blue", Colour.Lapis);

    /// <summary>For a word that has no picture.</summary>
    public static readonly Sprite Star = Sheet.Add("star", DrawStar, area: new SKRect(-130, -130, 130, 130));

    /// <summary>The warm light in an opening, with rays from its middle.</summary>
    public static void Opening(SKCanvas c, SKPath shape, float middle)
    {
        // Held until the method returns, so that the rays are drawn within the hole too.
        using var _ = c.InHole(shape, "#FFE2A0", 14);
        Prints.Sunburst(0, middle, Colour.Marigold, 14, .26f)(c, default);
    }

    /// <summary>
    /// The name keeps its two sprites apart from those of other paints: "red" gives "red pot" and
    /// "red brush".
    /// </summary>
    static Paint Mix(string name, string colour) =>
        new(
            colour,
            Sheet.Add($"{name} pot", c => LetterDoorParts.Pot(c, 0, 0, 1.15f, colour)),
            Sheet.Add($"{name} brush", c => LetterDoorParts.Brush(c, 0, 0, .62f, 0, colour, Colour.Plum), lift: 14)
        );

    static void DrawStar(SKCanvas c)
    {
        c.Cut(Craft.Star(0, 0, 112), Colour.Cream, 5);
        // Smaller by 20 and cut second, so the cream star remains as a rim.
        c.Cut(Craft.Star(0, 0, 92), Colour.Coral, 2, Dots(Colour.Cream, 4, 24, .6f));
    }
}
