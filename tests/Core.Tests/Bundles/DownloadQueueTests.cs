/*
 * Drives the download queue against a local content host and records what it announces. Accents
 * are queued, TriggerQueueDownload starts the chain, and the messages for each label and for the
 * end are gathered in "heard". FrayedLine carries the bytes, counts them and can break after a
 * given number.
 */
using Corvanta.Bundles;

namespace Corvanta.Core.Tests;

public sealed class DownloadQueueTests : IDisposable
{
    readonly ContentHost host = new();
    readonly Rehearsal show = new();
    readonly FrayedLine line = new();
    readonly List<string> heard = [];
    readonly DownloadController queue = DownloadController.Template.Copy().Get<DownloadController>()!;

    /// <summary>
    /// The catalogue has to be announced before a test starts, because the queue takes sizes and
    /// packages from it.
    /// </summary>
    public DownloadQueueTests()
    {
        Web.Carrier = line;
        host.Announce(show);
        EventMessagingBus.Register(this, nameof(Completed), AddressableEvents.BundleDownloadComplete);
        EventMessagingBus.Register(this, nameof(Failed), AddressableEvents.BundleDownloadFailed);
        DownloadController.OnAllBundlesDownloaded += () => heard.Add("all");
    }

    public void Dispose()
    {
        using (host)
            show.Dispose();
    }

    /// <summary>
    /// CurriculumJson is heard first although nobody queued it. Waiting for a handle makes sure
    /// that the upgrade falls into a running chain; the single "all" and the equal byte counts show
    /// that it starts no second one.
    /// </summary>
    [Fact]
    public void The_flow_comes_first_and_a_stage_upgrade_joins_the_one_chain()
    {
        queue.EnqueueAccent("au");
        queue.EnqueueAccent("us");
        var size = show.Finish(queue.GetTotalSize());
        queue.TriggerQueueDownload();
        show.PlayUntil(() => DownloadSystem.Handle != null);

        DownloadController.OnStageUpgrade("B");
        show.Play(3);

        Assert.Equal(["CurriculumJson", "CurriculumAUS", "CurriculumUS", "all"], heard);
        Assert.Equal(size, line.Carried);
        Assert.Equal(100, DownloadController.PercentageCompleted, tolerance: 0.01);
    }

    /// <summary>
    /// The tables fit within 100,000 bytes, but the US package holds 300,000 bytes of noise and
    /// breaks. The next try begins with the failed label, not with the one after it.
    /// </summary>
    [Fact]
    public void A_failed_label_stops_the_chain_and_is_not_passed_over_at_the_next_try()
    {
        line.BreaksAt = 100_000;
        queue.EnqueueAccent("us");
        queue.EnqueueAccent("AUS");
        queue.TriggerQueueDownload();
        show.Play(3);
        line.BreaksAt = long.MaxValue;

        queue.TriggerQueueDownload();
        show.Play(3);

        Assert.Equal(["CurriculumJson", "CurriculumUS: NoConnection", "CurriculumUS", "CurriculumAUS", "all"], heard);
    }

    /// <summary>
    /// The whole queue is measured beforehand, so the lack of room is reported on the first label
    /// with no byte carried. Adding exactly RoomLacking must be enough.
    /// </summary>
    [Fact]
    public void A_full_disk_is_told_before_the_first_byte_although_the_first_label_would_fit()
    {
        show.RoomOnDisk = 400_000;
        queue.EnqueueAccent("us");

        queue.TriggerQueueDownload();
        show.Play(1);
        Assert.Equal(["CurriculumJson: NoRoom"], heard);
        Assert.Equal(0, line.Carried);

        show.RoomOnDisk += DownloadController.RoomLacking;
        queue.TriggerQueueDownload();
        show.Play(3);
        Assert.Equal("all", heard[^1]);
    }

    /// <summary>
    /// The tables are fetched first, so that the US accent alone is missing. The second answer is
    /// false because the first question emptied the queue, not because anything was downloaded.
    /// </summary>
    [Fact]
    public void The_question_whether_anything_is_missing_empties_the_queue()
    {
        List<bool> answers = [];
        show.Finish(new DownloadSystem().Download("CurriculumJson"));
        queue.EnqueueAccent("us");

        queue.CheckQueueToDownload(answers.Add);
        queue.CheckQueueToDownload(answers.Add);
        show.Play(1);

        Assert.Equal([true, false], answers);
    }

    /// <summary>
    /// Exactly 1024 of a unit stay in that unit. One byte more moves up to the next, cut to a whole
    /// number.
    /// </summary>
    [Theory]
    [InlineData(1024, "1024 Bytes")]
    [InlineData(1025, "1 KB")]
    [InlineData(1_048_576, "1024 KB")]
    [InlineData(1_048_577, "1 MB")]
    public void A_size_takes_the_next_unit_only_above_it(long size, string text) =>
        Assert.Equal(text, DownloadSystem.LongToString(size));

    [Operation]
    void Completed(AddressableMessage<string> label) => heard.Add(label.Context);

    /// <summary>
    /// Reads the reason while the message is being handled, before a later try can change it.
    /// </summary>
    [Operation]
    void Failed(AddressableMessage<string> label) => heard.Add($"{label.Context}: {DownloadSystem.Trouble}");
}
