namespace Mirolune.DataService.LocalStorage.Impl;

/// <summary>One file for each class of record, named after the class. The folder is made by the first save.</summary>
public class LocalStorageModule(string rootPath, string extension) : IStorageModule
{
    public const string DEFAULT_EMPTY_OBJECT = "{}";

    public LocalStorageModule()
        : this(Path.GetFullPath("LocalStorage"), "json") { }

    protected virtual string RootPath => rootPath;

    protected virtual string Extension => extension;

    public virtual Task<bool> Store<T>(string data)
        where T : class => Files.Save(GetFilePath<T>(), data);

    // The records are small: a worker would only make the start a frame longer for each.
    public virtual Task<string> Retrieve<T>()
        where T : class => Task.FromResult(Files.ReadText(GetFilePath<T>()) ?? DEFAULT_EMPTY_OBJECT);

    public void SetAside<T>(string reason)
        where T : class => Files.SetAside(GetFilePath<T>(), reason);

    string GetFilePath<T>() => Path.Combine(RootPath, $"{typeof(T).Name}.{Extension}");
}
