namespace Corvanta.Stage;

/// <summary>
/// Something ready for a child's hand, which brings its own <see cref="Stage.Cue"/>. Without a collider on or below its
/// object, the box around its pictures is touched.
/// </summary>
public abstract class Touchable : Component
{
    // Small fingers miss by a little.
    const float Generosity = 1.1f;

    Invitation? invitation;

    private protected Touchable() { }

    /// <summary>What it is while no story waits for it.</summary>
    public CueRole Role { get; set; } = CueRole.Toy;

    private protected Cue Cue => field ??= Object.Add(Cue.Tap(Role).While(() => IsRunning));

    private protected bool IsWrong => invitation?.Role == CueRole.Wrong;

    protected override void OnFirstFrame()
    {
        if (Object.GetInChildren<Collider>(includeInactive: true) != null || Pictures() is not { } box)
            return;
        Object.Add(new BoxCollider { Size = box.Size * Generosity, Offset = box.Centre });
    }

    protected override void LateUpdate() => Cue.Role = invitation is { IsAwaited: true } ? invitation.Role : Role;

    private protected Beat Invite(CueRole role)
    {
        Cue.Renew();
        invitation ??= new Invitation(this);
        invitation.Role = role;
        return invitation;
    }

    private protected void Accept()
    {
        invitation?.Accept();
        invitation = null;
    }

    // In its own units and from local places alone, since it may be about to pop up from a scale of nothing.
    Box? Pictures()
    {
        Box? all = null;
        foreach (var picture in Object.AllInChildren<Renderer>())
        {
            var box = picture.LocalBounds;
            for (var part = picture.Object; part != Object; part = part.Parent!)
                box = box.Transformed(
                    Matrix3x2.CreateScale(part.LocalScale.AsVector2())
                        * Matrix3x2.CreateRotation(float.DegreesToRadians(part.LocalAngle))
                        * Matrix3x2.CreateTranslation(part.LocalPosition.AsVector2())
                );
            all = all?.Including(box) ?? box;
        }
        return all;
    }
}
