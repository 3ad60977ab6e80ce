using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>
/// All that has washed ashore, about 120 wide, with its foot at (0, 0). What is sorted by its colour is drawn in another.
/// </summary>
static partial class TrashDrawings
{
    static IEnumerable<Dictionary<string, (string Paper, Action<SKCanvas, string> Draw)>> Kinds =>
        [paper, plastic, glass, metal, food];

    public static bool Has(string name) => Kinds.Any(kind => kind.ContainsKey(name));

    /// <param name="colour">If none, that of what it is made of.</param>
    public static void Draw(
        SKCanvas c,
        string name,
        float x,
        float y,
        float size = 1,
        float turn = 0,
        string? colour = null
    )
    {
        var thing = Kinds.First(kind => kind.ContainsKey(name))[name];
        using var _ = c.At(x, y, size, turn);
        thing.Draw(c, colour ?? thing.Paper);
    }

    static void Paste(SKCanvas c, SKPath shape, string paper, float lift = 4, Print? print = null) =>
        c.Cut(shape, paper, lift, print, .8f);
}
