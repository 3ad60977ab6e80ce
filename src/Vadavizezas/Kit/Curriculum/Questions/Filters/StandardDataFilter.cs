/*
 * Joins parallel lists of texts, clips, pictures and colours into items, and gives words the
 * sounds that they are made of. ReferencesOf names each key by its position, ByMeaning puts the
 * lists under those names, and Sort builds the items from them. ProcessCurriculumData ends in the
 * same Sort but lays the groups end to end and casts the items, while the internal Sort keeps the
 * groups apart. The one shared instance holds no data of a game, as each call fills a dictionary
 * of its own.
 */
using System.Collections;
using Named = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic?>;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// The filter that games share:
/// <c>var (words, _, _) = StandardDataFilter.Instance.ProcessCurriculumData&lt;StandardCurriculumData&gt;(game, keys, data);</c>
/// </summary>
public sealed class StandardDataFilter : PlatformDataFilter
{
    const string NoPhonemes = "[Standard Data Filter] Phoneme data could not be processed.\n\n";

    /// <summary>
    /// Sort indexes these names directly, so one that is missing here would throw for each template
    /// that does not mention it.
    /// </summary>
    static readonly string[] names =
    [
        .. "text audio image color subText subAudio subImage subTextList subAudioList".Split(),
        .. "listText listAudio listImage listColor".Split(),
    ];

    StandardDataFilter() { }

    public static StandardDataFilter Instance { get; } = new();

    /// <summary>
    /// This must be a new dictionary each time, since ByMeaning writes the lists of one game into
    /// it.
    /// </summary>
    protected override Named PrepareDynamicData() => names.ToDictionary(name => name, Dynamic? (_) => null);

    /// <summary>What is asked for, what stands beside it, and its groups still apart. It also knows "Durian".</summary>
    internal (List<Item> Asked, List<Item> Beside, List<List<Item>> Groups) Sort(
        GameData game,
        IReadOnlyList<string> keys,
        Dictionary<string, Dynamic>? data
    ) => Sort(game, ByMeaning(ReferencesOf(game.Template == "Durian" ? "Lemon" : game.Template) ?? [], keys, data));

    /// <summary>
    /// A template without references only logs a warning: no list gets a name, and all three
    /// results come out empty.
    /// </summary>
    protected override List<string> PrepareTemplateReferences(GameData game)
    {
        var references = ReferencesOf(game.Template);
        if (references == null)
            Log.Warning($"Unable to process template [{game.Template}]");
        return [.. references ?? []];
    }

    protected override (List<T>, List<T>, List<T>) PerformDataProcessing<T>(GameData game, Named named)
    {
        var (asked, beside, groups) = Sort(game, named);
        return (As<T>(asked), As<T>(beside), As<T>([.. groups.SelectMany(group => group)]));
    }

    /// <summary>
    /// The place of a word is the place of its key in the template, so both must change together.
    /// For "cherry" the second key is read as subText, whatever the key itself is called.
    /// </summary>
    static string[]? ReferencesOf(string template)
    {
        var references = template.ToLowerInvariant() switch
        {
            "apple" => "text audio color",
            "banana" or "mango" or "orange" or "watermelon" => "text audio image listText listAudio listColor",
            "cherry" => "text subText subImage",
            "grape" => "text audio image color",
            "guava" => "text audio image listText listAudio subTextList subAudioList subColor",
            "kiwi" => "audio",
            "lemon" => "text subText subAudio subColor",
            "olives" => "text audio image subAudio listText listAudio listImage listColor",
            "peach" => "text audio image subText subAudio subImage color",
            "pear" => "text subText subAudio subColor listAudio listImage",
            "plum" => "text audio image listText listAudio listImage listColor",
            _ => null,
        };
        return references?.Split();
    }

    /// <summary>
    /// Items are built first and then changed in place. The queues are copies, so using up the
    /// sounds leaves sub and list whole for the caller.
    /// </summary>
    static (List<Item> Asked, List<Item> Beside, List<List<Item>> Groups) Sort(GameData game, Named named)
    {
        var standard = ProcessData(named["text"], named["audio"], named["image"], named["color"]);
        // Grouped pieces are laid end to end, because Spell finds the borders between words by
        // itself.
        var sub = named["subTextList"] is { } groups
            ?
            [
                .. ProcessListData(groups, named["subAudioList"], named["subImage"], named["color"])
                    .SelectMany(group => group),
            ]
            : ProcessData(named["subText"], named["subAudio"], named["subImage"], named["color"]);
        var list = ProcessListData(named["listText"], named["listAudio"], named["listImage"], named["listColor"]);

        // For this skill the first item of each group is the word to spell, and not the standard
        // item. The check comes first, so it overrules the template.
        if (game.HasSkill("Phoneme Segmentation Writing"))
            Spell([.. list.SelectMany(words => words.Take(1))], new(sub));
        else if (game.Template is "Olives" or "Guava")
            Spell(standard, new(sub));
        else if ((named["subTextList"] ?? named["listText"])?.List_List_Text is { } pieces)
            Deal(standard, pieces, new(list.SelectMany(group => group)));
        else
            Log.Info($"{NoPhonemes}The template has none.");
        // These templates name no audio for the asked numbers, so an asked "3" takes the clip of
        // the first item beside it whose text is "3". Without a match it keeps what it had.
        if (game.Template is "Lemon" or "Pear" or "Durian")
            foreach (var number in standard)
                number.Audio = sub.Find(counted => counted.Text == number.Text) is { } same ? same.Audio : number.Audio;
        return (standard, sub, list);
    }

