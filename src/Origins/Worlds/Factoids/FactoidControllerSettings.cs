namespace Corvanta.WorldScreens;

/// <summary>How many facts wait in the worlds.</summary>
public sealed class FactoidControllerSettings : GlobalConfig
{
    [BuiltIn]
    public static FactoidControllerSettings Default => new();

    /// <summary>In each world, counted from 1.</summary>
    public int TotalFactoidCount { get; init; } = 20;

    /// <summary>So many can be uncovered before the child rises a grade.</summary>
    public int FactoidsPerGrade { get; init; } = 2;

    public float VolumeFactoidHighlight { get; init; } = 0.4f;
}
