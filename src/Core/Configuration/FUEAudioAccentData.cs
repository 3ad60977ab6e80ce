namespace Corvanta;

/// <summary>What the classic profile screens say at first use, in one accent.</summary>
public sealed record FUEAudioAccentData
{
    public SoundClip? CameraFUE { get; init; }

    public SoundClip? CreatProfileFUE6 { get; init; }

    public SoundClip? CreatProfileFUE7 { get; init; }

    /// <summary>One of them is heard when the child's play time is up.</summary>
    public SoundClip[] PellixSleeping { get; init; } = [];
}
