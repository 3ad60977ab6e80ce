namespace Corvanta.Accounts;

/// <summary>Flashes the picture on its object, which lies under a control that waits.</summary>
public sealed class OutlineHighlight : Component
{
    public bool loopedAnim { get; init; } = true;

    /// <summary>How often it flashes unless it is looped.</summary>
    public int animateNoOfTimes { get; init; }

    public float OutLineVisibleTime { get; init; } = .5f;

    public float OutLineInvisibleTime { get; init; } = .5f;

    public bool IsHighlighting { get; private set; }

    Image objOutline => Object.Need<Image>();

    /// <summary>A marigold rim for an oblong control, or any picture around the control's middle.</summary>
    public static OutlineHighlight Under(IPlaced control, Sprite? picture = null)
    {
        var rim = control.PutPicture(
            "Highlight",
            picture ?? FormScenery.Halo,
            picture == null ? Panel.Whole(-20) : null
        );
        (rim.Object.SiblingIndex, rim.Enabled) = (0, false);
        rim.Object.Add(Cue.Hint());
        return rim.Object.Add(new OutlineHighlight());
    }

    public void StartHighlighting()
    {
        StopHighlighting();
        if (Object.IsActive)
            StartRoutine(Flash());
    }

    public void StopHighlighting()
    {
        StopAllRoutines();
        (IsHighlighting, objOutline.Enabled) = (false, false);
    }

    protected override void OnDisabled() => Object.Get<Image>()?.Enabled = IsHighlighting = false;

    Story Flash()
    {
        IsHighlighting = true;
        for (var loopCounter = 0; loopedAnim || loopCounter < animateNoOfTimes; loopCounter++)
        {
            objOutline.Enabled = true;
            Object.Get<SoundSource>()?.Play();
            yield return Wait.Seconds(OutLineVisibleTime);
            objOutline.Enabled = false;
            yield return Wait.Seconds(OutLineInvisibleTime);
        }
        IsHighlighting = false;
    }
}
