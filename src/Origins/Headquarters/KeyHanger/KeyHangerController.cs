using Corvanta.HQ;

namespace Corvannta.HQ;

/// <summary>The room in which the child's key hangs.</summary>
public sealed class KeyHangerController(GlassKey glassKey, PellixInHQ pellix, HQBackButton back) : HQControllerBase
{
    /// <exception cref="InvalidOperationException">No child is loaded.</exception>
    public override void OnTransitionedTo(HQRotationController.Scene from)
    {
        base.OnTransitionedTo(from);
        if (!Progression.IsInitialized || !Progression.HasLoadedData || !Progression.IsStarted)
            throw new InvalidOperationException("ProgressionSystem is not ready to be used!");
        glassKey.SetProgressionLevel(Progression.CurrentLevel, Progression.Completion);
        StartRoutine(ShowKey());
    }

    public override void OnTransitionAway()
    {
        base.OnTransitionAway();
        StopAllRoutines();
        pellix.PopOut();
    }

    Story ShowKey()
    {
        yield return pellix.PopIn();
        StartRoutine(glassKey.Ring());
        yield return pellix.PlayDialog("KeyHanger");
        yield return Wait.For(
            pellix.Call(
                (Progression.CurrentLevel > 0 ? "Key" : "Empty key", () => StartRoutine(glassKey.Ring())),
                ("Home", back.Call)
            )
        );
    }
}
