using Lists = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic>;

namespace Corvanta.Game.Tests;

/// <summary>The data of one play, as a game would read it.</summary>
sealed class Round(GameData game, Lists data, Lists? distractors)
{
    static readonly string[] withPictures = ["Plum", "Olives", "Peach", "Banana", "Mango", "Guava", "Cherry"];

    public GameData Game => game;

    public List<string> Texts { get; } = TextsIn(data);

    public List<string> Wrong { get; } = TextsIn(distractors ?? []);

    /// <summary>Of the answers and the distractors: the first one each, in which a whole thing is painted.</summary>
    public List<string> Colours { get; } = [.. ColoursIn(data), .. ColoursIn(distractors ?? [])];

    /// <summary>For each text its pieces, or the words that show it.</summary>
    public List<List<string>> Parts =>
        game.Template switch
        {
            "Peach" => data["List_Sub_Text"].List_Text!.ConvertAll(word => new List<string> { word }),
            "PineApple" => Texts.ConvertAll(sentence => sentence.Split(' ').ToList()),
            "Guava" => data["List_Sub_TextList"].List_List_Text!,
            _ => data.GetValueOrDefault("List_List_Text")?.List_List_Text ?? [],
        };

    public int Questions => game.NumberOfQuestions.GetCurrentDataNumeric();

    public int Units => game.CurriculumUnits.GetCurrentDataNumeric();

    public int WrongAnswers => GameCellData.NumberIn(game.DistractorNumber);

    public List<string> Order => data["List_TextOrder"].List_Text!;

    public bool HasPictures =>
        game.Template switch
        {
            "Plum" or "Olives" => AreThere(data, "List_List_Image", Parts.Sum(words => words.Count)),
            "Peach" => AreThere(data, "List_Sub_Image", Texts.Count),
            "Cherry" => AreThere(data, "List_Sub_Image", 1),
            _ => AreThere(data, "List_Image", Texts.Count)
                && (Wrong.Count == 0 || AreThere(distractors!, "List_Image", Wrong.Count)),
        };

    // A run of numbers is only ever said number by number.
    bool HasSounds =>
        (game.Template == "Watermelon" || AreThere(data, "List_Audio", Texts.Count, ifAsked: true))
        && AreThere(distractors ?? [], "List_Audio", Wrong.Count, ifAsked: true)
        && AreThere(data, "List_Sub_Audio", Texts.Count, ifAsked: true)
        && AreThere(data, "List_Sub_AudioList", PartCount, ifAsked: true)
        && AreThere(data, "List_List_AudioWord", PartCount, ifAsked: true)
        && AreThere(data, "List_List_Audio", game.Template == "PineApple" ? Texts.Count : PartCount, ifAsked: true)
        && (
            !data.ContainsKey("List_AudioOrder")
            || (AreThere(data, "List_AudioOrder", Order.Count) && Texts.TrueForAll(Order.Contains))
        );

    int PartCount => Parts.Sum(parts => parts.Count);

    bool HasEnoughWrongAnswers =>
        WrongAnswers > 0 && Wrong.Count >= WrongAnswers * (game.DistractorsPerQuestion == "yes" ? Questions : 1);

    bool PartsJoin =>
        game.Template is not ("Banana" or "Mango" or "Guava")
        || Texts.SequenceEqual(Parts.Select(parts => string.Concat(parts)), StringComparer.OrdinalIgnoreCase);

    bool HasEachItemOnce =>
        game.CurriculumUnits.IsRepeatOption()
        || game.Competency.StartsWith("Rhyming")
        || (
            Texts.Distinct().Count() == Texts.Count
            && (Texts.Count == Questions * Units || game.Template is "Watermelon" or "Cherry")
        );

    /// <summary>The pictures of one moment: behind the doors of a letter, or the answers to a question.</summary>
    IEnumerable<IEnumerable<string>> SideBySide =>
        game.Template == "Plum" ? Parts
        : Wrong.Count > 0 && game.DistractorsPerQuestion == "yes"
            ? Texts.Zip(Wrong.Chunk(WrongAnswers), (text, wrong) => wrong.Append(text))
        : [Texts.Concat(Wrong)];

    bool ShowsLookAlikes =>
        SideBySide.Any(words => words.Any(word => words.Any(other => DataUtility.LookAlike(word, other))));

    /// <summary>The youngest children find only what they call so themselves.</summary>
    bool HasRareWords =>
        game is { Template: "Plum", Stage: "A" }
        && Parts.Exists(words =>
            words.Exists(word => DataUtility.words.WordData.Find(row => row.Word == word)?.Age > 3)
        );

    /// <summary>Why it could not be played; none if it can.</summary>
    public string? Fault() =>
        game.Template == "GameOnly" ? null
        : Texts.Count == 0 ? "has nothing to ask"
        : !HasSounds ? "lacks a sound"
        : (withPictures.Contains(game.Template) || game.Content.Contains("picture")) && !HasPictures ? "lacks a picture"
        : game.Distractor == "yes" && !HasEnoughWrongAnswers ? "has too few distractors"
        : !PartsJoin ? "has pieces that do not join"
        : !HasEachItemOnce ? $"has not {Questions * Units} different items"
        : ShowsLookAlikes ? "puts look-alikes side by side"
        : HasRareWords ? "has words that a child of three does not say"
        : !GameNeeds.AreMet(this) ? "does not fit its scene"
        : null;

    public override string ToString() =>
        $"{string.Join(' ', Texts)} ({string.Join(' ', Parts.Select(parts => string.Join('-', parts)))})";

    static List<string> TextsIn(Lists lists) =>
        lists.GetValueOrDefault("List_Text")?.List_Text
        ?? lists.GetValueOrDefault("List_Audio")?.List_Audio!.ConvertAll(clip => clip.Name)
        ?? [];

    static IEnumerable<string> ColoursIn(Lists lists) =>
        lists.GetValueOrDefault("List_Color")?.List_Color?.Select(colours => colours.FirstOrDefault() ?? "") ?? [];

    static bool AreThere(Lists lists, string key, int count, bool ifAsked = false) =>
        lists.TryGetValue(key, out var list)
            ? Items(list.val).ToList() is var items && items.Count == count && items.TrueForAll(IsThere)
            : ifAsked;

    static IEnumerable<object?> Items(object? value) =>
        value is System.Collections.IList list ? list.Cast<object?>().SelectMany(Items) : [value];

    static bool IsThere(object? item) => item is SoundClip { Length: > 0 } or Sprite;
}
