namespace Corvanta.Look.Tests;

public class CastParadeTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    public void The_parade_is_played_to_its_end_without_a_warning(Temper temper)
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(CastParade).Assembly));
        show.Open("Cast");

        show.LetPlay(temper);

        Assert.Empty(show.Take(Severity.Warning));
    }
}
