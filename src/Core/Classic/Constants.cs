using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>What the classic half's screens and games tell each other for the length of a run. Nothing here is saved.</summary>
public static partial class Constants
{
    /// <summary>The data folder with a slash at its end; none until the classic back end has started.</summary>
    public static ref string? PATH_AT_CREATE_FILE => ref Kept.Of<string?>(null);

    /// <summary>"?session_id=" and the server's id.</summary>
    public static string SESSION_ID => Parent is { } parent ? $"?session_id={parent.SessionId}" : "";

    /// <summary>The parent's e-mail address.</summary>
    public static string USER_NAME => Parent?.Username.ToLowerInvariant() ?? "";

    /// <summary>The parent's user id.</summary>
    public static string USER_FOLDER_NAME => Parent?.UserId ?? "Parent";

    public static ref string SELECTED_ACCENT => ref Kept.Of("us");
    public static ref string USER_CHILD_PROFILE_SELECTED_FOR_EDIT_DELETE => ref Kept.Of("");

    /// <summary>Which of the two probe pages can be reached from here; empty until that is known.</summary>
    public static ref string COUNTRY_NAME_USER_BELONGS_VALUE => ref Kept.Of("");

    /// <summary>The page whose answer means "online".</summary>
    public static ref string INTERNET_CHECKING_URL => ref Kept.Of(GameSettings.Current.Probe);

    /// <summary>Follows every scene that opens, and may be set by a screen that knows its way back.</summary>
    public static ref string PREVIOUS_GAME_SCENE => ref Kept.Of("");

    public static ref bool LAUNCH_ONLY_PROFILE_SELECTION => ref Kept.Of(false);
    public static ref bool IN_BETWEEN_WORLD_SYNCING => ref Kept.Of(false);

    /// <summary>What the grown-up check that is open leads to; 0 if none is.</summary>
    public static ref int GROWN_UP_VERIFICATION_STATE => ref Kept.Of(0);

    public static ref int MAX_NO_OF_LEVEL => ref Kept.Of(60);
    public static ref string FILE_EXTENSION => ref Kept.Of(".txt");
    public static ref string WORD_TABLE_NAME => ref Kept.Of("Words");
    public static ref float MUSIC_VOLUME => ref Kept.Of(1f);
    public static ref float SFX_VOLUME => ref Kept.Of(1f);

    static State Kept => Theatre.Keep<State>();

    static UserData? Parent =>
        ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData is { IsLoggedIn: true } parent
            ? parent
            : null;

    sealed class State : Pigeonholes;
}
