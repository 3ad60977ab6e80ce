/*
 * Turns the lists of one game row into questions, each with its item, its parts and its wrong
 * answers. Read sends the data, and the distractors if there are any, through ItemsOf, which
 * leaves the pairing to StandardDataFilter except for sentences. ItemsOf also answers a function
 * that finds the parts of a question by its index, and OthersFor picks the wrong answers. Both
 * sets of lists are read with the same row and keys.
 */
using Lists = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic>;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Makes a <see cref="Lesson"/> of the lists that a game is handed.</summary>
/// <param name="wrong">The lists of its distractors, if it has any.</param>
public sealed class LessonReader(GameData game, IReadOnlyList<string> keys, Lists data, Lists? wrong = null)
{
    /// <summary>The same with these wrong answers.</summary>
    public LessonReader With(Lists distractors) => new(game, keys, data, distractors);

    // Its questions come with the numbers to count with.
    bool IsCounting => game.Template is "Lemon" or "Pear" or "Durian";

    public Lesson Read()
    {
        var (asked, parts) = ItemsOf(data);
        var others = wrong == null ? [] : ItemsOf(wrong).Asked;
        return new(game, [.. asked.Select((item, i) => new Question(item, parts(i), OthersFor(i, asked, others)))])
        {
            // Sorting again gives new items, apart from those that the questions hold as parts.
            Numbers = IsCounting ? StandardDataFilter.Instance.Sort(game, keys, data).Beside : [],
        };
    }

    (List<Item> Asked, Func<int, List<Item>> PartsOf) ItemsOf(Lists lists)
    {
        if (game.Template == "PineApple")
            return Sentences(lists);
        var (asked, beside, groups) = StandardDataFilter.Instance.Sort(game, keys, lists);
        // The numbers of this template have no pictures of their own, so each takes the next one
        // from the groups laid end to end.
        if (game.Template == "Pear")
            foreach (var (number, thing) in asked.Zip(groups.SelectMany(things => things)))
                number.Image = thing.Image;
        // The order matters: "Pear" has groups too, but its parts are the steps to count. After
        // that, "Cherry" shares all items beside with each question, a template with groups gives
        // the group at the same index, and the rest give the one item beside at that index, or
        // none.
        return game.Template switch
        {
            _ when IsCounting => (asked, i => CountTo(asked[i].Text, beside)),
            "Cherry" => (asked, _ => beside),
            _ when groups.Count > 0 => (asked, i => groups.ElementAtOrDefault(i) ?? []),
            _ => (asked, i => [.. beside.Skip(i).Take(1)]),
        };
    }

    /// <summary>
    /// The number itself is included: asked "3" with steps "1" to "5" gives "1", "2" and "3".
    /// </summary>
    static List<Item> CountTo(string number, List<Item> steps) =>
        steps.FindAll(step => GameCellData.NumberIn(step.Text) <= GameCellData.NumberIn(number));

    // Clips are there only for sentences that were recorded; each says which by its name.
    static (List<Item>, Func<int, List<Item>>) Sentences(Lists lists)
    {
        // All four keys must be there, as the indexer throws without them; only the list under a
        // key may be missing.
        var whole = lists["List_List_Audio"].List_List_Audio ?? [];
        var pieces = lists["List_List_AudioWord"].List_List_Audio ?? [];
        var colours = new Queue<List<string>>(lists["List_Color"].List_Color ?? []);
        List<Item> sentences = [];
        List<List<Item>> words = [];
        foreach (var text in lists["List_Text"].List_Text ?? [])
        {
            // The letter case of the text may have been changed for the game, so case is ignored.
            // Without a recording the place is -1, for which ElementAtOrDefault answers null, and
            // the sentence stays without sound.
            var place = whole.FindIndex(clip => text.Equals(clip[0]?.Name, StringComparison.OrdinalIgnoreCase));
            sentences.Add(new(text, whole.ElementAtOrDefault(place)?[0], null, null));
            words.Add([
                .. text.Split(' ')
                    .Select(
                        (word, i) =>
                            new Item(
                                word,
                                pieces.ElementAtOrDefault(place)?.ElementAtOrDefault(i),
                                null,
                                colours.TryDequeue(out var colour) ? colour : null
                            )
                    ),
            ]);
        }
        return (sentences, i => words[i]);
    }

    // They are gathered question by question. If some are missing, a question takes what cannot pass for its answer.
    List<Item> OthersFor(int question, List<Item> asked, List<Item> others)
    {
        var each = GameCellData.NumberIn(game.DistractorNumber);
        // Only an exact count shows which belong to whom: with 3 for each of 4 questions, 12 in
        // all, question 2 takes those at 6 to 8. With any other count each question chooses from
        // all of them.
        var own =
            game.DistractorsPerQuestion != "yes" ? others
            : others.Count == each * asked.Count ? others.GetRange(question * each, each)
            : others;
        var fitting = own.DistinctBy(other => other.Text).Where(other => other.Text != asked[question].Text);
        // Doubles and the answer itself are gone by now and are not replaced, so there can be
        // fewer than each. If they are not drawn per question, all that fit are kept, even beyond
        // that number.
        List<Item> found = [.. game.DistractorsPerQuestion == "yes" ? fitting.Take(each) : fitting];
        if (wrong != null && found.Count < each)
            Log.Info($"\"{asked[question].Text}\" is asked with {found.Count} wrong answers in place of {each}.");
        return found;
    }
}
