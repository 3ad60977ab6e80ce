using System.Text.Json.Nodes;

namespace Corvanta.Origins.Tests.Children;

public sealed class RecordTests : ClassicTest
{
    static Data.Grade Grade => DataSystem.currentGameData!.GetGradeDataForCurrentGradeIndex();

    [Fact]
    public void Answers_lead_round_the_questions_and_outlast_the_run()
    {
        LoadChild();
        DataSystem.SetCurrentGameData("GameWormy");
        DataSystem.AddQuestionInQuestionListForCurrentGradeInGameData(2);
        DataSystem.UpdateCurrentQuestionInQuestionListForCurrentGradeInGameData("WPID_WTS_1", false);
        DataSystem.UpdateCurrentQuestionInQuestionListForCurrentGradeInGameData("WPID_WTS_1", true);
        Assert.Equal([1, 0], Grade.QuestionList.Select(static question => question.Completed));
        DataSystem.UpdateCurrentQuestionInQuestionListForCurrentGradeInGameData("WPID_WTS_2", true);
        DataSystem.SaveGameSession();

        MoveToDevice("another");
        Assert.Equal(0, DataSystem.LoadCurrentGameData("GameWormy").GradeList[0].Completed);
        MoveToDevice("first");

        DataSystem.SetCurrentGameData("GameWormy");
        Assert.Equal((1, 0), (Grade.Completed, Grade.CurrentQuestion));
        Assert.Equal(["WPID_WTS_1 1 1", "WPID_WTS_2 1 0"], Grade.QuestionList.Select(Line));

        static string Line(Data.Question question) => $"{question.Name} {question.Completed} {question.WrongAttempts}";
    }

    [Fact]
    public void Of_a_child_whose_parent_has_logged_out_nothing_more_is_noted()
    {
        Child.CurrentPlatform = Constants.PLATFORM_ORIGIN;
        LoadChild();
        ProfileHandlingBackendMethods.ForgetLogin();

        Game.Show.Write("Next", () => { });
        Game.Show.Open("Next");
        Game.Show.Step(10);

        Assert.False(Directory.Exists(Path.Combine(Folders.Data, "Parent")));
    }

    [Theory]
    [InlineData("e", 3, 3)]
    [InlineData("b", 3, 3)]
    [InlineData("", 3, 3)]
    [InlineData("1", 4, 4)]
    [InlineData("16", 3, 18)]
    public void A_game_is_as_hard_as_the_child_and_its_beginning_say(string stage, int level, int grade)
    {
        (Child.InitialStageAssigned, Child.level) = (stage, level);

        LoadChild();

        Assert.Equal(grade, DataSystem.LoadCurrentGameData("GameWormy").CurrentGrade);
        Assert.Equal(1, DataSystem.LoadCurrentGameData("GameDivAdo").CurrentGrade);
    }

    [Theory]
    [InlineData("1", 29, 30)]
    [InlineData("1", 30, 2)]
    [InlineData("16", 15, 2)]
    public void After_the_last_grade_comes_the_second(string stage, int level, int next)
    {
        LoadChild();
        (Child.InitialStageAssigned, Child.level) = (stage, level);
        DataSystem.SetCurrentGameData("GameDivAdo");
        DataSystem.SaveGameSession();

        DataSystem.OriginsGradeUp();
        Game.Show.Step(10);

        Assert.Equal((next, $"{next}"), (Child.level, Child.CurrentGrade));
        // Games that climb by themselves do so only if they were played through.
        Assert.Equal(2, DataSystem.LoadCurrentGameData("GameDivAdo").CurrentGrade);
        Assert.Equal(1, DataSystem.LoadCurrentGameData("GameDuzOzo").CurrentGrade);
        Assert.Equal($"{level}", Wire.To("CreateAndSendCertificate").Single()["level"]);
        Assert.Contains("GameDivAdo : 2", Wire.To("UpdateStemGameData").Last()["StemGameData"]);
    }

    [Fact]
    public void A_damaged_or_hostile_record_stops_nobody()
    {
        LoadChild();
        DataSystem.SetCurrentGameData("GameWormy");
        Game.Show.Step();
        var folder = DataSystemUtility.GetChildIDPath();
        Game.Show.Finish(Files.Save(Path.Combine(folder, "GameWormy.json"), "{\"Name\":"));
        Game.Show.Finish(Files.Save(Path.Combine(folder, "ProgressionSystemData.json"), "[]"));

        LoadChild();

        Assert.Equal(2, Game.Show.Take(Severity.Warning).Count(line => line.Contains("set aside")));
        Assert.Throws<ArgumentException>(() => DataSystem.SetCurrentGameData("../GameWormy"));
    }

    [Fact]
    public void Visits_are_sent_once_and_those_made_meanwhile_are_kept()
    {
        LoadChild();
        Clock.Skip(TimeSpan.FromSeconds(40));
        DataSystem.LogActivity("WorldIndia");
        Wire.Spoil("analytics/origins", Wire.NoAnswer);
        Game.Show.Finish(DataSystem.PostAnalyticsToServer());
        Wire.Mend();

        var post = DataSystem.PostAnalyticsToServer();
        DataSystem.LogActivity("GameMyReved");
        Game.Show.Finish(Task.WhenAll(post, DataSystem.PostAnalyticsToServer()));
        Game.Show.Finish(DataSystem.PostAnalyticsToServer());
        Game.Show.Finish(DataSystem.PostAnalyticsToServer());

        var posts = Wire.To("analytics/origins").Skip(1).Select(call => JsonNode.Parse(call.Body)!["data"]!.AsArray());
        Assert.Equal(
            ["WorldIndiaTajMahal WorldScreen", "GameMyReved Game"],
            posts.Select(visits => $"{visits.Single()!["activity"]} {visits.Single()!["category"]}")
        );
    }
}
