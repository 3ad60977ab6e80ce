/*
 * Checks that the other AnalyticsHandler keeps a game's record in a store that a new object can
 * read back. The handler is played through one game in the scene "Kite", and leaving for "Hall"
 * closes it. The two aliases keep these types apart from others of the same name.
 */
using Second = Corvanta.Dovodizudud.AnalyticsHandler;
using Store = Corvanta.Vadavizeza.Analytics.AnalyticsData;

namespace Corvanta.Vadavizezas.Tests.Analytics;

public sealed class SecondHandlerTests : PlayingFamily
{
    [Fact]
    public void A_game_is_recorded_in_a_file_that_outlasts_the_run()
    {
        var handler = new Second { AnalyticsData = new Store() };
        Game.Show.Write("Kite", () => new StageObject("Analytics").Add(handler));
        Game.Show.Write("Hall", () => { });
        Game.Show.Open("Kite");
        handler.AnalyticsData.StartSession(new SessionData { Game = "Kite" });
        handler.CreateQuestion("cat", "dog,hen", 2);
        handler.CreateQuestion("sun", "", 0);
        handler.StartQuestion();
        Game.Show.Play(3);
        handler.CompleteQuestion(0, 66.666);
        handler.CompleteQuestion(1, 0.125, manuallyTrackedTime: 4);
        handler.CompleteGame();
        Game.Show.Open("Hall");

        // A fresh store has nothing in memory, so the record must come from the file. Question 0
        // took the 3 seconds played, question 1 the 4 given by hand; 0.125 is a tie and becomes
        // 0.12.
        var record = new Store().GetAllData()!;

        Assert.Equal(("Kite", 1, 3), (record.SessionData.Game, record.GameCompletion, record.DurationGameCompletion));
        Assert.Equal([3, 4], record.Questions.Select(each => each.DurationPerQuestionFirstGameCompletion));
        Assert.Equal([66.67f, 0.12f], record.Questions.Select(each => each.AccuracyFirstGameCompletion));
    }
}
