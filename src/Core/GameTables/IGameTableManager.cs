namespace Zadarid.Managers.GameTable;

/// <summary>Keeps the classic half's tables on the device at the version that the content host names.</summary>
public interface IGameTableManager
{
    /// <summary>What cannot be fetched stays as it is, and is tried again the next time.</summary>
    Task FetchTables();
}
