namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>One thing to which the room calls attention: by its animator, or else by a call.</summary>
/// <param name="shown">What the child sees move.</param>
public sealed record VisualHintElement(Func<StageObject> shown)
{
    public VisualHintElement(Animator animator)
        : this(() => animator.Object) => this.animator = animator;

    public Animator? animator { get; }

    public Action? callback { get; init; }

    /// <summary>What Robin says of it.</summary>
    public Func<PellixRobinAudioDB.NAME?> prompt { get; init; } = static () => null;

    public HomeroomAudioDB.NAME audio { get; init; } = HomeroomAudioDB.NAME.TapOnMeOnce;
}
