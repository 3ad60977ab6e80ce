namespace Corvanta.MapRoom;

/// <summary>All that lies on the globe. Neighbours stand a little apart, so that a finger can tell them from each other.</summary>
public static class GlobeLocationData
{
    public static IReadOnlyList<GlobeLocation> GlobeLocations { get; } =
    [
        new("Australia", new(134, -25), "AustraliaReef"),
        new("Canada", new(-112, 59), "Canada"),
        new("Brazil", new(-52, -12), "BrazilAmazon"),
        new("SouthAfrica", new(24, -28), "SouthAfrica") { Title = "South Africa" },
        new("Mexico", new(-106, 18), "Mexico"),
        new("UK", new(-3, 54), "UK"),
        new("India", new(78, 19), "IndiaKerala"),
        new(Underground, new(-156, 20), "Underground"),
        new("China", new(106, 37), "China"),
        new("USA", new(-84, 38), "USACanyons"),
        new("Egypt", new(30, 25), "Egypt"),
        new("Zeridodoz", new(-17, -42), "Zeridodoz") { IsWithoutMap = true },
        new("BunnyIsland", new(-36, 20), "BunnyIsland") { Title = "Bunny Island", IsWithoutMap = true },
    ];

    public const string Underground = "Underground";

    public static GlobeLocation? GetGlobeLocation(string name) =>
        GlobeLocations.FirstOrDefault(location => location.LocationName == name);
}
