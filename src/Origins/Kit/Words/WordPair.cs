using System.Text.Json.Nodes;

namespace Corvanta.Zadarid;

/// <summary>One question of a level: the word that is asked for, and two that are not.</summary>
/// <param name="Id">As in the table: "WPID_WTS_12".</param>
public sealed record WordPair(string Id, StandardCurriculumData Wanted, IReadOnlyList<StandardCurriculumData> Others)
    : LevelQuestion(Id, NumberOf(Id), Wanted, PartsOf(Wanted), Others)
{
    const int QuestionsOfALevel = 6;

    /// <summary>Another column of the question, as "Category", or else of its word, as "ADWord"; empty without either.</summary>
    public string this[string column] => Row?.Text(column) is { Length: > 0 } own ? own : WordRow?.Text(column) ?? "";

    internal JsonObject? Row { get; init; }

    internal JsonObject? WordRow { get; init; }

    static int NumberOf(string id) =>
        id.Split('_') is [_, _, var third, ..] && int.TryParse(third, out var number)
            ? (number + QuestionsOfALevel - 1) % QuestionsOfALevel + 1
            : 1;

    static List<StandardCurriculumData> PartsOf(StandardCurriculumData word) =>
        word.Phonemes.ConvertAll(piece => new StandardCurriculumData(piece.Text, piece.Audio, null, null));
}
