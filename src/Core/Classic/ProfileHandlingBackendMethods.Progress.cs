using Corvanta.ProfileToGameFlow;
using Corvanta.ServerSystem;

namespace Corvanta.Core;

// How far the children have come.
public sealed partial class ProfileHandlingBackendMethods
{
    /// <summary>The child has risen to this grade. A silent server hears of it later.</summary>
    public static async Task UpdateCurrentLevelDataForChildProfile(string profId, int currentLevel)
    {
        Constants.CURRENT_LEVEL = currentLevel;
        await ChildProgress.Raise(profId, nameof(ChildProfileData.level), currentLevel);
        await ProfileSystem.EditChildProfile(
            new CorvantaEditChildProfileRequest { profID = profId, CurrentGrade = currentLevel }
        );
        await UpdateStemGameLevelDataForChildProfile(profId);
    }

    /// <summary>Sends what the <see cref="StemGameTable"/> says of the child.</summary>
    public static Task UpdateStemGameLevelDataForChildProfile(string profId) =>
        PostInSession(
            ServerAPI.UpdateStemGameLevelData,
            ("profID", profId),
            ("StemGameData", StemGameTable.Children[profId].ToJsonString().Replace('"', ' '))
        );
}
