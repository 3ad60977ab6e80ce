namespace Corvanta;

/// <summary>Puts two frames back where they stood before a timeline pushed them about.</summary>
public sealed class TransitionTimeLineHandler(StageObject currFrame1, StageObject currFrame2) : Component
{
    (Vector3, Vector3) homes;

    [Operation]
    public void ReCorrectPosAfterTransitionDone() => (currFrame1.Position, currFrame2.Position) = homes;

    protected override void OnFirstFrame() => homes = (currFrame1.Position, currFrame2.Position);
}
