namespace Corvanta.Core;

// The child who plays, and how far its game has come.
public static partial class Constants
{
    public static ref string USER_CHILD_PROFILE_ID => ref Child.Of("Child");

    public static string PROFILE_NAME => Profile?.name ?? "Tweety";

    /// <summary>Its place in the family's list, counted from 1.</summary>
    public static int USER_CHILD_PROFILE_INDEX =>
        Profile is { } child ? Parent!.AllChildProfiles.IndexOf(child) + 1 : 1;

    /// <summary>An index of <see cref="GameConstantsTrainer.COUNTRY_ORDER"/>.</summary>
    public static ref int CURRENT_SELECTED_WORLD => ref Child.Of(1);

    public static ref int CURRENT_LEVEL => ref Child.Of(1);

    /// <summary>The game that is being played, or about to be.</summary>
    public static ref string CURRENT_GAME_SCENE => ref Child.Of("");

    public static ref bool IS_CURRENT_GAME_COMPLETED => ref Child.Of(false);
    public static ref bool LAUNCH_WORLD_SCREEN => ref Child.Of(false);
    public static ref bool LAUNCH_PELLIX_INTRODUCTION => ref Child.Of(false);
    public static ref int NEXT_WORLD_ENABLE => ref Child.Of(0);

    /// <summary>The game's first-use guidance is running.</summary>
    public static ref bool LAUNCH_FUE => ref Child.Of(false);

    public static ref bool SHOW_FUE => ref Child.Of(true);

    public static ref int NO_OF_CHALLENGES_IN_LEVEL => ref Child.Of(0);
    public static ref int CORRECT_ANSWER => ref Child.Of(0);
    public static ref int WRONG_ANSWER => ref Child.Of(0);
    public static ref string TABLE_NAME => ref Child.Of("");
    public static ref string[] CURRENT_LEVEL_DATA => ref Child.Made<string[]>(() => ["", ""]);

    static ChildProfileData? Profile => Parent?.AllChildProfiles.Find(child => child.profID == USER_CHILD_PROFILE_ID);

    static ChildState Child => Theatre.Keep<ChildState>();

    /// <summary>Puts all of these back to their first values, so that a sibling inherits none.</summary>
    public static void ForgetChild()
    {
        Child.Clear();
        Guide.ForgetChild();
    }

    sealed class ChildState : Pigeonholes;
}
