namespace Corvanta.ArtApp;

/// <summary>
/// How long nobody has spoken or touched anything. Whoever leads the child waits for its <see cref="Next"/> turn, and each
/// comes later than the one before. Three of them are for words; from then on something small happens now and then.
/// A touch begins anew.
/// </summary>
/// <param name="isBusy">The child is being told or shown something.</param>
public sealed class Silence(Func<bool> isBusy) : Component
{
    const float LongerEachTime = 2;

    double since;

    /// <summary>The how many-th since the last touch.</summary>
    public int Turn { get; private set; }

    public bool IsForWords => Turn <= Patience.Remarks;

    float Length =>
        Turn < Patience.Remarks
            ? Math.Min(Patience.Thinking + LongerEachTime * Turn, Patience.LongestSilence)
            : Patience.BetweenBreaths;

    public void Begin() => (since, Turn) = (Clock.Time, 0);

    public Story Next()
    {
        yield return Wait.Until(() => Clock.Time - since >= Length);
        (since, Turn) = (Clock.Time, Turn + 1);
    }

    protected override void OnCreated() => Begin();

    protected override void Update()
    {
        if (Input.IsPressed)
            Begin();
        else if (isBusy())
            since = Clock.Time;
    }
}
