namespace Corvanta.MapRoom;

/// <summary>The worlds of each country.</summary>
public static class WorldLocationsDB
{
    public static IReadOnlyList<WorldLocation> WorldLocations { get; } =
    [
        new("Australia", ["AustraliaReef", "Australia"]),
        new("Canada", ["Canada", "CanadaVancouver"]),
        new("Brazil", ["BrazilAmazon", "Brazil"]),
        new("SouthAfrica", ["SouthAfrica", "SouthAfricaZulu"]),
        new("Mexico", ["Mexico", "MexicoMayan"]),
        new("UK", ["UK", "UKLondonCity"]),
        new("India", ["India", "IndiaKerala"]),
        new(GlobeLocationData.Underground, ["Underground", "UndergroundCave"]),
        new("China", ["China"]),
        new("USA", ["USA", "USACanyons"]),
        new("Egypt", ["Egypt"]),
    ];

    public static IReadOnlyList<string>? GetLocationNames(string world) =>
        WorldLocations.FirstOrDefault(entry => entry.worldName == world)?.locations;

    /// <summary>All worlds of the country that has this one, or that is called so.</summary>
    public static IReadOnlyList<string>? GetLocationNamesByAny(string name) =>
        GetWorldName(name) is { } world ? GetLocationNames(world) : GetLocationNames(name);

    /// <summary>The country in which a world lies.</summary>
    public static string? GetWorldName(string locationName) =>
        WorldLocations.FirstOrDefault(entry => entry.locations.Contains(locationName))?.worldName;

    /// <summary>Where on the globe a country or world is. The island of the first day lies before Australia.</summary>
    public static GlobeLocation? Find(string name) =>
        GlobeLocationData.GetGlobeLocation(name)
        ?? (GetWorldName(name) is { } world ? GlobeLocationData.GetGlobeLocation(world) : null);
}

public sealed record WorldLocation(string worldName, IReadOnlyList<string> locations);
