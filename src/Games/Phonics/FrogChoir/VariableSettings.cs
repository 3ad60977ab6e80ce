namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The choir's tuning. Times are seconds; a delay's name ends with the moment that it belongs to.</summary>
public sealed record VariableSettings : LetterColours
{
    public VariableSettings() => TextHighlightColor = Colour.Coral;

    /// <summary>The share of its way to the finger that a dragged block would cover in a second.</summary>
    public float IceBlockDragSensitivity { get; init; } = 20;
    public bool SilhouetteMerging { get; init; } = true;
    public float PlatformYOffset { get; init; }
    public float DarkBackgroundFadeSpeed { get; init; } = 1.2f;
    public float DelayBetweenCurriculumAudio { get; init; } = 0.3f;
    public float DelayBeforeIceBlockFades_MechanicScaffolding { get; init; } = 0.3f;
    public float DelayBeforeDarkScreenFadesIn_IceBlockSlidesIn { get; init; } = 1;
    public float DelayBeforeIceBlockSlidesIn_IceblockSlidesIn { get; init; } = 0.5f;
    public float DelayBeforeDarkScreenFadesOut_IceblockAudio { get; init; } = 0.5f;
    public float DelayBeforePirateBlending_PlacedIceBlock { get; init; } = 1;
    public float DelayBeforeTransition_Transition { get; init; } = 1;
    public float LogMergeTime { get; init; } = 0.5f;
    public Rgba DarkenedSilhouetteColor { get; init; } = "#808080";
}
