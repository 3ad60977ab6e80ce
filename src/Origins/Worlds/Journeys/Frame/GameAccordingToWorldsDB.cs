namespace Corvanta.LoadingScreens;

/// <summary>Which journeys lead to which world.</summary>
public sealed record GameAccordingToWorldsDB(Worlds[] LoadingGameToWords)
{
    /// <summary>The journey to a world that is not listed.</summary>
    public const string Usual = "AvoidClouds";

    [BuiltIn]
    public static GameAccordingToWorldsDB Current { get; } =
        new([
            new("AustraliaReef_OX", "AusReefTravel"),
            new("AustraliaReef", "AusReefTravel"),
            new("Australia", "AusReefTravel", "StampedeAway"),
            new("Canada", "AvoidClouds", "CollectingStars"),
            new("CanadaVancouver", "AvoidClouds", "BackgroundChange"),
            new("Brazil", "JuiceMaker", "CatchingFireworks"),
            new("BrazilAmazon", "JuiceMaker", "AvoidClouds"),
            new("Zeridodoz", "AusReefTravel", "AvoidClouds"),
            new("SouthAfrica", "StampedeAway"),
            new("SouthAfricaZulu", "StampedeAway", "TracingLines"),
            new("Mexico", "CatchingFireworks", "JuiceMaker"),
            new("MexicoMayan", "CatchingFireworks", "BackgroundChange"),
            new("UK", "AvoidClouds", "BackgroundChange"),
            new("UKLondonCity", "CatchingFireworks", "AvoidClouds"),
            new("India", "TracingLines", "BackgroundChange"),
            new("IndiaKerala", "JuiceMaker", "TracingLines"),
            new("Underground", "BackgroundChangeReskin"),
            new("UndergroundCave", "BackgroundChangeReskin"),
            new("China", "CatchingFireworks", "TracingLines"),
            new("USA", "BackgroundChange", "CatchingFireworks"),
            new("USACanyons", "BackgroundChange", "CollectingStars"),
            new("Egypt", "CollectingStars", "TracingLines"),
            new("Moon", "BlowingUpRocketsReskin"),
            new("BunnyIsland", "AvoidClouds", "CollectingStars"),
        ]);

    /// <summary>The scenes of all journeys to a location.</summary>
    public IReadOnlyList<string> JourneysTo(string location) =>
        Array.Find(LoadingGameToWords, world => world.name == $"World{location}") is { noOfLoadingGame: [_, ..] them }
            ? [.. them.Select(theme => theme.loadingGames)]
            : [Usual];
}

/// <param name="name">Of its scene.</param>
public sealed record Worlds(string name, LoadingGameTheme[] noOfLoadingGame)
{
    public Worlds(string location, params string[] journeys)
        : this($"World{location}", Array.ConvertAll(journeys, scene => new LoadingGameTheme(scene))) { }
}

/// <param name="loadingGames">The scene of one journey.</param>
public sealed record LoadingGameTheme(string loadingGames);
