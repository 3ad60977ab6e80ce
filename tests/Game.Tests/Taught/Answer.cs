using System.Text.RegularExpressions;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>As it is written down of a child.</summary>
/// <param name="Share">None where nothing can be wrong.</param>
sealed partial record Answer(string Question, float? Share, int Tries)
{
    // It tells of the kinds into which things were sorted.
    const string Sorted = "GameDuzOzo";

    /// <summary>It is called by its name in the tables, or by its word.</summary>
    public bool IsTo(Question asked) =>
        Question == (asked as LevelQuestion)?.Id
        || Question.Split(',', '_').Contains(asked.Wanted.Text, StringComparer.OrdinalIgnoreCase);

    public static List<Answer> AllOf(PlayedGame played, List<Question> taught) =>
        played is MiniGame newer
            ?
            [
                .. newer
                    .Analytics.Questions.Where(static question => question.QuestionCompleted == 1)
                    .Select(static question => new Answer(
                        question.QuestionText,
                        float.TryParse(question.Accuracy, out var share) ? share : null,
                        question.Attempts
                    )),
            ]
            :
            [
                .. OriginDataSystem
                    .DataSystem.GetCurrentGameData()!
                    .GetGradeDataForCurrentGradeIndex()
                    .QuestionList.Take(taught.Count)
                    .Where(static question => question.Completed > 0)
                    .Select(question => new Answer(
                        question.Name,
                        question.WrongAttempts == 0 ? 1 : 0,
                        question.Completed
                    )),
                .. Reported(taught),
            ];

    // What the family is told of single answers: "P1_GameWormy_L1_Q2_cat:1".
    static List<Answer> Reported(List<Question> taught)
    {
        var entries = ReportedAnswer()
            .Matches(Settings.GetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}") ?? "")
            .ToList();
        var numbers = entries.Select(each => int.Parse(each.Groups[2].Value));
        Assert.All(numbers, number => Assert.InRange(number, 1, taught.Count));
        Assert.Distinct(numbers);
        var words = entries
            .Where(static each => !each.Value.Contains(Sorted))
            .Select(static each => each.Groups[3].Value);
        foreach (var (word, times) in words.CountBy(static word => word))
            Assert.InRange(times, 1, taught.Count(question => question.Wanted.Text == word));
        return entries.ConvertAll(each => new Answer(
            each.Groups[1].Value,
            float.Parse(each.Groups[4].Value),
            Tries: 1
        ));
    }

    [GeneratedRegex(@"([^|]*_Q(\d+)_([^|:]+)):([^|]+)")]
    private static partial Regex ReportedAnswer();
}
