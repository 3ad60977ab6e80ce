using System.Runtime.CompilerServices;

namespace Corvanta.Stage;

/// <summary>
/// What a static class of many values keeps in the theatre, one line for each:
/// <c>public static ref int LIVES => ref Theatre.Keep&lt;State&gt;().Of(3);</c>
/// </summary>
public abstract class Pigeonholes
{
    readonly Dictionary<string, object> holes = [];

    /// <summary>The value of the calling property.</summary>
    public ref T Of<T>(T initial, [CallerMemberName] string name = "")
    {
        if (!holes.TryGetValue(name, out var hole))
            holes[name] = hole = new StrongBox<T>(initial);
        return ref ((StrongBox<T>)hole).Value!;
    }

    /// <summary>For a first value that takes an allocation.</summary>
    public ref T Made<T>(Func<T> initial, [CallerMemberName] string name = "") =>
        ref Of(holes.ContainsKey(name) ? default! : initial(), name);

    /// <summary>
    /// For a static event, which has <c>add => Events.Of&lt;Action?&gt;(null) += value;</c>: tells each who listens, by itself.
    /// False if nobody does.
    /// </summary>
    public bool Raise(string name, object? source = null)
    {
        var listeners = Of<Action?>(null, name);
        Guard.Raise(listeners, source);
        return listeners != null;
    }

    /// <summary>The same for one that has something to tell.</summary>
    public bool Tell<T>(string name, T news, object? source = null)
    {
        var listeners = Of<Action<T>?>(null, name);
        Guard.Raise(listeners, news, source);
        return listeners != null;
    }

    /// <summary>Every value is its first one again.</summary>
    public void Clear() => holes.Clear();
}
