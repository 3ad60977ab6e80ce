namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>The tuning of a new child's first trip, in units and seconds.</summary>
public sealed record OEMAVariableSettings
{
    /// <summary>For looking at one moment: every visit begins at the <see cref="StartEvent"/>, and its game is won.</summary>
    public bool SelectEvent { get; init; }

    public OpeningExperienceEventType StartEvent { get; init; }

    // The hint to drag the hills.
    public float MissionAreaIntroScaffTimer1 { get; init; } = 8;
    public float MissionAreaIntroScaffTimer2 { get; init; } = 8;
    public float MissionAreaIntroScaffAutoProgressionDelay { get; init; } = 12;
    public float MissionAreaFindFirstBotTimer { get; init; } = 36;

    // The hint to tap the first bot.
    public float RurizuCloneTapTimer1 { get; init; } = 8;
    public float RurizuCloneTapTimer2 { get; init; } = 8;
    public float RurizuCloneTapAutoDelay { get; init; } = 12;

    // After these, nobody waits any longer for the child.
    public float TapOnSlingAutoProgressionDelay { get; init; } = 20;
    public float ScrollToBotAutoCompletionTimer { get; init; } = 16;

    /// <summary>The pace from one bot to the next, in units a second.</summary>
    public float AutoScrollToBotSpeed { get; init; } = 6;

    public float timeToMoveBotTowardsCam { get; init; } = 1;

    /// <summary>For so long a bot that looks out of its hiding place stays out.</summary>
    public float botPeepOutTime { get; init; } = 1.2f;

    public float CameraSizeGeneral { get; init; } = Camera.UsualSize;
    public float AmountOfCameraZoomInOnBot { get; init; } = 1;
    public float DurationOfZoomOutOfBotOnReturn { get; init; } = 1;
    public float AmountOfZoomOutOfBotOnReturn { get; init; } = 0.5f;
    public float DurationOfBGMFade { get; init; } = 0.5f;
}
