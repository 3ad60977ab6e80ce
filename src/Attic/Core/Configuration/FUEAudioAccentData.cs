namespace Corvanta;

/// <summary>What the classic profile screens say at first use, in one accent.</summary>
/// <param name="accent">"us", "gb" or "au".</param>
public sealed class FUEAudioAccentData(string accent)
{
    public SoundClip CameraFUE => Clips(nameof(CameraFUE))[0];

    public SoundClip CreatProfileFUE6 => Clips(nameof(CreatProfileFUE6))[0];

    public SoundClip CreatProfileFUE7 => Clips(nameof(CreatProfileFUE7))[0];

    /// <summary>One of them is heard when the child's play time is up.</summary>
    public SoundClip[] PellixSleeping => Clips(nameof(PellixSleeping));

    SoundClip[] Clips(string name) =>
        [
            .. SoundTable
                .Named(nameof(FUEAudioAccentData))[name]
                .Takes.Select(take => take.InAccent(Accents.Of(accent)).Clip!),
        ];
}
