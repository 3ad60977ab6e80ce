namespace Corvanta.Show;

/// <summary>Writes reference pictures as JPEG files: pictures/FOLDER/NAME.jpg.</summary>
public static class PictureFiles
{
    /// <summary>Where the pictures go; another folder can be given in SHOW_PICTURES.</summary>
    public static readonly string Folder = Environment.GetEnvironmentVariable("SHOW_PICTURES") ?? "pictures";

    const int Width = 1600;
    const int Quality = 82;

    /// <summary>Draws the named pictures, several at a time. Returns 0 if all names exist.</summary>
    public static int Write(string[] names)
    {
        var unknown = names.Where(n => !Chosen(n).Any()).ToArray();
        if (unknown.Length > 0)
        {
            Console.Error.WriteLine($"no such picture: {string.Join(", ", unknown)} (see: show list)");
            return 2;
        }
        Parallel.ForEach(names.SelectMany(Chosen).Distinct(), Write);
        return 0;
    }

    static IEnumerable<Picture> Chosen(string name) =>
        Picture.All.Values.Where(p => name == "all" || p.Name == name || name.EndsWith('/') && p.Name.StartsWith(name));

    static void Write(Picture picture)
    {
        using var full = picture.Render();
        if (Environment.GetEnvironmentVariable("SHOW_PNG") != null)
        {
            Save(full, picture.Name + ".png", SKEncodedImageFormat.Png);
            return;
        }
        using var small = Resize(full, Width);
        Save(small, picture.Name + ".jpg", SKEncodedImageFormat.Jpeg);
    }

    /// <summary>The same picture, so many pixels wide.</summary>
    public static SKImage Resize(SKImage image, int width)
    {
        int height = (int)MathF.Round(width * image.Height / (float)image.Width);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        surface.Canvas.DrawImage(image, new SKRect(0, 0, width, height), smooth);
        return surface.Snapshot();
    }

    /// <summary>Writes an image into the picture folder.</summary>
    public static void Save(SKImage image, string name, SKEncodedImageFormat format)
    {
        var path = Path.Combine(Folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var data = image.Encode(format, Quality);
        using var file = File.Create(path);
        data.SaveTo(file);
        Console.WriteLine(path);
    }
}
