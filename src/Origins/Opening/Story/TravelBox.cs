/*
 * Builds a box out of layered sprites with Pellix standing in it, and moves its two wings.
 * OnCreated puts the parts together and fills the list of wings, on which Flap and Fold then work.
 * Flap starts endless tweens and keeps them in a list, because only Fold ends them.
 */
using Sounds = Corvanta.Zadarid.Platform.OX.OpeningAudioDB;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>The box in which Pellix travels. Its flaps are its wings.</summary>
sealed class TravelBox(Actor pellix) : Component
{
    const float Raised = 34;
    const float SecondsOfFlap = 0.22f;

    /// <summary>
    /// For the right wing. The left one takes it with x turned round.
    /// </summary>
    static readonly Vector2 hinge = new(1.12f, 1.28f);

    readonly List<StageObject> wings = [];
    readonly List<Tween> flapping = [];

    public Actor Pellix => pellix;

    /// <summary>What a child taps.</summary>
    public Toy Tappable { get; private set; } = null!;

    public SortingGroup Group { get; } = new();

    public void Flap()
    {
        // Ends the tweens of an earlier call first, so that flapping twice doesn't pile up endless
        // ones.
        Fold();
        foreach (var (index, wing) in wings.Index())
        {
            // The wing at index 0 is the left one, since OnCreated adds side -1 first. It swings
            // from -34 to 34 while the right one goes from 34 to -34, so both beat together.
            wing.LocalAngle = index == 0 ? -Raised : Raised;
            flapping.Add(wing.TurnTo(-wing.LocalAngle, SecondsOfFlap).Eased(Ease.InOutSine).ThereAndBack().Forever());
        }
    }

    /// <summary>It has landed.</summary>
    public void Fold()
    {
        flapping.ForEach(flap => flap.Kill());
        flapping.Clear();
        foreach (var wing in wings)
            wing.TurnTo(0, 0.3f);
    }

    /// <summary>As the bunnies have mended it.</summary>
    public SpriteRenderer TieCarrots() =>
        Object.Put("Carrots", new SpriteRenderer(StoryScenery.CarrotString) { Order = 4 });

    protected override void OnCreated()
    {
        // The orders make the depth: Pellix 1, wings 2, front 3, and the carrots 4 when they are
        // tied on. Pellix therefore stands behind the front.
        Object.Add(Group);
        Object.Put("Inside", new SpriteRenderer(StoryScenery.BoxInside));
        pellix.HasShadow = false;
        Object.Put("Pellix", pellix.SpeaksAs("Pellix"), new Vector2(0.04f, 0.22f)).Sized(0.88f).Order = 1;
        foreach (var side in (int[])[-1, 1])
        {
            var wing = Object.Put(
                "Wing",
                new SpriteRenderer(StoryScenery.Wing) { Order = 2 },
                hinge * new Vector2(side, 1)
            );
            wing.Object.LocalScale = new Vector3(side, 1, 1);
            wings.Add(wing.Object);
        }
        Object.Put("Front", new SpriteRenderer(StoryScenery.BoxFront) { Order = 3 });
        // Gives AskToTap a collider to find, at whose centre the hand points.
        Object.Add(new BoxCollider { Size = new(2.9f, 3.4f), Offset = new(0, 1.5f) });
        Tappable = Object.Add(new Toy(() => Sounds.Flap.Play()));
    }
}
