using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.MissionArea;

namespace Corvanta.Vadavizeza;

// Where a game that is covered leads.
public sealed partial class BackButton
{
    /// <summary>A setting: 1 while the game was launched from the testers' screen.</summary>
    public const string QAKey = "QA";

    /// <summary>A setting: 1 while the game was launched from the testers' list of the opening experience.</summary>
    public const string OpeningQAKey = "OpeningExperienceQA";

    [Operation]
    public static void JumpToPreviousScene(string sceneName) => Bundles.SceneManager.LoadScene(sceneName);

    [Operation]
    public static void PreloadNextScene() =>
        OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.PreloadMissionArea));

    [Operation]
    public static void PreloadNextSceneForSkippedGame() =>
        OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.PreloadMissionAreaForSkippedGame));

    [Operation]
    public static void LoadOEMissionArea() =>
        OpenAlone(
            OEDataUtility.GetNextSceneToPlayInOpeningExperience(),
            unless: OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.LoadMissionArea))
        );

    static void LoadMissionArea() =>
        OpenAlone("MissionArea", unless: MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.LoadMissionArea)));

    static void ReturnFromGame()
    {
        if (TakeFlag(OpeningQAKey))
            JumpToPreviousScene("OpeningExperienceGames");
        else if (TakeFlag(QAKey))
            Scenes.Load("QAScreen");
        else if (!IsInOpeningExperience)
            LoadMissionArea();
        else if (OpeningExperienceSaveData.CheckIfLastGameWasCompleted())
            LoadOEMissionArea();
        else
            OriginsTransitions.BeginTransitionToProfileSelection();
        if (!IsAutomating)
            Clock.Scale = 1;
    }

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
