namespace Corvanta.Stage;

/// <summary>Something to tap: <c>yield return bell.Tap();</c>. It answers the press, as a child may never let go.</summary>
public sealed class Tappable : Touchable, IPressed
{
    /// <summary>At every tap, whether a story waits for it or not.</summary>
    public CallList Tapped { get; } = [];

    /// <summary>Until its next tap. A wrong answer that is waited for beside the right one says so in its role.</summary>
    public Beat Tap(CueRole role = CueRole.Wanted) => Invite(role);

    void IPressed.OnPressed(Pointer pointer)
    {
        Accept();
        Tapped.Run(this);
    }

    protected internal override IEnumerable<string> CheckWiring() => Tapped.Faults();
}
