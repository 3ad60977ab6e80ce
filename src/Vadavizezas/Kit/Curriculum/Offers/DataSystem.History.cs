namespace Corvanta.Vadavizeza.Curriculum;

// What the curriculum remembers of its offers.
public sealed partial class DataSystem
{
    /// <summary>From this many refusals on, a further one is dated.</summary>
    public const int BlacklistThreshold = 1;

    public static string? LastPlayedGame => CurriculumState.LastPlayedGame;
    public static List<LastPickedGameData> LastPickedGames => CurriculumState.LastPickedGamesData;
    public static ref string? OfferedAgain => ref CurriculumState.OfferedAgain;
    public static int TotalGamesCompleted => CurriculumState.TotalGamesCompleted;
    public static SkippedCompetency.SkippedData TempSkippedCompetency => CurriculumState.TempSkippedCompetency;
    public static List<BlacklistGameData> BlacklistedGames => blacklistGames.BlacklistGamesData;
    public static GamePlayedCountData GamePlayedCount => gamePlayedCount;

    static CurriculumController Controller =>
        curriculumController ?? throw new InvalidOperationException("Nobody is playing: call InitUser first.");

    /// <summary>
    /// The next offer: two different games with their options chosen, each with its own word set. There are fewer only
    /// if fewer games are built, and then a warning says so. While anything moves, await <see cref="ChooseGames"/>.
    /// </summary>
    public static (List<GameData> games, List<string> set, int rowIndex) GetGamesToPlay()
    {
        var offer = Controller.GetGamesToPlayNext();
        SaveLastPickedGames(offer.games, offer.rowIndex);
        return offer;
    }

    /// <summary>The puzzle comes first. Empty, with a warning, if there is none to play.</summary>
    public static List<GameData> GetPuzzleBotGamesToPlay()
    {
        var offered = Controller.GetPBGameToPlayNext();
        SaveLastPickedGames(offered, -1);
        return offered;
    }

    public static void SaveLastPickedGames(List<GameData> games, int rowIndex)
    {
        foreach (var game in games)
            LastPickedGames.Add(
                new()
                {
                    GameName = game.Game,
                    Competency = game.Competency,
                    rowIndex = rowIndex,
                }
            );
        SavePlatformFlow();
    }

    /// <summary>The child has sent the bot away. Who was only called away meets the same offer again.</summary>
    public static void RefuseOffer()
    {
        LastPickedGames.ForEach(picked => picked.IsRefused = true);
        SavePlatformFlow();
    }

    public static void ClearLastPickedGames()
    {
        CurriculumState.LastPickedGamesData = [];
        SavePlatformFlow();
    }

    public static bool IsItTimeForAPuzzleBot() => !CurriculumState.PuzzleBotRejected && Controller.CanPlayPuzzleBot();

    public static void SetPuzzleBotRejection(bool rejected)
    {
        CurriculumState.PuzzleBotRejected = rejected;
        SavePlatformFlow();
    }

    public static void OnGamePlayed(string gameName, bool isPuzzleBot)
    {
        foreach (var picked in LastPickedGames.Where(picked => picked.GameName == gameName))
            picked.IsPlayed = true;
        CurriculumState.IsPuzzleBot = isPuzzleBot;
        if (!isPuzzleBot)
            CurriculumState.LastPlayedGame = gameName;
        SetPuzzleBotRejection(false);
    }

    public static void SetGameCompleted(string gameName)
    {
        if (Picked(gameName) is { } picked)
        {
            picked.IsCompleted = true;
            CurriculumState.TotalGamesCompleted++;
        }
        if (gamePlayedCount.GamesPlayed.Find(entry => entry.Game == gameName) is { } played)
            played.PlayedCount++;
        else
            gamePlayedCount.GamesPlayed.Add(new() { Game = gameName, PlayedCount = 1 });
        SavePlatformFlow();
    }

    /// <summary>Before its end, or after it.</summary>
    public static void SetGameLeft(string gameName)
    {
        Picked(gameName)?.IsLeft = true;
        SaveState();
    }

    public static bool IsGamePlayed(string gameName) => Picked(gameName) is { IsPlayed: true };

    public static bool IsGameCompleted(string gameName) => Picked(gameName) is { IsCompleted: true };

    public static bool GetIsLastPlayedGameCompleted(string gameName) => IsGameCompleted(gameName);

    /// <summary>The game that was refused last stands last.</summary>
    public static void AddBlacklistedGame(string gameName)
    {
        var entry = Blacklisted(gameName) ?? new() { GameName = gameName };
        RemoveFromBlacklist(gameName);
        BlacklistedGames.Add(entry);
        if (++entry.NumberOfTimes > BlacklistThreshold)
            entry.FinalBlacklistDate = Clock.Now.Date.ToString();
    }

    public static void RemoveFromBlacklist(string gameName) => BlacklistedGames.Remove(Blacklisted(gameName)!);

    public static bool IsGameInBlacklist(string gameName) => Blacklisted(gameName) != null;

    /// <summary>The first that waits to come back; ("", -1) if none does.</summary>
    public static (string? competency, int rowIndex) GetSkippedCompetency() =>
        skippedCompetencies.skippedData is [var first, ..] ? (first.competency, first.rowIndex) : ("", -1);

    public static void SetTempSkippedCompetency(string competency, int rowIndex)
    {
        CurriculumState.TempSkippedCompetency = new() { competency = competency, rowIndex = rowIndex };
        SaveState();
    }

    public static void ResetTempSkippedCompetency() => CurriculumState.TempSkippedCompetency = default;

    public static void AddNewSkippedCompetency(string competency, int rowIndex) =>
        skippedCompetencies.Add(competency, rowIndex);

    public static void RemoveFromSkippedCompetency(string? competency) => skippedCompetencies.Remove(competency);

    static LastPickedGameData? Picked(string gameName) => LastPickedGames.Find(picked => picked.GameName == gameName);

    static BlacklistGameData? Blacklisted(string gameName) =>
        BlacklistedGames.Find(entry => entry.GameName == gameName);
}
