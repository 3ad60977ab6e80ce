namespace Corvanta.Stage;

/// <summary>
/// Announces a static field or property to <see cref="BuiltIn"/> under a path or id; there is no list to add it to.
/// A record that play changes is written as <c>=> new()</c>, so that each theatre gets its own.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class BuiltInAttribute(string path = "") : Attribute
{
    public string Path => path;
}
