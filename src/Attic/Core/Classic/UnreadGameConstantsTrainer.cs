/*
 * Adds members to GameConstantsTrainer in the same way as UnreadConstants does for Constants:
 * fixed values are getters, and changeable ones return a reference into a State kept by Theatre.
 * Some of them work with other classes: FamilyOrigin takes the campaign and keyword from here, and
 * OlderReports stores the family's test number and case.
 */
namespace Corvanta.Core;

/// <summary>Members of <see cref="GameConstantsTrainer"/> that older screens set for each other, and that nobody reads.</summary>
public static class UnreadGameConstantsTrainer
{
    static State Kept => Theatre.Keep<State>();

    extension(GameConstantsTrainer)
    {
        // Three members return the text "Trainer", each on its own. Changing one leaves the other
        // two as they are.
        public static string TABLE_NAME_FILE_TRAINER => "Trainer";
        public static string LEVEL_SAVING_FILE_TRAINER => "WordPairProfileTableTrainer";
        public static string TABLE_NAME_FILE_EXTENSION_TRAINER => ".txt";
        public static string GAME_SCENE_NAME_TRAINER => "Trainer";
        // Holds its leading slash and its extension, while LEVEL_SAVING_FILE_TRAINER has neither.
        public static string GAME_SAVING_FILE_TRAINER => "/GameSavedDataTrainer.xml";
        public static string GAME_NAME_TRAINER => "Trainer";
        public static bool SHOW_INSTANT_LOADING_ON_APP_RELAUNCH => true;
        public static bool AB_TEST_6_ON_SINGUP_STARTGAME => false;
        public static bool ENABLE_VEDUD_AB_TEST_IN_CORVANTA => false;
        public static bool SHOW_CONFIRM_EMAIL_SCREEN => false;
        public static bool SHOW_ONBOARDING_THIRD_SCREEN => true;
        public static ref bool SELECT_GRADE_ENABLED => ref Kept.Of(false);
        // GetAbTestVersionForSignUp decides by this: while it is empty, the shop is sent as the
        // source, and otherwise this campaign is sent together with IAD_KEYWORD.
        public static ref string IAD_CAMPAIGN => ref Kept.Of("");
        public static ref string IAD_KEYWORD => ref Kept.Of("");

        /// <summary>-1 while it is not known, -2 right after a sign-up.</summary>
        public static ref int NO_OF_PROFILES_CREATED_BY_USER => ref Kept.Of(-1);

        public static ref bool BACKGROUND_LOGIN => ref Kept.Of(false);
        public static ref bool IS_LOGIN_BUTTON_PRESSED => ref Kept.Of(false);
        public static ref bool IS_DEEPLINK_LOGIN_CREDENTIAL_AVAILABLE => ref Kept.Of(false);
        public static ref bool LAUNCH_VEDUD_GAME_IN_CORVANTA => ref Kept.Of(true);
        public static ref bool REFRESH_AFTER_DELETING_PROFILE => ref Kept.Of(false);
        public static ref float PERCENT_DIVIDE => ref Kept.Of(10f);

        /// <summary>In megabytes, like FREE_SPACE_NEEDED.</summary>
        public static ref ulong FREE_SPACE_AVAILABLE => ref Kept.Of<ulong>(0);

        public static ref bool ENABLE_PASSPORT => ref Kept.Of(false);
        // A list in a single text, with a space after each comma, which AB_MAX_TESTING_WORLDS does
        // not have.
        public static ref string PASSPORT_LEVELS => ref Kept.Of("1, 2, 12");
        public static ref int CURRENT_PASSPORT => ref Kept.Of(0);
        public static ref int TEST_WORLD => ref Kept.Of(1);
        public static ref int TEST_LEVEL => ref Kept.Of(1);

        /// <summary>The 15 of the server's "15_1"; the 1 is AB_PLAYER_TEST_CASE.</summary>
        public static ref int AB_PLAYER_TEST_NUMBER => ref Kept.Of(0);

        public static ref int AB_HARD_CODED_TEST_NUMBER => ref Kept.Of(15);
        public static ref string AB_MAX_TESTING_WORLDS => ref Kept.Of("8,5");
        public static ref int AB_TOTAL_TEST_CASES => ref Kept.Of(3);
        public static ref int AB_MAX_WORLD_ALLOWED => ref Kept.Of(8);
        public static ref bool AB_INITIALIZED => ref Kept.Of(false);
        public static ref bool AB_TEST_6_ON_SINGUP_STARTGAME_BUTTON_PRESSED => ref Kept.Of(false);
        // The type is named because a plain 250 would be taken as an int, which doesn't fit the
        // ulong reference.
        public static ref ulong FREE_SPACE_NEEDED => ref Kept.Of<ulong>(250);
        // Set together with AB_PLAYER_TEST_NUMBER by GetUserAnalyticsInfo. Both stay 0 if the
        // server's text doesn't have the expected form.
        public static ref int AB_PLAYER_TEST_CASE => ref Kept.Of(0);
    }

    /// <summary>
    /// A type of its own, separate from the State of UnreadConstants despite the same name.
    /// </summary>
    sealed class State : Pigeonholes;
}
