using Corvanta.ProgressionSystem.Schema;

namespace Corvanta.Origins.Tests.Children;

public sealed class ProgressionTests : ClassicTest
{
    [Fact]
    public void Points_fill_the_level_and_the_surplus_is_not_carried_over()
    {
        Load(
            """
            {"levels":[
              {"number":1,"level_up_condition":{"type":"PointLevelUpCondition","point_requirement":8},"rewards":[{"name":"Pet","level":2}]},
              {"number":2,"level_up_condition":{"type":"PointLevelUpCondition","point_requirement":9},"rewards":[{"name":"RevoVer"}]}],
             "point_distribution_rules":[
              {"type":"SpecificActivityPointDistribution","activity_classification_name":"minigames","distribution":[3,2,1]},
              {"type":"SpecificClassificationPointDistribution","activity_classification_name":"books","distribution":[3,2,1]}]}
            """
        );

        Assert.Equal("3/8", Play("minigames A"));
        Assert.Equal("5/8", Play("minigames A"));
        Assert.Equal("6/8", Play("minigames A"));
        Assert.Equal("Event Response: Try Other Activities", Play("minigames A"));
        Assert.Equal("nothing", Play());
        Assert.Equal("11/8 Pet(2)", Play("books A", "books B"));
        Assert.Equal((1, 0), (Progression.CurrentLevel, Progression.CurrentPoints));
        Assert.Equal("9/9 RevoVer", Play("minigames A", "minigames B", "minigames C"));
        Assert.Equal("nothing", Play("minigames D"));
        Assert.True(Progression.HasFinishedAllLevels);
    }

    [Fact]
    public void What_a_child_has_earned_waits_for_it_when_another_one_plays_or_somebody_pulls_the_plug()
    {
        LoadChild();
        Progression.SetStarted();
        Progression.RecordActivity("factoids", "A");
        LoadChild(index: 1);
        LoadChild();
        Progression.RecordActivity("minigames", "A");
        MoveToDevice("first");

        Assert.Equal("4/6", Play());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void An_answer_that_comes_late_takes_no_newer_level_back(int frames)
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Step(frames);
        LoadChild();
        Assert.StartsWith("7/6", Play("minigames A", "minigames B", "books A", "factoids A"));

        for (var frame = 0; frame < 10; frame++)
        {
            Game.Show.Step();
            LoadChild();
            Assert.Equal(1, Progression.CurrentLevel);
        }
    }

    [Fact]
    public void Order_is_kept_when_the_story_has_not_begun_or_nobody_is_loaded()
    {
        Assert.Throws<ProgressionSystemNotLoadedException>(() => Progression.CurrentLevel);
        LoadChild();
        Assert.Throws<ProgressionSystemNotStartedException>(() => Progression.RecordActivity("books", "A"));
        Progression.SetStarted();
        Assert.Throws<ProgressionSystemAlreadyStartedException>(Progression.SetStarted);
        Assert.Throws<KeyNotFoundException>(() => Progression.RecordActivity("naps", "A"));
    }

    [Fact]
    public void On_the_fast_track_two_games_fill_a_level_and_earn_the_same()
    {
        GameSettings.Current = GameSettings.Current with { FastTrack = true };
        LoadChild();
        Progression.SetStarted();
        Assert.Equal("4/3 GradeUpgrade Location(1)", Play("minigames A", "minigames B"));
        Assert.Single(Game.Show.Take(Severity.Warning));
    }

    static void Load(string schema)
    {
        Progression.Initialize(ProgressionSchema.ParseJsonString(schema).Clone());
        Progression.LoadData(new ProgressionSystemData());
        Progression.SetStarted();
    }

    static string Play(params string[] activities)
    {
        foreach (var activity in activities)
            Progression.RecordActivity(activity.Split(' ')[0], activity.Split(' ')[1]);
        return Progression.EventCheck() switch
        {
            EmptyResponse => "nothing",
            PointCollectionWithLevelUpResponse up => $"{Bar(up)} {string.Join(' ', (object[])up.LevelUpRewards)}",
            PointCollectionResponse points => Bar(points),
            var other => $"{other}",
        };

        static string Bar(PointCollectionResponse points) => $"{points.Info.PointsAfter}/{points.Info.PointsRequired}";
    }

    [Theory]
    [InlineData("", 30)]
    [InlineData("e", 30)]
    [InlineData("1", 30)]
    [InlineData("16", 15)]
    public void Each_grade_leads_to_the_next_and_the_last_to_the_second(string stage, int last)
    {
        LoadChild();
        DataSystem.SetCurrentGameData("GameDivAdo");
        var wrong = new List<string>();

        for (var level = 1; level <= last; level++)
        {
            (Child.InitialStageAssigned, Child.level) = (stage, level);
            DataSystem.OriginsGradeUp();
            Game.Show.Step(10);
            var game = DataSystemUtility.LoadGameData("GameTurtleSwim").CurrentGrade;
            if (Child.level != (level < last ? level + 1 : 2) || game != DataSystem.GetOriginBucketGrading())
                wrong.Add($"{level} to {Child.level}, and the game to {game}");
        }

        Assert.Empty(wrong);
    }
}
