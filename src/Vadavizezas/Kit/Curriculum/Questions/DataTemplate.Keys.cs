/*
 * Sorts what a builder drew into the lists that a template's keys ask for. The type that the
 * builder returns picks the LoadData overload, and each overload hands Spread a form that answers
 * a list for the kind and detail in a key. The Of methods hold the answers that several overloads
 * share, and put texts through SetLetterCase and colours through CheckColorCode on the way. A key
 * for which the form answers unknown is left out of the result.
 */
using Lists = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic>;

namespace Corvanta.Vadavizeza.Curriculum;

// Which list goes under which key. "List_Sub_Text" is of the kind "Sub", with the detail "Text".
public sealed partial class DataTemplate
{
    // Not none: that is a list which is known and missing, and gets its entry.
    static readonly object unknown = new();

    /// <summary>
    /// Answers the list for one key: null if that list is known but missing, or unknown if the data
    /// has nothing of the kind.
    /// </summary>
    delegate object? Form(string kind, string detail);

    static Lists LoadData(List<SoundClip> clips, string[] keys) =>
        Spread(OnlyLists(keys), (kind, _) => kind == "Audio" ? clips : unknown);

    /// <summary>
    /// The detail plays no part here, so "List_Text" and a longer key such as "List_Text_Image"
    /// would both get the texts.
    /// </summary>
    static Lists LoadData(ImageAudioText things, string[] keys, GameData game) =>
        Spread(OnlyLists(keys), (kind, _) => OfThings(things, kind, game));

    static Lists LoadData(Data.Phonemes items, string[] keys, GameData game) =>
        Spread(OnlyLists(keys), (kind, detail) => OfItems(items.phonemes, kind, detail, game));

    /// <summary>
    /// The letters have clips of their own. Without this case OfItems would answer unknown for
    /// "Letter" and the key would be dropped.
    /// </summary>
    static Lists LoadData((Data.Phonemes items, List<SoundClip> letters) data, string[] keys, GameData game) =>
        Spread(
            OnlyLists(keys),
            (kind, detail) => kind == "Letter" ? data.letters : OfItems(data.items.phonemes, kind, detail, game)
        );

    /// <summary>
    /// The "Sub" keys read the pieces in sounds, the others read growing: "List_Sub_TextList" gives
    /// the pieces of each entry in sounds, "List_List_Text" those of each entry in growing. The
    /// case that answers unknown must stand before the last one, or "List_List_Image" would pass
    /// through OfItems to OfPieces and get an entry after all.
    /// </summary>
    static Lists LoadData((Data.Phonemes growing, Data.Phonemes sounds) data, string[] keys, GameData game) =>
        Spread(
            keys,
            (kind, detail) =>
                (kind, detail) switch
                {
                    ("Sub", "TextList") => OfPieces(data.sounds.phonemes, "Text", game),
                    ("Sub", "AudioList") => OfPieces(data.sounds.phonemes, "Audio", game),
                    ("Sub", "Color") => OfPieces(data.sounds.phonemes, "Color", game),
                    ("List", not ("Text" or "Audio")) => unknown,
                    _ => OfItems(data.growing.phonemes, kind, detail, game),
                }
        );

    static Lists LoadData(Dynamic peach, string[] keys, GameData game)
    {
        // Both halves have the same shape, so the kind alone decides which is read:
        // "List_Sub_Text" gives the texts of the words, "List_Text" those of the letters. A "Sub"
        // key with a detail other than "Text" or "Audio", or with none, gets the pictures of the
        // words. The colours are those of the words too.
        var (words, letters) = peach.PeachData;
        return Spread(
            keys,
            (kind, detail) =>
                kind switch
                {
                    "Sub" => OfThings(words, detail is "Text" or "Audio" ? detail : "Image", game),
                    "Color" => OfThings(words, kind, game),
                    _ => OfThings(letters, kind, game),
                }
        );
    }

    /// <summary>
    /// The shapes take the game's letter case, while the names of the backgrounds go out as they
    /// were drawn.
    /// </summary>
    static Lists LoadData(
        ((List<string> names, List<Sprite> sprites) background, List<string> shapes) data,
        string[] keys,
        GameData game
    ) =>
        Spread(
            keys,
            (kind, detail) =>
                (kind, detail) switch
                {
                    ("Text", _) => SetLetterCase(game, data.shapes),
                    ("Sub", "Text") => data.background.names,
                    ("Sub", "Image") => data.background.sprites,
                    _ => unknown,
                }
        );

