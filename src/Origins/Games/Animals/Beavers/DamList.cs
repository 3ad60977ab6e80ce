/*
 * Lets the child choose the next dam from plates on a rope, with both beavers beside it. OnCreated
 * builds everything with the rope out of sight, HangUp lowers it, and Ask makes the unbuilt plates
 * answer to a touch. A touch leads to Take, which fills Chosen and quiets the plates; Chosen then
 * stays until the next Ask. Leave and ComeBack move the whole list away and back, after which Ask
 * is needed again before a plate can be chosen.
 */
using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>Barbara's list: pictures of three dams on a rope. One that is built gets its tick.</summary>
sealed class DamList(IReadOnlyList<int> dams) : Component
{
    const float Above = 10.4f;
    /// <summary>
    /// The rope's own height within the list before HangUp, whereas Above is the height to which
    /// the whole list leaves.
    /// </summary>
    const float Hidden = 9.5f;
    const float UntilPlatesCall = 3;
    const float BetweenPlates = 0.6f;

    readonly Actor frank = new(BeaverPuppets.Frank) { Order = 2 };
    /// <summary>
    /// Empty until OnCreated has run.
    /// </summary>
    DamPlate[] plates = [];
    StageObject rope = null!;

    public Actor Barbara { get; } = new(BeaverPuppets.Barbara) { Order = 2 };

    public IReadOnlyList<DamPlate> Plates => plates;

    /// <summary>Those that can be built.</summary>
    public IEnumerable<DamPlate> Open => plates.Where(plate => !plate.IsBuilt);

    public DamPlate? Chosen { get; private set; }

    /// <summary>The rope comes down with them.</summary>
    public Beat HangUp()
    {
        ListComes.Play();
        return rope.MoveYTo(DamPlates.RopePlace.Y, 0.8f, local: true).Eased(Ease.OutBack);
    }

    /// <summary>The child has the choice.</summary>
    public void Ask()
    {
        // Cleared first, because Take keeps a choice that is already there.
        Chosen = null;
        foreach (var (place, plate) in plates.Index())
            if (!plate.IsBuilt)
            {
                (plate.Role, plate.Touched) = (CueRole.Wanted, Take);
                // The plates call in turn, after 3, 3.6 and 4.2 seconds. Built ones keep their
                // place in the count: if the first is built, the next still waits 3.6.
                plate.Call(after: UntilPlatesCall + BetweenPlates * place);
            }
    }

    /// <summary>This one is built next.</summary>
    public void Take(DamPlate plate)
    {
        // The first touch wins. A second one still makes Frank slap but does not change the
        // choice.
        Chosen ??= plate;
        foreach (var each in plates)
            each.Rest();
        frank.Play("slap");
    }

    /// <summary>There is nothing left to build.</summary>
    public void Shine()
    {
        foreach (var plate in plates)
            plate.Shine();
    }

    /// <summary>Like a curtain, up and out of sight.</summary>
    public Tween Leave()
    {
        // Done before the move, so that a touch on a plate that is sliding away no longer reaches
        // Take.
        foreach (var plate in plates)
            (plate.Role, plate.Touched) = (CueRole.Toy, null);
        // Switched off when the move has ended, or the list would vanish at once.
        return this.MoveYTo(Above, 0.9f).Eased(Ease.InCubic).Then(() => Object.IsOn = false);
    }

    public Tween ComeBack()
    {
        // Undoes what Leave did at its end; without it the list would come down unseen.
        Object.IsOn = true;
        ListComes.Play();
        return this.MoveYTo(0, 0.9f).Eased(Ease.OutCubic);
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Valley.List });
        Object.Put("Wood", new SpriteRenderer(DamPlates.Wood), Valley.Corner).With(Rustling());
        rope = Object.Put("Rope", new SpriteRenderer(DamPlates.Rope) { Order = 1 }).Object;
        rope.LocalPosition = new Vector3(0, Hidden, 0);
        // The plates are children of the rope, so their places are taken relative to where it will
        // rest. Once it hangs at RopePlace.Y, each is at the height of its hook. There must be a
        // hook for each dam.
        plates =
        [
            .. dams.Index()
                .Select(each =>
                    rope.Put(
                        $"Dam {each.Index + 1}",
                        new DamPlate(each.Item),
                        DamPlates.Hooks[each.Index] - DamPlates.RopePlace
                    )
                ),
        ];
        PutBeaver("Barbara", Barbara.SpeaksAs("Barbara"), DamPlates.Barbaras);
        PutBeaver("Frank", frank, DamPlates.Franks);
        frank.FacesLeft = true;
    }

    /// <summary>
    /// The position is read inside the lambda, so the leaves burst where the tap is and not where
    /// the input was at creation.
    /// </summary>
    static Tappable Rustling() =>
        new() { Tapped = { () => Rustle.Play(), () => Particles.Burst(ParticleKind.Leaves, Input.InWorld) } };

    /// <summary>
    /// A tap on either beaver is mere play and leaves the choice alone.
    /// </summary>
    void PutBeaver(string name, Actor beaver, Vector2 place) =>
        Object.Put(name, beaver, place).Sized(1.25f).With(new Toy(() => Greet(beaver)));

    static void Greet(Actor beaver)
    {
        TailSlap.Play();
        beaver.Play("slap");
    }
}
