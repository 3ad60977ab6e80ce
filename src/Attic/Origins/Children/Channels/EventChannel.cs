/*
 * Carries a signal, bare or with one value, from a sender to the enabled listeners of a channel.
 * Raise hands the base class a call to OnEventRaised, which the base makes on its listeners from
 * the newest to the oldest, and each listener then passes it on to its own responses. A listener
 * joins the channel's list on being enabled, so its channel has to be set before that.
 */
namespace Corvanta.Zadarid.Utilities.Events;

/// <summary>Tells that something has happened.</summary>
public sealed class EventChannel : EventChannelBase<EventChannelListener>
{
    public void Raise() => Raise(listener => listener.OnEventRaised());
}

public sealed class EventChannelListener : EventChannelListenerBase<EventChannelListener, EventChannel>
{
    readonly CallList onEventRaised = [];

    public void AddEventListener(Action response) => onEventRaised.Add(response);

    public void OnEventRaised() => onEventRaised.Run(this);
}

/// <summary>Tells a value.</summary>
public class EventChannel<T1> : EventChannelBase<EventChannelListener<T1>>
{
    public virtual void Raise(T1 param1) => Raise(listener => listener.OnEventRaised(param1));
}

public class EventChannelListener<T1> : EventChannelListenerBase<EventChannelListener<T1>, EventChannel<T1>>
{
    Action<T1>? onEventRaised;

    /// <summary>
    /// Adding the same response twice keeps it twice, and there is no method here to take one out.
    /// </summary>
    public void AddEventListener(Action<T1> response) => onEventRaised += response;

    public void OnEventRaised(T1 param1) => Guard.Raise(onEventRaised, param1, this);
}

/// <summary>
/// Adds no behaviour, only a fixed value type: SetEventChannel on an EventChannelListenerBool
/// accepts this channel because it is an EventChannel&lt;bool&gt;.
/// </summary>
public sealed class EventChannelBool : EventChannel<bool>;

public sealed class EventChannelListenerBool : EventChannelListener<bool>;

public sealed class EventChannelChar : EventChannel<char>;

public sealed class EventChannelListenerChar : EventChannelListener<char>;

public sealed class EventChannelFloat : EventChannel<float>;

public sealed class EventChannelListenerFloat : EventChannelListener<float>;

public sealed class EventChannelInt : EventChannel<int>;

public sealed class EventChannelListenerInt : EventChannelListener<int>;

public sealed class EventChannelString : EventChannel<string>;

public sealed class EventChannelListenerString : EventChannelListener<string>;
