namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The game's tuning, in seconds unless it says otherwise, and the colours of its letters.</summary>
public sealed class VariableSettings
{
    /// <summary>
    /// The square of the pixels that a finger may cover in a sixtieth of a second. Children are quick: only who races
    /// round the loop in less than a second is too fast.
    /// </summary>
    public float TooFastThreshold_FlyingTheLoop = 2500;

    public float DelayBeforeEnergyPlaybackStarts_EnergyPlayback = 0.5f;
    public float DelayBeforeFlyingPathScaleUp_Shrink = 1;
    public float DelayBetweenCurriculumAudio_Victory = 0.3f;
    public float DelayBeforeVisualHint_VisualHint = 6;
    public float DelayBeforeMechanicScaffolding_MechanicScaffolding = 6;

    public Rgba TextNormalColor = Colour.Ink;
    public Rgba TextHighlightColor = Colour.Teal;
    public Rgba StrokeNormalColor = Colour.Cream;
    public Rgba StrokeHighlightColor = Colour.Cream;

    /// <summary>Of a sound that has been flown through.</summary>
    public Rgba Skill1Color = Colour.Coral;

    /// <summary>Gives letters the colours of being spoken, or takes them back.</summary>
    public void Highlight(TextRenderer text, bool isSpoken, float seconds = 0.2f)
    {
        text.TintTo(isSpoken ? TextHighlightColor : TextNormalColor, seconds);
        text.TintOutlineTo(isSpoken ? StrokeHighlightColor : StrokeNormalColor, seconds);
    }
}
