using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Keeps the child's place in the opening experience, and knows the scene for it.</summary>
public static class OEDataUtility
{
    public const string OE_FRONTDOOR = "OE_FrontDoor";
    public const string OE_FIRSTTIMEINHOMEROOM = "OE_FirstTimeInHomeroom";
    public const string OE_MISSIONAREA_1 = "OE_MissionArea_1";
    public const string OE_MISSIONAREA_2 = "OE_MissionArea_2";
    public const string OE_HOMEROOMWRAPUP = "OE_HomeroomWrapUp";

    // From one bot's checkpoints to the next one's. The first three go by before its game is chosen.
    const int StepsOfABot = 6;
    const int Selected = 3;
    const int Completed = 4;
    const int Collection = 5;

    /// <summary>Notes the level at which the child plays it.</summary>
    public static void Initialize() => Change(progress => progress.bucket = DataSystem.GetBucket());

    public static void SetCheckpoint(OpeningExperienceEventType checkpoint) =>
        Change(progress => progress.checkPoint = (int)checkpoint);

    /// <summary>As on any later day.</summary>
    public static void EnsureOpeningExperienceIsComplete()
    {
        if (OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
            SetCheckpoint(OpeningExperienceEventType.OpeningExperienceComplete);
    }

    public static string GetNextSceneToPlayInOpeningExperience() =>
        OECheckpointController.Instance.GetSavedCheckpoint() switch
        {
            0 => OE_FRONTDOOR,
            1 => OE_FIRSTTIMEINHOMEROOM,
            <= (int)OpeningExperienceEventType.Game01Selected => OE_MISSIONAREA_1,
            41 or 42 => OE_HOMEROOMWRAPUP,
            _ => OE_MISSIONAREA_2,
        };

    /// <summary>
    /// A game has ended, completed or skipped. That it has is saved with the step it takes the child on: a child who
    /// stops here finds the bot on its way into the pouch.
    /// </summary>
    public static string GetNextSceneAfterOEGameCompletion()
    {
        Change(progress =>
        {
            progress.checkPoint++;
            progress.WasLastGameCompleted = progress.LastPickedGame >= 0;
        });
        return GetNextSceneToPlayInOpeningExperience();
    }

    /// <summary>The checkpoint at which this bot, counted from 0, jumps into the pouch.</summary>
    public static OpeningExperienceEventType CollectionOf(int bot) =>
        OpeningExperienceEventType.Bot0CollectionSequence + bot * StepsOfABot;

    /// <summary>As if everything before this checkpoint had been played.</summary>
    public static void SetupSaveData(OpeningExperienceEventType startEvent) =>
        Change(progress =>
        {
            var (bot, step) = Math.DivRem(startEvent - OpeningExperienceEventType.PouchSelection, StepsOfABot);
            progress.checkPoint = (int)startEvent;
            progress.BotsCollected = [.. Enumerable.Range(0, bot)];
            progress.GamesCompleted = [.. Enumerable.Range(1, bot)];
            (progress.LastPickedGame, progress.LastSelectedBot) = step is Selected or Completed
                ? (bot + 1, bot)
                : (-1, -1);
            progress.WasLastGameCompleted = step == Completed;
            if (step == Collection)
                AddToSaveData(progress, selectedBot: bot, completedGame: bot + 1);
        });

    /// <summary>As if this game had just been won with this bot, and all before them. It does not save.</summary>
    public static void AddToSaveData(OpeningExperienceSaveData progress, int selectedBot, int completedGame)
    {
        (progress.LastPickedGame, progress.LastSelectedBot) = (completedGame, selectedBot);
        progress.BotsCollected = [.. Enumerable.Range(0, Math.Max(0, selectedBot))];
        progress.GamesCompleted = [.. Enumerable.Range(0, Math.Max(0, completedGame + 1))];
        progress.WasLastGameCompleted = true;
    }

    public static void ResetSaveData() => VadavizezasProgressionDataUtility.Save(new OpeningExperienceSaveData());

    /// <summary>Changes the child's record and saves it.</summary>
    public static void Change(Action<OpeningExperienceSaveData> change)
    {
        var progress = OpeningExperienceSaveData.GetInstance();
        change(progress);
        if (progress.checkPoint > (int)OpeningExperienceEventType.Frontdoor)
            progress.FirstDay ??= Clock.Now;
        VadavizezasProgressionDataUtility.Save(progress);
    }
}
