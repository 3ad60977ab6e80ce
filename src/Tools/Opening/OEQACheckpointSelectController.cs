/*
 * Turns the choices in three drop-downs into changes of the opening experience's save, then moves
 * on from there. Play goes to a checkpoint's scene, while PlayOpeningExperience enters from the
 * start or from the save as it stands. Both store the bucket before they leave.
 */
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Puts the child at any checkpoint of the opening experience, as if it had played so far, and plays on.</summary>
public sealed class OEQACheckpointSelectController(
    DropDown checkpointDropDown,
    DropDown openingExperienceDropDown,
    DropDown bucketDropDown
) : Component
{
    const int FromTheStart = 1;

    /// <summary>Opens the scene of the chosen checkpoint.</summary>
    public void Play()
    {
        SetBucket(bucketDropDown.Index);
        Log.Info($"Bucket {bucketDropDown.Index}");
        // Entry 0 keeps the saved checkpoint. The others are one ahead of their event: entry 3
        // sets event 2.
        if (checkpointDropDown.Index > 0)
            SetNewCheckpoint((OpeningExperienceEventType)(checkpointDropDown.Index - 1));
        var next = OEDataUtility.GetNextSceneToPlayInOpeningExperience();
        Log.Info($"Next scene {next}");
        Scenes.Load(next);
    }

    public static void SetNewCheckpoint(OpeningExperienceEventType checkpoint)
    {
        OEDataUtility.SetupSaveData(checkpoint);
        NeedsNewcomerAttribute.WinGamesBefore(checkpoint);
        Log.Info($"Event {checkpoint}");
    }

    public bool ShouldPlayOpeningExperience()
    {
        Log.Info($"{openingExperienceDropDown.Index}");
        return openingExperienceDropDown.Index != 0;
    }

    /// <summary>Plays as a family does, whatever checkpoint is chosen.</summary>
    public void PlayOpeningExperience(int bucketIndex)
    {
        // Index 0 asks for a checkpoint, which is the task of Play.
        if (openingExperienceDropDown.Index < FromTheStart)
            return;
        // The reset comes before SetBucket, so that the chosen level goes into the new save.
        if (openingExperienceDropDown.Index == FromTheStart)
            ResetSaveData();
        SetBucket(bucketIndex);
        OriginsTransitions.ShowOpeningExperience();
    }

    public static void DisableOpeningExperience() =>
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.OpeningExperienceComplete);

    public static void ResetSaveData() => OEDataUtility.ResetSaveData();

    protected override void OnFirstFrame() => SetupCheckpoints();

    /// <summary>
    /// Drop-downs count from 0 and buckets from 1: index 2 is stored as bucket 3.
    /// </summary>
    static void SetBucket(int index) => OEDataUtility.Change(progress => progress.bucket = index + 1);

    void SetupCheckpoints()
    {
        // Names come in the order of their values, so a position equals its event only while the
        // values run from 0 without gaps.
        var names = Enum.GetNames<OpeningExperienceEventType>().SkipLast(1);
        checkpointDropDown.Options = ["From Last Checkpoint", .. names.Select((name, number) => $"{number}  {name}")];
        checkpointDropDown.SetQuietly(0);
    }
}
