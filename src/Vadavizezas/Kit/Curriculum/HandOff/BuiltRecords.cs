namespace Corvanta.Vadavizeza.Curriculum;

public static partial class Data
{
    /// <summary>Texts, each with a colour for every character.</summary>
    public class Text(List<string> textList, List<List<string>> colorList)
    {
        public List<string> textList = textList;
        public List<List<string>> colorList = colorList;
    }

    /// <summary>Words with their sounds.</summary>
    public sealed class Phonemes(List<Phoneme> phonemes)
    {
        public List<Phoneme> phonemes = phonemes;
    }
}

/// <summary>Texts that can be heard.</summary>
public class AudioText(List<string> textList, List<List<string>> colorList, List<SoundClip> audioList)
    : Data.Text(textList, colorList)
{
    public List<SoundClip> audioList = audioList;
}

/// <summary>Texts with pictures.</summary>
public sealed class ImageText(List<string> textList, List<List<string>> colorList, List<Sprite>? spriteList)
    : Data.Text(textList, colorList)
{
    public List<Sprite>? spriteList = spriteList;
}

/// <summary>Texts that can be heard, with pictures.</summary>
public sealed class ImageAudioText(
    List<string> textList,
    List<List<string>> colorList,
    List<SoundClip> audioList,
    List<Sprite>? spriteList
) : AudioText(textList, colorList, audioList)
{
    /// <summary>None where not every text has a picture.</summary>
    public List<Sprite>? spriteList = spriteList;

    public AudioText GetAudioText() => new(textList, colorList, audioList);

    public ImageText GetSpriteText() => new(textList, colorList, spriteList);
}

/// <summary>A word and the pieces that it is cut into.</summary>
public sealed class Phoneme
{
    public string wordText = "";
    public SoundClip? wordAudio;
    public Sprite? wordSprite;
    public List<string> phonemeTextList = [];
    public List<SoundClip> phonemeAudioList = [];
    public List<Sprite> phonemeImageList = [];
    public List<List<string>>? phonemeColorList = [];
}
