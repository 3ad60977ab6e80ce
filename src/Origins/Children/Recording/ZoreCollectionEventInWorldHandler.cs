namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Lets a scene look for new points in the middle of its own story.</summary>
/// <param name="check">A manual one.</param>
public sealed class ZoreCollectionEventInWorldHandler(ProgressEventCheckHandler check) : Component
{
    /// <param name="stateCallBack">Called in any case, also when there is nothing to show.</param>
    public void ShowZoreCollectionOnWorld(Action? stateCallBack) => StartRoutine(Show(stateCallBack));

    Story Show(Action? stateCallBack)
    {
        yield return Wait.For(check.CheckNow());
        stateCallBack?.Invoke();
    }
}
