namespace Corvanta.Stage;

/// <summary>
/// The <see cref="Storyboard"/> also plays under these names, for as long as no other is announced under them: a way
/// may lead to a room before that room exists.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class StandsInForAttribute(params string[] names) : Attribute
{
    public IReadOnlyList<string> Names => names;
}
