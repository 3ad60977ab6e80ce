namespace Corvanta.Games.Trainer;

public sealed class TrainerGameTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_plays_it_to_the_end(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("Trainer");

        game.Show.LetPlay(temper);

        Assert.True(Constants.IS_CURRENT_GAME_COMPLETED);
        Assert.Equal(6, Constants.CORRECT_ANSWER);
    }
}
