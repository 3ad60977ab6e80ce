namespace Corvanta.PetRoom;

/// <summary>
/// All piles on the lawns; they stay from visit to visit, and a visit brings two at a time. At six, the bunnies sulk. If nobody comes with the broom, they
/// lose patience and dig them under, and flowers grow there.
/// </summary>
public sealed class PoopManager(PetManager room) : Component
{
    const int MaxPoopOnScreen = 6;
    const int LeftByBunnies = 1;

    // One is the best joke of the garden, and four are a nuisance.
    const int MostNewOnes = 2;

    // Nobody is received by bunnies that sulk: what is older they have dug under meanwhile.
    const int MostOnArrival = MaxPoopOnScreen - 1;
    const float PatienceSeconds = 24;

    // Whoever was called away on the way there leaves it to the next one.
    const float LongestDig = 15;

    readonly List<PoopController> listPoop = [];
    readonly HashSet<PoopController> fresh = [];

    public IReadOnlyList<PoopController> Piles => listPoop;

    public BroomStickController BroomStick { get; } = new(room);

    public bool IsAvailablePoop => listPoop.Count > 0;

    public bool IsTooMuch => listPoop.Count >= MaxPoopOnScreen;

    /// <summary>So often in a minute it comes to a bunny. All of them together are not to make more than one would.</summary>
    public float Rate =>
        fresh.Count >= MostNewOnes ? 0 : (MaxPoopOnScreen - listPoop.Count) / 3f / Math.Max(1, room.Bunnies.Count);

    public void CreatePoop(int count, Vector2 place, Meadow meadow)
    {
        Add(count, place, meadow, atOnce: false);
        Save();
        if (!IsTooMuch)
            return;
        room.Dialogue.CountAngryPoop();
        StopRoutine(nameof(LosePatience));
        StartRoutine(LosePatience());
    }

    /// <summary>Puts the broom at the oldest pile, or away.</summary>
    public void ShowBroomStick()
    {
        if (listPoop.Find(pile => !pile.IsSwept) is { } next)
            BroomStick.SetPosition(next);
        else
            BroomStick.PutAwayBroom();
    }

    /// <summary>With the broom at hand, it is swept. Without, the child is shown where that is.</summary>
    public void Touched(PoopController pile)
    {
        if (room.Shed.Broom.IsUsing)
            BroomStick.SweepAt(pile);
        else
            room.Dialogue.PlayShedOpenDialogueShowBroom();
    }

    /// <summary>It has been swept up.</summary>
    public void Remove(PoopController pile)
    {
        listPoop.Remove(pile);
        fresh.Remove(pile);
        pile.Object.Destroy();
        Save();
        UpdateRate();
        if (listPoop.Count == 0)
            room.Dialogue.Explain("Clean");
    }

    /// <summary>It has been dug under, unless the child has come with the broom meanwhile.</summary>
    public void GrowOver(PoopController pile)
    {
        if (!listPoop.Contains(pile) || pile.IsSwept || BroomStick.IsAt(pile))
            return;
        room.Plant(pile.Here, pile.Meadow);
        Remove(pile);
    }

    public void UpdateRate()
    {
        foreach (var bunny in room.Bunnies)
            bunny.Status.UpdatePoopRate(Rate);
    }

    /// <summary>What has been lying there since the last visit.</summary>
    public void Restore()
    {
        foreach (var saved in PetSaveManager.LoadPetSaveData().ListPoopsSaved.TakeLast(MostOnArrival).ToList())
        {
            var place = new Vector2(saved.Position.x, saved.Position.y);
            Add(saved.Count, place, Meadow.At(place), atOnce: true);
        }
        UpdateRate();
    }

    protected override void OnCreated() => Object.Put("Broom", BroomStick);

    void Add(int count, Vector2 place, Meadow meadow, bool atOnce)
    {
        var pile = new StageObject($"Pile {listPoop.Count}") { LocalPosition = new Vector3(meadow.Keep(place), 0) }.Add(
            new PoopController(room, meadow, count)
        );
        listPoop.Add(pile);
        if (!atOnce)
            fresh.Add(pile);
        pile.StartRoutine(pile.ReleasePoop(atOnce));
        UpdateRate();
    }

    Story LosePatience()
    {
        yield return Wait.Seconds(PatienceSeconds);
        while (listPoop.Count > LeftByBunnies && room.IsInGame)
        {
            var pile = listPoop[0];
            if (room.Shed.Broom.IsUsing || room.NearestTo(pile) is not { } digger)
            {
                yield return Wait.Seconds(1);
                continue;
            }
            digger.Begin(digger.Bury(pile));
            var latest = Clock.Time + LongestDig;
            yield return Wait.Until(() => !listPoop.Contains(pile) || Clock.Time > latest);
        }
    }

    void Save() =>
        PetSaveManager.SavePoops([
            .. listPoop.Select(pile => new PoopsForSave
            {
                Count = pile.Count,
                Position = new(pile.Here.X, pile.Here.Y, 0),
                ParentScale = new(pile.Meadow.Size, pile.Meadow.Size, 1),
            }),
        ]);
}
