namespace Corvanta.Content.Tests.Curriculum;

/// <summary>Each row of a flow must lie in its stage, find a game and its set, and ask only for what was taught.</summary>
static class FlowCheck
{
    // Plain advancing steps over these positions.
    static readonly int[] NeverOffered = [0, 4, 6, 7, 12, 27, 34, 68, 71, 72, 83, 264, 275, 284];

    public static IEnumerable<string> Faults(Stock stock) =>
        [
            .. Rows(stock["platformflow"], stock["FlowRulesNormal"], stock["games"]),
            .. Rows(stock["puzzlebotflow"], stock["FlowRulesPB"], stock["games"]),
            .. Sets(stock["platformflow"], stock["sets"]),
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

    static IEnumerable<string> Sets(List<Row> flow, List<Row> sets)
    {
        HashSet<char> taught = [];
        foreach (var row in flow.Where(row => row["Set"] != ""))
        {
            // As the game looks for it: the first whose skill is a piece of the row's.
            var found = sets.Find(set => set.Shares(row, "Competency") && row["Skill"].Contains(set["Skill"]));
            var column = $"Set {row["Set"]}";
            if (found == null || !found.Shares(row, "Skill") || found.GetValueOrDefault(column, "") == "")
                yield return $"no set, or another skill's, is found for {row}";
            else if (row["Competency"] == "Letter Sounds")
                taught.UnionWith(string.Concat(found.Items(column)));
            else if (IsSoundedOut(row) && !taught.IsSupersetOf(string.Concat(found.Items(column))))
                yield return $"letters that are not taught yet are needed for {row}";
        }
    }

    static bool IsSoundedOut(Row row) =>
        row["Skill"] is "" or "Short Vowels"
        && row["Competency"]
            is "Phoneme Blends"
                or "Phoneme Segmentation"
                or "Letter Writing"
                or "Growing Words"
                or "Word Copying"
                or "Letter Blends 1";
}
