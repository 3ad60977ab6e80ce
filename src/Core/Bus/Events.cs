namespace Mirolune.EventHandling;

/// <summary>Something that can be listened for. Events with the same id are the same event.</summary>
public interface IEvent
{
    EventID GetEventID();
}

/// <summary>The text by which an event is known.</summary>
public readonly record struct EventID(string? ID)
{
    public override string ToString() => ID ?? "";
}

/// <summary>An event made on the spot: sender and listener share nothing but its label.</summary>
public sealed class LabeledEvent(string? label = null) : IEvent
{
    public string? Label = label;

    public EventID GetEventID() => new(Label);

    public LabeledEvent Clone() => new(Label);
}

/// <summary>Sent with an <see cref="EventDelegateMessage"/> whenever a listener has returned.</summary>
public sealed class EventCompletedEvent : IEvent
{
    public static EventCompletedEvent Instance { get; } = new();

    public EventID GetEventID() => new("EVENT_COMPLETED_EVENT");
}

/// <summary>Sent with an <see cref="ExceptionMessage"/> whenever a listener has failed.</summary>
public sealed class ExceptionEvent : IEvent
{
    public static ExceptionEvent Instance { get; } = new();

    public EventID GetEventID() => new("EXCEPTION_EVENT");
}
