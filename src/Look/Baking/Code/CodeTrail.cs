namespace Corvanta.Look;

/// <summary>
/// Follows code from where it is entered to all that it may reach. Each symbol gets the next number when it is met, and
/// the sum knows links by these numbers: so a name may change, and what is called where may not.
/// </summary>
/// <param name="ends">Types that it does not look into.</param>
sealed class CodeTrail(Symbol[] ends)
{
    readonly Dictionary<Symbol, int> numbers = [];
    readonly List<Symbol> met = [];
    Fingerprint sum = new();
    int read;

    /// <summary>Of all that has been read.</summary>
    public ulong Sum => sum.Sum;

    public bool IsRead => read == met.Count;

    public ulong Follow(Symbol symbol)
    {
        if (numbers.TryAdd(symbol, met.Count))
            met.Add(symbol);
        return (ulong)numbers[symbol];
    }

    /// <summary>Whether code on the trail speaks of this field.</summary>
    public bool Knows(Symbol field) => numbers.ContainsKey(field) && !IsEnd(field);

    public void ReadOn()
    {
        while (!IsRead)
        {
            var next = met[read++];
            if (IsEnd(next))
                continue;
            var (text, links) = next.Read();
            sum.Add(text);
            foreach (var link in links)
                sum.Add(Follow(link));
        }
    }

    bool IsEnd(Symbol symbol) => Array.IndexOf(ends, symbol.Type) >= 0;
}
