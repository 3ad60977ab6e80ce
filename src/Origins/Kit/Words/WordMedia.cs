namespace Corvanta.Zadarid;

/// <summary>
/// Pictures and sounds of words by their names, in the family's accent. What the game lacks may have been downloaded.
/// Nothing is opened before somebody holds it.
/// </summary>
public static class WordMedia
{
    const int Pictures = 1;
    const int Phonemes = 3;
    const int Sentences = 6;
    const int Sounds = 7;

    static string Accent =>
        Accents.Current switch
        {
            Kit.Accent.British => "gb",
            Kit.Accent.Australian => "au",
            _ => "us",
        };

    // That game is spoken in South Africa's English, whoever plays it.
    static string AccentOfWords => Constants.CURRENT_GAME_SCENE == "GameDuzOzo" ? "sa" : Accent;

    public static PictureFile? PictureOf(string name) =>
        TrainerConfigData.GetCurriculumImage(name)
        ?? (Downloaded(Pictures, name + Constants.IMAGE_FORMAT) is { } file ? new PictureFile(file) : null);

    /// <summary>A whole word; for a single letter, its name.</summary>
    public static SoundClip? SoundOf(string name) =>
        TrainerConfigData.GetCurriculumSound(AccentOfWords, name) ?? Clip(Sounds, name);

    /// <summary>What letters sound like within a word: "b", or "sh".</summary>
    public static SoundClip? PhonemeOf(string letters) =>
        TrainerConfigData.GetCurriculumPhoneme(Accent, letters) ?? Clip(Phonemes, letters);

    /// <summary>
    /// What is heard of each letter as the word is spelt: its sound in this word. One that only makes a sound together with
    /// its neighbour, as in "arm", says its name; else both would sound alike.
    /// </summary>
    public static SoundClip? Spell(this Item word, int place)
    {
        var end = 0;
        var piece = word.Phonemes.Find(piece => (end += piece.Text.Length) > place);
        return piece is { Text.Length: 1, Audio: { } sound } ? sound : word.NameOf(place);
    }

    /// <summary>Of one of its letters.</summary>
    public static SoundClip? NameOf(this Item word, int place) => SoundOf($"{word.Text[place]}");

    /// <summary>A piece of a sentence: "look-at-the".</summary>
    public static SoundClip? SentenceOf(string name) =>
        TrainerConfigData.GetCurriculumSentence(Accent, name) ?? Clip(Sentences, name);

    static SoundClip? Clip(int folder, string name) =>
        Downloaded(folder, name + ".ogg") is { } file ? SoundClip.At(file) : null;

    /// <param name="folder">Its place in <see cref="Constants.RESOURCE_DIRECTORY_STRUCTURE"/>.</param>
    static string? Downloaded(int folder, string file)
    {
        var path = Path.Combine(Folders.Data, Constants.RESOURCE_DIRECTORY_STRUCTURE[folder], file);
        return Folders.IsPlainName(file) && Files.Exists(path) ? path : null;
    }
}
