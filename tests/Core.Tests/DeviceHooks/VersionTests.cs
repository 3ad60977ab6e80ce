namespace Corvanta.Core.Tests.DeviceHooks;

public sealed class VersionTests
{
    [Theory]
    [InlineData(12, 0.1f, false)]
    [InlineData(13, 0.1f, true)]
    [InlineData(26, 2.2f, false)]
    public void The_version_shows_itself_only_to_many_quick_taps(int taps, float pause, bool shows)
    {
        using var show = new Rehearsal();
        DisplayVersion.Template.Copy();
        var finger = new Finger(show);
        for (var tap = 0; tap < taps; tap++)
        {
            finger.Tap(Vector2.Zero);
            show.Play(pause);
        }

        Assert.Equal(shows, Find.Named("Version") != null);
    }
}
