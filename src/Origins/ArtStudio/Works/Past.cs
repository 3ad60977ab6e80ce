namespace Corvanta.ArtApp;

/// <summary>How something was before each of the last strokes.</summary>
sealed class Past<T>
    where T : class
{
    const int MostSteps = 8;

    readonly List<T> steps = [];

    public bool IsEmpty => steps.Count == 0;

    public void Add(T now)
    {
        steps.Add(now);
        if (steps.Count > MostSteps)
            steps.RemoveAt(0);
    }

    /// <summary>The newest, which is the past no more.</summary>
    public T Take()
    {
        var last = steps[^1];
        steps.RemoveAt(steps.Count - 1);
        return last;
    }
}
