namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Lets a scene look for new points in the middle of its own story.</summary>
public sealed class ZoreCollectionEventInWorldHandler(IZoreCollectionEventView view) : Component
{
    readonly ProgressEventCheckHandler check = new()
    {
        ZoreCollectionEventView = view,
        FirstZoreCollectedComic = null,
        IsManual = true,
    };

    /// <param name="stateCallBack">Called in any case, also when there is nothing to show.</param>
    public void ShowZoreCollectionOnWorld(Action? stateCallBack) => StartRoutine(Show(stateCallBack));

    protected override void OnCreated() => Object.Add(check);

    Story Show(Action? stateCallBack)
    {
        yield return Wait.For(check.CheckNow());
        stateCallBack?.Invoke();
    }
}
