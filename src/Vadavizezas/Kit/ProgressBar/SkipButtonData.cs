namespace Corvanta.Utilities.ProgressBar;

public enum SkipButtonAnimType
{
    SkipButtonFadeInAndOut,
    SkipButtonTransitInAndOut,
}

public enum SkipButtonType
{
    SkipButtonEnableAutomaticallyAfterSpecificDelay,
    SkipButtonEnableOnInteractionOnBar,
}

/// <summary>When and how a <see cref="SkipButtonHandler"/> offers its button. Times are seconds of game time.</summary>
public sealed record SkipButtonData(Button SkipButton)
{
    public bool IsSkipButtonNeeded { get; init; }

    public SkipButtonType SkipButtonTypeVar { get; init; }

    public SkipButtonAnimType SkipButtonAnimTypeVar { get; init; }

    public float AutoEnablingTimeDelay { get; init; } = 5;

    /// <summary>So long it stays after it was last asked for.</summary>
    public float AutoDisablingTimeDelay { get; init; } = 5;

    public float ButtonFadeTime { get; init; } = 0.5f;

    /// <summary>Where it slides to, in pixels from its anchor.</summary>
    public float ButtonFinalTransitInXpos { get; init; } = -100;

    public CallList ButtonAppearedEvent { get; } = [];

    public CallList ButtonDisappearedEvent { get; } = [];

    public CallList ButtonPressedEvent { get; } = [];
}
