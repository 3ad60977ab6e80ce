namespace Corvanta;

/// <summary>The templates that all of the classic half shares.</summary>
public sealed class GlobalConfigData : GlobalConfig
{
    /// <summary>The hand that shows what to do at first use.</summary>
    public required Template FueHandPrefab { get; init; }

    public required Template PellixEndFuePrefab { get; init; }

    public required Template PellixStartFuePrefab { get; init; }

    public required Template FlatTransitionClosePrefab { get; init; }

    public required Template FlatTransitionCloseSortingOrderlayerPrefab { get; init; }
}
