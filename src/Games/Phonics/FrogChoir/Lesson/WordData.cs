namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>One word to build, or one run of numbers.</summary>
public sealed record WordData(string word, SoundClip? wordAudio, Sprite? wordPicture)
{
    /// <summary>One for each block.</summary>
    public List<string> phonemes { get; } = [];

    public List<SoundClip?> phonemeAudio { get; } = [];

    /// <summary>For each part, the word as far as that: "c", "ca", "cat".</summary>
    public List<SoundClip?> combineAudioLetters { get; } = [];

    public void AddPart(string text, SoundClip? audio)
    {
        phonemes.Add(text);
        phonemeAudio.Add(audio);
    }
}
