namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Puts Rerorore's sentences together: "Let's put the", "keys", "into the red bin".</summary>
sealed class Speech : Component
{
    static readonly SoundTable words = SoundTable.Named("RubbishWords");

    readonly SoundSource voice = new();
    Routine? saying;

    public static Asset Needs => words;

    public bool IsSpeaking => saying is { IsRunning: true };

    /// <summary>In place of what she was saying.</summary>
    public Beat Say(params IEnumerable<string> pieces)
    {
        saying?.Stop();
        var mine = saying = StartRoutine(Saying([.. pieces]));
        return Wait.While(() => mine.IsRunning);
    }

    /// <summary>The same for what the child touches: while somebody else speaks, it goes on listening.</summary>
    public void SayAside(params IEnumerable<string> pieces)
    {
        if (!Ducking.IsAnyoneHeard())
            Say(pieces);
    }

    public void Hush()
    {
        saying?.Stop();
        voice.Stop();
    }

    protected override void OnCreated() => Object.Add(voice);

    Story Saying(string[] pieces)
    {
        foreach (var piece in pieces)
            if (words.Find(piece) is { } entry)
                yield return voice.Play(entry);
    }
}
