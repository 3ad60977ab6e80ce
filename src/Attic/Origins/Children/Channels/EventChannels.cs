/*
 * Carries two, three or four values at once from whoever raises a channel to its listeners. For
 * each number of values a channel and a listener name each other in their base types, so the two
 * fit only when their value types agree, in the same order. Raise gives the inherited Raise a call
 * that hands the values to a listener's OnEventRaised, which runs the responses added with
 * AddEventListener.
 */
namespace Corvanta.Zadarid.Utilities.Events;

/// <summary>Tells two values.</summary>
public class EventChannel<T1, T2> : EventChannelBase<EventChannelListener<T1, T2>>
{
    public virtual void Raise(T1 param1, T2 param2) => Raise(listener => listener.OnEventRaised(param1, param2));
}

public class EventChannelListener<T1, T2> : EventChannelListenerBase<EventChannelListener<T1, T2>, EventChannel<T1, T2>>
{
    Action<T1, T2>? onEventRaised;

    /// <summary>
    /// Responses add up and run in the order they were added; the same one added twice runs twice.
    /// </summary>
    public void AddEventListener(Action<T1, T2> response) => onEventRaised += response;

    /// <summary>
    /// Null until the first response is added, and then nothing happens.
    /// </summary>
    public void OnEventRaised(T1 param1, T2 param2) => onEventRaised?.Invoke(param1, param2);
}

public class EventChannel<T1, T2, T3> : EventChannelBase<EventChannelListener<T1, T2, T3>>
{
    public virtual void Raise(T1 param1, T2 param2, T3 param3) =>
        Raise(listener => listener.OnEventRaised(param1, param2, param3));
}

public class EventChannelListener<T1, T2, T3>
    : EventChannelListenerBase<EventChannelListener<T1, T2, T3>, EventChannel<T1, T2, T3>>
{
    Action<T1, T2, T3>? onEventRaised;

    public void AddEventListener(Action<T1, T2, T3> response) => onEventRaised += response;

    public void OnEventRaised(T1 param1, T2 param2, T3 param3) => onEventRaised?.Invoke(param1, param2, param3);
}

public class EventChannel<T1, T2, T3, T4> : EventChannelBase<EventChannelListener<T1, T2, T3, T4>>
{
    public virtual void Raise(T1 param1, T2 param2, T3 param3, T4 param4) =>
        Raise(listener => listener.OnEventRaised(param1, param2, param3, param4));
}

public class EventChannelListener<T1, T2, T3, T4>
    : EventChannelListenerBase<EventChannelListener<T1, T2, T3, T4>, EventChannel<T1, T2, T3, T4>>
{
    Action<T1, T2, T3, T4>? onEventRaised;

    public void AddEventListener(Action<T1, T2, T3, T4> response) => onEventRaised += response;

    public void OnEventRaised(T1 param1, T2 param2, T3 param3, T4 param4) =>
        onEventRaised?.Invoke(param1, param2, param3, param4);
}
