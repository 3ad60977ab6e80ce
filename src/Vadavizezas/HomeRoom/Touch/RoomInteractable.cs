namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Something in the room that bounces and sounds when it is tapped. While it bounces it takes no tap.</summary>
public class RoomInteractable : LegacyInteractableObject
{
    Tween? scaleTween;

    public RoomInteractable() => (Draggable, InteractionScale, ScaleSpeed) = (false, 1.06f, 0.1f);

    public event Action? OnTap;

    public HomeroomAudioDB.NAME TapNameSFX { get; init; } = HomeroomAudioDB.NAME.Tap;

    /// <summary>The part that bounces.</summary>
    public StageObject? tapFeedback { get; set; }

    /// <summary>It stands still during the bounce.</summary>
    public Animator? animator { get; set; }

    public override void OnPointerDown(Pointer pointer)
    {
        // The press would kill the bounce that it is to wait for.
        if (scaleTween is not { IsOver: false })
            base.OnPointerDown(pointer);
    }

    protected override void OnStartPointerDown()
    {
        if (tapFeedback != null)
            Bounce(tapFeedback);
        TapNameSFX.Play();
        Guard.Raise(OnTap, this);
    }

    void Bounce(StageObject part)
    {
        Tweens.Of(part).FindAll(tween => tween.Target == part).Complete();
        animator?.Enabled = false;
        scaleTween = part.ScaleBy(GetInteractionScale(), GetScaleSpeed())
            .ThereAndBack()
            .Finally(() => animator.OrNone()?.Enabled = true);
    }
}
