namespace Corvanta.Games.Empty;

public sealed class EmptyGameTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_plays_it_to_the_end(Temper temper)
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(EmptyGame).Assembly));
        show.Open("_Empty");
        show.LetPlay(temper);
    }
}
