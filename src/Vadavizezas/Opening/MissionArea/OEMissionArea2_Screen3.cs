using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Books the game that has just been played, and lets the child find the next bot by a tap of its own.</summary>
public class OEMissionArea2_Screen3(
    OEFreeExplorationController freeExplorationController,
    OEMissionAreaBotTransitionController transition
) : Component
{
    public Story Run()
    {
        OEGameDataController.SaveGameData();
        yield return Wait.For(RunWithoutBotCollection());
    }

    public Story RunWithoutBotCollection()
    {
        var bot = new FreeExplorationBot
        {
            index = OpeningExperienceSaveData.GetInstance().BotsCollected.Count,
            gameObject = transition.Bot,
        };
        yield return Wait.For(freeExplorationController.Run([bot], OnBotTapped));
    }

    // Also while it still gives itself away: a quick child need not wait until the bot counts as tapped.
    void OnBotTapped(FreeExplorationBot bot)
    {
        var machine = TimelineStateMachine.Instance!;
        var (turn, step) = TimelineStateMachine.TurnAt(machine.currentState);
        if (step > TimelineStateMachine.BotStep.Tappable)
            return;
        freeExplorationController.Stop();
        machine.SetCurrentState(TimelineStateMachine.StateOf(turn, TimelineStateMachine.BotStep.Tapped));
    }
}
