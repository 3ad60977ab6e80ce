using Corvanta.Origins.Tests.Children;

namespace Corvanta.Origins.Tests.Kit;

public sealed class BunnyIslandTests : ClassicTest
{
    [Fact]
    public void Landing_on_the_island_leads_to_the_garden_and_leaving_that_to_the_map_room()
    {
        LoadChild();
        Game.Show.Write("GameDaderIravi", () => { });
        Game.Show.Write("HQ-3in1", () => { });

        Game.Show.Open("WorldBunnyIsland");
        Game.Show.PlayUntil(() => Scenes.Active.Name == "GameDaderIravi", atMost: 5);
        Assert.Equal("BunnyIsland", GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD]);

        Constants.LAUNCH_WORLD_SCREEN = true;
        Game.Show.Open("WorldBunnyIsland");
        Game.Show.PlayUntil(() => Scenes.Active.Name == "HQ-3in1", atMost: 5);
        Assert.Empty(Constants.CURRENT_GAME_SCENE);
    }
}
