using Corvanta.ProfileToGameFlow;
using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>How far the children have come. Unless said otherwise, a post that fails is only logged.</summary>
public static class ChildReports
{
    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    extension(ProfileHandlingBackendMethods)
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
        public static async Task UpdateStemGameLevelDataForChildProfile(string profId)
        {
            var levels = Unquoted(StemGameTable.Children[profId].ToJsonString());
            var answer = await PostOfChild(ServerAPI.UpdateStemGameLevelData, profId, "StemGameData", levels);
            // The family's record says what the server knows.
            if (answer.Succeeded)
                Family.UserData.AllChildProfiles.Find(child => child.profID == profId)?.StemGameData = levels;
        }

        /// <param name="worldIndex">Of <see cref="GameConstantsTrainer.COUNTRY_ORDER"/>.</param>
        public static Task UpdateWorldData(string profId, int worldIndex) =>
            PostOfChild(ServerAPI.UpdateprofileCurrentWorld, profId, "world", $"{worldIndex}");

        /// <summary>For the child who plays. The device follows even if the server does not.</summary>
        /// <param name="value">"1" if the child is to see the kids-only screen first, else "0".</param>
        public static async Task UpdateLaunchKidsOnlyScreenVariableForChildProfile(string value)
        {
            var edit = new CorvantaEditChildProfileRequest
            {
                profID = Constants.USER_CHILD_PROFILE_ID,
                launchKidOnlyScreen = int.Parse(value),
            };
            await ProfileSystem.EditChildProfile(edit);
            // A sibling may have been chosen meanwhile.
            Family
                .UserData.AllChildProfiles.Find(child => child.profID == edit.profID)
                ?.launchKidOnlyScreen = edit.launchKidOnlyScreen.Value;
            Family.OnChildDataUpdated();
        }
    }

    // The server keeps these records as they are, and hands them out among other texts.
    static string Unquoted(string json) => json.Replace('"', ' ');

    static Task<WebAnswer> PostOfChild(string path, string profId, string member, string value) =>
        ClassicPosts.PostInSession(path, ("profID", profId), (member, value));
}
