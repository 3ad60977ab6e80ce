/*
 * Checks three small helpers: stripping of tags from text, list access past the end, and the life
 * of a started story. The constructor opens a scene "Game" and keeps "Menu" written but closed, so
 * that the story test can open and unload it beside the game.
 */
namespace Corvanta.Vadavizezas.Tests;

public sealed class HelperTests : IDisposable
{
    readonly Rehearsal show = new();

    public HelperTests()
    {
        show.Write("Game", () => { });
        show.Write("Menu", () => { });
        show.Open("Game");
    }

    public void Dispose() => show.Dispose();

    /// <summary>
    /// A "&gt;" that closes nothing stays. An opened tag runs to the next "&gt;", so
    /// "&lt;b&lt;c&gt;" goes as one, and an unclosed "&lt;e" takes the rest with it, line break
    /// included.
    /// </summary>
    [Theory]
    [InlineData("<color=#f00>A</color>b>", "Ab>")]
    [InlineData("a<b<c>d<e\nf", "ad")]
    public void Tags_are_stripped(string text, string plain) => Assert.Equal(plain, text.StripRichTags());

    /// <summary>
    /// Index 4 of "abc" gives the first letter, not the one that 4 modulo 3 would give. An empty
    /// list gives the default.
    /// </summary>
    [Theory]
    [InlineData("abc", 2, 'c', 'c')]
    [InlineData("abc", 4, 'c', 'a')]
    [InlineData("", 1, '\0', '\0')]
    public void Past_its_end_a_list_stops_or_jumps_back(string letters, int index, char bounded, char looped) =>
        Assert.Equal((bounded, looped), (letters.ToList().IndexBounded(index), letters.ToArray().Looped(index)));

    [Fact]
    public void A_started_story_outlives_its_hidden_handler_and_ends_with_that_ones_scene()
    {
        var ticker = new StageObject("ticker").Add(new Ticker());
        ticker.Object.MoveToScene(show.Open("Menu", LoadMode.Additive));
        var (story, other) = (ticker.Tick().Start(ticker), ticker.Tick());
        var stopped = other.Start(new StageObject("in the game"));

        ticker.Object.IsOn = false;
        // Switching the handler's object off must not stop its story. Only unloading its scene
        // does.
        show.Step(3);
        Assert.True(story.IsRunning);
        Scenes.Unload("Menu");
        show.Step();
        Assert.True(story.IsStopped && stopped.IsRunning);
        other.Stop();
        Assert.True(stopped.IsStopped);
    }

    sealed class Ticker : Component
    {
        public Story Tick()
        {
            while (Enabled)
                yield return Wait.Frame;
        }
    }
}
