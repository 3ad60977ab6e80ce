using System.Text.Json.Nodes;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>A child's age and grade as events tell them, and the marks of events that are sent only once.</summary>
public static class AnalyticsUtils
{
    public static void SetConstant(string game, string eventName, int value) =>
        Settings.SetInt(KeyOf(game, eventName), value);

    public static bool CheckConstant(string game, string eventName) => Settings.GetInt(KeyOf(game, eventName)) != 0;

    /// <summary>Sets the mark, and answers whether it is new for this game and child.</summary>
    public static bool IsFirstTime(string game, string eventName)
    {
        if (CheckConstant(game, eventName))
            return false;
        SetConstant(game, eventName, 1);
        return true;
    }

    public static string? GetSessionID(string loginResponse) =>
        (JsonNode.Parse(loginResponse) as JsonObject)?["session_id"]?.ToString();

    /// <summary>None unless it is a child of the family that is logged in.</summary>
    public static ChildProfileData? LoadChildProfile(string childId) =>
        ModuleRegistry
            .Instance.GetModuleOrNull<IUserDataService>()
            ?.UserData.AllChildProfiles.Find(child => child.profID == childId);

    public static string GetChildAge(ChildProfileData? child) => child?.age.ToString() ?? "Not Found";

    public static string GetChildGrade(ChildProfileData? child) => PlaceInAlphabet(child?.CurrentGrade) ?? "0";

    public static string GetChildInitialGrade(ChildProfileData? child) => GradeOf(child?.InitialStageAssigned ?? "0");

    public static string ConvertStageToGrade(string stage) => stage == "Extra" ? "6" : GradeOf(stage);

    static string GradeOf(string stage) => PlaceInAlphabet(stage) ?? stage.ToLower();

    static string? PlaceInAlphabet(string? text) =>
        text?.ToLower() is [>= 'a' and <= 'z' and var letter] ? $"{letter - 'a' + 1}" : null;

    static string KeyOf(string game, string eventName) =>
        $"vadavizezasAnalytics_{game}_{DataSystem.Name}_{DataSystem.ChildId}_{eventName}";
}
