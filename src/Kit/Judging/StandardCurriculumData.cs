namespace Corvanta.Dovodizudud;

/// <summary>One thing that a game asks about: a letter, a word, a number, a noise.</summary>
public class StandardCurriculumData
{
    /// <summary>Empty where the template has none.</summary>
    public string Text;

    public SoundClip? Audio;

    public Sprite? Image;

    /// <summary>One for each letter, or fewer: the last serves for the rest.</summary>
    public List<string> Colors;

    /// <summary>The text with a colour tag around each letter; empty without colours.</summary>
    public string ColoredText;

    public List<StandardPhonemeData> Phonemes = [];

    public StandardCurriculumData(string? text, SoundClip? audio, Sprite? image, List<string>? colors)
    {
        (Text, Audio, Image, Colors) = (text ?? "", audio, image, colors ?? []);
        ColoredText = Colors.Count == 0 ? "" : string.Concat(Text.Select(Tagged));
        IsColored = ColoredText != "";

        string Tagged(char letter, int place) => $"<color={Colors.IndexBounded(place)}>{letter}</color>";
    }

    public bool IsColored { get; set; }
}

/// <summary>A piece of a word, and how it sounds.</summary>
public sealed class StandardPhonemeData(string text, SoundClip? audio)
{
    public string Text = text;
    public SoundClip? Audio = audio;
}
