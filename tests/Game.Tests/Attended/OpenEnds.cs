using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>
/// Listens to sentences with an open end, such as "it begins with". What is said next is true. And the first sound that is
/// heard of a word is its first one: nobody begins a cat with a "t".
/// </summary>
sealed partial class OpenEnds(PlayedGame game)
{
    const float LongestPause = 3;

    // What the child touches may say any sound.
    const float AfterTouch = 2.5f;

    static readonly Lazy<Dictionary<string, string>> lines = new(() =>
        Directory
            .EnumerateFiles(ContentFolder.PathOf("SoundTables"))
            .SelectMany(file => SoundTable.Named(Path.GetFileNameWithoutExtension(file)).Entries)
            .SelectMany(entry => entry.Takes)
            .Where(take => take is { Kind: TakeKind.Speech, Address: not null, Text: not null })
            .DistinctBy(take => Path.GetFileNameWithoutExtension(take.Address!))
            .ToDictionary(take => Path.GetFileNameWithoutExtension(take.Address!), take => take.Text!)
    );

    readonly HashSet<Playback> heard = [];
    Question? asked;
    bool isSpelled;
    string open = "";
    double openUntil;
    double touchedAt;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (Input.IsPressed || game.Hand.IsShowing)
            touchedAt = Clock.Time;
        isSpelled = game.Has(Habit.IsSteered) || game.GoesOn || (isSpelled && game.AskedNow == asked);
        asked = game.AskedNow;
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (playback.Clip is { } clip && heard.Add(playback))
                Hear(clip);
    }

    void Hear(SoundClip clip)
    {
        if (IsOpen && !OfOthers().IsMatch(open) && Clock.Time > touchedAt + AfterTouch && IsOnlyOther(clip))
            Attendance.Complain($"\"{open}\" goes on with \"{clip.Name}\", and \"{asked!.Wanted.Text}\" is asked.");
        // Whatever comes after it is of another sentence.
        if (clip == asked?.Wanted.Audio)
        {
            open = "";
            return;
        }
        if (asked is { Wanted: var word } && IsSoundOf(word, clip))
        {
            var isFirst = clip == word.Phonemes[0].Audio;
            if (!isFirst && IsOpen && Begins().IsMatch(open))
                Attendance.Complain($"\"{open}\" goes on with \"{clip.Name}\", and \"{word.Text}\" is asked.");
            else if (!isFirst && !isSpelled && Clock.Time > touchedAt + AfterTouch)
                Attendance.Complain($"\"{clip.Name}\" is said before the first sound of \"{word.Text}\".");
            (isSpelled, open) = (true, "");
        }
        else if (lines.Value.TryGetValue(clip.Name, out var line))
            (open, openUntil) = (Ended().IsMatch(line) ? "" : line, Clock.Time + clip.Length + LongestPause);
    }

    bool IsOpen => open != "" && Clock.Time < openUntil;

    // Behind a letter stand whole words.
    static bool IsSoundOf(Item word, SoundClip clip) =>
        clip != word.Audio
        && word.Phonemes.Exists(piece => piece.Audio == clip)
        && string.Concat(word.Phonemes.Select(piece => piece.Text)) == word.Text;

    bool IsOnlyOther(SoundClip clip) =>
        asked != null
        && asked.Others.Any(other => other.Audio == clip)
        && !asked.Parts.Append(asked.Wanted).Any(item => item.Audio == clip);

    [GeneratedRegex(@"\b(starts|begins) with\W*$")]
    private static partial Regex Begins();

    // They tell a child what it has taken.
    [GeneratedRegex(@"\bother\b|^And (this|here)\b")]
    private static partial Regex OfOthers();

    [GeneratedRegex(@"[.!?…""”]$")]
    private static partial Regex Ended();
}
