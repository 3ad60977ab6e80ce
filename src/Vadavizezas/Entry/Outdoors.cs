using Corvanta.Dovodizudud;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.MissionArea;

namespace Corvanta.Vadavizeza;

/// <inheritdoc />
sealed class Outdoors : IOutdoors
{
    [BuiltIn]
    public static IOutdoors Instance { get; } = new Outdoors();

    public void ComeAlong(Scene game) => InvitingBot.ComeAlong(game);

    public void PreloadMissionArea() => MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.PreloadMissionArea));

    public void PreloadNextScene() =>
        OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.PreloadMissionArea));

    public void PreloadNextSceneForSkippedGame() =>
        OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.PreloadMissionAreaForSkippedGame));

    public void LoadOEMissionArea() =>
        OpenAlone(
            OEDataUtility.GetNextSceneToPlayInOpeningExperience(),
            unless: OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.LoadMissionArea))
        );

    public void ReturnFromGame()
    {
        if (TakeFlag(BackButton.OpeningQAKey))
            BackButton.JumpToPreviousScene("OpeningExperienceGames");
        else if (TakeFlag(BackButton.QAKey))
            Scenes.Load("QAScreen");
        else if (!OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
            LoadMissionArea();
        else if (OpeningExperienceSaveData.CheckIfLastGameWasCompleted())
            LoadOEMissionArea();
        else
            OriginsTransitions.BeginTransitionToProfileSelection();
        if (!WayOut.IsAutomating)
            Clock.Scale = 1;
    }

    static void LoadMissionArea() =>
        OpenAlone("MissionArea", unless: MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.LoadMissionArea)));

    static bool TakeFlag(string key)
    {
        if (Settings.GetInt(key) != 1)
            return false;
        Settings.SetInt(key, 0);
        return true;
    }

    // Nobody listens if the game was opened by itself; then the room is opened by itself too.
    static void OpenAlone(string room, bool unless)
    {
        if (!unless)
            Open().Forget();

        async Task Open()
        {
            await Scenes.Prepare(room);
            Intermission.GoOnTo(room);
        }
    }
}
