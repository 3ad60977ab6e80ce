namespace Corvanta.Show;

/// <summary>Writes reference pictures as look/FOLDER/NAME.jpg.</summary>
static class PictureFiles
{
    const int Width = 1600;

    public static string FileOf(string picture) => $"look/{picture}.jpg";

    /// <summary>Draws the named pictures, several at a time. Answers 0 if all names exist.</summary>
    public static int Write(string[] names, bool exact = false)
    {
        if (Array.FindAll(names, name => !Chosen(name).Any()) is [_, ..] unknown)
        {
            Console.Error.WriteLine($"no such picture: {string.Join(", ", unknown)} (see: show list)");
            return 2;
        }
        Parallel.ForEach(names.SelectMany(Chosen).Distinct(), exact ? WriteExact : WriteSmall);
        return 0;
    }

    static IEnumerable<Picture> Chosen(string name) =>
        Picture.All.Values.Where(picture =>
            name == "all" || picture.Name == name || (name.EndsWith('/') && picture.Name.StartsWith(name))
        );

    static void WriteExact(Picture picture)
    {
        using var full = picture.Render();
        Out.Save(full, Path.ChangeExtension(FileOf(picture.Name), "png"));
    }

    static void WriteSmall(Picture picture)
    {
        using var full = picture.Render();
        var small = new SKImageInfo(Width, Width * full.Height / full.Width);
        using var surface = SKSurface.Create(small);
        Out.DrawSmaller(surface.Canvas, full, small.Rect);
        Out.Save(surface, FileOf(picture.Name));
    }
}
