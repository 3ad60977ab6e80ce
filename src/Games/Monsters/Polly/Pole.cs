/*
 * Registers the picture of a long, slightly wavy wooden pole with three leaves on it.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>The three parrots sit on it until one is chosen.</summary>
static class Pole
{
    /// <summary>
    /// Must stay above Picture: static fields are initialised in the order written, and Picture is
    /// added to this sheet.
    /// </summary>
    public static readonly Sheet Sheet = new("polly-pole");
    public static readonly Sprite Picture = Sheet.Add("pole", Draw, lift: 12);

    /// <summary>Of its upper edge.</summary>
    public const int Height = 960;

    static void Draw(SKCanvas c)
    {
        c.Cut(Strip(Line(-1040, 34, -300, 22, 400, 32, 1040, 20), 58), Colour.Bark, 10, Wood(Colour.Ink, 12, .3f));
        // Cut after the wood, so the leaves lie over it.
        foreach (var (x, turn) in new[] { (-690f, -60f), (260f, 50f), (720f, -50f) })
            c.Cut(
                Move(Faces.Feather(96, 30), x, 56, 1, turn),
                Colour.Moss,
                6,
                Stripes(Tone(Colour.Moss, .25f), 3, 16, 0, .3f)
            );
    }
}
