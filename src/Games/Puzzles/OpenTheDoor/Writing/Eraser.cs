/*
 * A button that grows in and shrinks away by its scale and starts the slate's Wipe when tapped.
 * Show may be called as often as one likes, since isOut lets only a change through.
 */
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Comes when something is on the slate that is not yet right, and wipes it.</summary>
sealed class Eraser(Slate slate) : InteractableObject
{
    bool isOut;

    public void Show(bool isWanted)
    {
        // Without this the sound and the movement would start again at each call.
        if (isWanted == isOut)
            return;
        isOut = isWanted;
        (isOut ? Sounds.SFX_PopIn : Sounds.SFX_PopOut).Play();
        Object.ScaleTo(isOut ? 1 : 0, 0.3f).Eased(isOut ? Ease.OutBack : Ease.InBack);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(SlatePaper.Eraser) { Order = Slate.Order + 30 });
        Object.Add(new BoxCollider { Size = new Vector2(1.5f) });
        // Starts at no size, to match isOut being false.
        Object.LocalScale = default;
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        Sounds.SFX_Erase.Play();
        slate.StartRoutine(slate.Wipe());
    }
}
