/*
 * Loads the curriculum's tables and keeps them on one shelf, which the static properties read.
 * Each load method starts its tables together and ends when all have ended; every table is put in
 * place as it arrives, so some can be filled while others are still empty. Game and set rows are
 * cleaned before they are stored, and the questions in the other part of this class rely on that.
 * Only the words depend on the user's accent, and the content load remembers which accent it was
 * started for.
 */
using System.Globalization;
using Corvanta.Bundles;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// Holds the curriculum's tables, the user and the child's flow records. A table has no rows until its load has ended.
/// </summary>
public abstract partial class DataUtility
{
    /// <summary>
    /// Only classes of this assembly can derive from this one, to share its tables.
    /// </summary>
    private protected DataUtility() { }

    public static Data.Games games => Tables.Games;
    public static Data.Sets sets => Tables.Sets;
    public static Data.CurriculumFlow curriculumFlow => Tables.CurriculumFlow;
    public static Data.PuzzleBotFlow puzzleBotFlow => Tables.PuzzleBotFlow;
    public static Data.ColorCodes colorCodes => Tables.ColorCodes;
    public static Data.ColorOutlines colorOutlines => Tables.ColorOutlines;
    public static Data.Colors colors => Tables.Colors;
    public static Data.Words words => Tables.Words;
    public static Data.Numbers numbers => Tables.Numbers;
    public static Data.Rhymes rhymes => Tables.Rhymes;
    public static Data.SightWords sightWords => Tables.SightWords;
    public static Data.Sentences sentences => Tables.Sentences;
    public static Data.Shapes shapes => Tables.Shapes;
    public static Data.Coins coins => Tables.Coins;
    public static Data.PuzzleBackgrounds puzzleBackgrounds => Tables.PuzzleBackgrounds;
    public static List<OEGameData> AllOpeningExperienceGameData => Tables.OpeningGames;
    public static HardcodedFlowRules flowRulesNormal => Tables.FlowRules;
    public static HardcodedFlowRules flowRulesPB => Tables.PuzzleBotRules;

    /// <summary>The user's accent, as word tables and recordings are named.</summary>
    internal static string SpokenAccent =>
        user?.Accent?.ToLower() switch
        {
            "aus" or "au" => "aus",
            "uk" => "uk",
            _ => "us",
        };

    /// <summary>
    /// Asked for at each use. Loads replace tables or their lists, so code that holds on to one
    /// across a load may go on reading the old rows.
    /// </summary>
    static Shelf Tables => Theatre.Keep<Shelf>();

    /// <summary>
    /// The counts are logged only after all four loads have ended; if one of them throws, they are
    /// not reached.
    /// </summary>
    public static async Task LoadFlowData()
    {
        await Task.WhenAll(
            Record<Data.CurriculumFlow>("platformflow", table => Tables.CurriculumFlow = table),
            Resources.LoadDeserialze<Data.PuzzleBotFlow>(
                Address("puzzlebotflow"),
                table => Tables.PuzzleBotFlow = table
            ),
            Resources.Load<HardcodedFlowRules>("FlowRulesNormal", rules => Tables.FlowRules = rules),
            Resources.Load<HardcodedFlowRules>("FlowRulesPB", rules => Tables.PuzzleBotRules = rules)
        );
        Log.Info($"Flow data {curriculumFlow.CurriculumFlowData.Count}");
        Log.Info($"Flow data {puzzleBotFlow.PuzzleBotFlowData.Count}");
    }

    /// <summary>
    /// The list is exchanged only once the new rows are clean, so until then readers see the former
    /// one.
    /// </summary>
    public static Task LoadGamesData() => Rows<GameData>("games", rows => games.GameData = Cleaned(rows));

    public static Task LoadSetData() => Rows<SetData>("sets", rows => sets.SetData = Cleaned(rows));

    public static Task LoadColorData() =>
        Task.WhenAll(
            Record<Data.ColorCodes>("colorcodes", table => Tables.ColorCodes = table),
            Record<Data.ColorOutlines>("coloroutline", table => Tables.ColorOutlines = table),
            Record<Data.Colors>("colors", table => Tables.Colors = table)
        );

    /// <summary>All that questions are made of, with the words of the user's accent. Asked again, it loads only for another accent.</summary>
    public static Task LoadCurriculumData()
    {
        // Read once, so that the load and the note of its accent agree even if the user changes
        // meanwhile.
        var accent = SpokenAccent;
        // A load of the same accent is shared while it runs and reused once it has brought words.
        // One that ended without words is started again. Only the latest accent is remembered:
        // "us", then "uk", then "us" again makes three loads.
        if (Tables.Content is { } load && load.Accent == accent && (!load.Task.IsCompleted || words.WordData.Count > 0))
            return load.Task;
        // From here until the new words arrive the word table is empty, because LoadContent puts a
        // fresh one in place at once.
        Tables.Content = (accent, LoadContent(accent));
        return Tables.Content.Value.Task;
    }

