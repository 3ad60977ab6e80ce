/*
 * Spells out number words, dates, colours, shapes and countries as plain arrays for tests to
 * compare with. The composed lists are built once, from the private word arrays, when the class is
 * initialised.
 */
namespace Corvanta.Content.Tests;

/// <summary>What every teacher of a first grade knows, so that no table has to vouch for itself.</summary>
static class Truth
{
    /// <summary>
    /// Static initialisers run from top to bottom, so the private arrays must stay above Numbers
    /// and Days, which read them.
    /// </summary>
    static readonly string[] small =
        "zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen".Split(
            ' '
        );

    static readonly string[] tens = "twenty thirty forty fifty sixty seventy eighty ninety".Split(' ');

    static readonly string[] ordinals =
        "first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth thirteenth fourteenth fifteenth sixteenth seventeenth eighteenth nineteenth twentieth".Split(
            ' '
        );

    /// <summary>
    /// The index is the number itself, from 0 to 100.
    /// </summary>
    public static string[] Numbers { get; } = [.. Enumerable.Range(0, 101).Select(Word)];

    /// <summary>The days of a month.</summary>
    public static string[] Days { get; } =
    [.. ordinals, .. ordinals[..9].Select(day => $"twenty-{day}"), "thirtieth", "thirty-first"];

    public static string[] Months { get; } =
        "january february march april may june july august september october november december".Split(' ');

    public static string[] Weekdays { get; } = "sunday monday tuesday wednesday thursday friday saturday".Split(' ');

    public static string[] Colours { get; } = "red yellow green blue pink purple brown black white orange".Split(' ');

    public static string[] Shapes { get; } =
        "circle square triangle diamond rectangle star heart oval cross crescent pentagon hexagon semicircle octagon".Split(
            ' '
        );

    public static string[] Countries { get; } = "australia brazil canada china egypt india mexico africa".Split(' ');

    /// <summary>
    /// Takes 0 to 100. The tens start at twenty, hence the 2 taken off: 42 gives tens[2] and
    /// small[2], "forty-two". The case for 100 must precede that for whole tens, which would look
    /// for tens[8], past the end.
    /// </summary>
    static string Word(int number) =>
        number switch
        {
            < 20 => small[number],
            100 => "one hundred",
            _ when number % 10 == 0 => tens[number / 10 - 2],
            _ => $"{tens[number / 10 - 2]}-{small[number % 10]}",
        };
}
