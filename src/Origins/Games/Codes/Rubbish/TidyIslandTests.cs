using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.Rubbish;

public sealed class TidyIslandTests
{
    public static TheoryData<int> AllLevels => [.. Enumerable.Range(1, Levels.Count)];

    [Theory]
    [InlineData(Temper.Clever, 7)]
    [InlineData(Temper.Clumsy, 3)]
    [InlineData(Temper.Quiet, 9)]
    [InlineData(Temper.Tapping, 1)]
    [InlineData(Temper.Watching, 30)]
    [InlineData(Temper.Clumsy, 8)]
    [InlineData(Temper.Quiet, 12)]
    public void Every_child_tidies_up_to_the_end(Temper temper, int level) => Play(temper, level);

    [Theory(Explicit = true)]
    [MemberData(nameof(AllLevels))]
    public void Every_level_can_be_tidied(int level) => Play(Temper.Clumsy, level);

    [Fact]
    public void Every_level_has_four_questions_of_a_kind()
    {
        foreach (var level in Enumerable.Range(1, Levels.Count).Select(Levels.Read))
        {
            Assert.Equal("abcd", string.Concat(level.Select(question => question.Letter)));
            Assert.Single(level.Select(question => question.Competency).Distinct());
            Assert.True(level.OfType<CountingQuestion>().Sum(question => question.Lying) <= Beach.Around.Count);
        }
        Assert.Equal((30, 1, 30), (Levels.Of(30), Levels.Of(31), Levels.Of(60)));
    }

    static void Play(Temper temper, int level)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("DiviDeduruduv", grade: level);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 4), (InGame.IsWon, InGame.Answered));
    }
}
