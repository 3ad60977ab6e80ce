namespace Mirolune.DataService.Interfaces;

/// <summary>Keeps one record of each class on the device.</summary>
public interface IDataService
{
    /// <summary>Answers whether it is on the disk. Of overlapping saves, the one asked for last stays.</summary>
    Task<bool> Save<T>(T data)
        where T : class, new();

    /// <summary>A new record if none was saved, or if the saved one is damaged; that one is set aside.</summary>
    Task<T> Load<T>()
        where T : class, new();
}
