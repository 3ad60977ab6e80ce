namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Rerorore's sentences: "Let's put the", "keys", "into the red bin". Zovo's words are here, too.</summary>
/// <param name="makeRoom">Has everybody else fall silent.</param>
sealed class Speech(Action makeRoom) : PiecedVoice(words)
{
    const float LongestSilence = 7;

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

    float silence;

    public static IEnumerable<Asset> Needs => words;

    /// <summary>For some time, nobody has said a word.</summary>
    public bool IsMissed => silence > LongestSilence;

    public bool IsSaying(params IEnumerable<string> pieces) => IsSpeaking && HasJustSaid(pieces);

    protected override void MakeRoom()
    {
        makeRoom();
        DropNext();
    }

    protected override void Update() => silence = Ducking.IsAnyoneHeard() ? 0 : silence + Clock.Delta;
}
