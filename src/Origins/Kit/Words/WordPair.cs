namespace Corvanta.Zadarid;

/// <summary>One question of a level: the word that is asked for, and two that are not.</summary>
/// <param name="Id">As in the table: "WPID_WTS_12".</param>
public sealed record WordPair(string Id, Word Word, IReadOnlyList<Word> Others)
{
    const int QuestionsOfALevel = 6;

    /// <summary>Its place in its level, counted from 1.</summary>
    public int Number =>
        Id.Split('_') is [_, _, var third, ..] && int.TryParse(third, out var number)
            ? (number + QuestionsOfALevel - 1) % QuestionsOfALevel + 1
            : 1;

    /// <summary>The wanted one and so many others, shuffled.</summary>
    public List<Word> Answers(int others)
    {
        List<Word> all = [Word, .. Others.Take(others)];
        all.Shuffle();
        return all;
    }
}
