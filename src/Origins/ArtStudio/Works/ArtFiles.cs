namespace Corvanta.ArtApp;

/// <summary>Where a course keeps its pictures.</summary>
public static class ArtFiles
{
    public const string Painted = "txt";
    public const string Listed = "xml";

    /// <summary>How it looks on its easel.</summary>
    public const string Seen = "png";

    /// <summary>The tools and colours that it was made with.</summary>
    public const string Tools = "tools";

    /// <summary>In the family's folder, unless <see cref="BringHome"/> has still to move what lies beside it.</summary>
    public static string Root => Directory.Exists(Common) ? Common : Own;

    static string Own => Path.Combine(DataSystemUtility.GetFolderPath(), "ArtApp");

    // In earlier versions, all families of a device shared it.
    static string Common => Path.Combine(Folders.Data, "ArtApp");

    /// <summary>The finished ones, which all children of the family share.</summary>
    public static string FolderOf(Course course) => Path.Combine(Root, course.Name);

    /// <summary>An unfinished one is its child's alone: no brother paints over it.</summary>
    public static string Unfinished(Course course, int activity, string extension) =>
        Folders.Inside(FolderOf(course), "Unsaved", Child, $"{activity}.{extension}");

    public static string Counted(Course course, int activity) =>
        Path.Combine(FolderOf(course), "Data", $"{activity}.xml");

    /// <summary>
    /// The first family that is logged in gets what earlier versions have kept for all. That may happen again, if somebody
    /// opens one of them once more: what is at home already stays.
    /// </summary>
    public static void BringHome()
    {
        if (!Directory.Exists(Common) || !ModuleRegistry.Instance.GetModule<IUserDataService>().IsLoggedIn)
            return;
        try
        {
            foreach (var file in Directory.GetFiles(Common, "*", SearchOption.AllDirectories))
            {
                var place = Path.Combine(Own, Path.GetRelativePath(Common, file));
                Directory.CreateDirectory(Path.GetDirectoryName(place)!);
                if (!File.Exists(place))
                    File.Move(file, place);
            }
            Directory.Delete(Common, recursive: true);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Warning($"The pictures of earlier versions stay where they are. {error.Message}");
        }
    }

    /// <summary>The id of the child who paints.</summary>
    public static string Child =>
        Folders.IsPlainName(Constants.USER_CHILD_PROFILE_ID) ? Constants.USER_CHILD_PROFILE_ID : "0";
}
