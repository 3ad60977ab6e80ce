namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The times, in seconds, and the colours that the search shares with the intro and the opening experience.</summary>
public sealed record STBVariableSettings
{
    public float timeToMoveBotTowardsCam { get; init; } = 1;
    public float OptionsFlyOutDuration { get; init; } = .5f;
    public Rgba OptionDarkColor { get; init; } = "#8B78A8";
    public float OptionDarkenDuration { get; init; } = .3f;
    public float OptionsCenterOnAntennaDuration { get; init; } = .7f;
    public float DelayAfterOptionsCenteredOnAntenna { get; init; } = .2f;
    public Rgba TransitionColor { get; init; } = "#F3B03E";

    /// <summary>In units.</summary>
    public float CameraShakeStrength { get; init; } = .2f;

    public float IntroZoomTime { get; init; } = 1.5f;
    public float IntroWaitAfterZoom { get; init; } = .5f;
    public float IntroPanTime { get; init; } = 2;
}
