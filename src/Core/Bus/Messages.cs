namespace Mirolune.EventHandling;

/// <summary>What is sent with an event. Its text is what the trace shows.</summary>
public interface IMessageBlob;

/// <summary>Says nothing but that the event has happened.</summary>
public sealed class SimpleMessage : IMessageBlob
{
    public static SimpleMessage Instance { get; } = new();
}

/// <summary>A message with one value.</summary>
public abstract class ValueMessage<T>(T value) : IMessageBlob
{
    public T Value { get; set; } = value;

    public override string ToString() => $"{Value}";
}

public sealed class BoolMessage(bool value = false) : ValueMessage<bool>(value);

public sealed class IntMessage(int value = 0) : ValueMessage<int>(value);

public sealed class FloatMessage(float value = 0) : ValueMessage<float>(value);

public sealed class StringMessage(string? value = null) : ValueMessage<string?>(value)
{
    public static implicit operator string?(StringMessage message) => message.Value;
}

public sealed class StringListMessage(List<string>? value = null) : ValueMessage<List<string>?>(value)
{
    public StringListMessage(string[] texts)
        : this(texts.ToList()) { }

    public static implicit operator List<string>?(StringListMessage message) => message.Value;

    public override string ToString() => Value == null ? "null" : $"[{string.Join(", ", Value)}]";
}

public sealed class ColorMessage(Rgba value = default) : ValueMessage<Rgba>(value)
{
    public override string ToString() => $"RGBA({Value.R:F3}, {Value.G:F3}, {Value.B:F3}, {Value.A:F3})";
}

public sealed class Vector3Message(Vector3 value = default) : ValueMessage<Vector3>(value)
{
    public override string ToString() => $"({Value.X}, {Value.Y}, {Value.Z})";
}

public sealed class SceneObjectMessage(StageObject? value = null) : ValueMessage<StageObject?>(value)
{
    public SceneObjectMessage(Component component)
        : this(component.Object) { }

    public override string ToString() => Value?.Name ?? "";
}

public sealed class DataAssetMessage(Asset? value = null) : ValueMessage<Asset?>(value);

public sealed class ComponentMessage<T>(T? value = null) : ValueMessage<T?>(value)
    where T : Component
{
    public override string ToString() => Value == null ? "" : $"<{Value.GetType().Name}> {Value.Object.Name}";
}

public sealed class EventDelegateMessage(EventDelegate? value = null) : ValueMessage<EventDelegate?>(value)
{
    public override string ToString() => Value?.Callback ?? "";
}

public sealed class ExceptionMessage(Exception exception) : IMessageBlob
{
    public Exception Exception => exception;
}
