namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// The builders, one for each template: they draw a game's content and give it sounds, pictures and colours. Await
/// <see cref="WaitForResources"/> first. An item whose sound or picture is missing stays, with none in its place.
/// </summary>
public sealed partial class CurriculumLoader
{
    readonly ResourceLoader resourceLoader = new();

    public CurriculumLoader() => DataSystem.InitializeCurriculumData();

    /// <summary>Ends when the index and the tables of the child's accent are there.</summary>
    public Task WaitForResources() =>
        Task.WhenAll(DataSystem.InitializeCurriculumData(), resourceLoader.WaitForResources());

    static bool TakesWords(GameData game) => game.Vocabulary == "yes";

    static bool IsMaths(GameData game) => game.Pillar == "Maths";

    static List<string> TextsOf(GameData game, List<string>? set) =>
        DataSystem.GetData(game, set) ?? throw NoContent(game);

    /// <summary>Words with the letter that each stands for; a game without vocabulary has only its texts.</summary>
    static (List<string> Letters, List<string> Texts) ContentOf(GameData game, List<string>? set, List<string>? subset)
    {
        if (!TakesWords(game))
            return ([], TextsOf(game, set));
        var (letters, words) = DataSystem.GetDataWithVocabulary(game, set, subset);
        return (letters ?? [], words ?? throw NoContent(game));
    }

    static InvalidOperationException NoContent(GameData game) =>
        new($"There is nothing to ask in \"{game.Game}\" about \"{game.Competency}\", \"{game.Skill}\".");

    /// <summary>A copy: games change their lists, and the tables are for all.</summary>
    static List<string> Pieces(GameCellData cell) => [.. cell.GetOptions("") ?? []];

    static List<string> LettersOf(string text) => [.. text.Select(letter => letter.ToString())];

    SoundClip? Clip(string name, params Mappings.Audio[] families) =>
        resourceLoader.LoadAudio(DataUtility.SpokenAccent, name, families);

    List<SoundClip> Clips(IEnumerable<string> names, params Mappings.Audio[] families) =>
        resourceLoader.LoadAudio(DataUtility.SpokenAccent, names, families);

    Sprite? Flashcard(string word) => resourceLoader.LoadSprite(word, Mappings.Images.Flashcards);
}
