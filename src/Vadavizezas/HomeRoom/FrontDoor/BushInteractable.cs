using Corvanta.Dovodizudud.FrontDoor;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A bush that shakes, and drops leaves where it is touched.</summary>
public class BushInteractable : LegacyInteractableObject
{
    readonly Animator bushAnimator;
    readonly Particles leafParticle;
    Vector2 pointerPosition;

    public BushInteractable(Animator bushAnimator, Particles leafParticle) =>
        (this.bushAnimator, this.leafParticle, Draggable) = (bushAnimator, leafParticle, false);

    public override void OnPointerDown(Pointer pointer)
    {
        pointerPosition = pointer.InWorld;
        base.OnPointerDown(pointer);
    }

    public virtual void PlayBushSFX() => FrontDoorAudioDB.AudioClips.SFX_BushRustle.Play();

    protected override void OnStartPointerDown()
    {
        if (!bushAnimator.Bool(DoorMoves.Idle))
            return;
        bushAnimator.Fire(DoorMoves.Shake);
        leafParticle.PlayAt(pointerPosition);
        PlayBushSFX();
    }
}
