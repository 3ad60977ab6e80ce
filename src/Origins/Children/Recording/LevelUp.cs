using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.Schema;
using Zadarid.GameData.WorldData;

namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Gives what a level has earned, before any of it is shown: a child who leaves meanwhile keeps it.</summary>
public static class LevelUp
{
    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    public static void ProcessRewards(IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards)
            switch (reward.Name)
            {
                case nameof(Reward.GradeUpgrade):
                    DataSystem.GradeUpWithLevel();
                    break;
                case nameof(Reward.RevoVer):
                    Rewards.ShouldTriggerRevoVer = true;
                    break;
                case nameof(Reward.Story):
                    Rewards.Stories.SetNextStoryLevel(reward.Level);
                    Report("comics");
                    break;
                case nameof(Reward.Pet):
                    BunnyList.SetBunnyToCatchForLevel(reward.Level);
                    Report("pets");
                    break;
                case nameof(Reward.Location):
                    OpenPlaces(reward.Level);
                    Report("new world");
                    break;
                default:
                    Log.Warning($"Nobody knows how to give {reward}.");
                    break;
            }
    }

    static void OpenPlaces(int level)
    {
        if (!Rewards.Locations.TrySetLocationRewardLevel(level))
            return;
        var world = Records.GetGameData<WorldData>();
        world.IsNewLocationUnlocked = true;
        Records.Save(world);
    }

    static void Report(string reward) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesProgressionLevel?.Invoke(reward, true);
}
