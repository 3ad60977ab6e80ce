namespace Corvanta.Show;

/// <summary>The folder authoring/out, for pictures that are looked at and never committed.</summary>
static class Out
{
    const int Quality = 82;

    public static string PathOf(string name) => Path.GetFullPath($"../authoring/out/{name}", ContentFolder.Root);

    /// <summary>As PNG or JPEG, by the name's ending. Prints where it went.</summary>
    public static void Save(SKImage image, string name)
    {
        var path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var data = image.Encode(
            name.EndsWith(".png") ? SKEncodedImageFormat.Png : SKEncodedImageFormat.Jpeg,
            Quality
        );
        File.WriteAllBytes(path, data.AsSpan());
        Console.WriteLine(path);
    }

    public static void Save(SKSurface surface, string name)
    {
        using var image = surface.Snapshot();
        Save(image, name);
    }

    public static void Caption(SKCanvas canvas, string text, float x, float y)
    {
        using var font = Craft.Font(17);
        using var ink = new SKPaint { Color = Craft.Rgb(Colour.Ink), IsAntialias = true };
        canvas.DrawText(text, x, y, SKTextAlign.Left, font, ink);
    }

    public static void DrawSmaller(SKCanvas canvas, SKImage image, SKRect place) =>
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
