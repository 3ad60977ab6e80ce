using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.PellixRobin;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Game.Tests.AtHome;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

public sealed class VisitTests : IDisposable
{
    readonly AtHome home = new();

    public void Dispose() => home.Dispose();

    [Theory]
    [InlineData(11, "Morning")]
    [InlineData(12, "Afternoon")]
    [InlineData(16, "Afternoon")]
    [InlineData(17, "Evening")]
    public void The_welcome_follows_the_hour(int hour, string part) =>
        Assert.Equal(part, $"{PellixRobinAudio.PartOfDay(hour)}");

    [Fact]
    public void Robin_brings_the_door_once_and_is_ticklish_afterwards()
    {
        home.ComeIn();
        Assert.False(Room.Door.IsActive);

        home.BringTheDoor();
        home.Tap(Room.robinHandler.tableInteractable);
        home.Show.Play(1);
        home.Tap(Room.robinHandler.interactable);
        home.Show.Play(0.3f);
        home.Tap(Room.robinHandler.interactable);
        home.Show.Play(3);

        Assert.True(IsDoorThere);
        Assert.Collection(
            home.Said,
            welcome => Assert.Matches("Welcome|Greet", welcome),
            door => Assert.StartsWith("RobinGivesDoor", door),
            giggle => Assert.Equal("RobinTap1", giggle)
        );
    }

    [Fact]
    public void The_door_leads_to_the_area_that_it_shows_and_the_last_trip_is_forgotten()
    {
        home.ComeIn();
        Room.HrMissionAreaPreview.ForceShowArea = 7;
        home.Show.Finish(Room.HrMissionAreaPreview.SelectAndLoadArea());
        var shown = Room.HrMissionAreaPreview.View!.GetInChildren<SpriteRenderer>(includeInactive: true)!.Sprite;
        home.BringTheDoor();
        Win("Polly");
        Store.Load<HammockBotsCollectedEventStack>().EvaluateEventStack(2, 1);

        Assert.True(((ITimeOutHost)Room.robinHandler).TimeOutCanBeShown);
        home.Tap(Room.Door);
        Assert.False(((ITimeOutHost)Room.robinHandler).TimeOutCanBeShown);
        home.Show.PlayUntil(() => !Scenes.IsLoaded(HomeRoomScene.SceneName));
        home.Show.Play(1);

        Assert.Same(shown, Find.First<MissionAreaManager>()!.Area!.Postcard);
        Assert.Equal(7, Store.Load<ListingData>().CurrentArea);
        Assert.Equal([MissionAreaManager.SceneName], Scenes.All.Select(scene => scene.Name));
        Assert.All(Find.All<PaperCover>(), cover => Assert.Equal(1, cover.Opening));
        Assert.Equal(0, Store.Load<PouchData>().Count);
        Assert.Empty(Store.Load<GamePlayedCountData>().GamesPlayed);
        Assert.Equal(default, Store.Load<HammockBotsCollectedEventStack>().CurrentEvent);
    }

    [Fact]
    public void An_area_that_does_not_open_leaves_the_child_in_a_room_that_works()
    {
        Scenes.FurtherNeeds += Refuse;
        home.ComeIn();
        home.BringTheDoor();

        home.Tap(Room.Door);
        home.WaitForTheChildsTurn();

        Assert.NotEmpty(home.Show.Take(Severity.Error));
        Assert.Equal(Camera.UsualSize, Room.homeRoomCamera.Size);
        Assert.True(Room.BackButton.IsActive);
        Scenes.FurtherNeeds -= Refuse;
        home.Show.LetPlay(Temper.Clever);
        Assert.True(Scenes.IsLoaded(MissionAreaManager.SceneName));

        static IEnumerable<Asset> Refuse(string scene) =>
            scene == MissionAreaManager.SceneName ? throw new IOException("Torn.") : [];
    }

    [Theory]
    [InlineData("", 0, "RobinGivesDoor5")]
    [InlineData("Polly,Bells,Polly", 0, "RobinHappy")]
    [InlineData("Polly", 2, "RobinHappy")]
    public void All_bots_of_the_pouch_come_home_and_are_counted_once(string games, int wonElsewhere, string line)
    {
        var won = games.Split(',', StringSplitOptions.RemoveEmptyEntries);
        Win(won);
        var pouch = Store.Load<PouchData>();
        pouch.AddBot(ScatterbotType.Round, wonElsewhere);
        Store.Save(pouch);
        var all = won.Length + wonElsewhere;

        home.ComeBack();
        home.WaitForTheChildsTurn();

        Assert.StartsWith(line, home.Said[0]);
        Assert.Equal(
            all,
            Find.All<MACollectableBot>().Count(bot => Camera.Main.View.Contains(bot.Object.Position.AsVector2()))
        );
        Assert.Equal((0, all), (Store.Load<PouchData>().Count, Store.Load<CollectedScatterbotsData>().Count));
        Assert.Empty(Store.Load<GamePlayedCountData>().GamesPlayed);
        Assert.True(IsDoorThere);
    }

