using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>
/// The scene needs a new child whose way leads there now. Opened by itself, it gets one who has just come to this
/// checkpoint, and has won every game before it.
/// </summary>
public sealed class NeedsNewcomerAttribute(OpeningExperienceEventType checkpoint) : NeedsEntryAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        if (
            OpeningExperienceSaveData.GetInstance().IsInOpeningExperience()
            && OEDataUtility.GetNextSceneToPlayInOpeningExperience() == sceneName
        )
            return;
        OEDataUtility.SetupSaveData(checkpoint);
        WinGamesBefore(checkpoint);
    }

    /// <summary>A bot that is still on its way into the pouch has won its costume, but does not wear it yet.</summary>
    public static void WinGamesBefore(OpeningExperienceEventType checkpoint)
    {
        var record = new SessionGamePlayedData();
        record.AddNewMissionAreaDataObj(new() { CurrentGame = -1 });
        foreach (var (bot, row) in OEGameDataController.GameData.Take(OpeningExperienceSaveData.Bots).Index())
            if (checkpoint >= OEDataUtility.CollectionOf(bot) - 1)
                record.AddCurrentGameIntoCurrentMissionAreaGameData(
                    new()
                    {
                        GameSelected = row.Game,
                        IsSelectedGameCompleted = true,
                        IsBotCollectionDone = checkpoint > OEDataUtility.CollectionOf(bot),
                    }
                );
        VadavizezasProgressionDataUtility.Save(record);
    }
}
