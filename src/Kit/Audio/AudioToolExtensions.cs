namespace Corvanta.AudioTool;

/// <summary>The voice of the curriculum, from a clip's side: <c>yield return word.PlayCurriculum().AsDelay();</c>.</summary>
public static class AudioToolExtensions
{
    // A "t" is over before an ear has caught it.
    const float ShortestWord = 0.35f;
    const float BetweenWords = 0.3f;

    /// <inheritdoc cref="AudioHandler.PlayCurriculum"/>
    public static float PlayCurriculum(this SoundClip? clip, float volume = 1) =>
        AudioHandler.PlayCurriculum(clip, volume);

    /// <summary>For several, one after the other: over when the next may begin.</summary>
    public static Beat PlayInTurn(this SoundClip? clip) =>
        AudioHandler.Reading(Wait.Seconds(Math.Max(ShortestWord, clip.PlayCurriculum()) + BetweenWords));

    /// <inheritdoc cref="AudioHandler.PlayAside"/>
    public static float PlayAside(this SoundClip? clip) => AudioHandler.PlayAside(clip);

    /// <inheritdoc cref="AudioHandler.StopCurriculum(SoundClip)"/>
    public static void StopCurriculum(this SoundClip? clip) => AudioHandler.StopCurriculum(clip);
}
