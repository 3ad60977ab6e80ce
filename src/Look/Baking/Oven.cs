using System.Collections.Concurrent;

namespace Corvanta.Look;

/// <summary>Draws all pictures of a sheet side by side, and packs them into one.</summary>
static class Oven
{
    // What any graphics card takes.
    const int LargestSide = 8192;

    // Keeps filtering from reaching into a neighbour.
    const int Gap = 2;

    // In pixels drawn, on whatever sheets. Sweeping looks all memory over, and small drawings leave little behind.
    const int PixelsBetweenSweeps = 1 << 20;

    static int unswept;

    /// <param name="cutters">How many draw side by side.</param>
    /// <param name="isFlawless">False if a stand-in took the place of a drawing.</param>
    public static BakedSheet Bake(Sheet sheet, float scale, int cutters, out bool isFlawless)
    {
        var scraps = new Scrap?[sheet.Recipes.Count * 2];
        var flawless = true;
        Parallel.ForEach(
            Partitioner.Create(Enumerable.Range(0, sheet.Recipes.Count), EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = cutters },
            i =>
            {
                var recipe = sheet.Recipes[i];
                try
                {
                    (scraps[2 * i], scraps[2 * i + 1]) = Cutter.Cut(recipe, scale);
                    var drawn = scraps[2 * i]!.Size;
                    if (Interlocked.Add(ref unswept, drawn.Width * drawn.Height) < PixelsBetweenSweeps)
                        return;
                    unswept = 0;
                    Slab.SweepUp();
                }
                catch (Exception error)
                {
                    flawless = false;
                    scraps[2 * i] = Cutter.StandIn(scale);
                    if (recipe.NoteFailure())
                        Log.Warning($"\"{recipe.Sprite.Name}\" cannot be drawn: {error.Message}", sheet);
                }
            }
        );
        isFlawless = flawless;
        var (size, patches) = Pack(scraps);
        if (Math.Max(size.Width, size.Height) <= LargestSide)
            return Assemble(size, patches, scraps);
        Array.ForEach(scraps, scrap => scrap?.Dispose());
        return Bake(sheet, scale * 0.9f * LargestSide / Math.Max(size.Width, size.Height), cutters, out isFlawless);
    }

    /// <summary>
    /// Of several widths, the one that wastes least. All are narrow: a row then holds few pictures, and whoever draws one
    /// of them takes little of the others into memory.
    /// </summary>
    static (SKSizeI Size, Patch[] Patches) Pack(Scrap?[] scraps)
    {
        var sizes = scraps.Select(scrap => scrap?.Size ?? default).Append(default).ToList();
        var widest = sizes.Max(size => size.Width) + Gap;
        var tallest = sizes.Sum(size => (float)(size.Width + Gap) * (size.Height + Gap)) / (0.8f * LargestSide);
        var narrowest = Math.Max(widest, tallest);
        return Enumerable
            .Range(8, 9)
            .Select(eighths => Shelve(scraps, (int)(narrowest * eighths / 8)))
            .MinBy(packed => (long)packed.Size.Width * packed.Size.Height);
    }

    // The highest first, each on the first shelf with room.
    static (SKSizeI Size, Patch[] Patches) Shelve(Scrap?[] scraps, int width)
    {
        var patches = new Patch[scraps.Length];
        var shelves = new List<SKPointI>();
        var size = new SKSizeI(1, 0);
        foreach (var (i, scrap) in scraps.Index().OrderByDescending(each => each.Item?.Size.Height))
        {
            if (scrap == null)
                continue;
            var shelf = shelves.FindIndex(free => free.X + scrap.Size.Width + Gap <= width);
            if (shelf < 0)
            {
                shelf = shelves.Count;
                shelves.Add(new SKPointI(0, size.Height));
                size.Height += scrap.Size.Height + Gap;
            }
            patches[i] = new Patch(SKRectI.Create(shelves[shelf] + new SKPointI(1, 1), scrap.Size), scrap.Area);
            shelves[shelf] += new SKPointI(scrap.Size.Width + Gap, 0);
            size.Width = Math.Max(size.Width, shelves[shelf].X);
        }
        return (size with { Height = Math.Max(1, size.Height) }, patches);
    }

    static BakedSheet Assemble(SKSizeI size, Patch[] patches, Scrap?[] scraps)
    {
        var baked = BakedSheet.Blank(size, patches);
        for (var i = 0; i < scraps.Length; i++)
        {
            using var scrap = scraps[i];
            for (var row = 0; row < scrap?.Size.Height; row++)
                scrap.Row(row).CopyTo(baked.Row(patches[i].Source.Top + row)[patches[i].Source.Left..]);
        }
        return baked;
    }
}
