namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The table "Curriculum_MEX": up to three doors for each level.</summary>
static class RRMexCurriculumModel
{
    public static List<CodeQuestion> GetQuestions(int level) =>
        [
            .. LevelTable
                .Read<RRMexCurriculumLevel>("Curriculum_MEX", level)
                .Take(TempleParts.Doors)
                .Select((row, index) => row.GetQuestion(index + 1)),
        ];
}

/// <summary>One door. Colours and signs are counted from 1, and a stone is a sign in a colour.</summary>
sealed class RRMexCurriculumLevel : ILevelRow
{
    const int Colours = 5;
    const int Signs = 9;

    static readonly string[] repeating = ["RepeatingA", "RepeatingC"];
    static readonly string[] random = ["RandomA", "RandomB", "RandomC", .. repeating];

    public int Level { get; init; }

    /// <summary>How the code is made. Any other word than these five says that it stands in the last column.</summary>
    public string Competency { get; init; } = "";

    /// <summary>How long a code with repeated stones is.</summary>
    public int Slots { get; init; }

    /// <summary>So many stones lie ready that are not in the code.</summary>
    public int Distractor { get; init; }

    /// <summary>Of a random code: so many different ones.</summary>
    public int Symbol { get; init; }

    /// <inheritdoc cref="Symbol"/>
    public int Colour { get; init; }

    /// <summary>"S3-C1;S5-C1": a sign and a colour for each stone. Of a random code: from which sign to which, and colour.</summary>
    public string ConditionalLogic { get; init; } = "";

    public CodeQuestion GetQuestion(int number)
    {
        var (code, others) = random.Contains(Competency) ? DrawCode() : ReadCode();
        List<int> blocks = [.. code.Distinct(), .. others];
        blocks.Shuffle();
        // In the order of the code, they would give it away.
        if (blocks.Where(code.Contains).SequenceEqual(code.Distinct()))
            blocks.Reverse();
        return new(number, string.Join(',', code.Select(Stones.SignOf)), code, blocks);
    }

    (List<int> Code, List<int> Others) ReadCode()
    {
        var stones = Pairs();
        var signs = Mixed(Enumerable.Range(1, Signs).Except(stones.Select(stone => stone.First)));
        var colours = Mixed(Enumerable.Range(1, Colours).Except(stones.Select(stone => stone.Second)));
        return (
            [.. stones.Select(stone => Stones.Of(stone.First, stone.Second))],
            [.. signs.Zip(colours, Stones.Of).Take(Distractor)]
        );
    }

    (List<int> Code, List<int> Others) DrawCode()
    {
        var (ofSigns, ofColours) = Pairs() is [var first, var second, ..]
            ? (first, second)
            : throw new FormatException($"\"{ConditionalLogic}\" has no signs and colours.");
        var signs = Draw(ofSigns, Symbol);
        var colours = Draw(ofColours, Colour);
        // Where there is only one, all stones have it.
        var stones = Enumerable
            .Range(0, Math.Max(signs.Count, colours.Count))
            .Select(index => Stones.Of(signs[index % signs.Count], colours[index % colours.Count]))
            .ToList();
        var code = stones.Skip(Distractor).ToList();
        if (repeating.Contains(Competency))
            code.AddRange(Mixed(code).Take(Slots - code.Count));
        return (code, [.. stones.Take(Distractor)]);
    }

    List<int> Draw((int First, int Second) range, int count) =>
        [
            .. Mixed(Enumerable.Range(range.First, range.Second - range.First + 1))
                .Take(count > 1 ? count + Distractor : 1),
        ];

    // The second character of each half is its number.
    List<(int First, int Second)> Pairs() =>
        [
            .. ConditionalLogic
                .Split(';')
                .Select(part => part.Split('-').Select(half => half.Trim()[1] - '0').ToList())
                .Select(halves => (halves[0], halves[1])),
        ];

    static List<int> Mixed(IEnumerable<int> numbers)
    {
        var all = numbers.ToList();
        all.Shuffle();
        return all;
    }
}
