namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The table "Curriculum": three codes for each level.</summary>
static class CurriculumData
{
    /// <summary>From the first to the last question.</summary>
    public static List<Levels> Of(int level) =>
        [.. LevelTable.Read<Levels>("Curriculum", level).OrderBy(row => row.Question)];
}

/// <summary>One row of it.</summary>
sealed class Levels : ILevelRow
{
    public int Level { get; init; }

    /// <summary>"a", "b" or "c".</summary>
    public string Question { get; init; } = "";

    /// <summary>Who shows the code: "Kangaroo", or else the bilby.</summary>
    public string Character { get; init; } = "";

    /// <summary>Whose robot copies it, with the sounds of its dance: "Kangaroo", or else the bilby's.</summary>
    public string Robot { get; init; } = "";

    /// <summary>"Dancing", "Numbers" or "Binary".</summary>
    public string Competency { get; init; } = "";

    /// <summary>How long the code is.</summary>
    public int Slots { get; init; }

    /// <summary>"1-8": from the first number to the one before the second. Of zeros and ones, how many there may be.</summary>
    public string ConditionalLogic { get; init; } = "";

    public CodeQuestion GetQuestion(int number)
    {
        var code = GetSequence();
        var blocks = code.Distinct().ToList();
        if (Competency == "Dancing")
            blocks.Shuffle();
        else
            blocks.Sort();
        return new(number, string.Join(',', code.Select(NameOf)), code, blocks);
    }

    /// <summary>The numbers of a code are all different, and none is 0; but for zeros and ones.</summary>
    public List<int> GetSequence()
    {
        var (first, second) = ConditionalLogic.Split('-') is [var a, var b]
            ? (int.Parse(a), int.Parse(b))
            : throw new FormatException($"\"{ConditionalLogic}\" is no range.");
        if (Competency == "Binary")
            return DrawDigits(ones: first, zeros: second);
        var numbers = Enumerable.Range(first, second - first).Where(number => number != 0).ToList();
        if (numbers.Count < Slots)
            Log.Warning(
                $"Question {Level}{Question} asks for {Slots} of the numbers {ConditionalLogic}, and gets fewer."
            );
        numbers.Shuffle();
        return [.. numbers.Take(Slots)];
    }

    // As the records of children call them.
    string NameOf(int number) => Competency == "Dancing" ? DanceSteps.Of(number) : "TalkingSequence";

    List<int> DrawDigits(int ones, int zeros)
    {
        List<int> digits = [];
        while (digits.Count < Slots)
        {
            var isOne = Chance.Range(0, 2) == 0 ? ones-- > 0 : zeros-- <= 0;
            digits.Add(isOne ? 1 : 0);
        }
        return digits;
    }
}
