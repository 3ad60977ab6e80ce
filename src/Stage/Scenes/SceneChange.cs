namespace Corvanta.Stage;

/// <summary>A scene on its way in or out. It always ends: done, or failed with a reason.</summary>
public abstract class SceneChange : Beat
{
    bool ended;

    private protected SceneChange(string sceneName) => SceneName = sceneName;

    /// <summary>Raised once, also on failure.</summary>
    public event Action? Ended;

    public string SceneName { get; }

    /// <summary>Why it failed.</summary>
    public string? Error { get; private set; }

    public bool Failed => Error != null;

    public sealed override bool IsOver => ended;

    /// <summary>From 0 to 1.</summary>
    public virtual float Progress => ended ? 1 : 0;

    /// <summary>Carries the change out if it can be by now.</summary>
    internal abstract void Proceed(Director director);

    private protected void End(string? error = null)
    {
        (ended, Error) = (true, error);
        Guard.Raise(Ended);
        Ended = null;
    }
}

sealed class SceneUnload(string name, Scene? scene) : SceneChange(name)
{
    internal override void Proceed(Director director)
    {
        var refusal =
            scene is not { IsLoaded: true } ? "it is not loaded"
            : director.Open.Count == 1 ? "it is the last one"
            : null;
        if (refusal == null)
        {
            director.End(scene!);
            End();
            return;
        }
        var error = $"The scene \"{SceneName}\" cannot be unloaded: {refusal}.";
        Log.Warning(error);
        End(error);
    }
}
