/*
 * Stores for each child, in Settings, a grade ahead of the current one, and later answers whether
 * the current grade is that one.
 */
using DataSystem = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.MapRoom;

/// <summary>Draws the grade at which the talking robot joins the map room next.</summary>
public static class VedudDraw
{
    const int noOfLevelWithInVedudCanLaunchOnce = 5;
    const int levelLimitationWhereVedudCantLaunchWithinNoOfLevels = 1;

    static string GradeKey => $"VedudLaunchGrade_{DataSystem.ChildID}";

    public static void SetRandomConditionForLaunchingVedud()
    {
        // The bounds come to 1 and 5 - 1 = 4, so the stored grade lies ahead: from grade 6, an
        // offset of 2 stores 8.
        var later = Chance.Range(
            levelLimitationWhereVedudCantLaunchWithinNoOfLevels,
            noOfLevelWithInVedudCanLaunchOnce - levelLimitationWhereVedudCantLaunchWithinNoOfLevels
        );
        Settings.SetInt(GradeKey, DataSystem.CurrentGrade + later);
        Settings.SetInt($"VedudValueSettingDone_{DataSystem.ChildID}", 1);
    }

    /// <summary>
    /// Only an exact match counts; before any draw the fallback is grade 1.
    /// </summary>
    public static bool CheckVedudLaunchCondition() => Settings.GetInt(GradeKey, 1) == DataSystem.CurrentGrade;
}
