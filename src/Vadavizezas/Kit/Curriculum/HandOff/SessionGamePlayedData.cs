namespace Corvanta.Dovodizudud;

/// <summary>The games that were offered in each visit to a mission area. Whoever changes it saves it.</summary>
public sealed class SessionGamePlayedData : VadavizezasProgressionBase
{
    public int CurrentSession;
    public List<NoOfGamePlayedInMissionArea> MissionAreasAndTheirGames = [];

    public static SessionGamePlayedData GetInstance() =>
        VadavizezasProgressionDataUtility.Load<SessionGamePlayedData>();

    public int GetCurrentSession() => CurrentSession;

    public NoOfGamePlayedInMissionArea? GetCurrentMissionAreaGameData() =>
        MissionAreasAndTheirGames.ElementAtOrDefault(CurrentSession);

    /// <summary>Unless the current visit has its entry already.</summary>
    public void AddNewMissionAreaDataObj(NoOfGamePlayedInMissionArea visit)
    {
        if (MissionAreasAndTheirGames.Count <= CurrentSession)
            MissionAreasAndTheirGames.Add(visit);
    }

    public void AddCurrentGameIntoCurrentMissionAreaGameData(GameSelectedRejectedStatus status)
    {
        if (GetCurrentMissionAreaGameData() is not { } visit)
            return;
        visit.MissionAreaGameListData.Add(status);
        visit.CurrentGame++;
    }
}

/// <summary>One visit to a mission area.</summary>
public sealed class NoOfGamePlayedInMissionArea
{
    public int MissionArea;
    public int CurriculumIndex;
    public int CurrentGame;
    public List<GameSelectedRejectedStatus> MissionAreaGameListData = [];
}

/// <summary>What the child made of one offer.</summary>
public sealed class GameSelectedRejectedStatus
{
    public string? GameRejected;
    public string? GameSelected;
    public bool IsSelectedGameCompleted;
    public bool IsBotCollectionDone;
}
