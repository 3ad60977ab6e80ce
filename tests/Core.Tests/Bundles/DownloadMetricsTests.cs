/*
 * Checks that download metrics are added up into one report per device, which is repeated until
 * the server has accepted it.
 */
using Corvanta.Bundles;

namespace Corvanta.Core.Tests;

public sealed class DownloadMetricsTests
{
    [Fact]
    public void A_device_reports_until_one_report_is_accepted()
    {
        using var game = new GameRehearsal();
        var wire = Wire.Lay();
        var manager = new DownloadMetricsManager();
        manager.AddMetric(new("StageA", 1.5, true));
        manager.AddMetric(new("StageB", 2.25, false));

        // The game is not started yet, so this report is posted but not accepted, and the key
        // stays unset.
        game.Show.Finish(manager.DispatchReport());
        Assert.False(Settings.Has(DownloadMetricsManager.BUNNYCDN_DOWNLOADTRACKED_KEY));
        game.Start().Show.Finish(manager.DispatchReport());
        // Even a new manager sends nothing now, hence two posts in all. Their duration is 1.5 +
        // 2.25 = 3.75.
        game.Show.Finish(new DownloadMetricsManager().DispatchReport());

        var expected =
            $$"""{"DeviceId":"{{Device.Id}}","Duration":3.75,"DeviceType":"Android","DidAnyDownloadFailed":true}""";
        Assert.Equal([expected, expected], wire.To("save-assetdownloaddetails").Select(call => call.Body));
    }
}
