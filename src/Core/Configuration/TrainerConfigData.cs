using System.Collections.Concurrent;
using Corvanta.ServerSystem;

namespace Corvanta;

/// <summary>
/// The classic half's screens, and the pictures and clips of the curriculum. A screen joins by announcing its template
/// under the name given here, as in <c>[BuiltIn("CanvasKidOnlyScreen")]</c>; until then it is none.
/// </summary>
public sealed class TrainerConfigData : GlobalConfig
{
    static readonly string[] words =
    [
        "Literacy/Whole Words",
        "Literacy/Sight Words/Normal",
        "Maths/Numbers/Normal",
        "Maths/Colors",
        "Maths/Shapes",
    ];

    public Template? CanvasLoginScreenPrefab { get; init; } = Named("CanvasLoginScreen");
    public Template? CanvasKidOnlyScreenPrefab { get; init; } = Named("CanvasKidOnlyScreen");
    public Template? GrownUpVerificationPopupPrefab { get; init; } = Named("GrownUpVerificationPopup");

    public static Take AccentSelectionFUE =>
        SoundTable.Named(nameof(TrainerConfigData))[nameof(AccentSelectionFUE)].Takes[0];

    [BuiltIn]
    public static TrainerConfigData Default => new();

    /// <summary>A word's sticker. The scene that shows it names it among its needs, or holds it.</summary>
    public static PictureFile? GetCurriculumImage(string name) =>
        Find([$"CurriculumImages/Flashcards/{name.ToLowerInvariant()}.webp"]) is not { } address
            ? null
            : Theatre
                .Keep<ConcurrentDictionary<string, PictureFile>>()
                .GetOrAdd(address, static address => new PictureFile(address));

    /// <summary>A word as it is spoken; for a single letter, its name.</summary>
    /// <param name="accent">"us", "gb", "au" or "sa".</param>
    public static SoundClip? GetCurriculumSound(string accent, string name) =>
        Clip(accent, name, name.Length == 1 ? ["Literacy/Alphabets"] : words);

    /// <summary>A run of words from one of the sentences, as in "look-at-the", or a single one.</summary>
    public static SoundClip? GetCurriculumSentence(string accent, string name) =>
        Clip(accent, name, ["Literacy/Sentence Pieces"]);

    /// <summary>The sound that letters make: "s", "sh".</summary>
    public static SoundClip? GetCurriculumPhoneme(string accent, string name) =>
        Clip(accent, name, ["Literacy/Phonemes", "Literacy/Letter Blends"]);

    static Template? Named(string name) => BuiltIn.Find<Template>(name);

    static SoundClip? Clip(string accent, string name, string[] folders)
    {
        // Of those that we have, South Africa's English is closest to Britain's.
        var country = Catalog.ConvertAccentForVadavizezas(accent == "sa" ? "gb" : accent);
        var address = Find(folders.Select(folder => $"Curriculum{country}/{folder}/{name.ToLowerInvariant()}.ogg"));
        return address == null ? null : SoundClip.At(address);
    }

    // The names may come from a table that was downloaded.
    static string? Find(IEnumerable<string> addresses) =>
        addresses.FirstOrDefault(address =>
            address.Split('/').All(Folders.IsPlainName) && File.Exists(ContentFolder.PathOf(address))
        );
}
