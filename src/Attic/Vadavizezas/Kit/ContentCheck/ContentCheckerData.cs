namespace Corvanta;

/// <summary>One piece of content that is to be checked.</summary>
public sealed class ContentCheckerData
{
    public string Group = "";
    public string Address = "";

    /// <summary>Of the file from which it was made.</summary>
    public string Path = "";
    public string FailReason = "";
    public List<string> Labels = [];
}

/// <summary>A list of them, as it stands in a file.</summary>
public sealed class ContentCheckerDataContainer
{
    public List<ContentCheckerData> Data = [];
}
