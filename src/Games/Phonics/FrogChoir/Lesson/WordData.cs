namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>One word to build, or one run of numbers.</summary>
public sealed class WordData(Question question, bool isNumber)
{
    public Question Question => question;

    public string word { get; } = isNumber ? question.Wanted.Text.Replace(' ', ',') : question.Wanted.Text;

    public SoundClip? wordAudio => question.Wanted.Audio;

    public Sprite? wordPicture => question.Wanted.Image;

    /// <summary>One for each block.</summary>
    public List<StandardPhonemeData> Parts { get; } = question.Wanted.Phonemes.FindAll(part => part.Text != "");

    public List<string> phonemes => Parts.ConvertAll(part => part.Text);

    public List<SoundClip?> phonemeAudio => Parts.ConvertAll(part => part.Audio);

    /// <summary>For each part of a word that grows, the word as far as that: "c", "ca", "cat".</summary>
    public List<SoundClip?> combineAudioLetters => [.. question.Parts.Select(chunk => chunk.Audio)];
}
