namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>
/// Lets a mission area sleep beside a room or a game that is still being shown, and wakes it one thing a frame behind a
/// closed cover.
/// </summary>
/// <param name="sleepers">Switched off, in the order in which they wake.</param>
public sealed class SceneActivator(PaperCover fadeScreen, IReadOnlyList<StageObject> sleepers) : Component
{
    /// <summary>The child is here: the area that sleeps beside this scene wakes.</summary>
    public static event Action? ActivateScene
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>It wakes before all others.</summary>
    public StageObject? FirstObjectToActivate { get; init; }

    /// <summary>It wakes last, and begins the story.</summary>
    public StageObject? InitializeObject { get; init; }

    [Operation]
    public void ActivateAll()
    {
        fadeScreen.TakeOver();
        StartRoutine(Activate());
    }

    protected override void OnEnabled() => ActivateScene += ActivateAll;

    protected override void OnFirstFrame()
    {
        if (Scenes.All.Count == 1)
            ActivateAll();
    }

    protected override void OnDisabled() => ActivateScene -= ActivateAll;

    Story Activate()
    {
        FirstObjectToActivate?.IsOn = true;
        foreach (var sleeper in sleepers.Where(sleeper => sleeper != InitializeObject))
        {
            sleeper.IsOn = true;
            yield return Wait.Frame;
        }
        InitializeObject?.IsOn = true;
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
