/*
 * Checks how two games that share a folder agree on which of them is played. The later one leaves
 * a file named "knock", and the first answers it through HearsKnock or gives up its place through
 * Dispose.
 */
using Corvanta.App;

namespace Corvanta.Game.Tests;

public sealed class DoorkeeperTests : IDisposable
{
    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Whoever_knocks_on_another_machine_is_not_shown_the_game_on_this_one()
    {
        using var game = new Doorkeeper(folder.Path);
        var knock = Path.Combine(folder.Path, "knock");

        // The file holds the name of the machine that knocks, and only a knock from the same
        // machine is heard.
        File.WriteAllText(knock, "another machine");
        Assert.False(game.HearsKnock());

        File.WriteAllText(knock, Environment.MachineName);
        Assert.True(game.HearsKnock());
    }

    /// <param name="isClosing">The first game does not listen any more, and has not left yet.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_second_game_only_knocks_at_one_that_is_played_and_waits_for_one_that_is_closing(bool isClosing)
    {
        using var first = new Doorkeeper(folder.Path);
        Assert.False(first.IsTaken);

        // Runs beside the test, because the second doorkeeper waits for the first, which has to
        // answer from here.
        var starting = Task.Run(() => new Doorkeeper(folder.Path), TestContext.Current.CancellationToken);
        // Once the file exists the second has found the place taken, so the first may now answer
        // or leave.
        SpinWait.SpinUntil(() => File.Exists(Path.Combine(folder.Path, "knock")));
        if (isClosing)
            first.Dispose();
        else
            Assert.True(first.HearsKnock());

        using var second = await starting;
        Assert.Equal(!isClosing, second.IsTaken);
    }
}
