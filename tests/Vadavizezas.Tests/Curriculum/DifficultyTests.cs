namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class DifficultyTests : IDisposable
{
    static readonly string[] grades = ["Easy", "Medium", "Hard"];

    readonly Rehearsal show = new();

    public DifficultyTests() => show.Finish(DataSystem.InitializeDummyUser());

    public void Dispose() => show.Dispose();

    // A new stage may go through the sets again, with harder games or in capitals.
    [Theory]
    [InlineData('A')]
    [InlineData('C')]
    [InlineData('E')]
    public void Within_a_stage_only_a_review_goes_back_to_an_earlier_set(char door)
    {
        var falls = DataSystem
            .Flow.Where(row => row.GameFunction != "R" && (row.Door == "" || row.Door.Contains(door)))
            .GroupBy(row => (row.Stage, row.Competency, row.Skill))
            .SelectMany(strand => strand.Zip(strand.Skip(1)))
            .Where(step => GameCellData.NumberIn(step.Second.Set) < GameCellData.NumberIn(step.First.Set));

        Assert.Empty(falls.Select(step => $"Row {step.Second.Index} is easier than row {step.First.Index}."));
    }

    [Fact]
    public void No_game_is_easier_at_a_later_stage()
    {
        var falls = DataSystem
            .AllGames.GameData.OrderBy(row => row.Stage)
            .GroupBy(row => (row.Game, row.Competency, row.Skill))
            .SelectMany(rows => rows.Zip(rows.Skip(1)))
            .Where(step => Hardness(step.First).Zip(Hardness(step.Second)).Any(pair => pair.Second < pair.First));

        Assert.Empty(falls.Select(step => $"{step.Second} is easier than in stage {step.First.Stage}."));
    }

    static int[] Hardness(GameData row) =>
        [
            Highest(row.NumberLimitMaths),
            Highest(row.NumberOfQuestions),
            Highest(row.NumberOfLetters),
            Highest(row.SyllableNumberOfSounds),
            Highest(row.DistractorNumber),
            Grade(row.GamePlayDifficulty),
            Grade(row.VocabularyDifficulty),
        ];

    static int Highest(GameCellData cell) =>
        GameCellData.Digits.Matches(cell.UnfilteredData).Select(number => int.Parse(number.Value)).Append(0).Max();

    static int Grade(GameCellData cell) => Array.FindLastIndex(grades, cell.UnfilteredData.Contains);
}
