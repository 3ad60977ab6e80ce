/*
 * Flies a treat in on the puppet's feet, which OnCreated pins there, until Drop lets it go; a tap
 * only tickles the puppet.
 */
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A bat or a parrot with a treat for the dancers.</summary>
sealed class Guest(Puppet puppet, Sprite treat) : InteractableObject
{
    readonly Actor actor = new(puppet) { HasShadow = false, Order = Places.Carried };
    SpriteRenderer carried = null!;

    public Beat Play(string motion) => actor.Play(motion);

    /// <summary>
    /// The treat leaves its parent first, or the puppet's motion would carry it along. It shrinks
    /// as it jumps and is destroyed at the end, so this works once.
    /// </summary>
    public Tween Drop(Vector2 mouth)
    {
        carried.Object.SetParent(null);
        carried.ScaleTo(0.15f, 0.5f).Eased(Ease.InQuad);
        return carried.Object.JumpTo(mouth, 0.8f, 0.5f).Then(carried.Object.Destroy);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(actor);
        carried = actor.Pin("feet").Put("Treat", new SpriteRenderer(treat) { Order = Places.Carried + 1 });
        carried.Sized(0.5f);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Halloween_Candy_CandyFly.Play();
        actor.Play("tickled");
    }
}
