namespace Corvanta.PetRoom;

/// <summary>
/// One of the child's bunnies. It does one thing after the other, as its needs and its nature have it; whatever is begun
/// from outside takes the place of what it was doing, and afterwards it lives on.
/// </summary>
public sealed partial class Bunny(int kind, PetManager room) : Component
{
    const float HeadHeight = 1.75f;
    const float Reach = 1.3f;

    readonly SortingGroup group = new();
    readonly SoundSource sounds = new() { Group = Mixer.Effects };
    readonly StageObject body = new("Body");
    Routine? life;

    public int Kind => kind;

    public string Name => PetBunny.Names[kind];

    public BunnyNature Nature => BunnyNature.All[kind];

    public BunnyStatus Status { get; } = new();

    public Meadow Meadow { get; private set; } = Meadow.Nearest;

    /// <summary>The lawn to which it is on its way, or else where it is.</summary>
    internal Meadow Goal { get; private set; } = Meadow.Nearest;

    public Vector2 Here => Object.Position.AsVector2();

    public Vector2 Head => Here + new Vector2(0, HeadHeight * Meadow.Size);

    /// <summary>It is in the middle of something that a friend or a finger must not break off.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>It has gone down behind the lawn.</summary>
    public bool IsBelow { get; private set; }

    /// <summary>Somebody could play with it.</summary>
    public bool IsFree => !IsBusy && !IsBelow && !IsAsleep && host == null && meal == null && !IsHome;

    internal bool IsUnder(Vector2 finger) => Vector2.Distance((Here + Head) / 2, finger) < Reach * Meadow.Size;

    internal Actor Actor { get; } = new(PetBunnies.All[kind]);

    /// <summary>Where it comes into the room.</summary>
    public void PutOn(Meadow meadow, Vector2 place)
    {
        Meadow = Goal = meadow;
        Object.LocalPosition = new Vector3(meadow.Keep(place), 0);
        Object.LocalScale = new Vector3(meadow.Size, meadow.Size, 1);
    }

    /// <summary>At once, in place of what it was doing.</summary>
    public void Begin(Story deed)
    {
        life?.Stop();
        Tweens.Of(Object).Kill();
        if (!IsHome)
            life = StartRoutine(Live(deed));
    }

    internal void Play(string motion) => Actor.Play(motion);

    /// <summary>The further away, the softer.</summary>
    internal void Sound(string name, float volume = 1) => sounds.Overlay(PetSounds.Clip(name), volume * Meadow.Volume);

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Add(sounds);
        sounds.Pitch = Nature.Pitch;
        body.SetParent(Object, keepWorldPlace: false);
        body.Add(Actor);
        PutBed();
        Object.Add(new BoxCollider(1.7f, 2.5f) { Offset = new(0, 1.2f) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    protected override void LateUpdate()
    {
        group.Order = IsBelow ? Meadow.OrderBehind + 5 : Meadow.OrderAt(Here.Y);
        Gaze();
    }

    static Story Sit(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }

    Story Live(Story deed)
    {
        while (true)
        {
            (IsBusy, focus, Goal) = (false, null, Meadow);
            yield return Wait.For(deed);
            (IsBusy, focus) = (false, null);
            yield return Wait.Seconds(Chance.Range(0.1f, 0.1f + Nature.Rest));
            deed = NextDeed();
        }
    }

    Story NextDeed() =>
        room.Night.IsNight ? GoHome()
        : room.IsDirty ? Sulk()
        : meal != null ? Eat(meal)
        : Status.HasToGo ? MakePile()
        : Status.IsThirsty && room.Tank.IsReadyToDrink ? Drink()
        : Status.IsHungry && room.Food.FindNearestFood(this) is { } piece ? Eat(piece)
        : Clock.Time >= asksAgain && (Status.IsHungry || Status.IsThirsty) ? Ask()
        : Amuse();
}
