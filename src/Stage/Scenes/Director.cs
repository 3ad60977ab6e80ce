using System.Diagnostics;

namespace Corvanta.Stage;

/// <summary>Knows the open scenes, and carries out their changes in the order they were asked for.</summary>
sealed class Director
{
    readonly Theatre theatre;
    readonly Roster<SceneChange> changes = new();
    readonly Dictionary<string, Routines> holders = [];
    Scene? building;
    Scene? active;
    string? lastBroken;
    int numbered = -1;

    public Director(Theatre theatre)
    {
        this.theatre = theatre;
        theatre.On(FrameStage.Scenes, CarryOutChanges);
    }

    public event Action<Scene>? Unloaded;

    public List<Action<Scene>> LoadListeners { get; } = [];

    public List<Func<string, IEnumerable<Asset>>> FurtherNeeds { get; } = [];

    public List<Scene> Open { get; } = [];

    /// <summary>The home of objects that outlive scenes, and of those made before the first one.</summary>
    public Scene Survivors { get; } = new("Backstage") { IsLoaded = true };

    public Scene Active
    {
        get => active ?? Open.FirstOrDefault() ?? Survivors;
        set => active = value;
    }

    /// <summary>A scene is on its way that nobody holds back.</summary>
    public bool IsOpeningAnother
    {
        get
        {
            foreach (var change in changes)
                if (change is SceneLoad { IsOver: false, IsHeld: false })
                    return true;
            return false;
        }
    }

    /// <summary>Where a new object without a parent goes.</summary>
    public Scene Receiving => building ?? Active;

    public IEnumerable<StageObject> AllRoots => Open.Append(Survivors).SelectMany(scene => scene.RootList);

    /// <summary>Changes whenever an object or a component comes, goes or gets another place in the hierarchy.</summary>
    public int Arrangement { get; private set; }

    public void Rearranged() => Arrangement++;

    public void Renumber()
    {
        if (numbered == Arrangement)
            return;
        numbered = Arrangement;
        var next = 0;
        foreach (var root in AllRoots)
            root.Number(ref next);
    }

    public T Add<T>(T change)
        where T : SceneChange
    {
        changes.Add(change);
        return change;
    }

    public Routines HolderOf(string sceneName) =>
        holders.TryGetValue(sceneName, out var holder) ? holder : holders[sceneName] = new Routines(sceneName);

    public Scene CreateEmpty(string name)
    {
        var scene = new Scene(name) { IsLoaded = true };
        Open.Add(scene);
        return scene;
    }

    /// <summary>Builds a scene in which no hook has run yet. If that fails, nothing of it stays.</summary>
    public Scene Build(string name, Storyboard storyboard, Asset[] assets, Stopwatch waiting)
    {
        var scene = building = new Scene(name)
        {
            Assets = assets,
            Storyboard = storyboard,
            Waiting = waiting,
        };
        try
        {
            new StageObject(name).Add(storyboard).CastCommon();
            storyboard.Cast();
            return scene;
        }
        catch
        {
            Strike(scene);
            throw;
        }
        finally
        {
            building = null;
        }
    }

    /// <summary>Raises the curtain on a built scene: creation hooks, then the notice.</summary>
    public void Raise(Scene scene)
    {
        var outsiders = LoadListeners.ToArray();
        scene.IsLoaded = true;
        Open.Add(scene);
        Rearranged();
        var roots = scene.RootList.ToList();
        roots.ForEach(root => root.MarkActivity());
        roots.ForEach(root => root.ReportWiring());
        roots.ForEach(root => root.CallDueHooks());
        foreach (var listener in LoadListeners.OrderBy(outsiders.Contains).ToArray())
            if (LoadListeners.Contains(listener))
                Guard.Run(listener, scene, listener.Target as Component);
    }

    public void End(Scene scene)
    {
        Strike(scene);
        scene.IsLoaded = false;
        Open.Remove(scene);
        if (active == scene)
            active = null;
        if (holders.TryGetValue(scene.Name, out var holder))
            holder.StopAll();
        Guard.Raise(Unloaded, scene);
    }

    public void ClearStage()
    {
        foreach (var change in changes)
            if (change is SceneLoad { IsHeld: true } held)
                held.Drop();
        Open.ToList().ForEach(End);
    }

    /// <summary>A broken scene must not leave the child before an empty stage: the one before it comes back.</summary>
    public void Retreat(string from, string to)
    {
        var isSound = to != from && to != lastBroken && theatre.Options.Repertoire.Contains(to);
        lastBroken = from;
        if (Open.Count == 0 && isSound && !IsOpeningAnother)
            Scenes.Load(to);
    }

    public void Close()
    {
        foreach (var change in changes)
            (change as SceneLoad)?.Drop();
        ClearStage();
        Strike(Survivors);
    }

    void CarryOutChanges()
    {
        foreach (var change in changes)
        {
            if (!change.IsOver)
                change.Proceed(this);
            if (change.IsOver)
                changes.Remove(change);
        }
    }

    void Strike(Scene scene)
    {
        // Last hooks may make further objects; those go too.
        while (scene.RootList.Count > 0)
        {
            foreach (var root in scene.Roots)
                if (root.Scene == scene)
                    root.Destroy();
            theatre.Life.Sweep();
        }
        foreach (var asset in scene.Assets)
            asset.Release();
    }
}
