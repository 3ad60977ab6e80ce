namespace Mirolune.GlobalConfig;

/// <summary>
/// A record of templates and tuning. Announced as <c>[BuiltIn]</c> it is the default of its class; as
/// <c>[BuiltIn("id")]</c> it is found under that id.
/// </summary>
public abstract class GlobalConfig
{
    public string ID { get; init; } = "";
}
