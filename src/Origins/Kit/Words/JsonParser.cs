namespace Corvanta.Zadarid;

/// <summary>
/// Notes how a child answers: in the record of its game, and, for the first child of a family, in the report that the
/// server gets after a level.
/// </summary>
public static class JsonParser
{
    const int ReportedProfile = 1;
    const int MostWrongAnswers = 2;

    /// <summary>Wrong answers since the last right one. After the third it begins anew.</summary>
    public static ref int wrongAnswerCounter => ref Theatre.Keep<State>().Of(0);

    static string ReportKey => "PedagogyFields_P" + Constants.USER_CHILD_PROFILE_ID;

    /// <param name="isReported">The server hears of it, if it was about a word.</param>
    public static void UpdateAnswer(LevelQuestion question, bool right, bool isReported = true)
    {
        if (isReported && question is WordPair word)
            SavePedagogyFields(word, right);
        if (right)
            (Constants.CORRECT_ANSWER, wrongAnswerCounter) = (Constants.CORRECT_ANSWER + 1, 0);
        else
            (Constants.WRONG_ANSWER, wrongAnswerCounter) = (
                Constants.WRONG_ANSWER + 1,
                (wrongAnswerCounter + 1) % (MostWrongAnswers + 1)
            );
        DataSystem.UpdateCurrentQuestionInQuestionListForCurrentGradeInGameData(question.Id, right);
    }

    /// <summary>1 for a right answer at the first try.</summary>
    public static void SavePedagogyFields(WordPair question, bool right) =>
        SaveCustomPedagogyFields(
            right,
            $"P1_{Constants.CURRENT_GAME_SCENE}_L{Constants.CURRENT_LEVEL}_Q{question.Number}_{question.Wanted.Text}"
        );

    /// <inheritdoc cref="SavePedagogyFields"/>
    public static void SaveCustomPedagogyFields(bool right, string key) =>
        SaveCustomPedagogyFields(key, right && wrongAnswerCounter == 0 ? 1 : 0);

    /// <summary>For a game that counts in its own way. Only the first value of a key is kept.</summary>
    /// <param name="unless">Nor is it kept if there is a value of a key that begins so.</param>
    public static void SaveCustomPedagogyFields(string key, float value, string? unless = null)
    {
        if (Constants.USER_CHILD_PROFILE_INDEX != ReportedProfile || key == "")
            return;
        var report = Settings.GetText(ReportKey) ?? "";
        var known = report.Split('|').Select(entry => entry.Split(':')[0]).ToHashSet();
        if (!known.Contains(key) && (unless == null || !known.Any(other => other.StartsWith(unless))))
            Settings.SetText(ReportKey, $"{report}{key}:{value}|");
    }

    sealed class State : Pigeonholes;
}
