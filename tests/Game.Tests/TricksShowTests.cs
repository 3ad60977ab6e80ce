/*
 * Opens the tricks scene, taps a dancer and then its copy, and checks that the whole group goes on
 * dancing.
 */
using Corvanta.Look;
using Corvanta.Tools;

namespace Corvanta.Game.Tests;

public sealed class TricksShowTests
{
    [Fact]
    public void A_tapped_dancer_is_two_and_both_dance_on()
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(TricksShow).Assembly));
        show.Open("Tricks");
        show.Play(0.3f);

        new Finger(show).Tap(Find.Named("Bot")!);
        show.Play(1);
        new Finger(show).Tap(Find.Named("Bot(Clone)")!);
        show.Play(1);
        Capture.OfScreen().Dispose();

        var dancers = Find.All<Actor>();
        // Each tap adds one dancer: one becomes two, then three.
        Assert.Equal(3, dancers.Count);
        Assert.All(dancers, dancer => Assert.Equal("party", dancer.Doing));
        // Three different positions show that no copy stands on another.
        Assert.Equal(3, dancers.Select(dancer => dancer.Object.Position.X).Distinct().Count());
        Assert.Empty(show.Take(Severity.Warning));
    }
}
