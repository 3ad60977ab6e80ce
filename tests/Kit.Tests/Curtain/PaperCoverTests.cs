using Corvanta.Look.Paper;

namespace Corvanta.Kit.Tests;

public sealed class PaperCoverTests
{
    [Fact]
    public void A_closed_sheet_is_taken_over_in_its_colour_and_an_open_one_stays()
    {
        using var show = new Rehearsal();
        PaperCover[] sheets =
        [
            .. new[] { Colour.Marigold, Colour.Plum, Colour.Teal }.Select(colour =>
                new StageObject("Cover").Add(new PaperCover(colour))
            ),
        ];
        var (closed, open, next) = (sheets[0], sheets[1], sheets[2]);
        closed.Shut();

        next.TakeOver();
        show.Step();

        Assert.Equal([open, next], Find.All<PaperCover>());
        Assert.Equal((true, (Rgba)Colour.Marigold), (next.IsClosed, next.Paper));
    }
}
