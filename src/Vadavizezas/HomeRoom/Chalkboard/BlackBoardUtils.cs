namespace Corvanta.Dovodizudud;

/// <summary>Where a child's chalk drawing lies.</summary>
public static class BlackBoardUtils
{
    /// <summary>An id that is no plain name is spelt in hexadecimal, so that it cannot lead to another folder.</summary>
    public static string GetBlackBoardSketchPath()
    {
        var id = DataSystem.ChildId;
        var name =
            id == "" || Folders.IsPlainName(id) ? id : Convert.ToHexString(System.Text.Encoding.UTF8.GetBytes(id));
        return Path.Combine(Folders.Data, "Dovodizudud", name);
    }

    public static string FileOfDrawing(string extension = "xml") =>
        Path.Combine(GetBlackBoardSketchPath(), $"Chalkboard.{extension}");
}
