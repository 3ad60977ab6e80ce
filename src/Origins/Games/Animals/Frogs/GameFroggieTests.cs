using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.Frogs;

public sealed class GameFroggieTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, false, 1)]
    [InlineData(Temper.Clumsy, 3, true, 27)]
    [InlineData(Temper.Quiet, 4, false, 48)]
    [InlineData(Temper.Tapping, 4, false, 1)]
    [InlineData(Temper.Watching, 4, true, 1)]
    public void Every_child_feeds_the_frogs_to_the_end(Temper temper, int answered, bool isNew, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameFroggie", answered: answered, saved: isNew ? null : "GameSavedDataFroggie.xml", grade);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }

    /// <summary>Such as "cat" and "bat".</summary>
    [Fact]
    public void Two_words_that_differ_in_one_sound_are_called_nearly_the_same()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameFroggie");

        game.Show.LetPlay(Temper.Clever);

        Assert.Contains(game.Show.Take(Severity.Info), line => line.Contains("nearly the same"));
    }
}
