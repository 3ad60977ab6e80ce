using System.Collections.Concurrent;
using System.Diagnostics;

namespace Corvanta.Stage;

/// <summary>A scene being loaded. It is over when the scene has opened, or has failed to.</summary>
public sealed class SceneLoad : SceneChange
{
    const float Ready = 0.9f;

    static readonly AsyncLocal<SceneLoad?> served = new();

    readonly Stopwatch waiting = Stopwatch.StartNew();
    readonly LoadMode mode;
    Task preparing = Task.CompletedTask;
    Storyboard? storyboard;
    Asset[] needs = [];
    readonly ConcurrentQueue<Action> postponed = [];
    readonly bool isInLockStep = Theatre.Current.Options.LockStep;
    int needsLoaded;
    bool hasAllNeeds;
    bool opening;

    internal SceneLoad(string name, LoadMode mode)
        : base(name)
    {
        this.mode = mode;
        Prepare();
    }

    void Prepare()
    {
        try
        {
            storyboard = Theatre.Current.Options.Repertoire.Begin(SceneName);
            needs =
            [
                .. storyboard.AllNeeds.Union(Theatre.Current.Director.FurtherNeeds.SelectMany(ask => ask(SceneName))),
            ];
            preparing = needs.Length == 0 ? Task.CompletedTask : Task.Run(LoadNeeds);
        }
        catch (Exception error)
        {
            preparing = Task.FromException(error);
        }
    }

    /// <summary>For an asset that is being loaded: only a scene needs it that nobody waits for, or no longer.</summary>
    public static bool HasTime => served.Value is { IsHeld: true, IsAwaited: false } or { hasAllNeeds: true };

    /// <summary>It is held, and yet somebody waits for it.</summary>
    public bool IsAwaited { get; set; }

    /// <summary>It will not open before <see cref="Activate"/>.</summary>
    public bool IsHeld { get; internal set; }

    /// <summary>All it needs is loaded.</summary>
    public bool IsReady { get; private set; }

    /// <summary>Stops at 0.9 while the load is held.</summary>
    public override float Progress =>
        IsOver ? 1
        : IsReady ? Ready
        : Ready * needsLoaded / (needs.Length + 1);

    /// <summary>The scene, once it has opened.</summary>
    public Scene? Scene { get; private set; }

    internal bool IsUrgent { get; init; }

    /// <summary>
    /// For an asset that is being loaded: leaves work for when all else that its scene needs is there, in the order of the
    /// calls. False if nothing may come later than the scene.
    /// </summary>
    public static bool TryPostpone(Action work)
    {
        if (served.Value is not { isInLockStep: false, hasAllNeeds: false } load)
            return false;
        load.postponed.Enqueue(work);
        return true;
    }

    /// <summary>Lets a held scene open: in the next frame, if it is ready.</summary>
    public SceneLoad Activate()
    {
        IsHeld = false;
        waiting.Start();
        return this;
    }

    /// <summary>Gives up a load that has not opened yet. It counts as failed.</summary>
    public void Drop()
    {
        if (IsOver || opening)
            return;
        preparing.ContinueWith(ReleaseNeeds, TaskScheduler.Default);
        End($"The load of \"{SceneName}\" was dropped.");
    }

    /// <summary>Holds the game thread up until all it needs is loaded, but no longer than this.</summary>
    public void WaitFor(TimeSpan patience) => Task.WaitAny([preparing], patience);

    internal override void Proceed(Director director)
    {
        if (IsUrgent || Theatre.Current.Options.LockStep)
            Task.WaitAny(preparing);
        if (preparing.Exception is { } failure)
            Fail(failure.GetBaseException());
        else if (preparing.IsCompleted)
            IsReady = true;
        if (IsReady && IsHeld)
            waiting.Stop();
        else if (IsReady)
            Open(director);
    }

    void Open(Director director)
    {
        opening = true;
        var wayBack = director.Active.Name;
        if (mode == LoadMode.Single)
            director.ClearStage();
        try
        {
            Scene = director.Build(SceneName, storyboard!, needs, waiting);
        }
        catch (Exception error) when (storyboard!.MakesUpFor(error))
        {
            (opening, IsReady, needsLoaded) = (false, false, 0);
            Prepare();
            return;
        }
        catch (Exception error)
        {
            Fail(error);
            director.Retreat(from: SceneName, to: wayBack);
            return;
        }
        director.Raise(Scene);
        End();
    }

    void Fail(Exception error)
    {
        var reason = $"The scene \"{SceneName}\" cannot be opened: {error.Message}";
        Theatre.Current.Logbook.Write(new LogLine(Severity.Error, reason, null, error));
        End(reason);
    }

    void LoadNeeds()
    {
        served.Value = this;
        try
        {
            Asset.HoldAll(needs, () => Interlocked.Increment(ref needsLoaded));
        }
        finally
        {
            hasAllNeeds = true;
            Task.Run(() =>
            {
                while (postponed.TryDequeue(out var work))
                    Guard.Run(work);
            });
        }
    }

    void ReleaseNeeds(Task prepared)
    {
        if (prepared.Exception == null)
            Array.ForEach(needs, need => need.Release());
    }
}
