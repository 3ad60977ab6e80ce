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

    public static string Root => Path.Combine(DataSystemUtility.GetFolderPath(), "ArtApp");

    /// <summary>The finished ones, which all children of the family share.</summary>
    public static string FolderOf(Course course) => Path.Combine(Root, course.Name);

    /// <summary>An unfinished one is its child's alone: no brother paints over it.</summary>
    public static string Unfinished(Course course, int activity, string extension) =>
        Folders.Inside(FolderOf(course), "Unsaved", Child, $"{activity}.{extension}");

    public static string Counted(Course course, int activity) =>
        Path.Combine(FolderOf(course), "Data", $"{activity}.xml");

    /// <summary>The id of the child who paints.</summary>
    public static string Child =>
        Folders.IsPlainName(Constants.USER_CHILD_PROFILE_ID) ? Constants.USER_CHILD_PROFILE_ID : "0";
}
