/*
 * Steps that give sound sources their clips, volumes and fades. PlayAudioState fixes the order of
 * clip, volume, start and wait, and FadeInAudioState replaces only the volume and start parts. The
 * sources outlive the steps, so a sound may go on after its step has ended.
 */
namespace Corvanta.Zadarid.Platform.OX;

/// <summary>Plays a clip, and may wait for as long as it lasts.</summary>
/// <param name="audioClip">If none, the one that the source has.</param>
public class PlayAudioState(SoundSource audioSource, SoundClip? audioClip = null) : FlowState
{
    public bool LoadNextStateOnAudioComplete { get; init; }

    public bool ForceReplayAudioIfAlreadyPlaying { get; init; }

    /// <summary>At 0 the source keeps its own.</summary>
    public float Volume { get; init; }

    protected SoundSource Source => audioSource;

    public sealed override void Execute()
    {
        audioSource.Clip = audioClip ?? audioSource.Clip;
        SetVolume();
        if (!audioSource.IsPlaying || ForceReplayAudioIfAlreadyPlaying)
            Begin();
        // The wait is the clip's full length, even if the source was already playing when the step
        // came; without a clip it is 0 seconds.
        if (LoadNextStateOnAudioComplete)
            ExitAfter(Wait.Seconds(audioSource.Clip?.Length ?? 0));
        else
            Exit();
    }

    protected virtual void SetVolume()
    {
        // Volume counts only together with a clip given to this step; a source that keeps its own
        // clip keeps its volume too.
        if (audioClip != null && Volume > 0)
            audioSource.Volume = Volume;
    }

    protected virtual void Begin() => audioSource.Play();
}

public sealed class FadeInAudioState(SoundSource audioSource, SoundClip? audioClip, float fadeDuration)
    : PlayAudioState(audioSource, audioClip)
{
    // It rises only if the clip begins.
    protected override void SetVolume() { }

    protected override void Begin()
    {
        Source.Volume = 0;
        Source.FadeTo(Volume, fadeDuration);
        Source.Play();
    }
}

public sealed class StopAudioState(SoundSource audioSource, float fadeDuration) : InstantState
{
    /// <summary>
    /// The step ends as soon as the fade has begun; the source is stopped only when the fade is
    /// over.
    /// </summary>
    protected override void Do() => audioSource.FadeTo(0, fadeDuration).Then(audioSource.Stop);
}

public sealed class AssignClipToAudioSourceState(SoundSource audioSource, SoundClip? audioClip) : InstantState
{
    protected override void Do() => audioSource.Clip = audioClip ?? audioSource.Clip;
}

public sealed class AssignClipFromSourceToSourceState(
    SoundSource takeClipFrom,
    SoundSource assignClipTo,
    float volume = 0
) : InstantState
{
    protected override void Do()
    {
        assignClipTo.Clip = takeClipFrom.Clip;
        // At 0 or below, the target keeps the volume it has.
        if (volume > 0)
            assignClipTo.Volume = volume;
        assignClipTo.Play();
    }
}
