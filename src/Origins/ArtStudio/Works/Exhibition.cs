namespace Corvanta.ArtApp;

/// <summary>
/// The finished pictures of the family's children, numbered throughout: the newest has the highest number, and none is ever
/// given away again. The id of who has painted it follows in the file's name; earlier versions did not tell.
/// </summary>
public static class Exhibition
{
    const string Counter = "_shot_count";

    /// <summary>The files, the newest first.</summary>
    public static List<string> All =>
        [
            .. Course
                .All.SelectMany(course => Files.List(ArtFiles.FolderOf(course), "*.png"))
                .Where(file => NumberOf(file) > 0)
                .OrderByDescending(NumberOf),
        ];

    /// <summary>Those of a country, by its name in <see cref="Course.World"/>.</summary>
    public static int CountOf(string world) =>
        Course.All.FirstOrDefault(course => course.World == world) is { } course
            ? Files.List(ArtFiles.FolderOf(course), "*.png").Count(file => NumberOf(file) > 0)
            : 0;

    /// <summary>Answers where the picture hangs, or nothing if the disk has no room for it.</summary>
    public static async Task<string?> Hang(Course course, Texture picture)
    {
        // The counter may be gone with the other settings, while the pictures are still there.
        var number = 1 + Math.Max(Settings.GetInt(Counter), All.Select(NumberOf).FirstOrDefault());
        Settings.SetInt(Counter, number);
        var file = Path.Combine(ArtFiles.FolderOf(course), $"{number} {ArtFiles.Child}.png");
        var bytes = await Workers.Run(picture.ToOpaquePng);
        picture.Dispose();
        return await Files.Save(file, bytes) ? file : null;
    }

    static int NumberOf(string file) =>
        int.TryParse(Path.GetFileNameWithoutExtension(file).Split(' ')[0], out var number) ? number : 0;
}
