using Corvanta.Origins.Tests.Children;
using Corvanta.WorldScreens;

namespace Corvanta.Origins.Tests.Worlds;

public sealed class WorldTests : ClassicTest
{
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

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_finds_the_game(Temper temper)
    {
        LoadChild();
        Game.Open("WorldEgypt");

        Game.Show.LetPlay(temper);

        Assert.Equal("GameEgyptianPyramids", Constants.CURRENT_GAME_SCENE);
    }
}
