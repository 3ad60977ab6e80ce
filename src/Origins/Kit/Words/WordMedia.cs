namespace Corvanta.Zadarid;

/// <summary>
/// Pictures and sounds of words by their names, in the family's accent. What the game itself lacks may have been
/// downloaded. Nothing is opened before somebody holds it.
/// </summary>
public static class WordMedia
{
    const string Spoken = "Literacy/Whole Words";

    // Single letters by their sounds, others by the sound that they make together.
    static readonly string[] pieces = ["Literacy/Phonemes", "Literacy/Letter Blends", "Literacy/Syllables"];

    static string Accent =>
        Accents.Current switch
        {
            Core.Accent.British => "CurriculumUK",
            Core.Accent.Australian => "CurriculumAUS",
            _ => "CurriculumUS",
        };

    public static PictureFile? PictureOf(string name) =>
        Find([$"CurriculumImages/Flashcards/{name}.webp"], 1, name, Constants.IMAGE_FORMAT) is { } address
            ? new PictureFile(address)
            : null;

    /// <summary>A whole word.</summary>
    public static SoundClip? SoundOf(string name) => ClipOf([$"{Accent}/{Spoken}/{name}.ogg"], 7, name);

    /// <summary>What letters sound like within a word: "b", or "sh".</summary>
    public static SoundClip? PhonemeOf(string letters) =>
        ClipOf(pieces.Select(folder => $"{Accent}/{folder}/{letters}.ogg"), 3, letters);

    /// <summary>What a letter is called.</summary>
    public static SoundClip? NameOf(char letter) =>
        ClipOf([$"{Accent}/Literacy/Alphabets/{letter}.ogg"], 3, $"{letter}");

    /// <summary>A sentence, or a piece of one.</summary>
    public static SoundClip? SentenceOf(string name) => ClipOf([$"{Accent}/Sentences/{name}.ogg"], 6, name);

    static SoundClip? ClipOf(IEnumerable<string> addresses, int folder, string name) =>
        Find(addresses, folder, name, ".ogg") is { } address ? SoundClip.At(address) : null;

    /// <param name="folder">Its place among the folders of downloaded resources.</param>
    static string? Find(IEnumerable<string> addresses, int folder, string name, string ending)
    {
        if (!Folders.IsPlainName(name))
            return null;
        var downloaded = Path.Combine(Folders.Data, Constants.RESOURCE_DIRECTORY_STRUCTURE[folder], name + ending);
        return addresses.FirstOrDefault(address => File.Exists(ContentFolder.PathOf(address)))
            ?? (Files.Exists(downloaded) ? downloaded : null);
    }
}
