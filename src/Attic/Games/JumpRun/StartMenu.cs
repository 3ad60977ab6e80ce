namespace Corvanta.Games.Runners.JumpRun;

/// <summary>For testers: a panel in front of a run. Its toggles change nothing yet.</summary>
sealed class StartMenu(params Toggle[] toggles) : Component
{
    public IReadOnlyList<Toggle> Toggles => toggles;

    public void GoToGame() => Object.IsOn = false;
}
