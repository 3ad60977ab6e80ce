namespace Mirolune.FileIO;

/// <summary>Whole text files. Reading and writing never throw: whatever went wrong stands in the answer.</summary>
public interface IFileIOService
{
    /// <summary>All of the text or none of it; of overlapping writes, the one asked for last stays.</summary>
    Task<FileWriteResponse> Write(string text, string filePath);

    Task<FileReadResponse> ReadAsync(string filePath);

    /// <summary>Sees every write asked for before, even one that is still on its way.</summary>
    FileReadResponse Read(string filePath);

    void Delete(string filePath);
}

public sealed class FileReadResponse
{
    public string Value = "";
    public bool Status;
    public string ErrorMessage = "";
}

public sealed class FileWriteResponse
{
    public bool Status;
    public string ErrorMessage = "";
}
