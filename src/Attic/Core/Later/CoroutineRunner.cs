/*
 * Starts and stops routines on this component; both delayed calls go through After and differ only
 * in the clock that their wait follows.
 */
namespace Corvanta.Base;

/// <inheritdoc cref="ICoroutineRunner"/>
public sealed class CoroutineRunner : ModuleComponent<ICoroutineRunner>, ICoroutineRunner
{
    public Routine StartCoroutine(Story routine) => StartRoutine(routine);

    /// <summary>
    /// A null handle is passed over, so a caller need not check whether it ever started one.
    /// </summary>
    public void StopCoroutine(Routine? handle) => handle?.Stop();

    public Routine DelayedCall(float delay, Action callback) => StartRoutine(After(Wait.Seconds(delay), callback));

    public Routine DelayedCallUnscaled(float delay, Action callback) =>
        StartRoutine(After(Wait.RealSeconds(delay), callback));

    static Story After(Beat wait, Action callback)
    {
        yield return wait;
        callback();
    }
}
