/*
 * Answers questions to the loaded game and set tables by filtering their rows anew at each call,
 * so an answer follows the table as it is then. The menu questions narrow step by step, from
 * pillar to subject, stage, competency and skill, and compare the first four exactly. The searches
 * for games compare some or all texts without regard to letter case. The rows must have been
 * cleaned by the loads first, because that settles the spelling of competencies and skills.
 */
namespace Corvanta.Vadavizeza.Curriculum;

// Questions to the game table and the set table.
public abstract partial class DataUtility
{
    /// <summary>
    /// Keeps the order of the table, as the subjects do, while stages, competencies and skills are
    /// sorted.
    /// </summary>
    public static List<string> GetPillars() => [.. games.GameData.Select(row => row.Pillar).Distinct()];

    public static List<string> GetSubjects(string? pillar) =>
        [.. games.GameData.Where(row => row.Pillar == pillar).Select(row => row.Subject).Distinct()];

    public static List<string> GetStages(string? pillar, string? subject) =>
        Sorted(GamesOf(pillar, subject).Select(row => row.Stage));

    public static List<string> GetCompetencies(string? pillar, string? subject, string? stage) =>
        Sorted(GamesOf(pillar, subject).Where(row => row.Stage == stage).Select(row => row.Competency));

    public static List<string> GetSkills(string? pillar, string? subject, string? stage, string? competency) =>
        Sorted(GamesOf(pillar, subject, stage, competency).Select(row => row.Skill));

    public static List<string> GetColorCode(string? pillar, string? subject, string? stage, string? competency) =>
        [.. GamesOf(pillar, subject, stage, competency).Select(row => row.ColorCode.GetCurrentData()).Distinct()];

    /// <summary>
    /// For the puzzle bot, the pillar, subject and game function play no part, an empty skill means
    /// any, and the rows stay in table order. Otherwise all of them count, and an empty skill finds
    /// nothing, because cleaning writes "None" for a blank one.
    /// </summary>
    public static List<GameData> GetGames(GameFilter filter, bool isPuzzleBot) =>
        isPuzzleBot
            ? games.GameData.FindAll(row => Teaches(row, filter.Stage, filter.Competency, filter.Skill))
            : Serving(
                filter.GameFunction,
                GamesOf(filter.Pillar, filter.Subject, filter.Stage, filter.Competency)
                    .Where(row => Alike(row.Skill, filter.Skill))
            );

    /// <summary>
    /// Unlike the search by GameFilter, this one leaves the subject out and takes an empty skill as
    /// any.
    /// </summary>
    public static List<GameData> GetGames(CurriculumFlowFilter filter) =>
        Serving(
            filter.GameFunction,
            games.GameData.Where(row =>
                Teaches(row, filter.Stage, filter.Competency, filter.Skill) && Alike(row.Pillar, filter.Pillar)
            )
        );

    public static List<GameData> GetGamesByCompetency(string? competency) =>
        games.GameData.FindAll(row => row.Competency == competency);

    /// <summary>The first set of the competency whose skill is a piece of the filter's.</summary>
    public static SetData? GetSet(GameFilter filter) =>
        sets.SetData.Find(row =>
            row.Competency == filter.Competency
            && (filter.Skill ?? "").Contains(row.Skill, StringComparison.OrdinalIgnoreCase)
        );

    public static void PrintGame()
    {
        foreach (var row in games.GameData)
            Log.Info(row.ToString());
    }

    public static void PrintFilter(GameFilter filter) =>
        Log.Info(
            string.Join(" : ", filter.Pillar, filter.Subject, filter.Stage, filter.Competency, filter.GameFunction)
        );

    static IEnumerable<GameData> GamesOf(string? pillar, string? subject) =>
        games.GameData.Where(row => row.Pillar == pillar && row.Subject == subject);

    /// <summary>
    /// Null is no wildcard here: it matches only rows whose own value is null.
    /// </summary>
    static IEnumerable<GameData> GamesOf(string? pillar, string? subject, string? stage, string? competency) =>
        GamesOf(pillar, subject).Where(row => row.Stage == stage && row.Competency == competency);

    /// <summary>
    /// Only the empty text stands for any skill; a null skill is compared like another value and so
    /// matches no cleaned row.
    /// </summary>
    static bool Teaches(GameData row, string? stage, string? competency, string? skill) =>
        Alike(row.Competency, competency) && Alike(row.Stage, stage) && (skill == "" || Alike(row.Skill, skill));

    /// <summary>
    /// The sort is stable, so several rows of one game keep their table order among themselves.
    /// </summary>
    static List<GameData> Serving(string? function, IEnumerable<GameData> rows) =>
        [
            .. rows.Where(row => row.GameFunction.OptionExists(function))
                .OrderBy(row => row.Game, StringComparer.OrdinalIgnoreCase),
        ];

    /// <summary>
    /// Doubles are dropped by exact spelling and only the sorting ignores case, so "Shapes" and
    /// "shapes" would both stay, side by side.
    /// </summary>
    static List<string> Sorted(IEnumerable<string> texts) =>
        [.. texts.Distinct().Order(StringComparer.OrdinalIgnoreCase)];

    static bool Alike(string? one, string? other) => string.Equals(one, other, StringComparison.OrdinalIgnoreCase);
}
