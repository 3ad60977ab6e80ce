namespace Corvanta.PetRoom;

/// <summary>
/// Day and night. After ten minutes the bunnies go to bed, and the child is led out. Whoever stays up sees the morning: then
/// the garden opens anew.
/// </summary>
public sealed class NightThemeManager(PetManager room) : Component
{
    const float DurationDay = 600;
    const float DurationNight = 360;
    const float BeforeNight = 60;
    const float SunsetDepth = 1.7f;
    const float DuskSeconds = 2.5f;
    const float LongestWayToBed = 14;
    const float NudgeAfter = 10;
    const float BetweenNudges = 12;

    // Nobody is called away from what it is doing, and nobody has to stay until night.
    const float FirstCall = 75;
    const float LatestCall = 150;
    const float BetweenCalls = 120;
    const float Undecided = 12;

    static readonly Rgba moonlight = "#7D86C9";

    readonly SpriteRenderer sky = new(GardenScenery.NightSky) { Order = 3 };
    readonly List<SpriteRenderer> lights = [];

    public bool IsNight { get; private set; }

    /// <summary>It calls the child when all are asleep.</summary>
    public Button? BackButton { get; set; }

    public IPlaced? Sun { get; set; }

    /// <summary>From the first moment of play.</summary>
    public Story PassDay()
    {
        StartRoutine(CallHome());
        yield return Wait.Seconds(DurationDay - BeforeNight);
        Sun?.MoveBy(new Vector2(0, -SunsetDepth), BeforeNight).Eased(Ease.Linear);
        room.Dialogue.PLayPetTimeoutAtBeforeNight();
        yield return Wait.Seconds(BeforeNight);
        OnNightIn();
        yield return Wait.Seconds(DurationNight);
        room.SaveBeforeBackToHQ();
        PetRoomSceneLoader.Open();
    }

    public void OnNightIn()
    {
        if (IsNight)
            return;
        IsNight = true;
        room.Play("NightFall");
        sky.Object.IsOn = true;
        sky.MoveYTo(Screen.Spot(0, 0).Y, DuskSeconds).Eased(Ease.InOutSine);
        foreach (var thing in Find.All<Sortable>().Where(IsDimmed))
            thing.TintTo(moonlight, DuskSeconds);
        room.Burrows.ForEach(burrow => burrow.Darken(moonlight, DuskSeconds));
        Find.All<Cloud>().ForEach(cloud => cloud.Sleep());
        lights.ForEach(light => light.Object.IsOn = true);
        room.SendHome();
        StartRoutine(LeadOut());
    }

    protected override void OnCreated()
    {
        Object.Put("Night sky", sky, Screen.Spot(0, -700)).Object.IsOn = false;
        foreach (var x in (float[])[84, 790])
        {
            var lantern = Object.Put(
                "Lantern",
                new SpriteRenderer(GardenScenery.Lantern) { Order = 345 },
                Screen.Spot(x, 402)
            );
            lights.Add(
                lantern.Object.Put(
                    "Light",
                    new SpriteRenderer(GardenScenery.LanternLight) { Order = 344, IsLit = false },
                    new Vector2(0, -0.5f)
                )
            );
            lantern.Object.Add(new Toy(() => room.Play("CloudTapJiggle")));
        }
        lights.ForEach(light => light.Object.IsOn = false);
    }

    protected override void Update()
    {
        if (DevKeys.WasPressed(Key.N))
            OnNightIn();
    }

    // What lies in a group is dimmed with it; lamps, windows and who carries his own light are not.
    bool IsDimmed(Sortable thing) =>
        thing != sky
        && thing is not Canvas
        && thing.Object.Parent?.GetInParents<SortingGroup>() == null
        && thing.Object.GetInParents<Bunny>() == null
        && !lights.Exists(light => thing.Object.IsWithin(light.Object.Parent!))
        && thing.Object.Get<Burrow>() == null;

    /// <summary>Once a child is told that it may go, and then only the button nods. Whoever only passes through does so.</summary>
    Story CallHome()
    {
        yield return Wait.Seconds(FirstCall);
        yield return Wait.Any(Wait.Until(() => room.Idle > Undecided), Wait.Seconds(LatestCall - FirstCall));
        Object.Add(Cue.End());
        if (BackButton?.Object.Get<Cue>() is { } cue)
            cue.Role = CueRole.Wanted;
        yield return room.Dialogue.Play("GoHome");
        while (!IsNight)
        {
            if (BackButton is { } button)
                room.Dialogue.Nod(button);
            yield return Wait.Seconds(BetweenCalls);
        }
    }

    Story LeadOut()
    {
        yield return Wait.Any(Wait.Until(() => room.Bunnies.All(bunny => bunny.IsHome)), Wait.Seconds(LongestWayToBed));
        yield return room.Dialogue.PLayPetTimeoutAtNight();
        yield return Wait.Seconds(NudgeAfter);
        room.Pellix.Play("rest");
        yield return room.Dialogue.Play("PetTimeout4");
        // From then on only the button calls: he does not wake them.
        while (true)
        {
            if (BackButton is { } button)
                room.Dialogue.Nod(button);
            yield return Wait.Seconds(BetweenNudges);
        }
    }
}
