namespace Corvanta.PetRoom;

/// <summary>All that is in the garden, and what the bunnies know of each other.</summary>
public sealed partial class PetManager : Component
{
    const float FreshNews = 1.8f;
    const float Earshot = 6;
    const float BetweenHops = 0.12f;
    const float FingerInMind = 1.2f;
    const int SpotsToChooseFrom = 8;

    /// <summary>On one lawn.</summary>
    public const int RoomForBunnies = 4;

    readonly List<Bunny> bunnies = [];
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    (Vector2 Place, double Time, Bunny? By) news = (default, double.NegativeInfinity, null);
    Vector2 pointer;
    double pointerMoved = double.NegativeInfinity;
    double lastTouch;
    double lastHop;
    Surprises surprises = null!;

    public PetManager()
    {
        (Food, Shed, Tank, Poops) = (new(this), new(this), new(this), new(this));
        (Ball, Night, Dialogue, Remarks) = (new(this), new(this), new(this), new(this));
    }

    /// <summary>The newest first.</summary>
    public IReadOnlyList<Bunny> Bunnies => bunnies;

    public FoodManager Food { get; }
    public Shed Shed { get; }
    public WaterTank Tank { get; }
    public PoopManager Poops { get; }
    public Ball Ball { get; }
    public NightThemeManager Night { get; }
    public DialogueManager Dialogue { get; }
    public Remarks Remarks { get; }
    public List<Burrow> Burrows { get; } = [];

    internal Actor Pellix { get; } = new(Look.Cast.Pellix.Front) { Order = 340 };

    /// <summary>The bunnies are up and about.</summary>
    public bool IsInGame { get; private set; }

    /// <summary>There are too many piles.</summary>
    public bool IsDirty => IsInGame && Poops.IsTooMuch;

    public bool IsFoodWanted => IsInGame && bunnies.Exists(static bunny => bunny.Status.IsHungry && !bunny.HoldsFood);

    public bool IsWaterWanted => IsInGame && bunnies.Exists(static bunny => bunny.Status.IsThirsty);

    /// <summary>Where a finger is, or where the mouse has just been moved.</summary>
    public Vector2? Finger => Input.IsPressed || Clock.Time - pointerMoved < FingerInMind ? Input.InWorld : null;

    /// <summary>For so many seconds the child has touched nothing.</summary>
    public float Idle => (float)(Clock.Time - lastTouch);

    /// <summary>Whoever is on its way to bed is left alone.</summary>
    internal List<Bunny> FreeBunnies => IsInGame ? bunnies.FindAll(bunny => bunny.IsFree) : [];

    public void Play(string sound, float volume = 1) => effects.Overlay(PetSounds.Clip(sound), volume);

    /// <summary>Whoever is near looks there.</summary>
    public void Happens(Vector2 place) => news = (place, Clock.Time, null);

    public void Happens(Bunny bunny) => news = (bunny.Head, Clock.Time, bunny);

    internal Vector2? News(Bunny bunny) =>
        Clock.Time - news.Time < FreshNews && news.By != bunny && Vector2.Distance(news.Place, bunny.Here) < Earshot
            ? news.Place
            : null;

    /// <summary>Many hop at the same time, and only some are heard.</summary>
    internal void HearHop(Bunny bunny)
    {
        if (Clock.Time - lastHop < BetweenHops)
            return;
        lastHop = Clock.Time;
        bunny.Sound("BunnyHopOnce", 0.3f);
    }

    /// <summary>Whoever stands around jumps, and then has to laugh.</summary>
    internal void Startle(Bunny by)
    {
        foreach (var bunny in FreeBunnies)
            if (bunny != by && Vector2.Distance(bunny.Here, by.Here) < 4)
                bunny.Begin(bunny.BeStartled());
    }

    /// <summary>Dancing is catching.</summary>
    internal void JoinIn(Bunny dancer)
    {
        foreach (var bunny in FreeBunnies)
            if (bunny != dancer && bunny.Meadow == dancer.Meadow)
                bunny.Begin(bunny.Copy(dancer, Chance.Range(0.5f, 1.3f)));
    }

