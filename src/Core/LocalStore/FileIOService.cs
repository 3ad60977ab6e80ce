namespace Mirolune.FileIO.Impl;

/// <summary>The stage's <see cref="Files"/>, answering with records.</summary>
public sealed class FileIOService : IFileIOService
{
    public async Task<FileWriteResponse> Write(string text, string filePath) =>
        await Files.Save(filePath, text)
            ? new() { Status = true }
            : new() { ErrorMessage = $"The file {Path.GetFileName(filePath)} cannot be saved." };

    // On a worker, the open file could stand in the way of the next save.
    public Task<FileReadResponse> ReadAsync(string filePath) => Task.FromResult(Read(filePath));

    public FileReadResponse Read(string filePath)
    {
        try
        {
            return Files.ReadText(filePath) is { } text
                ? new() { Value = text, Status = true }
                : new() { ErrorMessage = "File does not exist" };
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            return new() { ErrorMessage = error.Message };
        }
    }

    public void Delete(string filePath)
    {
        if (Files.Exists(filePath))
            Files.Delete(filePath);
    }
}
