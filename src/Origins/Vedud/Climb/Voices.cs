namespace Corvanta.Origin.VedudRedo;

/// <summary>What the child has said on its way up. It is only in memory, and gone when it has been sung.</summary>
public sealed class Voices
{
    readonly List<SoundClip> clips = [];
    readonly List<float> tones = [];

    public static Voices Kept => Theatre.Keep<Voices>();

    public int Count => clips.Count;

    public void Clear()
    {
        clips.Clear();
        tones.Clear();
    }

    public void Add(Recording said)
    {
        clips.Add(said.Clip);
        tones.Add(said.Tone);
    }

    /// <summary>Sings one of them, however it was spoken.</summary>
    /// <param name="tone">In Hertz.</param>
    public Beat Sing(SoundSource mouth, int voice, float tone)
    {
        // By whole octaves it is still the same note.
        var pitch = tone / tones[voice];
        while (pitch > 1.6f)
            pitch /= 2;
        while (pitch < 0.8f)
            pitch *= 2;
        mouth.Pitch = pitch;
        return mouth.Play(clips[voice]);
    }
}
