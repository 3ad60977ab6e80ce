namespace Corvanta.Stage;

public enum LoadMode
{
    /// <summary>Ends all open scenes, and drops held loads, before the new one is built.</summary>
    Single,

    /// <summary>Opens beside the others.</summary>
    Additive,
}

/// <summary>Opens and closes scenes. Changes happen at the start of a frame, never inside the call that asks.</summary>
public static class Scenes
{
    /// <summary>After all creation hooks and before any first-frame hook. Listeners inside the scene hear it first.</summary>
    public static event Action<Scene> Loaded
    {
        add => Director.LoadListeners.Add(value);
        remove => Director.LoadListeners.Remove(value);
    }

    /// <summary>After the scene's objects are gone.</summary>
    public static event Action<Scene> Unloaded
    {
        add => Director.Unloaded += value;
        remove => Director.Unloaded -= value;
    }

    /// <summary>Asked with a scene's name as its load begins: what it needs this time, beyond what its storyboard names.</summary>
    public static event Func<string, IEnumerable<Asset>> FurtherNeeds
    {
        add => Director.FurtherNeeds.Add(value);
        remove => Director.FurtherNeeds.Remove(value);
    }

    /// <summary>Where new objects without a parent go.</summary>
    public static Scene Active
    {
        get => Director.Active;
        set => Director.Active = value.IsLoaded ? value : throw new ArgumentException($"{value} is not loaded.");
    }

    /// <summary>The open scenes, oldest first.</summary>
    public static IReadOnlyList<Scene> All => [.. Director.Open];

    /// <inheritdoc cref="Director.IsOpeningAnother"/>
    public static bool IsOpeningAnother => Director.IsOpeningAnother;

    static Director Director => Theatre.Current.Director;

    /// <summary>The oldest open scene of this name.</summary>
    public static Scene? Named(string name) => Director.Open.Find(scene => scene.Name == name);

    public static bool IsLoaded(string name) => Named(name) != null;

    /// <summary>What a scene's storyboard names, for whoever gets it ready long before it opens. Empty if there is none.</summary>
    public static IReadOnlyList<Asset> NeedsOf(string name) =>
        Theatre.Current.Options.Repertoire is var known && known.Contains(name) ? known.Begin(name).AllNeeds : [];

    /// <summary>Before a scene is opened by itself: carries out its <see cref="PreparationAttribute"/>, if it has one.</summary>
    public static Task Prepare(string name) =>
        Theatre.Current.Options.Repertoire.PreparationOf(name)?.Prepare(name) ?? Task.CompletedTask;

    /// <summary>Opens a scene in the next frame, which stands still until its needs are loaded.</summary>
    public static SceneLoad Load(string name, LoadMode mode = LoadMode.Single) =>
        Director.Add(new SceneLoad(name, mode) { IsUrgent = true });

    /// <summary>
    /// Loads a scene's needs while the show goes on, then opens it. With <paramref name="hold"/> nothing of it exists
    /// until <see cref="SceneLoad.Activate"/>.
    /// </summary>
    public static SceneLoad LoadInBackground(string name, LoadMode mode = LoadMode.Single, bool hold = false) =>
        Director.Add(new SceneLoad(name, mode) { IsHeld = hold });

    /// <summary>Closes a scene. The last one cannot be closed: that fails.</summary>
    public static SceneChange Unload(Scene scene) => Director.Add(new SceneUnload(scene.Name, scene));

    /// <inheritdoc cref="Unload(Scene)"/>
    public static SceneChange Unload(string name) => Director.Add(new SceneUnload(name, Named(name)));

    /// <summary>Opens a scene with nothing in it, at once and without notice.</summary>
    public static Scene CreateEmpty(string name) => Director.CreateEmpty(name);

    /// <summary>Routines that outlive their owners: they stop when a scene of this name is unloaded.</summary>
    public static Routines HolderOf(string sceneName) => Director.HolderOf(sceneName);
}
