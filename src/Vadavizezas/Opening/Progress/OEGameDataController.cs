using System.Globalization;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Says which games the bots of the opening experience offer, prepares them, and books them as played.</summary>
public sealed class OEGameDataController : Component
{
    public const string GAME_PUZZLEBOT = "PuzzleBot";
    public const string GAME_BEETLEBOTS = "BeetleBots";

    /// <summary>So many games one bot offers.</summary>
    public int _numOfGameOptions { get; init; } = 1;

    /// <summary>Those of the child's level, in their order.</summary>
    public static List<OEGameData> GameData => GetGamesInBucket(OpeningExperienceSaveData.GetInstance().bucket);

    public static DataHandler GetDataHandler() => DataHandler.Instance;

    public static List<OEGameData> GetGamesInBucket(int bucket) =>
        [
            .. DataSystem
                .GetOpeningExperienceGameData()
                .Where(row => row.Bucket.GetCurrentDataNumeric() == bucket)
                .OrderBy(NumberOf),
        ];

    /// <summary>The next that have not been played; none after the last.</summary>
    public List<OEGameData> GetGamesToPlay()
    {
        var played = OpeningExperienceSaveData.GetInstance().GamesCompleted;
        return
        [
            .. GameData
                .Where(row => !row.Game.Contains(GAME_PUZZLEBOT) && !played.Contains(NumberOf(row)))
                .Take(_numOfGameOptions),
        ];
    }

    /// <summary>The game's number among those of the child's level.</summary>
    public static int GetGameOrder(GameData game) =>
        game.Game == GAME_BEETLEBOTS ? 1 : NumberOf(GameData.First(row => row.Game == game.Game));

    /// <summary>Builds the game's questions for its scene, which may be loaded once this has called back.</summary>
    public static void InitializeGameToPlay(OEGameData chosen, Action prepared) =>
        GetDataHandler()
            .SetGame(
                WithoutChance(chosen),
                chosen.Set.GetOptions(""),
                chosen.SubSet.GetOptions(""),
                chosen.DistractorsSet.GetOptions(""),
                null,
                (_, _, _) => prepared()
            )
            .Forget();

    /// <summary>A copy of a game's row with the first of its options.</summary>
    public static GameData WithoutChance(GameData row)
    {
        var game = row.Copy();
        DataSystem.InitializeGamesData();
        var usual = DefaultGameDataUtility.GetDefaultGame(
            game.Game,
            new GameFilter { GameFunction = game.GameFunction }
        );
        game.LetterCase = usual?.LetterCase ?? game.LetterCase;
        game.Competency = TitleCase(game.Competency);
        game.Skill = TitleCase(game.Skill);
        DefaultGameDataUtility.SetCurriculumDataForGame(game);
        return game;
    }

    /// <summary>The game that this child played last has this number. Whether it was completed does not matter.</summary>
    public static bool CheckIfGameWasCompleted(int gameOrder) =>
        GetDataHandler().GetAnalyticsData().GetAllData()?.SessionData is { Game.Length: > 0 } session
        && session.ProfileId == DataSystem.ChildId
        && GameData.Exists(row => row.Game == session.Game && NumberOf(row) == gameOrder);

    /// <summary>The pending game and its bot join those that have had their turn, if the game was played.</summary>
    public static void SaveGameData() =>
        OEDataUtility.Change(progress =>
        {
            if (progress.WasLastGameCompleted)
            {
                Book(progress.LastPickedGame, progress.GamesCompleted);
                Book(progress.LastSelectedBot, progress.BotsCollected);
            }
            (progress.LastPickedGame, progress.LastSelectedBot, progress.WasLastGameCompleted) = (-1, -1, false);
        });

    internal static void Book(int number, List<int> played)
    {
        if (number >= 0 && !played.Contains(number))
            played.Add(number);
    }

    /// <summary>Its place among those of its level, from 1.</summary>
    public static int NumberOf(OEGameData row) => row.GameOrder.GetCurrentDataNumeric();

    static string TitleCase(string? text) => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text ?? "");
}
