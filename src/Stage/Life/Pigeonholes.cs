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

    /// <summary>Every value is its first one again.</summary>
    public void Clear() => holes.Clear();
}
