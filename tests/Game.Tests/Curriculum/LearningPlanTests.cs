using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Corvanta.Backend.Outbox;

namespace Corvanta.Game.Tests;

public sealed class LearningPlanTests
{
    /// <summary>The highest number that a child recognises or counts out there.</summary>
    [Theory]
    [InlineData("A", "the numbers to 5", 5)]
    [InlineData("B", "counting to 10", 10)]
    [InlineData("C", "counting to 8", 8)]
    [InlineData("D", "the numbers to 10", 10)]
    [InlineData("F", "the numbers to 30", 30)]
    public void The_family_reads_how_far_its_child_learns_to_count(string stage, string words, int highest)
    {
        var sets = Rows("sets", null);
        var taught =
            from lesson in Rows("platformflow", "CurriculumFlowData")
            where lesson["Stage"] == stage && Regex.IsMatch(lesson["Competency"], "^(Number Recognition|Counting Out)")
            let set = sets.Find(set => set["Competency"] == lesson["Competency"])
            from number in Regex.Matches(set?.GetValueOrDefault($"Set {lesson["Set"]}") ?? "", @"\d+")
            select int.Parse(number.Value);

        Assert.Equal(highest, taught.Max());
        Assert.Contains(words, StageInWords.Of(stage).Learnt);
    }

    static List<Dictionary<string, string>> Rows(string table, string? member)
    {
        var json = JsonNode.Parse(File.ReadAllText(ContentFolder.PathOf($"CurriculumData/{table}.json")))!;
        return
        [
            .. (member == null ? json : json[member]!)
                .AsArray()
                .Select(row => row!.AsObject().ToDictionary(cell => cell.Key, cell => $"{cell.Value}")),
        ];
    }
}
