namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The choir's tuning. Times are seconds; a delay's name ends with the moment that it belongs to.</summary>
public sealed record VariableSettings
{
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
    public float InitialVisualHintDelay_VisualHint { get; init; } = 8;
    public float ContinualVisualHintDelay_VisualHint { get; init; } = 5;
    public float MechanicScaffoldingDelay_MechanicScaffolding { get; init; } = 10;
    public Rgba TextNormalColor { get; init; } = Colour.Ink;
    public Rgba TextHighlightColor { get; init; } = Colour.Coral;
    public Rgba Skill1Color { get; init; } = Colour.Coral;
    public Rgba DarkenedSilhouetteColor { get; init; } = "#808080";
    public Rgba StrokeNormalColor { get; init; } = Colour.Cream;
    public Rgba StrokeHighlightColor { get; init; } = Colour.Cream;

    /// <summary>With the colours of the curriculum. One that cannot be read stays as it is.</summary>
    public VariableSettings ColouredBy(ColorCode row, bool isColourCoded) =>
        this with
        {
            TextNormalColor = Read(row.BaseColor, TextNormalColor),
            TextHighlightColor = Read(row.AudioHighlightColor, TextHighlightColor),
            Skill1Color = Read(isColourCoded ? row.AudioHighlightColor : row.SkillHighlightColor1, Skill1Color),
            StrokeNormalColor = Read(row.BaseOutlineColor, StrokeNormalColor),
            StrokeHighlightColor = Read(row.AudioHighlightOutlineColor, StrokeHighlightColor),
        };

    static Rgba Read(string html, Rgba otherwise) => Rgba.TryParse(html, out var colour) ? colour : otherwise;
}
