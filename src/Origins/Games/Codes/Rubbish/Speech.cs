namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Puts Rerorore's sentences together: "Let's put the", "keys", "into the red bin". Zovo's words are here, too.</summary>
/// <param name="makeRoom">Has everybody else fall silent.</param>
sealed class Speech(Action makeRoom) : Component
{
    const float LongestSilence = 7;
    const int MostInARow = 3;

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
    Routine? counting;
    string[] aside = [];
    int inARow;
    float silence;

    public static IEnumerable<Asset> Needs => words;

    public bool IsSpeaking => saying is { IsRunning: true } || counting is { IsRunning: true };

    /// <summary>For some time, nobody has said a word.</summary>
    public bool IsMissed => silence > LongestSilence;

    /// <summary>In place of what she was saying.</summary>
    public Beat Say(params IEnumerable<string> pieces)
    {
        makeRoom();
        counting?.Stop();
        saying?.Stop();
        var mine = saying = StartRoutine(Saying([.. pieces]));
        return Wait.While(() => mine.IsRunning);
    }

    /// <summary>The same for what the child touches: while somebody else speaks, it goes on listening.</summary>
    public void SayAside(params IEnumerable<string> pieces)
    {
        if (Ducking.IsAnyoneHeard())
            return;
        string[] all = [.. pieces];
        (aside, inARow) = (all, all.SequenceEqual(aside) ? inARow + 1 : 1);
        // Who touches a thing again and again has heard what it is called.
        if (inARow <= MostInARow)
            Say(all);
    }

    /// <summary>As soon as nobody speaks, unless the next number has come by then.</summary>
    public void Count(int number)
    {
        counting?.Stop();
        counting = StartRoutine(Counting());

        Story Counting()
        {
            yield return Wait.While(() => saying is { IsRunning: true } || Ducking.IsAnyoneHeard());
            Say($"{number}");
        }
    }

    public void Hush()
    {
        counting?.Stop();
        saying?.Stop();
        voice.Stop();
    }

    protected override void OnCreated() => Object.Add(voice);

    protected override void Update() => silence = Ducking.IsAnyoneHeard() ? 0 : silence + Clock.Delta;

    Story Saying(string[] pieces)
    {
        foreach (var piece in pieces)
            if (words.Select(table => table.Find(piece)).FirstOrDefault(entry => entry != null) is { } entry)
                yield return voice.Play(entry);
    }
}
