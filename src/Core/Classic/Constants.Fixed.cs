namespace Corvanta.Core;

// What never changes.
public static partial class Constants
{
    public const string PLATFORM_ORIGIN = "Zadarid";
    public const string PLATFORM_VADAVIZEZA = "Dovodizudud";
    public const string COUNTRY_NAME_USER_BELONGS_KEY = "UserCountryCode";

    public const string WORD_ID_1 = "WordId1";
    public const string WORD_ID_2 = "WordId2";
    public const string WORD_ID_3 = "WordId3";
    public const string INDEX_NULL_STRING = "";
    public const string INDEX_TEXT_STRING = "Text";
    public const string INDEX_IMAGE_STRING = "Image";
    public const string INDEX_SOUND_STRING = "Sound";
    public const int INDEX_TABLE_NAME = 0;
    public const int INDEX_SAVING_TABLE_NAME = 1;
    public const int MAX_NO_OF_COLUMN = 20;
    public const int MAX_NO_OF_ROW = 900;

    public const int NO_OF_WORLDS = 8;
    public const int EYE_ROBOT_TIME = 20;
    public const int RESOURCE_BUNDLED_TILL_LEVEL = 1;

    public const float STATE_TRANSITION_DELAY = 1f;
    public const int STATE_SELECT_LEVEL = 0;
    public const int STATE_INGAME = 1;
    public const int STATE_PAUSE = 2;
    public const int STATE_SCORE_BOARD = 3;
    public const int STATE_LOAD_JASON_TEXT_PREPARE_TABLE = 4;

    public const string USER_SUBFOLDER_PROFILE = "ProfileData";
    public const string USER_SUBFOLDER_CURRICULUM = "CurriculumData";
    public const string USER_PROFILE_PIC = "ProfilePic";
    public const string IMAGE_FORMAT = ".png";
    public const string SOUND_FORMAT = ".mp3";

    public const string VEDUD_PERMISSION = "VedudPermission";
    public const int PERMISSION_NEVER_ASKED = -1;
    public const int PERMISSION_DENY_FAILED = 0;
    public const int PERMISSION_SUCCESS = 1;
    public const string VEDUD_PLAYED_IN_ONBOARDING = "VedudPlayedInOnboarding";
    public const string VEDUD_COMPLETED = "VedudCompleted";
    public const string VEDUD_SKIP = "VedudSkip";
    public const string VEDUD_VISITED = "VedudVisited";
    public const string VEDUD_TIMELINE_INDEX = "VedudTimelineIndex";
    public const string VEDUD_COMING_FROM_MAPROOM = "VedudFromMapRoom";
    public const string VEDUD_CHILD_PLAYED_TUTORIAL = "VedudChildPlayedTutorial";

    public const bool LOAD_GAME_WITHOUT_TRAINER = false;
    public const bool MAPROOM_FUEL_SYSTEM = false;
    public const bool REVOVER_IN_LOADING_GAMES = false;
    public const bool VEDUD_NEW_TRIGGER_IN_MAP = false;
    public const bool NEW_LOCATION_UNLOCK_ON_GRADE_UPGRADE = true;

    public static string RESOURCE_SERVER => GameSettings.Current.ContentHost;

    public static string RESOURCE_AWS_SERVER => GameSettings.Current.ContentHost;

    /// <summary>The folders of downloaded resources, below <see cref="PATH_AT_CREATE_FILE"/>.</summary>
    public static IReadOnlyList<string> RESOURCE_DIRECTORY_STRUCTURE { get; } =
    [
        "ResourceDirectory",
        "ResourceDirectory/Images",
        "ResourceDirectory/Icons",
        "ResourceDirectory/Phonemes",
        "ResourceDirectory/RewardsNew",
        "ResourceDirectory/Rhymes",
        "ResourceDirectory/Sentences",
        "ResourceDirectory/Sounds",
        "ResourceDirectory/StoryBook",
        "ResourceDirectory/Text",
        "ResourceDirectory/Factoids",
        "ResourceDirectory/Factoids/Audio",
        "ResourceDirectory/Factoids/CSVs",
        "ResourceDirectory/Factoids/Images",
        "ResourceDirectory/Definition",
        "ResourceDirectory/StoryBookThumbnails",
    ];
}
