namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The game's tuning, in seconds unless it says otherwise.</summary>
public sealed record VariableSettings : LetterColours
{
    /// <summary>
    /// The square of the pixels that a finger may cover in a sixtieth of a second. Children are quick: only who races
    /// round the loop in less than a second is too fast.
    /// </summary>
    public float TooFastThreshold_FlyingTheLoop { get; init; } = 2500;
    public float DelayBeforeEnergyPlaybackStarts_EnergyPlayback { get; init; } = 0.5f;
    public float DelayBeforeFlyingPathScaleUp_Shrink { get; init; } = 1;
    public float DelayBetweenCurriculumAudio_Victory { get; init; } = 0.3f;
}
