namespace Corvanta.Games.Codes.MoonCode;

/// <summary>The table "VideZide": three codes for each grade.</summary>
sealed class CurriculumData
{
    public List<Curriculum> Curriculum { get; init; } = [];

    /// <summary>A grade that has no row of its own plays the one below it.</summary>
    public static List<LaunchCode> GetQuestions(int grade)
    {
        var rows = GeneralJson.Read<CurriculumData>(
            File.ReadAllText(ContentFolder.PathOf("Common/Json/VideZide.json"))
        );
        return rows?.Curriculum.Where(row => row.CurriculumGrade <= grade).MaxBy(row => row.CurriculumGrade)?.Invent()
            ?? [];
    }
}

/// <summary>A grade. Columns with a value for each code have bars between them.</summary>
sealed class Curriculum
{
    public int CurriculumGrade { get; init; }

    public string NumberOfSlots { get; init; } = "";

    /// <summary>So many digits of a code are new; the others repeat them.</summary>
    public string NumberOfUnits { get; init; } = "";

    /// <summary>"1-6;8-10": from the first to below the second.</summary>
    public string NumberRange { get; init; } = "";

    public List<LaunchCode> Invent() =>
        [
            .. Numbers(NumberOfSlots)
                .Zip(Numbers(NumberOfUnits))
                .Select((code, i) => Invent(i + 1, code.First, code.Second)),
        ];

    LaunchCode Invent(int number, int slots, int units)
    {
        var pool = NumberRange
            .Split(';')
            .Select(range => range.Split('-').Select(int.Parse).ToList())
            .SelectMany(ends => Enumerable.Range(ends[0], ends[1] - ends[0]))
            .ToList();
        pool.Shuffle();
        var digits = pool.Take(Math.Min(units, slots)).ToList();
        while (digits.Count < slots)
            digits.Add(Chance.Pick(digits));
        return new(number, [.. digits.Select(digit => new Item($"{digit}", LaunchCode.ClipOf(digit), null, null))]);
    }

    static IEnumerable<int> Numbers(string column) => column.Split('|').Select(int.Parse);
}
