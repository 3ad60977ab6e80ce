namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Games with nothing left to chance in their rows, for testers and the opening experience.</summary>
public static class DefaultGameDataUtility
{
    /// <summary>A copy of the game's first row, with its first options; none if the table has no such game.</summary>
    public static GameData? GetDefaultGame(string gameName, GameFilter filter)
    {
        DataSystem.FilterByGameInAllGames(filter, gameName, 0);
        if (DataUtility.games.GameData.Find(row => row.Game == gameName)?.Copy() is not { } game)
            return null;
        SetCurriculumDataForGame(game);
        return game;
    }

    /// <summary>Game function "T" if it has that, else "P", and the first option of every cell for that function.</summary>
    public static void SetCurriculumDataForGame(GameData game)
    {
        var function = game.GameFunction.OptionExists("T") ? "T" : "P";
        game.GameFunction.SetCurrentData(function);
        GameCellData[] cells =
        [
            game.NumberOfQuestions,
            game.CurriculumUnits,
            game.LetterCase,
            game.VocabularyDifficulty,
            game.NumberOfLetters,
            game.DistractorNumber,
            game.DistractorDifficulty,
            game.GamePlayDifficulty,
            game.CurriculumDifficulty,
            game.ColorCode,
            game.SyllableNumberOfSounds,
            game.VocabularyNumberOfSounds,
        ];
        foreach (var cell in cells.Where(cell => cell.FilteredData.Count > 0))
            cell.SelectOption(0, cell.BucketExists(function) ? function : "");
    }
}
