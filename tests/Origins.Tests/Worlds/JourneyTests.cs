using Corvanta.LoadingScreens;
using Corvanta.MapRoom;
using Corvanta.Origins.Tests.Children;
using Zadarid.GameData.DaderIravi;
using Zadarid.GameData.WorldData;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.Origins.Tests.Worlds;

public sealed class JourneyTests : ClassicTest
{
    public JourneyTests() => LoadChild();

    public static TheoryData<string> Journeys =>
        [.. GameAccordingToWorldsDB.Current.LoadingGameToWords.SelectMany(Scenes).Distinct().Order()];

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    [Theory]
    [MemberData(nameof(Journeys))]
    public void A_journey_has_the_world_ready_before_it_ends_there_by_itself(string journey)
    {
        GoTo("Egypt");
        Game.Show.Open(journey);
        Game.Show.PlayUntil(() => Find.First<LoadingScreens.Timer>()!.triggered, atMost: 12);
        Assert.All(Stage.Scenes.NeedsOf("WorldEgypt"), need => Assert.True(need.IsLoaded));

        Game.Show.PlayUntil(() => Stage.Scenes.Active.Name == "WorldEgypt", atMost: 16);

        Assert.Empty(Game.Show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData("AvoidClouds")]
    [InlineData("AusReefTravel")]
    public void Only_what_the_child_has_caught_is_counted(string journey)
    {
        GoTo("Egypt");
        Game.Show.Open(journey);
        var counter = Find.First<Counter>()!;
        Game.Show.Play(9);
        Assert.Equal(0, counter.starCount);

        Game.Show.Open(journey);
        counter = Find.First<Counter>()!;
        Game.Show.LetPlay(Temper.Clever, () => counter.starCount > 0, atMost: 12);
    }

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Watching)]
    public void The_number_beside_the_hat_is_that_of_the_stars_on_it(Temper temper)
    {
        GoTo("Egypt");
        Game.Show.Open("CollectingStars");
        var (counter, hat) = (Find.First<Counter>()!, Find.First<StarTower>()!.Object);
        HashSet<int> numbers = [];

        Game.Show.LetPlay(temper, IsOver, atMost: 14);

        Assert.InRange(numbers.Count, 3, 20);

        bool IsOver()
        {
            var stars = hat.AllInChildren<SpriteRenderer>().Count(paper => paper.Object.Name == "Star");
            Assert.Equal(stars, counter.starCount);
            numbers.Add(stars);
            return Find.First<LoadingScreens.Timer>()!.gameOverTimer < 3;
        }
    }

    [Fact]
    public void Whoever_is_being_shown_how_to_lead_the_hero_can_take_him_over()
    {
        GoTo("Egypt");
        Game.Show.Open("CollectingStars");
        var hero = Find.Named("Pellix")!;
        Game.Show.PlayUntil(() => Math.Abs(hero.Position.X) > 1, atMost: 10);
        var finger = new Finger(Game.Show);

        finger.Press(Aim.World(0, -3));
        finger.MoveTo(Aim.World(5, -3), frames: 20);
        Game.Show.Play(1);

        Assert.Equal(5, hero.Position.X, 0.2f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void One_hand_rests_on_the_screen_and_the_other_one_leads_the_hero(float secondsBefore)
    {
        GoTo("Egypt");
        Game.Show.Open("CollectingStars");
        var hero = Find.Named("Pellix")!;
        Game.Show.Play(2);
        new Finger(Game.Show, 1).Press(Aim.World(-7, 0));
        Game.Show.Play(secondsBefore);
        var finger = new Finger(Game.Show);

        finger.Press(Aim.World(0, -3));
        finger.MoveTo(Aim.World(5, -3), frames: 90);
        Game.Show.Play(1);

        Assert.Equal(5, hero.Position.X, 0.2f);
    }

    [Theory]
    [InlineData("", false, false, false, "WorldAustraliaReef_OX")]
    [InlineData("India", false, false, false, "WorldIndia")]
    [InlineData("Zeridodoz", false, false, false, "ZeridodozVideo")]
    [InlineData("Zeridodoz", true, false, false, "WorldZeridodoz")]
    [InlineData("Zeridodoz", true, true, false, "ZeridodozVideo")]
    [InlineData("Zeridodoz", true, true, true, "WorldZeridodoz")]
    public void The_saved_place_says_what_opens_whatever_game_was_won_last(
        string place,
        bool hasSeenBeginning,
        bool isClean,
        bool hasSeenEnd,
        string opens
    )
    {
        GoTo(place);
        var game = OriginDataSystem.DataSystem.GetCurrentGameData()!;
        game.CurrentGrade = 30;
        game.GradeList = [.. Enumerable.Range(0, 30).Select(_ => new Data.Grade { Completed = 1 })];
        var island = Records.GetGameData<ZeridodozGameData>();
        island.IsZeridOdozFirstTime = hasSeenBeginning;
        island.IsZeridodozCompleted = isClean;
        island.IsZeridodozEnd = hasSeenEnd;

        Assert.Equal(opens, new Destination().SceneName);

        Settings.SetInt(Destination.loadMoon, 1);
        Assert.Equal("WorldMoon", new Destination().SceneName);
    }

    [Theory]
    [InlineData("WorldToWorldLoading", 1, 3, "3")]
    [InlineData("WorldToWorldLoading", 1, 4)]
    [InlineData("WorldToWorldLoading", 5, 3)]
    [InlineData("EarthAnimation", 1, 3)]
    public void Only_the_flight_into_a_new_grade_tells_of_the_last_one(
        string flight,
        int nextWorld,
        int gradeOfGarden,
        params string[] told
    )
    {
        Child.level = 4;
        Constants.NEXT_WORLD_ENABLE = nextWorld;
        Records.GetGameData<DaderIraviData>().IsDaderIraviCompleted = gradeOfGarden;

        Game.Show.Open(flight);
        Game.Show.Step(10);

        var last = Wire.To("users/analytics").Where(call => call["CurrentGame"] == "GameAirDrop");
        Assert.Equal(told, last.Select(call => call["CurrentGrade"]!));
    }

    [Fact]
    public void The_hero_pops_up_after_the_drawn_number_of_journeys_and_never_without_a_draw()
    {
        Game.Show.Write(HeroPop.SceneName, () => { });
        Assert.False(HeroPopsAfterJourney());
        HeroPop.SetRandomConditionForLaunchingRevoVer();
        Settings.SetInt($"RevoVerLaunchGrade_{Child.profID}", Progression.CurrentLevel);
        Settings.SetInt($"RevoVerLaunchTransition_{Child.profID}", 3);

        Assert.Equal((false, true), (HeroPopsAfterJourney(), HeroPopsAfterJourney()));
        Assert.Equal(1, Settings.GetInt($"RevoVerLaunchedByLoadingGame_{Child.profID}"));

        bool HeroPopsAfterJourney()
        {
            Game.Show.Open("AvoidClouds");
            Game.Show.PlayUntil(() => Stage.Scenes.Active.Name != "AvoidClouds");
            return Stage.Scenes.Active.Name == HeroPop.SceneName;
        }
    }

    [Fact]
    public void Each_world_is_reached_by_a_journey_that_exists()
    {
        foreach (var world in GameConstantsTrainer.COUNTRY_ORDER)
            Assert.Contains(WorldSceneLoader.ShowInteractiveLoadingScreen(world), Journeys.Select(row => row.Data));
        Assert.Equal("AvoidClouds", WorldSceneLoader.ShowInteractiveLoadingScreen("Atlantis"));
    }

    [Fact]
    public void Two_quick_taps_take_the_hero_to_the_other_lane_and_not_back()
    {
        GoTo("Egypt");
        Game.Show.Open("AvoidClouds");
        var hero = Find.Named("Pellix")!;
        Game.Show.Play(2);
        Assert.True(hero.Position.Y < 0);

        new Finger(Game.Show).Tap(Screen.Size / 2);
        new Finger(Game.Show).Tap(Screen.Size / 2);
        Game.Show.Play(1);

        Assert.True(hero.Position.Y > 0);
    }

    [Fact]
    public void Neither_lane_goes_without_for_long()
    {
        var lanes = new LaneDice(maxSameRandomLimit: 2);
        Assert.Equal([true, true, false], new[] { 0, 0, 0 }.Select(lanes.IsOnTop));
        Assert.Equal(0, lanes.randomCountUp);
        Assert.Equal([false, true], new[] { 1, 1 }.Select(lanes.IsOnTop));
    }

    static IEnumerable<string> Scenes(LoadingScreens.Worlds world) =>
        world.noOfLoadingGame.Select(theme => theme.loadingGames);

    static void GoTo(string location)
    {
        var place = Records.GetGameData<WorldData>();
        place.Location = location;
        Records.Save(place);
    }
}
