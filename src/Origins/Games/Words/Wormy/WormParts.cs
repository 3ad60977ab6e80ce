using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Wormy;

/// <summary>What the worm game is made of: paper folds, letter stones, a sign on two posts.</summary>
static class WormParts
{
    /// <summary>One fold of the worm, across its way to the right. 100 x 124.</summary>
    public static void Fold(SKCanvas c, string colour) =>
        c.Cut(
            Box(-50, -62, 100, 124, 22),
            colour,
            0,
            colour == Colour.Coral ? Stripes(Tone(colour, .2f), 4, 14, 90, .5f) : Dots(Tone(colour, .4f), 4, 15, .7f)
        );

    /// <summary>A letter stone without its letter; three shapes. 170 x 140.</summary>
    public static void EmptyStone(SKCanvas c, int kind)
    {
        var colour = new[] { Colour.Marigold, Colour.Teal, Colour.Lilac }[kind];
        c.Cut(Shape(kind), colour, 0, Dots(Tone(colour, .35f), 5, 26, .6f));
        c.Cut(Oval(0, -6, 60, 56), Colour.Cream, 3);
    }

    /// <summary>Lies under a stone that lights up.</summary>
    public static void Halo(SKCanvas c) =>
        c.Cut(Scallop(0, -4, 116, 14, .1f), Colour.Marigold, 0, Dots(Colour.Cream, 5, 22, .8f));

    /// <summary>Two posts, and room for a picture and a word. 620 x 330.</summary>
    public static void EmptyBoard(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Ground(side * 210, 208, 90);
            c.Cut(Box(side * 210 - 13, 60, 26, 150, 5), Colour.Bark, 6, Wood(Colour.Ink, 7, .3f, true));
        }
        c.Cut(Box(-330, -116, 660, 232, 26), Colour.Kraft, 13, Wood(Colour.Bark, 16, .4f));
        c.Cut(Box(-308, -94, 616, 188, 16), Colour.Cream, 3);
        foreach (var x in (int[])[-312, 312])
        foreach (var y in (int[])[-98, 98])
            c.Brad(x, y, 8);
        c.Cut(Box(-294, -80, 168, 160, 14), Colour.Egg, 2);
    }

    static SKPath Shape(int kind) =>
        kind switch
        {
            0 => Blob(-84, 14, -62, -50, 0, -74, 66, -48, 86, 18, 46, 62, -46, 62),
            1 => Blob(-80, 20, -74, -34, -20, -70, 52, -66, 84, -10, 70, 52, 0, 68, -58, 58),
            _ => Blob(-86, 6, -44, -60, 30, -74, 80, -32, 82, 32, 30, 66, -52, 60),
        };
}
