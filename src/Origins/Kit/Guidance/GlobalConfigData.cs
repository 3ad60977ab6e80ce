using Corvanta.Utilities.FuePellix;

namespace Corvanta;

/// <summary>The templates that all of the classic half shares. Those that it makes itself are found by their names.</summary>
public sealed class GlobalConfigData : GlobalConfig
{
    [BuiltIn]
    public static GlobalConfigData Default => new();

    /// <summary>The hand that shows what to do at first use.</summary>
    public Template FueHandPrefab { get; init; } = FueHand.Template;

    public Template PellixEndFuePrefab { get; init; } = GuidingPellix.AtEnd;

    public Template PellixStartFuePrefab { get; init; } = GuidingPellix.AtStart;

    public Template? FlatTransitionClosePrefab { get; init; } = BuiltIn.Find<Template>("FlatTransitionClose");

    public Template? FlatTransitionCloseSortingOrderlayerPrefab { get; init; } =
        BuiltIn.Find<Template>("FlatTransitionCloseSortingOrderlayer");
}
