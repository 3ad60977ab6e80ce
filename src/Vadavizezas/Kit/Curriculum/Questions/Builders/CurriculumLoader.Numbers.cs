using static Corvanta.Vadavizeza.Curriculum.Mappings.Audio;

namespace Corvanta.Vadavizeza.Curriculum;

// Numbers. Their "order" is what is counted aloud; its colours belong to the numbers that are asked for.
public sealed partial class CurriculumLoader
{
    /// <summary>Lemon: numbers, and the count from one to the largest of them.</summary>
    public (List<string> numList, ImageAudioText data) GetLemonData(GameData game, List<string>? set)
    {
        var numbers = TextsOf(game, set);
        var largest = numbers.Select(GameCellData.NumberIn).Append(0).Max();
        return WithOrder(game, numbers, IsMaths(game) ? GameCellData.NumbersBetween(1, largest) : []);
    }

    /// <summary>Durian: numbers, and the count through the game's whole range.</summary>
    public (List<string> numList, ImageAudioText data) GetDurianData(GameData game, List<string>? set) =>
        WithOrder(game, TextsOf(game, set), IsMaths(game) ? DataSystem.GetSetRange([game.NumberLimitMaths]) : []);

    /// <summary>Pear: a lemon, and things to count.</summary>
    public (
        List<string> numList,
        ImageAudioText data,
        List<List<SoundClip>> wordAudio,
        List<List<Sprite>> wordSprites
    ) GetPearData(GameData game, List<string>? set, List<string>? subset)
    {
        var (numbers, order) = GetLemonData(game, set);
        var words = DataUtility.GetWords(game, subset);
        var pictures = resourceLoader.LoadSprites(words, Mappings.Images.Flashcards);
        return (numbers, order, [Clips(words, WholeWords)], pictures == null ? [] : [pictures]);
    }

    /// <summary>Watermelon: runs such as "4 5 6", by their numbers.</summary>
    public Data.Phonemes GetNumberOrderData(GameData game, List<string>? set)
    {
        var colours = GetAllColors(game.Game);
        return new(TextsOf(game, set).ConvertAll(run => Run([.. run.Split(',')])));

        Phoneme Run(List<string> numbers) =>
            new()
            {
                wordText = string.Join(' ', numbers),
                phonemeTextList = numbers,
                phonemeAudioList = Clips(numbers, NumbersNormal),
                phonemeColorList = game.ColorCode.Equals("on")
                    ? numbers.ConvertAll(number => GetLetterColors(number, colours.Random()))
                    : null,
            };
    }

    (List<string>, ImageAudioText) WithOrder(GameData game, List<string> numbers, List<string> order)
    {
        var colours = game.ColorCode.GetCurrentData() is "off" or ""
            ? []
            : numbers.ConvertAll(number => GetLetterColors(number, Skill(game)));
        var pictures = resourceLoader.LoadSprites(order, Mappings.Images.Numbers);
        return (numbers, new(order, colours, Clips(order, NumbersNormal), pictures));
    }
}
