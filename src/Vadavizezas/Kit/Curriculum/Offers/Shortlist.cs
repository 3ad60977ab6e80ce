namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Narrows the games of a row down to those that the child is least likely to be tired of.</summary>
static class Shortlist
{
    public const int Wanted = 2;

    /// <summary>Two games that differ in more than their dress, or one alone.</summary>
    public static List<GameData> Choose(List<GameData> games)
    {
        var candidates = games.ToList();
        CheckBlacklistGames(candidates);
        CheckLastPlayedGame(candidates);
        return LeastPlayed(candidates);
    }

    public static List<GameData> LeastPlayed(List<GameData> candidates)
    {
        // Of two dresses of one game, the one that was refused makes way for the other.
        List<GameData> sorted = [.. candidates.InRandomOrder().OrderBy(TimesCompleted).ThenBy(IsRefused)];
        return [.. sorted.Take(1), .. sorted.Where(other => IsAnother(sorted[0], other)).Take(Wanted - 1)];
    }

    /// <summary>The games of one group are one game in several dresses, and no choice.</summary>
    public static bool IsAnother(GameData one, GameData other) =>
        one.GroupName != other.GroupName && one.Themes != other.Themes;

    public static int TimesCompleted(GameData game) =>
        DataSystem.GamePlayedCount.GamesPlayed.Find(entry => entry.Game == game.Game)?.PlayedCount ?? 0;

    /// <summary>Neither just played, nor refused or left.</summary>
    public static bool IsFresh(GameData game) =>
        game.Game != DataSystem.LastPlayedGame && !DataSystem.IsGameInBlacklist(game.Game);

    static bool IsRefused(GameData game) => DataSystem.IsGameInBlacklist(game.Game);

    // What was refused longest ago comes back first.
    static void CheckBlacklistGames(List<GameData> candidates)
    {
        foreach (var entry in DataSystem.BlacklistedGames.AsEnumerable().Reverse())
            if (entry.NumberOfTimes > 0 && candidates.Count > Wanted)
                candidates.Remove(candidates.Find(game => game.Game == entry.GameName)!);
    }

    static void CheckLastPlayedGame(List<GameData> candidates)
    {
        var name = DataSystem.LastPlayedGame;
        if (DataSystem.AllGames.GameData.Find(game => game.Game == name) is not { } last)
            return;
        // It goes before its sisters, or it could stay as one of the two that are left.
        foreach (var game in candidates.Where(InItsGroup).OrderBy(game => game.Game != name).ToList())
            if (candidates.Count > Wanted)
                candidates.Remove(game);

        bool InItsGroup(GameData game) => game.GroupName == last.GroupName;
    }
}
