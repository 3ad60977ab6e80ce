/*
 * Adds members to Constants, so that callers write Constants.NAME as if they were declared there.
 * The members that return a ref hand out a place in the one State that Theatre keeps, and can be
 * both read and assigned. The others are plain getters, which work out their value at each read
 * and can't be assigned. No member here acts on a change of another, so values that belong
 * together must be set together by the caller.
 */
using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>Members of <see cref="Constants"/> that older screens set for each other, and that nobody reads.</summary>
public static class UnreadConstants
{
    /// <summary>
    /// Asked of Theatre at each access and not held in a static field, so the values live as long
    /// as Theatre keeps the State.
    /// </summary>
    static State Kept => Theatre.Keep<State>();

    extension(Constants)
    {
        // An assignment such as LAUNCH_FLASH_CARD = true goes through the returned reference into
        // the State. The argument is only the start value and does not overwrite what was set
        // later.
        public static ref bool LAUNCH_FLASH_CARD => ref Kept.Of(false);
        public static ref int LOCK_WORLD_COUNTER => ref Kept.Of(0);
        public static ref int m_GameState => ref Kept.Of(0);
        public static ref bool START_GAME => ref Kept.Of(false);
        public static ref bool IS_GAME_PAUSED => ref Kept.Of(false);
        public static ref bool NO_PAUSE_SESSION_IN_THE_GAME => ref Kept.Of(false);
        // Starts as true, unlike most flags around it, so code that never sets it sees a choice
        // made by hand.
        public static ref bool LEVEL_SELECTION_DONE_MANUALLY => ref Kept.Of(true);
        public static ref bool SHOW_LEVEL_SELECTION_SCREEN => ref Kept.Of(false);
        public static ref bool IS_LEVEL_TABLE_CREATED => ref Kept.Of(false);
        public static ref bool ENABLE_VOICE_RECORD => ref Kept.Of(false);
        public static ref bool SHOW_SCAFFOLDING => ref Kept.Of(true);
        // The f is needed: Of takes its type from the argument, and a plain 3 would give an int
        // where a float reference is returned.
        public static ref float SCAFFOLDING_TIME => ref Kept.Of(3f);
        public static ref bool SCROLLING_TOUCH => ref Kept.Of(true);

        /// <summary>Pellix speaks about an answer, in place of a plain sound.</summary>
        public static ref bool DIALOGUES_ON_RESULT => ref Kept.Of(false);

        public static ref int INDEX_CHALLENGE => ref Kept.Of(0);
        // The texts start empty and not null, so they can be compared or joined before anything
        // has set them.
        public static ref string DATA_SAVING_TABLE_NAME => ref Kept.Of("");
        public static ref string GAME_XML_NAME => ref Kept.Of("");
        public static ref string CURRENT_CURRICULUM_TABLE_JSON_STRING => ref Kept.Of("");
        public static ref string CURRENT_CURRICULUM_LEVEL_JSON_STRING => ref Kept.Of("");
        public static ref string CURRENT_WORD_PAIR_ID => ref Kept.Of("");
        public static string INDEX_NULL_STRING => "";
        public static int INDEX_TABLE_NAME => 0;
        public static int INDEX_SAVING_TABLE_NAME => 1;
        public static int MAX_NO_OF_COLUMN => 20;
        public static int MAX_NO_OF_ROW => 900;
        public static int NO_OF_WORLDS => 8;
        public static int EYE_ROBOT_TIME => 20;
        public static int RESOURCE_BUNDLED_TILL_LEVEL => 1;
        public static float STATE_TRANSITION_DELAY => 1f;
        // The STATE_ numbers run from 0 to 4, and the 0 stands apart, at the end of this block. A
        // new state must not reuse it.
        public static int STATE_INGAME => 1;
        public static int STATE_PAUSE => 2;
        public static int STATE_SCORE_BOARD => 3;
        public static int STATE_LOAD_JASON_TEXT_PREPARE_TABLE => 4;
        public static string USER_SUBFOLDER_CURRICULUM => "CurriculumData";
        public static string SOUND_FORMAT => ".mp3";
        public static string VEDUD_PERMISSION => "VedudPermission";
        public static int PERMISSION_DENY_FAILED => 0;
        public static int PERMISSION_SUCCESS => 1;
        public static bool LOAD_GAME_WITHOUT_TRAINER => false;
        public static bool MAPROOM_FUEL_SYSTEM => false;
        public static bool REVOVER_IN_LOADING_GAMES => false;
        public static bool VEDUD_NEW_TRIGGER_IN_MAP => false;
        public static bool NEW_LOCATION_UNLOCK_ON_GRADE_UPGRADE => true;
        // Both server names read the same setting at each access, so they follow a change of
        // GameSettings.Current and can't differ from each other.
        public static string RESOURCE_SERVER => GameSettings.Current.ContentHost;
        public static string RESOURCE_AWS_SERVER => GameSettings.Current.ContentHost;
        public static ref string USER_CHILD_PROFILE_ID_FOR_UPLOADING_PIC_ON_SERVER => ref Kept.Of("");

        /// <summary>Whether the profile screen creates a child, or edits one.</summary>
        public static ref bool CREATE_PROFILE => ref Kept.Of(false);

        public static ref bool SAVE_PROFILE_PIC_ONLY => ref Kept.Of(false);
        public static ref bool NAME_IS_DUPLICATE => ref Kept.Of(false);
        public static ref bool FETCH_DATA_FROM_SERVER => ref Kept.Of(false);
        public static ref string WORD_TABLE_JSON_STRING => ref Kept.Of("");
        // The type is written out, since null gives the compiler nothing to infer it from. Readers
        // must expect null until a table has been assigned.
        public static ref Dictionary<string, JsonObject>? wordProperties =>
            ref Kept.Of<Dictionary<string, JsonObject>?>(null);
        // Null until assigned, like wordProperties, and not an empty list.
        public static ref List<List<string>>? WORLD_DATA_STORY_BOOK => ref Kept.Of<List<List<string>>?>(null);
        public static ref string ASSET_BUNDLE_RESOURCE_QUALITY => ref Kept.Of("HD");
        public static ref int ASSET_BUNDLE_VERSION => ref Kept.Of(1);
        public static ref float DEVICE_PHYSICAL_SCREEN_SIZE => ref Kept.Of(0f);
        public static ref bool USING_AUDIO_MIXER => ref Kept.Of(true);
        public static int STATE_SELECT_LEVEL => 0;
    }

    /// <summary>
    /// A private type of this class, which keeps its values apart from those that other classes
    /// keep through Theatre.
    /// </summary>
    sealed class State : Pigeonholes;
}
