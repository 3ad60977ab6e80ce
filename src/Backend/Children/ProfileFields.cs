using System.Text.RegularExpressions;
using Corvanta.Backend.Progress;

namespace Corvanta.Backend.Children;

/// <summary>The members of a child's profile that the game may set, and how each is read from a call.</summary>
static class ProfileFields
{
    public const int OldestAge = 99;

    const int MinutesInADay = 24 * 60;
    const int NotStarted = -1;
    const int SecondGrade = 2;
    const int EarliestLastGrade = 15;

    public static readonly string[] Editable =
    [
        "name",
        "age",
        "language",
        "timeOut",
        "difficulty",
        "launchKidOnlyScreen",
        "CurrentPlatform",
        "InitialStageAssigned",
        "CurrentGrade",
        "level",
        "world",
        "world_level",
        "progression_level",
        "isCurrentWorldComplete",
        "latestChildSession",
        "passport",
        "stampsCollected",
    ];

    /// <summary>The value to store, or null to leave the member as it is.</summary>
    public static object? Read(Fields fields, string name, Child child) =>
        name switch
        {
            "name" or "language" or "difficulty" or "InitialStageAssigned" or "stampsCollected" => fields.Line(name),
            "reward" or "HeroPointData" => fields.Text(name),
            "StemGameData" => fields.Text(name) is { } levels ? HighestOfEach(levels, child.GameLevels) : null,
            "age" => fields.Number(name, most: OldestAge) is > 0 and var age ? age : null,
            "timeOut" => fields.Number(name, most: MinutesInADay),
            "progression_level" => fields.Number(name, least: NotStarted) is { } level
                ? Highest(level, child.ProgressionLevel, beginsAnew: level == NotStarted)
                : null,
            "world_level" => fields.Number(name) is { } level ? Highest(level, child.WorldLevel) : null,
            "level" => fields.Number(name) is { } grade
                ? Highest(grade, child.Grade, beginsAnew: grade == SecondGrade && child.Grade >= EarliestLastGrade)
                : null,
            "CurrentPlatform" => Half(fields),
            "CurrentGrade" => Grade(fields.Line(name), Half(fields) ?? child.Half),
            _ => fields.Number(name),
        };

    // A device that was left running may not know how far the child has come on another one.
    static long Highest(long posted, long stored, bool beginsAnew = false) =>
        beginsAnew ? posted : Math.Max(posted, stored);

    // They come without quotation marks, as in "{ GameA : 1 , GameB : 3 }".
    static string HighestOfEach(string posted, string stored) =>
        stored == "" ? posted : Joined.Highest(Quoted(posted), Quoted(stored)).Replace('"', ' ');

    static string Quoted(string levels) => Regex.Replace(levels, @"\s*(\w+)\s*:\s*(\d+)\s*", "\"$1\":$2");

    static string? Half(Fields fields) =>
        fields.Line("CurrentPlatform") is var half && half is null or Child.NewerHalf or Child.ClassicHalf
            ? half
            : throw Fields.Bad("CurrentPlatform");

    // The profile form always sends the classic level as the grade, but in the newer half a grade is a stage's letter.
    static string? Grade(string? grade, string half) =>
        grade switch
        {
            null or "0" => null,
            [var letter] when char.IsAsciiLetter(letter) => grade,
            _ => half == Child.ClassicHalf ? grade : null,
        };
}
