namespace Mirolune.DataService.Impl;

/// <summary>Joins a way of writing records to a place for keeping them.</summary>
public class DefaultDataService<TSerializer, TStorage>(TSerializer? serializer = null, TStorage? storage = null)
    : IDataService
    where TSerializer : class, ISerializerModule, new()
    where TStorage : class, IStorageModule, new()
{
    public TSerializer Serializer { get; } = serializer ?? new();

    public TStorage Storage { get; } = storage ?? new();

    public virtual async Task<bool> Save<T>(T data)
        where T : class, new() => await Storage.Store<T>(await Serializer.Serialize(data));

    public virtual async Task<T> Load<T>()
        where T : class, new()
    {
        try
        {
            return await Serializer.Deserialize<T>(await Storage.Retrieve<T>());
        }
        catch (Exception error) when (error is FormatException || Files.IsDiskTrouble(error))
        {
            Storage.SetAside<T>(error.Message);
            return new T();
        }
    }
}
