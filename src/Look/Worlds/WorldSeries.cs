using Corvanta.Look.Worlds.Travel;

namespace Corvanta.Look.Worlds;

/// <summary>The reference pictures of the worlds: each as the child first sees it, and all of them tapped.</summary>
public static class WorldSeries
{
    static readonly (string Name, Func<WorldScene> Scene)[] scenes =
    [
        ("reef-island", () => ReefIslandWorld.Scene),
        ("reef", () => ReefWorld.Scene),
        ("canada", () => CanadaWorld.Scene),
        ("vancouver", () => VancouverWorld.Scene),
        ("amazon", () => AmazonWorld.Scene),
        ("rubbish-island", () => RubbishIslandWorld.Scene(0)),
        ("rubbish-island-tidier", () => RubbishIslandWorld.Scene(4)),
        ("rubbish-island-clean", () => RubbishIslandWorld.Scene(RubbishIslandWorld.Steps)),
        ("rio", () => RioWorld.Scene),
        ("savanna", () => SavannaWorld.Scene),
        ("zulu", () => ZuluWorld.Scene),
        ("mexico", () => MexicoWorld.Scene),
        ("mayan", () => MayanWorld.Scene),
        ("egypt", () => EgyptWorld.Scene),
        ("uk", () => BritainWorld.Scene),
        ("london", () => LondonWorld.Scene),
        ("india", () => IndiaWorld.Scene),
        ("kerala", () => KeralaWorld.Scene),
        ("china", () => ChinaWorld.Scene),
        ("australia", () => AustraliaWorld.Scene),
        ("canyon", () => CanyonWorld.Scene),
        ("city", () => CityWorld.Scene),
        ("underground", () => UndergroundWorld.Scene),
        ("cave", () => CaveWorld.Scene),
        ("moon", () => MoonWorld.Scene),
        ("bunny-island", () => BunnyIslandWorld.Scene),
    ];

    /// <summary>All pictures of this folder that are not marked one by one.</summary>
    [PictureSeries]
    public static IEnumerable<Picture> All()
    {
        foreach (var (name, scene) in scenes)
            yield return new Picture($"worlds/{name}", c => WorldParts.Draw(c, scene()));
        yield return new Picture("worlds/tapped-1", c => WorldList.AllTapped(c, 0), 2880, 2400);
        yield return new Picture("worlds/tapped-2", c => WorldList.AllTapped(c, 12), 2880, 2400);
        yield return new Picture("worlds/globe-texture", c => Globe.Texture(c, 4096, 2048), 4096, 2048);
    }
}
