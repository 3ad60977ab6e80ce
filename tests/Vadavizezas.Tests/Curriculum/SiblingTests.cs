using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class SiblingTests
{
    [Fact]
    public void Two_children_of_one_sitting_each_stand_where_they_were()
    {
        using var game = GameRehearsal.WithFamily(4, 6);
        game.Show.Write("Letter Doors", () => { });
        game.Show.Write("Letter Doors Space", () => { });
        var children = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.AllChildProfiles;
        Enter(children[0].profID);
        for (var played = 0; played < 2; played++)
        {
            var name = DataSystem.GetGamesToPlay().games[0].Game;
            DataSystem.OnGamePlayed(name, isPuzzleBot: false);
            DataSystem.SetGameCompleted(name);
            game.Show.Step();
        }
        Assert.Equal(2, DataSystem.TotalGamesCompleted);

        Enter(children[1].profID);
        Assert.Equal(0, DataSystem.TotalGamesCompleted);
        DataSystem.SavePlatformFlow();
        game.Show.Step();
        Assert.Equal(0, Store.Load<CurriculumState>(children[1].profID).TotalGamesCompleted);

        // As whoever chooses a child does it.
        void Enter(string child)
        {
            Store.ClearCache();
            DataSystem.InitUser();
            DataSystem.SetUserData("", "", child, "US", "Robin");
            game.Show.Finish(DataSystem.InitializePlatformFlowData());
        }
    }
}
