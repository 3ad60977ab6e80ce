using Corvanta.Dovodizudud.FrontDoor;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A bush that shakes, and drops leaves where it is touched. While it shakes it takes no tap.</summary>
public class BushInteractable : LegacyInteractableObject
{
    readonly Animator bushAnimator;
    readonly Particles leafParticle;
    Vector2 pointerPosition;

    public BushInteractable(Animator bushAnimator, Particles leafParticle) =>
        (this.bushAnimator, this.leafParticle, Draggable) = (bushAnimator, leafParticle, false);

    protected override bool InputAvailable => base.InputAvailable && bushAnimator.Bool(DoorMoves.Idle);

    public override void OnPointerDown(Pointer pointer)
    {
        pointerPosition = pointer.InWorld;
        base.OnPointerDown(pointer);
    }

    public virtual void PlayBushSFX() => FrontDoorAudioDB.AudioClips.SFX_BushRustle.Play();

    protected override void OnStartPointerDown()
    {
        bushAnimator.Fire(DoorMoves.Shake);
        leafParticle.PlayAt(pointerPosition);
        PlayBushSFX();
    }
}
