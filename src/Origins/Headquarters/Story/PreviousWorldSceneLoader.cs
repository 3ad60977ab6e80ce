namespace Corvanta.Zadarid;

/// <summary>Back to where a child was when the story called: in a world, or in the headquarters.</summary>
public static class PreviousWorldSceneLoader
{
    /// <summary>A child who came from its profile has no world yet.</summary>
    public static string SceneName =>
        Rewards.Stories.IsFirstZoreStoryComingFromMapRoom || WasInHeadquarters ? ProfileSceneSelector.HQ : World;

    static string World => $"World{GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD]}";

    static bool WasInHeadquarters =>
        ModuleRegistry
            .Instance.GetModuleOrNull<ISceneHistory>()
            ?.GetHistoryStack()
            .LastOrDefault(scene => scene == ProfileSceneSelector.HQ || scene == World) == ProfileSceneSelector.HQ;

    /// <summary>Behind a cover that is closed.</summary>
    public static void BackToPreviousWorld() => Intermission.GoOnTo(SceneName);
}
