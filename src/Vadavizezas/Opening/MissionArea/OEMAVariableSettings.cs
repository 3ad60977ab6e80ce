namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>The tuning of a new child's first trip, in units and seconds.</summary>
public sealed record OEMAVariableSettings
{
    /// <summary>For looking at one moment: every visit begins at the <see cref="StartEvent"/>, and its game is won.</summary>
    public bool SelectEvent { get; init; }

    public OpeningExperienceEventType StartEvent { get; init; }

    /// <summary>After it, nobody waits any longer for the child.</summary>
    public float TapOnSlingAutoProgressionDelay { get; init; } = 20;

    /// <summary>The pace from one bot to the next, in units a second.</summary>
    public float AutoScrollToBotSpeed { get; init; } = 6;

    public float timeToMoveBotTowardsCam { get; init; } = 1;

    public float CameraSizeGeneral { get; init; } = Camera.UsualSize;
    public float AmountOfCameraZoomInOnBot { get; init; } = 1;
    public float DurationOfZoomOutOfBotOnReturn { get; init; } = 1;
    public float AmountOfZoomOutOfBotOnReturn { get; init; } = 0.5f;
    public float DurationOfBGMFade { get; init; } = 0.5f;
}
