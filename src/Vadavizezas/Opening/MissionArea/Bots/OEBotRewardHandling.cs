using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Dovodizudud.BotReward;

/// <summary>
/// Remembers which game each of a new child's bots has offered and what became of it, and dresses the bots whose game was
/// won. All of the opening experience is one visit in that record.
/// </summary>
/// <param name="bots">In the order in which they offer their games.</param>
public sealed class OEBotRewardHandling(BotRewardCostumeController costumes, IReadOnlyList<StageObject> bots)
    : Component
{
    /// <summary>None before the first game.</summary>
    public static List<GameSelectedRejectedStatus> GetAllTheGamesPlayedInThisMissionArea() =>
        SessionGamePlayedData.GetInstance().GetCurrentMissionAreaGameData()?.MissionAreaGameListData ?? [];

    /// <summary>The game by which this bot, counted from 0, has won its costume.</summary>
    public static string? GameWonBy(int bot) =>
        GetAllTheGamesPlayedInThisMissionArea().ElementAtOrDefault(bot) is { IsSelectedGameCompleted: true } won
            ? won.GameSelected
            : null;

    public static void AddCurrentMissionAreaData(int missionArea, int curriculumIndex) =>
        Change(record =>
        {
            record.CurrentSession = 0;
            record.AddNewMissionAreaDataObj(
                new()
                {
                    MissionArea = missionArea,
                    CurriculumIndex = curriculumIndex,
                    CurrentGame = -1,
                }
            );
        });

    /// <summary>A game that is chosen again after a break keeps its entry.</summary>
    public static void AddCurrentSelectedGameForCurrentMissionAreaData(string game)
    {
        if (!GetAllTheGamesPlayedInThisMissionArea().Exists(played => played.GameSelected == game))
            Change(record => record.AddCurrentGameIntoCurrentMissionAreaGameData(new() { GameSelected = game }));
    }

    /// <summary>The playing child has played this game last, and to its end.</summary>
    public static bool CheckIfLastGameWasCompleted(string? game) =>
        OpeningExperienceSaveData.CheckIfLastGameWasCompleted()
        && OEGameDataController.GetDataHandler().GetAnalyticsData().GetAllData()!.SessionData.Game == game;

    /// <summary>As a game ends: its costume must outlast a pulled plug.</summary>
    public static void NoteResult()
    {
        if (GetAllTheGamesPlayedInThisMissionArea() is [.., var last] && CheckIfLastGameWasCompleted(last.GameSelected))
            Change(record =>
                record.GetCurrentMissionAreaGameData()!.MissionAreaGameListData[^1].IsSelectedGameCompleted = true
            );
    }

    /// <summary>This bot has got all that its game gives, be it only a place in the pouch.</summary>
    public static void NoteCollection(int bot)
    {
        if (bot < GetAllTheGamesPlayedInThisMissionArea().Count)
            Change(record =>
                record.GetCurrentMissionAreaGameData()!.MissionAreaGameListData[bot].IsBotCollectionDone = true
            );
    }

    /// <summary>Dresses all whose game was won and who are in the pouch.</summary>
    public void ShowAlreadyCollectedBotsInPouch()
    {
        foreach (var (bot, played) in bots.Zip(GetAllTheGamesPlayedInThisMissionArea()))
            if (played is { IsBotCollectionDone: true, IsSelectedGameCompleted: true })
                costumes.SetBot(bot).TransformBot(played.GameSelected);
    }

    static void Change(Action<SessionGamePlayedData> change)
    {
        var record = SessionGamePlayedData.GetInstance();
        change(record);
        VadavizezasProgressionDataUtility.Save(record);
    }
}
