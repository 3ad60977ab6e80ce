namespace Corvanta.Games.Runners.JumpRun;

/// <summary>For testers: where it is put on the stage, the run waits for it. Its toggles change nothing yet.</summary>
sealed class StartMenu(params Toggle[] toggles) : Component
{
    public IReadOnlyList<Toggle> Toggles => toggles;

    public void GoToGame() => Object.IsOn = false;
}
