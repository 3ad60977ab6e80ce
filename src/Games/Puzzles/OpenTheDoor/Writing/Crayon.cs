/*
 * A crayon that hands itself to Slate.Take when tapped. The slate keeps the choice and tells its
 * crayons through StandOut, so none of them remembers whether it is chosen.
 */
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Tapped, it writes from now on.</summary>
sealed class Crayon(Slate slate, Rgba colour, Sprite picture, float home) : InteractableObject
{
    const float Out = 0.55f;

    public Rgba Colour => colour;

    /// <summary>
    /// Moves to a fixed place counted from home, so repeated calls cannot make it drift.
    /// </summary>
    public void StandOut(bool isChosen) =>
        Object
            .MoveXTo(isChosen ? home + Out : home, 0.25f, local: true)
            .Eased(isChosen ? Ease.OutBack : Ease.InOutSine);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(picture) { Order = Slate.Order - 1 });
        // Reaches from 0.15 to 1.65, to the right of the crayon's origin.
        Object.Add(new BoxCollider { Size = new Vector2(1.5f, 0.8f), Offset = new Vector2(0.9f, 0) });
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        slate.Take(this);
    }
}
