namespace Mirolune.ProfileSystem.Utils;

public enum DataConverter
{
    None,
    Form,
    Json,
}

/// <summary>One row of the table of calls.</summary>
/// <param name="ProdEndPoint">A whole address, or a path below <see cref="GameSettings.Server"/>; without a query.</param>
/// <param name="StagingEndPoint">A note for people: no call goes there.</param>
public sealed record EndPointData(
    string Key,
    string ProdEndPoint,
    DataConverter DataConverter,
    string StagingEndPoint = ""
);
