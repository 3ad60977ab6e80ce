namespace Corvanta.Games.Town.Shop;

/// <summary>What stands on a shelf. Some things come twice, and one of the two is the better buy.</summary>
/// <param name="Kind">As on the list.</param>
/// <param name="Tag">"cheap", "ugly", "fancy", "local", "imported", "lowq", "highq", "big", or none.</param>
/// <param name="Price">As in <see cref="Amount"/>.</param>
sealed record Ware(string Kind, string Tag, int Price)
{
    static readonly string[] tags = ["cheap", "ugly", "fancy", "local", "imported", "highq", "lowq", "big"];
    static readonly string[] harmful = ["chocolate", "cocoa", "grapes", "onion"];

    /// <summary>From 0 for the best buy to 2.</summary>
    public int Rank =>
        Tag switch
        {
            "" => 1,
            "fancy" or "imported" or "highq" => 2,
            _ => 0,
        };

    /// <summary>It makes a dog ill.</summary>
    public bool IsNotForDogs => harmful.Contains(Kind);

    /// <summary>"uglyapple-1.5" is a bumpy apple.</summary>
    public static Ware Read(string entry)
    {
        var (name, price) = (entry.Split('-')[0], entry.Split('-')[1]);
        var tag = Array.Find(tags, name.StartsWith) ?? "";
        return new(name[tag.Length..], tag, Amount.Read(price));
    }
}
