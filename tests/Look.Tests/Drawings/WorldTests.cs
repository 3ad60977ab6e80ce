/*
 * Checks for each world that its toys can be seen and tapped. PaperOf draws one item alone on a
 * small bitmap and lists its solid pixels as y * Width + x. Faults compares these lists, taking
 * later items to lie over earlier ones, and yields a text for each fault.
 */
using Corvanta.Look.Worlds;

namespace Corvanta.Look.Tests;

public sealed class WorldTests
{
    // Everything is measured on small pictures: one pixel stands for 4 × 4 of the scene.
    const int Step = 4;
    const int Width = Screen.Width / Step;
    const int Height = Screen.Height / Step;

    // The two round buttons of the menu cover the upper corners.
    const int MenuSize = 47;

    [Fact(Explicit = true)]
    public void Whatever_a_child_taps_in_a_world_is_large_enough_uncovered_and_free_of_glitter() =>
        Assert.Empty(WorldList.All().AsParallel().SelectMany(Faults).ToList());

    static IEnumerable<string> Faults(WorldScene world)
    {
        // Keeps the order of the items, so an index serves both arrays.
        var papers = Array.ConvertAll(world.Items, PaperOf);
        var toys = world.Items.Index().Where(each => each.Item.Kind is 't' or 'p').ToList();
        foreach (var (index, toy) in toys)
        {
            var seen = papers[index]
                .Where(IsClearOfMenu)
                .Except(papers[(index + 1)..].SelectMany(paper => paper))
                .ToList();
            // An item without solid pixels ends here too, as 0 <= 0, so Span does not get an empty
            // list, on which Max would throw.
            if (seen.Count <= papers[index].Count * .62f)
                yield return $"{world.Scene}: {toy.Name} is hidden";
            else if (Span(seen, pixel => pixel % Width) < 140 || Span(seen, pixel => pixel / Width) < 90)
                yield return $"{world.Scene}: {toy.Name} is too small";
            // The share is taken of the glitter, not of the toy: of 40 pixels, 10 may lie on the
            // toy.
            foreach (var glitter in papers.Where((_, i) => world.Items[i].Kind == 'f'))
                if (glitter.Intersect(papers[index]).Count() > glitter.Count / 4f)
                    yield return $"{world.Scene}: glitter lies on {toy.Name}";
        }
    }

    /// <summary>
    /// Both ends count: pixels 10 to 44 are 35, or 140 in the scene, which is just wide enough.
    /// </summary>
    static int Span(List<int> pixels, Func<int, int> along) => (pixels.Max(along) + 1 - pixels.Min(along)) * Step;

    /// <summary>
    /// Clear is what lies below the buttons, 47 × 4 = 188 in the scene, or between them.
    /// </summary>
    static bool IsClearOfMenu(int pixel) =>
        pixel / Width >= MenuSize || pixel % Width is >= MenuSize and <= Width - MenuSize;

    // The numbers of the pixels with solid paper; a shadow does not count.
    static List<int> PaperOf(WorldItem item)
    {
        using var bitmap = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(1f / Step);
        item.Draw(canvas, 0);
        return [.. bitmap.Pixels.Index().Where(pixel => pixel.Item.Alpha > 215).Select(pixel => pixel.Index)];
    }
}
