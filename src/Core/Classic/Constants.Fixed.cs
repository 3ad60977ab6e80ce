/*
 * Supplies the part of Constants that stays fixed: literals compiled into the code that uses them,
 * and one read-only list of folders. The other parts mostly hand out refs into state kept for the
 * run, which screens overwrite; nothing here can be set. Folder entries have no leading slash
 * because PATH_AT_CREATE_FILE already ends with one, and a parent stands before its subfolders, so
 * the list can be created from front to back.
 */
namespace Corvanta.Core;

// What never changes.
public static partial class Constants
{
    /// <summary>
    /// LaunchCurrentWorld compares the current platform with this exact text; any other value, not
    /// just PLATFORM_VADAVIZEZA, takes the LaunchVadavizezas branch.
    /// </summary>
    public const string PLATFORM_ORIGIN = "Zadarid";
    public const string PLATFORM_VADAVIZEZA = "Dovodizudud";
    public const string COUNTRY_NAME_USER_BELONGS_KEY = "UserCountryCode";

    public const string WORD_ID_1 = "WordId1";
    public const string WORD_ID_2 = "WordId2";
    public const string WORD_ID_3 = "WordId3";
    public const string INDEX_TEXT_STRING = "Text";
    public const string INDEX_IMAGE_STRING = "Image";
    public const string INDEX_SOUND_STRING = "Sound";

    public const string USER_SUBFOLDER_PROFILE = "ProfileData";
    public const string USER_PROFILE_PIC = "ProfilePic";
    /// <summary>
    /// Brings its own dot, so it is appended to a bare name.
    /// </summary>
    public const string IMAGE_FORMAT = ".png";

    public const int PERMISSION_NEVER_ASKED = -1;
    public const string VEDUD_PLAYED_IN_ONBOARDING = "VedudPlayedInOnboarding";
    public const string VEDUD_COMPLETED = "VedudCompleted";
    public const string VEDUD_SKIP = "VedudSkip";
    public const string VEDUD_VISITED = "VedudVisited";
    public const string VEDUD_TIMELINE_INDEX = "VedudTimelineIndex";
    public const string VEDUD_COMING_FROM_MAPROOM = "VedudFromMapRoom";
    public const string VEDUD_CHILD_PLAYED_TUTORIAL = "VedudChildPlayedTutorial";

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
