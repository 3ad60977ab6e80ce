namespace Corvanta.Look.Worlds;

/// <summary>Looks for things in the worlds that a child cannot hit or see.</summary>
public static class WorldCheck
{
    // Everything is measured on small pictures: one pixel stands for 4 × 4 of the scene.
    const int Step = 4;
    const int Width = 1920 / Step;
    const int Height = 1200 / Step;
    const int SmallestWidth = 140;
    const int SmallestHeight = 90;
    const float SmallestVisiblePart = .62f;
    const float LargestGlitterOverlap = .25f;

    // The two round buttons of the menu cover the upper corners.
    const int MenuSize = 47;

    /// <summary>A tappable thing: what it is called, what it does, and the rectangle that is visible of it.</summary>
    public sealed record Target(string World, string Name, string Surprise, SKRectI Visible);

    /// <summary>All tappable things of all worlds, and whatever is too small, hidden or covered by glitter.</summary>
    public static (List<Target> Targets, List<string> Faults) Run()
    {
        var targets = new List<Target>();
        var faults = new List<string>();
        foreach (var world in WorldList.All())
            Inspect(world, targets, faults);
        return (targets, faults);
    }

    static void Inspect(WorldScene world, List<Target> targets, List<string> faults)
    {
        var masks = world.Items.Select(Mask).ToArray();
        for (int i = 0; i < masks.Length; i++)
        {
            var item = world.Items[i];
            if (item.Kind == ' ')
                continue;
            int size = masks[i].Count(solid => solid);
            var (visible, box) = Visible(masks, i);
            targets.Add(new Target(world.Scene, item.Name, item.Does, box));
            if (item.Kind == 'f')
            {
                faults.AddRange(
                    Enumerable
                        .Range(0, masks.Length)
                        .Where(j => world.Items[j].Kind is 't' or 'p')
                        .Where(j => Overlap(masks[i], masks[j]) > size * LargestGlitterOverlap)
                        .Select(j => $"{world.Scene}: glitter lies on {world.Items[j].Name}")
                );
                continue;
            }
            if (box.Width < SmallestWidth || box.Height < SmallestHeight)
                faults.Add($"{world.Scene}: {item.Name} is only {box.Width} x {box.Height}");
            if (visible < size * SmallestVisiblePart)
                faults.Add($"{world.Scene}: only {100 * visible / Math.Max(1, size)}% of {item.Name} is visible");
        }
    }

    // Where the thing has solid paper; its shadow does not count.
    static bool[] Mask(WorldItem item)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear();
        surface.Canvas.Scale(1f / Step);
        item.Draw(surface.Canvas, 0);
        using var image = surface.Snapshot();
        using var pixels = SKBitmap.FromImage(image);
        return pixels.Pixels.Select(p => p.Alpha > 215).ToArray();
    }

    static (int Count, SKRectI Box) Visible(bool[][] masks, int index)
    {
        int count = 0;
        int left = Width;
        int right = 0;
        int top = Height;
        int bottom = 0;
        for (int p = 0; p < Width * Height; p++)
        {
            int x = p % Width;
            int y = p / Width;
            bool underMenu = y < MenuSize && (x < MenuSize || x > Width - MenuSize);
            if (!masks[index][p] || underMenu || masks.Skip(index + 1).Any(m => m[p]))
                continue;
            count++;
            left = Math.Min(left, x);
            right = Math.Max(right, x + 1);
            top = Math.Min(top, y);
            bottom = Math.Max(bottom, y + 1);
        }
        return (count, new SKRectI(left * Step, top * Step, right * Step, bottom * Step));
    }

    static int Overlap(bool[] a, bool[] b) => a.Where((solid, p) => solid && b[p]).Count();
}
