using Corvanta.Dovodizudud.BotReward;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Game.Tests;

public sealed class WholeCurriculumTests
{
    [Fact]
    public void Sixty_children_meet_every_game_and_every_kind_of_lesson() => AssertSoundYears(children: 60);

    [Fact(Explicit = true)]
    public void Three_hundred_children_meet_every_game_and_every_kind_of_lesson() => AssertSoundYears(children: 300);

    [Fact]
    public void A_child_knows_every_game_by_a_badge_and_a_costume_of_its_own()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(DataSystem.InitializeDummyUser());
        var games = DataSystem.AllGames.GameData.Select(row => row.Game).Distinct().ToList();
        Assert.All(
            games.Except([CurriculumController.PuzzleBot]),
            name =>
                Assert.True(BuiltIn.Find<GameIcon>($"Game Icons/{name}.png") != null, $"\"{name}\" has no GameIcon.")
        );
        Assert.All(
            games,
            name =>
                Assert.True(
                    BotRewardDataContainer.Default.CostumeOf(name) != null,
                    $"The GameIcon of \"{name}\" names no Costume."
                )
        );
        Assert.Distinct(games.Select(BotRewardDataContainer.Default.CostumeOf));
    }

    static void AssertSoundYears(int children)
    {
        using var school = new School(App.Game.Repertoire.Contains);
        Assert.Empty(DataSystem.AllGames.GameData.Select(game => game.Game).Except(school.Built));

        school.Teach(children);

        Assert.True(school.Faults.Count == 0, string.Join('\n', school.Faults));
    }
}
