/*
 * Registers the target's method for the event, then its own Dispose for the same event, so that
 * the first event also ends the listening. Disposing by hand before that cancels it.
 */
namespace Mirolune.EventHandling;

/// <summary>Lets a listener hear an event once.</summary>
public sealed class OneTimeEventDelegate : IDisposable
{
    readonly IEvent awaited;
    readonly string methodName;
    object? target;

    public OneTimeEventDelegate(IEvent awaited, object target, string methodName)
    {
        (this.awaited, this.target, this.methodName) = (awaited, target, methodName);
        EventMessagingBus.Register(target, methodName, awaited);
        EventMessagingBus.Register(this, nameof(Dispose), awaited);
    }

    [Operation]
    public void Dispose()
    {
        // A null target marks the work as done, so a second Dispose deregisters nothing.
        if (target == null)
            return;
        EventMessagingBus.Deregister(target, methodName, awaited);
        EventMessagingBus.Deregister(this, nameof(Dispose), awaited);
        target = null;
    }
}
