namespace Corvanta.ArtApp;

/// <summary>Paints that are costly to make, each made once for each tool and colour.</summary>
public sealed class PaintCupboard
{
    readonly Dictionary<(string Tool, string Colour), object> made = [];

    public T Get<T>(string tool, string colour, Func<string, T> make)
        where T : class
    {
        if (!made.TryGetValue((tool, colour), out var known))
            made[(tool, colour)] = known = make(colour);
        return (T)known;
    }
}
