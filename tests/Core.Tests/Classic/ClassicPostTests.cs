using Corvanta.Core.Tests.Profiles;

namespace Corvanta.Core.Tests.Classic;

public sealed class ClassicPostTests : FamilyTest
{
    public ClassicPostTests()
    {
        SignUp(5);
        ProfileToGameFlow.ProfileToGameFlow.TakeInChild();
    }

    static string Answers => Settings.GetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}");

    [Fact]
    public void A_levels_answers_get_a_score_and_stay_until_the_server_has_it()
    {
        const string level = "P1_GameX_L3";
        (Constants.CURRENT_GAME_SCENE, Constants.CURRENT_LEVEL) = ("GameX", 3);
        // One game was left in the middle, and one in an earlier grade.
        Add($"{level}_Q1_cat:1|{level}_Q2_dog:0|P1_GameZ_L3_Q1_hen:1|P1_GameX_L2_Q1_owl:1|");
        Wire.Spoil("pedagogy", Wire.NoAnswer);
        Assert.False(Finish(Pedagogy.PostPedagogyFieldsAfterLevelEnd()));
        Wire.Mend();

        var post = Pedagogy.PostPedagogyFieldsAfterLevelEnd();
        Add("P1_GameY_L1_Q1_pig:1|");
        var next = Pedagogy.TryPostPedagogyFields();
        Add("P1_GameY_L1_Q2_cow:1|");

        Assert.True(Finish(post) && Finish(next));
        Assert.Contains(Wire.To("pedagogy"), call => call.Body == $"{level}_Score=1");
        Assert.Equal("P1_GameZ_L3_Q1_hen:1|P1_GameY_L1_Q2_cow:1|", Answers);
    }

    [Fact]
    public void Of_the_records_that_wait_for_a_silent_server_only_the_newest_is_sent()
    {
        Wire.Spoil("users/analytics", Wire.NoAnswer);
        var old = ProfileHandlingBackendMethods.PostUserAnalyticsToServer(("CurrentGame", "A"));
        Game.Show.Play(1);
        var newest = ProfileHandlingBackendMethods.PostUserAnalyticsToServer(("CurrentGame", "B"));
        Game.Show.Play(1);
        Wire.Mend();
        var before = Wire.To("users/analytics").Count;

        Game.Show.Finish(Task.WhenAll(old, newest));

        Assert.Equal(["B"], Wire.To("users/analytics").Skip(before).Select(call => call["CurrentGame"]));
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(30, 2)]
    [InlineData(30, 2, 3)]
    public void A_grade_that_the_server_has_missed_is_told_with_the_next_list_of_children(
        int known,
        params int[] missed
    )
    {
        Reach(known);
        Wire.Spoil("", Wire.NoAnswer);
        Array.ForEach(missed, Reach);
        Restart();

        LogInAgain();
        Assert.Equal(missed[^1], Family.CurrentChild!.level);
        LogInAgain();

        Assert.Equal(missed[^1], Family.CurrentChild!.level);
        Assert.Equal(missed, Wire.To("UpdateCurrentLevelData").Select(call => int.Parse(call["level"]!)));

        void Reach(int grade) => Finish(ChildProgress.Raise(Family.CurrentChild!.profID, "level", grade));
    }

    [Fact]
    public void Who_rises_where_an_older_grade_is_known_keeps_the_higher_one()
    {
        var id = Family.CurrentChild!.profID;
        Game.Show.Finish(ChildProgress.Raise(id, "level", 17));
        // As on a device that has stood there since.
        Family.CurrentChild.level = 1;
        Game.Show.Finish(ChildProgress.Raise(id, "level", 2));

        LogInAgain();
        LogInAgain();

        Assert.Equal(17, Family.CurrentChild.level);
    }

    [Fact]
    public void A_grade_that_an_earlier_version_still_owed_the_server_stays()
    {
        Settings.SetInt($"Untold_level_{Family.CurrentChild!.profID}", 7);

        LogInAgain();
        LogInAgain();

        Assert.Equal(7, Family.CurrentChild!.level);
    }

    [Theory]
    [InlineData(false, 7)]
    [InlineData(true, 2)]
    public void A_lower_level_counts_only_if_the_child_has_begun_anew(bool beginsAnew, int level)
    {
        var id = Family.CurrentChild!.profID;
        // From another device, while the child was playing here.
        ChildProgress.Note(id, "progression_level", 7, beginsAnew: false);

        ChildProgress.Note(id, "progression_level", 2, beginsAnew);
        Restart();
        LogInAgain();

        Assert.Equal(level, Family.CurrentChild.progression_level);
    }

    static void Add(string entries) =>
        Settings.SetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}", Answers + entries);
}
