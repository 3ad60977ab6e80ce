namespace Corvanta.Games.Words.MyReved;

// What the family's report says of the book: whether each page was right at the first try.
public partial class GameMyReved
{
    const string IsRight = "right";

    /// <summary>Only the first try at a page counts.</summary>
    void Note(Question question, bool isRight)
    {
        if (!HasDone(PageOf(question)))
            Note(PageOf(question), isRight ? IsRight : "");
    }

    /// <summary>The page is full.</summary>
    void Answer(Question question)
    {
        Note(question, isRight: Share(question) is not < 1);
        if (Answered == LevelLength - 1)
            Report();
        Right(question);
    }

    void Report()
    {
        var key = $"P1_GameMyReved_L{Grade}";
        var tries = Level
            .Questions.Select(question => (question, Score: Recall(PageOf(question)) == IsRight ? 1 : 0))
            .ToList();
        if (Grade == 1)
            foreach (var (question, score) in tries)
                JsonParser.SaveCustomPedagogyFields($"{key}_Q{question.Number}_{question.Wanted.Text}", score);
        JsonParser.SaveCustomPedagogyFields($"{key}_Score", tries.Sum(page => page.Score));
    }

    static string PageOf(Question question) => $"Page {((WordPair)question).Number}";
}
