/*
 * Lets the child drag a glass over the still hand: in each frame StillHand may slide a hidden germ
 * beneath it, and unseen germs within Reach then appear.
 */
namespace Corvanta.Games.Town.HandWash;

/// <summary>What is too small for the eye pops up under it.</summary>
sealed class Lens(StillHand hand) : InteractableObject
{
    const float Reach = 0.95f;

    public Germ? Next => hand.Germs.FirstOrDefault(germ => !germ.IsSeen);

    protected override void OnCreated()
    {
        base.OnCreated();
        AutoReturn = false;
        Object.Add(new SpriteRenderer(Washroom.Lens) { Order = Washroom.InFront + 2 });
        Object.Add(new BoxCollider { Size = new(3.2f, 3.2f) });
    }

    protected override void Update()
    {
        DropTarget = Next?.Object;
        // Comes before the loop, so that a germ moved under the glass can appear in the same
        // frame.
        if (Draggable)
            hand.LookAt(Object.Position.AsVector2(), Reach);
        foreach (var germ in hand.Germs)
            if (!germ.IsSeen && !germ.IsGone && Vector2.Distance(germ.Place, Object.Position.AsVector2()) < Reach)
                germ.Appear();
    }

    protected override void OnStartPointerDown() => WashSounds.SFX_Scanning.Play();
}
