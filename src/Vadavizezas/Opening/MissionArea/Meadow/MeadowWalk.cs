using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Takes the company from place to place. It walks on the spot while the meadow passes by.</summary>
public sealed class MeadowWalk(BackgroundScroller scroller, Travellers company, float pace) : Component
{
    /// <summary>At once.</summary>
    public void StandAt(float x) => scroller.MoveToPosition(-x);

    public Story GoTo(float x)
    {
        var way = MathF.Abs(x + scroller.Manager.BasePostion.X);
        if (way < 0.1f)
            yield break;
        company.Walk();
        yield return Wait.For(scroller.ScrollToPositionInDuration(-x, way / pace));
        company.Play("idle");
    }
}
