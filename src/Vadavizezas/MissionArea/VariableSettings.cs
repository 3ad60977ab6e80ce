namespace Corvanta.MissionArea;

/// <summary>The mission area's tuning. All who work in one scene share one.</summary>
public sealed class VariableSettings
{
    public int TotalScreenSpaces { get; set; } = 11;

    /// <summary>The three amounts say how fast the layers move against each other.</summary>
    public float ForegroundScrollAmount { get; set; } = 5;

    public float MidgroundScrollAmount { get; set; } = 3;
    public float BackgroundScrollAmount { get; set; } = 1;
    public float OverallScrollSpeed { get; set; } = 1;

    /// <summary>The seconds by which the scenery trails the finger.</summary>
    public float ScrollSmoothness { get; set; } = 1;

    /// <summary>The seconds for which it glides on.</summary>
    public float InertiaAcceleration { get; set; } = 0.98f;

    public float AutoScrollSpeed { get; set; } = 10;
    public float EdgeScrollDampeningStrength { get; set; } = 1;
    public float BounceBackSpeed { get; set; } = 0.1f;
    public float TimeToReturnToPortal { get; set; } = 4;
    public float MaxClampedVelocity { get; set; } = 10000;
    public int TotalScatterbots { get; set; } = 10;
    public int TotalPuzzlebots { get; set; } = 2;
    public float DelayBeforeScrollHint { get; set; } = 20;
    public float DelayBeforeScrollToBot { get; set; } = 20;
    public float ScrollHintDuration { get; set; } = 2;
    public int NumberOfScrollsBeforeDisablingHint { get; set; }
    public bool ForceShowFIMA { get; set; }

    /// <summary>The share of a screen that stays empty at each end.</summary>
    public float PercentageEdgeAreaToClear { get; set; }

    public float ElementScaleFactor { get; set; } = 1.15f;
    public float ElementScaleDuration { get; set; } = 0.2f;

    /// <summary>The ground keeps up with the finger, and stays under it.</summary>
    public static VariableSettings ForSmallHands() => new() { OverallScrollSpeed = 0.707f, ScrollSmoothness = 0.06f };
}
