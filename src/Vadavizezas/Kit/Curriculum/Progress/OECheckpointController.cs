namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The playing child's checkpoint, as a number.</summary>
public sealed class OECheckpointController
{
    public static OECheckpointController Instance => Theatre.Keep<OECheckpointController>();

#pragma warning disable CA1822 // It keeps nothing itself: the record does.
    public int GetSavedCheckpoint() => OpeningExperienceSaveData.GetInstance().checkPoint;

    /// <summary>On this device at once, and on the server with the child's other progress.</summary>
    public void SaveCheckpointOnServer(int checkpoint) =>
        OEDataUtility.Change(progress => progress.checkPoint = checkpoint);

    /// <summary>One step on. Answers the new checkpoint.</summary>
    public int UpdateSavedState()
    {
        SaveCheckpointOnServer(GetSavedCheckpoint() + 1);
        return GetSavedCheckpoint();
    }
#pragma warning restore CA1822
}
