namespace Corvanta.Zadarid;

/// <summary>Back to the world in which a child was when the story called.</summary>
public static class PreviousWorldSceneLoader
{
    /// <summary>A child who came from its profile has no world yet.</summary>
    public static string SceneName =>
        Rewards.Stories.IsFirstZoreStoryComingFromMapRoom
            ? ProfileSceneSelector.HQ
            : $"World{GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD]}";

    /// <summary>Behind a cover that is closed.</summary>
    public static void BackToPreviousWorld() => Intermission.GoOnTo(SceneName);
}
