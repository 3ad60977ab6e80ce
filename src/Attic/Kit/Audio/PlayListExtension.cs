namespace Corvanta.AudioTool;

public static class PlayListExtension
{
    /// <summary>One after the other, each after a rest. It may go round for ever.</summary>
    public static Story PlayList<T>(this IReadOnlyList<T> sounds, float delay, bool loop = false)
        where T : struct, Enum
    {
        do foreach (var sound in sounds)
        {
            yield return Wait.Seconds(delay);
            yield return sound.Play();
        }
        while (loop && sounds.Count > 0);
    }
}
