namespace Corvanta.Vadavizeza.Curriculum;

// The lists from which a tester picks a game step by step, and then its options.
public sealed partial class DataSystem
{
    public static List<GameData> Games => Steps.Games;
    public static SetData? Set => Steps.Set;
    public static List<string> Pillars => Steps.Pillars;
    public static List<string> Subjects => Steps.Subjects;
    public static List<string> Stages => Steps.Stages;
    public static List<string> Competencies => Steps.Competencies;
    public static List<string> Skills => Steps.Skills;
    public static List<string> GameFunctions => ["P", "T", "R"];

    public static List<string> Questions => OptionsOf(game => game.NumberOfQuestions);
    public static List<string> Units => OptionsOf(game => game.CurriculumUnits);
    public static List<string> LetterCase => OptionsOf(game => game.LetterCase);
    public static List<string> VocabularyDifficulty => OptionsOf(game => game.VocabularyDifficulty);
    public static List<string> NumberOfSounds => OptionsOf(game => game.VocabularyNumberOfSounds);
    public static List<string> SyllableNumberOfSounds => OptionsOf(game => game.SyllableNumberOfSounds);
    public static List<string> NumberOfLetters => OptionsOf(game => game.NumberOfLetters);
    public static List<string> DistractorDifficulty => OptionsOf(game => game.DistractorDifficulty);
    public static List<string> NumberOfDistractor => OptionsOf(game => game.DistractorNumber);
    public static List<string> GameDifficulty => OptionsOf(game => game.GamePlayDifficulty);
    public static List<string> CurriculumDifficulty => OptionsOf(game => game.CurriculumDifficulty);
    public static List<string> ColorCode => OptionsOf(game => game.ColorCode);

    static Choices Steps => Theatre.Keep<Choices>();

    public static void InitializeGamesData()
    {
        (Steps.Games, Steps.Set, Steps.Pillars) = ([], new(), GetPillars());
        (Steps.Subjects, Steps.Stages, Steps.Competencies, Steps.Skills) = ([], [], [], []);
        InitSecondaryFilter();
    }

    public static void InitSecondaryFilter() => (Steps.Picked, Steps.Options) = (null, []);

    public static void FilterGames(GameFilter filter, bool isPuzzleBot) => Steps.Games = GetGames(filter, isPuzzleBot);

    public static void FilterGames(CurriculumFlowFilter filter) => Steps.Games = GetGames(filter);

    public static void FilterSets(GameFilter filter) => Steps.Set = GetSet(filter);

    public static void FilterByPillar(GameFilter filter) => Steps.Subjects = GetSubjects(filter.Pillar);

    public static void FilterBySubject(GameFilter filter) => Steps.Stages = GetStages(filter.Pillar, filter.Subject);

    public static void FilterByStage(GameFilter filter) =>
        Steps.Competencies = GetCompetencies(filter.Pillar, filter.Subject, filter.Stage);

    public static void FilterByCompetency(GameFilter filter) =>
        Steps.Skills = GetSkills(filter.Pillar, filter.Subject, filter.Stage, filter.Competency);

    public static List<GameData> FilterByCompetency(string competency) => GetGamesByCompetency(competency);

    /// <summary>Lists the options of one of <see cref="Games"/> in the filter's game function, whose parts it selects.</summary>
    public static void FilterByGame(GameFilter filter, string gameName, int gameIndex) =>
        Pick(Games, filter, gameName, gameIndex);

    public static void FilterByGameInAllGames(GameFilter filter, string gameName, int gameIndex) =>
        Pick(games.GameData, filter, gameName, gameIndex);

    static void Pick(List<GameData> rows, GameFilter filter, string gameName, int gameIndex)
    {
        InitSecondaryFilter();
        if (rows.FindAll(row => row.Game == gameName).IndexBounded(gameIndex) is not { } game)
            return;
        Steps.Picked = game;
        GameCellData[] cells =
        [
            game.NumberOfQuestions,
            game.CurriculumUnits,
            game.VocabularyDifficulty,
            game.NumberOfLetters,
            game.VocabularyNumberOfSounds,
            game.SyllableNumberOfSounds,
            game.DistractorDifficulty,
            game.DistractorNumber,
            game.GamePlayDifficulty,
            game.CurriculumDifficulty,
            game.ColorCode,
            game.LetterCase,
        ];
        foreach (var cell in cells)
            Steps.Options[cell] = [.. cell.GetOptions(filter.GameFunction) ?? []];
    }

    static List<string> OptionsOf(Func<GameData, GameCellData> cell) =>
        Steps.Picked is { } game ? Steps.Options.GetValueOrDefault(cell(game), []) : [];

    sealed class Choices
    {
        public List<GameData> Games = [];
        public SetData? Set;
        public List<string> Pillars = [];
        public List<string> Subjects = [];
        public List<string> Stages = [];
        public List<string> Competencies = [];
        public List<string> Skills = [];
        public GameData? Picked;
        public Dictionary<GameCellData, List<string>> Options = [];
    }
}
