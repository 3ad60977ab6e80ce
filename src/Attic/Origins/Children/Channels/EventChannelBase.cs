namespace Corvanta.Zadarid.Utilities.Events;

/// <summary>
/// Stands between a sender and the listeners of the open scenes, so that neither knows the other. Only listeners that
/// are enabled hear it.
/// </summary>
public abstract class EventChannelBase<TListener>
    where TListener : Component
{
    readonly List<TListener> listeners = [];

    public void AddListener(TListener? listener)
    {
        if (listener is { IsDestroyed: false } && !listeners.Contains(listener))
            listeners.Add(listener);
    }

    public void RemoveListener(TListener? listener) => listeners.Remove(listener!);

    // From the last to the first, so that a listener may leave while it hears.
    protected void Raise(Action<TListener> onRaise)
    {
        for (var index = listeners.Count - 1; index >= 0; index--)
            if (index < listeners.Count)
                Guard.Run(onRaise, listeners[index], listeners[index]);
    }
}

/// <summary>Hears its channel while it is enabled.</summary>
public abstract class EventChannelListenerBase<TSelf, TChannel> : Component
    where TSelf : EventChannelListenerBase<TSelf, TChannel>
    where TChannel : EventChannelBase<TSelf>
{
    TChannel? eventChannel;

    /// <summary>To be called before the listener is enabled.</summary>
    public void SetEventChannel(TChannel channel) => eventChannel = channel;

    protected override void OnEnabled() => eventChannel?.AddListener((TSelf)this);

    protected override void OnDisabled() => eventChannel?.RemoveListener((TSelf)this);
}
