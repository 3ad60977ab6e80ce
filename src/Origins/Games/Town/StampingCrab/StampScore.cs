namespace Corvanta.Games.Town.StampingCrab;

/// <summary>What a child has tapped, right and wrong, and what that says of each word.</summary>
sealed class StampScore
{
    // As often as this it may err before half of what it knew is gone.
    const float Patience = 6;

    readonly Dictionary<string, int> mistakes = [];
    int right;
    int wrong;

    /// <summary>Of all taps, the right ones.</summary>
    public float Ratio => MathF.Round(right / (float)Math.Max(1, right + wrong), 3);

    /// <summary>From 1 downwards.</summary>
    public float Of(string word) => MathF.Round(Patience / (mistakes.GetValueOrDefault(word) + Patience), 2);

    public void AddRight() => right++;

    /// <summary>One tap, by which something else was taken for one of these.</summary>
    public void AddWrong(IEnumerable<string> words)
    {
        wrong++;
        foreach (var word in words)
            mistakes[word] = mistakes.GetValueOrDefault(word) + 1;
    }
}
