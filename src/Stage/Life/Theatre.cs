using System.Diagnostics;
using System.Globalization;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// One running game. <see cref="Clock"/>, <see cref="Scenes"/> and the other static faces of the stage keep their
/// state here, so that every test has a theatre of its own and tests run side by side.
/// </summary>
public sealed class Theatre : IDisposable
{
    static readonly AsyncLocal<Theatre?> current = new();

    [ThreadStatic]
    static object[]? lent;

    readonly Dictionary<Type, object> kept = [];
    readonly List<IDisposable> toClose = [];
    readonly Action[][] duties = [.. Enum.GetValues<FrameStage>().Select(_ => Array.Empty<Action>())];
    readonly SynchronizationContext? contextBefore = SynchronizationContext.Current;
    readonly Theatre? theatreBefore = current.Value;
    readonly int gameThread = Environment.CurrentManagedThreadId;
    bool isClosed;

    static Theatre()
    {
        // Unless it is asked first, Skia paints with what every processor can do, and takes half as long again.
        SKGraphics.Init();
        SystemFonts.Forgo();
    }

    /// <summary>Opens the theatre on the calling thread, which is the game thread from now on.</summary>
    public Theatre(TheatreOptions options)
    {
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
        Options = options;
        current.Value = this;
        Time = new Timekeeper(options);
        Tasks = new TaskDesk(options.LockStep);
        SynchronizationContext.SetSynchronizationContext(Tasks);
        On(FrameStage.Tasks, Tasks.Deliver);
        Scribe = new Scribe(options.StateFolder);
        Depot = new Depot(Folders.Downloads);
        Life = new Lifecycle(this);
        Director = new Director(this);
    }

    /// <summary>The last word: after the scenes have ended and what was kept is closed. Saves still reach the disk.</summary>
    internal event Action? Closing;

    /// <summary>The theatre of this thread; workers inherit it from whoever started them.</summary>
    public static Theatre Current => current.Value ?? throw new InvalidOperationException("No theatre is open.");

    public TheatreOptions Options { get; }

    public bool IsGameThread => Environment.CurrentManagedThreadId == gameThread;

    /// <summary>What the game thread took for the last step.</summary>
    public TimeSpan LastStep { get; private set; }

    /// <summary>How many calls the picture composed last came to.</summary>
    public int DrawCalls { get; internal set; }

    /// <summary>Somebody called <see cref="Quit"/>: the window closes after this frame.</summary>
    public bool IsQuitting { get; private set; }

    internal static Theatre? CurrentOrNone => current.Value;
    internal Logbook Logbook { get; } = new();
    internal Timekeeper Time { get; }
    internal TaskDesk Tasks { get; }
    internal Scribe Scribe { get; }
    internal Depot Depot { get; }
    internal Lifecycle Life { get; }
    internal Director Director { get; }

    /// <summary>
    /// The theatre's only <typeparamref name="T"/>, made at the first call and disposed of at the end. This is
    /// where a static class keeps what changes. Game thread only, but see <see cref="Workers.RunWith"/>.
    /// </summary>
    public static T Keep<T>()
        where T : class, new()
    {
        if (lent != null)
            return Borrowed<T>(lent);
        var theatre = Current;
        if (theatre.kept.TryGetValue(typeof(T), out var known))
            return (T)known;
        var made = new T();
        theatre.kept.Add(typeof(T), made);
        if (made is IDisposable disposable)
            theatre.toClose.Add(disposable);
        return made;
    }

    /// <summary>Has something done at this stage of every frame, for as long as the theatre is open.</summary>
    public void On(FrameStage stage, Action duty) => duties[(int)stage] = [.. duties[(int)stage], duty];

    /// <summary>Plays one sixtieth of a second. Drawing is up to whoever shows it.</summary>
    public void Step()
    {
        var began = Stopwatch.GetTimestamp();
        Time.Advance();
        Run(FrameStage.Input, FrameStage.Scenes);
        while (Time.TakeFixedStep())
            Run(FrameStage.FixedStep, FrameStage.Contacts);
        Run(FrameStage.Bodies, FrameStage.Sweep);
        LastStep = Stopwatch.GetElapsedTime(began);
    }

    public void Quit() => IsQuitting = true;

    /// <summary>Ends every scene as if it were unloaded, then closes what was kept, the newest first.</summary>
    public void Dispose()
    {
        if (isClosed)
            return;
        isClosed = true;
        // Whoever closes it may not be the one who opened it, as with a test's fixture.
        current.Value = this;
        Director.Close();
        for (var i = toClose.Count - 1; i >= 0; i--)
            Guard.Run(toClose[i].Dispose);
        Guard.Raise(Closing);
        Scribe.Close();
        SynchronizationContext.SetSynchronizationContext(contextBefore);
        current.Value = theatreBefore;
    }

    internal static T Lend<T>(object[] things, Func<T> work)
    {
        lent = things;
        try
        {
            return work();
        }
        finally
        {
            lent = null;
        }
    }

    static T Borrowed<T>(object[] things)
    {
        foreach (var thing in things)
            if (thing is T wanted)
                return wanted;
        throw new InvalidOperationException($"No {typeof(T)} was lent to this worker.");
    }

    void Run(FrameStage first, FrameStage last)
    {
        for (var stage = first; stage <= last; stage++)
            foreach (var duty in duties[(int)stage])
                Guard.Run(duty);
    }
}
