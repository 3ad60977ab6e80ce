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

/// <summary>
/// A way to the child itself, such as its voice. It stays shut until a grown-up has allowed it, and whenever nobody plays.
/// </summary>
[SuppressMessage("Design", "CA1000", Justification = "They are asked of the deriving class, without type arguments.")]
public abstract class Sense<TSelf, T>
    where TSelf : Sense<TSelf, T>, new()
    where T : class, IDisposable
{
    readonly List<Held> held = [];
    IDevices<T>? source;

    // In the same frame: a window that nobody sees may get no other.
    private protected Sense() => Theatre.Current.On(FrameStage.EndOfFrame, Rest);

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

    /// <summary>
    /// The clock stands, or the window has no focus. Whatever is held is closed then, and opens again by itself.
    /// </summary>
    public static bool IsResting => Clock.Scale == 0 || !Input.HasFocus;

    private protected abstract string PermissionKey { get; }

    /// <summary>None without permission, or without a device.</summary>
    private protected static THeld? Hold<THeld>(THeld device)
        where THeld : Held
    {
        if (!device.IsThere)
            return null;
        Theatre.Keep<TSelf>().held.Add(device);
        return device;
    }

    void Rest()
    {
        if (IsResting)
            held.ForEach(static device => device.Rest());
    }

    /// <summary>What its user holds, whether or not the device behind it is open.</summary>
    private protected abstract class Held(Func<IReadOnlyList<string>, string> choose) : IDisposable
    {
        // In seconds: who has been unplugged may come back, but not within a frame.
        const double BetweenTries = 0.5;

        T? device;
        double triedAt = double.NegativeInfinity;

        /// <summary>While nobody plays, nobody looks.</summary>
        public bool IsThere => IsResting || Device != null;

        protected T? Device => device ??= IsResting || Clock.RealTime < triedAt + BetweenTries ? null : Open();

        public virtual void Rest() => Close();

        public void Dispose()
        {
            Theatre.Keep<TSelf>().held.Remove(this);
            Close();
        }

        T? Open()
        {
            triedAt = Clock.RealTime;
            return Permission == Permission.Granted && Names is [_, ..] names ? Source!.Open(choose(names)) : null;
        }

        void Close()
        {
            device?.Dispose();
            (device, triedAt) = (null, double.NegativeInfinity);
        }
    }
}