    /// <summary>
    /// "Image" has to be caught before OfNumbers, which does not know that kind.
    /// </summary>
    static Lists LoadData((List<string> numbers, ImageAudioText order) data, string[] keys, GameData game) =>
        Spread(
            keys,
            (kind, _) => kind == "Image" ? data.order.spriteList : OfNumbers(data.numbers, data.order, kind, game)
        );

    /// <summary>
    /// Clips and pictures are nested lists here, so they go under "List" keys. A plain "Image"
    /// falls through to OfNumbers and is dropped, unlike in the overload without groups.
    /// </summary>
    static Lists LoadData(
        (List<string> numbers, ImageAudioText order, List<List<SoundClip>> clips, List<List<Sprite>> pictures) data,
        string[] keys,
        GameData game
    ) =>
        Spread(
            keys,
            (kind, detail) =>
                (kind, detail) switch
                {
                    ("List", "Audio") => data.clips,
                    ("List", "Image") => data.pictures,
                    _ => OfNumbers(data.numbers, data.order, kind, game),
                }
        );

    /// <summary>
    /// The detail tells the clips of single words ("AudioWord") from those of whole sentences
    /// ("Audio"). LessonReader looks these lists up by their full keys, such as
    /// "List_List_AudioWord", so a renamed key must change there too.
    /// </summary>
    static Lists LoadData(SentenceQuestions data, string[] keys, GameData game) =>
        Spread(
            keys,
            (kind, detail) =>
                (kind, detail) switch
                {
                    ("Text", _) => SetLetterCase(game, data.sentences),
                    ("TextGroup", _) => data.groups,
                    ("Color", _) => CheckColorCode(game, data.listColor),
                    ("List", "AudioWord") => data.acWords,
                    ("List", "Audio") => data.acSen,
                    _ => unknown,
                }
        );

    static object? OfThings(ImageAudioText things, string kind, GameData game) =>
        kind switch
        {
            "Text" => SetLetterCase(game, things.textList),
            "Audio" => things.audioList,
            "Image" => things.spriteList,
            "Color" => CheckColorCode(game, things.colorList),
            _ => unknown,
        };

    /// <summary>
    /// ConvertAll keeps one entry for each item, so the text, sound and picture of a word stay at
    /// the same index in their lists. Filtering one of them would pair words with the wrong sounds.
    /// </summary>
    static object OfItems(List<Phoneme> items, string kind, string detail, GameData game) =>
        kind switch
        {
            "Text" => SetLetterCase(game, items.ConvertAll(item => item.wordText)),
            "Audio" => items.ConvertAll(item => item.wordAudio),
            "Image" => items.ConvertAll(item => item.wordSprite),
            "List" => OfPieces(items, detail, game),
            _ => unknown,
        };

    /// <summary>
    /// A detail that is not named here ends as colours, even an empty one. A caller that does not
    /// want that must refuse the detail first, as the overload for growing words does.
    /// </summary>
    static object OfPieces(List<Phoneme> items, string detail, GameData game) =>
        detail switch
        {
            "Text" => SetLetterCase(game, items.ConvertAll(item => item.phonemeTextList)),
            "Audio" => items.ConvertAll(item => item.phonemeAudioList),
            "Image" => items.ConvertAll(item => item.phonemeImageList),
            _ => CheckColorCode(game, items.ConvertAll(item => item.phonemeColorList)),
        };

    /// <summary>
    /// Only "Text" reads the numbers; the colours come from order, and so follow its index.
    /// </summary>
    static object OfNumbers(List<string> numbers, ImageAudioText order, string kind, GameData game) =>
        kind switch
        {
            "Text" => SetLetterCase(game, numbers),
            "TextOrder" => SetLetterCase(game, order.textList),
            "AudioOrder" => order.audioList,
            "Color" => CheckColorCode(game, order.colorList),
            _ => unknown,
        };

    static IEnumerable<string> OnlyLists(string[] keys) => keys.Where(key => key.Contains("List"));

    /// <summary>
    /// A key needs at least two parts: "List_Text" asks for ("Text", ""), "List_Sub_Text" for
    /// ("Sub", "Text"), and a key without an underscore is skipped. The comparison with unknown is
    /// by reference, so null passes it and gets an entry. A key that comes twice and is known
    /// throws in Add.
    /// </summary>
    static Lists Spread(IEnumerable<string> keys, Form form)
    {
        Lists data = [];
        foreach (var key in keys)
            if (
                key.Split('_') is [_, var kind, .. var rest]
                && form(kind, rest.FirstOrDefault("")) is var list
                && list != unknown
            )
                data.Add(key, new Dynamic(list, key));
        return data;
    }
}
