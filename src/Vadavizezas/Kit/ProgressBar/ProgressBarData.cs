namespace Corvanta.Utilities.ProgressBar;

public enum ProgressType
{
    ProgressBarOnTimelineBased,
    ProgressBarOnTimeBased,
}

/// <summary>What a <see cref="ProgressBarController"/> fills, and by what.</summary>
public sealed record ProgressBarData(Slider loadingBar)
{
    public ProgressType ProgressTypeVar { get; init; }

    public TimelinePlayer? timelineDirector { get; init; }

    /// <summary>Seconds of game time, if it goes by time.</summary>
    public float floatValueDuration { get; init; } = 10;

    /// <summary>The picture that dims the bar.</summary>
    public Renderer? BarVignette { get; init; }

    public float BarVignetteAlphaValue { get; init; } = 0.15f;

    public float BarVignetteFadeTime { get; init; } = 0.5f;
}
