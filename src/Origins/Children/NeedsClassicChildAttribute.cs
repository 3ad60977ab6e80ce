namespace Corvanta.OriginDataSystem;

/// <summary>
/// The scene belongs to the classic half: opened by itself, it finds a child, the child's records and, if it is a game,
/// its own record as the current one.
/// </summary>
public class NeedsClassicChildAttribute : PreparationAttribute
{
    /// <summary>For what leads up to the story of the levels, and begins it.</summary>
    public bool IsBeforeStory { get; set; }

    public override async Task Prepare(string sceneName)
    {
        await new NeedsHandOverAttribute().Prepare(sceneName);
        if (ProfileToGameFlow.ProfileToGameFlow.ClassicHalf == null)
            ClassicHalf.TakeInChild(DataSystem.ChildID, DataSystem.CurrentGrade);
        if (!IsBeforeStory && !Progression.IsStarted)
            Progression.SetStarted();
        if (DataSystemUtility.GetGamesList().Any(game => game.Name == sceneName))
            DataSystem.SetCurrentGameData(Constants.CURRENT_GAME_SCENE = sceneName);
    }
}
