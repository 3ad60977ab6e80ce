using Corvanta.PerfectTracingTool;

namespace Corvanta;

/// <summary>Swells the goal of a traced stroke for as long as the animator on its object is in one state.</summary>
public sealed class BugTapOnMeAnimationTracker(string state) : Component
{
    StageObject? goal;
    Vector3 usualScale;

    protected override void OnCreated()
    {
        var animator = Object.Need<Animator>();
        animator.StateEntered += Swell;
        animator.StateLeft += Shrink;
    }

    void Swell(string entered)
    {
        if (entered != state)
            return;
        Log.Info("OnState Entered");
        if (!goal.IsAlive() && Find.First<DraggerDestinationAnim>() is { Object: var found })
            (goal, usualScale) = (found, found.LocalScale);
        goal.OrNone()?.ScaleTo(Vector3.One, 0.2f);
    }

    void Shrink(string left)
    {
        if (left != state)
            return;
        Log.Info("OnStateExit");
        if (!goal.IsAlive())
            return;
        Tweens.Of(goal).Kill();
        goal.ScaleTo(usualScale, 0.1f);
    }
}
