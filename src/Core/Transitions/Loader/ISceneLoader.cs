namespace Corvanta.Core;

/// <summary>Covers the screen, replaces the open scenes by another, and uncovers it.</summary>
public interface ISceneLoader
{
    event Action? Transitioning;

    /// <summary>The screen is covered.</summary>
    event Action<string>? SceneLoading;

    /// <summary>The load has ended, well or not, and the screen is still covered.</summary>
    event Action<string>? SceneLoaded;

    event Action? Transitioned;

    bool IsInTransition { get; }

    /// <summary>There is no queue: a second one starts at once.</summary>
    Task LoadSceneWithTransition(string sceneName, ITransitionStrategy transition);
}
