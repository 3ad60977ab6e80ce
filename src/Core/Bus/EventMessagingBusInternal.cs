namespace Mirolune.EventHandling;

/// <summary>The tables and the deliveries behind <see cref="EventMessagingBus"/>.</summary>
sealed class EventMessagingBusInternal
{
    readonly LabeledEvent notificationEvent = new();
    readonly Dictionary<EventID, List<EventDelegate>> eventListeners = [];
    readonly Dictionary<object, Dictionary<string, Registration>> registrations = new(
        ReferenceEqualityComparer.Instance
    );
    int messageQueueCount;

    public bool Busy => messageQueueCount > 0;

    public bool ManageExceptions { get; set; } = true;

    public void Register(object target, string methodName, IEvent heard)
    {
        var listener = EventDelegate.BuildFrom(target, methodName);
        registrations.TryAdd(target, []);
        registrations[target][methodName] = new Registration(listener, heard);
        eventListeners.TryAdd(heard.GetEventID(), []);
        eventListeners[heard.GetEventID()].Add(listener);
    }

    public void Deregister(object target, string methodName, IEvent heard)
    {
        if (!registrations.TryGetValue(target, out var byName) || !byName.Remove(methodName, out var registration))
            return;
        Remove(registration.Listener, heard);
        if (byName.Count == 0)
            registrations.Remove(target);
    }

    public void DeregisterAll(object target)
    {
        if (registrations.Remove(target, out var byName))
            foreach (var (listener, heard) in byName.Values)
                Remove(listener, heard);
    }

    public async Task Deliver(IEvent sent, IMessageBlob? message)
    {
        var id = sent.GetEventID();
        if (Settings.GetInt(EventMessagingBus.DebugEnabled) == 1)
            MRLogger.Log($"[EMB] {id} | {message}");
        foreach (var listener in eventListeners.GetValueOrDefault(id)?.ToArray() ?? [])
            await Call(listener, sent, id, message);
    }

    async Task Call(EventDelegate listener, IEvent sent, EventID id, IMessageBlob? message)
    {
        messageQueueCount++;
        try
        {
            await listener.Invoke(message);
            if (sent != EventCompletedEvent.Instance && sent != notificationEvent)
                await SendCompletionNotification(listener);
        }
        catch (Exception error) when (ManageExceptions)
        {
            await Report(error.InnerException ?? error, listener, id, message);
        }
        finally
        {
            messageQueueCount--;
        }
    }

    async Task SendCompletionNotification(EventDelegate listener)
    {
        notificationEvent.Label = EventMessagingBus.NotificationMessageFormat.Replace("{0}", listener.Callback);
        await Deliver(notificationEvent, SimpleMessage.Instance);
        await Deliver(EventCompletedEvent.Instance, new EventDelegateMessage(listener));
    }

    Task Report(Exception error, EventDelegate listener, EventID id, IMessageBlob? message)
    {
        MRLogger.Log(
            $"[EMB] Exception in {listener.Callback} with {id} and {message}:\n\n{error.Message}\n\n{error.StackTrace}",
            LogLevel.Error,
            "red"
        );
        // Telling those who fail at hearing of failures would never end.
        return id == ExceptionEvent.Instance.GetEventID()
            ? Task.CompletedTask
            : Deliver(ExceptionEvent.Instance, new ExceptionMessage(error));
    }

    void Remove(EventDelegate listener, IEvent heard) =>
        eventListeners.GetValueOrDefault(heard.GetEventID())?.Remove(listener);

    sealed record Registration(EventDelegate Listener, IEvent Event);
}
