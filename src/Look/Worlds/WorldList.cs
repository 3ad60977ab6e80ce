namespace Corvanta.Look.Worlds;

/// <summary>All worlds.</summary>
public static class WorldList
{
    /// <summary>Every world, rubbish island twice: dirty and clean.</summary>
    public static IEnumerable<WorldScene> All() =>
        [
            ReefIslandWorld.Scene,
            ReefWorld.Scene,
            CanadaWorld.Scene,
            AmazonWorld.Scene,
            RubbishIslandWorld.Scene(0),
            RubbishIslandWorld.Scene(RubbishIslandWorld.Steps),
            RioWorld.Scene,
            SavannaWorld.Scene,
            MexicoWorld.Scene,
            BritainWorld.Scene,
            LondonWorld.Scene,
            IndiaWorld.Scene,
            UndergroundWorld.Scene,
            ChinaWorld.Scene,
            KeralaWorld.Scene,
            CaveWorld.Scene,
            AustraliaWorld.Scene,
            CanyonWorld.Scene,
            CityWorld.Scene,
            VancouverWorld.Scene,
            EgyptWorld.Scene,
            MayanWorld.Scene,
            MoonWorld.Scene,
            ZuluWorld.Scene,
            BunnyIslandWorld.Scene,
        ];
}
