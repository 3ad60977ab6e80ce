namespace Corvanta.Games.Town.Shop;

/// <summary>What lies in the cart, and whether it belongs there.</summary>
sealed class Cart(ShoppingLevel level)
{
    readonly List<Ware> wares = [];

    public IReadOnlyList<Ware> Wares => wares;

    public int Cost => wares.Sum(ware => ware.Price);

    /// <summary>Of the wallet's money.</summary>
    public int Left => level.Budget - Cost;

    public bool IsComplete => level.List.All(row => Missing(row.Kind) <= 0);

    /// <summary>Below 0 there are too many.</summary>
    public int Missing(string kind) => level.Wanted(kind) - wares.Count(ware => ware.Kind == kind);

    /// <summary>False if there is not enough money for it.</summary>
    public bool TryAdd(Ware ware)
    {
        if (ware.Price > Left)
            return false;
        wares.Add(ware);
        return true;
    }

    public void RemoveAt(int place) => wares.RemoveAt(place);

    /// <summary>
    /// What has to go first: things that nobody needs, then what is too many, and then what is sold for less beside it.
    /// </summary>
    /// <returns>The places of those for whose sake the reason holds.</returns>
    public (Fault Fault, List<int> Places) FindFaults(bool withDearOnes = true)
    {
        foreach (var fault in Enum.GetValues<Fault>())
        {
            var places = Enumerable.Range(0, wares.Count).Where(place => FaultOf(place) == fault).ToList();
            if (places.Count > 0 && (withDearOnes || fault < Fault.TooDear))
                return (fault, places);
        }
        return default;
    }

    /// <summary>What is wrong with the thing at this place, if anything. Of too many, the dear ones go first.</summary>
    public Fault? FaultOf(int place)
    {
        var (ware, wanted) = (wares[place], level.Wanted(wares[place].Kind));
        return wanted == 0 ? Fault.NotOnList
            : Enumerable.Range(0, wares.Count).Count(other => IsBefore(other, place)) >= wanted ? Fault.TooMany
            : level.IsBestBuy(ware) ? null
            : Fault.TooDear;
    }

    bool IsBefore(int other, int place) =>
        wares[other].Kind == wares[place].Kind && (wares[other].Rank, other).CompareTo((wares[place].Rank, place)) < 0;
}

/// <summary>In the order in which things are taken out.</summary>
enum Fault
{
    NotOnList,
    TooMany,
    TooDear,
}
