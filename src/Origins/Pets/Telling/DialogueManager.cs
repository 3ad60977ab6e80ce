namespace Corvanta.PetRoom;

/// <summary>
/// What Pellix says from the roof of the shed. Not at every request: he counts, and says it only now and then; a new line takes
/// the place of the one before. What he speaks of nods.
/// </summary>
public sealed class DialogueManager(PetManager room) : Component
{
    const string BeforeNight = "PLayPetTimeoutAtBeforeNight";
    const string AtNight = "PLayPetTimeoutAtNight";
    const int LinesAtNight = 3;
    const int LinesBeforeNight = 2;
    const int LinesAlone = 3;
    const float NodSeconds = 0.8f;
    const float SecondsInMind = 4;
    const float BetweenNods = 45;

    // Whoever only wants to watch is asked less and less.
    const float BetweenRequests = 20;
    const float LongestBetweenRequests = 150;

    readonly SoundSource voice = new();
    readonly HashSet<int> introduced = [];
    readonly Asks hungry = new();
    readonly Asks thirsty = new();
    Action? done;
    string? current;
    int tooMuch;
    int angryPoop;
    int alone;
    float patience = BetweenRequests;
    double lastRequest = double.NegativeInfinity;
    double lastNod;
    bool wantsBroom;
    bool wantsFood;

    public bool IsSpeaking => voice.IsPlaying;

    /// <summary>In place of what he was saying.</summary>
    public Beat Play(string line, Action? whenOver = null)
    {
        Finish();
        (current, done) = (line, whenOver);
        room.Pellix.Play(Chance.Pick(["wave", "point", "cheer"]));
        var playing = voice.Play(PetSounds.Entry(line));
        StartRoutine(LetFinish(playing, line));
        return playing;
    }

    /// <summary>The child has done it already.</summary>
    public void StopImmediately(string line)
    {
        if (current != line)
            return;
        voice.Stop();
        Finish();
    }

    /// <summary>Its name, and what it is known by: once in a visit, when it is first patted.</summary>
    public void Introduce(Bunny bunny)
    {
        if (!IsSpeaking && introduced.Add(bunny.Kind))
            Play(bunny.Name);
    }

    public void CountHungry(Bunny bunny)
    {
        if (!hungry.Count(bunny, MayAsk))
            return;
        Ask();
        if (hungry.Told == 1)
            Play(hungry.IsFromOne ? "PetHungry2" : "PetHungry1");
        else
            PlayShedOpenDialogueShowFood();
        Nod(room.Shed);
    }

    public void CountThirsty(Bunny bunny)
    {
        if (!thirsty.Count(bunny, MayAsk))
            return;
        Ask();
        Play("PetThirsty");
        Nod(room.Tank);
    }

    /// <summary>The child has looked after somebody: it wants to know what else there is to do.</summary>
    public void NoteHelp() => patience = BetweenRequests;

    /// <summary>Whoever goes on after three times only wants to see what the bunny does.</summary>
    public void CountTooMuch()
    {
        if (!IsSpeaking && ++tooMuch is 1 or 3 or 6)
            Play("PetTooFull");
    }

    public void CountAngryPoop()
    {
        if (!IsSpeaking)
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

    public void PLayPetTimeoutAtNight() => Play($"PetTimeout{Next(AtNight, LinesAtNight)}");

    public void PlayShedOpenDialogueShowBroom() => SendToShed(ref wantsBroom);

    public void PlayShedOpenDialogueShowFood() => SendToShed(ref wantsFood);

    /// <summary>It nods twice: that is the place.</summary>
    public void Nod(IPlaced thing, float by = 0.1f)
    {
        lastNod = Clock.Time;
        thing.Object.Get<Cue>()?.Renew();
        thing.PunchScale(by, NodSeconds, vibrato: 5, elasticity: 0.3f);
        StartRoutine(Hint());

        Story Hint()
        {
            var hint = thing.Object.Add(Cue.Hint());
            yield return Wait.Seconds(SecondsInMind);
            hint.Destroy();
        }
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        room.Pellix.Voice = voice;
        room.Shed.Opened += ShowInShed;
    }

    bool MayAsk => !IsSpeaking && Clock.Time - lastRequest >= patience;

    void Ask()
    {
        patience = lastRequest > 0 ? Math.Min(1.6f * patience, LongestBetweenRequests) : patience;
        lastRequest = Clock.Time;
    }

    // Without words, what there is to do calls again and again.
    protected override void Update()
    {
        if (!room.IsInGame || Clock.Time - lastNod < BetweenNods)
            return;
        if (room.Tank.IsEmpty && room.IsWaterWanted)
            Nod(room.Tank);
        else if (room.IsFoodWanted || room.Poops.IsAvailablePoop)
            Nod(room.Shed);
    }

    // Each time the next one; they go on at the next visit.
    static int Next(string key, int lines)
    {
        var next = Settings.GetInt(key, 0) is >= 0 and var last ? last % lines + 1 : 1;
        Settings.SetInt(key, next);
        return next;
    }

    void SendToShed(ref bool wants)
    {
        wants = true;
        Nod(room.Shed);
        if (room.Shed.IsOpenShed)
            ShowInShed();
        else
            Play("ShedScaffolding");
    }

    void ShowInShed()
    {
        StopImmediately("ShedScaffolding");
        if (wantsBroom)
            Nod(room.Shed.Broom);
        if (wantsFood && room.Shed.FindAnyFoodBoxInStock() is { } bag)
            Nod(bag, 0.25f);
        (wantsBroom, wantsFood) = (false, false);
    }

    Story LetFinish(Beat playing, string line)
    {
        yield return playing;
        if (current == line)
            Finish();
    }

    void Finish()
    {
        var then = done;
        (current, done) = (null, null);
        then?.Invoke();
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
