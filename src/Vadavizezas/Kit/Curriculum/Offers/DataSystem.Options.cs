namespace Corvanta.Vadavizeza.Curriculum;

// Settling the cells of a game for one play.
public sealed partial class DataSystem
{
    /// <summary>Every cell by chance, within one game function if one is named.</summary>
    public static void RandomizeGameOptions(ref GameData game, string? bucket = null)
    {
        game.GameFunction.SelectRandomOption(option => string.IsNullOrEmpty(bucket) || option == bucket, bucket);
        game.LetterCase.SelectRandomOption(bucket: bucket);
        DrawOptions(game, bucket);
    }

    /// <summary>Game function and letter case as the filter says, the other cells by chance.</summary>
    public static void ChooseGameOptions(GameData game, GameFilter filter)
    {
        if (game.GameFunction.HasOptions())
            game.GameFunction.SelectOption(filter.GameFunction);
        if (game.LetterCase.HasOptions())
            game.LetterCase.SelectOption(filter.LetterCase);
        DrawOptions(game, filter.GameFunction);
    }

    static void DrawOptions(GameData game, string? bucket)
    {
        Draw(
            game.GamePlayDifficulty,
            game.NumberOfQuestions,
            game.CurriculumUnits,
            game.CurriculumDifficulty,
            game.VocabularyDifficulty
        );
        CurriculumRules.GetVocabularyLettersAndSounds(game);
        Draw(
            game.DistractorNumber,
            game.DistractorDifficulty,
            game.ColorCode,
            game.VocabularyNumberOfSounds,
            game.SyllableNumberOfSounds
        );
        game.PrintGame();

        void Draw(params ReadOnlySpan<GameCellData> cells)
        {
            foreach (var cell in cells)
                cell.SelectRandomOption(bucket: bucket);
        }
    }
}
