namespace Corvanta.Game.Tests;

public sealed class WholeCurriculumTests
{
    [Fact]
    public void Sixty_children_meet_every_game_and_every_kind_of_lesson() => AssertSoundYears(children: 60);

    [Fact(Explicit = true)]
    public void Three_hundred_children_meet_every_game_and_every_kind_of_lesson() => AssertSoundYears(children: 300);

    static void AssertSoundYears(int children)
    {
        using var school = new School(App.Game.Repertoire.Contains);
        Assert.Empty(DataSystem.AllGames.GameData.Select(game => game.Game).Except(school.Built));

        school.Teach(children);

        Assert.True(school.Faults.Count == 0, string.Join('\n', school.Faults));
    }
}
