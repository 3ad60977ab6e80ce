using Corvanta.Origins.Tests.Children;

namespace Corvanta.Origins.Tests.Kit;

public sealed class InGameTests : ClassicTest
{
    [Fact]
    public void A_game_earns_points_once_it_is_played_to_its_end()
    {
        LoadChild();
        Game.Open("Trainer");
        Assert.IsType<EmptyResponse>(Progression.EventCheck());

        Game.Show.LetPlay(Temper.Clever);

        Assert.IsType<PointCollectionResponse>(Progression.EventCheck(), exactMatch: false);
        Assert.Equal(1, DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().Completed);
    }
}
