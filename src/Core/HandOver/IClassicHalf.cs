namespace Corvanta.ProfileToGameFlow;

/// <summary>
/// What the hand-over asks of the classic half, which lies further up. It registers itself as this module.
/// </summary>
public interface IClassicHalf
{
    /// <summary>For a child of either half, when <see cref="Constants"/> names it: loads its progression and records.</summary>
    void LoadChild(string childId, int grade);

    /// <summary>The content on the device ends below the child's level.</summary>
    bool ShouldDownloadResourceForBucketGrading();

    bool GetOXCompleted();

    /// <summary>Opens the classic opening experience where the child has left it.</summary>
    void LaunchOXScene();

    void LaunchProfileScene();

    /// <summary>Makes the game of that scene the one whose records are in use.</summary>
    void SetCurrentGameData(string sceneName);
}
