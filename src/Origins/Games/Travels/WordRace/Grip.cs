namespace Corvanta.Games.Travels.WordRace;

/// <summary>A finger that is down. It leads the racer to the lane that it is on; a mere touch leads nowhere.</summary>
/// <param name="lane">The racer's own.</param>
/// <param name="isOnRacer">It has hold of the racer, and may not want to move it.</param>
/// <param name="ahead">At this height begins what lies before the racer.</param>
sealed class Grip(Pointer pointer, int lane, bool isOnRacer, float ahead)
{
    // No stroke goes so far.
    const float Pull = 1.2f;

    readonly Vector2 from = pointer.InWorld;
    bool isAtGate;

    // Whoever comes down on what lies ahead need not pull.
    float start = isOnRacer ? pointer.InWorld.Y : Math.Min(pointer.InWorld.Y, ahead - Pull);

    public bool IsOnRacer => isOnRacer;

    public int Lane => IsLeading ? Course.LaneAt(At.X) : lane;

    /// <summary>Here it wants the racer.</summary>
    public float X =>
        IsLeading ? At.X
        : isOnRacer ? Course.MiddleOf(lane) + At.X - from.X
        : Course.MiddleOf(lane);

    Vector2 At => pointer.InWorld;

    bool IsLeading =>
        !isOnRacer && Course.IsOn(from.X) || Math.Abs(At.X - from.X) > Pull && (isOnRacer || Course.IsOn(At.X));

    /// <summary>It means what lies straight before the racer.</summary>
    public bool IsForward(float ahead) => (isOnRacer || IsLeading) && At.Y - start > Pull && (isAtGate || At.Y > ahead);

    /// <summary>There is a new word: nothing that it has done so far answers it.</summary>
    public void Rest() => (isAtGate, start) = (false, At.Y);

    /// <summary>So far it has only driven. From here on it may pull the racer in.</summary>
    public void ComeToGate()
    {
        if (!isAtGate)
            (isAtGate, start) = (true, At.Y);
    }
}
