namespace Corvanta.Stage;

// What a component has done later: routines, and calls by name.
public abstract partial class Component
{
    Routines? routines;

    /// <summary>
    /// Runs the first step now and the rest as its waits end. It stops when the object is switched off or destroyed;
    /// on an inactive object it never starts.
    /// </summary>
    public Routine StartRoutine(Story story)
    {
        if (IsOnStage)
            return (routines ??= new Routines(this)).Start(story);
        var refused = Routine.NeverStarted(story);
        Log.Warning($"The routine {refused.Name} cannot start: the object is not active.", this);
        return refused;
    }

    /// <summary>Stops every routine here that was made by the method of this name.</summary>
    public void StopRoutine(string name) => routines?.Stop(name);

    /// <summary>Delayed calls are no routines: they still come.</summary>
    public void StopAllRoutines() => routines?.StopAll();

    /// <summary>Calls one of its own marked operations later, even if the object is hidden by then.</summary>
    public void CallAfter(string operation, float seconds, bool unscaled = false) =>
        Theatre.Keep<DelayedCalls>().Add(this, operation, seconds, every: 0, unscaled);

    /// <summary>Like <see cref="CallAfter"/>, again and again; several times in a frame if need be.</summary>
    public void CallEvery(string operation, float seconds, float firstAfter = 0)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(seconds);
        Theatre.Keep<DelayedCalls>().Add(this, operation, firstAfter, seconds, unscaled: false);
    }

    /// <summary>Cancels all pending calls of this name, or of any.</summary>
    public void CancelCalls(string? operation = null) => Theatre.Keep<DelayedCalls>().Cancel(this, operation);

    public bool IsCallPending(string? operation = null) => Theatre.Keep<DelayedCalls>().IsPending(this, operation);
}
