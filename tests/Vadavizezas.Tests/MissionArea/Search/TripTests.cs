using Corvanta.Dovodizudud.BotSystem;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Vadavizezas.Tests;

public sealed class TripTests
{
    static bool IsHome => Scenes.IsLoaded("HomeRoom") && !Scenes.IsLoaded(MissionAreaManager.SceneName);

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_finds_five_bots_wins_their_games_and_goes_home(Temper temper)
    {
        using var trip = new Trip();
        for (var won = 1; won <= 5; won++)
        {
            trip.Until(() => Trip.Offer.Count > 0, temper);
            List<Vector3> left = [];
            trip.Until(
                () =>
                {
                    left = Find.First<BotManager>()?.Utils.GetParallaxPositions() ?? left;
                    return Trip.Games.Any(Scenes.IsLoaded);
                },
                temper
            );
            Assert.Equal(won - 1, Trip.Pouch);

            trip.Until(() => Trip.Pouch == won, temper);

            Assert.Equal([MissionAreaManager.SceneName], Scenes.All.Select(scene => scene.Name));
            foreach (var (before, now) in left.Zip(Trip.Search.Utils.GetParallaxPositions()))
                Assert.Equal(before.X, now.X, .01f);
        }

        trip.Until(() => IsHome, temper);

        Assert.Equal(5, DataSystem.TotalGamesCompleted);
        Assert.Empty(DataSystem.BlacklistedGames);
        Assert.Null(Find.First<MissionAreaLoader>());
    }

    [Fact]
    public void The_second_badge_opens_the_second_game_with_its_own_questions()
    {
        using var trip = new Trip();
        trip.FindABot();
        var offered = Trip.Offer.ConvertAll(option => option.Game);

        trip.Choose(1);

        Assert.Equal(offered[1], Scenes.Active.Name);
        Assert.Equal(offered[1], DataHandler.Instance.game!.Game);
        Assert.NotEmpty(DataHandler.Instance.data!);
        var events = Reported.By(trip.Game);
        Assert.Equal(string.Join('|', offered), events.Single(each => each.Name == "games_offered")["game_options"]);
        Assert.Equal(offered[1], events.Single(each => each.Name == "game_chosen")["game"]);
        Assert.Equal(offered[0], events.Single(each => each.Name == "game_not_chosen")["game"]);
    }

    [Theory]
    [InlineData(Fault.MissingFile)]
    [InlineData(Fault.BrokenCast)]
    public void A_game_that_fails_to_open_brings_the_child_back_with_its_bots(Fault fault)
    {
        using var trip = new Trip();
        trip.WinABot();
        trip.FindABot();
        var place = Trip.Search.Base.Position.X;
        trip.Fault = fault;

        trip.Finger.Tap(Trip.Offer[0]);
        trip.Show.PlayUntil(() => Trip.IsSearching);

        Assert.Contains("cannot be opened", Assert.Single(trip.Show.Take(Severity.Error)));
        Assert.Equal(1, Trip.Pouch);
        Assert.Equal(place, Trip.Search.Base.Position.X, .01f);
        trip.Fault = Fault.None;
        trip.WinABot();
    }

    [Fact]
    public void A_game_left_early_and_a_refused_offer_lose_nothing()
    {
        using var trip = new Trip();
        trip.WinABot();
        var bots = Trip.Search.Generator.BotCount;

        trip.FindABot();
        trip.Choose(0);
        trip.Show.Play(2.5f);
        trip.Finger.Tap(Find.First<BackButton>()!.Object.GetInChildren<Button>()!);
        trip.Show.PlayUntil(() => Trip.IsSearching);
        Assert.Equal((1, bots), (Trip.Pouch, Trip.Search.Generator.BotCount));

        trip.FindABot();
        trip.Finger.Tap(Find.Named("Search/Back")!);
        trip.Show.PlayUntil(() => Trip.IsSearching);
        trip.Show.Play(1);
        Assert.Equal((1, bots), (Trip.Pouch, Trip.Search.Generator.BotCount));
        Assert.Equal((Camera.UsualSize, Vector2.Zero), (Camera.Main.Size, Camera.Main.Object.Position.AsVector2()));
        Assert.All(Find.All<ElementInputHandler>(), piece => Assert.True(piece.isInteractable));

        trip.WinABot();
        Assert.Equal(2, Trip.Pouch);
    }

