using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>All worlds, and their things as single pictures.</summary>
public static class WorldList
{
    /// <summary>One item as a sprite for the game: picture and its place in the 1920 x 1200 scene.</summary>
    public static (SKImage Image, SKRectI At) ItemPicture(WorldItem i, float t = 0, float scale = 1)
    {
        using var s = SKSurface.Create(
            new SKImageInfo((int)(W * scale), (int)(H * scale), SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        s.Canvas.Clear();
        s.Canvas.Scale(scale);
        i.Draw(s.Canvas, t);
        using var im = s.Snapshot();
        using var b = SKBitmap.FromImage(im);
        var p = b.Pixels;
        int w = b.Width;
        int x0 = w;
        int y0 = b.Height;
        int x1 = 0;
        int y1 = 0;
        for (int k = 0; k < p.Length; k++)
            if (p[k].Alpha > 2)
            {
                int x = k % w;
                int y = k / w;
                x0 = Math.Min(x0, x);
                x1 = Math.Max(x1, x + 1);
                y0 = Math.Min(y0, y);
                y1 = Math.Max(y1, y + 1);
            }
        var r = x1 > x0 ? new SKRectI(x0, y0, x1, y1) : new SKRectI(0, 0, 1, 1);
        return (im.Subset(r), r);
    }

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
            c.DrawImage(im, new SKRect(k % 3 * 960, k / 3 * 600, k % 3 * 960 + 960, k / 3 * 600 + 600));
            k++;
        }
    }
}
