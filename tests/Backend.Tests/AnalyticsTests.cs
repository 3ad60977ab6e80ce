namespace Corvanta.Backend.Tests;

public sealed class AnalyticsTests
{
    const string One = "api/v1/analytics/create-analytics";
    const string Many = "api/v1/Analytics/create-analytics-list";

    [Fact]
    public async Task Events_are_filed_under_their_own_child_and_a_batch_is_kept_whole_or_not_at_all()
    {
        await using var backend = await TestBackend.Start();
        var (family, other) = (await backend.SignUp(), await backend.SignUp("Eve"));
        var sibling = await backend.AddChild(family, "Bo", 4);
        var own = Samples.Event(family.Child, family.Email);

        (await backend.Post(One, null, Samples.Event("", ""))).Good();
        (await backend.Post(Many, family, new[] { own, Samples.Event(sibling, family.Email) })).Good();
        Assert.Equal(
            404,
            (await backend.Post(Many, family, new[] { own, Samples.Event(other.Child, family.Email) })).Status
        );

        var events = backend.Sql("SELECT child FROM reports WHERE kind = 'event' ORDER BY id");
        Assert.Equal([null, family.Child, sibling], events.Select(row => (string?)row["child"]));
    }

    [Theory]
    [InlineData(One, "another", 401)]
    [InlineData(Many, "another", 401)]
    [InlineData("api/v1/events", "another", 401)]
    [InlineData("api/v1/events", null, 404)]
    [InlineData(One, null, 200)]
    public async Task Keys_are_settings(string path, string? key, int status)
    {
        await using var backend = await TestBackend.Start(options =>
            options with
            {
                AnalyticsKey = key,
                AlertCredential = key,
            }
        );

        Assert.Equal(status, (await backend.Post(path, null, Samples.Event("", ""))).Status);
    }

    [Fact]
    public async Task A_download_report_is_answered_with_a_bare_true()
    {
        await using var backend = await TestBackend.Start();

        var reply = await backend.Post(
            "api/v1/CommonUtilities/save-assetdownloaddetails",
            null,
            new { DeviceId = "d" }
        );

        Assert.Equal("true", reply.Text);
    }
}