    public int Crowd(Meadow meadow) => bunnies.Count(bunny => bunny.Meadow == meadow);

    /// <summary>The nearer to the child, the more stay there or go there.</summary>
    internal Meadow MeadowFor(Bunny bunny)
    {
        var roomy = Meadow.All.Where(meadow => meadow == bunny.Meadow || Crowd(meadow) < RoomForBunnies - meadow.Index);
        var dice = Chance.Value * roomy.Sum(Charm);
        return roomy.FirstOrDefault(meadow => (dice -= Charm(meadow)) <= 0) ?? bunny.Meadow;

        static float Charm(Meadow meadow) => 1f / (0.4f + meadow.Index * meadow.Index);
    }

    /// <summary>On its lawn, and not where somebody else stands.</summary>
    internal Vector2 FreeSpot(Bunny bunny) =>
        Enumerable
            .Range(0, SpotsToChooseFrom)
            .Select(_ => bunny.Meadow.AnySpot())
            .MaxBy(spot =>
                bunnies
                    .Where(other => other != bunny)
                    .Select(other => other.Here)
                    .Concat(Poops.Piles.Select(pile => pile.Here))
                    .Select(place => Vector2.Distance(place, spot))
                    .DefaultIfEmpty(1)
                    .Min()
            );

    /// <summary>Somebody stands before it, or it before somebody.</summary>
    internal bool IsCovered(Bunny bunny) => IsTaken(bunny.Here, bunny);

    /// <summary>For whoever is on that lawn, and wants to be seen.</summary>
    internal bool IsTaken(Vector2 place, Bunny bunny) =>
        bunnies.Exists(other =>
            other != bunny
            && other.Meadow == bunny.Meadow
            && !other.IsBelow
            && Math.Abs(other.Here.X - place.X) < bunny.Meadow.Size
        );

    /// <summary>Somebody has to get at it.</summary>
    internal void MakeRoomAt(Vector2 place)
    {
        foreach (var bunny in FreeBunnies)
            if (Vector2.Distance(bunny.Here, place) < 2 * bunny.Meadow.Size)
                bunny.Begin(bunny.MoveAway());
    }

    /// <summary>A finger on the grass, or a ball that rolls there, is worth a look: the nearest one comes.</summary>
    internal void Call(Vector2 place)
    {
        var near = FreeBunnies.FindAll(bunny => bunny.Meadow.IsUnder(place));
        if (near.MinBy(bunny => Vector2.Distance(bunny.Here, place)) is { } bunny)
            bunny.Begin(bunny.ComeTo(place));
    }

    /// <summary>Whoever is under a finger, or what it holds.</summary>
    internal Bunny? BunnyAt(Vector2 place) =>
        bunnies
            .Where(bunny => !bunny.IsBelow && !bunny.IsHome && bunny.IsUnder(place))
            .MinBy(bunny => bunny.Meadow.Index);

    internal Bunny? FriendFor(Bunny bunny) =>
        FreeBunnies.FindAll(other => other != bunny && other.Meadow == bunny.Meadow && !IsCovered(other))
            is [_, ..] friends
            ? Chance.Pick(friends)
            : null;

    /// <summary>The hungriest first: those who want something or, if nobody does, all who could eat.</summary>
    public List<Bunny> FindHungryBunny() =>
        Needy(bunny => !bunny.Status.IsTooMuchFood && !bunny.HoldsFood, bunny => bunny.Status.HungerLevel);

    public Bunny? FindNearestHungryBunny(Vector2 place) => Nearest(FindHungryBunny(), place);

    public Bunny? FindNearestThirstyBunny(Vector2 place) =>
        Nearest(Needy(bunny => !bunny.Status.IsTooMuchWater, bunny => bunny.Status.ThirstLevel), place);

    public List<Bunny> FindTooMuchFoodBunnies() => bunnies.FindAll(bunny => bunny.Status.IsTooMuchFood);

    public List<Bunny> FindTooMuchWaterBunnies() => bunnies.FindAll(bunny => bunny.Status.IsTooMuchWater);

