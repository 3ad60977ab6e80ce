using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud;

/// <summary>How far a new child has come in the opening experience.</summary>
public sealed class OpeningExperienceSaveData : VadavizezasProgressionBase
{
    public int bucket = 1;

    /// <summary>The number of an <see cref="OpeningExperienceEventType"/>.</summary>
    public int checkPoint;

    public bool ForceSetOpeningExperience;
    public List<int> BotsCollected = [];
    public List<int> GamesCompleted = [];
    public int LastPickedGame = -1;
    public int LastSelectedBot = -1;
    public bool WasLastGameCompleted;

    public static OpeningExperienceSaveData GetInstance() =>
        VadavizezasProgressionDataUtility.Load<OpeningExperienceSaveData>();

    public static bool CheckIfLastGameWasCompleted() =>
        DataHandler.Instance.GetAnalyticsData().GetAllData() is { SessionData.Game.Length: > 0, GameCompletion: > 0 };

    public bool IsInOpeningExperience() => checkPoint < (int)OpeningExperienceEventType.OpeningExperienceComplete;
}
