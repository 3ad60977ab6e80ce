using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed class PandaTowerTests
{
    const int Seeds = 20;

    public static TheoryData<int> Grades => [.. Enumerable.Range(1, TowerLevel.Count)];

    [Theory]
    [InlineData(Temper.Clever, 40)]
    [InlineData(Temper.Clumsy, 6)]
    [InlineData(Temper.Quiet, 41)]
    [InlineData(Temper.Tapping, 2)]
    [InlineData(Temper.Watching, 20)]
    public void Every_child_builds_the_panda_a_tower(Temper temper, int grade)
    {
        using var game = Open(grade);

        game.Show.LetPlay(temper);

        Assert.True(InGame.IsWon);
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Grades))]
    public void Every_tower_can_be_built_by_every_hand(int grade)
    {
        for (var seed = 1; seed <= Seeds; seed++)
        {
            using var game = Open(grade);
            Chance.Reseed(seed);
            for (var i = 0; i < seed; i++)
                Chance.NewGenerator();

            game.Show.LetPlay(Temper.Clever);

            Assert.True(InGame.IsWon, $"seed {seed}");
        }
    }

    static GameRehearsal Open(int grade)
    {
        var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameDivAdo"));
        OriginDataSystem.DataSystem.SetCurrentGameData("GameDivAdo");
        var record = OriginDataSystem.DataSystem.GetCurrentGameData()!;
        (record.CurrentGrade, record.GradeList) = (
            grade,
            [.. Enumerable.Range(0, grade).Select(_ => new OriginDataSystem.Data.Grade())]
        );
        OriginDataSystem.DataSystem.SaveCurrentGameData();
        game.Show.Open("GameDivAdo");
        return game;
    }
}
