using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Takes the company from place to place. It walks on the spot while the meadow passes by.</summary>
public sealed class MeadowWalk(BackgroundScroller scroller, Travellers company) : Component
{
    const float Seconds = 2.4f;

    MissionAreaManager Manager => scroller.Manager;

    /// <summary>At once.</summary>
    public void StandAt(float x) => scroller.MoveToPosition(-x);

    public Story GoTo(float x)
    {
        if (MathF.Abs(x + Manager.BasePostion.X) < 0.1f)
            yield break;
        company.Walk();
        yield return Wait.For(scroller.ScrollToPositionInDuration(-x, Seconds));
        company.Play("idle");
    }
}
