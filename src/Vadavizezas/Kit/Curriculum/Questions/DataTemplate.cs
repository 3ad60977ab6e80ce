using System.Globalization;
using Corvanta.Bundles;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Makes what a game receives: the keys of its template, and a list of texts, sounds, pictures or colours for each.</summary>
public sealed partial class DataTemplate
{
    readonly CurriculumLoader curriculumLoader = new();
    readonly Task loading;
    DataTemplateDB? db;

    public DataTemplate() => loading = Resources.Load<DataTemplateDB>("TemplateDB", arrived => db = arrived);

    /// <summary>
    /// Calls back once, without data for "GameOnly", or fails. It builds on a worker, and decodes nothing (see
    /// <see cref="QuestionMedia"/>).
    /// </summary>
    public async Task GetCurriculumData(
        GameData game,
        List<string>? set,
        List<string>? subset,
        Action<string[], Dictionary<string, Dynamic>?> callback
    )
    {
        (set, subset) = (set?.ToList(), subset?.ToList());
        var (keys, data) = await OnWorker(
            game,
            RandomGenerator.GetRandomObject().Next(),
            copy => Ask(copy, set, subset)
        );
        callback(keys, data);
    }

    /// <param name="isChunks">They are the words of one sentence, of which title case changes only the first.</param>
    public static List<string> SetLetterCase(GameData game, List<string> texts, bool isChunks = false) =>
        [
            .. texts.Select(
                (text, place) =>
                    game.LetterCase.GetCurrentData() switch
                    {
                        "U" => text.ToUpperInvariant(),
                        "L" => text.ToLowerInvariant(),
                        "T" when place == 0 || !isChunks => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text),
                        _ => text,
                    }
            ),
        ];

    public static List<List<string>> SetLetterCase(GameData game, List<List<string>> texts) =>
        texts.ConvertAll(pieces => SetLetterCase(game, pieces, isChunks: game.Competency.Contains("Sentences")));

    /// <summary>With colour coding off, every letter gets the base colour.</summary>
    public static List<List<string>> CheckColorCode(GameData game, List<List<string>> colorList) =>
        IsPlain(game) ? colorList.ConvertAll(text => text.ConvertAll(_ => CurriculumLoader.Base(game))) : colorList;

    /// <summary>With colour coding off, items without colours are also left out.</summary>
    public static List<List<List<string>>?> CheckColorCode(GameData game, List<List<List<string>>?> colorList) =>
        IsPlain(game)
            ? [.. colorList.OfType<List<List<string>>>().Select(item => CheckColorCode(game, item))]
            : colorList;

    /// <summary>Once the tables are there, builds from a copy of the game. The cells that this settles come back.</summary>
    /// <param name="seed">The same draws the same.</param>
    internal async Task<T> OnWorker<T>(GameData game, int seed, Func<GameData, T> build)
    {
        await loading;
        await curriculumLoader.WaitForResources();
        var copy = game.Copy();
        var built = await DataSystem.BuildOnWorker(seed, () => build(copy));
        game.SettleAs(copy);
        return built;
    }

    /// <summary>For use within <see cref="OnWorker"/>.</summary>
    internal (string[] Keys, Dictionary<string, Dynamic>? Data) Ask(
        GameData game,
        List<string>? set,
        List<string>? subset
    )
    {
        var lines = db?.GetFile(game.Template) ?? throw new InvalidOperationException("The templates are not there.");
        string[] keys = [.. lines.Select(line => line.Trim('\r')).Where(key => key != "")];
        return (keys, Build(game, set, subset, keys));
    }

    static bool IsPlain(GameData game) => game.ColorCode.GetCurrentData() is "off" or "nil";

    Dictionary<string, Dynamic>? Build(GameData game, List<string>? set, List<string>? subset, string[] keys) =>
        game.Template switch
        {
            "Apple" or "Grape" => LoadData(curriculumLoader.GetData(game, set, subset), keys, game),
            "Banana" => LoadData(curriculumLoader.GetPhonemeData(game, set), keys, game),
            "Cherry" => LoadData(curriculumLoader.GetTextData(game, set), keys, game),
            "Durian" => LoadData(curriculumLoader.GetDurianData(game, set), keys, game),
            "Guava" => LoadData(curriculumLoader.GrowingWordsData(game, set), keys, game),
            "Kiwi" => LoadData(curriculumLoader.GetSoundData(game), keys),
            "Lemon" => LoadData(curriculumLoader.GetLemonData(game, set), keys, game),
            "Mango" => LoadData(curriculumLoader.GetSyllablesData(game, set), keys, game),
            "Olives" => LoadData(curriculumLoader.GetOliveData(game, set, subset), keys, game),
            "Orange" => LoadData(curriculumLoader.GetLetterBlendsData(game, set), keys, game),
            "Peach" => LoadData(curriculumLoader.GetPeachData(game, set, subset), keys, game),
            "Pear" => LoadData(curriculumLoader.GetPearData(game, set, subset), keys, game),
            "PineApple" => LoadData(curriculumLoader.GetSentencesData(game), keys, game),
            "Plum" => LoadData(curriculumLoader.GetPlumData(game, set, subset), keys, game),
            "Watermelon" => LoadData(curriculumLoader.GetNumberOrderData(game, set), keys, game),
            "GameOnly" => null,
            _ => throw new KeyNotFoundException($"Nothing builds the template \"{game.Template}\"."),
        };
}
