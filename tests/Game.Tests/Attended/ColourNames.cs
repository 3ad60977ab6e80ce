/*
 * Names the colour of a picture by letting its pixels vote. Each solid pixel goes to the crayon
 * with the nearest hue, pale, grey and dark ones are left out, and the name with the most pixels
 * wins.
 */
using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Game.Tests;

/// <summary>Calls things by their colour, as a child does.</summary>
static class ColourNames
{
    const float LeastStrength = 45;
    const float LeastLight = 30;

    static readonly (string Name, string Paper)[] known =
    [
        ("red", Crayon.Red),
        ("orange", Crayon.Orange),
        ("yellow", Crayon.Yellow),
        ("green", Crayon.Green),
        ("blue", Crayon.Blue),
        ("purple", Crayon.Purple),
        ("pink", Crayon.Pink),
    ];

    /// <summary>The one of which there is most on a picture, grey and pale paper aside.</summary>
    public static string Of(Sprite picture)
    {
        // Only the picture's own cutout is copied, as its texture may hold more.
        using var paper = picture.Texture!.Copy(SKRectI.Round(picture.Cutout!.Source));
        // At least one pixel must get a name, because MaxBy throws when there are no pairs.
        return paper
            .ReadPixels()
            .Chunk(4)
            .Where(pixel => pixel[3] > 200)
            .Select(pixel => NameOf(new SKColor(pixel[0], pixel[1], pixel[2])))
            .OfType<string>()
            .CountBy(name => name)
            .MaxBy(each => each.Value)
            .Key;
    }

    static string? NameOf(SKColor pixel)
    {
        pixel.ToHsv(out var hue, out var strength, out var light);
        return strength < LeastStrength || light < LeastLight
            ? null
            : known.MinBy(each => Distance(hue, each.Paper)).Name;
    }

    static float Distance(float hue, string paper)
    {
        SKColor.Parse(paper).ToHsv(out var other, out _, out _);
        var way = Math.Abs(hue - other);
        // Hues lie on a circle: 350 and 10 are 20 apart, not 340.
        return Math.Min(way, 360 - way);
    }
}
