namespace Corvanta.Stage;

/// <summary>
/// Moves its track's object from where it stood when the timeline began to where another stands now, and never past
/// it. When the timeline stops, the object goes back.
/// </summary>
public sealed class MoverCue(float start, Binding? goal) : TrackCue(start)
{
    IPlaced? found;
    Vector3 home;

    public Ease Ease { get; set; } = Ease.InOutSine;

    /// <summary>It takes the goal's depth too.</summary>
    public bool InDepth { get; set; }

    protected override string NaturalName => "Object Mover";

    public void Aim(Binding? other) => (goal, found) = (other, null);

    protected internal override IEnumerable<string> CheckWiring() => goal?.Faults(Track.Player.Object) ?? [];

    protected internal override void OnTrackStarted() => home = Track.Object?.Position ?? default;

    protected override void OnSkipped() => Move(1);

    protected override void Show(float time) => Move(time < Length ? Math.Clamp(Ease.At(time / Length), 0, 1) : 1);

    protected internal override void OnTrackStopped() => Track.Object?.Position = home;

    void Move(float share)
    {
        found ??= goal?.Find(Track.Player.Object);
        if (Track.Object is not { } thing || !found.IsAlive())
            return;
        var place = Vector3.Lerp(home, found.Object.Position, share);
        thing.Position = InDepth ? place : place with { Z = thing.Position.Z };
    }
}
