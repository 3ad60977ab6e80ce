/*
 * Holds the plain data of a family: one ParentData, with a ChildProfileData for each child in its
 * list. There is no logic here, so the initial values are the whole definition of a family that
 * nobody has filled in yet. FamilyRecord reads and writes it as a JSON file, and creates it with
 * these values when it finds none.
 */
namespace Corvanta.OriginDataSystem;

/// <summary>
/// A family as the device kept it before the server did. Numbers and switches are texts here, and "-1" is none.
/// </summary>
public static class FamilyData
{
    /// <summary>
    /// Saving sets STRING_PASSWORD to "-1" on the very object that is passed in, not only in the
    /// file.
    /// </summary>
    public sealed class ParentData
    {
        public string text = "Login";
        public string STRING_USER_NAME = "-1";

        /// <summary>Never a real one.</summary>
        public string STRING_PASSWORD = "-1";

        public string STRING_FOLDER_NAME = "-1";
        /// <summary>
        /// Empty at first. LoadAppParentAndChildData fills it with untouched profiles, as many as
        /// Data.MAX_NO_OF_PROFILES_ALLOWED, when there is no record.
        /// </summary>
        public List<ChildProfileData> AllChildProfiles = [];
        public string ChildProfileIdSelected = "-1";
        public string ChildProfileIndexSelected = "-1";
        public string EyeRobotStatus = "1";
        public string ResourceDownloadLevel = "0";
        public string CurrentTimeStamp = "0";
        public string CurrentVersion = "1";
        public string SkipVersion = "1";
        public string CurrentGameTablesVersion = "4";
        public string ABTestValue = "0_0";
        public string Accent = "0";
        public string DummyEmail = "0";
        public string LiveServer = "0";
        public string WebPg = "0";
        public string RatingPopupAutoDisplayed = "0";
        /// <summary>
        /// A real number, unlike the texts above. The loader does not use it to fill
        /// AllChildProfiles.
        /// </summary>
        public int profiles_allowed = 4;
    }

    /// <summary>
    /// An untouched one, with profileId "-1", serves as an empty place in the list.
    /// </summary>
    public sealed class ChildProfileData
    {
        public string profileId = "-1";
        public string Name = "xyz";
        public string Age = "5";
        public string Lang = "en";
        public string CurrentWorld = "1";
        public string IsFirstTime = "1";
        public string IsCompleted = "0";
        public string CurrentLevel = "1";
        public string LaunchKidOnlyScreen = "1";
        public string Reward_Game_Counter = "5";
        public string Current_Reward = "Image1|3";

        /// <summary>In minutes.</summary>
        public string TimeOut = "45";

        public string FactoidCounter = "0";
        public string VOLUME_SFX = "1";
        public string VOLUME_MUSIC = "1";
        public string DifficultyLevel = "0";
        public string StampsCollected = "0";
        public string Passport = "0";
        public string IsDaderIraviCompleted = "0";
        public string IsZeridodozCompleted = "0";
        public string IsZeridOdozFirstTime = "0";
        public string IsZeridodozEnd = "0";
        public string IsZeridodozCleanDialogueDone = "0";
        public string LatestChildSession = "0";
        public string InitialStageAssigned = "1";
        public string CurrentGrade = "1";
        public string CurrentPlatform = Constants.PLATFORM_ORIGIN;
        public int ProgressionLevel = -1;
        /// <summary>
        /// Without an initial value it starts at 0, not at -1 like ProgressionLevel.
        /// </summary>
        public int WorldLevel;
    }
}
