/*
 * Makes the smaller copies through Workers and swaps them in when they are done; until then the
 * sphere draws with the maps it has. LateUpdate calls ShrinkMap, and the shrunk field remembers
 * which cutout was asked for last.
 */
using SkiaSharp;

namespace Corvanta.Stage;

// Towards its rim the map is seen more and more aslant, and would glitter: there smaller copies take its place.
public sealed partial class Sphere
{
    /// <summary>
    /// PatchesFor relies on this order, half size before quarter size, and Draw needs one entry in
    /// patches for each, besides the full map's.
    /// </summary>
    static readonly int[] shrinkings = [2, 4];

    Texture[] smallMaps = [];
    Cutout? shrunk;

    protected override void OnCopied() => (smallMaps, shrunk) = ([], null);

    protected override void OnDestroyed() => Replace([]);

    void ShrinkMap()
    {
        // The field is set before the work is done, so that the next LateUpdate does not start it
        // again.
        if (shrunk != Map.Cutout && Map.Cutout is { } cutout)
            Shrink(shrunk = cutout).Forget(this);
    }

    async Task Shrink(Cutout cutout)
    {
        var made = await Workers.Run(() => Shrunk(cutout));
        // Another cutout may have been asked for during the wait; these textures then have no
        // owner, and are disposed of here.
        if (cutout == shrunk && !IsDestroyed)
            Replace(made);
        else
            Array.ForEach(made, map => map.Dispose());
    }

    void Replace(Texture[] maps)
    {
        Array.ForEach(smallMaps, map => map.Dispose());
        smallMaps = maps;
    }

    static Texture[] Shrunk(Cutout cutout)
    {
        try
        {
            return Array.ConvertAll(shrinkings, times => Shrunk(cutout, times));
        }
        catch (ObjectDisposedException)
        {
            // It has been baked anew meanwhile, and that one comes next.
            return [];
        }
    }

    static Texture Shrunk(Cutout cutout, int times)
    {
        var (width, height) = ((int)cutout.Source.Width / times, (int)cutout.Source.Height / times);
        return Texture.Drawn(Math.Max(1, width), Math.Max(1, height), Draw, cutout.Texture.Name);

        void Draw(SKCanvas canvas)
        {
            using var part = cutout.Texture.Copy(SKRectI.Round(cutout.Source));
            using var whole = part.ToImage();
            canvas.DrawImage(
                whole,
                SKRect.Create(width, height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            );
        }
    }
}
