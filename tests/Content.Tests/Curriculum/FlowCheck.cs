namespace Corvanta.Content.Tests.Curriculum;

/// <summary>
/// Each row of a flow must lie in its stage, find a game and its set, and ask whoever gets it only for what it was taught:
/// who has just begun at a door has met nothing before.
/// </summary>
static class FlowCheck
{
    static readonly string[] Doors = ["A", "C", "E"];

    // Lessons that teach a spelling such as "ai".
    static readonly string[] SkillsOfSpellings = ["Consonant Digraphs", "Vowel Teams", "Magic E"];

    // A child's place is kept as the number of a row.
    static readonly string[] FirstRows = ["A 1", "B 101", "C 201", "D 311", "E 421", "F 531"];

    // Sixty days of five games.
    const int RowsOfTwoMonths = 300;
    const int TimesToComeBack = 6;

    // Plain advancing steps over these positions.
    static readonly int[] NeverOffered = [0, 4, 6, 7, 12, 27, 34, 68, 71, 72, 83, 264, 275, 284];

    public static IEnumerable<string> Faults(Stock stock) =>
        [
            .. Rows(stock["platformflow"], stock["FlowRulesNormal"], stock["games"]),
            .. Rows(stock["puzzlebotflow"], stock["FlowRulesPB"], stock["games"]),
            .. Doors.SelectMany(door => Untaught(stock, RowsFrom(stock["platformflow"], door))),
            .. Doors.SelectMany(door => Forgotten(RowsFrom(stock["platformflow"], door), door)),
            .. from door in Doors
            let rows = RowsFrom(stock["platformflow"], door).ConvertAll(row => row["Competency"])
            where rows.IndexOf("Counting Backwards") < rows.FindIndex(row => row.StartsWith("Number Order"))
            select $"who begins in {door} counts back before it counts on",
            .. from place in FirstRows.Except(
                stock["FlowRulesNormal"].Select(rule => $"{rule["stage"]} {rule["startIndex"]}")
            )
            select $"children would jump, for this stage began here: {place}",
            .. from index in NeverOffered
            where stock["platformflow"][index]["GameFunction"] != "R"
            select $"more than a repeat stands where no child gets to: row {index}",
        ];

    static IEnumerable<string> Rows(List<Row> flow, List<Row> rules, List<Row> games)
    {
        var offers = games.ToLookup(game => (game["Stage"], game["Competency"]));
        foreach (var (index, row) in flow.Index())
        {
            if (row.Number("Index") != index)
                yield return $"the index is not the position: {row}";
            if (!StagesAt(Math.Max(index, 1), rules).SequenceEqual([row["Stage"] == "G" ? "Extra" : row["Stage"]]))
                yield return $"the stage rules disagree with {row}";
            if (!offers[(row["Stage"], row["Competency"])].Any(game => Serves(game, row)))
                yield return $"no game serves {row}";
        }
    }

    static IEnumerable<string> StagesAt(int index, List<Row> rules) =>
        from rule in rules
        where rule.Number("startIndex") <= index && index <= rule.Number("endIndex")
        select rule["stage"];

    // Rows of the puzzle bots have no pillar, and any function suits them.
    static bool Serves(Row game, Row row) =>
        (row["Skill"] == "" || row.Shares(game, "Skill"))
        && (
            !row.ContainsKey("Pillar")
            || (row.Shares(game, "Pillar") && game.Items("Game Function").Contains(row["GameFunction"]))
        );

    /// <summary>All that whoever begins there gets.</summary>
    static List<Row> RowsFrom(List<Row> flow, string door) =>
        [.. flow.SkipWhile(row => row["Stage"] != door).Where(row => row["Door"] == "" || row["Door"].Contains(door))];

    static IEnumerable<string> Untaught(Stock stock, List<Row> rows)
    {
        var words = stock.Words("US").ToLookup(word => word["Word"], StringComparer.OrdinalIgnoreCase);
        var sentences = stock["sentences"].SelectMany(row => row["Sentence"].Split(' ')).Distinct().ToList();
        HashSet<string> taught = [];
        HashSet<string> sightWords = new(StringComparer.OrdinalIgnoreCase);
        foreach (var row in rows.Where(row => row["Set"] != ""))
        {
            // As the game looks for it: the first whose skill is a piece of the row's.
            var found = stock["sets"].Find(set => set.Shares(row, "Competency") && row["Skill"].Contains(set["Skill"]));
            var column = $"Set {row["Set"]}";
            if (found == null || !found.Shares(row, "Skill") || found.GetValueOrDefault(column, "") == "")
            {
                yield return $"no set, or another skill's, is found for {row}";
                continue;
            }
            // These are known by their looks.
            if (row["Competency"].StartsWith("Sight Words"))
                sightWords.UnionWith(found.Items(column));
            else if (row["Pillar"] == "Literacy")
            {
                IEnumerable<string> items = found.Items(column);
                // Any sentence may come, whatever the set.
                if (row["Competency"] == "Simple Sentences")
                    items = items.Concat(sentences.Where(word => !sightWords.Contains(word)));
                var needed = items.SelectMany(item => Spellings(item, row, words[item])).ToList();
                if (row["Competency"] == "Letter Sounds" && row["Skill"] == "")
                    taught.UnionWith(needed);
                if (SkillsOfSpellings.Contains(row["Skill"]))
                    taught.UnionWith(needed.Where(spelling => spelling.Length > 1));
                if (needed.Except(taught).FirstOrDefault() is { } missing)
                    yield return $"\"{missing}\" is not taught yet, and needed for {row}";
            }
        }
    }

    /// <summary>What has to be known for it: letters, and spellings such as "ai".</summary>
    static IEnumerable<string> Spellings(string item, Row row, IEnumerable<Row> words) =>
        row["Skill"] == "Consonant Digraphs" ? [Spelling(item, item)]
        : words.FirstOrDefault() is { } word
            ? word.Items("grapheme breakdown").Zip(word.Items("phoneme breakdown"), Spelling)
        : row["Competency"] == "Simple Sentences" ? [item]
        : item.Select(letter => $"{letter}");

    // "ll" and "ck" are read like one of them, and so is "ke" at the end: its vowel tells of the e.
    static string Spelling(string letters, string sound) =>
        letters == $"{sound}e" || (letters == sound && (letters.Distinct().Count() == 1 || letters is "ck" or "qu"))
            ? letters[..1]
            : $"{letters} as {sound}";

    /// <summary>A letter or a short sight word that is met, and then not again, is soon forgotten.</summary>
    static IEnumerable<string> Forgotten(List<Row> rows, string door) =>
        from place in rows.Index()
        let row = place.Item
        where row["Competency"] is "Letter Sounds" or "Sight Words 1" && row["Skill"] == "" && row["LetterCase"] != "U"
        group place.Index by $"set {row["Set"]} of {row["Competency"]}" into times
        where times.Count(time => time < times.First() + RowsOfTwoMonths) < TimesToComeBack
        select $"who begins in {door} meets {times.Key} too seldom in two months";
}
