namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>The hedge around the garden. Wherever a finger rustles in it, a flower turns out to be a butterfly.</summary>
public sealed class KeyHangerHedge : Component
{
    const float SecondsABeat = 0.16f;
    const float SecondsOfFlight = 3.2f;

    // In front of the key, below Pellix.
    const int Order = 20;

    static readonly SoundClip wings = SoundClip.At("Effects/paper-wings-small.ogg");

    readonly SoundSource rustling = new() { Group = Mixer.Effects };

    protected override void OnCreated()
    {
        Object.Hold(wings);
        Object.Add(rustling);
        Object.Add(new SpriteRenderer(KeyHangerScenery.Garden));
        Object.Add(new BoxCollider(16, 10) { Offset = new(8, -5) });
        Object.Add(new Tappable { Role = CueRole.Toy }).Tapped.Add(() => LetFly(Input.InWorld));
    }

    void LetFly(Vector2 from)
    {
        rustling.Play(wings);
        var butterfly = Object.Put(
            "Butterfly",
            new SpriteRenderer(Chance.Pick(KeyHangerScenery.Butterflies)) { Order = Order }
        );
        butterfly.Object.Position = new Vector3(from, 0);
        butterfly.Sized(1.5f).Object.ScaleXTo(0.4f, SecondsABeat).Eased(Ease.InOutSine).ThereAndBack().Forever();
        var side = from.X > 0 ? -1 : 1;
        Vector2[] way =
        [
            from,
            from + new Vector2(side, 1.2f),
            from + new Vector2(-side, 2.6f),
            new(from.X + 3 * side, 7),
        ];
        butterfly
            .MoveAlong(Route.Through([.. way.Select(place => new Vector3(place, 0))]), SecondsOfFlight)
            .Eased(Ease.InSine)
            .Then(butterfly.Object.Destroy);
    }
}