    /// <summary>
    /// Changes the given list itself and returns it. Invalid rows go first, so a name that stands
    /// in one of them is not handed down to the rows below.
    /// </summary>
    internal static List<GameData> Cleaned(List<GameData> rows)
    {
        Log.Info($"Game Data count {rows.Count}");
        rows.RemoveAll(row => !row.IsValid());
        var nameAbove = "";
        foreach (var row in rows)
        {
            // A row without a game belongs to the one above: "A", "", "B", "" becomes "A", "A",
            // "B", "B". The order of the rows therefore matters until this loop is done.
            nameAbove = row.Game = string.IsNullOrEmpty(row.Game) ? nameAbove : row.Game;
            row.Competency = TitleCase(row.Competency);
            row.Skill = string.IsNullOrEmpty(row.Skill) ? "None" : TitleCase(row.Skill);
        }
        return rows;
    }

    /// <summary>
    /// A set needs a competency and options in its first cell. A blank skill becomes empty text,
    /// not "None" as in the game table, and GetSet finds empty text in any skill, so such a set
    /// serves its whole competency unless an earlier row fits.
    /// </summary>
    internal static List<SetData> Cleaned(List<SetData> rows)
    {
        rows.RemoveAll(row => string.IsNullOrEmpty(row.Competency) || !row.Set1.HasOptions());
        foreach (var row in rows)
            (row.Competency, row.Skill) = (TitleCase(row.Competency), TitleCase(row.Skill));
        return rows;
    }

    /// <summary>The tables that are there now, whatever is loaded later.</summary>
    private protected static object TablesForWorker() => Tables with { };

    static Task LoadContent(string accent)
    {
        // The words are written through this variable and not through the shelf. If the accent
        // changes while they are on their way, the late rows land in the table that was put aside,
        // not among the new accent's words.
        var ofAccent = Tables.Words = new();
        return Task.WhenAll(
            Rows<Data.WordData>($"curriculumdata_{accent}", rows => ofAccent.WordData = rows),
            Record<Data.Numbers>("numbers", table => Tables.Numbers = table),
            Record<Data.Rhymes>("rhymes", table => Tables.Rhymes = table),
            Rows<SightWordData>("sightwords", rows => sightWords.SightWordData = rows),
            Rows<SentenceData>("sentences", rows => sentences.SentencesData = rows),
            Rows<ShapesData>("shapes", rows => shapes.shapes = rows),
            Record<Data.Coins>("coins", table => Tables.Coins = table),
            Record<Data.PuzzleBackgrounds>("puzzlebackgrounds", table => Tables.PuzzleBackgrounds = table),
            Rows<OEGameData>("openingexperiencegames", rows => Tables.OpeningGames = OEGameData.Playable(rows))
        );
    }

    /// <summary>
    /// For a table whose file is one whole object, which arrives as the holder itself; Rows is for
    /// those that arrive as a bare list.
    /// </summary>
    static Task Record<T>(string table, Action<T> arrived) => Resources.Load(Address(table), arrived);

    static Task Rows<T>(string table, Action<List<T>> arrived) => Resources.LoadDeserialze(Address(table), arrived);

    static string Address(string table) => $"CurriculumData/{table}";

    /// <summary>
    /// Makes "letter sounds" into "Letter Sounds" but leaves words in capitals alone, and null
    /// becomes empty text. The invariant culture gives the same spelling on every device, which the
    /// exact comparisons of competencies need.
    /// </summary>
    static string TitleCase(string? text) => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text ?? "");

    /// <summary>
    /// A record, so that TablesForWorker can copy it with one expression. The copy is shallow: a
    /// table put on the shelf later does not reach it, but the two share the holders that were
    /// there.
    /// </summary>
    sealed record Shelf
    {
        public Data.Games Games = new();
        public Data.Sets Sets = new();
        public Data.CurriculumFlow CurriculumFlow = new();
        public Data.PuzzleBotFlow PuzzleBotFlow = new();
        public Data.ColorCodes ColorCodes = new();
        public Data.ColorOutlines ColorOutlines = new();
        public Data.Colors Colors = new();
        public Data.Words Words = new();
        public Data.Numbers Numbers = new();
        public Data.Rhymes Rhymes = new();
        public Data.SightWords SightWords = new();
        public Data.Sentences Sentences = new();
        public Data.Shapes Shapes = new();
        public Data.Coins Coins = new();
        public Data.PuzzleBackgrounds PuzzleBackgrounds = new();
        public List<OEGameData> OpeningGames = [];
        public HardcodedFlowRules FlowRules = new();
        public HardcodedFlowRules PuzzleBotRules = new();
        /// <summary>
        /// Null until the curriculum data is first asked for.
        /// </summary>
        public (string Accent, Task Task)? Content;
    }
}
