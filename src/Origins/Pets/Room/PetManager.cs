namespace Corvanta.PetRoom;

/// <summary>All that is in the garden, and what the bunnies know of each other.</summary>
public sealed partial class PetManager : Component
{
    const float FreshNews = 1.8f;
    const float Earshot = 6;
    const float BetweenHops = 0.12f;
    const float FingerInMind = 1.2f;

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
}
