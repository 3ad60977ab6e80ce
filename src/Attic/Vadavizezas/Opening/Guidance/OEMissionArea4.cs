using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Books the fourth bot's game, for a scene that is built for that bot alone.</summary>
public static class OEMissionArea4
{
    public static Story Run()
    {
        InputController.DisableInput();
        OEGameDataController.SaveGameData();
        TimelineStateMachine.Instance!.SetCurrentState(TimelineStateMachine.GameState.Game04Completed);
        yield break;
    }
}
