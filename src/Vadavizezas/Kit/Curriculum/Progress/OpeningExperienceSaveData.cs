using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud;

/// <summary>How far a new child has come in the opening experience.</summary>
public sealed class OpeningExperienceSaveData : VadavizezasProgressionBase
{
    /// <summary>So many are found, and so many games played.</summary>
    public const int Bots = 6;

    public int bucket = 1;

    /// <summary>The number of an <see cref="OpeningExperienceEventType"/>.</summary>
    public int checkPoint;

    public bool ForceSetOpeningExperience;

    /// <summary>On which the child came through the front door; none before that.</summary>
    public DateTime? FirstDay;

    /// <summary>By their indices, from 0.</summary>
    public List<int> BotsCollected = [];

    /// <summary>By their numbers in the table of opening games, from 1.</summary>
    public List<int> GamesCompleted = [];

    /// <summary>The game and the bot that are on their way into the two lists; -1 for none.</summary>
    public int LastPickedGame = -1;

    /// <inheritdoc cref="LastPickedGame"/>
    public int LastSelectedBot = -1;

    /// <summary>That game has been played.</summary>
    public bool WasLastGameCompleted;

    public static OpeningExperienceSaveData GetInstance()
    {
        var progress = VadavizezasProgressionDataUtility.Load<OpeningExperienceSaveData>();
        // From a damaged file it could be any number.
        progress.checkPoint = Math.Max(0, progress.checkPoint);
        return progress;
    }

    /// <summary>By this child: a brother's or sister's game does not count.</summary>
    public static bool CheckIfLastGameWasCompleted() =>
        DataHandler.Instance.GetAnalyticsData().GetAllData()
            is { SessionData: { Game.Length: > 0 } session, GameCompletion: > 0 }
        && session.ProfileId == DataSystem.ChildId;

    public bool IsInOpeningExperience() => checkPoint < (int)OpeningExperienceEventType.OpeningExperienceComplete;

    /// <summary>It goes on until all its bots are at home, however long that takes.</summary>
    public bool IsOnFirstDay() => FirstDay is not { } day || day.Date >= Clock.Now.Date;

    public bool IsInOEMissionArea() =>
        checkPoint
            is >= (int)OpeningExperienceEventType.MissionAreaIntro
                and <= (int)OpeningExperienceEventType.Bot5CollectionSequence;

    /// <summary>Notes whether the last game was completed, without saving, and answers whether it was the last of all.</summary>
    public bool WasFinalGameCompleted() =>
        (WasLastGameCompleted = CheckIfLastGameWasCompleted()) && GamesCompleted.Count >= Bots - 1;
}
