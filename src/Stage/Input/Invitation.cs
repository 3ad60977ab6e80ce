namespace Corvanta.Stage;

/// <summary>A story's wait for the child to do something with a <see cref="Touchable"/>.</summary>
sealed class Invitation(Touchable host) : Beat
{
    long lookedAt = Clock.Frame;
    bool accepted;

    public CueRole Role { get; set; }

    public override bool IsOver
    {
        get
        {
            lookedAt = Clock.Frame;
            return accepted || host.IsDestroyed;
        }
    }

    // A wait that is given up, as in Wait.Any, says nothing: it is only no longer looked at.
    public bool IsAwaited => lookedAt >= Clock.Frame - 1;

    public void Accept() => accepted = true;
}
