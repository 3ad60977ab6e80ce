using Corvanta.Vadavizezas.Tests.Analytics;
using Second = Corvanta.Dovodizudud.AnalyticsHandler;
using Store = Corvanta.Vadavizeza.Analytics.AnalyticsData;

namespace Corvanta.Attic.Tests;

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

        var record = new Store().GetAllData()!;

        Assert.Equal(("Kite", 1, 3), (record.SessionData.Game, record.GameCompletion, record.DurationGameCompletion));
        Assert.Equal([3, 4], record.Questions.Select(each => each.DurationPerQuestionFirstGameCompletion));
        Assert.Equal([66.67f, 0.12f], record.Questions.Select(each => each.AccuracyFirstGameCompletion));
    }

    [Fact]
    public void Records_stay_until_the_server_has_them_and_are_kept_once()
    {
        var store = new Store();
        Wire.Spoil("analytics/vadavizezas", Wire.HalfAnAnswer);
        store.StartSession(new() { Game = "Unheard", ProfileId = IdOf(0) });
        Game.Show.Finish(store.ProcessSessionEnd());
        store.StartSession(new() { Game = "Refused", ProfileId = "deleted" });
        store.StartSession(new() { Game = "Broken off", ProfileId = IdOf(1) });
        store.SetTapsForScreen1(7);

        Game.Restart().Start();
        ModuleRegistry.Instance.GetModule<IUserDataService>().LoadSessionInfo();
        Game.Show.Finish(new Store().SendDataToServer());

        Assert.Equal(
            [(IdOf(0), "0"), (IdOf(1), "7")],
            Reported.By(Game, "game session").Select(each => (each.Child!, $"{each.Body["TapsForScreen1"]}"))
        );
        Assert.Equal("""{"Data":[]}""", Files.ReadText(Path.Combine(Folders.Data, "UnsyncedAnalyticsData.json")));
    }
}
