using System.Diagnostics.CodeAnalysis;

namespace Corvanta.Stage;

/// <summary>Where devices of one kind come from: the machine, or a test.</summary>
/// <typeparam name="T">One that is open. Disposing of it closes it.</typeparam>
public interface IDevices<out T>
    where T : class, IDisposable
{
    IReadOnlyList<string> Names { get; }

    /// <summary>None if it cannot be opened.</summary>
    T? Open(string name);
}

public enum Permission
{
    NotAsked,
    Granted,
    Refused,
    RefusedForGood,
}

/// <summary>A way to the child itself, such as its voice. It stays shut until a grown-up has allowed it.</summary>
[SuppressMessage("Design", "CA1000", Justification = "They are asked of the deriving class, without type arguments.")]
public abstract class Sense<TSelf, T>
    where TSelf : Sense<TSelf, T>, new()
    where T : class, IDisposable
{
    IDevices<T>? source;

    public static IDevices<T>? Source
    {
        get => Theatre.Keep<TSelf>().source;
        set => Theatre.Keep<TSelf>().source = value;
    }

    /// <summary>Empty on a machine without one.</summary>
    public static IReadOnlyList<string> Names => Source?.Names ?? [];

    /// <summary>The grown-up's last answer, kept between runs. Whoever shows the question sets it.</summary>
    public static Permission Permission
    {
        get => (Permission)Settings.GetInt(Theatre.Keep<TSelf>().PermissionKey);
        set => Settings.SetInt(Theatre.Keep<TSelf>().PermissionKey, (int)value);
    }

    private protected abstract string PermissionKey { get; }

    /// <summary>None without permission, or without a device.</summary>
    private protected static T? Open(Func<IReadOnlyList<string>, string> choose) =>
        Permission == Permission.Granted && Names is [_, ..] names ? Source!.Open(choose(names)) : null;
}
