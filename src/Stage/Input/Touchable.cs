namespace Corvanta.Stage;

/// <summary>
/// Something ready for a child's hand, which brings its own <see cref="Stage.Cue"/>. Without a collider on or below its
/// object, the box around its pictures is touched.
/// </summary>
public abstract class Touchable : Component
{
    Invitation? invitation;

    /// <summary>What it is while no story waits for it.</summary>
    public CueRole Role { get; set; } = CueRole.Toy;

    /// <summary>Its cue shows only while this holds.</summary>
    protected virtual bool IsReady => IsRunning;

    /// <summary><see cref="Role"/>, unless it knows better.</summary>
    protected virtual CueRole OwnRole => Role;

    protected Cue Cue => field ??= Object.Add(Cue.Tap(Role).While(() => IsReady));

    private protected bool IsWrong => invitation?.Role == CueRole.Wrong;

    protected override void OnFirstFrame() => Object.EnsureCollider();

    protected override void LateUpdate() => Cue.Role = invitation is { IsAwaited: true } ? invitation.Role : OwnRole;

    /// <summary>A story's wait, which <see cref="Accept"/> ends.</summary>
    protected Beat Invite(CueRole role)
    {
        Cue.Renew();
        invitation ??= new Invitation(this);
        invitation.Role = role;
        return invitation;
    }

    protected void Accept()
    {
        invitation?.Accept();
        invitation = null;
    }

    /// <summary>Its cue asks to be carried to a place; with none, for a tap.</summary>
    protected void AskToCarry(StageObject? to)
    {
        if (to != (Cue.Gesture as Gesture.Drag)?.To)
            Cue.Gesture = to == null ? new Gesture.Press(0) : new Gesture.Drag(to);
    }
}
