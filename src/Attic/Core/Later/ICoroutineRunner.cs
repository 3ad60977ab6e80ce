namespace Corvanta.Base;

/// <summary>Runs routines and delayed calls for plain objects.</summary>
public interface ICoroutineRunner
{
    Routine StartCoroutine(Story routine);

    void StopCoroutine(Routine? handle);

    /// <summary>After so many seconds of game time.</summary>
    Routine DelayedCall(float delay, Action callback);

    /// <summary>After so many real seconds, which pass during a pause too.</summary>
    Routine DelayedCallUnscaled(float delay, Action callback);
}
