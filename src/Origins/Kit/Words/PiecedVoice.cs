namespace Corvanta.Zadarid;

/// <summary>Puts its sentences together from recorded pieces: "Let's put the", "keys", "into the red bin".</summary>
/// <param name="words">Where the pieces stand. One that nobody has recorded is left out.</param>
public class PiecedVoice(params IReadOnlyList<SoundTable> words) : Component
{
    const int MostInARow = 3;

    readonly SoundSource voice = new();
    Routine? saying;
    Routine? waiting;
    string[] sentence = [];
    int inARow;
    bool isAside;

    /// <summary>Each piece, as it begins to sound.</summary>
    public event Action<string>? Begins;

    public bool IsSpeaking => saying is { IsRunning: true };

    /// <summary>It is speaking, or about to.</summary>
    public bool HasMoreToSay => IsSpeaking || waiting is { IsRunning: true };

    /// <summary>These were its latest words.</summary>
    public bool HasJustSaid(params IEnumerable<string> pieces) => pieces.SequenceEqual(sentence);

    /// <summary>In place of what it was saying, unless that is the same.</summary>
    public Beat Say(params IEnumerable<string> pieces)
    {
        string[] all = [.. pieces];
        MakeRoom();
        isAside = false;
        if (saying is { IsRunning: true } && all.SequenceEqual(sentence))
            return saying;
        saying?.Stop();
        inARow = all.SequenceEqual(sentence) ? inARow + 1 : 1;
        return saying = StartRoutine(Saying(sentence = all));
    }

    /// <summary>The same for what the child touches: while somebody tells it something, it goes on listening.</summary>
    public void SayAside(params IEnumerable<string> pieces)
    {
        if ((IsSpeaking && !isAside) || Ducking.IsAnyoneHeard(except: voice))
            return;
        string[] all = [.. pieces];
        // Who touches a thing again and again has heard what it is called.
        if (inARow >= MostInARow && all.SequenceEqual(sentence))
            return;
        Say(all);
        isAside = true;
    }

    /// <summary>As soon as nobody speaks. What waits gives way to what comes after it.</summary>
    public void SayNext(params IEnumerable<string> pieces)
    {
        waiting?.Stop();
        string[] all = [.. pieces];
        waiting = StartRoutine(Waiting());

        Story Waiting()
        {
            yield return Wait.While(() => IsSpeaking || Ducking.IsAnyoneHeard());
            Say(all);
        }
    }

    public void Hush()
    {
        waiting?.Stop();
        saying?.Stop();
        voice.Stop();
    }

    /// <summary>It is about to speak.</summary>
    protected virtual void MakeRoom() { }

    /// <summary>What was to come next is no longer true.</summary>
    protected void DropNext() => waiting?.Stop();

    protected override void OnCreated() => Object.Add(voice);

    Story Saying(string[] pieces)
    {
        foreach (var piece in pieces)
            if (words.Select(table => table.Find(piece)).FirstOrDefault(entry => entry != null) is { } entry)
            {
                Begins?.Invoke(piece);
                yield return voice.Play(entry);
            }
    }
}
