namespace Corvanta.Origin.VedudRedo;

/// <summary>What was said on the way up. It is only in memory, and gone when it has been sung.</summary>
public sealed class Voices
{
    // Most recorded words are spoken about so high.
    const float ToneOfWords = 230;

    readonly List<SoundClip> clips = [];
    readonly List<float> tones = [];

    public static Voices Kept => Theatre.Keep<Voices>();

    public int Count => clips.Count;

    /// <summary>At least one of them is the child's own.</summary>
    public bool HasChilds { get; private set; }

    public void Clear()
    {
        clips.Clear();
        tones.Clear();
        HasChilds = false;
    }

    public void Add(Recording said)
    {
        clips.Add(said.Clip);
        tones.Add(said.Tone);
        HasChilds = true;
    }

    /// <summary>A word that the child has only heard, or said where nobody could hear it.</summary>
    public void Add(SoundClip word)
    {
        clips.Add(word);
        tones.Add(ToneOfWords);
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
