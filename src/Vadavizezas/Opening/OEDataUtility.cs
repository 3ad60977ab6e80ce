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

    /// <summary>Notes the level at which the child plays it.</summary>
    public static void Initialize() => Change(progress => progress.bucket = DataSystem.GetBucket());

    public static void SetCheckpoint(OpeningExperienceEventType checkpoint) =>
        Change(progress => progress.checkPoint = (int)checkpoint);

    public static string GetNextSceneToPlayInOpeningExperience() =>
        OpeningExperienceSaveData.GetInstance().checkPoint switch
        {
            0 => OE_FRONTDOOR,
            1 => OE_FIRSTTIMEINHOMEROOM,
            <= 8 => OE_MISSIONAREA_1,
            41 or 42 => OE_HOMEROOMWRAPUP,
            _ => OE_MISSIONAREA_2,
        };

    static void Change(Action<OpeningExperienceSaveData> change)
    {
        var progress = OpeningExperienceSaveData.GetInstance();
        change(progress);
        VadavizezasProgressionDataUtility.Save(progress);
    }
}
