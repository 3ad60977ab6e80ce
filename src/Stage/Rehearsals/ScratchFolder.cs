namespace Corvanta.Stage;

/// <summary>An empty folder that is deleted after use: the state that two rehearsals in a row share.</summary>
public sealed class ScratchFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("corvanta-").FullName;

    public string this[string name] => System.IO.Path.Combine(Path, name);

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
