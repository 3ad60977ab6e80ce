namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Puts Rerorore's sentences together: "Let's put the", "keys", "into the red bin". Zovo's words are here, too.</summary>
sealed class Speech : Component
{
    static readonly SoundTable[] words =
    [
        SoundTable.Named("RubbishWords"),
        SoundTable.Named("ItemsDatabaseZeridodoz.labels"),
        SoundTable.Named("AudioDatabaseZeridodoz.questionClasses"),
        SoundTable.Named("AudioDatabaseZeridodoz.layers.ZovoSpeaks"),
        SoundTable.Named("AudioDatabaseZeridodoz.layers.RerororeCoding"),
        SoundTable.Named("AudioDatabaseZeridodoz.layers.RerororeSortingAndCounting"),
        SoundTable.Named("AudioDatabaseZeridodoz.layers.Vedoviz"),
    ];

    readonly SoundSource voice = new();
    Routine? saying;

    public static IEnumerable<Asset> Needs => words;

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
            if (words.Select(table => table.Find(piece)).FirstOrDefault(entry => entry != null) is { } entry)
                yield return voice.Play(entry);
    }
}
