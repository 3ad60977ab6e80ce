using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>All worlds, and their things as single pictures.</summary>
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

    /// <summary>All worlds after every thing has been tapped.</summary>
    internal static void AllTapped(SKCanvas c, int from)
    {
        int k = 0;
        foreach (var l in All().Where(l => !l.Mood.StartsWith("clean")).Skip(from).Take(12))
        {
            using var s = SKSurface.Create(new SKImageInfo(960, 600, SKColorType.Rgba8888, SKAlphaType.Premul));
            s.Canvas.Scale(.5f);
            Draw(s.Canvas, l, 1, false);
            using var im = s.Snapshot();
            c.DrawImage(
                im,
                new SKRect(k % 3 * 960, k / 3 * 600, k % 3 * 960 + 960, k / 3 * 600 + 600),
                SKSamplingOptions.Default
            );
            k++;
        }
    }
}