    /// <summary>
    /// The first list that exists sets the count, texts before clips before pictures. With 5 texts
    /// and 3 clips there are 5 items, the last two without sound; with 3 texts and 5 clips the last
    /// two clips are dropped.
    /// </summary>
    static List<Item> ProcessData(Dynamic? texts, Dynamic? audio, Dynamic? images, Dynamic? colours)
    {
        var count = texts?.List_Text?.Count ?? audio?.List_Audio?.Count ?? images?.List_Image?.Count ?? 0;
        // Zip is lazy, so the items must be fixed in a list before their texts are filled in, or
        // the changes would be lost.
        var items = Zip(count, texts?.List_Text, audio?.List_Audio, images?.List_Image, colours?.List_Color).ToList();
        foreach (var item in items.Where(item => item.Text == ""))
            item.Text = item.Audio?.Name ?? "";
        return items;
    }

    /// <summary>
    /// Here the longest list sets the count, both of groups and within a group: 2 texts and 3 clips
    /// give 3 items. Colours never add an item.
    /// </summary>
    static List<List<Item>> ProcessListData(Dynamic? texts, Dynamic? audio, Dynamic? images, Dynamic? colours)
    {
        List<List<Item>> items = [];
        var groups = Longest(texts?.List_List_Text, audio?.List_List_Audio, images?.List_List_Image);
        for (var group = 0; group < groups; group++)
        {
            var words = At(texts?.List_List_Text, group);
            var clips = At(audio?.List_List_Audio, group);
            var pictures = At(images?.List_List_Image, group);
            items.Add([
                .. Zip(Longest(words, clips, pictures), words, clips, pictures, At(colours?.List_List_Color, group)),
            ]);
        }
        return items;
    }

    static IEnumerable<Item> Zip(
        int count,
        List<string>? texts,
        List<SoundClip>? clips,
        List<Sprite>? pictures,
        List<List<string>>? colours
    ) => Enumerable.Range(0, count).Select(i => new Item(At(texts, i), At(clips, i), At(pictures, i), At(colours, i)));

    // Each word takes sounds for as long as they spell it. A clip is named after the letters that it says.
    static void Spell(List<Item> words, Queue<Item> sounds)
    {
        foreach (var word in words)
        {
            // With the sounds "sh", "i", "p", "c", the word "ship" shrinks to "ip", "p" and "",
            // and "c" no longer fits, so it is left for the next word.
            var rest = word.Text;
            while (sounds.TryPeek(out var sound))
            {
                // The length of the clip's name says how many letters to take off. Without a clip
                // the border to the next word is unknown, so the words that follow get no sounds
                // either.
                if (sound.Audio?.Name.Length is not { } length)
                {
                    Log.Warning($"{NoPhonemes}A sound of \"{word.Text}\" has no clip.");
                    return;
                }
                var fits =
                    length <= rest.Length && sound.Text.Equals(rest[..length], StringComparison.OrdinalIgnoreCase);
                // The sound was only peeked at, so it stays in the queue for the next word. One
                // without text cannot be compared and goes to the current word.
                if (!fits && sound.Text != "")
                    break;
                word.Phonemes.Add(new(sound.Text, sounds.Dequeue().Audio));
                // A sound without text may have a name longer than what is left, which would make
                // the range throw.
                rest = rest[Math.Min(length, rest.Length)..];
            }
        }
    }

    /// <summary>
    /// The pieces are already split by word, so each just takes the next sound. This relies on each
    /// group having as many sounds as pieces; one too many would shift all that follow. An empty
    /// queue throws.
    /// </summary>
    static void Deal(List<Item> words, List<List<string>> pieces, Queue<Item> sounds)
    {
        foreach (var (word, own) in words.Zip(pieces))
            word.Phonemes.AddRange(own.Select(text => new StandardPhonemeData(text, sounds.Dequeue().Audio)));
        // Zip stops at the shorter list, so with 4 words and 3 lists of pieces, words[3] is the
        // first to go without.
        if (pieces.Count < words.Count)
            Log.Warning($"{NoPhonemes}\"{words[pieces.Count].Text}\" has no pieces.");
    }

    /// <summary>
    /// A missing list counts as empty.
    /// </summary>
    static int Longest(params ICollection?[] lists) => lists.Max(list => list?.Count ?? 0);

    static T? At<T>(List<T>? list, int index)
        where T : class => list?.ElementAtOrDefault(index);

    /// <summary>
    /// An item that is not a T becomes null and keeps its place, so the indexes still match.
    /// </summary>
    static List<T> As<T>(List<Item> items)
        where T : class => items.ConvertAll(item => (item as T)!);
}