    internal Bunny? NearestTo(PoopController pile) =>
        bunnies
            .Where(bunny => !bunny.IsBusy && !bunny.IsBelow && !bunny.IsHome && !bunny.IsAsleep && !bunny.HoldsFood)
            .OrderBy(bunny => bunny.Meadow != pile.Meadow)
            .ThenBy(bunny => Vector2.Distance(bunny.Here, pile.Here))
            .FirstOrDefault();

    internal static SpriteRenderer NewFlower() => new(Chance.Pick(GardenScenery.Flowers));

    /// <summary>A flower, which nods when it is touched.</summary>
    internal void Plant(Vector2 place, Meadow meadow)
    {
        place = meadow.Keep(place);
        var flower = Object.Put("Flower", NewFlower());
        flower.Object.Position = new Vector3(place, 0);
        flower.Order = meadow.OrderAt(place.Y);
        flower.Sized(0.1f);
        flower.ScaleTo(1.15f * meadow.Size, 0.6f).Eased(Ease.OutBack);
        flower.Object.Add(new BoxCollider(1.2f, 1.2f) { Offset = new(0, 0.4f) });
        flower.Object.Add(new Toy(() => Play("CloudTapJiggle")));
    }

    /// <summary>Night has fallen.</summary>
    public void SendHome()
    {
        IsInGame = false;
        Food.ClearAway();
        bunnies.ForEach(bunny => bunny.FindHoleAndHide());
    }

    /// <summary>Only what was played is worth keeping.</summary>
    public void SaveBeforeBackToHQ()
    {
        if (bunnies.Count == 0 || !hasPlayed)
            return;
        PetSaveManager.SaveListBunnyStausLevel([.. bunnies.Select(bunny => bunny.Status.Save())]);
        PetSaveManager.SaveNightStatus(Night.IsNight);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        foreach (var meadow in Meadow.All)
        foreach (var door in meadow.Doors)
            Burrows.Add(Object.Put("Burrow", new Burrow(meadow, isInWall: meadow.Index < 2), door));
        Object.Put("Food", Food);
        Object.Put("Broom holder", Shed.Broom);
        Object.Put("Shed", Shed, Screen.Spot(436, 790)).Sized(0.96f);
        Object.Put("Tank", Tank, Screen.Spot(1700, 550));
        Object.Put("Pellix", Pellix, Screen.Spot(560, 282)).Sized(0.62f);
        Object.Put("Ball", Ball, Screen.Spot(870, 1120));
        Object.Put("Dialogue", Dialogue);
        Object.Put("Remarks", Remarks);
        Object.Put("Poops", Poops);
        Object.Put("Night", Night);
        surprises = Object.Put("Surprises", new Surprises(this));
        Pellix.Object.Add(new BoxCollider(2, 2.6f) { Offset = new(0, 1.2f) });
        Pellix.Object.Add(new Tappable()).Tapped.Add(() => Pellix.Play("hop"));
    }

    protected override void Update()
    {
        if (Input.Position != pointer)
            (pointer, pointerMoved) = (Input.Position, Clock.Time);
        if (Input.IsPressed)
            lastTouch = Clock.Time;
        if (DevKeys.WasPressed(Key.W))
            bunnies.ForEach(bunny => bunny.WakeUp());
        if (DevKeys.WasPressed(Key.H))
            SendHome();
        if (DevKeys.WasPressed(Key.R))
            PetRoomSceneLoader.Open();
        if (Input.PressBegan && Picking.Front(Input.Position) == null)
            Call(Input.InWorld);
    }

    static Bunny? Nearest(List<Bunny> candidates, Vector2 place) =>
        candidates.MinBy(bunny => Vector2.Distance(bunny.Here, place) * bunny.Meadow.Index);

    List<Bunny> Needy(Predicate<Bunny> isCandidate, Func<Bunny, float> level)
    {
        var candidates = bunnies.FindAll(bunny => isCandidate(bunny) && !bunny.IsHome).OrderBy(level).ToList();
        return candidates.FindAll(bunny => level(bunny) < 0) is [_, ..] needy ? needy : candidates;
    }
}
