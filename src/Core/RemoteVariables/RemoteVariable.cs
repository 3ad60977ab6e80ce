using System.Text.Json.Nodes;

namespace Mirolune.RemoteConfig;

/// <summary>
/// The value that was last delivered for a key. Until one is, that is the type's own default and not
/// <see cref="DefaultValue"/>, which only replaces a delivered value of the wrong kind.
/// </summary>
public abstract class RemoteVariable<T>(string key, T defaultValue)
{
    T? _value;
    JsonObject? consulted;

    public T? Value
    {
        get
        {
            if (Outside.RemoteConfiguration.Delivered is { } delivered && delivered != consulted)
            {
                consulted = delivered;
                if (delivered.TryGetPropertyValue(key, out var entry))
                    _value = GetValue(entry);
            }
            return _value;
        }
    }

    protected T DefaultValue => defaultValue;

    public static implicit operator T?(RemoteVariable<T> variable) => variable.Value;

    protected abstract T GetValue(JsonNode? entry);
}

/// <summary>A switch that is set from afar.</summary>
public sealed class BoolRemoteVariable(string key, bool defaultValue = false) : RemoteVariable<bool>(key, defaultValue)
{
    protected override bool GetValue(JsonNode? entry) =>
        entry is JsonValue value && value.TryGetValue(out bool flag) ? flag : DefaultValue;
}
