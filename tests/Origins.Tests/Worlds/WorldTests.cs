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
        Game.Open("WorldCanada");
        Game.Show.PlayUntil(() => World.CanLoadGame);

        new Finger(Game.Show).Tap(Find.Named("beaver lodge")!);
        Game.Show.PlayUntil(() => Scenes.IsLoaded("GameDamBeavers"));
        Assert.Equal(1, DataSystem.LoadCurrentGameData("GameDamBeavers").GetGradeDataForCurrentGradeIndex().Started);
        Constants.CORRECT_ANSWER = 3;
        Constants.LAUNCH_WORLD_SCREEN = true;
        Scenes.Load(Loading.SceneName);
        Game.Show.PlayUntil(() => Scenes.IsLoaded("WorldCanada"));

        Game.Show.PlayUntil(() => Game.Show.Lines.Any(line => line.Text.Contains("Your game is waiting")), atMost: 10);
        Game.Show.PlayUntil(() => World.CanLoadGame);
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
