using System.Text.RegularExpressions;
using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>
/// What the eldest child answered in the classic games, question by question: entries "KEY:VALUE|" in the setting
/// "PedagogyFields_P" and the child's id, until the server has them.
/// </summary>
public static class Pedagogy
{
    const string StampingWorld = "WorldBrazil";
    const int QuestionsOfALevel = 6;

    static readonly Regex wanted = new("_L1_Q|_Score|_Trial");

    static string Setting => $"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}";

    /// <summary>Adds the score of the level that was just played, and answers whether the server has taken everything.</summary>
    public static async Task<bool> PostPedagogyFieldsAfterLevelEnd()
    {
        if (Constants.USER_CHILD_PROFILE_INDEX != 1 || Read() is [])
            return false;
        var level = $"P1_{Constants.CURRENT_GAME_SCENE}_L{Constants.CURRENT_LEVEL}";
        var answers = Read().FindAll(entry => entry.Key.Contains($"{level}_Q")).ConvertAll(entry => entry.Value);
        var score = Scenes.IsLoaded(StampingWorld)
            ? $"{Math.Round(answers.Sum(decimal.Parse) / QuestionsOfALevel, 2)}"
            : $"{answers.Count(answer => answer == "1")}";
        if (!Read().Exists(entry => entry.Key == $"{level}_Score"))
            Settings.SetText(Setting, $"{Settings.GetText(Setting)}{level}_Score:{score}|");
        return await TryPostPedagogyFields();
    }

    /// <inheritdoc cref="PostPedagogyFieldsAfterLevelEnd"/>
    public static async Task<bool> TryPostPedagogyFields()
    {
        var (setting, level, known) = (Setting, $"_L{Constants.CURRENT_LEVEL}", Read());
        var sent = known.FindAll(entry => wanted.IsMatch(entry.Key));
        if (sent is [])
            return false;
        var answer = await ProfileHandlingBackendMethods.PostInSession(ServerAPI.PostPedagogyFields, [.. sent]);
        // Meanwhile others may have been added, and another post may have taken some of these along.
        if (answer.Succeeded)
            Settings.SetText(
                setting,
                string.Concat(Read(setting).Except(known.Where(IsDone)).Select(entry => $"{entry.Key}:{entry.Value}|"))
            );
        return answer.Succeeded;

        // The score of a game that was left in the middle is still to come, and counts its answers. In the next grade, nobody
        // asks for it any more.
        bool IsDone((string Key, string Value) entry) =>
            entry.Key.Split($"{level}_Q") is not [var game, _]
            || sent.Exists(other => other.Key == $"{game}{level}_Score");
    }

    static List<(string Key, string Value)> Read() => Read(Setting);

    static List<(string Key, string Value)> Read(string setting) =>
        [
            .. from entry in Settings.GetText(setting).Split('|', StringSplitOptions.RemoveEmptyEntries)
            let colon = entry.LastIndexOf(':')
            select (entry[..colon], entry[(colon + 1)..]),
        ];
}
