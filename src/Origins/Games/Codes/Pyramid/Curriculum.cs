namespace Corvanta.Games.Codes.Pyramid;

/// <summary>
/// A grade of the table "EgyptianPyramids", with a value for each row of stones. A grade that has none plays the one
/// below it.
/// </summary>
sealed class Curriculum : ILevelRow
{
    // So far a row may go on from its first number.
    const int Longest = 6;

    static readonly SoundTable numbers = SoundTable.Named("EPCurriculumAudio.Curriculum");

    public int CurriculumGrade { get; init; }

    int ILevelRow.Level => CurriculumGrade;

    public string NumberOfSlots { get; init; } = "";

    /// <summary>"1-10;20-40"</summary>
    public string NumberRange { get; init; } = "";

    /// <summary>"A" counts up, everything else down.</summary>
    public string Direction { get; init; } = "";

    public string MissingBlocks { get; init; } = "";

    /// <summary>"L" is the first digit, "R" the last, "M" now this and now that, "A" the whole number.</summary>
    public string BlankPosition { get; init; } = "";

    public static List<NumberRow> GetQuestions(int grade) =>
        LevelTable.Read<Curriculum>("EgyptianPyramids", grade).FirstOrDefault()?.Invent() ?? [];

    /// <summary>Its name, if that was a number.</summary>
    public static SoundClip? ClipOf(string? number) =>
        numbers.Find(number ?? "")?.Takes[0].InAccent(Accents.Current).Clip;

    List<NumberRow> Invent()
    {
        var (ranges, directions) = (NumberRange.Split(';'), Direction.Split('|'));
        var (missing, blanks) = (MissingBlocks.Split(';'), BlankPosition.Split('|'));
        HashSet<int> asked = [];
        return
        [
            .. NumberOfSlots
                .Split('|')
                .Select(
                    (slots, i) =>
                        Invent(
                            i,
                            int.Parse(slots),
                            ranges[i],
                            directions[i] == "A",
                            int.Parse(missing[i]),
                            blanks[i],
                            asked
                        )
                ),
        ];
    }

    // Rows may overlap: a number that was missing before is missing again only if there is no other.
    static NumberRow Invent(
        int row,
        int slots,
        string range,
        bool goesUp,
        int missing,
        string blank,
        HashSet<int> asked
    )
    {
        var ends = range.Split('-').Select(int.Parse).ToList();
        var first = goesUp ? Chance.Range(ends[0], ends[1] - Longest) : Chance.Range(ends[0] + Longest, ends[1]);
        var startsWithFirst = Chance.Value > 0.5f;
        var order = Enumerable.Range(0, slots).ToList();
        order.Shuffle();
        var gaps = order.OrderBy(place => asked.Contains(NumberAt(place))).Take(missing).ToHashSet();
        asked.UnionWith(gaps.Select(NumberAt));
        return new(row + 1, [.. Enumerable.Range(0, slots).Select(Block)]);

        int NumberAt(int place) => goesUp ? first + place : first - place;

        BlockData Block(int place)
        {
            var text = $"{NumberAt(place)}";
            var item = new Item(text, ClipOf(text), null, null);
            var digit = blank switch
            {
                "L" => 0,
                "R" => text.Length - 1,
                // Two neighbours never lack the same one.
                "M" => (place + (startsWithFirst ? 0 : 1)) % text.Length,
                _ => -1,
            };
            return !gaps.Contains(place) ? new(item, 0, "")
                : digit < 0 ? new(item, 0, text)
                : new(item, digit, $"{text[digit]}");
        }
    }
}
