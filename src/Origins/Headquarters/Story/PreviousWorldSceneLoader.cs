namespace Corvanta.Zadarid;

/// <summary>Back to the world in which a child was when the story called.</summary>
public static class PreviousWorldSceneLoader
{
    /// <summary>Behind a cover that is closed. A child who came from its profile has no world yet.</summary>
    public static void BackToPreviousWorld() =>
        Intermission.GoOnTo(
            Rewards.Stories.IsFirstZoreStoryComingFromMapRoom
                ? ProfileSceneSelector.HQ
                : $"World{GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD]}"
        );
}
