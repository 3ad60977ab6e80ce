/*
 * Turns a family's settings into labels and appends them to the queue in the order listed. Nothing
 * here starts a download: the caller follows up with TriggerQueueDownload, which also has the
 * sizes measured anew.
 */
using static Corvanta.Bundles.LABEL;

namespace Corvanta.Bundles;

// What a family needs. A text that is not named here queues nothing.
public sealed partial class DownloadController
{
    /// <summary>
    /// Matches exact texts only: "au" and "AU" queue CurriculumAUS, while "Au" or null queues
    /// nothing.
    /// </summary>
    public void EnqueueAccent(string? accent) =>
        Enqueue(
            accent switch
            {
                "aus" or "AUS" or "au" or "AU" => [CurriculumAUS],
                "us" or "US" => [CurriculumUS],
                "gb" or "GB" or "uk" or "UK" => [CurriculumUK],
                _ => [],
            }
        );

    public void EnqueueBucket(string? bucket) =>
        Enqueue(
            bucket switch
            {
                "a" or "A" => [Bucket1],
                "c" or "C" => [Bucket2],
                "e" or "E" => [Bucket3],
                _ => [],
            }
        );

    /// <summary>
    /// Buckets overlap: "a" and "c" both bring StageC, which is then queued twice, as nothing
    /// filters duplicates.
    /// </summary>
    public void EnqueueStageByBucket(string? bucket) =>
        Enqueue(
            bucket switch
            {
                "a" or "A" => [StageA, StageB, StageC],
                "c" or "C" => [StageC, StageD],
                "e" or "E" => [StageE, StageF],
                _ => [],
            }
        );

    public void EnqueuePlatformBundles() => Enqueue([PlatformVadavizezas, CurriculumSounds]);

    /// <summary>All of them, whichever the child is at.</summary>
    public void EnqueueStages(string? stage) => Enqueue([StageA, StageB, StageC, StageD, StageE, StageF, StageG]);

    void Enqueue(LABEL[] labels) => Array.ForEach(labels, queueToDownload.Enqueue);
}
