/*
 * Builds an egg in one tint out of layered sprites, with the chick switched off inside it, and
 * breaks it on demand. OnCreated puts the layers in place, so it has to have run before Hatch.
 * Hatch starts a routine that works on the same fluff, cup and lid, and leaves the chick hopping
 * without end.
 */
namespace Corvanta.Games.Runners.JumpRun;

/// <summary>An egg at first. Whoever was in it hops about, with the lid still on its head.</summary>
sealed class Chick(Rgba colour) : Component
{
    // In front of the leaves at the lower edge.
    const int Order = 58;

    readonly SortingGroup group = new() { Order = Order };
    readonly SpriteRenderer fluff = new(Farmyard.Look.Chick) { Colour = colour };
    readonly SpriteRenderer cup = new(Farmyard.Look.Cup) { Order = 2, Colour = colour };
    readonly SpriteRenderer lid = new(Farmyard.Look.Lid) { Order = 3, Colour = colour };

    /// <summary>It rocks, and breaks.</summary>
    public Beat Hatch() => StartRoutine(Hatching());

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Put("Edge", new SpriteRenderer(Farmyard.Look.ChicksEdge) { Order = -1 });
        Object.Put("Fluff", fluff).Object.Put("Face", new SpriteRenderer(Farmyard.Look.ChicksFace) { Order = 1 });
        // The face hangs on the fluff, so this one switch hides both until the egg breaks.
        fluff.Object.IsOn = false;
        Object.Put("Cup", cup);
        Object.Put("Lid", lid);
    }

    Story Hatching()
    {
        yield return this.PunchTurn(14, 0.35f, vibrato: 9);
        fluff.Object.IsOn = true;
        fluff.PunchScale(new Vector2(-0.14f, 0.2f), 0.5f, vibrato: 5);
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2());
        // Nothing from the break on is awaited: the routine is over after 0.35 seconds of rocking,
        // while cup, lid and hop still move.
        cup.MoveBy(new Vector2(0, -2), 0.4f, local: true).Eased(Ease.InQuad).Then(() => cup.Object.IsOn = false);
        lid.MoveBy(new Vector2(0.06f, 0.34f), 0.3f, local: true).Eased(Ease.OutBack);
        lid.TurnTo(-9, 0.3f);
        this.JumpUp(Chance.Range(0.35f, 0.6f), Chance.Range(0.42f, 0.5f)).Eased(Ease.Linear).Forever();
    }
}
