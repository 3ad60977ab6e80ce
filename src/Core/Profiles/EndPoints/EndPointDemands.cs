namespace Mirolune.ProfileSystem.Utils;

/// <summary>A call that the table lacks is a fault of ours, and nothing is sent.</summary>
static class EndPointDemands
{
    public static string Address(this IEndPointDataResolver table, string key) =>
        table.GetEndPointForKey(key) ?? throw new InvalidOperationException($"The call {key} has no address.");

    public static IDataConverter Converter(this IEndPointDataResolver table, string key) =>
        table.GetDataConverterForKey(key) ?? throw new InvalidOperationException($"The call {key} has no format.");
}
