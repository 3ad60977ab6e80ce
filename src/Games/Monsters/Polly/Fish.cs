namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>It hangs on the line by its tail.</summary>
/// <param name="colour">Of <see cref="Ice.Fish"/>.</param>
sealed class Fish(int colour) : Treat(Ice.Fish[colour])
{
    /// <summary>How it looks when it has been eaten.</summary>
    public Sprite OnTray => Ice.LittleFish[colour];

    /// <summary>As a hint to take this one.</summary>
    public void Glow() => this.PunchScale(0.25f, 1.6f, vibrato: 4);

    // One too many can be fed like any other: only the child says how many are enough.
    protected override CueRole OwnRole => Role;

    // It has nothing to say, and there is only one beak for it.
    protected override void OnDragPointerUpComplete()
    {
        if (!IsOnlyShown)
            Leap();
    }

    // The child taps the very one that the paper hand is showing.
    protected override void OnStartPointerUp()
    {
        if (IsOnlyShown && Input.PressEnded)
            Leap();
    }
}
