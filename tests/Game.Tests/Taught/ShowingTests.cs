namespace Corvanta.Game.Tests;

/// <summary>What is shown to a child is seen to its end, however much it taps meanwhile.</summary>
public sealed class ShowingTests
{
    const int FramesBetweenTaps = 40;

    [Theory]
    [InlineData("Castle Bells")]
    [InlineData("GameRacer")]
    [InlineData("Halloween Candy")]
    [InlineData("Jumping Jellies")]
    [InlineData("Knight Keys")]
    public void Who_taps_on_sees_it_all(string scene)
    {
        var undisturbed = SecondsShown(scene, taps: false);

        Assert.Equal(undisturbed, SecondsShown(scene, taps: true), tolerance: 0.1);
    }

    // Beside the answers: a tap on one of them may be right.
    static double SecondsShown(string scene, bool taps)
    {
        using var game = new GameRehearsal { IsUnhurried = true };
        EveryChildTests.Open(game, scene, place: 0);
        var hand = Find.First<PlayedGame>()!.Hand;
        game.Show.PlayUntil(() => hand.IsShowing, atMost: 200);
        var (began, finger) = (Clock.Time, new Finger(game.Show));
        var toy = Sighting.All(static cue => cue.Role == CueRole.Toy)[0].OnScreen;
        for (var frame = 1; hand.IsShowing; frame++)
            if (taps && frame % FramesBetweenTaps == 0)
                finger.Tap(toy);
            else
                game.Show.Step();
        return Clock.Time - began;
    }
}
