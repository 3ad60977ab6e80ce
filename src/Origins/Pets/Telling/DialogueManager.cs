namespace Corvanta.PetRoom;

/// <summary>
/// What Pellix says from the roof of the shed: one line after the other, each to its end. Of those that have to wait, only the
/// latest is still said. What he speaks of nods.
/// </summary>
public sealed partial class DialogueManager(PetManager room) : Component
{
    const float NodSeconds = 0.8f;
    const float SecondsInMind = 4;

    readonly SoundSource voice = new();
    Speech? speech;
    Speech? next;
    double lastHeard;
    int inVain;
    double lastNod;

    public bool IsSpeaking => speech != null;

    /// <summary>
    /// Three remarks in a row have had no answer: from then on there are only the sounds of the garden, until the child touches
    /// something again.
    /// </summary>
    public bool IsKeptSilent => inVain >= Patience.Remarks;

    /// <summary>For so many seconds nobody has said a word.</summary>
    public float Silence => IsSpeaking ? 0 : (float)(Clock.Time - lastHeard);

    /// <summary>Over when it has been said, or need not be said any more.</summary>
    public Beat Play(string line, Action? whenOver = null) => Play(new Speech([PetSounds.Entry(line)], whenOver));

    /// <summary>If somebody still listens.</summary>
    public void Mention(string line)
    {
        if (!IsKeptSilent)
            Play(line);
    }

    /// <summary>"Mop", "is digging": the name first, so that a child learns who is who.</summary>
    /// <param name="deed">Some have words of their own for it.</param>
    public Beat Tell(Bunny bunny, string deed) =>
        Play(new Speech(PetSounds.WordsFor(bunny, deed)) { About = () => bunny.Head });

    /// <summary>The child has done it already.</summary>
    public void Forget(string line)
    {
        if (next?.Has(line) != true)
            return;
        Await(null);
    }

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

    protected override void Update()
    {
        if ((speech?.About?.Invoke() ?? room.Finger) is { } place)
            room.Pellix.LookAt(place);
        else
            room.Pellix.Gaze = default;
        if (Input.IsPressed || !room.IsInGame)
            inVain = 0;
        CallAgain();
    }

    bool IsToSay(string line) => speech?.Has(line) == true || next?.Has(line) == true;

    Beat Play(Speech wanted)
    {
        Await(wanted);
        GoOn();
        return Wait.Until(() => wanted.IsOver);
    }

    // Whoever hears that its line is dropped may have another one at once.
    void Await(Speech? wanted)
    {
        var dropped = next;
        next = wanted;
        dropped?.End();
    }

    void GoOn()
    {
        if (IsSpeaking || next == null)
            return;
        (speech, next) = (next, null);
        inVain++;
        room.Pellix.Play(Chance.Pick(["wave", "point", "cheer"]));
        StartRoutine(Say(speech));
    }

    Story Say(Speech said)
    {
        foreach (var words in said.Words)
            yield return voice.Play(words);
        (speech, lastHeard) = (null, Clock.Time);
        said.End();
        GoOn();
    }

    sealed class Speech(IReadOnlyList<SoundEntry> words, Action? whenOver = null)
    {
        public IReadOnlyList<SoundEntry> Words => words;

        /// <summary>Whereto he looks.</summary>
        public Func<Vector2>? About { get; init; }

        public bool IsOver { get; private set; }

        public bool Has(string line) => words.Any(entry => entry.Name == line);

        public void End()
        {
            IsOver = true;
            whenOver?.Invoke();
        }
    }
}
