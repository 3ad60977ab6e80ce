namespace Corvanta.MissionArea;

/// <summary>On the sky: tells the pretend child which way to drag, as a real one is told that bots hide further on.</summary>
sealed class WayCues(BackgroundScroller scroller) : Component
{
    const float Stroke = 3.5f;
    const float StrokeHeight = 3;

    // From the middle of the view: what is further out is too near the edge to be tapped.
    const float NearEnough = 6;

    readonly List<Cue> cues = [];

    protected override void OnCreated()
    {
        Object.Add(new BoxCollider(3 * Stroke, 1) { Offset = new Vector2(0, StrokeHeight) });
        foreach (var side in new[] { -1, 1 })
            cues.Add(
                Object.Add(
                    Cue.Trace([new(side * Stroke, StrokeHeight), new(-side * Stroke, StrokeHeight)])
                        .While(() => LiesTo(side))
                )
            );
    }

    protected override void OnEnabled() => BackgroundScroller.OnUserScrollCompleted += AskAgain;

    protected override void OnDisabled() => BackgroundScroller.OnUserScrollCompleted -= AskAgain;

    bool LiesTo(int side) =>
        scroller is { Draggable: true, Pause: false }
        && InputController.InputAvailable
        && scroller.Sought?.Invoke().OrNone() is { } sought
        && side * (sought.Object.Position.X - Object.Position.X) > NearEnough;

    void AskAgain() => cues.ForEach(cue => cue.Renew());
}
