using Corvanta.HQ;

namespace Corvannta.HQ;

/// <summary>The room in which the child's key hangs.</summary>
public sealed class KeyHangerController(GlassKey glassKey) : HQControllerBase
{
    const float SecondsBetweenCalls = 10;

    /// <exception cref="InvalidOperationException">No child is loaded.</exception>
    public override void OnTransitionedTo(HQRotationController.Scene from)
    {
        base.OnTransitionedTo(from);
        if (!Progression.IsInitialized || !Progression.HasLoadedData || !Progression.IsStarted)
            throw new InvalidOperationException("ProgressionSystem is not ready to be used!");
        glassKey.SetProgressionLevel(Progression.CurrentLevel);
        StartRoutine(Call());
    }

    public override void OnTransitionAway()
    {
        base.OnTransitionAway();
        StopAllRoutines();
    }

    Story Call()
    {
        yield return Wait.Seconds(0.5f);
        while (true)
        {
            yield return Wait.For(glassKey.Ring());
            yield return Wait.Seconds(SecondsBetweenCalls);
        }
    }
}
