using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.Schema;
using Zadarid.GameData.WorldData;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// Shows new points in front of the scene on which it stands. A level that they have completed is celebrated in the
/// scene "LostCompass", and only the way from there leads on.
/// </summary>
public sealed class ZoreCollectionEventView : Component, IZoreCollectionEventView
{
    public static Asset[] Needs => ZoreCollection.Needs;

    public void ShowPointCollectionProgress(PointCollectionResponse response, Action ended)
    {
        if (response is PointCollectionWithLevelUpResponse reached)
            PrepareNextSceneRewards(reached.LevelUpRewards);
        ZoreCollection.Begin(response.Info, response.CurrentLevelNumber, ended);
    }

    /// <summary>One of them is where the key leads: a bunny before a story, and a story before a place.</summary>
    public static void PrepareNextSceneRewards(IReadOnlyCollection<Reward> rewards)
    {
        RewardReference.Reward = null;
        foreach (
            var (name, report) in (ReadOnlySpan<(string, string)>)
                [(nameof(Reward.Pet), "pets"), (nameof(Reward.Story), "comics"), (nameof(Reward.Location), "new world")]
        )
            if (rewards.FirstOrDefault(reward => reward.Name == name) is { } reward)
            {
                if (name != nameof(Reward.Location) || HasOpenedPlaces)
                    RewardReference.Reward = reward;
                AnalyticsSystemManager.LogAnalyticsPropertiesProgressionLevel?.Invoke(report, false);
                return;
            }
    }

    static bool HasOpenedPlaces =>
        ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<WorldData>().IsNewLocationUnlocked;
}
