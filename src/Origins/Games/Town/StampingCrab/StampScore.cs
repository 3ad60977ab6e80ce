namespace Corvanta.Games.Town.StampingCrab;

/// <summary>What a child has tapped for each word, right and wrong.</summary>
sealed class StampScore
{
    // As often as this it may err before half of what it knew is gone.
    const float Patience = 6;

    readonly Dictionary<string, (int Right, int Wrong)> taps = [];

    /// <summary>Of all taps, the right ones.</summary>
    public float Ratio =>
        MathF.Round(taps.Values.Sum(word => word.Right) / (float)taps.Values.Sum(word => word.Right + word.Wrong), 3);

    /// <summary>From 1 downwards.</summary>
    public float Of(string word) => MathF.Round(Patience / (taps.GetValueOrDefault(word).Wrong + Patience), 2);

    public void AddRight(string word) => Add(word, 1, 0);

    /// <summary>Something else was taken for this.</summary>
    public void AddWrong(string word) => Add(word, 0, 1);

    void Add(string word, int right, int wrong)
    {
        var (rightBefore, wrongBefore) = taps.GetValueOrDefault(word);
        taps[word] = (rightBefore + right, wrongBefore + wrong);
    }
}
