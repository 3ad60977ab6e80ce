using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.OriginDataSystem;

/// <summary>Makes the selected child the one whose records the classic half uses.</summary>
public static class ClassicChild
{
    public static void Load(string childId, int grade)
    {
        ProgressionSystemSessionHandler.LoadProfileData();
        DataSystem.InitDataObjects();
        DataSystem.InitializeProfile(childId, grade);
    }
}

/// <summary>
/// The scene belongs to the classic half: opened by itself, it finds a child, its records, and its own game as the
/// current one.
/// </summary>
public sealed class NeedsClassicChildAttribute : NeedsHandOverAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        if (ProfileToGameFlow.ProfileToGameFlow.ClassicHalf == null)
            ClassicChild.Load(DataSystem.ChildID, DataSystem.CurrentGrade);
        if (Data.GameScenes.Contains(sceneName))
            DataSystem.SetCurrentGameData(Constants.CURRENT_GAME_SCENE = sceneName);
    }
}
