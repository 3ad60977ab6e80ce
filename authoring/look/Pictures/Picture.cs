using System.Reflection;

namespace Corvanta.Show;

/// <summary>A reference picture: a name such as "worlds/egypt", its size in pixels, and the function that draws it.</summary>
public sealed record Picture(string Name, Action<SKCanvas> Draw, int Width = 1920, int Height = 1200)
{
    /// <summary>Every picture of this folder, by name.</summary>
    public static IReadOnlyDictionary<string, Picture> All => field ??= Collect();

    /// <summary>Draws the picture into an image of its own.</summary>
    public SKImage Render()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Draw(surface.Canvas);
        return surface.Snapshot();
    }

    // Two ways to get onto the list: [Picture("folder/name")] on a function that takes a canvas,
    // or [PictureSeries] on a function without arguments that returns several pictures.
    static SortedDictionary<string, Picture> Collect()
    {
        var all = new SortedDictionary<string, Picture>(StringComparer.Ordinal);
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var function in typeof(Picture).Assembly.GetTypes().SelectMany(t => t.GetMethods(any)))
        {
            if (function.GetCustomAttribute<PictureAttribute>() is { } mark)
                all.Add(
                    mark.Name,
                    new Picture(mark.Name, function.CreateDelegate<Action<SKCanvas>>(), Height: mark.Height)
                );
            if (function.GetCustomAttribute<PictureSeriesAttribute>() != null)
                foreach (var picture in function.CreateDelegate<Func<IEnumerable<Picture>>>()())
                    all.Add(picture.Name, picture);
        }
        return all;
    }
}

/// <summary>Marks a function that draws a whole reference picture, 1920 pixels wide.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PictureAttribute(string name, int height = 1200) : Attribute
{
    /// <summary>Folder and name: "cast/zoo".</summary>
    public string Name => name;

    /// <summary>Height in pixels.</summary>
    public int Height => height;
}

/// <summary>Marks a function that returns several reference pictures.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PictureSeriesAttribute : Attribute;
