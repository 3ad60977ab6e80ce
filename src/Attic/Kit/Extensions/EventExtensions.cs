namespace Corvanta;

/// <summary>
/// Lets a story wait until something has been heard of. The callback runs once the listening has begun, and may set
/// it off itself.
/// </summary>
public static class EventExtensions
{
    public static Beat Wait(this CallList notification, Action? callback = null) => Wait(notification.Add, callback);

    /// <summary>For an event: <c>EventExtensions.Wait(heard => door.Opened += heard)</c>.</summary>
    public static Beat Wait(Action<Action> listen, Action? callback = null)
    {
        var hasFired = false;
        listen(() => hasFired = true);
        callback?.Invoke();
        return Stage.Wait.Until(() => hasFired);
    }

    public static Beat Wait<T>(Action<Action<T>> listen, Action? callback = null) =>
        Wait(heard => listen(_ => heard()), callback);

    public static Beat Wait<T1, T2>(Action<Action<T1, T2>> listen, Action? callback = null) =>
        Wait(heard => listen((_, _) => heard()), callback);

    public static Beat Wait<T1, T2, T3>(Action<Action<T1, T2, T3>> listen, Action? callback = null) =>
        Wait(heard => listen((_, _, _) => heard()), callback);
}
