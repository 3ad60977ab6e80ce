using Corvanta.Look.Worlds;
using Corvanta.Look.Worlds.Travel;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Show;

/// <summary>The reference pictures of the worlds: each as the child first sees it, and all of them tapped.</summary>
static class WorldPictures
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
            yield return new Picture($"worlds/{name}", c => Draw(c, scene()));
        yield return new Picture("worlds/tapped-1", c => AllTapped(c, 0), 2880, 2400);
        yield return new Picture("worlds/tapped-2", c => AllTapped(c, 12), 2880, 2400);
        yield return new Picture("worlds/globe-texture", c => Globe.Texture(c, 4096, 2048), 4096, 2048);
    }

    /// <summary>All worlds after every thing has been tapped.</summary>
    static void AllTapped(SKCanvas c, int from)
    {
        int k = 0;
        foreach (var l in WorldList.All().Where(l => !l.Mood.StartsWith("clean")).Skip(from).Take(12))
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

    /// <summary>A whole world; t is the surprise of every thing at once, 0 to 1.</summary>
    static void Draw(SKCanvas c, WorldScene l, float t = 0, bool menu = true)
    {
        foreach (var i in l.Items)
            i.Draw(c, i.Kind == 'f' ? 0 : t);
        if (menu)
            Menu(c);
        c.LampLight(1920, 1200, l.Lx, l.Ly, l.Lk);
    }

    /// <summary>Vodo's button leads home, Pellix's button calls him. They come down on threads.</summary>
    static void Menu(SKCanvas c, float down = 1)
    {
        float y = -100 + 212 * down;
        foreach (var (x, k) in new[] { (112f, 0), (1808f, 1) })
        {
            c.Thread(x - 34, -40, y - 60);
            c.Thread(x + 34, -40, y - 60);
            c.Button(x, y, 74, k == 0 ? Colour.Teal : "#F0C988", q => { }, 10);
            c.Save();
            c.ClipPath(Oval(x, y, 62));
            if (k == 0)
                Vodo.Body.Draw(c, x, y + 72, .64f, new Pose());
            else
                Pellix.Front.Draw(c, x - 2, y + 155, .66f, new Pose { Mouth = "open" });
            c.Restore();
        }
    }
}
