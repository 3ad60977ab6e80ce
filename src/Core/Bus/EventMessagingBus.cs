namespace Mirolune.EventHandling;

/// <summary>
/// How screens and services talk without knowing each other. A listener is a method marked
/// <see cref="OperationAttribute">[Operation]</see>, without a result and with at most one parameter; its target is an
/// object or, for a static method, a <see cref="Type"/>. Whoever registers also deregisters.
/// </summary>
public static class EventMessagingBus
{
    /// <summary>The label on which a listener's return is announced, by its method's name.</summary>
    public const string NotificationMessageFormat = "On_{0}_Completed";

    /// <summary>The stored setting that, at 1, has every send logged.</summary>
    public const string DebugEnabled = "EventMessagingBusInternal_DEBUG_ENABLED";

    /// <summary>A delivery is under way.</summary>
    public static bool Busy => Bus.Busy;

    /// <summary>On, a failing listener is reported and the next is called; off, it ends the delivery.</summary>
    public static bool ManageExceptions
    {
        get => Bus.ManageExceptions;
        set => Bus.ManageExceptions = value;
    }

    static EventMessagingBusInternal Bus => Theatre.Keep<EventMessagingBusInternal>();

    /// <inheritdoc cref="EventDelegate.BuildFrom" path="/exception"/>
    public static void Register(object target, string methodName, IEvent? heard)
    {
        if (IsGiven(heard))
            Bus.Register(target, methodName, heard);
    }

    public static void Deregister(object target, string methodName, IEvent? heard)
    {
        if (IsGiven(heard))
            Bus.Deregister(target, methodName, heard);
    }

    public static void DeregisterAll(object target) => Bus.DeregisterAll(target);

    /// <summary>Calls the event's listeners inside this call, in the order in which they were registered.</summary>
    public static AwaitableMessage SendMessage<T>(IEvent? sent, T message)
        where T : IMessageBlob?
    {
        var answer = new AwaitableMessage();
        Send().Forget();
        return answer;

        async Task Send()
        {
            try
            {
                if (IsGiven(sent))
                    await Bus.Deliver(sent, message);
            }
            finally
            {
                answer.IsCompleted = true;
            }
        }
    }

    static bool IsGiven([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] IEvent? given)
    {
        if (given == null)
            MRLogger.Log("[EMB] Null event received.", LogLevel.Warning, "yellow");
        return given != null;
    }
}
