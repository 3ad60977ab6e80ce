namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A row of the game table as some step of the curriculum would offer it, for trying a game by itself.</summary>
public sealed class TrialLesson
{
    readonly Lesson lesson;

    TrialLesson(Lesson lesson, GameData row) => (this.lesson, Row) = (lesson, row);

    public GameData Row { get; }

    /// <summary>
    /// Every row with every set, game function and letter case that it can meet, in the order of learning. Rows that no
    /// step offers come last, without a set.
    /// </summary>
    public static List<TrialLesson> All()
    {
        var offered = DataUtility
            .curriculumFlow.CurriculumFlowData.Select(Lesson.Of)
            .Concat(DataUtility.puzzleBotFlow.PuzzleBotFlowData.Select(Lesson.Of))
            .SelectMany(lesson => lesson.InTable.Select(row => new TrialLesson(lesson, row)))
            .DistinctBy(each => (each.Row, each.ToString()))
            .ToList();
        return [.. offered, .. DataUtility.games.GameData.Except(offered.Select(each => each.Row)).Select(Alone)];
    }

    /// <summary>A game of one's own, with its options drawn and its set in hand.</summary>
    public GameData Prepare() => lesson.Prepare(Row);

    public override string ToString() =>
        $"{Row.Stage} {Row.Competency}, {lesson.Filter.GameFunction}{lesson.Filter.LetterCase}: {string.Join(' ', lesson.Set)}";

    static TrialLesson Alone(GameData row) =>
        new(new Lesson([row], new() { GameFunction = row.GameFunction.GetOptions("")?.FirstOrDefault() }, []), row);
}
