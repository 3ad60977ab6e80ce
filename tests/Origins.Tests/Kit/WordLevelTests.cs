using Corvanta.Origins.Tests.Children;

namespace Corvanta.Origins.Tests.Kit;

public sealed class WordLevelTests : ClassicTest
{
    const string Row =
        """{"WPID": "WPID_WTS_NUMBER", "WordId1": "WID_cat", "WordId2": "WID_dog", "WordId3": "WID_sun"}""";

    [Theory]
    [InlineData("{\"WPID\": \"WPID_WTS_8\", \"WordId1\": \"WID_c", 1)]
    [InlineData("{\"WPID\": \"WPID_WTS_8\", \"WordId1\": \"WID_nothing\"}", 1)]
    [InlineData("17", 1)]
    [InlineData("{\"WPID\": \"WPID_WTS_8\", \"WordId1\": \"WID_cat\", \"WordId2\": \"WID_nothing\"}", 0)]
    public void A_damaged_row_is_left_out_and_the_others_keep_their_places(string damaged, int missing)
    {
        var rows = Enumerable.Range(1, 18).Select(number => Row.Replace("NUMBER", $"{number}")).ToArray();
        rows[7] = damaged;
        Send("Pond", $"[\n{string.Join(",\n", rows)}]");

        var level = new WordLevel("Pond", grade: 2);

        Assert.Equal(6 - missing, level.Questions.Count);
        Assert.Equal(("WPID_WTS_7", 1), (level.Questions[0].Id, level.Questions[0].Number));
        Assert.Equal(("WPID_WTS_12", 6), (level.Questions[^1].Id, level.Questions[^1].Number));
        Assert.Equal(["cat", "dog", "sun"], level.Questions[0].Answers(others: 2).Select(word => word.Text).Order());
        Game.Show.Take(Severity.Warning);
    }

    [Theory]
    [InlineData(WordLevel.Shared, "")]
    [InlineData(WordLevel.Shared, "The server is being repaired.")]
    [InlineData("Words", """[{"WordID": "WID_bag", "Text": "bag", "Image": "bag", "Sound": "bag"}]""")]
    public void In_place_of_a_useless_table_that_of_the_game_is_played(string table, string text)
    {
        Send(table, text);

        var level = new WordLevel(WordLevel.Shared, grade: 1);

        Assert.Equal(6, level.Questions.Count);
        Assert.All(level.Questions, question => Assert.NotNull(question.Wanted.Image));
        Assert.All(level.Questions, question => Assert.NotNull(question.Wanted.Audio));
        Game.Show.Take(Severity.Warning);
    }

    [Fact]
    public void A_word_leads_to_no_file_beside_the_words()
    {
        Assert.NotNull(WordMedia.PictureOf("cat"));
        Assert.Null(WordMedia.PictureOf("./cat"));
    }

    [Fact]
    public void The_school_hears_which_words_the_first_child_knew_at_once()
    {
        LoadChild();
        Constants.CURRENT_GAME_SCENE = "GamePond";
        DataSystem.SetCurrentGameData("GamePond");
        DataSystem.AddQuestionInQuestionListForCurrentGradeInGameData(6);
        var questions = new WordLevel(WordLevel.Shared, grade: 1).Questions;

        JsonParser.UpdateAnswer(questions[0], right: true);
        JsonParser.UpdateAnswer(questions[1], right: false);
        JsonParser.UpdateAnswer(questions[1], right: true);
        // A key may be the beginning of another.
        JsonParser.SaveCustomPedagogyFields("P1_Game", 3);
        // Played again, the first question of the level may be another one.
        JsonParser.SaveCustomPedagogyFields("P1_GamePond_L1_Q1_other", 1, unless: "P1_GamePond_L1_Q1");

        Assert.Equal(
            $"P1_GamePond_L1_Q1_{questions[0].Wanted.Text}:1|P1_GamePond_L1_Q2_{questions[1].Wanted.Text}:0|P1_Game:3|",
            Settings.GetText("PedagogyFields_P" + Constants.USER_CHILD_PROFILE_ID)
        );
        Assert.Equal(2, DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().CurrentQuestion);
    }

    static void Send(string table, string text)
    {
        var path = Path.Combine(Folders.Data, $"{table}.txt");
        Directory.CreateDirectory(Folders.Data);
        File.WriteAllText(path, text);
    }
}
