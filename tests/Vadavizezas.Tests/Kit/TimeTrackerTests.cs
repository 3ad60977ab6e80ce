/*
 * Tracks one named span: two quarters of a second are logged as 500 milliseconds.
 */
using Corvanta.Dovodizudud.Utilities;

namespace Corvanta.Vadavizezas.Tests;

public sealed class TimeTrackerTests
{
    [Fact]
    public void It_logs_each_span_once_and_can_begin_it_again()
    {
        using var show = new Rehearsal();
        TimeTracker.StartTrack("A");
        show.Play(.25f);
        // The refused start must not reset the running span.
        Assert.Throws<ArgumentException>(() => TimeTracker.StartTrack("A"));
        show.Play(.25f);
        TimeTracker.StopTrack("A");
        // Stopping a span that has ended logs nothing, hence the single line below.
        TimeTracker.StopTrack("A");
        TimeTracker.StartTrack("A");

        Assert.Equal("Time taken for A 500", Assert.Single(show.Lines).Text);
    }
}
