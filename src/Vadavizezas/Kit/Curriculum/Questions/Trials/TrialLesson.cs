namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A row of the game table as some step of the curriculum would offer it, for trying a game by itself.</summary>
public sealed class TrialLesson
{
    readonly FlowLesson lesson;

    TrialLesson(FlowLesson lesson, GameData row) => (this.lesson, Row) = (lesson, row);

    public GameData Row { get; }

    /// <summary>As the table writes it: "P" for practice.</summary>
    public string? Function => lesson.Filter.GameFunction;

    /// <summary>
    /// Every row with every set, game function and letter case that it can meet, in the order of learning. Rows that no
    /// step offers come last, without a set.
    /// </summary>
    public static List<TrialLesson> All()
    {
        var offered = DataUtility
            .curriculumFlow.CurriculumFlowData.Select(FlowLesson.Of)
            .Concat(DataUtility.puzzleBotFlow.PuzzleBotFlowData.Select(FlowLesson.Of))
            .SelectMany(lesson => lesson.InTable.Select(row => new TrialLesson(lesson, row)))
            .DistinctBy(each => (each.Row, each.ToString()))
            .ToList();
        return [.. offered, .. DataUtility.games.GameData.Except(offered.Select(each => each.Row)).Select(Alone)];
    }

    /// <summary>The first that a child meets in this game, or in any, and whose row suits.</summary>
    public static TrialLesson First(string? game, Predicate<GameData>? suits = null) =>
        All().Find(lesson => (game == null || lesson.Row.Game == game) && (suits?.Invoke(lesson.Row) ?? true))
        ?? throw new KeyNotFoundException($"The game table has no such row for \"{game ?? "any game"}\".");

    /// <summary>Of all that its cell offers, the smallest number of wrong answers.</summary>
    internal static int FewestOthers(GameData row) =>
        row
            .DistractorNumber.FilteredData.SelectMany(part => part.Options)
            .Append(row.DistractorNumber.UnfilteredData)
            .Select(GameCellData.NumberIn)
            .Where(number => number > 0)
            .DefaultIfEmpty()
            .Min();

    /// <summary>Builds a prepared game's data, for the next load of that scene to receive.</summary>
    /// <param name="sceneName">A scene with another name than the game's gets the data and colours under its own.</param>
    public static async Task HandOver(GameData game, string sceneName)
    {
        var handler = DataHandler.Instance;
        var (keys, data, distractors) = await handler.SetGame(game, game.WordSet);
        handler.SetData(keys, data, distractors, game.Game == sceneName ? game : Lent(game, sceneName));
        // Or the scene that is open would take the new data with it as it goes.
        if (Scenes.IsLoaded(sceneName))
            Settings.SetInt(DataHandler.RestartingKey, 1);
    }

    /// <summary>A game of one's own, with its options drawn and its set in hand.</summary>
    public GameData Prepare() => lesson.Prepare(Row);

    public override string ToString() =>
        $"{Row.Stage} {lesson.Filter.GameFunction}{lesson.Filter.LetterCase}: "
        + (lesson.Set is [] ? Row.Competency : string.Join(' ', lesson.Set));

    static TrialLesson Alone(GameData row) =>
        new(new FlowLesson([row], new() { GameFunction = row.GameFunction.GetOptions("")?.FirstOrDefault() }, []), row);

    static GameData Lent(GameData game, string sceneName)
    {
        var table = DataUtility.colorCodes;
        var (lent, colours) = (game.Copy(), BuiltIn.Copy(DataSystem.GetColorCode(game.Game) ?? new()));
        lent.Game = colours.Game = sceneName;
        table.ColorCodeData = [.. table.ColorCodeData.Where(row => row.Game != sceneName), colours];
        return lent;
    }
}