    [Fact]
    public void While_Robin_speaks_a_bot_laughs_when_it_is_tapped_and_the_board_only_bounces()
    {
        Win("Polly");
        home.ComeBack();
        home.Show.PlayUntil(() => Find.First<MACollectableBot>()?.Object.Need<CircleCollider>().Enabled == true);
        var (bot, board) = (Find.First<MACollectableBot>()!, Room.featureHandler.blackBoardFeature!.Object);

        home.Tap(bot);
        home.Tap(board);
        home.Show.Step();

        Assert.False(InputController.InputAvailable);
        Assert.Contains(bot.BotAnimator.StateName, (string[])["Bot_Surprised", "FC_MA_Laugh"]);
        Assert.True(board.Parent!.LocalScale.X > 1);
        Assert.False(Room.Room.Child("Large board")!.IsOn);
    }

    [Fact]
    public void A_knock_at_the_shut_door_cuts_the_welcome_short_and_loses_no_bot()
    {
        Win("Polly", "Bells", "Zooming");
        home.ComeBack();
        home.Show.PlayUntil(() => Find.First<MACollectableBot>() != null);

        home.Tap(Room.Door);

        home.Show.PlayUntil(() => IsDoorThere, atMost: 4);
        Assert.Equal(3, Find.All<MACollectableBot>().Count);
        Assert.Equal((0, 3), (Store.Load<PouchData>().Count, Store.Load<CollectedScatterbotsData>().Count));
    }

    [Fact]
    public void Bots_of_a_trip_that_was_broken_off_count_but_do_not_come()
    {
        Win("Polly", "Bells");

        home.ComeIn();

        Assert.Empty(Find.All<MACollectableBot>());
        Assert.Equal((0, 2), (Store.Load<PouchData>().Count, Store.Load<CollectedScatterbotsData>().Count));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_bot_whose_area_never_opened_again_is_rescued_once_if_its_game_was_won(bool isWon, int rescued)
    {
        home.Show.Finish(DataSystem.InitializeDummyUser());
        DataSystem.SaveLastPickedGames([new GameData { Game = "Polly" }], rowIndex: 0);
        if (isWon)
            DataSystem.SetGameCompleted("Polly");
        Store.Save(new STBSaveData { gameName = "Polly", lastPickedBot = new() });

        for (var start = 0; start < 2; start++)
        {
            home.ComeIn();
            Assert.Equal(rescued, Store.Load<CollectedScatterbotsData>().Count);
        }
    }

    [Fact]
    public void The_back_button_closes_a_close_up_and_only_then_leaves_the_room()
    {
        home.ComeIn();
        home.BringTheDoor();
        var closeUp = Room.Object.Add(new CloseUp());
        var room = Room.Object.Scene;

        closeUp.FeatureZoomIn();
        home.Tap(Screen.Size * new Vector2(0.91f, 0.4f));
        Assert.True(InputController.InputAvailable);
        home.Tap(Room.BackButton);
        home.Show.Play(3);
        Assert.True(closeUp.WasClosed && room.IsLoaded);

        // Escape does what the button does.
        new Finger(home.Show).Strike(Key.Escape);
        home.Show.PlayUntil(() => Scenes.Active.Name == "ChildProfileSelectionScn");
    }

    [Fact]
    public void Who_leaves_in_the_evening_hears_good_night()
    {
        home.StartAgain(TimeSpan.FromHours(9));
        home.ComeIn();
        home.Tap(Room.BackButton);
        home.Show.PlayUntil(() => Scenes.Active.Name == "ChildProfileSelectionScn");

        Assert.Equal("RobinGoodNight", home.Said[^1]);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 100)]
    public void A_child_who_has_played_it_all_is_fetched_by_Pellix(bool isBackFromATrip, int chanceOfRurizu)
    {
        Tune(settings =>
            settings with
            {
                ForceTransitionToOrigins = true,
                PercentChanceOfRurizuEvent = chanceOfRurizu,
            }
        );
        if (isBackFromATrip)
            home.ComeBack();
        else
            home.Show.Open(HomeRoomScene.SceneName);

        home.Show.PlayUntil(() => !Scenes.IsLoaded(HomeRoomScene.SceneName));

        Assert.Single(Reported.By(home.Game), each => each.Name == "vadavizezas_ended");
    }

    sealed class CloseUp : ZoomedInFeature
    {
        public bool WasClosed { get; private set; }

        protected override void OnCreated() => HomeRoomEventHandler.OnBackButtonPressed += Close;

        void Close()
        {
            WasClosed = true;
            FeatureZoomOut();
        }
    }
}
