using System.Reflection;
using Corvanta.Look.Worlds;
using Corvanta.Origins.Tests.Children;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.Origins.Tests.Worlds;

public sealed class WorldTests : ClassicTest
{
    public WorldTests() => Game.Show.Write("GameDivAdo", () => { });

    public static TheoryData<string> Places =>
        [
            .. typeof(WorldScreenController)
                .Assembly.GetTypes()
                .Where(type => type.IsSubclassOf(typeof(WorldScreenController)))
                .SelectMany(type => type.GetCustomAttributes<SceneAttribute>())
                .Select(scene => scene.Name),
        ];

    static IWorldScreenController World => ModuleRegistry.Instance.GetModule<IWorldScreenController>();

    [Fact]
    public void A_world_opens_its_game_and_Pellix_remembers_that_it_was_left_part_way()
    {
        LoadChild();
        Game.Open("WorldChina");
        Game.Show.PlayUntil(() => World.CanLoadGame);

        new Finger(Game.Show).Tap(Find.Named("panda and blocks")!);
        Game.Show.PlayUntil(() => Scenes.IsLoaded("GameDivAdo"));
        Assert.Equal(1, DataSystem.LoadCurrentGameData("GameDivAdo").GetGradeDataForCurrentGradeIndex().Started);
        Constants.CORRECT_ANSWER = 3;
        Constants.LAUNCH_WORLD_SCREEN = true;
        Scenes.Load(Loading.SceneName);
        Game.Show.PlayUntil(() => Scenes.IsLoaded("WorldChina"));

        Game.Show.PlayUntil(() => Game.Show.Lines.Any(line => line.Text.Contains("Your game is waiting")), atMost: 10);
        Game.Show.PlayUntil(() => World.CanLoadGame);
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void On_the_first_visit_Pellix_lands_where_he_hides_nobody(string place)
    {
        LoadChild();
        Game.Open(place);
        Game.Show.PlayUntil(() => Ducking.IsAnyoneHeard());
        var feet = Find.Named("Guest")!.Position.AsVector2();
        var pellix = Box.Around(feet + new Vector2(0, 1.3f), new(1.6f, 2.6f));

        Assert.Empty(
            Find.All<WorldElement>()
                .Where(thing => Overlap(thing.Flipbook.Paper.Bounds, pellix) > 0.5f)
                .Select(thing => thing.Object.Name)
        );

        static float Overlap(Box thing, Box pellix)
        {
            var shared = Vector2.Min(thing.Max, pellix.Max) - Vector2.Max(thing.Min, pellix.Min);
            return shared is { X: > 0, Y: > 0 } ? shared.X * shared.Y / (thing.Width * thing.Height) : 0;
        }
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(31, false)]
    public void Pellix_tells_of_a_cleaned_corner_only_where_there_is_a_new_one(int grade, bool isNew)
    {
        LoadChild();
        var game = DataSystem.LoadCurrentGameData("DiviDeduruduv");
        game.GradeList = [.. Enumerable.Range(0, grade).Select(_ => new Data.Grade { Completed = 1 })];
        game.CurrentGrade = grade;
        DataSystem.SetCurrentGameData("DiviDeduruduv");
        var records = ModuleRegistry.Instance.GetModule<IGameDataService>();
        records.GetGameData<ZeridodozGameData>().IsZeridodozCompleted = grade > 30;

        Game.Open("WorldZeridodoz");
        Game.Show.PlayUntil(() => World.CanLoadGame);

        Assert.Equal(isNew, Game.Show.Lines.Any(line => line.Text.Contains("you cleaned the first corner")));
    }

    // The first points of all are followed by a comic.
    [Fact]
    public void Whom_its_first_points_lead_away_comes_back_and_the_server_has_heard_of_its_game()
    {
        LoadChild();
        Progression.SetStarted();
        (Constants.CURRENT_GAME_SCENE, Constants.CURRENT_LEVEL) = ("GameDivAdo", Child.level);
        JsonParser.SaveCustomPedagogyFields("P1_GameDivAdo_L1_Q1_cat", 1);
        ActivityProgressRecorder.RecordMinigameCompletion("GameDivAdo");
        Constants.IS_CURRENT_GAME_COMPLETED = Constants.LAUNCH_WORLD_SCREEN = true;

        Game.Show.Open("WorldChina");
        Game.Show.PlayUntil(() => Scenes.IsLoaded("FirstZoreComic"));

        Assert.Equal("1", Wire.To("users/analytics").Last()["CurrentGameCompleted"]);
        Assert.Equal("1", Assert.Single(Wire.To("users/pedagogy"))["P1_GameDivAdo_L1_Score"]);
        Assert.DoesNotContain(Reported.By(Game), report => report.Name == "worldscreen_ended");
        Assert.Equal("WorldChina", PreviousWorldSceneLoader.SceneName);
    }

    [Fact]
    public void In_the_first_grade_a_won_game_leads_on_to_the_next_world_by_way_of_the_globe()
    {
        LoadChild();
        DataSystem.SetCurrentGameData("GameDivAdo");
        DataSystem.SaveGameSession();
        Game.Open("WorldChina");
        Game.Show.PlayUntil(() => World.CanLoadGame);

        new Finger(Game.Show).Tap(Find.Named("Next world")!);

        Game.Show.PlayUntil(() => Scenes.IsLoaded("UnlockingMapRoomEvent_Timeline"));
        Game.Show.PlayUntil(() => Scenes.IsLoaded("HQ-3in1"));
        var next = Assert.Single(Wire.To("updateCurrentWorldData"))["world"]!;
        Assert.Equal("IndiaKerala", GameConstantsTrainer.COUNTRY_ORDER[int.Parse(next)]);
    }

    [Fact]
    public void In_the_first_grade_a_fact_is_uncovered_before_the_beavers_can_play()
    {
        LoadChild();
        Game.Open("WorldCanada");
        Game.Show.PlayUntil(() => World.CanDisplayFactoid);
        Assert.False(World.CanLoadGame);

        var finger = new Finger(Game.Show);
        finger.Tap(Find.All<FactoidObject>()[0]);
        Game.Show.Play(6);
        finger.Tap(new Vector2(150, 600));

        Game.Show.PlayUntil(() => World.CanLoadGame, atMost: 10);
    }

    [Fact]
    public void Who_chooses_the_game_while_Pellix_greets_gets_there_when_he_has_finished()
    {
        LoadChild();
        Game.Open("WorldChina");
        Game.Show.PlayUntil(() => Ducking.IsAnyoneHeard());

        new Finger(Game.Show).Tap(Find.Named("panda and blocks")!);
        Game.Show.Play(0.5f);
        Assert.True(Ducking.IsAnyoneHeard());

        Game.Show.PlayUntil(() => Scenes.IsLoaded("GameDivAdo"), atMost: 12);
    }

    [Fact]
    public void A_fact_that_opens_is_not_cut_off_by_the_game()
    {
        LoadChild();
        Game.Open("WorldChina");
        Game.Show.PlayUntil(() => World.CanDisplayFactoid);
        var finger = new Finger(Game.Show);
        finger.Tap(Find.All<FactoidObject>()[0]);
        Game.Show.Play(0.3f);

        finger.Tap(Find.Named("panda and blocks")!);

        Game.Show.Play(5);
        Assert.True(Scenes.IsLoaded("WorldChina"));
        Assert.Equal(0, DataSystem.LoadCurrentGameData("GameDivAdo").GetGradeDataForCurrentGradeIndex().Started);
    }

    [Fact]
    public void Who_only_looks_is_shown_two_things_and_the_game_and_is_then_left_in_peace()
    {
        LoadChild();
        Game.Open("WorldEgypt");

        Game.Show.PlayUntil(() => Game.Show.Lines.Any(line => line.Text.Contains("playobhint_shown")), atMost: 60);
        Assert.Equal(2, Told().Distinct().Count());
        var words = Game.Show.Lines.Count(line => line.Text.Contains("Pellix:"));
        Game.Show.Play(60);

        Assert.Equal((2, words), (Told().Count, Game.Show.Lines.Count(line => line.Text.Contains("Pellix:"))));
    }

    [Fact]
    public void A_tapped_thing_says_what_it_is_whatever_was_told_before()
    {
        LoadChild();
        Game.Open("WorldSouthAfrica");
        Game.Show.PlayUntil(() => World.CanLoadGame);
        Game.Show.PlayUntil(() => Told().Count > 0, atMost: 30);

        foreach (var (thing, words) in new[] { ("lion", "lion"), ("elephant", "elephant"), ("lion", "lion") })
        {
            new Finger(Game.Show).Tap(Find.Named(thing)!);
            Game.Show.Play(0.3f);
            Assert.Contains(words, Told()[^1]);
            Game.Show.Play(4);
            Assert.Contains(words, Told()[^1]);
        }
    }

    [Fact]
    public void What_Pellix_greets_at_a_later_visit_is_there() =>
        Assert.Empty(
            SoundTable
                .Named("PellixOnWorldScreenData.AlternativePellixWelcomeToCountryDialog")
                .Entries.Select(line => line.Name)
                .Where(name => name.Contains('/'))
                .Except(
                    from world in WorldList.All()
                    from item in world.Items
                    where item.Kind is 't' or 'p'
                    select $"{world.Scene}/{item.Name}"
                )
        );

    [Fact]
    public void A_nameboard_says_what_stands_on_it()
    {
        LoadChild();
        Game.Open("WorldChina");
        Game.Show.PlayUntil(() => World.CanLoadGame);
        var board = Find.First<CountryNameboard>()!.Object;
        Assert.Equal("China", board.Child("Name")!.Need<TextRenderer>().Text);

        new Finger(Game.Show).Tap(board);

        Game.Show.Play(0.3f);
        Assert.Equal("China!", Told()[^1]);
    }

    List<string> Told() =>
        [
            .. Game
                .Show.Lines.Select(line => line.Text.Split(" s Narrator: "))
                .Where(parts => parts.Length == 2)
                .Select(parts => parts[1]),
        ];

    [Fact]
    public void Who_has_won_the_game_is_called_home()
    {
        LoadChild();
        (Constants.CURRENT_GAME_SCENE, Constants.IS_CURRENT_GAME_COMPLETED) = ("GameDivAdo", true);

        Game.Open("WorldChina");

        Game.Show.PlayUntil(() => Game.Show.Lines.Any(line => line.Text.Contains("Vodo")), atMost: 20);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(6, true)]
    public void Who_has_played_on_the_way_is_not_told_that_it_has_played_here(int answers, bool isWon)
    {
        LoadChild();
        Constants.CURRENT_GAME_SCENE = "GameRevoVer";
        (Constants.CORRECT_ANSWER, Constants.IS_CURRENT_GAME_COMPLETED) = (answers, isWon);

        Game.Open("WorldChina");

        Game.Show.PlayUntil(() => World.CanLoadGame);
        Game.Show.Play(10);
        Assert.DoesNotContain(
            Game.Show.Lines,
            line => line.Text.Contains("Your game is waiting") || line.Text.Contains("tap Vodo")
        );
    }

    // In Canada it must have uncovered a fact before.
    [Theory]
    [InlineData(Temper.Clever, "WorldEgypt", "GameEgyptianPyramids")]
    [InlineData(Temper.Clumsy, "WorldEgypt", "GameEgyptianPyramids")]
    [InlineData(Temper.Quiet, "WorldEgypt", "GameEgyptianPyramids")]
    [InlineData(Temper.Clever, "WorldCanada", "GameDamBeavers")]
    [InlineData(Temper.Clumsy, "WorldCanada", "GameDamBeavers")]
    [InlineData(Temper.Quiet, "WorldCanada", "GameDamBeavers")]
    public void Every_child_finds_the_game(Temper temper, string world, string game)
    {
        LoadChild();
        Game.Open(world);

        Game.Show.LetPlay(temper);

        Assert.Equal(game, Constants.CURRENT_GAME_SCENE);
    }
}
