namespace Mirolune.DataService.Interfaces;

/// <summary>Turns a record into text and back.</summary>
public interface ISerializerModule
{
    Task<string> Serialize<T>(T data)
        where T : class, new();

    /// <exception cref="FormatException">The text is no such record.</exception>
    Task<T> Deserialize<T>(string data)
        where T : class, new();
}
