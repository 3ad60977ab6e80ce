namespace Corvanta.PetRoom;

// What the bunnies need, and what the child does not know yet. Not at every request: he counts, and says it only now and then.
public sealed partial class DialogueManager
{
    const string BeforeNight = "PLayPetTimeoutAtBeforeNight";
    const string AtNight = "PLayPetTimeoutAtNight";
    const string ToShed = "ShedScaffolding";
    const int LinesAtNight = 3;
    const int LinesBeforeNight = 2;
    const int LinesAlone = 3;
    const int TimesToExplain = 2;
    const float BetweenNods = 25;
    const float BetweenSendings = 8;

    // Whoever only wants to watch is asked less and less.
    const float BetweenRequests = 20;
    const float LongestBetweenRequests = 150;

    readonly HashSet<int> introduced = [];
    readonly Dictionary<string, int> explained = [];
    readonly Asks hungry = new();
    readonly Asks thirsty = new();
    int tooMuch;
    int angryPoop;
    int alone;
    float patience = BetweenRequests;
    double lastRequest = double.NegativeInfinity;
    double lastSending = double.NegativeInfinity;
    double lastTooMuch = double.NegativeInfinity;
    bool wantsBroom;

    bool MayAsk => !IsSpeaking && !IsKeptSilent && Clock.Time - lastRequest >= patience;

    /// <summary>Its name, and what it is known by: once in a visit, when it is first patted.</summary>
    public Beat Introduce(Bunny bunny) => !IsSpeaking && introduced.Add(bunny.Kind) ? Play(bunny.Name) : Wait.Frame;

    /// <summary>How something is done: to a child that has understood it, no more.</summary>
    public void Explain(string line)
    {
        var times = explained.GetValueOrDefault(line);
        if (IsToSay(line) || times >= TimesToExplain)
            return;
        explained[line] = times + 1;
        Play(line);
    }

    public void CountHungry(Bunny bunny)
    {
        if (!hungry.Count(bunny, MayAsk))
            return;
        Ask();
        if (hungry.Told == 1)
            Play(hungry.IsFromOne ? "PetHungry2" : "PetHungry1");
        else if (!CheckPlayShed())
            Tell(bunny, "wantsFood");
        Nod(room.Shed);
    }

    public void CountThirsty(Bunny bunny)
    {
        if (!thirsty.Count(bunny, MayAsk))
            return;
        Ask();
        if (thirsty.Told == 1)
            Play("PetThirsty");
        else
            Tell(bunny, "wantsWater");
        Nod(room.Tank);
    }

    /// <summary>The child has looked after somebody: it wants to know what else there is to do.</summary>
    public void NoteHelp() => patience = BetweenRequests;

    /// <summary>Whoever goes on after three times only wants to see what the bunny does.</summary>
    public void CountTooMuch()
    {
        if (IsSpeaking || Clock.Time - lastTooMuch < BetweenRequests || ++tooMuch is not (1 or 3 or 6))
            return;
        lastTooMuch = Clock.Time;
        Play("PetTooFull");
    }

    public void CountAngryPoop()
    {
        if (!IsSpeaking && !IsKeptSilent)
            Play(++angryPoop % 2 == 1 ? "CleanUp2" : "CleanUp1");
        wantsBroom = true;
        Nod(room.Shed);
    }

    public void PlayLeavePetAlone()
    {
        alone = alone % LinesAlone + 1;
        Play($"PetLeavePetAlone{alone}");
    }

    /// <summary>A minute before night.</summary>
    public void PLayPetTimeoutAtBeforeNight() => Play($"PetTimeout{4 + Next(BeforeNight, LinesBeforeNight)}");

    public Beat PLayPetTimeoutAtNight() => Play($"PetTimeout{Next(AtNight, LinesAtNight)}");

    public void PlayShedOpenDialogueShowBroom()
    {
        wantsBroom = true;
        SendToShed();
    }

    public void PlayShedOpenDialogueShowFood() => SendToShed();

    /// <summary>At every other request, the shed itself is spoken of. False if it is somebody else's turn.</summary>
    public bool CheckPlayShed()
    {
        if (hungry.Told % 2 == 0)
            return false;
        PlayShedOpenDialogueShowFood();
        return true;
    }

    // Each time the next one; they go on at the next visit.
    static int Next(string key, int lines)
    {
        var next = Settings.GetInt(key, 0) is >= 0 and var last ? last % lines + 1 : 1;
        Settings.SetInt(key, next);
        return next;
    }

    void Ask()
    {
        patience = lastRequest > 0 ? Math.Min(1.6f * patience, LongestBetweenRequests) : patience;
        lastRequest = Clock.Time;
    }

    // Without words, what there is to do calls again and again.
    void CallAgain()
    {
        if (!room.IsInGame || Clock.Time - lastNod < BetweenNods)
            return;
        if (room.Tank.IsEmpty && room.IsWaterWanted)
            Nod(room.Tank);
        else if (room.IsFoodWanted || room.Poops.IsAvailablePoop)
            Nod(room.Shed);
    }

    // A child that goes on tapping has heard it the first time.
    void SendToShed()
    {
        Nod(room.Shed);
        if (room.Shed.IsOpenShed)
            ShowInShed();
        else if (!IsToSay(ToShed) && Clock.Time - lastSending >= BetweenSendings)
        {
            lastSending = Clock.Time;
            Play(ToShed);
        }
    }

    void ShowInShed()
    {
        Forget(ToShed);
        if (wantsBroom && room.Poops.IsAvailablePoop)
        {
            Nod(room.Shed.Broom);
            Explain("TakeBroom");
        }
        else if (!room.Food.IsEnough && room.Shed.FindAnyFoodBoxInStock() is { } bag)
        {
            Nod(bag, 0.25f);
            Explain("GiveFood");
        }
        wantsBroom = false;
    }

    /// <summary>How often somebody has asked since he last spoke of it. The very first time, he does so at once.</summary>
    sealed class Asks
    {
        const int Often = 4;

        readonly HashSet<Bunny> who = [];
        int times;

        public int Told { get; private set; }

        /// <summary>The same one has asked all the time.</summary>
        public bool IsFromOne { get; private set; }

        public bool Count(Bunny bunny, bool mayAsk)
        {
            who.Add(bunny);
            if (++times < (Told == 0 ? 1 : Often) || !mayAsk)
                return false;
            IsFromOne = who.Count == 1;
            who.Clear();
            (times, Told) = (0, Told + 1);
            return true;
        }
    }
}
