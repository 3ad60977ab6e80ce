namespace Mirolune.DataService.Interfaces;

/// <summary>Keeps one text for each class of record.</summary>
public interface IStorageModule
{
    /// <summary>Answers whether it is kept. If not, the text before it still is.</summary>
    Task<bool> Store<T>(string data)
        where T : class;

    Task<string> Retrieve<T>()
        where T : class;

    /// <summary>Moves a text that cannot be read out of the way, without throwing it away.</summary>
    void SetAside<T>(string reason)
        where T : class;
}
