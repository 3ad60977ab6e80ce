namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>
/// Something in the room that bounces and sounds when it is tapped, even behind a closed gate. While it bounces it takes
/// no tap.
/// </summary>
public class RoomInteractable : LegacyInteractableObject
{
    Tween? scaleTween;

    public RoomInteractable() => (Draggable, InteractionScale, ScaleSpeed) = (false, 1.06f, 0.1f);

    /// <summary>Only while the gate is open.</summary>
    public event Action? OnTap;

    /// <summary>At every tap, for what may happen in the midst of a story.</summary>
    public event Action? OnTouch;

    public HomeroomAudioDB.NAME TapNameSFX { get; init; } = HomeroomAudioDB.NAME.Tap;

    /// <summary>The part that bounces.</summary>
    public StageObject? tapFeedback { get; set; }

    /// <summary>It stands still during the bounce.</summary>
    public Animator? animator { get; set; }

    protected override bool InputAvailable => base.InputAvailable && !IsBouncing;

    bool IsBouncing => scaleTween is { IsOver: false };

    public override void OnPointerDown(Pointer pointer)
    {
        // The press would kill the bounce that it is to wait for.
        if (IsBouncing)
            return;
        if (InputAvailable)
            base.OnPointerDown(pointer);
        else
            Answer();
    }

    protected override void OnStartPointerDown()
    {
        Answer();
        Guard.Raise(OnTap, this);
    }

    void Answer()
    {
        if (tapFeedback != null)
            Bounce(tapFeedback);
        TapNameSFX.Play();
        Guard.Raise(OnTouch, this);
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
