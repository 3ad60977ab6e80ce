/*
 * Maps each scene name to a factory, so that a load gets a fresh storyboard from Begin every time.
 * Of fills the map from attributes on classes, while Add and Replace take factories directly.
 * Names are matched exactly, upper and lower case included.
 */
using System.Reflection;

namespace Corvanta.Stage;

/// <summary>The scenes that a theatre can open, by their exact names.</summary>
public sealed class Repertoire
{
    readonly Dictionary<string, Func<Storyboard>> storyboards = [];
    /// <summary>
    /// Filled by Of alone: a scene that came through Add has no entry, and Replace leaves an
    /// existing one as it was.
    /// </summary>
    readonly Dictionary<string, Func<Type>> classes = [];

    public IReadOnlyCollection<string> Names => [.. storyboards.Keys.Order(StringComparer.Ordinal)];

    /// <summary>Where <see cref="BuiltIn"/> looks.</summary>
    internal Assembly[] Assemblies { get; private init; } = [];

    /// <summary>All storyboards in these assemblies, each with a <see cref="SceneAttribute"/>.</summary>
    public static Repertoire Of(params Assembly[] assemblies)
    {
        var repertoire = new Repertoire { Assemblies = assemblies };
        // The class is asked for only when a scene is begun or looked up. A duplicate name throws
        // in Add, before its class is noted.
        foreach (var (name, type) in assemblies.SelectMany(Announced.NamedClasses<SceneAttribute>))
            repertoire.Add(name, () => Make(type(), ArgumentsOf(type(), name))).classes[name] = type;
        return repertoire;
    }

    public Repertoire Add(string name, Func<Storyboard> storyboard) =>
        storyboards.TryAdd(name, storyboard)
            ? this
            : throw new ArgumentException($"Two scenes are called \"{name}\". Give the copy a name of its own.");

    /// <summary>Takes the place of whatever else has this name.</summary>
    internal void Replace(string name, Func<Storyboard> storyboard) => storyboards[name] = storyboard;

    public bool Contains(string name) => storyboards.ContainsKey(name);

    internal Type? ClassOf(string name) => classes.GetValueOrDefault(name)?.Invoke();

    internal PreparationAttribute? PreparationOf(string name) =>
        ClassOf(name)?.GetCustomAttributes<PreparationAttribute>().FirstOrDefault();

    internal Storyboard Begin(string name)
    {
        // SceneLoad catches this while preparing and ends as a failed load.
        if (!storyboards.TryGetValue(name, out var make))
            throw new KeyNotFoundException("There is no such scene.");
        var storyboard = make();
        storyboard.OpenedAs = name;
        return storyboard;
    }

    /// <summary>
    /// One class may carry several names: with ("A", 1) and ("B", 2), "B" yields 2.
    /// </summary>
    static IReadOnlyList<object> ArgumentsOf(Type type, string name) =>
        type.GetCustomAttributes<SceneAttribute>().First(scene => scene.Name == name).Arguments;

    static Storyboard Make(Type type, IReadOnlyList<object> arguments)
    {
        // A constructor's own exception comes through unwrapped, so its message reaches the load's
        // error.
        const BindingFlags plainly = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DoNotWrapExceptions;
        return (Storyboard)Activator.CreateInstance(type, plainly, null, [.. arguments], null)!;
    }
}
