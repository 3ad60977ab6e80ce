namespace Corvanta.Zadarid.StoryBooks;

/// <summary>What is read aloud on a page, and when each of its words begins.</summary>
/// <param name="Starts">In seconds, one for each word, in their order.</param>
public sealed record Narration(SoundClip? Clip, IReadOnlyList<float> Starts)
{
    // As long as it takes to take a breath and to say a letter: only their shares count.
    const float Breath = 3;
    const float Pause = 6;

    /// <summary>The word that is being read at a moment, or -1.</summary>
    public int WordAt(float time) =>
        Clip == null || time >= Clip.Length ? -1 : Starts.Count(start => start <= time) - 1;

    public static Narration Of(SoundEntry? entry, IReadOnlyList<string> words)
    {
        var take = entry?.Pick(0);
        return Of(take?.Clip, take?.Starts, words);
    }

    /// <summary>Without a note of when each word begins, they share the time by their lengths.</summary>
    public static Narration Of(SoundClip? clip, IReadOnlyList<float>? starts, IReadOnlyList<string> words)
    {
        if (starts?.Count == words.Count)
            return new(clip, starts);
        var lengths = words
            .Select(word => Breath + word.Count(char.IsLetter) + (EndsInPause(word) ? Pause : 0))
            .ToList();
        var whole = lengths.Sum();
        return new(clip, [.. words.Select((_, place) => (clip?.Length ?? 0) * lengths.Take(place).Sum() / whole)]);
    }

    static bool EndsInPause(string word) => word.TrimEnd('”', '"') is [.., '.' or ',' or '!' or '?' or '…'];
}