    [Fact]
    public void A_restart_neither_loses_a_bot_nor_counts_one_twice()
    {
        using var trip = new Trip();
        trip.Until(() => Trip.Pouch == 1);

        trip.Restart();
        Assert.Equal(1, Trip.Pouch);

        trip.FindABot();
        trip.Choose(0);
        trip.Restart();
        Assert.Equal(1, Trip.Pouch);

        trip.WinABot();
        Assert.Equal(2, Trip.Pouch);
    }

    [Fact]
    public void Without_any_game_a_found_bot_is_rescued_at_once_and_the_trip_still_ends()
    {
        using var trip = new Trip(games: []);

        trip.Until(() => IsHome);

        Assert.Contains(trip.Show.Take(Severity.Warning), line => line.Contains("No game can be offered"));
    }

    [Fact]
    public void Nobody_calls_a_child_in_who_has_found_a_bot_at_the_door()
    {
        using var trip = new Trip();
        trip.Finger.Tap(Find.Named("ButtonParent")!.GetInChildren<Button>()!);
        trip.Show.PlayUntil(() => Find.First<DoorInteractable>()!.isDoorOpen, atMost: 5);
        Trip.Search.Generator.InitARunningBot();
        trip.Show.Play(1.2f);
        trip.Finger.Tap(Find.All<Bot>().Except(Trip.Search.Generator.Bots).Single());

        trip.Show.Play(10);

        Assert.NotNull(STBState.Instance.SelectedBot);
        Assert.False(Find.First<DoorInteractable>()!.isDoorOpen);
    }

    [Fact]
    public void The_back_button_scrolls_to_the_door_where_nothing_draws_the_child_away_and_one_tap_leads_home()
    {
        using var trip = new Trip();
        trip.WinABot();
        trip.Show.Play(1);
        var button = Find.Named("ButtonParent")!.GetInChildren<Button>()!;

        trip.Finger.Tap(button);
        trip.Show.PlayUntil(() => Find.First<DoorInteractable>()!.isDoorOpen, atMost: 5);
        trip.Show.Play(4);
        Assert.Equal(0, Find.First<MADoorController>()!.Object.Position.X, 3f);

        trip.Show.PlayUntil(() => IsHome, atMost: 15);
    }

    [Fact]
    public void Who_taps_the_way_home_on_and_on_stays_there()
    {
        using var trip = new Trip();

        Aim home = Find.Named("ButtonParent")!.GetInChildren<Button>()!;
        while (!IsHome)
            TapOnAndOn(trip, home, times: 1);
        TapOnAndOn(trip, home, times: 5);

        Assert.True(IsHome);
    }

    [Fact]
    public void Who_refuses_an_offer_with_many_taps_goes_on_searching()
    {
        using var trip = new Trip();
        trip.FindABot();

        TapOnAndOn(trip, Find.Named("Search/Back")!, times: 9);

        Assert.True(Find.First<DoorInteractable>() is { isDoorOpen: false });
    }

    [Fact]
    public void A_puzzle_bot_can_be_refused_and_the_next_one_rescued()
    {
        using var trip = new Trip([.. Trip.Games, CurriculumController.PuzzleBot]);
        Settings.SetInt(BotManager.ShowPuzzleBotKey, 1);
        trip.WinABot();

        trip.FindABot();
        trip.Finger.Tap(Find.Named("Search/Back")!);
        trip.Show.PlayUntil(() => Trip.IsSearching);
        trip.WinABot();

        trip.Until(() => Trip.Pouch == 3, Temper.Quiet);
        Assert.Empty(trip.Show.Take(Severity.Warning));
        Assert.True(Trip.Search.IsCurrentCollectedAPuzzleBot());
    }

    static void TapOnAndOn(Trip trip, Aim aim, int times)
    {
        for (var tap = 0; tap < times; tap++)
        {
            trip.Finger.Tap(aim);
            trip.Show.Play(0.6f);
        }
    }
}
