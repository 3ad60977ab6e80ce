namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class CellTests
{
    [Theory]
    [InlineData("standard", "(P)5/(T)10", "P:5 T:10")]
    [InlineData("standard", "3, 4 ,5", ":3|4|5")]
    [InlineData("standard", "^(P)2,3/4,,5", "P:2|3 :4||5")]
    [InlineData("standard", "(P)(T)6", "P:6")]
    [InlineData("standard", "1 (4)", ":1(4)")]
    [InlineData("standard", "x#y", "")]
    [InlineData("curriculum", "c/a, t/t", ":c|a,t|t")]
    [InlineData("curriculum", "   ", "")]
    [InlineData("phonemes", "s h/ i, p", ":shi|p")]
    public void Each_notation_cuts_a_text_into_parts_and_options(string notation, string text, string parts)
    {
        IGameFilter filter = notation switch
        {
            "standard" => new StandardNotationFilter(),
            "curriculum" => new CurriculumNotationFilter(),
            _ => new PhonemeSegmentationNotationFilter(),
        };

        var cell = filter.ProcessCell(text);

        Assert.Equal(
            parts,
            string.Join(' ', cell.FilteredData.Select(part => $"{part.Bucket}:{string.Join('|', part.Options)}"))
        );
        Assert.Equal(text.Contains('^'), cell.IsOneToOne);
    }

    [Theory]
    [InlineData("(P)1,2/(T)3,4", "T", 7, "4")]
    [InlineData("(P)1,2/(T)3,4", "T", -5, "3,4")]
    [InlineData("(P)1,2/3,4", "T", 0, "1")]
    [InlineData("(P)1/(R)2", "T", 0, "(P)1/(R)2")]
    public void The_value_follows_the_bucket_and_option_asked_for(string text, string bucket, int option, string value)
    {
        using var show = new Rehearsal();
        var cell = GameCellData.Of(text);

        cell.GetOptions(bucket);
        cell.SelectOption(option);

        Assert.Equal(value, cell.GetCurrentData());
    }

    [Theory]
    [InlineData("3-6", "3 4 5 6")]
    [InlineData("3", "1 2 3")]
    [InlineData("x", "")]
    [InlineData("x-2", "0 1 2")]
    public void A_range_lists_its_numbers(string text, string numbers) =>
        Assert.Equal(numbers, string.Join(' ', GameCellData.Of(text).GetCurrentDataRange()));

    [Fact]
    public void The_number_in_brackets_can_change_places_with_the_first()
    {
        var cell = GameCellData.Of("5 words (2)");
        Assert.Equal((5, 2), (cell.GetCurrentDataNumeric(), cell.GetSubData()));

        cell.SwapSubData();

        Assert.Equal("2 (5)", cell.GetCurrentData());
        Assert.Equal(-1, GameCellData.Of("5 words").GetSubData());
    }

    [Fact]
    public void Rows_are_read_and_cleaned_as_a_spreadsheet_leaves_them()
    {
        using var show = new Rehearsal();
        const string place = """ "Pillar": "Maths", "Subject": "Numbers" """;

        var rows = DataUtility.Cleaned(
            GeneralJson.Read<List<GameData>>(
                $$"""
                [
                  {"Game Name": "Train", {{place}}, "Stage": "A", "Skill": "CVC words", "number of questions": 3, "Letter Case": null},
                  {"Game Name": "Dropped", {{place}}, "Stage": ""},
                  {"Game Name": "", {{place}}, "Stage": "B", "Competency": "counting UP", "Skill": null}
                ]
                """
            )!
        );

        Assert.Equal(
            ["Train  CVC Words", "Train Counting UP None"],
            rows.Select(row => $"{row.Game} {row.Competency} {row.Skill}")
        );
        Assert.Equal(3, rows[0].NumberOfQuestions.GetCurrentDataNumeric());
        Assert.False(rows[0].LetterCase.HasOptions());
    }

    [Theory]
    [InlineData("Hard", "5", "3,4", "5 | 3 4")]
    [InlineData("Easy,Medium,Hard", "^3,4,5", "2,3,4", "5 | 4")]
    [InlineData("Easy,Mixed", "3", "3,4", "3 | 3")]
    [InlineData("Easy", "3", "(P)4", "3 | 2 3")]
    [InlineData("Xtra", "3-5", "3", "3 4 5 | ")]
    [InlineData("#", "3", "2,3,Shuffle", " | 2 3")]
    [InlineData("", "3", "Random/(T)4,5", " | 4 5")]
    public void The_last_option_of_each_cell_sets_these_limits_to_words(
        string difficulty,
        string letters,
        string sounds,
        string limits
    )
    {
        using var show = new Rehearsal();
        var game = new GameData
        {
            VocabularyDifficulty = Last(difficulty),
            NumberOfLetters = Last(letters),
            VocabularyNumberOfSounds = Last(sounds),
        };

        var allowed = CurriculumRules.GetVocabularyLettersAndSounds(game);

        Assert.Equal(limits, $"{string.Join(' ', allowed.letters)} | {string.Join(' ', allowed.sounds)}");
    }

    [Theory]
    [InlineData("2*", "2")]
    [InlineData("1,2,3,Shuffle", "1 2 3")]
    [InlineData("Random/(T)2,4*", "2 4")]
    public void Each_question_gets_one_of_the_units(string units, string drawn)
    {
        using var show = new Rehearsal();

        var counts = CurriculumRules.EvaluateTotalUnitsPerQuestion(GameCellData.Of("50 (timed)"), Last(units));

        Assert.Equal(50, counts.Count);
        Assert.Equal(drawn, string.Join(' ', counts.Distinct().Order()));
    }

    static GameCellData Last(string text)
    {
        var cell = GameCellData.Of(text);
        cell.SelectOption(int.MaxValue);
        return cell;
    }
}
