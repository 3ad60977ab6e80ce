using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>One step of the way through the curriculum. Its place in the list is the curriculum index.</summary>
public sealed class CurriculumFlowData
{
    public int Index;
    public string Pillar = "";
    public string Stage = "";
    public string Competency = "";

    /// <summary>Empty for any skill of the competency.</summary>
    public string Skill = "";

    public string GameFunction = "";
    public string Set = "";
    public string LetterCase = "";

    /// <summary>The buckets whose children get it, as in "AC"; empty for all.</summary>
    public string Door = "";
}

/// <summary>One of the puzzles that a stage goes round.</summary>
public sealed class PuzzleBotFlowData
{
    public int Index;
    public string Competency = "";
    public string Stage = "";
    public string Skill = "";

    [JsonPropertyName("Game Function")]
    public string GameFunction = "";
}
