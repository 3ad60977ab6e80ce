namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>One word to build, or one run of numbers.</summary>
public sealed class WordData(Question question, bool isNumber)
{
    readonly List<StandardPhonemeData> parts = question.Wanted.Phonemes.FindAll(part => part.Text != "");

    public Question Question => question;

    public string word { get; } = isNumber ? question.Wanted.Text.Replace(' ', ',') : question.Wanted.Text;

    public SoundClip? wordAudio => question.Wanted.Audio;

    public Sprite? wordPicture => question.Wanted.Image;

    /// <summary>One for each block.</summary>
    public List<string> phonemes => parts.ConvertAll(part => part.Text);

    public List<SoundClip?> phonemeAudio => parts.ConvertAll(part => part.Audio);

    /// <summary>For each part of a word that grows, the word as far as that: "c", "ca", "cat".</summary>
    public List<SoundClip?> combineAudioLetters => [.. question.Parts.Select(chunk => chunk.Audio)];
}
