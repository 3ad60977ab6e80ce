namespace Corvanta.LoadingScreens;

/// <summary>
/// A herd gallops along, and the hero after it. Whoever is tapped dashes ahead and shows what he can do. In the end
/// somebody takes the hero along.
/// </summary>
[Scene("StampedeAway")]
public sealed class StampedeAway() : Journey("GameDB_StampededAway")
{
    const int noOfAnimalsOntheScreen = 4;
    const float distanceBetweenAnimals = 0.55f;
    const float SecondsOfFarewell = 3;
    const float SecondsToMount = 0.7f;
    const float SecondsToLeave = 3;

    static readonly SoundClip whee = SoundClip.At("Effects/whee-short.ogg");

    static readonly Vector2 firstAnimalPosition = new(-7.9f, -2.2f);

    // In front of its own gap in the herd: ahead of it are only the tails of others.
    static readonly Vector2 actionPosForAnimalsOnTap = new(0.9f, -1.9f);

    // It stands on its pivot.
    static readonly Vector2 flank = new(0, 1.2f);

    // No runner hides him.
    readonly Actor pellix = new Actor(Pellix.Front) { Order = Animal.InFront + 1 }.SpeaksAs("Pellix");
    readonly List<Animal> herd = [];

    protected override IEnumerable<Asset> Needs => [Pellix.Front, HerdScenery.Sheet, HerdScenery.Herd, whee];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(HerdScenery.Sky), Screen.Spot(0, 0));
        Put("Savanna", new Scrolling(Vector3.UnitX))
            .Add(HerdScenery.Far, HerdScenery.Length, 1.2f)
            .Add(HerdScenery.Trees, HerdScenery.Length, 3)
            .Add(HerdScenery.Ground, HerdScenery.Length, 7);

        List<AnimalProps> animal = [.. HerdScenery.Animals];
        animal.Shuffle();
        var x = firstAnimalPosition.X;
        for (var i = 0; i < noOfAnimalsOntheScreen; i++)
        {
            var props = animal[i];
            var half = props.animalWidth * props.scale / 2;
            var place = new Vector2(x + half, firstAnimalPosition.Y + 0.1f * i);
            var runner = new Animal(
                props,
                place + actionPosForAnimalsOnTap,
                () => Sound($"animal[{props.name}].acAnimalAction")
            );
            herd.Add(Put("Animal", runner, place));
            x += 2 * half + distanceBetweenAnimals;
        }
        Put("Pellix", pellix, new Vector2(-6.6f, -4.3f)).Object.LocalScale = new Vector3(0.85f, 0.85f, 1);
        Put("Grass", new Scrolling(Vector3.UnitX)).Add(HerdScenery.Grass, HerdScenery.Length, 9);
    }

    protected override void OnCreated()
    {
        pellix.Play("walk");
        pellix.Object.Put("Dust", new Particles(HerdScenery.Dust) { PlaysByItself = true });
    }

    protected override Beat ShowHow()
    {
        var animal = Chance.Pick(herd);
        return Hand.Tap(animal, at: animal.Object.Position.AsVector2() + flank);
    }

    protected override Story Leave()
    {
        yield return Wait.Seconds(SecondsOfFarewell);
        var steed = herd.MinBy(animal => Vector2.Distance(animal.Back, pellix.Object.Position.AsVector2()))!;
        steed.StandBy();
        pellix.Play("idle");
        SFXMan.Instance?.Play(whee);
        yield return pellix.JumpTo(steed.Back, 2, SecondsToMount);

        steed.Carry(pellix);
        pellix.Play("cheer");
        Sound("acPellixMoveOut");
        herd.ForEach(animal => animal.RunOff());
        yield return Wait.Seconds(SecondsToLeave);
    }
}
