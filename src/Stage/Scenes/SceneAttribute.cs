namespace Corvanta.Stage;

/// <summary>
/// Announces a <see cref="Storyboard"/> under a name; there is no list to add it to. A game with several looks
/// carries one for each, with what its constructor takes: <c>[Scene("Seal Choir", Dressing.Arctic)]</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class SceneAttribute(string name, params object[] arguments) : Attribute
{
    public string Name => name;

    public IReadOnlyList<object> Arguments => arguments;
}
