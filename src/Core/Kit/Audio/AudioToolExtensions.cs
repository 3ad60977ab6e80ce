namespace Corvanta.AudioTool;

/// <summary>The voice of the curriculum, from a clip's side: <c>yield return word.PlayCurriculum().AsDelay();</c>.</summary>
public static class AudioToolExtensions
{
    /// <inheritdoc cref="AudioHandler.PlayCurriculum"/>
    public static float PlayCurriculum(this SoundClip? clip, float volume = 1) =>
        AudioHandler.PlayCurriculum(clip, volume);

    /// <inheritdoc cref="AudioHandler.PlayAside"/>
    public static float PlayAside(this SoundClip? clip) => AudioHandler.PlayAside(clip);

    /// <inheritdoc cref="AudioHandler.StopCurriculum(SoundClip)"/>
    public static void StopCurriculum(this SoundClip? clip) => AudioHandler.StopCurriculum(clip);
}
