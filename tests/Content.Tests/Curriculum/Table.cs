namespace Corvanta.Content.Tests.Curriculum;

/// <summary>A table as the game opens it: its address, the member that holds its rows, if any, and its columns.</summary>
sealed record Table(string Address, string? Member, string Columns)
{
    const string GameColumns =
        "Game Name|Group name|Pillar|Subject|Stage|Competency|Skill|Colour code|Colour Code Requirement|Game Function"
        + "|Number of Questions|Template|Curriculum units per question|Letter Case|Vocabulary|Vocabulary Difficulty"
        + "|Vocabulary  max number of letters|Vocabulary No. of Sounds|Syllables No. of Sounds|Number limit (maths)"
        + "|Distractors|Distractor Number per question|Distractor Difficulty|Curriculum Difficulty"
        + "|GamePlay Difficulty|Natural Pause Time|Themes|Content|Distractors per question";
    const string WordColumns =
        "Word|Vocabulary Difficulty|Vocabulary No. of Letters|Vocabulary No. of sounds|Letter Sounds|2 letter blends"
        + "|Phoneme Segmentation - short vowels|Phoneme segmentation - Consonant Digraphs|grapheme breakdown"
        + "|phoneme breakdown|Growing words|Syllables No. of sounds|syllable chunks|Age|Look-alikes";
    const string ColourCodeColumns =
        "Game|Theme|BaseColor|AudioHighlightColor|SkillHighlightColor1|SkillHighlightColor2|SkillHighlightColor3"
        + "|SkillHighlightColor4|SkillHighlightColor5|BaseOutlineColor|AudioHighlightOutlineColor";

    public static readonly Table[] All =
    [
        Data("games", null, GameColumns),
        Data("openingexperiencegames", null, GameColumns + "|Game Order|Set|Sub Set|Distractor Set|Bucket"),
        Data("sets", null, "Competency|Skill|Set 1|Set 2|Set 3|Set 4"),
        Data(
            "platformflow",
            "CurriculumFlowData",
            "Index|Pillar|Stage|Competency|Skill|GameFunction|Set|LetterCase|Door"
        ),
        Data("puzzlebotflow", "PuzzleBotFlowData", "Index|Competency|Stage|Skill|Game Function"),
        Data("colorcodes", "ColorCodeData", ColourCodeColumns),
        Data("coloroutline", "ColorOutlineData", "Color|Outline"),
        Data("colors", "colors", "ColorName|Hexcode|AudioName"),
        Data("curriculumdata_us", null, WordColumns),
        Data("curriculumdata_uk", null, WordColumns),
        Data("curriculumdata_aus", null, WordColumns),
        Data("numbers", "NumberData", "Number|Word|Type"),
        Data("rhymes", "RhymeData", "RhymingWords|Difficulty"),
        Data("sightwords", null, "Sight Word|Sight Words Difficulty|Sight Words No. of Letters"),
        Data("sentences", null, "Sentence|Difficulty|Word 1|Word 2|Word 3|Word 4|Groups"),
        Data("shapes", null, "Shape|Difficulty|Even|Shape Drawing|Audio"),
        Data("coins", "coins", "Coin"),
        Data("puzzlebackgrounds", "puzzleBackgrounds", "Name|Difficulty|Source|BackgroundGenerated"),
        new("FlowRulesNormal", "stageData", "stage|startIndex|endIndex"),
        new("FlowRulesPB", "stageData", "stage|startIndex|endIndex"),
        new("TemplateDB", "template", "name|file"),
    ];

    public string Name => Path.GetFileName(Address);

    public IEnumerable<string> Faults(List<Row> rows)
    {
        if (rows.Count == 0)
            yield return $"{Name} is empty";
        foreach (var row in rows)
        {
            if (string.Join('|', row.Keys) != Columns)
                yield return $"wrong columns in {Name}: {row}";
            if (row.Values.Any(cell => cell == null || cell != cell.Trim()))
                yield return $"a null cell, or blanks around one, in {Name}: {row}";
        }
    }

    static Table Data(string name, string? member, string columns) => new($"CurriculumData/{name}", member, columns);
}
