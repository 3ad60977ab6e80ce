using SkiaSharp;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>What the four shapes are drawn like.</summary>
static class Gems
{
    /// <summary>Of a gem on its step, in pixels.</summary>
    public const float Radius = 92;

    public static SKPath Outline(Shape shape, float radius) => ShapeBoxParts.GemShape(Name(shape), 0, 0, radius);

    public static void Draw(SKCanvas c, Shape shape, float radius, float lift) =>
        ShapeBoxParts.Gem(c, 0, 0, radius, Name(shape), ColourOf(shape), lift: lift);

    /// <summary>As the curriculum calls it.</summary>
    public static string Name(Shape shape) => $"{shape}".ToLowerInvariant();

    public static string ColourOf(Shape shape) =>
        shape switch
        {
            Shape.Square => Colour.Leaf,
            Shape.Circle => Colour.Marigold,
            Shape.Triangle => Colour.Egg,
            _ => Colour.Lilac,
        };

    /// <summary>Of the side of the box that wants this shape.</summary>
    public static string WallOf(Shape shape) =>
        shape switch
        {
            Shape.Square => Colour.Plum,
            Shape.Circle => Colour.Teal,
            Shape.Triangle => Colour.Bark,
            _ => Colour.Pine,
        };
}
