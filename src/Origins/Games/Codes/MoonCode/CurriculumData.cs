namespace Corvanta.Games.Codes.MoonCode;

/// <summary>The table "VideZide": three codes for each grade.</summary>
static class CurriculumData
{
    public static List<LaunchCode> GetQuestions(int grade) =>
        LevelTable.Read<Curriculum>("VideZide", grade).FirstOrDefault()?.Invent() ?? [];
}

/// <summary>A grade. Columns with a value for each code have bars between them.</summary>
sealed class Curriculum : ILevelRow
{
    // Where there are too few numbers for three codes, one comes again.
    const int MostTries = 99;

    public int CurriculumGrade { get; init; }

    int ILevelRow.Level => CurriculumGrade;

    public string NumberOfSlots { get; init; } = "";

    /// <summary>So many digits of a code are new; the others repeat them.</summary>
    public string NumberOfUnits { get; init; } = "";

    /// <summary>"1-6;8-10": from the first to below the second.</summary>
    public string NumberRange { get; init; } = "";

    /// <summary>Each rocket has a code of its own.</summary>
    public List<LaunchCode> Invent()
    {
        List<LaunchCode> codes = [];
        foreach (var (slots, units) in Numbers(NumberOfSlots).Zip(Numbers(NumberOfUnits)))
        {
            var drawn = Enumerable.Range(0, MostTries).Select(_ => Invent(codes.Count + 1, slots, units));
            var code = drawn.FirstOrDefault(code => !codes.Exists(other => other.Wanted.Text == code.Wanted.Text));
            if (code == null)
                Log.Warning($"In grade {CurriculumGrade}, the moon has too few numbers for its codes.");
            codes.Add(code ?? Invent(codes.Count + 1, slots, units));
        }
        return codes;
    }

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
