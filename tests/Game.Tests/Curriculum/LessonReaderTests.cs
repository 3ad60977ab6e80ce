namespace Corvanta.Game.Tests;

public sealed class LessonReaderTests : IDisposable
{
    readonly Rehearsal show = new();

    public LessonReaderTests()
    {
        show.Finish(DataSystem.InitializeDummyUser());
        show.Finish(DataSystem.InitializeCurriculumData());
    }

    public void Dispose() => show.Dispose();

    /// <summary>Of every row of the tables, with the first set that it meets.</summary>
    [Fact]
    public void Each_question_has_its_own_parts_and_wrong_answers_that_fit()
    {
        List<string> faults = [];
        foreach (var lesson in TrialLesson.All().DistinctBy(each => each.Row).Where(IsRead))
        {
            var game = lesson.Prepare();
            var (keys, data, wrong) = show.Finish(DataHandler.Instance.SetGame(game, set: null));
            var questions = new LessonReader(game, keys, data!, wrong).Read().Questions;
            var sent = wrong?["List_Text"].List_Text ?? [];
            var left = sent.Except(questions.SelectMany(question => question.Answers()).Select(item => item.Text));
            faults.AddRange(
                questions
                    .SelectMany(question => FaultsOf(question, game))
                    .Concat(left.Select(text => $"\"{text}\" is a wrong answer to nothing"))
                    .Append(questions.Count == 0 ? "nothing is asked" : "")
                    .Where(fault => fault != "")
                    .Select(fault => $"{game.Game}, {game.Template}, {game.Competency}: {fault}")
            );
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct().Take(20)));
    }

    static bool IsRead(TrialLesson lesson) => lesson.Row.Template != "GameOnly";

    static IEnumerable<string> FaultsOf(Question question, GameData game)
    {
        if (!PartsBelong(question, game.Template))
            yield return $"\"{question}\" has the parts {string.Join(", ", question.Parts.Select(part => part.Text))}";
        List<string> answers = [.. question.Answers().Select(answer => answer.Text)];
        var wrong = game.Distractor == "yes" ? GameCellData.NumberIn(game.DistractorNumber) : 0;
        if (answers.Distinct().Count() != 1 + wrong)
            yield return $"\"{question}\" is one of {string.Join(", ", answers)}, in place of {1 + wrong}";
        if (question.Others.Any(other => DataUtility.SoundAlike(other.Text, question.Wanted.Text)))
            yield return $"\"{question}\" is asked beside what sounds the same: {string.Join(", ", answers)}";
        if (question.Others.Any(other => DataUtility.LookAlike(other.Text, question.Wanted.Text)))
            yield return $"\"{question}\" is asked beside what looks the same: {string.Join(", ", answers)}";
        if (question.Others.Any(other => (other.Audio, other.Image) is (null, null)))
            yield return $"a wrong answer to \"{question}\" can be neither heard nor seen";
    }

    static bool PartsBelong(Question question, string template)
    {
        var (wanted, parts) = (question.Wanted.Text, question.Parts.Select(part => part.Text).ToList());
        return template switch
        {
            "Apple" or "Grape" or "Kiwi" => parts is [],
            "Banana" or "Mango" or "Orange" => Is(string.Concat(parts)),
            "Watermelon" or "PineApple" => Is(string.Join(' ', parts)),
            "Guava" => parts.Count > 1 && Is(parts[^1]) && parts.Zip(parts.Skip(1)).All(pair => Grows(pair)),
            "Lemon" or "Durian" or "Pear" => parts.SequenceEqual(GameCellData.NumbersBetween(1, int.Parse(wanted))),
            "Plum" or "Olives" => parts.Count > 0 && parts.TrueForAll(Shows),
            "Peach" => parts.Count == 1 && (int.TryParse(wanted, out _) || Shows(parts[0])),
            "Cherry" => parts.Count == 1 && question.Parts[0].Image != null,
            _ => false,
        };

        bool Is(string text) => text.Equals(wanted, StringComparison.OrdinalIgnoreCase);
        bool Shows(string word) => word.Contains(wanted, StringComparison.OrdinalIgnoreCase);
        static bool Grows((string Less, string More) pair) => pair.More.StartsWith(pair.Less);
    }
}
