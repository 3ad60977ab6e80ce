namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>What tells one singer from the next.</summary>
/// <param name="Look">The colours that its puppet wears.</param>
/// <param name="Semitones">How much higher it says its part: little, so that a child still knows the sound.</param>
sealed record Voice(int Index, string Look, float Size, float Semitones)
{
    public const string Looks = "bass tenor alto soprano";

    static readonly Voice[] all =
    [
        new(0, "bass", 0.98f, -1),
        new(1, "tenor", 0.93f, 0.5f),
        new(2, "alto", 0.89f, 2),
        new(3, "soprano", 0.85f, 3.5f),
    ];

    /// <summary>Every word begins with the bass and ends with the soprano.</summary>
    public static Voice Of(int part, int parts) => part == parts - 1 ? all[^1] : all[part];

    /// <summary>The same of a series, in which all are of one size, and each word has other colours.</summary>
    public Voice InSeries(int word) =>
        this with
        {
            Look = all[(Index + 2 * word) % all.Length].Look,
            Size = all[1].Size,
        };

    public static int IndexOf(string look) => Array.Find(all, voice => voice.Look == look)!.Index;
}
